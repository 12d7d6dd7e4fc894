/*
 * Builds a board and the post under it, both turned by the angle that the sign block reads from
 * the metadata. The board's faces are tested for visibility, the post's four sides are not. Both
 * go through the private BuildFace, which adds the quad, unless only light is wanted, and then the
 * light.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A board on a post. Its text isn't part of the mesh.</summary>
public class StandingSignBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IStandingSignBuilder
{
    private const float BoardBottom = 0.583f * 16;
    /// <summary>
    /// In sixteenths of a cell: the board runs from 9.328 to 17.328, so it sticks out of the top of
    /// the cell.
    /// </summary>
    private const float BoardTop = 1.083f * 16;
    private const float HalfThickness = 0.0416f * 16;

    private static readonly Vector3[][] Board = Box(0, BoardBottom, 8 - HalfThickness, 16, BoardTop, 8 + HalfThickness);

    /// <summary>
    /// The first four faces are the sides; the range drops the top, hidden by the board, and the
    /// bottom, which lies on the floor.
    /// </summary>
    private static readonly Vector3[][] Post =
        Box(8 - HalfThickness, 0, 8 - HalfThickness, 8 + HalfThickness, BoardBottom, 8 + HalfThickness)[..4];

    public override Vector3[][] Vertices => Board;

    public override bool Build(BuildingData data)
    {
        // A covered sign still reports its mask, while a block that is no sign gives false.
        if (data.IsCovered || data.Block is not ISignBlock sign)
            return data.FacesMask != 0 && data.Block is ISignBlock;
        var turn = Turns.Yaw(sign.GetRotationAngle(data.Metadata));
        for (var i = 0; i < FacesCount; i++)
        {
            if (data.IsVisible(i))
                BuildFace(data, (CubeFace)i, Board[i], turn, CardinalDirections.North);
        }

        for (var i = 0; i < Post.Length; i++)
            BuildFace(data, (CubeFace)i, Post[i], turn, CardinalDirections.Bottom);
        return true;
    }

    /// <summary>
    /// The picture argument tells the parts apart: North for the board, Bottom for the post.
    /// </summary>
    private void BuildFace(
        in BuildingData data, CubeFace face, Vector3[] corners, in Matrix4x4 turn, CardinalDirections picture)
    {
        if (!data.OnlyLight)
            AddQuad(data, corners, turn, data.Block.GetFace(face, picture, 0));
        BuildFaceLight(data, face);
    }
}
