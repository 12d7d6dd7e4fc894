namespace GameEngine.Input;

/// <summary>The keyboard that some systems lay over the lower part of the screen while a text is entered.</summary>
public static class ScreenKeyboard
{
    /// <summary>Kept up to date by the window. Always false where the system has no such keyboard.</summary>
    public static bool IsShown { get; set; }

    /// <summary>Ends the entry of text, which is what puts the keyboard away.</summary>
    public static void Hide()
    {
        if (!IsShown)
            return;
        IsShown = false;
        TextEntry.Stop();
    }
}
