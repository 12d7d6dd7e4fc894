/*
 * Runs a button and a list panel as a drop-down for models of one type. Wiring happens in the
 * constructor or, where SpecifyInitialization is false, through SetTemplate; after it the owner
 * fills the list with Initialize(list, position). Item clicks are passed on through Clicked, and
 * Update then shows the choice. Opening and closing both run through SetDropDownState, which
 * compares with the panel's own active state instead of keeping a flag.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.View.Shared.DropDown;

/// <summary>
/// A button that shows a choice and opens the list of all choices. A click on one is only reported; the owner decides and calls
/// <see cref="Update"/>. The owner also makes the items, below <see cref="ItemsTransform"/>, and takes them back.
/// </summary>
public abstract class BaseDropDown<T> : TestableComponent
{
    [Specify("Items/Background")] private Sprite _itemsBackground = null!;
    [Specify("Items")] private Panel _itemUIPanel = null!;
    private int _maxHeight;
    private bool _active;

    protected BaseDropDown(TestableSceneObject obj) : base(obj)
    {
        if (!SpecifyInitialization)
            return;
        Initialize();
        Active = true;
    }

    public event Action<T>? Clicked;

    /// <summary>Told just before the list opens (true) or closes.</summary>
    public event Action<bool>? DropDownStateChanged;

    /// <summary>Whether the button reacts.</summary>
    public bool Active
    {
        set
        {
            _active = value;
            ((GameEngine.Scene.Behaviour)Button).Enabled = value;
            if (Button.Label is { } label)
                label.Alpha = value ? 1 : 0.5f;
        }
    }

    [Specify]
    public UIButtonAdv Button { get; private set; } = null!;

    public IList<IDropDownItem<T>> Items { get; private set; } = [];

    public ITransform ItemsTransform { get; private set; } = null!;

    protected bool IsOpen => _itemUIPanel.SceneObject.ActiveSelf;

    /// <summary>What the list has above the first item and below the last together.</summary>
    protected abstract int TopBottomIndents { get; }

    protected virtual int IndentsBetweenItemsInPixels => 6;

    protected abstract Panel ListPanel { get; set; }

    public void Initialize(IList<IDropDownItem<T>> list, DropDownPosition position)
    {
        // Auto is only logged; it ends up below because SetHeight is told nothing but whether the
        // position is Above.
        if (position == DropDownPosition.Auto)
            Loggers.GUI.Error("Automatic placement of drop-downs is not supported. Below is used");
        Items = list;
        if (list.Count == 0)
        {
            Loggers.GUI.Warn("Amount of IDropDownItem is zero");
            return;
        }

        for (var i = 0; i < list.Count; i++)
        {
            InitializeItem(i == 0 ? null : list[i - 1], list[i]);
            // After the first item and before the second: SetHeight places item 0, and each later
            // item is placed from the one before it.
            if (i == 0)
                SetHeight(list, position == DropDownPosition.Above);
        }
    }

    public void Open() => SetDropDownState(true);

    public void Close()
    {
        if (IsOpen)
            SetDropDownState(false);
    }

    /// <summary>Shows a choice and closes the list.</summary>
    public void Update(T model, string name)
    {
        Button.Text = name;
        Close();
        foreach (var item in Items)
            item.Selected = Equals(item.Model, model);
    }

    /// <summary>
    /// Takes effect with the next Initialize(list, position), which is where the limit is read.
    /// </summary>
    public void UpdateMaxHeight(int offset) => _maxHeight = Math.Abs(_itemsBackground.Height) - offset;

    protected virtual void SetTemplate(DropDownTemplate template)
    {
        // The fields come first, because Initialize reads the background's height and wires the
        // button.
        _itemsBackground = template.Background;
        Button = template.Button;
        _itemUIPanel = template.ItemUIPanel;
        Initialize();
        Active = true;
    }

    protected void Initialize()
    {
        // The list grows at most to the height that its template has.
        _maxHeight = Math.Abs(_itemsBackground.Height);
        ItemsTransform = new EngineTransform(ListPanel.SceneObject);
        Button.Clicked += () =>
        {
            if (_active)
                SetDropDownState(!IsOpen);
        };
    }

    protected virtual void InitializeItem(IDropDownItem<T>? previous, IDropDownItem<T> item)
    {
        if (previous != null)
        {
            var last = previous.GetLocalPosition();
            item.SetLocalPosition(new Vector3(last.X, last.Y - previous.Height - IndentsBetweenItemsInPixels, item.GetLocalPosition().Z));
        }

        // Adds a handler each time, so an item initialized twice without its handlers being
        // cleared reports a click twice. DropDownItem clears them on the way to the pool.
        item.Clicked += model => Clicked?.Invoke(model);
        item.UpdateColliderSize(IndentsBetweenItemsInPixels);
    }

    protected virtual void SetDropDownState(bool value)
    {
        if (value == IsOpen)
            return;
        // Raised before the switch, so a listener that reads IsOpen still gets the old state.
        DropDownStateChanged?.Invoke(value);
        _itemUIPanel.SceneObject.SetActive(value);
    }

    private void SetHeight(IList<IDropDownItem<T>> items, bool above)
    {
        var item = items[0].Height;
        var gap = IndentsBetweenItemsInPixels;
        // Five items of 40 with gaps of 6 and indents of 20 need 20 + 5 * 46 - 6 = 244, as no gap
        // follows the last item. With a limit of 200 the list gets 200.
        var height = Math.Min(_maxHeight, TopBottomIndents + items.Count * (item + gap) - gap);
        _itemsBackground.TopAnchor.Set(above ? 1 : 0, above ? height : 0);
        _itemsBackground.BottomAnchor.Set(above ? 1 : 0, above ? 0 : -height);
        // For a height of 244, indents of 20 and items of 40, y is (244 - 20 - 40) / 2 = 92.
        items[0].SetLocalPosition(new Vector3(0, (height - TopBottomIndents - item) * 0.5f, 0));
    }
}
