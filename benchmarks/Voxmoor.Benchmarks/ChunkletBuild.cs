/*
 * Prepare generates a world from a fixed seed and picks the chunklets at its surface near the
 * middle. The baseline walks their cells and fills reused lists with the open faces of plain
 * cubes, while the other benchmarks give the same chunklets to the game's builder: in full, for
 * light only, or in full from several threads. Meshes are disposed as soon as the builder hands
 * them over.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Map;
using Zorv;

namespace Voxmoor.Benchmarks;

/// <summary>
/// Builds the chunklets at the surface of generated land with soft light, against a plain loop that puts out the same
/// open faces as bare cubes: no light, no tint, no shapes.
/// </summary>
[MemoryDiagnoser]
[InProcess]
public class ChunkletBuild
{
    private readonly List<Vector3> _vertices = new(65_000);
    private readonly List<Vector2> _uv = new(65_000);
    private readonly List<int> _indices = new(100_000);
    private SampleWorld _world = null!;
    private IChunkletBuilder _builder = null!;
    private IChunklet[] _surface = [];
    private bool[] _hidesFaces = [];

    [GlobalSetup]
    public void Prepare()
    {
        Log.OnLog = null;
        _world = new SampleWorld(6);
        // The profile's default depends on the machine.
        Prefs.FancyGraphics.Value = true;
        _world.Generate(7);
        _builder = _world.Container.Resolve<IChunkletBuilder>();
        // Positions count in chunklets, so at most the columns from -4 to 4 on both axes take
        // part.
        _surface = [.. _world.Chunklets.Where(chunklet =>
            chunklet.HasBlockOnHeightMap && Math.Abs(chunklet.Position.X) < 5 && Math.Abs(chunklet.Position.Z) < 5)];
        // Looks up each block once, so that the inner loop only reads an array. An id without a
        // block counts as not hiding faces; ids from 1024 on would fall outside the table.
        _hidesFaces = [.. Enumerable.Range(0, 1024).Select(id => _world.Blocks[id] is { IsSolid: true, IsFullyOpaque: true })];
    }

    [Benchmark(Baseline = true)]
    public int PlainFaces()
    {
        // The sum is returned so that the work has a result which can't be optimised away.
        var total = 0;
        foreach (var chunklet in _surface)
        {
            // Clearing keeps the lists' capacity, so a list that has grown once needn't allocate
            // again for the next chunklet.
            _vertices.Clear();
            _uv.Clear();
            _indices.Clear();
            AddFaces(chunklet.Position * 16);
            total += _vertices.Count;
        }

        return total;
    }

    [Benchmark]
    public void Build()
    {
        foreach (var chunklet in _surface)
            _builder.Build(_world.Controller, chunklet, static mesh => mesh.Dispose(), onlyLight: false);
    }

    [Benchmark]
    public void BuildLight()
    {
        foreach (var chunklet in _surface)
            _builder.Build(_world.Controller, chunklet, static mesh => mesh.Dispose(), onlyLight: true);
    }

    /// <summary>
    /// One builder serves all these calls at once, so Build must stay free of state that two
    /// threads would share without protection.
    /// </summary>
    [Benchmark]
    public void BuildOnAllCores() => Parallel.ForEach(
        _surface, chunklet => _builder.Build(_world.Controller, chunklet, static mesh => mesh.Dispose(), onlyLight: false));

    private void AddFaces(Vector3i corner)
    {
        // The shift rounds down for negative corners, too: -16 >> 4 is -1. The column is fetched
        // once, since nearly all reads stay within it.
        var blocks = _world.Map.GetChunk(corner.X >> 4, corner.Z >> 4).Blocks!;
        for (var z = 0; z < 16; z++)
        {
            for (var y = 0; y < 16; y++)
            {
                for (var x = 0; x < 16; x++)
                {
                    var id = blocks[Chunk.IndexOf(x, corner.Y + y, z)].Id;
                    if (id == 0)
                        continue;
                    for (var face = 0; face < 6; face++)
                    {
                        var direction = Vector3i.Directions[face];
                        var (nx, ny, nz) = (x + direction.X, y + direction.Y, z + direction.Z);
                        // As an unsigned number -1 becomes 4294967295, so one comparison checks
                        // both ends of the range. Neighbours beside the column, such as nx = 16,
                        // take the slower way through the map with world coordinates.
                        var neighbour = (uint)nx < 16 && (uint)nz < 16
                            ? blocks[Chunk.IndexOf(nx, corner.Y + ny, nz)]
                            : _world.Map.GetBlockData(corner.X + nx, corner.Y + ny, corner.Z + nz);
                        // A face between two blocks of the same id is left out even if they are
                        // see-through, and so is one against a solid, opaque neighbour.
                        if (neighbour.Id != id && !_hidesFaces[neighbour.Id])
                            AddFace(face, new Vector3(x, y, z));
                    }
                }
            }
        }
    }

    /// <summary>
    /// Adds one square of four corners as two triangles. The offset is relative to the chunklet's
    /// corner, which keeps the coordinates small.
    /// </summary>
    private void AddFace(int face, Vector3 offset)
    {
        // Taken before the corners are added, because the indices count from the face's first
        // vertex. For the second face start is 4, and its indices are 6, 5, 4 and 7, 6, 4.
        var start = _vertices.Count;
        foreach (var vertex in BlockBuilder.SimpleCubeVertices[face])
            _vertices.Add(vertex + offset);
        _uv.Add(new Vector2(1, 0));
        _uv.Add(new Vector2(1, 1));
        _uv.Add(new Vector2(0, 1));
        _uv.Add(new Vector2(0, 0));
        _indices.Add(start + 2);
        _indices.Add(start + 1);
        _indices.Add(start);
        _indices.Add(start + 3);
        _indices.Add(start + 2);
        _indices.Add(start);
    }
}
