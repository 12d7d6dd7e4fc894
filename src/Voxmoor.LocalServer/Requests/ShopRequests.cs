/*
 * Answers the requests that spend or earn money: shop purchases, favorites, task rewards, home
 * points and way points. Each handler returns null once the request is dealt with, or the error
 * that refuses it. Checks come first, then payment, then the goods, so a refused request takes no
 * money. Purchase passes packs on to BuyPack and records owned products through Own, while both
 * point lists are checked by CheckPoint and paid for through the private Pay. Account data such as
 * Purchases, Recents and Favorites changes in place and is then sent to the client with
 * SendAccount.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Buying, rewards, and the lists of points that players keep.</summary>
internal static class ShopRequests
{
    private const int MostRecent = 20, MostFavorites = 200;
    private const double TraderReach = 2 * Settings.PutDistance;

    /// <summary>
    /// Handles one offer by its kind. Offers that hold no item can be bought without being on a
    /// map, so session.Player may be null in those branches.
    /// </summary>
    public static ActionError? Purchase(Session session, pPurchaseAction request)
    {
        var account = session.Account!;
        // The offer must have a price and the client must know the current shop version. Otherwise
        // the player could pay a price other than the one he saw.
        if (session.Realm.Shops.Find(request.ShopId, request.ShopItemId) is not { Price: not null } item || request.ShopVersion != Shops.Version)
            return ActionError.StaleClientData;
        var quantity = request.Quantity;
        // The upper limit is the offer's own maximum if it has one, else 1 for an offer without an
        // item, else the item's stack limit. Zero and negative quantities are refused here, before
        // they reach the price.
        if (quantity < 1 || quantity > (item.HasMaxProductQuantity ? item.MaxProductQuantity : item.Item == null ? 1 : BlockItems.StackLimit(item.Item.Type)))
            return ActionError.InvalidRequest;
        // Appending the offer to its parts covers single items and packs alike. CheckSale refuses
        // a missing player, and the item branches below rely on that when they use session.Player.
        if (item.Subitems.Append(item).Any(part => part.Item != null) && CheckSale(session.Player, (pShopType)request.ShopId, item) is { } refusal)
            return refusal;
        if (item.Type == pProductType.Pack)
        {
            if (BuyPack(session, item) is { } error)
                return error;
        }
        else if (item.Type == pProductType.PrivateChestSlot)
        {
            if (!Shops.SuitsChest(account.ChestSlots, item.Quantity))
                return ActionError.AccountLimitReached;
            if (!Shops.Pay(session, item.Price))
                return ActionError.InsufficientFunds;
            account.ChestSlots += item.Quantity;
            session.Player?.EnlargeChest();
        }
        else if (item.Type == pProductType.GemsToCoins)
        {
            if (!Shops.Pay(session, item.Price))
                return ActionError.InsufficientFunds;
            Shops.Grant(session, Exchange.Yield(item));
        }
        else if (item.Item != null)
        {
            var player = session.Player!;
            var stack = new pItemStack { Item = item.Item.Clone(), Size = quantity };
            // Room tells how many of the stack fit into the main slots. The whole quantity must
            // fit: with room for 10 of 16 nothing is sold, and the client is told 10.
            var space = player.Inventory.Room(stack, 0, Player.MainSlots);
            if (space < quantity)
            {
                session.Send(new pPurchaseFailedEvent
                {
                    ErrorCode = ActionError.NotEnoughInventorySpace,
                    ShopId = request.ShopId,
                    ShopItemId = request.ShopItemId,
                    AvailableInventorySpace = space,
                });
                // The event has already told the client of the refusal, so no error is returned.
                // Leaving here also keeps the offer out of the recent list.
                return null;
            }
            if (!Shops.Pay(session, item.Price, quantity))
                return ActionError.InsufficientFunds;
            player.Give(stack);
            player.Belongings.Recover();
            player.SendInventory();
            player.Room.Progress.Count(player, pTaskType.Purchase, item.Item.Type, quantity);
        }
        else
        {
            var owned = account.Purchases.GetValueOrDefault(item.ProductId);
            if (!item.HasProductId)
                return ActionError.InvalidRequest;
            // A maximum of 0 counts as 1, so such a product can be owned once: with 0 owned, 0 + 1
            // passes, and with 1 owned, 1 + 1 is refused.
            if (owned + quantity > Math.Max(1, item.MaxProductQuantity))
                return ActionError.AccountLimitReached;
            if (!Shops.Pay(session, item.Price, quantity))
                return ActionError.InsufficientFunds;
            Own(account, item, quantity);
        }
        // Removing the id before putting it in front keeps the list free of duplicates, with the
        // newest purchase first.
        account.Recents.Remove(item.Id);
        account.Recents.Insert(0, item.Id);
        // One purchase adds at most one entry, so dropping the entry at index 20 is enough to get
        // from 21 back to 20.
        if (account.Recents.Count > MostRecent)
            account.Recents.RemoveAt(MostRecent);
        session.Realm.People.SendAccount(session);
        session.Send(new pPurchaseSucceededEvent { ShopId = request.ShopId, ShopItemId = request.ShopItemId });
        return null;
    }

    /// <summary>Things for the inventory come from the room's own shop or from a trader close by. Newcomers get nothing that wrecks buildings.</summary>
    private static ActionError? CheckSale(Player? player, pShopType shop, pShopItem offer)
    {
        if (player == null)
            return ActionError.MapNotJoined;
        var room = player.Room;
        // A trader counts when any one in the room stands within TraderReach of the player, and
        // just for the trader shop.
        var isAtTrader = shop == pShopType.TraderShop
            && room.Life.All.Values.Any(being => being is Trader && being.Place.DistanceTo(player.Place) <= TraderReach);
        // The room's permission is needed in both cases; a trader close by replaces the match with
        // the room's shop type, not the permission.
        if (!room.Record.PermitsInventoryShopping || (shop != room.Record.ShopType && !isAtTrader))
            return ActionError.GameModeRestriction;
        // The pattern takes in both ids, so either one is refused just to newcomers in rooms with
        // vitals.
        return room.HasVitals && player.IsNewbie && offer.Item?.Type is Ids.TNTId or Ids.BucketLavaId ? ActionError.NewbieRestriction : null;
    }

    /// <summary>Everything in it at once, or nothing.</summary>
    private static ActionError? BuyPack(Session session, pShopItem pack)
    {
        var account = session.Account!;
        var things = pack.Subitems.Where(part => part.Item != null).ToList();
        // Products already owned up to their maximum are left out, so the player neither pays for
        // them nor gets them again.
        var products = pack.Subitems.Where(part => part.HasProductId && account.Purchases.GetValueOrDefault(part.ProductId) < part.MaxProductQuantity).ToList();
        // With no items in the pack and all its products owned, nothing is left to sell.
        if (things.Count + products.Count == 0)
            return ActionError.AccountLimitReached;
        // Each item needs an empty slot of its own; room on stacks already begun isn't counted.
        if (things.Count > 0 && Enumerable.Range(0, Player.MainSlots).Count(slot => session.Player!.Inventory[slot].IsEmpty()) < things.Count)
            return ActionError.NotEnoughInventorySpace;
        // What is missing may cost less alone.
        var price = pack.Price.Clone();
        // The player pays the lower of the pack's price and the sum of the parts he gets. A pack
        // for 100 whose missing parts cost 30 and 40 is sold for 70. The price is a clone, so the
        // shop's own offer keeps its amount.
        price.Amount = Math.Min(price.Amount, things.Concat(products).Sum(part => part.Price.Amount));
        if (!Shops.Pay(session, price))
            return ActionError.InsufficientFunds;
        foreach (var thing in things)
            session.Player!.Give(Stacks.Make(thing.Item.Type, 1, thing.Item.Metadata));
        if (things.Count > 0)
            session.Player!.SendInventory();
        foreach (var product in products)
            Own(account, product, 1);
        return null;
    }

    /// <summary>
    /// Adds to the number owned, starting from 0 for a new product. Limits and payment are the
    /// callers' job and must be settled before.
    /// </summary>
    private static void Own(Account account, pShopItem item, int quantity)
    {
        account.Purchases[item.ProductId] = account.Purchases.GetValueOrDefault(item.ProductId) + quantity;
        if (item.Type == pProductType.Skin)
            account.CountStats(stats => stats.Skins++);
    }

    /// <summary>
    /// Just adding needs the item to be listed, so a favorite that has left the shop can still be
    /// removed.
    /// </summary>
    public static ActionError? Favorite(Session session, pUpdateShopFavoritesAction request)
    {
        if (request.IsFavorite && !session.Realm.Shops.Lists(request.ShopItemId))
            return ActionError.StaleClientData;
        var favorites = session.Account!.Favorites;
        // Removing first serves both directions: a repeated favorite moves to the end instead of
        // appearing twice, and its place is free again before the list is measured against the
        // limit.
        favorites.Remove(request.ShopItemId);
        if (request.IsFavorite && favorites.Count < MostFavorites)
            favorites.Add(request.ShopItemId);
        session.Realm.People.SendAccount(session);
        return null;
    }

    /// <summary>Pays the daily bonus, a game that was really played, a look at one of the server's pages, or a video.</summary>
    public static ActionError? Reward(Session session, pRewardTaskAction request)
    {
        var account = session.Account!;
        long amount;
        var currency = pCurrency.Coins;
        // Cases are tried from top to bottom, and one whose condition fails falls through to the
        // link case and then to the refusal. Those that break set an amount, which is paid below
        // the switch.
        switch (request.TaskType)
        {
            // A full day must have passed since the last bonus, whichever of the two kinds it was.
            case pPayableTaskType.DailyBonus or pPayableTaskType.DailyBonusDoubled when Clock.Now - account.BonusTakenAt >= Clock.Day:
                var day = account.LastBonusDay(Clock.Now) + 1;
                var bonus = session.Realm.Shops.DailyBonusOf(day);
                (amount, currency) = (Videos.Doubled(bonus.Amount, request.TaskType == pPayableTaskType.DailyBonusDoubled), bonus.Currency);
                // The remainder wraps the progress: after a day equal to BonusDays it becomes 1,
                // after an earlier day the number that follows it.
                account.BonusProgress = day % Shops.BonusDays + 1;
                account.BonusTakenAt = Clock.Now;
                break;
            // A game that earned nothing is closed without payment or event. A null reward matches
            // neither this case nor the next.
            case pPayableTaskType.Minigame when session.GameReward == 0:
                session.GameReward = null;
                return null;
            case pPayableTaskType.Minigame or pPayableTaskType.MinigameDoubled when session.GameReward > 0:
                amount = Videos.Doubled(session.GameReward.Value, request.TaskType == pPayableTaskType.MinigameDoubled);
                // Clearing the reward makes one game pay once; a second request finds null.
                session.GameReward = null;
                break;
            case pPayableTaskType.SponsoredVideo when Videos.AreLeft(account, Clock.Now):
                amount = Videos.Coins;
                Videos.CountPaid(account, Clock.Now);
                break;
            case var link when LinkRewards.TryClaim(account, link):
                amount = LinkRewards.Coins;
                break;
            default:
                return ActionError.DuplicateTaskRewarding;
        }
        Shops.Grant(session, new pMoney { Amount = amount, Currency = currency });
        session.Send(new pTaskRewardedEvent { Amount = amount, Currency = currency, TaskType = request.TaskType });
        return null;
    }

    /// <summary>
    /// The request holds the whole new list, not a change to it. Whatever can refuse comes before
    /// the items are taken and the list is replaced.
    /// </summary>
    public static ActionError? SetHomePoints(Player player, pSetHomePointsAction request)
    {
        if (request.HomePoints.Count > Player.MostHomePoints)
            return ActionError.AccountLimitReached;
        if (request.HomePoints.Select(point => CheckPoint(player, point.Name, point.Position)).FirstOrDefault(refusal => refusal != null) is { } error)
            return error;
        // A new point costs a home point item, except on creative maps, and all but the first cost coins, too, unless another
        // point is given up for it.
        var known = player.HomePoints.HomePoints;
        // Points are compared by position, so renaming or dropping one adds nothing. CheckPoint
        // has already refused points without a position.
        var added = request.HomePoints.Count(point => known.All(old => !old.Position.Equals(point.Position)));
        var items = player.Room.IsCreative ? 0 : added;
        if (player.Inventory.Count(Ids.HomePointId, null, 0, Player.MainSlots) < items)
            return ActionError.ItemStackValidationFailed;
        // Coins are due for growth beyond the larger of 1 and the old count. From none to three
        // points costs 3 - 1 = 2 fees; moving one of two costs 2 - 2 = 0, though still a home
        // point item.
        if (!Pay(player, pProductType.PremiumHomePoint, request.HomePoints.Count - Math.Max(1, known.Count)))
            return ActionError.InsufficientFunds;
        // Taken after the payment has succeeded, so a player short of coins keeps his items.
        player.Inventory.Take(Ids.HomePointId, null, items, 0, Player.MainSlots);
        player.SendInventory();
        player.HomePoints = new pHomePoints { HomePoints = { request.HomePoints } };
        player.Vitals.Tell(record => record.HomePoints = player.HomePoints.Clone());
        return null;
    }

    /// <summary>
    /// Replaces the whole list, too, but each new position is paid for even if another point is
    /// given up: moving one of three way points costs one fee.
    /// </summary>
    public static ActionError? SetWayPoints(Player player, pSetWayPointsAction request)
    {
        if (request.WayPoints.Count > Limits.MaxWayPoints)
            return ActionError.AccountLimitReached;
        if (request.WayPoints.Select(point => CheckPoint(player, point.Name, point.Position)).FirstOrDefault(refusal => refusal != null) is { } error)
            return error;
        var added = request.WayPoints.Count(point => player.WayPoints.WayPoints.All(known => !known.Position.Equals(point.Position)));
        if (!Pay(player, pProductType.WayPoint, added))
            return ActionError.InsufficientFunds;
        player.WayPoints = new pWayPoints { WayPoints = { request.WayPoints } };
        player.Vitals.Tell(record => record.WayPoints = player.WayPoints.Clone());
        return null;
    }

    /// <summary>
    /// A count of zero or less is free and doesn't look up the service, which matters because the
    /// home point sum can be negative.
    /// </summary>
    private static bool Pay(Player player, pProductType service, int count) =>
        count <= 0 || Shops.Pay(player.Session, player.Session.Realm.Shops.Service(service)?.Price, count);

    /// <summary>
    /// Both lists share these rules: a valid name first, then a position whose chunk belongs to the
    /// room. A missing position gives the same error as one outside the map.
    /// </summary>
    private static ActionError? CheckPoint(Player player, string name, pBlockPosition? position)
    {
        if (Names.Check(name, 1, Settings.MaxNickname, ActionError.BadChunkTitle) is { } error)
            return error;
        return position?.ChunkPosition.ToBlock(position.BlockIndex) is { } at && player.Room.Chunks.Contains(at.Chunk)
            ? null
            : ActionError.InvalidPlayerPosition;
    }
}
