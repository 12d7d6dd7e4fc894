using System.Diagnostics;
using System.Numerics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Events;

namespace Voxmoor.Desktop.Tour;

/// <summary>Plays the game with mouse and keyboard, as a person would, and runs the frames meanwhile.</summary>
public sealed class Robot(Action runFrame)
{
    private const int LongWait = 60;

    /// <summary>Plays until the condition holds.</summary>
    /// <exception cref="TimeoutException">It doesn't within the time.</exception>
    public void Until(Func<bool> condition, string what, int seconds = LongWait)
    {
        var clock = Stopwatch.StartNew();
        while (!condition())
        {
            if (clock.Elapsed.TotalSeconds > seconds) throw new TimeoutException($"Waited {seconds} s in vain for {what}");
            if (Application.QuitRequested) throw new TimeoutException($"The game ended before {what}");
            runFrame();
        }
    }

    public void Wait(double seconds)
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < seconds;) runFrame();
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++) runFrame();
    }

    /// <summary>Holds keys for some time.</summary>
    public void Hold(double seconds, params Key[] keys)
    {
        foreach (var key in keys) InputQueue.Press(key);
        Wait(seconds);
        foreach (var key in keys) InputQueue.Release(key);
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

    /// <summary>Clicks what is shown under a name; waits until it can be clicked.</summary>
    /// <param name="path">The names of the object and of as many of its parents as it takes, like "MainMenu/Play".</param>
    public void Click(string path, int seconds = LongWait)
    {
        SceneObject? target = null;
        try
        {
            Until(() => (target = FindClickable(path)) is not null, $"a click on {path}", seconds);
        }
        catch (TimeoutException e) when (Find(path) is { } hidden)
        {
            throw new TimeoutException($"{e.Message}; {UiHits.ObjectAt(PlaceOf(hidden))?.Path ?? "nothing"} is there", e);
        }

        InputQueue.MoveMouse(PlaceOf(target!));
        Frames(2);
        InputQueue.Press(MouseButton.Left);
        Frames(2);
        InputQueue.Release(MouseButton.Left);
        Frames(2);
    }

    public bool Sees(string path) => Find(path) is not null;

    /// <summary>The middle of what is shown under a name, in pixels of the screen.</summary>
    public Vector2 PlaceOf(string path)
    {
        Until(() => Sees(path), path);
        return PlaceOf(Find(path)!);
    }

    private static SceneObject? FindClickable(string path) =>
        Find(path) is { } obj && UiHits.ObjectAt(PlaceOf(obj)) is { } hit && IsInside(hit.Transform, obj.Transform) ? obj : null;

    private static SceneObject? Find(string path)
    {
        var names = path.Split('/');
        foreach (var root in SceneRoots.All)
        {
            foreach (var transform in root.GetComponentsInChildren<Transform>())
                if (Matches(transform, names)) return transform.SceneObject;
        }

        return null;
    }

    private static bool Matches(Transform? transform, string[] names)
    {
        for (var i = names.Length - 1; i >= 0; i--, transform = transform.Parent)
            if (transform is null || transform.SceneObject.Name != names[i]) return false;
        return true;
    }

    public static bool IsInside(Transform? transform, Transform parent)
    {
        for (; transform is not null; transform = transform.Parent)
            if (transform == parent) return true;
        return false;
    }

    private static Vector2 PlaceOf(SceneObject obj)
    {
        var bounds = UiTools.CalculateRelativeWidgetBounds(obj.Transform);
        return UiRoot.Active!.WorldToScreen(obj.Transform.TransformPoint(bounds.Center));
    }
}
