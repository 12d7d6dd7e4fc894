using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>A stack that lies on the ground until somebody takes it.</summary>
internal sealed class DroppedItem(Room room, Place place, pItemStack stack) : Being(room, pMapEntityType.ItemEntity, place)
{
    private const int LifeTicks = 5 * 60 * 20;

    /// <summary>A dead player's things stay longer, so that he can earn the potion that brings them back.</summary>
    private const int LifeOfLostTicks = 60 * 60 * 20;

    /// <summary>In ticks with somebody on the map.</summary>
    private int _age;

    public pItemStack Stack { get; } = stack.Clone();

    /// <summary>
    /// The player for whom it lies there, and the slot from which he lost it in his death, until he gets up or, in a round, goes home.
    /// Without a slot, it waits until he has room.
    /// </summary>
    public (long Id, int? Slot)? Owner { get; set; }

    /// <summary>Nobody else takes it. Where its owner never gets up, or when he has deleted his account, it is anybody's.</summary>
    public bool IsReserved => Owner is { } owner && Room.Realm.Accounts.Find(owner.Id) != null && !Room.IsPro && Room.Games.PermitsRespawn;

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.ItemEntity = new pItemEntity { ItemStack = Stack.Clone() };
        if (Owner is { } owner)
            record.OwnerId = owner.Id;
        return record;
    }

    public override pMapEntity ToRecord()
    {
        var record = Describe();
        if (Owner?.Slot is { } slot)
            record.Metadata = slot;
        return record;
    }

    /// <summary>From now on it lies there like any other.</summary>
    public void GiveUp()
    {
        (Owner, _age) = (null, 0);
        Tell(static record => record.OwnerId = 0);
    }

    public override void Tick(int tick)
    {
        // A dead player's things survive lava, since a potion can still bring them back.
        var isBurnt = Owner == null && Cells.IsLava(Room.Chunks[Place.Block].Id);
        var life = Owner switch { null => LifeTicks, (_, null) => int.MaxValue, _ => LifeOfLostTicks };
        if (++_age > life || Place.Y < -8 || isBurnt)
        {
            Room.Life.Remove(this);
            return;
        }
        if (tick % 4 != 0)
            return;
        var floor = Ground.Below(Room.Chunks, Place);
        if (Place.Y - floor > 0.02)
            Place = Place with { Y = Math.Max(floor, Place.Y - 1.2) };
        TellMove();
    }
}
