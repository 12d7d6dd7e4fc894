/*
 * Gives MobEntity the type, name and box of a vindicator and adds no behaviour.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class VindicatorMob(IMap map) : MobEntity(map), IVindicatorMob
{
    public override MobType Type => MobType.Vindicator;
    public override string Name => LangResources.Mobs.Vindicator;
    public override BodySize BoxSize => BodySizes.Vindicator;
}
