namespace Voxmoor.Service.InventoryProtection;

/// <summary>Offers the potion that keeps what a player carries after death.</summary>
public interface IInventoryProtectionService
{
    /// <summary>The player wants to buy one.</summary>
    event Action? BuyPotionSuggestionAgreed;

    /// <summary>Whether this map has such potions.</summary>
    bool Enabled { get; set; }

    /// <summary>After the first death without one.</summary>
    void CheckAndShowHaveNotInventoryProtectionPotionDialog();

    /// <summary>After a fight.</summary>
    void CheckIsHealthLowAndShowBuyPotionSuggestion();

    void ShowAllItemsSavedAfterFirstDeathMessage();

    /// <summary>When the player has come to something.</summary>
    void ShowBuyInvPrPotionPopup();
}
