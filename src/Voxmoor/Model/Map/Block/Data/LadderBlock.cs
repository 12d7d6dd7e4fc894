/*
 * Places, draws and drops a ladder, a thin plate against a wall. CanBePlaced checks the wall,
 * GetMetadata stores on which side it stands, and GetDirection reads that back for GetOffset,
 * which moves the plate to it. When a block beside the ladder changes, OnNeighborBlockChange
 * checks whether it still holds.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Hangs on the side of a whole block. Metadata: that block is north 2, south 3, east 4 or west 5.</summary>
public class LadderBlock : AsymmetricBlock
{
    private const byte BackBit = 1 << (int)CubeFace.Back;
    private const byte ReportedFaces = 206;

    private Rect _sideTexture;

    public LadderBlock(short id) : base(id, BlockMaterial.Circuits) => MakeOpenShape();

    public override Vector3 DefaultSize => new(0.998f, 1, 0.125f);

    public override bool IsPlacedRelativePlayer => false;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // The base class sets the result first. The wall rules below can then only turn a success
        // into a failure.
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // The clicked block is the wall itself, not the cell that the ladder will fill.
        var wall = Map.GetBlock(hitPosition);
        if (!wall.IsCube || wall.Id == BlockFactory.FarmlandId || !side.IsHorizontal())
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    public override CardinalDirections GetDirection(int metadata) => metadata switch
    {
        3 => CardinalDirections.South,
        4 => CardinalDirections.East,
        5 => CardinalDirections.West,
        _ => CardinalDirections.North,
    };

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top or CubeFace.Bottom => default,
        CubeFace.Right or CubeFace.Left => _sideTexture,
        _ => _texture,
    };

    /// <summary>By the clicked side, so that it names the opposite one.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.North => 3,
        CardinalDirections.South => 2,
        CardinalDirections.East => 5,
        CardinalDirections.West => 4,
        _ => 0,
    });

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _texture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, (byte)(initResult | BackBit));
        // The extra 8 are added whatever the mask says, and clearing bits on the next line doesn't
        // lower the count.
        vertexCount += 8;
        return (byte)(mask & ReportedFaces);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The position is that of the changed block, and the direction leads from it to the
        // ladder. Changes above and below don't matter, as the wall stands beside it.
        if (direction.Y == 0)
            DropIfLoose(position + direction);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        // The strip is as wide as the plate is thick, 0.125.
        _sideTexture = Cut(_texture, 0.125f, 1);
    }

    /// <summary>
    /// For north the plate spans 0.001 to 0.999 in x and 0.875 to 1 in z, flat against the wall.
    /// Turning swings it to another side of its origin, so the other directions start from other
    /// corners.
    /// </summary>
    public override Vector3 GetOffset(byte metaData, Vector3i position) => GetDirection(metaData) switch
    {
        CardinalDirections.South => new Vector3(0.999f, 0, 0.125f),
        CardinalDirections.East => new Vector3(0.875f, 0, 0.999f),
        CardinalDirections.West => new Vector3(0.125f, 0, 0.001f),
        _ => new Vector3(0.001f, 0, 0.875f),
    };
}
