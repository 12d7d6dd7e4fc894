using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Model.Network.Protobuf;

public interface IProtoEventParser
{
    /// <summary>Waits for the next message.</summary>
    /// <returns>Null when the client doesn't act on its type.</returns>
    ProtoEvent? Parse(Stream stream);
}
