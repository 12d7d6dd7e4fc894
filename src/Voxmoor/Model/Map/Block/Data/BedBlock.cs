/*
 * Models a bed as two cells that share direction bits and differ in the head bit. GetMetadata
 * makes the pair of values, GetSecondBlockDirection leads from one half to the other, and
 * BreakBlock uses it to remove both. Faces are named as on the model: TransformFace turns them
 * into sides of the world, which GetVisibleFaces needs to find neighbours. RegisterTexture fills
 * the rects, indexed by half, before GetFace reads them.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Two cells. Bits 0 and 1 of both point from the foot to the head, bit 3 marks the head.</summary>
public class BedBlock : Block
{
    private const byte Head = BlocksDataValue.UpperHalf;
    /// <summary>
    /// Top and bottom are in the mask whatever lies above or below.
    /// </summary>
    private const byte FlatFaces = (1 << (int)CubeFace.Top) | (1 << (int)CubeFace.Bottom);

    /// <summary>The sides in the order in which the bed turns.</summary>
    private static readonly CubeFace[] Circle = [CubeFace.Front, CubeFace.Right, CubeFace.Back, CubeFace.Left];

    // Foot, head.
    private readonly Rect[] _left = new Rect[2];
    private readonly Rect[] _right = new Rect[2];
    private readonly Rect[] _up = new Rect[2];
    private Rect _back;
    private Rect _down;
    private Rect _front;

    public BedBlock(short id) : base(id, BlockMaterial.Cloth) => IsCube = false;

    public override bool IsInteractive => true;

    public static bool IsBlockHeadOfBed(byte metadata) => metadata.IsFlagEnabled(Head);

    /// <summary>From this half to the other one.</summary>
    public Vector3i GetSecondBlockDirection(byte metadata)
    {
        // The direction bits are equal in both halves, so the head has to look the opposite way to
        // find the foot.
        Vector3i toHead = GetDirection(metadata);
        return IsBlockHeadOfBed(metadata) ? -toHead : toHead;
    }

    /// <summary>
    /// Returns the clicked cell itself, be it head or foot.
    /// </summary>
    public override Vector3i? OnBlockActivated(Vector3i position, BlockData blockData) => position;

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos)
    {
        byte code = direction switch
        {
            CardinalDirections.West => 1,
            CardinalDirections.North => 2,
            CardinalDirections.East => 3,
            _ => 0,
        };
        // Foot first, then head. For north that is 2 and 10.
        return new BlockMetadata(code, (byte)(code | Head));
    }

    /// <summary>Takes the other half with it, but not a neighbour's bed.</summary>
    public override void BreakBlock(Vector3i position, bool sendEvent)
    {
        // Read before the removal, which would lose the direction to the other half.
        var metadata = Map.GetBlockData(position).Metadata;
        Map.RemoveBlockData(position, sendEvent, notifyNeighbour: sendEvent);
        var other = position + GetSecondBlockDirection(metadata);
        var otherCell = Map.GetBlockData(other);
        // Exclusive or leaves the bits that differ. Halves of one bed differ in the head bit
        // alone: 2 and 10 give 8. A neighbour with 9 gives 11 and stays.
        if (otherCell.Id == Id && (otherCell.Metadata ^ metadata) == Head)
            Map.RemoveBlockData(other, sendEvent, notifyNeighbour: sendEvent);
    }

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(GetPreviewFace(CubeFace.Top, metaData));

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        // Index into the pairs of rects: 0 foot, 1 head.
        var half = IsBlockHeadOfBed(metadata) ? 1 : 0;
        return face switch
        {
            CubeFace.Front => _front,
            CubeFace.Back => _back,
            CubeFace.Right => _right[half],
            CubeFace.Left => _left[half],
            CubeFace.Top => _up[half],
            _ => _down,
        };
    }

    /// <summary>The model points south.</summary>
    public override CubeFace TransformFace(CubeFace localFace, CardinalDirections dir)
    {
        if (localFace is CubeFace.Top or CubeFace.Bottom)
            return localFace;
        var turns = dir switch
        {
            CardinalDirections.East => 3,
            CardinalDirections.South => 0,
            CardinalDirections.West => 1,
            _ => 2,
        };
        // Steps along Circle and wraps round. For west, one step takes front to right and left, at
        // index 3, back to front.
        return Circle[(Array.IndexOf(Circle, localFace) + turns) % 4];
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // A fixed five quads of four corners, even when some sides are hidden.
        vertexCount = 20;
        var mask = (byte)(initResult | FlatFaces);
        var direction = GetDirection(blockData.Metadata);
        for (var face = CubeFace.Front; face <= CubeFace.Left; face++)
        {
            // The neighbour is looked up on the turned side, but the bit set below is that of the
            // model's face. The loop relies on the four upright sides being the values from Front
            // to Left.
            var neighbour = Map.GetBlock(worldPos + (Vector3i)TransformFace(face, direction));
            // A bed next to it hides the side, which covers the seam between the two halves. A
            // stub doesn't make a side visible either.
            if (!neighbour.IsStub && !HidesFaces(neighbour) && neighbour.Id != Id)
                mask |= (byte)(1 << (int)face);
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateBedBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _front = materialResources.GetBlockTextureRect("bed_front");
        _back = materialResources.GetBlockTextureRect("bed_back");
        _down = materialResources.GetBlockTextureRect("wood_spruce");
        for (var half = 0; half < 2; half++)
        {
            var side = materialResources.GetBlockTextureRect("bed_side_" + half);
            _left[half] = side;
            // The same tile mirrored: it starts at the right edge and runs back. X 0.5 and width
            // 0.25 become X 0.75 and width -0.25.
            _right[half] = new Rect(side.X + side.Width, side.Y, -side.Width, side.Height);
            _up[half] = materialResources.GetBlockTextureRect("bed_top_" + half);
        }
    }
}
