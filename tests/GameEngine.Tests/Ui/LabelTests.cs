using System.Numerics;
using GameEngine.Loop;
using GameEngine.Text;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class LabelTests : IDisposable
{
    private readonly UiScene _ui = new();

    public void Dispose() => _ui.Dispose();

    private Label Add(string text, int width = 200, int height = 100, LabelOverflow overflow = LabelOverflow.ClampContent)
    {
        var label = _ui.Add<Label>("Label", width: width, height: height);
        label.FontSize = 20;
        label.Overflow = overflow;
        label.Text = text;
        return label;
    }

    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("[b][FF0000]12[-][/b]/30", "12/30")]
    [InlineData("[3/20] [ABCD] [Your clan ABCD] name", "[3/20] [ABCD] [Your clan ABCD] name")]
    [InlineData("[00ff0080]a[-][c]b[/c][", "ab[")]
    public void OnlyKnownMarksAreTakenOut(string text, string plain)
    {
        Assert.Equal(plain, MarkupText.Strip(text));
        var marked = Add(text, overflow: LabelOverflow.ResizeFreely);
        var other = Add(plain, overflow: LabelOverflow.ResizeFreely);
        other.SupportsMarkup = false;
        if (!text.Contains("[b]"))
            Assert.Equal(other.Width, marked.Width);
    }

    [Fact]
    public void ColoursNestAndGoBack()
    {
        var text = new MarkupText();
        text.Parse("a[FF0000]b[00FF00]c[-]d[-]e", true);
        var colors = Enumerable.Range(0, 5).Select(i => text.StyleOf(i).Color).ToArray();
        Assert.Equal(colors[0], colors[4]);
        Assert.Equal(colors[1], colors[3]);
        Assert.Equal((255, 0), (colors[1].R, colors[1].G));
        Assert.Equal((0, 255), (colors[2].R, colors[2].G));
    }

    [Theory]
    [InlineData("one two three four five six seven")]
    [InlineData("계정을 삭제할까요 정말로 삭제할까요")]
    public void LinesBreakAtWordsAndWhatDoesNotFitIsLeftOut(string text)
    {
        var label = Add(text, width: 100, height: 1000);
        var lines = label.ProcessedText.Split('\n');
        Assert.True(lines.Length > 2);
        Assert.Equal(label.LineCount, lines.Length);
        Assert.Equal(label.Text, string.Join(' ', lines));
        Assert.True(label.PrintedSize.X <= 100);
        label.MaxLineCount = 1;
        Assert.Equal(lines[0], label.FittedText.TrimEnd());
        Assert.False(label.TextFits);
    }

    [Fact]
    public void LabelsShrinkTheTextOrFollowItsSize()
    {
        var shrunk = Add("a rather long line of text", width: 100, height: 20, LabelOverflow.ShrinkContent);
        shrunk.MaxLineCount = 1;
        Assert.Equal(shrunk.Text, shrunk.FittedText);
        Assert.True(shrunk.PrintedSize.X <= 100 && !shrunk.TextFits);

        var free = Add("a", overflow: LabelOverflow.ResizeFreely);
        var narrow = free.Width;
        free.Text = "a much wider text";
        Assert.True(free.Width > 5 * narrow);
        Assert.Equal(free.PrintedSize.X, free.LocalSize.X, 3);

        var high = Add("one two three four five six seven", width: 100, height: 10, LabelOverflow.ResizeHeight);
        Assert.Equal((100, true), (high.Width, high.Height > 60));
    }

    [Fact]
    public void TextIsMeasuredAtTheSizeInPixelsWhateverTheScale()
    {
        var label = Add("Some text to measure", overflow: LabelOverflow.ResizeFreely);
        label.FontSize = 32;
        label.Transform.LocalScale = new Vector3(0.3125f);
        GameLoop.Step();
        GameLoop.Step();
        // 20 pixels high: every advance is a whole number of pixels.
        var pixels = label.LocalSize.X * 0.3125f * _ui.Root.PixelsPerUnit;
        Assert.Equal(MathF.Round(pixels), pixels, 2);
    }

    [Fact]
    public void CaretAndPointerAgree()
    {
        var label = Add("first line\nsecond one", width: 300);
        for (var i = 0; i <= label.Text.Length; i++)
        {
            var at = label.CaretPosition(i, out var height);
            Assert.Equal(i, label.CharacterAt(at + new Vector2(0.5f, height / 2)));
        }
    }

    [Fact]
    public void AllOfferedLanguagesCanBeWritten()
    {
        foreach (var text in new[] { "Größe", "їжак ґ є", "ёлка", "año ¿?", "français œuvre", "não ção", "più", "ğışİ", "åäö" })
        {
            foreach (var c in text)
                Assert.True(Font.Ui.HasOwnGlyph(c), $"{c}");
        }

        foreach (var c in new[] { 0x2620, 0x1F5E1, 0x27A5, 0x2193, 0x2191 })
            Assert.True(Font.Ui.HasOwnGlyph(c));
    }
}
