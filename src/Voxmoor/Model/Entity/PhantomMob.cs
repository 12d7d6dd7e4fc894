using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PhantomMob : MobEntity, IPhantomMob
{
    public PhantomMob(IMap map) : base(map) => IsGravity = false;

    public override MobType Type => MobType.Phantom;
    public override string Name => LangResources.Mobs.Phantom;
    public override float Height => 0.5f;
    public override float Width => 0.9f;
}
