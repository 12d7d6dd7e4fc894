using System.Runtime.InteropServices;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The one layout of quads: which corner gets which part of the picture, and where the two triangles meet.</summary>
public static class BuildUtils
{
    public static void AddFaceIndices(int start, List<int> indices)
    {
        var added = Extend(indices, 6);
        added[5] = start;
        added[0] = start + 2;
        added[1] = start + 1;
        added[2] = start;
        added[3] = start + 3;
        added[4] = start + 2;
    }

    public static void AddFaceUV(Rect texCoord, List<Vector2> uv)
    {
        var added = Extend(uv, 4);
        added[3] = new Vector2(texCoord.XMin, texCoord.YMin);
        added[0] = new Vector2(texCoord.XMax, texCoord.YMin);
        added[1] = new Vector2(texCoord.XMax, texCoord.YMax);
        added[2] = new Vector2(texCoord.XMin, texCoord.YMax);
    }

    public static void AddVertices(List<Vector3> list, ReadOnlySpan<Vector3> vertices, Vector3 offset = default)
    {
        var added = Extend(list, vertices.Length);
        for (var i = 0; i < vertices.Length; i++)
            added[i] = vertices[i] + offset;
    }

    public static void AddIndices(List<int> list, ReadOnlySpan<int> indices, int offset)
    {
        var added = Extend(list, indices.Length);
        for (var i = 0; i < indices.Length; i++)
            added[i] = indices[i] + offset;
    }

    /// <summary>New places at the end of a list, to be filled at once.</summary>
    public static Span<T> Extend<T>(List<T> list, int count)
    {
        var start = list.Count;
        CollectionsMarshal.SetCount(list, start + count);
        return CollectionsMarshal.AsSpan(list)[start..];
    }
}
