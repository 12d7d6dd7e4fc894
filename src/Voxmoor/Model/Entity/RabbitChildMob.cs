/*
 * Keeps the rabbit's type, name and diet and changes only the box.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class RabbitChildMob(IMap map) : RabbitMob(map), IRabbitChildMob
{
    public override BodySize BoxSize => BodySizes.RabbitChild;
}
