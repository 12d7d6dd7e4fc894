/*
 * Registers a boat picture for each wood in the table and paints them all with one routine,
 * varying only the ramp.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

internal static class BoatPictures
{
    private static readonly (string Name, int Color)[] Woods =
        [("oak", 0xB8925A), ("spruce", 0x7E5B36), ("birch", 0xD8CB90), ("jungle", 0xB07850), ("acacia", 0xC06030), ("darkoak", 0x503820)];

    public static void Add(PictureBook book)
    {
        foreach ((string name, int color) in Woods)
            book.Add("boat_" + name, () => Boat(Ramp.Of(color, 1.2f)));
    }

    private static Tile Boat(Ramp wood)
    {
        // The rim shares its outer corners at y 12 with the hull, so both join without a gap.
        // Shrunken copies of it bound the dark inside and the bench, and the paddle is painted
        // last, across everything.
        Shape rim = Poly(1.6f, 12, 8, 9.5f, 23, 9.5f, 30.4f, 12, 26, 17, 6, 17);
        return Tile.Sprite()
            .Form(wood, Poly(1.6f, 12, 30.4f, 12, 27.5f, 21, 24, 25.5f, 8, 25.5f, 4.5f, 21), 2, 1.8f, 2.6f, grain: (_, y) => (int)y % 4 == 1 ? -1.4f : 0)
            .Form(wood, rim, 1.4f, 1.4f, 4.6f).Flat(wood[0], rim.Grow(-1.7f)).Flat(wood[3], Box(12, 10.5f, 3.4f, 5.2f).And(rim.Grow(-1.2f)))
            .Form(Stuff.Wood, Rod(8, 4, 19, 26, 1).Or(Oval(19.6f, 27, 2, 3.4f).Turned(25, 19.6f, 27)), 1.2f, 1.8f).Outlined();
    }
}
