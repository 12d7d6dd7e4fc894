/*
 * Opens a window for one clan, with a positive button whose caption and action depend on how the
 * player may enter. With an invitation or an auto-join clan the click sends the join request
 * itself; otherwise it hands over to the request window. Joining is noticed in two steps:
 * ClanJoinedSignal or AccountUpdatedSignal marks the clan as joined, and a MyClanUpdatedSignal
 * after that closes this window and opens the player's own clan. The extension class at the end
 * gives clan windows a spinner with a short cancel delay.
 */
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

public interface IClanInfoController
{
    void Show(pClan selectedClan, bool receivedInvitation);
}

/// <summary>Shows one clan, and lets the player in: at once, by an invitation or by a request.</summary>
public sealed class ClanInfoController(
    IClanLogosContainer clanLogosContainer, IAccount account, IClansService clansService, ISpinnerController spinnerController,
    MyClanController myClanController, IRequestToJoinClanController requestToJoinClanController)
    : ViewController<IClanInfoWindowView>, IClanInfoController
{
    private pClan _selectedClan = new();
    private bool _receivedInvitation;
    private bool _joinedToSelectedClan;

    public async void Show(pClan selectedClan, bool receivedInvitation)
    {
        if (IsShown)
            return;
        (_selectedClan, _receivedInvitation, _joinedToSelectedClan) = (selectedClan, receivedInvitation, false);
        // An invitation outranks auto-join, so an invited player sees the accept caption even if
        // the clan is auto-joined.
        var caption = receivedInvitation ? LangResources.Clans.AcceptInvitationButton
            : selectedClan.IsAutoJoined ? LangResources.Clans.JoinButton
            : LangResources.Clans.RequestJoinButton;
        View.SetModel(new ClanInfoWindowViewModel(selectedClan, caption, receivedInvitation));
        UpdatePositiveButton();
        View.SetLogoTexture(null);
        ShowView();
        spinnerController.ShowShortWait(MessageType.LoadImageAction);
        var logo = await clanLogosContainer.GetIconAsync((long)selectedClan.ImageId);
        // During the wait the window may have been closed and opened for another clan; the spinner
        // and the logo then belong to that later call and must be left alone.
        if (!ReferenceEquals(_selectedClan, selectedClan))
            return;
        spinnerController.Close(WaitingType.None, MessageType.LoadImageAction);
        if (IsShown)
            View.SetLogoTexture(logo.Texture);
    }

    public override void CloseView()
    {
        spinnerController.Close(WaitingType.None, MessageType.LoadImageAction);
        spinnerController.Close(WaitingType.None, MessageType.JoinClanAction);
        base.CloseView();
    }

    protected override void Init(IClanInfoWindowView view)
    {
        base.Init(view);
        view.PositiveButtonClicked += () =>
        {
            if (!_receivedInvitation && !_selectedClan.IsAutoJoined)
            {
                requestToJoinClanController.Show(_selectedClan);
                return;
            }

            clansService.RequestJoinToClan(_selectedClan.Id, "");
            spinnerController.ShowShortWait(MessageType.JoinClanAction);
        };
        view.RejectButtonClicked += () =>
        {
            clansService.RejectInviteToClan(_selectedClan.Id);
            CloseView();
        };
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<ClanJoinedSignal>(_ =>
        {
            spinnerController.Close(WaitingType.None, MessageType.JoinClanAction);
            CheckJoined();
        });
        SubscribeWhenShown<AccountUpdatedSignal>(_ => CheckJoined());
        SubscribeWhenShown<MyClanUpdatedSignal>(_ =>
        {
            UpdatePositiveButton();
            if (!_joinedToSelectedClan)
                return;
            CloseView();
            myClanController.ShowView();
        });
    }

    /// <summary>
    /// Because of |= the flag, once true, stays true until the next Show. A player without a clan
    /// has a null ClanId, which equals no clan's id.
    /// </summary>
    private void CheckJoined() => _joinedToSelectedClan |= account.ClanId == _selectedClan.Id;

    /// <summary>
    /// For a player without a clan, an open clan activates the button and a closed one does so only
    /// with an invitation. A player who is in a clan gets it inactive, invited or not.
    /// </summary>
    private void UpdatePositiveButton() =>
        View.SetPositiveButtonActive(account.ClanId == null && (_receivedInvitation || !_selectedClan.IsClosed));
}

internal static class SpinnerExtensions
{
    /// <summary>
    /// Shared by the applicants, clan info and create windows, so a new value changes the wait in
    /// all of them.
    /// </summary>
    private const int CancelDelaySeconds = 3;

    /// <summary>For requests that are answered soon; the player needn't wait for ever.</summary>
    public static void ShowShortWait(this ISpinnerController spinner, MessageType? request = null) =>
        spinner.Show(WaitingType.None, CancelDelaySeconds, SpinnerPriority.None, request);
}
