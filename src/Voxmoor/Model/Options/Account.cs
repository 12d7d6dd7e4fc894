/*
 * Holds what the client knows about the signed-in player: identity, money, purchases, clan, limits
 * and the daily bonus. UpdateInfo copies a whole account record from the server into the fields
 * and then raises the events, so listeners see the new values together. Initialize follows a
 * successful login, while ClearSession and Delete drop the session secret. Most changes to the
 * displayed data end in OnUpdated, which raises Updated and publishes the signal. The bonus time
 * is stored as a moment on the local clock and counted down on demand.
 */
using Voxmoor.Controller;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Signals.Account.Model;
using Zorv.Model;

namespace Voxmoor.Model.Options;

/// <remarks>Lives as long as the program. After a logout the last values stay until the next login.</remarks>
public class Account : BaseModel, IAccount
{
    /// <summary>
    /// All three currencies are there from the start, because Coins, Gems and Coupons use the
    /// indexer, which throws for a missing key.
    /// </summary>
    private readonly Dictionary<Currency, long> _money = new()
    {
        [Currency.Gems] = 0,
        [Currency.Coins] = 0,
        [Currency.Coupons] = 0,
    };

    /// <summary>
    /// By product id, for GetOwnedAmount.
    /// </summary>
    private Dictionary<long, pPurchase> _purchases = [];
    private int _ownedRoomsCount;

    // The server sends how much time is left; the bonus comes by this device's clock.
    private long _bonusTimeMs;
    /// <summary>
    /// The time left exactly as last received. It serves only to notice a change in the next
    /// update, not to count down.
    /// </summary>
    private long _cachedBonusTimeLeftMs;

    public Account()
    {
        // The headers are passed as functions, so they give the values of the moment they are
        // called and not the empty ones of construction.
        ProblemReportData.AddHeader(() => $"UserId = {Id}");
        ProblemReportData.AddHeader(() => $"PlayerName = {PlayerName}");
        ProblemReportData.AddHeader(() =>
            Room is { } room ? $"Mode = {room.GameMode.ToGameType()}; RoomId:{room.Id}" : "");
    }

    public event Action? DailyBonusDataChanged;
    public event Action? Updated;

    public long Id { get; private set; }
    public string PlayerName { get; private set; } = "";
    public string? AuthNickname { get; set; }
    public string? AuthPassword { get; set; }
    public long SessionSecret { get; private set; }
    public bool IsLoggedIn { get; set; }
    public IReadOnlyDictionary<Currency, long> Money => _money;
    public long? ClanId { get; private set; }
    public ClanRole ClanRole { get; private set; }
    public long SkinId { get; private set; }
    public int RegularBonusProgress { get; private set; }
    public IReadOnlyList<pPayableTask> RewardedTasks { get; private set; } = [];
    public int MaxOwnedRoomsCount { get; private set; }
    public bool IsPrivilegeStatus { get; private set; }
    public pUserStats? Stats { get; private set; }
    public bool RejectsTradeInvitations { get; private set; }
    public bool RejectsClanInvitations { get; private set; }
    public long NotificationBits { get; private set; }
    public long FreeNicknameChangeTimeLeft { get; set; }
    public IReadOnlyList<long> RecentShopItemIds { get; private set; } = [];
    public IReadOnlyList<long> FavoriteShopItemIds { get; private set; } = [];

    public long Coins => _money[Currency.Coins];
    public long Gems => _money[Currency.Gems];
    public long Coupons => _money[Currency.Coupons];
    public bool HasRestoreSessionSecret => SessionSecret != 0;
    /// <summary>
    /// Both null and 0 mean no clan.
    /// </summary>
    public bool IsUserInClan => ClanId is not (null or 0);
    /// <summary>
    /// Before the first update both numbers are 0, so the limit counts as reached.
    /// </summary>
    public bool RoomsLimitReached => _ownedRoomsCount >= MaxOwnedRoomsCount;
    public bool BonusAvailable => BonusTimeLeftMs <= 0;
    /// <summary>
    /// Falls below zero once the moment has passed. With a target of 10000, a clock at 7000 gives
    /// 3000, and one at 12000 gives -2000, which makes the bonus available.
    /// </summary>
    public long BonusTimeLeftMs => _bonusTimeMs - TimeController.GetCurrentMilliseconds();
    public pRoom? Room => SharedLoggedInContext.Instance.CurrentRoom.Get();
    public pShopType ShopType => Room is { HasShopType: true } room ? room.ShopType : pShopType.GlobalShop;

