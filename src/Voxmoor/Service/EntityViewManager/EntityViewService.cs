/*
 * Joins four view managers, for enemies, map entities, droppable items and splashes, and carries
 * out the work that concerns more than one of them. Each tick moves splash and map entity views
 * on, lets projectiles look for hits and counts down pickup locks. Friend and clan signals rewrite
 * what is known about the enemies, then have the map entity manager work out the taming states
 * again. The constructor already hooks the tick; Initialize then starts a game from the player's
 * position, ClearEntities empties the views, and Release detaches everything and hands the
 * managers back to its caller.
 */
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Game.HUD.Nickname;
using Voxmoor.Controller.Map;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Collision;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Entity;
using Zorv.Controller;

namespace Voxmoor.Service.EntityViewManager;

/// <remarks>
/// Hands the server's news to the manager that keeps the entity. The other files hold who is near the player, and how hits
/// and deaths are shown.
/// </remarks>
public sealed partial class EntityViewService : BaseController, IEntityViewService, IEntityViewManager
{
    private readonly IDroppableItemViewManager _droppableItemViewManager;
    private readonly IEnemyViewManager _enemyViewManager;
    private readonly IEnvironmentController _environmentController;
    private readonly IClansService _clansService;
    private readonly IMap _map;
    private readonly IMapEntityViewManager _mapEntityViewManager;
    private readonly IPlayerController _playerController;
    private readonly IProcessEventService _processEventService;
    private readonly IProjectileCollisionService _projectileCollisionService;
    private readonly INicknameController _nicknameController;
    private readonly IMapController _mapController;
    private readonly ISplashEntityViewManager _splashEntityViewManager;
    private readonly CancellationTokenSource _cancellationTokenSource = new();
    private readonly IToolsService _toolsService;
    private bool _subscribed;

    public EntityViewService(
        IProcessEventService processEventService, IEnvironmentController environmentController, IPlayerController playerController, IMap map,
        IToolsService toolsService, IMapEntityViewManager mapEntityViewManager, IDroppableItemViewManager droppableItemViewManager,
        ISplashEntityViewManager splashEntityViewManager, IClansService clansService, IEnemyViewManager enemyViewManager,
        IProjectileCollisionService projectileCollisionService, INicknameController nicknameController, IMapController mapController)
    {
        _processEventService = processEventService;
        _environmentController = environmentController;
        _playerController = playerController;
        _map = map;
        _toolsService = toolsService;
        _mapEntityViewManager = mapEntityViewManager;
        _droppableItemViewManager = droppableItemViewManager;
        _splashEntityViewManager = splashEntityViewManager;
        _clansService = clansService;
        _enemyViewManager = enemyViewManager;
        _projectileCollisionService = projectileCollisionService;
        _nicknameController = nicknameController;
        _mapController = mapController;
        toolsService.ProtocolSettingsInitialized += ToolsServiceOnProtocolSettingsInitialized;
        // Ticks arrive from here on, even before Initialize. The handler then simply loops over
        // empty dictionaries.
        toolsService.TimeController.Tick += TimeControllerOnTick;
        // Called by hand as well, since settings that were initialized before this constructor ran
        // raise no event for the handler just added.
        ToolsServiceOnProtocolSettingsInitialized();
        nicknameController.SetCameraTransform(playerController.Camera.Transform);
    }

    public event Action<ILivingMapEntityView>? ActiveParticlesUpdated;
    public event Action<IRidingEntity, long>? DriverIdChanged;
    public event Action<IDroppableItem>? DroppableItemNearPlayerUpdated;
    public event Action<string?, string?, pDamageType>? EntityKilled;
    public event Action? EntityNearPlayerUpdated;
    public event Action<IMapEntityView>? EntityRemoved;
    public event Action? MobControlledByPlayerRemoved;
    public event Action<string?, Vector3, bool, pDamageType>? PlayerHit;
    public event Action? PlayersArrowAdded;
    public event Action<Vector3i, bool>? UpdateChunkletCollider;

    /// <summary>
    /// This and the properties below ask the manager on each read, so nothing kept here can fall
    /// behind it.
    /// </summary>
    public IReadOnlyDictionary<long, IDroppableItemView> DroppableItems => _droppableItemViewManager.AllEntities;
    public IReadOnlyDictionary<long, IEnemyView> Enemies => _enemyViewManager.AllEntities;
    public IReadOnlyDictionary<Vector3i, List<IEnemyView>> EnemiesInChunklets => _enemyViewManager.EntitiesInChunklets;
    public IReadOnlyDictionary<long, IMapEntityView> MapEntities => _mapEntityViewManager.AllEntities;
    public IReadOnlyDictionary<Vector3i, List<IMapEntityView>> MapEntitiesInChunklets => _mapEntityViewManager.EntitiesInChunklets;
    public IReadOnlyDictionary<long, ISplashEntityView> SplashEntities => _splashEntityViewManager.AllEntities;
    /// <summary>
    /// Goes through the map entities on each read and stops at the first match. A boss with health
    /// 0 whose view is still there doesn't count, and an empty map gives false.
    /// </summary>
    public bool HasAliveBoss => MapEntities.Values.Any(view => view.MapEntity is IMobEntity { IsBoss: true, Health: > 0 });

