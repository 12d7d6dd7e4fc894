/*
 * Checks generated land by making it from fixed seeds and reading it back: repeatability, valid
 * block data, the drawn map, and whether players can arrive, walk and get out again. Tests that
 * cross column borders use Survival, which pairs a generator with a lookup from block position to
 * block id, making a column when one of its blocks is first asked for. The walking searches hand
 * that lookup to StepsFrom, which turns blocks into possible moves, and go through the resulting
 * graph breadth first. Parallel tests build a separate lookup per server, since its cache is not
 * synchronised.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class TerrainTests
{
    [Fact]
    public void TheSameSeedGivesTheSameLandInAnyOrder()
    {
        var first = new Generator(7);
        var second = new Generator(7);
        // Gives x and z from -2 to 1, so columns on both sides of zero are covered.
        var places = Enumerable.Range(0, 16).Select(i => new ChunkPos((i % 4) - 2, (i / 4) - 2)).ToArray();
        var forward = places.Select(first.Make).ToArray();
        // The second Reverse puts the results back into the order of places, so that index i means
        // the same column in both arrays although they were made in opposite order.
        var backward = places.Reverse().Select(second.Make).Reverse().ToArray();

        for (var i = 0; i < places.Length; i++)
        {
            Assert.Equal(forward[i].Ids, backward[i].Ids);
            Assert.Equal(forward[i].Data, backward[i].Data);
        }
        // Without this, a generator that ignored its seed would pass the comparison above.
        Assert.NotEqual(forward[0].Ids, new Generator(8).Make(places[0]).Ids);
    }

    [Fact]
    public void EveryCellHoldsAKnownBlockWithAllowedData()
    {
        foreach (var seed in (long[])[1, 4])
        {
            var generator = new Generator(seed);
            // The threads share one generator, so this also needs Make to bear concurrent calls.
            // The 100 columns lie 6 apart: i = 0 gives (-30, -30) and i = 99 gives (24, 24).
            Parallel.For(0, 100, i =>
            {
                var column = generator.Make(new ChunkPos((i % 10 * 6) - 30, (i / 10 * 6) - 30));
                for (var index = 0; index < Column.CellCount; index++)
                {
                    var kind = BlockKinds.Find(column.Ids[index]);
                    Assert.True(kind != null && column.Data[index] <= kind.MaxMetadata, $"Block {column.Ids[index]}:{column.Data[index]}");
                    // Data 1 is demanded when the next cell holds snow and forbidden when it
                    // doesn't. Reading index + 1 has no bounds check, so it relies on no such
                    // block lying in the very last cell of a column.
                    if (kind.Id == Ids.DirtWithGrassId)
                        Assert.Equal(column.Ids[index + 1] == Ids.SnowId, column.Data[index] == 1);
                }
            });
        }
    }

    [Fact]
    public void TheDrawnMapShowsWaterWhereWaterIs()
    {
        var (shape, pixels) = (new Shape(4), new MapPicture(4).Draw());
        var wet = 0;
        // Steps of 37 and 41 give 28 by 25, that is 700 samples. The range at the end therefore
        // demands at least 20 wet and at least 100 dry ones, so neither case goes untested.
        for (var x = -500; x < 500; x += 37)
        {
            for (var z = -500; z < 500; z += 41)
            {
                // A pixel takes four entries. Rows run against z, so z = Reach - 1 is in row 0,
                // while x = -Reach is in column 0.
                var at = (((Shape.Reach - 1 - z) * MapPicture.Size) + x + Shape.Reach) * 4;
                var isWet = (short)shape.HeightAt(x, z) < Shape.SeaLevel - 1;
                Assert.Equal(isWet, pixels[at + 2] > pixels[at] + 60);
                wet += isWet ? 1 : 0;
            }
        }

        Assert.InRange(wet, 20, 600);
    }

    [Fact]
    public void PlayersArriveOnFirmGroundInTheOpen()
    {
        // One land in 300 has a cave right there: server 324 is among these.
        Parallel.For(200, 400, server =>
        {
            var generator = new Generator(RoomList.SeedOf(RoomKind.Survival, server));
            var spawn = generator.Spawn;
            var column = generator.Make(ChunkPos.OfBlock(spawn.X, spawn.Z));
            var (ground, feet, head) = (At(spawn.Y - 1), At(spawn.Y), At(spawn.Y + 1));
            Assert.True(Cells.IsCube(ground) && feet == Ids.AirId && head == Ids.AirId, $"{server}: {ground} {feet} {head}");

            // The mask turns a world coordinate into one within the column, for negative values
            // too: -1 & 15 is 15.
            int At(int y) => column.Ids[Column.IndexOf(spawn.X & 15, y, spawn.Z & 15)];
        });
    }

    [Fact]
    public void FromTheArrivalOneWalksIntoTheHouseBesideIt()
    {
        Parallel.For(300, 340, server =>
        {
            var (generator, land) = Survival(RoomList.SeedOf(RoomKind.Survival, server));
            var start = new BlockPos(generator.Spawn.X, generator.Spawn.Y, generator.Spawn.Z);
            var (open, seen) = (new Queue<BlockPos>([start]), new HashSet<BlockPos> { start });
            var isInside = false;
            while (!isInside && open.TryDequeue(out var at))
            {
                // A bed directly to the west at foot height is the sign of having got inside.
                isInside = land(at + (-1, 0, 0)) == Ids.BedBlockId;
                // The limit of 49 blocks each way ends the search on land that would otherwise go
                // on. seen.Add both tests and marks, so a cell is queued only once.
                foreach (var next in StepsFrom(at, land).Where(next => Math.Abs(next.X - start.X) < 50 && Math.Abs(next.Z - start.Z) < 50 && seen.Add(next)))
                    open.Enqueue(next);
            }
            Assert.True(isInside, $"{server}");
        });
    }

    /// <summary>What players once put into its chest was saved, but not the chest, wherever nobody has changed a block since.</summary>
    [Theory]
    [InlineData(RoomKind.Survival, 4, -54, 65, -6)]
    [InlineData(RoomKind.Survival, 17, -50, 69, -26)]
    [InlineData(RoomKind.SurvivalPro, 4, 52, 66, -255)]
    public void AHouseStaysWhereItIs(long room, long server, int x, int y, int z)
    {
        // The expected positions are fixed, so this fails when a change to SeedOf or to the
        // generator moves one of these chests.
        var (_, land) = Survival(RoomList.SeedOf(room, server));
        Assert.Equal(Ids.ChestId, land(new BlockPos(x, y, z)));
    }

    /// <summary>There one may dig into the house beside the arrival, too.</summary>
    [Fact]
    public void OnAnOwnMapNoHouseMoves()
    {
        var chest = new BlockPos(-97, 72, -77);
        Assert.Equal(Ids.ChestId, new Generator(1009, isOwned: true).Make(chest.Chunk).Ids[chest.Index]);
    }

    [Fact]
    public void FlatLandHasWoodWaterAndOreWhereOneHasToLiveOnIt()
    {
        int[] needed = [Ids.WoodId, Ids.StillWaterId, Ids.CoalOreId, Ids.IronOreId, Ids.DiamondOreId];
        for (var seed = 1; seed <= 20; seed++)
        {
            Assert.All(needed, id => Assert.Contains((short)id, Around(pGameMode.Survival)));
            Assert.DoesNotContain(needed, id => Around(pGameMode.Creative).Contains((short)id));

            // Makes the 36 columns from -3 to 2 in x and z anew at each call and gathers the
            // distinct ids in them.
            HashSet<short> Around(pGameMode mode) =>
                [.. from cell in Enumerable.Range(0, 36) from id in new Arena(mode, seed).Make(new ChunkPos((cell / 6) - 3, (cell % 6) - 3)).Ids select id];
        }
    }

    [Fact]
    public void NoMountainIsCutOffAtTheTop()
    {
        foreach (var seed in (long[])[4, RoomList.SeedOf(RoomKind.Survival, 4)])
        {
            var shape = new Shape(seed);
            // Samples every fourth block from -512 to 508 and counts the samples at each height,
            // the greatest height first.
            var levels = Enumerable.Range(0, 256 * 256).AsParallel().Select(cell => (int)shape.HeightAt((cell / 256 * 4) - 512, (cell % 256 * 4) - 512))
                .GroupBy(height => height).OrderByDescending(level => level.Key).Select(level => level.Count()).ToList();
            // Peaks narrow upwards, so the top level should have fewer samples than the one below.
            // Were heights capped, say at 120, all that would have been 121 or more would pile up
            // in the top level.
            Assert.True(levels[0] < levels[1], $"{seed}: {levels[0]} {levels[1]}");
        }
    }

    [Fact]
    public void TravellersComeOutBeforeAPortalAndCanWalkBackIntoIt()
    {
        var portals = 0;
        foreach (var seed in Seeds)
        {
            var (generator, land) = Survival(seed);
            // OfType drops the regions for which there is no site; the total at the end notices if
            // any of the nine is lacking.
            foreach (var site in Generator.RegionMiddles().Select(generator.PortalIn).OfType<Site>())
            {
                portals++;
                var (at, step) = (new BlockPos(site.X, site.Y, site.Z), site.Yaw == 0 ? 1 : -1);
                for (var steps = 0; land(at) != Ids.NetherPortalId; steps++)
                {
                    var (floor, feet, head) = (land(at.Down), land(at), land(at.Up));
                    // The bound on steps also ends the loop: a walk that hasn't met the portal
                    // after eight steps fails here.
                    Assert.True(steps < 8 && Cells.IsOpen(feet) && Cells.IsOpen(head) && !Cells.IsOpen(floor), $"{seed}: {site}, {at}: {floor} {feet} {head}");
                    at += (0, 0, step);
                    // Follows the ground by at most one block up or down. After a deeper drop the
                    // floor is still open, which the assertion in the next round reports.
                    at = Cells.IsOpen(land(at)) ? Cells.IsOpen(land(at.Down)) ? at.Down : at : at.Up;
                }
                // Looks at 5 by 5 cells, x from -2 to 2 and y from -1 to 3 around the portal cell
                // reached. The counts fit only if that cell is the middle of the bottom row: 3 by
                // 3 portal cells within a ring of 16 obsidian.
                var frame = Enumerable.Range(0, 25).Select(cell => land(at + ((cell / 5) - 2, (cell % 5) - 1, 0)));
                Assert.Equal((9, 16), (frame.Count(id => id == Ids.NetherPortalId), frame.Count(id => id == Ids.ObsidianId)));
            }
        }
        Assert.Equal(9 * Seeds.Length, portals);
    }

    [Fact]
    public void TheEdgeOfTheSpawnZoneCutsThroughNoBuilding()
    {
        int[] built = [Ids.FenceId, Ids.FarmlandId, Ids.WoodenPlanksId, Ids.CobbleId, Ids.StoneBrickId, Ids.GrassPath, Ids.DarkOakStairsId];
        foreach (var seed in Seeds)
        {
            var (generator, land) = Survival(seed);
            var spawn = generator.Spawn;
            var around = Enumerable.Range(0, 80 * 80).Select(cell => new BlockPos(spawn.X - 40 + (cell / 80), 0, spawn.Z - 40 + (cell % 80)));
            // Pairing each cell with its neighbours towards +x and +z is enough to meet every
            // border between two cells once.
            foreach (var (at, side) in around.SelectMany(at => new[] { (at, at + (1, 0, 0)), (at, at + (0, 0, 1)) }))
            {
                // Only pairs with one cell inside the zone and one outside matter. Asking this
                // first avoids reading the land for the others.
                if (generator.Spawn.IsAmid(at.Chunk) != generator.Spawn.IsAmid(side.Chunk))
                {
                    // Covers heights 60 to 99. The test fails if both sides of the border have a
                    // listed block at the same height.
                    Assert.DoesNotContain(Enumerable.Range(60, 40), y =>
                        built.Contains(land(at with { Y = y })) && built.Contains(land(side with { Y = y })));
                }
            }
        }
    }

    /// <summary>There one can neither dig nor build, so a hole without a way out would be a trap.</summary>
    [Fact]
    public void FromEveryPlaceInTheSpawnZoneOneGetsBackOrAway()
    {
        foreach (var seed in Seeds)
        {
            var (generator, land) = Survival(seed);
            var spawn = generator.Spawn;
            var start = new BlockPos(spawn.X, spawn.Y, spawn.Z);
            // The first search notes for each cell reached all the cells that lead to it, so that
            // the second can follow the moves backwards. This is needed because moves may be
            // one-way, as a fall is.
            var (open, from) = (new Queue<BlockPos>([start]), new Dictionary<BlockPos, List<BlockPos>> { [start] = [] });
            var safe = new HashSet<BlockPos> { start };
            while (open.TryDequeue(out var at))
            {
                foreach (var next in StepsFrom(at, land))
                {
                    if (!from.TryGetValue(next, out var ways))
                    {
                        from[next] = ways = [];
                        // Leaving the zone counts as getting away. Such cells aren't searched
                        // further, which keeps the search near the zone.
                        if (!spawn.IsAmid(next.Chunk))
                            safe.Add(next);
                        else
                            open.Enqueue(next);
                    }
                    // Must also happen for cells already known, or a way back through them would
                    // be missed.
                    ways.Add(at);
                }
            }

            // Spreads backwards from the start and the cells outside. The queue holds a copy, so
            // safe can grow meanwhile.
            open = new Queue<BlockPos>(safe);
            while (open.TryDequeue(out var at))
            {
                foreach (var before in from[at].Where(safe.Add))
                    open.Enqueue(before);
            }

            // Every safe cell is also a key of from, so equal counts mean that none is left over.
            // A pit one can fall into but not leave would be in from alone.
            Assert.True(safe.Count == from.Count, $"{seed}: {string.Join(' ', from.Keys.Except(safe).Take(5))}");
        }
    }

    /// <summary>Where somebody gets to with one step, one stroke or a fall.</summary>
    private static IEnumerable<BlockPos> StepsFrom(BlockPos at, Func<BlockPos, int> land)
    {
        var isWet = Cells.IsWater(land(at));
        if (isWet && HasRoom(at.Down))
            yield return at.Down;
        // Rising needs water above as well; from the surface one gets out by the sideways moves
        // below.
        if (isWet && Cells.IsWater(land(at.Up)) && HasRoom(at.Up))
            yield return at.Up;
        foreach (var side in new[] { at + (1, 0, 0), at + (-1, 0, 0), at + (0, 0, 1), at + (0, 0, -1) })
        {
            if (HasRoom(side))
            {
                var place = side;
                // Falls any depth, ending in water or on the first floor: from y 70 with solid
                // ground at 65 one lands at 66.
                while (!Cells.IsWater(land(place)) && Cells.IsOpen(land(place.Down)))
                    place = place.Down;
                yield return place;
            }
            else if (HasRoom(side.Up) && IsOpen(at.Up.Up) && !IsFence(land(side)))
            {
                // A climb of one block, say from y 70 to 71, needs 71 and 72 free at the side and
                // 72 free above one's own head. Fences and gates count as too high to climb.
                yield return side.Up;
            }
        }

        bool HasRoom(BlockPos feet) => IsOpen(feet) && IsOpen(feet.Up);
        // Wider than Cells.IsOpen, as water and doors don't stop a walker here.
        bool IsOpen(BlockPos cell) => land(cell) is var id && (Cells.IsOpen(id) || Cells.IsWater(id) || Halves.IsDoor(id));
        bool IsFence(int id) => id == Ids.FenceId || Switches.IsGate(id);
    }

    /// <summary>The survival maps of seven servers. The last one has a cave below the arrival.</summary>
    private static readonly long[] Seeds = [.. Enumerable.Range(1, 6).Append(324).Select(server => RoomList.SeedOf(RoomKind.Survival, server))];

    private static (Generator Generator, Func<BlockPos, int> Land) Survival(long seed)
    {
        var generator = new Generator(seed, hasPortals: true);
        // Belongs to the returned lookup and keeps each column made, so long searches don't
        // generate the same land again.
        var made = new Dictionary<ChunkPos, Column>();
        return (generator, Land);

        int Land(BlockPos at)
        {
            if (!made.TryGetValue(at.Chunk, out var column))
                made[at.Chunk] = column = generator.Make(at.Chunk);
            return column.Ids[at.Index];
        }
    }
}
