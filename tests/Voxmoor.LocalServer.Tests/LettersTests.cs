/*
 * Follows messages to players who are logged out: they are kept as letters with the account and
 * delivered at the next login. One test goes through friend requests, replies, chat and a clan
 * invitation, and restarts the server on the same folder to show that letters survive it. The
 * other shows that a friend's chat lines are removed when the friendship or the friend's account
 * ends. Both wait for the server's answer after most steps, so that one action is done before the
 * next depends on it.
 */
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>What players send to who is away.</summary>
public class LettersTests
{
    [Fact]
    public async Task NewsWaitForTheLoginAndComeOnce()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-letters").FullName;
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            var away = await RawClient.LogInAsync(server, "away");
            await LogOut(away);
            await using var friend = await RawClient.LogInAsync(server, "friend");
            await friend.Send(new pFriendshipRequestAction { TargetUserId = away.Id, Message = "It's me" });
            await friend.Expect<pActionSucceededEvent>();
            away = await RawClient.LogInAsync(server, "away");
            Assert.Equal("It's me", (await away.Expect<pFriendshipRequestEvent>()).Message);
            // The friend has to be gone before the reply is sent, or it would reach him directly
            // and not as a letter.
            await LogOut(friend);
            await away.Send(new pFriendshipReplyAction { TargetUserId = friend.Id, IsAccepted = true });
            await away.Expect<pFriendListEvent>(e => e.List.Any(entry => entry.Status == pFriendStatus.Approved));
            await LogOut(away);

            await using var back = await RawClient.LogInAsync(server, "friend");
            Assert.True((await back.Expect<pFriendshipReplyEvent>()).IsAccepted);
            for (var i = 0; i <= Letters.MostFromOne; i++)
                await back.Send(new pFriendChatAction { FriendId = away.Id, Message = $"Line {i}" });
            await back.Send(new pCreateClanAction { Clan = new pClan { Name = "Owls'", Tag = "OWLS" } });
            var clan = (await back.Expect<pMyClanEvent>()).Clan;
            await back.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = away.Id, Role = pClanRole.Soldier });
            // Waits until the server has handled the invitation, since the block's end shuts it
            // down.
            await back.Expect<pMyClanEvent>();
        }

        await using (var server = await ServerFixture.StartAsync(folder))
        {
            await using var away = await RawClient.LogInAsync(server, "away");
            // The oldest gave way.
            for (var i = 1; i <= Letters.MostFromOne; i++)
                Assert.Equal($"Line {i}", (await away.Expect<pFriendChatEvent>()).Message);
            // The invitation follows the chat lines, in the order in which they were sent. It
            // didn't push out a line, though the friend's limit was already reached.
            Assert.Equal(pNotification.InvitedToClan, (await away.Expect<pNotificationEvent>()).Type);
            // Delivery empties the store, so a further login would not bring the same news again.
            Assert.Equal(0, await server.Realm.Loop.Ask(() => server.Realm.Accounts.Find(away.Id)!.Letters.Count));
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Nobody reads the words of a friend who is none any more.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task WordsEndWithTheFriendship(bool isDeleted)
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-letters").FullName;
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            await using var friend = await RawClient.LogInAsync(server, "friend");
            var away = await RawClient.LogInAsync(server, "away");
            await friend.Send(new pFriendshipRequestAction { TargetUserId = away.Id });
            await away.Expect<pFriendshipRequestEvent>();
            await away.Send(new pFriendshipReplyAction { TargetUserId = friend.Id, IsAccepted = true });
            await friend.Expect<pFriendshipReplyEvent>();
            await LogOut(away);
            await friend.Send(new pFriendChatAction { FriendId = away.Id, Message = "Come back!" });
            if (isDeleted)
            {
                await friend.Send(new pDeleteAccountAction());
                await friend.Expect<pRemoteLogoutEvent>();
            }
            else
            {
                // Drops the events received so far, so that an empty friend list from before the
                // friendship can't be taken for the answer.
                friend.Forget();
                await friend.Send(new pCancelFriendshipAction { FriendId = away.Id });
                await friend.Expect<pFriendListEvent>(e => e.List.Count == 0);
            }
            var kept = await server.Realm.Loop.Ask(() =>
                server.Realm.Accounts.Find(away.Id)!.Letters.Select(letter => pMessage.Parser.ParseFrom(letter.Message).Type).ToList());
            // The chat line is gone in both cases. A cancelled friendship leaves a letter with
            // that news, and a deleted account leaves none.
            Assert.Equal(isDeleted ? [] : [pMessage.Types.Type.FriendshipCancelledEvent], kept);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Waits for the confirmation before closing the connection, so that the server already counts
    /// the player as away when the next message to him is sent.
    /// </summary>
    private static async Task LogOut(RawClient client)
    {
        await client.Send(new pLogoutAction());
        await client.Expect<pLogoutSucceededEvent>();
        await client.DisposeAsync();
    }
}
