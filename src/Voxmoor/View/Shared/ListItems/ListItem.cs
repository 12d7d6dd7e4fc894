/*
 * Carries what list rows share: a value, a click event, a width and a place relative to a
 * neighbour. Initialize fills a row taken from the pool, SetAfter or SetBefore then stacks it
 * against a row that already has its position, and OnPutToPool clears it for the next use. Clicks
 * go from the button through two overridable methods to the listeners of Clicked.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Shared.ListItems;

/// <summary>A row with a ground that takes taps and lets drags scroll the list.</summary>
public abstract class ListItem : RuntimeInstantiatedItem, IListItem
{
    protected object? Value;

    /// <summary>
    /// Button must have been filled by the base constructor by now. The handler is attached once
    /// per row here, not at each Initialize.
    /// </summary>
    protected ListItem(TestableSceneObject obj) : base(obj) => Button.Clicked += () => ButtonOnClicked();

    public event Action<IListItem>? Clicked;

    public Widget Widget => Background;

    public virtual int Height => Background.Height;

    public virtual int Width => Background.Width;

    [Specify]
    protected virtual Widget Background { get; set; } = null!;

    [Specify]
    protected virtual UIButtonAdv Button { get; set; } = null!;

    [Specify]
    protected virtual DragScroll UIDragScrollView { get; set; } = null!;

    public void Initialize(ITransform parent, string name, object? value, ScrollView? scrollView, int itemsWidth)
    {
        Initialize(parent, name);
        SetWidth(itemsWidth);
        Value = value;
        UIDragScrollView.ScrollView = scrollView;
    }

    public T? GetValue<T>()
    {
        // Null matches no type, so reading a row without a value also logs the error and gives the
        // default.
        if (Value is T value)
            return value;
        Log.Error($"Cant convert value to type: {typeof(T)} in {this}");
        return default;
    }

    public void SetValue(object? value) => Value = value;

    public virtual void SetAfter(IListItem? last) => Stack(last, OrderSet.After);

    public virtual void SetBefore(IListItem? next) => Stack(next, OrderSet.Before);

    public virtual void SetWidth(int width)
    {
        if (width < 1)
            return;
        Background.Width = width;
        // The collider has to follow the new width, or taps would still go by the old one.
        Background.ResizeCollider();
    }

    public override void OnGetFromPool()
    {
        // It appears when it has been filled.
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // A row waiting in the pool must not hold on to the model, the scroll view or the
        // listeners of its last list.
        Value = null;
        UIDragScrollView.ScrollView = null;
        Clicked = null;
    }

    public override IList<IReleasable> Release()
    {
        Clicked = null;
        return base.Release();
    }

    protected override ITransform GetPoolParent() => ListItemPoolCache.Parent;

    protected virtual void ButtonOnClicked() => OnClicked(this);

    protected virtual void OnClicked(IListItem item) => Clicked?.Invoke(item);

    /// <summary>From the middle of this row to the middle of its neighbour.</summary>
    protected virtual int GetVerticalOffset(IListItem? last) => last == null ? 0 : (Height + last.Height) / 2;

    private void Stack(IListItem? other, OrderSet orderSet)
    {
        // With heights of 40 and 60 the offset is 50. Beside a neighbour at Y -100 the row goes to
        // -150 when placed after it and to -50 when placed before it.
        var offset = GetVerticalOffset(other);
        // The first row of a list has no neighbour and stays where it is.
        if (other == null)
            return;
        var step = orderSet switch
        {
            OrderSet.After => -offset,
            OrderSet.Before => offset,
            _ => throw new ArgumentOutOfRangeException(nameof(orderSet), orderSet, null),
        };
        SetLocalPosition(this.GetLocalPosition() with { Y = other.GetLocalPosition().Y + step });
    }
}

/// <summary>The parent of pooled rows.</summary>
internal static class ListItemPoolCache
{
    private static SceneObject? _parent;

    /// <summary>
    /// The holder is made on first use, and again whenever OrNull yields null for the kept one.
    /// </summary>
    public static ITransform Parent => new EngineTransform(_parent = _parent.OrNull() ?? new SceneObject("ListItemCache"));
}
