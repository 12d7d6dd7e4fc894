using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BatMob : MobEntity, IBatMob
{
    public BatMob(IMap map) : base(map) => IsGravity = false;

    public override MobType Type => MobType.Bat;
    public override string Name => LangResources.Mobs.Bat;
    public override float Height => 0.9f;
    public override float Width => 0.5f;
}
