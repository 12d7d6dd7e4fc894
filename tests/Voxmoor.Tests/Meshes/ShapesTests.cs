/*
 * Puts a block, and often its neighbours, into a sample world, builds the mesh of that one cell
 * and examines its corners, colours and picture coordinates. BuildCell reads the world as it is at
 * the call, so each Put must come before it. FindProblem builds the cell twice, whole and with
 * light alone, and leaves the quads to FindBadQuad, which also serves the meshes for hands. World
 * and cells belong to one instance, and xUnit makes one for each case, so only the rounds within a
 * test meet each other's blocks.
 */
using System.Numerics;
using Voxmoor.Data.Pictures;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Block.Material;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Meshes;

/// <summary>The shapes of all kinds, alone, in a row of their own, and between solid blocks.</summary>
public sealed class ShapesTests
{
    /// <summary>
    /// BuildCell loads its cells from the origin (0, 64, 0), so whoever moves this cell must see
    /// that the origin still suits it.
    /// </summary>
    private static readonly Vector3i Cell = new(5, 66, 5);

    private static readonly int[] Metadata = [.. Enumerable.Range(0, 64), 128, 255];

    private readonly SampleWorld _world = new();
    private readonly ChunkletCells _cells = new();
    private readonly BlockTraits _traits;

    public ShapesTests() => _traits = new BlockTraits(_world.Blocks);

    [Fact]
    public void EveryShapeIsSoundWhateverItsMetadata()
    {
        // Problems are collected instead of asserted one by one, so that a single run names each
        // bad mix of block, metadata and neighbour.
        var problems = new List<string>();
        foreach (Block block in _world.Blocks)
        {
            foreach (var metadata in Metadata)
            {
                foreach (var neighbour in new[] { BlockFactory.AirId, block.Id, BlockFactory.StoneId })
                {
                    // Each round overwrites the cell and the same cells around it, so nothing of
                    // the round before is left. The neighbours get the block's metadata too.
                    _world.Put(Cell.X, Cell.Y, Cell.Z, block.Id, (byte)metadata);
                    foreach (var direction in Vector3i.Directions)
                        _world.Put(Cell.X + direction.X, Cell.Y + direction.Y, Cell.Z + direction.Z, neighbour, (byte)metadata);
                    if (FindProblem(block) is { } problem)
                        problems.Add($"{block}:{metadata} beside {neighbour}: {problem}");
                }
            }
        }

        Assert.Empty(problems);
    }

    [Fact]
    public void BlocksInHandsAreSoundToo()
    {
        var problems = new List<string>();
        foreach (Block block in _world.Blocks)
        {
            foreach (var metadata in Metadata)
            {
                var mesh = block.BuildTool((byte)metadata);
                // In the hand, liquids and fire must keep to their tile as well, whereas
                // FindProblem exempts them in the world.
                if (FindBadQuad(mesh, isOfTiles: true) is { } problem)
                    problems.Add($"{block}:{metadata}: {problem}");
                mesh.Dispose();
            }
        }

        Assert.Empty(problems);
    }

    /// <summary>On a mirrored screen, or with culling on the wrong side, all texts and all worlds would be wrong.</summary>
    [Fact]
    public void FacesLookOutAndShowTheirPicturesUpright()
    {
        var mesh = _world.Blocks[BlockFactory.StoneId].BuildTool(0);
        for (var face = CubeFace.Front; face <= CubeFace.Left; face++)
        {
            // Quads lie in the order of the CubeFace values, four corners each, so face n owns the
            // corners 4n to 4n + 3.
            var quad = mesh.Vertices.Skip((int)face * 4).Take(4).ToArray();
            var uv = mesh.Uv.Skip((int)face * 4).Take(4).ToArray();
            var outside = (Vector3)(Vector3i)face;
            // The comparison is exact, so besides looking out the face must measure one by one: a
            // smaller quad would give a shorter product.
            Assert.Equal(outside, Vector3.Cross(quad[1] - quad[2], quad[0] - quad[2]));
            // Who looks at the face has this to the right; so must be the picture's right edge.
            var right = Vector3.Cross(Vector3.UnitY, -outside);
            Assert.True(Vector3.Dot(quad[0] - quad[3], right) > 0 && uv[0].X > uv[3].X);
            Assert.True(quad[1].Y > quad[0].Y && uv[1].Y > uv[0].Y);
        }

        mesh.Dispose();
    }

