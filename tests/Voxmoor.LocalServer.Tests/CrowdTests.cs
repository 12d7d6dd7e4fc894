/*
 * Puts one server under load to check that chat survives it. All clients log in and join first,
 * then all of them send at the same time, and only when the last sender is done does each client
 * read the chat back. The number in each line makes a lost, repeated or swapped line show.
 */
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class CrowdTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>Fifty players on one map move and talk; each sees every line of every other, in order.</summary>
    [Fact]
    public async Task FiftyPlayersLoseNothing()
    {
        const int players = 50, lines = 6;
        var clients = await Task.WhenAll(Enumerable.Range(0, players).Select(i => RawClient.LogInAsync(fixture.Server, $"crowd {i}")));
        var places = await Task.WhenAll(clients.Select(client => client.JoinAsync(1)));
        await Task.WhenAll(clients.Select(async (client, i) =>
        {
            var place = places[i].Player.Position;
            for (var line = 0; line < lines; line++)
            {
                place.X = (place.X + 0.3f) % 16;
                await client.Send(new pPlayerMoveAction { PlayerPosition = place, Type = pMovementType.Walking, Duration = 200 });
                await client.Send(new pChatAction { Message = $"{i}:{line}" });
                await Task.Delay(50, TestContext.Current.CancellationToken);
            }
        }));
        await Task.WhenAll(clients.Select(async client =>
        {
            var next = new int[players];
            // 50 players with 6 lines each make 300 events to read, the client's own lines among
            // them.
            for (var i = 0; i < players * lines; i++)
            {
                var parts = (await client.Expect<pMapChatEvent>()).Message.Split(':');
                // Each speaker has a counter of his own: after "7:0" the entry for player 7 is 1,
                // so only "7:1" may come next from him, whatever others say in between.
                Assert.Equal(next[int.Parse(parts[0])]++, int.Parse(parts[1]));
            }
        }));
        foreach (var client in clients)
            await client.DisposeAsync();
    }
}
