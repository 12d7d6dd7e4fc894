/*
 * Shows a flag with particles at a destination and hides it after a while. Each UpdatePosition
 * with a new place restarts particles and flag, a call with the same place lets them run on, and
 * null hides both. The tween that sinks the flag has this object as its target, by which it is
 * killed before a restart or release.
 */
using GameEngine.Particles;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.View.Map;

public class DestinationReachSceneObject : TestableComponent, IDestinationReachSceneObject
{
    private const float StaySeconds = 4;
    private const float SinkSeconds = 0.5f;
    /// <summary>
    /// Squared, so moves shorter than 0.00001 count as standing still.
    /// </summary>
    private const float MinSquaredMove = 1e-10f;

    private static readonly Vector3 Offset = new(0, -0.2f, 0);

    private readonly Transform _sceneObject;
    private readonly ParticleSystem _particleSystem;

    public DestinationReachSceneObject([Resource("Game/Destination")] TestableSceneObject obj) : base(obj)
    {
        var root = ((EngineSceneObject)obj).obj;
        _sceneObject = root.Transform.Find("Flag")!;
        _particleSystem = root.GetComponentInChildren<ParticleSystem>()!;
        Enabled = false;
    }

    public void UpdatePosition(Vector3? position)
    {
        var wasShown = Enabled;
        Enabled = position != null;
        if (position is not { } place)
            return;
        var target = place + Offset;
        // Applies only while shown: after the flag has sunk, the same place shows it again.
        if (wasShown && Vector3.DistanceSquared(target, Obj.Transform.Position) < MinSquaredMove)
            return;
        _particleSystem.Stop();
        _particleSystem.Clear();
        // A sinking still under way would go on shrinking the flag after its scale is reset.
        Tweens.Kill(this);
        Obj.Transform.Position = target;
        (_sceneObject.LocalPosition, _sceneObject.LocalScale) = (Vector3.Zero, Vector3.One);
        _particleSystem.Play();
        // The flag stands for 4 seconds and is flattened during the next 0.5, so it is gone after
        // 4.5.
        Tweens.To(() => _sceneObject.LocalScale, value => _sceneObject.LocalScale = value, new Vector3(1, 0, 1), SinkSeconds)
            .SetEase(Ease.InQuad).SetDelay(StaySeconds).SetTarget(this)
            .OnComplete(() =>
            {
                _sceneObject.LocalScale = Vector3.One;
                Enabled = false;
            });
    }

    public IList<IReleasable> Release()
    {
        Tweens.Kill(this);
        Obj.Destroy();
        return [];
    }
}
