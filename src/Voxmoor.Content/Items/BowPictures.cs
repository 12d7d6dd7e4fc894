/*
 * Paints the bow and the crossbow, idle and charged, in upright coordinates that Held tilts into
 * the hand-held pose.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

internal static class BowPictures
{
    public static void Add(PictureBook book)
    {
        // The parts are fitted by number: an arc of radius 20 from 119 to 241 degrees ends near
        // (5.5, 1.5) and (5.5, 36.5), which is where the string and the steel tips sit. Changing
        // the arc means moving those too.
        book.Add("bow", () => Tile.Sprite()
            .Form(Stuff.White, Box(5, 1.5f, 0.9f, 35).Held(), 1, 0.5f)
            .Form(Stuff.Wood, Arc(15.2f, 19, 20, 3, 119, 241).Held(), 1.5f, 2)
            .Form(Stuff.Leather, Arc(15.2f, 19, 20, 3.4f, 171, 189).Held(), 1.2f, 2, grain: (x, y) => (int)Along(x, y) % 3 == 0 ? -1 : 0.5f)
            .Form(Stuff.Steel, Disc(5.4f, 1.6f, 1.4f).Or(Disc(5.4f, 36.4f, 1.4f)).Held(), 1.2f, 2).Outlined());
        book.Add("crossbow", () => Crossbow(false));
        book.Add("crossbow_charged", () => Crossbow(true));
    }

    private static Tile Crossbow(bool charged)
    {
        // Where the string's two halves meet. Charging pulls it back from 19.5 to 14, just behind
        // the bolt, which starts at 14.5.
        float nock = charged ? 14 : 19.5f;
        Tile tile = Tile.Sprite()
            .Form(Stuff.DarkWood, Poly(-1.8f, 31, 1.8f, 31, 2.2f, 12, 3.6f, 1, -2, 1, -2.2f, 12).Held(), 1.3f, 1.8f)
            .Form(Stuff.Steel, Disc(0, 13.5f, 15).Without(Disc(0, 10, 14.8f)).And(Box(-13, 20.5f, 26, 12)).Held(), 1.4f, 2)
            .Flat(Stuff.White[5], Rod(-11.6f, 22, 0, nock, 0.55f).Or(Rod(11.6f, 22, 0, nock, 0.55f)).Held());
        if (charged)
        {
            tile.Form(Stuff.Wood, Box(-0.8f, 14.5f, 1.6f, 16).Held(), 1, 1.2f).Form(Stuff.Iron, Poly(0, 37, 3.4f, 29.5f, -3.4f, 29.5f).Held(), 1.4f, 2)
                .Form(Stuff.Red, Box(-2.2f, 13.6f, 4.4f, 4).Held(), 1.2f, 1.6f);
        }

        return tile.Form(Stuff.Gold, Box(-1.2f, 9, 2.4f, 2.4f).Held(), 1, 1.6f).Outlined();
    }
}
