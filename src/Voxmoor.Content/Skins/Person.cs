/*
 * Describes a person by colours and a few choices, and Draw turns that into a painted canvas. Each
 * call makes a new canvas and works in layers where later paint covers earlier paint: head first,
 * then clothes, belt and finally Details. The same seed goes to the canvas and to the hair, so
 * both take their grain from it.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Skins;

/// <summary>What somebody looks like and wears; the rest of a skin is drawn over it.</summary>
public sealed record Person
{
    public int Skin { get; init; } = 0xE0A680;
    public int Hair { get; init; } = 0x5A3A22;
    public HairCut Cut { get; init; } = HairCut.Short;
    public int Eyes { get; init; } = 0x3E7CB1;
    public int Shirt { get; init; } = 0x2E9C92;

    /// <summary>0 to 24, from the shoulder down.</summary>
    public int Sleeve { get; init; } = 10;

    public int Trousers { get; init; } = 0x4A5A78;
    public int Shoes { get; init; } = 0x54382A;
    /// <summary>
    /// A negative number means no belt, because 0 is a colour of its own, black.
    /// </summary>
    public int Belt { get; init; } = -1;

    /// <summary>Drawn last: hats, stripes, pockets.</summary>
    public Action<SkinCanvas>? Details { get; init; }

    public SkinCanvas Draw(int seed)
    {
        var canvas = new SkinCanvas(seed);
        Ramp skin = Ramp.Of(Skin, 0.7f), shirt = Ramp.Of(Shirt), trousers = Ramp.Of(Trousers), shoes = Ramp.Of(Shoes);
        canvas.Around(Head, 0, 16, skin, 0.3f).Top(Head, skin, 0.3f).Bottom(Head, skin.Shift(-1), 0.3f);
        Face.Draw(canvas, skin, Ramp.Of(Hair), Rgba.Hex(Eyes));
        Hairdresser.Cut(canvas, Cut, Ramp.Of(Hair, 1.1f), seed);

        canvas.Around(Chest, 0, 24, shirt).Top(Chest, shirt).Bottom(Chest, trousers);
        // The neck shows in a small cut.
        canvas.Rect(Chest, 6, 0, 4, 1, skin[2]).Rect(Chest, 7, 1, 2, 1, skin[2]);
        foreach (Box arm in new[] { RightArm, LeftArm })
        {
            // Skin covers the whole arm first, so whatever the sleeve leaves free shows as forearm
            // or hand. The shoulder is bare only when Sleeve is 0.
            canvas.Around(arm, 0, 24, skin, 0.35f).Bottom(arm, skin.Shift(-1), 0.3f).Top(arm, Sleeve > 0 ? shirt : skin);
            if (Sleeve > 0)
                canvas.Around(arm, 0, Sleeve, shirt);
            // Fingers
            if (Sleeve < 22)
            {
                // Dark lines in columns 1, 3, 5 and 7 part the fingers on rows 22 and 23.
                for (int x = 1; x < 8; x += 2)
                    canvas.Rect(arm, x, 22, 1, 2, skin[2]);
            }
        }

        // The shoes overwrite row 18 of the trousers, and the darker sole overwrites rows 22 and
        // 23 of the shoes, so the order of the calls matters.
        foreach (Box leg in new[] { RightLeg, LeftLeg })
            canvas.Around(leg, 0, 19, trousers).Top(leg, trousers).Around(leg, 18, 24, shoes).Around(leg, 22, 24, shoes.Shift(-2)).Bottom(leg, shoes.Shift(-2));
        if (Belt >= 0)
            canvas.Around(Chest, 21, 24, Ramp.Of(Belt)).Rect(Chest, 6, 21, 4, 3, Rgba.Hex(0xE8C65A)).Rect(Chest, 7, 22, 2, 1, Rgba.Hex(0x8A6A20));
        Details?.Invoke(canvas);
        return canvas;
    }
}
