using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Clans;

/// <summary>Asks for the best clans, or for those that match a filter.</summary>
public sealed class ListClansAction : ProtoAction
{
    public ListClansAction() : base(MessageType.ListClansAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.ListClansAction = new pListClansAction();

    /// <param name="allAvailable">Only clans that take new members.</param>
    public ListClansAction(string clanName, bool allAvailable, string? clanLanguage) : this()
    {
        var filter = new pClan { Name = clanName };
        if (allAvailable)
            filter.IsClosed = false;
        if (!string.IsNullOrEmpty(clanLanguage))
            filter.Language = clanLanguage;
        Msg.ListClansAction.Filter = filter;
    }
}
