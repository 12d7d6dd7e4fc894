namespace Voxmoor.Enums;

/// <summary>Which items are tools, and of what kind.</summary>
public static class ToolCollection
{
    public static readonly IReadOnlyDictionary<int, ToolType> Types = new (ToolType Type, int[] Items)[]
    {
        (ToolType.Sword, [268, 272, 267, 283, 276, 2003]),
        (ToolType.Axe, [271, 275, 258, 286, 279]),
        (ToolType.PickAxe, [270, 274, 257, 285, 278]),
        (ToolType.Shovel, [269, 273, 256, 284, 277]),
        (ToolType.Hoe, [290, 291, 292, 294, 293]),
        (ToolType.Bow, [261]),
        (ToolType.Crossbow, [471]),
        (ToolType.Shield, [442]),
    }.SelectMany(row => row.Items.Select(item => (item, row.Type))).ToDictionary(tool => tool.item, tool => tool.Type);
}