    /// <summary>
    /// The six numbers are the lowest and then the highest corner in sixteenths of a cell. Snow
    /// with metadata 3, for instance, fills the height from 0 to 8, the lower half.
    /// </summary>
    [Theory]
    // A shape reaches exactly so far in its cell.
    [InlineData(BlockFactory.WoodDoorId, 0, 14, 0, 0, 16, 16, 16)]
    [InlineData(BlockFactory.WoodDoorId, 5, 0, 0, 0, 2, 16, 16)]
    [InlineData(BlockFactory.WoodDoorId, 16, 14, 0, 0, 16, 16, 16)]
    [InlineData(BlockFactory.WoodDoorId, 21, 14, 0, 0, 16, 16, 16)]
    [InlineData(BlockFactory.TrapDoorId, 0, 0, 0, 0, 16, 3, 16)]
    [InlineData(BlockFactory.TrapDoorId, 8, 0, 13, 0, 16, 16, 16)]
    [InlineData(BlockFactory.TrapDoorId, 5, 0, 0, 0, 16, 16, 3)]
    [InlineData(BlockFactory.TrapDoorId, 15, 0, 0, 13, 16, 16, 16)]
    [InlineData(BlockFactory.FenceGateId, 1, 7, 5, 0, 9, 16, 16)]
    [InlineData(BlockFactory.FenceGateId, 7, 7, 5, 0, 15, 16, 16)]
    [InlineData(BlockFactory.SnowId, 3, 0, 0, 0, 16, 8, 16)]
    [InlineData(BlockFactory.SlabId, 8, 0, 8, 0, 16, 16, 16)]
    [InlineData(BlockFactory.AnvilId, 1, 2, 0, 0, 14, 16, 16)]
    [InlineData(BlockFactory.CakeId, 6, 13, 0, 0, 16, 16, 16)]
    public void ShapesStandWhereTheyShould(
        short id, byte metadata, float x0, float y0, float z0, float x1, float y1, float z1)
    {
        _world.Put(Cell.X, Cell.Y, Cell.Z, id, metadata);
        var vertices = BuildCell(false).Vertices;
        // Min and Max work on each axis by itself, which gives the bounding box. Aggregate has no
        // seed here and throws on an empty list, so a block that builds no corners fails too.
        var (min, max) = (vertices.Aggregate(Vector3.Min) * 16, vertices.Aggregate(Vector3.Max) * 16);
        Assert.True((min - new Vector3(x0, y0, z0)).Length() < 0.01f && (max - new Vector3(x1, y1, z1)).Length() < 0.01f, $"{min} {max}");
    }

    [Theory]
    [InlineData(BlockFactory.StoneId, 0)]
    [InlineData(BlockFactory.WoolId, 15)]
    [InlineData(BlockFactory.SlabId, 8)]
    public void TheOpenSideOfASlabIsSeenWhateverLiesThere(short neighbour, byte metadata)
    {
        // Metadata 0 is the lower half, whose top lies in the middle of the cell, and 8 the upper
        // half, whose bottom does. No neighbour touches that side, so none may hide it.
        foreach (var (half, open) in new[] { (0, CubeFace.Top), (8, CubeFace.Bottom) })
        {
            _world.Put(Cell.X, Cell.Y, Cell.Z, BlockFactory.SlabId, (byte)half);
            foreach (var direction in Vector3i.Directions)
                _world.Put(Cell.X + direction.X, Cell.Y + direction.Y, Cell.Z + direction.Z, neighbour, metadata);
            var faces = _world.Blocks[BlockFactory.SlabId].GetVisibleFaces(_world.Map.GetBlockData(Cell), Cell, out _, 0);
            // The mask has one bit for each face, at the position of its enum value: a face of
            // value 2 is the bit 4.
            Assert.NotEqual(0, faces & (1 << (int)open));
        }
    }

    [Theory]
    // Steps along x and z to its neighbours, then how far it reaches.
    [InlineData(0, 0, 5, 5, 11, 11)]
    [InlineData(1, 0, 0, 3, 16, 13)]
    [InlineData(1, 1, 5, 5, 16, 16)]
    [InlineData(-1, -1, 0, 0, 11, 11)]
    public void AWireReachesOnlyTowardsItsNeighbours(int dx, int dz, float x0, float z0, float x1, float z1)
    {
        // A step of 0 puts the wire into the middle cell again, which changes nothing. Steps of 1
        // and 1 fill the two cells beside it, not the diagonal one. The expected reach is then 5
        // to 16 on both axes, while a single neighbour along x gives a line through the whole
        // cell, 0 to 16.
        foreach (var (x, z) in new[] { (0, 0), (dx, 0), (0, dz) })
            _world.Put(Cell.X + x, Cell.Y, Cell.Z + z, BlockFactory.RedstoneDustBlockId);
        var vertices = BuildCell(false).Vertices;
        var (min, max) = (vertices.Aggregate(Vector3.Min) * 16, vertices.Aggregate(Vector3.Max) * 16);
        Assert.Equal((x0, z0, x1, z1), (min.X, min.Z, max.X, max.Z));
    }

