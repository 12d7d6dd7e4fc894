/*
 * Exercises the friend list together with its chat history, which is written to real files in a
 * temporary folder. The constructor points the static data path at that folder and loads three
 * friends: 2 is approved, 3 has sent a request and 4 has been sent one. Tests feed server updates
 * and messages into Friends and read back status, unread marks and permissions. To see what was
 * stored, they open a second history for the same account. Dispose removes the folder and puts the
 * path back.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Models;

public sealed class FriendsTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so this still holds the path from before
    /// the redirection.
    /// </summary>
    private readonly string _dataFolder = DeviceInfo.PersistentDataPath;
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly IAccount _account = Substitute.For<IAccount>();
    private readonly FriendsChatHistory _history;
    private readonly Friends _friends;

    public FriendsTests()
    {
        // The redirection comes before the history is created, so that its file belongs to the
        // temporary folder.
        DeviceInfo.PersistentDataPath = Directory.CreateTempSubdirectory("friends").FullName;
        _account.Id.Returns(1);
        _history = new FriendsChatHistory(_account);
        var settings = Substitute.For<ISetupProtocolSettings>();
        settings.MaxChatMessageLength.Returns(20);
        _friends = new Friends(_account, _actions, settings, _history);
        _friends.Update([Friend(2), Friend(3, pFriendStatus.Received), Friend(4, pFriendStatus.Sent)]);
    }

    public void Dispose()
    {
        // The order matters: the folder to delete is found through the static path, and restoring
        // the path first would delete the regular data folder.
        Directory.Delete(DeviceInfo.PersistentDataPath, true);
        DeviceInfo.PersistentDataPath = _dataFolder;
    }

    [Fact]
    public void OnlyApprovedFriendsCount()
    {
        // A received request counts as Pending, while one that was only sent gives None. ById
        // finds neither of them as a friend.
        Assert.Equal((FriendshipStatus.Approved, FriendshipStatus.Pending, FriendshipStatus.None),
            (_friends.GetStatus(2), _friends.GetStatus(3), _friends.GetStatus(4)));
        Assert.NotNull(_friends.ById(2));
        Assert.Null(_friends.ById(3));
        // Nobody has written yet, so the unread mark does not depend on a chat message.
        Assert.True(_friends.HasUnread());
        Assert.Throws<InvalidOperationException>(() => _friends.SendChat(3, "hi", false));
    }

    [Fact]
    public void MessagesOutliveTheLoginButNotTheFriendship()
    {
        _friends.OnChatMessage("hello", 2, invitesToPlay: false, fromMe: false);
        // A message flagged for bad words is kept in the player's own history but never reaches
        // the server. Having written last, the player has no unread chat, even though "hello" is
        // still stored as unread.
        _friends.SendChat(2, "rude", hasBadWords: true);
        Assert.Empty(_actions.ReceivedCalls());
        Assert.False(_friends.ById(2)!.HasUnreadChat);

        // The first history is still open here, so messages must be in the file without waiting
        // for its Dispose.
        using (var later = new FriendsChatHistory(_account))
            Assert.Equal([("hello", false, false), ("rude", true, true)], later.Get(2).Select(m => (m.Message, m.IsMine, m.IsRead)));
        // A list update replaces the whole list. Friend 2 is missing from it, and the stored
        // messages go too.
        _friends.Update([Friend(3)]);
        using (var later = new FriendsChatHistory(_account))
            Assert.Empty(later.Get(2));
    }

    /// <summary>
    /// The cases are all valid JSON and put the gap one level deeper each time: no dictionary, no
    /// list, no message, and a message without content.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("""{"2":null}""")]
    [InlineData("""{"2":[null]}""")]
    [InlineData("""{"2":[{}]}""")]
    public void AFileThatHoldsNoHistoryIsSetAside(string content)
    {
        using var log = new LogCapture();
        var file = Path.Combine(DeviceInfo.PersistentDataPath, $"chatHistory-{_account.Id}.dat");
        File.WriteAllText(file, content);
        // The file must be in place before this history is created, since this instance is the one
        // expected to read it.
        using var history = new FriendsChatHistory(_account);
        Assert.Empty(history.Get(2));
        // The content survives unchanged under a new name instead of being overwritten or lost.
        Assert.Equal(content, File.ReadAllText(file + ".unreadable"));
    }

    [Fact]
    public void LongHistoriesLoseTheirOldestMessages()
    {
        // The loop includes both 0 and 100, which makes 101 messages. With 90 kept, 11 are gone,
        // and the newest stands at the end.
        for (var i = 0; i <= 100; i++)
            _history.Record(2, $"{i}", fromMe: true);
        Assert.Equal(90, _history.Get(2).Count);
        Assert.Equal("100", _history.Get(2)[^1].Message);
    }

    [Fact]
    public void ADeletedAccountLeavesNoMessages()
    {
        _history.Record(2, "secret", fromMe: true);
        _history.Remove();
        // Dispose must not write the file again after Remove. The check covers the whole folder,
        // so leftover side files would fail it as well.
        _history.Dispose();
        Assert.Empty(Directory.GetFiles(DeviceInfo.PersistentDataPath));
    }

    [Fact]
    public void InvitationsEndWithThePermissionToFollowThem()
    {
        _friends.OnChatMessage("come", 2, invitesToPlay: true, fromMe: false);
        Assert.True(_friends.ById(2)!.InvitesToPlay);
        // A refresh that leaves the permissions as they were keeps the invitation. The next update
        // drops all permissions but AllowChunkEdit, and the invitation disappears with them.
        _friends.Update([Friend(2)]);
        Assert.True(_friends.ById(2)!.InvitesToPlay);
        _friends.Update(Friend(2, permissions: FriendPermissions.AllowChunkEdit));
        Assert.Null(_friends.ById(2)!.InviteToPlayMessage);
    }

    [Fact]
    public void PlayersGoToFriendsWhoLetThemAndWhoseRoomDoes()
    {
        Assert.True(_friends.IsTeleportAllowed(2, friendshipRequired: true));
        // Player 99 is not in the list, so he can be visited only where friendship is not
        // required.
        Assert.True(_friends.IsTeleportAllowed(99, friendshipRequired: false));
        Assert.False(_friends.IsTeleportAllowed(99, friendshipRequired: true));
        // The room still accepts teleports; only the friend's permissions changed, and that alone
        // is enough to refuse.
        _friends.Update([Friend(2, permissions: FriendPermissions.None)]);
        Assert.False(_friends.IsTeleportAllowed(2, friendshipRequired: true));
    }

    [Fact]
    public void FoundPlayersAreStrangers()
    {
        // Player 2 is already a friend and drops out of the results, which leaves 7.
        _friends.UpdateSearchResults([new pUser { Id = 2 }, new pUser { Id = 7 }]);
        Assert.Equal([7L], _friends.SearchResults().Select(user => user.Id));
        // Without a connection he can still be asked.
        _friends.FriendshipRequest(7, FriendPermissions.All, "hi");
        // Until it is set up, the substitute returns false, which counts as a request that was not
        // sent, so the player stays listed. Once it returns true, he disappears.
        Assert.Single(_friends.SearchResults());
        _actions.FriendshipRequest(7, "hi", FriendPermissions.All).Returns(true);
        _friends.FriendshipRequest(7, FriendPermissions.All, "hi");
        Assert.Empty(_friends.SearchResults());
    }

    /// <summary>
    /// By default the friend is approved, has all permissions and sits in his own room, which is
    /// open to friends. Each test therefore changes only the condition it is about.
    /// </summary>
    private static pFriend Friend(
        long id, pFriendStatus status = pFriendStatus.Approved, FriendPermissions permissions = FriendPermissions.All) => new()
        {
            Status = status,
            Permissions = (int)permissions,
            User = new pUser
            {
                Id = id,
                Nickname = $"friend {id}",
                Status = pUserStatus.Online,
                Room = new pRoom { Id = 5, OwnerId = id, AcceptsTeleport = true, JoinPrivilege = pMapPrivilege.Friends },
            },
        };
}
