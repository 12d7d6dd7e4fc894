using System.Globalization;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;

namespace GameEngine.Ui.Widgets;

/// <summary>
/// Reads atlases: beside the picture lies a table of the same name with the extension "atlas". A line for each sprite, in
/// their order, with tabs between: name, x, y (from the lower left corner), width, height, and if it has edges that keep their
/// thickness, those on the left, below, on the right and above.
/// </summary>
internal static class AtlasFile
{
    public static Atlas? Read(string path, string file)
    {
        if (ResourceLibrary.Load<Texture2D>(path) is not { } texture)
            return null;
        texture.Filter = TextureFilter.Bilinear;
        var atlas = new Atlas(texture);
        foreach (var line in File.ReadLines(file))
        {
            var parts = line.Split('\t');
            var numbers = parts.Skip(1).Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
            var border = numbers.Length < 8 ? default : new SpriteBorder(numbers[4], numbers[5], numbers[6], numbers[7]);
            atlas.Add(new AtlasSprite(parts[0], new Rect(numbers[0], numbers[1], numbers[2], numbers[3]), border));
        }

        return atlas;
    }
}
