/*
 * Tests the storage of the world: single cells, their chunks and chunklets, and the limits of the
 * map. The first tests run several threads against one chunk, to show that writes don't destroy
 * each other and that none reaches an array after its chunk was disposed. Others check what is
 * kept alongside the cells, such as counters, particle positions and the index mapping, and that
 * these follow each change. The world's height is static, so the test that changes it sets it back
 * to 128.
 */
using System.Numerics;
using GameEngine.Maths;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>Cells that many threads read and write.</summary>
public class ChunkTests
{
    private readonly TestWorld _world = new();

    [Fact]
    public void LightJobsAndChangesOfBlocksKeepEachOthersWork()
    {
        var chunk = (Chunk)_world.Map.GetChunk(0, 0);
        var cell = new Vector3i(3, 40, 3);
        // Four threads write light, metadata and whole blocks into the same cell, so a lost or
        // half-done update has many chances to happen. The mask with 15 keeps light within 0 to
        // 15.
        Parallel.Invoke(
            () => Repeat(i => chunk.SetLight(LightType.Sky, 3, 40, 3, i & 15)),
            () => Repeat(i => chunk.SetLight(LightType.Block, 3, 40, 3, i & 15)),
            () => Repeat(i => chunk.TryReplaceMetadata(chunk.GetBlockData(cell), (byte)i, cell)),
            () => Repeat(i => chunk.SetBlockData(new BlockData((short)(i % 2 + 1), 0, 0, 0), cell)));
        chunk.SetBlockData(new BlockData(Ids.CauldronId, 0, 2, 3), cell);
        // Only the sky light may change, from 2 to 9; the block light 3 beside it has to survive.
        chunk.SetLight(LightType.Sky, 3, 40, 3, 9);
        Assert.Equal(new BlockData(Ids.CauldronId, 0, 9, 3), chunk.GetBlockData(cell));
        // The replacement is tied to the data that the caller saw. The cell holds a cauldron, not
        // stone, so it must be refused.
        Assert.False(chunk.TryReplaceMetadata(new BlockData(Ids.StoneId, 0, 0, 0), 4, cell));

        static void Repeat(Action<int> action)
        {
            for (var i = 1; i <= 20_000; i++)
                action(i);
        }
    }

    [Fact]
    public async Task NobodyWritesIntoCellsThatWentBackToThePool()
    {
        // The race is a matter of timing, so it is tried many times.
        for (var round = 0; round < 50; round++)
        {
            var chunk = _world.CreateChunk(new Vector2i(round, 0));
            // Taken before Dispose, so that the test can still watch the array after the chunk has
            // let go of it.
            var blocks = chunk.Blocks!;
            using var stop = new CancellationTokenSource();
            var writers = Enumerable.Range(0, 3).Select(x => Task.Run(() =>
            {
                for (byte i = 0; !stop.IsCancellationRequested; i++)
                {
                    chunk.SetBlockData(new BlockData(Ids.StoneId, i, 0, 0), x, 5, 5);
                    chunk.SetLight(LightType.Sky, x, 5, 5, i & 15);
                }
            })).ToArray();
            await Task.Yield();
            chunk.Dispose();
            // The writers are still running here. Whatever they write after Dispose has returned
            // would make the array differ from this copy.
            var after = blocks.ToArray();
            Thread.Sleep(1);
            // The writers only end on this signal, so it has to come before they are awaited.
            stop.Cancel();
            await Task.WhenAll(writers);
            Assert.Equal(after, blocks);
            Assert.True(chunk.GetBlockData(0, 5, 5).IsStub);
        }
    }

