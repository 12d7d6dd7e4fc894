/*
 * Yields the ground, shadow, border, dividing shapes and badges of a clan's logo as separate files
 * that fit over each other. All but the badges are drawn on a 32 pixel tile and enlarged eight
 * times to 256. Names come out at once, while each picture is drawn only when its file's function
 * is called.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Interface.Pictures;

/// <summary>
/// The layers that players make a clan's logo of, 256 × 256 each. Of ground and shapes only the transparency counts,
/// since they are dyed; badges keep their colours.
/// </summary>
internal static class ClanLogoPictures
{
    private const string Folder = "Images/Clans/Logo/";

    /// <summary>
    /// The shield's outline; background, shadow, border and clipping all derive from it, so a
    /// change here keeps them aligned.
    /// </summary>
    private static readonly Shape Ground = Poly(3, 3, 29, 3, 29, 17, 25, 24, 16, 30, 7, 24, 3, 17);

    /// <summary>
    /// A shape is negative inside. The stripes use that directly: rows 0 to 3 give -1 and are
    /// filled, rows 4 to 7 give 1 and stay empty.
    /// </summary>
    private static readonly (string Name, Shape Shape)[] Shapes =
    [
        ("01_Whole", Box(0, 0, 32, 32)), ("02_Upper", Box(0, 0, 32, 15)), ("03_Left", Box(0, 0, 16, 32)), ("04_Band", Box(0, 10, 32, 10)),
        ("05_Pale", Box(11, 0, 10, 32)),
        ("06_Slope", Rod(0, 0, 32, 32, 4.4f)), ("07_Cross", Box(12.6f, 0, 6.8f, 32).Or(Box(0, 10.6f, 32, 6.8f))),
        ("08_Chevron", Rod(0, 27, 16, 13, 3.4f).Or(Rod(32, 27, 16, 13, 3.4f))),
        ("09_Quarters", Box(0, 0, 16, 15).Or(Box(16, 15, 16, 17))), ("10_Disc", Disc(16, 14.6f, 9)),
        ("11_Rhomb", Poly(16, 3, 27, 15, 16, 27, 5, 15)), ("12_Rays", Star(16, 15, 26, 5, 8)),
        ("13_Stripes", (x, y) => (int)y / 4 % 2 == 0 ? -1 : 1), ("14_Checks", (x, y) => ((int)x / 5 + (int)y / 5) % 2 == 0 ? -1 : 1),
        ("15_Hill", Disc(16, 36, 18)), ("16_Saltire", Rod(0, 0, 32, 30, 2.8f).Or(Rod(32, 0, 0, 30, 2.8f))),
    ];

    /// <summary>
    /// The position becomes the number in the file name, so a badge put in the middle renames all
    /// after it.
    /// </summary>
    private static readonly string[] Badges =
    [
        "DefaultIronSword", "DefaultDiamondAxe", "iron_pickaxe", "bow", "WardenDiamondHelmet", "ImperiumDiamondHelmet", "FelineDiamondHelmet",
        "BeeQueenHelmet", "diamond_ingot", "emerald", "apple", "carrot_item",
        "wolf_spawn_egg", "fox_spawn_egg", "panda_spawn_egg", "bee_spawn_egg", "potion_healing", "enchanted_book", "boat_oak", "Compass", "cake",
        "rose_red", "blaze_powder", "clownfish",
    ];

    public static IEnumerable<ContentFile> Files(PictureBook book)
    {
        yield return new(Folder + "IconBackground.png", () => Mask(Ground.Grow(-0.6f)).ToPng());
        yield return new(Folder + "IconShadow.png", () => Tile.Sprite().Flat(new Rgba(10, 14, 20, 110), Ground.Moved(1, 1)).Enlarged(8).ToPng());
        // The ring is 2.2 wide and the ground is only 0.6 smaller than the outline, so the border
        // overlaps the ground and no gap shows.
        yield return new(Folder + "IconBorder.png",
            () => Tile.Sprite().Form(Stuff.Iron, Ground.Without(Ground.Grow(-2.2f)), 1.3f, 2).Outlined().Enlarged(8).ToPng());
        // Clipped to the same shrunken ground as the background, so no shape sticks out of it.
        foreach ((string name, Shape shape) in Shapes)
            yield return new($"{Folder}BackgroundShapes/{name}.png", () => Mask(shape.And(Ground.Grow(-0.6f))).ToPng());
        for (int i = 0; i < Badges.Length; i++)
        {
            // Copied because the function may run after the loop, when i is already past the last
            // badge. A 32 pixel picture becomes 160 wide, which leaves 48 at either side.
            string badge = Badges[i];
            // Smaller than the ground, so that its colours are seen.
            yield return new($"{Folder}Badges/{i + 1:00}_{badge}.png", () => Tile.Sprite(256, 256).Over(book[badge].Copy(false).Enlarged(5), 48, 36).ToPng());
        }
    }

    private static Tile Mask(Shape shape) => Tile.Sprite().Flat(Rgba.Grey(255), shape).Enlarged(8);
}
