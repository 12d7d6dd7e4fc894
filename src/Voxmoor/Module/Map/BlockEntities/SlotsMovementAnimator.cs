/*
 * Plays a flight for the stack that an inventory movement carries and, when two different stacks
 * change places, a second one for the other stack going back.
 */
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.BlockEntities;

/// <summary>Lets items fly whenever the world's model moves them, whichever window asked for it.</summary>
public sealed class SlotsMovementAnimator(SlotAnimationFactory animationFactory) : BaseService
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<InventoryMovementSignal>(signal =>
        {
            if (!signal.Source.IsEmpty)
                animationFactory.Play(signal.Source, signal.SourcePosition, signal.TargetPosition);
            // A target equal to the source under IsItemEqual gets no flight back, so only one
            // stack is seen to move.
            if (!signal.Target.IsEmpty && !signal.Target.IsItemEqual(signal.Source, true))
                animationFactory.Play(signal.Target, signal.TargetPosition, signal.SourcePosition);
        });
    }
}
