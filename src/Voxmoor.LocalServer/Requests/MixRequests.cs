/*
 * Offers enchantments and repairs for one item and sells the offer that the player picks. Mix
 * serves both steps: without a hint id it sends the offers, with one it works them out again and
 * looks for that id. Nothing is stored in between, so Enchantments and Repairs must give the same
 * answer for an unchanged situation. Only after all checks and the payment are ingredients taken
 * and the result written. MostLevels caps the levels for both offers and merging.
 */
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pEnchantment;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Enchanting and repairing: first what would come of it and what it costs, then the thing itself.</summary>
internal static class MixRequests
{
    /// <summary>
    /// Level arrays have one byte per enchantment, indexed by the value of pEnchantment, so the
    /// count must stay above the highest value used here.
    /// </summary>
    private const int EnchantmentCount = 26, RepairsPerCrack = 8;

    /// <summary>
    /// Also the source of what a book can get. Uses without an entry fall back to the rule in
    /// ChoiceFor.
    /// </summary>
    private static readonly Dictionary<ItemUse, pEnchantment[]> Suitable = new()
    {
        [ItemUse.Sword] = [Sharpness, Knockback, FireAspect, Looting, Smite, BaneOfArthropods, Unbreaking],
        [ItemUse.Pickaxe] = [Efficiency, Unbreaking, Fortune, SilkTouch],
        [ItemUse.Axe] = [Efficiency, Sharpness, SilkTouch, Unbreaking],
        [ItemUse.Shovel] = [Efficiency, SilkTouch, Unbreaking],
        [ItemUse.Armor] = [Protection, FireProtection, BlastProtection, ProjectileProtection, Thorns, Unbreaking],
        [ItemUse.Bow] = [Power, Punch, Flame, Infinity, Unbreaking],
        [ItemUse.Crossbow] = [Power, Punch, Flame, Piercing, Multishot, QuickCharge, Unbreaking],
    };

    /// <summary>Some help on the head or on the feet alone.</summary>
    private static readonly Dictionary<int, pEnchantment[]> SuitableForSlot = new()
    {
        [0] = [Respiration, AquaAffinity],
        [3] = [FeatherFalling, DepthStrider],
    };

    public static ActionError? Mix(Player player, pMixItemsAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        // The cast turns a negative slot into a huge number, so one comparison covers both ends.
        if ((uint)request.SourceSlot >= Player.Slots)
            return ActionError.InvalidRequest;
        var source = player.Inventory[request.SourceSlot];
        // A negative ingredient slot is how a request asks for enchanting, which takes its dye
        // from anywhere in the main slots.
        var isEnchanting = request.IngredientSlot < 0;
        // A repair from the inventory names no anvil.
        var needsBlock = isEnchanting || request.ChunkPosition != null;
        if (needsBlock && (request.ChunkPosition.ToBlock(request.BlockIndex) is not { } at || !BlockRequests.IsInReach(player, at)
            || player.Room.Chunks[at].Id != (isEnchanting ? Ids.EnchantmentTableId : Ids.AnvilId)))
        {
            return ActionError.StaleClientData;
        }

        var hints = source.IsEmpty() ? [] : isEnchanting ? Enchantments(player, source) : Repairs(player, request, source);
        if (!request.HasHintId)
        {
            player.Send(new pMixItemsHintEvent { RequestId = request.RequestId, Result = { hints } });
            return null;
        }
        // The offers were made anew just now. If the item, the ingredient or the player's count of
        // enchantments has changed since the client saw them, the id may be gone.
        if (hints.Find(hint => hint.Id == request.HintId) is not { } chosen)
            return ActionError.StaleClientData;
        if (isEnchanting && player.Inventory.Count(Ids.Dye, 4, 0, Player.MainSlots) < chosen.Ingredients.Size)
            return ActionError.NotEnoughInventoryItems;
        // The last step that can refuse. Everything after it must succeed, as no money is given
        // back.
        if (!Shops.Pay(player.Session, new pMoney { Amount = chosen.Price }))
            return ActionError.InsufficientFunds;
        if (isEnchanting)
            player.Inventory.Take(Ids.Dye, 4, chosen.Ingredients.Size, 0, Player.MainSlots);
        else
            player.Inventory.Reduce(request.IngredientSlot, chosen.Ingredients.Size);
        // On average one repair in eight marks the anvil; a repair from the inventory has none to
        // mark.
        if (!isEnchanting && needsBlock && player.Room.Random.Next(RepairsPerCrack) == 0)
            Crack(player.Room, request.ChunkPosition.ToBlock(request.BlockIndex)!.Value);
        // Written before the rest of the stack is handed back, so that Give finds this slot taken.
        // Of five books, one becomes the result here and four go through Give, which leaves to
        // Drop what does not fit.
        player.Inventory[request.SourceSlot] = chosen.Result;
        // Only one of a stack has changed.
        var others = source.Of(source.Size - 1);
        player.Room.Life.Drop(others.Of(player.Give(others)), player.Place);
        player.SendInventory();
        // This count is part of the seed in Enchantments, so a purchase brings new offers.
        player.Account.CountStats(stats => stats.Enchants += isEnchanting ? 1 : 0);
        return null;
    }

