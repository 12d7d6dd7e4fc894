/*
 * Builds a chat command in pieces and puts it into the chat's input field, without sending it.
 * Picks from the drop-down, completion and steps through the history pass their text to
 * SetInputCommand. That writes the finished text or, if there is a placeholder in braces, keeps
 * the text in _command and refills the drop-down with the placeholder's values. Initialize
 * connects the handlers and loads the history, OnSubmit collects sent commands in _history, and
 * OnDestroyed stores them.
 */
using System.Text.RegularExpressions;
using GameEngine.Input;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Module.Chat.View;
using Voxmoor.Service;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Module.Chat.ChatCommandHelper;

/// <summary>
/// Helps developers to type commands into the chat: a list of them, completion and the ones that were sent. It only fills the
/// field; players never see it.
/// </summary>
public sealed partial class ChatCommandsHelper : Behaviour
{
    private const string CompoundCommandSymbol = "➥";
    private const string ChatCommandHistoryPrefsName = "CCH";
    private const string CommandsTitle = "[FF3B00]↓↓↓ [-]Chat commands [FF3B00]↓↓↓";
    private const string HistoryTitle = "[FF3B00]↓↓↓ [-]History [FF3B00]↓↓↓";
    private const int MaxStoredCommands = 20;
    private const int ItemFontSize = 48;
    private const int ItemHeight = 100;

    /// <summary>
    /// A ready command that is also a template is left out, so that completion doesn't stop at it
    /// twice.
    /// </summary>
    private readonly List<string> _allCommands =
        [.. ChatCommandLists.Templates, .. ChatCommandLists.Ready.Where(static command => !ChatCommandLists.Templates.Contains(command))];

    private LegacyColorDropDown<string>? _dropDown;
    private IPoolableFactory<IStringDropDownItem> _dropDownItemFactory = null!;
    private IChatView _chatView = null!;
    private ScrollView? _uiScrollView;
    private List<string> _history = [];
    private string _command = "";
    private string _commandStartText = "";
    private int _commandIndex = -1;
    private int _historyIndex = -1;

    public void Initialize()
    {
        // A second call would add the handlers again, and one click would then act twice.
        if (_dropDown != null)
            return;
        _chatView = SharedMapContext.Instance!.Resolve<IChatView>();
        _dropDownItemFactory = SharedMapContext.Instance.Resolve<IPoolableFactory<IStringDropDownItem>>();
        _dropDown = new LegacyColorDropDown<string>(EngineSceneObject.Of(SceneObject));
        _dropDown.Clicked += DropDownOnClicked;
        _dropDown.DropDownStateChanged += DropDownOnDropDownStateChanged;
        _uiScrollView = SceneObject.GetComponentInChildren<ScrollView>(true);
        _chatView.Input.ChangeHandlers.Add(InputOnChanged);
        // Stands before the handlers already in the list, so that the text is read before one of
        // them can change the field.
        _chatView.Input.SubmitHandlers.Insert(0, () => OnSubmit(_chatView.Input.Value));
        Wire("TabButton", CycleStartsWithCommands);
        Wire("PrevButton", SetPreviousCommand);
        Wire("NextButton", SetNextCommand);
        Wire("HistoryButton", ShowHistory);
        InitializeDropdown(ChatCommandLists.Ready, CommandsTitle);
        _history = Preferences.Store.GetString(ChatCommandHistoryPrefsName, "/g;/set time day").FromSemicolonSeparatedStringToList(true);
        ResetIndexes();
    }

    /// <summary>Without its comment.</summary>
    public static string RemoveCommentAndTrim(string value)
    {
        // Cuts at the first '[' or '#': "/time  set 5 # noon" gives "/time set 5". With neither
        // sign the whole text stays, and runs of spaces still shrink to one.
        var end = value.IndexOfAny(['[', '#']);
        return Spaces().Replace(end < 0 ? value : value[..end], " ").Trim();
    }

    public static bool CommandIsCompound(string command) => Parameter().IsMatch(command);

    /// <summary>Goes on to the next command that begins with what was typed, and at last back to that.</summary>
    public void CycleStartsWithCommands()
    {
        if (_commandIndex == -1)
            _commandStartText = _chatView.Input.Value;
        // With two matches for "/sp" the index goes 0, 1 and then 2, where no candidate is left;
        // the typed text comes back and the index returns to -1.
        _commandIndex++;
        var candidate = _allCommands
            .Where(command => command.StartsWith(_commandStartText, StringComparison.Ordinal) && command != _commandStartText && !CommandIsCompound(command))
            .ElementAtOrDefault(_commandIndex);
        // The change of the text begins no new search.
        var (index, start) = (_commandIndex, _commandStartText);
        if (candidate != null)
        {
            SetInputCommand(candidate);
            (_commandIndex, _commandStartText) = (index, start);
            return;
        }

        _chatView.Input.Value = _commandStartText;
        ResetIndexes();
    }

    public void SetPreviousCommand() => BrowseHistory(-1);

