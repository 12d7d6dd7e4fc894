using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Scene;
using GameEngine.Ui;
using Testables.Interface;

namespace Voxmoor.View.Entity;

/// <summary>The local player in the scene: ears, eyes, and what floats before them.</summary>
public interface IPlayerEntityView : IEntityView, IReleasable
{
    event Action? Destroyed;

    AudioListener AudioListener { get; }

    /// <summary>Sways while the player walks.</summary>
    TweenPosition TweenPositionCamera { get; }

    /// <summary>Holds the camera and turns as the player looks.</summary>
    SceneObject CameraObj { get; }

    Camera Camera { get; }

    /// <summary>Twitches when the player is hit.</summary>
    TweenRotation TweenRotationCamera { get; }

    ParticleSystem BubblesParticle { get; }
    ParticleSystem BurningParticle { get; }
    ParticleSystem StatusEffect { get; }
    Transform ToolEndPoint { get; }
}
