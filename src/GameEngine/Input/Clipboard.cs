namespace GameEngine.Input;

/// <summary>The system's clipboard; without a window one of the program's own.</summary>
public static class Clipboard
{
    private static string _text = "";

    public static string Text
    {
        get => InputDevices.Current?.ReadClipboard() ?? _text;
        set
        {
            _text = value;
            InputDevices.Current?.WriteClipboard(value);
        }
    }
}
