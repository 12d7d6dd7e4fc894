/*
 * Builds a post and then, for each side that the fence block reports as joined, an upper and a
 * lower bar. The bars are modelled once, towards the east, and put in place by the matrices in
 * Sides, which are computed a single time and shared by all fences.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A post, and two bars towards everything that the fence joins.</summary>
public class FenceBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IFenceBuilder
{
    /// <summary>
    /// Six sixteenths: the upper bar spans heights 12 to 15, the lower one 6 to 9.
    /// </summary>
    private const float DistanceOfBars = 0.375f;

    /// <summary>
    /// Keeps the order of CubeFace, with sides at 0 to 3, top at 4 and bottom at 5, since Build
    /// uses one index for mask, corners and light.
    /// </summary>
    private static readonly Vector3[][] Post =
        [.. Box(6, 0, 6, 10, 16, 10)[..4], Quad(6, 16, 6, 10, 16, 6, 10, 16, 10, 6, 16, 10), Box(6, 0, 6, 10, 16, 10)[5]];

    /// <summary>The upper bar to the east, without ends.</summary>
    private static readonly Vector3[][] Bar =
    [
        Quad(10, 12, 7, 16, 12, 7, 16, 15, 7, 10, 15, 7),
        Quad(10, 15, 9, 16, 15, 9, 16, 12, 9, 10, 12, 9),
        Quad(10, 15, 7, 16, 15, 7, 16, 15, 9, 10, 15, 9),
        Quad(10, 12, 9, 16, 12, 9, 16, 12, 7, 10, 12, 7),
    ];

    /// <summary>East, south, west, north; the upper and the lower bar of each.</summary>
    private static readonly (Vector3i Direction, Matrix4x4[] Bars)[] Sides =
        [.. new[] { Vector3i.Right, Vector3i.Back, Vector3i.Left, Vector3i.Forward }.Select((direction, i) =>
            (direction, new[] { Turns.Yaw(90 * i), Turns.Shift(0, -DistanceOfBars, 0) * Turns.Yaw(90 * i) }))];

    public override Vector3[][] Vertices => Post;

    public override bool Build(BuildingData data)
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

        // Bars don't consult the mask; neighbours alone decide. A fence joined on four sides adds
        // 4 x 2 x 4 = 32 quads to those of its post.
        BuildSides(data);
        return true;
    }

    private void BuildSides(in BuildingData data)
    {
        var fence = (FenceBlock)data.Block;
        foreach (var (direction, bars) in Sides)
        {
            if (!fence.CheckNeighborBlock(data.WorldPos, direction))
                continue;
            foreach (var placement in bars)
            {
                for (var i = 0; i < Bar.Length; i++)
                {
                    AddQuad(data, Bar[i], placement, fence.SideFenceTexture);
                    BuildFaceLight(data, (CubeFace)i);
                }
            }
        }
    }
}
