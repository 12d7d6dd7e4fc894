using GameEngine.Graphics;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Clans;

/// <summary>The player's clan. The server decides everything: requests change nothing until it answers.</summary>
public interface IClansService
{
    /// <summary>The clan's chat of this run.</summary>
    List<ChatMessage> ChatMessages { get; }

    bool UpgradeClanAllowed { get; }
    IReadOnlyList<pClanApplicant> ClanApplicants { get; }

    /// <summary>Clans that would like to have the player, by id.</summary>
    IDictionary<long, pClan> ClanInvitations { get; }

    bool IsOnMap { get; }
    int MaxChatMessageLength { get; }

    /// <summary>Empty without a clan.</summary>
    ClanInfo MyClanInfo { get; }

    IDictionary<long, User> MyClanMembers { get; }
    bool IsEnoughMoneyToUpgradeClan { get; }
    bool ChatNotificationsEnabled { get; set; }

    /// <summary>Also invites a player who never applied.</summary>
    /// <returns>False when there is no connection.</returns>
    bool AcceptClanApplicant(long applicantId);

    bool AllowToSendInviteToClan();

    bool CanManageTargetUser(long userId);

    void ChangeClanRole(long userId, ClanRole newClanRole);

    void CreateClan(pClan clan);

    long GetCreateClanPrice();

    Money? GetUpgradeClanPrice();

    void LeaveClan();

    /// <returns>None when it doesn't come in time.</returns>
    Task<Texture2D?> LoadClanLogo(long logoId);

    void RejectClanApplicant(long applicantId);

    void RejectInviteToClan(long clanId);

    void RemoveMemberFromClan(long memberId);

    /// <summary>The list arrives as a signal.</summary>
    void RequestAllClansList();

    /// <returns>False when there is no connection.</returns>
    bool RequestJoinToClan(long clanId, string? text);

    void RequestMyClanInfo();

    void SearchClans(string clanName, bool getAllAvailable, string? clanLanguage);

    /// <returns>False when there is no connection.</returns>
    bool SendChatMessage(string? message);

    void UpdateClanSettings(pClan clan);

    void UpdateNotificationSettings(long notificationBits);

    void UpgradeClan();

    bool HasUnreadChatMessages();

    bool DontShowClanChatPopup();

    bool IsReachedMaxLevel();

    int GetMaxClanLevel();
}
