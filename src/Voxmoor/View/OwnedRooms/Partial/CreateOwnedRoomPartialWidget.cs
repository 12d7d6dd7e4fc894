/*
 * Fills a form from a room, writes the player's choices into a room record and hands that record
 * out through Saved. The constructor ties drop-downs to RoomSetting entries, which know how to
 * read, write and name a value, so Show, Choose and UpdateLocalization can treat these settings
 * alike. Templates have to be registered with SetTemplateItem before Show can select one. The
 * shared state is _currentRoom: the drop-downs, the name input and the template list write to it
 * immediately, so nothing is gathered when the player saves. The kind of game runs through
 * ChooseGameType instead, because its items carry prices.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Enums.OwnedRooms;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.OwnedRooms.List;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Zorv.Signal;

namespace Voxmoor.View.OwnedRooms.Partial;

public interface ICreateOwnedRoomPartialWidget : IBaseWidget
{
    /// <summary>The player is done. Nothing has been checked yet.</summary>
    event Action<pRoom>? Saved;

    /// <param name="except">Stays open.</param>
    void CloseDropDowns(DropDown<string>? except = null);

    /// <summary>
    /// The mark stays until the name changes, the player saves or the form is shown anew.
    /// </summary>
    void HighlightNameInput();

    /// <summary>What the next step costs; none when it isn't for sale.</summary>
    void SetEditRoomPrice(Money? price);

    /// <summary>
    /// Call it once per template id: a second item with the same id makes the dictionary throw.
    /// </summary>
    void SetTemplateItem(pMapTemplate template, ITemplateListItem item);

    /// <summary>
    /// Read when the form is shown and when a template is picked, so a change leaves the current
    /// text alone.
    /// </summary>
    void SetUseTemplateNameAsDefault(bool value);

    /// <summary>
    /// For Create and Upload the form writes straight into the given room; for Edit it fills a
    /// reduced copy and leaves the given one as it is.
    /// </summary>
    void Show(pRoom room, OwnedRoomsEditType editType);
}

/// <summary>
/// The form for a room, a new one or one that there is. Its prices and the kind of game lie in
/// CreateOwnedRoomPartialWidget.Prices.cs.
/// </summary>
public sealed partial class CreateOwnedRoomPartialWidget : BaseWidget, ICreateOwnedRoomPartialWidget
{
    // A little above a third and two thirds, so that they read back as what they are.
    private const float EasyDifficulty = 0.3333334f;
    /// <summary>
    /// DifficultyOf splits at 0.4 and 0.7, so this has to lie from 0.4 up to below 0.7, and the
    /// easy value below 0.4.
    /// </summary>
    private const float NormalDifficulty = 0.6666667f;
    private const float HardDifficulty = 1;
    private const int FramesUntilLaidOut = 3;
    private const string Settings = "Settings/";

    /// <summary>
    /// The constructor body already uses these fields, so the base constructor has to fill them;
    /// the null initialisers run before it and overwrite nothing.
    /// </summary>
    [Specify] private readonly Sprite _background = null!;
    [Specify("BlockingPanel")] private readonly SceneObject _blockingPanel = null!;
    [Specify("Templates")] private readonly Sprite _templateListBackground = null!;
    [Specify("Templates/ScrollView")] private readonly ScrollView _templateScrollView = null!;
    [Specify("Templates/ScrollView/Container")] private readonly Grid _templateItemsGrid = null!;
    [Specify("Settings")] private readonly Table _optionsGrid = null!;
    [Specify(Settings + "Name/Label")] private readonly Label _roomNameLabel = null!;
    [Specify(Settings + "Name/Input")] private readonly UIInputAdvanced _roomNameInput = null!;
    [Specify(Settings + "Access/Label")] private readonly Label _accessLabel = null!;
    [Specify(Settings + "Access/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _accessDropDown = null!;
    [Specify(Settings + "Modify/Label")] private readonly Label _modifyLabel = null!;
    [Specify(Settings + "Modify/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _modifyDropDown = null!;
    [Specify(Settings + "GameType/Label")] private readonly Label _gameModeLabel = null!;
    [Specify(Settings + "GameType/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _gameTypeDropDown = null!;
    [Specify(Settings + "Difficulty")] private readonly SceneObject _difficulty = null!;
    [Specify(Settings + "Difficulty/Label")] private readonly Label _difficultyLabel = null!;
    [Specify(Settings + "Difficulty/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _difficultyDropDown = null!;
    [Specify(Settings + "Pvp")] private readonly SceneObject _pvp = null!;
    [Specify(Settings + "Pvp/Label")] private readonly Label _pvpLabel = null!;
    [Specify(Settings + "Pvp/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _pvpDropDown = null!;
    [Specify(Settings + "FixedPartOfDay/Label")] private readonly Label _fixedPartOfDayLabel = null!;
    [Specify(Settings + "FixedPartOfDay/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _fixedPartOfDayDropDown = null!;
    [Specify(Settings + "MobsMode/Label")] private readonly Label _mobsModeLabel = null!;
    [Specify(Settings + "MobsMode/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _mobsModeDropDown = null!;
    [Specify(Settings + "InstantBreak")] private readonly SceneObject _instantBreak = null!;
    [Specify(Settings + "InstantBreak/Label")] private readonly Label _instantBreakLabel = null!;
    [Specify(Settings + "InstantBreak/DropDown", CreateIfMissing = true)] private readonly ArrowDropDown<string> _instantBreakDropDown = null!;

    private readonly IPoolableFactory<IStringDropDownItem> _stringItems;
    private readonly MySignals _mySignals;
    private readonly RoomSetting[] _settings;
    /// <summary>
    /// Holds the game type's list too, which has no RoomSetting, so that CloseDropDowns reaches it.
    /// </summary>
    private readonly ArrowDropDown<string>[] _dropDowns;
    private readonly Dictionary<int, ITemplateListItem> _templatesDictionary = [];
    private readonly EngineTransform _templatesParent;
    private pRoom _currentRoom = new();
    private OwnedRoomsEditType _editType;
    private int _selectedTemplateId;
    private bool _useTemplateNameAsDefault;

    public CreateOwnedRoomPartialWidget(TestableSceneObject obj, IPoolableFactory<IStringDropDownItem> stringItems, IAccount account,
        IPoolableFactory<IDropDownPriceItem> priceItems, ILocalizationService localizationService, MySignals mySignals)
        : base(obj, localizationService)
    {
        (_stringItems, Account, _priceItems, _mySignals) = (stringItems, account, priceItems, mySignals);
        _templatesParent = new EngineTransform(_templateItemsGrid.SceneObject);
        // Each entry pairs a reader with a writer that must mirror it: the name of the enum value
        // read is the key that is shown, and the writer parses such a key.
        _settings =
        [
            new(_accessDropDown, DropDownPosition.Below, RoomSettingNames.Privileges,
                static room => (MapPrivilege)room.JoinPrivilege, static (room, key) => room.JoinPrivilege = Privilege(key)),
            new(_modifyDropDown, DropDownPosition.Below, RoomSettingNames.Privileges,
                static room => (MapPrivilege)room.EditPrivilege, static (room, key) => room.EditPrivilege = Privilege(key)),
            new(_difficultyDropDown, DropDownPosition.Below, RoomSettingNames.Difficulties, static room => DifficultyOf(room), WriteDifficulty),
            new(_pvpDropDown, DropDownPosition.Below, RoomSettingNames.Fights,
                static room => room.PvpMode.ToPvpMode(), static (room, key) => room.PvpMode = Enum.Parse<PvpMode>(key).ToPvpMode()),
            // The lists of the lower settings would reach below the screen.
            new(_fixedPartOfDayDropDown, DropDownPosition.Above, RoomSettingNames.PartsOfDay,
                static room => room.HasFixedPartOfDay ? room.FixedPartOfDay.ToFixedPartOfDay() : FixedPartOfDay.Disabled, WritePartOfDay),
            new(_mobsModeDropDown, DropDownPosition.Above, RoomSettingNames.Mobs,
                static room => room.MobsMode.ToMobsMode(), static (room, key) => room.MobsMode = Enum.Parse<MobsMode>(key).ToMobsMode()),
            new(_instantBreakDropDown, DropDownPosition.Above, RoomSettingNames.Privileges,
                static room => (MapPrivilege)room.InstantBreak, static (room, key) => room.InstantBreak = Privilege(key)),
        ];
        _dropDowns = [.. _settings.Select(static setting => setting.DropDown), _gameTypeDropDown];
        foreach (var setting in _settings)
            setting.DropDown.Clicked += key => Choose(setting, key);
        _gameTypeDropDown.Clicked += ChooseGameType;
        // A change in one list closes the others; the one that changed is passed as the exception,
        // or it would be shut in the same moment.
        foreach (var dropDown in _dropDowns)
            dropDown.DropDownStateChanged += _ => CloseDropDowns(dropDown);
        _background.GetUIEventListener().Clicked += _ => CloseDropDowns();
        _roomNameInput.ChangeHandlers.Add(RoomNameInputOnChanged);
        _positiveButton.Clicked += OnSaved;
        _templateListBackground.DimensionsChanged += ListBackgroundOnChange;
        // Just colours follow this return; wiring added below it would be left out in the usual
        // design.
        if (!Constants.IsAlternativeDesign)
            return;
        _positiveButton.DefaultColor = Constants.ButtonUnselectedColor;
        _positiveButton.Label!.Color = Constants.WhiteLabelColor;
    }

    public event Action<pRoom>? Saved;

    private IAccount Account { get; }

    public void Show(pRoom room, OwnedRoomsEditType editType)
    {
        Show();
        _editType = editType;
        // The copy leaves GameMode unset, which tells UpdatePositiveButtonPrice that the player
        // hasn't chosen a kind yet. The settings below are therefore shown from room, not from
        // _currentRoom.
        _currentRoom = editType == OwnedRoomsEditType.Edit ? OnlyWhatStays(room) : room;
        // A new room starts with an empty name unless template names serve as the default; an
        // edited or uploaded one shows its own.
        var name = editType != OwnedRoomsEditType.Create || _useTemplateNameAsDefault ? room.Name : "";
        _roomNameInput.Value = name;
        ShowNameAsWrong(false);
        foreach (var setting in _settings)
            setting.Show(room);
        _modifyDropDown.Active = true;
        // Has to be set before the price methods below, which fall back on it while the edited
        // record has no game mode.
        _lastGameType = room.GameMode.ToGameType();
        ShowGameType(_lastGameType);
        EnableSurvivalDependentSettings(room.GameMode == pGameMode.Survival);
        ShowTemplate(room.TemplateId);
        _blockingPanel.SetActive(editType == OwnedRoomsEditType.Edit);
        _positiveButton.Text = editType switch
        {
            OwnedRoomsEditType.Create => LangResources.OwnedRooms.Create,
            OwnedRoomsEditType.Edit => LangResources.OwnedRooms.Save,
            _ => LangResources.OwnedRooms.Upload,
        };
        // The order matters: the first call decides on the tag for a new room and hides it for an
        // edit, the second makes the items, and the third, which doesn't display a game type while
        // there are none, has the last word on whether the button works.
        UpdatePositiveButton();
        InitializeChangeGameModeDropDown();
        UpdatePositiveButtonPrice();
    }

    public void SetTemplateItem(pMapTemplate template, ITemplateListItem item)
    {
        item.Initialize(_templatesParent, template);
        _templatesDictionary.Add(template.Id, item);
        item.Clicked += () => SelectTemplate(template.Id, true);
    }

    public void SetUseTemplateNameAsDefault(bool value) => _useTemplateNameAsDefault = value;

    public void HighlightNameInput() => ShowNameAsWrong(true);

    public void CloseDropDowns(DropDown<string>? except = null)
    {
        if (!IsShown)
            return;
        foreach (var dropDown in _dropDowns)
        {
            if (dropDown != except)
                dropDown.Close();
        }
    }

    public override IList<IReleasable> Release()
    {
        _mySignals.Dispose();
        return base.Release();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _roomNameLabel.Text = LangResources.OwnedRooms.MapName;
        _accessLabel.Text = LangResources.OwnedRooms.AccessType;
        _gameModeLabel.Text = LangResources.OwnedRooms.MapType;
        _modifyLabel.Text = LangResources.OwnedRooms.Modify;
        _difficultyLabel.Text = LangResources.OwnedRooms.DifficultyLabel;
        _pvpLabel.Text = LangResources.OwnedRooms.PvpLabel;
        _fixedPartOfDayLabel.Text = LangResources.OwnedRooms.FixedPartOfDayLabel;
        _mobsModeLabel.Text = LangResources.OwnedRooms.MobsModeLabel;
        _instantBreakLabel.Text = LangResources.OwnedRooms.InstantBreakLabel;
        foreach (var template in _templatesDictionary.Values)
            template.UpdateLocalization();
        // The settings share one factory, so everything goes back once, before the loop; inside
        // it, a later setting would take away the items of the one before.
        _stringItems.PutAll();
        foreach (var setting in _settings)
        {
            var items = new List<IDropDownItem<string>>();
            foreach (var (key, text) in setting.Names())
            {
                var item = _stringItems.Create();
                item.Initialize(setting.DropDown.ItemsTransform, key, text, setting.DropDown.LabelColor);
                items.Add(item);
            }

            setting.DropDown.Initialize(items, setting.Position);
            setting.DropDown.Close();
        }

        InitializeChangeGameModeDropDown();
    }

    /// <summary>What isn't changed isn't sent.</summary>
    private static pRoom OnlyWhatStays(pRoom room)
    {
        // A choice made later adds its field to this record. The part of the day is copied just
        // when it is set, because an unset one is read as Disabled.
        var copy = new pRoom { Id = room.Id, Name = room.Name, PvpMode = room.PvpMode };
        if (room.HasFixedPartOfDay)
            copy.FixedPartOfDay = room.FixedPartOfDay;
        return copy;
    }

    private void ShowTemplate(int id)
    {
        // Ids below 1 stand for no template: the highlight goes, while _selectedTemplateId keeps
        // its value.
        if (id < 1)
        {
            _templatesDictionary.GetValueOrDefault(_selectedTemplateId)?.Select(false);
        }
        else if (_templatesDictionary.TryGetValue(id, out var item))
        {
            // A room that there is keeps its name.
            SelectTemplate(id, _editType == OwnedRoomsEditType.Create);
            // Waits some frames so that the grid can place its items before the view is centred on
            // one.
            _templateScrollView.CenterDelayed(item.Widget, true, true, FramesUntilLaidOut);
        }
        else
        {
            Log.Error($"Missing template with id {id} in _templatesDictionary");
        }
    }

    /// <param name="renames">The template's name takes the place of the former one's.</param>
    private void SelectTemplate(int id, bool renames)
    {
        var previous = _templatesDictionary.GetValueOrDefault(_selectedTemplateId);
        var item = _templatesDictionary[id];
        var text = _roomNameInput.Value;
        // A name that the player typed survives. With Castle selected and Castle in the input,
        // picking Island writes Island; with My base in it, Island just becomes the default text.
        // Blank input is filled if template names serve as the default.
        if (renames && (text == previous?.Name || _useTemplateNameAsDefault && text.Trim().Length == 0))
            _roomNameInput.Value = item.Name;
        else
            _roomNameInput.DefaultText = item.Name;
        // Deselecting comes first: when the same template is picked again, both are one item, and
        // the other order would leave it unselected.
        previous?.Select(false);
        item.Select(true);
        _selectedTemplateId = _currentRoom.TemplateId = id;
    }

    private void Choose(RoomSetting setting, string key)
    {
        setting.Write(_currentRoom, key);
        setting.Show(key);
        if (setting.DropDown == _accessDropDown)
            _modifyDropDown.Active = true;
        // Just a pick by the player leads here, so Show can display a difficulty without a popup.
        if (setting.DropDown == _difficultyDropDown)
        {
            _mySignals.Publish(new ShowPopupSignal(Enum.Parse<DifficultyType>(key) switch
            {
                DifficultyType.Easy => LangResources.Messages.EasyDifficulty,
                DifficultyType.Normal => LangResources.Messages.NormalDifficulty,
                _ => LangResources.Messages.HardDifficulty,
            }));
        }
    }

    private void RoomNameInputOnChanged()
    {
        ShowNameAsWrong(false);
        // Trimmed in the record alone, so the input keeps its spaces while the player types.
        _currentRoom.Name = _roomNameInput.Value.Trim();
    }

    private void OnSaved()
    {
        // Cleared before the event, so that a listener can call HighlightNameInput and its mark
        // stays.
        ShowNameAsWrong(false);
        Saved?.Invoke(_currentRoom);
    }

    private void ShowNameAsWrong(bool isWrong) => _roomNameInput.ValidationFrameSprite!.Enabled = isWrong;

    /// <summary>
    /// Difficulty and PvP are offered for survival, instant breaking for the other kind. The values
    /// of hidden settings stay in the record.
    /// </summary>
    private void EnableSurvivalDependentSettings(bool isSurvival)
    {
        _difficulty.SetActive(isSurvival);
        _pvp.SetActive(isSurvival);
        _instantBreak.SetActive(!isSurvival);
        // Comes after the switches, so that the table lays out the rows that are now visible.
        _optionsGrid.Reposition();
    }

    private void ListBackgroundOnChange()
    {
        // A width of 500 with cells of 120 gives 4.17, cut to 4 columns; a panel narrower than a
        // cell still gets 1.
        _templateItemsGrid.MaxPerLine = Math.Max(1, (int)(_templateScrollView.Panel.Width / _templateItemsGrid.CellWidth));
        _templateItemsGrid.Reposition();
        _templateScrollView.ResetUpdateDelayed();
    }

    private static pMapPrivilege Privilege(string key) => Enum.Parse<MapPrivilege>(key).ToMapPrivilege();

    /// <summary>
    /// Other numbers than the three that WriteDifficulty stores get a level too: 0.35 reads as
    /// Easy, 0.4 as Normal, 0.7 as Hard.
    /// </summary>
    private static DifficultyType DifficultyOf(pRoom room) => (float)room.Difficulty switch
    {
        < 0.4f => DifficultyType.Easy,
        < 0.7f => DifficultyType.Normal,
        _ => DifficultyType.Hard,
    };

    private static void WriteDifficulty(pRoom room, string key) => room.Difficulty = Enum.Parse<DifficultyType>(key) switch
    {
        DifficultyType.Easy => EasyDifficulty,
        DifficultyType.Normal => NormalDifficulty,
        _ => HardDifficulty,
    };

    private static void WritePartOfDay(pRoom room, string key)
    {
        var part = Enum.Parse<FixedPartOfDay>(key);
        // Disabled isn't stored as a value: the field is cleared, and the reader turns a missing
        // field back into Disabled.
        if (part == FixedPartOfDay.Disabled)
            room.ClearFixedPartOfDay();
        else
            room.FixedPartOfDay = part.ToFixedPartOfDay();
    }
}
