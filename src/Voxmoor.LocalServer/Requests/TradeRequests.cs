using Voxmoor.Data;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>
/// Two players on one map swap things. Offers are checked against what is really in the inventories, when they are made and
/// again at the swap.
/// </summary>
internal static class TradeRequests
{
    public static ActionError? Trade(Session session, pTradeContract? contract)
    {
        if (contract == null || session.Player is not { } me)
            return ActionError.StaleClientData;
        if (!me.Room.Players.TryGetValue(contract.PartnerId, out var partner) || partner == me || partner.Account.RejectsTrading)
            return ActionError.UserNotFound;

        if (contract is { HasMyDecision: true, MyDecision: false })
        {
            Tell(me, partner, isRefusal: true);
            End(me, partner);
            return null;
        }
        if (me.Vitals.IsInBattle)
        {
            // Clients take the refusal itself for a mistake of theirs.
            me.Inform(new Line("ActionErrors/InBattleRestriction"));
            return ActionError.StaleClientData;
        }
        if (partner.Vitals.IsInBattle)
            return ActionError.StaleClientData;
        if (partner.Session.Trade is not { } his || his.PartnerId != me.Id)
        {
            // The partner hasn't invited this player, so the request is an invitation.
            if (partner.Session.Trade is { IsOpen: true })
                return ActionError.UserNotFound;
            session.Trade = new TradeSide(partner.Id);
            Tell(me, partner);
            return null;
        }
        var mine = session.Trade is { } known && known.PartnerId == partner.Id ? known : session.Trade = new TradeSide(partner.Id);
        mine.IsOpen = his.IsOpen = true;
        if (contract is { HasMyDecision: true, MyDecision: true })
        {
            // He must agree to what is on the table now, not to what was there before.
            if (!SameOffer(contract.PartnerItems, his.Offer) || !SameOffer(contract.MyItems, mine.Offer))
                return ActionError.StaleClientData;
            mine.Decision = true;
            if (his.Decision == true)
                return Swap(me, mine, partner, his);
        }
        else
        {
            var slots = contract.MyItems?.ItemStacks.Take(Limits.TradeSlots).Select(stack => stack.IsEmpty() ? Stacks.Empty() : stack.Clone()).ToList() ?? [];
            if (!Has(me, slots))
                return ActionError.StaleClientData;
            mine.Slots = slots;
            mine.Decision = his.Decision = null;
        }
        Tell(me, partner);
        return null;
    }

    private static bool SameOffer(pInventory? claimed, IEnumerable<pItemStack> offer) =>
        (claimed?.ItemStacks.Where(stack => !stack.IsEmpty()) ?? []).SequenceEqual(offer);

    private static bool Has(Player player, IEnumerable<pItemStack> offer) => offer
        .Where(stack => !stack.IsEmpty())
        .GroupBy(stack => stack.Item)
        .All(group => SlotsWith(player, group.Key).Sum(slot => player.Inventory[slot].Size) >= group.Sum(stack => (long)stack.Size));

    /// <summary>Where the player has this very item, as worn and enchanted as it is.</summary>
    private static IEnumerable<int> SlotsWith(Player player, pItem item) =>
        Enumerable.Range(0, Player.MainSlots).Where(slot => !player.Inventory[slot].IsEmpty() && player.Inventory[slot].Item.Equals(item));

    private static ActionError? Swap(Player me, TradeSide mine, Player partner, TradeSide his)
    {
        if (!Has(me, mine.Offer) || !Has(partner, his.Offer))
        {
            Tell(me, partner, isRefusal: true);
            End(me, partner);
            return ActionError.StaleClientData;
        }
        if (FreeSlots(me) + mine.Offer.Count < his.Offer.Count || FreeSlots(partner) + his.Offer.Count < mine.Offer.Count)
            return ActionError.NotEnoughInventorySpace;
        Take(me, mine.Offer);
        Take(partner, his.Offer);
        Give(me, his.Offer);
        Give(partner, mine.Offer);
        Tell(me, partner);
        End(me, partner);
        return null;
    }

    private static int FreeSlots(Player player) => Enumerable.Range(0, Player.MainSlots).Count(slot => player.Inventory[slot].IsEmpty());

    /// <remarks>
    /// An offer doesn't tell its slot. Among equal items those go whose stack is as large as the offer, then those that are least
    /// at hand: the backpack's before the hotbar's, and the held one last.
    /// </remarks>
    private static void Take(Player player, IEnumerable<pItemStack> offer)
    {
        foreach (var stack in offer)
        {
            var left = stack.Size;
            var slots = SlotsWith(player, stack.Item)
                .OrderByDescending(slot => player.Inventory[slot].Size == stack.Size)
                .ThenByDescending(slot => player.Inventory[slot].Size > stack.Size)
                .ThenBy(slot => slot == player.HandSlot)
                .ThenBy(slot => slot < Limits.HotbarSlots);
            foreach (var slot in slots.ToList())
            {
                var taken = Math.Min(left, player.Inventory[slot].Size);
                player.Inventory.Reduce(slot, taken);
                left -= taken;
                if (left == 0)
                    break;
            }
        }
    }

    private static void Give(Player player, IEnumerable<pItemStack> offer)
    {
        foreach (var stack in offer)
            player.Room.Life.Drop(stack.Of(player.Give(stack)), player.Place);
        player.SendInventory();
    }

    private static void End(Player me, Player partner)
    {
        me.Session.Trade = null;
        if (partner.Session.Trade?.PartnerId == me.Id)
            partner.Session.Trade = null;
    }

    /// <summary>Each side sees the trade from its own place.</summary>
    private static void Tell(Player source, Player partner, bool isRefusal = false)
    {
        foreach (var (to, other) in (ReadOnlySpan<(Player, Player)>)[(source, partner), (partner, source)])
        {
            var mine = to.Session.Trade?.PartnerId == other.Id ? to.Session.Trade : null;
            var his = other.Session.Trade?.PartnerId == to.Id ? other.Session.Trade : null;
            var contract = new pTradeContract { PartnerId = other.Id, MyItems = Describe(mine), PartnerItems = Describe(his) };
            if ((to == source && isRefusal ? false : mine?.Decision) is { } decision)
                contract.MyDecision = decision;
            if ((to != source && isRefusal ? false : his?.Decision) is { } partnerDecision)
                contract.PartnerDecision = partnerDecision;
            to.Send(new pTradeEvent { SourcePlayer = new pPlayer { User = source.Session.Realm.People.Describe(source.Account) }, Contract = contract });
        }
    }

    private static pInventory Describe(TradeSide? side)
    {
        var slots = new pInventory();
        for (var i = 0; i < Limits.TradeSlots; i++)
            slots.ItemStacks.Add(side != null && i < side.Slots.Count ? side.Slots[i].Clone() : Stacks.Empty());
        return slots;
    }
}
