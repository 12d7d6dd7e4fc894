/*
 * Opens the repair window for the block that the signal names and passes the apply button on to
 * the model. When the model can't repair, the player is offered coins; otherwise the anvil is
 * heard. The block's position is kept in the model, which puts it into its requests.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Repair.Model;
using Voxmoor.Module.Map.Repair.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Repair.Controller;

public sealed class RepairController : MixingController<RepairView>
{
    private readonly IRepair _model;

    /// <summary>
    /// The base is given model.Update, the method that takes the server's hints.
    /// </summary>
    public RepairController(IRepair model, IButtonEvents<InventorySlot> buttonEvents, IProcessEventService processEventService)
        : base(model, buttonEvents, processEventService, model.Update) => _model = model;

    protected override Vector3i? BlockPosition
    {
        get => _model.Position;
        set => _model.Position = value;
    }

    public void OnApplyButtonClicked()
    {
        if (_model.TryRepair())
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.UseAnvil));
        else
            Publish(new ShowAddCurrencySignal(Currency.Coins));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowRepairViewSignal>(signal => ShowView(signal.BlockPosition));
    }
}
