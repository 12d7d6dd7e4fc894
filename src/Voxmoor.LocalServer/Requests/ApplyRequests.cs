/*
 * Turns a held item used on a block into its effect, and keeps track of which block's window a
 * player has open. Apply checks reach, rights and the held item, then Use tries tools by kind, a
 * cauldron, and last single items; the first that takes effect ends the search. Use returns false
 * when nothing happened, and Apply then decides between silence and an error. Work, Spend, Dip and
 * Wash book the cost on what the player holds.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Requests;

/// <summary>The held item used on a block, and the windows of blocks that hold something.</summary>
internal static class ApplyRequests
{
    /// <summary>
    /// One level of potion tips this many arrows at most: from a stack of 40, 16 are tipped and 24
    /// stay.
    /// </summary>
    private const int ArrowsPerLevel = 16;

    public static ActionError? Open(Player player, pOpenBlockEntityAction request)
    {
        // Only death and distance refuse here; Check's errors about land rights pass, so a
        // container may be opened where the player can't build.
        if (request.ChunkPosition.ToBlock(request.BlockIndex) is not { } at
            || BlockRequests.Check(player, at) is ActionError.InvalidVitalStatus or ActionError.PutBlockDistanceExceeded)
        {
            return ActionError.StaleClientData;
        }

        if (player.Room.Containers.At(at) is not { CanBeOpened: true } container)
            return ActionError.UnusableBlockUsed;
        player.OpenBlock = at;
        player.Room.Treasure.Opened(player, at);
        player.Send(new pBlockEntityOpenedEvent { BlockEntity = container.ToMessage() });
        return null;
    }

    public static ActionError? Close(Player player, pCloseBlockEntityAction request)
    {
        // With no block open, closing succeeds; with one open, the request has to name that block,
        // so a late close doesn't shut a newer window.
        if (player.OpenBlock is { } open && request.ChunkPosition.ToBlock(request.BlockIndex) != open)
            return ActionError.StaleClientData;
        player.OpenBlock = null;
        return null;
    }

    public static ActionError? Apply(Player player, pApplyItemToBlockAction request)
    {
        if (request.ChunkPosition.ToBlock(request.BlockIndex) is not { } at)
            return ActionError.StaleClientData;
        // Clients don't look whose land lies across a border.
        if (BlockRequests.Check(player, at) is { } error)
            return error == ActionError.InvalidVitalStatus ? error : ActionError.StaleClientData;
        var hand = player.Hand;
        // The client's item must match the hand in type only; metadata and amount are read from
        // the server's own stack.
        if (hand.IsEmpty() || request.Item == null || request.Item.Type != hand.Item.Type)
            return ActionError.StaleClientData;
        var (id, data) = player.Room.Chunks[at];
        // Without an effect, as with bone meal on ripe wheat, only a client that saw another block gets an error.
        if (!Use(player, hand, at, id, data))
            return (request.BlockTdl & 0xFFFF) == id ? null : ActionError.StaleClientData;
        player.Room.Progress.Count(player, pTaskType.Apply, hand.Item.Type);
        return null;
    }

    /// <summary>
    /// The guards carry the conditions, so a tool whose case doesn't match goes on to the cauldron
    /// and the item cases below. True means that the item took effect, which Apply counts as
    /// progress.
    /// </summary>
    private static bool Use(Player player, pItemStack hand, BlockPos at, int id, int data)
    {
        var room = player.Room;
        var kind = ItemKinds.Find(hand.Item.Type);
        var isOpenAbove = room.Chunks[at.Up].Id == 0;
        switch (kind?.Use)
        {
            case ItemUse.Hoe when id is Ids.DirtWithGrassId or Ids.DirtId or Ids.GrassPath && isOpenAbove:
                return Work(player, at, Ids.FarmlandId, 0);
            case ItemUse.Shovel when id == Ids.DirtWithGrassId && isOpenAbove:
                return Work(player, at, Ids.GrassPath, 0);
            case ItemUse.Axe when id == Ids.WoodId && (data & StrippedWood) == 0:
                return Work(player, at, id, data | StrippedWood);
            case ItemUse.FlintAndSteel when id == Ids.TNTId:
                room.Explosions.Light(at, player);
                player.WearHand();
                return true;
            // Fire goes into the named cell itself, which has to be air.
            case ItemUse.FlintAndSteel when id == 0 && room.MayBurn(player, at):
                return Work(player, at, Ids.FireId, 0);
            case ItemUse.Shears when IsFilledBeehive(id, data):
                room.Life.Drop(Stacks.Make(Ids.HoneycombItemId, 3), Place.On(at.Up));
                return Work(player, at, id, data & ~BeehiveActivated);
            case ItemUse.Shears when id == Ids.TripwireId && (data & TripwireDisarmed) == 0:
                return Work(player, at, id, data | TripwireDisarmed);
        }
        // Stands before the item cases because buckets, bottles and dye have other uses there; a
        // false leaves those cases open.
        if (id == Ids.CauldronId && Cauldron(player, hand, at, data))
            return true;
        switch (hand.Item.Type)
        {
            // Data 0 is demanded, so fluid with any other data can't be scooped up.
            case Ids.BucketEmptyId when Cells.IsFluid(id) && data == 0:
                room.Edits.Remove(at, player.Id);
                player.Swap(Cells.IsWater(id) ? Ids.BucketWaterId : Ids.BucketLavaId);
                return true;
            case Ids.BucketWaterId or Ids.BucketLavaId when Cells.IsReplaceable(id) && !room.SpawnZone.Borders(at.Chunk)
                && (hand.Item.Type == Ids.BucketWaterId || room.MayBurn(player, at)):
                room.Edits.Break([at], player.Id);
                room.Edits.Set(at, hand.Item.Type == Ids.BucketWaterId ? Ids.WaterId : Ids.LavaId, 0, player.Id);
                player.Swap(Ids.BucketEmptyId);
                return true;
            case Ids.GlassBottleId when Cells.IsWater(id):
                player.Swap(Ids.PotionId);
                return true;
            case Ids.GlassBottleId when IsFilledBeehive(id, data):
                room.Edits.Set(at, id, data & ~BeehiveActivated, player.Id);
                player.Swap(Ids.HoneyBottleItemId);
                return true;
            // Fertilize does its work inside the guard, and the dye is spent only if it reports an
            // effect.
            case Ids.Dye when hand.Item.Metadata == 15 && room.Nature.Fertilize(at, id, data):
                Spend(player);
                return true;
            case Ids.BoatId when Cells.IsReplaceable(id):
                var place = ClearOf(player, Place.On(at) with { Y = at.Y + (Cells.IsWater(id) ? Boat.Waterline : 0) });
                // ClearOf may have moved the boat to a cell that the guard hasn't looked at.
                if (!Cells.IsReplaceable(room.Chunks[place.Block].Id))
                    return false;
                room.Life.Add(new Boat(room, place, hand.Item.Metadata));
                Spend(player);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Boats are solid: one that came down on a swimmer would keep him under water.</summary>
    private static Place ClearOf(Player player, Place boat)
    {
        const double reach = 1.1;
        if (Math.Max(Math.Abs(boat.X - player.Place.X), Math.Abs(boat.Z - player.Place.Z)) >= reach)
            return boat;
        // At a heading of 45 degrees the distance, about 1.556, splits into 1.1 on each axis; at
        // any other heading one axis gets more, so the boat clears the player.
        return player.Place.Ahead(reach * Math.Sqrt(2)) with { Y = boat.Y };
    }

    /// <summary>
    /// The level is kept in the block's data, while the liquid's metadata and colour live in the
    /// container: metadata 0 is water, anything else a potion. Cases that change something end in
    /// Tell, except the mixing of two potions, which ends in Explode. False means that nothing was
    /// changed.
    /// </summary>
    private static bool Cauldron(Player player, pItemStack hand, BlockPos at, int data)
    {
        var room = player.Room;
        if (room.Containers.At(at) is not Cauldron cauldron)
            return false;
        var level = data & CauldronFullyFilled;
        var holdsPotion = cauldron.Liquid.Metadata != 0;
        void Fill(int to) => room.Edits.Set(at, Ids.CauldronId, to, player.Id);
        switch (hand.Item.Type)
        {
            // Replaces whatever is in there, colour and potion included, as long as the cauldron
            // isn't full.
            case Ids.BucketWaterId when level < CauldronFullyFilled:
                cauldron.Liquid = new pItem { Metadata = 0 };
                Fill(CauldronFullyFilled);
                player.Swap(Ids.BucketEmptyId);
                break;
            case Ids.BucketEmptyId when level == CauldronFullyFilled && !holdsPotion:
                Fill(0);
                player.Swap(Ids.BucketWaterId);
                break;
            case Ids.GlassBottleId when level > 0:
                Fill(level - 1);
                player.Swap(Ids.PotionId, cauldron.Liquid.Metadata);
                break;
            // Pouring in needs an empty cauldron or the same metadata. A bottle with metadata 0
            // thus also goes into dyed water, and the new liquid carries no colour.
            case Ids.PotionId or Ids.SplashItemId when level < CauldronFullyFilled && (level == 0 || cauldron.Liquid.Metadata == hand.Item.Metadata):
                cauldron.Liquid = new pItem { Type = Ids.PotionId, Metadata = hand.Item.Metadata };
                Fill(level + 1);
                player.Swap(Ids.GlassBottleId);
                break;
            case Ids.PotionId or Ids.SplashItemId when level > 0 && cauldron.Liquid.Metadata != hand.Item.Metadata:
                // Two that don't mix go up in smoke.
                cauldron.Liquid = new pItem { Metadata = 0 };
                Fill(0);
                player.Swap(Ids.GlassBottleId);
                cauldron.Explode();
                return true;
            case Ids.ArrowId when level > 0 && hand.Item.Metadata == 0 && Potion.Of(cauldron.Liquid.Metadata) != null:
                Fill(level - 1);
                Dip(player, Math.Min(hand.Size, ArrowsPerLevel), cauldron.Liquid.Metadata);
                break;
            // Dyeing uses up no level, and dye of the colour already there isn't spent.
            case Ids.Dye when level > 0 && !holdsPotion && DyeColours.Of(hand.Item.Metadata) is var colour && colour != cauldron.Liquid.Rgb:
                cauldron.Liquid = new pItem { Metadata = 0, Rgb = colour };
                Spend(player);
                break;
            default:
                // Wash stands last because it already changes the inventory; the level drops only
                // when it did.
                if (level == 0 || holdsPotion || !Wash(player, hand, cauldron.Liquid.Rgb))
                    return false;
                Fill(level - 1);
                break;
        }
        cauldron.Tell();
        return true;
    }

    private static void Dip(Player player, int count, int potion)
    {
        player.Inventory.Reduce(player.HandSlot, count);
        var tipped = Stacks.Make(Ids.ArrowId, count, potion);
        // The amount that Give returns is dropped at the player's place.
        player.Room.Life.Drop(tipped.Of(player.Give(tipped)), player.Place);
        player.SendInventory();
    }

    /// <summary>Things to wear take the colour of the water; plain water takes it away.</summary>
    private static bool Wash(Player player, pItemStack hand, int colour)
    {
        var kind = ItemKinds.Find(hand.Item.Type);
        // An item already in the water's colour is left alone, so undyed armour in plain water
        // costs no level. An item whose colour has bits above the lower 24 is refused too.
        if (kind is not ({ Use: ItemUse.Armor or ItemUse.Elytra } or { Group: ItemGroup.HorseArmor }) || hand.Item.Rgb == colour || hand.Item.Rgb >> 24 != 0)
            return false;
        var washed = hand.Clone();
        washed.Item.ClearRgb();
        if (colour != 0)
            washed.Item.Rgb = colour;
        player.Inventory[player.HandSlot] = washed;
        player.SendInventory();
        return true;
    }

    private static bool Work(Player player, BlockPos at, int id, int data)
    {
        player.Room.Edits.Set(at, id, data, player.Id);
        player.WearHand();
        return true;
    }

    private static void Spend(Player player)
    {
        if (player.Room.IsCreative)
            return;
        player.Inventory.Reduce(player.HandSlot);
        player.SendInventory();
    }
}
