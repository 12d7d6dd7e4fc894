/*
 * Passes news about one chunklet on to the managers that hold the views of map entities, enemies,
 * dropped items and splashes. Whether creatures there animate, are visible, are lit or are cleared
 * is settled here per chunklet, while the managers do the work on the single views. Clearing is
 * handed to the main thread; the other methods run on the thread of their caller. New light also
 * leads back to the sets of near entities, which are filled again from that chunklet.
 */
namespace Voxmoor.Service.EntityViewManager;

// When chunklets appear, change and go, the creatures on them follow.
public sealed partial class EntityViewService
{
    public void AnimateEntitiesOnChunklet(Vector3i chunkletPosition)
    {
        // A chunklet outside NearChunklets still animates if it has no complex mesh; only a far
        // one with a complex mesh gets false.
        var enable = _map.NearChunklets.Contains(chunkletPosition) || !_map.GetChunkletData(chunkletPosition).HasComplexMesh;
        _mapEntityViewManager.AnimateMapEntitiesOnChunklet(chunkletPosition, enable);
        _enemyViewManager.AnimateMapEntitiesOnChunklet(chunkletPosition, enable);
        _droppableItemViewManager.AnimateMapEntitiesOnChunklet(chunkletPosition, enable);
    }

    public void CheckVisibilityEntity(Vector3i chunkletPosition, bool isChunkletShown)
    {
        _mapEntityViewManager.CheckVisibilityEntity(chunkletPosition, isChunkletShown);
        _droppableItemViewManager.CheckVisibilityEntity(chunkletPosition, isChunkletShown);
        _splashEntityViewManager.CheckVisibilityEntity(chunkletPosition, isChunkletShown);
        _enemyViewManager.CheckVisibilityEntity(chunkletPosition, isChunkletShown);
    }

    public void ClearChunkletEntities(Vector3i chunkletPosition) => ClearChunkletEntities(chunkletPosition, false);

    /// <summary>From any thread.</summary>
    public void ClearChunkletEntities(Vector3i chunkletPosition, bool clearEnemy) => Tasks.Root.ExecInMain(() =>
    {
        _mapEntityViewManager.ClearChunkletEntities(chunkletPosition);
        _droppableItemViewManager.ClearChunkletEntities(chunkletPosition);
        _splashEntityViewManager.ClearChunkletEntities(chunkletPosition);
        // The overload without the flag passes false, so enemies keep their views when just the
        // land goes.
        if (clearEnemy)
            _enemyViewManager.ClearChunkletEntities(chunkletPosition);
    });

    public void UpdateEntitiesLight(Vector3i chunkletPosition)
    {
        _enemyViewManager.UpdateEntitiesLight(chunkletPosition);
        _mapEntityViewManager.UpdateEntitiesLight(chunkletPosition);
        _droppableItemViewManager.UpdateEntitiesLight(chunkletPosition);
        // Those that came before their land are shown only now.
        if (EnemiesInChunklets.TryGetValue(chunkletPosition, out var enemies))
            AddNearEntitiesToList(enemies);
        if (MapEntitiesInChunklets.TryGetValue(chunkletPosition, out var entities))
            AddNearEntitiesToList(entities);
    }

    /// <summary>
    /// Unlike the overload for one chunklet, this one reaches the splashes too and leaves the near
    /// sets alone.
    /// </summary>
    public void UpdateEntitiesLight()
    {
        _enemyViewManager.UpdateEntitiesLight();
        _mapEntityViewManager.UpdateEntitiesLight();
        _droppableItemViewManager.UpdateEntitiesLight();
        _splashEntityViewManager.UpdateEntitiesLight();
    }

    /// <summary>
    /// PlayerControllerOnTransformChanged calls this when the player changes block, not at each
    /// small step.
    /// </summary>
    private void UpdateObserverPosition(Vector3 position)
    {
        _enemyViewManager.SetObserverPosition(position);
        _mapEntityViewManager.SetObserverPosition(position);
        _droppableItemViewManager.SetObserverPosition(position);
        _splashEntityViewManager.SetObserverPosition(position);
    }
}
