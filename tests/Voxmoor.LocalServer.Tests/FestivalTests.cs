/*
 * Checks festivals, shops, rewards for links and the daily bonus, and progress in achievements,
 * mostly through a client on the shared server. The usual path is to log in, bring the account or
 * the room into the wanted state directly, send a request, and wait for the event or the refusal
 * that answers it. Accounts are live objects, so a balance is noted before a purchase and read
 * again after it. Festival dates and the potions on sale are checked without any client.
 */
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Festivals, what their coupons buy, and what else brings or costs money.</summary>
public class FestivalTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// The last two rows are both custom festivals. The one in October ends on the 24th, the day
    /// that the second row gives to Halloween, so a festival with a fixed date cuts the one before
    /// it short.
    /// </summary>
    [Theory]
    [InlineData("2026-12-26", pFestType.Christmas, "2027-01-01")]
    [InlineData("2026-10-24", pFestType.Halloween, "2026-11-02")]
    [InlineData("2026-06-10", pFestType.CustomFest, "2026-06-15")]
    [InlineData("2026-10-20", pFestType.CustomFest, "2026-10-24")]
    public void EveryDayHasAFestivalAndItsEnd(string day, pFestType type, string end)
    {
        // Asks at noon, while the expected end is a midnight: the end must not carry the hour of
        // the question.
        var festival = Festival.At(DateTime.Parse(day).AddHours(12));
        Assert.Equal((type, DateTime.Parse(end)), (festival.Type, festival.End));
    }

    [Fact]
    public async Task InTheSnowySeasonItSnowsOnMeadows()
    {
        // The date is an option of the whole server, so this test starts one of its own and leaves
        // the calendar of the shared one alone. The day is one that the first test expects to be
        // Christmas.
        await using var game = await RoundServer.StartAsync(options => options with { Date = new DateOnly(2026, 12, 26) });
        var temperature = await game.Server.Realm.Loop.Ask(() =>
        {
            var room = game.Server.Realm.Rooms.Find(RoomKind.Survival)!;
            return room.Describe(room.SpawnPlace.Chunk, []).Temperature;
        });
        Assert.InRange(temperature, -1, 0.1);
    }

    [Fact]
    public async Task AFestiveBlockGivesCouponsAndGoesWithTheLastPlayer()
    {
        var (client, player) = await fixture.Enter("guest of the festival");
        await using (client)
        {
            await client.Send(new pPingAction { Time = 1 });
            Assert.True((await client.Expect<pFestEvent>()).Fest.TimeLeft > 0);
            var room = player.Room;
            var at = player.Place.Block + (1, 1, 0);
            await room.Realm.Loop.Ask(() =>
            {
                // Puts the block down and reports it as dug in one go, so the test needs neither
                // luck in finding one nor the time to dig.
                room.Edits.Set(at, Ids.FestId);
                room.Dug(player, at, Ids.FestId);
                return 0;
            });
            // The condition passes over account updates that came before the coupons.
            Assert.Equal(5, (await client.Expect<pUserAccountUpdatedEvent>(news => news.UserAccount.Coupons > 0)).UserAccount.Coupons);
            Assert.Equal(0, room.Chunks[at].Id);

            // Not every try finds a place.
            var isThere = await room.Realm.Loop.Ask(() => Enumerable.Range(0, 500).Any(_ => room.Features.OfType<FestiveBlocks>().Single().Put(player)));
            // Any stops at the first success, so this leaves one new block in the room, which the
            // rest of the test needs: without it the last assertion would hold for no reason.
            Assert.True(isThere);
            await client.Send(new pLeaveMapAction());
            await client.Expect<pMapLeftEvent>();
            // Looked at only after the client has heard that it left. A festive block that stayed
            // behind would still be in a column that waits to be saved.
            Assert.DoesNotContain(room.Chunks.Unsaved(), column => column.Ids.Contains(Ids.FestId));
        }
    }

    [Fact]
    public async Task APackIsCheaperThanItsPartsAndComesWhole()
    {
        var (client, player) = await fixture.Enter("bargain hunter");
        await using (client)
        {
            var shop = (await client.Expect<pShopsDataEvent>()).Shops.Single(shop => shop.Type == pShopType.GlobalShop);
            var pack = shop.Items.SelectMany(category => category.Subitems).Single(item => item.Name == "IronArmor");
            Assert.True(pack.Price.Amount < pack.Subitems.Sum(part => part.Price.Amount));
            var coins = player.Account.Coins;
            await client.Send(new pPurchaseAction { ShopId = (int)shop.Type, ShopItemId = pack.Id, ShopVersion = shop.Version, Quantity = 1 });
            await client.Expect<pPurchaseSucceededEvent>();
            Assert.Equal(coins - pack.Price.Amount, player.Account.Coins);
            // Looks for each part by its own type, so a pack handed over as a single item, or with
            // a part missing or doubled, fails.
            Assert.All(pack.Subitems, part => Assert.Equal(1, player.Inventory.Count(part.Item.Type, null, 0, 36)));
        }
    }

    [Fact]
    public async Task APackCostsNoMoreThanWhatIsMissing()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "collector of skins");
        var account = await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Online[client.Id].Account!);
        var shop = (await client.Expect<pShopsDataEvent>()).Shops.Single(shop => shop.Type == pShopType.GlobalShop);
        var pack = shop.Items.SelectMany(category => category.Subitems).Single(item => item.Name == "Default");
        // Enters all skins but the first as bought, without paying for them, so that just one is
        // missing from the pack.
        foreach (var skin in pack.Subitems.Skip(1))
            account.Purchases[skin.ProductId] = 1;
        var coins = account.Coins;
        await client.Send(new pPurchaseAction { ShopId = (int)shop.Type, ShopItemId = pack.Id, ShopVersion = shop.Version, Quantity = 1 });
        await client.Expect<pPurchaseSucceededEvent>();
        // Only the price of the missing skin may be taken. If it cost 100, a balance of 1000 would
        // have to end at 900, whatever the pack's own price is.
        Assert.Equal((coins - pack.Subitems[0].Price.Amount, 1), (account.Coins, account.Purchases[pack.Subitems[0].ProductId]));
    }

    [Fact]
    public async Task NothingThatPaysWhenBrokenCanBeCarriedAndAllElseIsInTheCatalogue()
    {
        var (client, player) = await fixture.Enter("greedy builder", RoomKind.Creative);
        await using var _ = client;
        short[] paying = [Ids.FestId, Ids.TvBlockId, Ids.LuckyBlockId];
        Assert.All(paying, block => Assert.Null(BlockDrops.Whole(block, 0)));
        // Union yields the paying blocks first and then every other item once, so the refused ones
        // must be just these three, in this order; a fourth would make the list longer. ToList
        // makes the moves happen on the loop, not later when the result is compared.
        Assert.Equal(paying, await player.Room.Realm.Loop.Ask(() => paying.Union(BlockItems.AllItemIds).Where(IsRefused).ToList()));

        // Move returns null when it succeeds, so anything else counts as a refusal.
        bool IsRefused(short item) => MoveRequests.Move(player, new pMoveItemsAction
        {
            From = pInventoryType.CatalogInv,
            To = pInventoryType.PlayerInv,
            Items = Stacks.Make(item)
        }) != null;
    }

    [Fact]
    public void EveryPotionOnSaleHasAnEffectOrIsBrewedIntoOneThatHas()
    {
        var things = new Shops().Catalogue.Shops.SelectMany(shop => shop.Items).SelectMany(category => category.Subitems).Select(offer => offer.Item);
        // Offers without an item drop out here, and so do plain arrows, whose metadata is 0.
        var potions = things.Where(thing => thing?.Type is Ids.PotionId or Ids.SplashItemId || thing is { Type: Ids.ArrowId, Metadata: not 0 }).ToList();
        Assert.NotEmpty(potions);
        Assert.All(potions, potion => Assert.True(Works(potion.Metadata, potion.Type == Ids.ArrowId ? 0 : 2), $"{potion}"));

        // A potion passes if it has an effect or if some item brews it into one that passes with a
        // step less. With 2 steps, a potion without effect may become another without effect, but
        // the next must have one. The limit also ends the search where recipes lead in a circle.
        // Arrows get 0 steps and need an effect of their own.
        static bool Works(int potion, int steps) => Potion.Of(potion) != null
            || (steps > 0 && BlockItems.AllItemIds.Any(item => BrewingRecipes.Brew(potion, item) is { } next && Works(next, steps - 1)));
    }

    [Fact]
    public async Task OnAMapThatSomebodyOwnsNothingCountsAndThereAreNoQuests()
    {
        var (client, player) = await fixture.Enter("owner");
        await using (client)
        {
            var states = await player.Room.Realm.Loop.Ask(() =>
            {
                player.Room.Record.OwnerId = player.Id;
                // Must come before the owner is cleared: the same goal is read both times, so
                // progress made here would show in the second result as well.
                var onHisOwn = Reach();
                // Clients open the achievements there, too.
                var record = new pPlayer();
                player.Room.Progress.Write(player, record);
                Assert.NotEmpty(record.Achievements.Tasks);
                Assert.Null(record.DailyTasks);
                // Called while the map still has an owner, when it must send no quests; the wait
                // for news at the end finds out whether it did.
                player.Room.Progress.RenewQuests((Clock.Now / Clock.Day) - 1);
                player.Room.Record.ClearOwnerId();
                return (onHisOwn, Reach());
            });
            Assert.Equal((0, 1), states);
            // Takes the first of the two kinds. Quests sent by the renewal would arrive before the
            // achievement that is counted later, and fail the type check.
            Assert.IsType<pAchievementEvent>(await client.Expect<IMessage>(news => news is pDailyTaskEvent or pAchievementEvent));
        }

        int Reach()
        {
            // A goal with no predecessor and at most one thing to collect can be counted at once,
            // so a single call moves it from 0 to 1.
            var goal = Goals.Achievements.First(goal => goal.After == null && goal.Collection.Count <= 1);
            player.Room.Progress.Count(player, goal.Type, goal.Target);
            return player.Account.Tasks[goal.Id].Progress;
        }
    }

    [Fact]
    public async Task TheServersPageIsThereAndPaysOnceADay()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "reader");
        var account = await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Online[client.Id].Account!);
        // Markup in a name that the page shows must arrive there escaped, as text.
        account.Nickname = "<b>Reader</b>";
        using var browser = new HttpClient();
        var page = await browser.GetStringAsync(fixture.Server.Realm.Links.Community, TestContext.Current.CancellationToken);
        Assert.Contains("&lt;b&gt;Reader", page);
        await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Community });
        Assert.Equal(LinkRewards.Coins, (await client.Expect<pTaskRewardedEvent>()).Amount);
        // Once paid, the link is no longer offered, and a second request on the same day is
        // refused as a duplicate.
        Assert.DoesNotContain(LinkRewards.Offers(account, fixture.Server.Realm.Links), offer => offer.Type == pPayableTaskType.Community);
        await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Community });
        Assert.Equal(ActionError.DuplicateTaskRewarding, (await client.Expect<pActionFailedEvent>()).ErrorCode);
    }

    [Fact]
    public async Task EveryOtherLinkLeadsToAPageAndPaysOnce()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "follower");
        var realm = fixture.Server.Realm;
        // ToList takes a copy on the loop, so the offers that vanish as they are paid don't
        // disturb the walk through them.
        var links = await realm.Loop.Ask(() => LinkRewards.Offers(realm.Accounts.Find(client.Id)!, realm.Links).ToList());
        using var browser = new HttpClient();
        foreach (var link in links.Where(link => link.Type != pPayableTaskType.Community))
        {
            await browser.GetStringAsync(link.Url, TestContext.Current.CancellationToken);
            await client.Send(new pRewardTaskAction { TaskType = link.Type });
            // Waits for an account whose open offers lack this link, which proves the payment went
            // through before the second try.
            await client.Expect<pUserAccountUpdatedEvent>(e => e.UserAccount.PayableTasks.All(left => left.Type != link.Type));
            await client.Send(new pRewardTaskAction { TaskType = link.Type });
            Assert.Equal(ActionError.DuplicateTaskRewarding, await client.ExpectRefusal());
        }
        // The text in the address is an encoded <b>, which the page must give back escaped.
        Assert.Contains("&lt;b&gt;", await browser.GetStringAsync($"{fixture.Server.PagesAddress}/share?text=%3Cb%3E", TestContext.Current.CancellationToken));
    }

    [Fact]
    public async Task TheDailyBonusGrowsForAWeekAndBeginsAnewAfterAMissedDay()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "daily guest");
        var account = await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Online[client.Id].Account!);
        // -1 stands for no bonus taken so far.
        Assert.Equal(-1, account.LastBonusDay(Clock.Now));
        // Each row holds the days since the last bonus, the amount, and the day of the week-long
        // run, counted from 0. Coins rise by 50 a day up to 300 on day 5, day 6 pays 5 gems, and
        // the next claim starts again at 50. The last row comes 3 days later, so day 0 follows day
        // 1 instead of day 2.
        foreach (var (daysAway, amount, day) in new[]
        {
            (1, 50, 0), (1, 100, 1), (1, 150, 2), (1, 200, 3), (1, 250, 4), (1, 300, 5), (1, 5, 6), (1, 50, 0), (1, 100, 1), (3, 50, 0)
        })
        {
            // Moves the last bonus into the past instead of moving the clock, which the other
            // tests on this server share.
            account.BonusTakenAt -= daysAway * Clock.Day;
            await client.Send(new pRewardTaskAction { TaskType = pPayableTaskType.DailyBonus });
            var reward = await client.Expect<pTaskRewardedEvent>();
            Assert.Equal((amount, day == 6 ? pCurrency.Gems : pCurrency.Coins, day), (reward.Amount, reward.Currency, account.LastBonusDay(Clock.Now)));
        }
    }

    [Fact]
    public async Task TheSkinOfAGroupIsEarnedNotBought()
    {
        var (client, player) = await fixture.Enter("digger");
        await using (client)
        {
            var skin = Shops.SkinFor("mining")!.Value;
            await client.Send(new pUpdateUserAccountAction { Skin = skin });
            Assert.Equal(ActionError.SkinNotPurchased, (await client.Expect<pActionFailedEvent>()).ErrorCode);
            await player.Room.Realm.Loop.Ask(() =>
            {
                // Marks the goals of the group as rewarded without playing through them; the group
                // itself is then claimed by a request, as a client does it.
                foreach (var goal in Goals.Achievements.Where(goal => goal.Parent == "mining"))
                    player.Account.Tasks[goal.Id].State = pTaskState.Rewarded;
                return 0;
            });
            await client.Send(new pUpdatePlayerTaskAction { Task = new pTask { Id = "mining", State = pTaskState.Rewarded } });
            await client.Expect<pAchievementEvent>(news => news.Task.Id == "mining");
            // The same request that was refused above now goes through, so the reward for the
            // group is what made the difference.
            await client.Send(new pUpdateUserAccountAction { Skin = skin });
            await client.Expect<pUserAccountUpdatedEvent>(news => news.UserAccount.User.Skin == skin);
        }
    }
}
