/*
 * Cut paints hair over a head that already has skin and face: first the lid, then column by column
 * around the strip, each with its own length, and last the extras of single cuts. It must follow
 * Face.Draw, because fringe and beard cover parts of the face.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Skins;

public static class Hairdresser
{
    public static void Cut(SkinCanvas canvas, HairCut cut, Ramp hair, int seed)
    {
        if (cut == HairCut.None)
            return;
        canvas.Top(Head, hair, 1.6f);
        // How far the hair hangs down: in front, at the sides and behind.
        (int front, int side, int back) = cut switch
        {
            HairCut.Short => (3, 7, 10),
            HairCut.Bob => (4, 13, 13),
            HairCut.Long => (3, 16, 16),
            HairCut.Curls => (5, 11, 13),
            HairCut.PonyTail => (3, 8, 12),
            _ => (2, 8, 10),
        };
        // Columns -16 to -1 are one side, 0 to 15 the front, 16 to 31 the other side and 32 to 47
        // the back.
        for (int x = -16; x < 48; x++)
        {
            bool inFront = x is >= 0 and < 16;
            // Dividing x by 2 gives neighbouring columns the same random change, so the hair ends
            // in tufts.
            int length = (inFront ? front : x is >= 32 ? back : side) + (int)(Dice.At(seed, x / 2, 5) * 2.4f) - 1;
            // The parting, and hair that frames the face.
            if (inFront && cut != HairCut.Curls)
                length += x < 6 ? 1 : 0;
            if (cut is HairCut.Bob or HairCut.Long && x is 0 or 15)
                length = side;
            // The head is 16 rows high; the limit keeps long hair from running below its strip.
            for (int y = 0; y < Math.Min(length, 16); y++)
            {
                float strand = cut == HairCut.Curls
                    ? (Dice.At(seed, x / 2, y / 2) - 0.5f) * 4
                    : (Dice.At(seed, x, 1) - 0.5f) * 2.4f + (y == length - 1 ? -1 : 0);
                canvas.Dot(Head, x, y, hair[Ramp.Middle + strand]);
            }
        }

        if (cut == HairCut.Long)
            canvas.Area(Chest, 24 + 1, 0, 14, 9, hair, 2);
        if (cut == HairCut.PonyTail)
            canvas.Area(Chest, 24 + 6, 0, 4, 13, hair, 2).Rect(Head, 32 + 6, 10, 4, 2, Rgba.Hex(0xE85D75));
        if (cut != HairCut.Beard)
            return;
        // The beard covers rows 10 to 15 and with them the mouth, which is therefore painted
        // again.
        canvas.Area(Head, -4, 10, 24, 6, hair, 2).Rect(Head, 6, 13, 4, 1, Rgba.Hex(0x9C2F36));
        canvas.Rect(Head, 7, 11, 2, 1, hair[5]);
    }
}
