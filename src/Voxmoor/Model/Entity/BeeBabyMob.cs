/*
 * Eats what a bee eats, but its particles stay at its height even while the Grow flag is set.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BeeBabyMob(IMap map) : BeeMob(map), IBeeBabyMob
{
    public override MobType Type => MobType.BeeBaby;
    public override string Name => LangResources.Mobs.BeeBaby;
    public override BodySize BoxSize => BodySizes.BeeBaby;
    public override float ParticlesHeight => Height;
}
