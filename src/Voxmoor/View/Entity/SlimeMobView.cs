/*
 * Shows a slime as two renderers, the one the base class handles and a translucent shell handled
 * here. Whatever changes the look of the body, such as skin, light, hurt parts or death, has to be
 * passed on to the shell as well. Initialize derives skin and size from the entity's maturity.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>A clear shell around a core, in three sizes.</remarks>
public sealed class SlimeMobView : NonArmedMobEntityView, ISlimeMobView
{
    [Specify("Model/Root/shell")] private readonly SkinnedRenderer _shellMeshRenderer = null!;

    private readonly ISlimeMob _slimeMob;

    public SlimeMobView(
        [Resource("Entity/Slime", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ISlimeMob mob,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
        : base(obj, mob, eventService, materialResources, movementInterpolator)
    {
        _slimeMob = mob;
        _shellMeshRenderer.SharedMaterial = GetEntityMaterial(EntityMaterialType.TranslucentZPrePass);
        _shellMeshRenderer.SetAddColor(Color.White.WithAlpha(0.6f));
    }

    protected override string TextureName => "Slime";
    protected override int MaxSkinIndex => 2;
    protected override IReadOnlyList<Renderer> HurtParts => [Renderer, _shellMeshRenderer];

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // The model learns its maturity before the base class sets up the view on top of it.
        _slimeMob.Initialize(mapEntity.Maturity);
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Each size doubles the one before: maturity 1 gives 0.7, 2 gives 1.4, and any other
        // value, 0 included, gives 2.8.
        var (skin, scale) = mapEntity.Maturity switch
        {
            1 => (0, 0.7f),
            2 => (1, 1.4f),
            _ => (2, 2.8f),
        };
        // PlayDieAnimation hides the shell, so a view that is used again has to show it.
        _shellMeshRenderer.Enabled = true;
        ModelTransform.LocalScale = new Vector3(scale);
        SetSkin(skin);
        _shellMeshRenderer.SetTexture(MaterialResources.GetMapEntitySkinTexture(TextureName, skin));
    }

    public override void SetLight(Color color)
    {
        // A dead slime keeps the colours it had when it died.
        if (_slimeMob.Dead)
            return;
        base.SetLight(color);
        _shellMeshRenderer.SetColor(color);
    }

    /// <summary>
    /// A fixed start, since Initialize sets the skin by maturity afterwards.
    /// </summary>
    protected override int GetInitialSkinIndex() => 0;

    protected override void PlayDieAnimation()
    {
        _shellMeshRenderer.Enabled = false;
        base.PlayDieAnimation();
    }
}
