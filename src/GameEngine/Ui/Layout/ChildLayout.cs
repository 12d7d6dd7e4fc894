using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Layout;

public enum ChildOrder
{
    /// <summary>As they stand below their object.</summary>
    None,

    /// <summary>By name, character by character: the same in every language.</summary>
    Alphabetic,

    Custom,
}

/// <summary>Common part of grids and tables: which children are laid out, in which order, and when.</summary>
public abstract class ChildLayout : WidgetContainer
{
    private readonly List<Transform> _children = [];

    // Whatever appears after the updates of its frame is drawn once before it starts.
    protected ChildLayout() => MissedLayout = true;

    public ChildOrder Order { get; set; }

    /// <summary>For the custom order.</summary>
    public Comparison<Transform>? CustomOrder { get; set; }

    /// <summary>Afterwards keeps the children inside the panel around them, or lets a scroll view restrict itself.</summary>
    public bool KeepWithinPanel { get; set; }

    /// <summary>Asks for a layout at the end of this frame.</summary>
    public bool RepositionNow
    {
        get => false;
        set
        {
            if (value)
                UiLayout.Ask(this);
        }
    }

    /// <summary>Called after each layout. Replaceable; a handler may remove itself.</summary>
    public Action? Repositioned { get; set; }

    /// <summary>The active children in the order of the layout. The list is filled anew by every call.</summary>
    public IReadOnlyList<Transform> GetChildren()
    {
        _children.Clear();
        var all = Transform.Children;
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].SceneObject is { IsAlive: true, ActiveSelf: true })
                _children.Add(all[i]);
        }

        if (Order == ChildOrder.Alphabetic)
            Sort(static (a, b) => string.CompareOrdinal(a.SceneObject.Name, b.SceneObject.Name));
        else if (Order == ChildOrder.Custom && CustomOrder is { } order)
            Sort(order);
        return _children;
    }

    public override void Reposition()
    {
        Arrange(GetChildren());
        if (KeepWithinPanel)
        {
            if (SceneObject.GetComponentInParent<ScrollView>() is { } view)
            {
                view.RestrictWithinBounds(true);
                view.UpdateScrollBars();
            }
            else if (Panel.Of(SceneObject) is { HasClipping: true } panel)
            {
                panel.ConstrainTargetToBounds(Transform, true);
            }
        }

        Repositioned?.Invoke();
    }

    protected abstract void Arrange(IReadOnlyList<Transform> children);

    protected internal override void OnStart() => UiLayout.Ask(this);

    /// <summary>Children of equal rank keep their order.</summary>
    private void Sort(Comparison<Transform> order)
    {
        var ranked = _children.Select((child, index) => (child, index)).ToArray();
        Array.Sort(ranked, (a, b) => order(a.child, b.child) is var result && result != 0 ? result : a.index - b.index);
        for (var i = 0; i < ranked.Length; i++)
            _children[i] = ranked[i].child;
    }
}
