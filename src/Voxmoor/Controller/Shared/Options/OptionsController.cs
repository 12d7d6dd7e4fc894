/*
 * Opens the options window, keeps its groups in step with the game and reports what was changed.
 * Show prepares the view and ends with a snapshot of the stored values; the handlers in the other
 * parts of the class then change preferences while the window is open. When the window leaves the
 * stack, the preferences are saved, compared with the snapshot and announced in an
 * OptionsUpdatedSignal. The other ways to open it go through Show first, so they too start with a
 * fresh snapshot.
 */
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Windows;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Options;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.View.Shared.Options;

namespace Voxmoor.Controller.Shared.Options;

/// <summary>
/// Lets the player change the preferences, and tells the game afterwards which ones differ. What clicks and sliders do lies in
/// OptionsController.Items.cs, passwords in OptionsController.Passwords.cs.
/// </summary>
public sealed partial class OptionsController(
    IGameConfigurationService gameConfigurationService, Container container, IOptionsService optionsService)
    : ViewController<IOptionsView>, IOptionsController
{
    private readonly IGameConfigurationService _gameConfigurationService = gameConfigurationService;
    private readonly IOptionsService _optionsService = optionsService;
    /// <summary>
    /// Stored values as text, taken when the window was last shown. Empty means that there is
    /// nothing to compare with, and FindChanges then reports All.
    /// </summary>
    private readonly Dictionary<OptionsItemType, string> _prevValues = [];

    private IMultipleInputDialogController? _multipleInputDialogController;
    private IMultipleInputWindowViewModel? _multipleInputWindowViewModel;
    private bool _inGame;
    /// <summary>
    /// Null until an UpdateOptionsSignal arrives; Show then leaves that part of the view alone. A
    /// signal only stores the values, so they take effect at the next Show.
    /// </summary>
    private bool? _isUserProfileEnabled;
    private bool? _isRentEnabled;

    public event Action? AccountDeleteRequested;
    public event Action<string, string>? PasswordChanged;
    public event Action? CopyDeviceIdClicked;

    /// <summary>
    /// Resolved from the container on first use and kept, so that the handlers attach to and detach
    /// from the same dialog.
    /// </summary>
    private IMultipleInputDialogController MultipleInputDialogController =>
        _multipleInputDialogController ??= container.Resolve<IMultipleInputDialogController>();

    public void Show(bool inGame)
    {
        // Must be set before SetRentChunkAvailable runs below, which reads it.
        _inGame = inGame;
        _multipleInputWindowViewModel = null;
        ShowView();
        // The window may have been closed in the group behind the password.
        View.ShowGroupButtons();
        View.SelectGroup(OptionsGroupType.Profile);
        View.SetInGameState(inGame);
        if (_isUserProfileEnabled is { } profile)
            EnableUserProfile(profile);
        if (_isRentEnabled is { } rent)
            SetRentChunkAvailable(rent);
        // Taken at the end, before the player can change anything.
        TakeSnapshot();
    }

    public void ShowAndHighlightItem(OptionsItemType itemType, bool inGame)
    {
        Show(inGame);
        View.HighlightItem(itemType);
    }

    public void ShowAndOpenClickableItem(bool inGame, OptionsItemType option)
    {
        Show(inGame);
        // The snapshot already exists by now, so a preference changed by this click counts as a
        // change.
        ViewOnClickableOptionsItemClicked(option);
    }

    public void ShowAndSelectGroup(OptionsGroupType groupType, bool inGame)
    {
        Show(inGame);
        // Replaces the profile group that Show has just selected.
        View.SelectGroup(groupType);
    }

    public void EnableUserProfile(bool enable) => View.EnableUserProfile(enable);

    public void SetRentChunkAvailable(bool isMapRentable)
    {
        var modes = _gameConfigurationService.Configuration.AvailableModes;
        // Without a creative mode the window doesn't know the item.
        if (modes.HasCreative())
            View.SetOptionsItemState(OptionsItemType.DisableNight, true);
        // Needs the global creative mode in any case. Outside a game the group is then available
        // whatever the map; in a game only if the map can be rented.
        View.SetChunkRentGroupState(modes.HasGlobalMultiplayerCreative() && (isMapRentable || !_inGame));
    }

    public void Refresh() => View.Initialize(OptionsItemType.All);

    protected override void OnLeftStack()
    {
        // Saved before the signal goes out, so listeners act on preferences that are already
        // written.
        Prefs.Save();
        Publish(new OptionsUpdatedSignal(FindChanges()));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowOptionsViewSignal>(signal => ShowAndSelectGroup(signal.GroupType, true));
        Subscribe<UpdateOptionsSignal>(signal =>
            (_isUserProfileEnabled, _isRentEnabled) = (signal.IsUserProfileEnabled, signal.IsRentEnabled));
        Subscribe<StartAchievementGameSignal>(_ =>
        {
            if (IsShown)
                OnEscapePressed();
        });
    }

    protected override void Init(IOptionsView view)
    {
        base.Init(view);
        view.ClickableOptionsItemClicked += ViewOnClickableOptionsItemClicked;
        view.SliderOptionsItemChanged += ViewOnSliderOptionsItemChanged;
        view.NamedValuesSliderOptionsItemChanged += ViewOnNamedValuesSliderOptionsItemChanged;
        // The supported items follow from the available modes and are set once, when the view is
        // initialized.
        view.SetOptionsSupport(_gameConfigurationService.Configuration.AvailableModes);
    }

    public override IList<IReleasable> Release()
    {
        // A window that was never shown has no view and no handlers to detach. The view is used
        // here, so this comes before the base class releases its things.
        if (IsViewInitialized())
        {
            View.ClickableOptionsItemClicked -= ViewOnClickableOptionsItemClicked;
            View.SliderOptionsItemChanged -= ViewOnSliderOptionsItemChanged;
            View.NamedValuesSliderOptionsItemChanged -= ViewOnNamedValuesSliderOptionsItemChanged;
        }

        return base.Release();
    }

    protected override void OnEscapePressed()
    {
        // The first press only closes the parental control group if it is open; the window itself
        // goes with the next one.
        if (!View.CloseParentalControlGroup())
            base.OnEscapePressed();
    }

    private void TakeSnapshot()
    {
        _prevValues.Clear();
        foreach (var item in Enum.GetValues<OptionsItemType>())
        {
            // Items without a stored value, such as plain buttons, give null and stay out of the
            // comparison.
            if (_optionsService.Options.GetPrefByOptionsItemType(item) is { } value)
                _prevValues[item] = value;
        }
    }

    /// <summary>Compares what is stored, not what was moved: there and back again is no change.</summary>
    private OptionsItemType FindChanges()
    {
        if (_prevValues.Count == 0)
            return OptionsItemType.All;
        var changed = OptionsItemType.None;
        foreach (var (item, value) in _prevValues)
        {
            // Items are flags, so several changes fit into one value: if FieldOfView went from
            // "70" to "80" and Shadows was flipped, the result holds both.
            if (value != _optionsService.Options.GetPrefByOptionsItemType(item))
                changed |= item;
        }

        return changed;
    }
}
