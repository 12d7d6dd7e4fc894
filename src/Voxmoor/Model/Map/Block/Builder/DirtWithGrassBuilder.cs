using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>All faces carry the colour of grass; the pictures tell where it shows.</summary>
public class DirtWithGrassBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : BlockBuilder(materialResources, meshDataFactory), IDirtWithGrassBuilder
{
    public override bool Build(BuildingData data)
    {
        if (!data.IsCovered)
            data.MultiplyColor(biomeColorService.GetGrassColor(Map, data.WorldPos));
        return base.Build(data);
    }
}
