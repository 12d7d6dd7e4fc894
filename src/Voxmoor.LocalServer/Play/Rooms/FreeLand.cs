using System.Globalization;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>On a map with land for rent, chunks that nobody rents return to nature a month after the last change by a player.</summary>
internal sealed class FreeLand(Room room, SavedLand land)
{
    public const long TimeToLive = 30 * Clock.Day;

    /// <summary>When each chunk was last changed, by <see cref="KeyOf"/>.</summary>
    private Dictionary<string, long> Changes => room.Realm.Accounts.Book.FreeLandChanges;

    /// <summary>Milliseconds until the changes in a chunk are undone; for an untouched chunk, as if it were changed now.</summary>
    public long TimeLeft(ChunkPos chunk) => Changes.TryGetValue(KeyOf(chunk), out var changedAt)
        ? Math.Max(changedAt, room.Rents.EndOfRent(chunk)) + TimeToLive - Clock.Now
        : TimeToLive;

    public void Changed(ChunkPos chunk)
    {
        // Everybody who has the chunk is told, but not of each block.
        if (Clock.Now - Changes.GetValueOrDefault(KeyOf(chunk)) < 60_000)
            return;
        Changes[KeyOf(chunk)] = Clock.Now;
        room.SendToHolders(chunk, room.Describe(chunk, packed: []));
    }

    /// <summary>Undoes the changes whose time is over, but only where no player sees it.</summary>
    public void Renew()
    {
        foreach (var chunk in Changes.Keys.Select(ChunkOf).ToList())
        {
            if (TimeLeft(chunk) > 0 || room.Players.Values.Any(player => player.Feed.Subscribed.Contains(chunk)))
                continue;
            room.Chunks.Replace(land.MakeUntouched(chunk));
            room.Containers.Forget(chunk);
            Changes.Remove(KeyOf(chunk));
        }
    }

    private static string KeyOf(ChunkPos chunk) => FormattableString.Invariant($"{chunk.X} {chunk.Z}");

    private static ChunkPos ChunkOf(string key)
    {
        var numbers = Array.ConvertAll(key.Split(' '), number => int.Parse(number, CultureInfo.InvariantCulture));
        return new ChunkPos(numbers[0], numbers[1]);
    }
}
