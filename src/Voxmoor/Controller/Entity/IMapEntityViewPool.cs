using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

/// <summary>
/// Ready views of everything that the server moves. Making one takes several frames. A view goes back by asking for it
/// itself. Main thread only.
/// </summary>
public interface IMapEntityViewPool
{
    void AsyncGet<T>(Action<T> callback) where T : class, IMapEntityView;

    /// <summary>The view that suits an entity.</summary>
    void AsyncGet(pMapEntity mapEntity, Action<IMapEntityView> callback);

    void IncreaseEnemiesPoolIfNeeded(int totalEnemies);

    /// <summary>Keeps only as many idle views as in the beginning.</summary>
    void ReleaseExcessPools();
}
