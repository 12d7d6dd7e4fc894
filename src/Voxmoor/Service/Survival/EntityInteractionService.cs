/*
 * Casts rays from the screen against the entities near the player to find the one that can be used
 * or hit, and keeps its id in the static LivingMapEntity.InteractiveEntityId, where 0 means none.
 * Updates of the view service lead to UpdateEntityActionButton, which probes several screen points
 * through Find, stores the id and raises EntityInteractionTypeChanged. IsEntityHit uses the same
 * search for a single finger position. AnyEntityStandsIn works apart from this, on the entities
 * listed by chunklet.
 */
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Map;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Survival;

public class EntityInteractionService : IEntityInteractionService
{
    /// <summary>The middle of the screen, and points around it for those who aim badly.</summary>
    private static readonly Vector2[] ProbePoints =
        [new(0.5f, 0.5f), new(0.6f, 0.4f), new(0.4f, 0.4f), new(0.6f, 0.6f), new(0.4f, 0.6f)];

    private readonly IMap _map;
    private readonly IPlayerController _playerController;
    private readonly IRayBoxCollisionService _rayBoxCollisionService;
    /// <summary>
    /// Null once Release has run; AnyEntityStandsIn then answers false.
    /// </summary>
    private IEntityViewService? _entityViewService;
    /// <summary>
    /// Reused for each entity that Find looks at, to save allocations. It holds only the latest
    /// box, so it must be read before the next one is filled.
    /// </summary>
    private Bounds _entityHitBoxBuffer;
    private bool _isEnabled = true;

    public EntityInteractionService(
        IMap map, IEntityViewService entityViewService, IPlayerController playerController,
        IRayBoxCollisionService rayBoxCollisionService)
    {
        _map = map;
        _entityViewService = entityViewService;
        _playerController = playerController;
        _rayBoxCollisionService = rayBoxCollisionService;
        entityViewService.EntityNearPlayerUpdated += UpdateEntityActionButton;
        entityViewService.EntityRemoved += EntityViewServiceOnEntityRemoved;
    }

    public event Action<EntityInteractionType>? EntityInteractionTypeChanged;

    /// <summary>
    /// Tries the points in order and stops at the first that offers an interaction, so the middle
    /// of the screen wins over the others. In battle only tamable mobs count. The view is non-null
    /// whenever the type isn't None.
    /// </summary>
    public EntityInteractionType GetEntityInteractionType(out ILivingMapEntityView? mapEntity)
    {
        foreach (var point in ProbePoints)
        {
            mapEntity = Find(_playerController.ViewportToScreenPoint(point), out _);
            if (mapEntity?.LivingEntity is not { } entity || _playerController.InBattle && entity is not ITamableMobEntity)
                continue;
            var type = entity.GetInteractionType(_playerController.CurrentItem);
            if (type != EntityInteractionType.None)
                return type;
        }

        // The last probe may have left a view that offers nothing.
        mapEntity = null;
        return EntityInteractionType.None;
    }

    public bool IsEntityHit(Vector2 fingerPosition, out ILivingMapEntity? livingMapEntity, out float distanceToEntity)
    {
        livingMapEntity = Find(fingerPosition, out distanceToEntity)?.LivingEntity;
        return livingMapEntity is { Dead: false };
    }

    /// <summary>
    /// The position is the lowest corner of a block with sides of 1: (3, 4, 5) covers the space up
    /// to (4, 5, 6). Disabled views and dead enemies or mobs don't block building; of the other map
    /// entities, only mobs and traders do.
    /// </summary>
    public bool AnyEntityStandsIn(Vector3 buildPosition)
    {
        var cell = Bounds.FromMinMax(buildPosition, buildPosition + Vector3.One);
        if (_entityViewService is not { } service)
            return false;
        foreach (var chunklet in Chunklet.IterateChunkletsInBounds(cell, _map.IsChunkPresent))
        {
            if (service.EnemiesInChunklets.TryGetValue(chunklet, out var enemies) && enemies.Exists(view =>
                    view.Enabled && !view.Dead && view.Enemy.BoundingBox.Overlaps(cell)))
            {
                return true;
            }

            if (service.MapEntitiesInChunklets.TryGetValue(chunklet, out var others) && others.Exists(view =>
                    view.Enabled && view is IMobEntityView { Mob.Dead: false } or ITraderEntityView &&
                    view.MapEntity.BoundingBox.Overlaps(cell)))
            {
                return true;
            }
        }

        return false;
    }

