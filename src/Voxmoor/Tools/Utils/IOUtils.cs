namespace Voxmoor.Tools.Utils;

public static class IOUtils
{
    /// <summary>Reads until the buffer is full.</summary>
    /// <param name="canReadLess">Whether the stream may end before that.</param>
    /// <returns>The part of the buffer that was filled.</returns>
    public static Span<byte> ReadFully(this Stream stream, Span<byte> toBuffer, bool canReadLess = false)
    {
        var filled = stream.ReadAtLeast(toBuffer, toBuffer.Length, throwOnEndOfStream: false);
        return filled == toBuffer.Length || canReadLess ? toBuffer[..filled] : throw new EndOfStreamException("End of stream reached. Read 0 bytes");
    }
}
