using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>
/// What becomes of a player's things when he dies. They fall to the ground unless a potion of inventory protection saves them:
/// one that he has drunk, one that he carries, or one that he buys before he gets up.
/// </summary>
internal sealed class Belongings(Player player)
{
    private const int ProtectionTicks = 20 * 3600;

    /// <summary>How long the land takes to appear after a player got up.</summary>
    private const int ArrivalTicks = 20 * 3;

    public bool IsProtected =>
        !player.Room.Games.DropsItems || (!player.Room.IsPro && player.Vitals.Effects.Has(pStatusEffectType.InventoryProtection));

    /// <summary>Slots that a dead player needs again if a potion brings back what he lost.</summary>
    public int AwaitedSlots => player.Vitals.IsDead ? FindLost().Count(lost => lost.Item.IsReserved && lost.Slot < Player.MainSlots) : 0;

    public void Protect() => player.Vitals.Effects.Add(pStatusEffectType.InventoryProtection, 0, ProtectionTicks);

    /// <summary>Must run before the death is sent: clients read from the effect whether the player's things are safe.</summary>
    public void UseCarriedPotion()
    {
        if (!IsProtected && TakePotion())
            Protect();
    }

    public void Lose()
    {
        for (var slot = 0; slot < Player.Slots && !IsProtected; slot++)
        {
            if (player.Inventory[slot].IsEmpty())
                continue;
            var item = new DroppedItem(player.Room, player.Place with { Y = player.Place.Y + 0.5 }, player.Inventory[slot]) { LostFrom = (player.Id, slot) };
            player.Room.Life.Add(item);
            player.Inventory[slot] = Stacks.Empty();
        }
        player.SendInventory();
    }

    /// <summary>A dead player's new potion brings back whatever he lost and still lies there.</summary>
    public void Recover()
    {
        if (!player.Vitals.IsDead || FindLost().Count == 0 || !TakePotion())
            return;
        TakeBack();
        Protect();
    }

    /// <summary>Everything that he lost and still lies there returns to its slot. What lies there by now moves.</summary>
    public void TakeBack()
    {
        var displaced = new List<pItemStack>();
        foreach (var (item, slot) in FindLost().Where(lost => player.Room.Life.Remove(lost.Item)))
        {
            displaced.Add(player.Inventory[slot]);
            player.Inventory[slot] = item.Stack;
        }
        foreach (var stack in displaced.Where(stack => !stack.IsEmpty()))
            player.Room.Life.Drop(stack.Of(player.Give(stack)), player.Place);
    }

    /// <summary>What he carries, and what he has lost and still lies there: in its slot, or else wherever it has room.</summary>
    public pInventory ToMessage()
    {
        var slots = Inventory.Of(player.Inventory.ToMessage(), Player.Slots);
        foreach (var (item, slot) in FindLost().OrderByDescending(lost => slots[lost.Slot].IsEmpty()))
        {
            if (slots[slot].IsEmpty())
                slots[slot] = item.Stack;
            else
                slots.Add(item.Stack, 0, Player.MainSlots);
        }
        return slots.ToMessage();
    }

    /// <summary>The player got up without a potion, so the usual time of lost things begins.</summary>
    public void GiveUp()
    {
        // He can't come back to a round for them: they stay his until he goes home.
        if (player.Room.Games.IsMiniGame)
            return;
        var lost = FindLost();
        foreach (var (item, _) in lost)
            item.GiveUp();
        // On other maps the offer of a potion says so.
        if (lost.Count > 0 && player.Room.IsPro)
            player.Room.After(ArrivalTicks, () => player.Inform(new Line("Server/ItemsLieWhereYouDied")));
    }

    private List<(DroppedItem Item, int Slot)> FindLost()
    {
        var lost = new List<(DroppedItem, int)>();
        foreach (var item in player.Room.Life.All.Values.OfType<DroppedItem>())
        {
            if (item.LostFrom is { } from && from.PlayerId == player.Id)
                lost.Add((item, from.Slot));
        }
        return lost;
    }

    private bool TakePotion()
    {
        if (player.Room.IsPro || player.Inventory.Count(Ids.InventoryProtectionPotionId, null, 0, Player.MainSlots) == 0)
            return false;
        player.Inventory.Take(Ids.InventoryProtectionPotionId, null, 1, 0, Player.MainSlots);
        return true;
    }
}
