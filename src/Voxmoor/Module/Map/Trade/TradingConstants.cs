/*
 * Keeps the event names that trade code hands to AnalyticsWrapper, and the time in seconds after
 * which TradeController declines an unanswered invitation; the controller multiplies it by 1000
 * for its timer.
 */
namespace Voxmoor.Module.Map.Trade;

/// <summary>Names of what the statistics hear of trades.</summary>
public static class TradingConstants
{
    public const string AnalyticsWindowOpened = "trading_window_opened";
    public const string AnalyticsWindowClosed = "trading_window_closed";
    public const string AnalyticsInvitationSent = "trading_invitation_sent";
    public const string AnalyticsInvitationReceived = "trading_invitation_received";
    public const string AnalyticsInvitationRejected = "trading_invitation_rejected";
    public const string AnalyticsInvitationAccepted = "trading_invitation_accepted";
    public const string AnalyticsOfferAccepted = "trading_offer_accepted";
    public const string AnalyticsOfferRejected = "trading_offer_rejected";
    public const string AnalyticsDealCompleted = "trading_deal_completed";
    /// <summary>
    /// Not an event but the name of the value sent along with AnalyticsDealCompleted: the number of
    /// filled slots in the player's offer.
    /// </summary>
    public const string AnalyticsItemsTraded = "trading_traded_items_quantity";

    /// <summary>How long an invitation waits for an answer.</summary>
    public const int RequestApprovalTimeSeconds = 6;
}
