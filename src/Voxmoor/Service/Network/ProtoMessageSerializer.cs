using System.Buffers.Binary;
using Google.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Tools.Utils;

namespace Voxmoor.Service.Network;

/// <summary>
/// Puts messages on a connection and takes them off: four bytes of length, the highest first, then one envelope.
/// Each reader and each writer has one of its own, because its buffer is reused for every frame.
/// </summary>
public sealed class ProtoMessageSerializer
{
    public const int MaxFrameLength = 1_048_576;

    private const int MaxBufferLength = 10_000_000;
    private const int PrefixLength = 4;

    private byte[] _buffer = new byte[MaxFrameLength + PrefixLength];

    /// <summary>Nothing is written when the message is too long.</summary>
    public void Serialize(Stream stream, pMessage message)
    {
        var length = message.CalculateSize();
        if (length > MaxFrameLength)
            throw new ArgumentOutOfRangeException(nameof(message), length, $"{message.Type} is too long");
        BinaryPrimitives.WriteInt32BigEndian(_buffer, length);
        message.WriteTo(_buffer.AsSpan(PrefixLength, length));
        stream.Write(_buffer, 0, PrefixLength + length);
    }

    /// <summary>Waits for a whole frame. After a failure the stream can't be read any further.</summary>
    public pMessage Deserialize(Stream stream)
    {
        stream.ReadFully(_buffer.AsSpan(0, PrefixLength));
        var length = BinaryPrimitives.ReadInt32BigEndian(_buffer);
        ArgumentOutOfRangeException.ThrowIfNegative(length);
        var hasGrown = length > _buffer.Length - PrefixLength && Grow(length);
        stream.ReadFully(_buffer.AsSpan(0, length));
        var message = pMessage.Parser.ParseFrom(_buffer.AsSpan(0, length));
        if (hasGrown)
        {
            Log.Error($"Too long {message.Type} received(size={length}). Resizing _readBuffer to " +
                      $"{_buffer.Length - PrefixLength}. Potential server bug");
        }

        return message;
    }

    private bool Grow(int length)
    {
        var newLength = 1L << (BitOperations.Log2((uint)length) + 1);
        if (newLength > MaxBufferLength)
        {
            throw new InvalidDataException(
                $"Failed to Deserialize pMessage from stream. Too long frame {length}.Buffer resize is not possible");
        }

        _buffer = new byte[newLength + PrefixLength];
        return true;
    }
}
