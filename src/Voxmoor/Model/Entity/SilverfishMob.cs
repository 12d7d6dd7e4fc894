/*
 * Gives MobEntity a silverfish's type, name and box and leaves its behaviour as it is.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SilverfishMob(IMap map) : MobEntity(map), ISilverfishMob
{
    public override MobType Type => MobType.Silverfish;
    public override string Name => LangResources.Mobs.Silverfish;
    public override BodySize BoxSize => BodySizes.Silverfish;
}
