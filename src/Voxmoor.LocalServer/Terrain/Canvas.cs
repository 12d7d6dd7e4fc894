using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Writes map cells into one chunk; what lies outside it is left to the neighbour, which draws the same thing.</summary>
internal readonly struct Canvas(Column column)
{
    private readonly int _minX = column.Position.MinX;
    private readonly int _minZ = column.Position.MinZ;

    public Column Column => column;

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

    /// <summary>Fills only what grows or is empty: leaves never eat walls or trunks.</summary>
    public void Grow(int x, int y, int z, int id, int data = 0)
    {
        if (this[x, y, z] is Id.Air or Id.Leaves or Id.TallGrass or Id.Vines)
            Set(x, y, z, id, data);
    }
}
