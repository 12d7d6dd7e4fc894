/*
 * Describes quartz in three variants, the last of which can lie along either horizontal axis.
 * Placement turns variant 2 into one of the values 2, 3 and 4, while names and items fold 3 and 4
 * back into 2. Textures and names are kept in arrays by variant, filled by RegisterTexture and
 * UpdateLocalization.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Plain, chiseled, or a pillar: 2 upright, 3 north-south, 4 east-west.</summary>
public class QuartzBlock(short id, BlockMaterial material) : Block(id, material)
{
    private const byte Pillar = 2;
    private const byte PillarAlongZ = 3;
    private const byte PillarAlongX = 4;

    private static readonly string[] QuartzTypes = ["QUARTZ", "CHISELED_QUARTZ", "PILLAR_QUARTZ"];
    private static readonly string[] TextureNames = ["quartz", "quartz_chiseled", "quartz_pillar"];

    private readonly string[] _quartzNames = new string[QuartzTypes.Length];
    private readonly Rect[] _textures = new Rect[TextureNames.Length];

    public override int SubBlocksCount => QuartzTypes.Length;

    public override bool MetadataIsAvailable => true;

    public override bool IsPlacedRelativePlayer => false;

    public override bool IsAllowedMetadata(byte metadata) => metadata <= PillarAlongX;

    /// <summary>
    /// Tile 0 covers the two ends of a pillar in each position: top and bottom when upright, front
    /// and back along Z, right and left along X. Up to 2 the metadata is itself the tile index for
    /// the sides, so chiseled quartz also has plain ends.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => metadata switch
    {
        <= Pillar => _textures[face is CubeFace.Top or CubeFace.Bottom ? 0 : metadata],
        PillarAlongZ => _textures[face is CubeFace.Front or CubeFace.Back ? 0 : Pillar],
        PillarAlongX => _textures[face is CubeFace.Right or CubeFace.Left ? 0 : Pillar],
        _ => _textures[0],
    };

    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos, byte currentSubBlock)
    {
        // Only the pillar has an axis; plain and chiseled quartz keep their number whatever the
        // direction.
        if (currentSubBlock != Pillar)
            return new BlockMetadata(currentSubBlock);
        return new BlockMetadata(direction switch
        {
            CardinalDirections.North or CardinalDirections.South => PillarAlongZ,
            CardinalDirections.East or CardinalDirections.West => PillarAlongX,
            _ => Pillar,
        });
    }

    /// <summary>
    /// There are three names for five values: 3 and 4 are cut down to 2, which also keeps the index
    /// in range.
    /// </summary>
    public override string GetName(byte metadata) => _quartzNames[MathU.Min(metadata, Pillar)];

    /// <summary>
    /// A lying pillar counts as the same variant as an upright one, so 4 becomes 2 while 0 and 1
    /// stay.
    /// </summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)MathU.Min(blockMetadata, Pillar);

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateQuartzBlockBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < TextureNames.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(TextureNames[i]);
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < QuartzTypes.Length; i++)
            _quartzNames[i] = LangResources.Get(QuartzTypes[i], "Blocks");
        Name = _quartzNames[0];
    }
}
