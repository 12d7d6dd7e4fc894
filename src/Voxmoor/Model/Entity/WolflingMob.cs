/*
 * Takes diet and taming from WolfMob and replaces only type, name and box.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class WolflingMob(IMap map) : WolfMob(map), IWolflingMob
{
    public override MobType Type => MobType.Wolfling;
    public override string Name => LangResources.Mobs.Wolfling;
    public override BodySize BoxSize => BodySizes.Wolfling;
}
