/*
 * Turns typed text, key presses and pointer events into edits of the field's value, and draws the
 * caret and the selection over its label. Insert and Replace end in Change, which stores the
 * value, redraws and then notifies; MoveCaret moves the caret without an edit. Caret and anchor
 * are places in the value and enclose the selected part. The label may show just a part that
 * begins at _first, so a place read from the label needs _first added. UpdateLabel has to run
 * after a change of the value, the caret or the composition.
 */
using System.Numerics;
using System.Text;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Keys = GameEngine.Input.Keyboard;

namespace GameEngine.Ui.Controls;

public partial class InputField
{
    /// <summary>More characters than any line has room for.</summary>
    private const int MostShown = 1000;

    private static readonly Color SelectionColor = new(0.25f, 0.5f, 0.85f, 0.7f);
    private int _caret;
    /// <summary>
    /// The end of the selection that stays while the caret moves; equal to _caret when nothing is
    /// selected.
    /// </summary>
    private int _anchor;
    /// <summary>
    /// Index of the first character that the label shows; above 0 when a long single line is
    /// scrolled.
    /// </summary>
    private int _first;
    private double _blink;
    /// <summary>
    /// Text that the input method is still composing. It is drawn at the caret but is no part of
    /// _value.
    /// </summary>
    private string _composition = "";
    private TextureWidget? _caretWidget;
    private TextureWidget? _highlight;

    /// <summary>Place of the caret, in characters.</summary>
    public int CursorPosition
    {
        get => _caret;
        set => MoveCaret(value, false);
    }

    public Color CaretColor { get; set; } = Color.White;

    /// <summary>
    /// The caret may stand on either side of the anchor, so the two are put in order for slicing.
    /// </summary>
    private (int Start, int End) SelectedPart => (Math.Min(_caret, _anchor), Math.Max(_caret, _anchor));

    protected internal override void OnText(string text)
    {
        if (Enabled && IsSelected)
            Insert(text);
    }

    protected internal override void OnComposition(string text)
    {
        if (!Enabled || !IsSelected)
            return;
        _composition = text;
        UpdateLabel();
    }

    protected internal override void OnKey(Key key)
    {
        if (!Enabled || !IsSelected)
            return;
        // Claimed before the composition check, so a key pressed while composing is claimed too,
        // though it edits nothing here.
        Keys.UsePress(key);
        if (_composition.Length > 0)
            return;
        _blink = FrameTime.UnscaledTime;
        var (start, end) = SelectedPart;
        switch (key)
        {
            // Control+Enter submits even where Enter alone begins a new line.
            case Key.Enter or Key.KeypadEnter:
                if (IsMultiLine && !ReturnSubmits && !Keys.Control)
                    Insert("\n");
                else
                    Submit();
                break;
            case Key.Escape:
                IsSelected = false;
                break;
            case Key.Backspace:
                // With nothing selected, the range is first widened by a character or a word. At
                // the start of the text it stays empty, and Change then sees the same value and
                // notifies nobody.
                if (start == end)
                    start = Keys.Command ? WordBefore(end) : Before(end);
                Replace(start, end, "");
                break;
            case Key.Delete:
                if (start == end)
                    end = Keys.Command ? WordBehind(start) : Behind(start);
                Replace(start, end, "");
                break;
            case Key.Left:
                // Without Shift, an existing selection collapses to its near end and the caret
                // goes no further.
                MoveCaret(start != end && !Keys.Shift ? start : Keys.Command ? WordBefore(_caret) : Before(_caret), Keys.Shift);
                break;
            case Key.Right:
                MoveCaret(start != end && !Keys.Shift ? end : Keys.Command ? WordBehind(_caret) : Behind(_caret), Keys.Shift);
                break;
            case Key.Up or Key.Down when IsMultiLine && Label is { } label:
                // The caret's position is the bottom of its line and Y grows upwards: 1.7 heights
                // up lands inside the line above, 0.7 down inside the line below. In a single
                // line, Up and Down fall through to the Home and End cases.
                var at = label.CaretPosition(_caret - _first, out var height);
                MoveCaret(label.CharacterAt(at + new Vector2(0, height * (key == Key.Up ? 1.7f : -0.7f))) + _first, Keys.Shift);
                break;
            case Key.Home or Key.Up:
                MoveCaret(0, Keys.Shift);
                break;
            case Key.End or Key.Down:
                MoveCaret(_value.Length, Keys.Shift);
                break;
            default:
                if (Keys.Command)
                    OnCommand(Keys.NameOf(key));
                break;
        }
    }

    /// <param name="letter">As the player's keyboard has it, wherever that key is.</param>
    private void OnCommand(string letter)
    {
        var (start, end) = SelectedPart;
        switch (letter)
        {
            case "A":
                _anchor = 0;
                _caret = _value.Length;
                UpdateLabel();
                break;
            // When the condition fails, nothing happens: a password can be neither copied nor cut.
            case "C" or "X" when start != end && Kind != InputKind.Password:
                Clipboard.Text = _value[start..end];
                if (letter == "X")
                    Replace(start, end, "");
                break;
            case "V":
                Insert(Clipboard.Text);
                break;
        }
    }

