/*
 * Binds the local player's prefab: the nested camera rig, its tweens, the particle effects and the
 * audio listener. The base constructor has to fill the bound properties first, as the constructor
 * then sets up the camera and subscribes to engine events. Release undoes the subscription before
 * it destroys the object, and OnDestroy tells the listeners of Destroyed.
 */
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Scene;
using GameEngine.Ui;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Entity;

namespace Voxmoor.View.Entity;

public class PlayerEntityView : EntityView, IPlayerEntityView
{
    /// <summary>
    /// Each path extends the one before, so renaming a node in the prefab means changing one
    /// constant, and the paths built on it follow.
    /// </summary>
    private const string Holder = "PositionTweener";
    private const string Container = Holder + "/CameraContainer";
    private const string Eyes = Container + "/Camera";

    public PlayerEntityView([Resource("Entity/Player")] TestableSceneObject obj, IPlayer player, IEngineEventService eventService)
        : base(obj, player, eventService)
    {
        Camera.Far = GameConstants.CameraFarClipPlane;
        // Over the sky, which has a camera of its own.
        Camera.Clear = CameraClear.DepthOnly;
        // Clears just these two bits and leaves the prefab's other layers as they are.
        Camera.CullingMask &= ~Layers.Mask(Layers.Ui, Layers.Sky);
        SubscribeEventsService();
    }

    public event Action? Destroyed;

    [Specify] public AudioListener AudioListener { get; private set; } = null!;

    [Specify(Holder)] public TweenPosition TweenPositionCamera { get; private set; } = null!;

    [Specify(Container)] public SceneObject CameraObj { get; private set; } = null!;

    [Specify(Eyes)] public Camera Camera { get; private set; } = null!;

    [Specify(Eyes)] public TweenRotation TweenRotationCamera { get; private set; } = null!;

    [Specify(Eyes + "/BubblesParticle")] public ParticleSystem BubblesParticle { get; private set; } = null!;

    [Specify(Eyes + "/BurningParticle")] public ParticleSystem BurningParticle { get; private set; } = null!;

    [Specify(Eyes + "/StatusEffect")] public ParticleSystem StatusEffect { get; private set; } = null!;

    [Specify(Eyes + "/ToolEndPoint")] public Transform ToolEndPoint { get; private set; } = null!;

    public override IList<IReleasable> Release()
    {
        UnsubscribeEventsService();
        Destroy();
        return [];
    }

    protected override void OnDestroy()
    {
        // Listeners are told before the base class does its own part of the destruction.
        Destroyed?.Invoke();
        base.OnDestroy();
    }
}
