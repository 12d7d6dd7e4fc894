using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>
/// All that is a player's: what he carries, and what lies on the ground for him. There his things fall when he dies, unless a potion
/// of inventory protection saves them: one that he has drunk, one that he carries, or one that he buys before he gets up.
/// </summary>
internal sealed class Belongings(Player player)
{
    private const int ProtectionTicks = 20 * 3600;

    /// <summary>How long the land takes to appear after a player got up.</summary>
    private const int ArrivalTicks = 20 * 3;

    public bool IsProtected =>
        !player.Room.Games.DropsItems || (!player.Room.IsPro && player.Vitals.Effects.Has(pStatusEffectType.InventoryProtection));

    /// <summary>What lies there for him.</summary>
    public List<DroppedItem> Kept => [.. player.Room.Life.All.Values.OfType<DroppedItem>().Where(item => item.Owner?.Id == player.Id)];

    /// <summary>Of that, what he lost in his death. The rest waits until he has room.</summary>
    private List<DroppedItem> Lost => Kept.FindAll(item => item.Owner?.Slot != null);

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
            var item = new DroppedItem(player.Room, player.Place with { Y = player.Place.Y + 0.5 }, player.Inventory[slot]) { Owner = (player.Id, slot) };
            player.Room.Life.Add(item);
            player.Inventory[slot] = Stacks.Empty();
        }
        player.SendInventory();
    }

    /// <summary>A dead player's new potion brings back whatever he lost and still lies there.</summary>
    public void Recover()
    {
        if (!player.Vitals.IsDead || Lost.Count == 0 || !TakePotion())
            return;
        TakeBack();
        Protect();
    }

    /// <summary>He carries again what lies there for him, as far as he has room.</summary>
    public void TakeBack()
    {
        var kept = Kept;
        var rest = PutBack(player.Inventory);
        kept.ForEach(item => player.Room.Life.Remove(item));
        rest.ForEach(Await);
    }

    /// <summary>It lies at his feet until he has room.</summary>
    public void Await(pItemStack stack) => player.Room.Life.Add(new DroppedItem(player.Room, player.Place, stack) { Owner = (player.Id, null) });

    /// <summary>He has come to another place, and what waits for room comes along.</summary>
    public void Follow() => Kept.Except(Lost).ToList().ForEach(item => item.Teleport(player.Place));

    /// <summary>All that is his: what he carries, and what lies there for him. What has no room comes after the slots.</summary>
    public pInventory ToMessage()
    {
        var slots = Inventory.Of(player.Inventory.ToMessage(), Player.Slots);
        var rest = PutBack(slots);
        return new pInventory { ItemStacks = { slots.ToMessage().ItemStacks, rest } };
    }

    /// <summary>What he lost returns to its slot, and what is there by now moves. Answers what has no room.</summary>
    private List<pItemStack> PutBack(Inventory slots)
    {
        var others = new List<pItemStack>();
        foreach (var item in Kept)
        {
            var stack = item.Stack;
            if (item.Owner?.Slot is { } slot)
                (stack, slots[slot]) = (slots[slot], stack);
            others.Add(stack);
        }
        return [.. others.Select(stack => stack.Of(slots.Add(stack, 0, Player.MainSlots))).Where(stack => !stack.IsEmpty())];
    }

    /// <summary>The player got up without a potion, so the usual time of lost things begins.</summary>
    public void GiveUp()
    {
        // He can't come back to a round for them: they stay his until he goes home.
        if (player.Room.Games.IsMiniGame)
            return;
        var lost = Lost;
        lost.ForEach(item => item.GiveUp());
        // On other maps the offer of a potion says so.
        if (lost.Count > 0 && player.Room.IsPro)
            player.Room.After(ArrivalTicks, () => player.Inform(new Line("Server/ItemsLieWhereYouDied")));
    }

    private bool TakePotion()
    {
        if (player.Room.IsPro || player.Inventory.Count(Ids.InventoryProtectionPotionId, null, 0, Player.MainSlots) == 0)
            return false;
        player.Inventory.Take(Ids.InventoryProtectionPotionId, null, 1, 0, Player.MainSlots);
        return true;
    }
}
