/*
 * A mob that adds only its type, name and size to what MobEntity does.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class EndermanMob(IMap map) : MobEntity(map), IEndermanMob
{
    public override MobType Type => MobType.Enderman;
    public override string Name => LangResources.Mobs.Enderman;
    public override BodySize BoxSize => BodySizes.Enderman;
}
