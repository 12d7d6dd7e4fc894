/*
 * Places children in two passes: LayOut measures the cells, makes each column and row as large as
 * its cells need and sets positions from the origin, then MoveToPivot shifts all of them by one
 * offset. Reposition runs both, lets the scroll view or else the panel correct the bounds, and
 * calls OnReposition. Before OnStart it only notes that a layout is owed. OnStart does the first
 * layout, and OnLateUpdate does one whenever RepositionNow is set.
 */
using System.Collections;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace Voxmoor.View.Ui;

/// <summary>Lays its children out as a table, each column as wide as its widest cell, and moves the whole to a pivot.</summary>
public class UITablePositioned : WidgetContainer
{
    public enum Direction
    {
        Down,
        Up,
    }

    public enum PivotPosition
    {
        Left,
        Center,
        Right,
    }

    public enum VerticalPivotPosition
    {
        Top,
        Center,
        Bottom,
    }

    /// <summary>
    /// One list, refilled by every read of Children.
    /// </summary>
    private readonly List<Transform> _mChildren = [];
    private ScrollView? _mDrag;
    private Panel? _mPanel;
    private bool _mStarted;

    /// <summary>Cells in a row; 0: all in one.</summary>
    public int Columns { get; set; }

    public Direction RowDirection { get; set; }

    public bool HideInactive { get; set; } = true;

    public bool KeepWithinPanel { get; set; }

    /// <summary>Called after every layout.</summary>
    public Action? OnReposition { get; set; }

    /// <summary>Free space on both sides of every cell.</summary>
    public Vector2 Padding { get; set; }

    public PivotPosition Pivot { get; set; }

    /// <summary>A layout is owed at the end of this frame.</summary>
    public bool RepositionNow { get; set; }

    /// <summary>By name instead of as they stand.</summary>
    public bool Sorted { get; set; }

    public VerticalPivotPosition VerticalPivot { get; set; }

    /// <summary>
    /// Each read clears and refills the same list, so a result got earlier changes too. Don't read
    /// it again while looping over one.
    /// </summary>
    public List<Transform> Children
    {
        get
        {
            _mChildren.Clear();
            foreach (var child in Transform.Children)
            {
                if (child.SceneObject.IsAlive && (!HideInactive || child.SceneObject.ActiveSelf))
                    _mChildren.Add(child);
            }

            if (Sorted)
                _mChildren.Sort(SortByName);
            return _mChildren;
        }
    }

    /// <summary>
    /// Compares character codes: "Item10" comes before "Item2", so numbers in names need leading
    /// zeros. Children with equal names may land in any order, as List.Sort isn't stable.
    /// </summary>
    public static int SortByName(Transform a, Transform b) => string.CompareOrdinal(a.SceneObject.Name, b.SceneObject.Name);

    /// <summary>
    /// Each call starts a routine of its own, so two calls give two layouts.
    /// </summary>
    public void DelayedReposition() => StartRoutine(RepositionLater());

    public override void Reposition()
    {
        if (!_mStarted)
        {
            RepositionNow = true;
            return;
        }

        var children = Children;
        if (children.Count > 0)
        {
            LayOut(children);
            MoveToPivot(children);
        }

        // Both fields stay null unless KeepWithinPanel was set when the table started; setting it
        // later changes nothing. A scroll view takes precedence over the panel.
        if (_mDrag.Exists())
        {
            _mDrag.UpdateScrollBars();
            _mDrag.RestrictWithinBounds(true);
        }
        else if (_mPanel.Exists())
        {
            _mPanel.ConstrainTargetToBounds(Transform, true);
        }

        OnReposition?.Invoke();
    }

    protected override void OnStart()
    {
        _mStarted = true;
        if (KeepWithinPanel)
        {
            _mPanel = Panel.Of(SceneObject);
            _mDrag = SceneObject.GetComponentInParent<ScrollView>();
        }

        Reposition();
    }

    protected override void OnLateUpdate()
    {
        if (!RepositionNow)
            return;
        // Cleared before the layout, so that an OnReposition handler can ask for another one in
        // the next frame.
        RepositionNow = false;
        Reposition();
    }

    private IEnumerator RepositionLater()
    {
        yield return Wait.Seconds(0.1f);
        Reposition();
    }

