/*
 * Builds the people and creatures of a picture as Figures made of boxes, each with a Paint that
 * turns a side and a position on it into a colour. A figure's front looks toward negative z, and v
 * runs upward. The methods only assemble and return a Figure; placing it in a scene is left to the
 * caller. Plain, Grain and Coat colour surfaces from ramps, while Skin and Texel read pictures.
 * Colours in the paints depend on position and fixed seeds, not on the order in which pixels are
 * asked for.
 */
using System.Numerics;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Skins;
using Voxmoor.Content.World.Landscape;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.World.Scenes;

/// <summary>People and animals for pictures.</summary>
internal static class Actors
{
    /// <summary>
    /// Joints around which limbs and head turn, in the units of the boxes: legs fill 0 to 12, the
    /// trunk 12 to 24, and the head starts at 24. Person and Monster share the arm and leg joints,
    /// so moving one changes both.
    /// </summary>
    private static readonly Vector3 Shoulder = new(0, 22, 0), Hip = new(0, 12, 0), Neck = new(0, 24, 0);

    /// <param name="skin">The number of the player skin.</param>
    /// <param name="arms">How far the right and the left arm are raised forward, in degrees.</param>
    /// <param name="held">An item picture in the right hand.</param>
    public static Figure Person(Vector3 foot, float turn, int skin, float step = 0, (float Right, float Left) arms = default, Tile? held = null, float nod = 0)
    {
        Tile picture = SkinPictures.Draw(skin, "Standard").Picture;
        // Binds the skin picture to one box of the layout, so each body part reads its own area.
        Paint Part(PersonLayout.Box box) => (side, u, v) => Skin(picture, box, side, u, v);
        // A negative angle raises an arm forward, hence the minus signs. The legs get opposite
        // angles to make a stride. A held item turns about the same shoulder as the right arm, 20
        // degrees further, so it follows the hand.
        Figure figure = new Figure(foot, turn, 0.9f)
            .Add(-4, 24, -4, 8, 8, 8, Part(PersonLayout.Head), Neck, nod)
            .Add(-4, 12, -2, 8, 12, 4, Part(PersonLayout.Chest))
            .Add(-8, 12, -2, 4, 12, 4, Part(PersonLayout.RightArm), Shoulder, -arms.Right)
            .Add(4, 12, -2, 4, 12, 4, Part(PersonLayout.LeftArm), Shoulder, -arms.Left)
            .Add(-4, 0, -2, 4, 12, 4, Part(PersonLayout.RightLeg), Hip, step)
            .Add(0, 0, -2, 4, 12, 4, Part(PersonLayout.LeftLeg), Hip, -step);
        // An item is a sheet that points forward, out of the fist.
        return held == null ? figure : figure.Add(-6.4f, 11, -16, 0.9f, 16, 16, (side, u, v) => side is Side.Left or Side.Right
            ? Texel(held, side == Side.Left ? 1 - u : u, v) : Rgba.Clear, Shoulder, -arms.Right - 20);
    }

    /// <summary>Four legs, a trunk and a head with a snout: pigs, wolves, foxes.</summary>
    public static Figure Beast(Vector3 foot, float turn, Ramp coat, Ramp marks, Ramp snout, float size = 1, bool horns = false, int seed = 5)
    {
        Paint fur = (side, u, v) => Coat(coat, marks, side, u, v, seed);
        // Only the front of the head has a face: snout with nostrils below, eyes above, white on
        // the outside and dark toward the middle. Its other sides use half the range of u and v,
        // so the grain isn't squeezed on the smaller box.
        Figure figure = new Figure(foot, turn, size)
            .Add(-5, 8, -8, 10, 9, 16, fur)
            .Add(-4, 12, -14, 8, 8, 7, (side, u, v) => side != Side.Front ? fur(side, u * 0.5f, v * 0.5f)
                : v is > 0.12f and < 0.45f && u is > 0.25f and < 0.75f
                    ? (u is > 0.32f and < 0.42f or > 0.58f and < 0.68f && v is > 0.22f and < 0.34f ? snout[0] : snout[v > 0.38f ? 5 : 3])
                : v is > 0.55f and < 0.72f && (u is > 0.06f and < 0.26f or > 0.74f and < 0.94f)
                    ? (u is > 0.16f and < 0.84f ? Rgba.Hex(0x20181E) : Rgba.Grey(245))
                    : coat[4]);
        // One leg near each corner of the trunk; the lowest fifth is painted as a foot in a dark
        // shade of the marks.
        foreach ((float x, float z) in new[] { (-5f, -7f), (1f, -7f), (-5f, 4f), (1f, 4f) })
            figure.Add(x, 0, z, 4, 8, 4, (side, u, v) => v < 0.2f ? marks[1] : fur(side, u * 0.3f, v * 0.4f));
        if (horns)
        {
            // The horns sit against the sides of the head, which spans -4 to 4, and rise 2 above
            // it.
            foreach (float x in new[] { -6f, 4f })
                figure.Add(x, 18, -11, 2, 4, 2, Plain(Ramp.Of(0xE0D8C4)));
        }

        return figure;
    }

