/*
 * Tracks held buttons and the changes of one frame. BeginFrame has to run before the frame's Set
 * calls, since it clears the changes but keeps what is held.
 */
namespace GameEngine.Input;

/// <summary>Which of a set of buttons are down, and which changed in this frame.</summary>
internal sealed class ButtonStates(int count)
{
    private readonly bool[] _down = new bool[count];
    private readonly bool[] _pressed = new bool[count];
    private readonly bool[] _released = new bool[count];

    public bool AnyPressed { get; private set; }

    public bool IsDown(int button) => _down[button];

    public bool WasPressed(int button) => _pressed[button];

    public bool WasReleased(int button) => _released[button];

    /// <summary>
    /// Clears only the press: the button stays down and AnyPressed stays true.
    /// </summary>
    public void UsePress(int button) => _pressed[button] = false;

    public void BeginFrame()
    {
        Array.Clear(_pressed);
        Array.Clear(_released);
        AnyPressed = false;
    }

    public void Set(int button, bool down)
    {
        // The unsigned comparison also drops negative numbers, and a repeated state records no
        // change.
        if ((uint)button >= (uint)_down.Length || _down[button] == down)
            return;
        _down[button] = down;
        if (down)
            _pressed[button] = AnyPressed = true;
        else
            _released[button] = true;
    }

    public void ReleaseAll()
    {
        // Going through Set records a release for each held button.
        for (var i = 0; i < _down.Length; i++)
            Set(i, false);
    }
}
