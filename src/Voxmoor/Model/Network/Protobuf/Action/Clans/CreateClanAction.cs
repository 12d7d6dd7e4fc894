/*
 * Wraps the caller's clan record as it stands, without a copy, for use in the menu or on the map.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Founds a clan.</summary>
public sealed class CreateClanAction : ProtoAction
{
    public CreateClanAction(pClan clan)
        : base(MessageType.CreateClanAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.CreateClanAction = new pCreateClanAction { Clan = clan };
}
