/*
 * Tints the cell with the biome's grass colour at its world position, then leaves the crossed
 * sheets to the base builder.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class GrassBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : CrossBuilder(materialResources, meshDataFactory), IGrassBuilder
{
    public override bool Build(BuildingData data)
    {
        data.MultiplyColor(biomeColorService.GetGrassColor(Map, data.WorldPos));
        return base.Build(data);
    }
}
