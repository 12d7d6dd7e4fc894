/*
 * Binds the first-person hand prefab, with its own camera and a right and a left item, to typed
 * properties. The constructor relies on the base class having resolved the paths, then gives both
 * items their resting scale and position. The right side also exposes an animation event handler,
 * a tool end point and a particle renderer, which the left side lacks.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.View.Entity;

public class PlayerHand : TestableComponent, IPlayerHand
{
    public static readonly Vector3 DefaultItemSceneObjectOffset = new(1, -0.87f, 1.5f);
    public static readonly Vector3 DefaultItemSceneObjectScale = new(0.62f, 0.62f, 0.62f);

    /// <summary>
    /// The two sides hang under different rigs, so a change to the prefab's hierarchy has to be
    /// matched in both constants.
    /// </summary>
    private const string Right = "Rig/RightItem";
    private const string Left = "LeftRig/LeftItem";

    public PlayerHand([Resource("Entity/PlayerHand")] TestableSceneObject obj) : base(obj)
    {
        ItemSceneObjectTransform.LocalScale = LeftHandItemSceneObjectTransform.LocalScale = DefaultItemSceneObjectScale;
        ItemSceneObjectTransform.LocalPosition = DefaultItemSceneObjectOffset;
        // Mirrors the right item across the vertical middle plane: X goes from 1 to -1, while Y
        // and Z stay at -0.87 and 1.5.
        LeftHandItemSceneObjectTransform.LocalPosition =
            DefaultItemSceneObjectOffset with { X = -DefaultItemSceneObjectOffset.X };
    }

    [Specify] public Camera Camera { get; private set; } = null!;

    [Specify(Right)] public ClipPlayer Animation { get; private set; } = null!;

    [Specify(Right)] public AnimationEventHandler AnimationEventHandler { get; private set; } = null!;

    [Specify(Right)] public Transform ItemSceneObjectTransform { get; private set; } = null!;

    [Specify(Right + "/Grip")] public Transform Grip { get; private set; } = null!;

    /// <summary>
    /// Bound to the same node as ModelRenderer below, once as the object and once as its renderer.
    /// </summary>
    [Specify(Right + "/Grip/Model")] public SceneObject ModelSceneObject { get; private set; } = null!;

    [Specify(Right + "/Grip/Model")] public MeshRenderer ModelRenderer { get; private set; } = null!;

    [Specify(Right + "/Grip/Model/ToolEndPoint")] public Transform ToolEndPoint { get; private set; } = null!;

    [Specify(Right + "/Grip/Model/Particles")] public MeshRenderer ParticleRenderer { get; private set; } = null!;

    [Specify(Left)] public Transform LeftHandItemSceneObjectTransform { get; private set; } = null!;

    [Specify(Left)] public ClipPlayer LeftHandAnimation { get; private set; } = null!;

    [Specify(Left + "/Grip/Model")] public SceneObject LeftHandModelSceneObject { get; private set; } = null!;

    [Specify(Left + "/Grip/Model")] public MeshRenderer LeftHandModelRenderer { get; private set; } = null!;

    public IList<IReleasable> Release()
    {
        Destroy();
        return [];
    }
}
