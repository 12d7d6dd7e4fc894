/*
 * Turns what the server and the creatures report into changes of the player, the HUD, sounds,
 * popups and chat. Most overrides handle the survival cases themselves and hand the rest to the
 * base class, so the order of their branches decides who answers. UpdatePlayerInfo applies a
 * partial record field by field and keeps the battle state through UpdateBattle. Hits go to the
 * damage display or, when fatal, to OnFatalHit, while kills become chat lines. Picking up takes
 * two steps: a request when the item can be taken, then sound and widget once the server confirms
 * it.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.DamageSource;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Protocol;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Controller.Game;

// What the server and the creatures tell.
public partial class SurvivalGameProcessController
{
    /// <summary>
    /// The battle end that the HUD was last told of. It starts at 0, which stands for no battle, so
    /// a first record with 0 changes nothing on screen.
    /// </summary>
    private long _playerInfoInBattleTillTick;

    /// <summary>
    /// In debug builds "death" prints one chat line for each damage type, which shows the wordings
    /// together; Hit and Shot get a random striker as well. In other builds "death" does nothing.
    /// The remaining types go to the base class.
    /// </summary>
    protected override void AddChatMessageByCommand(string messageType, bool maxLenght)
    {
        if (messageType != "death")
        {
            base.AddChatMessageByCommand(messageType, maxLenght);
            return;
        }

        if (!DeviceInfo.IsDebugBuild)
            return;
        foreach (var type in Enum.GetValues<pDamageType>())
        {
            AddDeathChatMessage(
                GetRandomNameForChatCommand(),
                type is pDamageType.Hit or pDamageType.Shot ? GetRandomNameForChatCommand() : null, type);
        }
    }

    /// <summary>
    /// Sound is handled before the messages are counted, because an event may carry a sound and no
    /// text. Without a map position the sound is published with a null position.
    /// </summary>
    protected override void ProcessEventServiceOnTextMessageEvent(TextMessageEvent e)
    {
        if (e.HasSound)
        {
            Vector3? position = null;
            if (e.MapPosition != null)
                position = Offset.ApplyOffset(Chunk.ToWorldPosition(e.MapPosition));
            Publish(new PlayMiniGamesSoundSignal(e.SoundKey, e.HasDisplayTimeout ? e.DisplayTimeout / TicksPerSecond : null, position));
        }

        if (e.Messages.Count == 0)
            return;
        switch (e.MessageType)
        {
            case pTextMessageType.Chat:
                foreach (var line in e.Messages)
                    Publish(new AddChatMessageSignal(ChatMessageType.System, null, line, null));
                break;
            case pTextMessageType.Alert:
                // The timeout comes in ticks and is shown in seconds; the cast keeps fractions, so
                // one and a half times TicksPerSecond gives 1.5. The lines are joined into one
                // alert.
                _hudController.ShowCenterAlertMessage(string.Join('\n', e.Messages), (float)e.DisplayTimeout / TicksPerSecond);
                break;
            case pTextMessageType.MinigameWidget:
                _hudController.UpdateStatsWidget([.. e.Messages]);
                break;
            case pTextMessageType.SignPost:
                base.ProcessEventServiceOnTextMessageEvent(e);
                break;
            case pTextMessageType.Info:
                foreach (var line in e.Messages)
                    HUDController.AddSystemMessage(line, SystemMessagesType.Message, FontType.Engine);
                break;
            default:
                Log.Error($"Unexpected value {e.MessageType} for type {typeof(pTextMessageType)}");
                break;
        }
    }

    /// <summary>
    /// The first matching case wins, so the narrow pairs must stand above the (type, _) ones.
    /// ForbiddenPatrolArea is matched for whichever action failed. Every refused respawn that gets
    /// past that case ends in OnRespawnRefused, whatever its error.
    /// </summary>
    protected override void ProcessEventServiceOnActionFailed(ActionError actionError, MessageType actionType)
    {
        switch (actionType, actionError)
        {
            case (_, ActionError.ForbiddenPatrolArea):
                ShowPopup(LangResources.Messages.ForbiddenPatrolAreaForGolem);
                break;
            case (MessageType.RespawnAction, ActionError.InsufficientFunds):
                ShowPopup(LangResources.ActionErrors.InsufficientFunds);
                OnRespawnRefused();
                break;
            case (MessageType.RespawnAction, _):
                base.ProcessEventServiceOnActionFailed(actionError, actionType);
                OnRespawnRefused();
                break;
            case (MessageType.MixItemsAction, ActionError.NotEnoughInventorySpace):
                Publish(new ShowDialogSignal(LangResources.ActionErrors.NotEnoughInventorySpace).Error());
                break;
            case (MessageType.MixItemsAction, ActionError.InsufficientFunds):
                Publish(new ShowInsufficientFundsSignal(Currency.Coins));
                break;
            // Other mixing errors are dropped without a word; without this case they would fall to
            // the default and reach the base class.
            case (MessageType.MixItemsAction, _):
                break;
            // The drawn weapon is let go whatever the error, but a warning appears just for a
            // restriction of the game mode.
            case (MessageType.ShootAction, _):
                CancelShooting();
                if (actionError == ActionError.GameModeRestriction)
                    ShowWarning(LangResources.ActionErrors.CantUseItem);
                break;
            case (MessageType.GetMapRegionsAction, _):
                // The portal held the player for an answer that won't come.
                base.ProcessEventServiceOnActionFailed(actionError, actionType);
                LeavePortal();
                break;
            default:
                base.ProcessEventServiceOnActionFailed(actionError, actionType);
                break;
        }
    }

    /// <summary>
    /// Updates for other kinds of block entity are ignored here and don't reach the base class.
    /// </summary>
    protected override void ProcessEventServiceOnBlockEntityUpdated(pBlockEntity blockEntity)
    {
        if (blockEntity.Type is pBlockEntityType.Cauldron or pBlockEntityType.Sign or pBlockEntityType.FlowerPot)
            base.ProcessEventServiceOnBlockEntityUpdated(blockEntity);
    }

    /// <summary>
    /// The cross is checked after the base class has handled the new stacks, so that the check
    /// follows the change.
    /// </summary>
    protected override void ProcessEventServiceOnInventoryUpdated(
        IReadOnlyList<int> slots, IReadOnlyList<pItemStack> stacks, bool hasBrokenItem)
    {
        base.ProcessEventServiceOnInventoryUpdated(slots, stacks, hasBrokenItem);
        HUDController.CheckConditionsToShowCross();
    }

    protected override void ProcessEventServiceOnLeaveMapFailed(ActionError actionError)
    {
        base.ProcessEventServiceOnLeaveMapFailed(actionError);
        if (actionError == ActionError.InBattleRestriction)
            ShowWarning(LangResources.ActionErrors.CantLeaveMapInBattle);
    }

    /// <summary>
    /// The record is partial: a field is applied when its Has flag is set or its object is present,
    /// and otherwise the old value stays. The base class gets the whole record last, after the
    /// survival values have been stored.
    /// </summary>
    protected override void UpdatePlayerInfo(pPlayer playerInfo)
    {
        if (playerInfo.HasAbsorption)
        {
            Player.Absorption = playerInfo.Absorption;
            _hudController.SetAbsorption(Player.Absorption);
        }

        if (playerInfo.HasHitSpeed)
            Player.HitSpeed = (float)playerInfo.HitSpeed;
        if (playerInfo.HasMovementSpeed)
            Player.MovementSpeed = (float)playerInfo.MovementSpeed;
        if (playerInfo.HasFoodPoints)
        {
            Player.UpdateFoodPoints(playerInfo.FoodPoints);
            _hudController.SetHunger(Player.FoodPoints, Player.IsFoodPoisoned);
        }

        // Runs after the food points are stored, since what the hand may do can depend on them; a
        // new hand slot alone also triggers it.
        if (playerInfo.HasFoodPoints || playerInfo.HasHandSlot)
            CheckUseMode();
        if (playerInfo.Position != null)
            OnPositionInRecord(playerInfo);
        if (playerInfo.HasHealth)
            OnHealthInRecord(playerInfo.Health);
        if (playerInfo.Achievements != null)
            Loggers.Quest.Info(() => playerInfo.Achievements.ToString());
        if (playerInfo.HasInBattleTillTick)
            UpdateBattle(playerInfo.InBattleTillTick);
        if (playerInfo.HasIsBurning)
            Player.SetBurningParticle(playerInfo.IsBurning);
        if (playerInfo.HasOxygenPoints)
        {
            Player.OxygenValue = playerInfo.OxygenPoints;
            _hudController.SetOxygen(Player.OxygenValue);
            // A player who is still waiting to respawn gets the value stored and set, but the
            // oxygen bar's visibility is left alone.
            if (Player.RespawnState == RespawnState.Respawned)
                _hudController.ShowOxygenStats(Player.IsHeadInWater);
        }

        base.UpdatePlayerInfo(playerInfo);
    }

    /// <summary>
    /// InBattle is refreshed each time, but HUD, action button and popup level change just when the
    /// tick does. Through 0, 500, 500, 700, 0 the second 500 is skipped, 700 moves the end of the
    /// battle, and the last 0 sets the popup level back to Default.
    /// </summary>
    private void UpdateBattle(long tillTick)
    {
        Player.InBattle = tillTick != 0;
        if (tillTick == _playerInfoInBattleTillTick)
            return;
        _playerInfoInBattleTillTick = tillTick;
        _hudController.SetBattleMode(Player.InBattle, tillTick);
        Services.EntityInteractionService.UpdateEntityActionButton();
        Publish(new SetPopupLevelSignal(Player.InBattle ? PopupLevel.Critical : PopupLevel.Default));
    }

    /// <summary>
    /// The new health is shown even at death, but the animation is kept for the living.
    /// </summary>
    private void PlayerControllerOnHealthChanged(int health)
    {
        _hudController.SetHealth(health, Player.IsPoisoned);
        if (Player.IsAlive)
            _hudController.PlayLivesStatsAnimation();
    }

    /// <summary>
    /// A position of exactly zero means that nobody struck. A fatal hit leaves early and skips the
    /// hit message, the pain sound and the damage display, as OnFatalHit takes over.
    /// </summary>
    private void EntityViewServiceOnPlayerHit(string? strikerName, Vector3 enemyPosition, bool isFatal, pDamageType damageType)
    {
        if (isFatal)
        {
            OnFatalHit();
            return;
        }

        var hasAttacker = enemyPosition != Vector3.Zero;
        if (hasAttacker && !string.IsNullOrEmpty(strikerName))
        {
            HUDController.AddSystemMessage(
                string.Format(LangResources.Survival.HitPlayer, strikerName), SystemMessagesType.Error, FontType.Engine);
        }

        // Behind a spinner or progress bar the hit makes no sound and shows no damage; the system
        // message above has been added by then.
        if (Services.SpinnerController.IsShown || Services.ProgressBarController.IsShown)
            return;
        // Under water with no attacker the damage counts as drowning and gives bubbles and the
        // suffocation sound. The same player struck by an enemy at (3, 64, 5) gets the pain sound
        // and no bubbles.
        var isDrowning = Player.IsHeadInWater && !hasAttacker;
        if (isDrowning)
            Player.PlayBubblesParticle();
        Publish(new PlayPlayerSoundSignal(isDrowning ? PlayerAudioType.Suffocation : PlayerAudioType.Pain));
        _survival.DamageController.Show(Player.Position, Player.CurrentRotationY, enemyPosition);
        Player.VisualizeDamage();
    }

    /// <summary>
    /// A victim without a name gives neither lightning nor a chat line.
    /// </summary>
    private void EntityViewServiceOnEntityKilled(string? targetName, string? strikerName, pDamageType damageType)
    {
        if (string.IsNullOrEmpty(targetName))
            return;
        if (GameInitializer.PlayLightningSoundOnPlayerDeath)
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.Lightning));
        AddDeathChatMessage(targetName, strikerName, damageType);
    }

    /// <summary>Who killed whom is put into words by the chat.</summary>
    private void AddDeathChatMessage(string targetName, string? strikerName, pDamageType damageType)
    {
        // With a striker, his name goes in as the sender and the victim's as the text: striker
        // Wolf and target Pig give "Wolf" and "Pig". Without one the sender is null and the
        // library writes the whole sentence about the victim.
        var hasStriker = !string.IsNullOrEmpty(strikerName);
        var text = hasStriker
            ? targetName : _survival.DamageSourceLibrary.GetDeathMessage(targetName, damageType, DeathTarget.Enemy);
        Publish(new AddChatMessageSignal(ChatMessageType.Death, hasStriker ? strikerName : null, text, null));
    }

    /// <summary>
    /// A weapon still being drawn is released through CancelShooting; otherwise the hand is just
    /// told to make no gesture.
    /// </summary>
    private void EntityViewServiceOnPlayersArrowAdded()
    {
        if (Player.RangeWeaponIsCharging)
            CancelShooting();
        else
            Actions.HandAction(HandGesture.NoGesture);
    }

    /// <summary>
    /// Asks the server for an item if the inventory has room and the game view is on top.
    /// IsViewInitialized stands before the use of View. An arrow must be both pickable and stuck,
    /// so one in flight is left alone.
    /// </summary>
    private void PickUpDroppableItem(IDroppableItem item)
    {
        if (!Player.Inventory.CanPickupItemStack(item.PickableItem.ItemStack)
            || !IsViewInitialized() || !Services.ViewStack.IsOnTop(View)
            || item is IArrowEntity and not { IsPickable: true, IsStuck: true })
        {
            return;
        }

        // The item is locked before the request goes out, and confirmation comes later through
        // ProcessEventServiceOnItemPickedUp.
        item.PickableItem.Lock();
        Actions.PickItemAction(item.Id, item.ServerChunkPosition);
    }

    /// <summary>
    /// Pickups by other players are ignored. The sound plays as soon as the id matches, even if the
    /// item can no longer be found.
    /// </summary>
    private void ProcessEventServiceOnItemPickedUp(long id, long playerId)
    {
        if (playerId != Services.Account.Id)
            return;
        // Not with the request: things that are kept for somebody else are asked for again and again.
        Publish(new PlayPlayerSoundSignal(PlayerAudioType.PickupBlockDrop));
        // The stack is looked for among the dropped items first and then among the map entities,
        // where an arrow can also carry one. If neither has it, or the stack is empty, no widget
        // appears.
        var stack = EntityViewService.DroppableItems.TryGetValue(id, out var dropped)
            ? dropped.DroppableItem.PickableItem.ItemStack
            : (EntityViewService.MapEntities.GetValueOrDefault(id)?.MapEntity as IArrowEntity)?.PickableItem.ItemStack;
        if (stack is not { IsEmpty: false } picked)
            return;
        Publish(new ShowItemInfoWidgetSignal(picked, $"{LangResources.Game.PickUp} {picked.ItemName}"));
        _hudController.ShowBuyInvPrPotionPopup();
    }

    /// <summary>
    /// A full inventory is an ordinary refusal and isn't logged; other errors are, with the item's
    /// id.
    /// </summary>
    private void ProcessEventServiceOnItemPickUpFailed(ActionError error, long id)
    {
        if (error != ActionError.NotEnoughInventorySpace)
            Log.Warn($"ProcessEventServiceOnItemPickUpFailed: [actionError: {error} id: {id}]");
    }

    private void ProcessEventServiceOnExplosion(pExplosionEvent e) =>
        Services.ParticleGeneratorService.CreateExplosionParticles(Chunk.ToWorldPosition(e.Position));

    private void ProcessEventServiceOnSplash(pSplashEvent e) =>
        Services.ParticleGeneratorService.CreateSplashParticle(Chunk.ToWorldPosition(e.Position), e.PotionMetadata);

    /// <summary>
    /// Breaking off the wait for a trade rejects that trade, but just while the app is on the map;
    /// other kinds of waiting need nothing here.
    /// </summary>
    private void SpinnerControllerOnInterrupted(WaitingType waitingType)
    {
        if (waitingType == WaitingType.Trading && Services.ToolsService.AppStateManager.IsOnMap)
            Publish(new RejectTradeSignal());
    }
}