    [Fact]
    public void NewContentSendsTheOldOneBackOnce()
    {
        var chunk = (Chunk)_world.Map.GetChunk(0, 0);
        var returned = new List<IChunkContent>();
        var contents = Enumerable.Range(0, 2).Select(_ => new ChunkContent()).ToArray();
        foreach (var content in contents)
        {
            content.Disposing += returned.Add;
            chunk.Initialize(chunk.Position, content, Substitute.For<Controller.Map.IChunkletsController>(), _world.Blocks);
        }

        // The second Initialize gives back the first content. The second one goes back on Dispose,
        // and disposing again returns nothing more.
        Assert.Equal([contents[0]], returned);
        chunk.Dispose();
        chunk.Dispose();
        Assert.Equal(contents, returned);
    }

    [Fact]
    public void ParticlesFollowTheCellAndItsCoverAlsoAfterLoading()
    {
        // A chunklet is 16 cells high, so number 4 spans 64 to 79. The lava lies in its top layer
        // and its cover at 80 belongs to the next chunklet, which makes the update cross that
        // border.
        var (lava, cauldron) = (new Vector3i(3, 79, 3), new Vector3i(5, 70, 5));
        var (chunk, particles) = (_world.Map.GetChunk(0, 0), _world.Map.GetChunkletData(new Vector3i(0, 4, 0)).ParticleBlocks);
        _world[lava] = (Ids.LavaId, 0);
        _world[cauldron] = (Ids.CauldronId, 1);
        Assert.Equal([lava], particles.Keys);

        _world[lava + Vector3i.Up] = (Ids.StoneId, 0);
        // Changing the metadata alone has to count too: at 1 the cauldron has no particles, at 5
        // it has.
        chunk.TryReplaceMetadata(chunk.GetBlockData(cauldron), 5, cauldron);
        Assert.Equal([cauldron], particles.Keys);

        // Emptied to show that FindParticles rebuilds from the cells what the single changes had
        // kept up to date.
        particles.Clear();
        chunk.FindParticles();
        Assert.Equal([cauldron], particles.Keys);
    }

    [Fact]
    public void ChunkletsKnowWhatTheyHold()
    {
        // Negative cells round down: -7 lies in chunklet -1, and 70 in 4.
        var position = new Vector3i(-7, 70, -7);
        var chunklet = _world.Map.GetChunkletData(new Vector3i(-1, 4, -1));
        Assert.True(chunklet.IsAllBlocksEmpty);
        _world[position] = (Ids.GlowingRedstoneOreId, 0);
        // Of 16 * 16 * 16 = 4096 cells one is filled. When glass replaces the ore, the solid and
        // particle counts must drop again while the empty count stays.
        Assert.Equal((4095, 1, 1), (chunklet.EmptyBlocksCount, chunklet.SolidBlocksCount, chunklet.ParticleBlocks.Count));
        _world[position] = (Ids.GlassId, 0);
        Assert.Equal((4095, 0, 0), (chunklet.EmptyBlocksCount, chunklet.SolidBlocksCount, chunklet.ParticleBlocks.Count));
    }

    /// <summary>
    /// Each row gives the height asked for, the height in force and the errors logged. 200 goes
    /// down to 128 and 0 up to 16, each with one error.
    /// </summary>
    [Theory]
    [InlineData(256, 256, 0)]
    [InlineData(200, 128, 1)]
    [InlineData(0, 16, 1)]
    public void WorldsHaveHeightsThatCellsCanBeCountedBy(int asked, int height, int errors)
    {
        using var log = new LogCapture();
        try
        {
            Model.Map.Map.InitHeight(asked);
            Assert.Equal((height, height / 16, height * 256), (Chunk.SIZE_Y, Model.Map.Map.MaxChunkletY, Chunk.BLOCKS_COUNT));
            var servers = ChunkContent.ClientToServerBlockIndexMapping;
            // The sorted mapping has to be 0, 1, 2 and so on, so no two cells share a server index
            // and none is left out.
            Assert.Equal(Enumerable.Range(0, Chunk.BLOCKS_COUNT), servers.Order());
            // The server counts y first, then z, then x: at height 128 the cell (1, 3, 2) has the
            // index 3 + 128 * 18 = 2307.
            Assert.Equal(3 + height * (2 + 16), servers[Chunk.IndexOf(1, 3, 2)]);
            Assert.Equal(errors, log.Errors.Count());
        }
        finally
        {
            Model.Map.Map.InitHeight(128);
        }
    }

