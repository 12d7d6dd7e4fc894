/*
 * Supplies the type, name and box of a skeleton; the behaviour comes from MobEntity.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SkeletonMob(IMap map) : MobEntity(map), ISkeletonMob
{
    public override MobType Type => MobType.Skeleton;
    public override string Name => LangResources.Mobs.Skeleton;
    public override BodySize BoxSize => BodySizes.Skeleton;
}
