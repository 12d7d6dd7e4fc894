/*
 * Builds chunklet meshes from a small sample world and checks their faces, corner shades, light
 * and buffers. Most tests put single blocks, call Build to get the mesh data that the builder
 * hands to its callback, and read that or load it into a mesh. A chunklet is 16 blocks wide, so
 * blocks at height 64 lie at the bottom of chunklet 4 and their tops appear at Y 1 in the mesh.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller.Map;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Map;
using Voxmoor.View.Map;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Meshes;

public sealed class ChunkletBuilderTests
{
    private readonly SampleWorld _world = new(2);

    /// <summary>
    /// Resolved from the container at each use.
    /// </summary>
    private IChunkletBuilder Builder => _world.Container.Resolve<IChunkletBuilder>();

    [Fact]
    public void OpenFacesAreThoseThatTheKindsName()
    {
        _world.Generate(3);
        var traits = new BlockTraits(_world.Blocks);
        var cells = new ChunkletCells();
        var drawn = 0;
        foreach (var chunklet in _world.Chunklets.Where(chunklet => chunklet.Position is { X: 0, Y: < 5 }))
        {
            var corner = chunklet.Position * 16;
            // The cells hold one chunklet at a time and must be loaded before its blocks are asked
            // about; the corner is in blocks, not chunklets.
            cells.Load(_world.Map, traits, corner);
            for (var i = 0; i < Chunklet.BlocksCount; i++)
            {
                // The index packs x, y and z into four bits each: 291 is 1 * 256 + 2 * 16 + 3 and
                // gives (1, 2, 3).
                var (x, y, z) = (i >> 8, i >> 4 & 15, i & 15);
                var cell = _world.Map.GetBlockData(corner + new Vector3i(x, y, z));
                var expected = _world.Blocks[cell.Id].GetVisibleFaces(cell, corner + new Vector3i(x, y, z), out var count, 0);
                // Two ways to the same answer are compared, the traits over loaded cells and the
                // block kind itself. A false result is right only where the kind shows no face or
                // the cell is empty.
                if (!traits.TryGetVisibleFaces(
                    cells, ChunkletCells.IndexOf(x, y, z), corner, x, y, z, out var mask, out var estimate))
                {
                    Assert.True((expected & 127) == 0 || cell.IsEmpty, $"{cell} at {x} {y} {z} is missing");
                }
                else
                {
                    // Only the low seven bits of the masks have to agree, but the face counts must
                    // match in full.
                    Assert.Equal((expected & 127, count), (mask & 127, estimate));
                }

                drawn += estimate;
            }
        }

        // Keeps the test from passing on a world with next to nothing to draw.
        Assert.True(drawn > 10_000);
    }

    [Fact]
    public void CornersAreDarkerTheMoreTheyAreEnclosed()
    {
        Prefs.FancyGraphics.Value = true;
        // A floor with two walls that meet at its north-east corner, and open air across it.
        _world.Put(5, 64, 5, BlockFactory.StoneId);
        // Each wall touches two corners of the floor block's top, and only the corner (6, 6) is
        // touched by both.
        _world.Put(6, 65, 5, BlockFactory.StoneId);
        _world.Put(5, 65, 6, BlockFactory.StoneId);
        var mesh = Build(new Vector3i(0, 4, 0));
        // Four vertices in a row form a face, so i / 4 * 4 is the first of the face that vertex i
        // belongs to. Only the top of the floor block has all its corners within 5 to 6; the
        // underside of a wall reaches to 7.
        var shades = Enumerable.Range(0, mesh.Vertices.Count)
            .Where(i => mesh.Vertices[i].Y == 1 && i / 4 * 4 is var quad && mesh.Vertices.Skip(quad).Take(4).All(v => v is { Y: 1, X: 5 or 6, Z: 5 or 6 }))
            .ToDictionary(i => (mesh.Vertices[i].X, mesh.Vertices[i].Z), i => mesh.Colors[i].A);
        Assert.Equal([(5, 5), (5, 6), (6, 5), (6, 6)], shades.Keys.Order());
        // The open corner keeps the full 255, one wall takes it to 204, and the corner between
        // both walls falls to 102.
        Assert.Equal((255, 204, 204, 102), (shades[(5, 5)], shades[(5, 6)], shades[(6, 5)], shades[(6, 6)]));
        // Split from the light corner to the dark one, the shadow would have a dent.
        var stone = _world.Container.Resolve<IMaterialResources>().GetChunkletMaterial(ChunkletMaterialType.Opaque);
        // Every three indices are a triangle. The two vertices that both halves share are the ends
        // of the split, which must join the two corners of equal shade.
        var halves = mesh.GetIndices(stone).Select(i => mesh.Vertices[i]).Chunk(3)
            .Where(half => half.All(v => v is { Y: 1, X: 5 or 6, Z: 5 or 6 })).ToArray();
        Assert.Equal(2, halves.Length);
        Assert.Equal([(5, 6), (6, 5)], halves[0].Intersect(halves[1]).Select(v => (v.X, v.Z)).Order());
        mesh.Dispose();
    }

    [Fact]
    public void APlateIsShadedByTheWallBesideItAndNotByItsFloor()
    {
        Prefs.FancyGraphics.Value = true;
        // Lays a floor of three by three from (4, 4) to (6, 6), with the plate above its middle; i
        // = 5 gives x 5 and z 6.
        for (var i = 0; i < 9; i++)
            _world.Put(4 + i / 3, 64, 4 + i % 3, BlockFactory.StoneId);
        _world.Put(5, 65, 5, BlockFactory.StonePressurePlateId);
        _world.Put(6, 65, 5, BlockFactory.StoneId);
        var mesh = Build(new Vector3i(0, 4, 0));
        // The plate is a sixteenth of a block high, so its top is the one face at 1.0625. The
        // lookup parts its corners into the two at the wall (true) and the two away from it
        // (false).
        var shades = Enumerable.Range(0, mesh.Vertices.Count / 4).Select(quad => Enumerable.Range(quad * 4, 4))
            .Single(quad => quad.All(i => mesh.Vertices[i].Y == 1.0625f))
            .ToLookup(i => mesh.Vertices[i].X > 5.5f, i => mesh.Colors[i].A);
        Assert.Equal([255, 255], shades[false]);
        Assert.Equal([204, 204], shades[true]);
        mesh.Dispose();
    }

    [Fact]
    public void NewLightFitsTheOldMeshUntilTheShapeChanges()
    {
        _world.Put(5, 64, 5, BlockFactory.StoneId);
        _world.Put(7, 64, 7, BlockFactory.FenceId);
        var mesh = new Mesh();
        Assert.True(Build(new Vector3i(0, 4, 0)).ToMesh(mesh, null, out var types));
        // The types are a mask with one bit for each material in the mesh, here stone and fence.
        Assert.Equal(1 << (int)ChunkletMaterialType.Opaque | 1 << (int)ChunkletMaterialType.Transparent1Side, types);
        var (vertices, triangles) = (mesh.Vertices.ToArray(), mesh.GetTriangles(1).ToArray());

        _world.Map.SetLightValue(LightType.Block, 5, 65, 5, 9);
        Assert.True(Build(new Vector3i(0, 4, 0), onlyLight: true).ToMesh(mesh, null, out types));
        // A light-only build reports no types, so this 0 doesn't mean that the mesh became empty.
        Assert.Equal(0, types);
        // The light sits in the second UV channel, the only one of the compared buffers that may
        // change.
        Assert.Contains(mesh.GetUVs(1).ToArray(), light => light.X > 0.1f);
        Assert.Equal(vertices, mesh.Vertices.ToArray());
        Assert.Equal(triangles, mesh.GetTriangles(1).ToArray());

        _world.Put(9, 64, 9, BlockFactory.StoneId);
        // The new stone adds faces, so the light no longer matches the vertices of the old mesh
        // and is turned down.
        Assert.False(Build(new Vector3i(0, 4, 0), onlyLight: true).ToMesh(mesh, null));
    }

    /// <summary>Land beside a river was once drawn as water, and water in the green of grass.</summary>
    [Fact]
    public void NewLightNeverMixesUpLandAndWater()
    {
        _world.Put(5, 64, 5, BlockFactory.DirtWithGrassId);
        _world.Put(7, 64, 7, BlockFactory.WaterId);
        var view = new ChunkletSceneObject(new EngineSceneObject(new SceneObject("Chunklet")));
        Assert.True(view.TrySetMesh(Build(new Vector3i(0, 4, 0))));
        var types = view.ChunkletMaterialTypes;
        Assert.Equal(1 << (int)ChunkletMaterialType.Opaque | 1 << (int)ChunkletMaterialType.Water, types);
        _world.Map.SetLightValue(LightType.Block, 5, 65, 5, 9);
        Assert.True(view.TrySetMesh(Build(new Vector3i(0, 4, 0), onlyLight: true)));
        // The view keeps the types of the last full build instead of taking over the 0 of a
        // light-only one.
        Assert.Equal(types, view.ChunkletMaterialTypes);

        // As many faces as before, but not the same ones.
        _world.Put(5, 64, 5, BlockFactory.WaterId);
        _world.Put(7, 64, 7, BlockFactory.DirtWithGrassId);
        // The number of faces can't give the swap away, so the view has to notice it by other
        // means and refuse until a full build comes.
        Assert.False(view.TrySetMesh(Build(new Vector3i(0, 4, 0), onlyLight: true)));
        Assert.True(view.TrySetMesh(Build(new Vector3i(0, 4, 0))));
    }

    [Fact]
    public void LandCastsShadowsOnceTheSkyLightsIt()
    {
        _world.Put(5, 64, 5, BlockFactory.StoneId);
        var obj = new SceneObject("Chunklet");
        var view = new ChunkletSceneObject(new EngineSceneObject(obj));
        // Goes up and down again, so that shadows are seen to be switched off as well as on. Only
        // the first pass is a full build, which shows that light alone is enough to switch them.
        foreach (byte light in (byte[])[0, 3, 0])
        {
            _world.Map.SetLightValue(LightType.Sky, 5, 65, 5, light);
            Assert.True(view.TrySetMesh(Build(new Vector3i(0, 4, 0), onlyLight: view.IsMeshSet)));
            Assert.Equal(light > 0, obj.GetComponent<MeshRenderer>()!.CastsShadows);
        }
    }

    [Fact]
    public void BuffersComeBackFromEveryBuildAlsoFromFailedOnes()
    {
        var factory = _world.Container.Resolve<IMeshDataFactory>();
        // Fills all 16 layers of the chunklet with 64 chests each, leaving a gap between
        // neighbours.
        for (var y = 64; y < 80; y++)
        {
            for (var i = 0; i < 64; i++)
                _world.Put(i % 8 * 2, y, i / 8 * 2, BlockFactory.ChestId);
        }

        var angry = Substitute.For<IChunkletsController>();
        // Fails in the midst of a build, when the builder has already come to a chest.
        angry.WhenForAnyArgs(it => it.TryToRemoveChestHighlighter(default)).Throw<InvalidOperationException>();
        var chunklet = _world.Map.GetChunkletData(new Vector3i(0, 4, 0));
        // Each round ends a build in three ways: by an exception, without a receiver, and with a
        // receiver that disposes the mesh. A buffer lost in any of them would add up over 30
        // rounds.
        for (var i = 0; i < 30; i++)
        {
            Assert.Throws<InvalidOperationException>(() => Builder.Build(angry, chunklet, _ => { }, false));
            Builder.Build(_world.Controller, chunklet, null, false);
            Builder.Build(_world.Controller, chunklet, mesh => mesh.Dispose(), false);
        }

        Assert.False(factory.IsActivePoolFull);
        var (first, second) = (factory.Create(600), factory.Create(600));
        Assert.NotSame(first, second);
        first.Dispose();
        // A returned buffer is handed out again even for a larger size than it was first asked
        // for.
        Assert.Same(first, factory.Create(1999));
        // Nobody can see into a chunklet of air.
        Builder.Build(_world.Controller, _world.Map.GetChunkletData(new Vector3i(0, 7, 0)), mesh => Assert.Same(MeshData.Empty, mesh), false);
    }

    [Fact]
    public void ChestsAndCauldronsTellWhatTheServerSaidAboutThem()
    {
        var cauldron = new Vector3i(3, 64, 3);
        var controller = Substitute.For<IChunkletsController>();
        controller.CauldronsInfos.Returns(new System.Collections.Concurrent.ConcurrentDictionary<Vector3i, CauldronInfo>
        {
            [cauldron] = new(true, new GameEngine.Maths.Color32(10, 20, 30)),
        });
        // The chest stands at X 1, so any vertex it left in the mesh would fail the check for X of
        // at least 3.
        _world.Put(1, 64, 1, BlockFactory.ChestId, 8 | 3);
        _world.Put(cauldron.X, cauldron.Y, cauldron.Z, BlockFactory.CauldronId, 3);
        Builder.Build(controller, _world.Map.GetChunkletData(new Vector3i(0, 4, 0)), mesh =>
        {
            // The cauldron alone: the chest that draws the eye is shown by somebody else.
            Assert.All(mesh.Vertices, vertex => Assert.True(vertex.X >= 3));
            // Four vertices make one face, the only one in the colour that the server gave.
            Assert.Equal(4, mesh.Colors.Count(color => color is { R: 10, G: 20, B: 30 }));
            mesh.Dispose();
        }, false);
        controller.ReceivedWithAnyArgs(1).AddChestHighlighterAt(default, null!, 0);
        controller.DidNotReceiveWithAnyArgs().AddPrivateChestAt(default);
        // Put with metadata 3, the cauldron holds 7 after the build, so building also writes to
        // the map.
        Assert.Equal(7, _world.Map.GetBlockData(cauldron).Metadata);
    }

    /// <summary>
    /// Takes the position in chunklets, not blocks. It relies on the callback having run by the
    /// time Build returns, and the caller then owns the mesh data.
    /// </summary>
    private IMeshData Build(Vector3i chunklet, bool onlyLight = false)
    {
        IMeshData? built = null;
        Builder.Build(_world.Controller, _world.Map.GetChunkletData(new Vector3i(chunklet.X, chunklet.Y, chunklet.Z)), mesh => built = mesh, onlyLight);
        return built!;
    }
}
