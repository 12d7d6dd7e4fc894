/*
 * Shows the status effects whenever ShowStatusEffectsViewSignal arrives, without reading anything
 * from the signal.
 */
using Voxmoor.Controller;
using Voxmoor.Module.Map.StatusEffects.View;
using Voxmoor.Signals.Map.Inventory.Navigation;

namespace Voxmoor.Module.Map.StatusEffects.Controller;

public sealed class StatusEffectsController : ViewController<StatusEffectsView>
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowStatusEffectsViewSignal>(_ => ShowView());
    }
}
