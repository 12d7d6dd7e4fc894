/*
 * Checks how ProtoMessageSerializer frames messages on a stream: a four-byte big-endian length,
 * then the protobuf body. Frames within the sending limit are made by Serialize itself; longer or
 * broken ones are built by hand with Prefix and Read, because Serialize refuses them. MessageOf
 * supplies messages of an exact encoded size, and Pieces hands out bytes in small portions as a
 * socket may. The serializer keeps its read buffer between calls, so the order of reads within a
 * test matters.
 */
using System.Buffers.Binary;
using Google.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.Network;

public sealed class FramingTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly ProtoMessageSerializer _serializer = new();

    public void Dispose() => _log.Dispose();

    [Fact]
    public void FramesMayArriveInAnyPieces()
    {
        var chat = new pMessage { Type = MessageType.MapChatEvent, MapChatEvent = new pMapChatEvent { Message = "hello" } };
        var stream = new MemoryStream();
        _serializer.Serialize(stream, chat);
        // An empty message has no body, so its frame is just four zero bytes. Between two chats it
        // shows that the reader neither stops nor skips there.
        _serializer.Serialize(stream, new pMessage());
        _serializer.Serialize(stream, chat);
        var bytes = stream.ToArray();
        // The prefix counts the body only, not its own four bytes.
        Assert.Equal(chat.CalculateSize(), BinaryPrimitives.ReadInt32BigEndian(bytes));

        for (var piece = 1; piece <= bytes.Length; piece++)
        {
            var pieces = new Pieces(bytes, piece);
            Assert.Equal(chat, _serializer.Deserialize(pieces));
            Assert.Equal(new pMessage(), _serializer.Deserialize(pieces));
            Assert.Equal(chat, _serializer.Deserialize(pieces));
        }
    }

    [Fact]
    public void ATruncatedStreamFailsWhereverItEnds()
    {
        var stream = new MemoryStream();
        _serializer.Serialize(stream, MessageOf(20));
        // The frame has 24 bytes: lengths 0 to 3 cut the prefix, 4 to 23 the body.
        for (var length = 0; length < stream.Length; length++)
        {
            var cut = new MemoryStream(stream.ToArray()[..length]);
            Assert.Throws<EndOfStreamException>(() => _serializer.Deserialize(cut));
        }
    }

    [Fact]
    public void OnlySoundLengthsAreRead()
    {
        Assert.Equal(1_048_576, Read(MessageOf(1_048_576)).CalculateSize());
        Assert.Empty(_log.Errors);
        // The buffer grows to the next power of two and is kept.
        Read(MessageOf(1_048_577));
        // Fits the 2,097,152 bytes the previous read made room for, so the log still holds a
        // single error.
        Read(MessageOf(1_500_000));
        Assert.Equal(
            "Too long ImageLoadedEvent received(size=1048577). Resizing _readBuffer to 2097152. Potential server bug",
            Assert.Single(_log.Errors));
        // The longest length accepted, 2^23 - 1. It outgrows the buffer again, so it comes after
        // the log was checked.
        Read(MessageOf(8_388_607));

        // No body follows these prefixes, so the exception shows that the length is refused before
        // any body is read.
        Assert.Throws<InvalidDataException>(() => new ProtoMessageSerializer().Deserialize(Prefix(8_388_608)));
        Assert.Throws<InvalidDataException>(() => new ProtoMessageSerializer().Deserialize(Prefix(int.MaxValue)));
        Assert.Throws<ArgumentOutOfRangeException>(() => _serializer.Deserialize(Prefix(int.MinValue)));
        // The length is right but the body isn't: 0xFF announces a further byte, so the tag never
        // ends.
        var garbled = new MemoryStream([0, 0, 0, 2, 0xFF, 0xFF]);
        Assert.Throws<InvalidProtocolBufferException>(() => _serializer.Deserialize(garbled));
    }

    [Fact]
    public void NothingOfATooLongMessageIsWritten()
    {
        var stream = new MemoryStream();
        _serializer.Serialize(stream, MessageOf(1_048_576));
        var before = stream.Length;
        // The limit for sending is 2^20, lower than the one for reading. The check must precede
        // the prefix, or the stream would have grown by four bytes.
        Assert.Throws<ArgumentOutOfRangeException>(() => _serializer.Serialize(stream, MessageOf(1_048_577)));
        Assert.Equal(before, stream.Length);
    }

    private pMessage Read(pMessage message)
    {
        var stream = Prefix(message.CalculateSize());
        // Prefix returns the stream rewound; without this step the body would overwrite the
        // length.
        stream.Position = 4;
        message.WriteTo(stream);
        stream.Position = 0;
        return _serializer.Deserialize(stream);
    }

    private static MemoryStream Prefix(int length)
    {
        var prefix = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(prefix, length);
        var stream = new MemoryStream();
        stream.Write(prefix);
        stream.Position = 0;
        return stream;
    }

    /// <summary>
    /// The encoded size is the data plus tags and lengths that themselves vary in size, so the data
    /// grows from 20 bytes below the target until the sum fits. The loop ends only if some data
    /// length gives exactly the wanted size.
    /// </summary>
    private static pMessage MessageOf(int size)
    {
        var message = new pMessage { Type = MessageType.ImageLoadedEvent, ImageLoadedEvent = new pImageLoadedEvent() };
        for (var data = Math.Max(0, size - 20); ; data++)
        {
            message.ImageLoadedEvent.Data = UnsafeByteOperations.UnsafeWrap(new byte[data]);
            if (message.CalculateSize() == size)
                return message;
        }
    }

    /// <summary>Gives at most so many bytes at a time.</summary>
    private sealed class Pieces(byte[] bytes, int size) : MemoryStream(bytes)
    {
        /// <summary>
        /// Span reads on a class derived from MemoryStream fall back to this overload, so they are
        /// cut short as well.
        /// </summary>
        public override int Read(byte[] buffer, int offset, int count) => base.Read(buffer, offset, Math.Min(count, size));
    }
}
