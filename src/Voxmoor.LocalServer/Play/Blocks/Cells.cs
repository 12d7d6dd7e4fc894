using Voxmoor.Data;
using Voxmoor.Data.Blocks;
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

    /// <summary>The same of one cell: thin snow carries nobody.</summary>
    public static bool IsOpen(int id, int data) => IsOpen(id) || (id == Ids.SnowId && data == 0);

    public static bool IsCube(int id) => (uint)id < LightTable.Size && Shapes[id] == BlockShape.Cube;

    public static bool KeepsLightOut(int id) => IsCube(id) && id != Ids.LeavesId && LightTable.Opacity[id] >= 15;

    public static bool IsWater(int id) => id is Ids.WaterId or Ids.StillWaterId;

    public static bool IsLava(int id) => id is Ids.LavaId or Ids.StillLavaId;

    public static bool Burns(int id) => IsLava(id) || id == Ids.FireId;

    public static bool IsFluid(int id) => IsWater(id) || IsLava(id);

    /// <summary>A block may be put in its place without digging first.</summary>
    public static bool IsReplaceable(int id) => (uint)id < LightTable.Size && Replaceable[id];

    /// <summary>What joins others of its kind in a row: fences, walls, panes and bars.</summary>
    public static bool IsFence(int id) => (uint)id < LightTable.Size && Shapes[id] is BlockShape.Fence or BlockShape.Wall or BlockShape.Pane;

    /// <summary>A pane or bars, which rise no higher than their cell.</summary>
    public static bool IsPane(int id) => (uint)id < LightTable.Size && Shapes[id] == BlockShape.Pane;
}
