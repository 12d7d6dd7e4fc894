/*
 * Builds a tool out of boxes through a chain of calls. Box appends one box to the shape's own list
 * and returns the same shape, and Both, Middle and Draw work out positions and pass them on to it.
 * The static methods each start a new shape and add grip, head and trim from back to front, so the
 * order of the calls decides what covers what. Sword and Axe also take rows of text from
 * ToolDrawings, which Draw turns into boxes.
 */
using static Voxmoor.Data.Pictures.Tools.ToolPart;

namespace Voxmoor.Data.Pictures.Tools;

/// <summary>The boxes of a tool. Where boxes overlap, later ones lie in front.</summary>
public sealed class ToolShape
{
    public const int Size = 32;

    /// <summary>Where the hand holds tools.</summary>
    public const float GripX = 16;

    /// <summary>
    /// In drawing order; boxes are only ever appended.
    /// </summary>
    private readonly List<ToolBox> _boxes = [];

    public IReadOnlyList<ToolBox> Boxes => _boxes;

    /// <summary>The height of the hand on the grip.</summary>
    public float GripY { get; init; } = 4;

    /// <summary>
    /// Changes this shape instead of making a new one, so calling it on a shape that others already
    /// hold changes theirs too.
    /// </summary>
    public ToolShape Box(ToolPart part, float x, float y, float width, float height, float thickness = 2)
    {
        _boxes.Add(new ToolBox(part, x, y, width, height, thickness));
        return this;
    }

    /// <summary>The same on both sides of the middle.</summary>
    public ToolShape Both(ToolPart part, float x, float y, float width, float height, float thickness = 2) =>
        Box(part, x, y, width, height, thickness).Box(part, Size - x - width, y, width, height, thickness);

    /// <summary>Around the middle line.</summary>
    public ToolShape Middle(ToolPart part, float y, float width, float height, float thickness = 2) =>
        Box(part, GripX - width / 2, y, width, height, thickness);

    /// <summary>
    /// The head's pieces meet edge to edge and sink towards the tips: on the left x runs 11, 7, 4,
    /// 2 while y falls 24, 23, 21, 18. The trim comes last and is the thickest, so it covers the
    /// joint with the grip.
    /// </summary>
    public static ToolShape Pickaxe() => new ToolShape().Middle(Grip, 0, 2, 25)
        .Middle(Head, 24, 10, 4, 3).Both(Head, 7, 23, 4, 4, 2.6f).Both(Head, 4, 21, 3, 4, 2.2f).Both(Edge, 2, 18, 2, 4, 1.6f)
        .Middle(Trim, 23, 4, 6, 3.6f);

    public static ToolShape Shovel() => new ToolShape().Middle(Trim, 0, 4, 2, 2.4f).Middle(Grip, 1, 2, 19)
        .Middle(Trim, 18, 4, 3, 3).Middle(Head, 20, 8, 7, 1.6f).Middle(Edge, 27, 6, 2, 1.4f).Middle(Edge, 29, 3, 1, 1.2f);

    /// <summary>
    /// Uses Box for the head, not Both, because the blade sticks out to the right only.
    /// </summary>
    public static ToolShape Hoe() => new ToolShape().Middle(Grip, 0, 2, 27)
        .Middle(Trim, 23, 4, 5, 3).Box(Head, 18, 24, 6, 3, 2).Box(Edge, 22, 20, 3, 5, 1.6f);

    public static ToolShape Sword(Guard guard, Blade blade)
    {
        // Each arm below adds to this one shape and returns it, so the blade is drawn after the
        // guard and lies in front of it. Guard.Bar has no arm of its own and takes the last one.
        var shape = new ToolShape().Middle(Gem, 0, 4, 2, 3).Middle(Grip, 2, 2, 6, 2.4f);
        (guard switch
        {
            Guard.Small => shape.Middle(Trim, 8, 6, 2, 3),
            Guard.Wings => shape.Middle(Trim, 8, 8, 2, 3).Both(Trim, 10, 9, 2, 3, 2.6f).Both(Trim, 8, 11, 2, 2, 2),
            Guard.Horns => shape.Middle(Trim, 8, 10, 2, 3).Both(Trim, 9, 9, 2, 5, 2.4f),
            Guard.Cup => shape.Middle(Trim, 7, 6, 1, 4).Middle(Trim, 8, 8, 2, 5),
            Guard.Moon => shape.Middle(Trim, 7, 8, 2, 3).Both(Trim, 9, 8, 3, 3, 2.6f).Both(Trim, 8, 10, 2, 3, 2.4f).Middle(Gem, 8, 4, 2, 4),
            _ => shape.Middle(Trim, 8, 10, 2, 3),
        }).Draw(GripX - 6, ToolDrawings.Of(blade), 1.6f, 1.6f);
        return shape;
    }

    /// <summary>
    /// The trim is added after the drawing, so that it lies over the head where this meets the
    /// grip.
    /// </summary>
    public static ToolShape Axe(AxeHead head) => new ToolShape().Middle(Trim, 0, 3, 2, 2.6f).Middle(Grip, 1, 2, 26)
        .Draw(GripX - 12, ToolDrawings.Of(head), 2, 1.4f).Middle(Trim, 21, 4, 8, 3.2f);

    /// <summary>Without its string. The belly looks to the right.</summary>
    public static ToolShape Bow() => new ToolShape { GripY = 16 }.Box(Grip, 17, 13, 3, 6, 3).Box(Trim, 17, 12, 2.5f, 1, 3.2f)
        .Box(Trim, 17, 19, 2.5f, 1, 3.2f).Box(Head, 17, 20, 2, 4, 2).Box(Head, 15.5f, 23, 2, 4, 2).Box(Head, 13.5f, 26, 2.5f, 3, 1.8f)
        .Box(Edge, 11.5f, 28, 2.5f, 2, 1.6f).Box(Head, 17, 8, 2, 4, 2).Box(Head, 15.5f, 5, 2, 4, 2).Box(Head, 13.5f, 3, 2.5f, 3, 1.8f)
        .Box(Edge, 11.5f, 2, 2.5f, 2, 1.6f);

    /// <summary>Lies flat and looks up; without its string.</summary>
    public static ToolShape Crossbow() => new ToolShape { GripY = 1 }.Middle(Grip, 2, 3, 26, 3).Middle(Grip, 0, 4, 7, 4.5f)
        .Middle(Trim, 15, 4, 3, 4).Middle(Trim, 25, 5, 4, 4).Both(Head, 9, 25, 5, 2.5f, 2).Both(Head, 5.5f, 23.5f, 4, 2.5f, 2)
        .Both(Edge, 3, 21.5f, 3, 2.5f, 1.8f);

    /// <summary>Fills the upper part of the picture with a drawing.</summary>
    private ToolShape Draw(float left, IEnumerable<string> rows, float thickness, float edgeThickness)
    {
        // Rows run from the top down, each 2 texels high: the first covers y 30 to 32, and a
        // sixteenth would end at 0.
        float y = Size;
        foreach (var row in rows)
        {
            y -= 2;
            for (int start = 0, end; start < row.Length; start = end)
            {
                // Equal neighbours become one box: "hhhe" gives a head box 3 wide and an edge box
                // 1 wide beside it. Other characters leave a gap but still take up their column.
                for (end = start + 1; end < row.Length && row[end] == row[start];)
                    end++;
                if (row[start] == 'h')
                    Box(Head, left + start, y, end - start, 2, thickness);
                else if (row[start] == 'e')
                    Box(Edge, left + start, y, end - start, 2, edgeThickness);
            }
        }

        return this;
    }
}