    /// <summary>Its face and legs stick out of the wool.</summary>
    public static Figure Sheep(Vector3 foot, float turn, Ramp wool, Ramp hide)
    {
        // The side is ignored, so all faces of the wool have the same grain.
        Paint fleece = (_, u, v) => Grain(wool, u, v, 14, 5);
        Paint face = (side, u, v) => side != Side.Front ? hide[3]
            : v is > 0.5f and < 0.75f && (u is < 0.3f or > 0.7f) ? (u is > 0.15f and < 0.85f ? Rgba.Hex(0x20181E) : Rgba.Grey(245))
            : v < 0.2f && u is > 0.35f and < 0.65f ? hide[1] : hide[4];
        // The last box is a cap of wool over the back of the head; it starts 3 behind the face,
        // which therefore sticks out. The legs reach 1 up into the trunk, so no gap shows.
        Figure figure = new Figure(foot, turn, 0.95f).Add(-6, 7, -8, 12, 11, 16, fleece).Add(-3, 12, -15, 6, 7, 6, face).Add(-4, 13, -12, 8, 8, 6, fleece);
        foreach ((float x, float z) in new[] { (-5f, -7f), (1f, -7f), (-5f, 4f), (1f, 4f) })
            figure.Add(x, 0, z, 4, 8, 4, Plain(hide));
        return figure;
    }

    /// <summary>A bee as large as a house: stripes, wings, a sting and a crown.</summary>
    public static Figure BeeQueen(Vector3 middle, float turn, float size)
    {
        Ramp fur = Ramp.Of(0xF4B428, 1.2f), dark = Ramp.Of(0x3C2820, 1.1f), wing = Ramp.Of(0xCFE8F4, 0.8f), gold = Ramp.Of(0xF8D048, 1.3f);
        Paint body = (side, u, v) =>
        {
            // Position along the body whichever side is asked for. Left and right run u in
            // opposite directions, so one is reversed to let the stripes meet around the body.
            float along = side is Side.Left ? u : side is Side.Right ? 1 - u : side is Side.Top or Side.Bottom ? v : 0.5f;
            // The back is dark all over and the front never is; on the other sides two bands along
            // the length are dark.
            bool stripe = side is Side.Back || side is not Side.Front && along is > 0.3f and < 0.48f or > 0.66f and < 0.84f;
            if (side == Side.Front)
            {
                // Two red eyes, each with a light spot in its upper part, on the same side in both
                // as if lit from one direction.
                if (v is > 0.38f and < 0.72f && (u is > 0.06f and < 0.3f or > 0.7f and < 0.94f))
                    return v > 0.6f && u is > 0.2f and < 0.3f or > 0.84f and < 0.94f && v > 0.6f ? Rgba.Grey(250) : Rgba.Hex(0xB02040);
                if (v is > 0.14f and < 0.26f && u is > 0.32f and < 0.68f)
                    return Rgba.Hex(0x4A1C20);
            }
            return Grain(stripe ? dark : fur, u, v, 12, 3);
        };
        // Unlike the others, this figure is built around its middle, with boxes reaching below
        // zero. The upper half of the crown is clear in columns 2, 3, 6 and 7 of ten, which leaves
        // three teeth.
        Figure figure = new Figure(middle, turn, size).Add(-7, -7, -10, 14, 14, 20, body).Add(-1, -2, 10, 2, 2, 5, Plain(dark))
            .Add(-5, 7, -9, 10, 3, 1.5f, (side, u, v) => v > 0.5f && (int)(u * 10) % 4 > 1 ? Rgba.Clear : gold[side == Side.Front ? 4 : 3])
            .Add(-5, 7, -1, 10, 3, 1.5f, (side, u, v) => v > 0.5f && (int)(u * 10) % 4 > 1 ? Rgba.Clear : gold[2])
            .Add(-4, 5, -14, 1, 3, 5, Plain(dark), default, 0).Add(3, 5, -14, 1, 3, 5, Plain(dark));
        foreach (int side in new[] { -1, 1 })
        {
            // Both wings hinge on the middle of the back, and the sign of side tilts them in
            // opposite ways. Every fifth line of a 14 by 12 grid is a darker vein.
            figure.Add(side < 0 ? -18 : 3, 7, -4, 15, 0.7f, 12, (s, u, v) => (int)(u * 14) % 5 == 0 || (int)(v * 12) % 5 == 0 ? wing[2] : wing[5],
                new Vector3(0, 7, 0), 0, side * 24);
        }

        for (int i = 0; i < 3; i++)
        {
            // Three pairs of legs hang from the underside, at z = -6, -1 and 4.
            foreach (int side in new[] { -4, 3 })
                figure.Add(side, -11, -6 + i * 5, 1, 4, 1, Plain(dark));
        }

        return figure;
    }

