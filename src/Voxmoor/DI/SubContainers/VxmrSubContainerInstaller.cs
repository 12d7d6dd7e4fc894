using GameEngine.Injection;
using Voxmoor.Controller;
using Zorv.Inject;

namespace Voxmoor.DI.SubContainers;

/// <summary>
/// Base of the installers that fill a sub-container, whose life is tied to one context object: the factory creates both,
/// and disposing the context through it disposes everything in the sub-container.
/// </summary>
/// <typeparam name="TInstaller">The installer itself.</typeparam>
/// <typeparam name="TContainerInterface">What the factory produces.</typeparam>
/// <typeparam name="TContainerContextImpl">The class of the product.</typeparam>
/// <typeparam name="TFactory">The factory, which the parent container holds.</typeparam>
public abstract class VxmrSubContainerInstaller<TInstaller, TContainerInterface, TContainerContextImpl, TFactory>
    : SubContainerInstaller<TInstaller, TContainerInterface>
    where TContainerInterface : class
    where TContainerContextImpl : class, TContainerInterface
    where TFactory : class, ITrashBin<TContainerInterface>
{
    [Inject]
    protected TFactory Factory = null!;

    protected override ITrashBin<TContainerInterface> ContainerFactory => Factory;

    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Bind(typeof(IViewFactory<>)).To(typeof(TestablesGenericViewFactory<>));
        Bind<TContainerContextImpl>().Single();
    }

    public void Bind<TController, TView>(bool eagerController) where TController : class where TView : class
    {
        var controller = Bind<TController>().Single();
        if (eagerController)
            controller.AtOnce();
        Bind<TView>().Single();
    }

    public void Bind<TController, TView, TTemplateReference>(
        string templatePath, string templateName, string scenePath, bool eagerController)
        where TController : class where TView : class where TTemplateReference : class
    {
        Bind<TController, TView>(eagerController);
        BindTemplate<TTemplateReference>(templatePath, templateName, scenePath).Single();
    }

    /// <summary>The component comes from a new copy of the template, which is placed under the scene path.</summary>
    public Binding BindTemplate<TTemplate>(string templatePath, string templateName, string scenePath) where TTemplate : class =>
        Bind<TTemplate>().ToPlacedTemplate(templatePath, templateName, scenePath);
}

/// <summary>The same for a context that is used as the class that it is.</summary>
public abstract class VxmrSubContainerInstaller<TInstaller, TContainerContextImpl, TFactory>
    : VxmrSubContainerInstaller<TInstaller, TContainerContextImpl, TContainerContextImpl, TFactory>
    where TContainerContextImpl : class
    where TFactory : class, ITrashBin<TContainerContextImpl>;
