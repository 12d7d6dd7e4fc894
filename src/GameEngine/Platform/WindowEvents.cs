/*
 * Empties SDL's event queue once per frame, before the frame's step, and passes each event on to
 * the input queue, the application state or the window's size callback. Positions arrive with y
 * growing downwards, in window units for the mouse and as fractions for fingers; both leave here
 * as pixels counted from the bottom. While the mouse stands for a finger, its motion and buttons
 * are taken out before the ordinary handling.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using SDL;
using static SDL.SDL3;

namespace GameEngine.Platform;

/// <summary>Turns the system's events into input and application events. Here, and only here, y is turned upwards.</summary>
internal sealed unsafe class WindowEvents(Action sizeChanged)
{
    /// <summary>A free mouse is reported as a finger while a button is down.</summary>
    public bool MouseStandsForFinger { get; set; }

    /// <summary>Looks which devices there are. A touch pad is no touch screen.</summary>
    public static void ReadDevices()
    {
        Keyboard.IsPresent = SDL_HasKeyboard();
        int count;
        var devices = SDL_GetTouchDevices(&count);
        // Only ever adds a screen: this runs again when a keyboard comes or goes, and must not
        // undo what ImitateTouchScreen has set.
        for (var i = 0; i < count; i++)
            Touches.IsScreenPresent |= IsScreen(devices[i]);
        // SDL hands the array over to the caller. Without devices the count is 0 and the loop is
        // skipped.
        SDL_free(devices);
    }

    public void Read()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Handle(e);
    }

    private void Handle(in SDL_Event e)
    {
        // A locked mouse keeps its ordinary events. Wheel and keys also go on to the switch,
        // because TryHandleAsFinger returns false for them.
        if (MouseStandsForFinger && !Mouse.Locked && TryHandleAsFinger(e))
            return;
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                // Only asks for the end: the remaining events are still handled, and Window.Run
                // leaves its loop after the frame.
                Application.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                // A new display scale can change the pixel density, which all conversions below
                // depend on, so it is read anew like the size.
                sizeChanged();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Application.ReportFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // Keys let go while another window has the focus may not be reported here, and
                // would otherwise stay pressed.
                InputQueue.ReleaseAll();
                Application.ReportFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                Application.ReportPause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                Application.ReportPause(false);
                break;
            case SDL_EventType.SDL_EVENT_KEYBOARD_ADDED:
            case SDL_EventType.SDL_EVENT_KEYBOARD_REMOVED:
                ReadDevices();
                break;
            case SDL_EventType.SDL_EVENT_SCREEN_KEYBOARD_SHOWN:
                ScreenKeyboard.IsShown = true;
                break;
            case SDL_EventType.SDL_EVENT_SCREEN_KEYBOARD_HIDDEN:
                ScreenKeyboard.IsShown = false;
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                // The cast needs Key to have the same numbers as SDL's scancodes;
                // WindowDevices.NameOf relies on this in the other direction.
                InputQueue.Press((Key)e.key.scancode, e.key.repeat);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                InputQueue.Release((Key)e.key.scancode);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                // The movement is a difference, so its y only changes sign and isn't taken from
                // the height: at density 2, a yrel of 3 becomes -6.
                InputQueue.MoveMouse(ToPixels(e.motion.x, e.motion.y), new Vector2(e.motion.xrel, -e.motion.yrel) * Screen.PixelDensity);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                // Brings the pointer to the place of the click before the press is queued, with no
                // movement added.
                InputQueue.MoveMouse(ToPixels(e.button.x, e.button.y), default);
                if (ButtonOf(e.button.button) is { } pressed)
                    InputQueue.Press(pressed);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                if (ButtonOf(e.button.button) is { } released)
                    InputQueue.Release(released);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // SDL negates the values of a flipped wheel, so -1 restores them. Unlike
                // positions, wheel y already grows upwards.
                var sign = e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
                InputQueue.TurnWheel(new Vector2(e.wheel.x, e.wheel.y) * sign);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Touch(e.tfinger, TouchPhase.Began);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Touch(e.tfinger, TouchPhase.Held);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            // A cancelled touch ends like a lifted one, so that no finger stays down.
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Touch(e.tfinger, TouchPhase.Ended);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                if (Marshal.PtrToStringUTF8((nint)e.text.text) is { Length: > 0 } text)
                    InputQueue.Enter(text);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                // An empty text is passed on, unlike for finished input, since it tells that the
                // composition is over.
                InputQueue.Compose(Marshal.PtrToStringUTF8((nint)e.edit.text) ?? "", e.edit.start, e.edit.length);
                break;
        }
    }

    /// <summary>
    /// All buttons act as the same finger, number 0. The result tells Handle whether the event is
    /// used up.
    /// </summary>
    private static bool TryHandleAsFinger(in SDL_Event e)
    {
        if (e.Type == SDL_EventType.SDL_EVENT_MOUSE_MOTION)
            InputQueue.Touch(0, TouchPhase.Held, ToPixels(e.motion.x, e.motion.y));
        else if (e.Type is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP)
            InputQueue.Touch(0, e.button.down ? TouchPhase.Began : TouchPhase.Ended, ToPixels(e.button.x, e.button.y));
        else
            return false;
        return true;
    }

    private static void Touch(in SDL_TouchFingerEvent e, TouchPhase phase)
    {
        // Touch pads are left out here as in ReadDevices. Fractions run from 0 to 1 from the top
        // left: at a height of 1000, y 0.25 becomes 750.
        if (IsScreen(e.touchID))
            InputQueue.Touch((long)e.fingerID, phase, new Vector2(e.x * Screen.Width, (1 - e.y) * Screen.Height));
    }

    private static bool IsScreen(SDL_TouchID device) => SDL_GetTouchDeviceType(device) == SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT;

    /// <summary>
    /// Scales to pixels first, then turns y: at density 2 and a height of 1200 pixels, y 100
    /// becomes 1000.
    /// </summary>
    private static Vector2 ToPixels(float x, float y) => new(x * Screen.PixelDensity, Screen.Height - y * Screen.PixelDensity);

    /// <summary>
    /// Further buttons give null, and the callers then queue no press or release.
    /// </summary>
    private static MouseButton? ButtonOf(byte number) => number switch
    {
        1 => MouseButton.Left,
        2 => MouseButton.Middle,
        3 => MouseButton.Right,
        _ => null,
    };
}
