/*
 * An entity that adds nothing to MapEntity but its own box.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class LightningEntity(IMap map) : MapEntity(map), ILightningEntity
{
    public override BodySize BoxSize => BodySizes.Lightning;
}
