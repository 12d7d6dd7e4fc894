/*
 * Describes three small plants that share one block id and differ by metadata. Variants holds the
 * name key, tile and box of each; RegisterTexture and UpdateLocalization turn its keys into rects
 * and names, and must run before GetFace and GetName give useful answers. Lookups go through
 * VariantOf, which keeps the index in range.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Tall grass: 0 a dry shrub, 1 grass, 2 fern. Coloured by the land.</summary>
public class GrassBlock(short id, BlockMaterial material, IBiomeColorService biomeColorService) : PlantBlock(id, material)
{
    /// <summary>
    /// The place in the list is the metadata, so reordering the rows would change the plants in
    /// existing maps. Min and Max are fractions of a cell.
    /// </summary>
    private static readonly (string Key, string Tile, Vector3 Min, Vector3 Max)[] Variants =
    [
        ("Shrub", "deadbush", new(0.125f, 0, 0.125f), new(0.875f, 0.85f, 0.875f)),
        ("TallGrass", "grass", new(0, 0, 0), new(1, 0.5f, 1)),
        ("Fern", "fern", new(0.1f, 0, 0.1f), new(0.9f, 0.8f, 0.9f)),
    ];

    /// <summary>
    /// Kept apart from the textures, because names depend on the language and are fetched again by
    /// UpdateLocalization.
    /// </summary>
    private readonly string[] _names = new string[Variants.Length];
    private readonly Rect[] _textures = new Rect[Variants.Length];

    public override OffsetType GetOffsetType => OffsetType.XYZ;

    public override int SubBlocksCount => Variants.Length;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < Variants.Length;

    /// <summary>The shrub has no item.</summary>
    public override bool IsValidInventoryMetadata(short metadata) => metadata is 1 or 2;

    /// <summary>
    /// Keeps the lowest two bits: 6 becomes 2. 3 stays 3, which has no row of its own.
    /// </summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & 3);

    public override Color GetColor(byte metadata) => biomeColorService.GetDefaultGrassColor();

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => _textures[VariantOf(metadata)];

    public override string GetName(byte metadata) => _names[VariantOf(metadata)];

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        // The box follows the variant, so the low grass is outlined only up to 0.5.
        var (_, _, min, max) = Variants[VariantOf(metadata)];
        return [ShiftedBox(position, min, max)];
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateGrassBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < Variants.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(Variants[i].Tile);
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < Variants.Length; i++)
            _names[i] = LangResources.Get(Variants[i].Key, "Blocks");
    }

    /// <summary>
    /// Metadata without a row, such as 3, is shown as the first variant instead of overrunning the
    /// lists.
    /// </summary>
    private static int VariantOf(byte metadata) => metadata < Variants.Length ? metadata : 0;
}
