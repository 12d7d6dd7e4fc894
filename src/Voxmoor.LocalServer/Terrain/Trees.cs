/*
 * Builds trees from two parts, flat discs of leaves and upright trunks, written to a canvas. Draw
 * rolls the size and hands over to the method for the shape; several kinds share Round or Spruce
 * and differ in size and wood number. Trunks are drawn after the crown, so that wood stands in the
 * middle of the leaves. Dice are passed as copies: a helper's draws don't move its caller's row
 * on, and two calls without a draw between them see the same numbers.
 */
using Voxmoor.Data;

namespace Voxmoor.LocalServer.Terrain;

internal enum TreeKind { Oak, BigOak, Birch, Spruce, TallSpruce, Jungle, Acacia, DarkOak, SwampOak, Bush, Crimson, Warped }

/// <summary>Draws trees. Each stands on (x, y, z), the first free cell above the ground, and reaches at most 6 cells sideways.</summary>
internal static class Trees
{
    public static void Draw(ICanvas canvas, TreeKind kind, int x, int y, int z, SeededRandom dice)
    {
        switch (kind)
        {
            case TreeKind.Oak: Round(canvas, x, y, z, dice.From(4, 6), 0, dice); break;
            case TreeKind.Birch: Round(canvas, x, y, z, dice.From(5, 7), 2, dice); break;
            case TreeKind.Crimson: Round(canvas, x, y, z, dice.From(5, 7), 6, dice); break;
            case TreeKind.Warped: Round(canvas, x, y, z, dice.From(5, 7), 7, dice); break;
            case TreeKind.SwampOak:
                Round(canvas, x, y, z, dice.From(5, 6), 0, dice, 3);
                // Must follow Round, because Curtain looks for the leaves that are already there.
                Curtain(canvas, x, y + 2, z, 4, dice);
                break;
            case TreeKind.BigOak: BigOak(canvas, x, y, z, dice); break;
            case TreeKind.Spruce: Spruce(canvas, x, y, z, dice.From(6, 9), 1, dice); break;
            case TreeKind.TallSpruce: Spruce(canvas, x, y, z, dice.From(11, 15), dice.From(3, 5), dice); break;
            case TreeKind.Jungle: Jungle(canvas, x, y, z, dice); break;
            case TreeKind.Acacia: Acacia(canvas, x, y, z, dice); break;
            case TreeKind.DarkOak: DarkOak(canvas, x, y, z, dice); break;
            case TreeKind.Bush:
                canvas.Set(x, y, z, Ids.WoodId, 0);
                Disc(canvas, x, y, z, 1.5f, 0, dice);
                Disc(canvas, x, y + 1, z, 1f, 0, dice);
                break;
        }
    }

    private static void Trunk(ICanvas canvas, int x, int y, int z, int height, int wood)
    {
        // Wood 0 to 3 is written as it is, and 4 to 7 as 16 to 19.
        for (var i = 0; i < height; i++)
            canvas.Set(x, y + i, z, Ids.WoodId, wood < 4 ? wood : 16 | (wood - 4));
        if (canvas[x, y - 1, z] is Ids.DirtWithGrassId)
            canvas.Set(x, y - 1, z, Ids.DirtId);
    }

    /// <summary>
    /// Compares squared distances. Radius 2.3 allows up to 5.59, which is 21 cells; the 12 of them
    /// beyond 2.89 each drop out one time in four. The centre can't drop out, since 0 is never
    /// greater than a square.
    /// </summary>
    private static void Disc(ICanvas canvas, int x, int y, int z, float radius, int leaves, SeededRandom dice)
    {
        var reach = (int)MathF.Ceiling(radius);
        for (var dx = -reach; dx <= reach; dx++)
        {
            for (var dz = -reach; dz <= reach; dz++)
            {
                var distance = (dx * dx) + (dz * dz);
                // The outermost cells come and go, so that no two crowns are alike.
                var ragged = distance > (radius - 0.6f) * (radius - 0.6f) && dice.OneIn(4);
                if (distance <= radius * radius + 0.3f && !ragged)
                    canvas.Grow(x + dx, y, z + dz, Ids.LeavesId, leaves);
            }
        }
    }

    private static void Round(ICanvas canvas, int x, int y, int z, int height, int wood, SeededRandom dice, int width = 2)
    {
        Disc(canvas, x, y + height - 3, z, width + 0.3f, wood, dice);
        // This disc is as wide as the one below, so it gets a row of its own; with the same dice
        // both would lose the same cells.
        Disc(canvas, x, y + height - 2, z, width + 0.3f, wood, new SeededRandom((ulong)dice.Below(9999)));
        Disc(canvas, x, y + height - 1, z, 1.5f, wood, dice);
        // A fixed seed: the top looks the same on each tree of this shape, one cell above the
        // trunk's end.
        Disc(canvas, x, y + height, z, 1f, wood, new SeededRandom(1));
        Trunk(canvas, x, y, z, height, wood);
    }

