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

    public override (int First, int Count) Inlet(bool isFromAbove) => (isFromAbove ? Raw : Fire, 1);

    public override void Tick()
    {
        var recipe = Slots[Raw].IsEmpty() ? null : SmeltingRecipes.Find(Slots[Raw].Item.Type, Slots[Raw].Item.Metadata);
        var result = recipe == null ? null : Stacks.Make(recipe.Result.ItemId, recipe.Result.Count, recipe.Result.Metadata ?? 0);
        var canCook = result != null && Slots.Room(result, Done, 1) >= result.Size;
        var wasBurning = _burning.IsSet;
        var changed = false;
        if (canCook && _cooking.IsSet && Now >= _cooking.End)
        {
            Slots.Reduce(Raw);
            Slots.Add(result!, Done, 1);
            _cooking = default;
            Tick();
            return;
        }
        if (_burning.IsSet && Now >= _burning.End)
        {
            _burning = default;
            changed = true;
        }
        if (canCook && !_burning.IsSet && Fuel.TicksOf(Slots[Fire].Item.Type) is > 0 and var ticks && !Slots[Fire].IsEmpty())
        {
            var isLava = Slots[Fire].Holds(Ids.BucketLavaId);
            Slots.Reduce(Fire);
            if (isLava)
                Slots[Fire] = Stacks.Make(Ids.BucketEmptyId);
            _burning = new TickSpan(Now, Now + ticks);
            changed = true;
        }
        if (_cooking.IsSet && (!canCook || !_burning.IsSet))
        {
            _cooking = default;
            changed = true;
        }
        else if (canCook && _burning.IsSet && !_cooking.IsSet)
        {
            _cooking = new TickSpan(Now, Now + SmeltingRecipes.CookingTicks);
            changed = true;
        }
        if (wasBurning != _burning.IsSet)
        {
            var (id, data) = Room.Chunks[At];
            if (Fits(id))
                Room.Edits.Set(At, _burning.IsSet ? Ids.FurnaceActiveId : Ids.FurnaceId, data);
        }
        if (changed || Slots.Changed.Count > 0)
            Tell();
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
