/*
 * Adapts SlabBlock, which works with a list of step names, to a single variant that lies in the
 * lower or upper half. Only the two values of the enum are allowed in the world, and only 0 in the
 * inventory.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Has one variant in spite of its eight places.</summary>
public class RedSandstoneSlabBlock(short id) : SlabBlock(id, BlockMaterial.Stone)
{
    private const int Places = 8;

    private Rect _bottomTexture;
    private Rect _topTexture;
    private Rect _sideTexture;

    public enum RedSandStoneSlabMetadata
    {
        RedSandstoneSlab = 0,
        UpperRedSandstoneSlab = UpperHalf,
    }

    public override int SubBlocksCount => Places;

    /// <summary>
    /// The initializer makes one array for each block. UpdateLocalization writes into it, and a
    /// getter that built a new array at each call would lose that name.
    /// </summary>
    public override string[] BlockStepNames { get; } = [.. Enumerable.Repeat("", Places)];

    public override bool IsAllowedMetadata(byte metadata) => Enum.IsDefined((RedSandStoneSlabMetadata)metadata);

    public override bool IsValidInventoryMetadata(short metadata) => metadata == 0;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => _topTexture,
        CubeFace.Bottom => _bottomTexture,
        _ => _sideTexture,
    };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _topTexture = materialResources.GetBlockTextureRect("red_sandstone_smooth");
        _bottomTexture = materialResources.GetBlockTextureRect("red_sandstone_side");
        // Cut from the bottom tile, so that one has to be loaded first.
        _sideTexture = Cut(_bottomTexture, 1, Size.Y);
    }

    public override void UpdateLocalization() =>
        Name = BlockStepNames[0] = LangResources.Get("RedSandstoneSlab", "Blocks");
}
