/*
 * Places the crossed sheets of a torch by overriding how the base adds their vertices. The
 * metadata picks a ready matrix that tilts the sheets by 30° and shifts them towards the wall, and
 * each new vertex is then moved to the block's position.
 */
using System.Runtime.InteropServices;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Torches lean away from the wall that carries them.</summary>
public class TorchBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : CrossBuilder(materialResources, meshDataFactory), ITorchBuilder
{
    /// <summary>By metadata; others stand upright.</summary>
    private static readonly Matrix4x4[] Leaning =
    [
        Matrix4x4.Identity, Lean(0, -30, -0.45f, 0.4f, 0), Lean(0, 30, 0.6f, -0.1f, 0), Lean(30, 0, 0, 0.4f, -0.45f),
        Lean(-30, 0, 0, -0.1f, 0.6f),
    ];

    protected override void AddVertices(in BuildingData data, IMeshData mesh, Vector3[] vertices)
    {
        // The mesh may already hold other blocks' vertices, so only those from this index on are
        // moved.
        var first = mesh.Vertices.Count;
        BuildUtils.AddVertices(mesh.Vertices, vertices);
        var placement = data.Metadata < Leaning.Length ? Leaning[data.Metadata] : Matrix4x4.Identity;
        // The span is taken after the vertices are added, since a growing list may swap its array,
        // and it writes to the list in place.
        foreach (ref var vertex in CollectionsMarshal.AsSpan(mesh.Vertices)[first..])
            vertex = Vector3.Transform(vertex, placement) + data.LocalPos;
    }

    /// <summary>
    /// Tilts first and shifts second; the other way round, the shift would be tilted too.
    /// </summary>
    private static Matrix4x4 Lean(float aboutX, float aboutZ, float x, float y, float z) =>
        Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(aboutX, 0, aboutZ)) * Turns.Shift(x, y, z);
}
