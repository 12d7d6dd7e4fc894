/*
 * Keeps two sets of living entities around the player, one for what he can hit and one for what he
 * can interact with, and announces dropped items within pick-up reach. The sets are refreshed as a
 * whole when the player has moved far enough, and for a single view when it appears, changes
 * block, dies or goes. Both rest on IsEntityNearPlayer, which compares squared distances between
 * server positions. Highlighting follows the attack set but has further conditions of its own. The
 * limits come from the protocol settings and are zero until
 * ToolsServiceOnProtocolSettingsInitialized has run.
 */
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

// What can be hit, used and collected. Distances count from the positions that the server knows.
public sealed partial class EntityViewService
{
    private const float TransformChangePrecision = 0.1f;

    public static readonly float OutlineWidth = DeviceInfo.Platform == DeviceInfo.PlatformType.Android ? 0.01f : 0.02f;

    private float _pickUpRadiusSqr;
    private Vector3 _previousPlayerPosition;
    private float _squareMaxHitDistance;
    private float _squareMaxInteractionDistance;

    /// <summary>
    /// The sets belong to the player controller, so changes made here are seen by whatever reads
    /// them there.
    /// </summary>
    public HashSet<ILivingMapEntityView> EntitiesWithinAttackingRange => _playerController.EntitiesWithinAttackingRange;
    public HashSet<ILivingMapEntityView> EntitiesWithinInteractionRange => _playerController.EntitiesWithinInteractionRange;

    public void CheckIfEntityIsInInteractionRange(ILivingMapEntityView? view)
    {
        if (view == null)
            return;
        // One call serves for coming and going: a view that is pooled, dead, disabled or too far
        // is taken out, any other is put in. The attack set is then checked with its own distance.
        if (view is { IsInitialized: true, LivingEntity.Dead: false } && IsEntityNearPlayer(view.LivingEntity, _squareMaxInteractionDistance))
            EntitiesWithinInteractionRange.Add(view);
        else
            EntitiesWithinInteractionRange.Remove(view);
        CheckIfEntityIsInAttackingRange(view);
    }

    public void UpdateOutlineWidthForEntitiesNearPlayer()
    {
        if (DeviceInfo.Platform != DeviceInfo.PlatformType.Android)
            return;
        foreach (var view in EntitiesWithinAttackingRange)
        {
            if (view.Highlighted)
                view.UpdateOutlineWidth(OutlineWidth);
        }
    }

    private void ToolsServiceOnProtocolSettingsInitialized()
    {
        var settings = _toolsService.SetupProtocolSettings;
        // A distance of 4 is kept as 16 and compared with the squared distance, which saves a
        // root. The pick-up radius arrives squared already and mustn't be squared again.
        _squareMaxHitDistance = settings.MaxHitDistance * settings.MaxHitDistance;
        _squareMaxInteractionDistance = settings.InteractionDistance * settings.InteractionDistance;
        _pickUpRadiusSqr = settings.PickUpRadiusSqr;
    }

    private void PlayerControllerOnTransformChanged(PlayerMove move)
    {
        // This runs at every transform event, before the test for distance, so highlights follow
        // even a turn on the spot.
        foreach (var view in EntitiesWithinAttackingRange)
            ToggleEntityHighlight(view, true);
        // Each axis is compared alone, and the old position is replaced only when one of them
        // reaches the limit. Small steps therefore add up: two of 0.06 along X make 0.12 and
        // trigger the update at the second.
        var way = Vector3.Abs(move.MoveData.WorldPosition - _previousPlayerPosition);
        if (way.X >= TransformChangePrecision || way.Y >= TransformChangePrecision || way.Z >= TransformChangePrecision)
        {
            _previousPlayerPosition = move.MoveData.WorldPosition;
            UpdateEntitiesNearPlayer();
        }

        if (move.ChangedBlock)
            UpdateObserverPosition(_playerController.Position);
    }

    private void UpdateEntitiesNearPlayer()
    {
        // Removal looks through the whole sets, while the loop below adds only from the player's
        // chunklet and its neighbours. An entity left behind in a distant chunklet would stay in
        // the sets without this call.
        RemoveFarEntitiesFromLists();
        foreach (var chunklet in Chunklet.IterateChunkletsAround(Chunklet.ToChunkletPosition(_playerController.Position3I), 1))
        {
            if (EnemiesInChunklets.TryGetValue(chunklet, out var enemies))
                AddNearEntitiesToList(enemies);
            if (MapEntitiesInChunklets.TryGetValue(chunklet, out var entities))
            {
                AddNearEntitiesToList(entities);
                // Some map entities, such as arrows, can be picked up too, so this list is
                // searched as well as the one of dropped items.
                CheckIsDropItemsNeedToPickUp(entities);
            }

            if (_droppableItemViewManager.EntitiesInChunklets.TryGetValue(chunklet, out var items))
                CheckIsDropItemsNeedToPickUp(items);
        }
    }

