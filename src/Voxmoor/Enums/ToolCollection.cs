/*
 * Builds a table from item id to tool kind once, by translating the use of each item kind. Items
 * that aren't tools are left out, so a missing key means "no tool" and the indexer throws for it.
 */
using Voxmoor.Data.Items;

namespace Voxmoor.Enums;

/// <summary>Which items are tools, and of what kind.</summary>
public static class ToolCollection
{
    /// <summary>
    /// ToDictionary throws on a repeated id, and in a static initialiser that makes the whole class
    /// unusable.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, ToolType> Types = ItemKinds.All
        .Select(kind => (kind.Id, Type: TypeOf(kind.Use))).Where(tool => tool.Type != ToolType.None)
        .ToDictionary(tool => (int)tool.Id, tool => tool.Type);

    /// <summary>
    /// Yields only the resting kinds; the drawing steps and ChargedCrossbow never come from here,
    /// so they aren't in the table.
    /// </summary>
    private static ToolType TypeOf(ItemUse use) => use switch
    {
        ItemUse.Sword => ToolType.Sword,
        ItemUse.Axe => ToolType.Axe,
        ItemUse.Pickaxe => ToolType.PickAxe,
        ItemUse.Shovel => ToolType.Shovel,
        ItemUse.Hoe => ToolType.Hoe,
        ItemUse.Bow => ToolType.Bow,
        ItemUse.Crossbow => ToolType.Crossbow,
        ItemUse.Shield => ToolType.Shield,
        _ => ToolType.None,
    };
}
