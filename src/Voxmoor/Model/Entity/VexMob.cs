/*
 * Describes a vex, which differs from a plain MobEntity in that gravity is off and it doesn't
 * collide with the player.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class VexMob : MobEntity, IVexMob
{
    public VexMob(IMap map) : base(map) => IsGravity = false;

    public override MobType Type => MobType.Vex;
    public override string Name => LangResources.Mobs.Vex;
    public override BodySize BoxSize => BodySizes.Vex;
    public override bool CanCollideWithPlayer => false;
}
