/*
 * Gives a living map entity the body size of evoker fangs.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EvokerFangsEntity(IMap map) : LivingMapEntity(map), IEvokerFangsEntity
{
    public override BodySize BoxSize => BodySizes.EvokerFangs;
}
