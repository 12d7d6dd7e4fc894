/*
 * Connects the server's events and the view managers to the handlers of this service. Subscribe
 * and Unsubscribe mirror each other line by line, with _subscribed guarding against a double
 * start. Updates of map entities are routed to the splash, item or general manager, while removals
 * go to all of them because they carry nothing but an id. The remaining handlers keep the state
 * that spans several managers: who rides what, who killed the player, which bodies lie where and
 * what is in reach. Riders and mounts may appear in either order, so both sides try to join them.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

// Subscriptions to the server's events and to the managers of the views.
public sealed partial class EntityViewService
{
    private void Subscribe()
    {
        // A second call would attach every handler twice, and each hit or pick-up would then be
        // handled twice.
        if (_subscribed)
            return;
        _subscribed = true;
        _droppableItemViewManager.DroppableItemAdded += OnDroppableItemAdded;
        _droppableItemViewManager.EntityRemoved += OnEntityRemoved;
        _droppableItemViewManager.DropItemPosition3IChanged += CheckIsDropItemNeedToPickUp;
        _mapEntityViewManager.ArrowAdded += OnArrowAdded;
        _mapEntityViewManager.LivingEntityAdded += AddNearEntityToList;
        _mapEntityViewManager.LivingEntityAdded += SeatRider;
        _mapEntityViewManager.EntityRemoved += OnEntityRemoved;
        _mapEntityViewManager.EntityPositionChanged += OnEntityPositionChanged;
        _mapEntityViewManager.ArrowMovementCompleted += CheckIsDropItemNeedToPickUp;
        _mapEntityViewManager.EntityInteractiveStateUpdated += OnEntityNearPlayerUpdated;
        _mapEntityViewManager.SetRidingEntityForEnemy += OnSetRidingEntityForEnemy;
        _mapEntityViewManager.DriverIdChanged += OnDriverIdChanged;
        _mapEntityViewManager.ActiveParticlesUpdated += OnActiveParticlesUpdated;
        _enemyViewManager.LivingEntityAdded += AddNearEntityToList;
        _enemyViewManager.EntityRemoved += OnEntityRemoved;
        _enemyViewManager.KillerDataUpdated += EnemyViewManagerOnKillerDataUpdated;
        _enemyViewManager.TransportUpdated += OnTransportUpdated;
        _enemyViewManager.EntityPositionChanged += OnEntityPositionChanged;
        _enemyViewManager.ActiveParticlesUpdated += OnActiveParticlesUpdated;
        _processEventService.EntityDamaged += ProcessEventServiceOnEntityDamaged;
        _processEventService.EnemyRemoved += OnEnemyRemoved;
        _processEventService.EnemyMoved += OnEnemyMoved;
        _processEventService.EnemyUpdated += _enemyViewManager.AddOrUpdate;
        _processEventService.MapEntityUpdated += OnMapEntityUpdated;
        _processEventService.ItemPickedUp += OnItemPickedUp;
        _processEventService.MapEntityRemoved += OnMapEntityRemoved;
        _processEventService.InventoryUpdated += OnInventoryUpdated;
        _playerController.TransformChanged += PlayerControllerOnTransformChanged;
    }

    /// <summary>
    /// Each handler added in Subscribe is taken off here, so a new event needs a line in both.
    /// Taking off a handler that isn't attached does nothing, which makes a repeated call harmless.
    /// </summary>
    private void Unsubscribe()
    {
        _subscribed = false;
        _droppableItemViewManager.DroppableItemAdded -= OnDroppableItemAdded;
        _droppableItemViewManager.EntityRemoved -= OnEntityRemoved;
        _droppableItemViewManager.DropItemPosition3IChanged -= CheckIsDropItemNeedToPickUp;
        _mapEntityViewManager.ArrowAdded -= OnArrowAdded;
        _mapEntityViewManager.LivingEntityAdded -= AddNearEntityToList;
        _mapEntityViewManager.LivingEntityAdded -= SeatRider;
        _mapEntityViewManager.EntityRemoved -= OnEntityRemoved;
        _mapEntityViewManager.EntityPositionChanged -= OnEntityPositionChanged;
        _mapEntityViewManager.ArrowMovementCompleted -= CheckIsDropItemNeedToPickUp;
        _mapEntityViewManager.EntityInteractiveStateUpdated -= OnEntityNearPlayerUpdated;
        _mapEntityViewManager.SetRidingEntityForEnemy -= OnSetRidingEntityForEnemy;
        _mapEntityViewManager.DriverIdChanged -= OnDriverIdChanged;
        _mapEntityViewManager.ActiveParticlesUpdated -= OnActiveParticlesUpdated;
        _enemyViewManager.LivingEntityAdded -= AddNearEntityToList;
        _enemyViewManager.EntityRemoved -= OnEntityRemoved;
        _enemyViewManager.KillerDataUpdated -= EnemyViewManagerOnKillerDataUpdated;
        _enemyViewManager.TransportUpdated -= OnTransportUpdated;
        _enemyViewManager.EntityPositionChanged -= OnEntityPositionChanged;
        _enemyViewManager.ActiveParticlesUpdated -= OnActiveParticlesUpdated;
        _processEventService.EntityDamaged -= ProcessEventServiceOnEntityDamaged;
        _processEventService.EnemyRemoved -= OnEnemyRemoved;
        _processEventService.EnemyMoved -= OnEnemyMoved;
        _processEventService.EnemyUpdated -= _enemyViewManager.AddOrUpdate;
        _processEventService.MapEntityUpdated -= OnMapEntityUpdated;
        _processEventService.ItemPickedUp -= OnItemPickedUp;
        _processEventService.MapEntityRemoved -= OnMapEntityRemoved;
        _processEventService.InventoryUpdated -= OnInventoryUpdated;
        _playerController.TransformChanged -= PlayerControllerOnTransformChanged;
    }

    private void OnMapEntityUpdated(MapEntityUpdatedEvent e)
    {
        var entity = e.Event.Entity;
        var id = entity.EntityId;
        var column = (Vector2i)entity.Position.ChunkPosition;
        // The order counts: the chunk is fetched only after its position has been found valid.
        // Updates for a disposed chunk are dropped too, except those that carry the burning flag.
        if (!_mapController.IsSubscribed(column) || !_map.IsCorrectChunkPosition(column, true) ||
            (_map.GetChunk(column).IsDisposed && !entity.HasIsBurning))
        {
            return;
        }

        // The type or the item data decides for a new entity, the id for a known one. An update
        // without item data for an id that the item manager already has still goes to that manager
        // instead of making a second view in the general one.
        if (entity.Type == pMapEntityType.SplashPotion || Knows(_splashEntityViewManager, id))
        {
            _splashEntityViewManager.ProcessMapEntityUpdatedEvent(e);
        }
        else if (entity.ItemEntity != null || Knows(_droppableItemViewManager, id))
        {
            _droppableItemViewManager.ProcessMapEntityUpdatedEvent(e);
        }
        else
        {
            _mapEntityViewManager.ProcessMapEntityUpdatedEvent(e);
            // The signal follows the manager's own processing, so whoever reacts to it finds the
            // update already handed over. It is sent just for the mount the player is on, and only
            // if the update includes an inventory.
            if (_playerController.RidingState != RidingState.None && _playerController.TransportId == id && entity.Inventory != null)
                Publish(new RidingMobInventoryUpdatedSignal());
        }
    }

    /// <summary>
    /// A view still being created counts as known. Otherwise an update that arrives in the meantime
    /// would be sent to the wrong manager.
    /// </summary>
    private static bool Knows<T>(IEntityViewManagerBase<T> manager, long id) where T : class, IMapEntityView =>
        manager.AllEntities.ContainsKey(id) || manager.IsCreatingMapEntity(id);

    private void OnMapEntityRemoved(long id)
    {
        // The event doesn't say which kind of entity has gone, so all three managers are asked to
        // remove the id.
        _mapEntityViewManager.RemoveEntity(id);
        _droppableItemViewManager.RemoveEntity(id);
        _splashEntityViewManager.RemoveEntity(id);
    }

    private void OnEnemyRemoved(long id)
    {
        _enemyViewManager.RemoveEntity(id);
        Publish(new EnemyRemovedSignal(id));
        // When the killer leaves, both his id and his position are cleared, while
        // EnemyViewManagerOnKillerDataUpdated keeps the position of a killer who has merely died.
        if (id != _playerController.KillerId)
            return;
        _playerController.KillerId = 0;
        _playerController.KillerPosition = Vector3i.Zero;
    }

    private void OnEnemyMoved(PlayerMoveEvent e)
    {
        _enemyViewManager.MoveEntity(e);
        // Only an enemy who steers a mob or a boat moves his mount; a mere passenger is ignored,
        // as is a driver whose mount has no view yet.
        if (!Enemies.TryGetValue(e.Event.UserId, out var view) ||
            view.Enemy is not { RidingState: RidingState.ControlledRidingMob or RidingState.ControlledBoat, RidingEntityView: { } mount })
        {
            return;
        }
        // The mount follows its driver, but never looks up or down.
        var move = e.Move;
        // The event holds the rider's position, so the seat's offset is taken off to get the
        // mount's. A rider at height 65.2 on a seat 1.2 high puts the mount at 64.
        move.MapPosition = new MapPosition(move.WorldPosition - mount.RidingEntity.MountedOffset, new Vector3(0, move.Yaw, 0));
        _mapEntityViewManager.UpdateMapEntityChunkletPosition(mount, move.WorldPosition);
        mount.MoveTo(move);
    }

    private void OnArrowAdded(IProjectileEntityView view)
    {
        // An arrow may land in reach of the player and is checked like a dropped item, without
        // waiting for him to move.
        if (view.MapEntity is IDroppableItem item)
            CheckIsDropItemNeedToPickUp(item);
        if (view.ShooterId == _playerController.Id)
            PlayersArrowAdded?.Invoke();
        // The shooter is looked up among the enemies first, then among the map entities. If he has
        // no view, neither the sound nor the end of aiming is shown.
        if (Enemies.TryGetValue(view.ShooterId, out var enemy))
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.BowShot, enemy.WorldPosition));
        else if (MapEntities.GetValueOrDefault(view.ShooterId) is ISkeletonMobView skeleton)
            skeleton.StopAimingAnimation();
    }

    private void OnEntityRemoved(IMapEntityView view)
    {
        // A view that isn't a living one turns into null, which the check ignores. The others must
        // be uninitialized or dead by now, since a live one in reach would be kept in the sets.
        CheckIfEntityIsInInteractionRange(view as ILivingMapEntityView);
        // A pooled mount has already forgotten its driver, but the player still sits on it.
        if (view is IRidingEntityView { RidingEntity: var mount } && (mount.ControlledByPlayer || mount.Id == _playerController.TransportId))
            MobControlledByPlayerRemoved?.Invoke();
        // If this was the last body on its chunklet, the collider is released as well.
        if (view is IMobEntityView mob)
            RemoveMobFromCorpseList(mob);
        // Listeners are told last, when the near sets and the count of bodies are already up to
        // date.
        EntityRemoved?.Invoke(view);
    }

    private void OnItemPickedUp(long id, long collectorId)
    {
        // The item needs a place to fly to, so the collector is sought as the player, an enemy and
        // a map entity in turn. If he isn't in sight this is null, and the item's own position is
        // used below.
        Vector3? collector = collectorId == _playerController.Id ? _playerController.Position
            : Enemies.TryGetValue(collectorId, out var enemy) ? enemy.Enemy.Position
            : MapEntities.TryGetValue(collectorId, out var entity) ? entity.MapEntity.Position
            : null;
        if (DroppableItems.TryGetValue(id, out var view))
            _droppableItemViewManager.PickUpItem(view.DroppableItem, collector ?? view.DroppableItem.Position);
        else if (MapEntities.ContainsKey(id))
            _mapEntityViewManager.PickUpItem(id);
        else
            // A player who stands where the item falls can take it before its view exists.
            OnMapEntityRemoved(id);
    }

    /// <summary>
    /// None of the arguments is read. The refresh announces items in reach again although the
    /// player hasn't moved, so one that was left lying gets another chance after the inventory
    /// changes.
    /// </summary>
    private void OnInventoryUpdated(IReadOnlyList<int> slots, IReadOnlyList<pItemStack> stacks, bool hasBrokenItem) => UpdateEntitiesNearPlayer();

    /// <summary>
    /// This is for a mount that names its rider; if the rider has no view yet, nothing happens
    /// here, and OnTransportUpdated can join them later.
    /// </summary>
    private void OnSetRidingEntityForEnemy(long enemyId, IRidingEntityView mount) => Enemies.GetValueOrDefault(enemyId)?.SetRidingEntity(mount);

    /// <summary>
    /// A transport that is unknown or can't be ridden gives null, so the enemy is left without a
    /// mount. If the mount comes into sight later, SeatRider makes up for it.
    /// </summary>
    private void OnTransportUpdated(IEnemyView view, long transportId) =>
        view.SetRidingEntity(MapEntities.GetValueOrDefault(transportId) as IRidingEntityView);

    /// <summary>The rider may have come into sight before his mount, which names him only if he steers it.</summary>
    private void SeatRider(ILivingMapEntityView view)
    {
        if (view is IRidingEntityView mount)
            Enemies.Values.FirstOrDefault(rider => rider.Enemy.Info.TransportId == view.MapEntity.Id)?.SetRidingEntity(mount);
    }

    /// <summary>
    /// The change is passed on for any driver, but the rotation is updated only for an enemy with a
    /// view; other ids find no entry.
    /// </summary>
    private void OnDriverIdChanged(IRidingEntity mount, long driverId)
    {
        DriverIdChanged?.Invoke(mount, driverId);
        Enemies.GetValueOrDefault(driverId)?.UpdateRidingMobRotation();
    }

    private void OnActiveParticlesUpdated(ILivingMapEntityView view) => ActiveParticlesUpdated?.Invoke(view);
}
