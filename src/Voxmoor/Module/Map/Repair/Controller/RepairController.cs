using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Block;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Repair.Model;
using Voxmoor.Module.Map.Repair.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Repair.Controller;

public sealed class RepairController : InventoryPaletteController<RepairView>
{
    private readonly IRepair _model;
    private readonly IProcessEventService _processEventService;

    public RepairController(IRepair model, IButtonEvents<InventorySlot> buttonEvents, IProcessEventService processEventService) : base(model, buttonEvents)
    {
        (_model, _processEventService) = (model, processEventService);
        processEventService.MixItemsHintReceived += model.Update;
        processEventService.ModifiedBlock += OnModifiedBlock;
    }

    public void OnApplyButtonClicked()
    {
        if (_model.TryRepair())
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.UseAnvil));
        else
            Publish(new ShowAddCurrencySignal(Currency.Coins));
    }

    public override void CloseView()
    {
        _model.Position = null;
        base.CloseView();
    }

    public override void Dispose()
    {
        _processEventService.MixItemsHintReceived -= _model.Update;
        _processEventService.ModifiedBlock -= OnModifiedBlock;
        base.Dispose();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowRepairViewSignal>(signal =>
        {
            _model.Position = signal.BlockPosition;
            ShowView();
        });
    }

    private void OnModifiedBlock(BlockInfo block, long playerId)
    {
        if (block.BlockType == BlockFactory.AirId && _model.Position == block.WorldPosition)
            CloseView();
    }
}
