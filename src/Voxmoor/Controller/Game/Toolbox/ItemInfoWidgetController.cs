using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Enchantment;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Game.Toolbox;

namespace Voxmoor.Controller.Game.Toolbox;

public interface IItemInfoWidgetController : IUIElementController, IReleasable
{
    void SetAnchor(Transform topParent, Transform widthTransform);
}

public sealed class ItemInfoWidgetController(IEnchantmentService enchantmentService) : BaseWidgetController<IItemInfoWidget>, IItemInfoWidgetController
{
    public void SetAnchor(Transform topParent, Transform widthTransform) => View.SetAnchor(topParent, widthTransform, 0);

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowItemInfoWidgetSignal>(signal => ShowMessage(signal.Stack, signal.Message));
        Subscribe<InventoryItemStackDropped>(signal => ShowMessage(signal.Stack, $"{LangResources.Game.Dropped} {signal.Stack.ItemName}"));
        Subscribe<InventoryItemStackRemoved>(signal => ShowMessage(signal.Stack, $"{LangResources.Game.Removed} {signal.Stack.ItemName}"));
    }

    private void ShowMessage(ItemStack? stack, string? message)
    {
        message ??= stack is { IsEmpty: false } ? stack.ItemName : null;
        if (string.IsNullOrEmpty(message))
            return;
        if (stack != null && enchantmentService.GetInfo(stack) is { Length: > 0 } enchantments)
            message += $"\n{enchantments}";
        View.SetTopCenteredBlockNameText(message);
        ShowView();
    }
}
