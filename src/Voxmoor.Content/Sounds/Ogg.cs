using OggVorbisEncoder;

namespace Voxmoor.Content.Sounds;

/// <summary>Packs samples into an Ogg Vorbis file.</summary>
public static class Ogg
{
    private const int Chunk = 4096;

    /// <summary>Readers drop the first half of the first block, so that much goes before the sound.</summary>
    private const int Lead = 1024;

    /// <param name="quality">0 to 1.</param>
    /// <param name="loops">What leads in is then the end of the sound, so that its seam stays smooth.</param>
    public static byte[] Encode(float quality, int rate, bool loops, float[] left, float[] right)
    {
        float[][] channels = [.. new[] { left, right }.Select(samples => (float[])[.. loops ? samples[^Lead..] : new float[Lead], .. samples])];
        VorbisInfo info = VorbisInfo.InitVariableBitRate(channels.Length, rate, quality);
        var stream = new OggStream(1);
        using var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        Flush(stream, file, true);
        ProcessingState state = ProcessingState.Create(info);
        int length = channels[0].Length;
        for (int at = 0; at < length; at += Chunk)
        {
            state.WriteData(channels, Math.Min(Chunk, length - at), at);
            Drain(state, stream, file);
        }
        state.WriteEndOfStream();
        Drain(state, stream, file);
        Flush(stream, file, true);
        return file.ToArray();
    }

    private static void Drain(ProcessingState state, OggStream stream, Stream file)
    {
        while (!stream.Finished && state.PacketOut(out OggPacket packet))
        {
            stream.PacketIn(packet);
            Flush(stream, file, false);
        }
    }

    private static void Flush(OggStream stream, Stream file, bool force)
    {
        while (stream.PageOut(out OggPage page, force))
        {
            file.Write(page.Header, 0, page.Header.Length);
            file.Write(page.Body, 0, page.Body.Length);
        }
    }
}