    private void LayOut(List<Transform> children)
    {
        // Without Columns there are as many columns as children, so every index falls into row 0.
        // Reposition calls this only with at least one child, which keeps the divisions below from
        // dividing by zero.
        var columns = Columns > 0 ? Columns : children.Count;
        var cells = new Bounds[children.Count];
        // They all start at the origin and so always reach back to it.
        var columnBounds = new Bounds[columns];
        // The extra row holds an incomplete last one: 7 children in 3 columns need 7 / 3 + 1 = 3
        // rows. With 6 children the third stays unused.
        var rowBounds = new Bounds[children.Count / columns + 1];
        for (var i = 0; i < children.Count; i++)
        {
            var own = UiTools.CalculateRelativeWidgetBounds(children[i], !HideInactive);
            cells[i] = Bounds.FromMinMax(own.Min * children[i].LocalScale, own.Max * children[i].LocalScale);
            // Because of the origin, a cell from 10 to 50 makes its column 50 wide, not 40.
            columnBounds[i % columns] = Enclose(columnBounds[i % columns], cells[i]);
            rowBounds[i / columns] = Enclose(rowBounds[i / columns], cells[i]);
        }

        var (xOffset, yOffset) = (0f, 0f);
        for (var i = 0; i < children.Count; i++)
        {
            var (b, column, row) = (cells[i], columnBounds[i % columns], rowBounds[i / columns]);
            var start = RowDirection == Direction.Down ? -yOffset - b.Extents.Y : yOffset + b.Extents.Y;
            // Across, the terms reduce to xOffset - column.Min.X + Padding.X, so the cells of a
            // column share one origin. Down, a cell is centred in its row: with a row 40 high, a
            // cell 20 high and a padding of 5, the first row spans -5 to -45 and the cell -15 to
            // -35.
            children[i].LocalPosition = new Vector3(
                xOffset + b.Extents.X - b.Center.X + (b.Min.X - column.Min.X) + Padding.X,
                start - b.Center.Y + ((b.Max.Y - b.Min.Y - row.Max.Y + row.Min.Y) * 0.5f - Padding.Y),
                children[i].LocalPosition.Z);
            // A column 50 wide with a padding of 5 moves the next cell on by 60.
            xOffset += column.Max.X - column.Min.X + Padding.X * 2;
            if ((i + 1) % columns != 0 || Columns <= 0)
                continue;
            xOffset = 0;
            yOffset += row.Max.Y - row.Min.Y + Padding.Y * 2;
        }
    }

    private void MoveToPivot(List<Transform> children)
    {
        var size = Measure(children);
        // The padding terms take back the space that LayOut left before the first column. With a
        // width of 200 and a padding of 5, the left edge stands at 5, and Center's -105 brings it
        // to -100, half the width from the pivot.
        var x = Pivot switch
        {
            PivotPosition.Left => -Padding.X,
            PivotPosition.Center => -size.X * 0.5f - Padding.X,
            PivotPosition.Right => -size.X - Padding.X,
            _ => 0,
        };
        var y = VerticalPivot switch
        {
            VerticalPivotPosition.Top => -Padding.Y,
            VerticalPivotPosition.Center => size.Y * 0.5f + Padding.Y,
            VerticalPivotPosition.Bottom => size.Y + Padding.Y,
            _ => throw new ArgumentOutOfRangeException(nameof(VerticalPivot)),
        };
        foreach (var child in children)
            child.LocalPosition += new Vector3(x, y, 0);
    }

    /// <summary>All cells together; a widget on the table's own object doesn't count.</summary>
    private Vector3 Measure(List<Transform> children)
    {
        // This pair of pivots needs no size, so measuring is skipped; the zero doesn't mean an
        // empty table.
        if (Pivot == PivotPosition.Left && VerticalPivot == VerticalPivotPosition.Top)
            return Vector3.Zero;
        // Starts from a real cell, since default bounds would draw the origin into the size.
        var all = UiTools.CalculateRelativeWidgetBounds(Transform, children[0], !HideInactive);
        foreach (var child in children)
            all = Enclose(all, UiTools.CalculateRelativeWidgetBounds(Transform, child, !HideInactive));
        return all.Size;
    }

    private static Bounds Enclose(Bounds a, Bounds b) => Bounds.FromMinMax(Vector3.Min(a.Min, b.Min), Vector3.Max(a.Max, b.Max));
}
