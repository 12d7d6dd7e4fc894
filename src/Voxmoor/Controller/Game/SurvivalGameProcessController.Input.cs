/*
 * Gives fingers and buttons their survival meaning before the base class may treat them as digging
 * or building. A press on the dig control starts eating, drawing a weapon or throwing, in that
 * order, and ProcessDigStop ends whichever is running. A charged crossbow takes two events: select
 * arms it and build fires it. Throwing is repeated on each tick while its flag is set, and the
 * same tick paces the hunger animation. Block windows and the question about the spawn zone are
 * opened here too.
 */
using GameEngine.Scene;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.UserInput;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.Craft.Navigation;
using Voxmoor.Signals.Map.Enchant.Navigation;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Game;

// Eating, shooting, throwing and gliding; windows of blocks.
public partial class SurvivalGameProcessController
{
    /// <summary>
    /// Given to LaunchProjectile for a charged crossbow, whose shot doesn't depend on how long a
    /// finger is held.
    /// </summary>
    private const float FullStrength = 1;

    /// <summary>The finger that draws the bow.</summary>
    private int _rangeWeaponChargingIndex;

    /// <summary>
    /// Set when the finger goes down with a throwable item in hand, read on each tick, and cleared
    /// by ProcessDigStop.
    /// </summary>
    private bool _isTryingToThrowItem;
    /// <summary>
    /// Set by a select that means eating and cleared when the select ends or the player can't act.
    /// While it is set, a dig start isn't passed to the base class.
    /// </summary>
    private bool _playerTryToEat;
    /// <summary>
    /// Counts ticks while the player is hungry. It keeps its value when he isn't, as the test stops
    /// before the increment.
    /// </summary>
    private int _hungerStatsAnimationCounter;

    private bool IsEatingMeant => Player.ItemCanBeEaten && Services.PlayerInputService.IsUsing;

    /// <summary>
    /// The wait is FoodPoints * 10 + 20 ticks: 20 at no food, 80 at 6 points. The counter starts
    /// over for a dead player too, but without the animation.
    /// </summary>
    protected override void TimeControllerOnTick()
    {
        base.TimeControllerOnTick();
        if (_isTryingToThrowItem)
            Services.BlockInteractionController.TryToThrowItem();
        // The hungrier, the faster.
        if (!Player.IsHungry || ++_hungerStatsAnimationCounter < Player.FoodPoints * 10 + 20)
            return;
        _hungerStatsAnimationCounter = 0;
        if (Player.IsAlive)
            _hudController.PlayHungerStatsAnimation();
    }

    /// <summary>
    /// The order decides between items that fit several uses: food comes before weapons, weapons
    /// before throwing. A crossbow that is already charged isn't drawn again and doesn't start
    /// digging either.
    /// </summary>
    protected override void PlayerInputServiceOnDigStart(int fingerIndex, Vector2 fingerPosition)
    {
        if (Player.SpectatorModeEnabled)
            return;
        if (IsEatingMeant)
            Services.BlockInteractionController.EatingStart(Services.ToolsService.SetupProtocolSettings.EatingTime);
        else if (Player is { IsHoldingRangeWeapon: true, HoldingChargedCrossbow: false })
            DrawRangeWeapon(fingerIndex);
        else if (Player.IsThrowableItemInHand && !_isTryingToThrowItem)
            _isTryingToThrowItem = true;
        else if (!Player.HoldingChargedCrossbow && !_playerTryToEat)
            base.PlayerInputServiceOnDigStart(fingerIndex, fingerPosition);
    }

    /// <summary>
    /// A bow with arrows and a throwable item don't dig while held; a bow without arrows goes on
    /// and can dig. Someone who is eating but no longer hungry is stopped here rather than at the
    /// release of the finger.
    /// </summary>
    protected override void PlayerInputServiceOnDig(Vector2 fingerPosition, DigEventArgs digEventArgs)
    {
        if (Player is { IsHoldingRangeWeapon: true, IsArrowInInventory: true } or { IsThrowableItemInHand: true })
            return;
        if (IsEatingMeant)
            Services.BlockInteractionController.TryToEatFood(digEventArgs);
        else if (Player is { IsEating: true, IsHungry: false })
            Player.EatingStop();
        else
            base.PlayerInputServiceOnDig(fingerPosition, digEventArgs);
    }

