/*
 * Sets up an interface root on a screen of fixed size and gives tests short ways to add widgets
 * and to act as the mouse. Tests think in units from the middle of the screen; Pixels turns these
 * into what UiEvents takes. Engine systems, screen and events are reached through static members,
 * so the constructor resets them before it builds the root, and Dispose must run to leave nothing
 * for the next test. Two scenes must not be in use at once, as the second would reset the engine
 * under the first.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace GameEngine.Tests.Ui;

/// <summary>An interface without a window: 1280 x 960 pixels, so that one unit is two pixels.</summary>
internal sealed class UiScene : IDisposable
{
    public UiScene()
    {
        EngineSystems.Reset();
        Screen.SetSize(1280, 960);
        Root = new SceneObject("UIRoot") { Layer = Layers.Ui }.AddComponent<UiRoot>();
    }

    public UiRoot Root { get; }

    /// <summary>
    /// The position is relative to the parent, which is the root if none is given.
    /// </summary>
    public T Add<T>(string name, Component? parent = null, float x = 0, float y = 0, int width = 100, int height = 100, int depth = 0)
        where T : Widget, new()
    {
        var widget = new SceneObject(name, (parent ?? Root).SceneObject).AddComponent<T>();
        widget.SetDimensions(width, height);
        widget.Depth = depth;
        widget.Transform.LocalPosition = new Vector3(x, y, 0);
        return widget;
    }

    public Panel AddPanel(string name, Component? parent = null, int depth = 0)
    {
        var panel = new SceneObject(name, (parent ?? Root).SceneObject).AddComponent<Panel>();
        panel.Depth = depth;
        return panel;
    }

    /// <summary>Pixels of a point given in units from the middle of the screen.</summary>
    public Vector2 Pixels(float x, float y) => new Vector2(x, y) * Root.PixelsPerUnit + Screen.Size / 2;

    /// <summary>
    /// Press and release come without a frame between them and at the same point, so nothing can
    /// take this for a drag.
    /// </summary>
    public void Click(float x, float y, int button = UiTouch.LeftMouse)
    {
        UiEvents.Press(button, Pixels(x, y));
        UiEvents.Release(button, Pixels(x, y));
    }

    /// <summary>
    /// Makes one move and one frame for each step. From -30 to 0 in 3 steps the pointer is at -20,
    /// -10 and 0. No frame follows the release, so a caller sees the state at that moment.
    /// </summary>
    public void Drag(Vector2 from, Vector2 to, int steps = 4)
    {
        UiEvents.Press(UiTouch.LeftMouse, Pixels(from.X, from.Y));
        for (var i = 1; i <= steps; i++)
        {
            var at = Vector2.Lerp(from, to, i / (float)steps);
            UiEvents.MoveMouse(Pixels(at.X, at.Y));
            GameLoop.Step();
        }

        UiEvents.Release(UiTouch.LeftMouse, Pixels(to.X, to.Y));
    }

    public void Dispose()
    {
        EngineSystems.Reset();
        Screen.Reset();
    }
}
