/*
 * Runs a stand that works on up to three bottles at once with one ingredient and a store of fuel.
 * Each Tick refuels if needed, then takes at most one step: it drops, finishes or starts a brew.
 * Result alone decides what a bottle would become, and both the start and the finish ask it. Write
 * and Read carry fuel and timer through records, and ShowBottles copies which bottle slots are
 * filled into the block's data.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>Brews the ingredient in the first slot into the three bottles that follow; the last slot takes what heats it.</summary>
internal sealed class BrewingStand(Room room, BlockPos at) : Container(room, at, pBlockEntityType.BrewingStand, slots: 5)
{
    private const int Ingredient = 0, FirstBottle = 1, BottleCount = 3, Powder = 4;
    private const int BrewsPerPowder = 20;

    private TickSpan _brewing;
    private int _fuel;

    /// <summary>Who put in the last ingredient: what is brewed counts for him.</summary>
    public Account? Brewer { get; set; }

    /// <summary>
    /// With a count of zero a hopper finds no slot to search, so it takes nothing out.
    /// </summary>
    public override (int First, int Count) Outlet => (0, 0);

    private static IEnumerable<int> Bottles => Enumerable.Range(FirstBottle, BottleCount);

    public override (int First, int Count) Inlet(bool isFromAbove) => (isFromAbove ? Ingredient : Powder, 1);

    public override void Tick()
    {
        var can = !Slots[Ingredient].IsEmpty() && Bottles.Any(slot => Result(slot) != null);
        var changed = false;
        if (can && _fuel == 0 && Slots[Powder].Holds(Ids.BlazePowderId))
        {
            // Powder is used up only when the fuel is at zero and something can be brewed; one
            // piece then lasts for 20 brews.
            Slots.Reduce(Powder);
            _fuel = BrewsPerPowder;
        }
        if (_brewing.IsSet && !can)
        {
            // Removing the ingredient or the last fitting bottle ends the brew. Ingredient and
            // fuel are paid only at the finish, so neither is lost here.
            _brewing = default;
            changed = true;
        }
        else if (_brewing.IsSet && Now >= _brewing.End)
        {
            foreach (var slot in Bottles)
            {
                if (Result(slot) is not { } potion)
                    continue;
                Slots[slot] = potion;
                Brewer?.CountStats(stats => stats.PotionsBrewed++);
            }
            // This must follow the loop, because Result reads the ingredient for each bottle. One
            // ingredient and one unit of fuel serve all the bottles.
            Slots.Reduce(Ingredient);
            _fuel--;
            _brewing = default;
        }
        else if (can && !_brewing.IsSet && _fuel > 0)
        {
            _brewing = new TickSpan(Now, Now + BrewingRecipes.BrewingTicks);
            changed = true;
        }
        if (changed || Slots.Changed.Count > 0)
            Tell();
        ShowBottles();
    }

    protected override bool Suits(int slot, int itemId, int metadata) => slot switch
    {
        Ingredient => ItemKinds.Find(itemId) is { IsPotionIngredient: true },
        Powder => itemId == Ids.BlazePowderId,
        _ => itemId is Ids.PotionId or Ids.SplashItemId or Ids.GlassBottleId,
    };

    protected override void Write(pBlockEntity record, long start) =>
        record.BrewingStand = new pBrewingStand { FuelLevel = _fuel / (float)BrewsPerPowder, BrewingTimer = _brewing.ToMessage(start) };

    protected override void Read(pBlockEntity record, long start)
    {
        // Seven brews left are written as 0.35; rounding brings back 7 even if the product falls
        // just short of it.
        _fuel = (int)MathF.Round((record.BrewingStand?.FuelLevel ?? 0) * BrewsPerPowder);
        _brewing = TickSpan.Of(record.BrewingStand?.BrewingTimer, start);
    }

    private void ShowBottles()
    {
        // One bit for each bottle slot: bottles in slots 1 and 3 give 1 + 4 = 5. The cell is
        // edited only when this differs from its data.
        var bottles = Bottles.Sum(slot => Slots[slot].IsEmpty() ? 0 : 1 << (slot - FirstBottle));
        if (Room.Chunks.Peek(At.Chunk) != null && Room.Chunks[At] is { Id: Ids.BrewingStandId } stand && stand.Data != bottles)
            Room.Edits.Set(At, stand.Id, bottles);
    }

    /// <summary>Gunpowder makes a potion fit for throwing; the other ingredients change its effect.</summary>
    private pItemStack? Result(int slot)
    {
        var (bottle, ingredient) = (Slots[slot], Slots[Ingredient].Item.Type);
        if (bottle.Holds(Ids.PotionId) && ingredient == Ids.Gunpowder)
            return Stacks.Make(Ids.SplashItemId, 1, bottle.Item.Metadata);
        return (bottle.Holds(Ids.PotionId) || bottle.Holds(Ids.SplashItemId)) && BrewingRecipes.Brew(bottle.Item.Metadata, ingredient) is { } potion
            ? Stacks.Make(bottle.Item.Type, 1, potion)
            : null;
    }
}
