/*
 * Lays the tiles out in one large picture per pack and writes an XML list of where each one lies.
 * Picture and Places both walk AtlasLayout.Tiles and multiply column and row by Tile.Size, so one
 * list fits the pictures of all packs; a change to that sum in one method must be made in the
 * other.
 */
using System.Text;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Packs;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.Atlases;

/// <summary>The picture that holds all block tiles and item pictures, one for each texture pack, and the list of its places.</summary>
public static class BlockAtlas
{
    public static IEnumerable<ContentFile> Files(PictureBook book)
    {
        foreach (Pack pack in Pack.All)
            yield return new ContentFile($"Atlases/Items/{pack.Name}.png", () => Picture(book, pack));
        yield return new ContentFile("Atlases/Items/Renovation.xml", Places);
    }

    private static byte[] Picture(PictureBook book, Pack pack)
    {
        var atlas = new Tile(AtlasLayout.Size, AtlasLayout.Size, false);
        foreach ((string name, (int column, int row)) in AtlasLayout.Tiles)
        {
            Tile tile = pack.Draw(book, Drawn(book, name));
            // Only the first Tile.Size columns and rows are copied; what a larger tile has beyond
            // them is left out.
            for (int y = 0; y < Tile.Size; y++)
            {
                for (int x = 0; x < Tile.Size; x++)
                    atlas[column * Tile.Size + x, row * Tile.Size + y] = tile[x, y];
            }
        }
        return atlas.ToPng();
    }

    /// <summary>
    /// A name of the layout that has no drawing gets the one called "unknown", so its place is
    /// filled all the same.
    /// </summary>
    private static string Drawn(PictureBook book, string name) => book.Has(name) ? name : "unknown";

    private static byte[] Places()
    {
        var text = new StringBuilder($"<TextureAtlas width=\"{AtlasLayout.Size}\" height=\"{AtlasLayout.Size}\">\n");
        foreach ((string name, (int column, int row)) in AtlasLayout.Tiles)
            text.Append($"  <sprite n=\"{name}.png\" x=\"{column * Tile.Size}\" y=\"{row * Tile.Size}\" w=\"{Tile.Size}\" h=\"{Tile.Size}\"/>\n");
        return Encoding.UTF8.GetBytes(text.Append("</TextureAtlas>\n").ToString());
    }
}
