/*
 * Multiplies the biome's grass colour into the cell's data first, so that the asymmetric base
 * builder receives the tinted data when it draws.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class LilyPadBlockBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : AsymmetricBlockBuilder(materialResources, meshDataFactory), ILilyPadBlockBuilder
{
    public override bool Build(BuildingData data)
    {
        data.MultiplyColor(biomeColorService.GetGrassColor(Map, data.WorldPos));
        return base.Build(data);
    }
}
