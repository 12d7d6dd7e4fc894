/*
 * A boss that derives from MobEntity and not from BeeMob, so diet and hunger don't apply. The
 * healer's position is null until it is set.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class BeeQueenMob(IMap map) : MobEntity(map), IBeeQueenMob
{
    public override MobType Type => MobType.BeeQueen;
    public override string Name => LangResources.Mobs.BeeQueen;
    public override BodySize BoxSize => BodySizes.BeeQueen;
    public override bool IsBoss => true;

    /// <summary>Where whoever heals her is.</summary>
    public Vector3? HealerPosition { get; set; }
}