    [Fact]
    public void OutsideTheWorldNothingIsReadOrWritten()
    {
        // One cell above the world, one below it, and one in a column that isn't loaded.
        foreach (var position in new[] { new Vector3i(0, 128, 0), new Vector3i(0, -1, 0), new Vector3i(200, 5, 0) })
        {
            _world[position] = (Ids.StoneId, 0);
            _world.Map.SetLightValue(LightType.Sky, position.X, position.Y, position.Z, 7);
            Assert.True(_world.Map.GetBlockData(position).IsStub);
            _world.Changes.Clear();
        }

        _world.Map.PutBlockData(Ids.SnowId, 0, new Vector3i(0, 128, 0), sendEvent: true, notifyNeighbour: true);
        Assert.Empty(_world.Changes);
        // Counted with y first, (0, 128, 0) would have the index 128, which is that of (0, 0, 1).
        // A write without a check of the height would turn up there.
        Assert.Equal(default, _world[new Vector3i(0, 0, 1)]);
    }

    [Fact]
    public void AColumnTakesLittleMoreMemoryThanItsCells()
    {
        var columns = new Chunk[100];
        var before = GC.GetTotalMemory(forceFullCollection: true);
        for (var i = 0; i < columns.Length; i++)
            columns[i] = _world.CreateChunk(new Vector2i(i, 0));
        var perColumn = (GC.GetTotalMemory(forceFullCollection: true) - before) / columns.Length;
        // Keeps the columns reachable until after the second measurement; otherwise the collection
        // could free them and the difference would be too small.
        GC.KeepAlive(columns);
        // Four bytes per cell, and at most a tenth more for everything else in a column.
        Assert.InRange(perColumn, Chunk.BLOCKS_COUNT * 4, Chunk.BLOCKS_COUNT * 4 * 1.1);
    }

    [Fact]
    public void UnknownBlocksGetOnePlaceholderHoweverManyThreadsAsk()
    {
        var kinds = new Block[64];
        // All threads ask for an id that has no kind, so they compete to create its placeholder.
        // One object must win and be given to all.
        Parallel.For(0, kinds.Length, i => kinds[i] = _world.Blocks[3000]);
        Assert.Single(kinds.Distinct());
        Assert.Equal(("Unknown", 3000), (kinds[0].KeyName, kinds[0].Id));
        Assert.Same(_world.Map, kinds[0].Map);
        Assert.Single(_world.Blocks.Cast<Block>(), block => block.Id == 3000);
    }

    /// <summary>Land is loaded as a disc.</summary>
    [Fact]
    public void ASpawnZoneReachesAsFarAsItsOutermostColumns()
    {
        foreach (var step in Vector2i.Directions)
            _world.Map.GetChunk(step).IsSpawnChunk = true;
        var zone = _world.Map.GetSpawnZoneCenterAndSize();
        // Columns -1 to 1 make a size of 3. Their outer edges lie at -1 and 2, so the centre is
        // 0.5, in columns and not in cells.
        Assert.Equal((new Vector2(0.5f), new Vector2i(3, 3)), (zone.First, zone.Second));
    }

    [Fact]
    public void BodiesMeetFencesThatStandInTheCellBelow()
    {
        _world[new Vector3i(5, 64, 5)] = (Ids.FenceId, 0);
        // This box lies wholly above y 65, in the empty cell over the fence, so the search for
        // collisions has to look one cell further down.
        var feet = new Bounds(new System.Numerics.Vector3(5.5f, 65.3f, 5.5f), new System.Numerics.Vector3(0.3f, 0.2f, 0.3f));
        Assert.True(_world.Map.CollidedWithBlocks(feet));
        Assert.False(_world.Map.CollidedWithBlocks(new Bounds(feet.Center + System.Numerics.Vector3.UnitY * 0.2f, feet.Extents)));
    }
}
