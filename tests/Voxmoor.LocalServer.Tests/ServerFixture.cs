using Google.Protobuf;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>One quiet server for the tests of a class.</summary>
public class ServerFixture : IAsyncLifetime
{
    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor-server").FullName;

    public LocalGameServer Server { get; private set; } = null!;

    protected virtual bool HasSpawnZones => false;

    public async ValueTask InitializeAsync() => Server = await StartAsync(_folder, HasSpawnZones);

    public static Task<LocalGameServer> StartAsync(string folder, bool hasSpawnZones = false) =>
        LocalGameServer.StartAsync(
            new LocalServerOptions { DataFolder = folder, Seed = 4, HasMobs = false, HasSpawnZones = hasSpawnZones, FirstCoins = 2500 });

    public async ValueTask DisposeAsync()
    {
        await Server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>A new player on a map, seen from both sides.</summary>
    internal async Task<(RawClient Client, Player Player)> Enter(string device, long room = RoomKind.Survival)
    {
        var client = await RawClient.LogInAsync(Server, device);
        await client.JoinAsync(room, radius: 2);
        var player = await Server.Realm.Loop.Ask(() => Server.Realm.Online[client.Id].Player!);
        // Nobody sees him before the server has read that his client has built the map.
        while (!player.IsReady)
            await Task.Delay(20);
        return (client, player);
    }

    /// <summary>Waits by the game's own clock, which may be slow on a busy machine.</summary>
    internal static async Task Pass(Room room, int ticks)
    {
        for (var until = room.Ticks + ticks; room.Ticks < until;)
            await Task.Delay(20);
    }

    /// <summary>Takes away what walks, flies or burns: in the next test it would hit somebody.</summary>
    internal static Task Clear(Room room) => room.Realm.Loop.Ask(() => room.Life.All.Values.ToList().TrueForAll(being => room.Life.Remove(being)));

    /// <summary>Puts a mob on the ground behind a player.</summary>
    internal static Task<Mob> Place(Player player, pMapEntityType type, double distance) =>
        player.Room.Realm.Loop.Ask(() => PlaceNow(player, type, distance));

    /// <summary>The same within the server's loop, for a mob that must not act by itself yet.</summary>
    internal static Mob PlaceNow(Player player, pMapEntityType type, double distance)
    {
        var place = player.Place with { Z = player.Place.Z - distance, Y = player.Place.Y + 4 };
        var mob = new Mob(player.Room, MobKind.All[type], place with { Y = Ground.Below(player.Room.Chunks, place) });
        player.Room.Life.Add(mob);
        return mob;
    }

    internal static pItemStack Enchanted(int item, pEnchantment enchantment, byte level)
    {
        var levels = new byte[26];
        levels[(int)enchantment] = level;
        var stack = Stacks.Make(item);
        stack.Item.Enchantments = ByteString.CopyFrom(levels);
        return stack;
    }
}