    private static IFriends Friends => SharedLoggedInContext.Instance.Friends;

    /// <summary>
    /// Range sets are emptied first, so that no view from an earlier game stays in them. The
    /// observer position goes in before Subscribe and UpdateEntitiesNearPlayer, which then start
    /// from where the player is now.
    /// </summary>
    public void Initialize()
    {
        EntitiesWithinAttackingRange.Clear();
        EntitiesWithinInteractionRange.Clear();
        UpdateObserverPosition(_playerController.Position);
        Subscribe();
        UpdateEntitiesNearPlayer();
    }

    /// <summary>
    /// The range sets must go together with the managers' views: RefreshHighlight looks views up in
    /// them, and a view that was cleared would still count as near. The riding check comes last, so
    /// a listener to MobControlledByPlayerRemoved already finds them empty.
    /// </summary>
    public void ClearEntities()
    {
        _corpseInChunklets.Clear();
        _corpses.Clear();
        _mapEntityViewManager.ClearEntities();
        _splashEntityViewManager.ClearEntities();
        _droppableItemViewManager.ClearEntities();
        _enemyViewManager.ClearEntities();
        EntitiesWithinAttackingRange.Clear();
        EntitiesWithinInteractionRange.Clear();
        // A rider would stay on the hidden view of his mount, and see nothing.
        if (_playerController.RidingState != RidingState.None)
            MobControlledByPlayerRemoved?.Invoke();
    }

