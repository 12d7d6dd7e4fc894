using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>One block with something in it.</summary>
internal sealed class Container
{
    private const int BrewsPerPowder = 20;

    private readonly Room _room;
    private long _burnStart, _burnEnd, _cookStart, _cookEnd, _brewStart, _brewEnd;
    private int _fuel;

    public Container(Room room, BlockPos at, pBlockEntityType type)
    {
        _room = room;
        At = at;
        Type = type;
        Slots = type switch
        {
            pBlockEntityType.Chest => new Inventory(27),
            pBlockEntityType.Furnace => new Inventory(3),
            pBlockEntityType.BrewingStand => new Inventory(5),
            pBlockEntityType.Dispenser or pBlockEntityType.Dropper => new Inventory(9),
            pBlockEntityType.Hopper => new Inventory(5),
            pBlockEntityType.FlowerPot => new Inventory(1),
            _ => null,
        };
    }

    public BlockPos At { get; }
    public pBlockEntityType Type { get; }
    public Inventory? Slots { get; }
    public string Title { get; set; } = "";
    public pItem Liquid { get; set; } = new() { Metadata = 0 };

    /// <summary>Who put in the last ingredient: what is brewed counts for him.</summary>
    public Account? Brewer { get; set; }

    public bool IsVisible => Type is pBlockEntityType.Sign or pBlockEntityType.FlowerPot or pBlockEntityType.Cauldron;

    public bool CanBeOpened => Slots != null && Type != pBlockEntityType.FlowerPot;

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

    public bool Fits(int blockId) => TypeOf(blockId) == Type;

    /// <summary>Whether a slot takes this item from a player.</summary>
    public bool Accepts(int slot, pItemStack stack) => stack.IsEmpty() || (Type, slot) switch
    {
        (pBlockEntityType.Furnace, 0) => SmeltingRecipes.Find(stack.Item.Type, stack.Item.Metadata) != null,
        (pBlockEntityType.Furnace, 1) => Fuel.TicksOf(stack.Item.Type) > 0,
        (pBlockEntityType.Furnace, _) => false,
        (pBlockEntityType.BrewingStand, 0) => ItemKinds.Find(stack.Item.Type) is { IsPotionIngredient: true },
        (pBlockEntityType.BrewingStand, 4) => stack.Item.Type == Ids.BlazePowderId,
        (pBlockEntityType.BrewingStand, _) => stack.Item.Type is Ids.PotionId or Ids.SplashItemId or Ids.GlassBottleId,
        _ => true,
    };

    public pBlockEntity ToMessage()
    {
        var record = new pBlockEntity { Type = Type, ChunkPosition = At.Chunk.ToMessage(), BlockIndex = At.Index };
        if (Slots != null)
            record.Inventory = Slots.ToMessage();
        switch (Type)
        {
            case pBlockEntityType.Sign:
                record.Sign = new pSign { Title = Title };
                break;
            case pBlockEntityType.Cauldron:
                record.Cauldron = new pCauldron { Potion = Liquid.Clone() };
                break;
            case pBlockEntityType.Furnace:
                record.Furnace = new pFurnace();
                if (_burnEnd > Now) record.Furnace.BurningTimer = new pTimer { StartTime = _burnStart, EndTime = _burnEnd };
                if (_cookEnd > 0) record.Furnace.CookingTimer = new pTimer { StartTime = _cookStart, EndTime = _cookEnd };
                break;
            case pBlockEntityType.BrewingStand:
                record.BrewingStand = new pBrewingStand { FuelLevel = _fuel / (float)BrewsPerPowder };
                if (_brewEnd > 0) record.BrewingStand.BrewingTimer = new pTimer { StartTime = _brewStart, EndTime = _brewEnd };
                break;
        }
        return record;
    }

    /// <summary>The same for the disk, where times count from now.</summary>
    public pBlockEntity ToRecord() => Shift(ToMessage(), -Now);

    public void Restore(pBlockEntity record)
    {
        Shift(record, Now);
        for (var slot = 0; slot < Math.Min(Slots?.Size ?? 0, record.Inventory?.ItemStacks.Count ?? 0); slot++)
            Slots![slot] = record.Inventory!.ItemStacks[slot];
        Title = record.Sign?.Title ?? "";
        Liquid = record.Cauldron?.Potion ?? Liquid;
        _fuel = (int)MathF.Round((record.BrewingStand?.FuelLevel ?? 0) * BrewsPerPowder);
        (_burnStart, _burnEnd) = Read(record.Furnace?.BurningTimer);
        (_cookStart, _cookEnd) = Read(record.Furnace?.CookingTimer);
        (_brewStart, _brewEnd) = Read(record.BrewingStand?.BrewingTimer);
    }

    private static (long Start, long End) Read(pTimer? timer) => timer == null ? (0, 0) : (timer.StartTime, timer.EndTime);

    private static pBlockEntity Shift(pBlockEntity record, long ticks)
    {
        foreach (var timer in (ReadOnlySpan<pTimer?>)[record.Furnace?.BurningTimer, record.Furnace?.CookingTimer, record.BrewingStand?.BrewingTimer])
        {
            if (timer == null)
                continue;
            timer.StartTime += ticks;
            timer.EndTime += ticks;
        }
        return record;
    }

