namespace Voxmoor.Tools.Map;

/// <summary>
/// One value for each position of a square window that moves over the horizontal plane. The storage is a fixed
/// square (the reserved area) centred on the window; a move shifts the kept cells inside it in place.
/// </summary>
public class Grid<T>
{
    /// <summary>Decides on a move whether the cell at a position survives.</summary>
    public delegate bool KeepFilter(Vector2i position, Vector2i previousCenter, int radius);

    private static readonly KeepFilter KeepAll = (_, _, _) => true;

    private readonly KeepFilter _filter;
    private readonly T?[][] _grid;
    private readonly int _halfReservedSize;
    private readonly List<Vector2i> _moveOrder = [];
    private int _reservedMinX;
    private int _reservedMinZ;

    public Grid(Vector2i min, Vector2i max, int reservedSize) : this(min, max, KeepAll, reservedSize)
    {
    }

    public Grid(Vector2i min, Vector2i max, KeepFilter filter, int reservedSize)
    {
        _filter = filter;
        _halfReservedSize = reservedSize >> 1;
        SetWindow(min, max);
        _grid = new T?[reservedSize][];
        for (var row = 0; row < reservedSize; row++)
            _grid[row] = new T?[reservedSize];
    }

    public Bounds2i Bounds { get; set; }
    public int MaxX { get; set; }
    public int MaxZ { get; set; }
    public int MinX { get; set; }
    public int MinZ { get; set; }

    public int MinSize => MathU.Min(MaxX - MinX, MaxZ - MinZ);
    public int MaxSize => MathU.Max(MaxX - MinX, MaxZ - MinZ);

    /// <summary>The reserved area: rows by z, columns by x.</summary>
    public T?[][] GridArray => _grid;

    /// <summary>Doesn't check the window: ask <see cref="IsCorrectPosition"/> first.</summary>
    public T? Get(int x, int z) => _grid[z - _reservedMinZ][x - _reservedMinX];

    public T? Get(Vector2i position) => Get(position.X, position.Z);

    public void Set(T? obj, int x, int z) => _grid[z - _reservedMinZ][x - _reservedMinX] = obj;

    public bool IsCorrectPosition(int x, int z) => Bounds.Contains(new Vector2i(x, z));

    public void Clear()
    {
        foreach (var row in _grid)
            Array.Clear(row);
    }

    /// <summary>Moves the window. Cells that leave it, or that the filter rejects, are emptied.</summary>
    public void Resize(Bounds2i newBounds)
    {
        var old = Bounds;
        var oldCenter = old.Min + old.Size / 2;
        var oldRadius = MinSize / 2;
        var shift = (newBounds.Min + newBounds.Max) / 2 - (old.Min + old.Max) / 2;
        SafeGetVector2IList(shift, _moveOrder);
        SetWindow(newBounds.Min, newBounds.Max);

        foreach (var cell in _moveOrder)
        {
            var position = new Vector2i(cell.X + _reservedMinX, cell.Z + _reservedMinZ);
            var keep = old.Contains(position) && Bounds.Contains(position) && _filter(position, oldCenter, oldRadius);
            _grid[cell.Z][cell.X] = keep ? _grid[cell.Z + shift.Z][cell.X + shift.X] : default;
        }
    }

    /// <summary>
    /// The array cells (column, row) of the window, ordered so that each cell is read before a shift overwrites it.
    /// </summary>
    public void SafeGetVector2IList(Vector2i deltaShift, List<Vector2i> resultList)
    {
        resultList.Clear();
        foreach (var offset in SafeEnumerator(deltaShift))
            resultList.Add(new Vector2i(offset.X + MinX - _reservedMinX, offset.Z + MinZ - _reservedMinZ));
    }

    /// <summary>The same order as offsets from the window's lowest corner.</summary>
    public IEnumerable<Vector2i> SafeEnumerator(Vector2i deltaShift)
    {
        var width = MaxX - MinX;
        var depth = MaxZ - MinZ;
        for (var i = 0; i <= width; i++)
        {
            var x = deltaShift.X >= 0 ? i : width - i;
            for (var j = 0; j <= depth; j++)
                yield return new Vector2i(x, deltaShift.Z >= 0 ? j : depth - j);
        }
    }

    public override string ToString() => $"MinX: {MinX}, MaxX: {MaxX}, MinZ: {MinZ}, MaxZ: {MaxZ}";

    private void SetWindow(Vector2i min, Vector2i max)
    {
        Bounds = new Bounds2i(min, max);
        MinX = min.X;
        MinZ = min.Z;
        MaxX = max.X;
        MaxZ = max.Z;
        _reservedMinX = MinX + (MaxX - MinX) / 2 - _halfReservedSize;
        _reservedMinZ = MinZ + (MaxZ - MinZ) / 2 - _halfReservedSize;
    }
}
