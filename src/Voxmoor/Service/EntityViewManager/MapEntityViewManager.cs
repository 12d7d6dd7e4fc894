/*
 * Applies server updates to the map entities and tells the rest of the game what they mean for
 * riding, taming, interaction and sound. UpdateMapEntity compares the event with the stored state
 * first, then lets the base class apply it, and last does what needs the new state; that order
 * matters. The taming state is derived from the owner's id, the friend list and the clan, so
 * UpdateEntitiesTamingState has to be called when either list changes. A handler on the tick,
 * hooked by the constructor and removed by Release, adds random idle sounds.
 */
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.NativeAds;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>Mobs, traders, boats, and all that flies, falls and explodes.</summary>
public sealed partial class MapEntityViewManager : MapEntityViewManagerBase<IMapEntityView>, IMapEntityViewManager
{
    // Where the views hang in the scene.
    public const string ArrowItemsHolderName = "Entities/ArrowItems";
    public const string BoatsHolderName = "Entities/Boats";
    public const string EvokerFangsHolderName = "Entities/EvokerFangs";
    public const string FallingBlocksHolderName = "Entities/FallingBlocks";
    public const string LightningEntitiesHolderName = "Entities/LightningEntities";
    public const string MobsHolderName = "Entities/Mobs";
    public const string NpcHolderName = "Entities/NPC";
    public const string ThrowableItemsHolderName = "Entities/ThrowableItems";
    public const string TNTItemsHolderName = "Entities/TNTs";
    public const string ParticlesHolderName = "Entities/Particles";

    /// <summary>On each tick.</summary>
    private const float IdleSoundChance = 0.001f;

    private readonly IClansService _clansService;
    private readonly INativeAdsService _nativeAdsService;
    private readonly IPlayerController _playerController;

    public MapEntityViewManager(
        IEnvironmentController environmentController, IMapEntityViewPool mapEntityViewPool, IPlayerController playerController,
        IItemStackFactory itemStackFactory, IToolsService toolsService, IClansService clansService, INativeAdsService nativeAdsService)
        : base(environmentController, mapEntityViewPool, itemStackFactory, toolsService)
    {
        (_playerController, _clansService, _nativeAdsService) = (playerController, clansService, nativeAdsService);
        toolsService.TimeController.Tick += TimeControllerOnTick;
    }

    public event Action<IProjectileEntityView>? ArrowAdded;
    public event Action<IDroppableItem>? ArrowMovementCompleted;
    public event Action<IRidingEntity, long>? DriverIdChanged;
    public event Action? EntityInteractiveStateUpdated;
    public event Action<long, IRidingEntityView>? SetRidingEntityForEnemy;

    private static IFriends Friends => SharedLoggedInContext.Instance.Friends;

    /// <summary>
    /// Null means that no view has this id, for instance because the entity was removed.
    /// </summary>
    public Vector3? GetMapEntityPosition(long id) => AllEntities.TryGetValue(id, out var view) ? view.MapEntity.Position : null;

    /// <summary>
    /// The first match wins: owner 0 is wild, the player's own id is his, then friends and clan
    /// mates share one state, and any other owner counts as a stranger. An owner who is both friend
    /// and clan mate needs no rule of his own.
    /// </summary>
    public TamingState GetTamingState(long ownerId) =>
        ownerId == 0 ? TamingState.Wild
        : ownerId == _playerController.Id ? TamingState.TamedByMe
        : Friends.IsFriend(ownerId) || _clansService.MyClanMembers.ContainsKey(ownerId) ? TamingState.TamedByFriendOrClanMate
        : TamingState.TamedByOtherPlayer;

    /// <summary>
    /// Works from the OwnerId already stored in each mob, so no server event is needed. The
    /// highlight is set after the state, so that CanBeHighlighted is read when the new state is in
    /// place.
    /// </summary>
    public void UpdateEntitiesTamingState()
    {
        foreach (var view in AllEntities.Values)
        {
            if (view is not IMobEntityView { Mob: ITamableMobEntity mob } mobView)
                continue;
            mob.TamingState = GetTamingState(mob.OwnerId);
            mobView.SetHighlight(mobView.CanBeHighlighted && _playerController.EntitiesWithinAttackingRange.Contains(mobView));
        }
    }

    /// <summary>
    /// Takes the view out of the books and returns it to the pool itself, without passing through
    /// RemoveEntity. An unknown id gives null, and nothing happens.
    /// </summary>
    public void PickUpItem(long id) => RemoveReferencesToMapEntity(id)?.PutToPool();

    public override void RemoveEntity(long id)
    {
        // The board is found by the trader's block, which must be read while his view is still
        // registered, so this comes before the base call.
        if (AllEntities.TryGetValue(id, out var view) && view is ITraderEntityView)
            _nativeAdsService.Put(view.MapEntity.Position3I);
        base.RemoveEntity(id);
    }

    public override IList<IReleasable> Release()
    {
        // Unhooked before the base class releases its part, so no tick walks through the views
        // after that.
        ToolsService.TimeController.Tick -= TimeControllerOnTick;
        ArrowAdded = null;
        ArrowMovementCompleted = null;
        DriverIdChanged = null;
        EntityInteractiveStateUpdated = null;
        return base.Release();
    }

