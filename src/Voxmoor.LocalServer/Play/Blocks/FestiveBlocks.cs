using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>The blocks of a festival, which turn up around players in the open. Who breaks one gets coupons.</summary>
internal sealed class FestiveBlocks(Room room)
{
    private const int CouponsEach = 5;
    private const int Every = 20 * 15, Most = 4;
    private const double Near = 8, Far = 30;

    private readonly HashSet<BlockPos> _there = [];

    public void Tick(int tick)
    {
        if (tick % Every != 0 || room.Mode != pGameMode.Survival || !room.Realm.Options.HasMobs)
            return;
        _there.RemoveWhere(at => room.Chunks[at].Id != Ids.FestId);
        foreach (var player in room.Players.Values)
        {
            if (player.IsReady && _there.Count(at => Place.On(at).DistanceTo(player.Place) < 2 * Far) < Most)
                Put(player);
        }
    }

    /// <summary>Puts one on natural ground near the player, if it finds a place at once.</summary>
    public bool Put(Player player)
    {
        var (angle, distance) = (Random.Shared.NextDouble() * Math.Tau, Near + (Random.Shared.NextDouble() * (Far - Near)));
        var sky = new Place(player.Place.X + (Math.Sin(angle) * distance), Column.Height - 1, player.Place.Z + (Math.Cos(angle) * distance));
        if (!player.Feed.Holds(sky.Chunk))
            return false;
        var at = (sky with { Y = Ground.Below(room.Chunks, sky) }).Block;
        var there = room.Chunks[at].Id;
        if (at.Y < 2 || Cells.IsFluid(there) || !Cells.IsReplaceable(there)
            || room.Chunks[at.Down].Id is not (Ids.DirtWithGrassId or Ids.SandId or Ids.SnowBlockId))
            return false;
        room.Edits.Set(at, Ids.FestId, (int)room.Realm.Festival.Type);
        return _there.Add(at);
    }

    public void Broken(Player player)
    {
        player.Account.Coupons += CouponsEach;
        room.Realm.Accounts.Changed();
        room.Realm.People.SendAccount(player.Session);
    }

    /// <summary>When nobody is there any more, nothing of it stays behind.</summary>
    public void Clear()
    {
        foreach (var at in _there.Where(at => room.Chunks[at].Id == Ids.FestId))
            room.Edits.Set(at, 0);
        _there.Clear();
    }
}
