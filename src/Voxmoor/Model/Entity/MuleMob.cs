/*
 * Behaves as a donkey under another type and name.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class MuleMob(IMap map) : DonkeyMob(map), IMuleMob
{
    public override MobType Type => MobType.Mule;
    public override string Name => LangResources.Mobs.Mule;
}
