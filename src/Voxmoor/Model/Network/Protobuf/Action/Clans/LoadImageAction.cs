using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Asks for a picture, for instance a clan's logo.</summary>
public sealed class LoadImageAction : ProtoAction
{
    public LoadImageAction(ulong imageId)
        : base(MessageType.LoadImageAction, ApplicationState.LoggedIn | ApplicationState.OnMap, isSpam: true) =>
        Msg.LoadImageAction = new pLoadImageAction { ImageId = imageId };
}
