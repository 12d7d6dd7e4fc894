using System.Numerics;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Layout;

/// <summary>Places its children in cells of one size, from left to right and downwards.</summary>
public class Grid : ChildLayout
{
    /// <summary>Leaves the children where they are, each on its nearest cell.</summary>
    public bool SnapsToCells { get; set; }

    public float CellWidth { get; set; } = 100;

    public float CellHeight { get; set; } = 100;

    /// <summary>Cells in a row; 0: no limit.</summary>
    public int MaxPerLine { get; set; }

    /// <summary>Which part of the filled area lies on the grid's object.</summary>
    public WidgetPivot Pivot { get; set; } = WidgetPivot.TopLeft;

    protected override void Arrange(IReadOnlyList<Transform> children)
    {
        if (SnapsToCells)
        {
            foreach (var child in children)
            {
                var at = child.LocalPosition;
                if (CellWidth > 0)
                    at.X = MathF.Round(at.X / CellWidth) * CellWidth;
                if (CellHeight > 0)
                    at.Y = MathF.Round(at.Y / CellHeight) * CellHeight;
                child.LocalPosition = at;
            }

            return;
        }

        var perLine = MaxPerLine > 0 ? MaxPerLine : Math.Max(children.Count, 1);
        var (columns, rows) = (Math.Min(perLine, children.Count), (children.Count + perLine - 1) / perLine);
        // The cells' points stand on the pivot: with a top left one the first cell lies on the object itself.
        var pivot = Pivot.ToOffset();
        var shift = new Vector2(-pivot.X * Math.Max(columns - 1, 0) * CellWidth, (1 - pivot.Y) * Math.Max(rows - 1, 0) * CellHeight);
        for (var i = 0; i < children.Count; i++)
        {
            var (x, y) = (i % perLine, i / perLine);
            children[i].LocalPosition = new Vector3(x * CellWidth + shift.X, -y * CellHeight + shift.Y, children[i].LocalPosition.Z);
        }
    }
}
