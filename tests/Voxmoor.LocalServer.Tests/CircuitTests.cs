/*
 * Checks how power spreads from levers, detectors and bodies on plates to whatever stands beside
 * them, and how it goes away again with its source. The tests lay out blocks, switch or wake
 * something, let the room go on for a while and then compare the ids and data of the cells. Edits
 * places blocks as the game does, while Chunks writes them directly, as if they had been loaded.
 * Building and switching happen on the realm's loop, through Do. In the data of a door or gate,
 * bit 4 tells that it is open.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class CircuitTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// Lever, wire over a step, repeater, wire, lamp; a door beside the first wire and a torch on a live block. Everything follows
    /// the lever, the torch the other way round.
    /// </summary>
    [Fact]
    public async Task PowerGoesAlongWiresAndThroughRepeaters()
    {
        var (client, player) = await fixture.Enter("electrician");
        await using var _ = client;
        var room = player.Room;
        var start = player.Place.Block + (-6, 12, 4);
        // This hides the Do of the class, because reading the wires has to bring back a result
        // from the loop.
        Task<T> Do<T>(Func<T> work) => fixture.Server.Realm.Loop.Ask(work);
        await Do(() =>
        {
            for (var x = 0; x < 12; x++)
            {
                // A stone floor three blocks wide carries the wires in the middle and the door and
                // torch at their side.
                for (var z = -1; z <= 1; z++)
                    room.Edits.Set(start + (x, -1, z), Ids.StoneId);
            }

            room.Edits.Set(start, Ids.LeverId, 5);
            for (var x = 1; x <= 3; x++)
                room.Edits.Set(start + (x, 0, 0), Ids.RedstoneDustBlockId);
            // The step: the wire climbs onto this stone and comes down behind it. The same stone
            // holds the torch, which goes out as soon as the wire on top has power.
            room.Edits.Set(start + (4, 0, 0), Ids.StoneId);
            room.Edits.Set(start + (4, 1, 0), Ids.RedstoneDustBlockId);
            room.Edits.Set(start + (5, 0, 0), Ids.RedstoneDustBlockId);
            room.Edits.Set(start + (6, 0, 0), Ids.RepeaterId, 1);
            room.Edits.Set(start + (7, 0, 0), Ids.RedstoneDustBlockId);
            room.Edits.Set(start + (8, 0, 0), Ids.RedstoneLampOffId);
            room.Edits.Put(start + (2, 0, 1), Ids.WoodDoorId, 1, 0);
            room.Edits.Set(start + (4, 0, 1), Ids.RedTorchOnId, 4 - 1);
            return true;
        });

        // The second round shows that switching off has left nothing behind that would disturb
        // switching on again.
        for (var round = 0; round < 2; round++)
        {
            foreach (var isOn in (bool[])[true, false])
            {
                await Do(() => room.Switches.Use(player, start, Ids.LeverId, room.Chunks[start].Data));
                await ServerFixture.Pass(room, 14);
                int At(int x, int y = 0, int z = 0) => room.Chunks[start + (x, y, z)].Data;
                var seen = await Do(() =>
                    (At(1), At(4, 1), At(7), room.Chunks[start + (8, 0, 0)].Id, At(2, 0, 1) & 4, At(2, 1, 1) & 4, room.Chunks[start + (4, 0, 1)].Id));
                // Strength falls by one with each wire: 15, 14, 13 up to the step, then 12 on top
                // of it. Behind the repeater it is 15 again. The door is read at both halves,
                // which must agree.
                Assert.Equal(isOn ? (15, 12, 15, Ids.RedstoneLampOnId, 4, 4, Ids.RedTorchOffId) : (0, 0, 0, Ids.RedstoneLampOffId, 0, 0, Ids.RedTorchOnId),
                    seen);
            }
        }
    }

    /// <summary>
    /// A lever on a block that drives a lamp behind it, and another one beside a door's upper half. At last both levers are dug.
    /// </summary>
    [Fact]
    public async Task WhatGotPowerThroughABlockLosesItWithTheSource()
    {
        const int onTheWestSide = 2;
        var (client, player) = await fixture.Enter("digger of levers");
        await using var _ = client;
        var room = player.Room;
        var start = player.Place.Block + (-6, 12, -4);
        // The first lever, its stone and the lamp stand in one row at x 0, 1 and 2. The second
        // lever is one block higher at x 4, so that its stone at x 5 touches the upper half of the
        // door at x 6.
        BlockPos[] levers = [start, start + (4, 1, 0)];
        var (lamp, door) = (start + (2, 0, 0), start + (6, 0, 0));
        await Do(() =>
        {
            foreach (var lever in levers)
            {
                // The stone comes first, so that the lever has something to hang on when it is
                // set.
                room.Edits.Set(lever + (1, 0, 0), Ids.StoneId);
                room.Edits.Set(lever, Ids.LeverId, onTheWestSide);
            }
            room.Edits.Set(lamp, Ids.RedstoneLampOffId);
            room.Edits.Set(door.Down, Ids.StoneId);
            room.Edits.Put(door, Ids.IronDoorId, 0, 0);
            foreach (var lever in levers)
                room.Switches.Use(player, lever, Ids.LeverId, room.Chunks[lever].Data);
        });
        await ServerFixture.Pass(room, 3);
        Assert.Equal((Ids.RedstoneLampOnId, 4), (room.Chunks[lamp].Id, room.Chunks[door].Data & 4));

        // The levers are still on when they go. Lamp and door are two blocks away from them, so
        // the loss has to be passed on through the stone between.
        await Do(() => Array.ForEach(levers, lever => room.Edits.Remove(lever)));
        await ServerFixture.Pass(room, 3);
        Assert.Equal((Ids.RedstoneLampOffId, 0), (room.Chunks[lamp].Id, room.Chunks[door].Data & 4));
    }

    [Fact]
    public async Task WhatIsBesideADaylightDetectorFollowsItAlsoWhenTheDayChangedMeanwhile()
    {
        var (client, player) = await fixture.Enter("early riser");
        await using var _ = client;
        var room = player.Room;
        var detector = player.Place.Block + (-6, 16, 4);
        // The door stands one block lower than the detector, so that only its upper half is beside
        // it. The gate is level with it.
        var (gate, door) = (detector + (1, 0, 0), detector + (-1, -1, 0));
        foreach (var wasOpen in (bool[])[true, false])
        {
            // What is written past all rules is what was loaded.
            await Do(() =>
            {
                // The data is chosen by the hour so that the detector calls for the opposite of
                // what its neighbours show. With open neighbours it is 32 by day and 0 by night,
                // and both must lead to closing; with closed ones it is the other way round.
                room.Chunks.Set(detector, Ids.DaylightDetectorId, room.IsDay != wasOpen ? 0 : 32);
                var state = wasOpen ? 4 | ChunkPacker.Powered : 0;
                room.Chunks.Set(gate, Ids.FenceGateId, state);
                room.Chunks.Set(door, Ids.IronDoorId, state);
                // An upper half carries 8 and, when open, 4 more: 12 or 8.
                room.Chunks.Set(door.Up, Ids.IronDoorId, wasOpen ? 12 : 8);
                // The cells were written directly, so each is woken by hand to make the circuits
                // look at it.
                foreach (var at in (BlockPos[])[gate, door, door.Up, detector])
                    room.Circuits.Wake(at);
            });
            await ServerFixture.Pass(room, 3);
            var isOpen = wasOpen ? 0 : 4;
            Assert.Equal((isOpen, isOpen), (room.Chunks[gate].Data & 4, room.Chunks[door].Data & 4));
        }
    }

    /// <summary>Each thing stands beside a lever in another chunk. Somebody uses it while it has power, and then some of the levers.</summary>
    [Fact]
    public async Task WhatHasPowerDoesTheSameWhenItIsLoadedInMidAction()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "night watchman");
        await Do(() =>
        {
            var land = new Wilderness(fixture.Server.Realm, RoomKind.Creative, (_, _) => 60);
            var (room, player) = (land.Room, land.Enter(fixture.Server.Realm.Online[client.Id]));
            int[] things = [Ids.WoodDoorId, Ids.IronDoorId, Ids.FenceGateId, Ids.TrapDoorId, Ids.NoteBlockId, Ids.RedstoneLampOffId];
            // Chunks are 16 blocks wide. The things at x 16 and 48 begin a chunk, while their
            // levers at x 15 and 47 lie in the one before. Six blocks between the rows keep the
            // pairs apart.
            var places = things.SelectMany((id, i) => new[] { (id, new BlockPos(16, 61, 4 + (6 * i))), (id, new BlockPos(48, 61, 4 + (6 * i))) }).ToList();
            foreach (var (id, at) in places)
            {
                room.Edits.Put(at, id, 0, 0);
                room.Edits.Set(at + (-1, 0, 0), Ids.LeverId, 5);
                Use(at + (-1, 0, 0));
            }
            land.Rest();
            places.ForEach(place => Use(place.Item2));
            land.Rest();
            // Only the levers at x 15 are used a second time. The things at x 48 keep their power,
            // so both cases are compared after loading.
            foreach (var (_, at) in places.Where(place => place.Item2.X == 16))
                Use(at + (-1, 0, 0));

            // This has to come before the land rests, while the effects of the last switching are
            // still under way. Both lands then come to rest by themselves and must end with the
            // same cells.
            var again = land.LoadedAgain();
            land.Rest();
            again.Rest();
            Assert.Equal(land.Cells, again.Cells);

            // Id and data are read at the moment of use, since earlier switching may have changed
            // both.
            void Use(BlockPos at) => room.Switches.Use(player, at, room.Chunks[at].Id, room.Chunks[at].Data);
        });
    }

    /// <summary>
    /// The greatest data value of each kind must come back from Shown unchanged, which fails if the
    /// power bit lies within it. Leaves are excepted.
    /// </summary>
    [Fact]
    public void NoBlockLosesAnythingToTheBitThatTellsOfPower() =>
        Assert.All(BlockKinds.All.Where(kind => kind.Id != Ids.LeavesId), kind => Assert.Equal(kind.MaxMetadata, ChunkPacker.Shown(kind.Id, kind.MaxMetadata)));

    [Fact]
    public async Task AFenceReachesTheGateBesideItAlsoWhenThatHasPower() => await Do(() =>
    {
        var (chunks, fence) = (new Wilderness(fixture.Server.Realm, RoomKind.Creative, (_, _) => 60).Room.Chunks, new BlockPos(8, 61, 8));
        chunks.Set(fence, Ids.FenceId, 0);
        chunks.Set(fence + (1, 0, 0), Ids.FenceGateId, ChunkPacker.Powered);
        // At x 8.8 the place is still in the fence's own cell, on the side towards the gate at x
        // 9. It is blocked only if the fence reaches out to that gate.
        Assert.False(Ground.HasRoom(chunks, Place.On(fence) with { X = fence.X + 0.8 }, default));
    });

    [Fact]
    public async Task APlateStaysDownUnderTheEdgeOfABodyAndCreaturesTreadOnIt()
    {
        var (client, player) = await fixture.Enter("trapper");
        await using var _ = client;
        var room = player.Room;
        var plate = player.Place.Block;
        await Do(() =>
        {
            // The plate's cell ends at 1.0, so his middle is 0.2 beside it and only the edge of
            // his body is above. He is moved before the plate is set, so that it is never without
            // him.
            player.Place = Place.On(plate) with { X = plate.X + 1.2 };
            room.Edits.Set(plate.Down, Ids.StoneId);
            room.Edits.Set(plate, Ids.StonePressurePlateId, 1);
        });
        await ServerFixture.Pass(room, 50);
        Assert.Equal(1, room.Chunks[plate].Data);

        await Do(() => player.Place = Place.On(plate) with { X = plate.X + 4 });
        await ServerFixture.Pass(room, 50);
        Assert.Equal(0, room.Chunks[plate].Data);

        await Do(() => room.Life.Add(new Mob(room, MobKind.All[pMapEntityType.MagicFlower], Place.On(plate))));
        await ServerFixture.Pass(room, 10);
        Assert.Equal(1, room.Chunks[plate].Data);
        await ServerFixture.Clear(room);
    }

    /// <summary>
    /// Ask wants a function with a result, so the work is wrapped in one that returns true.
    /// </summary>
    private Task Do(Action work) => fixture.Server.Realm.Loop.Ask(() =>
    {
        work();
        return true;
    });
}
