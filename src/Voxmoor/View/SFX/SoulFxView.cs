/*
 * Fades out a defeated enemy's body and, if asked, lets a translucent copy of its mesh rise from
 * it. ShowEnemySoul bakes the body's shape into a mesh that this object owns, starts the rise,
 * then gives the body a translucent material and tweens its alpha to zero. When the fade
 * completes, SoulDestroy reports the enemy's id. Going back to the pool drops the subscribers and
 * stops both tweens, so a listener has to subscribe again for each use.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.View.Entity;
using Voxmoor.View.Game.Shared;
using Voxmoor.View.Materials;

namespace Voxmoor.View.SFX;

public class SoulFxView : RuntimeInstantiatedItem, ISoulFxView
{
    private const float FadeSeconds = 2;
    private const float SoulSeconds = 3;
    private const float Rise = 2.5f;

    private static readonly Color SoulColor = new(0.8f, 0.95f, 1, 0.35f);

    private readonly IMaterialResources _materialResources;
    private readonly ITransform? _defaultParent;
    private readonly ParticleSystem _rays;
    private readonly MeshRenderer _soul;
    private readonly Mesh _soulMesh = new() { Name = "Soul" };
    private Tween? _tween;
    private Tween? _rise;

    public SoulFxView([Resource("Particles/Soul")] TestableSceneObject obj, IMaterialResources materialResources) : base(obj)
    {
        _materialResources = materialResources;
        _defaultParent = obj.Transform.Parent;
        var transform = ((EngineSceneObject)obj).obj.Transform;
        _rays = transform.Find("Rays")!.SceneObject.GetComponent<ParticleSystem>()!;
        _soul = transform.Find("Soul")!.SceneObject.GetComponent<MeshRenderer>()!;
        Enabled = false;
    }

    public event Action<long, ISoulFxView>? SoulDestroy;

    public void ShowEnemySoul(IEnemyView enemyView, Renderer meshRenderer, bool showSoul)
    {
        var enemy = enemyView.Enemy;
        if (showSoul)
        {
            Obj.Transform.Position = enemy.Position;
            Obj.Transform.Rotation = Rotations.FromEuler(enemy.Rotation);
            enemyView.BakeMesh(_soulMesh);
            _rays.Shape.Mesh = _soulMesh;
            _soul.Mesh = _soulMesh;
            // The object stands at the enemy's place, but the mesh was baked from the renderer, so
            // soul and rays take the renderer's own position and rotation.
            _rays.Transform.Position = _soul.Transform.Position = meshRenderer.Transform.Position;
            _rays.Transform.Rotation = _soul.Transform.Rotation = meshRenderer.Transform.Rotation;
            _rays.Play();
            Ascend();
        }

        meshRenderer.SharedMaterials =
            [_materialResources.GetEntityMaterial(EntityMaterialType.TranslucentZPrePass, default)];
        // The skin was on the material before.
        enemyView.SetSkin(enemy.SkinId);
        var (color, alpha) = (enemyView.Color, enemyView.Color.A);
        // With a soul the fade waits 3 seconds and takes 2, so it ends together with the 5 seconds
        // of the rise. Without one it starts at once.
        _tween = Tweens.To(() => alpha, value =>
            {
                alpha = value;
                enemyView.Color = color with { A = value };
            }, 0, FadeSeconds)
            .SetDelay(showSoul ? SoulSeconds : 0)
            .OnComplete(() =>
            {
                // Cleared before the event, so that a handler that puts this view back into the
                // pool doesn't make OnPutToPool kill a finished tween.
                _tween = null;
                SoulDestroy?.Invoke(enemy.Id, this);
            });
    }

    /// <summary>
    /// This touches the fade alone; the rise is stopped in OnPutToPool.
    /// </summary>
    public void KillTween() => _tween?.Kill(complete: true);

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        SoulDestroy = null;
        _soul.Mesh = null;
        _tween?.Kill();
        _rise?.Kill();
        _tween = _rise = null;
    }

    public override IList<IReleasable> Release()
    {
        _soulMesh.Destroy();
        return base.Release();
    }

    private void Ascend()
    {
        // The way runs from 0 to 1. Halfway, the soul is 1.25 above its start and its alpha is
        // down to 0.175.
        var (start, way) = (_soul.Transform.Position, 0f);
        _rise = Tweens.To(() => way, value =>
        {
            way = value;
            _soul.Transform.Position = start + new Vector3(0, way * Rise, 0);
            _soul.SetColor(SoulColor with { A = SoulColor.A * (1 - way) });
        }, 1, SoulSeconds + FadeSeconds);
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
