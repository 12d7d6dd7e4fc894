/*
 * Opens the one window that serves both tutorial and tips; the signal that arrives decides which
 * list of topics its view shows.
 */
using Voxmoor.Controller;
using Voxmoor.Signals.KnowledgeBase.Navigation;

namespace Voxmoor.Module.KnowledgeBase;

public sealed class TutorialController : ViewController<ITutorialView>
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowTutorialSignal>(signal =>
        {
            ShowView();
            View.ShowTutorial(signal.Group);
        });
        Subscribe<ShowTipsSignal>(_ =>
        {
            ShowView();
            View.ShowTips();
        });
    }
}
