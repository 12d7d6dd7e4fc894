/*
 * A baby donkey in all but its type and name.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class MuleBabyMob(IMap map) : DonkeyBabyMob(map), IMuleBabyMob
{
    public override MobType Type => MobType.MuleBaby;
    public override string Name => LangResources.Mobs.MuleBaby;
}