    /// <summary>
    /// Eating, throwing or drawing is finished before the base class ends its digging.
    /// </summary>
    protected override void PlayerInputServiceOnDigStop(int fingerIndex)
    {
        ProcessDigStop(fingerIndex);
        base.PlayerInputServiceOnDigStop(fingerIndex);
    }

    /// <summary>
    /// The branches go from the most binding to the most general: choosing a chunk for a report
    /// comes before shooting, and ordinary building comes last and not while a weapon is drawn.
    /// </summary>
    protected override void PlayerInputServiceOnBuild(Vector2 fingerPosition)
    {
        if (Player.SpectatorModeEnabled)
            return;
        var blocks = Services.BlockInteractionController;
        if (WaitForChunkSelectionForReport)
        {
            base.PlayerInputServiceOnBuild(fingerPosition);
        }
        else if (Player is { HoldingChargedCrossbow: true, TryingToShootWithCrossbow: true })
        {
            Publish(new UpdateChatStateSignal());
            // The mark is cleared before the launch, so that the next shot needs a new select.
            Player.TryingToShootWithCrossbow = false;
            blocks.LaunchProjectile(FullStrength);
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.BowShot));
        }
        else if (Player.CurrentItem.Item.Id == BlockFactory.FireChargeId)
        {
            // A fire charge is first tried on the block under the finger; if no block is found or
            // the action fails, it is thrown. A firework rocket in hand falls through to ordinary
            // building unless the elytra is active.
            if (CanPerformActionOnBlockAtFingerPosition(fingerPosition, out var info)
                && blocks.PerformActionOnBlockPosition(info.BlockPosition))
            {
                Player.PlayBuildAnimation();
            }
            else
            {
                blocks.TryToThrowItem();
            }
        }
        else if (Player.CurrentItem.Item.Id == BlockFactory.FireworkRocketId && Player.IsElytraActivated)
        {
            blocks.ApplyFireworkRocket();
        }
        else if (!Player.RangeWeaponIsCharging)
        {
            base.PlayerInputServiceOnBuild(fingerPosition);
        }
    }

    /// <summary>
    /// Arms a charged crossbow for the build event that fires it. A select that means eating
    /// returns before the base class, so it isn't also taken as a selection of a block.
    /// </summary>
    protected override void PlayerInputServiceOnSelect(bool state, Vector2 fingerPosition)
    {
        if (!state || !Player.Initialized || !Player.IsAlive)
        {
            _playerTryToEat = false;
        }
        else if (Player is { HoldingChargedCrossbow: true, TryingToShootWithCrossbow: false })
        {
            Player.TryingToShootWithCrossbow = true;
        }
        else if (IsEatingMeant)
        {
            _playerTryToEat = true;
            return;
        }

        base.PlayerInputServiceOnSelect(state, fingerPosition);
    }

    /// <summary>
    /// A weapon can't stay drawn across a change of camera, so the shot is cancelled before the
    /// base class switches.
    /// </summary>
    protected override void CameraModeChanged(CameraMode cameraMode)
    {
        if (Player.RangeWeaponIsCharging)
            CancelShooting();
        base.CameraModeChanged(cameraMode);
    }

    /// <summary>
    /// Picks the window by block id; unlisted ids, signs among them, go to the base class.
    /// </summary>
    protected override void BlockInteractionControllerOnOpenEntity(short blockId, Vector3i position)
    {
        // A sign asks for its text only once, when it is put up: also amid a fight.
        if (!Player.CanInteractWithTileEntity && blockId is not (BlockFactory.SignId or BlockFactory.WallSignId))
            return;
        switch (blockId)
        {
            case BlockFactory.WorkBenchId:
                Publish(new ShowCraftingWindowSignal(position));
                break;
            case BlockFactory.FurnaceId or BlockFactory.FurnaceActiveId or BlockFactory.BrewingStandId:
                Publish(new ShowBlockEntityViewSignal(blockId, position));
                break;
            case BlockFactory.EnchantmentTableId:
                Publish(new ShowEnchantingTableViewSignal(position));
                break;
            case BlockFactory.EnderChestId:
                Publish(new ShowPrivateChestView(position));
                break;
            case BlockFactory.AnvilId:
                Publish(new ShowRepairViewSignal(position));
                break;
            case BlockFactory.DispenserId or BlockFactory.ChestId or BlockFactory.TrappedChestId or BlockFactory.HopperBlockId
                or BlockFactory.DropperId:
                Publish(new ShowPaletteBlockEntityViewSignal(blockId, position));
                break;
            default:
                base.BlockInteractionControllerOnOpenEntity(blockId, position);
                break;
        }
    }

    /// <summary>
    /// The question appears if its preference is on, no arrow is shown and there is no battle.
    /// Otherwise a plain popup tells of the restriction.
    /// </summary>
    protected override void ShowSpawnZoneRestrictionMessage()
    {
        if (!Prefs.SpawnZoneWarningAlwaysShow.Value || HUDController.DirectionArrowIsShown || Player.InBattle)
        {
            ShowPopup(LangResources.ActionErrors.SpawnZoneRestriction, enqueue: false);
            return;
        }

        Publish(new ShowPopupSignal(
            $"{LangResources.ChunkRent.SpawnZoneBuild}\n\n{LangResources.Messages.ArrowDescriptionSurvival}",
            LangResources.Common.Yes, LangResources.Common.No,
            positiveAction: () => SpawnZoneModifyCallback(true), negativeAction: () => SpawnZoneModifyCallback(false),
            displayTime: QuestionSeconds));
    }

    /// <summary>
    /// The highlight goes away with either answer. The chunk is tested again because the player may
    /// have left the spawn zone while the question stood open.
    /// </summary>
    private void SpawnZoneModifyCallback(bool showsTheWay)
    {
        Services.BlockInteractionController.HighlightBlock(false, Vector2.Zero, float.MaxValue);
        if (!showsTheWay || !Map.GetChunk(Player.ChunkPosition).IsSpawnChunk)
            return;
        HUDController.DirectionArrowController.UpdateTarget();
        HUDController.ShowDirectionArrow(DirectionArrowType.SpawnZoneInSurvival, null);
    }

    /// <summary>
    /// Missing arrows are reported first; a second finger on a weapon already being drawn is then
    /// ignored, which keeps the first finger's index in place.
    /// </summary>
    private void DrawRangeWeapon(int fingerIndex)
    {
        if (!Player.IsArrowInInventory)
        {
            ShowWarning(LangResources.ActionErrors.OutOfArrows);
            return;
        }

        if (Player.RangeWeaponIsCharging || !Player.IsAlive)
            return;
        if (Player.IsHolding(BlockFactory.BowId))
            Publish(new HideChatWidgetSignal());
        _rangeWeaponChargingIndex = fingerIndex;
        Player.ChargingRangeWeapon();
    }

    /// <summary>
    /// Ends the action as if finger 0 had been lifted. Eating and throwing stop regardless of the
    /// finger, but a weapon drawn by finger 1 stays drawn.
    /// </summary>
    private void BlockInteractionControllerOnDigFinished(float time) => ProcessDigStop(0);

    /// <summary>
    /// One call ends one action: eating first, then throwing, then the draw, and the last just for
    /// the finger that began it. Lifting another finger doesn't loose the arrow.
    /// </summary>
    private void ProcessDigStop(int fingerIndex)
    {
        if (Player.IsEating)
        {
            Player.EatingStop();
        }
        else if (_isTryingToThrowItem)
        {
            _isTryingToThrowItem = false;
        }
        else if (Player.RangeWeaponIsCharging && fingerIndex == _rangeWeaponChargingIndex)
        {
            Publish(new HideChatWidgetSignal());
            Player.TryToLaunchArrow();
            // A crossbow that holds its charge after the launch attempt keeps it; other weapons go
            // back to rest.
            if (!Player.HoldingChargedCrossbow)
                CancelShooting();
        }
    }

    /// <summary>
    /// Each press switches the elytra on or off; the release is ignored, or it would undo the
    /// press.
    /// </summary>
    private void PlayerInputServiceOnFlyUp(bool isPressed)
    {
        if (!isPressed)
            return;
        if (Player.IsElytraActivated)
            Player.DeactivateElytra();
        else
            Player.ActivateElytra();
    }

    /// <summary>
    /// Turns the traders' look to the player again. The cast gives null for other entities, which
    /// are passed over.
    /// </summary>
    private void PlayerControllerOnCameraModeChanged(Transform camera)
    {
        foreach (var view in EntityViewService.MapEntities.Values)
            (view as ITraderEntityView)?.SetLookTarget((ILookTarget)Player);
    }
}
