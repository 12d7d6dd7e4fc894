using System.Buffers.Binary;
using Google.Protobuf;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Net;

/// <summary>Puts a payload into its envelope and frame. One frame can go to many connections.</summary>
internal static class Envelope
{
    private static readonly Dictionary<Type, int> Numbers = pMessage.Descriptor.Fields.InFieldNumberOrder()
        .Where(field => field.FieldNumber > 1)
        .ToDictionary(field => field.MessageType.ClrType, field => field.FieldNumber);

    /// <summary>Length, type and payload, ready for the wire.</summary>
    public static byte[] Frame(IMessage payload)
    {
        var number = Numbers[payload.GetType()];
        var size = payload.CalculateSize();
        var tag = WireFormat.MakeTag(number, WireFormat.WireType.LengthDelimited);
        var length = 1 + CodedOutputStream.ComputeEnumSize(number) + CodedOutputStream.ComputeUInt32Size(tag)
            + CodedOutputStream.ComputeLengthSize(size) + size;
        var frame = new byte[4 + length];
        BinaryPrimitives.WriteInt32BigEndian(frame, length);
        var position = 4;
        frame[position++] = 8; // field 1, the type
        position = WriteVarint(frame, position, (uint)number);
        position = WriteVarint(frame, position, tag);
        position = WriteVarint(frame, position, (uint)size);
        payload.WriteTo(frame.AsSpan(position, size));
        return frame;
    }

    /// <summary>The payload in its envelope, to be kept.</summary>
    public static byte[] Pack(IMessage payload) => Frame(payload)[4..];

    /// <summary>The one payload that the message's type names, if it is there.</summary>
    public static IMessage? PayloadOf(pMessage message) =>
        pMessage.Descriptor.FindFieldByNumber((int)message.Type) is { FieldNumber: > 1 } field ? field.Accessor.GetValue(message) as IMessage : null;

    private static int WriteVarint(byte[] frame, int position, uint value)
    {
        while (value >= 0x80)
        {
            frame[position++] = (byte)(value | 0x80);
            value >>= 7;
        }
        frame[position++] = (byte)value;
        return position;
    }

    /// <summary>Whether the message carries the one payload that its type names.</summary>
    public static bool IsComplete(pMessage message) => PayloadOf(message) != null;
}
