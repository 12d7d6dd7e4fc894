/*
 * Describes a cube whose sides switch between a grassy and a snowy texture. The switch is the
 * block's metadata, which mirrors the material of the cell above: OnNeighborBlockChange rewrites
 * it when that cell changes, and GetFace reads it. The write sends no event.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The ground of meadows; 1 while snow lies on it.</summary>
public class DirtWithGrassBlock(short id, IBiomeColorService biomeColorService) : Block(id, BlockMaterial.Grass)
{
    private Rect _grassBottom;
    private Rect _grassSide;
    private Rect _grassTop;
    private Rect _snowSide;

    public override bool MetadataIsAvailable => true;

    public override bool IsValidInventoryMetadata(short metadata) => metadata <= BlocksDataValue.SnowyGrass;

    public override Color GetColor(byte metadata) => biomeColorService.GetDefaultGrassColor();

    /// <summary>
    /// Snow alters the sides only; top and bottom ignore the metadata.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => _grassTop,
        CubeFace.Bottom => _grassBottom,
        _ => metadata == BlocksDataValue.SnowyGrass ? _snowSide : _grassSide,
    };

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateDirtWithGrassBuilder());

    /// <summary>The server keeps its own copy of the snow's trace.</summary>
    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The position is that of the changed cell and the direction leads from it to this block,
        // so Down means that the change happened above.
        if (direction != Vector3i.Down)
            return;
        var above = Map.GetBlockMaterial(position);
        var metadata = above == BlockMaterial.Snow || above == BlockMaterial.CraftedSnow ? BlocksDataValue.SnowyGrass : (byte)0;
        var grass = position + direction;
        // The write notifies neighbours in turn, so it is made only on a difference. If snow gives
        // way to crafted snow, the metadata already fits and nothing is written.
        if (Map.GetBlockData(grass).Metadata != metadata)
            Map.PutBlockData(Id, metadata, grass, sendEvent: false, notifyNeighbour: true);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _snowSide = materialResources.GetBlockTextureRect("snow_grass_side");
        _grassSide = materialResources.GetBlockTextureRect("grass_side");
        _grassTop = materialResources.GetBlockTextureRect("grass_top");
        _grassBottom = materialResources.GetBlockTextureRect("dirt");
    }
}
