/*
 * Describes an anvil made of four stacked parts, whose metadata joins direction and wear. GetFace
 * takes the part's number through its direction parameter and cuts the part's rect from one metal
 * tile; the wear shows just on top of part 4. RegisterTexture fills the rects that GetFace,
 * GetPreviewFace and GetCrashParticleFace read, so it has to run before them.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bits 0 and 1 tell where it points, bits 2 and 3 how worn it is.</summary>
public class AnvilBlock : DirectionalBlock
{
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;
    /// <summary>
    /// Bits 0 and 1 of a face mask.
    /// </summary>
    private const byte FrontAndBack = 3;

    /// <summary>
    /// Indexed by the low two bits. The order must match the codes in GetMetadata, where south is
    /// 0, east 1, north 2 and west 3.
    /// </summary>
    private static readonly CardinalDirections[] Directions =
        [CardinalDirections.South, CardinalDirections.East, CardinalDirections.North, CardinalDirections.West];

    private Rect _itemTexture;
    private Rect _metal;
    private Rect _part4SlightlyDamagedTexture;
    private Rect _part4TopTexture;
    private Rect _part4VeryDamagedTexture;

    public AnvilBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override bool CanBeOpened => true;

    /// <summary>
    /// Wear 2 in the upper bits and direction 3 in the lower ones: 2 * 4 + 3 = 11.
    /// </summary>
    public override int MaxAllowedMetadataValue => 11;

    /// <summary>
    /// The mask drops the wear: 6 is direction 2, north, with wear 1.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => Directions[metadata & 3];

    /// <summary>As the player looks.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.East => 1,
        CardinalDirections.North => 2,
        CardinalDirections.West => 3,
        _ => 0,
    });

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_metal);

    /// <param name="dir">No direction but the part, 1 the foot to 4 the face.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var isLong = face is CubeFace.Front or CubeFace.Back;
        var isFlat = face is CubeFace.Top or CubeFace.Bottom;
        // Clearing the direction bits leaves 0, 4 or 8 for the wear, so 9 gives the very damaged
        // top. The order of the arms matters: flat faces of part 2 are taken before its sides, and
        // the underside of part 4 falls through to the last arm.
        return ((int)dir, face) switch
        {
            (1, _) => Cut(_metal, 0.75f, isFlat ? 0.75f : 0.25f, 4, isFlat ? 4 : 0),
            (2, _) when isFlat => Cut(_metal, 0.625f, 0.5f, 6, 8),
            (2, _) => isLong ? Cut(_metal, 0.625f, 0.0625f, 6, 8) : Cut(_metal, 0.5f, 0.0625f, 8, 8),
            (3, _) => isLong ? Cut(_metal, 0.5f, 0.3125f, 8, 10) : Cut(_metal, 0.25f, 0.3125f, 12, 10),
            (4, CubeFace.Top) => (metadata & ~3) switch
            {
                4 => _part4SlightlyDamagedTexture,
                8 => _part4VeryDamagedTexture,
                _ => _part4TopTexture,
            },
            (4, _) when !isFlat => isLong ? Cut(_metal, 1, 0.375f, 0, 20) : Cut(_metal, 0.625f, 0.375f, 6, 20),
            _ => Cut(_metal, 1, 0.625f, 0, 6),
        };
    }

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Front and back go in as already set, whatever the neighbours are.
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, (byte)(initResult | FrontAndBack));
        // Another anvil above or below leaves a gap around its narrower parts, so the face towards
        // it is put into the mask.
        if (Map.GetBlockData(worldPos + Vector3i.Up).Id == Id)
            mask |= TopBit;
        if (Map.GetBlockData(worldPos + Vector3i.Down).Id == Id)
            mask |= BottomBit;
        // Room for 15 more quads of four corners, added even if the base counted none.
        vertexCount += 60;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateAnvilBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _metal = materialResources.GetBlockTextureRect("anvil_bottom");
        _part4TopTexture = CutFace("anvil_top");
        _part4SlightlyDamagedTexture = CutFace("anvil_slightly_damaged");
        _part4VeryDamagedTexture = CutFace("anvil_very_damaged");
        _itemTexture = materialResources.GetBlockTextureRect("anvil_item");

        // The same cut as the last arm of GetFace. It is made once here, so GetFace can return the
        // three tops as they are.
        Rect CutFace(string name) => Cut(materialResources.GetBlockTextureRect(name), 1, 0.625f, 0, 6);
    }
}
