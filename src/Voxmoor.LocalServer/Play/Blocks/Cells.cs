using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Enums;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Quick answers about blocks by id.</summary>
internal static class Cells
{
    private static readonly BlockShape[] Shapes = new BlockShape[LightTable.Size];
    private static readonly bool[] Replaceable = new bool[LightTable.Size];

    static Cells()
    {
        foreach (var kind in BlockKinds.All)
        {
            Shapes[kind.Id] = kind.Shape;
            Replaceable[kind.Id] = kind.Material.Replaceable;
        }
    }

    /// <summary>A body can be in it.</summary>
    public static bool IsOpen(int id) => (uint)id < LightTable.Size && Shapes[id] == BlockShape.Passable;

    public static bool IsCube(int id) => (uint)id < LightTable.Size && Shapes[id] == BlockShape.Cube;

    public static bool KeepsLightOut(int id) => IsCube(id) && id != Ids.LeavesId && LightTable.Opacity[id] >= 15;

    public static bool IsWater(int id) => id is Ids.WaterId or Ids.StillWaterId;

    public static bool IsLava(int id) => id is Ids.LavaId or Ids.StillLavaId;

    public static bool Burns(int id) => IsLava(id) || id == Ids.FireId;

    public static bool IsFluid(int id) => IsWater(id) || IsLava(id);

    /// <summary>A block may be put in its place without digging first.</summary>
    public static bool IsReplaceable(int id) => (uint)id < LightTable.Size && Replaceable[id];

    /// <summary>How high a body stands on this cell, in blocks above its floor; 1.5 can't be climbed.</summary>
    public static double Top(int id, int data)
    {
        if (IsOpen(id))
            return 0;
        if (IsCube(id))
            return 1;
        return id switch
        {
            _ when IsSlab(id) => (data & 8) != 0 ? 1 : 0.5,
            Ids.SnowId => data * 0.125,
            Ids.LadderId => 0,
            Ids.CarpetId => 0.0625,
            Ids.LilyPadId => 0.09375,
            Ids.RepeaterId or Ids.ComparatorId => 0.125,
            Ids.CauldronId => 0.25,
            Ids.DaylightDetectorId or Ids.FlowerPotId => 0.375,
            Ids.CakeId => 0.5,
            Ids.BedBlockId => 0.5625,
            Ids.HopperBlockId => 0.6875,
            Ids.EnchantmentTableId => 0.75,
            Ids.BrewingStandId => 0.875,
            Ids.CactusId or Ids.HoneyBlockId => 0.9375,
            _ when Halves.IsDoor(id) => (data & 4) != 0 ? 0 : 1.5,
            _ when Switches.IsGate(id) => (data & 4) != 0 ? 0 : 1.5,
            _ when Switches.IsTrapDoor(id) => (data & 4) != 0 ? 0 : (data & 8) != 0 ? 1 : 0.1875,
            _ when IsFence(id) => 1.5,
            _ => 1,
        };
    }

    /// <summary>How high above its floor what fills this cell begins: there is room below a slab or a hatch in the upper half.</summary>
    public static double Bottom(int id, int data) => (data & 8) == 0 ? 0 : IsSlab(id) ? 0.5 : Switches.IsTrapDoor(id) ? 0.8125 : 0;

    private static bool IsSlab(int id) => id is Ids.SlabId or Ids.WoodSlabId or Ids.RedSandstoneSlabId;

    private static bool IsFence(int id) => BlockKinds.Find(id)?.Group is ItemGroup.Fences or ItemGroup.CobbleStoneWall;
}
