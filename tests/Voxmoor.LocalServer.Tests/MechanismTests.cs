/*
 * Builds small contraptions of redstone, water and plants out of block ids and data values, lets
 * the room run, and compares the data that the cells end up with. InitializeAsync gives each test
 * a player and a stone floor one below _start, and the tests name their cells by offsets from
 * _start. Set writes cells in one job on the realm's loop and then lets the room pass, and At
 * reads one cell of the row along x. Work on the room or the player goes through Loop.Ask, while
 * waiting with Pass happens outside of it.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Each test builds on a stone floor of its own, high above the land.</summary>
public sealed class MechanismTests(ServerFixture fixture) : IClassFixture<ServerFixture>, IAsyncLifetime
{
    /// <summary>
    /// Directions as they stand in the two low bits of a block's data; the tests add state bits
    /// such as 4, 8, 16 or 32 on top.
    /// </summary>
    private const int South = 0, East = 1, North = 2, West = 3;

    /// <summary>
    /// Static, because xUnit makes a new instance for each test and the count has to go on across
    /// them.
    /// </summary>
    private static int _floors;

    private RawClient _client = null!;
    private Player _player = null!;
    private BlockPos _start;

    private Room Room => _player.Room;

    public async ValueTask InitializeAsync()
    {
        var floor = Interlocked.Increment(ref _floors);
        (_client, _player) = await fixture.Enter($"mechanism-{floor}");
        // Eight floors fit below the sky; the next ones stand beside them.
        _start = (_player.Place.Block with { Y = 90 + (3 * (floor % 8)) }) + (18 * (floor / 8), 0, 0);
        await Set([.. from x in Enumerable.Range(-8, 17) from z in Enumerable.Range(-8, 17) select (x, -1, z, Ids.StoneId, 0)]);
    }

    public async ValueTask DisposeAsync()
    {
        await ServerFixture.Clear(Room);
        await _client.DisposeAsync();
    }

    [Fact]
    public async Task ATrippedStringFiresBothHooksAndACutOneLetsThemHang()
    {
        // Along x: lamp, stone, hook, two strings, hook, stone. The hooks face away from each
        // other's string, towards the stones that hold them, and the lamp can be lit only through
        // the stone at 0.
        await Set((0, 0, 0, Ids.StoneId, 0), (-1, 0, 0, Ids.RedstoneLampOffId, 0), (1, 0, 0, Ids.TripwireHookId, West), (2, 0, 0, Ids.TripwireId, 0),
            (3, 0, 0, Ids.TripwireId, 0), (5, 0, 0, Ids.StoneId, 0), (4, 0, 0, Ids.TripwireHookId, East));
        // Bit 4 says that the string between the hooks is complete.
        Assert.Equal((West | 4, East | 4), (At(1).Data, At(4).Data));

        // The string springs back as soon as nobody stands in it.
        await Room.Realm.Loop.Ask(() => _player.Place = Place.On(_start + (3, 0, 0)));
        await Set((3, 0, 0, Ids.TripwireId, 1));
        // A tripped line adds bit 8 to bit 4, hence 12 on both hooks.
        Assert.Equal((West | 12, East | 12, Ids.RedstoneLampOnId), (At(1).Data, At(4).Data, At(-1).Id));

        await Set((2, 0, 0, 0, 0));
        // Without the string at 2 both bits are gone and only the directions are left.
        Assert.Equal((West, East, Ids.RedstoneLampOffId), (At(1).Data, At(4).Data, At(-1).Id));
    }

    [Fact]
    public async Task AnObserverPulsesItsBackOnlyForChangesBeforeItsFaceAndEveryPulseSoundsANote()
    {
        // The note block is at the back of the observer, and the cell at x 1 is before its face.
        await Set((0, 0, 0, Ids.ObserverId, 4), (-1, 0, 0, Ids.NoteBlockId, 5));
        await Set((0, 0, 1, Ids.StoneId, 0));
        await Set((1, 0, 0, Ids.StoneId, 0));
        await Set((1, 0, 0, 0, 0));

        var notes = new List<int>();
        while (notes.Count < 5)
        {
            var change = await _client.Expect<pPutBlockEvent>();
            // The low 16 bits of BlockTdl are the id and the bits above them the data.
            if ((change.BlockTdl & 0xFFFF) == Ids.NoteBlockId)
                notes.Add(change.BlockTdl >> 16);
        }

        // The first 5 is the placing of the block. Each pulse then shows as 37, which is 5 with
        // bit 32, and as 5 again when it ends, so two pulses fill the list.
        Assert.Equal([5, 37, 5, 37, 5], notes);
        Assert.Equal(4, At(0).Data);
    }

    [Fact]
    public async Task ARepeaterThatIsDrivenFromTheSideKeepsItsState()
    {
        // The repeater at the side has to be driven before the power comes from behind, or the
        // other one would already be on when it is held.
        await Set((0, 0, 0, Ids.RepeaterId, East), (0, 0, -1, Ids.RepeaterId, North), (0, 0, -2, Ids.RedstoneBlockId, 0));
        await Set((-1, 0, 0, Ids.RedstoneBlockId, 0));
        // Bit 16 means held: the power behind it is there, but the repeater has not turned on.
        // Once the side goes dead, bit 32 shows that it has caught up.
        Assert.Equal(East | 16, At(0).Data);

        await Set((0, 0, -2, 0, 0));
        Assert.Equal(East | 32, At(0).Data);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(4, false)]
    public async Task AComparatorWithEqualInputsIsOnUnlessItSubtracts(int mode, bool isOn)
    {
        // One redstone block feeds the back and one the side with the same strength. Comparing
        // lets an equal input through, while subtracting (bit 4) leaves 0.
        await Set((0, 0, 0, Ids.ComparatorId, South | mode), (0, 0, 1, Ids.RedstoneBlockId, 0), (1, 0, 0, Ids.RedstoneBlockId, 0));
        // Bit 8 is set while the comparator is on.
        Assert.Equal(isOn, (At(0).Data & 8) != 0);
    }

    [Theory]
    [InlineData(90, 1, 7)]
    [InlineData(270, 1, 5)]
    [InlineData(180, 0, 6)]
    [InlineData(90, 5, 1)]
    public async Task AGateSwingsAwayFromThePlayer(int yaw, int before, int after)
    {
        await Room.Realm.Loop.Ask(() =>
        {
            _player.Place = _player.Place.Facing(yaw);
            // Use takes the id and data from its arguments; no gate has been set in the cell
            // before.
            return Room.Switches.Use(_player, _start, Ids.FenceGateId, before);
        });
        Assert.Equal(after, At(0).Data);
    }

    [Fact]
    public async Task HalfADoorLeavesTheBlockBelowItAlone()
    {
        // Data 8 is the upper half, whose lower half would be in the cell of the floor. Both ways
        // to open a door are tried, first power from the side and then the player's hand.
        await Set((0, 0, 0, Ids.WoodDoorId, 8), (1, 0, 0, Ids.RedstoneBlockId, 0));
        var below = await Room.Realm.Loop.Ask(() =>
        {
            Room.Switches.Use(_player, _start, Ids.WoodDoorId, 8);
            return Room.Chunks[_start.Down].Id;
        });
        Assert.Equal(Ids.StoneId, below);
    }

    [Fact]
    public async Task APuddleWithoutItsSpringDriesFromTheMiddleAndNeverComesBack()
    {
        await Set((0, 0, 0, Ids.WaterId, 0));
        await ServerFixture.Pass(Room, 40);
        // The data grows by one with each cell from the spring, so 7 at x 7 is the far end of the
        // puddle.
        Assert.Equal((Ids.WaterId, 7), At(7));

        await Set((0, 0, 0, 0, 0));
        await ServerFixture.Pass(Room, 40);
        Assert.All(Enumerable.Range(-7, 15), x => Assert.Equal(0, At(x).Id));
    }

    [Fact]
    public async Task ALampFollowsItsDetectorThroughDayAndNight()
    {
        await Set((0, 0, 0, Ids.DaylightDetectorId, 0), (1, 0, 0, Ids.RedstoneLampOffId, 0));
        // A lit lamp and a dark one are two different ids, so the id alone tells the state.
        foreach (var (part, lamp) in new[] { (pPartOfDay.Night, Ids.RedstoneLampOffId), (pPartOfDay.Day, Ids.RedstoneLampOnId) })
        {
            await Room.Realm.Loop.Ask(() => Room.Record.FixedPartOfDay = part);
            await ServerFixture.Pass(Room, 3);
            Assert.Equal(lamp, At(1).Id);
        }
    }

    [Fact]
    public async Task APlateStaysDownUntilThePlayerLeavesIt()
    {
        await Set((0, 0, 0, Ids.StonePressurePlateId, 0));
        await Room.Realm.Loop.Ask(() =>
        {
            _player.Place = Place.On(_start);
            return Room.Switches.Use(_player, _start, Ids.StonePressurePlateId, 0);
        });
        // The wait is meant to outlast a single press, so the plate stays down only if the room
        // sees the player still on it.
        await ServerFixture.Pass(Room, 25);
        Assert.Equal(1, At(0).Data);

        await Room.Realm.Loop.Ask(() => _player.Place = Place.On(_start + (1, 0, 0)));
        await ServerFixture.Pass(Room, 25);
        Assert.Equal(0, At(0).Data);
    }

    [Fact]
    public async Task PowerLightsTntInTheSamePlaceTwiceAndItsExplosionThePileBesideIt()
    {
        await Set((1, 0, 0, Ids.RedstoneBlockId, 0), (2, 0, 0, Ids.TNTId, 0), (3, 0, 0, Ids.TNTId, 0));
        // The block at 2 touches the power and leaves its cell as it is lit; the one at 3 doesn't
        // touch it and stays.
        Assert.Equal((0, Ids.TNTId), (At(2).Id, At(3).Id));
        await Set((2, 0, 0, Ids.TNTId, 0));
        Assert.Equal((0, Ids.TNTId), (At(2).Id, At(3).Id));

        // Two were lit by power at 2 and the third is the pile at 3, set off by a blast.
        for (var explosions = 0; explosions < 3; explosions++)
            await _client.Expect<pExplosionEvent>();
    }

    [Fact]
    public async Task AFedShootBecomesAThickStalkWithLeavesAtItsTop()
    {
        await Set((0, 0, 0, Ids.BambooId, 8));
        var stalk = await Room.Realm.Loop.Ask(() =>
        {
            // The condition does the work: Fertilize is called until it refuses, when the stalk
            // can grow no more.
            while (Room.Nature.Fertilize(_start, Ids.BambooId, 0))
            {
            }
            var cells = Enumerable.Range(0, 20).Select(y => _start + (0, y, 0)).TakeWhile(at => Room.Chunks[at].Id == Ids.BambooId);
            var values = cells.Select(at => Room.Chunks[at].Data).ToArray();
            Room.Edits.Remove(_start);
            return values;
        });
        // From the root to the top: seven plain cells, then the three with leaves. The 8 of the
        // shoot must be gone from the root.
        Assert.Equal([1, 1, 1, 1, 1, 1, 1, 3, 5, 5], stalk);
    }

    [Fact]
    public async Task CropsGrowFasterBesideWater()
    {
        var rows = Enumerable.Range(-7, 15).ToList();
        // A ditch along one side of the field.
        await Set([.. from z in rows.Append(-8).Append(8) from x in new[] { 6, 7 } select (x, 0, z, Ids.StoneId, 0),
            .. from z in rows select (6, 0, z, Ids.WaterId, 0),
            .. from z in rows from x in Enumerable.Range(-3, 9) select (x, 0, z, Ids.FarmlandId, x > 1 ? 7 : 0),
            .. from z in rows from x in Enumerable.Range(-3, 9) select (x, 1, z, Ids.CropsBlockId, 0)]);
        var (dry, wet) = await Room.Realm.Loop.Ask(() =>
        {
            for (var i = 0; i < 4000; i++)
                Room.Nature.Tick(0);
            // Adds up the growth of 60 crops. The dry strip is x -3 to 0 and the wet one x 2 to 5,
            // at most four cells from the water; x 1 belongs to neither.
            int Grown(int firstRow) => (from z in rows from x in Enumerable.Range(firstRow, 4) select Room.Chunks[_start + (x, 1, z)].Data).Sum();
            return (Grown(-3), Grown(2));
        });
        // With a wet sum of 130, for example, the dry one may be 100 at most; it must be at least
        // 1, so that some growth is compared.
        Assert.InRange(dry, 1, wet / 1.3);
    }

    /// <summary>A cactus on sand that falls, a lily pad on water that becomes stone, a torch on dynamite that goes off.</summary>
    [Theory]
    [InlineData(Ids.SandId, Ids.CactusId, 0, -1, 0)]
    [InlineData(Ids.WaterId, Ids.LilyPadId, 0, 0, Ids.StoneId)]
    [InlineData(Ids.TNTId, Ids.TorchId, 1, 0, Ids.RedstoneBlockId)]
    public async Task WhatHasLostItsHoldGoes(int below, int above, int x, int y, int change)
    {
        await Set((0, 0, 0, below, 0), (0, 1, 0, above, 0));
        // Makes sure that the upper block stood at first; otherwise the last check would pass
        // without anything having been lost.
        Assert.Equal(above, await Room.Realm.Loop.Ask(() => Room.Chunks[_start.Up].Id));
        await Set((x, y, 0, change, 0));
        Assert.Equal(0, await Room.Realm.Loop.Ask(() => Room.Chunks[_start.Up].Id));
    }

    /// <summary>
    /// Blocks the test's thread until the loop answers, so it is called from outside the loop's
    /// jobs; code inside a job reads Room.Chunks directly.
    /// </summary>
    private (int Id, int Data) At(int x) => Room.Realm.Loop.Ask(() => Room.Chunks[_start + (x, 0, 0)]).Result;

    /// <summary>Sets cells, and waits until all that follows at once has happened.</summary>
    private async Task Set(params (int X, int Y, int Z, int Id, int Data)[] cells)
    {
        // One job writes the cells in the order given, so a later entry for the same cell wins and
        // the loop runs nothing else in between.
        await Room.Realm.Loop.Ask(() =>
        {
            foreach (var (x, y, z, id, data) in cells)
                Room.Edits.Set(_start + (x, y, z), id, data);
            return true;
        });
        await ServerFixture.Pass(Room, 12);
    }
}
