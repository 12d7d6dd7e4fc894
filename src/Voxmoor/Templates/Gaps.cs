namespace Voxmoor.Templates;

/// <summary>The distances of all windows, in interface units.</summary>
public static class Gaps
{
    /// <summary>Between a ground and the text or picture on it.</summary>
    public const float Tight = 4;

    /// <summary>Between rows of controls.</summary>
    public const float Small = 6;

    /// <summary>Between neighbours in a row, and between a window and the screen's edge.</summary>
    public const float Medium = 8;

    /// <summary>Between the edge of a window or dialog and its content.</summary>
    public const float Margin = 10;

    /// <summary>Beside running text.</summary>
    public const float Wide = 16;
}
