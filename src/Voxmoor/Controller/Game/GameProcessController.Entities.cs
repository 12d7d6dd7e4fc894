/*
 * Covers what the player does with creatures: using the interaction button, hitting and riding.
 * Most actions are only sent to the server. Riding changes locally in SetRidingEntity, which is
 * reached when a driver is reported, when the current mount comes back into sight, or when a
 * steered mob is removed. Player.TransportId names the local seat and _seat the one the server
 * knows; they can differ while the mount is out of sight. Hits on other players first pass
 * GetRefusalToHit.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Entity;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// Creatures: what the player does with them, sits on, and hits.
public abstract partial class GameProcessController
{
    /// <summary>
    /// Target slots in the creature's own inventory; armour and a chest share the second one.
    /// </summary>
    private const int SaddleSlot = 0;
    private const int ArmorOrChestSlot = 1;

    /// <summary>What the player sits on for the server, whether it is in sight or not.</summary>
    private long _seat;

    /// <summary>Does what the button shows, and nothing else.</summary>
    protected void TryToInteractWithEntity()
    {
        var type = Services.EntityInteractionService.GetEntityInteractionType(out var view);
        // The creature in reach may have changed since the button was drawn. If the type found now
        // is not the one shown, the press is dropped.
        if (type != HUDController.EntityInteractionButtonType || view?.LivingEntity is not { } entity)
            return;
        var (id, chunk) = (entity.Id, entity.ServerChunkPosition);
        switch (type)
        {
            case EntityInteractionType.None:
                break;
            case EntityInteractionType.Stand or EntityInteractionType.Sit or EntityInteractionType.Patrol or EntityInteractionType.Follow:
                if (entity is ITamableMobEntity tamable)
                    Log.Info(() => $"Send EntityCommandAction: tamableMob.Id: {id}, mobType: {tamable.GetType().Name} TamingState: {tamable.TamingState}");
                // Stand, sit, patrol and follow send the same ChangeTask, with no word of which
                // was shown. The tamable check above serves the log only.
                Actions.EntityCommandAction(id, chunk, pEntityCommand.ChangeTask);
                break;
            case EntityInteractionType.Info:
                HUDController.ShowUserInfoWindow((entity as IEnemy)?.Info, UserInfoShowSource.EntityInteractionButton, null);
                break;
            case EntityInteractionType.Trade:
                if (entity is ITraderEntity trader)
                    HUDController.ShowStore(trader.ShopType, null);
                break;
            case EntityInteractionType.Mount or EntityInteractionType.Ride or EntityInteractionType.Board:
                // Getting off uses the same ChangeRider command, aimed at the old mount, and has
                // to be sent before the request for the new one.
                if (Player.RidingState != RidingState.None)
                    GetOff();
                Actions.EntityCommandAction(id, chunk, pEntityCommand.ChangeRider);
                break;
            case EntityInteractionType.Saddle:
                ApplyItemToRidingEntity(id, chunk, SaddleSlot);
                break;
            case EntityInteractionType.Armor or EntityInteractionType.AttachChest:
                ApplyItemToRidingEntity(id, chunk, ArmorOrChestSlot);
                break;
            case EntityInteractionType.Name:
                Publish(new ShowNameTagWindowSignal(entity));
                break;
            case EntityInteractionType.Feed or EntityInteractionType.Milk or EntityInteractionType.Tame
                or EntityInteractionType.Shear or EntityInteractionType.Dye or EntityInteractionType.Ignite:
                Actions.ApplyItemToEntityAction(id, chunk, ProtoFactory.ToPItem(Player.CurrentItem.MapItem));
                break;
            default:
                Log.Error("TryToInteractWithEntity", new ArgumentOutOfRangeException(nameof(type), $"Unknown EntityInteractionType {type}"));
                break;
        }
    }

    /// <summary>Hits the creature at that point. One that may not be hit yet, or not at all, takes the tap, too.</summary>
    protected virtual bool CheckForLivingEntityHit(Vector2 fingerPosition, out float distanceToEntity)
    {
        // False leaves the tap free for other uses; every return below is true.
        if (!Services.EntityInteractionService.IsEntityHit(fingerPosition, out var entity, out distanceToEntity) || entity == null)
            return false;
        if (!Player.AttackTickElapsed)
            return true;
        // Animation and delays start before it is known whether the hit is allowed, so a refused
        // hit costs the player the same wait.
        Player.PlayAttackAnimation();
        Player.ResetAttackTicks();
        Player.ResetTileEntityInteractionDelay();
        HUDController.ShowTileEntityInteractionDelayed(
            Services.ToolsService.TimeController.Ticks + Player.TileEntityInteractionDelayInTicks);
        // Other players need the refusal check. Anything else is hit only with a negative id and
        // CanBeAttacked, and otherwise just takes the tap.
        if (EntityViewService.Enemies.TryGetValue(entity.Id, out var enemy))
        {
            if (GetRefusalToHit(enemy.Enemy) is not { } refusal)
                Actions.HitEntityAction(entity.Id, entity.ServerChunkPosition);
            else if (GameInitializer.AllowCannotHitEnemyMessages)
                HUDController.AddSystemMessage(refusal, SystemMessagesType.Warning, FontType.Engine);
        }
        else if (entity is { Id: < 0, CanBeAttacked: true })
        {
            Actions.HitEntityAction(entity.Id, entity.ServerChunkPosition);
        }

        return true;
    }

    /// <param name="transportId">0 to get off.</param>
    protected void SetRidingEntity(long transportId)
    {
        // The same seat can be reported more than once; a repeat must not reset the heading or
        // sneaking again.
        if (transportId == Player.TransportId)
            return;
        Log.Info(() => $"SetRidingEntity transportId {transportId}");
        // Has to be read while TransportId still names the old seat, because the old mount is
        // checked again further down.
        var previous = EntityViewService.MapEntities.GetValueOrDefault(Player.TransportId) as ILivingMapEntityView;
        // Null for 0, and also for a mount that is not in sight; the player then sits on nothing
        // locally.
        var next = EntityViewService.MapEntities.GetValueOrDefault(transportId) as IRidingEntityView;
        // Before he sits on it: from then on a turning boat turns his look. One that comes back into sight under him keeps its heading.
        if (transportId != _seat && next is { RidingEntity.ControlledByPlayer: true })
            next.SetRotation(new Vector3(0, Player.CurrentRotationY, 0));
        Player.SetRidingEntity(next);
        Services.PlayerInputService.RepeatHeldKeys();
        // Both mounts are checked after the change of seat, since the result may differ for the
        // one left and the one taken.
        EntityViewService.CheckIfEntityIsInInteractionRange(next);
        EntityViewService.CheckIfEntityIsInInteractionRange(previous);
        if (Player.RidingState == RidingState.None)
        {
            HUDController.UpdateRidingEntityLiveStats(0, 0);
        }
        else
        {
            // Turns flight off in the input service only. The saved preference stays on, which a
            // call to SetFlyMode of the creative controller would overwrite.
            if (Prefs.IsFlying.Value)
                Services.PlayerInputService.SetFlyMode(false);
            if (next is IRidingMobView { RidingMob: var mob })
                HUDController.UpdateRidingEntityLiveStats(mob.Health, mob.MaxHealth);
        }

        // Sneaking ends on getting on and on getting off, and the player and the input service
        // must agree about it.
        Player.SetSneakMode(false);
        Services.PlayerInputService.IsSneakMode = false;
    }

    /// <summary>Sits down again on a mount that has come back into sight. One that he steers names him as its driver.</summary>
    private void TakeSeat(ILivingMapEntityView view)
    {
        // Only an unsaddled mob is taken here. A saddled one comes through
        // EntityViewServiceOnDriverIdChanged instead, when its driver is reported.
        if (view is IRidingMobView { RidingMob: { Saddled: false } mount } && mount.Id == _seat)
            SetRidingEntity(_seat);
    }

    protected void UpdateEntitiesLight() => Tasks.Map.ExecInMain(EntityViewService.UpdateEntitiesLight);

    private void GetOff() => Actions.EntityCommandAction(
        Player.TransportId, Player.RidingEntityServerChunkPosition, pEntityCommand.ChangeRider);

    /// <summary>
    /// Moves a single item from the hand's slot to the creature, which is addressed as a chest-like
    /// inventory by its id and chunk.
    /// </summary>
    private void ApplyItemToRidingEntity(long entityId, Vector2i chunkPosition, int targetSlot) =>
        Actions.MoveInventoryItemsAction(new MoveItemsStack(
            InventoryType.Player, Player.CurrentSlot, InventoryType.Chunk, targetSlot,
            new ItemStack(Player.CurrentItem.MapItem, 1), entityId, chunkPosition));

    /// <summary>None when the other player may be hit.</summary>
    private string? GetRefusalToHit(IEnemy enemy)
    {
        // The order decides which message is shown: a friend is refused as a friend even where PvP
        // is off altogether.
        if (enemy.IsFriend && !Map.IsFriendlyFireAllowed)
            return LangResources.Friendship.DisallowFriendlyAttack;
        if (Map.IsPvpDisabled)
            return LangResources.Messages.CannotHitPlayer;
        if (enemy.Info.IsNewbie)
            return LangResources.Messages.CannotHitThisPlayer;
        // An enemy still in battle may be hit regardless of the chunks: with InBattleTillTick 600
        // that holds at tick 599 and no longer at 600.
        var isFighting = Services.ToolsService.TimeController.Ticks < enemy.Info.InBattleTillTick;
        return isFighting || PermitsPvp(Player.ChunkPosition) && PermitsPvp(enemy.ServerChunkPosition)
            ? null : LangResources.Messages.CannotHitPlayer;
    }

    private bool PermitsPvp(Vector2i chunk) => Map.GetChunk(chunk.X, chunk.Z).PermitsPvp;

    private void EntityViewServiceOnDriverIdChanged(IRidingEntity entity, long newDriverId)
    {
        // Kept before the flag is overwritten, as the steps below depend on whether control was
        // gained, lost or unchanged.
        var wasControlled = entity.ControlledByPlayer;
        entity.DriverId = newDriverId;
        entity.ControlledByPlayer = newDriverId == Player.Id;
        if (entity.ControlledByPlayer)
            SetRidingEntity(entity.Id);
        else if (wasControlled)
            // While the player steered it, it played no moves of the server's. The next one leads on from here.
            (EntityViewService.MapEntities.GetValueOrDefault(entity.Id) as IRidingEntityView)?.ResetMovement();
        // A pig whose control changed, either way, gets its movement updated and skips the reset
        // of rotation; other mounts are reset when the player becomes the driver.
        if (entity is IPigMob && wasControlled != entity.ControlledByPlayer)
            Player.UpdatePigForwardAndStrafing();
        else if (entity.ControlledByPlayer)
            Player.ResetRidingMobRotation();
    }

    private void EntityViewServiceOnMobControlledByPlayerRemoved() => SetRidingEntity(0);

    private void EnvironmentControllerOnSkyLightLevelChanged()
    {
        // Entities and the item in the hand are lit separately, so a new sky light level has to
        // reach both.
        UpdateEntitiesLight();
        Player.UpdateHandItemLightLevel();
    }
}
