using Voxmoor.Data;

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
        Task<T> Do<T>(Func<T> work) => fixture.Server.Realm.Loop.Ask(work);
        await Do(() =>
        {
            for (var x = 0; x < 12; x++)
            {
                for (var z = -1; z <= 1; z++)
                    room.Edits.Set(start + (x, -1, z), Ids.StoneId);
            }

            room.Edits.Set(start, Ids.LeverId, 5);
            for (var x = 1; x <= 3; x++)
                room.Edits.Set(start + (x, 0, 0), Ids.RedstoneDustBlockId);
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

        for (var round = 0; round < 2; round++)
        {
            foreach (var isOn in (bool[])[true, false])
            {
                await Do(() => room.Switches.Use(player, start, Ids.LeverId, room.Chunks[start].Data));
                await ServerFixture.Pass(room, 14);
                int At(int x, int y = 0, int z = 0) => room.Chunks[start + (x, y, z)].Data;
                var seen = await Do(() =>
                    (At(1), At(4, 1), At(7), room.Chunks[start + (8, 0, 0)].Id, At(2, 0, 1) & 4, At(2, 1, 1) & 4, room.Chunks[start + (4, 0, 1)].Id));
                Assert.Equal(isOn ? (15, 12, 15, Ids.RedstoneLampOnId, 4, 4, Ids.RedTorchOffId) : (0, 0, 0, Ids.RedstoneLampOffId, 0, 0, Ids.RedTorchOnId),
                    seen);
            }
        }
    }
}
