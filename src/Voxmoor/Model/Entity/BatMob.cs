/*
 * A mob with its own type, name and size, for which the constructor switches gravity off.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BatMob : MobEntity, IBatMob
{
    public BatMob(IMap map) : base(map) => IsGravity = false;

    public override MobType Type => MobType.Bat;
    public override string Name => LangResources.Mobs.Bat;
    public override BodySize BoxSize => BodySizes.Bat;
}
