using Voxmoor.Data;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Blocks that grow when the same is put onto them.</summary>
internal static class Merges
{
    /// <summary>What stands in a cell after more of its own kind was put into it; nothing when the two don't merge.</summary>
    public static int? Of(int there, int thereData, int id, int data) => id != there ? null : id switch
    {
        Ids.SnowId when data > thereData => id,
        Ids.VinesId => id,
        _ when (thereData & 7) != (data & 7) => null,
        Ids.SlabId => Ids.DoubleSlabId,
        Ids.WoodSlabId => Ids.DoubleWoodSlabId,
        Ids.RedSandstoneSlabId => Ids.DoubleRedSandstoneSlabId,
        _ => null,
    };
}
