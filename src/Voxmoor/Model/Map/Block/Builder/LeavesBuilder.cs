/*
 * Tints leaves with the biome's foliage colour before the base builder draws them, and saves the
 * colour lookup when the cell is covered.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class LeavesBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : BlockBuilder(materialResources, meshDataFactory), ILeavesBuilder
{
    public override bool Build(BuildingData data)
    {
        if (!data.IsCovered)
            data.MultiplyColor(biomeColorService.GetFoliageColor(Map, data.WorldPos));
        return base.Build(data);
    }
}
