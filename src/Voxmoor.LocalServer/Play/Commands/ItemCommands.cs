/*
 * Fills or empties a player's inventory by command. GiveOne and GiveList turn words into stacks
 * for Give, which checks them all before it hands out the first, so one bad stack refuses the
 * whole command. Give and Clear send the inventory once, after the last change.
 */
using System.Text.RegularExpressions;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Commands;

/// <summary>Commands about the inventory. What doesn't fit into it is not given.</summary>
internal static partial class ItemCommands
{
    /// <summary>
    /// The meaning of a number depends on how many there are: "276" is an item, "5 276" is five of
    /// it. Words that aren't numbers make Numbers return null, which ends in the last arm.
    /// </summary>
    public static bool GiveOne(Player player, string[] words) => ChatCommands.Numbers(words) switch
    {
        [var item] => Give(player, [Stacks.Make(item)]),
        [var count, var item] => Give(player, [Stacks.Make(item, count)]),
        [var count, var item, var data] => Give(player, [Stacks.Make(item, count, data)]),
        _ => false,
    };

    /// <summary>A full stack of each item in a list such as [276,[373,8198]], where a pair is an item with its data.</summary>
    public static bool GiveList(Player player, string[] words)
    {
        if (string.Concat(words) is not ['[', .. var list, ']'])
            return false;
        // The leading 0 lets a missing data group parse as 0, while "08198" is still 8198. Unknown
        // items are dropped here, so they don't spoil the rest of the list.
        var stacks = Entry().Matches(list).Select(entry => (Item: int.Parse(entry.Groups["item"].Value), Data: int.Parse($"0{entry.Groups["data"].Value}")))
            .Where(entry => Exists(entry.Item)).Select(entry => Stacks.Make(entry.Item, BlockItems.StackLimit(entry.Item), entry.Data));
        return Give(player, [.. stacks]);
    }

    public static bool Clear(Player player)
    {
        for (var slot = 0; slot < Player.Slots; slot++)
            player.Inventory[slot] = Stacks.Empty();
        player.SendInventory();
        return true;
    }

    public static bool Exists(int item) => BlockItems.AllItemIds.Any(id => id == item);

    private static bool Give(Player player, List<pItemStack> stacks)
    {
        // Data of five digits can reach 99999, more than a short holds.
        if (stacks.Count == 0 || stacks.Any(stack => stack.IsEmpty() || !Exists(stack.Item.Type) || stack.Item.Metadata > short.MaxValue))
            return false;
        stacks.ForEach(stack => player.Give(stack));
        player.SendInventory();
        return true;
    }

    [GeneratedRegex(@"\[(?<item>[0-9]{1,5}),(?<data>[0-9]{1,5})\]|(?<item>[0-9]{1,5})")]
    private static partial Regex Entry();
}
