/*
 * Completes a map entity that has just been given a view, according to its kind. AddMapEntity sets
 * what the view needs beforehand, lets the base class add it, and then starts the effects: sounds,
 * the lightning flash, a trader's board, the removal of the block that falls. The branches test
 * the view's interface or the entity's type and don't exclude each other. The flash runs on after
 * the method has returned and gives the sky its colour back later.
 */
using GameEngine.Diagnostics;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;
using Voxmoor.View.Map;

namespace Voxmoor.Service.EntityViewManager;

// What happens when something appears.
public sealed partial class MapEntityViewManager
{
    /// <summary>
    /// Shortest time the sky stays white; a delay may run longer than asked.
    /// </summary>
    private const int FlashMs = 10;
    private const float ThunderDistance = 100;

    /// <summary>
    /// Means something only during a flash, between the switch to white and the switch back.
    /// </summary>
    private Color32 _lastSkyColor;
    private bool _isUbiquitousLightning;

    public void SetUbiquitousLightning(bool isUbiquitous) => _isUbiquitousLightning = isUbiquitous;

    protected override void AddMapEntity(IMapEntityView view, MapEntityUpdatedEvent state, long id)
    {
        var entity = state.Event.Entity;
        var projectile = view as IProjectileEntityView;
        // Owner and taming state go in before the base call, so whatever adding the view sets off
        // already finds them.
        if (view is IMobEntityView { Mob: ITamableMobEntity mob })
            (mob.OwnerId, mob.TamingState) = (entity.OwnerId, GetTamingState(entity.OwnerId));
        projectile?.SetGravityAcceleration(ToolsService.SetupProtocolSettings.GravityAcceleration);
        base.AddMapEntity(view, state, id);
        if (view is ILivingMapEntityView living)
            OnLivingEntityAdded(living);
        if (entity.Type == pMapEntityType.Lightning)
            Strike(Chunk.ToWorldPosition(entity.Position));
        if (projectile != null)
            Shoot(projectile, entity);
        if (view is ITraderEntityView trader)
        {
            trader.SetLookTarget((ILookTarget)_playerController);
            PutUpBoard(trader.MapEntity);
        }

        // The block that falls no longer stands where it was.
        if (view is IFallingBlockEntityView { Block: { IsEmpty: false } block })
            block.BreakBlock(view.MapEntity.Position3I, false);
    }

    private void Shoot(IProjectileEntityView view, pMapEntity entity)
    {
        view.SetServerTimeMilliseconds(ToolsService.TimeController.ServerTimeMilliseconds);
        if (entity.Type == pMapEntityType.Arrow)
        {
            ArrowAdded?.Invoke(view);
            // Hooked for a single landing; the handler takes itself off again.
            view.MovementCompleted += ProjectileEntityViewOnMovementCompleted;
            return;
        }

        Publish(new PlayPlayerSoundSignal(
            entity.Type == pMapEntityType.Snowball ? PlayerAudioType.ThrowSnowball : PlayerAudioType.Throwing, view.MapEntity.Position));
        if (view is ISpawnEggEntityView egg)
            egg.Initialize(ItemStackFactory.CreateItemStack(Ids.SpawnEggId, 1, entity.Metadata));
    }

    /// <summary>
    /// Detaches first, because views return to a pool and a reused one would report its landing
    /// twice. The cast holds since Shoot hooks this up for arrows only.
    /// </summary>
    private void ProjectileEntityViewOnMovementCompleted(IMapEntityView view)
    {
        view.MovementCompleted -= ProjectileEntityViewOnMovementCompleted;
        ArrowMovementCompleted?.Invoke((IDroppableItem)view.MapEntity);
    }

    /// <summary>
    /// Keyed by the trader's block, which RemoveEntity uses again to take the board away. The yaw
    /// is rounded to a cardinal direction, so the board stands square to the blocks.
    /// </summary>
    private void PutUpBoard(IMapEntity trader)
    {
        if (Prefs.LastGameType.Value != GameType.Survival)
            return;
        var yaw = CardinalDirectionsExtensions.GetCardinalDirectionByRotation(trader.Rotation.Y).GetRotationByCardinalDirection();
        _nativeAdsService.Create(trader.Position3I, (int)yaw, NativeAdsPlacement.Trader);
    }

    private void Strike(Vector3 position)
    {
        if (!_isUbiquitousLightning)
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.Lightning, position, MaxDistance: ThunderDistance));
        FlashLightningAsync().Forget();
    }

    private async Task FlashLightningAsync()
    {
        // A sky that is white already belongs to another flash. Going on would store white as the
        // last colour, and the sky would never change back.
        if (EnvironmentController is not { } sky || sky.SkyBackgroundColor == Color32.White)
            return;
        _lastSkyColor = sky.SkyBackgroundColor;
        sky.SkyBackgroundColor = Color32.White;
        try
        {
            await Task.Delay(FlashMs, CancellationTokenSource.Token);
        }
        catch (OperationCanceledException)
        {
            return;
        }

        // If something else has coloured the sky during the delay, that newer colour stays.
        if (sky.SkyBackgroundColor == Color32.White)
            sky.SkyBackgroundColor = _lastSkyColor;
    }
}
