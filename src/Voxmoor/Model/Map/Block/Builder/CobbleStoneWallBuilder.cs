using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A post with low bars towards what the wall joins, or one straight bar without a post.</summary>
public class CobbleStoneWallBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ICobbleStoneWallBuilder
{
    private const byte BesidePost = 2;

    private static readonly Vector3[][] Post =
        [.. Box(4, 0, 4, 12, 16, 12)[..4], Quad(4, 16, 4, 12, 16, 4, 12, 16, 12, 4, 16, 12), Box(4, 0, 4, 12, 16, 12)[5]];

    /// <summary>To the east.</summary>
    private static readonly Vector3[][] Bar = Box(12, 0, 5, 16, 13, 11);
    private static readonly Vector3[][] StraightBar = Box(0, 0, 5, 16, 13, 11);

    private static readonly (Vector3i Direction, Matrix4x4 Turn)[] Sides =
        [.. new[] { Vector3i.Right, Vector3i.Back, Vector3i.Left, Vector3i.Forward }
            .Select((direction, i) => (direction, Turns.Yaw(90 * i)))];

    public override Vector3[][] Vertices => Post;

    public override bool Build(BuildingData data)
    {
        var wall = (CobbleStoneWallBlock)data.Block;
        var hasPost = wall.CheckBuildColumn(data.WorldPos);
        if (hasPost)
        {
            if (data.IsCovered)
                return data.FacesMask != 0;
            for (var i = 0; i < FacesCount; i++)
            {
                if (!data.IsVisible(i))
                    continue;
                BuildFace(data, (CubeFace)i, Post[i]);
                BuildFaceLight(data, (CubeFace)i);
            }
        }

        foreach (var (direction, turn) in Sides)
        {
            if (!wall.CheckNeighborBlock(data.WorldPos + direction))
                continue;
            BuildSide(data, direction, turn, hasPost);
            if (!hasPost)
                break;
        }

        return true;
    }

    private void BuildSide(in BuildingData data, Vector3i direction, in Matrix4x4 turn, bool hasPost)
    {
        for (var i = 0; i < FacesCount; i++)
        {
            var face = (CubeFace)i;
            // The ends only show beside gates, which are thinner.
            if ((face == CubeFace.Right && !IsGate(data.WorldPos + direction))
                || (face == CubeFace.Left && (hasPost || !IsGate(data.WorldPos - direction))))
            {
                continue;
            }

            if (!data.OnlyLight)
            {
                AddQuad(
                    data, (hasPost ? Bar : StraightBar)[i], turn, data.Block.GetFace(
                        face, CardinalDirections.None, (byte)(hasPost ? data.Metadata | BesidePost : data.Metadata)));
            }

            BuildFaceLight(data, face);
        }
    }

    private bool IsGate(Vector3i position) => Map.GetBlock(position).ItemGroup == ItemGroup.FenceGates;
}
