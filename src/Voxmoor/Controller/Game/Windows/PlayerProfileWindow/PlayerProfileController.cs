/*
 * Runs the player's profile window: skin, nickname, clan, stats, currency and two privacy
 * settings. A signal opens it for a logged-in account, and the view's clicks come back through
 * IPlayerProfileController. Settings and nickname go to the server by the same action, so their
 * refusals arrive together in OnRefused. A nickname passes from AskForNickname to Save, and each
 * failed check or explained refusal leads through Explain back to the input dialog.
 */
using GameEngine.Injection;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.View.Game.Windows.PlayerProfileWindow;

namespace Voxmoor.Controller.Game.Windows.PlayerProfileWindow;

public interface IPlayerProfileController
{
    void OnRejectClanInvitationChanged(bool value);

    void OnRejectTradeInvitationChanged(bool value);

    void OnChangeSkinClicked();

    void OnChangeNicknameClicked();

    void OnShowClanClicked();

    void OnShowStatsClicked();

    void OnAddCoinsClicked();

    void OnAddGemsClicked();
}

public sealed class PlayerProfileController(IAccount account, IProcessActionService processActionService, IToolsService toolsService,
    LazyInject<IPlayerStatsWindowController> statsWindow, Container container) : ViewController<PlayerProfileView>, IPlayerProfileController
{
    /// <summary>
    /// Taken from the signal that opened the window. It bars a change of nickname during a game.
    /// </summary>
    private bool _playerInGame;

    /// <summary>On its way to the server.</summary>
    private string _newNickname = "";

    /// <summary>
    /// Null means that no price is asked: either the waiting time is over and the change is free,
    /// or the shop offers no such item. AskForNickname tells the two apart by the time left.
    /// </summary>
    private Money? NicknamePrice => account.FreeNicknameChangeTimeLeft <= 0 ? null : SharedLoggedInContext.Instance.ServicesShop?.GetNicknameChange()?.Price;

    /// <summary>
    /// Passes the account's present value along, so that ChangeSetting can put the switch back.
    /// </summary>
    public void OnRejectClanInvitationChanged(bool value) => ChangeSetting(value, account.RejectsClanInvitations,
        View.SetRejectsClanInvitationsSelected, new UpdateUserModel { RejectsClanInvitations = value });

    public void OnRejectTradeInvitationChanged(bool value) => ChangeSetting(value, account.RejectsTradeInvitations,
        View.SetRejectsTradeInvitationsSelected, new UpdateUserModel { RejectsTradeInvitations = value });

    public void OnChangeSkinClicked() => Publish(new ShowEditSkinSignal());

    public void OnChangeNicknameClicked()
    {
        if (_playerInGame)
            Publish(new ShowPopupSignal(LangResources.Options.CantChangeNickWhenInGame));
        else
            AskForNickname(Prefs.Nickname.Value);
    }

    public void OnShowClanClicked() => Publish(new ShowClanViewSignal());

    public void OnShowStatsClicked() => statsWindow.Value.Show(account.Stats);

    public void OnAddCoinsClicked() => Publish(new ShowAddCurrencySignal(Currency.Coins));

    public void OnAddGemsClicked() => Publish(new ShowAddCurrencySignal(Currency.Gems));

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowPlayerProfileSignal>(signal =>
        {
            // A repeated signal leaves the open window and its in-game flag as they are.
            if (IsShown)
                return;
            if (!account.IsLoggedIn)
            {
                Publish(new ShowDialogSignal(LangResources.Errors.ErrorConnection).Error());
                return;
            }

            _playerInGame = signal.InGame;
            // The inventory is resolved only for a player in a game. Elsewhere the view gets no
            // armour and an empty stack.
            var inventory = signal.InGame ? container.Resolve<IPlayerInventory>() : null;
            View.Initialize(inventory?.ArmorInventory, inventory?.CurrentItem ?? ItemStack.Empty, !signal.InGame);
            ShowView();
        });
        // An updated account ends the wait for an answer, so the name kept for a refusal is
        // dropped.
        SubscribeWhenShown<AccountUpdatedSignal>(_ => _newNickname = "");
        SubscribeToActionFailed(pMessage.Types.Type.UpdateUserAccountAction, signal => OnRefused(signal.Error), true);
    }

    private void ChangeSetting(bool value, bool current, Action<bool> show, UpdateUserModel update)
    {
        // Also stops a loop: if putting the switch back reports a change, that value equals the
        // account's and ends here.
        if (value == current)
            return;
        if (processActionService.IsOnline)
        {
            processActionService.UpdateUserAccountAction(update);
            return;
        }

        // Offline nothing is sent, so the switch returns to what the account holds, and a popup
        // tells the player where he can change it.
        show(current);
        Publish(new ShowPopupSignal(LangResources.Options.GetBackToMainMenuToChangeSetting));
    }

    private void AskForNickname(string text)
    {
        var (settings, left, price) = (toolsService.SetupProtocolSettings, account.FreeNicknameChangeTimeLeft, NicknamePrice);
        // Days drops the remainder: 36 hours left are shown as 1 day, and less than 24 hours as 0.
        var wait = left <= 0 ? " " : string.Format(LangResources.Messages.FreeInDays, TimeSpan.FromMilliseconds(left).Days);
        // The last argument of the description marks the case where the free change is not yet due
        // and the shop names no price either.
        Publish(new ShowInputDialogSignal(LangResources.Messages.NicknameChange)
            .Input(LangResources.Messages.EnterNameLabel, false, text, settings.MaxNicknameLength)
            .WithDescription(string.Format(LangResources.Messages.NicknameChangeDescription, settings.FreeNicknameChangeDays, wait), price,
                left > 0 && price == null)
            .On(LangResources.Clans.SaveButton, Save).OnCancel());
    }

    private void Save(string name)
    {
        var settings = toolsService.SetupProtocolSettings;
        // The name goes in by ref, so the comparison and the request below use it as the validator
        // leaves it. A null result means that it is valid.
        if (UserTextValidator.ValidatePlayerName(ref name, settings.MinNicknameLength, settings.MaxNicknameLength) is { } error)
        {
            Explain(error, name);
            return;
        }

        // Saving the present name again costs nothing and sends nothing.
        if (name == Prefs.Nickname.Value)
            return;
        // The price is read anew, since the waiting time may have run out while the dialog was
        // open. A null price must pass this test, because the line that reports missing funds
        // needs a value.
        if (!account.HasEnoughMoney(NicknamePrice))
        {
            Publish(new ShowInsufficientFundsSignal(NicknamePrice!.Value));
            return;
        }

        processActionService.UpdateUserAccountAction(new UpdateUserModel { Nickname = name });
        // Kept so that a refusal as a duplicate can build a proposal from it. The stored nickname
        // is not touched here.
        _newNickname = name;
    }

    private void OnRefused(ActionError error)
    {
        var settings = toolsService.SetupProtocolSettings;
        switch (error)
        {
            // The input opens again with the nickname still in use, not with the refused one.
            case ActionError.InvalidNickname:
                Explain(string.Format(LangResources.ActionErrors.InvalidUsername, settings.MinNicknameLength, settings.MaxNicknameLength),
                    Prefs.Nickname.Value);
                break;
            case ActionError.BadWord:
                Explain(LangResources.Errors.ErrorLoginBadWord, Prefs.Nickname.Value);
                break;
            // Handled without a dialog, which also keeps it from being logged as an unknown error.
            case ActionError.InsufficientFunds:
                break;
            case ActionError.DuplicateNickname:
                // Adds a hyphen and four random characters, so Fox may become Fox-a7Qk. The
                // proposal stands both in the message and in the reopened input.
                var proposal = $"{_newNickname}-{Extensions.RandomAlphaNumericName(4)}";
                _newNickname = "";
                Explain(string.Format(LangResources.ActionErrors.UsernameNotUnique, proposal), proposal);
                break;
            default:
                // Refused privacy settings can end here too, as they use the same action as the
                // nickname.
                Log.Error($"OnUpdateUserAccountFailed [Uncaught error: {error}]");
                Publish(new ShowDialogSignal(LangResources.ActionErrors.InternalServer).Error());
                break;
        }
    }

    /// <summary>And lets the player try again.</summary>
    private void Explain(string error, string nextName) => Publish(new ShowDialogSignal(error).Error().OnOk(() => AskForNickname(nextName)));
}
