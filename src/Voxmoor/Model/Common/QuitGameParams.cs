using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Common;

/// <summary>What comes after a game.</summary>
public class QuitGameParams
{
    public QuitGameParams(GameType? startGameType = null, string? achievementCategory = null) =>
        (StartGameType, AchievementCategory) = (startGameType, achievementCategory);

    /// <summary>The given game comes next.</summary>
    public QuitGameParams(StartGameParams start, bool isStartGameAfterAdParams)
        : this(start.GameType, start.AchievementCategory)
    {
        NextRoom = start.Room;
        User = new User(new pUser { Id = start.FriendId, Room = start.Room });
        IsStartGameAfterAdParams = isStartGameAfterAdParams;
    }

    public string? AchievementCategory { get; set; }
    public bool IsRoomAccessible { get; set; } = true;
    public pRoom? NextRoom { get; set; }

    /// <summary>Ask the player how it was there.</summary>
    public pRoom? RoomToRate { get; set; }

    public GameType? StartGameType { get; set; }

    /// <summary>Whom to follow.</summary>
    public User? User { get; set; }

    public bool ForcedSocketClosure { get; set; }

    /// <summary>Why the game ended by itself.</summary>
    public string? ErrorMessage { get; set; }

    public bool IsStartGameAfterAdParams { get; set; }
}
