/*
 * Presents a block of memory as a stream that only moves forward. Read copies the next bytes to
 * the caller and advances a private position, which the Position property doesn't reveal.
 */
namespace Voxmoor.Tools;

/// <summary>Reads once through bytes that belong to someone else, without copying them.</summary>
public class ReadonlyMemoryStream(ReadOnlyMemory<byte> memory) : Stream
{
    private readonly ReadOnlyMemory<byte> _memory = memory;
    /// <summary>
    /// Stays between 0 and the memory's length, because Read adds only what it has copied.
    /// </summary>
    private int _position;

    public override bool CanRead => true;
    public override bool CanSeek => false;
    public override bool CanWrite => false;
    public override long Length => _memory.Length;

    public override long Position
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        // With 10 bytes and a count of 8, the calls return 8, 2 and then 0, which marks the end of
        // a stream.
        var read = Math.Min(count, _memory.Length - _position);
        if (read <= 0)
            return 0;
        _memory.Span.Slice(_position, read).CopyTo(buffer.AsSpan(offset));
        _position += read;
        return read;
    }

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();
    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    public override void Flush() => throw new NotSupportedException();
}
