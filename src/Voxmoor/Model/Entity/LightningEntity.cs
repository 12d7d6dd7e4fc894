using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class LightningEntity(IMap map) : MapEntity(map), ILightningEntity
{
    public override float Height => 0;
    public override float Width => 0;
}
