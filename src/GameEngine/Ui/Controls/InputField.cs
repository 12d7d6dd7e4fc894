using GameEngine.Diagnostics;
using GameEngine.Input;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

public enum InputKind
{
    Standard,

    /// <summary>The text is hidden behind dots, and can't be copied.</summary>
    Password,
}

public enum InputKeyboard
{
    Default,
    Email,
}

/// <summary>
/// A text that the player edits. The label shows it; its object needs a collider. One field at a time is selected and gets
/// the keys.
/// </summary>
public partial class InputField : UiEventReceiver
{
    /// <summary>The label's own colour is that of the value.</summary>
    private static readonly Color DefaultTextColor = new(0.6f, 0.64f, 0.68f);
    private string _value = "";
    private string _defaultText = "";
    private Label? _label;
    private Color _textColor = Color.White;
    private bool _initialized;
    private bool _runsOn;
    private bool _notifying;
    private bool _changedMeanwhile;

    /// <summary>The field that is being edited.</summary>
    public static InputField? Selection { get; private set; }

    public Label? Label
    {
        get => _label.OrNull();
        set
        {
            _label = value;
            _initialized = false;
        }
    }

    /// <summary>The text. Setting another one tells the change handlers, as typing does.</summary>
    public virtual string Value
    {
        get => _value;
        set => Set(value ?? "", true);
    }

    /// <summary>Shown while the field is empty, also behind the caret.</summary>
    public string DefaultText
    {
        get => _defaultText;
        set
        {
            _defaultText = value ?? "";
            UpdateLabel();
        }
    }

    public InputKind Kind { get; set; }

    public InputKeyboard Keyboard { get; set; }

    /// <summary>The return key submits a text of several lines too, in place of beginning a new one.</summary>
    public bool ReturnSubmits { get; set; }

    /// <summary>Most characters; 0: no limit.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Asked for every typed character with the text so far, its place and itself: gives the one to take, or '\0' for none.</summary>
    public Func<string, int, char, char>? Validator { get; set; }

    public bool SelectAllOnFocus { get; set; } = true;

    /// <summary>Called when the text is submitted, in order. Replaceable.</summary>
    public List<Action> SubmitHandlers { get; } = [];

    /// <summary>Called when the text changed. Replaceable. What they change themselves is reported when all have been called.</summary>
    public List<Action> ChangeHandlers { get; } = [];

    /// <summary>Whether the field is the selected one. Setting it moves the focus.</summary>
    public bool IsSelected
    {
        get => Selection == this;
        set
        {
            if (value)
                UiEvents.Selected = SceneObject;
            else if (IsSelected)
                UiEvents.Selected = null;
        }
    }

    public bool IsMultiLine => Label is { MultiLine: true };

    /// <summary>Sets the text; without notice when it only shows what is known already.</summary>
    public void Set(string value, bool notify)
    {
        value = Clean(value);
        if (_value == value)
            return;
        // A caret at the end of the old text goes to the end of the new one.
        _caret = _anchor = IsSelected && _caret < _value.Length ? Math.Min(_caret, value.Length) : value.Length;
        _value = value;
        UpdateLabel();
        if (notify)
            NotifyChange();
    }

    /// <summary>Hands the text to the submit handlers.</summary>
    public void Submit()
    {
        foreach (var handler in SubmitHandlers.ToArray())
            Guard.Run(handler, SceneObject.Path);
    }

    protected internal override void OnStart()
    {
        Init();
        UpdateLabel();
    }

    protected internal override void OnDisabled()
    {
        if (IsSelected)
            UiEvents.Selected = null;
    }

    protected internal override void OnSelect(bool selected)
    {
        if (!selected)
        {
            if (Selection != this)
                return;
            Selection = null;
            _composition = "";
            TextEntry.Stop();
            UpdateLabel();
            return;
        }

        if (!Enabled)
            return;
        Init();
        Selection = this;
        _caret = _value.Length;
        _anchor = SelectAllOnFocus ? 0 : _caret;
        _blink = FrameTime.UnscaledTime;
        UpdateLabel();
        StartTextEntry();
    }

    private void Init()
    {
        if (_initialized || Label is not { } label)
            return;
        _initialized = true;
        _textColor = label.Color;
        label.SupportsMarkup = false;
        _runsOn = label is { MultiLine: false, Overflow: LabelOverflow.ShrinkContent or LabelOverflow.ClampContent };
        label.EndsWithinWords = true;
    }

    /// <summary>Tells the input method where the text stands.</summary>
    private void StartTextEntry()
    {
        var area = default(Rect);
        if (UiRoot.Active is { } root && (Label ?? GetComponent<Widget>()) is { } widget)
        {
            var corners = widget.WorldCorners;
            var (min, max) = (root.WorldToScreen(corners[0]), root.WorldToScreen(corners[2]));
            area = Rect.FromMinMax(min.X, min.Y, max.X, max.Y);
        }

        TextEntry.Start(area);
    }

    /// <summary>A change made by a handler is reported after the handlers, never inside them.</summary>
    private void NotifyChange()
    {
        if (_notifying)
        {
            _changedMeanwhile = true;
            return;
        }

        _notifying = true;
        for (var round = 0; round < 8; round++)
        {
            _changedMeanwhile = false;
            foreach (var handler in ChangeHandlers.ToArray())
                Guard.Run(handler, SceneObject.Path);
            if (!_changedMeanwhile)
                break;
        }

        _notifying = false;
    }

    private string Clean(string text)
    {
        text = text.Replace("\r", "");
        if (!IsMultiLine)
            text = text.Replace('\n', ' ');
        return CharacterLimit > 0 && text.Length > CharacterLimit ? text[..SafeCut(text, CharacterLimit)] : text;
    }

    /// <summary>Never between the halves of one character.</summary>
    private static int SafeCut(string text, int length) => length > 0 && length < text.Length && char.IsLowSurrogate(text[length]) ? length - 1 : length;
}
