/*
 * Lays out the icons of the status effects it is given and makes those near their end blink.
 * UpdateStatusEffects rebuilds both rows from a pooled factory and keeps the items in _items;
 * Blink, subscribed in the constructor with TickPerSecond as its interval, walks that same list.
 * Release ends the subscription, which otherwise would go on calling this controller.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.StatusEffects;
using Voxmoor.View.Shared.StatusEffectItem;

namespace Voxmoor.Controller.Game.HUD.StatusEffects;

/// <summary>Good effects in one row, bad ones in a second below. Signs blink in their last ten seconds.</summary>
public class StatusEffectsWidgetController : BaseWidgetController<IStatusEffectsWidget>, IReleasable
{
    /// <summary>
    /// Ticks left, inclusive: at 199 a sign starts to blink, at 200 not yet.
    /// </summary>
    private const int BlinkingTicks = 199;

    private readonly List<IStatusEffectItem> _items = [];
    private readonly IPoolableFactory<IStatusEffectItem> _itemFactory;
    private readonly IToolsService _toolsService;

    public StatusEffectsWidgetController(IPoolableFactory<IStatusEffectItem> itemFactory, IToolsService toolsService)
    {
        (_itemFactory, _toolsService) = (itemFactory, toolsService);
        _toolsService.TimeController.SubscribeToTicksCustom(Blink, TimeController.TickPerSecond);
    }

    public Widget Widget => View.UiWidget;

    public void SetParent(Widget parent) => View.SetAnchor(parent);

    public void UpdateStatusEffects(IReadOnlyList<StatusEffect> effects)
    {
        _itemFactory.PutAll();
        // The items have just gone back to the pool, so Blink must not find them here any more.
        _items.Clear();
        var (positive, negative) = (0f, 0f);
        foreach (var effect in effects)
        {
            var item = _itemFactory.Create();
            item.Clicked += () => Publish(new ShowStatusEffectsViewSignal());
            item.Initialize(View.ItemsTransform, effect);
            _items.Add(item);
            // Each row keeps its own x and grows to the left: three good effects, each 20 wide,
            // stand at 0, -20 and -40.
            if (effect.Positive)
            {
                item.SetLocalPosition(new Vector3(positive, 0, 0));
                positive -= item.Width;
            }
            else
            {
                item.SetLocalPosition(new Vector3(negative, -item.Height, 0));
                negative -= item.Width;
            }
        }
    }

    public override IList<IReleasable> Release()
    {
        _toolsService.TimeController.UnsubscribeFromTicksCustom(Blink, TimeController.TickPerSecond);
        var next = base.Release();
        if (_itemFactory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    private void Blink()
    {
        if (!IsShown)
            return;
        var now = _toolsService.TimeController.ServerTicks;
        foreach (var item in _items)
        {
            // An effect past its end has a negative rest and blinks too; an item without a model
            // is passed over.
            if (item.Model is { } effect && effect.StartActivateTime + effect.Duration - now <= BlinkingTicks)
                item.StartBlinking();
        }
    }
}
