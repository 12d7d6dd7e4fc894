/*
 * Builds the options window, keeps a registry of its rows and turns input on them into events. The
 * constructor lists the rows by group, subscribes to them and then fits them to the device;
 * SetOptionsSupport adds the rows that depend on the game mode. A click raises
 * ClickableOptionsItemClicked, after which Initialize shows the preference again, while sliders
 * raise one of two other events. Showing the window reloads all values and the selected group, and
 * hiding it deactivates the sliders. SetOptionsItemState and HighlightItem find their row through
 * the same registry, so a row has to be listed before they can reach it.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.Options.OptionsItem;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Shared.Options;

using Item = OptionsItemType;

/// <summary>
/// The options: groups on the left, the items of one group on the right. It shows what the preferences hold and reports what
/// the player does; it never writes a preference. Its parts lie in OptionsView.Items.cs, the showing of values and names in
/// OptionsView.Values.cs, groups in OptionsView.Groups.cs.
/// </summary>
public sealed partial class OptionsView : View, IOptionsView
{
    /// <summary>
    /// Both ends count: a range of 60 to 90 has 31 steps.
    /// </summary>
    private const int FieldOfViewSteps = GameConstants.MaxFieldOfView - GameConstants.MinFieldOfView + 1;

    private readonly IGameConfigurationService _gameConfigurationService;
    private readonly Table _groupsTable;
    private readonly AnchorAdvanced _initialGroupsSpriteAnchors;
    /// <summary>
    /// The button is null for a group that has none in the list of groups. RentChunk gets its entry
    /// only in SetOptionsSupport, when there is a creative mode.
    /// </summary>
    private readonly Dictionary<OptionsGroupType, Couple<SceneObject, UIButtonAdv?>> _optionsGroups;
    /// <summary>
    /// Finds a row and the group it lies in by the item's flag. An item without an entry cannot be
    /// highlighted, and SetOptionsItemState only logs an error for it.
    /// </summary>
    private readonly Dictionary<Item, Couple<OptionsGroupType, OptionsItem>> _optionsItems = [];
    private readonly Dictionary<TexturePack, SelectableOptionsItem> _texturePacks;
    private bool _isAnyItemHighlighted;

    public OptionsView(
        [Resource("View/Options/OptionsView", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        IGameConfigurationService gameConfigurationService) : base(obj, localizationService)
    {
        _gameConfigurationService = gameConfigurationService;
        RootSceneObject.Transform.LocalPosition = new Vector3(0, 0, 200);
        _groupsTable = _groupButtons.GetComponent<Table>()!;
        _backButton.Clicked += OnEscapePressed;
        _initialGroupsSpriteAnchors = _groupsSprite.GetAnchorsAdvanced();
        _optionsGroups = new Dictionary<OptionsGroupType, Couple<SceneObject, UIButtonAdv?>>
        {
            [OptionsGroupType.Profile] = new(_profileGroup, _profileGroupButton),
            [OptionsGroupType.GraphicsAndSound] = new(_graphicsAndSoundGroup, _graphicsAndSoundGroupButton),
            [OptionsGroupType.Controls] = new(_controlsGroup, _controlsGroupButton),
            [OptionsGroupType.TexturePack] = new(_texturePackGroup, _texturePackGroupButton),
            [OptionsGroupType.ParentalControl] = new(_parentalControlGroup, null),
        };
        _texturePacks = new Dictionary<TexturePack, SelectableOptionsItem>
        {
            [TexturePack.Classic] = _classicTexture,
            [TexturePack.Medieval] = _medievalTexture,
            [TexturePack.Modern] = _modernTexture,
            [TexturePack.Technology] = _technologyTexture,
            [TexturePack.Renovation] = _renovationTexture,
            [TexturePack.Halloween] = _halloweenTexture,
            [TexturePack.Christmas] = _christmasTexture,
        };
        // Has to run before FitToDevice, which removes some of these entries and switches off
        // other rows by looking them up here.
        ListItems();
        foreach (var (group, parts) in _optionsGroups)
        {
            // The parental control group has no button and is skipped; the button of the rent
            // group is connected in SetOptionsSupport.
            if (parts.Second is { } button)
                button.Clicked += () => SelectGroup(group);
        }

        SubscribeToItems();
        FitToDevice();
        _mainWidget.DimensionsChanged += ResizeGroupButtons;
        _scrollView.Panel.DimensionsChanged += ResizeRows;
    }

    public event Action<Item>? ClickableOptionsItemClicked;
    /// <summary>
    /// Carries the chosen value itself, for the sensitivity and rented chunk sliders;
    /// SliderOptionsItemChanged carries the position of the others.
    /// </summary>
    public event Action<Item, int>? NamedValuesSliderOptionsItemChanged;
    public event Action<Item, float>? SliderOptionsItemChanged;

    /// <summary>
    /// To be called once for a view: List and the lines below add handlers with each call, so a
    /// second call would report one click twice.
    /// </summary>
    public void SetOptionsSupport(GlobalGameType modes)
    {
        var hasCreative = modes.HasCreative();
        if (hasCreative)
        {
            List(OptionsGroupType.GraphicsAndSound, Item.DisableNight, _disableNight);
            List(OptionsGroupType.Controls, Item.HorizontalMovementMode, _horizontalMovement);

            _optionsGroups[OptionsGroupType.RentChunk] = new(_rentChunkGroup, _rentChunkGroupButton);
            List(OptionsGroupType.RentChunk, Item.HighlightRentedChunks, _highlightRentedChunks);
            List(OptionsGroupType.RentChunk, Item.EnableAutoHighlightMyChunks, _enableAutoHighlightMyChunks);
            // The constructor has already gone through the groups, so this button needs its
            // handler here.
            _rentChunkGroupButton.Clicked += () => SelectGroup(OptionsGroupType.RentChunk);
            _highlightRentedChunks.Changed += value => NamedValuesSliderOptionsItemChanged?.Invoke(Item.HighlightRentedChunks, value);
        }
        else
        {
            // These rows are left out of _optionsItems as well, so HighlightItem passes over them
            // and their clicks are not reported.
            Hide(_disableNight, _horizontalMovement, _highlightRentedChunks, _enableAutoHighlightMyChunks);
            SetChunkRentGroupState(false);
        }

        List(OptionsGroupType.Profile, Item.ParentalControl, _parentalControl);
        List(OptionsGroupType.ParentalControl, Item.EnableChat, _enableChat);
        List(OptionsGroupType.ParentalControl, Item.ParentalControlPassword, _parentalControlPassword);
        if (Constants.IsAlternativeDesign)
            Recolor();
    }

    public void SetInGameState(bool inGame)
    {
        // The server takes no new password from a map.
        _wsaTouchOrClassical.Active = _deleteAccount.Active = _userAuthPassword.Active = !inGame;
        // Inside a map the row keeps the state it has, which EnableUserProfile can change; outside
        // it is switched on.
        if (!inGame)
            _userProfile.Active = true;
    }

    public void EnableUserProfile(bool enable) => _userProfile.Active = enable;

    /// <summary>
    /// Switches a listed row on or off, then lays out the table of its page again so that the
    /// remaining rows close the gap. An item that is not listed changes nothing and leaves an error
    /// in the log.
    /// </summary>
    public void SetOptionsItemState(Item itemType, bool state)
    {
        if (!_optionsItems.TryGetValue(itemType, out var item))
        {
            Loggers.Options.Error($"Missing {itemType} in _optionsItems dictionary");
            return;
        }

        item.Second.Enabled = state;
        PageOf(item.First).GetComponent<Table>()!.Reposition();
    }

    public void HighlightItem(Item itemType)
    {
        // A row may be missing for good reason, such as the graphics rows on a weak device, so
        // this is passed over without an error.
        if (!_optionsItems.TryGetValue(itemType, out var item))
            return;
        // The group comes first, since the row lies on that group's page.
        SelectGroup(item.First);
        item.Second.Highlighted = true;
        _isAnyItemHighlighted = true;
    }

    public void OnClickableOptionsItemClicked(Item itemType) => ClickableOptionsItemClicked?.Invoke(itemType);

    public void OnSliderOptionsItemChanged(Item itemType, float value) => SliderOptionsItemChanged?.Invoke(itemType, value);

    protected override Widget GetLegacyContentWidget() => _mainWidget;

    protected override Widget GetLegacySafeArea() => _safeArea;

    protected override void OnVisible()
    {
        base.OnVisible();
        // Preferences may have changed while the view was hidden and Initialize did nothing, so
        // every item is read again.
        Initialize(Item.All);
        // The group that another window covered: the one behind the password has no buttons that lead elsewhere.
        SelectGroup(_selectedGroup);
        ResizeGroupButtons();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        // The same six sliders that Initialize activates. A new slider belongs in both places, or
        // it stays active after the window is hidden.
        foreach (var slider in (SliderOptionsItem[])[_soundVolume, _musicVolume, _sensitivity, _fieldOfView, _viewDistance, _highlightRentedChunks])
            slider.Active = false;
    }

    /// <summary>What is not listed is never shown, highlighted or hidden by its kind.</summary>
    private void ListItems()
    {
        // Holds the rows that do not depend on the game mode. SetOptionsSupport adds the creative
        // and parental control rows, and FitToDevice the FPS interval.
        foreach (var (group, items) in new (OptionsGroupType, (Item, OptionsItem)[])[]
                 {
                     (OptionsGroupType.Profile,
                     [
                         (Item.UserProfile, _userProfile), (Item.UserAuthPassword, _userAuthPassword),
                         (Item.EnableNotifications, _enableNotifications), (Item.RestoreDefaults, _restoreDefaults),
                         (Item.DeleteAccount, _deleteAccount), (Item.CopyDeviceId, _copyDeviceId),
                     ]),
                     (OptionsGroupType.GraphicsAndSound,
                     [
                         (Item.EnableFPS, _enableFPS), (Item.SoundVolume, _soundVolume), (Item.ViewDistance, _viewDistance),
                         (Item.EnableClouds, _enableClouds), (Item.FancyGraphics, _fancyGraphics), (Item.Shadows, _shadows),
                         (Item.FieldOfView, _fieldOfView),
                     ]),
                     (OptionsGroupType.Controls,
                     [
                         (Item.InvertYAxis, _invertYAxis), (Item.SplitControlMode, _splitControls), (Item.HideMovePad, _hideMovePad),
                         (Item.WSATouchOrClassical, _wsaTouchOrClassical), (Item.ShowInfoButtonOnPlayers, _showInfoButtonOnPlayers),
                         (Item.Sensitivity, _sensitivity),
                     ]),
                     (OptionsGroupType.TexturePack,
                     [
                         (Item.ClassicTexture, _classicTexture), (Item.MedievalTexture, _medievalTexture),
                         (Item.ModernTexture, _modernTexture), (Item.TechnologyTexture, _technologyTexture),
                         (Item.RenovationTexture, _renovationTexture), (Item.HalloweenTexture, _halloweenTexture),
                         (Item.ChristmasTexture, _christmasTexture),
                     ]),
                 })
        {
            foreach (var (type, item) in items)
                List(group, type, item);
        }
    }

    /// <summary>
    /// Enters the row under its flag and, if it can be clicked, connects it. Listing a flag again
    /// replaces the entry but keeps the earlier handler, so the click would be reported twice.
    /// </summary>
    private void List(OptionsGroupType group, Item type, OptionsItem item)
    {
        _optionsItems[type] = new(group, item);
        if (item is not ClickableOptionsItem row)
            return;
        // The order matters: a click on Shadows first lets the subscriber store the new value, and
        // only then does Initialize read it. The other way round the row would show the old state.
        row.Clicked += () =>
        {
            OnClickableOptionsItemClicked(type);
            // The value that the controller has just stored.
            Initialize(type);
        };
    }

    /// <summary>
    /// Connects the sliders that exist on every device; the view distance follows in FitToDevice,
    /// if it has a range at all.
    /// </summary>
    private void SubscribeToItems()
    {
        OnMove(_fieldOfView, Item.FieldOfView);
        OnMove(_soundVolume, Item.SoundVolume);
        OnMove(_musicVolume, Item.MusicVolume);
        // This slider reports its value as text. Parsing ignores the language of the device but
        // throws on anything except a whole number, so the values from
        // GameConstants.SensitivityValues have to be whole.
        _sensitivity.Changed += value => NamedValuesSliderOptionsItemChanged?.Invoke(
            Item.Sensitivity, int.Parse(value, System.Globalization.CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Needs the rows to be listed already. It takes away what the device cannot use and gives the
    /// view distance and field of view sliders their steps.
    /// </summary>
    private void FitToDevice()
    {
        var isWeak = DeviceInfo.HardwareLevel == HardwareLevel.Weak;
        if (isWeak)
        {
            Hide(_fancyGraphics, _shadows);
            // Hiding alone would leave the entries in place, and HighlightItem would still open
            // the group for a row that cannot be seen.
            _optionsItems.Remove(Item.ViewDistance);
            _optionsItems.Remove(Item.FancyGraphics);
            _optionsItems.Remove(Item.Shadows);
        }

        var (min, max) = (GameConstants.MinChunkletRadius, GameConstants.MaxChunkletRadius);
        // With min equal to max there is nothing to choose. Otherwise both ends count: 2 to 6
        // gives 5 steps starting at 2.
        if (isWeak || min >= max)
        {
            Hide(_viewDistance);
        }
        else
        {
            _viewDistance.Initialize(max - min + 1, min);
            OnMove(_viewDistance, Item.ViewDistance);
        }

        _fieldOfView.Initialize(FieldOfViewSteps, GameConstants.MinFieldOfView);
        if (!DeviceInfo.IsMobile)
        {
            SetOptionsItemState(Item.SplitControlMode, false);
            SetOptionsItemState(Item.HideMovePad, false);
        }

        if (!DeviceInfo.WSAHasTouchCapability)
            SetOptionsItemState(Item.WSATouchOrClassical, false);
        // Shown in the debug mode only, which can be switched on in this very window.
        List(OptionsGroupType.GraphicsAndSound, Item.AverageFPSInterval, _averageFPSInterval);
    }

    private void OnMove(SliderOptionsItem item, Item type) => item.Changed += position => OnSliderOptionsItemChanged(type, position);

    /// <summary>
    /// Switches rows off directly, without a lookup or a new layout, so it also works for rows that
    /// are not listed.
    /// </summary>
    private static void Hide(params OptionsItem[] items)
    {
        foreach (var item in items)
            item.Enabled = false;
    }

    private void Recolor()
    {
        // The argument true includes inactive objects, which would otherwise appear in the old
        // colours once they are switched on.
        foreach (var sprite in RootSceneObject.GetComponentsInChildren<Sprite>(true))
        {
            var name = sprite.SceneObject.Name;
            // The tests run in this order, and the first match decides. A sprite named Icon that
            // carries a button still gets the button colours, while a plain Icon or Selection
            // keeps its own.
            if (name.Contains("Uncolored", StringComparison.Ordinal))
                continue;
            if (name == "Background")
            {
                sprite.ApplyGradient = true;
                (sprite.GradientTop, sprite.GradientBottom) = (Constants.BackgroundGradientTop, Constants.BackgroundGradientBottom);
            }
            else if (sprite.GetComponent<UIButtonAdv>() is { } button)
            {
                AlternativeDesign.UpdateButtonColors(button);
            }
            else if (name is not ("Selection" or "Icon"))
            {
                sprite.Color = Constants.ButtonDefaultColor;
            }
        }
    }
}
