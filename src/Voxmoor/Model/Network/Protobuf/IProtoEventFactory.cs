using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

public interface IProtoEventFactory
{
    /// <returns>Null for a type that the client doesn't know or doesn't act on.</returns>
    ProtoEvent? Create(pMessage message);
}
