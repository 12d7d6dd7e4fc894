/*
 * Brings about the end of a day, a season and a festival by hand instead of waiting for them. Each
 * test changes stored state inside Loop.Ask, on the loop of the realm, and then waits for the news
 * that a client receives over its connection. The tests share one server through the fixture, so
 * they log in under different names and compare only what belongs to their own accounts.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>What happens when a day, a season or a festival ends.</summary>
public class CalendarTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task AtMidnightTheQuestsOfAPlayerOnTheMapMakeWayForNewOnes()
    {
        var (client, player) = await fixture.Enter("night owl");
        await using (client)
        {
            var fresh = await player.Room.Realm.Loop.Ask(() =>
            {
                // The argument is the day before the current one, as if midnight had just passed.
                // The ids read afterwards must arrive as pending, while quests outside that list
                // must expire.
                player.Room.Progress.RenewQuests((Clock.Now / Clock.Day) - 1);
                return Progress.TodaysQuests.Select(quest => quest.Id).ToList();
            });
            foreach (var id in fresh)
            {
                await client.Expect<pDailyTaskEvent>(e => e.Task.Id == id && e.Task.State == pTaskState.Pending);
                await client.Expect<pDailyTaskEvent>(e => !fresh.Contains(e.Task.Id) && e.Task.State == pTaskState.Expired);
            }
        }
    }

    [Fact]
    public async Task ASeasonPaysItsBestOnceAndTellsTheAbsentWhenTheyCome()
    {
        var realm = fixture.Server.Realm;
        await using var present = await RawClient.LogInAsync(fixture.Server, "runner-up");
        await using var absent = await RawClient.LogInAsync(fixture.Server, "champion");
        await absent.Send(new pLogoutAction());
        await absent.Expect<pLogoutSucceededEvent>();
        var gains = await realm.Loop.Ask(() =>
        {
            Account[] accounts = [realm.Accounts.Find(present.Id)!, realm.Accounts.Find(absent.Id)!];
            // One starting balance serves both accounts, so the gains come out right only while
            // both begin with the same coins.
            var before = accounts[0].Coins;
            // Index gives the present player 0 wins and the absent one 1, so the absent one takes
            // the first place. The scores date from one season back, which is therefore over.
            foreach (var (wins, account) in accounts.Index())
                account.Scores[RoundServer.Spleef] = new Score { Since = Score.Season - 1, Games = 1, Wins = wins };
            realm.Leaderboards.Settle();
            // The second settlement must pay nothing more, or the gains would exceed the prizes.
            realm.Leaderboards.Settle();
            return accounts.Select(account => account.Coins - before).ToList();
        });

        Assert.Equal([Leaderboards.Prizes[1], Leaderboards.Prizes[0]], gains);
        await present.Expect<pNotificationEvent>(e => e.Type == pNotification.LeaderBoardReward && e.Body.Contains("Place 2"));
        await using var back = await RawClient.LogInAsync(fixture.Server, "champion");
        await back.Expect<pNotificationEvent>(e => e.Type == pNotification.LeaderBoardReward && e.Body.Contains("Place 1"));
    }

    [Fact]
    public async Task APlayerWhoKnewAnotherFestivalHearsOfTheNewOne()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "regular");
        var realm = fixture.Server.Realm;
        // An end seven days before the current one stands for another festival. The ping that
        // follows brings the news.
        await realm.Loop.Ask(() => realm.Accounts.Find(client.Id)!.KnownFestival = realm.Festival.End.AddDays(-7));
        await client.Send(new pPingAction { Time = 1 });
        await client.Expect<pNotificationEvent>(e => e.Type == pNotification.FestStarted && e.Body.Contains(realm.Festival.Name.In("en")));
    }
}
