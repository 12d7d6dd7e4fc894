/*
 * Opens the boss health bar when a boss mob is added to the map and closes it, letting go of the
 * mob, once the model reports the boss killed.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core;
using Voxmoor.Module.BossHealthBar.Model;
using Voxmoor.Module.BossHealthBar.View;
using Voxmoor.Signals.Map.Model;
using Voxmoor.View.Entity;

namespace Voxmoor.Module.BossHealthBar.Controller;

public sealed class BossHealthBarController(IBossHealthBar model) : BaseWidgetController<IBossHealthBarWidget>
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<LivingEntityAddedSignal>(signal => LivingEntityAdded(signal.LivingMapEntityView));
        Subscribe<BossHealthBarUpdatedSignal>(signal =>
        {
            if (!signal.Killed)
                return;
            CloseView();
            model.Clear();
        });
    }

    private void LivingEntityAdded(ILivingMapEntityView view)
    {
        if (view is not IMobEntityView { Mob: { IsBoss: true } mob })
            return;
        // The widget reads name and icon from the model while it is being shown, so the model has
        // to be filled first.
        model.Initialize(mob);
        ShowView();
    }
}