    /// <summary>An anvil shows its use in two steps, but never breaks.</summary>
    private static void Crack(Room room, BlockPos at)
    {
        // Data 1 becomes 5, then 9, and from 8 on it stays. Steps of 4 keep the remainder, here 1,
        // untouched.
        if (room.Chunks[at].Data is < 8 and var data)
            room.Edits.Set(at, Ids.AnvilId, data + 4);
    }

    /// <summary>Three offers that stay the same until the player chooses another item, or has bought one of them.</summary>
    private static List<pMixItemsHint> Enchantments(Player player, pItemStack source)
    {
        // A book may get anything from Suitable, each enchantment with the same chance thanks to
        // Distinct.
        var choice = source.Item.Type == Ids.BookId ? [.. Suitable.Values.SelectMany(all => all).Distinct()] : ChoiceFor(ItemKinds.Find(source.Item.Type));
        if (choice.Length == 0 || source.Item.Enchantments.Length > 0)
            return [];
        var shelves = player.Room.CountNear(player.Place, Ids.BookshelfId, 6);
        // The same player, item type and count of enchantments give the same seed. Mix needs this
        // to find the offer again that the client has seen.
        var random = new Random((int)Hash.Of(player.Id, source.Item.Type, player.Account.ReadStats().Enchants));
        var hints = new List<pMixItemsHint>();
        for (var id = 1; id <= 3; id++)
        {
            var levels = new byte[EnchantmentCount];
            // One draw for offers 1 and 2, two for offer 3. Both draws may hit the same
            // enchantment, and then the later level stands.
            for (var i = 0; i < (id + 1) / 2; i++)
            {
                var enchantment = choice[random.Next(choice.Length)];
                // Offer 3 gives level 3 or 4, with ten shelves up to 5, but never more than the
                // enchantment allows: Unbreaking stays at 3, SilkTouch at 1.
                levels[(int)enchantment] = (byte)Math.Min(MostLevels(enchantment), id + (shelves >= 10 ? random.Next(3) : random.Next(2)));
            }
            var result = source.Of(1);
            result.Item.Type = source.Item.Type == Ids.BookId ? Ids.EnchantedBookId : source.Item.Type;
            result.Item.Enchantments = ByteString.CopyFrom(levels);
            hints.Add(new pMixItemsHint { Id = id, Price = id * 60, Ingredients = Stacks.Make(Ids.Dye, id, 4), Result = result });
        }
        return hints;
    }

    /// <summary>What works on such a thing. Whatever wears out can last longer.</summary>
    private static pEnchantment[] ChoiceFor(ItemKind? kind)
    {
        // An unknown item has no use and no durability, so its choice is empty and Enchantments
        // offers nothing.
        var choice = Suitable.GetValueOrDefault(kind?.Use ?? ItemUse.None, kind is { Durability: > 0 } ? [Unbreaking] : []);
        return kind?.Use == ItemUse.Armor && SuitableForSlot.TryGetValue(kind.ArmorSlot, out var others) ? [.. choice, .. others] : choice;
    }

