using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;

namespace Voxmoor.LocalServer.Rooms;

/// <summary>Whether a block gives anything to who digs it with this tool.</summary>
internal static class Harvest
{
    /// <summary>Blocks that need a pickaxe of some quality: 1 stone, 2 iron, 3 diamond.</summary>
    private static readonly Dictionary<int, int> Levels = new()
    {
        [15] = 1, [21] = 1, [22] = 1, [42] = 1, [14] = 2, [41] = 2, [56] = 2, [57] = 2, [73] = 2, [74] = 2, [129] = 2, [133] = 2, [49] = 3,
    };

    public static bool Suits(int blockId, int toolId)
    {
        if (BlockKinds.Find(blockId) is not { Material.RequiresTool: true })
            return true;
        var tool = ItemKinds.Find(toolId);
        // Snow wants a shovel, cobwebs a blade, everything else that is hard a pickaxe.
        return blockId switch
        {
            78 or 80 => tool?.Use == ItemUse.Shovel,
            30 => tool?.Use is ItemUse.Sword or ItemUse.Shears,
            _ => tool?.Use == ItemUse.Pickaxe && ToolTiers.Of(tool.Tier).MiningLevel >= Levels.GetValueOrDefault(blockId),
        };
    }
}
