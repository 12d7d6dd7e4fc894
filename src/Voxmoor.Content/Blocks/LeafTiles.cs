/*
 * Paints tree crowns and wart blocks by scattering small leaf stamps over a dark ground. Add
 * registers nine pictures, each with its own ramp, leaf shapes, seed and density, and all are
 * drawn by Crown. Six use grey ramps and three, made from the Wart shapes, use coloured ones.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>
/// Crowns of trees: leaves in three layers, the dark ones behind. Gaps are clear, but hold a dark colour all the same,
/// since far crowns are drawn without gaps.
/// </summary>
public static class LeafTiles
{
    /// <summary>
    /// Each string is one leaf, its rows split by line breaks, with digits as shades and dots as
    /// gaps. The small Spruce shapes are laid with 10 rows, the large Jungle ones with 5.
    /// </summary>
    private static readonly string[] Oak = [".55.\n5443\n4432\n.21.", "55.\n5443\n.432\n..1.", ".554\n5443\n.321"];
    private static readonly string[] Birch = [".5.\n543\n432\n.1.", "55\n43\n21", "54.\n.43\n..1"];
    private static readonly string[] Spruce = ["5..\n54.\n.43\n..2", "..5\n.54\n43.\n2..", "5\n4\n3\n1", "5443"];
    private static readonly string[] Jungle = ["..554.\n.55443\n554432\n.4321.", "55....\n5544..\n.54433\n..4321", ".555.\n55443\n54432\n.432.\n..1.."];
    private static readonly string[] Acacia = ["5.5.5\n44433\n.2.2.", "5.5\n443\n2.2\n443\n.1.", "54.54\n.433."];
    private static readonly string[] DarkOak = [".5554.\n554433\n544432\n.4322.\n..11..", ".554.\n55443\n54432\n.321."];
    private static readonly string[] Wart = [".554.\n55443\n54432\n44321\n.211.", ".54.\n5443\n4321\n.21.", "54\n32"];

    public static void Add(PictureBook book)
    {
        book.Add("leaves", () => Crown(Ramp.Grey(216, 19), Oak, 1, 6));
        book.Add("leaves_birch", () => Crown(Ramp.Grey(228, 16), Birch, 2, 9));
        book.Add("leaves_spruce", () => Crown(Ramp.Grey(180, 18), Spruce, 3, 10));
        book.Add("leaves_jungle", () => Crown(Ramp.Grey(216, 20), Jungle, 4, 5));
        book.Add("leaves_acacia", () => Crown(Ramp.Grey(220, 17), Acacia, 5, 8));
        book.Add("leaves_dark_oak", () => Crown(Ramp.Grey(190, 18), DarkOak, 6, 6));
        book.Add("leaves_crimson", () => EarthTiles.Keep(Crown(Ramp.Of(0x9A2430, 1f), Wart, 7, 7)));
        book.Add("leaves_warped", () => EarthTiles.Keep(Crown(Ramp.Of(0x1F8078, 1f), Wart, 8, 7)));
        book.Add("NetherWart", () => Crown(Ramp.Of(0x7A1420, 1f), Wart, 9, 7));
    }

    private static Tile Crown(Ramp ramp, string[] leaves, int seed, int rows)
    {
        // The ground shows through wherever no leaf lands. Wart is recognised by array reference,
        // so an equal array built elsewhere would get clear gaps instead of solid ones.
        Tile tile = new Tile().Fill(ramp[0].Times(0.85f).WithAlpha(leaves == Wart ? 255 : 0));
        // One dice serves the placing and the choice of leaf in all three layers, so an extra roll
        // anywhere changes everything drawn after it.
        var dice = new Dice(seed * 17);
        for (int layer = 0; layer < 3; layer++)
        {
            // Each layer lies in the gaps of the one below.
            Ramp light = ramp.Shift(layer - 2);
            foreach ((int x, int y) in Spread(dice, rows, rows, 3))
                tile.Stamp(x + layer * 2, y + layer * 3, light, dice.Of(leaves));
        }
        return tile;
    }
}
