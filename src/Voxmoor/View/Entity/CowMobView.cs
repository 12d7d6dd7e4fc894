/*
 * Shows a cow that wears extra parts on certain holidays. The constructor pairs each part's
 * renderer with its season and hands them to SeasonalParts together with the season's name from
 * the configuration. DressUp then shows or hides the parts according to whether the cow is alive,
 * and on Valentine's Day also changes the skin.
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

namespace Voxmoor.View.Entity;

public sealed class CowMobView : BreedableMobEntityView, ICowMobView
{
    private const string Neck = "Model/Root/CowBodyctrl/Neckctrl/NeckLow/NeckTop/";
    /// <summary>
    /// Lies above the MaxSkinIndex of 2 and is chosen explicitly in DressUp.
    /// </summary>
    private const int ValentineSkin = 3;

    [Specify(Neck + "Head/christmasHat")] private readonly Renderer _christmasHatRenderer = null!;
    [Specify(Neck + "Head/patrickClover")] private readonly Renderer _patrickCloverRenderer = null!;
    [Specify(Neck + "patricTie")] private readonly Renderer _patrickTieRenderer = null!;
    [Specify(Neck + "Head/valentineHeart")] private readonly Renderer _valentineHeartRenderer = null!;
    [Specify("Model/Root/CowBodyctrl/Body/valentineWings")] private readonly Renderer _valentineWingsRenderer = null!;

    /// <summary>
    /// Set once the base constructor has returned. SkinParts and DressUp both read it, so a base
    /// constructor that called either would meet null.
    /// </summary>
    private readonly SeasonalParts _seasonal;

    /// <summary>
    /// The season is read once, here, so a configuration that changes later doesn't alter this
    /// view. Without a configuration the name passed on is null.
    /// </summary>
    public CowMobView(
        [Resource("Entity/Cow", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ICowMob mob,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
        IGameConfigurationService configuration) : base(obj, mob, eventService, materialResources, movementInterpolator) =>
        _seasonal = new SeasonalParts(
            configuration.Configuration?.SeasonalResourcesName,
            (_christmasHatRenderer, SeasonalParts.Christmas), (_patrickCloverRenderer, SeasonalParts.SaintPatricksDay),
            (_patrickTieRenderer, SeasonalParts.SaintPatricksDay), (_valentineHeartRenderer, SeasonalParts.ValentinesDay),
            (_valentineWingsRenderer, SeasonalParts.ValentinesDay));

    protected override string TextureName => "Cow";
    protected override int MaxSkinIndex => 2;
    protected override IReadOnlyList<Renderer> SkinParts => _seasonal.All;

    protected override void DressUp(bool isAlive)
    {
        // A dead cow goes through here too, with false, which hides the parts; the skin is left
        // alone in that case.
        _seasonal.Show(isAlive);
        if (isAlive && _seasonal.IsValentinesDay)
            SetSkin(ValentineSkin);
    }
}
