using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Something that trees and houses can be drawn on, in cells of the map.</summary>
internal interface ICanvas
{
    /// <summary>The block there; −1 where the canvas ends.</summary>
    int this[int x, int y, int z] { get; }

    void Set(int x, int y, int z, int id, int data = 0);
}

internal static class CanvasExtensions
{
    /// <summary>Fills only what grows or is empty: leaves never eat walls or trunks.</summary>
    public static void Grow(this ICanvas canvas, int x, int y, int z, int id, int data = 0)
    {
        if (canvas[x, y, z] is Ids.AirId or Ids.LeavesId or Ids.GrassId or Ids.VinesId)
            canvas.Set(x, y, z, id, data);
    }
}

/// <summary>Writes into one chunk; what lies outside it is left to the neighbour, which draws the same thing.</summary>
internal sealed class Canvas(Column column) : ICanvas
{
    private readonly int _minX = column.Position.MinX;
    private readonly int _minZ = column.Position.MinZ;

    public int this[int x, int y, int z]
    {
        get
        {
            int lx = x - _minX, lz = z - _minZ;
            return (uint)lx < 16 && (uint)lz < 16 && (uint)y < Column.Height ? column.Ids[Column.IndexOf(lx, y, lz)] : -1;
        }
    }

    public void Set(int x, int y, int z, int id, int data = 0)
    {
        int lx = x - _minX, lz = z - _minZ;
        if ((uint)lx < 16 && (uint)lz < 16 && (uint)y < Column.Height)
            column.Set(lx, y, lz, id, data);
    }
}
