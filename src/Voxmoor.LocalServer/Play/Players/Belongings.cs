using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>
/// What becomes of a player's things when he dies. They fall to the ground unless a potion of inventory protection saves them:
/// one that he has drunk, one that he carries, or one that he buys before he gets up.
/// </summary>
internal sealed class Belongings(Player player)
{
    private const int ProtectionTicks = 20 * 3600;

    private readonly List<(int Slot, DroppedItem Item)> _lost = [];

    public bool IsProtected =>
        !player.Room.Games.DropsItems || (!player.Room.IsPro && player.Vitals.Effects.Has(pStatusEffectType.InventoryProtection));

    public void Protect() => player.Vitals.Effects.Add(pStatusEffectType.InventoryProtection, 0, ProtectionTicks);

    /// <summary>Comes before the news of the death: clients look at the effect to tell the player that his things are safe.</summary>
    public void UseCarriedPotion()
    {
        if (!IsProtected && TakePotion())
            Protect();
    }

    public void Lose()
    {
        _lost.Clear();
        for (var slot = 0; slot < Player.Slots && !IsProtected; slot++)
        {
            if (player.Inventory[slot].IsEmpty())
                continue;
            var item = new DroppedItem(player.Room, player.Place with { Y = player.Place.Y + 0.5 }, player.Inventory[slot]);
            player.Room.Life.Add(item);
            _lost.Add((slot, item));
            player.Inventory[slot] = Stacks.Empty();
        }
        player.SendInventory();
    }

    /// <summary>A dead player's new potion brings back whatever he lost and still lies there.</summary>
    public void Recover()
    {
        if (!player.Vitals.IsDead || _lost.TrueForAll(lost => lost.Item.IsGone) || !TakePotion())
            return;
        foreach (var (slot, item) in _lost.Where(lost => player.Inventory[lost.Slot].IsEmpty() && player.Room.Life.Remove(lost.Item)))
            player.Inventory[slot] = item.Stack;
        // What he has bought meanwhile may lie in the old slots.
        foreach (var (_, item) in _lost.Where(lost => player.Room.Life.Remove(lost.Item)))
            player.Room.Life.Drop(item.Stack.Of(player.Give(item.Stack)), item.Place);
        _lost.Clear();
        Protect();
    }

    private bool TakePotion()
    {
        if (player.Room.IsPro || player.Inventory.Count(Ids.InventoryProtectionPotionId, null, 0, Player.MainSlots) == 0)
            return false;
        player.Inventory.Take(Ids.InventoryProtectionPotionId, null, 1, 0, Player.MainSlots);
        return true;
    }
}
