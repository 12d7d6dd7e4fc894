/*
 * Sends an empty record without parameters, so the request can't be narrowed to an area; map only.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks for the map's regions.</summary>
public sealed class GetMapRegionsAction : ProtoAction
{
    public GetMapRegionsAction()
        : base(MessageType.GetMapRegionsAction, ApplicationState.OnMap) =>
        Msg.GetMapRegionsAction = new pGetMapRegionsAction();
}
