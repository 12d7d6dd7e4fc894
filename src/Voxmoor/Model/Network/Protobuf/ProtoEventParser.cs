/*
 * Joins the two steps of receiving: the serializer reads one envelope from the stream, and the
 * factory makes an event or null of it.
 */
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>Reads one connection.</summary>
public sealed class ProtoEventParser(IProtoEventFactory factory) : IProtoEventParser
{
    private readonly ProtoMessageSerializer _serializer = new();

    public ProtoEvent? Parse(Stream stream) => factory.Create(_serializer.Deserialize(stream));
}
