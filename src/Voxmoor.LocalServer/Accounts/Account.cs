using Google.Protobuf;
using Voxmoor.LocalServer.Common;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>What the server remembers about one player. Secrets are kept as hashes only.</summary>
internal sealed class Account
{
    public long Id { get; init; }
    public pCredentialsType Kind { get; set; }
    public string? DeviceHash { get; set; }
    public string? Email { get; set; }
    public string? PasswordHash { get; set; }

    /// <summary>Registered without a password: the first one counts when it comes from this device.</summary>
    public string? FirstPasswordFrom { get; set; }

    /// <summary>One for each device that is signed in, the latest last.</summary>
    public List<string> KeyHashes { get; init; } = [];

    public string Nickname { get; set; } = "";

    /// <summary>The name that was taken already when the player registered; told at the first login.</summary>
    public string? WantedNickname { get; set; }
    public long Skin { get; set; }
    public string Language { get; set; } = "en";
    public long RegisteredAt { get; init; }
    public long LastLoginAt { get; set; }
    public bool IsBanned { get; set; }

    public long Coins { get; set; }
    public long Gems { get; set; } = 2;
    public long Coupons { get; set; }
    public Dictionary<long, int> Purchases { get; init; } = [];

    /// <summary>Slots of the private chest beyond those that everybody has.</summary>
    public int ChestSlots { get; set; }

    public List<long> Favorites { get; init; } = [];
    public List<long> Recents { get; init; } = [];
    public HashSet<long> LikedRooms { get; init; } = [];

    public long BonusTakenAt { get; set; }

    /// <summary>How many days of the series have been taken.</summary>
    public int BonusProgress { get; set; }

    public long PageVisitedAt { get; set; }

    /// <summary>The links that pay only once, and have.</summary>
    public HashSet<pPayableTaskType> PaidLinks { get; init; } = [];

    /// <summary>The end of the festival that the player heard of last.</summary>
    public DateTime? KnownFestival { get; set; }

    /// <summary>How many videos were paid on the day of <see cref="VideoPaidAt"/>.</summary>
    public int VideosPaid { get; set; }

    public long VideoPaidAt { get; set; }
    public long NicknameChangedAt { get; set; }
    public long NotificationBits { get; set; }
    public bool RejectsFriends { get; set; }
    public bool RejectsClans { get; set; }
    public bool RejectsTrading { get; set; }

    public Dictionary<long, Friendship> Friends { get; init; } = [];

    /// <summary>What has come while the player was away, the oldest first.</summary>
    public List<Letter> Letters { get; init; } = [];

    public long ClanId { get; set; }
    public pClanRole ClanRole { get; set; }

    /// <summary>State on the maps, by room: a serialized player record.</summary>
    public Dictionary<long, byte[]> Players { get; init; } = [];

    /// <summary>Which home point is the player's bed, by room: a serialized block position.</summary>
    public Dictionary<long, byte[]> Beds { get; init; } = [];

    public HashSet<Discovery> Discoveries { get; init; } = [];
    public Dictionary<string, TaskProgress> Tasks { get; init; } = [];
    public byte[] Stats { get; set; } = [];

    /// <summary>By room.</summary>
    public Dictionary<long, Score> Scores { get; init; } = [];

    /// <summary>Paid already, and told when the player comes.</summary>
    public List<Prize> UntoldPrizes { get; init; } = [];

    /// <summary>The day of the series that was taken last, from 0; −1 when it begins anew, as after a day without a visit.</summary>
    public int LastBonusDay(long now) => now - BonusTakenAt > 2 * Clock.Day ? -1 : BonusProgress - 1;

    public bool IsFriendOf(long id) => Friends.TryGetValue(id, out var friend) && friend.Status == pFriendStatus.Approved;

    /// <summary>The score of this season, if the player has one.</summary>
    public Score? FindScore(long room) => Scores.TryGetValue(room, out var score) && score.Since == Score.Season ? score : null;

    public Score ScoreIn(long room) => FindScore(room) ?? (Scores[room] = new Score { Since = Score.Season });

    public pUserStats ReadStats() => pUserStats.Parser.ParseFrom(Stats);

    public void CountStats(Action<pUserStats> change)
    {
        var stats = ReadStats();
        change(stats);
        Stats = stats.ToByteArray();
    }
}
