/*
 * Turns the visible texels of a texture, or of a part of it, into a mesh: a flat sheet, or a slab
 * with two faces and side walls. Each call makes a Mask of the texels and a Sheet that fills a
 * mesh from the factory. The order of calls matters: Build lays the lower face and counts its
 * vertices, Reflect copies them above, and BuildOutline joins both using that count. Positions are
 * in texels from the rectangle's corner, with the texture's height along Z and the thickness along
 * Y.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Environment;

public class TextureMeshCreator(IMeshDataFactory meshDataFactory) : ITextureMeshCreator
{
    private const float AlphaThreshold = 0.01f;
    private const int RoughVertexCount = 1000;

    /// <summary>How far inside their texels the edges take their colour, in texels.</summary>
    private const float UvOffset = 0.2f;

    /// <summary>
    /// Two triangles that share the diagonal between corners 0 and 2. Swapping these two corners
    /// turns the quad to face the other way, which AddWall relies on.
    /// </summary>
    private static readonly int[] QuadIndices = [2, 1, 0, 3, 2, 0];

    private readonly ChunkletMaterial _defaultChunkletMaterial = new(ChunkletMaterialType.None, new Material("Unlit/Texture"));

    public IMeshData TextureToMeshData(Texture2D texture, IChunkletMaterial? chunkletMaterial) =>
        TextureToMeshData(texture, Rect.Unit, chunkletMaterial);

    public IMeshData TextureToMeshData(Texture2D texture, Rect rect, IChunkletMaterial? chunkletMaterial)
    {
        var sheet = new Sheet(
            meshDataFactory.Create(RoughVertexCount), chunkletMaterial ?? _defaultChunkletMaterial, new Mask(texture, rect), rect);
        sheet.Build();
        return sheet.MeshData;
    }

    public IMeshData TextureToMeshData(
        Texture2D texture, float thickness, bool outlineReuseVerts, IChunkletMaterial? chunkletMaterial) =>
        TextureToMeshData(texture, Rect.Unit, thickness, outlineReuseVerts, chunkletMaterial);

    public IMeshData TextureToMeshData(
        Texture2D texture, Rect rect, float thickness, bool outlineReuseVerts, IChunkletMaterial? chunkletMaterial)
    {
        var mask = new Mask(texture, rect);
        var sheet = new Sheet(
            meshDataFactory.Create(RoughVertexCount), chunkletMaterial ?? _defaultChunkletMaterial, mask, rect);
        sheet.Build();
        sheet.Reflect(thickness);
        // Dividing by the longer side keeps the shift within a fifth of a texel on both axes: at
        // 64 by 32 it is 0.003125, which is 0.2 texel across and 0.1 up.
        sheet.BuildOutline(thickness, outlineReuseVerts, UvOffset / Math.Max(texture.Width, texture.Height));
        return sheet.MeshData;
    }

    /// <summary>Which texels aren't clear, bottom row first.</summary>
    private sealed class Mask
    {
        private readonly bool[] _texels;

        public Mask(Texture2D texture, Rect rect)
        {
            // The small addition keeps rounding errors from costing a texel: a product of 15.9999
            // still gives 16.
            Width = (int)MathF.Floor(rect.Width * texture.Width + 0.001f);
            Height = (int)MathF.Floor(rect.Height * texture.Height + 0.001f);
            var pixels = texture.GetPixels(
                (int)MathF.Floor(rect.X * texture.Width + 0.001f), (int)MathF.Floor(rect.Y * texture.Height + 0.001f), Width, Height);
            // With this threshold an alpha of 2 (0.0078) counts as clear and 3 (0.0118) as full.
            _texels = [.. pixels.Select(pixel => pixel.A / 255f > AlphaThreshold)];
        }

        public int Width { get; }

        public int Height { get; }

        public bool[] Copy() => (bool[])_texels.Clone();

        /// <summary>
        /// A negative coordinate becomes a huge unsigned number and fails the test, so everything
        /// outside the rectangle reads as clear. BuildOutline needs that to put walls along the
        /// border.
        /// </summary>
        public bool this[int x, int y] => (uint)x < Width && (uint)y < Height && _texels[x + y * Width];
    }

    private sealed class Sheet(IMeshData meshData, IChunkletMaterial material, Mask mask, Rect rect)
    {
        /// <summary>
        /// Vertex index by texel corner. Rectangles that touch at a corner share its vertex, and
        /// AddWall finds its ends here when it reuses vertices.
        /// </summary>
        private readonly Dictionary<(int X, int Y), int> _corners = [];
        private readonly List<int> _indices = meshData.GetIndices(material);
        /// <summary>
        /// Set at the end of Build and fixed from then on: the upper twin of vertex i is at i plus
        /// this number.
        /// </summary>
        private int _sheetVertices;

        public IMeshData MeshData => meshData;

        /// <summary>As few rectangles as a greedy search finds: first to the right, then up.</summary>
        public void Build()
        {
            // A copy, because texels are cleared as rectangles cover them, while BuildOutline
            // still needs the full mask. With a bottom row of two full texels and only the left
            // one full above, the first rectangle spans (0,0) to (2,1), as the row above has a
            // gap; the second spans (0,1) to (1,2). They share corner (0,1), which makes seven
            // vertices.
            var left = mask.Copy();
            for (var y = 0; y < mask.Height; y++)
            {
                for (var x = 0; x < mask.Width; x++)
                {
                    var end = x;
                    while (end < mask.Width && left[end + y * mask.Width])
                        end++;
                    if (end == x)
                        continue;
                    var top = y + 1;
                    while (top < mask.Height && !left.AsSpan(x + top * mask.Width, end - x).Contains(false))
                        top++;
                    for (var row = y; row < top; row++)
                        left.AsSpan(x + row * mask.Width, end - x).Clear();
                    AddFace((x, y), (x, top), (end, top), (end, y));
                    // The loop adds one, so the search goes on at end, the first texel after the
                    // run.
                    x = end - 1;
                }
            }

            _sheetVertices = meshData.Vertices.Count;
        }

        /// <summary>The same sheet above, facing the other way.</summary>
        public void Reflect(float thickness)
        {
            for (var i = 0; i < _sheetVertices; i++)
            {
                meshData.Vertices.Add(meshData.Vertices[i] with { Y = thickness });
                meshData.Uv.Add(meshData.Uv[i]);
            }

            // Taken before the loop, since the list grows inside it. Each triangle is repeated
            // with its corners in reverse order, so that the copy faces away from the first sheet.
            var count = _indices.Count;
            for (var i = 0; i < count; i += 3)
                _indices.AddRange([_indices[i + 2] + _sheetVertices, _indices[i + 1] + _sheetVertices, _indices[i] + _sheetVertices]);
        }

        /// <summary>Walls where full texels border on clear ones, in runs as long as possible.</summary>
        public void BuildOutline(float thickness, bool reusesVertices, float uvOffset)
        {
            // Lines run between texels, so there is one more than there are columns, and the first
            // and last have the outside on one side.
            for (var x = 0; x <= mask.Width; x++)
            {
                BuildRuns(mask.Height, y => ValueAt(mask[x - 1, y], mask[x, y]), (from, to, side) =>
                    AddWall((x, from), (x, to), side > 0, new Vector2(side * uvOffset, 0)));
            }

            for (var y = 0; y <= mask.Height; y++)
            {
                // The test on side is the reverse of the one above, because a wall along X and one
                // along Z with the same corner order face opposite ways relative to their axes.
                BuildRuns(mask.Width, x => ValueAt(mask[x, y - 1], mask[x, y]), (from, to, side) =>
                    AddWall((from, y), (to, y), side < 0, new Vector2(0, side * uvOffset)));
            }

            void AddWall((int X, int Y) start, (int X, int Y) end, bool isTurned, Vector2 inwards)
            {
                var corners = new int[4];
                // Shared vertices keep the sheet's texture coordinates, so the inward shift has no
                // effect here. The upper indices exist only once Reflect has run.
                if (reusesVertices)
                {
                    // Wherever an edge turns, some rectangle has a corner.
                    var (a, b) = (_corners[end], _corners[start]);
                    corners = [a, a + _sheetVertices, b + _sheetVertices, b];
                }
                else
                {
                    for (var i = 0; i < 4; i++)
                    {
                        corners[i] = meshData.Vertices.Count;
                        var (x, y) = i < 2 ? end : start;
                        meshData.Vertices.Add(new Vector3(x, i is 1 or 2 ? thickness : 0, y));
                        // Moves the sample towards the full texel, off the border with the clear
                        // one.
                        meshData.Uv.Add(UvAt((x, y)) + inwards);
                    }
                }

                if (isTurned)
                    (corners[0], corners[2]) = (corners[2], corners[0]);
                foreach (var index in QuadIndices)
                    _indices.Add(corners[index]);
            }
        }

        private static int ValueAt(bool before, bool after) => before == after ? 0 : after ? 1 : -1;

        /// <summary>
        /// Equal neighbouring values form one run, and runs of 0 are dropped: 1, 1, 0, -1 gives (0,
        /// 2, 1) and (3, 4, -1), with the end exclusive. A change from 1 to -1 also ends a run, as
        /// the wall must turn.
        /// </summary>
        private static void BuildRuns(int length, Func<int, int> valueAt, Action<int, int, int> addRun)
        {
            for (var from = 0; from < length;)
            {
                var value = valueAt(from);
                var to = from + 1;
                while (to < length && valueAt(to) == value)
                    to++;
                if (value != 0)
                    addRun(from, to, value);
                from = to;
            }
        }

        private Vector2 UvAt((int X, int Y) corner) => new(
            rect.X + rect.Width * corner.X / mask.Width, rect.Y + rect.Height * corner.Y / mask.Height);

        private void AddFace(params ReadOnlySpan<(int X, int Y)> corners)
        {
            Span<int> vertices = stackalloc int[4];
            for (var i = 0; i < corners.Length; i++)
            {
                if (!_corners.TryGetValue(corners[i], out vertices[i]))
                {
                    // The count before adding is the index of the new vertex, so this has to come
                    // before the Add below.
                    _corners[corners[i]] = vertices[i] = meshData.Vertices.Count;
                    meshData.Vertices.Add(new Vector3(corners[i].X, 0, corners[i].Y));
                    meshData.Uv.Add(UvAt(corners[i]));
                }
            }

            foreach (var index in QuadIndices)
                _indices.Add(vertices[index]);
        }
    }
}
