using System.Runtime.InteropServices;

namespace Voxmoor.Model.Map.Block.Builder;

// How bright faces are. Every vertex gets a colour, whose alpha is the brightness of its face, and the light that falls on it.
public partial class BlockBuilder
{
    private const int FullLight = 15;

    /// <summary>A face whose corner touches this many open cells keeps this much of its brightness.</summary>
    private static readonly float[] AmbientOcclusionMap = [0.4f, 0.6f, 0.8f, 1];

    private static readonly float[] SideBrightness = [0.6f, 0.6f, 0.8f, 0.8f, 1, 0.5f];

    /// <summary>For an average over the cell before the face and so many more, in fractions of full light.</summary>
    private static readonly float[] Shares = [1f / 15, 1f / 30, 1f / 45, 1f / 60];

    private readonly Lazy<QuadLighting> _lighting;

    /// <summary>By face.</summary>
    protected virtual float[] BaseFaceLight => SideBrightness;

    /// <summary>One light for the whole face: that of the cell which the kind names for it.</summary>
    protected virtual void BuildFaceLight(in BuildingData data, CubeFace face, int vertexCount = 4) => AddLight(
        data, face, GetLightData(data, data.WorldPos + data.Block.GetAlphaCoords(face, data.Metadata)), vertexCount);

    protected void AddLight(in BuildingData data, CubeFace face, Vector2 light, int vertexCount = 4)
    {
        BuildUtils.Extend(data.Mesh.Colors, vertexCount).Fill(data.Color with { A = _lighting.Value.Shades[(int)face * 4 + 3] });
        BuildUtils.Extend(data.Mesh.Uv1, vertexCount).Fill(light.ApplyRelativeLightLevel());
    }

    /// <summary>For what shines by itself.</summary>
    protected static void AddFullLight(in BuildingData data, int vertexCount = 4)
    {
        BuildUtils.Extend(data.Mesh.Colors, vertexCount).Fill(data.Color);
        BuildUtils.Extend(data.Mesh.Uv1, vertexCount).Fill(Vector2.One);
    }

    /// <summary>Lights the last quad corner by corner where the player wants it, and flatly elsewhere.</summary>
    protected virtual void BuildFaceSoftLight(in BuildingData data, CubeFace face)
    {
        if (TryBuildSoftLight(data, face))
            FlipQuad(data.Mesh.GetIndices(MaterialResources.GetChunkletMaterial(data.Block)));
    }

    /// <returns>Whether the quad has to be split along its other diagonal, so that its shadow looks the same from all sides.</returns>
    protected bool TryBuildSoftLight(in BuildingData data, CubeFace face)
    {
        if (!data.IsLightSmooth)
        {
            BuildFaceLight(data, face);
            return false;
        }

        var faceLight = GetLightData(data, data.WorldPos + data.Block.GetAlphaCoords(face, 0));
        var cells = data.Cells!;
        var cell = cells.IndexOf(data.WorldPos);
        var lighting = _lighting.Value;
        var steps = lighting.NeighbourSteps.AsSpan((int)face * 12, 12);
        var shades = lighting.Shades.AsSpan((int)face * 4, 4);
        var colors = BuildUtils.Extend(data.Mesh.Colors, 4);
        var lights = BuildUtils.Extend(data.Mesh.Uv1, 4);
        var balance = 0;
        for (var v = 0; v < 4; v++)
        {
            var diagonal = cells.GetOpenLight(cell + steps[v * 3]);
            var sum = diagonal + cells.GetOpenLight(cell + steps[v * 3 + 1]) + cells.GetOpenLight(cell + steps[v * 3 + 2]);
            var open = sum >> 16;
            var share = Shares[open];
            // Between two opaque cells the one behind them doesn't count.
            var level = open == 1 && diagonal != 0 ? 0 : open;
            colors[v] = data.Color with { A = shades[level] };
            lights[v] = new Vector2(faceLight.X + (sum >> 8 & 0xFF), faceLight.Y + (sum & 0xFF)) * share;
            balance += (v & 1) == 0 ? level : -level;
        }

        return balance < 0 && !data.OnlyLight;
    }

