/*
 * Builds the thread from a table that uses the six face numbers for its own pieces. TripwireBlock
 * reports in one byte what the wire joins; Build hands it to BuildFace for each visible face. The
 * top face stands for the arms and may be drawn up to four times, once per joined direction, while
 * each other face gives one quad. Light is added right after each quad.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A thread above the floor, with an arm towards everything it joins and a strip up to taut hooks.</summary>
public class TripwireBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ITripwireBuilder
{
    private const float A = 0.475f * 16;
    /// <summary>
    /// The thread runs from 7.6 to 8.4 sixteenths, so it is 0.8 wide and centred.
    /// </summary>
    private const float B = 0.525f * 16;
    private const float HookY = 0.2693f * 16;
    /// <summary>
    /// How far a strip reaches past the edge of the cell, into the one that holds the hook.
    /// </summary>
    private const float Reach = 0.398f * 16;

    private static readonly Vector3 TrippedOffset = new(0, -0.05f, 0);

    /// <summary>Four strips up to hooks, the arm to the north, and its lower side.</summary>
    private static readonly Vector3[][] Threads =
    [
        Quad(A, 1, 16, B, 1, 16, B, HookY, 16 + Reach, A, HookY, 16 + Reach),
        Quad(B, 1, 0, A, 1, 0, A, HookY, -Reach, B, HookY, -Reach),
        Quad(16, 1, B, 16, 1, A, 16 + Reach, HookY, A, 16 + Reach, HookY, B),
        Quad(0, 1, A, 0, 1, B, -Reach, HookY, B, -Reach, HookY, A),
        Quad(B, 1, 16, A, 1, 16, A, 1, 8, B, 1, 8),
        Quad(B, 1, 8, A, 1, 8, A, 1, 16, B, 1, 16),
    ];

    /// <summary>By horizontal direction.</summary>
    private static readonly Matrix4x4[] Arms = [.. Enumerable.Range(0, 4)
        .Select(direction => Turns.Yaw(((CardinalDirections)direction).GetRotationByCardinalDirection()))];

    public override Vector3[][] Vertices => Threads;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        // Read once from the neighbours, then shared by all faces.
        var connected = ((TripwireBlock)data.Block).CheckConnectingToBlocks(data.WorldPos);
        for (var i = 0; i < FacesCount; i++)
        {
            if (data.IsVisible(i))
                BuildFace(data, (CubeFace)i, connected);
        }

        return true;
    }

    /// <summary>
    /// A wire that joins nothing still gets its north and south arms, so it shows as a straight
    /// thread and doesn't vanish. Otherwise each arm needs its own bit: 80, which is 16 + 64, gives
    /// north and east.
    /// </summary>
    private static bool CheckBuildFaceByDirection(CardinalDirections direction, byte connected) => direction switch
    {
        CardinalDirections.North => connected == 0 || connected.IsFlagEnabled(16),
        CardinalDirections.South => connected == 0 || connected.IsFlagEnabled(32),
        CardinalDirections.East => connected.IsFlagEnabled(64),
        CardinalDirections.West => connected.IsFlagEnabled(128),
        _ => false,
    };

    private void BuildFace(in BuildingData data, CubeFace face, byte connected)
    {
        var picture = data.Block.GetFace(face, CardinalDirections.North, connected);
        if (face != CubeFace.Top)
        {
            // A trodden thread sinks by 0.05 of a cell, less than the 1/16 at which it lies, so it
            // stays above the floor.
            var offset = data.Metadata.IsFlagEnabled(BlocksDataValue.Trodden) ? TrippedOffset : Vector3.Zero;
            AddQuad(data, Threads[(int)face], data.LocalPos + offset, picture);
            BuildFaceSoftLight(data, face);
            return;
        }

        // Runs through the horizontal directions in order, whose numbers also index Arms.
        for (var direction = CardinalDirections.North; direction <= CardinalDirections.West; direction++)
        {
            if (!CheckBuildFaceByDirection(direction, connected))
                continue;
            // The table holds only the north arm, which is half a cell long; the matrix turns it
            // to the others.
            AddQuad(data, Threads[(int)face], Arms[(int)direction], picture);
            BuildFaceSoftLight(data, face);
        }
    }
}
