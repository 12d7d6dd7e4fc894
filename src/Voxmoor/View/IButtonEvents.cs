namespace Voxmoor.View;

/// <summary>Makes gestures of the presses of a group of buttons, each known by its identity.</summary>
public interface IButtonEvents<T>
{
    event Action<T>? Clicked;

    /// <summary>After the second click.</summary>
    event Action<T>? DoubleClicked;

    event Action<T>? LongPress;

    /// <summary>A held button was let go, with how far the long press had got.</summary>
    event Action<T, float>? Pressed;

    /// <summary>How far the long press has got, 0 to 1, while the button is held.</summary>
    event Action<T, float>? ProgressChanged;

    /// <summary>To be called for every press (true) and release (false).</summary>
    void OnToolButtonPress(T? button, bool state);

    /// <summary>Forgets all who listen and the button that is held.</summary>
    void Release();
}
