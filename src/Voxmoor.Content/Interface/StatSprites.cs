/*
 * Adds the hearts, food, air and armour signs in all their states to the shared sheet. Add decides
 * which states a row has, and Draw paints each from the same shape: a dark hollow, then the
 * filling, a gleam, the outline and, if lit, the white rim.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;

namespace Voxmoor.Content.Interface;

/// <summary>
/// The rows above the hotbar. A half one is full on its left; a highlighted one has a white rim, a poisoned one turns green.
/// </summary>
internal static class StatSprites
{
    private const int Side = 20;

    private static readonly Shape Bubble = Shapes.Disc(0, 0, 0.92f);
    private static readonly Shape Plate = Shapes.Poly(-0.95f, -0.75f, -0.4f, -0.9f, -0.3f, -0.55f, 0.3f, -0.55f, 0.4f, -0.9f, 0.95f, -0.75f, 0.95f,
        -0.05f, 0.62f, -0.05f, 0.62f, 0.9f, -0.62f, 0.9f, -0.62f, -0.05f, -0.95f, -0.05f);

    public static void Add(SpriteSheet sheet)
    {
        Ramp poison = Ramp.Of(0x96A828, 1.3f), rot = Ramp.Of(0x78903C, 1.2f);
        (string Name, Ramp Ramp, Shape Shape, Ramp? Poisoned)[] stats =
        [
            ("life", Stuff.Red, Signs.Heart, poison), ("eat", Ramp.Of(0xB86A30, 1.3f), Signs.Leg, rot), ("oxygen", Stuff.Sky, Bubble, null),
            ("absorption", Stuff.Gold, Signs.Heart, null), ("armor", Stuff.Iron, Plate, null), ("horse-life", Ramp.Of(0xD86A28, 1.3f), Signs.Heart, null),
        ];
        // A row with a poisoned colour gets nine pictures, one without gets three.
        foreach ((string name, Ramp ramp, Shape shape, Ramp? poisoned) in stats)
        {
            sheet.Add($"HUD/Stats/{name}-empty", () => Draw(shape, null, false, false));
            foreach (bool half in new[] { false, true })
            {
                string start = $"HUD/Stats/{name}-{(half ? "half" : "full")}";
                sheet.Add(start, () => Draw(shape, ramp, half, false));
                // Rows that cannot be poisoned have no highlighted pictures either.
                if (poisoned == null)
                    continue;
                sheet.Add(start + "-hl", () => Draw(shape, ramp, half, true));
                sheet.Add(start + "-poisoned", () => Draw(shape, poisoned, half, false));
                sheet.Add(start + "-hl-poisoned", () => Draw(shape, poisoned, half, true));
            }
        }
    }

    /// <summary>
    /// Without a ramp only the empty hollow is drawn.
    /// </summary>
    private static Tile Draw(Shape shape, Ramp? ramp, bool half, bool lit)
    {
        Shape form = shape.At(10, 10, 8.4f);
        Tile tile = Tile.Sprite(Side, Side).Form(Stuff.Black, form, 1.2f, -1.2f, 3);
        if (ramp is not null)
        {
            // x - 10 is negative left of the middle and so keeps the left half. The hollow below
            // stays whole.
            tile.Form(ramp, half ? form.And((x, _) => x - 10) : form, 3, 2.4f, lit ? 4.4f : 3.2f, false);
            // The gleam is clipped to the shape made one pixel smaller, so it never touches the
            // edge.
            tile.Flat(ramp[6].Mix(Rgba.Grey(255), 0.7f), Shapes.Box(5, 5, 2.2f, 2.2f).And(form.Grow(-1)));
        }
        tile.Outlined();
        // Has to follow Outlined: visible pixels whose centre lies outside the shape are the
        // outline, and those alone turn white. A half sign thus gets a rim around its whole shape.
        return lit ? tile.Each((x, y, c) => c.A != 0 && form(x + 0.5f, y + 0.5f) >= 0 ? Rgba.Grey(255) : c) : tile;
    }
}
