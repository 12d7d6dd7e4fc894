/*
 * Smelts by two timers, one for the burning fuel and one for the piece being cooked. Tick replays
 * each timer end that has passed, in order, by calling Work with that moment, and then calls it
 * for the present. Work finishes a piece, lights fuel and starts the next piece, asking Result
 * whether there is something to smelt and room for it. The block changes between its lit and unlit
 * form to match.
 */
using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>Smelts what lies in the first slot with the fuel in the second; the third takes the result.</summary>
internal sealed class Furnace(Room room, BlockPos at) : Container(room, at, pBlockEntityType.Furnace, slots: 3)
{
    private const int Raw = 0, Fire = 1, Done = 2;

    private TickSpan _burning, _cooking;

    public override (int First, int Count) Outlet => (Done, 1);

    /// <summary>
    /// A hopper above fills the raw slot, one at the side the fuel slot.
    /// </summary>
    public override (int First, int Count) Inlet(bool isFromAbove) => (isFromAbove ? Raw : Fire, 1);

    public override void Tick()
    {
        var wasBurning = _burning.IsSet;
        var changed = false;
        // After a night's sleep much is due at once. Each piece begins when the one before it was done.
        while (NextEnd is var next && next < Now)
            changed |= Work(next);
        changed |= Work(Now);
        // Only a difference between the start and the end of the tick swaps the block. Both forms
        // count as a furnace for Fits, so the container stays valid after the swap.
        if (wasBurning != _burning.IsSet)
        {
            var (id, data) = Room.Chunks[At];
            if (Fits(id))
                Room.Edits.Set(At, _burning.IsSet ? Ids.FurnaceActiveId : Ids.FurnaceId, data);
        }
        if (changed || Slots.Changed.Count > 0)
            Tell();
    }

    /// <summary>
    /// An unset timer counts as the largest value, so with neither running the catch-up loop stops.
    /// </summary>
    private long NextEnd => Math.Min(_burning.IsSet ? _burning.End : long.MaxValue, _cooking.IsSet ? _cooking.End : long.MaxValue);

    /// <summary>Does what is due at a time; true if a timer has changed.</summary>
    private bool Work(long now)
    {
        var before = (_burning, _cooking);
        // Cooking comes before the fuel's end, so a piece due at the very moment the fire dies is
        // still finished.
        if (_cooking.IsSet && now >= _cooking.End)
        {
            if (Result() is { } done)
            {
                Slots.Reduce(Raw);
                Slots.Add(done, Done, 1);
            }
            _cooking = default;
        }
        if (_burning.IsSet && now >= _burning.End)
            _burning = default;
        var canCook = Result() != null;
        // Fuel is lit only when something can cook. New fuel lit at the moment the old ran out
        // keeps the fire going, so the check below does not reset the cooking.
        if (canCook && !_burning.IsSet && Fuel.TicksOf(Slots[Fire].Item.Type) is > 0 and var ticks && !Slots[Fire].IsEmpty())
        {
            // Looked up before the slot is reduced, as the bucket may be gone afterwards.
            var isLava = Slots[Fire].Holds(Ids.BucketLavaId);
            Slots.Reduce(Fire);
            if (isLava)
                Slots[Fire] = Stacks.Make(Ids.BucketEmptyId);
            _burning = new TickSpan(now, now + ticks);
        }
        // Without fire or a possible result the progress is lost, and the piece starts from the
        // beginning later.
        if (!canCook || !_burning.IsSet)
            _cooking = default;
        else if (!_cooking.IsSet)
            _cooking = new TickSpan(now, now + SmeltingRecipes.CookingTicks);
        return (_burning, _cooking) != before;
    }

    /// <summary>What comes of the next piece, if there is room for it.</summary>
    private pItemStack? Result()
    {
        var recipe = Slots[Raw].IsEmpty() ? null : SmeltingRecipes.Find(Slots[Raw].Item.Type, Slots[Raw].Item.Metadata);
        var result = recipe == null ? null : Stacks.Make(recipe.Result.ItemId, recipe.Result.Count, recipe.Result.Metadata ?? 0);
        // The whole result must fit, or the furnace waits.
        return result != null && Slots.Room(result, Done, 1) >= result.Size ? result : null;
    }

    protected override bool Suits(int slot, int itemId, int metadata) => slot switch
    {
        Raw => SmeltingRecipes.Find(itemId, metadata) != null,
        Fire => Fuel.TicksOf(itemId) > 0,
        _ => false,
    };

    protected override void Write(pBlockEntity record, long start) => record.Furnace = new pFurnace
    {
        BurningTimer = _burning.End > Now ? _burning.ToMessage(start) : null,
        CookingTimer = _cooking.ToMessage(start),
    };

    protected override void Read(pBlockEntity record, long start) =>
        (_burning, _cooking) = (TickSpan.Of(record.Furnace?.BurningTimer, start), TickSpan.Of(record.Furnace?.CookingTimer, start));
}
