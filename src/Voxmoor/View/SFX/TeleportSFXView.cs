/*
 * Places a teleport effect made of two ring systems and colours both by the gesture: green when a
 * map is joined or left, white otherwise. The constructor finds the rings and works out the static
 * DurationMs, which is therefore 0 until the first view exists and is set again by each new one.
 */
using GameEngine.Particles;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Protocol;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.SFX;

public class TeleportSFXView : RuntimeInstantiatedItem, ITeleportSFXView
{
    private const float SecondsAfterwards = 0.5f;

    private readonly ParticleSystem _bottomRings;
    private readonly ParticleSystem _upperRings;
    private readonly ITransform? _defaultParent;

    public TeleportSFXView([Resource("Particles/Teleport")] TestableSceneObject obj) : base(obj)
    {
        var transform = ((EngineSceneObject)obj).obj.Transform;
        _bottomRings = transform.Find("BottomRings")!.SceneObject.GetComponent<ParticleSystem>()!;
        _upperRings = transform.Find("UpperRings")!.SceneObject.GetComponent<ParticleSystem>()!;
        _defaultParent = obj.Transform.Parent;
        // The bottom rings alone decide the time: a duration of 1.5 seconds gives 2000
        // milliseconds.
        DurationMs = (int)((_bottomRings.Duration + SecondsAfterwards) * 1000);
    }

    /// <summary>After this time a view can be taken back.</summary>
    public static int DurationMs { get; private set; }

    public void Initialize(Vector3 position, HandGesture handGesture)
    {
        SetLocalPosition(position);
        SetLocalRotation(Quaternion.Identity);
        _bottomRings.StartColor = _upperRings.StartColor =
            handGesture is HandGesture.MapJoined or HandGesture.MapLeft ? Color.Green : Color.White;
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
