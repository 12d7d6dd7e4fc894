using static Voxmoor.Data.Pictures.Tools.ToolPart;

namespace Voxmoor.Data.Pictures.Tools;

/// <summary>The boxes of a tool. Where boxes overlap, later ones lie in front.</summary>
public sealed class ToolShape
{
    public const int Size = 32;

    /// <summary>Where the hand holds tools.</summary>
    public const float GripX = 16;

    private readonly List<ToolBox> _boxes = [];

    public IReadOnlyList<ToolBox> Boxes => _boxes;

    /// <summary>The height of the hand on the grip.</summary>
    public float GripY { get; init; } = 4;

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

    public static ToolShape Pickaxe() => new ToolShape().Middle(Grip, 0, 2, 25)
        .Middle(Head, 24, 10, 4, 3).Both(Head, 7, 23, 4, 4, 2.6f).Both(Head, 4, 21, 3, 4, 2.2f).Both(Edge, 2, 18, 2, 4, 1.6f)
        .Middle(Trim, 23, 4, 6, 3.6f);

    public static ToolShape Shovel() => new ToolShape().Middle(Trim, 0, 4, 2, 2.4f).Middle(Grip, 1, 2, 19)
        .Middle(Trim, 18, 4, 3, 3).Middle(Head, 20, 8, 7, 1.6f).Middle(Edge, 27, 6, 2, 1.4f).Middle(Edge, 29, 3, 1, 1.2f);

    public static ToolShape Hoe() => new ToolShape().Middle(Grip, 0, 2, 27)
        .Middle(Trim, 23, 4, 5, 3).Box(Head, 18, 24, 6, 3, 2).Box(Edge, 22, 20, 3, 5, 1.6f);

    public static ToolShape Sword(Guard guard, Blade blade, int width = 4, int length = 20)
    {
        var shape = new ToolShape { GripY = 4 }.Middle(Gem, 0, 4, 2, 3).Middle(Grip, 2, 2, 6, 2.4f);
        var top = 10;
        switch (guard)
        {
            case Guard.Bar:
                shape.Middle(Trim, 8, 10, 2, 3);
                break;
            case Guard.Wings:
                shape.Middle(Trim, 8, 8, 2, 3).Both(Trim, 10, 9, 2, 3, 2.6f).Both(Trim, 8.5f, 11, 1.5f, 2, 2);
                break;
            case Guard.Horns:
                shape.Middle(Trim, 8, 10, 2, 3).Both(Trim, 9, 6, 2, 3, 2.4f);
                break;
            case Guard.Star:
                shape.Middle(Trim, 8, 12, 2, 2.6f).Middle(Gem, 7.5f, 4, 3, 4);
                break;
        }

        for (var i = 0; i < length; i += 2)
        {
            var share = i / (float)length;
            var (shift, wide) = blade switch
            {
                Blade.Leaf => (0, width + (share is > 0.4f and < 0.8f ? 2 : 0) - (share > 0.9f ? 2 : 0)),
                Blade.Waves => (i / 4 % 2 == 0 ? -0.75f : 0.75f, width),
                Blade.Curved => (share * share * 5, width),
                Blade.Cleaver => (1, width + 1),
                Blade.Teeth => (0, width + (i / 2 % 2 == 0 ? 2 : 0)),
                _ => (0f, (float)width),
            };
            var x = GripX + shift - wide / 2;
            shape.Box(Head, x, top + i, wide / 2, 2, 1.6f).Box(Edge, x + wide / 2, top + i, wide / 2, 2, 1.6f);
        }

        var tip = top + (length + 1) / 2 * 2;
        if (blade == Blade.Cleaver)
            return shape;
        var end = blade == Blade.Curved ? 5 : 0;
        return shape.Box(Edge, GripX + end - width / 4f, tip, width / 2f, 1, 1.4f).Box(Edge, GripX + end - 0.5f, tip + 1, 1, 1, 1.2f);
    }

    public static ToolShape Axe(AxeHead head)
    {
        var shape = new ToolShape().Middle(Trim, 0, 3, 2, 2.6f).Middle(Grip, 1, 2, 26);
        shape.Middle(Trim, 20, 4, 6, 3.2f);
        return head switch
        {
            AxeHead.Double => shape.Both(Head, 8, 20, 6, 6, 2).Both(Head, 7, 18, 3, 10, 1.8f).Both(Edge, 5, 17, 2, 12, 1.4f),
            AxeHead.Broad => shape.Box(Head, 18, 20, 4, 6, 2).Box(Head, 20, 17, 3, 11, 1.8f).Box(Edge, 23, 15, 2, 15, 1.4f),
            AxeHead.Crescent => shape.Box(Head, 18, 21, 5, 4, 2).Box(Edge, 22, 18, 2, 10, 1.6f).Box(Edge, 20, 27, 3, 2, 1.4f)
                .Box(Edge, 20, 17, 3, 2, 1.4f).Box(Edge, 10, 22, 4, 2, 1.6f),
            _ => shape.Box(Head, 18, 20, 4, 6, 2).Box(Head, 21, 18, 2, 9, 1.8f).Box(Edge, 23, 17, 1, 11, 1.4f).Box(Head, 12, 21, 2, 4, 2.4f),
        };
    }

    /// <summary>Without its string. The belly looks to the right.</summary>
    public static ToolShape Bow() => new ToolShape { GripY = 16 }.Box(Grip, 17, 13, 3, 6, 3).Box(Trim, 17, 12, 2.5f, 1, 3.2f)
        .Box(Trim, 17, 19, 2.5f, 1, 3.2f).Box(Head, 17, 20, 2, 4, 2).Box(Head, 15.5f, 23, 2, 4, 2).Box(Head, 13.5f, 26, 2.5f, 3, 1.8f)
        .Box(Edge, 11.5f, 28, 2.5f, 2, 1.6f).Box(Head, 17, 8, 2, 4, 2).Box(Head, 15.5f, 5, 2, 4, 2).Box(Head, 13.5f, 3, 2.5f, 3, 1.8f)
        .Box(Edge, 11.5f, 2, 2.5f, 2, 1.6f);

    /// <summary>Lies flat and looks up; without its string.</summary>
    public static ToolShape Crossbow() => new ToolShape { GripY = 1 }.Middle(Grip, 2, 3, 26, 3).Middle(Grip, 0, 4, 7, 4.5f)
        .Middle(Trim, 15, 4, 3, 4).Middle(Trim, 25, 5, 4, 4).Both(Head, 9, 25, 5, 2.5f, 2).Both(Head, 5.5f, 23.5f, 4, 2.5f, 2)
        .Both(Edge, 3, 21.5f, 3, 2.5f, 1.8f);
}
