/*
 * Builds a trapdoor from a single board, drawn as if closed at the ceiling and laid out around the
 * middle of the cell. GetPlacement turns it by direction and by whether it is open, and GetOffset
 * then moves it to the floor or the right side. Build applies that matrix to each visible face and
 * lights it as the face that it becomes once turned.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A board that lies at the floor or the ceiling of its cell, and stands against a side when it is open.</summary>
public class TrapDoorBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ITrapDoorBuilder
{
    private const byte DirectionMask = 3;

    /// <summary>From the ceiling to the floor.</summary>
    private const float Way = 0.8125f;

    /// <summary>About the middle of the cell.</summary>
    private static readonly Vector3[][] Board =
    [
        Quad(8, 8, 8, 8, 5, 8, -8, 5, 8, -8, 8, 8),
        Quad(-8, 8, -8, -8, 5, -8, 8, 5, -8, 8, 8, -8),
        Quad(8, 8, -8, 8, 5, -8, 8, 5, 8, 8, 8, 8),
        Quad(-8, 8, 8, -8, 5, 8, -8, 5, -8, -8, 8, -8),
        Quad(-8, 8, -8, 8, 8, -8, 8, 8, 8, -8, 8, 8),
        Quad(8, 5, -8, -8, 5, -8, -8, 5, 8, 8, 5, 8),
    ];

    public override Vector3[][] Vertices => Board;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (TrapDoorBlock)data.Block;
        var placement = GetPlacement(data.Metadata);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
                AddQuad(data, Board[i], placement, block.GetFace((CubeFace)i, CardinalDirections.None, data.Metadata));
            // The light is looked up for the side to which the placed face looks, not for its
            // number in Board.
            BuildFaceLight(data, block.GetTransformFace((CubeFace)i, data.BlockData));
        }

        return true;
    }

    /// <summary>
    /// Board is laid out around the middle of the cell and not from its corner, so the simple mesh
    /// needs a shift of its own.
    /// </summary>
    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var mesh = base.BuildSimple(block, metadata);
        mesh.Translate(new Vector3(0.5f, -0.5f, 0.5f));
        return mesh;
    }

    /// <summary>
    /// Applied after the turn. Closed at the floor, the board drops by 13/16, the cell less its
    /// thickness of 3/16, so heights of 5 to 8 become −8 to −5. Closed at the ceiling or opened
    /// from the floor, it needs no shift. Opened from the ceiling, it has turned to the opposite
    /// side and is brought across the cell.
    /// </summary>
    private static Vector3 GetOffset(byte metadata) => (metadata & (Open | TrapDoorTop)) switch
    {
        0 => new Vector3(0, -Way, 0),
        Open | TrapDoorTop => (metadata & DirectionMask) switch
        {
            0 => new Vector3(Way, 0, 0),
            1 => new Vector3(0, 0, -Way),
            2 => new Vector3(-Way, 0, 0),
            _ => new Vector3(0, 0, Way),
        },
        _ => Vector3.Zero,
    };

    private static Matrix4x4 GetPlacement(byte metadata)
    {
        // A closed board stays flat; an open one tilts by 90° or −90°, depending on the half from
        // which it opens.
        var tilt = !metadata.IsFlagEnabled(Open) ? 0 : metadata.IsFlagEnabled(TrapDoorTop) ? 90 : -90;
        // The low two bits give quarter turns: direction 2 gives 2 * 90 + 270 = 450, the same as
        // 90°.
        var rotation = Rotations.FromEuler(tilt, (metadata & DirectionMask) * 90 + 270, 0);
        // The turn has to come first, while the middle of the cell is the origin; HalfVector then
        // moves the board into cell coordinates.
        return Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(GetOffset(metadata) + HalfVector);
    }
}
