/*
 * Acts as a spider with its own type and name; the box stays the spider's.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class ScorpionMob(IMap map) : SpiderMob(map), IScorpionMob
{
    public override MobType Type => MobType.Scorpion;
    public override string Name => LangResources.Mobs.Scorpion;
}
