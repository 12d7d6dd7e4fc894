using System.Globalization;
using System.Numerics;

namespace Zorv.Extensions;

/// <summary>Vectors as text: "x;y;z".</summary>
public static class VectorExtensions
{
    private const NumberStyles Number =
        NumberStyles.Float | NumberStyles.AllowTrailingSign | NumberStyles.AllowThousands;

    public static string VectorToSemicolonSeparatedString(this Vector3 vector) =>
        $"{Write(vector.X)};{Write(vector.Y)};{Write(vector.Z)}";

    public static string VectorToSemicolonSeparatedString(this Vector2 vector) =>
        new Vector3(vector, 0).VectorToSemicolonSeparatedString();

    /// <summary>The zero vector, with an Error line, when the text is malformed.</summary>
    public static Vector3 SemicolonSeparatedStringToVector3(this string sVector) =>
        Read(sVector, static line => Log.Error(line));

    public static Vector2 SemicolonSeparatedStringToVector2(this string sVector)
    {
        var vector = sVector.SemicolonSeparatedStringToVector3();
        return new Vector2(vector.X, vector.Y);
    }

    /// <summary>Accepts a decimal point or comma: other devices and earlier versions wrote either.</summary>
    /// <param name="logError">Receives the line about a malformed text.</param>
    public static Vector3 Read(string sVector, Action<string> logError)
    {
        var parts = sVector.Replace(',', '.').Split(';');
        if (parts.Length is 2 or 3 && TryRead(parts[0], out var x) && TryRead(parts[1], out var y))
        {
            var z = 0f;
            if (parts.Length == 2 || TryRead(parts[2], out z))
                return new Vector3(x, y, z);
        }

        logError($"Input string: {sVector} was not in the correct format for SemicolonSeparatedStringToVector()");
        return Vector3.Zero;
    }

    // Never with an exponent, which earlier versions can't read back.
    private static string Write(float value)
    {
        var text = value.ToString(CultureInfo.InvariantCulture);
        return text.Contains('E') && float.IsFinite(value)
            ? ((double)value).ToString("0.#############################################", CultureInfo.InvariantCulture)
            : text;
    }

    private static bool TryRead(string part, out float value) =>
        float.TryParse(part, Number, CultureInfo.InvariantCulture, out value) && float.IsFinite(value);
}
