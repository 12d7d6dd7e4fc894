/*
 * Shows a short text about an item: its name or a given message, or that it was dropped or
 * removed, followed by its enchantments. Signals lead to ShowMessage, while changes of the view
 * stack move the widget between the game view and a window's title.
 */
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Enchantment;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Game;
using Voxmoor.View.Game.Toolbox;
using Zorv.View;

namespace Voxmoor.Controller.Game.Toolbox;

public interface IItemInfoWidgetController : IUIElementController, IReleasable
{
    void SetAnchor(Transform topParent, Transform widthTransform);
}

public sealed class ItemInfoWidgetController : BaseWidgetController<IItemInfoWidget>, IItemInfoWidgetController
{
    private readonly IEnchantmentService _enchantmentService;
    private readonly IViewStack _viewStack;

    public ItemInfoWidgetController(IEnchantmentService enchantmentService, IViewStack viewStack)
    {
        (_enchantmentService, _viewStack) = (enchantmentService, viewStack);
        // Must be undone in Release, or the stack would go on calling a released controller.
        viewStack.TopViewUpdated += OnTopViewUpdated;
    }

    public void SetAnchor(Transform topParent, Transform widthTransform) => View.SetAnchor(topParent, widthTransform, 0);

    public override IList<IReleasable> Release()
    {
        _viewStack.TopViewUpdated -= OnTopViewUpdated;
        return base.Release();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowItemInfoWidgetSignal>(signal => ShowMessage(signal.Stack, signal.Message));
        Subscribe<InventoryItemStackDropped>(signal => ShowMessage(signal.Stack, $"{LangResources.Game.Dropped} {signal.Stack.ItemName}"));
        Subscribe<InventoryItemStackRemoved>(signal => ShowMessage(signal.Stack, $"{LangResources.Game.Removed} {signal.Stack.ItemName}"));
    }

    private void OnTopViewUpdated(IView? top)
    {
        // The stack can change before the widget has a view. An empty stack counts as being over a
        // window, since null is not an IGameView either.
        if (IsViewInitialized())
            View.SetOverWindow(top is not IGameView, FindTitle());
    }

    /// <summary>A dialog may lie over the window that has it.</summary>
    private Transform? FindTitle() => _viewStack.VisibleViews().SelectMany(static view => view.RootSceneObject.Transform.Children)
        .Select(static window => window.Find("SafeArea/Plank/Title")).LastOrDefault(static title => title != null);

    private void ShowMessage(ItemStack? stack, string? message)
    {
        // A given message wins over the item's name. With neither, as for an empty stack without a
        // message, the widget is left as it is.
        message ??= stack is { IsEmpty: false } ? stack.ItemName : null;
        if (string.IsNullOrEmpty(message))
            return;
        // Comes after the check for an empty text, so enchantments alone do not open the widget.
        // They go on a line of their own.
        if (stack != null && _enchantmentService.GetInfo(stack) is { Length: > 0 } enchantments)
            message += $"\n{enchantments}";
        View.SetTopCenteredBlockNameText(message);
        ShowView();
    }
}
