/*
 * Opens EmptyView on ShowEmptyViewSignal and closes it on CloseEmptyViewSignal, which is
 * subscribed through SubscribeWhenShown to matter only while the view is open.
 */
using Voxmoor.Controller;
using Voxmoor.Module.Map.Empty.View;
using Voxmoor.Signals.Empty.Navigation;

namespace Voxmoor.Module.Map.Empty.Controller;

public sealed class EmptyViewController : ViewController<EmptyView>
{
    protected override void InitSignals()
    {
        Subscribe<ShowEmptyViewSignal>(_ => ShowView());
        SubscribeWhenShown<CloseEmptyViewSignal>(_ => CloseView());
        base.InitSignals();
    }
}
