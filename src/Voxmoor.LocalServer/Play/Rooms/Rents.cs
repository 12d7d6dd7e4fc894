/*
 * Keeps track of who rents which chunks of one map and until when. A rent ends by the clock alone:
 * its record stays in the list, where Record still finds it but Find no longer does, so rights are
 * judged by Find. Rent, Leave and Name answer a player's requests with an error or null, and pass
 * what they did to Changed, which tells the players. Tick has to run regularly, because nothing
 * else announces a rent that has run out.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Land for rent: whoever has a chunk builds there alone.</summary>
internal sealed class Rents(Room room)
{
    public const int PricePerDay = 20;

    private const int FarthestOffer = 16, FarthestMeadow = 3, EditPermission = 1;

    /// <summary>
    /// Rents that ended up to this moment need no more telling; those that ended before the room
    /// was made are not told at all.
    /// </summary>
    private long _toldAt = Clock.Now;

    private List<RentedLand> Land => room.Realm.Accounts.Book.Land;

    /// <summary>The chunk's rent, if it hasn't ended.</summary>
    public RentedLand? Find(ChunkPos chunk) => Record(chunk) is { } land && land.Until > Clock.Now ? land : null;

    /// <summary>Whoever holds land whose rent has just run out hears that it is free.</summary>
    public void Tick()
    {
        // The right side is read from left to right, so before gets the old time and now the new
        // one. Each span starts where the last one stopped: with 1000 and 2000, an end at 2000 is
        // told now and not again in the next span.
        var (before, now) = (_toldAt, _toldAt = Clock.Now);
        // The list holds other maps' land too. This quick look only spares the walk through the
        // players' chunks; Record then picks this room's land.
        if (Land.Exists(HasEnded))
            room.TellChunks(chunk => Record(chunk) is { } land && HasEnded(land));

        bool HasEnded(RentedLand land) => land.Until > before && land.Until <= now;
    }

    /// <summary>The renter builds on his land, and those friends whom he lets.</summary>
    public bool MayBuild(Player player, ChunkPos chunk) => !IsForeign(player.Id, chunk) ||
        (player.Account.Friends.TryGetValue(Find(chunk)!.Owner, out var friend) && friend.Status == pFriendStatus.Approved
            && (friend.Permissions & EditPermission) != 0);

    /// <summary>A chunk that the player could rent: open land if there is some close by, and else the nearest.</summary>
    public ChunkPos? FindFree(ChunkPos from) =>
        FindFree(from, FarthestMeadow, chunk => Clearing.IsOpenLand(room.Chunks.ColumnAt(chunk)))
        ?? FindFree(from, FarthestOffer, chunk => room.Travel.InChunk(chunk) != null);

    /// <summary>
    /// Searches square rings outwards, so the first hit is among the nearest. At x = -reach and x =
    /// reach the whole edge is tried, between them only both ends: in ring 2, x = 1 gives z = -2
    /// and 2. Null means that nothing suits within the farthest ring.
    /// </summary>
    private ChunkPos? FindFree(ChunkPos from, int farthest, Func<ChunkPos, bool> suits)
    {
        for (var reach = 0; reach <= farthest; reach++)
        {
            for (var x = -reach; x <= reach; x++)
            {
                for (var z = -reach; z <= reach; z += Math.Abs(x) == reach ? 1 : Math.Max(1, 2 * reach))
                {
                    var chunk = new ChunkPos(from.X + x, from.Z + z);
                    // The order matters: CanBeRented makes sure that the chunk is on the map
                    // before suits asks for its column.
                    if (CanBeRented(chunk) && Find(chunk) == null && suits(chunk))
                        return chunk;
                }
            }
        }

        return null;
    }

    /// <summary>When the last rent of a chunk ends or ended; 0 when nobody ever rented it.</summary>
    public long EndOfRent(ChunkPos chunk) => Record(chunk)?.Until ?? 0;

    /// <summary>The spawn zone and the open water belong to everybody.</summary>
    private bool CanBeRented(ChunkPos chunk) =>
        room.Chunks.Contains(chunk) && !room.SpawnZone.Contains(chunk) && (Biome)room.Chunks.ColumnAt(chunk).BiomeId != Biome.Ocean;

    /// <summary>Whether somebody else has rented the chunk.</summary>
    public bool IsForeign(long? userId, ChunkPos chunk) => room.Record.IsRentable && Find(chunk) is { } land && land.Owner != userId;

    public void Describe(ChunkPos chunk, pChunkDataEvent data)
    {
        if (!room.Record.IsRentable)
            return;
        (data.IsRentable, data.DailyRentPrice) = (CanBeRented(chunk) || Find(chunk) != null, PricePerDay);
        // The time left is below 0 while a chunk that is due still waits for Renew, for example
        // because a player has it in view.
        data.ChangesTtl = Math.Max(0, room.FreeLand?.TimeLeft(chunk) ?? 0);
        if (Find(chunk) is { } land)
            (data.RenterId, data.RentTimeLeft) = (land.Owner, land.Until - Clock.Now);
    }

    /// <summary>The player's own land here, also what has run out.</summary>
    public void SendList(Player player) => player.Session.Send(new pRentedChunksEvent
    {
        RentedChunks =
        {
            Land.Where(land => land.Room == room.Id && land.Owner == player.Id).Select(land => new pRentedChunk
            {
                Position = new ChunkPos(land.X, land.Z).ToMessage(),
                RentTimeLeft = land.Until - Clock.Now,
                Title = land.Title,
                DailyRentPrice = PricePerDay,
            }),
        },
    });

    public ActionError? Rent(Player player, pRentChunksAction request)
    {
        // A chunk named twice must not be paid twice.
        var chunks = request.ChunkPositions.Select(position => new ChunkPos(position.X, position.Z)).Distinct().ToList();
        if (request.IsBonus)
            return ActionError.BonusChunksLimitReached;
        if (chunks.Exists(room.SpawnZone.Contains))
            return ActionError.PermissionDenied;
        // An empty list would pass TrueForAll, so the count is checked as well.
        if (!room.Record.IsRentable || request.Days is < 1 or > Settings.MaxChunkRentDays || chunks.Count is < 1 or > Settings.MaxChunksPerRentAction ||
            !chunks.TrueForAll(CanBeRented))
        {
            return ActionError.ForbiddenRentZone;
        }

        if (chunks.Exists(chunk => IsForeign(player.Id, chunk)))
            return ActionError.PrivateChunkRestriction;
        // Paying comes after every other check and before any record is touched, so a refused
        // request costs nothing and changes nothing.
        if (!Shops.Pay(player.Session, new pMoney { Amount = PricePerDay * request.Days, Currency = pCurrency.Coins }, chunks.Count))
            return ActionError.InsufficientFunds;
        foreach (var chunk in chunks)
        {
            // An ended record is used again, which keeps one record to a chunk. A new owner starts
            // without a title; the same one keeps his.
            var land = Record(chunk);
            if (land == null)
                Land.Add(land = new RentedLand { Room = room.Id, X = chunk.X, Z = chunk.Z });
            if (land.Owner != player.Id)
                (land.Owner, land.Title) = (player.Id, "");
            // A running rent is extended from its end, one that has ended starts now: 2 days left
            // and 3 paid make 5, while an ended one gets 3.
            land.Until = Math.Max(land.Until, Clock.Now) + (request.Days * Clock.Day);
        }
        Changed(player, chunks);
        player.Session.Send(new pRentChunksSucceededEvent());
        return null;
    }

    public ActionError? Leave(Player player, pCleanupRentedChunksAction request)
    {
        var chunks = request.ChunkPositions.Select(position => new ChunkPos(position.X, position.Z)).ToHashSet();
        // What stands there gets the whole time of a free chunk from now.
        foreach (var chunk in chunks.Where(chunk => Record(chunk)?.Owner == player.Id))
            room.FreeLand?.Changed(chunk);
        // The records go only after the loop above, which finds the player's land by them. Without
        // them EndOfRent is 0: a chunk last changed 40 days ago would be due at once had the loop
        // not set its time anew.
        Land.RemoveAll(land => land.Room == room.Id && land.Owner == player.Id && chunks.Contains(new ChunkPos(land.X, land.Z)));
        Changed(player, chunks);
        return null;
    }

    public ActionError? Name(Player player, pSetChunkTitleAction request)
    {
        if (request.ChunkPosition is not { } at || Find(new ChunkPos(at.X, at.Z)) is not { } land || land.Owner != player.Id)
            return ActionError.IsNotChunkRenter;
        if (Names.Check(request.Title, Limits.MinChunkTitleLength, Limits.MaxChunkTitleLength, ActionError.BadChunkTitle) is { } error)
            return error;
        land.Title = request.Title.Trim();
        // Chunk data carries no title, so only the player's own list is sent again.
        Changed(player, []);
        player.Session.Send(new pSetChunkTitleSucceededEvent());
        return null;
    }

    /// <summary>
    /// Also finds a rent that has ended. The room is compared because the same chunk position
    /// exists on other maps.
    /// </summary>
    private RentedLand? Record(ChunkPos chunk) => Land.Find(land => land.Room == room.Id && land.X == chunk.X && land.Z == chunk.Z);

    /// <summary>Everybody who has the chunks sees whose they are now.</summary>
    private void Changed(Player player, IEnumerable<ChunkPos> chunks)
    {
        foreach (var chunk in chunks)
        {
            // A chunk that nobody holds is skipped before its column is asked for; the others are
            // described once for all their holders.
            var holders = room.Players.Values.Where(other => other.Feed.Holds(chunk)).ToList();
            if (holders.Count == 0)
                continue;
            // Without blocks it tells about the land alone.
            var data = room.Describe(chunk, []);
            foreach (var other in holders)
                other.Session.Send(data);
        }
        SendList(player);
    }
}
