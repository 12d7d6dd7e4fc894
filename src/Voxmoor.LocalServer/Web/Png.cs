using System.Buffers.Binary;
using System.IO.Compression;

namespace Voxmoor.LocalServer.Web;

/// <summary>Writes pictures for the web. The server has no graphics library.</summary>
internal static class Png
{
    /// <param name="pixels">Four bytes for each, red to opacity, row by row from the bottom.</param>
    public static byte[] Encode(byte[] pixels, int width, int height)
    {
        var rows = new MemoryStream();
        using (var packer = new ZLibStream(rows, CompressionLevel.Fastest))
        {
            for (var y = height - 1; y >= 0; y--)
            {
                // No filter.
                packer.WriteByte(0);
                packer.Write(pixels, y * width * 4, width * 4);
            }
        }

        // Eight bits for each of four channels.
        byte[] header = [.. Number((uint)width), .. Number((uint)height), 8, 6, 0, 0, 0];
        return [0x89, .. "PNG\r\n\x1A\n"u8, .. Chunk("IHDR"u8, header), .. Chunk("IDAT"u8, rows.ToArray()), .. Chunk("IEND"u8, [])];
    }

    private static byte[] Chunk(ReadOnlySpan<byte> type, byte[] content)
    {
        byte[] body = [.. type, .. content];
        return [.. Number((uint)content.Length), .. body, .. Number(Crc32(body))];
    }

    private static byte[] Number(uint value)
    {
        var bytes = new byte[4];
        BinaryPrimitives.WriteUInt32BigEndian(bytes, value);
        return bytes;
    }

    private static uint Crc32(byte[] bytes)
    {
        var crc = uint.MaxValue;
        foreach (var next in bytes)
        {
            crc ^= next;
            for (var bit = 0; bit < 8; bit++)
                crc = (crc >> 1) ^ ((crc & 1) * 0xEDB88320);
        }

        return ~crc;
    }
}