    protected internal override void OnPress(bool pressed)
    {
        if (!pressed || !Enabled)
            return;
        var was = IsSelected;
        IsSelected = true;
        // A press that has just selected the field leaves the whole text selected if
        // SelectAllOnFocus is set; moving the caret here would undo that.
        if (was || !SelectAllOnFocus)
            MoveCaret(CharacterUnderPointer(), was && Keys.Shift);
    }

    protected internal override void OnDrag(Vector2 delta)
    {
        if (Enabled && IsSelected)
            MoveCaret(CharacterUnderPointer(), true);
    }

    protected internal override void OnDoubleClick()
    {
        if (!Enabled)
            return;
        // The selection takes in the space behind the word: in "one two" with the caret at 1, it
        // runs from 0 to 4.
        _anchor = WordBefore(_caret);
        _caret = WordBehind(_anchor);
        UpdateLabel();
    }

    protected internal override void OnUpdate()
    {
        if (!IsSelected || _caretWidget == null)
            return;
        // Visible for the first 0.55 of each second since _blink, so resetting _blink shows the
        // caret at once after a move.
        var shown = (FrameTime.UnscaledTime - _blink) % 1 < 0.55;
        if (_caretWidget.Enabled != shown)
            _caretWidget.Enabled = shown;
    }

    /// <summary>Puts text in the place of the selected part, as far as the validator and the limit let it.</summary>
    public void Insert(string text)
    {
        var (start, end) = SelectedPart;
        var before = new StringBuilder(_value[..start]);
        var behind = _value[end..];
        // Line breaks become a single '\n'; the other control characters, such as tabs, are
        // dropped below.
        foreach (var typed in text.Replace("\r\n", "\n"))
        {
            var c = typed;
            if (c == '\n' && !IsMultiLine || c < ' ' && c != '\n')
                continue;
            // The selected part is in neither half, so the room it took is free for the new text.
            if (CharacterLimit > 0 && before.Length + behind.Length >= CharacterLimit)
                break;
            // The second half of a character, such as an emoji, goes the way of the first.
            if (char.IsLowSurrogate(c))
                c = before.Length > 0 && char.IsHighSurrogate(before[^1]) ? c : '\0';
            else if (Validator is { } validator)
                c = validator(before + behind, before.Length, c);
            if (c != '\0')
                before.Append(c);
        }

        // The limit can stop the loop between the halves of a character. With a limit of 5, "abcd"
        // and an emoji, the first half fits as the fifth; it is removed here and "abcd" remains.
        if (before.Length > 0 && char.IsHighSurrogate(before[^1]))
            before.Length--;
        Change(before + behind, before.Length);
    }

    private void Replace(int start, int end, string text) => Change(_value[..start] + text + _value[end..], start + text.Length);

    /// <summary>
    /// The caret must lie within the new value. Handlers run last, so they find value, caret and
    /// label in agreement.
    /// </summary>
    private void Change(string value, int caret)
    {
        var changed = _value != value;
        _value = value;
        _caret = _anchor = caret;
        UpdateLabel();
        if (changed)
            NotifyChange();
    }

    private void MoveCaret(int to, bool select)
    {
        _caret = Math.Clamp(to, 0, _value.Length);
        if (!select)
            _anchor = _caret;
        _blink = FrameTime.UnscaledTime;
        UpdateLabel();
    }

    private int CharacterUnderPointer()
    {
        if (Label is not { } label || UiRoot.Active is not { } root)
            return _value.Length;
        var local = label.Transform.InverseTransformPoint(root.ScreenToWorld(UiEvents.Current.Position));
        return _first + label.CharacterAt(new Vector2(local.X, local.Y));
    }

    /// <summary>
    /// Steps over both halves of a surrogate pair: with "a" and an emoji, length 3, the place
    /// before 3 is 1.
    /// </summary>
    private int Before(int index) => index <= 0 ? 0 : index - (index > 1 && char.IsLowSurrogate(_value[index - 1]) ? 2 : 1);

    private int Behind(int index) =>
        index >= _value.Length ? _value.Length : index + (char.IsHighSurrogate(_value[index]) && index + 1 < _value.Length ? 2 : 1);

    /// <summary>
    /// Skips spaces first, then the word: from the end of "one two " it goes from 8 to 7, then to
    /// 4.
    /// </summary>
    private int WordBefore(int index)
    {
        while (index > 0 && char.IsWhiteSpace(_value[index - 1]))
            index--;
        while (index > 0 && !char.IsWhiteSpace(_value[index - 1]))
            index--;
        return index;
    }

    /// <summary>
    /// Mirrors it in the other order, word and then spaces, so it stops where the next word begins.
    /// </summary>
    private int WordBehind(int index)
    {
        while (index < _value.Length && !char.IsWhiteSpace(_value[index]))
            index++;
        while (index < _value.Length && char.IsWhiteSpace(_value[index]))
            index++;
        return index;
    }

