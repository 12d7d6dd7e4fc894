/*
 * Chooses for each refused request whether the player sees a popup and whether the log gets an
 * error. The constructor fills a table keyed by request type and error, in which a null error
 * covers the errors of that type without an entry of their own. An ActionFailedSignal goes to
 * OnActionFailed, which asks Get for the matching entry and acts on it. A refusal found under
 * neither key passes in silence.
 */
using Voxmoor.Protocol;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Zorv.Controller;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Controller;

/// <summary>Tells the player about refusals that no window tells about by itself.</summary>
public sealed class ActionFailedController : BaseController
{
    /// <summary>
    /// Each pair has at most one entry. Get tries the exact error first and the null one second, so
    /// the order in which entries are added doesn't matter for different keys.
    /// </summary>
    private readonly Dictionary<(Type Type, ActionError? Error), ActionErrorHandler> _handlers = [];

    public ActionFailedController()
    {
        Add(Type.JoinClanAction, ActionError.AccountLimitReached, () => LangResources.Clans.AlreadyInTheClan, true);
        Add(Type.JoinClanAction, ActionError.ClanLimitReached, () => LangResources.Clans.ClanIsFullMessage, true);
        // Creating and editing a clan can be refused for the same reasons, so both types get the
        // same entries. Messages about the typed name, tag or description replace the popup on the
        // screen, while the one about funds waits its turn.
        foreach (var type in new[] { Type.CreateClanAction, Type.UpdateClanAction })
        {
            Add(type, ActionError.InvalidClanName, () => LangResources.Clans.InvalidClanName, false);
            Add(type, ActionError.DuplicateClanName, () => LangResources.Clans.DuplicateClanName, false);
            Add(type, ActionError.InvalidClanTag, () => LangResources.Clans.InvalidClanTag, false);
            Add(type, ActionError.DuplicateClanTag, () => LangResources.Clans.DuplicateClanTag, false);
            Add(type, ActionError.InvalidClanDescription, () => LangResources.Clans.InvalidClanDescription, false);
            Add(type, ActionError.InsufficientFunds, () => LangResources.Clans.InsufficientFunds, true);
            Add(type, ActionError.BadWord, () => LangResources.Errors.BadWord, false);
        }

        foreach (var type in new[] { Type.ChatFailedEvent, Type.ChatAction })
        {
            Add(type, ActionError.InvalidChatMessage, () => LangResources.Errors.InvalidChatMessage, true);
            Add(type, ActionError.BadWord, () => LangResources.Errors.BadWord, true);
            // An unlisted chat error shows no popup but is logged. An exact entry comes before
            // this one, so TooManyRequests on ChatFailedEvent isn't logged, while on ChatAction it
            // still ends here.
            Add(type, null, null, true, logError: true);
        }

        // The player knows that he types fast: no message, and no problem report.
        Add(Type.ChatFailedEvent, ActionError.TooManyRequests, null, false);
        Add(Type.SetClanRoleAction, ActionError.AccountLimitReached, () => LangResources.Clans.AlreadyInTheClan, true);
        Add(Type.SetClanRoleAction, ActionError.UserNotFound, () => LangResources.Clans.UserNotFound, true);
        Add(Type.SetClanRoleAction, ActionError.ClanLimitReached, () => LangResources.Clans.ClanIsFullMessage, true);
        Add(Type.SetClanRoleAction, ActionError.PermissionDenied, () => LangResources.Clans.InvitationRefused, true);
        Add(Type.SetHomePointsAction, ActionError.BadWord, () => LangResources.Errors.ErrorInputTextBadWord, true);
        Add(Type.SetHomePointsAction, ActionError.BadChunkTitle, () => LangResources.Errors.SpecialCharacter, true);
        Add(Type.SetHomePointsAction, ActionError.InsufficientFunds, () => LangResources.ActionErrors.InsufficientFunds, true);
        Add(Type.TradeAction, ActionError.NotEnoughInventorySpace, () => LangResources.Trading.PartnerInventoryIsFullPopup, true);
        // The common answer for trades: NotEnoughInventorySpace finds its own text above, and any
        // other error of a TradeAction gets this one.
        Add(Type.TradeAction, null, () => LangResources.Trading.CommonDealRejectedPopup, true);
    }

    /// <summary>What is said about this very error, or else about all of the request's errors.</summary>
    public ActionErrorHandler? Get(Type type, ActionError actionError) =>
        _handlers.GetValueOrDefault((type, actionError)) ?? _handlers.GetValueOrDefault((type, null));

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ActionFailedSignal>(OnActionFailed);
    }

    /// <summary>
    /// Written through the indexer, so a second entry for the same type and error replaces the
    /// first instead of throwing.
    /// </summary>
    private void Add(Type type, ActionError? error, Func<string>? message, bool enqueue, bool logError = false) =>
        _handlers[(type, error)] = new ActionErrorHandler(message, enqueue, logError);

    private void OnActionFailed(ActionFailedSignal signal)
    {
        if (Get(signal.ActionType, signal.Error) is not { } handler)
            return;
        // Popup and log are decided independently. The general chat entry, for example, has no
        // message but LogError set, so only the second check acts.
        if (handler.PopupMessage != null)
            Publish(new ShowPopupSignal(handler.PopupMessage(), enqueue: handler.ShouldEnqueuePopup));
        if (handler.LogError)
            Log.Error($"Uncaught error {signal.Error} type:{signal.ActionType}");
    }
}
