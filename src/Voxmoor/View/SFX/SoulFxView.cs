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

    private readonly IMaterialResources _materialResources;
    private readonly ITransform? _defaultParent;
    private readonly ParticleSystem _rays;
    private readonly MeshRenderer _soul;
    private readonly Mesh _soulMesh = new() { Name = "Soul" };
    private Tween? _tween;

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
            _rays.Transform.Position = meshRenderer.Transform.Position;
            _rays.Transform.Rotation = meshRenderer.Transform.Rotation;
            _rays.Play();
        }

        meshRenderer.SharedMaterials =
            [_materialResources.GetEntityMaterial(EntityMaterialType.TranslucentZPrePass, default)];
        var (color, alpha) = (enemyView.Color, enemyView.Color.A);
        _tween = Tweens.To(() => alpha, value =>
            {
                alpha = value;
                enemyView.Color = color with { A = value };
            }, 0, FadeSeconds)
            .SetDelay(showSoul ? SoulSeconds : 0)
            .OnComplete(() =>
            {
                _tween = null;
                SoulDestroy?.Invoke(enemy.Id, this);
            });
    }

    public void KillTween() => _tween?.Kill(complete: true);

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        SoulDestroy = null;
        _soul.Mesh = null;
        _tween?.Kill();
        _tween = null;
    }

    public override IList<IReleasable> Release()
    {
        _soulMesh.Destroy();
        return base.Release();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
