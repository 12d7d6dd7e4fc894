/*
 * Base for zombie views that adds an optional hat to a humanoid mob. The hat gives way to head
 * items: it is hidden when one is put on, and may return when one is taken off.
 */
using GameEngine.Graphics;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

/// <remarks>Some wear a hat.</remarks>
public abstract class ZombieMobView(
    ZombieMobTemplate template, IZombieMob mob, IEntityMovementInterpolator movementInterpolator, IEngineEventService eventService,
    IItemSet itemSet, IMaterialResources materialResources, IToolMeshFactory toolMeshFactory)
    : HumanoidMobView(template, mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory)
{
    /// <summary>
    /// A bit mask for EntityColor: 33 contains it, 31 does not.
    /// </summary>
    private const int HasHat = 32;

    protected override IReadOnlyList<Renderer> SkinParts => [template.Hat];

    protected override void PutOffHeadItem(bool helmetEquipped)
    {
        // The hat returns only if no helmet takes the place, the mob has a hat and it is alive.
        template.Hat.Enabled = !helmetEquipped && (EntityColor & HasHat) != 0 && !Mob.Dead;
        base.PutOffHeadItem(helmetEquipped);
    }

    protected override void PutOnHeadItem(int id, short metadata)
    {
        template.Hat.Enabled = false;
        base.PutOnHeadItem(id, metadata);
    }

    protected override void PlayDieAnimation()
    {
        template.Hat.Enabled = false;
        base.PlayDieAnimation();
    }
}
