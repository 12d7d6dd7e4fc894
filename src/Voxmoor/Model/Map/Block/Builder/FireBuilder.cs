/*
 * Builds fire from sheets chosen by the visibility mask. A visible bottom gives the full fire of
 * eight sheets; otherwise hanging flames and single side sheets follow their own bits. Each sheet
 * gets full light in BuildFlame, and at the end the texture coordinates added by this call are
 * clamped together.
 */
using System.Runtime.InteropServices;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Tall sheets of flames that shine by themselves.</summary>
public class FireBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IFireBuilder
{
    /// <summary>
    /// Keeps the sheets 0.016 sixteenths, or 0.001 of a cell, inside the borders.
    /// </summary>
    private const float A = 0.016f;
    private const float B = 15.984f;
    private const float MaxV = 0.99f;

    /// <summary>Four along the sides, then four that lean against them.</summary>
    private static readonly Vector3[][] Flames =
    [
        Quad(A, 0, B, A, 24, B, B, 24, B, B, 0, B),
        Quad(B, 0, A, B, 24, A, A, 24, A, A, 0, A),
        Quad(B, 0, B, B, 24, B, B, 24, A, B, 0, A),
        Quad(A, 0, A, A, 24, A, A, 24, B, A, 0, B),
        Quad(A, 0, 1.6f, A, 24, B, B, 24, B, B, 0, 1.6f),
        Quad(B, 0, 14.4f, B, 24, A, A, 24, A, A, 0, 14.4f),
        Quad(14.4f, 0, B, A, 24, B, A, 24, A, 14.4f, 0, A),
        Quad(1.6f, 0, A, B, 24, A, B, 24, B, 1.6f, 0, B),
    ];

    /// <summary>Hanging from a ceiling.</summary>
    private static readonly Vector3[][] HangingFlames =
    [
        Quad(B, 16, A, B, 8, B, A, 8, B, A, 16, A),
        Quad(B, 16, B, B, 8, A, A, 8, A, A, 16, B),
    ];

    public override Vector3[][] Vertices => Flames;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        // The mesh may already hold coordinates of other blocks, so the start is noted and only
        // later entries are clamped.
        var firstUv = data.Mesh.Uv.Count;
        if (data.IsVisible((int)CubeFace.Bottom))
        {
            // The leaning sheets 4 to 7 take the faces 0 to 3 again. The other mask bits don't
            // matter in this branch.
            for (var i = 0; i < Flames.Length; i++)
                BuildFlame(data, (CubeFace)(i % 4), Flames[i]);
        }
        else
        {
            if (data.IsVisible((int)CubeFace.Top))
            {
                foreach (var flame in HangingFlames)
                    BuildFlame(data, CubeFace.Top, flame);
            }

            for (var i = 0; i < 4; i++)
            {
                if (data.IsVisible(i))
                    BuildFlame(data, (CubeFace)i, Flames[i]);
            }
        }

        // The span must be taken after the last flame is added, because a growing list can move to
        // a new array and leave the span on the old one.
        ClampUVs(CollectionsMarshal.AsSpan(data.Mesh.Uv)[firstUv..]);
        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata) => MeshData.Empty;

    /// <summary>The picture repeats; without this its lowest row would show over the flames.</summary>
    private static void ClampUVs(Span<Vector2> uvs)
    {
        // Iterating by ref changes the list's entries in place: 1 becomes 0.99, and a negative
        // value becomes 0.
        foreach (ref var uv in uvs)
            uv.Y = Math.Clamp(uv.Y, 0, MaxV);
    }

    private void BuildFlame(in BuildingData data, CubeFace face, Vector3[] vertices)
    {
        BuildFace(data, face, vertices);
        AddFullLight(data);
    }
}
