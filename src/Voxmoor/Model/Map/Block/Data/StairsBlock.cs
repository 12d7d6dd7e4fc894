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
    private const byte UpsideDown = 4;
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
        var min = GetOffset(metadata, aabbPart, isExternal, isInternal);
        return BoxInCell(new Vector3i(x, y, z), min, min + GetSize(metadata, aabbPart, isExternal));
    }

    public static Vector3 GetOffset(byte metadata, int aabbPart, int isExternal, int isInternal)
    {
        var isUpsideDown = metadata.IsFlagEnabled(UpsideDown);
        var level = isUpsideDown ? 0 : 0.5f;
        return aabbPart switch
        {
            0 => new Vector3(0, 0.5f - level, 0),
            1 => HalfOnSide(HighSides[metadata & CodeMask], level, isExternal),
            2 => HalfOnSide(-HighSides[metadata & CodeMask], level, isInternal),
            _ => Vector3.Zero,
        };
    }

    public static Vector3 GetSize(byte metadata, int aabbPart, int isExternal)
    {
        if (aabbPart == 0)
            return new Vector3(1, 0.5f, 1);
        if (aabbPart != 1 || isExternal != 0)
            return new Vector3(0.5f, 0.5f, 0.5f);
        return metadata.IsFlagEnabled(AlongZ) ? new Vector3(1, 0.5f, 0.5f) : new Vector3(0.5f, 0.5f, 1);
    }

    /// <summary>Stairs across the axis of these: +1 when their high side lies east or south, -1 west or north, else 0.</summary>
    public int CheckNeighborBlock(Vector3i selfPosition, Vector3i otherPosition)
    {
        var (self, other) = (Map.GetBlockData(selfPosition), Map.GetBlockData(otherPosition));
        if (Map.GetBlock(other.Id) is not StairsBlock || ((self.Metadata ^ other.Metadata) & UpsideDown) != 0
            || IsSameAxis(self.Metadata, other.Metadata))
        {
            return 0;
        }

        return (other.Metadata & CodeMask) switch
        {
            0 or 3 => 1,
            _ => -1,
        };
    }

    /// <summary>The outer corner: stairs behind the high side.</summary>
    public int IsQuarterStairs(Vector3i blockPos, byte metadata) =>
        CheckNeighborBlock(blockPos, blockPos + GetBackwardOffset(metadata));

    /// <summary>The inner corner: stairs before the low side, unless the run goes on sideways.</summary>
    public int IsCornerStairs(Vector3i blockPos, byte metadata)
    {
        var before = blockPos + GetForwardOffset(metadata);
        var cell = Map.GetBlockData(before);
        if (Map.GetBlock(cell.Id) is not StairsBlock || IsSameAxis(metadata, cell.Metadata))
            return 0;
        var beside = Map.GetBlockData(blockPos + GetBackwardOffset(cell.Metadata));
        if (Map.GetBlock(beside.Id) is StairsBlock && ((beside.Metadata ^ metadata) & CodeMask) == 0)
            return 0;
        return CheckNeighborBlock(blockPos, before);
    }

    public override bool IsAllowedMetadata(byte metadata) => metadata <= MaxAllowedMetadataValue;

    public override Vector3i GetAlphaCoords(CubeFace face, byte metadata) => face;

    public override Bounds[] GetCollisionBoundingBoxes(Vector3i position, byte metadata)
    {
        var inner = IsCornerStairs(position, metadata);
        var outer = IsQuarterStairs(position, metadata);
        var boxes = new Bounds[inner == 0 ? 2 : 3];
        for (var part = 0; part < boxes.Length; part++)
            boxes[part] = GetCollisionBoundingBox(metadata, position.X, position.Y, position.Z, part, outer, inner);
        return boxes;
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        GetCollisionBoundingBoxes(position, metadata);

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
        CardinalDirections.Bottom => UpsideDown,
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
        var slabSide = metadata.IsFlagEnabled(UpsideDown) ? CubeFace.Top : CubeFace.Bottom;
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

    /// <summary>The corner of the half cell on a side, or of the quarter that another run leaves of it.</summary>
    private static Vector3 HalfOnSide(Vector3i side, float level, int crossing)
    {
        var across = crossing > 0 ? 0.5f : 0;
        return side.X != 0
            ? new Vector3(side.X > 0 ? 0.5f : 0, level, crossing < 0 ? 0.5f : 0)
            : new Vector3(across, level, side.Z > 0 ? 0.5f : 0);
    }
}
