/*
 * Registers two windows, the knowledge base menu and the window for tutorial and tips, each with
 * its controller, view and template from one shared folder.
 */
using Voxmoor.DI.Modules;
using Zorv.Inject;

namespace Voxmoor.Module.KnowledgeBase;

public sealed class KnowledgeBaseInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<KnowledgeBaseInstaller>(onInstantiated)
{
    private const string Folder = "View/KnowledgeBase";

    public override void InstallBindings()
    {
        base.InstallBindings();
        BindWithSubContainer<KnowledgeBaseController, IKnowledgeBaseView, KnowledgeBaseView, KnowledgeBaseTemplate>(Folder, "KnowledgeBaseWindow");
        // TutorialView makes its list rows through a factory, so the row's view and template are
        // bound together with this window.
        BindWithSubContainer<TutorialController, ITutorialView, TutorialView, TutorialTemplate>(Folder, "TutorialWindow", static view =>
        {
            view.Bind<TutorialGroupItemView>();
            view.Bind<TutorialGroupItemTemplate>().ToTemplate($"{Folder}/TutorialGroupItem", "TutorialGroupItem");
        });
    }
}
