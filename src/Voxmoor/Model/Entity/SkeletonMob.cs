using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SkeletonMob(IMap map) : MobEntity(map), ISkeletonMob
{
    public override MobType Type => MobType.Skeleton;
    public override string Name => LangResources.Mobs.Skeleton;
    public override float Height => 1.99f;
    public override float Width => 0.6f;
}
