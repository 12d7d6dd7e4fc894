/*
 * Paints shovels, pickaxes and hoes for each tier, plus shears and flint and steel, and enters
 * them in a PictureBook by name. The tiered tools start from Shaft and lay a head over its upper
 * end. Their shapes are written upright, with x 0 on the shaft and y growing towards the head, and
 * Held turns them into place; the other two tools are drawn directly in tile coordinates.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Tools of the five materials share their shapes; only the head tells them apart, as players expect.</summary>
internal static class ToolPictures
{
    /// <summary>
    /// The name becomes the front of the picture's name, as in "wood_shovel". Wood alone takes the
    /// dark shaft, which sets it off from its pale head.
    /// </summary>
    private static readonly (string Name, Ramp Head, Ramp Shaft)[] Tiers =
    [
        ("wood", Ramp.Of(0xBE9252, 1.2f), Stuff.DarkWood), ("stone", Stuff.Stone, Stuff.Wood), ("iron", Stuff.Iron, Stuff.Wood),
        ("diamond", Stuff.Diamond, Stuff.Wood), ("gold", Stuff.Gold, Stuff.Wood),
    ];

    private static readonly Shape Spade = Poly(-3.4f, 25, -4.4f, 27.5f, -4.4f, 33, -2, 37.5f, 2, 37.5f, 4.4f, 33, 4.4f, 27.5f, 3.4f, 25);

    /// <summary>A bow of iron that points down on both sides.</summary>
    private static readonly Shape Pick = Disc(0, 21.5f, 14.4f).Without(Disc(0, 17.8f, 13.4f)).And(Box(-13, 20, 26, 20));
    private static readonly Shape Blade = Poly(2.4f, 30.5f, 2.4f, 35.2f, -8, 35.2f, -10.4f, 32, -10.4f, 26.5f, -7.4f, 26.5f, -7, 30.5f);

    public static void Add(PictureBook book)
    {
        foreach ((string name, Ramp head, Ramp shaft) in Tiers)
        {
            // The groove along the middle of the spade ends at 33, well before the tip at 37.5.
            book.Add(name + "_shovel",
                () => Shaft(shaft, 30)
                    .Form(head, Spade.Held(), 1.6f, 2, grain: (x, y) => MathF.Abs(Across(x, y)) < 0.8f && Along(x, y) < 33 ? -1 : 0.3f).Outlined());
            // The bow is 31.2 to 35.9 at its middle, and the block from 31 to 36 covers just that
            // stretch as a socket.
            book.Add(name + "_pickaxe",
                () => Shaft(shaft, 35).Form(head, Pick.Held(), 1.5f, 2.1f).Form(head, Box(-2.3f, 31, 4.6f, 5).Held(), 1.2f, 2, apart: false).Outlined());
            book.Add(name + "_hoe", () => Shaft(shaft, 34).Form(head, Blade.Held(), 1.4f, 2).Outlined());
        }
        book.Add("shears", Shears);
        book.Add("flint_and_steel", FlintAndSteel);
    }

    /// <summary>
    /// The shaft starts at -0.5, so its top is at length - 0.5 and ends beneath the head. The grain
    /// darkens the first 5 of every 15 units.
    /// </summary>
    private static Tile Shaft(Ramp ramp, float length) =>
        Tile.Sprite().Form(ramp, Box(-1.45f, -0.5f, 2.9f, length, 0.5f).Held(), 1, 1.5f, grain: (x, y) => (int)(Along(x, y) / 5) % 3 == 0 ? -0.6f : 0.2f);

    private static Tile Shears()
    {
        // One half is described here and used twice, the second time mirrored.
        Shape blade = Poly(14, 22, 12, 4, 14.5f, 2.5f, 18.5f, 21), ring = Disc(17, 25, 4.3f).Without(Disc(17, 25, 1.9f));
        // Both halves turn about 16, 18, where the rivet is painted last. The angles -62 and -28
        // lie 17 to either side of -45, so the shears open evenly about the diagonal.
        return Tile.Sprite()
            .Form(Stuff.Steel, blade.Mirrored().Turned(-62, 16, 18), 1.4f, 2).Form(Stuff.Red, ring.Mirrored().Turned(-62, 16, 18), 1.5f, 2)
            .Form(Stuff.Iron, blade.Turned(-28, 16, 18), 1.4f, 2).Form(Stuff.Red, ring.Turned(-28, 16, 18), 1.5f, 2)
            .Flat(Stuff.Black[2], Disc(16, 18, 1.1f)).Outlined();
    }

    /// <summary>
    /// The steel's arc runs from 20 to 340 degrees and leaves a gap of 40. The yellow heart of the
    /// spark must follow the orange star, or it would be covered.
    /// </summary>
    private static Tile FlintAndSteel() => Tile.Sprite()
        .Form(Stuff.Steel, Arc(11.5f, 12, 7, 4, 20, 340), 1.6f, 2.2f)
        .Form(Stuff.Black, Poly(15, 21, 20, 15, 27, 16, 29.5f, 22, 26, 28.5f, 18, 28), 2.6f, 2.4f, 3.6f)
        .Flat(Stuff.Steel[5], Rod(20, 18, 24, 17.5f, 0.6f))
        .Flat(Stuff.Orange[5], Star(23, 9, 4.2f, 1.5f, 4)).Flat(Stuff.Yellow[6], Disc(23, 9, 1.6f)).Outlined();
}
