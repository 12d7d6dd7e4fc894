using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>The nine regions between which portals lead. The four in the corners open for a player when he has been there.</summary>
internal static class Regions
{
    /// <summary>The numbers of the pictures that clients show; the first one also locks the region.</summary>
    private const int Unopened = 0, Hills = 2;

    public static bool IsOpen(Player player, ChunkPos middle) =>
        Generator.RegionMiddles().Contains(middle) && (!IsCorner(middle) || player.Account.Discoveries.Contains(DiscoveryOf(player, middle)));

    public static void Discover(Player player)
    {
        if (MiddleOf(player) is var middle && IsCorner(middle))
            player.Account.Discoveries.Add(DiscoveryOf(player, middle));
    }

    public static pMapRegionsEvent Describe(Player player) => new()
    {
        Regions =
        {
            Generator.RegionMiddles().Select(middle => new pMapRegion
            {
                Center = middle.ToMessage(),
                TemplateId = IsOpen(player, middle) ? Hills : Unopened,
                PlayersCount = player.Room.Players.Values.Count(other => MiddleOf(other) == middle),
            }),
        },
    };

    private static ChunkPos MiddleOf(Player player) =>
        Generator.RegionMiddles().MinBy(middle => Math.Abs(player.Place.Chunk.X - middle.X) + Math.Abs(player.Place.Chunk.Z - middle.Z));

    private static bool IsCorner(ChunkPos middle) => middle is { X: not 0, Z: not 0 };

    private static Discovery DiscoveryOf(Player player, ChunkPos middle) => new(player.Room.Id, middle.X, middle.Z);
}
