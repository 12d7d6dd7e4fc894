using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// A slab with a step on one half. Metadata: the step is east 0, west 1, north 2 or south 3; upside down 4. Stairs across
/// the high side leave a quarter of the step, stairs across the low side add one.
/// </summary>
public class StairsBlock : Block
{
    private const int MaxAllowedMetadataValue = 7;
    private const byte CodeMask = 3;
    private const byte AlongZ = 2;

    private static readonly CardinalDirections[] Directions =
        [CardinalDirections.West, CardinalDirections.East, CardinalDirections.North, CardinalDirections.South];

    private static readonly Vector3i[] HighSides = [Vector3i.Right, Vector3i.Left, Vector3i.Forward, Vector3i.Back];

    private Rect _textureScaleX;
    private Rect _textureScaleXY;

    public StairsBlock(short id, BlockMaterial material) : base(id, material)
    {
        IsCube = false;
        IsTransparent = true;
        LightOpacity = 15;
        IconLocalYScale = 0.5f;
    }

    protected Rect TextureScaleY { get; private set; }

    public override bool MetadataIsAvailable => true;

    public static Vector3i GetBackwardOffset(byte metadata) => HighSides[metadata & CodeMask];

    public static Vector3i GetForwardOffset(byte metadata) => -GetBackwardOffset(metadata);

    public static bool IsSameAxis(byte firstFacing, byte secondFacing) => ((firstFacing ^ secondFacing) & AlongZ) == 0;

    /// <summary>The slab is 0, the step 1, the quarter of an inner corner 2.</summary>
    public static Bounds GetCollisionBoundingBox(byte metadata, int x, int y, int z, int aabbPart, int isExternal, int isInternal)
    {
        var part = StairsCorners.Part(metadata, aabbPart, isExternal, isInternal);
        return BoxInCell(new Vector3i(x, y, z), part.Min, part.Max);
    }

    public static Vector3 GetOffset(byte metadata, int aabbPart, int isExternal, int isInternal) =>
        StairsCorners.Part(metadata, aabbPart, isExternal, isInternal).Min;

    public static Vector3 GetSize(byte metadata, int aabbPart, int isExternal)
    {
        var part = StairsCorners.Part(metadata, aabbPart, isExternal, 0);
        return part.Max - part.Min;
    }

    /// <summary>Stairs across the axis of these: +1 when their high side lies east or south, -1 west or north, else 0.</summary>
    public int CheckNeighborBlock(Vector3i selfPosition, Vector3i otherPosition) =>
        StairsCorners.Crossing(Map.GetBlockData(selfPosition).Metadata, CellAt(otherPosition));

    /// <summary>The outer corner: stairs behind the high side.</summary>
    public int IsQuarterStairs(Vector3i blockPos, byte metadata) => StairsCorners.Outer(
        metadata, CellAt(blockPos + Vector3i.Left), CellAt(blockPos + Vector3i.Right), CellAt(blockPos + Vector3i.Back),
        CellAt(blockPos + Vector3i.Forward));

    /// <summary>The inner corner: stairs before the low side, unless the run goes on sideways.</summary>
    public int IsCornerStairs(Vector3i blockPos, byte metadata) => StairsCorners.Inner(
        metadata, CellAt(blockPos + Vector3i.Left), CellAt(blockPos + Vector3i.Right), CellAt(blockPos + Vector3i.Back),
        CellAt(blockPos + Vector3i.Forward));

    public override bool IsAllowedMetadata(byte metadata) => metadata <= MaxAllowedMetadataValue;

    public override Vector3i GetAlphaCoords(CubeFace face, byte metadata) => face;

    public override CardinalDirections GetDirection(int metadata) => Directions[metadata & CodeMask];

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _texture : TextureScaleY;

    /// <summary>The faces of the step.</summary>
    public virtual Rect GetTopFace(CubeFace face, BlockData blockData, bool isScaleXY)
    {
        if (isScaleXY)
            return _textureScaleXY;
        return face is CubeFace.Top or CubeFace.Bottom && !blockData.Metadata.IsFlagEnabled(AlongZ)
            ? _textureScaleX
            : TextureScaleY;
    }

    /// <summary>The step rises where the player looks.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.North => 2,
        CardinalDirections.South => 3,
        CardinalDirections.West => 1,
        CardinalDirections.Bottom => BlocksDataValue.StairsTop,
        _ => 0,
    });

    /// <summary>The builder asks part by part instead.</summary>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        vertexCount = 56;
        return 0;
    }

    public byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, int part)
    {
        var metadata = blockData.Metadata;
        var slabSide = metadata.IsFlagEnabled(BlocksDataValue.StairsTop) ? CubeFace.Top : CubeFace.Bottom;
        byte mask = 0;
        for (var face = CubeFace.Front; face <= CubeFace.Bottom; face++)
        {
            var neighbour = Map.GetBlock(worldPos + (Vector3i)face);
            if (neighbour.IsStub)
                mask |= StubNeighbour;
            else if (!(face == slabSide && part > 0) && !(part == 2 && IsAcross(face, metadata) && HidesFaces(neighbour)))
                mask |= (byte)(1 << (int)face);
        }

        return mask;

        static bool IsAcross(CubeFace face, byte metadata) => metadata.IsFlagEnabled(AlongZ)
            ? face is CubeFace.Front or CubeFace.Back
            : face is CubeFace.Right or CubeFace.Left;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateStairsBlockBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        TextureScaleY = Cut(_texture, 1, 0.5f);
        _textureScaleX = Cut(_texture, 0.5f, 1);
        _textureScaleXY = Cut(_texture, 0.5f, 0.5f);
    }
}
