/*
 * Checks the game's own widgets and helpers on top of the engine's interface toolkit, in a real
 * scene. Make builds a widget inside a fresh panel, and Frame or Wait then moves the game loop on
 * so that layout, fades and scrolling take effect before anything is measured. Widgets read
 * straight after a change show what must happen at once, while those read after a wait show where
 * a movement comes to rest. Positions and sizes are in the local units of the panel.
 */
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Text;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums.Audio;
using Voxmoor.Module;
using Voxmoor.Signals.Sound;
using Voxmoor.Templates;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Core;

public sealed class ToolkitExtensionsTests : InterfaceTest
{
    private T Make<T>(Func<Component, T> make) where T : Component
    {
        var panel = new SceneObject("Panel", Root.SceneObject) { Layer = Layers.Ui }.AddComponent<Panel>();
        T made = null!;
        // Build works with the scene object, so the component is caught in a local variable on the
        // way.
        SceneBuilder.Build(() => (made = make(panel)).SceneObject);
        return made;
    }

    private static void Wait(float seconds)
    {
        // This is simulated time in steps of 0.05 seconds: Wait(1) makes 20 steps and Wait(0.2f)
        // makes 4, without any real delay.
        for (var i = 0; i < seconds * 20; i++)
            GameLoop.Step(0.05f);
    }

    [Fact]
    public void AButtonThatIsHiddenOrSwitchedOffWhileItFadesHasItsOwnColourAtOnce()
    {
        var button = Make(panel => Theme.Button<UIButtonAdv>(panel, "Button", "Play"));
        foreach (var isHidden in new[] { true, false })
        {
            // Pressed is set at once, while the return to Normal fades. Two short steps leave the
            // colour in between.
            button.SetState(ButtonState.Pressed, true);
            button.SetState(ButtonState.Normal, false);
            GameLoop.Step(0.01f);
            GameLoop.Step(0.01f);
            // Without this check the test would also pass if the fade were already over or had
            // never begun.
            Assert.NotEqual(button.DefaultColor, button.Background!.Color);
            if (isHidden)
                button.Enabled = false;
            else
                ((Button)button).Enabled = false;
            // The cast above reaches the switch of the base Button, which is tested apart from the
            // one on UIButtonAdv. Both have to end the fade with no further step.
            Assert.Equal(button.DefaultColor, button.Background.Color);
            button.Enabled = ((Button)button).Enabled = true;
        }

        button.SetClickable(false);
        button.Enabled = false;
        button.Enabled = true;
        // A button that takes no clicks must come back grey after hiding, not in its default
        // colour.
        Assert.Equal(button.DisabledColor, button.Background!.Color);
    }

    [Fact]
    public void AButtonHasTheColourOfItsStateWhicheverOfTheTwoChanges()
    {
        var button = Make(panel => Theme.Button<UIButtonAdv>(panel, "Button", "Play"));
        button.Selectable = true;
        var colors = SetColors(0);
        foreach (var isSelected in new[] { false, true })
        {
            foreach (var state in Enum.GetValues<ButtonState>())
            {
                button.SetSelectedState(isSelected);
                button.SetState(state, true);
                // The state's number serves as index, so the colours are listed in the order of
                // ButtonState. A selected button shows index 4 in every state.
                Assert.Equal(colors[isSelected ? 4 : (int)state], button.Background!.Color);
                // Only the green part rises, so the new colours differ from the old and a stale
                // one would be noticed. The next check follows without another SetState.
                colors = SetColors(colors[0].G + 0.1f);
                Assert.Equal(colors[isSelected ? 4 : (int)state], button.Background.Color);
            }
        }

        Color[] SetColors(float green)
        {
            // The red part runs from 0 to 1 in quarters, which keeps the five colours apart.
            var made = Enumerable.Range(0, 5).Select(i => new Color(i / 4f, green, 1)).ToArray();
            (button.DefaultColor, button.HoverColor, button.PressedColor, button.DisabledColor, button.SelectedColor) =
                (made[0], made[1], made[2], made[3], made[4]);
            return made;
        }
    }

    /// <summary>A text that is empty for now has no height, and one in a large window has much.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(500)]
    public void TheLettersOfAnotherFontFitTheTemplateWhateverTheLabelsHeightIsNow(int height)
    {
        var label = Make(panel => Theme.Text(panel, "Label", size: 30));
        var size = label.FontSize;
        label.Height = height;
        label.ChangeLabelFont(Font.Engine);
        // The other font's letters need a smaller size, at least one unit less but no less than 80
        // percent, and the same for both heights.
        Assert.InRange(label.FontSize, size * 0.8f, size - 1);
        label.ChangeLabelFont(Font.Ui);
        // Going back restores the exact size, so repeated changes don't add up.
        Assert.Equal(size, label.FontSize);
    }

