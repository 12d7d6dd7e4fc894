/*
 * Gives the common mob behaviour an evoker's type, localised name and body size.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EvokerMob(IMap map) : MobEntity(map), IEvokerMob
{
    public override MobType Type => MobType.Evoker;
    public override string Name => LangResources.Mobs.Evoker;
    public override BodySize BoxSize => BodySizes.Evoker;
}
