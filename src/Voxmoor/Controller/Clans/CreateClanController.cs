/*
 * Runs the window in which a player gives a new clan its name, tag, description, language and
 * logo, at a price in coins. A click on the positive button checks the input, then the coins, and
 * only then sends the request. The outcome comes as MyClanUpdatedSignal, which closes the window,
 * or as ActionFailedSignal, which highlights the field at fault. The request kind, the logo, the
 * price and the reactions are virtual, so a derived window can reuse the same flow for another
 * clan action.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using Voxmoor.Controller.Clans.IconEditor;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.View.Clans;
using MessageKind = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Controller.Clans;

using Errors = MultipleInputWindowControllerErrors;

/// <summary>Founds a clan.</summary>
public class CreateClanController(
    IClansService clansService, ISpinnerController spinnerController, LazyInject<IClanIconCreationService> clanIconCreationService, IAccount account,
    LazyInject<ClanIconEditorController> clanIconEditorController) : ViewController<ICreateClanView>
{
    /// <summary>
    /// True from the sending of the request until the action fails or the window is closed or shown
    /// anew. It blocks a second request and tells OnMyClanUpdated whether the clan is the one asked
    /// for here.
    /// </summary>
    private bool _waitingClanCreation;

    protected IClansService ClansService { get; } = clansService;

    protected ISpinnerController SpinnerController { get; } = spinnerController;

    protected IAccount Account { get; } = account;

    protected IClanIconCreationService Icon => clanIconCreationService.Value;

    /// <summary>In coins.</summary>
    protected long TotalPrice { get; set; }

    /// <summary>
    /// The spinner is both shown and closed under this kind, so an override changes the two
    /// together and they still match.
    /// </summary>
    protected virtual MessageKind Request => MessageKind.CreateClanAction;

    protected virtual bool IsRecruitmentCancellationCheckboxActive => false;

    protected virtual Texture2D? Logo => Icon.FinalIconTexture;

    public override void ShowView()
    {
        _waitingClanCreation = false;
        base.ShowView();
        RefreshView();
        View.SetAvailableCoins(Account.Coins);
        View.SetRecruitmentCancellationCheckboxActive(IsRecruitmentCancellationCheckboxActive);
        // Comes after RefreshView because it reads the name and tag inputs, which an override of
        // RefreshView may have filled.
        UpdatePositiveButtonActivity();
    }

    public override void CloseView()
    {
        SpinnerController.Close(WaitingType.None, Request);
        _waitingClanCreation = false;
        base.CloseView();
    }

    protected override void Init(ICreateClanView view)
    {
        base.Init(view);
        // Also when the player comes back from the logo's window.
        view.BecameVisible += () =>
        {
            Icon.Load();
            view.SetLogoIcon(Logo);
        };
        view.NameOrTagInputChanged += ViewOnNameOrTagInputChanged;
        view.PositiveButtonClicked += ViewOnPositiveButtonClicked;
        view.EditLogoClicked += () => clanIconEditorController.Value.ShowView();
        view.MoreCoinsButtonClicked += () => Publish(new ShowAddCurrencySignal(Currency.Coins));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<AccountUpdatedSignal>(_ => View.SetAvailableCoins(Account.Coins));
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => OnShopUpdated());
        SubscribeWhenShown<MyClanUpdatedSignal>(_ => OnMyClanUpdated());
        Subscribe<ActionFailedSignal>(signal =>
        {
            // The "or" belongs to the pattern, so IsShown is required for either kind of action.
            if (IsShown && signal.ActionType is MessageKind.CreateClanAction or MessageKind.UpdateClanAction)
                HandleActionError(signal);
        });
    }

    protected virtual void OnShopUpdated() => UpdatePositiveButtonPrice();

    /// <summary>
    /// There are three outcomes: an empty MyClanInfo leaves the window open, a clan that wasn't
    /// awaited here just closes it, and the awaited one closes it and offers to invite friends. The
    /// flag must be read before CloseView, which clears it.
    /// </summary>
    protected virtual void OnMyClanUpdated()
    {
        // An invitation is news of a clan, too.
        if (ClansService.MyClanInfo.IsEmpty)
            return;
        if (!_waitingClanCreation)
        {
            CloseView();
            return;
        }

        CloseView();
        Publish(new ShowDialogSignal(LangResources.Clans.InviteFriendsToClanMessage).OnOk(() => Publish(new ShowInviteToClanSignal())));
    }

    protected virtual void ViewOnNameOrTagInputChanged() => UpdatePositiveButtonActivity();

    protected virtual void UpdatePositiveButtonPrice()
    {
        TotalPrice = ClansService.GetCreateClanPrice();
        View.SetPositiveButtonPrice(TotalPrice);
    }

    /// <summary>
    /// First, Second and Third stand for the name, tag and description inputs: DuplicateClanTag
    /// gives Second, for example, and an error tied to none of the three gives Ok. Clearing the
    /// flag lets the player send the corrected input again.
    /// </summary>
    protected virtual void HandleActionError(ActionFailedSignal signal)
    {
        _waitingClanCreation = false;
        View.HighlightErroredField(signal.Error switch
        {
            ActionError.DuplicateClanTag or ActionError.InvalidClanTag => Errors.Second,
            ActionError.BadWord or ActionError.InvalidClanDescription => Errors.Third,
            ActionError.DuplicateClanName or ActionError.InvalidClanName => Errors.First,
            _ => Errors.Ok,
        });
    }

    /// <summary>
    /// Reached only after the input and the coins have passed their checks. The flag is set last,
    /// so an exception while encoding the logo or sending the request doesn't leave the button
    /// blocked.
    /// </summary>
    protected virtual void HandlePositiveButtonClick()
    {
        if (_waitingClanCreation)
            return;
        ClansService.CreateClan(new pClan
        {
            Name = View.ClanNameInputText,
            Tag = View.TagInputText,
            Description = View.DescriptionInputText,
            Language = View.SelectedLanguage,
            IsAutoJoined = View.AutoJoinCheckboxValue,
            Image = Google.Protobuf.ByteString.CopyFrom(Icon.EncodeTextureToPng()),
        });
        SpinnerController.ShowShortWait(Request);
        _waitingClanCreation = true;
    }

    /// <summary>
    /// Sets the captions, the language and the checkbox anew at each opening, but leaves the name,
    /// tag and description inputs as they are. The last call also sets TotalPrice, with which the
    /// coins are compared on a click.
    /// </summary>
    protected virtual void RefreshView()
    {
        View.SetWindowName(LangResources.Clans.CreateClanWindowName);
        View.SetPositiveButtonName(LangResources.Clans.CreateButton);
        View.SetLanguage(Prefs.Account.CurrentLanguage.Value);
        View.AutoJoinCheckboxValue = false;
        View.SetEditClanNamePrice(null, true);
        View.SetEditClanTagPrice(null, true);
        View.SetEditLogoPrice(null, true);
        UpdatePositiveButtonPrice();
    }

    /// <summary>
    /// One character in each input is enough to activate the button; length and content are judged
    /// only on the click, by Check.
    /// </summary>
    private void UpdatePositiveButtonActivity() => View.SetPositiveButtonActive(View.ClanNameInputText.Length > 0 && View.TagInputText.Length > 0);

    /// <summary>
    /// Wrong input is reported before a lack of coins. Coins equal to the price suffice: 500 coins
    /// pay a price of 500. A bad word is complained of once here, however many fields hold one,
    /// whereas other faults get their popups inside Check.
    /// </summary>
    private void ViewOnPositiveButtonClicked()
    {
        var errors = Check(out var hasBadWord);
        if (errors != Errors.Ok)
        {
            if (hasBadWord)
                Complain(LangResources.Errors.BadWord);
            View.HighlightErroredField(errors);
        }
        else if (Account.Coins >= TotalPrice)
        {
            HandlePositiveButtonClick();
        }
        else
        {
            Publish(new ShowInsufficientFundsSignal(Currency.Coins));
        }
    }

    /// <summary>
    /// Goes through all three fields and collects a flag for each wrong one, but within a field the
    /// first failed test ends the checking. A name that is too short together with a bad word in
    /// the tag yields First | Second and hasBadWord true: the popup about the length is published
    /// here, the one about the bad word by the caller.
    /// </summary>
    private Errors Check(out bool hasBadWord)
    {
        var (name, tag) = (View.ClanNameInputText, View.TagInputText);
        var errors = Errors.Ok;
        hasBadWord = false;
        if (name.Length < GameConstants.MinClanNameLength)
            Complain(LangResources.Clans.InvalidClanNameLength, ref errors, Errors.First);
        else if (BadWordFilter.ContainsBadWord(name))
            (hasBadWord, errors) = (true, Errors.First);
        else if (!name.All(UserTextValidator.IsValidNameSymbol))
            Complain(LangResources.Clans.IllegalClanNameSymbol, ref errors, Errors.First);

        // The length has to match exactly, unlike the name's, which only has a minimum here.
        if (tag.Length != GameConstants.ClanTagLength)
            Complain(LangResources.Clans.InvalidClanTag, ref errors, Errors.Second);
        else if (BadWordFilter.ContainsBadWord(tag))
            (hasBadWord, errors) = (true, errors | Errors.Second);

        if (BadWordFilter.ContainsBadWord(View.DescriptionInputText))
            (hasBadWord, errors) = (true, errors | Errors.Third);
        return errors;
    }

    private void Complain(string text, ref Errors errors, Errors error)
    {
        Complain(text);
        errors |= error;
    }

    private void Complain(string text) => Publish(new ShowPopupSignal(text, enqueue: false));
}
