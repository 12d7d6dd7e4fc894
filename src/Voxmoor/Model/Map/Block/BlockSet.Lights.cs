using Voxmoor.Data.Blocks;

namespace Voxmoor.Model.Map.Block;

// What is fixed about single blocks.
public partial class BlockSet
{
    /// <summary>The light that blocks give, by id.</summary>
    public static readonly IReadOnlyDictionary<short, int> Luminous =
        BlockKinds.All.Where(kind => kind.Light > 0).ToDictionary(kind => kind.Id, kind => (int)kind.Light);

    /// <summary>Blocks with their name floating over them.</summary>
    public static readonly IReadOnlySet<short> NamedBlocks = new HashSet<short> { BlockFactory.EnderChestId };
}
