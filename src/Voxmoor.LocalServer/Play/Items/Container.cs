using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>One block with something in it. Those that do more than hold stacks have a class of their own.</summary>
internal class Container(Room room, BlockPos at, pBlockEntityType type, int slots)
{
    public BlockPos At => at;
    public pBlockEntityType Type => type;
    public Inventory Slots { get; } = new(slots);

    /// <summary>What it holds shows from outside.</summary>
    public bool IsVisible { get; init; }

    public bool CanBeOpened => Slots.Size > 0 && !IsVisible;

    /// <summary>The slots that a hopper empties.</summary>
    public virtual (int First, int Count) Outlet => (0, Slots.Size);

    protected Room Room => room;

    protected long Now => room.Clock.Ticks;

    public static pBlockEntityType? TypeOf(int id) => id switch
    {
        Ids.ChestId or Ids.TrappedChestId => pBlockEntityType.Chest,
        Ids.FurnaceId or Ids.FurnaceActiveId => pBlockEntityType.Furnace,
        Ids.BrewingStandId => pBlockEntityType.BrewingStand,
        Ids.DispenserId => pBlockEntityType.Dispenser,
        Ids.DropperId => pBlockEntityType.Dropper,
        Ids.HopperBlockId => pBlockEntityType.Hopper,
        Ids.FlowerPotId => pBlockEntityType.FlowerPot,
        Ids.CauldronId => pBlockEntityType.Cauldron,
        Ids.SignId or Ids.WallSignId => pBlockEntityType.Sign,
        _ => null,
    };

    public static Container Make(Room room, BlockPos at, pBlockEntityType type) => type switch
    {
        pBlockEntityType.Chest => new Container(room, at, type, 27),
        pBlockEntityType.Dispenser or pBlockEntityType.Dropper => new Container(room, at, type, 9),
        pBlockEntityType.FlowerPot => new Container(room, at, type, 1) { IsVisible = true },
        pBlockEntityType.Furnace => new Furnace(room, at),
        pBlockEntityType.BrewingStand => new BrewingStand(room, at),
        pBlockEntityType.Hopper => new Hopper(room, at),
        pBlockEntityType.Cauldron => new Cauldron(room, at) { IsVisible = true },
        pBlockEntityType.Sign => new Sign(room, at) { IsVisible = true },
        _ => new Container(room, at, type, 0),
    };

    public bool Fits(int blockId) => TypeOf(blockId) == type;

    /// <summary>Whether a slot takes this stack from a player or a hopper.</summary>
    public bool Accepts(int slot, pItemStack stack) => stack.IsEmpty() || Suits(slot, stack.Item.Type, stack.Item.Metadata);

    /// <summary>The slots that a hopper fills.</summary>
    public virtual (int First, int Count) Inlet(bool isFromAbove) => (0, Slots.Size);

    public pBlockEntity ToMessage() => Describe(start: 0);

    /// <summary>The same for the disk, where times count from now.</summary>
    public pBlockEntity ToRecord() => Describe(start: Now);

    public void Restore(pBlockEntity record)
    {
        for (var slot = 0; slot < Math.Min(Slots.Size, record.Inventory?.ItemStacks.Count ?? 0); slot++)
            Slots[slot] = record.Inventory!.ItemStacks[slot];
        Read(record, start: Now);
    }

    /// <summary>Tells those who have the window open, or everybody near when it shows from outside.</summary>
    public void Tell() => Tell(ToMessage());

    public virtual void Tick()
    {
    }

    protected void Tell(pBlockEntity record)
    {
        Slots.Changed.Clear();
        room.SendWhere(new pBlockEntityUpdatedEvent { Entity = record }, player => player.OpenBlock == at || (IsVisible && player.Feed.Holds(at.Chunk)));
    }

    protected virtual bool Suits(int slot, int itemId, int metadata) => true;

    /// <param name="start">The tick from which the record counts.</param>
    protected virtual void Write(pBlockEntity record, long start)
    {
    }

    protected virtual void Read(pBlockEntity record, long start)
    {
    }

    private pBlockEntity Describe(long start)
    {
        var record = new pBlockEntity { Type = type, ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index };
        if (Slots.Size > 0)
            record.Inventory = Slots.ToMessage();
        Write(record, start);
        return record;
    }
}
