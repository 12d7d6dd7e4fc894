/*
 * Shows a pig that can be ridden and that wears seasonal parts. The riding base class asks it for
 * texture, harness and rider point. The constructor pairs each seasonal renderer with its season
 * and hands the pairs, with the configured season name, to SeasonalParts, which later answers
 * SkinParts and DressUp.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Mobs;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class PigMobView : RidingMobView, IPigMobView
{
    /// <summary>
    /// A constant, because attribute arguments have to be known at compile time.
    /// </summary>
    private const string Body = "Model/root/hips/body/";

    /// <summary>
    /// Field initializers run before the base constructor, so null! here does not wipe out what is
    /// filled in during it. The constructor body below already reads the seasonal renderers.
    /// </summary>
    [Specify(Body + "PigSaddle")] private readonly Renderer _saddleRenderer = null!;
    [Specify(Body + "head/christmasEarMuffs")] private readonly Renderer _christmasEarMuffsRenderer = null!;
    [Specify(Body + "head/patrickHatV2")] private readonly Renderer _patrickHatRenderer = null!;
    [Specify(Body + "head/valentineHeart")] private readonly Renderer _valentineHeartRenderer = null!;
    [Specify(Body + "head/mouth/patrickBeard")] private readonly Renderer _patrickBeardRenderer = null!;
    [Specify(Body + "valentineWings")] private readonly Renderer _valentineWingsRenderer = null!;

    /// <summary>
    /// Assigned only after the base constructor has run, so SkinParts and DressUp must not be
    /// called from there.
    /// </summary>
    private readonly SeasonalParts _seasonal;

    /// <summary>
    /// Without a configuration the season name passed on is null.
    /// </summary>
    public PigMobView(
        [Resource("Entity/Pig", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IPigMob pig,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
        IItemStackFactory itemStackFactory, IGameConfigurationService configuration)
        : base(obj, pig, eventService, materialResources, movementInterpolator, itemStackFactory) =>
        _seasonal = new SeasonalParts(
            configuration.Configuration?.SeasonalResourcesName,
            (_christmasEarMuffsRenderer, SeasonalParts.Christmas), (_patrickHatRenderer, SeasonalParts.SaintPatricksDay),
            (_valentineHeartRenderer, SeasonalParts.ValentinesDay), (_patrickBeardRenderer, SeasonalParts.SaintPatricksDay),
            (_valentineWingsRenderer, SeasonalParts.ValentinesDay));

    protected override string TextureName => "Pig";
    protected override int MaxSkinIndex => 2;
    protected override string HarnessName => "PigSaddle";
    protected override IReadOnlyList<Renderer> HarnessRenderers => [_saddleRenderer];
    protected override IReadOnlyList<Renderer> SkinParts => _seasonal.All;

    [Specify("Model/root/PlayerPoint")] protected override SceneObject MountedPoint { get; set; } = null!;

    protected override void DressUp(bool isAlive) => _seasonal.Show(isAlive);
}
