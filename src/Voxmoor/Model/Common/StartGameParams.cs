/*
 * Carries the choice of game, room and friend to whatever starts the game. The room is a new one,
 * a given one, one built from a configuration mode, or the one a finished game points to. All
 * constructors end in the one that takes type, room and friend, and those without a friend pass
 * NoFriend.
 */
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Common;

/// <summary>What game to start, and where.</summary>
public class StartGameParams
{
    private const long NoFriend = long.MinValue;

    /// <summary>
    /// The room is made in the chained call, so it can't be null here; its id is set to
    /// long.MinValue instead of a real one.
    /// </summary>
    public StartGameParams(GameType gameType, long friendId) : this(gameType, ProtoFactory.NewPRoom(), friendId) =>
        Room!.Id = long.MinValue;

    public StartGameParams(GameType gameType, pRoom? room, long friendId) =>
        (GameType, Room, FriendId) = (gameType, room, friendId);

    public StartGameParams(GameConfigurationMode mode) : this(mode.GameType, null, NoFriend) => Update(mode);

    /// <summary>Continues where a game was left.</summary>
    public StartGameParams(GameType gameType, QuitGameParams quit)
        : this(gameType, quit.NextRoom ?? quit.User?.Room, quit.User?.Id ?? NoFriend)
    {
        AchievementCategory = quit.AchievementCategory;
        IsStartGameAfterAdParams = quit.IsStartGameAfterAdParams;
    }

    public StartGameParams(pRoom room) : this(room.GameMode.ToGameType(), room, NoFriend)
    {
    }

    public string? AchievementCategory { get; set; }

    /// <summary>Whom to join.</summary>
    public long FriendId { get; set; }

    public pRoom? Room { get; set; }
    public GameType GameType { get; set; }
    public bool IsStartGameAfterAdParams { get; set; }

    /// <summary>
    /// Puts a new room in place of the old, so whatever else the old one held is gone. GameType
    /// stays as it was, even if the mode has another.
    /// </summary>
    public void Update(GameConfigurationMode mode)
    {
        var room = ProtoFactory.NewPRoom();
        room.Id = mode.RoomId;
        room.ServerId = mode.ServerId;
        Room = room;
    }

    public void ResetFriendId() => FriendId = NoFriend;

    public override string ToString() =>
        (Room == null ? "" : $"Room: {Room.Id} ServerId: {Room.ServerId} ") + $"GameType: {GameType}";
}
