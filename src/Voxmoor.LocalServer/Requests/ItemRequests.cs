/*
 * Carries out a player's request to craft, pick up or consume something. Each public method makes
 * its checks first and refuses with an ActionError, or returns null once the change is made. Craft
 * repeats CraftOnce, which handles one run of a recipe and undoes it if the result does not fit.
 * Consume deals with drinks, the crossbow and other special items itself, and leaves the side
 * effects of ordinary food to Taste.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Making, taking and eating things.</summary>
internal static class ItemRequests
{
    private const double PickReach = Settings.PickUpRadius + 2.5;

    /// <summary>What is left when the content went into something else.</summary>
    private static readonly Dictionary<short, short> Vessels = new()
    {
        [Ids.BucketMilkId] = Ids.BucketEmptyId,
        [Ids.HoneyBottleItemId] = Ids.GlassBottleId,
    };

    public static ActionError? Craft(Player player, pCraftItemAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        if (CraftingRecipes.Find(request.RecipeId) is not { } recipe)
            return ActionError.CraftingFailed;
        if (recipe.RequiresWorkbench && !player.Room.IsNear(player.Place, Ids.WorkBenchId))
            return ActionError.CraftingFailed;
        var times = 0;
        ActionError? error = null;
        // A bulk request runs the recipe until CraftOnce refuses. With ingredients for three runs,
        // times ends at 3 and the error of the fourth is dropped; only a failure of the first run
        // reaches the client. The cap keeps the loop finite.
        while (times < (request.IsBulk ? 64 * Player.MainSlots : 1) && (error = CraftOnce(player, recipe)) == null)
            times++;
        if (times == 0)
            return error;
        player.SendInventory();
        player.Send(new pCraftingSucceededEvent());
        // Counts runs, not items: three runs of a recipe that yields four count as 3. The
        // statistics below do the same.
        player.Room.Progress.Count(player, pTaskType.Craft, recipe.Result.ItemId, times);
        player.Account.CountStats(stats =>
        {
            var use = ItemKinds.Find(recipe.Result.ItemId)?.Use;
            if (use == ItemUse.Sword)
                stats.WeaponsCrafted += times;
            if (use is ItemUse.Bow or ItemUse.Crossbow)
                stats.ShootersCrafted += times;
            if (use == ItemUse.Armor)
                stats.ArmorsCrafted += times;
        });
        return null;
    }

    private static ActionError? CraftOnce(Player player, CraftingRecipe recipe)
    {
        var slots = player.Inventory;
        // Adds up equal ingredients first. Two entries of one plank each become a need of 2;
        // checked one by one, both would pass with a single plank in the inventory.
        var needs = recipe.Ingredients.GroupBy(part => (part.ItemId, part.Metadata))
            .Select(group => (group.Key.ItemId, group.Key.Metadata, Count: group.Sum(part => part.Count))).ToList();
        if (needs.Exists(need => slots.Count(need.ItemId, need.Metadata, 0, Player.MainSlots) < need.Count))
            return ActionError.NotEnoughInventoryItems;
        var result = Stacks.Make(recipe.Result.ItemId, recipe.Result.Count, recipe.Result.Metadata ?? 0);
        // What is used up may leave the room that the result needs.
        var before = Enumerable.Range(0, Player.MainSlots).Select(slot => slots[slot]).ToList();
        foreach (var (item, metadata, count) in needs)
            slots.Take(item, metadata, count, 0, Player.MainSlots);
        if (slots.Room(result, 0, Player.MainSlots) < result.Size)
        {
            // Puts the main slots back, so that a refused run costs nothing. Bulk crafting depends
            // on this, as the run that ends it may fail here, after the ingredients are taken.
            for (var slot = 0; slot < before.Count; slot++)
                slots[slot] = before[slot];
            return ActionError.NotEnoughInventorySpace;
        }
        player.Give(result);
        // One empty vessel comes back for each full one used: three milk buckets leave three empty
        // buckets. The result has its place by now, so a lack of room cannot stop the run; Give
        // returns what did not fit, and that much falls at the player's place.
        foreach (var (item, _, count) in needs.Where(need => Vessels.ContainsKey(need.ItemId)))
        {
            var empties = Stacks.Make(Vessels[item], count);
            player.Room.Life.Drop(empties.Of(player.Give(empties)), player.Place);
        }
        return null;
    }

    public static ActionError? Pick(Player player, pPickItemAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        var being = player.Room.Life.Find<Being>(request.EntityId, request.ChunkPosition);
        if (being is not (DroppedItem or Projectile { IsPickable: true }))
            return ActionError.EntityNotFound;
        var owner = (being as DroppedItem)?.Owner;
        // A reserved item goes to its owner alone. Without an owner the ids differ too, so it is
        // refused to everybody.
        if (being is DroppedItem { IsReserved: true } && owner?.Id != player.Id)
            return ActionError.PermissionDenied;
        if (being.Place.DistanceTo(player.Place) > PickReach)
            return ActionError.HitDistanceExceeded;
        var stack = being is DroppedItem item ? item.Stack : ((Projectile)being).Stack;
        // An owner who takes back an item passes on the slot noted in Owner; for others there is
        // no such wish.
        var left = player.Give(stack, owner?.Id == player.Id ? owner?.Slot : null);
        // Nothing fitted, so the thing stays where it lies. If only a part fitted, it is removed
        // below and a new item with the rest takes its place, under the same owner.
        if (left == stack.Size)
            return ActionError.NotEnoughInventorySpace;
        player.Room.Life.Remove(being, player.Id);
        if (left > 0)
            player.Room.Life.Add(new DroppedItem(player.Room, being.Place, stack.Of(left)) { Owner = owner });
        player.SendInventory();
        return null;
    }

    public static ActionError? Consume(Player player)
    {
        if (player.Vitals.IsDead || player.Hand.IsEmpty())
            return ActionError.InvalidVitalStatus;
        // A copy, because the code after the switch still asks what was held once the slot may
        // have changed.
        var hand = player.Hand.Clone();
        var vitals = player.Vitals;
        switch (hand.Item.Type)
        {
            case Ids.CrossbowId:
                // Checked before TakeArrow, so that a crossbow is not loaded from nothing.
                // Creative maps need no arrow.
                if (!player.Room.IsCreative && player.Inventory.Count(Ids.ArrowId, null, 0, Player.MainSlots) == 0)
                    return ActionError.NotEnoughInventoryItems;
                // The item's colour says that it is loaded, and with which arrow.
                hand.Item.Rgb = player.TakeArrow();
                player.Inventory[player.HandSlot] = hand;
                player.SendInventory();
                return null;
            case Ids.PotionId:
                vitals.Effects.Drink(hand.Item.Metadata);
                player.Room.Progress.Count(player, pTaskType.Consume, Deeds.Variant(Ids.PotionId, hand.Item.Metadata));
                player.Swap(Ids.GlassBottleId);
                return null;
            case Ids.BucketMilkId:
                vitals.Effects.Clear(except: pStatusEffectType.InventoryProtection);
                player.Room.Progress.Count(player, pTaskType.Consume, Deeds.Variant(Ids.BucketMilkId, 0));
                player.Swap(Ids.BucketEmptyId);
                return null;
            case Ids.HoneyBottleItemId:
                vitals.Eat(points: 6);
                vitals.Effects.Remove(pStatusEffectType.Poison);
                player.Room.Progress.Count(player, pTaskType.Consume, Ids.HoneyBottleItemId);
                player.Swap(Ids.GlassBottleId);
                return null;
            case Ids.InventoryProtectionPotionId:
                player.Belongings.Protect();
                break;
            case Ids.FireworkRocketId:
                break;
            default:
                // Anything without food points counts as 0, and if Eat returns false the item is
                // kept. Only the golden apple goes on regardless, for the sake of its effects.
                if (!vitals.Eat(ItemKinds.Find(hand.Item.Type)?.FoodPoints ?? 0) && hand.Item.Type != Ids.GoldAppleId)
                    return ActionError.VoidItemActionResult;
                Taste(vitals, hand.Item, player.Room.Random);
                player.Room.Progress.Count(player, pTaskType.Consume, hand.Item.Type);
                break;
        }
        // Only food from the default case can match here. Its bowl remains, whereas everything
        // else that gets this far shrinks by one below.
        if (hand.Item.Type is Ids.MushroomStewId or Ids.RabbitStew or Ids.BeetrootSoup)
        {
            player.Swap(Ids.BowlId);
            return null;
        }
        player.Inventory.Reduce(player.HandSlot);
        player.SendInventory();
        return null;
    }

    private static void Taste(Vitals vitals, pItem item, Random random)
    {
        switch (item.Type)
        {
            case Ids.GoldAppleId:
                // The larger value wins instead of the sum: with 16 left, an apple of metadata 0
                // keeps 16, and a second one never raises 4 to 8.
                vitals.Absorption = Math.Max(vitals.Absorption, item.Metadata == 0 ? 4 : 16);
                vitals.Effects.Add(pStatusEffectType.Regeneration, 1, item.Metadata == 0 ? 100 : 400);
                break;
            // The condition covers both kinds of food: one time in three on average they cause
            // hunger, otherwise nothing happens.
            case Ids.RottenFleshId or Ids.RawChickenId when random.Next(3) == 0:
                vitals.Effects.Add(pStatusEffectType.Hunger, 0, 600);
                break;
            case Ids.Fish when item.Metadata == (int)FishMetadata.Pufferfish:
                vitals.Effects.Add(pStatusEffectType.Nausea, 0, 300);
                vitals.Effects.Add(pStatusEffectType.Poison, 1, 300);
                break;
            case Ids.SpiderEyeId or Ids.PoisonousPotatoId:
                vitals.Effects.Add(pStatusEffectType.Poison, 0, 100);
                break;
        }
    }
}