    private long Now => _room.Clock.Ticks;

    /// <summary>Tells those who have the window open, or everybody near when it shows from outside.</summary>
    public void Tell(bool isExploding = false)
    {
        Slots?.Changed.Clear();
        var record = ToMessage();
        if (isExploding)
            record.Cauldron.Exploding = true;
        _room.SendWhere(new pBlockEntityUpdatedEvent { Entity = record }, player => player.OpenBlock == At || (IsVisible && player.Feed.Holds(At.Chunk)));
    }

    public void Tick()
    {
        if (Type == pBlockEntityType.Furnace)
            Smelt();
        else if (Type == pBlockEntityType.BrewingStand)
            Brew();
        else if (Type == pBlockEntityType.Hopper)
            Hopper.Pass(_room, this);
    }

    private void Smelt()
    {
        var slots = Slots!;
        var recipe = slots[0].IsEmpty() ? null : SmeltingRecipes.Find(slots[0].Item.Type, slots[0].Item.Metadata);
        var result = recipe == null ? null : Stacks.Make(recipe.Result.ItemId, recipe.Result.Count, recipe.Result.Metadata ?? 0);
        var canCook = result != null && slots.Room(result, 2, 1) >= result.Size;
        var wasBurning = _burnEnd > 0;
        var changed = false;
        if (canCook && _cookEnd > 0 && Now >= _cookEnd)
        {
            slots.Reduce(0);
            slots.Add(result!, 2, 1);
            _cookEnd = 0;
            Smelt();
            return;
        }
        if (_burnEnd > 0 && Now >= _burnEnd)
        {
            _burnEnd = 0;
            changed = true;
        }
        if (canCook && _burnEnd == 0 && Fuel.TicksOf(slots[1].Item.Type) is > 0 and var ticks && !slots[1].IsEmpty())
        {
            var isLava = slots[1].Holds(Ids.BucketLavaId);
            slots.Reduce(1);
            if (isLava) slots[1] = Stacks.Make(Ids.BucketEmptyId);
            (_burnStart, _burnEnd) = (Now, Now + ticks);
            changed = true;
        }
        if (_cookEnd > 0 && (!canCook || _burnEnd == 0))
        {
            _cookEnd = 0;
            changed = true;
        }
        else if (canCook && _burnEnd > 0 && _cookEnd == 0)
        {
            (_cookStart, _cookEnd) = (Now, Now + SmeltingRecipes.CookingTicks);
            changed = true;
        }
        if (wasBurning != _burnEnd > 0)
        {
            var (id, data) = _room.Chunks[At];
            if (Fits(id))
                _room.Edits.Set(At, _burnEnd > 0 ? Ids.FurnaceActiveId : Ids.FurnaceId, data);
        }
        if (changed || slots.Changed.Count > 0)
            Tell();
    }

    private void Brew()
    {
        var slots = Slots!;
        var can = !slots[0].IsEmpty() && Enumerable.Range(1, 3).Any(slot => Result(slot) != null);
        var changed = false;
        if (can && _fuel == 0 && slots[4].Holds(Ids.BlazePowderId))
        {
            slots.Reduce(4);
            _fuel = BrewsPerPowder;
        }
        if (_brewEnd > 0 && !can)
        {
            _brewEnd = 0;
            changed = true;
        }
        else if (_brewEnd > 0 && Now >= _brewEnd)
        {
            for (var slot = 1; slot <= 3; slot++)
            {
                if (Result(slot) is not { } potion)
                    continue;
                slots[slot] = potion;
                Brewer?.CountStats(stats => stats.PotionsBrewed++);
            }
            slots.Reduce(0);
            _fuel--;
            _brewEnd = 0;
        }
        else if (can && _brewEnd == 0 && _fuel > 0)
        {
            (_brewStart, _brewEnd) = (Now, Now + BrewingRecipes.BrewingTicks);
            changed = true;
        }
        if (changed || slots.Changed.Count > 0)
            Tell();
        ShowBottles();
    }

    private void ShowBottles()
    {
        var bottles = Enumerable.Range(0, 3).Sum(holder => Slots![holder + 1].IsEmpty() ? 0 : 1 << holder);
        if (_room.Chunks.Peek(At.Chunk) != null && _room.Chunks[At] is { Id: Ids.BrewingStandId } stand && stand.Data != bottles)
            _room.Edits.Set(At, stand.Id, bottles);
    }

    /// <summary>Gunpowder makes a potion fit for throwing; the other ingredients change its effect.</summary>
    private pItemStack? Result(int slot)
    {
        var (bottle, ingredient) = (Slots![slot], Slots[0].Item.Type);
        if (bottle.Holds(Ids.PotionId) && ingredient == Ids.Gunpowder)
            return Stacks.Make(Ids.SplashItemId, 1, bottle.Item.Metadata);
        return (bottle.Holds(Ids.PotionId) || bottle.Holds(Ids.SplashItemId)) && BrewingRecipes.Brew(bottle.Item.Metadata, ingredient) is { } potion
            ? Stacks.Make(bottle.Item.Type, 1, potion)
            : null;
    }
}
