using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

// What a running game needs of the creatures.
public partial interface IEntityViewService
{
    /// <summary>The physics engine needs a chunklet to lie on, or no longer.</summary>
    event Action<Vector3i, bool>? UpdateChunkletCollider;

    /// <summary>Somebody else, or nobody, steers it now.</summary>
    event Action<IRidingEntity, long>? DriverIdChanged;

    event Action? MobControlledByPlayerRemoved;

    /// <summary>The local player was hit: by whom, from where (zero when unknown), whether he dies of it, and how.</summary>
    event Action<string?, Vector3, bool, pDamageType>? PlayerHit;

    /// <summary>The name of the dead, of who did it, and how.</summary>
    event Action<string?, string?, pDamageType>? EntityKilled;

    /// <summary>An arrow of the local player flies.</summary>
    event Action? PlayersArrowAdded;

    /// <summary>Something lies within reach.</summary>
    event Action<IDroppableItem>? DroppableItemNearPlayerUpdated;

    IReadOnlyDictionary<long, IEnemyView> Enemies { get; }

    IReadOnlyDictionary<long, IMapEntityView> MapEntities { get; }

    IReadOnlyDictionary<long, IDroppableItemView> DroppableItems { get; }

    /// <summary>A boss fights.</summary>
    bool HasAliveBoss { get; }

    void Initialize();

    void ClearEntities();

    /// <param name="clearEnemy">Other players too.</param>
    void ClearChunkletEntities(Vector3i chunkletPosition, bool clearEnemy);

    void UpdateEntitiesLight();

    void UpdateEntitiesLight(Vector3i chunkletPosition);

    void AnimateEntitiesOnChunklet(Vector3i chunkletPosition);

    void CheckVisibilityEntity(Vector3i chunkletPosition, bool isChunkletShown);

    void IncreaseEnemiesPoolIfNeeded(int totalEnemies);

    bool GetEnemyByIdIfNear(long id, out IEnemyView? view);

    string? GetLivingEntityName(pEntity? entity);

    string? GetLivingEntityName(long entityId);

    void CheckIfEntityIsInInteractionRange(ILivingMapEntityView? view);

    void UpdateOutlineWidthForEntitiesNearPlayer();

    /// <summary>Lightning is heard everywhere, so it makes no sound of its own.</summary>
    void SetUbiquitousLightning(bool isUbiquitous);
}