    /// <summary>
    /// Returns the first problem found, or null if the mesh is sound. The counts are compared
    /// before the contents, so the message tells of the simpler fault first.
    /// </summary>
    private string? FindProblem(Block block)
    {
        var (full, light) = (BuildCell(false), BuildCell(true));
        if (light.Vertices.Count + light.Uv.Count != 0)
            return "light has a shape";
        if (full.Colors.Count != full.Vertices.Count || full.Uv1.Count != full.Vertices.Count)
            return $"{full.Vertices.Count} corners have {full.Colors.Count} colours";
        // A build with light alone must give the same colours and Uv1 in the same order as a whole
        // build, since they have to fit its corners one to one.
        if (!light.Colors.SequenceEqual(full.Colors) || !light.Uv1.SequenceEqual(full.Uv1))
            return "light alone differs from the light of the whole";
        // The distance is taken from the middle of the cell, whose own corners are about 0.87
        // away. The limit of 2 thus leaves room for shapes that stick out a little.
        if (block.BlockBuilder is not PortalBuilder && full.Vertices.Any(v => (v - new Vector3(0.5f)).Length() > 2))
            return "it lies outside its cell";
        return FindBadQuad(full, isOfTiles: !block.IsLiquid && block.Material != BlockMaterial.Fire);
    }

    /// <summary>
    /// Takes the corners in fours and returns the first fault as text, or null. With isOfTiles
    /// false the picture coordinates are only counted.
    /// </summary>
    private static string? FindBadQuad(IMeshData mesh, bool isOfTiles)
    {
        if (mesh.Uv.Count != mesh.Vertices.Count)
            return $"{mesh.Vertices.Count} corners have {mesh.Uv.Count} places in the picture";
        for (var quad = 0; quad < mesh.Vertices.Count; quad += 4)
        {
            var (a, b, c, d) = (mesh.Vertices[quad], mesh.Vertices[quad + 1], mesh.Vertices[quad + 2], mesh.Vertices[quad + 3]);
            var (first, second) = (Vector3.Cross(b - c, a - c), Vector3.Cross(c - d, a - d));
            // The products are the normals of the triangles a b c and a c d. A positive dot
            // product means that both have an area and face the same way, and the negated form
            // also catches NaN. The second half measures how far d lies from the plane of the
            // first triangle. It runs only when the first normal isn't zero, so Normalize gets a
            // usable vector.
            if (!(Vector3.Dot(first, second) > 0) || MathF.Abs(Vector3.Dot(Vector3.Normalize(first), d - a)) > 0.001f)
                return $"quad {quad / 4} is bent or has no area: {a} {b} {c} {d}";
            for (var i = quad; isOfTiles && i < quad + 4; i++)
            {
                // Scaled by the number of columns, the whole part of a coordinate names its tile:
                // 2.01 and 2.99 are both in tile 2, but 3.00 already belongs to tile 3.
                // Coordinates must therefore stay a little inside the far edges.
                var (one, other) = (mesh.Uv[quad] * AtlasLayout.Columns, mesh.Uv[i] * AtlasLayout.Columns);
                if ((int)one.X != (int)other.X || (int)one.Y != (int)other.Y)
                    return $"quad {quad / 4} shows a part of the neighbouring tile: {one} {other}";
            }
        }

        return null;
    }

    private IMeshData BuildCell(bool onlyLight)
    {
        var cell = _world.Map.GetBlockData(Cell);
        var block = _world.Blocks[cell.Id];
        // Loaded anew for each build, because the tests change the world between builds.
        _cells.Load(_world.Map, _traits, new Vector3i(0, 64, 0));
        var mesh = new MeshData();
        block.Build(new BuildingData(block, mesh, cell)
        {
            WorldPos = Cell,
            FacesMask = block.GetVisibleFaces(cell, Cell, out _, 0),
            OnlyLight = onlyLight,
            IsLightSmooth = true,
            Cells = _cells,
            Color = GameEngine.Maths.Color32.White,
        });
        return mesh;
    }
}
