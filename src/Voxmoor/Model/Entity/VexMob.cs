using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class VexMob : MobEntity, IVexMob
{
    public VexMob(IMap map) : base(map) => IsGravity = false;

    public override MobType Type => MobType.Vex;
    public override string Name => LangResources.Mobs.Vex;
    public override float Height => 0.8f;
    public override float Width => 0.7f;
    public override bool CanCollideWithPlayer => false;
}
