/*
 * Listens to the view stack and clears icons, optional views and unused resources when one of
 * three kinds of view comes to the top.
 */
using GameEngine.Resources;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Core.Navigation;
using Voxmoor.View.Game;
using Voxmoor.View.MainMenu.MainMenuView;
using Voxmoor.View.ProgressBar;
using Zorv.Controller;
using Zorv.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller;

/// <summary>Frees what windows have left behind whenever the player arrives in the menu, at a loading screen or in a map.</summary>
public sealed class MemoryController : BaseController
{
    private readonly IClanLogosContainer _clanLogosContainer;
    private readonly IViewStack _viewStack;
    private readonly IClanIconCreationService _clanIconCreationService;

    public MemoryController(IClanLogosContainer clanLogosContainer, IViewStack viewStack, IClanIconCreationService clanIconCreationService)
    {
        _clanLogosContainer = clanLogosContainer;
        _viewStack = viewStack;
        _clanIconCreationService = clanIconCreationService;
        // Undone in Dispose; until then the stack holds on to this controller.
        _viewStack.TopViewUpdated += TopViewUpdated;
    }

    public override void Dispose()
    {
        base.Dispose();
        _viewStack.TopViewUpdated -= TopViewUpdated;
    }

    private void TopViewUpdated(IView? topView)
    {
        // An empty stack gives null, which matches none of the three and frees nothing.
        if (topView is not (MainMenuView or IProgressBarView or IGameView))
            return;
        _clanLogosContainer.DisposeAllIcons();
        Publish(new DestroyOptionalViewsSignal());
        _clanIconCreationService.Release();
        // Comes last: only what the steps above have let go of can count as unused.
        Tasks.Root.ExecInMain(ResourceLibrary.UnloadUnused);
    }
}
