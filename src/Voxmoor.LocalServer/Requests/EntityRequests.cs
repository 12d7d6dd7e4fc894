/*
 * Carries out what a player does to others in the room: blows, shots, commands and the use of
 * items on mobs. The public methods answer null when a request is done with, or the error that
 * refuses it. Hit takes the strength of a blow from Damage and goes to Parry where fighting isn't
 * allowed. Shoot asks MayThrow first and then Spend, which takes the ammunition and so has to be
 * the last step that can refuse.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Fighting, shooting, and dealing with mobs.</summary>
internal static class EntityRequests
{
    private const double HitReach = Settings.HitDistance + 2.5;
    private const double TouchReach = Settings.PutDistance;

    public static ActionError? Hit(Player player, pHitEntityAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        var room = player.Room;
        // Accepts a blow up to two ticks early: with a setting of 10, a gap of 8 passes and 7 is
        // refused.
        if (room.Ticks - player.HitAt < Settings.TicksBetweenHits - 2)
            return ActionError.TooManyRequests;
        // Stored before the target is looked up, so a blow that fails for its target still starts
        // the wait.
        player.HitAt = room.Ticks;
        var damage = Damage(player);
        // Ids from zero up are looked up among the room's players, negative ones among the beings
        // in Life.
        if (request.EntityId >= 0)
        {
            if (!room.Players.TryGetValue(request.EntityId, out var target) || target == player || !target.Place.IsAround(request.ChunkPosition))
                return ActionError.NeighbourNotOnMap;
            if (target.Place.DistanceTo(player.Place) > HitReach)
                return ActionError.TooManyRequests;
            // When Parry answers null, the blow ends here as handled, without damage, wear or
            // tiring.
            if (!room.MayFight(player, target))
                return Parry(player, target);
            // Fire is tied to the damage: a blow that Hurt turns down doesn't ignite the player.
            if (target.Vitals.Hurt(damage, pDamageType.Hit, attacker: player))
                target.Vitals.Ignite(Enchantments.BurnTicks(player.Hand.Item));
        }
        else
        {
            var being = room.Life.Find<Being>(request.EntityId, request.ChunkPosition);
            if (being is not (Mob or Boat))
                return ActionError.NeighbourNotOnMap;
            if (being.Place.DistanceTo(player.Place) > HitReach)
                return ActionError.TooManyRequests;
            if (being is Boat boat)
            {
                // Boats end the request here, so the wear and tiring below are skipped.
                boat.Hit(damage, player);
                return null;
            }
            var mob = (Mob)being;
            mob.Ignite(Enchantments.BurnTicks(player.Hand.Item));
            // In creative rooms 1000 replaces the whole sum. Elsewhere the enchantment bonus
            // depends on the mob, so it is added here and not in Damage, which doesn't know the
            // target.
            mob.Hurt(room.IsCreative ? 1000 : damage + Enchantments.DamageTo(mob, player.Hand.Item), pDamageType.Hit, player);
            mob.Push(player.Place, 1.3 + (0.5 * player.Hand.Item.Level(pEnchantment.Knockback)));
        }
        player.WearHand();
        player.Vitals.Tire(0.1);
        return null;
    }

    /// <summary>Clients know neither their own level nor a round's phase and roles. A blow that these forbid is no mistake of theirs.</summary>
    private static ActionError? Parry(Player attacker, Player target)
    {
        if (attacker.Room.Record.PvpMode == pPvpMode.PvpDisabled)
            return ActionError.FightingIsNotAllowed;
        if (attacker.IsNewbie)
            attacker.Inform(new Line("Server/NewPlayersDontFight"));
        // Where just the target is new, the attacker gets the error without the line of text. Null
        // is left for the other reasons that MayFight has.
        return attacker.IsNewbie || target.IsNewbie ? ActionError.NewbieRestriction : null;
    }

    /// <summary>
    /// Tool and tier add up, then Sharpness and Might: an iron sword makes 4 + 2 = 6, with
    /// Sharpness 3 it makes 9. Items without a kind, or with another use, start from 1 whatever
    /// their tier. The lower bound matters when Might is negative.
    /// </summary>
    private static int Damage(Player player)
    {
        var kind = ItemKinds.Find(player.Hand.Item.Type);
        var tier = kind?.Tier switch { ToolTier.Stone => 1, ToolTier.Iron => 2, ToolTier.Diamond => 3, ToolTier.BeeQueen => 5, _ => 0 };
        var damage = kind?.Use switch { ItemUse.Sword => 4 + tier, ItemUse.Axe => 3 + tier, ItemUse.Pickaxe => 2 + tier, ItemUse.Shovel => 1 + tier, _ => 1 };
        return Math.Max(1, damage + player.Hand.Item.Level(pEnchantment.Sharpness) + player.Vitals.Effects.Might);
    }

    public static ActionError? Shoot(Player player, pShootAction request)
    {
        if (player.Vitals.IsDead || request.Vector == null)
            return ActionError.InvalidVitalStatus;
        double x = request.Vector.X, y = request.Vector.Y, z = request.Vector.Z;
        var strength = Math.Sqrt((x * x) + (y * y) + (z * z));
        // The length of the vector is the strength of the shot, from 0.05 to 1.05. NaN would slip
        // past both comparisons, so finiteness is tested separately.
        if (!double.IsFinite(strength) || strength is < 0.05 or > 1.05)
            return ActionError.InvalidRequest;
        // A copy, because the item is still read after Spend has changed the inventory.
        var hand = player.Hand.Clone();
        // Speed and damage are those at strength 1. A bow with Power 2 has 9 + 2 = 11; at strength
        // 0.5 that becomes 5.5, and the arrow starts at 1.3 instead of 2.6.
        var (type, speed, damage) = hand.Item.Type switch
        {
            Ids.BowId => (pMapEntityType.Arrow, 2.6, 9.0 + hand.Item.Level(pEnchantment.Power)),
            Ids.CrossbowId => (pMapEntityType.Arrow, 2.9, 9.0 + hand.Item.Level(pEnchantment.Power)),
            Ids.SnowBallId => (pMapEntityType.Snowball, 1.5, 0.0),
            Ids.EggId => (pMapEntityType.Egg, 1.5, 0.0),
            Ids.SpawnEggId => (pMapEntityType.Egg, 1.2, 0.0),
            Ids.FireChargeId => (pMapEntityType.Fireball, 1.6, 5.0),
            Ids.EnderPearlId => (pMapEntityType.EnderPearl, 1.7, 0.0),
            Ids.SplashItemId => (pMapEntityType.SplashPotion, 1.1, 0.0),
            _ => (pMapEntityType.UnknownMapEntity, 0.0, 0.0),
        };
        if (type == pMapEntityType.UnknownMapEntity)
            return ActionError.ItemStackValidationFailed;
        if (!MayThrow(player, hand.Item))
            return ActionError.GameModeRestriction;
        var metadata = hand.Item.Type is Ids.SpawnEggId or Ids.SplashItemId ? hand.Item.Metadata : 0;
        if (Spend(player, hand, ref metadata) is { } error)
            return error;
        var from = player.Place with { Y = player.Place.Y + 1.5 };
        double[] turns = hand.Item.Type == Ids.CrossbowId && hand.Item.Level(pEnchantment.Multishot) > 0 ? [0, -10, 10] : [0];
        foreach (var degrees in turns)
        {
            // Turns the shot about the vertical axis, so height and strength stay the same: 10
            // degrees make (0, 0, 1) about (0.17, 0, 0.98).
            var (sin, cos) = Math.SinCos(double.DegreesToRadians(degrees));
            var velocity = (((x * cos) + (z * sin)) * speed, y * speed, ((z * cos) - (x * sin)) * speed);
            var projectile = new Projectile(player.Room, type, from, velocity, player, null, damage * strength, metadata, strength > 0.9)
            {
                Weapon = hand.Item,
                IsExtra = degrees != 0,
            };
            player.Room.Life.Add(projectile, player.Id);
        }
        player.Room.Progress.Count(player, pTaskType.Shoot, hand.Item.Type);
        return null;
    }

    /// <summary>Nobody lets fire or monsters loose where he may not, nor creatures that the owner of a map doesn't want there.</summary>
    private static bool MayThrow(Player player, pItem item)
    {
        var isSafe = !player.Room.MayRavage(player, player.Place.Chunk);
        if (item.Type != Ids.SpawnEggId)
            return item.Type != Ids.FireChargeId || !isSafe;
        // Metadata without an entry in MobKind.All gives null and so doesn't count as a monster.
        var isMonster = MobKind.All.GetValueOrDefault((pMapEntityType)item.Metadata)?.Temper == Temper.Wild;
        return player.Room.Record.MobsMode switch
        {
            pMobsMode.MobsDisabled => false,
            pMobsMode.PassiveOnly => !isMonster,
            _ => !isMonster || !isSafe,
        };
    }

    private static ActionError? Spend(Player player, pItemStack hand, ref int metadata)
    {
        switch (hand.Item.Type)
        {
            case Ids.BowId:
                // Infinity spares the arrow but not the need for one: the count is checked first,
                // and metadata then stays 0.
                if (!player.Room.IsCreative && player.Inventory.Count(Ids.ArrowId, null, 0, Player.MainSlots) == 0)
                    return ActionError.NotEnoughInventoryItems;
                if (hand.Item.Level(pEnchantment.Infinity) == 0 && !player.Room.IsCreative)
                    metadata = player.TakeArrow();
                player.WearHand();
                return null;
            case Ids.CrossbowId:
                // Rgb holds the loaded arrow, so a crossbow without it isn't loaded. Its value
                // goes to the projectile and is cleared, unless the next arrow takes its place.
                if (!hand.Item.HasRgb)
                    return ActionError.StaleClientData;
                metadata = hand.Item.Rgb;
                hand.Item.ClearRgb();
                if (ReloadsItself(player, hand.Item))
                    hand.Item.Rgb = player.TakeArrow();
                // Goes back before WearHand: afterwards the copy would overwrite the wear.
                player.Inventory[player.HandSlot] = hand;
                player.WearHand();
                return null;
            default:
                if (!player.Room.IsCreative)
                    player.Inventory.Reduce(player.HandSlot);
                player.SendInventory();
                return null;
        }
    }

    /// <summary>Each level of quick charge is one chance in four that the next arrow is loaded with the shot.</summary>
    private static bool ReloadsItself(Player player, pItem crossbow) =>
        player.Room.Random.Next(4) < crossbow.Level(pEnchantment.QuickCharge) && player.Inventory.Count(Ids.ArrowId, null, 0, Player.MainSlots) > 0;

    public static ActionError? Command(Player player, pEntityCommandAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        if (player.Room.Life.Find<Being>(request.EntityId, request.ChunkPosition) is not { } being || being.Place.DistanceTo(player.Place) > TouchReach)
            return ActionError.EntityNotFound;
        // Riding comes before the test of ownership, which thus holds just for the commands below.
        if (request.Command == pEntityCommand.ChangeRider)
            return player.Room.Riding.Change(player, being) ? null : ActionError.EntityNotFound;
        if (being is not Mob mob || mob.OwnerId != player.Id)
            return ActionError.EntityNotFound;
        if (mob is { Kind.Guards: true, Follows: true } && player.Room.SpawnZone.Contains(mob.Place))
            return ActionError.ForbiddenPatrolArea;
        mob.ChangeTask();
        return null;
    }

    public static ActionError? Apply(Player player, pApplyItemToEntityAction request)
    {
        if (player.Vitals.IsDead)
            return ActionError.InvalidVitalStatus;
        if (player.Room.Life.Find<Mob>(request.EntityId, request.ChunkPosition) is not { IsDead: false } mob || mob.Place.DistanceTo(player.Place) > TouchReach)
            return ActionError.EntityNotFound;
        var slot = player.HandSlot;
        var hand = player.Hand;
        if (request.HasEntityName)
        {
            // A name needs a tag from the main slots, not necessarily the item in hand. The
            // default is -1 because 0 is a real slot. From here on, slot and hand mean that tag.
            slot = Enumerable.Range(0, Player.MainSlots).FirstOrDefault(i => player.Inventory[i].Holds(Ids.NameTagId), -1);
            if (slot < 0)
                return ActionError.StaleClientData;
            if (Names.Check(request.EntityName, 0, Settings.MaxNickname, ActionError.InvalidRequest) is { } error)
                return error;
            hand = player.Inventory[slot];
        }
        if (hand.IsEmpty() || request.Item == null || request.Item.Type != hand.Item.Type)
            return ActionError.StaleClientData;
        // Refuses before anything is counted or used up, so an item without effect is kept.
        if (!mob.Apply(player, hand.Item.Type, hand.Item.Metadata, request.HasEntityName ? request.EntityName.Trim() : null))
            return ActionError.VoidItemActionResult;
        player.Room.Progress.Count(player, pTaskType.Apply, Deeds.UsedOn(hand.Item.Type, mob.Type));
        if (player.Room.IsCreative)
            return null;
        switch (hand.Item.Type)
        {
            case Ids.ShearsId or Ids.FlintAndSteelId:
                player.WearHand();
                return null;
            case Ids.BucketEmptyId:
                player.Swap(Ids.BucketMilkId);
                return null;
            default:
                // Takes from slot, which for a name may differ from the slot in hand.
                player.Inventory.Reduce(slot);
                break;
        }
        player.SendInventory();
        return null;
    }
}
