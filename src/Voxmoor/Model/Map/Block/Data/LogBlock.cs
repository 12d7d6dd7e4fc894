/*
 * Packs wood, axis and stripping into one byte and takes them apart again for tiles and names.
 * GetIndex turns the wood bits into an index shared by Woods and _textures. On placing,
 * GetMetadata adds the axis bits to the chosen item's number, so bark all around, 12, stays 12 on
 * any side. RegisterTexture has to fill _textures before GetFace reads it.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// Trunks. Metadata: the wood in bits 0, 1 and 4; upright 0, along x 4, along z 8, bark all around 12; stripped 32.
/// </summary>
public class LogBlock(short id) : Block(id, BlockMaterial.Wood)
{
    /// <summary>
    /// The six bits together: 3 and 16 for the wood, 12 for the axis, 32 for stripping.
    /// </summary>
    private const int MaxAllowedMetadataValue = 63;
    private const byte AxisMask = 12;
    private const byte AlongX = 4;
    private const byte AlongZ = 8;
    private const byte MoreWoods = 16;

    /// <summary>
    /// The order is fixed by GetIndex: bits 0 and 1 count from 0 to 3, and bit 4 adds 4. Metadata
    /// 17 is thus entry 5, dark oak.
    /// </summary>
    private static readonly (string Tile, string Key)[] Woods =
    [
        ("tree", "OAK"), ("tree_spruce", "SPRUCE"), ("tree_birch", "BIRCH"), ("tree_jungle", "JUNGLE"),
        ("tree_acacia", "ACACIA"), ("tree_darkoak", "DARK_OAK"), ("tree_crimson", "CRIMSON"), ("tree_warped", "WARPED"),
    ];

    private readonly TextureData[] _textures = new TextureData[Woods.Length];

    public readonly record struct TextureData(Rect TopTexture, Rect SideTexture, Rect CleanTexture);

    public override int SubBlocksCount => MaxAllowedMetadataValue + 1;

    public override bool MetadataIsAvailable => true;

    public override bool IsPlacedRelativePlayer => false;

    /// <summary>Which wood, as planks number them.</summary>
    public static int GetIndex(byte metadata) => (metadata & 3) + (metadata.IsFlagEnabled(MoreWoods) ? 4 : 0);

    public override bool IsAllowedMetadata(byte metadata) => metadata <= MaxAllowedMetadataValue;

    /// <summary>Trunks on their side have no item.</summary>
    public override bool IsValidInventoryMetadata(short metadata) =>
        metadata is >= 0 and <= MaxAllowedMetadataValue && (metadata & AxisMask) is 0 or AxisMask;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var texture = _textures[GetIndex(metadata)];
        var axis = metadata & AxisMask;
        // The rings show on the two faces that the axis passes through. Axis 12 matches none of
        // the cases, which leaves bark on all six faces.
        var isEnd = face switch
        {
            CubeFace.Front or CubeFace.Back => axis == AlongZ,
            CubeFace.Right or CubeFace.Left => axis == AlongX,
            _ => axis == 0,
        };
        // Metadata 37 is 32 + 4 + 1, stripped spruce along x: right and left show the rings, the
        // other four the clean tile. The rings look the same with or without bark.
        return isEnd ? texture.TopTexture : metadata.IsFlagEnabled(BlocksDataValue.StrippedWood) ? texture.CleanTexture : texture.SideTexture;
    }

    /// <summary>Lies across the clicked side.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos, byte currentSubBlock) =>
        new((byte)(currentSubBlock | direction switch
        {
            CardinalDirections.North or CardinalDirections.South => AlongZ,
            CardinalDirections.East or CardinalDirections.West => AlongX,
            _ => 0,
        }));

    public override string GetName(byte metadata)
    {
        // Bark all around is called wood, any other axis a log. Metadata 49 gives
        // STRIPPED_LOG_DARK_OAK.
        var kind = (metadata & AxisMask) == AxisMask ? "WOOD_" : "LOG_";
        var stripped = metadata.IsFlagEnabled(BlocksDataValue.StrippedWood) ? "STRIPPED_" : "";
        return LangResources.Get(stripped + kind + Woods[GetIndex(metadata)].Key, "Blocks");
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateLogBlockBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < Woods.Length; i++)
            _textures[i] = new TextureData(Tile(i, "_top"), Tile(i, "_side"), Tile(i, "_clean"));

        // Joins the wood's tile name and the part, such as tree_birch_side.
        Rect Tile(int wood, string part) => materialResources.GetBlockTextureRect(Woods[wood].Tile + part);
    }
}
