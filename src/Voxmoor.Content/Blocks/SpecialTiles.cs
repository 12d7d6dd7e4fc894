using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.Blocks;

/// <summary>Tiles with a meaning rather than a material.</summary>
public static class SpecialTiles
{
    public static void Add(PictureBook book)
    {
        book.Add(AtlasLayout.Empty, () => new Tile());
        book.Add("unknown", () => new Tile().Each((x, y, _) => Rgba.Hex((x / 8 + y / 8) % 2 == 0 ? 0xC23AA8 : 0x2A2430)));
    }
}