    public void SetNextCommand() => BrowseHistory(1);

    public void SetInputCommand(string value)
    {
        _command = _command.Length == 0 ? value : $"{_command} {value}";
        if (_command.Length == 0)
            return;
        if (Parameter().Match(value) is { Success: true } parameter)
        {
            // "/give {item}" leaves "/give " here and opens the list for "item"; picking "5" then
            // makes "/give  5", which reaches the field as "/give 5".
            _command = Parameter().Replace(RemoveCommentAndTrim(_command), "");
            InitializeDropdown(ChatCommandLists.ById[parameter.Groups[1].Value], _command);
            return;
        }

        _chatView.Input.Value = RemoveCommentAndTrim(_command);
        _command = "";
    }

    protected override void OnStart()
    {
        SceneObject.SetActive(DeviceInfo.IsDebugBuild);
        if (DeviceInfo.IsDebugBuild)
            Initialize();
    }

    protected override void OnUpdate()
    {
        if (_dropDown == null)
            return;
        if (Keyboard.WasReleased(Key.Up))
            SetPreviousCommand();
        else if (Keyboard.WasReleased(Key.Down))
            SetNextCommand();
        else if (Keyboard.WasReleased(Key.Tab))
            CycleStartsWithCommands();
    }

    protected override void OnDestroyed()
    {
        // The list may outgrow the limit while running, but only the newest entries are stored. An
        // empty list, as when Initialize never ran, leaves the stored history alone.
        if (_history.Count > 0)
            Preferences.Store.SetString(ChatCommandHistoryPrefsName, _history.TakeLast(MaxStoredCommands).ToSemicolonSeparatedString());
    }

    [GeneratedRegex(@"\{(.*?)\}")]
    private static partial Regex Parameter();

    [GeneratedRegex("  +")]
    private static partial Regex Spaces();

    private void Wire(string name, Action action) => SceneObject.Find(name)!.GetComponent<UIButtonAdv>()!.Clicked += action;

    private void InitializeDropdown(IEnumerable<string> commands, string labelText)
    {
        // Old rows go back to the pool before new ones are taken; the other way round, PutAll
        // would call back the new rows too.
        _dropDownItemFactory.PutAll();
        _dropDown!.Initialize([.. commands.Where(static command => command.Length > 0).Select(IDropDownItem<string> (command) =>
        {
            var item = _dropDownItemFactory.Create();
            item.Initialize(_dropDown.ItemsTransform, command, command);
            var row = ((EngineSceneObject)item.Obj).obj;
            row.GetComponent<Widget>()!.Height = ItemHeight;
            row.GetComponentInChildren<Label>(true)!.FontSize = ItemFontSize;
            return item;
        })], DropDownPosition.Below);
        _dropDown.Button.Text = labelText;
        _uiScrollView?.ResetUpdateAsync(1, true);
    }

    private void DropDownOnClicked(string value)
    {
        // RemoveCommentAndTrim would cut such an entry to nothing, so a click on it is ignored.
        if (value.StartsWith('['))
            return;
        SetInputCommand(value);
        // The symbol keeps the list open, so that the next choices filled in by SetInputCommand
        // can be picked.
        if (!value.Contains(CompoundCommandSymbol))
            _dropDown!.Close();
    }

    private void DropDownOnDropDownStateChanged(bool isOpen)
    {
        if (!isOpen)
            return;
        InitializeDropdown(ChatCommandLists.Ready, CommandsTitle);
        _command = "";
    }

    private void BrowseHistory(int step)
    {
        if (_history.Count == 0)
            return;
        _historyIndex += step;
        // Wraps round: with 3 entries, a step back from 0 goes to 2, and a step on from 2 goes to
        // 0.
        if (_historyIndex < 0 || _historyIndex >= _history.Count)
            _historyIndex = step < 0 ? _history.Count - 1 : 0;
        SetInputCommand(_history[_historyIndex]);
    }

    private void ShowHistory()
    {
        _dropDown!.Open();
        // Comes after Open, because the handler for opening fills the list with the commands.
        // AsEnumerable picks the LINQ Reverse, which leaves _history in its order, where
        // List.Reverse would turn it round in place.
        InitializeDropdown(_history.AsEnumerable().Reverse(), HistoryTitle);
    }

    private void InputOnChanged()
    {
        if (_chatView.Input.Value is "" or "/")
            ResetIndexes();
    }

    private void OnSubmit(string data)
    {
        _dropDown!.Close();
        ResetIndexes();
        if (!data.StartsWith('/'))
            return;
        // Removing first moves a repeated command to the end: A, B, C becomes B, C, A when A is
        // sent again.
        _history.Remove(data);
        _history.Add(data);
    }

    /// <summary>
    /// The history index goes one past the newest entry: with 3 entries it is 3, and a step back
    /// gives 2.
    /// </summary>
    private void ResetIndexes() => (_commandIndex, _historyIndex) = (-1, _history.Count);
}
