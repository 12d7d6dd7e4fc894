using Voxmoor.Data;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Blocks that grow into another when the same is put onto them.</summary>
internal static class Merges
{
    public static bool IsAllowed(int there, int thereData, int id, int data) => (there, id) switch
    {
        (Ids.SlabId, Ids.DoubleSlabId) or (Ids.WoodSlabId, Ids.DoubleWoodSlabId) or (Ids.RedSandstoneSlabId, Ids.DoubleRedSandstoneSlabId) =>
            (thereData & 7) == (data & 7),
        (Ids.SnowId, Ids.SnowId) => data > thereData,
        _ => false,
    };

    /// <summary>The item that was put, for blocks that look different once they stand.</summary>
    public static int Single(int id) => id switch
    {
        Ids.DoubleSlabId => Ids.SlabId,
        Ids.DoubleWoodSlabId => Ids.WoodSlabId,
        Ids.DoubleRedSandstoneSlabId => Ids.RedSandstoneSlabId,
        Ids.WallSignId => Ids.SignId,
        Ids.WallBannerId => Ids.BannerId,
        _ => id,
    };
}
