using Voxmoor.Controller;
using Voxmoor.View.SelectServer;
using Zorv.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Module.EntryPointLogo;

/// <summary>Shows the logo until the first real screen has covered it for a while, and never again.</summary>
public sealed class EntryPointLogoController : ViewController<EntryPointLogoView>
{
    private const long RemovalDelayMs = 5000;

    private readonly ViewStack _viewStack;
    private ChildTask? _destroyTask;

    public EntryPointLogoController(ViewStack viewStack)
    {
        _viewStack = viewStack;
        _viewStack.TopViewUpdated += TopViewUpdated;
    }

    /// <summary>Escape closes no logo.</summary>
    protected override void OnEscapePressed()
    {
    }

    private void TopViewUpdated(IView? view)
    {
        // The logo comes back when a server was chosen.
        if (_viewStack.Has(typeof(SelectServerView)))
            return;
        if (IsShown)
        {
            _destroyTask?.Cancel();
            _destroyTask = null;
        }
        else
        {
            _destroyTask ??= Tasks.NonCancellable.Schedule(Remove, RemovalDelayMs);
        }
    }

    private void Remove()
    {
        _viewStack.TopViewUpdated -= TopViewUpdated;
        DestroyView();
    }
}
