using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

public interface IMapEntityViewManager : IMapEntityViewManagerBase<IMapEntityView>
{
    event Action<IProjectileEntityView>? ArrowAdded;

    /// <summary>It lies still, and may be collected.</summary>
    event Action<IDroppableItem>? ArrowMovementCompleted;

    event Action<IRidingEntity, long>? DriverIdChanged;

    /// <summary>What the player can do with the entity before him has changed.</summary>
    event Action? EntityInteractiveStateUpdated;

    /// <summary>A remote player sits on something.</summary>
    event Action<long, IRidingEntityView>? SetRidingEntityForEnemy;

    void PickUpItem(long id);

    void UpdateEntitiesTamingState();

    void SetUbiquitousLightning(bool isUbiquitous);

    TamingState GetTamingState(long ownerId);

    Vector3? GetMapEntityPosition(long id);
}
