using System.Numerics;
using GameEngine.Input;
using GameEngine.Ui.Events;

namespace Voxmoor.Tests.Program;

/// <summary>Plays a whole game on a touch screen, by the reports that the window makes of real fingers.</summary>
internal sealed class Fingers(WholeGame game)
{
    private const int DragSteps = 20;

    /// <summary>Down and up within one frame, as a quick tap on a slow machine.</summary>
    public void Tap(Vector2 place)
    {
        InputQueue.Touch(9, TouchPhase.Began, place);
        InputQueue.Touch(9, TouchPhase.Ended, place);
        game.Robot.Frames(3);
    }

    public void Tap(string path) => Tap(PlaceOf(path));

    public void Down(int finger, Vector2 place) => Report(finger, TouchPhase.Began, place);

    public void Up(int finger, Vector2 place) => Report(finger, TouchPhase.Ended, place);

    public void Slide(int finger, Vector2 from, Vector2 to)
    {
        for (var step = 1; step <= DragSteps; step++)
            Report(finger, TouchPhase.Held, Vector2.Lerp(from, to, (float)step / DragSteps));
    }

    public void Drag(int finger, Vector2 from, Vector2 to)
    {
        Down(finger, from);
        Slide(finger, from, to);
        Up(finger, to);
    }

    public void Hold(string path, Func<bool> until, string what) => Hold(PlaceOf(path), until, what);

    public void Hold(Vector2 place, Func<bool> until, string what)
    {
        Down(8, place);
        game.Until(until, what);
        Up(8, place);
    }

    /// <summary>Waits until the thing has come to rest where a finger can reach it.</summary>
    private Vector2 PlaceOf(string path)
    {
        var (name, place, stillFrames) = (path.Split('/')[^1], Vector2.Zero, 0);
        game.Until(() =>
        {
            var before = place;
            place = game.Robot.PlaceOf(path);
            stillFrames = Vector2.Distance(place, before) < 1 ? stillFrames + 1 : 0;
            return stillFrames > 2 && UiHits.ObjectAt(place)?.Path.Split('/').Contains(name) == true;
        }, $"a finger on {path}");
        return place;
    }

    private void Report(int finger, TouchPhase phase, Vector2 place)
    {
        InputQueue.Touch(finger, phase, place);
        game.Robot.Frames(1);
    }
}
