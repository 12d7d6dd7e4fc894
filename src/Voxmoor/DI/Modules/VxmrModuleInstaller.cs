using GameEngine.Injection;
using Voxmoor.Controller;
using Voxmoor.DI.SubContainers;
using Zorv.Inject;

namespace Voxmoor.DI.Modules;

/// <summary>
/// Base of the installers of features: one call binds a window's controller, its view and the view's template, either in
/// this container or with every view in a sub-container of its own.
/// </summary>
/// <typeparam name="T">The installer itself.</typeparam>
/// <param name="onInstantiated">Hears of every lazily disposable object; the trash bin of a sub-container.</param>
public abstract class VxmrModuleInstaller<T>(Action<ILazyDisposable>? onInstantiated = null) : ModuleInstaller<T>(onInstantiated)
{
    private const string UiRoot = "UIRoot";

    public void Bind<TController, TView, TViewTemplate>(
        string templatePath, string templateName, string scenePath = UiRoot, bool eagerController = true)
        where TController : class where TView : class where TViewTemplate : class
    {
        Bind<TView>().Single();
        BindViewTemplate<TViewTemplate>(templatePath, templateName, scenePath);
        BindViewFactory<TController>();
        BindController<TController>(eagerController);
    }

    /// <summary>A component on a new copy of the template, which is placed under the scene path.</summary>
    public Binding BindViewTemplate<TTemplateReference>(string templatePath, string templateName, string scenePath = UiRoot)
        where TTemplateReference : class =>
        Bind<TTemplateReference>().ToPlacedTemplate(templatePath, templateName, scenePath).Single();

    /// <param name="eagerController">Makes the controller now, or with the container when that is still being filled.</param>
    public void BindController<TController>(bool eagerController) where TController : class
    {
        var binding = Bind<TController>().Single();
        if (!eagerController)
            return;
        // The main container was completed before the phases began, so its mark would come too late.
        if (InstallerInitializationPhase.InProgress)
            Container.Resolve<TController>();
        else
            binding.AtOnce();
    }

    /// <summary>
    /// Every view gets a sub-container, which ends when the view is destroyed to free memory; the next use makes a new one.
    /// </summary>
    /// <param name="subContainerInstallerAction">Adds the module's own bindings to the view's sub-container.</param>
    public void BindWithSubContainer<TController, TViewInterface, TViewImpl, TTemplate>(
        string templatePath, string templateName,
        Action<ViewSubContainer<TViewInterface, TViewImpl, TTemplate>>? subContainerInstallerAction = null,
        string scenePath = UiRoot)
        where TController : class, IUIElementController
        where TViewInterface : class
        where TViewImpl : class, TViewInterface
        where TTemplate : class
    {
        Container.Bind<IViewFactory<TViewInterface>>().To<ViewFactory<TViewInterface>>().Single();
        Container.Bind<TViewInterface>().ToMethod(_ => CurrentView<TController, TViewInterface>().Resolve<TViewInterface>());
        Container.Bind<TTemplate>().ToMethod(_ => CurrentView<TController, TViewInterface>().Resolve<TTemplate>());
        Container.BindFactory<Factory<TViewInterface>, ViewSubContainer<TViewInterface, TViewImpl, TTemplate>>(
            templatePath, templateName, scenePath, Argument.Of(subContainerInstallerAction));
        BindController<TController>(true);
    }

    private void BindViewFactory<TController>() =>
        Container.Bind(typeof(IViewFactory<>)).To(typeof(TestablesGenericViewFactory<>)).Into(typeof(TController));

    /// <summary>The sub-container of the view that there is. Without one, the view is shown and closed once to make it.</summary>
    private Container CurrentView<TController, TViewInterface>()
        where TController : class, IUIElementController where TViewInterface : class
    {
        var factory = (ViewFactory<TViewInterface>)Container.Resolve<IViewFactory<TViewInterface>>();
        if (factory.Container is { } current)
            return current;
        var controller = Container.Resolve<TController>();
        controller.ShowView();
        controller.CloseView();
        return factory.Container!;
    }
}
