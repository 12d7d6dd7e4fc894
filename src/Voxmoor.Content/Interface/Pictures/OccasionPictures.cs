/*
 * Draws the bonus cards and the six rating faces as files of their own, outside the atlas. Card
 * and Face paint in layers on one small tile, where later calls cover earlier ones, and enlarge
 * only at the end or in the caller. A picture is made when its file's function is called.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Interface.Pictures;

/// <summary>The cards of the daily bonus, and the faces beside the stars that players give.</summary>
internal static class OccasionPictures
{
    public static IEnumerable<ContentFile> Files(PictureBook book)
    {
        yield return new("Images/DailyBonus/Day.png", () => Card(Ramp.Of(0x3C6E9C, 1.1f), HudSprites.Chest(book), false).ToPng());
        yield return new("Images/DailyBonus/Today.png", () => Card(Ramp.Of(0xE8A42C, 1.1f), HudSprites.Chest(book), true).ToPng());
        yield return new("Images/DailyBonus/Final.png", () => Card(Ramp.Of(0x8C48B8, 1.1f), book["diamond_ingot"], true).ToPng());
        for (int i = 0; i <= 5; i++)
        {
            // The function would otherwise see the loop's last value, 6, for each of the faces.
            int stars = i;
            yield return new($"Images/RateUs/Star{stars}.png", () => Face(stars).Enlarged(5).ToPng());
        }
    }

    /// <summary>A prize before rays of light; above and below it is room for the texts.</summary>
    private static Tile Card(Ramp ground, Tile prize, bool shines)
    {
        // The angle around (24, 30) is cut into 16 sectors, of which the even ones are brighter.
        // Straight to the right the angle is 0, which gives 0.5 * 16 = 8, a bright one.
        Tile card = Tile.Sprite(48, 64).Form(ground, Box(0, 0, 48, 64, 4), 2, 2, 2.4f, grain: (x, y) =>
            ((int)((MathF.Atan2(y - 30, x - 24) + MathF.PI) / MathF.Tau * 16) % 2 == 0 ? 1 : 0) * (shines ? 1.6f : 0.8f));
        if (shines)
            card.Form(Stuff.Yellow, Star(24, 30, 20, 14, 12), 2, 1, 5, false);
        // A 32 pixel prize placed here has its middle at (24, 30), where the rays meet.
        card.Over(prize, 8, 14);
        foreach ((int x, int y) in shines ? [(9, 16), (38, 20), (12, 44), (36, 45)] : Array.Empty<(int, int)>())
            card.Spark(x, y, Rgba.Grey(255), 2);
        return card.Enlarged(4);
    }

    /// <summary>A small golden block, from doubtful to delighted.</summary>
    private static Tile Face(int stars)
    {
        Ramp skin = stars < 2 ? Ramp.Of(0xC8A868, 1.1f) : Ramp.Of(0xF4C038, 1.2f);
        Tile tile = Tile.Sprite().Form(skin, Box(4, 5, 24, 24, 2.4f), 2.4f, 2);
        Rgba ink = Rgba.Hex(0x4A2C1C);
        // These are the left edges of the eyes; their middles, at x + 2, are 11 and 21, five to
        // each side of the face's middle.
        foreach (int x in new[] { 9, 19 })
        {
            if (stars == 5)
                tile.Flat(Stuff.Red[3], Signs.Heart.At(x + 2, 14, 3.6f));
            else if (stars == 4)
                tile.Flat(ink, Arc(x + 2, 15, 2.2f, 1.5f, 0, 180));
            else
                tile.Flat(Rgba.Grey(250), Box(x - 0.5f, 11, 5, 5)).Flat(ink, Box(x + (stars == 0 ? 1.6f : 1), 12.4f, 2.4f, 3.4f));
        }

        // The brows fall towards the nose, which makes the face cross.
        if (stars == 1)
            tile.Flat(ink, Rod(8, 8.6f, 13, 10.4f, 0.7f).Or(Rod(24, 8.6f, 19, 10.4f, 0.7f)));
        // Angles of 20 to 160 give the upper part of a circle, a sad mouth; 200 to 340 give the
        // lower part, a smile. Four and five stars share the open mouth.
        Shape mouth = stars switch
        {
            0 => Box(12, 22, 8, 1.4f),
            1 => Arc(16, 26, 4.4f, 1.6f, 20, 160),
            2 => Rod(12, 23, 20, 22, 0.8f),
            3 => Arc(16, 19, 4.6f, 1.6f, 200, 340),
            _ => Disc(16, 19.6f, 5.6f).And(Box(0, 20, 32, 9)),
        };
        tile.Flat(ink, mouth);
        // The tongue reaches down to 27.6 but the mouth ends at 25.2, so it is clipped to the
        // mouth. The teeth fit inside as they are.
        if (stars > 3)
            tile.Flat(Rgba.Hex(0xE8605C), Disc(16, 25, 2.6f).And(mouth)).Flat(Rgba.Grey(250), Box(12, 20, 8, 1.4f));
        return tile.Outlined();
    }
}
