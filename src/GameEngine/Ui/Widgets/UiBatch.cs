/*
 * Gathers the vertices of several widgets into shared arrays and hands them to one mesh. Begin
 * empties the batch, Append gives each widget its range, and Finish uploads. Between uploads,
 * Rewrite can refresh a single widget in place through the BatchStart and BatchCount that Append
 * stored on it. The _changed flag lets Finish return at once when nothing was written.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;

namespace GameEngine.Ui.Widgets;

/// <summary>A run of widgets with the same texture and material: one mesh, one draw call.</summary>
internal sealed class UiBatch
{
    /// <summary>
    /// Shared by all batches, since the index pattern depends only on the number of quads.
    /// </summary>
    private static int[] _quadIndices = [];
    private Vector3[] _positions = [];
    private Vector2[] _uvs = [];
    private Color32[] _colors = [];
    private bool _changed;

    public Texture? Texture { get; private set; }

    public Material? Material { get; private set; }

    public int VertexCount { get; private set; }

    public Mesh Mesh { get; } = new() { Name = "Interface" };

    public PropertyBlock Properties { get; } = new();

    public void Begin(Texture? texture, Material? material)
    {
        Texture = texture;
        Material = material;
        // Only the count is reset; the arrays keep their size for the next filling.
        VertexCount = 0;
        _changed = true;
    }

    public void Append(Widget widget)
    {
        var count = widget.Geometry.VertexCount;
        if (_positions.Length < VertexCount + count)
        {
            // At least doubles: with 40 places full, 4 more vertices give 80.
            var size = Math.Max(VertexCount + count, _positions.Length * 2);
            Array.Resize(ref _positions, size);
            Array.Resize(ref _uvs, size);
            Array.Resize(ref _colors, size);
        }

        // Rewrite reads the range from the widget, so it must be set first.
        widget.Batch = this;
        widget.BatchStart = VertexCount;
        widget.BatchCount = count;
        VertexCount += count;
        Rewrite(widget);
    }

    /// <summary>Replaces the vertices of a widget that still has as many as before.</summary>
    public void Rewrite(Widget widget)
    {
        var geometry = widget.Geometry;
        // Copies BatchCount vertices, not the geometry's current count; a widget whose count
        // differs needs a new Append, or its neighbours' ranges would no longer fit.
        Array.Copy(geometry.Placed, 0, _positions, widget.BatchStart, widget.BatchCount);
        Array.Copy(geometry.Uvs, 0, _uvs, widget.BatchStart, widget.BatchCount);
        Array.Copy(geometry.PlacedColors, 0, _colors, widget.BatchStart, widget.BatchCount);
        _changed = true;
    }

    /// <summary>Gives the mesh what changed.</summary>
    public void Finish()
    {
        if (!_changed)
            return;
        _changed = false;
        Mesh.SetVertices(_positions.AsSpan(0, VertexCount));
        Mesh.SetUVs(0, _uvs.AsSpan(0, VertexCount));
        Mesh.SetColors(_colors.AsSpan(0, VertexCount));
        var indices = VertexCount / 4 * 6;
        // Equal length means equal indices, so moved or recoloured quads skip this upload. 8
        // vertices need 12 indices.
        if (Mesh.GetTriangles().Length != indices)
            Mesh.SetTriangles(QuadIndices(indices));
    }

    private static ReadOnlySpan<int> QuadIndices(int count)
    {
        if (_quadIndices.Length < count)
        {
            var all = new int[Math.Max(count, Math.Max(_quadIndices.Length * 2, 600))];
            for (int i = 0, vertex = 0; i + 5 < all.Length; i += 6, vertex += 4)
            {
                // Two triangles per quad share the diagonal from first to third corner; the second
                // quad gets 4, 5, 6 and 4, 6, 7.
                all[i] = vertex;
                all[i + 1] = vertex + 1;
                all[i + 2] = vertex + 2;
                all[i + 3] = vertex;
                all[i + 4] = vertex + 2;
                all[i + 5] = vertex + 3;
            }

            _quadIndices = all;
        }

        return _quadIndices.AsSpan(0, count);
    }
}
