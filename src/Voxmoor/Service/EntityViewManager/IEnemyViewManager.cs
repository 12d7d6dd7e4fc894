using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.EntityViewManager;

/// <summary>The avatars of other players.</summary>
public interface IEnemyViewManager : IEntityViewManagerBase<IEnemyView>
{
    /// <summary>A player is in another block, or has died.</summary>
    event Action<long, Vector3i, bool>? KillerDataUpdated;

    /// <summary>Names what the player sits on; 0 for nothing.</summary>
    event Action<IEnemyView, long>? TransportUpdated;

    void AddOrUpdate(pPlayer player);

    void IncreasePoolIfNeeded(int totalEnemies);

    void MoveEntity(PlayerMoveEvent e);

    void TakeDamage(IEnemyView? view, long strikerId, bool isFatal);
}
