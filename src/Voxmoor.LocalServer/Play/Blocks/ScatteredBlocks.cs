using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Blocks of one kind that turn up in the open around the players of a survival map.</summary>
/// <param name="most">How many may lie around one player.</param>
internal abstract class ScatteredBlocks(Room room, short kind, int most) : IMapFeature
{
    private const int Every = 20 * 15;
    private const double Near = 8, Far = 30;

    private readonly HashSet<BlockPos> _there = [];

    protected Room Room => room;

    protected virtual int Metadata => 0;

    public void Tick(int tick)
    {
        if (tick % Every != 0 || room.Mode != pGameMode.Survival || !room.Realm.Options.HasMobs)
            return;
        _there.RemoveWhere(at => room.Chunks[at].Id != kind);
        foreach (var player in room.Players.Values)
        {
            if (player.IsReady && AreFor(player) && _there.Count(at => Place.On(at).DistanceTo(player.Place) < 2 * Far) < most)
                Put(player);
        }
    }

    /// <summary>Puts one on natural ground near the player, if the first place tried is free.</summary>
    public bool Put(Player player)
    {
        var (angle, distance) = (room.Random.NextDouble() * Math.Tau, Near + (room.Random.NextDouble() * (Far - Near)));
        var sky = new Place(player.Place.X + (Math.Sin(angle) * distance), Column.Height - 1, player.Place.Z + (Math.Cos(angle) * distance));
        if (!player.Feed.Holds(sky.Chunk) || room.SpawnZone.Contains(sky) || Ground.OpenSpot(room.Chunks, sky) is not { } at)
            return false;
        room.Edits.Set(at, kind, Metadata);
        return _there.Add(at);
    }

    /// <summary>Takes the blocks away when the last player has left.</summary>
    public void Clear()
    {
        foreach (var at in _there.Where(at => room.Chunks[at].Id == kind))
            room.Edits.Remove(at);
        _there.Clear();
    }

    public void Dug(Player player, BlockPos at, int id)
    {
        if (id == kind)
            Broken(player, at);
    }

    protected virtual bool AreFor(Player player) => true;

    protected virtual void Broken(Player player, BlockPos at)
    {
    }
}
