using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;

namespace Voxmoor.View.Entity;

/// <summary>Both hands as the player sees them, drawn over the world by a camera of their own.</summary>
public interface IPlayerHand : ITestableComponent, IReleasable
{
    Camera Camera { get; }
    ClipPlayer Animation { get; }
    AnimationEventHandler AnimationEventHandler { get; }
    Transform ItemSceneObjectTransform { get; }

    /// <summary>Where the hand holds the thing: nearer to the middle of the view for small things.</summary>
    Transform Grip { get; }

    SceneObject ModelSceneObject { get; }
    MeshRenderer ModelRenderer { get; }
    Transform ToolEndPoint { get; }

    /// <summary>What glows around special weapons.</summary>
    MeshRenderer ParticleRenderer { get; }

    Transform LeftHandItemSceneObjectTransform { get; }
    ClipPlayer LeftHandAnimation { get; }
    SceneObject LeftHandModelSceneObject { get; }
    MeshRenderer LeftHandModelRenderer { get; }
}
