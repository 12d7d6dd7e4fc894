namespace GameEngine.Scene;

/// <summary>Layer numbers and names. A camera draws the layers whose bits its culling mask holds.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int Ui = 5;
    public const int ToolUi = 8;
    public const int Sky = 9;
    public const int Entity = 10;
    public const int Skin = 11;
    public const int Map = 12;

    public const int All = -1;

    private static readonly Dictionary<string, int> Numbers = new(StringComparer.Ordinal)
    {
        ["Default"] = Default,
        ["UI"] = Ui,
        ["ToolUI"] = ToolUi,
        ["Sky"] = Sky,
        ["Entity"] = Entity,
        ["Skin"] = Skin,
        ["Map"] = Map,
    };

    /// <summary>The number of a named layer, or -1 when there is none.</summary>
    public static int NumberOf(string name) => Numbers.GetValueOrDefault(name, -1);

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers)
            mask |= 1 << layer;
        return mask;
    }
}
