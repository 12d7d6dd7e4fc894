/*
 * A mob that turns off its own gravity when it is built, with its own type, name and box.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class PhantomMob : MobEntity, IPhantomMob
{
    public PhantomMob(IMap map) : base(map) => IsGravity = false;

    public override MobType Type => MobType.Phantom;
    public override string Name => LangResources.Mobs.Phantom;
    public override BodySize BoxSize => BodySizes.Phantom;
}
