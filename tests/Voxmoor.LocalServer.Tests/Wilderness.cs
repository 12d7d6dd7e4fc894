using Voxmoor.Data;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Stone of a given shape, six chunks each way, on which nobody is: the test lets the time pass. Use it on the game's thread.</summary>
internal sealed class Wilderness
{
    private const int Size = 6, Quiet = 50, Longest = 6000;

    private readonly Func<int, int, int> _height;

    public Wilderness(Realm realm, long id, Func<int, int, int> height)
    {
        _height = height;
        Room = new Room(realm, realm.Rooms.Describe(RoomKind.Shared.Single(kind => kind.Id == id)), new Stone(height));
        Columns = [.. from x in Enumerable.Range(0, Size) from z in Enumerable.Range(0, Size) select Room.Chunks.ColumnAt(new ChunkPos(x, z))];
    }

    public Room Room { get; }

    public IReadOnlyList<Column> Columns { get; }

    /// <summary>Number and data of each.</summary>
    public IEnumerable<(short Id, byte Data)> Cells => Columns.SelectMany(column => column.Ids.Zip(column.Data));

    public int Count(Func<int, bool> isMeant) => Columns.Sum(column => column.Ids.Count(id => isMeant(id)));

    /// <summary>Puts somebody there: only then is there power, and does something happen after a while.</summary>
    public Player Enter(Session session) => Room.Players[session.Account!.Id] = new Player(session, Room);

    /// <summary>Until nothing changes any more.</summary>
    public void Rest()
    {
        var (version, end) = (-1, Room.Ticks + Longest);
        for (var quiet = 0; quiet < Quiet && Room.Ticks < end; quiet++)
        {
            Tick();
            if (Columns.Sum(column => column.Version) is var now && now != version)
                (version, quiet) = (now, 0);
        }
    }

    public void Tick()
    {
        Room.Tick();
        Room.Life.Tick(Room.Ticks);
        Room.Nature.Tick(Room.Ticks);
        Room.Foliage.Tick(Room.Ticks);
    }

    /// <summary>The same land as another server loads it for its players, chunk after chunk.</summary>
    public Wilderness LoadedAgain()
    {
        var again = new Wilderness(Room.Realm, Room.Id, _height);
        foreach (var player in Room.Players.Values)
            again.Enter(player.Session);
        foreach (var column in Room.Chunks.Unsaved())
            again.Room.Chunks.Replace(column);
        foreach (var column in Columns)
        {
            again.Room.Edits.Wake(column.Position);
            again.Tick();
        }
        return again;
    }

    private sealed class Stone(Func<int, int, int> height) : IChunkSource
    {
        public Site Spawn => new(64, 100, 64, 0);

        public Column Make(ChunkPos position)
        {
            var column = new Column(position);
            for (var (x, z) = (0, 0); x < 16; (x, z) = z < 15 ? (x, z + 1) : (x + 1, 0))
            {
                for (var y = 0; y <= height(position.MinX + x, position.MinZ + z); y++)
                    column.Set(x, y, z, Ids.StoneId);
            }
            return column;
        }
    }
}