    private static List<pMixItemsHint> Repairs(Player player, pMixItemsAction request, pItemStack source)
    {
        // An item cannot be its own ingredient, or one piece would count as two.
        if ((uint)request.IngredientSlot >= Player.Slots || request.IngredientSlot == request.SourceSlot)
            return [];
        var added = player.Inventory[request.IngredientSlot];
        var kind = ItemKinds.Find(source.Item.Type);
        if (added.IsEmpty() || kind is not { Durability: > 0 })
            return [];
        var result = source.Of(1);
        var levels = new byte[EnchantmentCount];
        source.Item.Enchantments.Span.CopyTo(levels);
        if (added.Item.Type == source.Item.Type)
        {
            // Metadata is the wear. With durability 240, wear 200 and an added piece of wear 140,
            // the 100 left in that piece and a bonus of 30 bring it down to 70.
            result.Item.Metadata = Math.Max(0, source.Item.Metadata - (kind.Durability - added.Item.Metadata) - (kind.Durability / 8));
            Merge(levels, added.Item.Enchantments);
        }
        else if (added.Item.Type == Ids.EnchantedBookId)
        {
            // Only the book's enchantments that work on this kind of item.
            Merge(levels, ByteString.CopyFrom([.. added.Item.Enchantments.Select((level, i) => ChoiceFor(kind).Contains((pEnchantment)i) ? level : (byte)0)]));
        }
        else if (RepairItem(kind) == added.Item.Type && source.Item.Metadata > 0)
        {
            // One piece of material takes off a quarter of the durability: with 240, wear 200
            // becomes 140.
            result.Item.Metadata = Math.Max(0, source.Item.Metadata - (kind.Durability / 4));
        }
        else
        {
            return [];
        }
        // With all levels at 0 the field is left alone, so that an item without enchantments can
        // still equal its source below.
        if (levels.Any(level => level > 0))
            result.Item.Enchantments = ByteString.CopyFrom(levels);
        // No offer for a repair that changes nothing, such as a book without a suitable
        // enchantment, or two unworn, plain tools.
        if (result.Item.Equals(source.Item))
            return [];
        var price = (int)Math.Ceiling(Worth.Of(source.Item.Type) / 10.0);
        return [new pMixItemsHint { Id = 1, Price = price, Ingredients = added.Of(1), Result = result }];
    }

    /// <summary>What a worn thing is made of.</summary>
    private static int RepairItem(ItemKind kind) => kind.Use switch
    {
        ItemUse.Bow or ItemUse.Crossbow or ItemUse.Shield => Ids.WoodenPlanksId,
        ItemUse.Elytra => Ids.PhantomMembraneId,
        ItemUse.Armor => kind.Armor!.RepairItemId,
        _ => kind.Tier == ToolTier.None ? 0 : ToolTiers.Of(kind.Tier).RepairItemId,
    };

    private static int MostLevels(pEnchantment enchantment) => enchantment switch
    {
        SilkTouch or Infinity or AquaAffinity or Flame or Multishot => 1,
        Knockback or FireAspect or Punch => 2,
        Looting or Fortune or Unbreaking or Thorns or Respiration or DepthStrider or Piercing or QuickCharge => 3,
        _ => 5,
    };

    /// <summary>
    /// Changes levels in place. Two equal levels make one higher, 3 and 3 give 4, unless the cap is
    /// reached; otherwise the higher one stays, 2 and 4 give 4.
    /// </summary>
    private static void Merge(byte[] levels, ByteString others)
    {
        for (var i = 0; i < Math.Min(levels.Length, others.Length); i++)
        {
            levels[i] = levels[i] == others[i] && levels[i] > 0 && levels[i] < MostLevels((pEnchantment)i)
                ? (byte)(levels[i] + 1)
                : Math.Max(levels[i], others[i]);
        }
    }
}
