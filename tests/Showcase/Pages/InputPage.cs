/*
 * Prints what keyboard, text entry, mouse, gestures and window report, to try out input by hand.
 * Show subscribes to the engine's events and polls the mouse on each update; both lead to the
 * local function Tell, which writes to the console and the screen.
 */
using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Text;

namespace Showcase.Pages;

internal static class InputPage
{
    /// <summary>Tells what the devices report, on the screen and on the console. L locks the cursor, Escape ends.</summary>
    [ShowcasePage("input")]
    public static void Show(Stage stage)
    {
        var text = new SceneObject("Text").AddComponent<TextMesh>();
        text.Transform.Position = new Vector3(0, 1.5f, 0);
        text.Size = 0.3f;
        List<string> lines = [];
        // Keeps the last twelve lines: the thirteenth pushes out the oldest on the screen, while
        // the console keeps them all.
        void Tell(string line)
        {
            EngineConsole.Info(line);
            lines.Add(line);
            if (lines.Count > 12)
                lines.RemoveAt(0);
            text.Text = string.Join('\n', lines);
        }

        Tell("Press, click, turn, type.");
        Keyboard.Typed += key =>
        {
            Tell($"key {key}");
            if (key == Key.L)
                Mouse.Locked = !Mouse.Locked;
            if (key == Key.Escape)
                Application.Quit();
        };
        TextEntry.Start();
        TextEntry.Entered += letters => Tell($"text {letters}");
        GestureRecognizer.TouchStart += g => Tell($"touch {g.Position.X:0} {g.Position.Y:0}");
        GestureRecognizer.SwipeStart += g => Tell($"swipe {g.DeltaPosition.X:0} {g.DeltaPosition.Y:0}");
        GestureRecognizer.TouchUp += g => Tell($"up after {g.ActionTime:0.0} s");
        Screen.Resized += () => Tell($"size {Screen.Width} {Screen.Height}");
        Application.FocusChanged += focus => Tell($"focus {focus}");
        // Right button, wheel and movement are read as state on each update. Movement is told only
        // while the cursor is locked, which L toggles; otherwise plain pointing would soon push
        // the other lines out.
        GameLoop.Updated += () =>
        {
            if (Mouse.WasPressed(MouseButton.Right))
                Tell($"right button at {Mouse.Position.X:0} {Mouse.Position.Y:0}");
            if (Mouse.Wheel != default)
                Tell($"wheel {Mouse.Wheel.Y}");
            if (Mouse.Locked && Mouse.Delta != default)
                Tell($"locked, moved {Mouse.Delta.X:0} {Mouse.Delta.Y:0}");
        };
    }
}
