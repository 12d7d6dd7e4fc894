/*
 * Carries a trade through its stages by turning signals, clicks and server events into calls on
 * ITrade. An own invitation sets the partner and shows a spinner until the other player's first
 * contract opens the window; a received one asks the player in a popup, and accepting opens the
 * window at once. After that OnTradingContractReceived feeds each contract to the model until both
 * agree or one refuses. The model's PartnerId is the shared state: it tells whether a trade or an
 * own invitation is under way, and CloseView resets it.
 */
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Trade.Model;
using Voxmoor.Module.Map.Trade.View;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Network;
using Voxmoor.Service.Options;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Trade.Controller;

/// <summary>Leads a trade from the invitation to the deal. The server relays everything, also the player's own steps.</summary>
public sealed class TradeController : InventoryPaletteController<TradeView>
{
    private const int CancelDelaySeconds = 2;

    private readonly ITrade _model;
    private readonly IProcessEventService _processEventService;
    private readonly IEntityViewService _entityViewService;
    private readonly ISpinnerController _spinnerController;
    private readonly IAccount _account;
    private readonly IOptionsService _optionsService;

    public TradeController(ITrade model, IButtonEvents<InventorySlot> buttonEvents, IProcessEventService processEventService,
        IEntityViewService entityViewService, ISpinnerController spinnerController, IAccount account, IOptionsService optionsService)
        : base(model, buttonEvents)
    {
        (_model, _processEventService, _entityViewService) = (model, processEventService, entityViewService);
        (_spinnerController, _account, _optionsService) = (spinnerController, account, optionsService);
        processEventService.TradingContractReceived += OnTradingContractReceived;
        processEventService.PrivateChatMessageReceived += OnPrivateChatMessageReceived;
        spinnerController.Interrupted += OnWaitInterrupted;
    }

    /// <summary>
    /// True from the sending or accepting of an invitation until the model is cleared, so also
    /// while no window is open yet. The number is the one Trade uses for no partner, and the two
    /// must stay equal.
    /// </summary>
    private bool IsTradingInitiated => _model.PartnerId != long.MinValue;

    public void OnAcceptOfferClicked() => _model.AcceptOffer();

    public void OnRejectOfferClicked() => _model.RejectOffer();

    public void OnMessageSubmitted(string text) => _model.SendChatMessage(text);

    /// <summary>An invitation can end before there is a window.</summary>
    public override void CloseView()
    {
        // The model is cleared first, so that an OnLeftStack caused by the closing finds no
        // partner and sends no rejection.
        _model.Clear();
        base.CloseView();
    }

    public override void Dispose()
    {
        // Takes off the handlers added in the constructor; otherwise the services would keep
        // calling a disposed controller.
        _processEventService.TradingContractReceived -= OnTradingContractReceived;
        _processEventService.PrivateChatMessageReceived -= OnPrivateChatMessageReceived;
        _spinnerController.Interrupted -= OnWaitInterrupted;
        base.Dispose();
    }

    /// <summary>A death or a teleport closes the window too. Who leaves the map cancels the task with it: the server knows.</summary>
    protected override void OnLeftStack()
    {
        if (IsTradingInitiated)
            Tasks.Map.ExecInMain(RejectTradingAndCloseView);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<InviteToTradeSignal>(signal => SendTradingRequest(signal.User));
        // A death also ends an invitation that still waits for its answer, while RejectTradeSignal
        // counts only with the window open.
        Subscribe<ShowDeathViewSignal>(_ => RejectTradingAndCloseView());
        SubscribeWhenShown<RejectTradeSignal>(_ => RejectTradingAndCloseView());
        SubscribeToActionFailed(pMessage.Types.Type.TradeAction, _ => OnTradeActionFailed(), false);
    }

    protected override void OnEscapePressed()
    {
        // The rejection needs PartnerId, so it goes out before the base class handles the key and
        // the model may be cleared.
        _model.RejectTrading(_model.PartnerId);
        base.OnEscapePressed();
    }

    private void SendTradingRequest(User user)
    {
        // Only a player who is among the enemies on this map can be invited; for others nothing is
        // sent and no partner is set.
        if (!_entityViewService.Enemies.ContainsKey(user.Id))
        {
            Publish(new ShowPopupSignal(LangResources.Trading.CantTradeWithUserNotOnMap));
            return;
        }

        _spinnerController.Show(WaitingType.Trading, CancelDelaySeconds, SpinnerPriority.None);
        _model.SendTradingRequest(user);
    }

    private void RejectTradingAndCloseView()
    {
        // Several paths lead here, one of them through a deferred task, so the trade may have
        // ended by now. Without this test a rejection would go to the number that stands for no
        // partner.
        if (!IsTradingInitiated)
            return;
        _model.RejectTrading(_model.PartnerId);
        CloseView();
    }

    /// <summary>A refused invitation reaches nobody, so the wait for an answer would never end.</summary>
    private void OnTradeActionFailed()
    {
        if (IsShown)
        {
            RejectTradingAndCloseView();
        }
        else if (IsTradingInitiated && _model.TradeContract == null)
        {
            // No contract has come yet, so the failed action is taken for the invitation. It is
            // only cleaned up here, and no rejection is sent.
            _spinnerController.Close(WaitingType.Trading);
            CloseView();
        }
    }

    /// <summary>Cancelling the wait for an answer takes the invitation back.</summary>
    private void OnWaitInterrupted(WaitingType type)
    {
        // Other waits use the same spinner, so the type is checked. With the window open, the wait
        // for an answer is over and an interruption must not end the trade.
        if (type == WaitingType.Trading && !IsShown)
            RejectTradingAndCloseView();
    }

