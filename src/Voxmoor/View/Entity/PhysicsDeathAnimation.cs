/*
 * Swaps a mob's live model for a physics model whose parts are pushed apart and fade out together.
 * Initialize has to come first, since Play and Reset do nothing without it, and it records the
 * rest pose of the parts. Play copies the live look onto them and hides the live object; Reset
 * restores pose, alpha and visibility, so that the pair can be used again. A static count is
 * shared by all instances.
 */
using GameEngine.Graphics;
using GameEngine.Physics;
using GameEngine.Scene;
using GameEngine.Tweening;

namespace Voxmoor.View.Entity;

/// <summary>A body falls apart, and its parts fade where they lie. Only few bodies do so at once.</summary>
public sealed class PhysicsDeathAnimation
{
    /// <summary>
    /// Play does not compare this with AmountDying, so that is up to the caller.
    /// </summary>
    public const int MaxNumberDying = 3;
    private const float ExplosionPower = 1;
    private const float ExplosionRadius = 1;
    private const float ExplosionUpwardsModifier = 0;
    private const float FadeOutDuration = 5;

    private static readonly Shader? SemiTransparentShader = Shader.Find("Entity/Semi-transparentZPrePass");

    private readonly record struct PartTransform(Vector3 Position, Quaternion Rotation);

    /// <summary>
    /// Entry i belongs to _rigidbodies[i]; Reset relies on the equal order.
    /// </summary>
    private PartTransform[] _defaultTransforms = [];
    private RigidBody[] _rigidbodies = [];
    private MeshRenderer? _headMeshRenderer;
    private SceneObject _mobSceneObject = null!;
    private SceneObject _physicsModel = null!;
    private SkinnedRenderer _modelRenderer = null!;
    private bool _initialized;
    private Tween? _fade;

    /// <summary>How many lie about now, of all mobs.</summary>
    public static int AmountDying { get; set; }

    /// <summary>In seconds.</summary>
    public static float AnimationLength => FadeOutDuration;

    public void Initialize(SceneObject mobSceneObject, SceneObject physicsModel)
    {
        (_mobSceneObject, _physicsModel) = (mobSceneObject, physicsModel);
        _headMeshRenderer = physicsModel.GetComponentsInChildren<MeshRenderer>(true).FirstOrDefault();
        _rigidbodies = [.. physicsModel.GetComponentsInChildren<RigidBody>(true)];
        _defaultTransforms = [.. _rigidbodies.Select(part => new PartTransform(part.Transform.LocalPosition, part.Transform.LocalRotation))];
        foreach (var part in _rigidbodies)
            part.Sleep();
        _modelRenderer = mobSceneObject.GetComponent<SkinnedRenderer>()!;
        _initialized = true;
    }

    public void Play()
    {
        // Without a head material the mob stays visible and is not counted.
        if (!_initialized || _headMeshRenderer?.SharedMaterial is not { } material)
            return;
        // With one material on all parts, a single tween on its alpha fades them together.
        foreach (var part in _physicsModel.GetComponentsInChildren<MeshRenderer>(true))
            part.SharedMaterial = material;
        material.MainTexture = _modelRenderer.GetTexture();
        if (SemiTransparentShader != null)
            material.Shader = SemiTransparentShader;
        if (_modelRenderer.SharedMaterial is { } live)
            material.CopyKeywordsFrom(live);
        material.Color = _modelRenderer.GetColor().WithAlpha(1);
        // Linear from 1 to 0, so alpha is 0.5 after 2.5 seconds.
        _fade = Tweens.To(() => material.Color.A, alpha => material.Color = material.Color.WithAlpha(alpha), 0, FadeOutDuration).SetEase(Ease.Linear);
        AmountDying++;
        // Not tied to the view, which may be used for another mob before the end.
        Tweens.Call(FadeOutDuration, () => AmountDying = Math.Max(0, AmountDying - 1));
        var center = _mobSceneObject.Transform.Position;
        _mobSceneObject.SetActive(false);
        _physicsModel.SetActive(true);
        foreach (var part in _rigidbodies)
        {
            // Parts that are gone by now are passed over.
            if (part.IsAlive)
                part.AddExplosion(ExplosionPower, center, ExplosionRadius, ExplosionUpwardsModifier);
        }
    }

    public void Reset()
    {
        if (!_initialized)
            return;
        // Comes first, or a fade still running would lower the alpha again after it is restored
        // below.
        _fade?.Kill();
        for (var i = 0; i < _rigidbodies.Length; i++)
        {
            _rigidbodies[i].Sleep();
            _rigidbodies[i].Transform.LocalPosition = _defaultTransforms[i].Position;
            _rigidbodies[i].Transform.LocalRotation = _defaultTransforms[i].Rotation;
        }

        if (_headMeshRenderer?.SharedMaterial is { } material)
            material.Color = material.Color.WithAlpha(1);
        _mobSceneObject.SetActive(true);
        _physicsModel.SetActive(false);
    }
}
