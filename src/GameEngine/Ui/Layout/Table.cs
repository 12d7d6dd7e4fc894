using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Layout;

/// <summary>Places its children in rows and columns that are as large as their content.</summary>
public class Table : ChildLayout
{
    /// <summary>0: everything in one row.</summary>
    public int Columns { get; set; }

    /// <summary>Which part of the table lies on its object.</summary>
    public WidgetPivot Pivot { get; set; } = WidgetPivot.TopLeft;

    /// <summary>Where the children lie in their cells.</summary>
    public WidgetPivot CellAlignment { get; set; } = WidgetPivot.TopLeft;

    /// <summary>Free space on both sides of every cell.</summary>
    public Vector2 Padding { get; set; }

    protected override void Arrange(IReadOnlyList<Transform> children)
    {
        if (children.Count == 0)
            return;
        var columns = Columns > 0 ? Math.Min(Columns, children.Count) : children.Count;
        var rows = (children.Count + columns - 1) / columns;
        var boxes = new Bounds[children.Count];
        var widths = new float[columns];
        var heights = new float[rows];
        for (var i = 0; i < children.Count; i++)
        {
            var box = UiTools.CalculateRelativeWidgetBounds(children[i]);
            var scale = children[i].LocalScale;
            boxes[i] = Bounds.FromMinMax(box.Min * scale, box.Max * scale);
            widths[i % columns] = Math.Max(widths[i % columns], boxes[i].Size.X);
            heights[i / columns] = Math.Max(heights[i / columns], boxes[i].Size.Y);
        }

        var size = new Vector2(widths.Sum() + 2 * Padding.X * columns, heights.Sum() + 2 * Padding.Y * rows);
        var pivot = Pivot.ToOffset();
        var left = -pivot.X * size.X;
        var top = (1 - pivot.Y) * size.Y;
        var align = CellAlignment.ToOffset();
        var y = top;
        for (var row = 0; row < rows; row++)
        {
            var x = left;
            for (var column = 0; column < columns; column++)
            {
                var i = row * columns + column;
                if (i < children.Count)
                {
                    var box = boxes[i];
                    // In a single column, a child that hangs on both its sides stays where they put it.
                    var place = new Vector3(
                        columns == 1 && children[i].SceneObject.InterfaceRect is { HangsOnBothSides: true }
                            ? children[i].LocalPosition.X
                            : x + Padding.X + (widths[column] - box.Size.X) * align.X - box.Min.X,
                        y - Padding.Y - (heights[row] - box.Size.Y) * (1 - align.Y) - box.Max.Y,
                        children[i].LocalPosition.Z);
                    children[i].LocalPosition = place;
                }

                x += widths[column] + 2 * Padding.X;
            }

            y -= heights[row] + 2 * Padding.Y;
        }
    }
}
