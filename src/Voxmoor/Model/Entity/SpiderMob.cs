/*
 * Supplies type, name and box of a spider, which ScorpionMob partly takes over.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class SpiderMob(IMap map) : MobEntity(map), ISpiderMob
{
    public override MobType Type => MobType.Spider;
    public override string Name => LangResources.Mobs.Spider;
    public override BodySize BoxSize => BodySizes.Spider;
}
