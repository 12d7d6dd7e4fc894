/*
 * Covers what is paid for watching videos and for finished games, and the video block that is put
 * into a room for a player. The reward tests claim through the client and read the answers in the
 * order they were caused, because an event that is skipped or left over would upset the next step.
 * Account and room are looked at on the realm's loop.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public sealed class VideoTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task VideosAreOfferedOnlyAsLongAsTheyArePaid()
    {
        var (client, player) = await fixture.Enter("keen viewer");
        await using (client)
        {
            // The balance is noted before the first claim, while the account stays the live object
            // that is read again at the end.
            var (account, coins) = (player.Account, player.Account.Coins);
            for (var i = 0; i < Videos.PaidPerDay; i++)
            {
                Assert.True(await IsOffered(account));
                await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.SponsoredVideo });
                Assert.Equal(Videos.Coins, (await client.Expect<pTaskRewardedEvent>()).Amount);
            }

            // Once the day's videos are used up, the offer is gone and a claim sent all the same
            // is refused.
            Assert.False(await IsOffered(account));
            await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.SponsoredVideo });
            Assert.Equal(ActionError.DuplicateTaskRewarding, (await client.Expect<pActionFailedEvent>()).ErrorCode);
            Assert.Equal(coins + (Videos.PaidPerDay * Videos.Coins), account.Coins);
            // The time is handed in, so the next day can be tried without waiting for it.
            Assert.True(Videos.AreLeft(account, Clock.Now + Clock.Day));
        }
    }

    /// <summary>
    /// A reward of 25 is paid as 25 or, doubled, as 50. Either way it is then spent, and a second
    /// claim for doubling gets nothing.
    /// </summary>
    [Theory]
    [InlineData(pPayableTaskType.Minigame, 25)]
    [InlineData(pPayableTaskType.MinigameDoubled, 50)]
    public async Task TheRewardOfAGameIsPaidOnceWhetherDoubledOrNot(pPayableTaskType claim, int paid)
    {
        var (client, player) = await fixture.Enter($"player of {claim}");
        await using (client)
        {
            // Stands in for a game that has just ended. The value of the assignment is what Ask
            // returns.
            await fixture.Server.Realm.Loop.Ask(() => player.Session.GameReward = 25);
            await client.Send(new pRewardTaskAction { TaskType = claim });
            Assert.Equal(paid, (await client.Expect<pTaskRewardedEvent>()).Amount);
            await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.MinigameDoubled });
            Assert.Equal(ActionError.DuplicateTaskRewarding, (await client.Expect<pActionFailedEvent>()).ErrorCode);
        }
    }

    [Fact]
    public async Task AVideoBlockGoesWithTheLastPlayerOnly()
    {
        var (client, player) = await fixture.Enter("finder of blocks");
        var (other, _) = await fixture.Enter("early leaver");
        await using (client)
        await using (other)
        {
            var room = player.Room;
            // Not every try finds a place.
            Assert.True(await room.Realm.Loop.Ask(() => Enumerable.Range(0, 500).Any(_ => room.Features.OfType<VideoBlocks>().Single().Put(player))));
            // The one who leaves first is not the last in the room, so the block stays; when the
            // finder follows, it has to go.
            foreach (var (leaver, stays) in new[] { (other, true), (client, false) })
            {
                await leaver.Send(new pLeaveMapAction());
                // Only after this event has the leaving been dealt with, so looking at the room
                // earlier could find the old state.
                await leaver.Expect<pMapLeftEvent>();
                Assert.Equal(stays, await room.Realm.Loop.Ask(() => room.Chunks.Unsaved().Any(column => column.Ids.Contains(Ids.TvBlockId))));
            }
        }
    }

    /// <summary>
    /// Asks for the same description that the account's owner gets, so it tests the offer as the
    /// player would see it.
    /// </summary>
    private Task<bool> IsOffered(Account account) => fixture.Server.Realm.Loop.Ask(() =>
        fixture.Server.Realm.People.DescribeToSelf(account).PayableTasks.Any(task => task.Type == pPayableTaskType.SponsoredVideo));
}