    private void RemoveFarEntitiesFromLists()
    {
        // The result is copied into an array because the loop below removes from the same set that
        // the query reads.
        var gone = EntitiesWithinAttackingRange
            .Where(view => view.LivingEntity.Dead || !IsEntityNearPlayer(view.LivingEntity, _squareMaxHitDistance)).ToArray();
        foreach (var view in gone)
        {
            EntitiesWithinAttackingRange.Remove(view);
            ToggleEntityHighlight(view, false);
        }

        // However many views have gone, listeners are told once. Changes to the interaction set
        // alone raise no event.
        if (gone.Length > 0)
            OnEntityNearPlayerUpdated();
        EntitiesWithinInteractionRange.RemoveWhere(view =>
            !view.IsInitialized || view.LivingEntity.Dead || !IsEntityNearPlayer(view.LivingEntity, _squareMaxInteractionDistance));
    }

    /// <summary>What the player sits on is never near.</summary>
    private bool IsEntityNearPlayer(IEntity entity, float sqrMaxDistance) =>
        entity.Enabled && _playerController.IsAlive && entity.Id != _playerController.TransportId &&
        Vector3.DistanceSquared(_playerController.ServerPosition, entity.ServerPosition) <= sqrMaxDistance;

    private void AddNearEntitiesToList<T>(List<T> views) where T : IMapEntityView
    {
        for (var i = 0; i < views.Count; i++)
        {
            if (views[i] is ILivingMapEntityView living)
                AddNearEntityToList(living);
        }
    }

    private void AddNearEntityToList(ILivingMapEntityView view)
    {
        if (view.LivingEntity.Dead)
            return;
        // This method only adds; views that have moved away are taken out by
        // RemoveFarEntitiesFromLists or CheckIfEntityIsInInteractionRange.
        if (IsEntityNearPlayer(view.LivingEntity, _squareMaxInteractionDistance))
            EntitiesWithinInteractionRange.Add(view);
        // Add returns false for a view that is already in the set, so the highlight and the event
        // come just at its entry.
        if (IsEntityNearPlayer(view.LivingEntity, _squareMaxHitDistance) && EntitiesWithinAttackingRange.Add(view))
            OnEntityNearPlayerUpdated(view, true);
    }

    private void CheckIfEntityIsInAttackingRange(ILivingMapEntityView view)
    {
        if (view is { IsInitialized: true, LivingEntity.Dead: false } && IsEntityNearPlayer(view.LivingEntity, _squareMaxHitDistance))
        {
            if (EntitiesWithinAttackingRange.Add(view))
                OnEntityNearPlayerUpdated(view, true);
        }
        else if (EntitiesWithinAttackingRange.Remove(view))
        {
            OnEntityNearPlayerUpdated(view, false);
        }
    }

    private void OnEntityNearPlayerUpdated(ILivingMapEntityView view, bool added)
    {
        ToggleEntityHighlight(view, added);
        OnEntityNearPlayerUpdated();
    }

    private void OnEntityNearPlayerUpdated() => EntityNearPlayerUpdated?.Invoke();

    private void ToggleEntityHighlight(ILivingMapEntityView view, bool added)
    {
        // Being in reach isn't enough. Another player on a chunk without PvP stays in the attack
        // set but isn't highlighted, and the chunk that counts is the one where the player stands,
        // not the target's.
        var permitted = added && view.CanBeHighlighted && _playerController.CanInteractWithEntity(view.LivingEntity.BoundingBox) &&
            (view is not IEnemyView || _map.GetChunk(_playerController.ChunkPosition).PermitsPvp);
        view.SetHighlight(permitted);
    }

    private void OnEntityPositionChanged(ILivingMapEntityView view, bool blockChanged)
    {
        // Membership is checked again only when the entity enters another block; within a block
        // just its highlight is refreshed.
        if (blockChanged)
            CheckIfEntityIsInInteractionRange(view);
        else if (EntitiesWithinAttackingRange.Contains(view))
            ToggleEntityHighlight(view, true);
    }

    private void PushOutPlayerFromLivingEntities()
    {
        // Only what is within hitting distance can push the player. CollideWithEntity mustn't add
        // to this set, or the enumeration would throw.
        foreach (var view in EntitiesWithinAttackingRange)
        {
            if (view.LivingEntity.CanCollideWithPlayer && view.LivingEntity.BoundingBox.Overlaps(_playerController.BoundingBox))
                _playerController.CollideWithEntity(view.LivingEntity);
        }
    }

    private void OnDroppableItemAdded(IDroppableItem item, bool shouldBeLocked)
    {
        // A locked item is skipped by the checks and gets its turn when this event is raised; an
        // unlocked one is checked at once.
        item.PickableItem.DroppableItemUnlocked += CheckIsDropItemNeedToPickUp;
        if (shouldBeLocked)
            item.PickableItem.Lock();
        else
            CheckIsDropItemNeedToPickUp(item);
    }

    private void CheckIsDropItemNeedToPickUp(IDroppableItem item)
    {
        // Nothing records that an item was announced, so listeners may get the same one repeatedly
        // while it lies in reach. A dead player gets none, as nothing is near him.
        if (!item.PickableItem.Locked && IsEntityNearPlayer(item, _pickUpRadiusSqr))
            DroppableItemNearPlayerUpdated?.Invoke(item);
    }

    private void CheckIsDropItemsNeedToPickUp<T>(List<T> views) where T : IMapEntityView
    {
        // Listeners run inside this loop, and one that changes the list doesn't break it as it
        // would break a foreach.
        for (var i = 0; i < views.Count; i++)
        {
            if (views[i].MapEntity is IDroppableItem item)
                CheckIsDropItemNeedToPickUp(item);
        }
    }
}
