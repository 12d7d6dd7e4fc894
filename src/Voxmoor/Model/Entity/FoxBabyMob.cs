/*
 * A fox with its own type, name and size; what it eats comes from FoxMob.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class FoxBabyMob(IMap map) : FoxMob(map), IFoxBabyMob
{
    public override MobType Type => MobType.FoxBaby;
    public override string Name => LangResources.Mobs.FoxBaby;
    public override BodySize BoxSize => BodySizes.FoxBaby;
}
