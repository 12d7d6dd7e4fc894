/*
 * Shows a sheep as a body with a separate wool renderer, both tinted with one of a fixed set of
 * colours. Initialize starts it woolly with tint 0, and UpdateEntityInfo then applies the colour
 * and shearing that a message carries. On death the wool passes from the animated renderer to the
 * physics model, which keeps the tint.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Wool of any colour, until it is shorn.</remarks>
public abstract class SheepMobView(
    TestableSceneObject obj, ISheepMob mob, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator)
{
    /// <summary>Without wool.</summary>
    private const int DeathSkinIndex = 1;

    /// <summary>
    /// The entity's colour is used as the index, so the order matters. There are 16 entries: 0 is
    /// the lightest and 15 is (25, 22, 22).
    /// </summary>
    private static readonly Color32[] WoolColor =
    [
        new(221, 221, 221), new(219, 125, 62), new(179, 80, 188), new(107, 138, 201), new(177, 166, 39), new(65, 174, 56),
        new(208, 132, 153), new(64, 64, 64), new(154, 161, 161), new(46, 110, 137), new(126, 61, 181), new(46, 56, 141),
        new(79, 50, 31), new(53, 70, 27), new(150, 52, 48), new(25, 22, 22),
    ];

    [Specify("Model/root/hips/body/Wool")] private readonly SkinnedRenderer _woolRenderer = null!;
    [Specify("Model/PhysicsModel/bodyD/WoolBodyD")] private readonly MeshRenderer _woolPhysicsModel = null!;
    [Specify("Model/PhysicsModel/bodyD")] private readonly MeshRenderer _bodyPhysicsModel = null!;
    [Specify("Model/PhysicsModel/headD/WoolHeadD")] private readonly MeshRenderer _headWoolPhysicsModel = null!;

    protected override string TextureName => "Sheep";
    /// <summary>
    /// Allows index 0, the living skin, and index 1, the one put on at death.
    /// </summary>
    protected override int MaxSkinIndex => 1;
    protected override IReadOnlyList<Renderer> SkinParts => [_woolRenderer];

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Messages change wool and tint only when they carry them, so the defaults must be in
        // place before any is applied.
        _woolRenderer.Enabled = mob.WoolEnabled = true;
        mob.IndexTint = 0;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        if (mob.Dead)
            return;
        // A field missing from the message leaves the earlier value standing, so shearing alone
        // does not lose the colour.
        if (mapEntity.HasColor)
            mob.IndexTint = mapEntity.Color;
        if (mapEntity.HasIsSheared)
            _woolRenderer.Enabled = mob.WoolEnabled = !mapEntity.IsSheared;
        // The tint indexes WoolColor below; 16, for instance, would throw there, so it is logged
        // and replaced by 0.
        if (!WoolColor.InBounds(mob.IndexTint))
        {
            Log.Error($"Incorrect mapEntity.color: {mob.IndexTint}; Sheep mob Id: {mob.Id}");
            mob.IndexTint = 0;
        }

        UpdateWoolColor();
    }

    protected override int GetInitialSkinIndex() => 0;

    protected override void PlayDieAnimation()
    {
        _woolRenderer.Enabled = false;
        _woolPhysicsModel.SceneObject.SetActive(mob.WoolEnabled);
        _headWoolPhysicsModel.SceneObject.SetActive(mob.WoolEnabled);
        // Taken before SetSkin replaces it, because the physics parts of an unshorn sheep still
        // need the living texture.
        var woolly = Renderer.GetTexture();
        SetSkin(DeathSkinIndex);
        base.PlayDieAnimation();
        // The bare ones wear what the whole body does, even if a woolly sheep had this view before.
        foreach (var part in new[] { _woolPhysicsModel, _bodyPhysicsModel, _headWoolPhysicsModel })
            part.SetTexture(mob.WoolEnabled ? woolly : null);
    }

    /// <summary>
    /// Tints the physics parts along with the living ones, so the colour is already right when the
    /// sheep dies.
    /// </summary>
    private void UpdateWoolColor()
    {
        Color color = WoolColor[mob.IndexTint];
        foreach (var part in new Renderer[] { Renderer, _woolRenderer, _woolPhysicsModel, _bodyPhysicsModel, _headWoolPhysicsModel })
            part.SetAddColor(color);
    }
}