    [Fact]
    public void TheEndOfATextIsInSightWhateverStoodThereBefore()
    {
        var input = Make(panel => Theme.Input(panel, "Input", multiLine: true).Scrolling(WidgetPivot.Left));
        var view = input.ScrollView!;
        var longText = string.Concat(Enumerable.Repeat("many words ", 10));
        // The order covers growing from nothing, shrinking to nothing and swapping long for short,
        // since a scroll offset left over from the previous text could push the new one out of
        // sight.
        foreach (var text in new[] { "", longText, "", "word", longText, "word" })
        {
            input.Value = text;
            Frame();
            // The lower edge of the content must lie within the panel, with one unit of tolerance.
            Assert.InRange(view.Bounds.Min.Y, view.Panel.LocalRect.YMin - 1, view.Panel.LocalRect.YMax);
        }
    }

    /// <summary>How high it is doesn't change with the width of the field, which comes with the first layout.</summary>
    [Fact]
    public void ATextOfManyShortLinesCanBeScrolledInAWindowThatHasJustOpened()
    {
        var input = Make(panel => Theme.Input(panel, "Input", multiLine: true).Scrolling().Sized(300, 82));
        input.Value = "1\n2\n3\n4\n5";
        Frame();
        input.ResetPosition();
        // Five lines are higher than the field of 82, so the panel must be lower than its label
        // and the view must hold the content within its bounds.
        Assert.True(input.ScrollView!.Panel.Height < input.Label!.Height && input.ScrollView.RestrictWithinPanel);
    }

    [Fact]
    public void AButtonClicksAudiblyAndPassesOverAHastySecondClick()
    {
        var button = Make(panel => Theme.Button<UIButtonAdv>(panel, "Button", "Play"));
        var (clicks, sounds) = (0, 0);
        button.Clicked += () => clicks++;
        Container.Resolve<MySignals>().Subscribe<PlayGuiAudioSignal>(signal => sounds += signal.AudioType == GuiAudioType.ButtonClick ? 1 : 0);

        button.SimulateClick();
        // No time passes between the two clicks, so only the first counts and only one sound is
        // played.
        button.SimulateClick();
        Frame();
        Assert.Equal((1, 1), (clicks, sounds));

        // The pause is real time, so that the next click is refused because the button is inactive
        // and not because it came too soon.
        Thread.Sleep(40);
        button.IsActive = false;
        button.SimulateClick();
        Assert.Equal((1, 0.5f), (clicks, button.Label!.Alpha));

        button.SetSelectedState(true);
        // Selecting before Selectable is set only logs this error and doesn't throw.
        Assert.Equal("Set Selectable property", Assert.Single(Lines.Errors));
        button.Selectable = true;
        button.SetSelectedState(true);
        Assert.Equal(button.SelectedColor, button.Background!.Color);
        button.SetSelectedState(false);
        Assert.Equal(button.DisabledColor, button.Background.Color);
        button.IsActive = true;
        button.SetSelectedState(false);
        // An active button that isn't chosen takes UnselectedColor, an inactive one DisabledColor.
        Assert.Equal(button.UnselectedColor, button.Background.Color);

        // A row that only takes no clicks isn't grey, and a chosen tab is when it's left.
        ((Button)button).Enabled = false;
        button.SetSelectedState(false);
        Assert.Equal(button.UnselectedColor, button.Background.Color);
        ((Button)button).Enabled = true;
        button.SetSelectedState(true);
        button.IsActive = false;
        // Being chosen outranks being inactive; the grey appears only when the selection is taken
        // away.
        Assert.Equal(button.SelectedColor, button.Background.Color);
        button.SetSelectedState(false);
        Assert.Equal(button.DisabledColor, button.Background.Color);
    }

    [Fact]
    public void AScrollViewTellsWhereItWasTurnedAndWhenItsEndIsReached()
    {
        var (view, _) = MakeRow();
        var told = new List<string>();
        view.MovedLeft += () => told.Add("left");
        view.MovedRight += () => told.Add("right");
        view.LeftReached += () => told.Add("first");
        view.RightReached += () => told.Add("last");
        // Brings the row to its end so that the next turn has a known start; what it tells is
        // thrown away. Negative steps move right.
        TurnTo("last", -1);
        Assert.Equal(["left", "first"], TurnTo("first", 1));
        Assert.Equal(["right", "last"], TurnTo("last", -1));

        IEnumerable<string> TurnTo(string end, float step)
        {
            // Lets the previous movement come to rest first, or its late events would land in the
            // cleared list.
            Wait(1);
            told.Clear();
            // The limit keeps a view that never reports its end from hanging the test.
            for (var i = 0; i < 100 && !told.Contains(end); i++)
            {
                view.Scroll(step);
                Wait(0.05f);
            }

            // Distinct is evaluated only when it is read, so the result must be compared before
            // the next turn clears the list.
            return told.Distinct();
        }
    }

    [Fact]
    public void ACentredCardLiesAwayFromTheStart()
    {
        var (view, card) = MakeRow();
        Assert.False(view.IsScrolled());
        view.Center(card, false, true);
        Frame();
        // Converted into the panel's own space, where both centres can be compared. The card is
        // 900 wide in a view of 300, so centring it moves it well away from the start.
        var center = view.Panel.Transform.InverseTransformPoint(card.Transform.Position);
        Assert.Equal(view.Panel.LocalRect.Center.X, center.X, 0.5f);
        Assert.True(view.IsScrolled());
    }

