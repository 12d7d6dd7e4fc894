/*
 * Shows the clan list with its search field, language filter and toggle, and turns what the player
 * does into events without filtering anything itself. The code that drives it hands over a view
 * model with SetModel; Refresh then fills the list from it, while SetSearchInputFromViewModel and
 * OnVisible copy the search text and the language to the widgets. Since these read the same stored
 * model, SetModel has to come before them and before the window is first shown.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.View.Clans;

public interface IClansRatingView : IReturningView
{
    event Action<pClan>? ClanClicked;
    event Action? CreateClanButtonClicked;

    /// <summary>None stands for all languages.</summary>
    event Action<string?>? LanguageFilterSelected;

    /// <summary>
    /// Carries the state the player asks for, which is the opposite of the button's state at the
    /// click.
    /// </summary>
    event Action<bool>? ReceivedInvitationsButtonClicked;
    /// <summary>
    /// Carries the trimmed text. A blank submit is raised too, as an empty string, so subscribers
    /// must handle it.
    /// </summary>
    event Action<string>? SearchInputSubmit;
    event Action<bool>? ShowAllAvailableFilterClicked;

    void ClearClansList();

    void Initialize();

    /// <summary>
    /// Reads the model in both cases, so SetModel must have been called even when the flag is
    /// false.
    /// </summary>
    void Refresh(bool initializeClansList);

    void SelectLanguageFilter(string? languageCode);

    void SetCreateClanButtonActive(bool isActive);

    void SetReceivedInvitationsButtonActive(bool isActive);

    void SetInvitationNotificationActive(bool isActive);

    void SetInvitationsButtonSelected(bool isSelected);

    void SetModel(IClansRatingWindowItemsListViewModel model);

    /// <summary>Locks the filters while an answer is expected.</summary>
    void SetWidgetsActive(bool isActive);

    void SetSearchInputFromViewModel();
}

/// <summary>All clans, the most famous first, for those who look for one.</summary>
public sealed class ClansRatingView : ClanWindow, IClansRatingView
{
    private const string UNIVERSAL_LANGUAGE_KEY = "all";
    private const string UNIVERSAL_LANGUAGE_FLAG_SPRITE = "UniversalFlag";

    [Specify("SafeArea/Content/List")] private readonly IClansRatingItemsList _clansList = null!;
    [Specify("SafeArea/Content/CreateClanButton")] private readonly UIButtonAdv _createClanButton = null!;
    [Specify("SafeArea/Content/ReceivedInvitationsButton")] private readonly UIButtonAdv _receivedInvitationsButton = null!;
    [Specify("SafeArea/Content/ReceivedInvitationsButton/NotificationBadge")] private readonly Sprite _receivedInvitationsBadge = null!;
    [Specify("SafeArea/Content/Filters/SearchInput")] private readonly UIInputAdvanced _searchInput = null!;
    [Specify("SafeArea/Content/Filters/LanguageButton", CreateIfMissing = true)] private readonly LanguageDropDown _languageDropDown = null!;
    [Specify("SafeArea/Content/Filters/ShowAvailableOnlyToggle")] private readonly Toggle _showAvailableOnlyToggle = null!;
    [Specify("SafeArea/Content/Filters/ShowAvailableOnlyToggle/Label")] private readonly Label _showAvailableOnlyLabel = null!;
    [Specify("SafeArea/Content/Filters")] private readonly BoxCollider _lockFilterBoxCollider = null!;
    private readonly IPoolableFactory<IStringDropDownItem> _dropDownItemFactory;
    private IClansRatingWindowItemsListViewModel _model = null!;

    /// <summary>
    /// The body already uses the widgets, so the base constructor has to have bound them by then.
    /// C# runs field initializers before the base constructor, which is why the null! values don't
    /// overwrite what it binds.
    /// </summary>
    public ClansRatingView([Resource("View/Clans/ClansRating", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        IPoolableFactory<IStringDropDownItem> dropDownItemFactory) : base(obj, localizationService)
    {
        _dropDownItemFactory = dropDownItemFactory;
        _receivedInvitationsButton.Selectable = true;
        _receivedInvitationsButton.Clicked += () => ReceivedInvitationsButtonClicked?.Invoke(!_receivedInvitationsButton.IsSelected);
        _createClanButton.Clicked += () => CreateClanButtonClicked?.Invoke();
        // The list reports rows; the clan is taken out here, so subscribers don't depend on the
        // row type.
        _clansList.Clicked += item => ClanClicked?.Invoke(item.GetValue<pClan>()!);
        _languageDropDown.Clicked += code =>
        {
            // The list is closed before the event, so it's already out of the way when a
            // subscriber reacts. The key "all" exists only inside this view: picking it raises
            // null, while any other code, such as "de", goes out unchanged.
            _languageDropDown.Close();
            LanguageFilterSelected?.Invoke(code == UNIVERSAL_LANGUAGE_KEY ? null : code);
        };
        _searchInput.CharacterLimit = GameConstants.MaxClanNameLength;
        _searchInput.SubmitHandlers.Add(OnSearchSubmitted);
        _showAvailableOnlyToggle.Changed += value =>
        {
            // A change made while the window isn't shown, such as a reset by Initialize, must not
            // look like a choice of the player.
            if (IsShown)
                ShowAllAvailableFilterClicked?.Invoke(value);
        };
    }

    public event Action<pClan>? ClanClicked;
    public event Action? CreateClanButtonClicked;
    public event Action<string?>? LanguageFilterSelected;
    public event Action<bool>? ReceivedInvitationsButtonClicked;
    public event Action<string>? SearchInputSubmit;
    public event Action<bool>? ShowAllAvailableFilterClicked;

    public void ClearClansList() => _clansList.Clear();

    public void Initialize()
    {
        ClearClansList();
        _showAvailableOnlyToggle.Set(true, false);
    }

    public void Refresh(bool initializeClansList)
    {
        if (initializeClansList)
            _clansList.SetModel(_model, true);
        // Comes after the model is handed to the list, because a row can be selected only once
        // it's there. Without a selected clan the list's selection is left as it is.
        if (_model.SelectedClan is { } clan)
            _clansList.SelectItemById(clan.Id);
        Invalidate();
    }

    /// <summary>
    /// Null has no language entry to choose, so the button is given the key, flag and label of the
    /// "all" entry directly.
    /// </summary>
    public void SelectLanguageFilter(string? languageCode)
    {
        if (languageCode == null)
            _languageDropDown.Update(UNIVERSAL_LANGUAGE_KEY, UNIVERSAL_LANGUAGE_FLAG_SPRITE, LangResources.Clans.AllLanguagesDropdownLabel);
        else
            _languageDropDown.Choose(languageCode);
    }

    public void SetCreateClanButtonActive(bool isActive) => _createClanButton.IsActive = isActive;

    public void SetReceivedInvitationsButtonActive(bool isActive) => _receivedInvitationsButton.IsActive = isActive;

    public void SetInvitationNotificationActive(bool isActive) => _receivedInvitationsBadge.SceneObject.SetActive(isActive);

    public void SetInvitationsButtonSelected(bool isSelected) => _receivedInvitationsButton.SetColorsSelectedState(isSelected);

    public void SetModel(IClansRatingWindowItemsListViewModel model) => _model = model;

    public void SetWidgetsActive(bool isActive)
    {
        // All three follow one flag, and nothing else in this class turns them back on. Each call
        // with false therefore needs a later one with true, also when the awaited answer fails.
        _languageDropDown.Active = isActive;
        _lockFilterBoxCollider.Enabled = isActive;
        ((GameEngine.Scene.Behaviour)_searchInput).Enabled = isActive;
    }

    public void SetSearchInputFromViewModel()
    {
        if (string.IsNullOrEmpty(_model.SearchClanNameText))
            _searchInput.ClearInput();
        else
            _searchInput.Value = _model.SearchClanNameText;
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.ClansRatingWindowName;
        _createClanButton.Text = LangResources.Clans.CreateClanButton;
        _receivedInvitationsButton.Text = LangResources.Clans.ReceivedInvitationsButton;
        _showAvailableOnlyLabel.Text = LangResources.Clans.ShowClosedClans;
        _searchInput.SetDefaultText(LangResources.Clans.EnterClanName);
    }

    protected override void OnVisible()
    {
        // Raises BecameVisible before the drop-down is filled, so a language that a subscriber
        // puts into the model right away is the one selected below.
        base.OnVisible();
        // Filled at each showing, with the "all" entry added to the languages. The selection has
        // to follow, as it works on the entries just filled in.
        _languageDropDown.Fill(_dropDownItemFactory, LocalizationService!, (UNIVERSAL_LANGUAGE_KEY, LangResources.Clans.AllLanguagesDropdownLabel));
        SelectLanguageFilter(_model.ClanLanguageCode);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _languageDropDown.Close();
    }

    private void OnSearchSubmitted()
    {
        // The submit handler gets no argument, so the text is read from the field. "  wolves "
        // becomes "wolves", which is also kept as the default text; "   " becomes empty, leaves
        // the default text alone and is still passed on.
        var text = _searchInput.Value.Trim();
        if (text.Length > 0)
            _searchInput.DefaultText = text;
        SearchInputSubmit?.Invoke(text);
    }
}