    /// <summary>Shows the text, or the part of it around the caret, and the caret and the selection on it.</summary>
    private void UpdateLabel()
    {
        if (Label is not { } label)
            return;
        // Must come before the colour is set, since Init takes the label's colour as that of the
        // value.
        Init();
        var isEmpty = _value.Length == 0 && _composition.Length == 0;
        label.Color = isEmpty ? DefaultTextColor : _textColor;
        // A hint can't be scrolled, so it is printed smaller where a typed text would run on.
        if (_runsOn)
            label.Overflow = isEmpty ? LabelOverflow.ShrinkContent : LabelOverflow.ClampContent;
        if (isEmpty)
        {
            _first = 0;
            label.Text = _defaultText;
            ShowCaret(label, IsSelected);
            return;
        }

        // One dot for each char of the value keeps the caret's indexes valid for the dots.
        var shown = Kind == InputKind.Password ? new string('•', _value.Length) : _value;
        if (IsSelected && _composition.Length > 0)
            shown = shown.Insert(_caret, _composition);
        // FindFirst writes to label.Text while measuring, so the text to show is set after it.
        _first = IsSelected && !label.MultiLine ? FindFirst(label, shown) : 0;
        label.Text = label.MultiLine ? shown : Part(shown, _first, shown.Length);
        ShowCaret(label, IsSelected);
    }

    /// <summary>The first character to show, so that the caret is in view and no space is left behind the end of a long text.</summary>
    private int FindFirst(Label label, string shown)
    {
        var caret = _caret + _composition.Length;
        var least = FirstThatFits(label, shown, caret);
        // Keeps the former scroll place unless the caret would leave the view. If 10 characters
        // fit and 25 of 30 remain with the caret at the end, _first stays 20 here, and the next
        // step pulls it back to 15.
        var first = Math.Clamp(_first, least, caret);
        if (first > 0)
            first = Math.Min(first, Math.Max(least, FirstThatFits(label, shown, shown.Length)));
        return first < shown.Length && char.IsLowSurrogate(shown[first]) ? first + 1 : first;
    }

    /// <summary>From where on the text fits into the label up to this character.</summary>
    private static int FirstThatFits(Label label, string shown, int end)
    {
        var least = Math.Max(end - MostShown, 0);
        if (Fits(least))
            return least;

        // Halving search: the text from first fits, that from least doesn't. With end 30 and room
        // for 10, first goes 30, 22, 20 and least 0, 15, 18, 19, which gives 20.
        var first = end;
        while (first - least > 1)
        {
            var middle = (first + least) / 2;
            if (Fits(middle))
                first = middle;
            else
                least = middle;
        }

        return first;

        bool Fits(int start)
        {
            label.Text = Part(shown, start, end);
            return label.TextFits;
        }
    }

    private static string Part(string text, int start, int end) => text[start..Math.Min(end, start + MostShown)];

    private void ShowCaret(Label label, bool visible)
    {
        // Hiding creates nothing, so a field that was never selected has no caret or highlight
        // objects.
        if (!visible)
        {
            if (_caretWidget.Exists())
                _caretWidget.SceneObject.SetActive(false);
            if (_highlight.Exists())
                _highlight.SceneObject.SetActive(false);
            return;
        }

        _caretWidget = _caretWidget.OrNull() ?? Add(label, "Caret", 1);
        _highlight = _highlight.OrNull() ?? Add(label, "Selection", -1);
        _caretWidget.Color = CaretColor;
        _highlight.Color = SelectionColor;
        _caretWidget.Depth = label.Depth + 1;
        _highlight.Depth = label.Depth;
        // The caret stands behind the composed text, counted from the first character shown.
        var caret = _caret - _first + _composition.Length;
        var at = label.CaretPosition(Math.Max(caret, 0), out var height);
        _caretWidget.SceneObject.SetActive(true);
        _caretWidget.Transform.LocalPosition = new Vector3(at.X, at.Y, 0);
        _caretWidget.SetDimensions(Math.Max(1, (int)MathF.Round(height / 12)), (int)height);
        var (start, end) = SelectedPart;
        // A selection that begins left of the visible part is drawn from the first character
        // shown.
        var from = label.CaretPosition(Math.Max(start - _first, 0), out _);
        var to = label.CaretPosition(Math.Max(end - _first, 0), out _);
        to.X = Math.Min(to.X, label.LocalRect.XMax);
        // One rectangle can mark a part of one line, so both ends must be at the same height.
        _highlight.SceneObject.SetActive(start != end && from.Y == to.Y && to.X > from.X);
        _highlight.Transform.LocalPosition = new Vector3(from.X, from.Y, 0);
        _highlight.SetDimensions((int)MathF.Ceiling(to.X - from.X), (int)height);
    }

    private static TextureWidget Add(Label label, string name, int order)
    {
        // As a child of the label's object, it can take the label's caret positions as local
        // positions; the bottom left pivot makes them its lower corner.
        var widget = new SceneObject(name, label.SceneObject).AddComponent<TextureWidget>();
        widget.MainTexture = Texture2D.White;
        widget.Pivot = WidgetPivot.BottomLeft;
        widget.Depth = label.Depth + order;
        return widget;
    }
}
