/*
 * Adds seasonal ornaments to the sheep view. The constructor ties each ornament's renderer to a
 * season in SeasonalParts, which also receives the season name from the configuration. DressUp
 * then passes on whether the sheep is alive.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class SheepAdultMobView : SheepMobView, ISheepAdultMobView
{
    private const string Body = "Model/root/hips/body/";

    [Specify(Body + "head/christmasHatBlue")] private readonly Renderer _christmasHatBlueRenderer = null!;
    [Specify(Body + "head/patrickHat")] private readonly Renderer _patrickHatRenderer = null!;
    [Specify(Body + "head/valentineHeart")] private readonly Renderer _valentineHeartRenderer = null!;
    [Specify(Body + "valentineWingsM")] private readonly Renderer _valentineWingsRenderer = null!;

    private readonly SeasonalParts _seasonal;

    /// <summary>
    /// The parts are handed over in the constructor body because the base constructor must have run
    /// first: field initializers run before it and cannot read other instance fields. Without a
    /// configuration the season name is null.
    /// </summary>
    public SheepAdultMobView(
        [Resource("Entity/Sheep", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ISheepMob mob,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
        IGameConfigurationService configuration) : base(obj, mob, eventService, materialResources, movementInterpolator) =>
        _seasonal = new SeasonalParts(
            configuration.Configuration?.SeasonalResourcesName,
            (_christmasHatBlueRenderer, SeasonalParts.Christmas), (_patrickHatRenderer, SeasonalParts.SaintPatricksDay),
            (_valentineHeartRenderer, SeasonalParts.ValentinesDay), (_valentineWingsRenderer, SeasonalParts.ValentinesDay));

    /// <summary>
    /// Ornaments are listed with the skin parts, so what the base does to those covers them too.
    /// </summary>
    protected override IReadOnlyList<Renderer> SkinParts => [.. base.SkinParts, .. _seasonal.All];

    protected override void DressUp(bool isAlive) => _seasonal.Show(isAlive);
}
