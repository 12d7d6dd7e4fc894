using System.Buffers.Binary;

namespace GameEngine.Audio;

/// <summary>Reads a sound's length from the first and the last page of its file. Setting up a decoder for that takes milliseconds.</summary>
internal static class OggHeader
{
    private const int LongestPage = 65307;
    private const int GranuleInPage = 6;
    private const int SampleRateInIdentification = 12;

    public static (int FrameCount, int SampleRate) Read(string file)
    {
        using var stream = File.OpenRead(file);
        var bytes = new byte[Math.Min(stream.Length, LongestPage)];
        stream.ReadExactly(bytes);
        var identification = bytes.AsSpan().IndexOf("\u0001vorbis"u8);
        var sampleRate = identification < 0 ? 0 : BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(identification + SampleRateInIdentification));

        stream.Seek(-bytes.Length, SeekOrigin.End);
        stream.ReadExactly(bytes);
        var lastPage = bytes.AsSpan().LastIndexOf("OggS\0"u8);
        var frameCount = lastPage < 0 ? -1 : BinaryPrimitives.ReadInt64LittleEndian(bytes.AsSpan(lastPage + GranuleInPage));
        return sampleRate > 0 && frameCount is >= 0 and <= int.MaxValue
            ? ((int)frameCount, sampleRate)
            : throw new InvalidDataException($"{file} is no Ogg Vorbis sound.");
    }
}