    /// <summary>
    /// Clears the entities before the listeners below are dropped, so a player who is riding still
    /// causes MobControlledByPlayerRemoved to be raised on the way out.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        Unsubscribe();
        ClearEntities();
        _cancellationTokenSource.Cancel();
        EntityKilled = null;
        PlayerHit = null;
        UpdateChunkletCollider = null;
        PlayersArrowAdded = null;
        EntityNearPlayerUpdated = null;
        DroppableItemNearPlayerUpdated = null;
        DriverIdChanged = null;
        // Both events belong to the tools service, which isn't named in the list below. A handler
        // left on them would keep this service in memory and ticking.
        _toolsService.TimeController.Tick -= TimeControllerOnTick;
        _toolsService.ProtocolSettingsInitialized -= ToolsServiceOnProtocolSettingsInitialized;
        // The managers are only listed here, after ClearEntities has emptied them; releasing them
        // is left to whoever called.
        return
        [
            .. base.Release(), _enemyViewManager, _mapEntityViewManager, _droppableItemViewManager, _splashEntityViewManager,
            _projectileCollisionService, _nicknameController,
        ];
    }

    public void SetUbiquitousLightning(bool isUbiquitous) => _mapEntityViewManager.SetUbiquitousLightning(isUbiquitous);

    public void IncreaseEnemiesPoolIfNeeded(int totalEnemies) => _enemyViewManager.IncreasePoolIfNeeded(totalEnemies);

    /// <summary>
    /// True only for an enemy that has a view and is near. An id without a view and an enemy too
    /// far away look the same to the caller: false and null.
    /// </summary>
    public bool GetEnemyByIdIfNear(long id, out IEnemyView? view)
    {
        view = Enemies.GetValueOrDefault(id);
        if (view is { IsNearPlayer: true })
            return true;
        // The lookup may have found an enemy who is far away, so the result is wiped to keep false
        // and null together.
        view = null;
        return false;
    }

    /// <summary>
    /// A player's user id wins over a map entity id. With neither, or with a null entity, the id is
    /// 0, which isn't negative and so is looked up among the enemies.
    /// </summary>
    public string? GetLivingEntityName(pEntity? entity) =>
        GetLivingEntityName(entity?.Player?.User?.Id ?? entity?.MapEntity?.EntityId ?? 0);

    /// <summary>
    /// The sign of the id picks the family: below zero is tried among the map entities first, the
    /// rest are players. For -5 the result is the mob's text, or null if that view is no mob; for
    /// 12 it is the name of enemy 12, or null if he has no view.
    /// </summary>
    public string? GetLivingEntityName(long entityId) => entityId < 0 && MapEntities.TryGetValue(entityId, out var view)
        ? (view as IMobEntityView)?.Mob.ToString()
        : Enemies.GetValueOrDefault(entityId)?.Name;

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<FriendListUpdatedSignal>(_ => OnFriendListUpdated());
        Subscribe<FriendUpdatedSignal>(signal => OnFriendUpdated(signal.Friend));
        // Old and new bounds travel together, so a manager can tell the chunklets that came near
        // from those that were left behind.
        Subscribe<NearChunkletsUpdatedSignal>(signal =>
        {
            _mapEntityViewManager.UpdateEntitiesOnNearChunklets(signal.Old, signal.New);
            _enemyViewManager.UpdateEntitiesOnNearChunklets(signal.Old, signal.New);
            _droppableItemViewManager.UpdateEntitiesOnNearChunklets(signal.Old, signal.New);
        });
        Subscribe<MyClanUpdatedSignal>(_ => ClansServiceOnMyClanUpdated());
    }

    /// <summary>
    /// The player is pushed out of living entities before any view moves, so this step works with
    /// the positions of the last tick.
    /// </summary>
    private void TimeControllerOnTick()
    {
        if (_map.IsPlayersCollisionsAllowed)
            PushOutPlayerFromLivingEntities();
        foreach (var view in SplashEntities.Values)
            TickMapEntity(view);
        foreach (var view in MapEntities.Values)
        {
            TickMapEntity(view);
            // An arrow that can be picked up is kept among the map entities and not in
            // DroppableItems, so its lock has to be counted down in this loop.
            if (view.MapEntity is IArrowEntity { PickableItem: { Locked: true } item })
                item.DecreaseLockTime();
        }

        foreach (var view in DroppableItems.Values)
        {
            if (view.DroppableItem.PickableItem is { Locked: true } item)
                item.DecreaseLockTime();
        }
    }

    /// <summary>
    /// The view moves to the current server time first, so that a projectile is checked for hits
    /// where it is in this tick and not where it was in the last.
    /// </summary>
    private void TickMapEntity(IMapEntityView view)
    {
        view.TickUpdate(_toolsService.TimeController.ServerTimeMilliseconds);
        if (view is IProjectileEntityView projectile)
            _projectileCollisionService.ProjectileEntityCheckIntersection(projectile, EnemiesInChunklets, MapEntitiesInChunklets);
    }

    /// <summary>
    /// The signal's content isn't used, so every enemy is looked at again, including those who have
    /// just stopped being friends.
    /// </summary>
    private void OnFriendListUpdated()
    {
        foreach (var view in Enemies.Values)
            UpdateFriendship(view);
        // GetTamingState asks the same friend list, so tamed mobs must follow once it changes.
        _mapEntityViewManager.UpdateEntitiesTamingState();
    }

    private void OnFriendUpdated(IFriend friend)
    {
        // Friends without a view on this map have nothing to refresh.
        if (!Enemies.TryGetValue(friend.Id, out var view))
            return;
        UpdateFriendship(view);
        var info = view.Enemy.Info;
        Log.Info(() => $"FriendshipServiceOnFriendUpdated [id: {info.Id}, nickname: {info.Name} skin: {info.SkinId}, is online: {info.IsOnline}]");
    }

    /// <summary>
    /// The status is written before RefreshHighlight, which reads CanBeHighlighted from the view
    /// and should see the new value. Somebody who isn't in the friend list is marked as not online,
    /// even while he stands on the map, but keeps the skin he had.
    /// </summary>
    private void UpdateFriendship(IEnemyView view)
    {
        var info = view.Enemy.Info;
        info.FriendshipStatus = Friends.GetStatus(info.Id);
        RefreshHighlight(view);
        var user = Friends.ById(info.Id)?.User;
        info.IsOnline = user?.IsOnline ?? false;
        if (user != null)
            info.SkinId = user.SkinId;
    }

    /// <summary>
    /// The flag is written for every enemy and not just set for members, so a player who left the
    /// clan loses it as well. Taming states come after, as clan membership decides them too.
    /// </summary>
    private void ClansServiceOnMyClanUpdated()
    {
        foreach (var view in Enemies.Values)
        {
            view.Enemy.Info.IsClanMate = _clansService.MyClanMembers.ContainsKey(view.Enemy.Info.Id);
            RefreshHighlight(view);
        }

        _mapEntityViewManager.UpdateEntitiesTamingState();
    }

    /// <summary>
    /// Switches the highlight off as well as on: a view in attacking range whose CanBeHighlighted
    /// has turned false gets SetHighlight(false). UpdateEntitiesTamingState in the map entity
    /// manager applies the same two conditions to mobs, so change both together.
    /// </summary>
    private void RefreshHighlight(IEnemyView view) =>
        view.SetHighlight(view.CanBeHighlighted && EntitiesWithinAttackingRange.Contains(view));
}