    /// <summary>Somebody who walks upright with both arms forward.</summary>
    public static Figure Monster(Vector3 foot, float turn, Ramp skin, Ramp shirt, Ramp trousers, Rgba eyes)
    {
        // Eyes are tested first, then the mouth; everything else, including the other sides, is
        // grained skin.
        Paint head = (side, u, v) => side == Side.Front && v is > 0.4f and < 0.6f && (u is > 0.12f and < 0.38f or > 0.62f and < 0.88f) ? eyes
            : side == Side.Front && v is > 0.12f and < 0.24f && u is > 0.25f and < 0.75f ? skin[0] : Grain(skin, u, v, 8, 1);
        // The sleeve covers the upper 40 percent of the arm, and bare skin the rest.
        Paint arm = (side, u, v) => v > 0.6f ? Grain(shirt, u, v, 8, 2) : Grain(skin, u, v, 8, 2);
        // Uses the same boxes as Person, but with a fixed pose; the arms differ by 8 degrees so
        // that they don't look stiff and even.
        return new Figure(foot, turn, 0.9f).Add(-4, 24, -4, 8, 8, 8, head).Add(-4, 12, -2, 8, 12, 4, (_, u, v) => Grain(shirt, u, v, 8, 3))
            .Add(-8, 12, -2, 4, 12, 4, arm, Shoulder, -84).Add(4, 12, -2, 4, 12, 4, arm, Shoulder, -76)
            .Add(-4, 0, -2, 4, 12, 4, (_, u, v) => Grain(trousers, u, v, 8, 4), Hip, 18)
            .Add(0, 0, -2, 4, 12, 4, (_, u, v) => Grain(trousers, u, v, 8, 4), Hip, -18);
    }

    /// <summary>
    /// A lighter top gives the box some shape even without a pattern.
    /// </summary>
    public static Paint Plain(Ramp ramp) => (side, _, _) => ramp[side == Side.Top ? 5 : 3];

    /// <summary>
    /// Divides the side into cells by cells squares of one shade each. A value of 0.5 gives index
    /// 3, and 1 gives 4.1.
    /// </summary>
    private static Rgba Grain(Ramp ramp, float u, float v, int cells, int seed) => ramp[3 + (Dice.At(seed, (int)(u * cells), (int)(v * cells)) - 0.5f) * 2.2f];

    /// <summary>
    /// Slow noise picks marks or coat for whole patches, then Grain adds the fine pattern. Shifting
    /// v by 5 for each side, more than the 3 it spans, gives each side other patches.
    /// </summary>
    private static Rgba Coat(Ramp coat, Ramp marks, Side side, float u, float v, int seed) =>
        Grain(VoxelScene.Hills(u * 3 + 1, v * 3 + (int)side * 5, seed) > 0.62f ? marks : coat, u, v, 14, seed);

    /// <summary>
    /// Scales by the tile's own size, so held pictures needn't be of one size; v is flipped because
    /// row 0 is at the top.
    /// </summary>
    private static Rgba Texel(Tile tile, float u, float v) => tile[(int)(u * tile.Width), tile.Height - 1 - (int)(v * tile.Height)];

    /// <summary>
    /// Reads a box unfolded flat: top and bottom in the first strip, then right, front, left and
    /// back in the strip below. For a box 8 each way the back starts 24 across and 8 down.
    /// </summary>
    private static Rgba Skin(Tile picture, PersonLayout.Box box, Side side, float u, float v)
    {
        (int left, int top, int wide, int high) = side switch
        {
            Side.Top => (box.Depth, 0, box.Width, box.Depth),
            Side.Bottom => (box.Depth + box.Width, 0, box.Width, box.Depth),
            Side.Right => (0, box.Depth, box.Depth, box.Height),
            Side.Front => (box.Depth, box.Depth, box.Width, box.Height),
            Side.Left => (box.Depth + box.Width, box.Depth, box.Depth, box.Height),
            _ => (2 * box.Depth + box.Width, box.Depth, box.Width, box.Height),
        };
        int fine = SkinCanvas.Fineness;
        // The layout counts in skin units, which Fineness turns into pixels. On the front of a box
        // 8 each way, u = 0.5 and v = 0.25 lead to 12 across and 14 down from the box's corner,
        // before scaling.
        return picture[(int)((box.X + left + u * wide) * fine), (int)((box.Y + top + (1 - v) * high) * fine)];
    }
}