    public void SetEntityInteractionButtonEnabled(bool enabled)
    {
        _isEnabled = enabled;
        // Takes the present interaction away at once. Switching on again shows nothing until the
        // next update.
        if (!enabled)
            SetInteractiveEntity(null, EntityInteractionType.None);
    }

    public void UpdateEntityActionButton()
    {
        if (!_isEnabled)
            return;
        if (_playerController.Enabled)
        {
            var type = GetEntityInteractionType(out var view);
            SetInteractiveEntity(view, type);
        }
        else if (LivingMapEntity.InteractiveEntityId != 0 && _playerController.EntitiesWithinAttackingRange.Count == 0)
        {
            SetInteractiveEntity(null, EntityInteractionType.None);
        }
    }

    public void OnEntityInteractionTypeChanged(EntityInteractionType type) => EntityInteractionTypeChanged?.Invoke(type);

    /// <summary>
    /// Unhooks from the view service and hands it back for the caller to release next. A second
    /// call finds the field empty and returns an empty list.
    /// </summary>
    public IList<IReleasable> Release()
    {
        if (_entityViewService is not { } service)
            return [];
        service.EntityNearPlayerUpdated -= UpdateEntityActionButton;
        service.EntityRemoved -= EntityViewServiceOnEntityRemoved;
        _entityViewService = null;
        return [service];
    }

    private void EntityViewServiceOnEntityRemoved(IMapEntityView view)
    {
        // Otherwise the shared id would go on naming an entity that is gone.
        if (view.MapEntity.Id == LivingMapEntity.InteractiveEntityId)
            SetInteractiveEntity(null, EntityInteractionType.None);
    }

    private void SetInteractiveEntity(ILivingMapEntityView? view, EntityInteractionType type)
    {
        // The id is stored before the event, so listeners already see the new one.
        LivingMapEntity.InteractiveEntityId = type == EntityInteractionType.None ? 0 : view!.LivingEntity.Id;
        OnEntityInteractionTypeChanged(type);
    }

    /// <summary>
    /// Gives the nearest entity on the ray, if it is within reach, no block is in front of it and
    /// the player may interact with it. The distance is kept even when the result is null, and
    /// stays float.MaxValue if the ray meets nothing.
    /// </summary>
    private ILivingMapEntityView? Find(Vector2 screenPoint, out float distance)
    {
        distance = float.MaxValue;
        if (_playerController.EntitiesWithinInteractionRange.Count == 0)
            return null;
        var ray = _playerController.ScreenPointToRay(screenPoint);
        var reach = _playerController.HitDistanceFromCamera;
        // Distances are compared squared. With a reach of 5, best starts at 25; an entity 3 away
        // lowers it to 9. A block 4 away gives 16 and leaves the entity visible, one 2 away gives
        // 4 and hides it.
        var best = reach * reach;
        var block = _rayBoxCollisionService.IntersectBlockCollisionBox(ray, reach) is { } hit
            ? Vector3.DistanceSquared(ray.Origin, hit)
            : best;
        ILivingMapEntityView? found = null;
        foreach (var view in _playerController.EntitiesWithinInteractionRange)
        {
            view.LivingEntity.GetHitBoxInto(ref _entityHitBoxBuffer);
            var way = _rayBoxCollisionService.RayBoxIntersection(ray, _entityHitBoxBuffer);
            // A friend who has come into the same narrow shaft mustn't keep the player from digging and building.
            if (way == float.MaxValue || (view.LivingEntity is IEnemy { IsFriend: true } && _entityHitBoxBuffer.Contains(ray.Origin)))
                continue;
            // Taken before the test of reach, so entities too far away count for the distance as
            // well.
            distance = Math.Min(distance, way);
            if (way * way > best)
                continue;
            (found, best) = (view, way * way);
        }

        return found != null && block > best && _playerController.CanInteractWithEntity(found.LivingEntity.BoundingBox)
            ? found
            : null;
    }
}
