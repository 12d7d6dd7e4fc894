namespace Voxmoor.Templates;

/// <summary>The heights of rows in all windows, in interface units.</summary>
public static class Heights
{
    /// <summary>A small line of text above a field or a list.</summary>
    public const float Caption = 18;

    public const float Toggle = 28;

    /// <summary>A field to type into, or a drop-down.</summary>
    public const float Field = 34;

    public const float Button = 38;

    /// <summary>The wood that carries a title.</summary>
    public const float Plank = 40;

    /// <summary>What a plank and its gaps take at the top of a dialog.</summary>
    public const float Head = Gaps.Margin + Plank + Gaps.Tight;

    /// <summary>What a row of buttons and its gaps take at the bottom of a window or dialog.</summary>
    public const float Footer = Gaps.Margin + Button + Gaps.Medium;
}
