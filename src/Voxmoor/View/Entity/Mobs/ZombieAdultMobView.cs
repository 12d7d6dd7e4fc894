/*
 * Picks the adult zombie's skin from the bits of EntityColor and dresses it for the season through
 * SeasonalParts. Skins 0 and 1 are for husks, 2 to 10 for usual zombies.
 */
using GameEngine.Graphics;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Configuration;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class ZombieAdultMobView(
    ZombieAdultMobTemplate template, IZombieMob mob, IEntityMovementInterpolator movementInterpolator, IEngineEventService eventService,
    IItemSet itemSet, IMaterialResources materialResources, IToolMeshFactory toolMeshFactory, IGameConfigurationService configuration)
    : ZombieMobView(template, mob, movementInterpolator, eventService, itemSet, materialResources, toolMeshFactory), IZombieAdultMobView
{
    private const int HuskSkinsAmount = 2;
    private const int UsualSkinsAmount = 9;
    /// <summary>
    /// One past MaxSkinIndex, so GetInitialSkinIndex never returns it; only DressUp sets it.
    /// </summary>
    private const int ValentineSkin = 11;
    /// <summary>
    /// A bit mask for EntityColor, not a count.
    /// </summary>
    private const int NeverDressesUp = 2;

    private readonly SeasonalParts _seasonal = new(
        configuration.Configuration?.SeasonalResourcesName,
        (template.PatrickClover, SeasonalParts.SaintPatricksDay), (template.ChristmasCandy, SeasonalParts.Christmas),
        (template.ValentineArrow, SeasonalParts.ValentinesDay));

    protected override string TextureName => "Zombie";
    protected override int MaxSkinIndex => HuskSkinsAmount + UsualSkinsAmount - 1;
    protected override IReadOnlyList<Renderer> SkinParts => [.. base.SkinParts, .. _seasonal.All];

    protected override int GetInitialSkinIndex()
    {
        // The lowest bit selects a husk and the rest choose the skin. A value of 28 gives rest 14,
        // 14 % 9 = 5 and skin 7; 45 is odd, gives rest 22 and husk skin 0.
        var rest = EntityColor >> 1;
        return (EntityColor & 1) != 0 ? rest & 1 : (rest & 15) % UsualSkinsAmount + HuskSkinsAmount;
    }

    protected override void DressUp(bool isAlive)
    {
        var dressesUp = isAlive && (EntityColor & NeverDressesUp) == 0;
        _seasonal.Show(dressesUp);
        if (dressesUp && _seasonal.IsValentinesDay)
            SetSkin(ValentineSkin);
    }
}
