using Voxmoor.Controller.Clans;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Protocol;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Popup.Navigation;

namespace Voxmoor.Service.Clans;

public partial class ClansService
{
    private readonly HashSet<long> _askedClans = [];
    private long _lastAskedClan;
    private long _ownerId;

    /// <summary>What one player knows of a clan isn't the next one's business.</summary>
    private void OnLogin(long userId)
    {
        if (_ownerId != userId)
        {
            ForgetClan();
            ClanInvitations = new Dictionary<long, pClan>();
        }

        _ownerId = userId;
    }

    private void OnClansListReceived(IReadOnlyList<pClan> clans, bool isFiltered)
    {
        Log.Info(() => $"ProcessEventServiceOnClansListReceived clans.Count {clans.Count} filtered {isFiltered}");
        var byId = ById(clans);
        // A server that keeps the player's requests names him in those clans; his own memory ends with the program.
        _askedClans.UnionWith(clans.Where(clan => clan.Applicants.Any(applicant => applicant.User?.Id == _account.Id)).Select(clan => clan.Id));
        if (!isFiltered)
            _cachedAllClansData = new CachedClanRatingData(DateTime.Now, byId);
        Publish(new ClanListUpdatedSignal(byId, false));
    }

    private void OnClansInvitationsReceived(IReadOnlyList<pClan> clans)
    {
        Log.Info(() => $"ProcessEventServiceOnClansInvitationsReceived clans.Count {clans.Count}");
        ClanInvitations = ById(clans);
        Publish(new ClanListUpdatedSignal(ClanInvitations, true));
    }

    /// <summary>News without members or applicants leave those that are known.</summary>
    private void OnMyClanUpdated(pClan clan)
    {
        Log.Info(() => $"MyClanInfo was updated clan.Members.Count {clan?.Members.Count}");
        MyClanInfo = new ClanInfo(clan);
        // A clan that lets the player in or declines him answers with this.
        _askedClans.Clear();
        if (!MyClanInfo.IsEmpty && clan!.Members.Count > 0)
        {
            MyClanMembers.Clear();
            foreach (var member in clan.Members)
                MyClanMembers[member.Id] = new User(member);
        }

        // An applicant without a user stands for "there are none".
        if (clan?.Applicants is { Count: > 0 } applicants)
            ClanApplicants = applicants[0].User == null ? [] : applicants;
        Publish(new MyClanUpdatedSignal(clan!));
    }

    private void OnClanMateUpdated(pUser mate)
    {
        MyClanMembers[mate.Id] = new User(mate);
        Publish<ClanMateUpdatedSignal>();
    }

    private void OnClanChatReceived(pUser source, string message)
    {
        Log.Info(() => $"ProcessEventServiceOnClanChat nickname {source.Nickname} message {message}");
        if (!Prefs.EnableChat.Value || Prefs.MutedEnemyIdsList.Contains(source.Id))
            return;
        var isMine = source.Id == _account.Id;
        var text = isMine ? message : $"{source.Nickname}> {message}";
        ChatMessages.Add(new ChatMessage(text, isMine, isMine));
        Publish(new ClanChatMessageAddedSignal(text, isMine));
    }

    private void OnActionSucceeded(MessageType actionType)
    {
        if (actionType != MessageType.JoinClanAction)
            return;
        _askedClans.Add(_lastAskedClan);
        Publish<ClanJoinedSignal>();
    }

    /// <summary>Leaving forgets the clan before the answer; after a refusal the player is still a member.</summary>
    private void OnActionFailed(ActionError error, MessageType actionType)
    {
        if (actionType != MessageType.SetClanRoleAction)
            return;
        if (MyClanInfo != ClanInfo.Empty)
        {
            // In place of the word that he was invited.
            if (error == ActionError.PermissionDenied && AllowToSendInviteToClan())
                Publish(new ShowPopupSignal(LangResources.Clans.TakesNoInvitations, priority: true));
            return;
        }

        RequestMyClanInfo();
        if (error == ActionError.PermissionDenied)
            Publish(new ShowPopupSignal(LangResources.Clans.LeaderCantLeave, priority: true));
    }

    private static OrderedDictionary<long, pClan> ById(IReadOnlyList<pClan> clans)
    {
        var byId = new OrderedDictionary<long, pClan>(clans.Count);
        foreach (var clan in clans)
            byId[clan.Id] = clan;
        return byId;
    }
}
