using Voxmoor.Controller;
using Zorv.Inject;

namespace Voxmoor.DI.SubContainers;

/// <summary>Fills the sub-container of one view: the view, its template, and what the module adds.</summary>
public sealed class ViewSubContainer<TContainerInterface, TContainerImpl, TTemplate>(
    string templatePath, string templateName, string scenePath,
    Action<ViewSubContainer<TContainerInterface, TContainerImpl, TTemplate>>? subContainerBindingsInstaller)
    : VxmrSubContainerInstaller<ViewSubContainer<TContainerInterface, TContainerImpl, TTemplate>, TContainerInterface,
        TContainerImpl, Factory<TContainerInterface>>
    where TContainerInterface : class
    where TContainerImpl : class, TContainerInterface
    where TTemplate : class
{
    public override void InstallBindings()
    {
        if (Container.Resolve<IViewFactory<TContainerInterface>>() is ViewFactory<TContainerInterface> factory)
            factory.Container = Container;
        base.InstallBindings();
        BindTemplate<TTemplate>(templatePath, templateName, scenePath).Single();
        subContainerBindingsInstaller?.Invoke(this);
    }
}
