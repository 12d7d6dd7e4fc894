using System.Numerics;
using GameEngine.Diagnostics;
using NVorbis;

namespace GameEngine.Audio;

/// <summary>
/// A long sound for one voice, decoded on the mixing thread as far as the voice has come. The packed file is held in memory, so
/// that this thread never waits for a disk.
/// </summary>
internal sealed class StreamedSamples : ISamples
{
    private const int PieceFrames = 2048;

    private readonly StreamDecoder _reader;
    private readonly int _channels;
    private readonly float[] _piece;

    // A looping voice blends its last frame with this one, which must not rewind the stream yet.
    private readonly Vector2 _firstFrame;
    private int _start;
    private int _count;
    private bool _hasEnded;

    public StreamedSamples(string file)
    {
        _reader = new StreamDecoder(OggHeader.Open(new MemoryStream(File.ReadAllBytes(file))));
        _channels = _reader.Channels;
        _piece = new float[(PieceFrames + 1) * _channels];
        DecodeNextPiece();
        _firstFrame = InPiece(0);
    }

    public Vector2 this[int frame]
    {
        get
        {
            if (frame == 0)
                return _firstFrame;
            if (frame < _start || frame >= _start + _count)
                MoveTo(frame);
            return InPiece(frame - _start);
        }
    }

    private Vector2 InPiece(int frame) => DecodedSamples.At(_piece.AsSpan(0, _count * _channels), frame, _channels);

    private void MoveTo(int frame)
    {
        try
        {
            if (frame < _start)
            {
                (_start, _count, _hasEnded) = (0, 0, false);
                _reader.SeekTo(0);
            }

            while (frame >= _start + _count && !_hasEnded)
                DecodeNextPiece();
        }
        catch (Exception e)
        {
            // A damaged file falls silent; an exception on the mixing thread would end the program.
            _hasEnded = true;
            EngineConsole.Exception(e, "Streamed sound");
        }
    }

    /// <summary>Keeps the last frame: a voice reads each frame together with the next.</summary>
    private void DecodeNextPiece()
    {
        if (_count > 0)
        {
            _piece.AsSpan((_count - 1) * _channels, _channels).CopyTo(_piece);
            (_start, _count) = (_start + _count - 1, 1);
        }

        var read = _reader.Read(_piece, _count * _channels, PieceFrames * _channels);
        _count += read / _channels;
        _hasEnded = read <= 0;
    }
}
