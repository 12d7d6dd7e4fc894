/*
 * Draw paints eyes, nose, mouth and cheeks onto the front of a head that already has its skin, and
 * Person calls it before the hair so that a fringe or beard can cover parts of the face.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Skins;

/// <summary>Friendly faces with large eyes.</summary>
public static class Face
{
    private static readonly Rgba White = Rgba.Hex(0xF8F8F4);
    private static readonly Rgba Blush = Rgba.Hex(0xE8705E);

    public static void Draw(SkinCanvas canvas, Ramp skin, Ramp brows, Rgba eyes)
    {
        Eye(canvas, 2, eyes, brows[1], inwards: true);
        Eye(canvas, 11, eyes, brows[1], inwards: false);
        canvas.Rect(Head, 7, 10, 2, 1, skin[2]).Rect(Head, 7, 11, 2, 1, skin[1]);
        Rgba mouth = skin[1].Mix(Rgba.Hex(0x9C2F36), 0.6f);
        canvas.Rect(Head, 6, 13, 4, 1, mouth).Dot(Head, 5, 12, mouth).Dot(Head, 10, 12, mouth);
        canvas.Rect(Head, 1, 11, 3, 1, skin[3].Mix(Blush, 0.35f)).Rect(Head, 12, 11, 3, 1, skin[3].Mix(Blush, 0.35f));
    }

    /// <summary>
    /// White goes down first, then the iris, then the dark dot and the glint on top. With x = 2 and
    /// inwards, the iris fills columns 3 and 4 and leaves white on the outer side.
    /// </summary>
    private static void Eye(SkinCanvas canvas, int x, Rgba iris, Rgba lash, bool inwards)
    {
        canvas.Rect(Head, x, 7, 3, 1, lash).Rect(Head, x, 8, 3, 2, White).Rect(Head, inwards ? x + 1 : x, 8, 2, 2, iris);
        canvas.Dot(Head, inwards ? x + 2 : x + 1, 9, iris.Times(0.45f)).Dot(Head, inwards ? x + 1 : x, 8, iris.Mix(White, 0.5f));
        canvas.Rect(Head, x, 5, 3, 1, lash);
    }
}
