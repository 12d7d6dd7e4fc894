/*
 * Wraps the latest account message of another player. Most properties read straight from that
 * message, so one Update changes them together; only the clan info is built anew each time and can
 * also be set from outside. The message is kept, not copied, and Update may write a status into
 * it.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

/// <summary>Another player's account.</summary>
public class User
{
    private const long MillisecondsPerDay = 86_400_000;

    private pUser _info = new();

    public User(pUser user) => Update(user);

    public long Id => _info.Id;
    public string Nickname => _info.Nickname;
    public long Skin => _info.Skin;
    public long SkinId => _info.Skin;
    public bool HasSkin => _info.HasSkin;
    public bool IsOnline => _info.Status == pUserStatus.Online;
    public bool IsAway => _info.Status == pUserStatus.Away;
    /// <summary>
    /// Without any known status a player counts as offline.
    /// </summary>
    public bool IsOffline => _info.Status is pUserStatus.Offline or pUserStatus.StatusUnknown;
    public bool HasOnlineStatus => _info.HasStatus;
    public bool IsOnMap => _info.Room != null;
    public pRoom? Room => _info.Room;
    public long LastLoginInMilliseconds => _info.LastLoginAt;

    /// <summary>How many midnights (UTC) ago the player was there last.</summary>
    public int OfflineDays => (int)Math.Max(
        0, DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() / MillisecondsPerDay - LastLoginInMilliseconds / MillisecondsPerDay);

    public int ServerId => _info.ServerId;
    public pUserStats? Stats => _info.Stats;
    public ClanInfo ClanInfo { get; set; }
    public bool HasClan => !ClanInfo.IsEmpty;
    /// <summary>
    /// The presence of the field decides, so a message without a role gives None and its default
    /// value is never converted.
    /// </summary>
    public ClanRole ClanRole => _info.HasClanRole ? _info.ClanRole.ToClanRole() : ClanRole.None;

    /// <summary>Takes over newer news of the same player. News without a status keep the one before.</summary>
    public void Update(pUser user)
    {
        // Has to be read before the message is replaced, as the old status goes with it. Online
        // followed by news with StatusUnknown stays Online.
        var lastStatus = _info.Status;
        _info = user;
        if (user.Status == pUserStatus.StatusUnknown)
            user.Status = lastStatus;
        ClanInfo = new ClanInfo(user.Clan);
        Loggers.Friendship.Info(() => $"UserInfo.Update: [{Nickname} isOnline: {IsOnline}]");
    }

    public override string ToString() => $"User[id: {Id}; nickname: {Nickname}; skin: {Skin}; isOnline: {IsOnline}]";
}
