/*
 * Lets a random letter fly in a curve to an end position and then asks to be put back into its
 * pool. SetEndPosition has to come before each Play, which builds the path, starts the tween and
 * raises RequestPutToPool when it completes. Going back to the pool or being released stops the
 * tween and drops the subscribers, so a reused particle needs a new subscription.
 */
using GameEngine.Text;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Particles;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Particle;

public class GlyphParticle : RuntimeInstantiatedItem, IGlyphParticle
{
    private const float Duration = 2;
    private const float MaxDelay = 4;
    private const float MidPointDistance = 0.5f;
    private const float MaxShift = 0.4f;

    /// <summary>No W: it is too wide.</summary>
    private static readonly string[] StringChars = [.. "ABCDEFGHIJKLMNOPQRSTUVXYZ".Select(letter => letter.ToString())];

    /// <summary>
    /// Start, middle and end. Play shifts the end in place, so without a new SetEndPosition the
    /// shifts would add up.
    /// </summary>
    private readonly Vector3[] _path = new Vector3[3];
    private readonly TextMesh _text;
    private readonly ITransform? _defaultParent;
    private Tween? _tween;

    public GlyphParticle([Resource("Particles/Glyph")] TestableSceneObject obj) : base(obj)
    {
        _text = ((EngineSceneObject)obj).obj.GetComponent<TextMesh>()!;
        _defaultParent = obj.Transform.Parent;
    }

    public event Action<IGlyphParticle>? RequestPutToPool;

    public void SetEndPosition(Vector3 position) => _path[2] = position;

    public void Play(ParticleProperty property)
    {
        _path[0] = Obj.Transform.Position = property.Position;
        _text.Text = StringChars[Random.Shared.Next(StringChars.Length)];
        // In a curve: from the side and above.
        var back = (_path[0] - _path[2]) with { Y = 0 };
        // Normalising a zero vector gives NaN, so a start straight above the end gets no sideways
        // part and the curve just passes 0.5 above the end.
        back = back.LengthSquared() > 1e-10f ? Vector3.Normalize(back) : Vector3.Zero;
        _path[2] += back * (Random.Shared.NextSingle() * MaxShift);
        // With the shifted end at (0, 0, 0) and the start towards positive X, the middle is (0.5,
        // 0.5, 0).
        _path[1] = _path[2] + back * MidPointDistance + new Vector3(0, MidPointDistance, 0);
        var transform = Obj.Transform;
        _tween = Tweens.Along(() => transform.Position, value => transform.Position = value, [_path[1], _path[2]], Duration)
            .SetDelay(Random.Shared.NextSingle() * MaxDelay)
            .OnComplete(() => RequestPutToPool?.Invoke(this));
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        Stop();
    }

    public override IList<IReleasable> Release()
    {
        Stop();
        return base.Release();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;

    private void Stop()
    {
        _tween?.Kill();
        _tween = null;
        RequestPutToPool = null;
    }
}
