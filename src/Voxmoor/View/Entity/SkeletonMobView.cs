/*
 * Shows a skeleton through the shared humanoid view and adds a seasonal skin. Initialize lets the
 * base class set the mob up and then may replace its skin.
 */
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.Configuration;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class SkeletonMobView(
    SkeletonMobTemplate template, ISkeletonMob mob, IEngineEventService eventService, IItemSet itemSet, IMaterialResources materialResources,
    IToolMeshFactory toolMeshFactory, IEntityMovementInterpolator movementInterpolator, IGameConfigurationService configuration)
    : HumanoidMobView(template, mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory), ISkeletonMobView
{
    /// <summary>
    /// Lies above MaxSkinIndex, so it is set explicitly here.
    /// </summary>
    private const int ValentineSkin = 6;
    /// <summary>
    /// A bit mask, not a colour number: an EntityColor of 2, 3 or 6 passes the test, while 1 or 4
    /// doesn't.
    /// </summary>
    private const int MayDressUp = 2;

    private readonly string? _season = configuration.Configuration?.SeasonalResourcesName;

    protected override string TextureName => "Skeleton";
    protected override int MaxSkinIndex => 5;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        if (_season == SeasonalParts.ValentinesDay && (EntityColor & MayDressUp) != 0)
            SetSkin(ValentineSkin);
    }
}
