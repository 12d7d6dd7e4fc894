/*
 * Shows a grown camel that can wear a saddle and carry a chest. The behaviour comes from
 * ChestedMobView; this class hands it the camel's renderers, mount point, texture names and eating
 * sound through overridden properties.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Mobs;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class CamelMobView(
    [Resource("Entity/Camel", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ICamelMob camel,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IItemStackFactory itemStackFactory)
    : ChestedMobView(obj, camel, eventService, materialResources, movementInterpolator, itemStackFactory), ICamelMobView
{
    [Specify("Model/root/hips/body/chest")] private readonly Renderer _chest = null!;

    protected override string TextureName => "Camel";
    protected override int MaxSkinIndex => 2;
    protected override string ChestName => "CamelChest";
    protected override IReadOnlyList<Renderer> ChestRenderers => [_chest];
    protected override MobSpecificAudioType EatAudioType => MobSpecificAudioType.CamelEat;

    /// <summary>
    /// The harness, its ropes and the mount point are settable properties, not fields, because the
    /// base class declares them and reads them through these overrides. Their paths must match the
    /// scene object's hierarchy.
    /// </summary>
    [Specify("Model/root/hips/body/saddle")] protected override Renderer HarnessRenderer { get; set; } = null!;
    [Specify("Model/root/hips/body/neckStart/neckEnd/head/harness")] protected override Renderer HarnessRopesRenderer { get; set; } = null!;
    [Specify("Model/root/playerPoint")] protected override SceneObject MountedPoint { get; set; } = null!;

    /// <summary>
    /// Left empty on purpose of effect: a call from the base class moves nothing on a camel.
    /// </summary>
    protected override void WagTailAnimation(bool state)
    {
    }
}
