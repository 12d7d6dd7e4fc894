/*
 * Builds the hook from three tables of quads: the ring, the stick and the plate. The metadata
 * gives the wall direction and two angles, from which Build makes a chain of matrices: the plate
 * is mounted on the wall, the stick turns on the plate, and the ring turns on the end of the
 * stick. BuildFace adds each quad with its part's matrix, and then the light. With OnlyLight the
 * same faces are lit but no quads are added.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A plate on a wall, a stick and a ring, which swing up when a thread pulls at them.</summary>
public class TripwireHookBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ITripwireHookBuilder
{
    /// <summary>
    /// In cells, while the tables are in sixteenths: 10/16 in Z is the free end of the stick, where
    /// the ring begins.
    /// </summary>
    private static readonly Vector3 RingPivot = new(0, 0.375f, 0.625f);
    /// <summary>
    /// 14/16 in Z is where the stick meets the plate. X doesn't matter, as a pitch turns about that
    /// axis.
    /// </summary>
    private static readonly Vector3 StickPivot = new(0, 0.375f, 0.875f);

    private static readonly Vector3[][] Base = Box(6, 1, 14, 10, 9, 16);

    private static readonly Vector3[][] Stick =
    [
        Quad(7.2f, 5.2f, 14, 7.2f, 6.8f, 14, 8.8f, 6.8f, 14, 8.8f, 5.2f, 14),
        Quad(8.8f, 5.2f, 10, 8.8f, 6.8f, 10, 7.2f, 6.8f, 10, 7.2f, 5.2f, 10),
        Quad(8.8f, 5.2f, 10, 8.8f, 5.2f, 14, 8.8f, 6.8f, 14, 8.8f, 6.8f, 10),
        Quad(7.2f, 6.8f, 10, 7.2f, 6.8f, 14, 7.2f, 5.2f, 14, 7.2f, 5.2f, 10),
        Quad(7.2f, 6.8f, 14, 7.2f, 6.8f, 10, 8.8f, 6.8f, 10, 8.8f, 6.8f, 14),
        Quad(8.8f, 5.2f, 14, 8.8f, 5.2f, 10, 7.2f, 5.2f, 10, 7.2f, 5.2f, 14),
    ];

    /// <summary>Six faces outside, then four around the hole.</summary>
    private static readonly Vector3[][] Ring =
    [
        Quad(6, 5.6f, 10, 6, 6.4f, 10, 10, 6.4f, 10, 10, 5.6f, 10),
        Quad(10, 5.6f, 6, 10, 6.4f, 6, 6, 6.4f, 6, 6, 5.6f, 6),
        Quad(10, 5.6f, 10, 10, 6.4f, 10, 10, 6.4f, 6, 10, 5.6f, 6),
        Quad(6, 5.6f, 6, 6, 6.4f, 6, 6, 6.4f, 10, 6, 5.6f, 10),
        Quad(6, 6.4f, 10, 6, 6.4f, 6, 10, 6.4f, 6, 10, 6.4f, 10),
        Quad(10, 5.6f, 10, 10, 5.6f, 6, 6, 5.6f, 6, 6, 5.6f, 10),
        Quad(8.672f, 5.6f, 8.672f, 8.672f, 6.4f, 8.672f, 7.328f, 6.4f, 8.672f, 7.328f, 5.6f, 8.672f),
        Quad(7.328f, 5.6f, 7.328f, 7.328f, 6.4f, 7.328f, 8.672f, 6.4f, 7.328f, 8.672f, 5.6f, 7.328f),
        Quad(8.672f, 5.6f, 7.328f, 8.672f, 6.4f, 7.328f, 8.672f, 6.4f, 8.672f, 8.672f, 5.6f, 8.672f),
        Quad(7.328f, 5.6f, 8.672f, 7.328f, 6.4f, 8.672f, 7.328f, 6.4f, 7.328f, 7.328f, 5.6f, 7.328f),
    ];

    public override Vector3[][] Vertices => Base;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (TripwireHookBlock)data.Block;
        var direction = block.GetDirection(data.Metadata);
        // Turned about the middle of the cell, so that the plate stays against a wall in each
        // direction.
        var mount = Turns.About(block.DirectionToRotation(direction, data.Metadata), Turns.Middle);
        // Angles in degrees. A hook without a thread takes the last case even when it is powered.
        var (ringAngle, stickAngle) = (data.Metadata & (HookAttached | HookPowered)) switch
        {
            HookAttached => (-25, 0),
            HookAttached | HookPowered => (25, -25),
            _ => (-90, 45),
        };
        // The stick pitches in the unturned layout first and is then carried to its wall.
        var stick = Turns.Pitch(stickAngle, StickPivot) * mount;
        // Building on the stick's matrix makes the ring follow it, so the angles add up: attached
        // and powered gives 25 − 25 = 0, a level ring; attached alone gives −25, and a loose hook
        // −90 + 45 = −45.
        var ring = Turns.Pitch(ringAngle, RingPivot) * stick;
        // The ring has ten faces, so the number wraps: 6 to 9, around the hole, count as faces 0
        // to 3. They have no bits of their own in the mask, and the ring is drawn without a
        // visibility test.
        for (var i = 0; i < Ring.Length; i++)
        {
            // The faces around the hole ask for another picture than the outer ones.
            BuildFace(
                data, (CubeFace)(i % FacesCount), Ring[i], ring, direction,
                i < FacesCount ? CardinalDirections.Bottom : CardinalDirections.None);
        }

        for (var i = 0; i < FacesCount; i++)
        {
            if (data.IsVisible(i))
                BuildFace(data, (CubeFace)i, Stick[i], stick, direction, CardinalDirections.Top);
        }

        for (var i = 0; i < FacesCount; i++)
        {
            if (data.IsVisible(i))
                BuildFace(data, (CubeFace)i, Base[i], mount, direction, CardinalDirections.North);
        }

        return true;
    }

    /// <summary>
    /// Shared by the three parts, which differ in matrix and picture.
    /// </summary>
    private void BuildFace(
        in BuildingData data, CubeFace face, Vector3[] corners, in Matrix4x4 placement, CardinalDirections direction,
        CardinalDirections picture)
    {
        if (!data.OnlyLight)
            AddQuad(data, corners, placement, data.Block.GetFace(face, picture, 0));
        // The light goes by the face as turned to the wall; the small pitch of stick and ring is
        // not counted.
        BuildFaceSoftLight(data, data.Block.TransformFace(face, direction));
    }
}