    protected override bool CarriesPlayer(IMapEntityView view) => view.MapEntity.Id == _playerController.TransportId;

    protected override void UpdateMapEntity(MapEntityUpdatedEvent state)
    {
        var entity = state.Event.Entity;
        // An update for an entity without a view is dropped.
        if (!AllEntities.TryGetValue(entity.EntityId, out var view))
            return;
        // A baby that grows up gets a new view instead of an update: the old one is removed and
        // the same event is queued as the state of the new one. The method must end here, because
        // the view found above is no longer in use.
        if (view is IBreedableMobEntityView baby && entity.HasMaturity && baby.IsGrowing(entity.Maturity))
        {
            RemoveEntity(entity.EntityId);
            EnqueueStateAndAddEntity(state, entity.EntityId);
            return;
        }

        // Runs before the base call, so the driver in the event is compared with the one stored so
        // far.
        if (view is IRidingEntityView mount && entity.HasDriverId)
            UpdateDriver(mount, entity.DriverId);
        if (view is IMobEntityView mob)
            UpdateMob(mob.Mob, entity);
        // Remembers where the server last had the boat, before the base call can move it, so that
        // the player can be checked against the way from there to the new place. Null for a boat
        // he steers himself and for anything that isn't a boat, which skips the check at the end.
        Vector3? lastPosition = view is IBoatEntityView && _playerController.RidingState != RidingState.ControlledBoat
            ? view.MapEntity.ServerPosition
            : null;
        base.UpdateMapEntity(state);
        // An animal that has just become hungry isn't the button's entity yet.
        if (entity.HasIsHungry || (entity.HasShouldFollow && entity.EntityId == LivingMapEntity.InteractiveEntityId))
            EntityInteractiveStateUpdated?.Invoke();
        if (lastPosition != null)
            _playerController.CollideWithBoat(lastPosition, view.MapEntity);
    }

    protected override void MapEntityOnPositionChanged(IMapEntityView view, bool blockChanged)
    {
        base.MapEntityOnPositionChanged(view, blockChanged);
        // The server's moves don't lead the player's own mount.
        if (blockChanged && _playerController.RidingState is RidingState.ControlledRidingMob or RidingState.ControlledBoat &&
            view.MapEntity.Id == _playerController.TransportId)
        {
            // Files the mount under the chunklet of the block it is in now, so that lookups by
            // chunklet still find it while the player steers it.
            UpdateMapEntityChunkletPosition(view, (Vector3)view.MapEntity.Position3I);
        }
    }

    /// <summary>
    /// DriverIdChanged is raised only for a real change, but the second check runs on each update
    /// that carries a driver. A mount with a driver and no passenger yet is therefore offered again
    /// by a later update, even if the driver is the same. It reads the entity's own DriverId once
    /// more, so a value that a listener has stored counts.
    /// </summary>
    private void UpdateDriver(IRidingEntityView mount, long driverId)
    {
        if (mount.RidingEntity.DriverId != driverId)
            DriverIdChanged?.Invoke(mount.RidingEntity, driverId);
        if (mount.RidingEntity is { DriverId: not 0 and var driver, HasPassenger: false })
            SetRidingEntityForEnemy?.Invoke(driver, mount);
    }

    private void UpdateMob(IMobEntity mob, pMapEntity entity)
    {
        // For a bee queen the owner field carries the id of her healer. Without that field, or
        // when the healer has no view, the position becomes null and an old one can't linger.
        if (mob is IBeeQueenMob queen)
            queen.HealerPosition = entity.HasOwnerId ? GetMapEntityPosition(entity.OwnerId) : null;
        if (entity.HasOwnerId && mob is ITamableMobEntity tamable)
        {
            tamable.OwnerId = entity.OwnerId;
            // Only a mob that was still wild gets past here, so the signal below is sent once, at
            // the moment of taming, and not with each later update that names the owner. Owner 0
            // leaves it wild.
            if (tamable.TamingState == TamingState.Wild)
            {
                tamable.TamingState = GetTamingState(entity.OwnerId);
                // Being the owner isn't enough: the player must also be sitting on this mob.
                if (tamable.TamingState == TamingState.TamedByMe && _playerController.TransportId == mob.Id)
                    Publish(new RidingMobWasTamedByPlayerSignal());
            }
        }

        // IsPlayingIdle is read before the base class applies the event, so it tells whether the
        // mob was idling already. Further events during the same animation then don't repeat the
        // sound.
        if (entity.MobAnimation is pMobAnimation.Idle1 or pMobAnimation.Idle2 && !mob.IsPlayingIdle)
            Publish(new PlayIdleSoundSignal(mob.Type, mob.Position));
    }

    private void TimeControllerOnTick()
    {
        foreach (var view in AllEntities.Values)
        {
            // Bats and phantoms get their idle sounds by chance instead of from an event. At 0.001
            // per tick, one mob is heard about once in 1000 ticks, and ten of them about once in
            // 100. The draw comes last, so it is made only for mobs that are enabled and alive.
            if (view.MapEntity is IMobEntity { Type: MobType.Bat or MobType.Phantom, Enabled: true, Dead: false } mob &&
                Random.Shared.NextSingle() <= IdleSoundChance)
            {
                Publish(new PlayIdleSoundSignal(mob.Type, mob.Position));
            }
        }
    }
}
