/*
 * Adds the signs for friendship, clan members and the leaderboard to the shared sheet. Most are a
 * single shape passed to Icon; online states are small dots, and places are medals built from
 * ribbons, a disc and a numeral. The sheet keeps the drawing functions and runs them later, so
 * they may use only values that no longer change.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using static Voxmoor.Content.Drawing.Shapes;
using static Voxmoor.Content.Interface.InterfaceSprites;

namespace Voxmoor.Content.Interface;

/// <summary>Friends, clans and ranks.</summary>
internal static class SocialSprites
{
    private static readonly Shape Crown = Poly(-0.95f, -0.6f, -0.45f, -0.1f, 0, -0.85f, 0.45f, -0.1f, 0.95f, -0.6f, 0.75f, 0.7f, -0.75f, 0.7f);

    /// <summary>The first three places; all others share a star.</summary>
    private static readonly Shape[] Ranks =
    [
        Rod(-0.25f, -0.5f, 0.05f, -0.75f, 0.16f).Or(Rod(0.05f, -0.75f, 0.05f, 0.75f, 0.17f), Rod(-0.3f, 0.78f, 0.4f, 0.78f, 0.14f)),
        Arc(0, -0.35f, 0.42f, 0.3f, -40, 180).Or(Rod(0.3f, -0.05f, -0.4f, 0.75f, 0.15f), Rod(-0.4f, 0.75f, 0.45f, 0.75f, 0.15f)),
        Arc(0, -0.4f, 0.38f, 0.28f, -90, 170).Or(Arc(0, 0.38f, 0.42f, 0.28f, -170, 90)),
        Signs.Star5,
    ];

    public static void Add(SpriteSheet sheet)
    {
        sheet.Add("Friendship/HourGlass", () => Icon(Stuff.Cream, Signs.Hourglass));
        // A ring from 125 to 415 degrees, that is to 55 in the next turn, stays open for 70
        // degrees around the top, where the rod stands.
        sheet.Add("Friendship/Off", () => Icon(Stuff.Steel, Arc(0, 0.1f, 0.7f, 0.3f, 125, 415).Or(Rod(0, -0.85f, 0, -0.1f, 0.17f))));
        // Adding and removing share one star; only the colour tells them apart.
        sheet.Add("Friendship/AddToFavorite", () => Icon(Stuff.Steel, Signs.Star5));
        sheet.Add("Friendship/RemoveFromFavorite", () => Icon(Stuff.Yellow, Signs.Star5));
        sheet.Add("Friendship/FilterButton", () => Icon(Stuff.White, Signs.Funnel));

        sheet.Add("Clans/OnlineStatus", () => Dot(Stuff.Green));
        sheet.Add("Clans/OfflineStatus", () => Dot(Stuff.Steel));
        sheet.Add("Clans/LeaderIcon", () => Icon(Stuff.Gold, Crown));
        sheet.Add("Clans/OfficerIcon", () => Icon(Stuff.Sky, Signs.Star5));
        sheet.Add("Clans/SoldierIcon", () => Icon(Stuff.Iron, Signs.Shield));
        sheet.Add("Clans/NoneIcon", () => Icon(Stuff.Steel, Box(-0.7f, -0.2f, 1.4f, 0.4f, 0.1f)));

        // Goes in step with Ranks: the same index picks metal and numeral, so both need four
        // entries.
        Ramp[] medals = [Stuff.Gold, Stuff.Iron, Ramp.Of(0xC07840, 1.25f), Stuff.Teal];
        for (int i = 0; i < 4; i++)
        {
            // By the time the sheet is drawn i is 4, which would be past the end of both arrays.
            int place = i;
            // The ribbons come first, since the disc, whose top is at 9, has to cover their ends
            // at 12 to 14.
            sheet.Add($"Leaderboard/Place{place + 1}",
                () => Tile.Sprite().Form(Stuff.Red, Poly(8, 2, 14, 2, 17, 12, 11, 14), 1.4f, 2).Form(Stuff.Blue, Poly(24, 2, 18, 2, 15, 12, 21, 14), 1.4f, 2)
                .Form(medals[place], Disc(16, 19.4f, 10.4f), 2.4f, 2.3f).Flat(Forms.Ink(medals[place][2]), Ranks[place].At(16, 19.6f, 6.4f)).Outlined());
        }
    }

    private static Tile Dot(Ramp ramp) => Tile.Sprite(16, 16).Form(ramp, Disc(8, 8, 5.6f), 3, 2.4f, 3.6f).Outlined();
}
