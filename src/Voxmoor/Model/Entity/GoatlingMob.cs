/*
 * A goat with its own type, name and size; diet and hit box expansion come from GoatMob.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class GoatlingMob(IMap map) : GoatMob(map), IGoatlingMob
{
    public override MobType Type => MobType.Goatling;
    public override string Name => LangResources.Mobs.Goatling;
    public override BodySize BoxSize => BodySizes.Goatling;
}
