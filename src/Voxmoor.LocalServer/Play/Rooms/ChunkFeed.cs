using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>
/// Sends a player the chunks that he asks for: each once, whole, and in the order asked. A few are prepared ahead; the rest
/// waits until the client has read what was sent.
/// </summary>
internal sealed class ChunkFeed(Player player)
{
    private const int Ahead = 24;
    private const long MostPending = 2 * 1024 * 1024;

    private sealed class Wish(ChunkPos chunk)
    {
        public readonly ChunkPos Chunk = chunk;
        public bool IsStarted;
        public (byte[] Bytes, int Version)? Ready;
    }

    private readonly LinkedList<Wish> _wishes = [];
    private readonly HashSet<ChunkPos> _asked = [];
    private readonly HashSet<ChunkPos> _held = [];

    /// <summary>Everything asked for and not given back, delivered or not.</summary>
    public IReadOnlyCollection<ChunkPos> Subscribed => _asked;

    /// <summary>Whether the client has the chunk, so that its changes must be told.</summary>
    public bool Holds(ChunkPos chunk) => _held.Contains(chunk);

    public void Ask(ChunkPos chunk)
    {
        // A chunk asked for again is sent again: after a lost connection the client starts from nothing.
        _asked.Add(chunk);
        _held.Remove(chunk);
        if (!_wishes.Any(wish => wish.Chunk == chunk))
            _wishes.AddLast(new Wish(chunk));
    }

    /// <summary>After a lost connection the client asks again for all that it wants.</summary>
    public void Restart()
    {
        _held.Clear();
        _wishes.Clear();
    }

    public void Drop(ChunkPos chunk)
    {
        _asked.Remove(chunk);
        _held.Remove(chunk);
        for (var node = _wishes.First; node != null; node = node.Next)
        {
            if (node.Value.Chunk != chunk)
                continue;
            _wishes.Remove(node);
            return;
        }
    }

    /// <summary>Prepares and sends what may go out now.</summary>
    public void Pump()
    {
        var started = 0;
        for (var node = _wishes.First; node != null && started < Ahead; node = node.Next, started++)
        {
            if (node.Value.IsStarted)
                continue;
            node.Value.IsStarted = true;
            Start(node.Value);
        }
        while (_wishes.First is { Value.Ready: not null } first && player.Session.Connection.Pending < MostPending)
        {
            _wishes.RemoveFirst();
            Send(first.Value);
        }
    }

    private void Start(Wish wish)
    {
        var room = player.Room;
        room.Chunks.Pack(wish.Chunk, (bytes, version) => room.Realm.Loop.Post(() =>
        {
            wish.Ready = (bytes, version);
            if (player.Room == room && !player.IsGone)
                Pump();
        }));
    }

    private void Send(Wish wish)
    {
        var (bytes, version) = wish.Ready!.Value;
        // Changed while it was packed: pack it again, here, where nothing can change meanwhile.
        if (!player.Room.Chunks.IsCurrent(wish.Chunk, version))
            bytes = player.Room.Chunks.PackNow(wish.Chunk).Bytes;
        _held.Add(wish.Chunk);
        player.Session.Send(player.Room.Describe(wish.Chunk, bytes));
        player.Room.Edits.Wake(wish.Chunk);
        player.Room.Life.Show(player, wish.Chunk);
        foreach (var other in player.Room.Players.Values.Where(other => other.Place.Chunk == wish.Chunk))
            Room.Introduce(other, player);
    }
}
