/*
 * Suggests buying the potion that protects the inventory, on a first death, on low health after a
 * fight or when the player carries a lot. The public checks first ask whether the potion is on
 * offer and missing, then test their own conditions, and Suggest shows a yes-or-no popup. A yes
 * raises BuyPotionSuggestionAgreed, and either answer is logged. Stored preferences and a display
 * counter in the options keep the popups from coming too often.
 */
using Voxmoor.Data;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Options;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Model;

namespace Voxmoor.Service.InventoryProtection;

public class InventoryProtectionService(IOptionsService optionService, IPlayer player) : BaseService, IInventoryProtectionService
{
    private const float MaxHealth = 20;

    /// <summary>
    /// True only while the feature is enabled and the room's shop sells the potion. Worked out anew
    /// when either may have changed, so the checks need not search the shop.
    /// </summary>
    private bool _inventoryProtectionAvailable;
    private bool _enabled;

    public event Action? BuyPotionSuggestionAgreed;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            UpdateAvailability();
        }
    }

    private static IShop? RoomShop => SharedLoggedInContext.Instance.RoomShop;

    private bool IsPotionMissing => _inventoryProtectionAvailable && !player.Inventory.HasInventoryProtectionPotion;

    protected override void InitSignals() => Subscribe<ShopsUpdatedSignal>(_ => UpdateAvailability());

    public void CheckAndShowHaveNotInventoryProtectionPotionDialog()
    {
        // The preference is true until the dialog has been shown, then false for good.
        if (!IsPotionMissing || !Prefs.IsFirstDeathWithoutInvPrPotion.Value)
            return;
        Prefs.IsFirstDeathWithoutInvPrPotion.Value = false;
        Suggest(LangResources.Messages.HaveNotInventoryProtectionPotion, ("NotificationType", "FirstDeathWithoutInvPrPotion"));
    }

    public void CheckIsHealthLowAndShowBuyPotionSuggestion()
    {
        // Health must be below both its value before the fight and the percentage from the
        // options. Of 20, a health of 6 is 30 percent: with a limit of 30 nothing is shown, with
        // 31 it is.
        if (!IsPotionMissing || !optionService.CanDisplayBuyInvPrPotionWindow || !player.IsAlive
            || player.Health >= player.HealthBeforeBattleMode
            || player.Health / MaxHealth * 100 >= optionService.HealthInPercentToShowBuyInvPrPotionDialog)
        {
            return;
        }

        optionService.IncreaseNumberOfDisplayBuyInvPrPotionWindow();
        Suggest(
            LangResources.Messages.HealthIsLowDialog, ("NotificationType", "HealthIsLow"), ("Current health", $"{player.Health}"),
            ("Health before battle Mode ", $"{player.HealthBeforeBattleMode}"));
    }

    public void ShowBuyInvPrPotionPopup()
    {
        // The potion that a dead player has just bought may be used up already.
        if (!IsPotionMissing || !optionService.CanDisplayBuyInvPrPotionWindow || !player.IsAlive)
            return;
        (string, string) reason;
        // This check uses up its one chance when it succeeds, so it must stay behind the guards
        // above. If it fails, the worth of the items decides: with a potion at 50 coins, they must
        // come to 100.
        if (IsFilledForTheFirstTime(out var percentage))
            reason = ("FillInventoryInPercentage", $"{percentage}");
        else if (player.Inventory.NonEmptySlots.Sum(ValueOf) is var value && value >= 2 * ValueOf(Ids.InventoryProtectionPotionId, 0))
            reason = ("InventoryItemsPrice", $"{value}");
        else
            return;
        optionService.IncreaseNumberOfDisplayBuyInvPrPotionWindow();
        Suggest(
            LangResources.Messages.BuyInventoryProtectionPotionMessage, reason, ("NotificationType", "BuyInventoryProtectionPotion"));
    }

    public void ShowAllItemsSavedAfterFirstDeathMessage()
    {
        // Only after the very first death, with the protection active, and if something besides
        // potions was there to save. All is true for an empty inventory, so that shows nothing
        // either.
        if (!_inventoryProtectionAvailable || Prefs.DeathCount.Value != 1
            || !player.StatusEffects.ContainsKey(pStatusEffectType.InventoryProtection)
            || player.Inventory.NonEmptySlots.All(stack => stack.Item.Id == Ids.InventoryProtectionPotionId))
        {
            return;
        }

        Publish(new ShowPopupSignal(LangResources.Messages.AllItemsSavedMessage));
    }

    private void UpdateAvailability() =>
        _inventoryProtectionAvailable = _enabled && RoomShop?.GetByItem(Ids.InventoryProtectionPotionId, 0) != null;

    private bool IsFilledForTheFirstTime(out float percentage)
    {
        // Counts occupied slots, not pieces: 18 of 36 are 50 percent. Math.Max avoids a division
        // by zero for an inventory of size 0.
        percentage = 100f * player.Inventory.NonEmptySlots.Count() / Math.Max(1, player.Inventory.Size);
        // Here true means that the first filling has already been noted. Exactly at the threshold
        // is not enough.
        if (Prefs.IsFirstFillInventoryMoreThanThreshold.Value || percentage <= optionService.FillInventoryThresholdInPercent)
            return false;
        Prefs.IsFirstFillInventoryMoreThanThreshold.Value = true;
        return true;
    }

    private static long ValueOf(ItemStack stack) => ValueOf(stack.Item.Id, stack.Metadata);

    /// <summary>Of one piece, in coins.</summary>
    private static long ValueOf(int itemId, int metadata) =>
        RoomShop is { } shop && shop.GetByItem(itemId, metadata)?.Price is { } price ? shop.ConvertToCoins(price).Amount : 0;

    /// <summary>
    /// The facts go only into the log entry, together with the button that was pressed; the player
    /// sees just the message.
    /// </summary>
    private void Suggest(string message, params (string Name, string Value)[] facts)
    {
        Publish(new ShowPopupSignal(
            message, LangResources.Common.Yes, LangResources.Common.No, displayTime: -1, positiveAction: () => Answer("Positive"),
            negativeAction: () => Answer("Negative")));

        void Answer(string button)
        {
            if (button == "Positive")
                BuyPotionSuggestionAgreed?.Invoke();
            AnalyticsWrapper.LogEventWithParameters(
                "InvProtection: NotificationDialogClicked", [.. facts.Select(fact => (fact.Name, (object?)fact.Value)), ("ButtonType", button)]);
        }
    }
}
