/*
 * Wraps the caller's clan record without a copy, so changing that record later also changes this
 * message.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Changes the clan's data.</summary>
public sealed class UpdateClanAction : ProtoAction
{
    public UpdateClanAction(pClan clan)
        : base(MessageType.UpdateClanAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.UpdateClanAction = new pUpdateClanAction { Clan = clan };
}