    /// <summary>A card that is wider than its scroll view.</summary>
    private (UIScrollViewAdv View, Widget Card) MakeRow()
    {
        var view = Make(panel =>
        {
            var area = Theme.Area(panel, "Area").Sized(300, 200);
            return Theme.Scroll<UIScrollViewAdv>(area, movement: ScrollMovement.Horizontal);
        });
        var card = Theme.Area(view.SceneObject.Find("Container")!.Transform, "Card").Sized(900, 100);
        // The layout needs a frame before the position can be reset against the right sizes.
        Frame();
        view.ResetPosition();
        return (view, card);
    }

    [Fact]
    public void ALongCaptionRunsThroughItsPlaceAndAShortOneStands()
    {
        var button = Make(panel => Theme.Button<UIButtonAdv, UIScrollableLabel>(panel, "Button", "somebody.with.a.long.name@example.org"));
        var label = (UIScrollableLabel)button.Label!;
        Wait(1);
        // The place runs from -55 to 55. The caption first shows its beginning, with its left edge
        // at -55, and four seconds later its end, with its right edge at 55.
        Assert.Equal(-55, label.Transform.LocalPosition.X - label.Width / 2f, 1f);
        Wait(4);
        Assert.Equal(55, label.Transform.LocalPosition.X + label.Width / 2f, 1f);

        label.Text = "short";
        Wait(1);
        // A caption that fits must return to the middle and not keep the offset of the long one.
        Assert.Equal(0, label.Transform.LocalPosition.X, 1f);
    }

    [Fact]
    public void TheLoneLastOfTheShownChildrenStandsInTheMiddle()
    {
        var table = Make(panel => Theme.Area(panel, "Table").SceneObject.AddComponent<UITableAdvanced>());
        (table.Columns, table.Pivot) = (2, WidgetPivot.Center);
        var cells = Enumerable.Range(0, 4).Select(i => Theme.Picture(table, $"{i}", "White").Sized(100, 20)).ToList();
        cells[3].SceneObject.SetActive(false);
        table.Reposition();
        // Two columns of 100 stand at -50 and 50. The hidden fourth cell doesn't count, so the
        // third is alone in its row and moves to 0.
        Assert.Equal([-50, 50, 0], cells.Take(3).Select(cell => cell.Transform.LocalPosition.X));
    }

    [Fact]
    public void AWidgetGivesWayToAGrowingNeighbourAndAppearsOnceTheNeighbourRests()
    {
        var neighbour = Make(panel => Theme.Text(panel, "Neighbour").Sized(20, 20));
        neighbour.Transform.LocalPosition = new(100, 0, 0);
        var widget = Make(panel =>
        {
            var made = Theme.Picture(panel, "Widget", "White").Sized(100, 20);
            made.SceneObject.Add(new CenterUntilOverlapped { Parent = neighbour, Offset = 5 });
            made.SceneObject.Add(new FadeInAfterLabelChange { WatchedLabel = neighbour });
            return made;
        });
        // The neighbour is centred at 100. At width 160 its left edge is at 20, the offset of 5
        // leaves 15 for the widget's right edge, and half its width of 100 puts its centre at -35.
        // At width 20 the edge is at 90 and the widget stays centred.
        foreach (var (width, x) in new[] { (20, 0), (160, -35), (120, -15), (20, 0) })
        {
            neighbour.Width = width;
            Wait(0.2f);
            Assert.Equal(x, widget.Transform.LocalPosition.X, 0.5f);
            // Each change comes before the label has rested long enough, so the widget stays
            // invisible until the longer wait below.
            Assert.Equal(0, widget.Alpha);
        }

        Wait(1);
        Assert.Equal(1, widget.Alpha);
    }

    [Fact]
    public void AnchorSetsComeBackAsTheyWere()
    {
        var (left, right) = (Make(panel => Theme.Area(panel, "Left")), Make(panel => Theme.Area(panel, "Right")));
        left.SetAnchor(Root.Transform, 1, -2, 3, -4);
        var before = new OriginalAnchor(left).OriginalAnchors;
        // Both lists go left, right, bottom, top: first the distances, then the relative places,
        // where 0.5 means the centre.
        left.SetUnifiedAnchor(right.Transform, [0, 0, 10, 10], [0, 1, 0.5f, 1]);
        Assert.Equal("Right - 0,0,10,10:Left to left, Right to right, Bottom to center, Top to top", left.GetAnchorsAbsolute().ToString());
        left.SetAnchorAdvanced(before);
        // The text includes the target, so restoring has to bring back Root as well as the
        // distances.
        Assert.Equal(before.ToString(), left.GetAnchorsAdvanced().ToString());
        Assert.True(left.GetAnchorsAdvanced().IsFullyAnchored);
    }
}
