/*
 * Connects a humanoid's template to the armoured mob base. The constructor wraps the template's
 * scene object for the base, and each part override reads the template at every access, so the
 * base never needs to know the template's type. The first skin comes from EntityColor: an odd
 * colour gives 0, an even one gives its low four bits modulo 5, plus 1. So 12 gives 12 % 5 + 1 =
 * 3, and 7 gives 0.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Takes the places for tools and armour from its template.</remarks>
public abstract class HumanoidMobView(
    SkeletonMobTemplate template, IMobEntity mob, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IItemSet itemSet, IToolMeshFactory toolMeshFactory)
    : ArmoredMobEntityView(
        EngineSceneObject.Of(template.SceneObject), mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory)
{
    protected override SceneObject ToolSceneObject => template.ToolSceneObject;
    protected override MeshRenderer ToolRenderer => template.ToolRenderer;
    protected override ArmorModelTemplate ChestPlate => template.ChestPlate;
    protected override ArmorModelTemplate Helmet => template.Helmet;
    protected override ArmorModelTemplate LArm => template.LeftArm;
    protected override ArmorModelTemplate LLeggings => template.LeftLeggings;
    protected override ArmorModelTemplate HeadItem => template.HeadItem;
    protected override ArmorModelTemplate RArm => template.RightArm;
    protected override ArmorModelTemplate RLeggings => template.RightLeggings;

    /// <summary>
    /// Builds a new array at each access: right before left, bottom before top.
    /// </summary>
    protected override ArmorModelTemplate[] Boots =>
        [template.RightBottomBoot, template.RightTopBoot, template.LeftBottomBoot, template.LeftTopBoot];

    /// <summary>The lowest bit marks those that come from deserts and from the cold.</summary>
    protected override int GetInitialSkinIndex() => (EntityColor & 1) != 0 ? 0 : (EntityColor & 15) % 5 + 1;
}
