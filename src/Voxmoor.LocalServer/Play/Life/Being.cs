using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Anything on a map that is no player and no block.</summary>
internal abstract class Being(Room room, pMapEntityType type, Place place)
{
    private Place _told = place;

    public Room Room => room;
    public pMapEntityType Type => type;

    /// <summary>Below zero, so that it is never a player's.</summary>
    public long Id { get; set; } = room.Life.NewId();

    public Place Place { get; set; } = place;
    public bool IsGone { get; set; }

    /// <summary>The player who sits on it, also if his connection is lost.</summary>
    public long DriverId { get; set; }

    /// <summary>Once every 50 ms.</summary>
    public abstract void Tick(int tick);

    /// <summary>Everything a client must know to show it for the first time.</summary>
    public virtual pMapEntity Describe() => new()
    {
        EntityId = Id,
        Type = type,
        Position = Place.ToMessage(),
        IsBurning = false,
    };

    /// <summary>What is kept of it while the server sleeps.</summary>
    public virtual pMapEntity ToRecord() => Describe();

    /// <summary>Tells a change together with the place, which every record must carry.</summary>
    public void Tell(Action<pMapEntity> change)
    {
        var record = new pMapEntity { EntityId = Id, Type = type, Position = Place.ToMessage() };
        change(record);
        Remind(record);
        Send(record);
    }

    /// <summary>Goes to a place at once, without the way between.</summary>
    public void Teleport(Place goal)
    {
        Place = goal;
        TellMove(isTeleport: true);
    }

    /// <summary>Adds what clients forget whenever a record doesn't say it.</summary>
    protected virtual void Remind(pMapEntity record)
    {
    }

    /// <summary>Tells the new place, if it is one; who has only just come near gets the whole record.</summary>
    protected void TellMove(bool isTeleport = false)
    {
        if (_told == Place)
            return;
        var from = _told.Chunk;
        var to = Place.Chunk;
        _told = Place;
        var move = new pMapEntityUpdatedEvent { Entity = new pMapEntity { EntityId = Id, Type = type, Position = Place.ToMessage() }, Time = Clock.Now };
        Remind(move.Entity);
        if (isTeleport)
            move.IsTeleport = true;
        if (from == to)
        {
            room.SendToHolders(to, move);
            return;
        }
        var whole = new pMapEntityUpdatedEvent { Entity = Describe(), Time = Clock.Now };
        room.SendWhere(move, player => player.Feed.Holds(to) && player.Feed.Holds(from));
        room.SendWhere(whole, player => player.Feed.Holds(to) && !player.Feed.Holds(from));
        room.SendWhere(new pMapEntityRemovedEvent { Id = Id }, player => !player.Feed.Holds(to) && player.Feed.Holds(from));
    }

    private void Send(pMapEntity record) =>
        room.SendToHolders(Place.Chunk, new pMapEntityUpdatedEvent { Entity = record, Time = Clock.Now });
}
