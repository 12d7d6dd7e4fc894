/*
 * Links the crafting window, the crafting model and the server's process events. Clicks from the
 * view go on to the model, which publishes its own update signals; results come back through three
 * events that are hooked up in the constructor and released in Dispose. The show signal sets the
 * block position before it selects a category, since the model picks its recipe set by that
 * position.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Map.Block;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.Craft.Navigation;

namespace Voxmoor.Module.Map.Craft.Controller;

public sealed class CraftController : ViewController<CraftView>
{
    private readonly ICraft _model;
    private readonly IProcessEventService _processEventService;

    public CraftController(ICraft model, IProcessEventService processEventService)
    {
        (_model, _processEventService) = (model, processEventService);
        processEventService.CraftingSucceeded += model.ProcessCraftingSucceeded;
        processEventService.CraftingFailed += OnCraftingFailed;
        processEventService.ModifiedBlock += OnModifiedBlock;
    }

    public void OnCategoryButtonClicked(CraftCategory category) => _model.SelectCategory(category);

    public void OnListItemClicked(int id) => _model.SelectListItem(id);

    public void OnCraftButtonClicked() => _model.TryCraft(false);

    /// <summary>
    /// The amount and the item name are put into the text at the click; TryCraft runs only once the
    /// player answers yes.
    /// </summary>
    public void OnCraftAllButtonClicked() => Publish(new ShowDialogSignal(
            $"{LangResources.Messages.CraftAllConfirmationMessage} {_model.MaxAmountResult} [{_model.SelectedRecipe.CraftingResult.ItemName}]")
        .OnYes(() => _model.TryCraft(true)).OnNo());

    public override void CloseView()
    {
        // With no position, a later block change at that place no longer matches in
        // OnModifiedBlock, and the model falls back to the recipes made by hand.
        _model.OpenedBlockPosition = null;
        base.CloseView();
    }

    public override void Dispose()
    {
        _processEventService.CraftingSucceeded -= _model.ProcessCraftingSucceeded;
        _processEventService.CraftingFailed -= OnCraftingFailed;
        _processEventService.ModifiedBlock -= OnModifiedBlock;
        base.Dispose();
    }

    protected override void Init(CraftView view)
    {
        base.Init(view);
        // The model's button flag starts as false, so without this the craft buttons would stay
        // off even for a recipe that can be made.
        _model.CraftEnabled = true;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowCraftingWindowSignal>(signal =>
        {
            _model.OpenedBlockPosition = signal.Position;
            _model.SelectCategory(CraftCategory.Block);
            ShowView();
        });
    }

    private void OnCraftingFailed(ActionError error)
    {
        // The buttons come back whatever the error was; only a lack of space also gets a dialog.
        _model.ProcessCraftingFailed();
        if (error == ActionError.NotEnoughInventorySpace)
            Publish(new ShowDialogSignal(LangResources.ActionErrors.NotEnoughInventorySpace).Error());
    }

    private void OnModifiedBlock(BlockInfo block, long playerId)
    {
        // Air at the opened position means that the workbench is gone. When crafting by hand the
        // position is null, the comparison is false and the window stays open.
        if (block.BlockType == BlockFactory.AirId && _model.OpenedBlockPosition == block.WorldPosition)
            CloseView();
    }
}
