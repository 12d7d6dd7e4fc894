/*
 * Holds the form for a clan's name, tag, description, language, logo and joining options, for a
 * new clan as well as an existing one. The code that drives it fills the form through the setters,
 * listens to the events and reads the input properties when the positive button is clicked;
 * nothing is saved or paid for here. The inputs filter characters while the player types, whereas
 * errors found later come back through HighlightErroredField. Hiding the window keeps the typed
 * text, but the back button empties it.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Clans;

public interface ICreateClanView : IReturningView
{
    event Action? PositiveButtonClicked;
    /// <summary>
    /// Raised for the name and the tag, but not for the description, the language or the
    /// checkboxes.
    /// </summary>
    event Action? NameOrTagInputChanged;
    event Action? EditLogoClicked;
    event Action? MoreCoinsButtonClicked;

    /// <summary>
    /// Trimmed like the description, so spaces around the name are not part of what callers see.
    /// The tag is returned just as the field holds it.
    /// </summary>
    string ClanNameInputText { get; }
    string DescriptionInputText { get; }
    string TagInputText { get; }
    string SelectedLanguage { get; }
    bool AutoJoinCheckboxValue { get; set; }
    bool CancelRecruitmentCheckboxValue { get; set; }

    /// <summary>
    /// The flags stand for fields: First is the name, Second the tag and Third the description.
    /// Several may be set at once, and flags beyond these have no effect.
    /// </summary>
    void HighlightErroredField(MultipleInputWindowControllerErrors errors);

    void SetAvailableCoins(long coins);

    /// <param name="price">None: it can't be changed, unless the clan is only being founded.</param>
    void SetEditClanNamePrice(Money? price, bool creation);

    void SetEditClanTagPrice(Money? price, bool creation);

    void SetEditLogoPrice(Money? price, bool creation);

    /// <summary>
    /// Leaves out the language, logo, prices and button states, which have setters of their own and
    /// must be set separately.
    /// </summary>
    void SetInitialView(ClanInfo clanInfo);

    void SetLanguage(string code);

    /// <summary>
    /// Null takes the logo away. Hiding the window does the same, so the logo has to be set again
    /// when the window comes back.
    /// </summary>
    void SetLogoIcon(Texture2D? texture);

    void SetWindowName(string name);

    void SetPositiveButtonName(string name);

    void SetPositiveButtonActive(bool isActive);

    void SetPositiveButtonPrice(long amount);

    void SetRecruitmentCancellationCheckboxActive(bool isActive);
}

/// <summary>The form of a clan, to found one or to change it.</summary>
public sealed class CreateClanView : ClanWindow, ICreateClanView
{
    [Specify("SafeArea/Content/ClanNameHeaderLabel")] private readonly Label _clanNameHeaderLabel = null!;
    [Specify("SafeArea/Content/ClanNameInput")] private readonly UIInputAdvanced _clanNameInput = null!;
    [Specify("SafeArea/Content/ClanNameInput/Price", CreateIfMissing = true)] private readonly PriceBadge _editClanNamePrice = null!;
    [Specify("SafeArea/Content/TagHeaderLabel")] private readonly Label _tagHeaderLabel = null!;
    [Specify("SafeArea/Content/TagInput")] private readonly UIInputAdvanced _tagInput = null!;
    [Specify("SafeArea/Content/TagInput/Price", CreateIfMissing = true)] private readonly PriceBadge _editTagPrice = null!;
    [Specify("SafeArea/Content/DescriptionHeaderLabel")] private readonly Label _descriptionHeaderLabel = null!;
    [Specify("SafeArea/Content/DescriptionInput")] private readonly UIInputAdvanced _descriptionInput = null!;
    [Specify("SafeArea/Content/LanguageButton", CreateIfMissing = true)] private readonly LanguageDropDown _languageDropDown = null!;
    [Specify("SafeArea/Content/AutoJoinCheckbox")] private readonly Toggle _autoJoinCheckbox = null!;
    [Specify("SafeArea/Content/AutoJoinCheckbox/Label")] private readonly Label _autoJoinCheckboxLabel = null!;
    [Specify("SafeArea/Content/CancelRecruitmentCheckbox")] private readonly Toggle _cancelRecruitmentCheckbox = null!;
    [Specify("SafeArea/Content/CancelRecruitmentCheckbox/Label")] private readonly Label _cancelRecruitmentCheckboxLabel = null!;
    [Specify("SafeArea/Content/ClanLogoTexture")] private readonly TextureWidget _clanLogoTexture = null!;
    [Specify("SafeArea/Content/EditLogoButton")] private readonly UIButtonAdv _editLogoButton = null!;
    [Specify("SafeArea/Content/EditLogoButton/Price", CreateIfMissing = true)] private readonly PriceBadge _editLogoPrice = null!;
    [Specify("SafeArea/Content/PositiveButton")] private readonly UIButtonAdv _positiveButton = null!;
    [Specify("SafeArea/Content/PositiveButton/Price", CreateIfMissing = true)] private readonly PriceBadge _positiveButtonPrice = null!;
    [Specify("SafeArea/Plank/MoreCoinsButton")] private readonly UIButtonAdv _moreCoinsButton = null!;

    public CreateClanView([Resource("View/Clans/CreateClan", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        IPoolableFactory<IStringDropDownItem> dropDownItemFactory) : base(obj, localizationService)
    {
        _clanNameInput.CharacterLimit = GameConstants.MaxClanNameLength;
        // The validator sees one character at a time and returns '\0' in place of one that fails
        // the check. Rules about the whole text, such as a least length, can't be kept here.
        _clanNameInput.Validator = static (_, _, c) => UserTextValidator.IsValidNameSymbol(c) ? c : '\0';
        _tagInput.CharacterLimit = GameConstants.ClanTagLength;
        // Letters are put in upper case while they are typed, so "ab1" arrives as "AB1" and
        // callers needn't convert it. The invariant form keeps the result the same in all system
        // languages; under Turkish rules "i" would become a dotted capital.
        _tagInput.Validator = static (_, _, c) => UserTextValidator.CheckLatinLettersAndNumbers(c) ? char.ToUpperInvariant(c) : '\0';
        _descriptionInput.CharacterLimit = GameConstants.MaxClanDescriptionLength;
        _descriptionInput.Validator = static (_, _, c) => UserTextValidator.IsValidChatMessageSymbol(c) ? c : '\0';
        // Each pass of the loop has its own variable, so a handler switches off the error frame of
        // its own field only. The other frames stay until their fields change too.
        foreach (var input in new[] { _clanNameInput, _tagInput, _descriptionInput })
            input.ChangeHandlers.Add(() => input.ValidationFrameSprite!.Enabled = false);
        // These handlers are added after the ones above, for the two fields whose changes
        // subscribers want to hear about.
        foreach (var input in new[] { _clanNameInput, _tagInput })
            input.ChangeHandlers.Add(() => NameOrTagInputChanged?.Invoke());
        // Filled once, when the window is built, so that SetLanguage has entries to choose from
        // before the first showing. Unlike the filter in the clan list, no entry for all languages
        // is added.
        _languageDropDown.Fill(dropDownItemFactory, localizationService);
        // A click takes the same path as a call from outside, so SelectedLanguage and the
        // drop-down change together.
        _languageDropDown.Clicked += SetLanguage;
        _positiveButton.Clicked += () =>
        {
            // Closed first, so the list doesn't stay open over whatever a subscriber shows next.
            _languageDropDown.Close();
            PositiveButtonClicked?.Invoke();
        };
        _editLogoButton.Clicked += () => EditLogoClicked?.Invoke();
        _moreCoinsButton.Clicked += () => MoreCoinsButtonClicked?.Invoke();
        // A click on the content area beside the list closes it as well.
        Content.GetUIEventListener().Clicked += _ => _languageDropDown.Close();
        if (Constants.IsAlternativeDesign)
            ChangeInterfaceDesign();
    }

    public event Action? PositiveButtonClicked;
    public event Action? NameOrTagInputChanged;
    public event Action? EditLogoClicked;
    public event Action? MoreCoinsButtonClicked;

    public string ClanNameInputText => _clanNameInput.Value.Trim();
    public string DescriptionInputText => _descriptionInput.Value.Trim();
    public string TagInputText => _tagInput.Value;
    /// <summary>
    /// Changes only through SetLanguage and holds what the drop-down returned from Choose, not
    /// necessarily the code that was passed in. It's empty until the first call.
    /// </summary>
    public string SelectedLanguage { get; private set; } = "";
    public bool AutoJoinCheckboxValue { get => _autoJoinCheckbox.Value; set => _autoJoinCheckbox.Value = value; }
    public bool CancelRecruitmentCheckboxValue { get => _cancelRecruitmentCheckbox.Value; set => _cancelRecruitmentCheckbox.Value = value; }

    /// <summary>The first wrong field gets the focus.</summary>
    public void HighlightErroredField(MultipleInputWindowControllerErrors errors)
    {
        // Goes from the last field to the first because each Select takes the focus from the one
        // before. With First and Third set, the description and then the name are framed and
        // selected: both frames stay on, and the focus ends on the name.
        Mark(_descriptionInput, MultipleInputWindowControllerErrors.Third);
        Mark(_tagInput, MultipleInputWindowControllerErrors.Second);
        Mark(_clanNameInput, MultipleInputWindowControllerErrors.First);

        void Mark(UIInputAdvanced input, MultipleInputWindowControllerErrors error)
        {
            // A field without an error is skipped and its frame isn't switched off. Frames go away
            // when the field changes or on the way back.
            if (!errors.HasFlag(error))
                return;
            input.ValidationFrameSprite!.Enabled = true;
            input.Select();
        }
    }

    public void SetAvailableCoins(long coins) => _moreCoinsButton.Text = $"{coins}";

    public void SetEditClanNamePrice(Money? price, bool creation) => SetPrice(_clanNameInput, _editClanNamePrice, price, creation);

    public void SetEditClanTagPrice(Money? price, bool creation) => SetPrice(_tagInput, _editTagPrice, price, creation);

    /// <summary>
    /// Follows the same rule as SetPrice, but on a button, which is made inactive as a whole
    /// instead of losing its collider.
    /// </summary>
    public void SetEditLogoPrice(Money? price, bool creation)
    {
        _editLogoButton.IsActive = creation || price != null;
        _editLogoPrice.Show(price, _editLogoButton.Label!);
    }

    /// <summary>
    /// The values are set at once, but the description's position is reset a frame later and only
    /// if the window is shown by then.
    /// </summary>
    public void SetInitialView(ClanInfo clanInfo)
    {
        _clanNameInput.Value = clanInfo.Name;
        _descriptionInput.Value = clanInfo.Description;
        AutoJoinCheckboxValue = clanInfo.IsAutoJoined;
        CancelRecruitmentCheckboxValue = clanInfo.IsRecruitmentCancelled;
        _tagInput.Value = clanInfo.Tag;
        // How high the text is shows only in the field's real width.
        WhenLaidOut(_descriptionInput.ResetPosition);
    }

    public void SetLanguage(string code) => SelectedLanguage = _languageDropDown.Choose(code);

    public void SetLogoIcon(Texture2D? texture) => _clanLogoTexture.MainTexture = texture;

    public void SetWindowName(string name) => Label.Text = name;

    public void SetPositiveButtonName(string name) => _positiveButton.Text = name;

    public void SetPositiveButtonActive(bool isActive) => _positiveButton.IsActive = isActive;

    public void SetPositiveButtonPrice(long amount) => _positiveButtonPrice.Show(Money.Coins(amount), _positiveButton.Label!);

    public void SetRecruitmentCancellationCheckboxActive(bool isActive) => _cancelRecruitmentCheckbox.SceneObject.SetActive(isActive);

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _clanNameHeaderLabel.Text = LangResources.Clans.ClanName;
        _tagHeaderLabel.Text = LangResources.Clans.Tag;
        _descriptionHeaderLabel.Text = LangResources.Clans.Description;
        _clanNameInput.SetDefaultText(LangResources.Clans.InputClanNamePlaceholder);
        _tagInput.SetDefaultText(LangResources.Clans.InputTagPlaceholder);
        _descriptionInput.SetDefaultText(LangResources.Clans.InputDescriptionPlaceholder);
        _autoJoinCheckboxLabel.Text = LangResources.Clans.AutoJoinCheckboxLabel;
        _cancelRecruitmentCheckboxLabel.Text = LangResources.Clans.CancelRecruitmentLabel;
        _editLogoButton.Text = LangResources.Clans.EditLogoButton;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _languageDropDown.Close();
        // Drops the reference to the logo, so a hidden window doesn't show the old one when it
        // opens for another clan.
        SetLogoIcon(null);
    }

    /// <summary>
    /// Empties the form, which OnHidden doesn't do: text survives when the window is only covered
    /// or hidden, but not when the player goes back. The base call comes first, so the way back is
    /// taken before the fields are cleared.
    /// </summary>
    protected override void BackButtonOnClicked()
    {
        _languageDropDown.Close();
        base.BackButtonOnClicked();
        foreach (var input in new[] { _clanNameInput, _tagInput, _descriptionInput })
        {
            input.ClearInput();
            input.ValidationFrameSprite!.Enabled = false;
        }

        // Comes last, so the button ends up inactive even if clearing the name or tag leads a
        // NameOrTagInputChanged subscriber to switch it on.
        SetPositiveButtonActive(false);
    }

    /// <summary>
    /// Locks a field by switching off its collider, so it can't be clicked. While a clan is being
    /// founded the field is open with or without a price. Otherwise a price of 100 leaves it open,
    /// and null locks it.
    /// </summary>
    private static void SetPrice(UIInputAdvanced input, PriceBadge badge, Money? price, bool creation)
    {
        input.GetComponent<BoxCollider>()!.Enabled = creation || price != null;
        badge.Show(price, input.Label!);
    }

    /// <summary>
    /// Called once from the constructor, and only in the alternative design. The widgets must be
    /// bound by then, the drop-down's button included.
    /// </summary>
    private void ChangeInterfaceDesign()
    {
        foreach (var input in new[] { _clanNameInput, _tagInput, _descriptionInput })
            input.Background!.Color = Constants.SearchInputBackground;
        AlternativeDesign.UpdateButtonColors(_positiveButton, _editLogoButton, _languageDropDown.Button);
    }
}
