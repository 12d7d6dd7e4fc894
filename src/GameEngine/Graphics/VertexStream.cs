using System.Buffers;

namespace GameEngine.Graphics;

/// <summary>One kind of value for each vertex of a mesh, with a buffer of its own on the device.</summary>
internal sealed class VertexStream<T> where T : unmanaged
{
    private T[] _values = [];

    public int Count { get; private set; }

    public bool Changed { get; set; }

    public uint Buffer { get; set; }

    /// <summary>Empty after <see cref="Release"/>.</summary>
    public ReadOnlySpan<T> Values => _values.Length == 0 ? default : _values.AsSpan(0, Count);

    public bool HasRoomFor(int count) => _values.Length >= count;

    public Span<T> Resize(int count)
    {
        if (_values.Length < count)
        {
            Release();
            _values = ArrayPool<T>.Shared.Rent(count);
        }

        Count = count;
        Changed = true;
        return _values.AsSpan(0, count);
    }

    /// <summary>Gives the memory back, too. Kept, it would stay as large as the largest mesh that the stream ever held.</summary>
    public void Clear()
    {
        Release();
        Count = 0;
        Changed = true;
    }

    public void Set(ReadOnlySpan<T> values) => values.CopyTo(Resize(values.Length));

    /// <summary>Gives the memory back; the device keeps its copy.</summary>
    public void Release()
    {
        if (_values.Length > 0)
            ArrayPool<T>.Shared.Return(_values);
        _values = [];
    }
}
