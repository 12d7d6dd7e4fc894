using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class InputFieldTests : IDisposable
{
    private readonly UiScene _ui = new();
    private readonly InputField _field;

    public InputFieldTests()
    {
        EngineSystems.Install();
        _field = Add("Field", 0);
    }

    public void Dispose()
    {
        _ui.Dispose();
    }

    private InputField Add(string name, float y)
    {
        var area = _ui.Add<Widget>(name, y: y, width: 200, height: 30);
        area.SceneObject.AddComponent<BoxCollider>();
        area.ResizeCollider();
        var field = area.SceneObject.AddComponent<InputField>();
        field.Label = _ui.Add<Label>("Label", area, width: 190, height: 20);
        field.Label.Pivot = WidgetPivot.Left;
        field.Label.MultiLine = false;
        area.SceneObject.AddComponent<KeyNavigation>();
        return field;
    }

    private static void Type(params object[] input)
    {
        foreach (var item in input)
        {
            if (item is string text)
            {
                InputQueue.Enter(text);
            }
            else if (item is Key key)
            {
                InputQueue.Press(key);
                if (key < Key.LeftControl)
                    InputQueue.Release(key);
            }

            GameLoop.Step();
        }
    }

    [Fact]
    public void TypingEditsAtTheCaretWithinTheRules()
    {
        _ui.Click(0, 0);
        Type("hello 12", Key.Home, "x", Key.Delete, Key.End, Key.Backspace);
        Assert.Equal("xello 1", _field.Value);
        _field.CharacterLimit = 9;
        _field.Validator = (_, _, c) => char.IsDigit(c) ? '\0' : char.ToUpperInvariant(c);
        Type("a1b2c3d4");
        Assert.Equal("xello 1AB", _field.Value);
        Type(Key.LeftControl, Key.A, Key.C);
        InputQueue.Release(Key.LeftControl);
        Assert.Equal("xello 1AB", Clipboard.Text);
        Type("z");
        Assert.Equal("Z", _field.Value);
    }

    [Fact]
    public void ALockedCursorClicksNothing()
    {
        InputQueue.MoveMouse(_ui.Pixels(0, 0));
        foreach (var isLocked in new[] { true, false })
        {
            GameLoop.Step();
            Mouse.Locked = isLocked;
            InputQueue.Press(MouseButton.Left);
            GameLoop.Step();
            InputQueue.Release(MouseButton.Left);
            GameLoop.Step();
            Assert.Equal(!isLocked, UiEvents.Selected is not null);
        }
    }

    [Fact]
    public void HandlersHearOfEveryChangeButNeverInsideEachOther()
    {
        var log = new List<string>();
        _field.ChangeHandlers.Add(() =>
        {
            log.Add($"<{_field.Value}");
            if (_field.Value.Length > 2)
                _field.Value = "ab";
            log.Add(">");
        });
        _field.Value = "abc";
        _field.Value = "ab";
        _field.Set("quiet", notify: false);
        Assert.Equal(["<abc", ">", "<ab", ">"], log);
    }

    [Fact]
    public void EnterSubmitsTabGoesOnAndAClickElsewhereEndsIt()
    {
        var second = Add("Second", -60);
        var submitted = 0;
        _field.SubmitHandlers.Add(() => submitted++);
        _ui.Click(0, 0);
        Assert.Equal(_field, InputField.Selection);
        foreach (var key in new[] { Key.E, Key.Enter })
        {
            Type(key);
            Assert.False(Keyboard.WasPressed(key));
        }

        Type(Key.Tab, "two");
        Assert.Equal((1, second, "two"), (submitted, InputField.Selection, second.Value));
        _ui.Click(0, 200);
        Assert.Null(InputField.Selection);
        Assert.False(TextEntry.IsActive);
    }

    [Fact]
    public void AnEmptyFieldShowsItsHintAndAPasswordItsDots()
    {
        _field.DefaultText = "Name [b]";
        Assert.Equal("Name [b]", _field.Label!.Text);
        _field.Kind = InputKind.Password;
        _field.Value = "secret";
        Assert.Equal("••••••", _field.Label.Text);
        _ui.Click(0, 0);
        Type(Key.LeftControl, Key.X);
        Assert.Equal("secret", _field.Value);
    }

    [Fact]
    public void AHintIsWholeAndStaysUntilSomethingIsTyped()
    {
        _field.DefaultText = "Type the name of a friend or of a clan";
        _ui.Click(0, 0);
        Assert.Equal(_field.DefaultText, _field.Label!.FittedText);
        Assert.True(_field.Label.PrintedSize.X <= 190);
        var small = _field.Label.PrintedFontSize;
        Type("a");
        Assert.Equal("a", _field.Label.Text);
        Assert.True(_field.Label.PrintedFontSize > small);
    }

    [Fact]
    public void ALongTextShowsTheCaret()
    {
        _ui.Click(0, 0);
        Type("a long line of text that doesn't fit into the field at all");
        Assert.EndsWith("at all", _field.Label!.FittedText);
        Assert.True(_field.Label.PrintedSize.X <= 190);
        Type(Key.Home);
        Assert.StartsWith("a long", _field.Label.Text);
    }

    [Fact]
    public void AWholeBookInTheClipboardDoesntStopTheProgram()
    {
        _ui.Click(0, 0);
        Clipboard.Text = string.Concat(Enumerable.Repeat("word ", 10_000)) + "end";
        var before = GC.GetAllocatedBytesForCurrentThread();
        Type(Key.LeftControl, Key.V);
        Assert.EndsWith("end", _field.Label!.Text);
        Assert.InRange(_field.Label.Text.Length, 5, 60);
        Type(Key.Home);
        Assert.StartsWith("word word", _field.Label.Text);
        // Layouts of the whole text for each letter would take gigabytes, and minutes.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 50_000_000);
    }

    [Fact]
    public void WhatAnInputMethodComposesStandsAtTheCaretUntilItIsDone()
    {
        _ui.Click(0, 0);
        Type("ab", Key.Left);
        InputQueue.Compose("に", 1, 0);
        Type(Key.Backspace, Key.Enter);
        Assert.Equal(("aにb", "ab"), (_field.Label!.Text, _field.Value));
        InputQueue.Compose("", 0, 0);
        Type("日本");
        Assert.Equal(("a日本b", "a日本b"), (_field.Label.Text, _field.Value));
        // The window loses the focus, and the input method forgets the word without a word.
        InputQueue.Compose("に", 1, 0);
        InputQueue.ReleaseAll();
        Type(Key.Backspace);
        Assert.Equal(("a日b", "a日b"), (_field.Label.Text, _field.Value));
    }
}
