using System.Diagnostics;
using System.Numerics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui.Events;

namespace Voxmoor.TestSupport;

/// <summary>Plays the game with mouse and keyboard, as a person would, and runs the frames meanwhile.</summary>
public sealed class Robot(Action runFrame)
{
    private const int LongWait = 60;

    /// <summary>Plays until the condition holds.</summary>
    /// <exception cref="RobotException">It doesn't within the time.</exception>
    public void Until(Func<bool> condition, string what, int seconds = LongWait)
    {
        var clock = Stopwatch.StartNew();
        while (!condition())
        {
            if (clock.Elapsed.TotalSeconds > seconds)
                throw new RobotException($"Waited {seconds} s in vain for {what}");
            if (Application.QuitRequested)
                throw new RobotException($"The game ended before {what}");
            runFrame();
        }
    }

    public void Wait(double seconds)
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < seconds;)
            runFrame();
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            runFrame();
    }

    /// <summary>Holds keys for some time.</summary>
    public void Hold(double seconds, params Key[] keys)
    {
        foreach (var key in keys)
            InputQueue.Press(key);
        Wait(seconds);
        foreach (var key in keys)
            InputQueue.Release(key);
        Frames(2);
    }

    public void Press(Key key) => Hold(0, key);

    public void Hold(double seconds, MouseButton button)
    {
        InputQueue.Press(button);
        Wait(seconds);
        InputQueue.Release(button);
        Frames(2);
    }

    /// <summary>Moves a locked mouse by pixels, in steps as a hand does.</summary>
    public void Look(float right, float up)
    {
        const int steps = 20;
        for (var i = 0; i < steps; i++)
        {
            InputQueue.MoveMouse(Mouse.Position, new Vector2(right, up) / steps);
            runFrame();
        }
    }

    /// <summary>Clicks what is shown under a name; waits until it stands still and nothing covers it.</summary>
    /// <param name="path">The names of the object and of as many of its parents as it takes, like "MainMenu/Play".</param>
    public void Click(string path, int seconds = LongWait) =>
        Click(() => Sight.Find(path), (target, hit) => IsInside(hit.Transform, target.Transform), path, seconds);

    /// <summary>Clicks the button or row that shows a text.</summary>
    public void ClickText(string text, int seconds = LongWait) =>
        Click(() => Sight.Labels.Where(label => label.Text == text).Select(label => label.SceneObject),
            (label, hit) => IsInside(label.Transform, hit.Transform), $"\"{text}\"", seconds);

    public bool Sees(string path) => Sight.Find(path).Any();

    /// <summary>The middle of what is shown under a name, in pixels of the screen.</summary>
    public Vector2 PlaceOf(string path)
    {
        Until(() => Sees(path), path);
        return Sight.PlaceOf(Sight.Find(path).First());
    }

    public static bool IsInside(Transform? transform, Transform parent)
    {
        for (; transform is not null; transform = transform.Parent)
        {
            if (transform == parent)
                return true;
        }

        return false;
    }

    private void Click(Func<IEnumerable<SceneObject>> candidates, Func<SceneObject, SceneObject, bool> belongs, string what, int seconds)
    {
        var target = Approach(candidates, belongs, what, seconds);
        var (wasHit, pressed) = (false, "nothing");
        UiEvents.Pressed += Check;
        // Press and release arrive together: slow frames would turn them into a long press otherwise.
        InputQueue.Press(MouseButton.Left);
        InputQueue.Release(MouseButton.Left);
        Frames(4);
        UiEvents.Pressed -= Check;
        if (!wasHit)
            throw new RobotException($"The click on {what} hit {pressed}");

        void Check(UiTouch touch) => (wasHit, pressed) = touch.Pressed is { } hit ? (belongs(target, hit), hit.Path) : (false, "nothing");
    }

    /// <summary>Moves the mouse to a candidate, and follows it until it has stood still under the mouse for some frames.</summary>
    private SceneObject Approach(Func<IEnumerable<SceneObject>> candidates, Func<SceneObject, SceneObject, bool> belongs, string what, int seconds)
    {
        SceneObject? target = null;
        var stillFrames = 0;
        try
        {
            Until(IsReached, $"a click on {what}", seconds);
            return target!;
        }
        catch (RobotException e) when (candidates().FirstOrDefault() is { } hidden)
        {
            var obstacle = Mouse.Locked ? "the mouse is locked" : $"{UiHits.ObjectAt(Sight.PlaceOf(hidden))?.Path ?? "nothing"} is there";
            throw new RobotException($"{e.Message}; {obstacle}");
        }

        bool IsReached()
        {
            target = Mouse.Locked ? null : candidates().FirstOrDefault(obj => UiHits.ObjectAt(Sight.PlaceOf(obj)) is { } hit && belongs(obj, hit));
            if (target is not null && Vector2.Distance(Sight.PlaceOf(target), Mouse.Position) < 1)
                return ++stillFrames > 2;
            if (target is not null)
                InputQueue.MoveMouse(Sight.PlaceOf(target));
            stillFrames = 0;
            return false;
        }
    }
}