    public pPayableTask? RewardedVideoPayableTask =>
        RewardedTasks.FirstOrDefault(task => task.Type == pPayableTaskType.SponsoredVideo);

    public int OwnedRoomsCount
    {
        get => _ownedRoomsCount;
        set
        {
            // Setting the same count again raises nothing.
            if (_ownedRoomsCount == value)
                return;
            _ownedRoomsCount = value;
            OnUpdated();
        }
    }

    public void UpdateInfo(pUserAccount account, long? sessionSecret = null)
    {
        var user = account.User;
        // An update without a secret keeps the present one, so a session can still be restored
        // after ordinary account updates.
        SessionSecret = sessionSecret ?? SessionSecret;
        // Must be worked out before the fields below are overwritten, or old and new would always
        // match.
        var isBonusChanged = Id != user.Id || RegularBonusProgress != account.RegularBonusProgress
            || _cachedBonusTimeLeftMs != account.RegularBonusTimeLeft;
        FreeNicknameChangeTimeLeft = account.FreeNicknameChangeTimeLeft;
        // An absent nickname keeps the old name; the skin below is treated alike, whereas a
        // missing clan clears the clan.
        if (user.HasNickname)
            PlayerName = user.Nickname;
        Id = user.Id;
        (_money[Currency.Gems], _money[Currency.Coins], _money[Currency.Coupons]) =
            (account.Gems, account.Coins, account.Coupons);
        ClanId = user.Clan?.Id;
        ClanRole = user.HasClanRole ? user.ClanRole.ToClanRole() : ClanRole.None;
        // A product may be listed more than once, which ToDictionary alone would reject. The last
        // entry wins, and counts aren't added up: entries of 2 and then 5 give 5.
        _purchases = account.Purchases.GroupBy(purchase => purchase.ProductId)
            .ToDictionary(purchases => purchases.Key, purchases => purchases.Last());
        if (user.HasSkin)
            SkinId = user.Skin;
        _cachedBonusTimeLeftMs = account.RegularBonusTimeLeft;
        RegularBonusProgress = account.RegularBonusProgress;
        _bonusTimeMs = TimeController.GetCurrentMilliseconds() + account.RegularBonusTimeLeft;
        RewardedTasks = account.PayableTasks;
        MaxOwnedRoomsCount = account.MaxOwnedRoomsCount;
        IsPrivilegeStatus = account.IsPrivileged;
        Stats = user.Stats;
        RejectsTradeInvitations = user.RejectsTrading;
        RejectsClanInvitations = user.RejectsNewClans;
        NotificationBits = account.NotificationBits;
        RecentShopItemIds = account.RecentShopItemIds;
        FavoriteShopItemIds = account.FavoriteShopItemIds;
        // Comes after all assignments, so that handlers read the new bonus data, and before the
        // general update.
        if (isBonusChanged)
            DailyBonusDataChanged?.Invoke();
        OnUpdated();
    }

    public void ClearSession() => SessionSecret = 0;

    public void Initialize(long accountId)
    {
        Prefs.Initialize(accountId);
        AuthPassword = null;
    }

    public void Delete()
    {
        Prefs.OnDeleteAccount(Id);
        SessionSecret = 0;
    }

    /// <remarks>Without the signal, since the shops answer that one with another update of theirs.</remarks>
    public void OnShopUpdated() => Updated?.Invoke();

    /// <summary>
    /// A currency without an entry counts as 0.
    /// </summary>
    public bool HasEnoughMoney(Money price) => _money.GetValueOrDefault(price.Currency) >= price.Amount;

    /// <summary>
    /// Items without a product id, or never bought, give 0.
    /// </summary>
    public int GetOwnedAmount(ShopItem item) =>
        item.ProductId is { } productId && _purchases.TryGetValue(productId, out var purchase) ? purchase.Count : 0;

    /// <summary>
    /// A set bit means off. With NotificationBits at 4, kind 2 is disabled and kinds 0 and 1 are
    /// enabled.
    /// </summary>
    public bool IsNotificationEnabled(pNotification notification) => (NotificationBits & (1L << (int)notification)) == 0;

    public void ResetBonusTimeLeft()
    {
        // A target of 0 lies in the past, so the bonus counts as available at once. No event is
        // raised here.
        _bonusTimeMs = 0;
        _cachedBonusTimeLeftMs = 0;
    }

    private void OnUpdated()
    {
        Updated?.Invoke();
        Publish<AccountUpdatedSignal>();
    }
}
