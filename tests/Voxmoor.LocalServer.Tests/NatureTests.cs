/*
 * Checks what liquids, fire, grass and trees do when nobody steers them. Each test makes a
 * Wilderness of its own from a function that gives the height of the ground at x and z, so the
 * land is known to the cell and apart from the rooms of other tests. Changes go in through Edits,
 * Rest lets their consequences play out, and the cells are then counted or compared. Growth of
 * grass and trees is driven directly through Nature instead. Everything on the land happens inside
 * one Loop.Ask.
 */
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Tests;

/// <summary>What the land does by itself.</summary>
public class NatureTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>Slopes of 1:1, 1:3 and 1:7, a slope that goes down on two sides of each block, and one high above the plain.</summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(3, 0, 1)]
    [InlineData(7, 0, 1)]
    [InlineData(2, 1, 1)]
    [InlineData(1000, 0, 30)]
    public async Task ASpringFeedsABrookAndAllOfItDriesWithoutTheSpring(int run, int aslant, int above)
    {
        foreach (var liquid in new[] { Ids.WaterId, Ids.LavaId })
        {
            await fixture.Server.Realm.Loop.Ask(() =>
            {
                // Whole division makes the steps: with a run of 3, x 0 to 2 lies at 90 and x 3 to
                // 5 at 89. A run of 1000 leaves the land flat.
                int Height(int x, int z) => 90 - ((x + (aslant * z)) / run);
                var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, Height);
                // At least one free cell is left between the spring and the ground. On the 1:1
                // slope the ground is at 74 and the spring at 76.
                var spring = new BlockPos(16, Height(16, 40) + 1 + above, 40);
                land.Room.Edits.Set(spring, liquid);
                land.Rest();
                // The lower bound shows that a brook did run, and the upper one that it didn't
                // flood the land.
                Assert.InRange(land.Count(Cells.IsFluid), 30, 600);

                land.Room.Edits.Remove(spring);
                land.Rest();
                Assert.Equal(0, land.Count(Cells.IsFluid));
                return 0;
            });
        }
    }

    [Fact]
    public async Task ALakeClosesAgainWhereWaterWasTaken() => await fixture.Server.Realm.Loop.Ask(() =>
    {
        var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60);
        // Three layers of 5 by 5 let into the ground, the highest level with it. Cell 37, for
        // example, is x 42, y 59, z 42.
        var lake = Enumerable.Range(0, 75).Select(cell => new BlockPos(40 + (cell % 5), 58 + (cell / 25), 40 + (cell / 5 % 5))).ToList();
        lake.ForEach(cell => land.Room.Edits.Set(cell, Ids.StillWaterId));
        // Takes out the middle column through all three layers.
        foreach (var taken in lake.Where(cell => cell is { X: 42, Z: 42 }))
            land.Room.Edits.Remove(taken);
        land.Rest();
        // Data 0 is a full source. Flowing water that merely ran into the gap would have another
        // value, and the count below shows that none spilled over.
        Assert.All(lake, cell => Assert.Equal((true, 0), (Cells.IsWater(land.Room.Chunks[cell].Id), land.Room.Chunks[cell].Data)));
        Assert.Equal(lake.Count, land.Count(Cells.IsFluid));
        return 0;
    });

    /// <summary>Nine springs on a plain with holes, where somebody digs, builds and pours within the reach of their search for a drop.</summary>
    [Fact]
    public async Task WhatHasRunStaysAsItIsWhenTheLandIsLoadedAgain() => await fixture.Server.Realm.Loop.Ask(() =>
    {
        var dice = new Random(2);
        // Holes one block deep; a place drawn twice counts once in the set, so there may be fewer
        // than 120.
        var holes = Enumerable.Range(0, 120).Select(_ => (dice.Next(96), dice.Next(96))).ToHashSet();
        var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (x, z) => holes.Contains((x, z)) ? 59 : 60);
        var springs = Enumerable.Range(0, 9).Select(i => new BlockPos(20 + (i / 3 * 28), 61, 20 + (i % 3 * 28))).ToList();
        springs.ForEach(spring => land.Room.Edits.Set(spring, dice.Next(3) == 0 ? Ids.LavaId : Ids.WaterId));
        land.Rest();
        for (var step = 0; step < 6; step++)
        {
            foreach (var spring in springs)
            {
                // Up to 7 cells off to each side, at the height of the spring or in the ground
                // below it.
                var at = spring + (dice.Next(-7, 8), -dice.Next(2), dice.Next(-7, 8));
                // Of eight numbers one pours water, one lava, two build stone and the other four
                // dig.
                land.Room.Edits.Set(at, dice.Next(8) switch { 0 => Ids.StillWaterId, 1 => Ids.LavaId, < 4 => Ids.StoneId, _ => 0 });
            }
            land.Rest();
        }
        // The copy starts from the saved cells alone. If it changes during its rest, the first
        // land had not really settled or its cells don't tell its whole state.
        var again = land.LoadedAgain();
        again.Rest();
        Assert.Equal(land.Cells, again.Cells);
        return 0;
    });

    [Fact]
    public async Task FireGoesWithItsGroundOrWithTheWallThatItClingsTo() => await fixture.Server.Realm.Loop.Ask(() =>
    {
        var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60);
        // The second fire hangs four blocks above the ground, so the plank beside it is all that
        // it has.
        BlockPos onGround = new(40, 61, 40), onWall = new(50, 65, 40), wall = onWall + (1, 0, 0);
        land.Room.Edits.Set(wall, Ids.WoodenPlanksId);
        land.Room.Edits.Set(onGround, Ids.FireId);
        land.Room.Edits.Set(onWall, Ids.FireId);
        land.Rest();
        // Both fires must last while they are held; otherwise the 0 at the end would prove
        // nothing.
        Assert.Equal(2, land.Count(id => id == Ids.FireId));

        land.Room.Edits.Remove(onGround.Down);
        land.Room.Edits.Remove(wall);
        land.Rest();
        Assert.Equal(0, land.Count(id => id == Ids.FireId));
        return 0;
    });

    [Fact]
    public async Task TheMeadowGoesOnOneBlockHigherAndLower()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "shepherd");
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60);
            var (room, slope) = (land.Room, new BlockPos(66, 70, 64));
            land.Enter(fixture.Server.Realm.Online[client.Id]);
            // Three blocks in a stair from y 70 down to 68, with grass on the middle one only, so
            // it has to spread one up and one down. They float above the plain, clear of its
            // ground.
            room.Edits.Set(slope, Ids.DirtId);
            room.Edits.Set(slope + (-1, -1, 0), Ids.DirtWithGrassId);
            room.Edits.Set(slope + (-2, -2, 0), Ids.DirtId);
            // Growth is left to chance, so this runs until no dirt remains, for at most 20,000
            // calls.
            for (var tick = 0; tick < 200_000 && land.Count(id => id == Ids.DirtId) > 0; tick += 10)
                room.Nature.Tick(tick);
            Assert.Equal(3, land.Count(id => id == Ids.DirtWithGrassId));
            return 0;
        });
    }

    [Fact]
    public async Task ATreeLeavesRoomForWhoStandsBesideIt()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "gardener");
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60);
            var player = land.Enter(fixture.Server.Realm.Online[client.Id]);
            for (var kind = 0; kind < 8; kind++)
            {
                // Two rows of four, 20 blocks apart, so the trees don't touch. Kind 6 stands at x
                // 50, z 40.
                var sapling = new BlockPos(10 + (kind % 4 * 20), 61, 20 + (kind / 4 * 20));
                // Just outside the sapling's cell but within reach of a trunk two cells wide,
                // which would cover x up to sapling.X + 2.
                player.Place = Place.On(sapling) with { X = sapling.X + 1.9 };
                land.Room.Nature.GrowTree(sapling, kind);
                // The kind stands on both sides only so that a failure names it. The wood check
                // makes sure that a tree did grow.
                Assert.Equal((kind, Ids.WoodId, true), (kind, land.Room.Chunks[sapling].Id, Ground.HasRoom(land.Room.Chunks, player.Place, BodySizes.Player)));
            }
            return 0;
        });
    }
}
