using System.Collections;
using Testables.Interface;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Entity;

/// <summary>Shows an entity that the server moves. Pooled: what one entity sets is undone when the view goes back.</summary>
public interface IMapEntityView : IEntityView, IPoolable, IReleasable
{
    event Action<IMapEntityView>? ActiveParticlesUpdated;
    event Action<IMapEntityView>? MovementCompleted;

    /// <summary>Also tells whether the entity is in another block now.</summary>
    event Action<IMapEntityView, bool>? PositionChanged;

    /// <summary>Raised once; then all its subscribers are dropped.</summary>
    event Action<IMapEntityView>? PutToPoolRequest;

    event Action<IMapEntityView>? ReadyToRemove;

    /// <summary>Milliseconds from <see cref="ReadyToRemove"/> until the view may go.</summary>
    int DelayTimeBeforeRemoval { get; }

    bool IsInitialized { get; }

    /// <summary>In a chunklet near the player.</summary>
    bool IsNearPlayer { get; }

    bool IsMoving { get; }
    Vector3i LastBlockPosition { get; }
    IMapEntity MapEntity { get; }

    bool CheckPosition3IChange();

    void CheckVisibility();

    /// <summary>Further steps of making the view, to be run one by one; none for most.</summary>
    IEnumerator? GetInitializer();

    void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer);

    /// <returns>False when the move is refused.</returns>
    bool MoveTo(EntityMove move);

    void PutToPool();

    void SetLight(Color color);

    void SetRotation(Vector3 eulerAngles);

    /// <summary>Once in a game tick.</summary>
    void TickUpdate(long serverTimeMilliseconds);

    /// <summary>Lets the present movement end first.</summary>
    void TryToRemoveEntity();

    void UpdateEntityInfo(pMapEntity mapEntity);

    /// <param name="light">The colour to go back to.</param>
    void VisualizeDamage(Color light);

    void UpdatePositionAndRotation(MapPosition mapPosition);
}
