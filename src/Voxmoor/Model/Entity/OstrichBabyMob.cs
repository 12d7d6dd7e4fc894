/*
 * Has its own type, name and box, but takes the diet from OstrichMob, so a change there reaches
 * it.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class OstrichBabyMob(IMap map) : OstrichMob(map), IOstrichBabyMob
{
    public override MobType Type => MobType.OstrichBaby;
    public override string Name => LangResources.Mobs.OstrichBaby;
    public override BodySize BoxSize => BodySizes.OstrichBaby;
}
