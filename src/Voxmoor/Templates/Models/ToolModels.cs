/*
 * Turns tool shapes into the meshes that hands hold. Each mesh starts as a ToolModel that is told
 * where the picture's top and front point and which texel is the grip, the later origin; boxes and
 * rods are then added in texels, and Build ends it. Weapon takes the whole shape, Glow a swollen
 * hull of its head and edge. Bows and Crossbows give one mesh for each stage, at rest first.
 */
using GameEngine.Graphics;
using Voxmoor.Data.Pictures.Tools;

namespace Voxmoor.Templates.Models;

/// <summary>
/// What hands hold. In a hanging hand blades lie forward with their edges down, and crossbows point forward; a shield looks
/// away from whoever holds it.
/// </summary>
public static class ToolModels
{
    private const float FXGrowth = 1.2f;

    public static Mesh Weapon(string name, ToolShape shape) => Held(shape).Add(shape).Build(name);

    /// <summary>The hull in which a special weapon glows.</summary>
    public static Mesh Glow(string name, ToolShape shape)
    {
        var model = Held(shape);
        // Half the growth goes to each side, so a box from x 10 to 14 becomes 9.4 to 14.6. The
        // thickness needs no shift, as ToolModel.Box centres it. Held uses the grip of the whole
        // shape, which keeps the hull in line with the weapon.
        foreach (var box in Joined(shape.Boxes.Where(box => box.Part is ToolPart.Head or ToolPart.Edge)))
            model.Box(box.X - FXGrowth / 2, box.Y - FXGrowth / 2, box.Width + FXGrowth, box.Height + FXGrowth, box.Thickness + FXGrowth);
        return model.Build(name);
    }

    /// <summary>The same body in few large boxes: seams between small ones would shine through a glow.</summary>
    private static List<ToolBox> Joined(IEnumerable<ToolBox> boxes)
    {
        var joined = new List<ToolBox>();
        // Boxes are first joined along x within a row, then the rows are stacked. Rows must come
        // from the bottom up, because a piece only looks for one that ends where it begins.
        foreach (var row in boxes.GroupBy(box => (box.Y, box.Height)).OrderBy(row => row.Key.Y))
        {
            var pieces = new List<ToolBox>();
            foreach (var box in row.OrderBy(box => box.X))
            {
                // Touching is enough: boxes from 2 to 5 and from 5 to 9 become one from 2 to 9.
                if (pieces is [.., var last] && last.X + last.Width >= box.X)
                    pieces[^1] = last with { Width = box.X + box.Width - last.X, Thickness = MathF.Max(last.Thickness, box.Thickness) };
                else
                    pieces.Add(box);
            }

            foreach (var piece in pieces)
            {
                var below = joined.FindIndex(box => box.X == piece.X && box.Width == piece.Width && box.Y + box.Height == piece.Y);
                if (below < 0)
                    joined.Add(piece);
                else
                    joined[below] = joined[below] with { Height = joined[below].Height + piece.Height };
            }
        }

        return joined;
    }

    /// <summary>At rest, and drawn in three steps.</summary>
    public static Mesh[] Bows() => [Bow(0), Bow(4), Bow(8), Bow(11)];

    /// <summary>At rest, drawn in three steps, and loaded.</summary>
    public static Mesh[] Crossbows() =>
        [Crossbow(22.5f, false), Crossbow(19, false), Crossbow(16, false), Crossbow(13, false), Crossbow(12, true)];

    public static Mesh Shield(string name)
    {
        const float middle = ShieldLayout.Width / 2f;
        // The back shows the part of the picture one shield width to the right of the front's.
        return new ToolModel(Vector3.UnitY, Vector3.UnitZ, new Vector2(middle, ShieldLayout.Height / 2f))
            .Box(0, 0, ShieldLayout.Width, ShieldLayout.Height, 2, ShieldLayout.Width).Build(name);
    }

    /// <summary>
    /// With the top towards +z and the front towards +x, the right side of the picture points down.
    /// </summary>
    private static ToolModel Held(ToolShape shape) => new(Vector3.UnitZ, Vector3.UnitX, new Vector2(ToolShape.GripX, shape.GripY));

    private static Mesh Bow(float pull)
    {
        var shape = ToolShapes.Bow;
        // Both ends of the string lie at x 12.5, so it is straight without a pull; Bow(11) moves
        // its middle to 1.5.
        var nock = new Vector3(12.5f - pull, 16, 0);
        var model = new ToolModel(Vector3.UnitZ, Vector3.UnitX, new Vector2(18, shape.GripY)).Add(shape)
            .Rod(new(12.5f, 29, 0), nock, 0.5f, ToolShapes.StringSwatch).Rod(nock, new(12.5f, 3, 0), 0.5f, ToolShapes.StringSwatch);
        if (pull > 0)
            Arrow(model, nock, new Vector3(nock.X + 18, 16, 0));
        return model.Build("bow");
    }

    private static Mesh Crossbow(float nockY, bool isLoaded)
    {
        var shape = ToolShapes.Crossbow;
        // The ends of the string lie at y 22.5, so that value means rest and smaller ones are
        // drawn further.
        var nock = new Vector3(16, nockY, 2);
        var model = new ToolModel(Vector3.UnitZ, Vector3.UnitY, new Vector2(16, shape.GripY)).Add(shape)
            .Rod(new(4, 22.5f, 0.5f), nock, 0.5f, ToolShapes.StringSwatch).Rod(nock, new(28, 22.5f, 0.5f), 0.5f, ToolShapes.StringSwatch);
        if (isLoaded)
            Arrow(model, nock with { Z = 2.6f }, new Vector3(16, nockY + 18, 2.6f));
        return model.Build("crossbow");
    }

    private static void Arrow(ToolModel model, Vector3 from, Vector3 to)
    {
        // Of length one, so the factors below are texels. The tip narrows in two steps and ends
        // 2.4 texels beyond the given end.
        var way = Vector3.Normalize(to - from);
        model.Rod(from, to, 0.6f, ToolShapes.ShaftSwatch).Rod(to, to + way * 1.2f, 1.4f, ToolShapes.TipSwatch)
            .Rod(to + way * 1.2f, to + way * 2.4f, 0.8f, ToolShapes.TipSwatch).Rod(from + way, from + way * 3.5f, 1.1f, ToolShapes.FeatherSwatch);
    }
}
