/*
 * Feeds an Account with messages as the server would send them and checks what it keeps, counts
 * down and allows. The helper News makes each message, with 100 coins and only those user fields
 * that a test fills in. Each test has its own Account, but the logged-in context is shared, so the
 * constructor disposes of it first.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Xunit;

namespace Voxmoor.Tests.Models;

public class AccountTests
{
    private readonly Account _account = new();

    // Tests that log in may have left their room.
    public AccountTests() => SharedLoggedInContext.Instance.Dispose();

    [Fact]
    public void NewsReplaceOnlyWhatTheyCarry()
    {
        _account.UpdateInfo(News(user => (user.Nickname, user.Skin) = ("Ann", 5)), sessionSecret: 77);
        // This message has neither name, skin nor secret, so the values of the first must survive
        // it.
        _account.UpdateInfo(News());
        Assert.Equal(("Ann", 5, 77), (_account.PlayerName, _account.SkinId, _account.SessionSecret));
        _account.ClearSession();
        Assert.False(_account.HasRestoreSessionSecret);
    }

    [Fact]
    public void TheBonusComesByThisClock()
    {
        var changes = 0;
        _account.DailyBonusDataChanged += () => changes++;
        _account.UpdateInfo(News(bonusTimeLeft: 60_000));
        _account.UpdateInfo(News(bonusTimeLeft: 60_000));
        // The second message brings the same time and must not raise the event again.
        Assert.Equal(1, changes);
        // The time left runs down between the call and the check, so a range with ten seconds of
        // slack is accepted.
        Assert.InRange(_account.BonusTimeLeftMs, 50_000, 60_000);
        _account.ResetBonusTimeLeft();
        Assert.True(_account.BonusAvailable);
    }

    [Fact]
    public void PricesAreComparedWithTheBalanceOfTheirCurrency()
    {
        IAccount account = _account;
        _account.UpdateInfo(News());
        Assert.True(account.HasEnoughMoney(Money.Coins(100)));
        Assert.False(account.HasEnoughMoney(Money.Coins(101)));
        Assert.False(account.HasEnoughMoney(new Money(Currency.Minicoins, 1)));
        // No price counts as one that can be paid.
        Assert.True(account.HasEnoughMoney(null));
        Assert.Equal(pShopType.GlobalShop, account.ShopType);
        Assert.False(account.CanInviteToPlay());
        // News sets NotificationBits to 2, a single bit, which covers ClanApplicant but not
        // RoomExpiry.
        Assert.False(account.IsNotificationEnabled(pNotification.RoomExpiry));
        Assert.True(account.IsNotificationEnabled(pNotification.ClanApplicant));
    }

    private static pUserAccount News(Action<pUser>? fill = null, long bonusTimeLeft = 0)
    {
        var user = new pUser { Id = 9 };
        fill?.Invoke(user);
        return new pUserAccount { User = user, Coins = 100, NotificationBits = 2, RegularBonusTimeLeft = bonusTimeLeft };
    }
}
