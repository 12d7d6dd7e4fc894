using System.Buffers.Binary;
using System.Numerics;
using NVorbis.Contracts;
using NVorbis.Ogg;

namespace GameEngine.Audio;

/// <summary>
/// Reads a sound's length from the first packets and the last page of its file. Setting up a decoder for that takes milliseconds.
/// A decoder makes room for whatever those packets name, so they are checked here, before there is one.
/// </summary>
internal static class OggHeader
{
    private const int LongestPage = 65307;
    private const int GranuleInPage = 6;
    private const int MostChannels = 8, HighestSampleRate = 192_000;

    /// <summary>In all code books of a sound together. Encoders need some 60,000.</summary>
    private const int MostBookValues = 1 << 20;

    private const int BookMark = 0x564342;

    public static (int FrameCount, int SampleRate) Read(string file)
    {
        using var stream = File.OpenRead(file);
        var packets = Open(stream);
        var sampleRate = ReadFormat(Next(packets, 1));
        CheckComments(Next(packets, 3));
        CheckBooks(Next(packets, 5));

        var bytes = new byte[Math.Min(stream.Length, LongestPage)];
        stream.Seek(-bytes.Length, SeekOrigin.End);
        stream.ReadExactly(bytes);
        var lastPage = bytes.AsSpan().LastIndexOf("OggS\0"u8);
        var frameCount = lastPage < 0 ? -1 : BinaryPrimitives.ReadInt64LittleEndian(bytes.AsSpan(lastPage + GranuleInPage));
        return frameCount is >= 0 and <= int.MaxValue ? ((int)frameCount, sampleRate) : throw new InvalidDataException("The sound has no length");
    }

    /// <summary>The packets of the first sound in a file. Whatever else lies in it is left alone.</summary>
    public static IPacketProvider Open(Stream stream)
    {
        IPacketProvider? first = null;
        var file = new ContainerReader(stream, closeOnDispose: false) { NewStreamCallback = found => (first ??= found) == found };
        return file.TryInit() ? first! : throw new InvalidDataException("No Ogg file");
    }

    private static IPacket Next(IPacketProvider packets, byte kind) =>
        packets.GetNextPacket() is { } packet && packet.ReadBits(8) == kind && packet.ReadBits(48) == 0x736962726F76 // "vorbis"
            ? packet
            : throw new InvalidDataException("No Vorbis sound");

    private static int ReadFormat(IPacket format)
    {
        format.SkipBits(32);
        var (channels, sampleRate) = (Take(format, 8), Take(format, 32));
        return channels is > 0 and <= MostChannels && sampleRate is > 0 and <= HighestSampleRate
            ? sampleRate
            : throw new InvalidDataException($"A sound with {channels} channels and {sampleRate} Hz");
    }

    private static void CheckComments(IPacket comments)
    {
        // Who encoded it comes first, and isn't counted.
        SkipText();
        for (var left = (uint)Take(comments, 32); left > 0; left--)
            SkipText();

        void SkipText()
        {
            for (var left = (uint)Take(comments, 32); left > 0; left--)
                Take(comments, 8);
        }
    }

    private static void CheckBooks(IPacket books)
    {
        var values = 0L;
        for (var left = Take(books, 8) + 1; left > 0; left--)
        {
            var (mark, dimensions, entries) = (Take(books, 24), Take(books, 16), Take(books, 24));
            values += (long)dimensions * entries;
            if (mark != BookMark || dimensions == 0 || values > MostBookValues)
                throw new InvalidDataException($"A code book of the sound has {entries} entries with {dimensions} values each");
            SkipLengths(books, entries);
            SkipValues(books, dimensions, entries);
        }
    }

    private static void SkipLengths(IPacket book, int entries)
    {
        if (Take(book, 1) == 1)
        {
            book.SkipBits(5);
            for (var i = 0; i < entries;)
                i += Take(book, BitOperations.Log2((uint)(entries - i)) + 1);
            return;
        }

        var hasGaps = Take(book, 1) == 1;
        for (var i = 0; i < entries; i++)
        {
            if (!hasGaps || Take(book, 1) == 1)
                book.SkipBits(5);
        }
    }

    private static void SkipValues(IPacket book, int dimensions, int entries)
    {
        var kind = Take(book, 4);
        if (kind == 0)
            return;
        book.SkipBits(64);
        var bits = Take(book, 4) + 1;
        book.SkipBits(1);
        var count = dimensions * entries;
        if (kind == 1)
        {
            for (count = 0; Math.Pow(count + 1, dimensions) <= entries;)
                count++;
        }

        book.SkipBits(count * bits);
    }

    /// <summary>Behind its end a packet goes on with zeros, and a loop over them with it.</summary>
    private static int Take(IPacket packet, int bits)
    {
        var value = (int)packet.ReadBits(bits);
        return packet.IsShort ? throw new InvalidDataException("A header of the sound ends too early") : value;
    }
}
