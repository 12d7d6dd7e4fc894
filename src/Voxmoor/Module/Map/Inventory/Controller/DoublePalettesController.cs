/*
 * Joins a window with two inventories, the player's and a block's, to its IDoublePalettes model,
 * passing buttons straight on and letting a waiting trash button act after each press on a slot.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

public interface IDoublePalettesController : IInventoryPaletteController
{
    void OnArmorButtonClicked();

    void OnTakeAllButtonClicked();

    void OnSortButtonClicked();

    void OnTrashButtonClicked(InventoryType type);
}

public abstract class DoublePalettesController<T>(IDoublePalettes model, IButtonEvents<InventorySlot> buttonEvents, IPlayer player)
    : InventoryPaletteController<T>(model, buttonEvents), IDoublePalettesController where T : class, IView
{
    public override void OnPress(InventorySlot slot, bool pressed)
    {
        // The base call must come first: it makes the touched slot the model's source, and
        // TryRemoveSelected deletes only what is already picked.
        base.OnPress(slot, pressed);
        if (!pressed)
            return;
        model.TryRemoveSelected(slot.InventoryType);
        // TryRemoveSelected deals only with the button of this slot's inventory. This also turns
        // off the other one, so a trash button lasts for one press at most.
        model.ResetTrashButtons();
    }

    public void OnArmorButtonClicked() => Publish(new ShowArmorViewSignal(player.GetArmorInventoryType()));

    public void OnTakeAllButtonClicked() => model.TakeAll();

    public void OnSortButtonClicked() => model.Sort(model.InventoryType);

    public void OnTrashButtonClicked(InventoryType type) => model.Trash(type);
}