    private void OnTradingContractReceived(pTradeEvent e)
    {
        // An empty contract stands in for a missing one, so the tests below need no null checks.
        var contract = e.Contract ?? new pTradeContract();
        // During a trade, contracts with anyone else are dropped, so a third player's invitation
        // brings up no question.
        if (IsTradingInitiated && contract.PartnerId != _model.PartnerId)
            return;
        // A decision counts only when it is present: a missing one means undecided, and only a
        // present false is a refusal.
        var refused = contract is { HasPartnerDecision: true, PartnerDecision: false };
        // Tested before the sender is looked at, because the last agreement can come from either
        // player.
        if (contract is { HasMyDecision: true, MyDecision: true, HasPartnerDecision: true, PartnerDecision: true })
        {
            CompleteDeal();
        }
        else if (e.SourcePlayer?.User?.Id == _account.Id)
        {
            if (contract is { HasMyDecision: true, MyDecision: false })
            {
                // A muted player's refusal shows no notice, unless it answers this player's own offer.
                if (IsTradingInitiated || !Prefs.MutedEnemyIdsList.Contains(contract.PartnerId))
                    End(LangResources.Trading.CommonDealRejectedPopup);
            }
            else if (IsTradingInitiated)
            {
                // Otherwise it is the echo of the last offer, which came after the end.
                _model.UpdateTradeContract(contract);
            }
        }
        else
        {
            // Anything from the other side ends the wait for an answer, be it a yes or a no.
            _spinnerController.Close(WaitingType.Trading);
            if (!IsTradingInitiated)
            {
                // Without a trade, only a contract the other side has not decided on is an
                // invitation. A late refusal carries a decision and is passed over.
                if (!contract.HasPartnerDecision && e.SourcePlayer?.User is { } inviter)
                    OnInvited(inviter);
            }
            else if (refused)
            {
                AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsInvitationRejected);
                End(LangResources.Trading.PartnerRejectedTradingOffer);
            }
            else
            {
                // The model takes the contract before ShowView, because the view draws from the
                // model.
                _model.UpdateTradeContract(contract);
                // The first contract without a decision, while the window is still closed, means
                // that the partner accepted the invitation.
                if (IsShown || contract.HasPartnerDecision)
                    return;
                AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsInvitationAccepted);
                ShowView();
            }
        }
    }

    private void CompleteDeal()
    {
        Publish(new ShowPopupSignal(LangResources.Trading.DealCompletedPopup, soundKey: GuiAudioType.TradeComplete, enqueue: false));
        // Counted before CloseView clears the model. Filled slots are counted, not single items: a
        // stack of 64 and a stack of 1 make 2.
        AnalyticsWrapper.LogEventWithHeaders(
            TradingConstants.AnalyticsDealCompleted,
            (TradingConstants.AnalyticsItemsTraded, _model.MyOfferItems.Count(static slot => !slot.ItemStack.IsEmpty)));
        CloseView();
    }

    private void End(string message)
    {
        // The notice also appears when no trade is on, for example for the echo of a declined
        // invitation; only the closing needs a partner.
        Publish(new ShowPopupSignal(message, enqueue: false));
        if (IsTradingInitiated)
            CloseView();
    }

    private void OnInvited(pUser inviter)
    {
        // An invitation from a muted player is declined at once, without a popup.
        if (Prefs.MutedEnemyIdsList.Contains(inviter.Id))
        {
            _model.RejectTrading(inviter.Id);
            return;
        }

        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsInvitationReceived);
        // Shared by the buttons and the timeout, so that only the first of them counts. The
        // timeout runs even after a click, and without this flag it could send a second answer.
        var answered = false;
        var question = new ShowPopupSignal(string.Format(LangResources.Trading.PlayerInvitesToTradePopup, inviter.Nickname),
            LangResources.Trading.AcceptTradingButton, LangResources.Trading.DeclineTradingButton, LangResources.Trading.AlwaysDeclineToggle,
            positiveAction: () => Answer(true), negativeAction: () => Answer(false), neutralAction: () =>
            {
                _optionsService.SetEnemyMuted(inviter.Id, true);
                Answer(false);
            });
        Publish(question);
        // After 6 seconds, 6000 ms, the popup is withdrawn and the invitation counts as declined.
        Tasks.Map.Schedule(() =>
        {
            Withdraw();
            Answer(false);
        }, TradingConstants.RequestApprovalTimeSeconds * 1000);
        // With the map or the connection, those who would hear the answer are gone.
        Tasks.Map.Token.Register(Withdraw);

        void Withdraw() => Publish(new WithdrawPopupSignal(question.Model));

        void Answer(bool accepted)
        {
            if (answered)
                return;
            answered = true;
            // Another trade may have begun while the popup was open; then neither a yes nor a no
            // is sent, and the running trade keeps its partner.
            if (IsTradingInitiated)
                return;
            if (!accepted)
            {
                _model.RejectTrading(inviter.Id);
                return;
            }

            // Sets the partner, which the window shows as soon as it opens.
            _model.AcceptTrading(inviter);
            ShowView();
        }
    }

    private void OnPrivateChatMessageReceived(pUser source, long targetUserId, string message)
    {
        // Messages that come while chat is off or no trade is on are dropped, not kept for later.
        if (!Prefs.EnableChat.Value || !IsTradingInitiated)
            return;
        // The sender's id decides the style: the player's own lines have the name in angle
        // brackets and other colours.
        _model.AppendChatMessage(source.Id == _account.Id
            ? $"[09DE11]<{source.Nickname}>[-] [7800FF]{message}"
            : $"[FF7200]{source.Nickname}[-] [FF00E4]{message}");
    }
}
