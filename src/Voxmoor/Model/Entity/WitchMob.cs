/*
 * Supplies a witch's type, name and box; the rest comes from MobEntity.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class WitchMob(IMap map) : MobEntity(map), IWitchMob
{
    public override MobType Type => MobType.Witch;
    public override string Name => LangResources.Mobs.Witch;
    public override BodySize BoxSize => BodySizes.Witch;
}
