using GameEngine.Scene;
using GameEngine.Ui.Layout;
using Grid = GameEngine.Ui.Layout.Grid;

namespace Voxmoor.View.Ui;

/// <summary>Lays out the rows of a list.</summary>
public interface IUIContainer
{
    event Action? Repositioned;

    /// <summary>The parent of the rows.</summary>
    Transform Transform { get; }

    /// <summary>Asks for a new layout.</summary>
    void Invalidate();
}

public abstract class UILayoutContainer(ChildLayout layout) : IUIContainer
{
    protected readonly ChildLayout Layout = layout ?? throw new ArgumentNullException(nameof(layout));

    public event Action? Repositioned;

    public Transform Transform => Layout.Transform;

    public abstract void Invalidate();

    protected void ListenOnce() => Layout.Repositioned += OnRepositioned;

    private void OnRepositioned()
    {
        Layout.Repositioned -= OnRepositioned;
        Repositioned?.Invoke();
    }
}

/// <summary>Rows or tiles of one size, laid out at once.</summary>
public sealed class UIGridContainer(Grid grid) : UILayoutContainer(grid)
{
    public override void Invalidate()
    {
        ListenOnce();
        Layout.Reposition();
    }
}

/// <summary>Rows of their own sizes, laid out at the end of the frame, when the sizes are known.</summary>
public sealed class UITableContainer(Table table) : UILayoutContainer(table)
{
    public override void Invalidate()
    {
        ListenOnce();
        Layout.RepositionNow = true;
    }
}
