using GameEngine.Scene;
using Voxmoor.Model.Entity;

namespace Voxmoor.View.Entity;

/// <summary>Something to sit on, as its rider sees it.</summary>
public interface IRidingEntityView : ILivingMapEntityView
{
    Vector3 ModelScale { get; }

    /// <summary>The seat.</summary>
    SceneObject MountedPointGO { get; }

    IRidingEntity RidingEntity { get; }

    void PlayJumpAnimation(bool state);

    void ResetMovement();
}
