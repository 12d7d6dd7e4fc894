/*
 * Feeds button presses of different lengths to `ButtonEvents` and compares the gestures it
 * reports, in order. The local `Press` holds a button while the game loop runs, so durations come
 * from simulated time and not from the clock.
 */
using GameEngine.Loop;
using Testables.Impl;
using Voxmoor.Tests.Core;
using Voxmoor.View;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class GestureTests : InterfaceTest
{
    [Fact]
    public void PressesBecomeClicksHoldsAndLongPresses()
    {
        var events = new ButtonEvents<string>(Container.Resolve<IEngineEventService>());
        var seen = new List<string>();
        events.Clicked += button => seen.Add($"click {button}");
        events.DoubleClicked += button => seen.Add($"double {button}");
        events.LongPress += button => seen.Add($"long {button}");
        events.Pressed += (button, progress) => seen.Add($"held {button} {progress:0.0}");

        Press("a", 0.1f);
        // A second short press of the same button gives its own click and then a double click. The
        // press of "b" after it gives a click alone.
        Press("a", 0.1f);
        Press("b", 0.1f);
        Press("a", 1);
        Press("a", 2.5f);
        Assert.Equal(["click a", "click a", "double a", "click b", "held a 0.5", "held a 1.0", "long a"], seen);

        // Another button's release ends the hold without a gesture.
        seen.Clear();
        events.OnToolButtonPress("a", true);
        events.OnToolButtonPress("b", true);
        events.OnToolButtonPress("b", false);
        events.OnToolButtonPress("a", false);
        Assert.Empty(seen);

        void Press(string button, float seconds)
        {
            events.OnToolButtonPress(button, true);
            // The margin of 0.01 keeps rounding in the summed time from adding a step: 0.1 seconds
            // gives two steps, 1 second gives twenty.
            for (var time = 0f; time < seconds - 0.01f; time += 0.05f)
                GameLoop.Step(0.05f);
            events.OnToolButtonPress(button, false);
        }
    }
}
