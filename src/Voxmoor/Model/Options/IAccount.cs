using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Options;

/// <summary>The account that is signed in, as the server described it last.</summary>
public interface IAccount
{
    event Action? DailyBonusDataChanged;
    event Action? Updated;

    /// <summary>The name that the player typed for a new account.</summary>
    string? AuthNickname { get; set; }

    /// <summary>The password that the player typed, until the login has succeeded.</summary>
    string? AuthPassword { get; set; }

    bool BonusAvailable { get; }
    long BonusTimeLeftMs { get; }
    long? ClanId { get; }
    bool RejectsClanInvitations { get; }
    ClanRole ClanRole { get; }
    long Coins { get; }
    long Gems { get; }
    long Coupons { get; }

    /// <summary>A lost connection can take up the session again.</summary>
    bool HasRestoreSessionSecret { get; }

    /// <summary>The player's id.</summary>
    long Id { get; }

    bool IsLoggedIn { get; set; }
    bool IsPrivilegeStatus { get; }
    bool IsUserInClan { get; }
    int MaxOwnedRoomsCount { get; }
    IReadOnlyDictionary<Currency, long> Money { get; }

    /// <summary>Bit n switches notifications of kind n off.</summary>
    long NotificationBits { get; }

    int OwnedRoomsCount { get; set; }
    string PlayerName { get; }
    int RegularBonusProgress { get; }
    IReadOnlyList<pPayableTask> RewardedTasks { get; }

    /// <summary>None between maps.</summary>
    pRoom? Room { get; }

    /// <summary>The kind of shop that the present room has.</summary>
    pShopType ShopType { get; }

    bool RoomsLimitReached { get; }
    long SessionSecret { get; }
    long SkinId { get; }
    PlayerSkin Skin => PlayerSkins.Get(SkinId);
    pUserStats? Stats { get; }
    bool RejectsTradeInvitations { get; }
    IReadOnlyList<long> RecentShopItemIds { get; }
    IReadOnlyList<long> FavoriteShopItemIds { get; }
    pPayableTask? RewardedVideoPayableTask { get; }
    long FreeNicknameChangeTimeLeft { get; set; }

    void ClearSession();

    bool HasEnoughMoneyToBuy(ShopItem item) => HasEnoughMoney(item.Price);

    bool HasEnoughMoney(Money? price) => price is not { } value || HasEnoughMoney(value);

    bool HasEnoughMoney(Money price);

    bool IsNotificationEnabled(pNotification notification);

    void ResetBonusTimeLeft();

    /// <param name="sessionSecret">Comes with a login.</param>
    void UpdateInfo(pUserAccount account, long? sessionSecret = null);

    /// <summary>Whether others may join the player.</summary>
    bool CanInviteToPlay() => Room is { AcceptsTeleport: true } room
        && room.JoinPrivilege is pMapPrivilege.Friends or pMapPrivilege.All;

    /// <summary>A login has succeeded: the account's own preferences count from now on.</summary>
    void Initialize(long accountId);

    void Delete();

    /// <summary>Prices and goods have changed: whoever compares them with the account's money looks again.</summary>
    void OnShopUpdated();

    int GetOwnedAmount(ShopItem item);

    bool Owns(ShopItem item) => GetOwnedAmount(item) > 0;

    bool OwnsMaxAmount(ShopItem item) => GetOwnedAmount(item) >= item.MaxQuantity;
}
