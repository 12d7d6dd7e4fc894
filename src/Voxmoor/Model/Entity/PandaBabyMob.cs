/*
 * Has its own type, name and box, but takes the diet from PandaMob, so a change there reaches it.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PandaBabyMob(IMap map) : PandaMob(map), IPandaBabyMob
{
    public override MobType Type => MobType.PandaBaby;
    public override string Name => LangResources.Mobs.PandaBaby;
    public override BodySize BoxSize => BodySizes.PandaBaby;
}
