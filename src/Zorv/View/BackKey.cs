using GameEngine.Input;

namespace Zorv.View;

public static class BackKey
{
    /// <summary>Whether the key that means "back" was released in this frame.</summary>
    public static Func<bool> WasReleased { get; set; } = static () => Keyboard.WasReleased(Key.Escape);
}
