using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Finds where an arriving player has the best view: on bare ground, as far as can be from walls, trees and slopes.</summary>
internal static class Clearing
{
    private const int Side = 16, Margin = 2, LeastOpenCells = 230, MostRise = 5;

    /// <summary>Nearly all of the chunk is bare ground, and about level: no river, wood, house or cliff.</summary>
    public static bool IsOpenLand(Column column)
    {
        var heights = Tops(column).Where(top => IsGround(column, top)).Select(top => top.Y).ToList();
        return heights.Count >= LeastOpenCells && heights.Max() - heights.Min() <= MostRise;
    }

    /// <summary>Null when the chunk has no bare ground under the open sky.</summary>
    public static Place? In(Column column)
    {
        var tops = Tops(column);
        return tops.Where(top => ToEdge(top) >= Margin && IsGround(column, top))
            .OrderByDescending(FreeView).ThenByDescending(ToEdge)
            .Select(top => (Place?)Place.On(new BlockPos(column.Position.MinX + top.X, top.Y + 1, column.Position.MinZ + top.Z)))
            .FirstOrDefault();

        // Whatever reaches up to the eyes is in the way, and anything may stand beyond the chunk's edge.
        int FreeView(BlockPos from) => tops.Where(top => top.Y > from.Y + 1)
            .Select(top => Math.Max(Math.Abs(top.X - from.X), Math.Abs(top.Z - from.Z))).Append(ToEdge(from) + Margin).Min();
    }

    private static int ToEdge(BlockPos cell) => Math.Min(Math.Min(cell.X, Side - 1 - cell.X), Math.Min(cell.Z, Side - 1 - cell.Z));

    private static bool IsGround(Column column, BlockPos cell) =>
        column.Ids[Column.IndexOf(cell.X, cell.Y, cell.Z)] is Ids.DirtWithGrassId or Ids.DirtId or Ids.SandId or Ids.SnowBlockId or Ids.MyceliumId;

    private static BlockPos[] Tops(Column column) => [.. Enumerable.Range(0, Side * Side).Select(cell => Top(column, cell / Side, cell % Side))];

    /// <summary>The highest block or fluid, in the chunk's own coordinates.</summary>
    private static BlockPos Top(Column column, int x, int z)
    {
        var y = Column.Height - 3;
        while (y > 0 && IsFree(Column.IndexOf(x, y, z)))
            y--;
        return new BlockPos(x, y, z);

        // One stands within a thin layer of snow.
        bool IsFree(int cell) => column.Ids[cell] is var id && Cells.IsOpen(id, column.Data[cell]) && !Cells.IsFluid(id);
    }
}
