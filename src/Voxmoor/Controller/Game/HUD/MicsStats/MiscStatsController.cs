/*
 * Keeps a stack of timed signs, at most one for each type, and advances them on the ticks of the
 * time controller. Add takes an item from the pool or restarts the one already there, Remove gives
 * it back, and both then restack the rest. The tick subscription lasts from the constructor to
 * Release.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Service.Tools;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.MiscStats;
using Voxmoor.View.Shared.MiscStatsItem;

namespace Voxmoor.Controller.Game.HUD.MicsStats;

public interface IMiscStatsController : IUIElementController, IReleasable
{
    /// <summary>Shows a sign that is empty at the given tick.</summary>
    void Add(MiscStatsType type, long tillTick);

    void Remove(MiscStatsType type);

    void SetAnchor(Widget parent);
}

public sealed class MiscStatsController : BaseWidgetController<IMiscStatsWidget>, IMiscStatsController
{
    /// <summary>
    /// Vertical space between two signs, in the units of their local positions.
    /// </summary>
    private const int Gap = 10;

    /// <summary>
    /// The order in which the values are enumerated is the order of the stack from bottom to top.
    /// </summary>
    private readonly Dictionary<MiscStatsType, IMiscStatsItem> _items = new(2);
    private readonly IPoolableFactory<IMiscStatsItem> _itemFactory;
    private readonly IToolsService _toolsService;

    public MiscStatsController(IPoolableFactory<IMiscStatsItem> itemFactory, IToolsService toolsService)
    {
        (_itemFactory, _toolsService) = (itemFactory, toolsService);
        _toolsService.TimeController.Tick += UpdateItems;
    }

    public void SetAnchor(Widget parent) => View.SetAnchor(parent);

    public void Add(MiscStatsType type, long tillTick)
    {
        // A type that is already shown keeps its item, so adding it again restarts its time and
        // takes nothing more from the pool.
        if (!_items.TryGetValue(type, out var item))
            _items[type] = item = _itemFactory.Create();
        // This comes before Arrange, which reads the item's transform and height.
        item.Initialize(View.ItemsTransform, type, _toolsService.TimeController.Ticks, tillTick);
        Arrange();
    }

    public void Remove(MiscStatsType type)
    {
        if (!_items.Remove(type, out var item))
            return;
        // The item is out of the dictionary by now, so neither a tick nor Arrange can touch it
        // once the pool has it.
        _itemFactory.Put(item);
        Arrange();
    }

    public override IList<IReleasable> Release()
    {
        _toolsService.TimeController.Tick -= UpdateItems;
        var next = base.Release();
        // The factory's interface doesn't promise that it can be released, hence the test.
        if (_itemFactory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    /// <summary>The lowest sign stays where it is, so that one above a sign that comes and goes doesn't jump.</summary>
    private void Arrange()
    {
        IMiscStatsItem? below = null;
        foreach (var item in _items.Values)
        {
            // Each sign builds on the position just given to the one below. With the first at y =
            // 0 and heights of 40, the second lands at 0 + 40 + 10 = 50 and the third at 100.
            if (below != null)
                item.SetLocalPosition(below.Obj.Transform.LocalPosition + new Vector3(0, below.Height + Gap, 0));
            below = item;
        }
    }

    private void UpdateItems()
    {
        foreach (var item in _items.Values)
            item.Update(_toolsService.TimeController.Ticks);
    }
}
