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
        var sprites = File.ReadLines(file).Select(ReadSprite).ToList();
        if (ResourceLibrary.Read<Texture2D>(path, picture => CheckSize(picture, sprites)) is not { } texture)
            return null;
        texture.Filter = TextureFilter.Bilinear;
        return new Atlas(texture, sprites);
    }

    private static AtlasSprite ReadSprite(string line)
    {
        var parts = line.Split('\t');
        var numbers = parts.Skip(1).Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        var border = numbers.Length < 8 ? default : new SpriteBorder(numbers[4], numbers[5], numbers[6], numbers[7]);
        return new AtlasSprite(parts[0], new Rect(numbers[0], numbers[1], numbers[2], numbers[3]), border);
    }

    /// <summary>Sprites are also cut out of their picture, which a player may have replaced.</summary>
    private static void CheckSize(Texture2D picture, List<AtlasSprite> sprites)
    {
        if (sprites.Find(sprite => !Holds(picture, sprite.Pixels)) is { } outside)
            throw new InvalidDataException($"{picture.Width} x {picture.Height} pixels are too few: {outside.Name} lies outside");
    }

    private static bool Holds(Texture2D picture, Rect pixels) =>
        pixels is { X: >= 0, Y: >= 0, Width: >= 1, Height: >= 1 } && pixels.XMax <= picture.Width && pixels.YMax <= picture.Height;
}
