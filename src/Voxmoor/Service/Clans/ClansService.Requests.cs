/*
 * Sends the player's clan requests to the server through the process action service. Answers come
 * back as events, which the handlers of this class turn into state and signals, so a caller sees a
 * result there and not in the return value. Two methods do more than send: RequestAllClansList may
 * answer from the cache, and LoadClanLogo waits for its own answer. LeaveClan clears the local
 * state ahead of the answer, and OnActionFailed repairs that if the server refuses.
 */
using GameEngine.Graphics;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Clan.Model;

namespace Voxmoor.Service.Clans;

public partial class ClansService
{
    private const int WaitForOnlineStatusInMilliseconds = 2000;

    /// <summary>
    /// Within this time after an unfiltered list, RequestAllClansList repeats that list without
    /// asking the server.
    /// </summary>
    private static readonly TimeSpan ResponseCachingTime = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan LogoTimeout = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Lets one logo request run at a time, because a refusal doesn't say which image it is about.
    /// </summary>
    private readonly SemaphoreSlim _loadLogoSemaphore = new(1, 1);

    public void CreateClan(pClan clan) => _processActionService.CreateClanAction(clan);

    public void UpdateClanSettings(pClan clan) => _processActionService.UpdateClanAction(clan);

    /// <summary>
    /// Fills in just the id and the wanted level. NextLevel is capped, so at the top level the
    /// request repeats the current one.
    /// </summary>
    public void UpgradeClan() =>
        _processActionService.UpdateClanAction(new pClan { Id = MyClanInfo.Id, Level = NextLevel });

    /// <summary>
    /// Without a clan id on the account there is nothing to ask for, and the call does nothing.
    /// </summary>
    public void RequestMyClanInfo()
    {
        if (_account.ClanId != null)
            _processActionService.GetMyClanAction();
    }

    public bool RequestJoinToClan(long clanId, string? text) => _processActionService.JoinClanAction(clanId, text);

    public void SearchClans(string clanName, bool getAllAvailable, string? clanLanguage) =>
        _processActionService.ListClansAction(clanName, getAllAvailable, clanLanguage);

    // One request serves all of these: a role makes a member, and none makes a stranger.

    public bool AcceptClanApplicant(long applicantId) => SetRole(MyClanInfo.Id, applicantId, pClanRole.Soldier);

    public void RejectClanApplicant(long applicantId) => SetRole(MyClanInfo.Id, applicantId, null);

    public void RejectInviteToClan(long clanId) => SetRole(clanId, _account.Id, null);

    public void ChangeClanRole(long userId, ClanRole newClanRole)
    {
        Log.Info(() => $"ChangeClanRole userId: {userId} newClanRole: {newClanRole}");
        SetRole(MyClanInfo.Id, userId, newClanRole.ToProtoClanRole());
    }

    /// <summary>
    /// Shares its request with RejectClanApplicant: a null role takes a member out just as it turns
    /// an applicant down.
    /// </summary>
    public void RemoveMemberFromClan(long memberId)
    {
        Log.Info(() => $"RemoveMemberFromClan userId: {memberId}");
        SetRole(MyClanInfo.Id, memberId, null);
    }

    public void LeaveClan()
    {
        Log.Info(() => $"LeaveClan clan id: {MyClanInfo.Id}");
        // Forgets the clan just when the request went out; offline, everything stays as it was.
        // The id has to be read before ForgetClan empties MyClanInfo.
        if (SetRole(MyClanInfo.Id, _account.Id, null))
            ForgetClan();
    }

    /// <summary>
    /// Serves both leaving and a change of user. It publishes nothing, and it leaves the
    /// invitations alone because they don't belong to the clan; OnLogin replaces those itself.
    /// </summary>
    private void ForgetClan()
    {
        MyClanInfo = ClanInfo.Empty;
        ChatMessages.Clear();
        MyClanMembers.Clear();
        ClanApplicants = [];
    }

    /// <summary>
    /// False also stands for a player without a clan and for chat that is switched off in the
    /// preferences, not just for a missing connection.
    /// </summary>
    public bool SendChatMessage(string? message)
    {
        if (_account.ClanId is not { } clanId)
            return false;
        if (Prefs.EnableChat.Value)
            return _processActionService.ChatAction(message, clanId);
        Log.Error("Can't send clan chat message if Parental Control is enabled");
        return false;
    }

    public void UpdateNotificationSettings(long notificationBits) =>
        _processActionService.UpdateUserAccountAction(new UpdateUserModel { NotificationSettingsBits = notificationBits });

    /// <summary>
    /// Nobody can await an async void method, so an exception has to be caught and logged in here.
    /// </summary>
    public async void RequestAllClansList()
    {
        try
        {
            // With a list cached at 10.0 s, a call at 11.5 s is answered from the cache and one at
            // 12.0 s asks the server. Before the first list the cached time is DateTime.MinValue,
            // so the server is asked.
            if (_cachedAllClansData.CachedTime + ResponseCachingTime <= DateTime.UtcNow)
            {
                _processActionService.ListClansAction();
                // Online, OnClansListReceived publishes the list when it comes, so publishing the
                // cache here as well would show the old one first.
                if (_processActionService.IsOnline)
                    return;
                await Task.Delay(WaitForOnlineStatusInMilliseconds);
                if (_processActionService.IsOnline)
                    return;
            }

            // Reached with a fresh cache, or when still offline after the wait. The list may then
            // be old, or empty if none has come yet.
            Publish(new ClanListUpdatedSignal(_cachedAllClansData.ClanData, false));
        }
        catch (Exception e)
        {
            Log.Error("RequestAllClansList", e);
        }
    }

    /// <summary>Pictures come one at a time.</summary>
    public async Task<Texture2D?> LoadClanLogo(long logoId)
    {
        if (!_processActionService.IsOnline)
            return null;
        await _loadLogoSemaphore.WaitAsync();
        var picture = new TaskCompletionSource<byte[]?>();
        try
        {
            // The wait for the semaphore can be long, so the connection is checked again, now
            // together with the login.
            if (!_processActionService.IsOnline || !_account.IsLoggedIn)
                return null;
            // Both handlers must be in place before the request goes out, or a quick answer would
            // be missed.
            _processEventService.ImageLoaded += OnImageLoaded;
            _processEventService.ActionFailed += OnRefused;
            _processActionService.LoadImageAction((ulong)logoId);
            var answer = await Task.WhenAny(picture.Task, Task.Delay(LogoTimeout));
            // A refusal gives null data and a timeout leaves picture.Task unfinished; both end as
            // null.
            return answer == picture.Task && await picture.Task is { } data ? Texture2D.FromPng(data, longestSide: Limits.MaxClanLogoSide) : null;
        }
        finally
        {
            // Runs on each way out, including the early return above, where removing handlers that
            // were not added does nothing. Without the release, later logo requests would wait
            // forever.
            _processEventService.ImageLoaded -= OnImageLoaded;
            _processEventService.ActionFailed -= OnRefused;
            _loadLogoSemaphore.Release();
        }

        // Ignores late answers to earlier requests.
        void OnImageLoaded(ulong imageId, byte[] data)
        {
            if (imageId == (ulong)logoId)
                picture.TrySetResult(data);
        }

        // Matches by message type alone and ends the wait at once instead of letting it run into
        // LogoTimeout.
        void OnRefused(ActionError error, MessageType type)
        {
            if (type == MessageType.LoadImageAction)
                picture.TrySetResult(null);
        }
    }

    private bool SetRole(long clanId, long userId, pClanRole? role) =>
        _processActionService.SetClanRoleAction(clanId, userId, role);
}
