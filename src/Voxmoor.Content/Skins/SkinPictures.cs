/*
 * Lists skins, icon sheets and the table of icon places as files whose bytes come from functions.
 * Skins and icons both go through Draw with the seed 100 + id, so a face in a list matches the
 * skin it stands for. Icons counts its rows from the top and Places from the bottom, so a change
 * to the grid has to be made in both.
 */
using System.Text;
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.Skins;

/// <summary>The skins of players in two styles, with the pictures of their faces for lists.</summary>
public static class SkinPictures
{
    private const int IconSize = 64;
    private const int IconsInRow = 8;

    public static IEnumerable<ContentFile> Files()
    {
        yield return new ContentFile("Atlases/SkinIcons/SkinIcons.png", () => Icons("Standard").ToPng());
        yield return new ContentFile("Atlases/SkinIcons/SkinIcons.atlas", Places);
        foreach (string style in new[] { "Standard", "Classic" })
        {
            for (int i = 0; i < Wardrobe.People.Length; i++)
            {
                // The function may run after the loop has moved on, and all of them would share i.
                // A copy made in each round ties each file to its own person.
                int id = i;
                yield return new ContentFile($"Images/{style}Skins/skin_{id}.png", () => Draw(id, style).ToSkin().ToPng());
            }

            yield return new ContentFile($"Atlases/SkinIcons/{style}SkinIcons.png", () => Icons(style).ToPng());
        }
    }

    /// <summary>Where each face lies, counted from the lower left corner. Both styles share the places.</summary>
    private static byte[] Places()
    {
        // The division rounds up: 17 people in rows of 8 give (17 + 7) / 8 = 3 rows. Person 9 then
        // lies at x = 1 * 64 = 64 and y = (3 - 1 - 1) * 64 = 64.
        int rows = (Wardrobe.People.Length + IconsInRow - 1) / IconsInRow;
        return Encoding.UTF8.GetBytes(string.Concat(Wardrobe.People.Select((_, id) =>
            $"skin_{id}\t{id % IconsInRow * IconSize}\t{(rows - 1 - id / IconsInRow) * IconSize}\t{IconSize}\t{IconSize}\n")));
    }

    public static SkinCanvas Draw(int id, string style)
    {
        SkinCanvas canvas = Wardrobe.People[id].Draw(100 + id);
        // Coarsen changes the canvas's own picture, so ToSkin and Icons both see the result. Any
        // other style name gives the fine picture.
        if (style == "Classic")
            Coarsen(canvas.Picture);
        return canvas;
    }

    /// <summary>All faces side by side.</summary>
    public static Tile Icons(string style)
    {
        int rows = (Wardrobe.People.Length + IconsInRow - 1) / IconsInRow;
        Tile icons = Tile.Sprite(IconSize * IconsInRow, IconSize * rows);
        for (int id = 0; id < Wardrobe.People.Length; id++)
        {
            Tile picture = Draw(id, style).Picture;
            PersonLayout.Box head = PersonLayout.Head;
            int left = (head.X + head.Depth) * SkinCanvas.Fineness, top = (head.Y + head.Depth) * SkinCanvas.Fineness;
            // A front 16 texels wide gives squares of 64 / 16 = 4 pixels. The division drops a
            // remainder, so the width has to divide IconSize evenly.
            int texel = IconSize / (head.Width * SkinCanvas.Fineness);
            for (int y = 0; y < IconSize; y++)
            {
                for (int x = 0; x < IconSize; x++)
                    icons[id % IconsInRow * IconSize + x, id / IconsInRow * IconSize + y] = picture[left + x / texel, top + y / texel];
            }
        }

        return icons;
    }

    /// <summary>Four texels become one, as in old times: the most frequent colour of them.</summary>
    private static void Coarsen(Tile picture)
    {
        // The copy keeps the fine colours readable while the picture is being overwritten.
        Tile old = picture.Copy();
        picture.Each((x, y, _) =>
        {
            int left = x & ~1, top = y & ~1;
            Rgba[] four = [old[left, top], old[left + 1, top], old[left, top + 1], old[left + 1, top + 1]];
            // On a tie MaxBy keeps the first, so four different colours give the upper left one.
            return four.MaxBy(c => four.Count(other => other == c));
        });
    }
}
