/*
 * Moves stacks between a player's inventory, private chest, containers in the world, the load of a
 * mob and the creative catalogue, and throws or deletes them. Move finds both ends through Find,
 * which also decides whether the player may reach them, and wraps each in an End that knows its
 * slot rules. Shift then fills, merges or exchanges two slots. Without a source slot the request
 * concerns a whole inventory and goes to Sort or TakeAll. After a change Tell informs whoever sees
 * that end.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pInventoryType;

namespace Voxmoor.LocalServer.Requests;

/// <summary>
/// Things from slot to slot. A request only names slots and amounts: what is in them the server knows.
/// </summary>
internal static class MoveRequests
{
    /// <summary>One end of a move: some slots, and who must be told about them.</summary>
    private sealed record End(Inventory Slots, pInventoryType Kind, Container? Block = null, Mob? Mob = null)
    {
        /// <summary>
        /// In the player's inventory the slots from MainSlots on are worn. Gather and Sort stop
        /// before them, so that tidying up never undresses anyone.
        /// </summary>
        public int Usable => Kind == PlayerInv ? Player.MainSlots : Slots.Size;

        public bool Accepts(int slot, pItemStack stack)
        {
            // Shift asks this before it looks whether the source is empty, so emptiness must pass
            // everywhere.
            if (stack.IsEmpty())
                return true;
            if (Block != null)
                return Block.Accepts(slot, stack);
            if (Mob != null && slot == 0)
                return stack.Holds(Ids.SaddleId);
            // Worn slots follow the main ones; the difference is the place on the body, counted
            // from 0.
            return !IsWorn(slot) || Armour.Fits(slot - Player.MainSlots, stack.Item.Type);
        }

        /// <summary>Such a slot holds one piece, also of what is carried in stacks.</summary>
        public bool IsWorn(int slot) => Kind == PlayerInv && slot >= Player.MainSlots;

        public int Limit(int slot, pItemStack stack) => IsWorn(slot) ? 1 : BlockItems.StackLimit(stack.Item.Type);
    }

    public static ActionError? Move(Player player, pMoveItemsAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        // The catalogue has no slots to look up, so it must branch off before Find.
        if (request.From == CatalogInv)
            return FromCatalogue(player, request);
        if (Find(player, request, request.From) is not { } from)
            return ActionError.InvalidRequest;
        // Without a source slot, a request within one inventory sorts it and one towards the
        // player empties the other end. Nothing else has a meaning.
        if (!request.HasSourceSlot)
            return request.From == request.To ? Sort(player, from) : request.To == PlayerInv ? TakeAll(player, from) : ActionError.InvalidRequest;
        var slot = request.SourceSlot;
        if ((uint)slot >= (uint)from.Slots.Size)
            return ActionError.InvalidRequest;
        var stack = from.Slots[slot];
        var wanted = request.Items?.Size ?? 0;
        // Only the type of the claimed stack is compared, to catch a client whose picture is out
        // of date. An empty slot or a request without a claim skips this.
        if (!stack.IsEmpty() && request.Items is { } claimed && !claimed.IsEmpty() && claimed.Item.Type != stack.Item.Type)
            return ActionError.ItemStackValidationFailed;
        // No amount means the whole stack, and asking for 10 of 6 gives 6. An empty slot gives 0,
        // which the two cases with a condition below leave to the refusal.
        var amount = stack.IsEmpty() ? 0 : wanted <= 0 ? stack.Size : Math.Min(wanted, stack.Size);
        switch (request.To)
        {
            case DropInv when amount > 0:
                from.Slots.Reduce(slot, amount);
                Throw(player, stack.Of(amount));
                break;
            case RemoveInv when amount > 0:
                from.Slots.Reduce(slot, amount);
                break;
            case DropInv or RemoveInv:
                return ActionError.ItemStackValidationFailed;
            case CatalogInv:
                // Putting something back into the catalogue clears the slot, whatever amount was
                // named.
                from.Slots[slot] = Stacks.Empty();
                break;
            default:
                if (Find(player, request, request.To) is not { } to || (uint)request.TargetSlot >= (uint)to.Slots.Size)
                    return ActionError.InvalidRequest;
                // The source may be empty here: Shift then draws the target's stack over instead.
                if (Shift(player, from, slot, to, request.TargetSlot, amount) is { } error)
                    return error;
                // On creative maps planting costs nothing, also in a pot.
                if (to.Block is { Type: pBlockEntityType.FlowerPot } && player.Room.IsCreative)
                    from.Slots[slot] = stack;
                if (to.Block is BrewingStand stand)
                    stand.Brewer = player.Account;
                Tell(player, to);
                break;
        }
        Tell(player, from);
        return null;
    }

    /// <summary>
    /// Moves up to amount from one slot to the other if the target is empty or holds the same, and
    /// otherwise exchanges both stacks. It turns the two ends round when the source is empty, or
    /// when a stack would land in a worn slot. Checks come before changes, so an error leaves both
    /// slots as they were.
    /// </summary>
    private static ActionError? Shift(Player player, End from, int source, End to, int target, int amount)
    {
        // A slot moved onto itself asks for its equals to be gathered there.
        if (from.Slots == to.Slots && source == target)
            return Gather(from, source);
        var a = from.Slots[source];
        var b = to.Slots[target];
        if (a.IsEmpty() && b.IsEmpty())
            return ActionError.ItemStackValidationFailed;
        if (!to.Accepts(target, a))
            return ActionError.InventoryConstraintViolation;
        // Now the target is the source and is not empty, so this cannot go round in circles.
        if (a.IsEmpty())
            return Shift(player, to, target, from, source, b.Size);
        var there = a.StacksWith(b) ? b.Size : 0;
        // With a limit of 64, 50 in the target and 30 wanted, 14 move. The other 16 stay, and that
        // still counts as success.
        var fits = Math.Min(amount, to.Limit(target, a) - there);
        if (fits > 0 && (b.IsEmpty() || there > 0))
        {
            to.Slots[target] = a.Of(there + fits);
            from.Slots.Reduce(source, fits);
            return null;
        }
        if (!from.Accepts(source, b))
            return ActionError.InventoryConstraintViolation;
        // Equal stacks get here only when the target is full. Elsewhere they change places, but
        // from the catalogue that would swap a full stack for a new one.
        if (there > 0 && from.Kind == CatalogInv)
            return ActionError.NotEnoughInventorySpace;
        // A worn piece is dragged onto a stack of several. Seen from the other side it is the case
        // below, which puts on a single piece.
        if (from.IsWorn(source) && b.Size > 1)
            return Shift(player, to, target, from, source, 1);
        if (to.IsWorn(target) && a.Size > 1)
        {
            // The stack keeps its slot, so the piece taken off needs room elsewhere. This is made
            // sure before anything changes.
            if (player.Inventory.Room(b, 0, Player.MainSlots) < b.Size)
                return ActionError.NotEnoughInventorySpace;
            to.Slots[target] = a.Of(1);
            from.Slots.Reduce(source);
            player.Give(b);
            return null;
        }
        // An exchange always moves whole stacks; amount plays no part.
        from.Slots[source] = b;
        to.Slots[target] = a;
        return null;
    }

    /// <summary>Collects equal items into one slot.</summary>
    private static ActionError? Gather(End end, int slot)
    {
        var limit = end.Limit(slot, end.Slots[slot]);
        for (var other = 0; other < end.Usable && end.Slots[slot].Size < limit; other++)
        {
            if (other == slot || !end.Slots[other].StacksWith(end.Slots[slot]))
                continue;
            // Takes no more than still fits: with a limit of 64 and 50 here, another slot with 30
            // gives 14 and keeps 16. The loop ends once the limit is reached.
            var moved = Math.Min(limit - end.Slots[slot].Size, end.Slots[other].Size);
            end.Slots[slot] = end.Slots[slot].Of(end.Slots[slot].Size + moved);
            end.Slots.Reduce(other, moved);
        }
        return null;
    }

    private static ActionError? Sort(Player player, End end)
    {
        // The hotbar stays as its owner has arranged it.
        var first = end.Kind == PlayerInv ? Limits.HotbarSlots : 0;
        // ToList has to read the stacks now, because the slots are emptied before they are filled
        // again in order.
        var stacks = Enumerable.Range(first, end.Usable - first).Select(slot => end.Slots[slot]).Where(stack => !stack.IsEmpty())
            .OrderBy(stack => stack.Item.Type).ThenBy(stack => stack.Item.Metadata).ToList();
        for (var slot = first; slot < end.Usable; slot++)
            end.Slots[slot] = Stacks.Empty();
        foreach (var stack in stacks)
            end.Slots.Add(stack, first, end.Usable - first);
        Tell(player, end);
        return null;
    }

    private static ActionError? TakeAll(Player player, End from)
    {
        for (var slot = 0; slot < from.Slots.Size; slot++)
        {
            // Give returns what found no room, and exactly that stays in the slot.
            if (!from.Slots[slot].IsEmpty())
                from.Slots[slot] = from.Slots[slot].Of(player.Give(from.Slots[slot]));
        }
        Tell(player, from);
        player.SendInventory();
        return null;
    }

    /// <summary>
    /// Here alone the client's stack decides what comes into being, so item type and amount are
    /// checked against the game's own lists.
    /// </summary>
    private static ActionError? FromCatalogue(Player player, pMoveItemsAction request)
    {
        if (request.To != PlayerInv || (uint)request.TargetSlot >= Player.Slots || request.Items.IsEmpty())
            return ActionError.InvalidRequest;
        var item = request.Items.Item;
        // Everywhere but on creative maps the catalogue holds the home point alone.
        if (!player.Room.IsCreative && item.Type != Ids.HomePointId)
            return ActionError.GameModeRestriction;
        // Whoever breaks a festive block is paid for it.
        if (item.Type == Ids.FestId || BlockItems.AllItemIds.All(known => known != item.Type))
            return ActionError.ItemStackValidationFailed;
        var size = Math.Clamp(request.Items.Size, 1, BlockItems.StackLimit(item.Type));
        // A throwaway inventory of one slot lets Shift apply its usual rules. A different stack in
        // the target is exchanged into it and vanishes with it.
        var catalogue = new End(new Inventory(1), CatalogInv);
        catalogue.Slots[0] = Stacks.Make(item.Type, size, item.Metadata);
        if (Shift(player, catalogue, 0, new End(player.Inventory, PlayerInv), request.TargetSlot, size) is { } error)
            return error;
        player.SendInventory();
        return null;
    }

    /// <summary>
    /// Null stands for an end that does not exist or that the player may not use; Move answers both
    /// with InvalidRequest.
    /// </summary>
    private static End? Find(Player player, pMoveItemsAction request, pInventoryType kind)
    {
        switch (kind)
        {
            case PlayerInv:
                return new End(player.Inventory, kind);
            case PrivateInv:
                return new End(player.PrivateChest, kind);
            // The sign of the entity id tells mobs from blocks: negative ids are mobs, others the
            // index of a block in the chunk.
            case ChunkInv when request.EntityId < 0:
                var mob = player.Room.Life.Find<Mob>(request.EntityId, request.ChunkPosition);
                // A mob's load is open to its owner, or to everyone while it has none, from less
                // than 8 blocks away.
                return mob != null && (mob.OwnerId == 0 || mob.OwnerId == player.Id) && mob.Place.DistanceTo(player.Place) < 8
                    ? new End(mob.Load, kind, Mob: mob)
                    : null;
            case ChunkInv when request.ChunkPosition.ToBlock((int)request.EntityId) is { } at:
                return BlockRequests.MayReachInto(player, at) && player.Room.Containers.At(at) is { Slots.Size: > 0 } block
                    ? new End(block.Slots, kind, block)
                    : null;
            default:
                return null;
        }
    }

    private static void Tell(Player player, End end)
    {
        switch (end.Kind)
        {
            case PlayerInv:
                player.SendInventory();
                break;
            case PrivateInv:
                foreach (var slot in end.Slots.Changed)
                    player.Send(new pPrivateChestUpdatedEvent { Slot = slot, ItemStack = end.Slots[slot].Clone() });
                // Only changed slots are sent, so the list must be emptied, or they would be sent
                // again next time.
                end.Slots.Changed.Clear();
                break;
            default:
                end.Block?.Tell();
                end.Mob?.Tell(record => record.Inventory = end.Mob.Outfit());
                // The saddle may have come or gone under a rider, so Riding must look at the mob
                // again.
                if (end.Mob is { DriverId: not 0 } mount)
                    player.Room.Riding.Saddled(mount);
                break;
        }
    }

    /// <summary>As far as a wall allows, and out of the reach within which the player would pick it up again.</summary>
    private static void Throw(Player player, pItemStack stack)
    {
        var landing = player.Place with { Y = player.Place.Y + 0.5 };
        // Goes forward in half blocks at one block above the player's feet, and landing keeps the
        // last open spot. With a wall right ahead, the stack drops half a block above the player's
        // own place.
        for (var distance = 0.5; distance <= Settings.PickUpRadius + 0.5; distance += 0.5)
        {
            var ahead = player.Place.Ahead(distance) with { Y = player.Place.Y + 1 };
            if (player.Room.Chunks[ahead.Block] is var (id, data) && !Cells.IsOpen(id, data))
                break;
            landing = ahead;
        }

        player.Room.Life.Drop(stack, landing, player.Id);
    }
}
