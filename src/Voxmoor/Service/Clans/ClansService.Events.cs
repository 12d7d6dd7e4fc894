/*
 * Takes in what the server reports about clans and turns it into the state that the clan windows
 * read. The constructor ties these handlers to the process event service. State is stored before
 * its signal is published, so a listener that reads the service finds the new values. A login by
 * another user wipes what is held, and a refused departure makes the service ask for the clan
 * again.
 */
using Voxmoor.Controller.Clans;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Protocol;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;

namespace Voxmoor.Service.Clans;

public partial class ClansService
{
    private long _ownerId;

    /// <summary>What one player knows of a clan isn't the next one's business.</summary>
    private void OnLogin(long userId)
    {
        // A reconnect of the same user keeps clan, chat and invitations. The field starts at 0, so
        // a first login with another id passes through here too.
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
        // A search result is just a part of the list and must not pass for the whole one when
        // RequestAllClansList answers from the cache.
        if (!isFiltered)
            _cachedAllClansData = new CachedClanRatingData(DateTime.UtcNow, byId);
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
        if (MyClanInfo.IsEmpty)
        {
            // Removed from the clan, the player has no part in its talk.
            ChatMessages.Clear();
        }
        else if (clan!.Members.Count > 0)
        {
            // Clearing first drops those who have left. The dictionary itself stays the same
            // object, since MyClanMembers has no setter.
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
        // Replaces a known member or adds a new one, without touching the others.
        MyClanMembers[mate.Id] = new User(mate);
        Publish<ClanMateUpdatedSignal>();
    }

    private void OnClanChatReceived(pUser source, string message)
    {
        Log.Info(() => $"ProcessEventServiceOnClanChat nickname {source.Nickname} message {message}");
        if (!Prefs.EnableChat.Value)
            return;
        // A message "hi" from Ann becomes "Ann> hi", while the player's own stays "hi".
        var isMine = source.Id == _account.Id;
        var text = isMine ? message : $"{source.Nickname}> {message}";
        ChatMessages.Add(new ChatMessage(text, isMine, false));
        Publish(new ClanChatMessageAddedSignal(text, isMine));
    }

    private void OnActionSucceeded(MessageType actionType)
    {
        if (actionType == MessageType.JoinClanAction)
            Publish<ClanJoinedSignal>();
    }

    /// <summary>Leaving forgets the clan before the answer; after a refusal the player is still a member.</summary>
    private void OnActionFailed(ActionError error, MessageType actionType)
    {
        // A refused promotion or removal leaves MyClanInfo filled and needs no repair. After
        // LeaveClan it is empty, and RequestMyClanInfo fetches it again as long as the account
        // still has a clan id.
        if (actionType == MessageType.SetClanRoleAction && MyClanInfo == ClanInfo.Empty)
            RequestMyClanInfo();
    }

    /// <summary>
    /// Keeps the order of the list. A repeated id keeps its first place but takes the later clan.
    /// </summary>
    private static OrderedDictionary<long, pClan> ById(IReadOnlyList<pClan> clans)
    {
        var byId = new OrderedDictionary<long, pClan>(clans.Count);
        foreach (var clan in clans)
            byId[clan.Id] = clan;
        return byId;
    }
}
