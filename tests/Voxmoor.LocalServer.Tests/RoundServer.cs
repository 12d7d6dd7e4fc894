using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>A server for one test, on which a round starts at once when enough players are there.</summary>
internal sealed class RoundServer(LocalGameServer server, string folder) : IAsyncDisposable
{
    public const long Survival = 2, HideAndSeek = 4, Spleef = 6, HungerGames = 7, TntRun = 9, SkyWars = 10, Boss = 11;

    public static readonly RoundTimes Quick = new() { Lonely = 600, Countdown = 0, Hiding = 1, Seeking = 600, ZoneStep = 600, Farewell = 1 };

    private readonly List<RawClient> _clients = [];

    public LocalGameServer Server => server;

    public static async Task<RoundServer> StartAsync(Func<LocalServerOptions, LocalServerOptions>? change = null)
    {
        var options = new LocalServerOptions { DataFolder = Directory.CreateTempSubdirectory("voxmoor-server").FullName, HasMobs = false, RoundTimes = Quick };
        return new RoundServer(await LocalGameServer.StartAsync(change?.Invoke(options) ?? options), options.DataFolder);
    }

    public async Task<RawClient> LogIn()
    {
        _clients.Add(await RawClient.LogInAsync(server, $"player {_clients.Count}"));
        return _clients[^1];
    }

    /// <summary>New players in a round that has begun. All enter before the first is ready, so that none comes too late.</summary>
    public async Task<RawClient[]> Play(long room, int count)
    {
        var players = new RawClient[count];
        for (var i = 0; i < count; i++)
            players[i] = await LogIn();
        await Enter(room, players);
        foreach (var player in players)
            await player.Expect<pTextMessageEvent>(e => e.Sound == "game_started");
        return players;
    }

    public static async Task Enter(long room, RawClient[] players)
    {
        foreach (var player in players)
        {
            player.Forget();
            await player.Send(new pJoinMapAction { RoomId = room });
            var here = (await player.Expect<pRoomDataEvent>(e => e.Player != null)).Player.Position.ChunkPosition;
            await player.Send(new pSubscribeChunksAction { ChunkPositions = { here } });
            await player.Expect<pChunkDataEvent>();
        }
        foreach (var player in players)
            await player.Send(new pActivatePlayerAction());
    }

    /// <summary>Looks at a client's player, or changes him, on the game's thread.</summary>
    public Task<T> With<T>(RawClient client, Func<Player, T> action) => server.Realm.Loop.Ask(() => action(server.Realm.Online[client.Id].Player!));

    public Task With(RawClient client, Action<Player> action) => With(client, player =>
    {
        action(player);
        return true;
    });

    /// <summary>Drops a player out of the sky, in steps that the server believes.</summary>
    public async Task Fall(RawClient client)
    {
        var place = await With(client, player => player.Place);
        while (place.Y > 39)
            await client.Send(new pPlayerMoveAction { PlayerPosition = (place = place with { Y = place.Y - 14 }).ToMessage(), Duration = 100 });
    }

    public async ValueTask DisposeAsync()
    {
        foreach (var client in _clients)
            await client.DisposeAsync();
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }
}
