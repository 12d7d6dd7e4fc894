namespace Voxmoor.Templates;

/// <summary>The colours of all windows: slate surfaces, white text, wood for titles, green for what is mine or active.</summary>
public static class ThemeColors
{
    public static readonly Color Text = Color.White;
    public static readonly Color FaintText = Color.FromHex("B4BEC7");
    public static readonly Color TitleText = Color.FromHex("FFF1D6");
    public static readonly Color Accent = Color.FromHex("FFC857");

    /// <summary>Behind full-screen windows.</summary>
    public static readonly Color Backdrop = Color.FromHex("20262C");

    /// <summary>Over the world, behind a dialog.</summary>
    public static readonly Color Shade = new(0.05f, 0.07f, 0.09f, 0.6f);

    public static readonly Color Row = Color.FromBytes(97, 105, 111);
    public static readonly Color SelectedRow = Color.FromBytes(125, 136, 143);
    public static readonly Color Active = Color.FromBytes(74, 101, 38);

    public static readonly Color Button = Color.FromHex("6C7F8E");

    /// <summary>Of buttons that let a little of what is behind shine through.</summary>
    public static readonly Color Sheer = Button with { A = 0.88f };

    public static readonly Color Positive = Color.FromHex("5E9C35");
    public static readonly Color Negative = Color.FromHex("B4523F");
    public static readonly Color Disabled = Color.FromHex("59636B");
    public static readonly Color Selection = Color.FromHex("D79A3C");

    public static Color Lighter(this Color color, float by = 1.18f) => new(color.R * by, color.G * by, color.B * by, color.A);

    public static Color Darker(this Color color, float by = 0.84f) => color.Lighter(by);
}
