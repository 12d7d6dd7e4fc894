namespace Voxmoor.Tools;

/// <summary>Moves and scales the parts of a texture atlas; rounds to decimal places.</summary>
public static class EnhancedMath
{
    private const float AtlasSize = 1024;

    /// <summary>A negative factor for x mirrors the rectangle within its own area.</summary>
    public static Rect Scale(Rect rect, float scaleX, float scaleY) =>
        new(scaleX < 0 ? rect.X + rect.Width : rect.X, rect.Y, rect.Width * scaleX, rect.Height * scaleY);

    /// <summary>Moves by pixels of the atlas, to the right and up only.</summary>
    public static Rect Translate(Rect rect, float translateX, float translateY) => rect with
    {
        X = translateX > 0 ? rect.X + translateX / AtlasSize : rect.X,
        Y = translateY > 0 ? rect.Y + translateY / AtlasSize : rect.Y,
    };

    public static double RoundDown(double value, int precision) =>
        Math.Pow(10, -precision) * Math.Floor(Math.Pow(10, precision) * value);

    public static double RoundUp(double value, int precision) =>
        Math.Pow(10, -precision) * Math.Ceiling(Math.Pow(10, precision) * value);
}
