using System.Collections.Frozen;
using System.Globalization;
using System.Xml.Linq;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Data.Pictures;

namespace Voxmoor.View.Materials;

/// <summary>Where the pictures of an atlas lie, read from its description.</summary>
public sealed class TextureData : EngineObject
{
    private const int AtlasWidth = 1024;
    private const int AtlasHeight = 1024;

    /// <summary>Pixels at each edge that are left out, so that neighbours never show.</summary>
    private const float Inset = 0.025f;

    /// <summary>What is left of each pixel of a block's tile. With whole ones, a part at the far edge would reach into the neighbour.</summary>
    public const float Pixel = 1 - 2 * Inset / AtlasLayout.TileSize;

    static TextureData() => ResourceLibrary.Register([".xml"], static (_, file) => new TextureData(File.ReadAllText(file)));

    public TextureData(string xml)
    {
        var (width, height, insetX, insetY) = (AtlasWidth, AtlasHeight, 0f, 0f);
        var rects = new Dictionary<string, Rect>();
        foreach (var element in XDocument.Parse(xml).Descendants())
        {
            if (element.Name.LocalName == "TextureAtlas")
            {
                (width, height) = (Number(element, "width"), Number(element, "height"));
                (insetX, insetY) = (Inset / width, Inset / height);
            }

            if (element.Name.LocalName != "sprite" || element.Attribute("n")?.Value is not { } file)
                continue;
            var (x, y, w, h) = (Number(element, "x"), Number(element, "y"), Number(element, "w"), Number(element, "h"));
            rects[file.Split('.')[0]] = new Rect(
                (float)x / width + insetX, 1 - (float)(y + h) / height + insetY, (float)w / width - 2 * insetX,
                (float)h / height - 2 * insetY);
            if (MaxMipLevel == 0)
                MaxMipLevel = BitOperations.Log2((uint)Math.Max(1, Math.Min(w, h))) - 2;
        }

        Rects = rects.ToFrozenDictionary(StringComparer.Ordinal);
    }

    /// <summary>By the names of the pictures.</summary>
    public FrozenDictionary<string, Rect> Rects { get; }

    /// <summary>The smallest copy of the atlas in which pictures are still whole.</summary>
    public int MaxMipLevel { get; }

    private static int Number(XElement element, string name) =>
        int.Parse(element.Attribute(name)?.Value ?? "0", CultureInfo.InvariantCulture);
}
