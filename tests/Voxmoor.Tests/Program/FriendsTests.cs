/*
 * Plays out two meetings between the game's user and a second player, who is a bare RawClient at
 * the same server. The user acts through the windows, by the robot's clicks, while the other side
 * only sends messages. Each step waits for its effect to show in the game before the next one
 * builds on it.
 */
using GameEngine.Input;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class FriendsTests
{
    /// <summary>From another player's request to standing beside him in his game.</summary>
    [Fact]
    public void AStrangerBecomesAFriendWhoCanBeVisited()
    {
        using var game = new WholeGame();
        game.ToMenu();
        // The id is zero until the login is done, and the friendship request below has to name the
        // real one.
        game.Until(() => game.Get<IAccount>().Id != 0, "the login");
        var me = game.Get<IAccount>().Id;
        var friend = game.Meanwhile(async () =>
        {
            var client = await RawClient.LogInAsync(game.Server, "neighbour");
            // The neighbour must be in a game himself, or there would be no place to visit later
            // and no Player to measure the distance to.
            await client.JoinAsync(1);
            await client.Send(new pFriendshipRequestAction { TargetUserId = me, Permissions = 3 });
            return client;
        });
        // The notice shows a name made from the id, such as Player7 for id 7, and not the name
        // used at the login.
        game.Until(() => game.Reads($"Player{friend.Id} wants to be your friend"), "the notice");

        game.Robot.Click("FriendshipButton");
        game.Robot.Click("FriendshipReplyButton");
        game.Robot.Click("TwoCheckboxWindow/PositiveButton");
        game.Until(() => game.Robot.Sees($"31-0-Friend-Player{friend.Id}-{friend.Id}"), "the new friend");
        game.Robot.Click($"31-0-Friend-Player{friend.Id}-{friend.Id}");
        game.Robot.Click("SettingsButton");
        // The card covers the window, which is as it was when the player comes back.
        game.Robot.Click("UserInfoButton");
        game.Until(() => game.Robot.Sees("UserInfoView"), "the friend's card");
        game.Robot.Press(Key.Escape);
        game.Robot.Click("ChatButton");
        game.Robot.Click("SettingsButton");
        game.Meanwhile(() => friend.Send(new pFriendChatAction { FriendId = me, Message = "Come!", InvitesToPlay = true }));
        var friends = SharedLoggedInContext.Instance.Friends;
        // The friend was accepted above, so ById finds him. The teleport is clicked only after the
        // client knows of the invitation.
        game.Until(() => friends.ById(friend.Id)!.InvitesToPlay, "the invitation");
        game.Robot.Click("TeleportButton");
        game.Until(() => SharedMapContext.Instance is not null && !game.Robot.Sees("ProgressBarView"), "the friend's map", 60);

        // Near, but not inside of him.
        var realm = game.Server.Realm;
        // Both places are read in one question to the realm's loop, so they belong to the same
        // moment.
        var distance = game.Meanwhile(() => realm.Loop.Ask(() => realm.Online[me].Player!.Place.DistanceTo(realm.Online[friend.Id].Player!.Place)));
        Assert.InRange(distance, 1, 3);
        game.Meanwhile(async () => await friend.DisposeAsync());
    }

    [Fact]
    public void WithChatOffAStrangersWordsAreNotShown()
    {
        using var game = new WholeGame();
        game.ToMenu();
        Prefs.EnableChat.Value = false;
        var me = game.Get<IAccount>().Id;
        var stranger = game.Meanwhile(() => RawClient.LogInAsync(game.Server, "stranger"));
        game.Meanwhile(() => stranger.Send(new pFriendshipRequestAction { TargetUserId = me, Message = "rude words" }));
        game.Until(() => game.Reads("wants to be your friend"), "the notice");
        // Means something only after the notice has arrived: before that, the words would be
        // missing in any case.
        Assert.False(game.Reads("rude words"));
        game.Meanwhile(async () => await stranger.DisposeAsync());
    }
}
