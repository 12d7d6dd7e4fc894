using System.Runtime.InteropServices;

namespace Voxmoor.LocalServer.World;

/// <summary>A column's cells at the moment of a save. Only those are copied that change before they are written.</summary>
internal sealed class Snapshot(Column column)
{
    public const int IdBytes = Column.CellCount * sizeof(short), Size = IdBytes + Column.CellCount;

    private readonly Lock _gate = new();
    private byte[]? _copy;

    /// <summary>Called on the game's thread before the first change.</summary>
    public void Keep()
    {
        lock (_gate)
            Copy(_copy = new byte[Size]);
    }

    /// <summary>Called once, on the writing thread.</summary>
    public void Read(Span<byte> cells)
    {
        lock (_gate)
        {
            if (_copy != null)
                _copy.CopyTo(cells);
            else
                Copy(cells);
        }
        Interlocked.CompareExchange(ref column.Snapshot, null, this);
    }

    private void Copy(Span<byte> cells)
    {
        MemoryMarshal.AsBytes(column.Ids.AsSpan()).CopyTo(cells);
        column.Data.CopyTo(cells[IdBytes..]);
    }
}
