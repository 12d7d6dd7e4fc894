/*
 * Opens the window with the list of keys whenever ShowControlsHelpViewSignal is published; the
 * rest comes from ViewController.
 */
using Voxmoor.Controller;
using Voxmoor.Module.ControlsHelp.View;
using Voxmoor.Signals.ControlsHelp;

namespace Voxmoor.Module.ControlsHelp.Controller;

public sealed class ControlsHelpController : ViewController<ControlsHelpView>
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowControlsHelpViewSignal>(_ => ShowView());
    }
}
