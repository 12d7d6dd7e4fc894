/*
 * Lets the player compose a clan logo from selectable textures and see the result at once. Each
 * choice goes to the shared icon service, whose FinalIconTexture is then shown again.
 */
using GameEngine.Injection;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Signals.Core.Navigation;
using Voxmoor.View.Clans.IconEditor;

namespace Voxmoor.Controller.Clans.IconEditor;

/// <summary>
/// Takes the edit controller directly, while EditClanController takes this class through
/// LazyInject; that keeps the two constructors from needing each other.
/// </summary>
public sealed class ClanIconEditorController(LazyInject<IClanIconCreationService> clanIconCreationService, IEditClanController editClanController)
    : ViewController<IClanIconEditorView>
{
    private IClanIconCreationService Icon => clanIconCreationService.Value;

    protected override void Init(IClanIconEditorView view)
    {
        base.Init(view);
        view.TextureSelected += choice =>
        {
            Icon.SetTexture(choice);
            view.UpdateIcon(Icon.FinalIconTexture);
        };
        view.CreateButtonClicked += () =>
        {
            CloseView();
            editClanController.UpdateClanLogo();
        };
        // Must come before the reads below, which fill the view from the service's data and
        // selection.
        Icon.Load();
        view.Initialize(Icon.TextureData, Icon.SelectedTextures);
        view.UpdateIcon(Icon.FinalIconTexture);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<DestroyOptionalViewsSignal>(_ => DestroyView());
    }
}