    private static void BigOak(ICanvas canvas, int x, int y, int z, SeededRandom dice)
    {
        var height = dice.From(8, 11);
        for (var branch = 0; branch < 4; branch++)
        {
            // Branches start a quarter turn apart, and the shift of less than 1.2 stays under that
            // quarter, about 1.57, so they never swap places.
            var angle = (branch * MathF.PI / 2) + (dice.Part() * 1.2f);
            var length = 2.2f + (dice.Part() * 1.4f);
            var level = y + height - 5 + dice.Below(3);
            // A length just under 3.6 rounds to 4, and the widest disc adds 2: that is the full 6
            // cells a tree may reach.
            int bx = x + (int)MathF.Round(MathF.Cos(angle) * length), bz = z + (int)MathF.Round(MathF.Sin(angle) * length);
            // One log halfway out and one at the tip, a cell higher, stand for the branch.
            canvas.Set((x + bx) / 2, level, (z + bz) / 2, Ids.WoodId, 12);
            canvas.Set(bx, level + 1, bz, Ids.WoodId, 12);
            Disc(canvas, bx, level, bz, 1.6f, 0, dice);
            Disc(canvas, bx, level + 1, bz, 2.3f, 0, dice);
            Disc(canvas, bx, level + 2, bz, 1.6f, 0, dice);
        }
        for (var i = -3; i <= 1; i++)
            Disc(canvas, x, y + height + i, z, i switch { -3 => 2.4f, 1 => 1.2f, 0 => 2.1f, _ => 3.1f }, 0, dice);
        Trunk(canvas, x, y, z, height, 0);
    }

    private static void Spruce(ICanvas canvas, int x, int y, int z, int height, int bare, SeededRandom dice)
    {
        var wide = height > 10 ? 3.2f : 2.4f;
        var steps = height - bare;
        for (var i = 0; i < steps; i++)
        {
            var part = (float)i / steps;
            // The cone narrows upwards while layers swing between wide and narrow. With height 8
            // and bare 1 the radii are 2.9, 1.56, 2.21, 0.87, 1.53, 0.19 and 0.84; the sixth is
            // too small and leaves a gap.
            var radius = (wide * (1 - part)) + (i % 2 == 0 ? 0.5f : -0.5f);
            if (radius > 0.4f)
                Disc(canvas, x, y + bare + i, z, radius, 1, new SeededRandom((ulong)(i + dice.Below(50))));
        }
        // Two single leaves above the trunk make the tip.
        canvas.Grow(x, y + height, z, Ids.LeavesId, 1);
        canvas.Grow(x, y + height + 1, z, Ids.LeavesId, 1);
        Trunk(canvas, x, y, z, height, 1);
    }

    private static void Jungle(ICanvas canvas, int x, int y, int z, SeededRandom dice)
    {
        var height = dice.From(9, 15);
        // Radii 3.4, 2.4 and 1.4 from the bottom up, ending one cell above the trunk.
        for (var i = 0; i < 3; i++)
            Disc(canvas, x, y + height - 2 + i, z, 3.4f - i, 3, dice);
        Disc(canvas, x + 1, y + height - 5, z, 1.6f, 3, dice);
        Trunk(canvas, x, y, z, height, 3);
        for (var i = 1; i < height - 2; i++)
        {
            // A vine lies against the trunk: its value names the side of its own cell that the trunk is on.
            if (!dice.OneIn(3))
                canvas.Grow(x + 1, y + i, z, Ids.VinesId, 2);
            if (!dice.OneIn(3))
                canvas.Grow(x - 1, y + i, z, Ids.VinesId, 8);
        }
    }

    /// <summary>
    /// Hangs vines on the two x sides only, one to three cells down from y + 2. With reach 4 they
    /// hang at x + 4 and x - 4, and only where the crown has a leaf at x + 3 or x - 3 to hold them.
    /// </summary>
    private static void Curtain(ICanvas canvas, int x, int y, int z, int reach, SeededRandom dice)
    {
        for (var side = -reach; side <= reach; side++)
        {
            var length = dice.From(1, 3);
            for (var i = 0; i < length; i++)
            {
                if (canvas[x + reach - 1, y + 2, z + side] == Ids.LeavesId)
                    canvas.Grow(x + reach, y + 2 - i, z + side, Ids.VinesId, 2);
                if (canvas[x - reach + 1, y + 2, z + side] == Ids.LeavesId)
                    canvas.Grow(x - reach, y + 2 - i, z + side, Ids.VinesId, 8);
            }
        }
    }

    private static void Acacia(ICanvas canvas, int x, int y, int z, SeededRandom dice)
    {
        var height = dice.From(3, 4);
        var (dx, dz) = dice.Below(4) switch { 0 => (1, 0), 1 => (-1, 0), 2 => (0, 1), _ => (0, -1) };
        var lean = dice.From(2, 3);
        // The first leaning log is one cell out and one above the trunk's last, so the stem climbs
        // diagonally.
        for (var i = 0; i < lean; i++)
            canvas.Set(x + (dx * (i + 1)), y + height + i, z + (dz * (i + 1)), Ids.WoodId, 16 | 12);
        int tx = x + (dx * lean), tz = z + (dz * lean), top = y + height + lean;
        // The crown sits over the tip of the lean: 3 cells out plus a disc of 3 is again the limit
        // of 6.
        Disc(canvas, tx, top, tz, 3.3f, 4, dice);
        Disc(canvas, tx, top + 1, tz, 1.8f, 4, dice);
        Trunk(canvas, x, y, z, height, 4);
    }

    private static void DarkOak(ICanvas canvas, int x, int y, int z, SeededRandom dice)
    {
        var height = dice.From(6, 8);
        for (var i = 0; i < 3; i++)
        {
            Disc(canvas, x, y + height - 2 + i, z, 3.6f - i, 5, dice);
            // A second disc, one cell further on both axes, centres the crown over a trunk of two
            // by two.
            Disc(canvas, x + 1, y + height - 2 + i, z + 1, 3.6f - i, 5, dice);
        }
        // The two bits of i give the corners (0, 0), (1, 0), (0, 1) and (1, 1). Four calls of
        // Trunk also turn the grass under each corner to dirt.
        for (var i = 0; i < 4; i++)
            Trunk(canvas, x + (i & 1), y, z + (i >> 1), height, 5);
    }
}
