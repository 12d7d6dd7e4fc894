namespace Voxmoor.Data.Blocks;

/// <summary>How good a pickaxe must be to get anything out of a block.</summary>
public static class MiningLevels
{
    /// <summary>1 is stone, 2 iron, 3 diamond; 0 for blocks that ask for no quality.</summary>
    public static int Of(int blockId) => blockId switch
    {
        Ids.ObsidianId => 3,
        Ids.GoldOreId or Ids.GoldBlockId or Ids.DiamondOreId or Ids.DiamondBlockId or Ids.RedstoneOreId or Ids.GlowingRedstoneOreId
            or Ids.EmeraldOreId or Ids.EmeraldBlockId => 2,
        Ids.IronOreId or Ids.IronBlockId or Ids.LapisLazuliOreId or Ids.LapisLazuliBlockId => 1,
        _ => 0,
    };
}
