using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>
/// The solid boxes that reach into a part of a map, one after another. Land that doesn't exist yet is solid, too: what wanders
/// about must not make it.
/// </summary>
internal ref struct Solids
{
    private readonly ChunkStore _chunks;
    private readonly Box _part;
    private readonly int _lowest, _highest, _firstZ, _lastX, _lastZ;
    private int _x, _y, _z;
    private Column? _column;
    private SolidBox[] _boxes = [];
    private int _next;

    public Solids(ChunkStore chunks, in Box part)
    {
        (_chunks, _part) = (chunks, part);
        // One cell below, too: fences are higher than their cell.
        _lowest = Math.Max((int)Math.Floor(part.MinY) - 1, 0);
        _highest = Math.Min((int)Math.Floor(part.MaxY), Column.Height - 1);
        (_x, _lastX) = ((int)Math.Floor(part.MinX) - 1, (int)Math.Floor(part.MaxX));
        (_firstZ, _lastZ) = ((int)Math.Floor(part.MinZ), (int)Math.Floor(part.MaxZ));
        (_y, _z) = (_highest, _lastZ);
    }

    public readonly Solids GetEnumerator() => this;

    public Box Current { get; private set; }

    /// <summary>The cell that the present box belongs to.</summary>
    public readonly BlockPos Cell => new(_x, _y, _z);

    /// <summary>How high one must climb to get onto the present box. Nobody gets onto what rises above its own cell, as fences do.</summary>
    public readonly double Hurdle => Current.MaxY > _y + 1 ? double.PositiveInfinity : Current.MaxY;

    public bool MoveNext()
    {
        while (true)
        {
            while (_next < _boxes.Length)
            {
                Current = Box.In(_x, _y, _z, _boxes[_next++]);
                if (Current.Overlaps(_part))
                    return true;
            }
            if (_y < _highest)
            {
                _y++;
                (_boxes, _next) = (In(_chunks, _column!, _x, _y, _z), 0);
                continue;
            }
            if (_z < _lastZ)
                _z++;
            else if (_x < _lastX)
                (_x, _z) = (_x + 1, _firstZ);
            else
                return false;
            (_boxes, _next) = ([], 0);
            _column = _chunks.Peek(ChunkPos.OfBlock(_x, _z));
            if (_column != null)
            {
                _y = _lowest - 1;
                continue;
            }
            _y = _highest;
            Current = new Box(_x, double.NegativeInfinity, _z, _x + 1, double.PositiveInfinity, _z + 1);
            return true;
        }
    }

    /// <summary>The boxes of one cell, in blocks from its corner.</summary>
    public static SolidBox[] In(ChunkStore chunks, Column column, int x, int y, int z)
    {
        var cell = At(x, z);
        if (Cells.IsOpen(cell.Id))
            return [];
        return SolidBoxes.LooksAround(cell.Id)
            ? SolidBoxes.Of(cell, At(x - 1, z), At(x + 1, z), At(x, z - 1), At(x, z + 1))
            : SolidBoxes.Of(cell.Id, cell.Data, x, z);

        BlockCell At(int x, int z)
        {
            var at = ChunkPos.OfBlock(x, z);
            var there = at == column.Position ? column : chunks.Peek(at);
            var index = Column.IndexOf(x & 15, y, z & 15);
            return there == null ? default : new BlockCell(there.Ids[index], there.Data[index] & ~ChunkPacker.Powered);
        }
    }
}
