using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class DonkeyMob(IMap map) : RidingMobWithChest(map), IDonkeyMob
{
    public override MobType Type => MobType.Donkey;
    public override string Name => LangResources.Mobs.Donkey;
    public override float Height => 1.5f;
    public override float Width => 0.99f;
}
