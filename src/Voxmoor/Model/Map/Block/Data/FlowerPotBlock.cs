/*
 * Describes a flower pot and, apart from it, the plant inside. The pot is built like other blocks,
 * while BuildContent passes the plant to the same builder as an item stack, so InitBuilder must
 * have run first. CanContainBlock tells which items fit. RegisterTexture cuts side, rim and soil
 * from one tile and takes the item picture separately.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>May hold a plant, which isn't in the cell: the server tells it separately.</summary>
public class FlowerPotBlock : Block
{
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;
    private const byte AllFaces = 63;

    private Rect _internalTexture;
    private Rect _itemTexture;
    private Rect _sideTexture;
    private Rect _topTexture;

    public FlowerPotBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    /// <summary>Which items may stand in a pot.</summary>
    public static bool CanContainBlock(int blockId, int metaData) => blockId switch
    {
        BlockFactory.GrassId => metaData == 2,
        BlockFactory.SaplingId or BlockFactory.DeadBushId or BlockFactory.DandelionId or BlockFactory.FlowersId
            or BlockFactory.BrownMushroomId or BlockFactory.RedMushroomId or BlockFactory.CactusId
            or BlockFactory.BambooId => true,
        _ => false,
    };

    /// <summary>
    /// Does nothing if there is no builder yet or if it can't build contents.
    /// </summary>
    public void BuildContent(BuildingData buildingData, ItemStack content) =>
        (BlockBuilder as IFlowerPotBuilder)?.ContentBuild(buildingData, content);

    /// <summary>Seen from above, the rim for north and the soil for any other direction.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face != CubeFace.Top ? _sideTexture : dir == CardinalDirections.North ? _topTexture : _internalTexture;

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    /// <summary>
    /// Uses a corner of the side picture, so that the particles have the colour of the pot and not
    /// of the item.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) => _sideTexture.Min;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Stays 52 even when the bottom is hidden.
        vertexCount = 52;
        // The pot doesn't fill its cell, so only the block below can hide a face: 63 without bit 5
        // leaves 31. The preset faces are not used.
        return HidesFaces(Map.GetBlock(worldPos + Vector3i.Down)) ? (byte)(AllFaces & ~BottomBit) : AllFaces;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateFlowerPotBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        var tile = materialResources.GetBlockTextureRect("flower_pot");
        // Side and rim are equally large and differ only in where they lie in the tile; the soil
        // is smaller, as it fits inside the rim.
        _sideTexture = Cut(tile, 0.375f, 0.375f, 10, 0);
        _topTexture = Cut(tile, 0.375f, 0.375f, 10, 12);
        _internalTexture = Cut(tile, 0.25f, 0.25f, 12, 24);
        _itemTexture = materialResources.GetBlockTextureRect(TextureName!);
    }
}
