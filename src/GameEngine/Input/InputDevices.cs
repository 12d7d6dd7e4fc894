using GameEngine.Maths;

namespace GameEngine.Input;

/// <summary>What the window does for the input classes.</summary>
internal abstract class InputDevices
{
    public static InputDevices? Current { get; set; }

    /// <summary>Brings the cursor in line with <see cref="Mouse.Locked"/> and <see cref="Mouse.Visible"/>.</summary>
    public abstract void ApplyMouse();

    public abstract void StartText(Rect area);

    public abstract void StopText();

    public abstract string ReadClipboard();

    public abstract void WriteClipboard(string text);

    public abstract string NameOf(Key key);
}