    /// <summary>Block light and sky light of a cell, 0 to 15; the sky light of an opaque cell is -1.</summary>
    protected Vector2 GetLightData(in BuildingData data, Vector3i position)
    {
        if (Map.DisableLightRecalculate)
            return new Vector2(FullLight, FullLight);
        if (data.Cells is { } cells && cells.Contains(position))
        {
            var index = cells.IndexOf(position);
            return LightOf(cells[index], cells.IsOpaque(index));
        }

        var cell = Map.GetBlockData(position);
        return LightOf(cell, Map.GetBlock(cell.Id).IsFullyOpaque);
    }

    /// <summary>Splits the last quad along its other diagonal.</summary>
    protected static void FlipQuad(List<int> indices)
    {
        if (indices.Count < 6)
            return;
        var quad = CollectionsMarshal.AsSpan(indices)[^6..];
        quad[0] -= 2;
        quad[1] += 2;
        quad[2] += 1;
        quad[5] += 1;
    }

    /// <summary>From a cell to the three that shade each corner of a face; the one across the corner first.</summary>
    protected virtual Vector3i[][] GetNeighbourBlocksDirections(Vector3i faceNorm, Vector3[] vertices) =>
        [.. vertices.Select(vertex => NeighboursOf(faceNorm, CornerOf(vertex)))];

    /// <summary>For the top of something flat, which is shaded by what stands beside it and not above.</summary>
    protected static Vector3i[][] NeighboursBeside(Vector3[] vertices) =>
        [.. vertices.Select(vertex => NeighboursOf(Vector3i.Zero, CornerOf(vertex with { Y = 0.5f })))];

    /// <summary>The corner of the cell to which a vertex belongs, by signs.</summary>
    protected static Vector3i CornerOf(Vector3 vertex)
    {
        var fromMiddle = vertex - HalfVector;
        var length = fromMiddle.Length();
        if (length <= 0.00001f)
            return Vector3i.Zero;
        var corner = Vector3i.Round(fromMiddle * (2 / length));
        return new Vector3i(Math.Sign(corner.X), Math.Sign(corner.Y), Math.Sign(corner.Z));
    }

    protected static Vector3i[] NeighboursOf(Vector3i faceNorm, Vector3i corner)
    {
        var neighbours = new Vector3i[3];
        neighbours[0] = corner;
        var count = 1;
        var difference = corner - faceNorm;
        for (byte axis = 0; axis < 3 && count < 3; axis++)
        {
            if (difference[axis] != 0)
                neighbours[count++] = faceNorm + ExtractDirection(difference, axis);
        }

        return neighbours;
    }

    protected static Vector3i ExtractDirection(Vector3i directions, byte index) => index switch
    {
        0 => new Vector3i(directions.X, 0, 0),
        1 => new Vector3i(0, directions.Y, 0),
        2 => new Vector3i(0, 0, directions.Z),
        _ => Vector3i.Zero,
    };

    private static Vector2 LightOf(BlockData cell, bool isOpaque) => new(cell.BlockLight, isOpaque ? -1 : cell.SkyLight);

    /// <summary>What never changes about the light of a shape.</summary>
    private sealed class QuadLighting
    {
        /// <summary>By face and occlusion.</summary>
        public readonly byte[] Shades = new byte[FacesCount * 4];

        /// <summary>By face, corner and neighbour: steps in <see cref="ChunkletCells"/>.</summary>
        public readonly int[] NeighbourSteps = new int[FacesCount * 4 * 3];

        public QuadLighting(BlockBuilder builder)
        {
            var brightness = builder.BaseFaceLight;
            for (var face = 0; face < FacesCount; face++)
            {
                for (var level = 0; level < 4 && face < brightness.Length; level++)
                    Shades[face * 4 + level] = Color32.ToByte(brightness[face] * AmbientOcclusionMap[level]);
                if (builder.Vertices is not { Length: FacesCount } vertices || vertices[face].Length != 4)
                    continue;
                var neighbours = builder.GetNeighbourBlocksDirections(Vector3i.Directions[face], vertices[face]);
                for (var i = 0; i < 12; i++)
                    NeighbourSteps[face * 12 + i] = StepOf(neighbours[i / 3][i % 3]);
            }
        }

        private static int StepOf(Vector3i direction) =>
            direction.X * ChunkletCells.StepX + direction.Y * ChunkletCells.StepY + direction.Z * ChunkletCells.StepZ;
    }
}
