/*
 * Supplies the texts of a trade between players, from the invitation to its end. Some keys are the
 * property's name; others are given explicitly because the sheet "Trading" words them differently.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Trading with other players.</summary>
    public static class Trading
    {
        private const string SheetTitle = "Trading";

        /// <summary>
        /// The property ends in "Popup", the key in "Notification". The other Popup properties here
        /// follow the same pattern.
        /// </summary>
        public static string PlayerInvitesToTradePopup => Text(SheetTitle, "PlayerInvitesToTradeNotification");
        public static string AcceptTradingButton => Text(SheetTitle);
        public static string DeclineTradingButton => Text(SheetTitle);
        public static string AlwaysDeclineToggle => Text(SheetTitle);
        /// <summary>
        /// Departs from that pattern: the key drops "Trading" and adds "Notification", so it can't
        /// be formed by swapping an ending.
        /// </summary>
        public static string PartnerRejectedTradingOffer => Text(SheetTitle, "PartnerRejectedOfferNotification");
        public static string PartnerInventoryIsFullPopup => Text(SheetTitle, "PartnerInventoryIsFullNotification");
        public static string CommonDealRejectedPopup => Text(SheetTitle, "CommonDealRejectedNotification");
        public static string WaitingForThePartnerApproval => Text(SheetTitle);
        public static string DealCompletedPopup => Text(SheetTitle, "DealCompletedNotification");
        public static string TradingWindowLabel => Text(SheetTitle);
        public static string InventoryLabel => Text(SheetTitle);
        public static string OfferAreaYouLabel => Text(SheetTitle);
        public static string CantTradeWithUserNotOnMap => Text(SheetTitle);
    }
}
