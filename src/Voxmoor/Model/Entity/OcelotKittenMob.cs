/*
 * An ocelot with its own type and box; its name still follows the taming state.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class OcelotKittenMob(IMap map) : OcelotMob(map), IOcelotKittenMob
{
    public override MobType Type => MobType.OcelotKitten;
    public override BodySize BoxSize => BodySizes.OcelotKitten;
}
