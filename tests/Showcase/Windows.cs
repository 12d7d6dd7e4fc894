/*
 * Puts a real view of the game on the screen for a showcase page. Show gets a fresh container from
 * Prepare, binds the template's components if a path is given, lets the container build the view,
 * has the caller fill it and only then puts it on the view stack. The template is bound before the
 * view is built, because that is when the view asks the container for it.
 */
using GameEngine.Injection;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Templates;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.UIRootInheritor;
using Zorv.Inject;
using Zorv.Signal;
using Zorv.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Showcase;

/// <summary>
/// Shows windows of the game as the game shows them: their real views, built by a container, on the view stack.
/// </summary>
internal static class Windows
{
    public static Container Prepare(Stage stage)
    {
        stage.Camera.BackgroundColor = GameEngine.Maths.Color.FromHex("5B7C99");
        // Replaces the stage's default of 3 frames before a picture; --frames still overrides it.
        stage.Frames = 12;
        Materials.Register();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var container = new Container();
        container.Install<ZorvInstaller>();
        container.BindSelfAndInterfaces<Voxmoor.Core.Tasks.MainThreadExecutor>().Single();
        container.Bind<SignalBus>().Single();
        container.Bind<MySignals>();
        container.Bind<IViewVisibilityChangeAnimator>().To<EmptyViewVisibilityChangeAnimation>();
        container.BindSelfAndInterfaces<ViewStack>().Single();
        container.Bind(typeof(IViewFactory<>)).To(typeof(TestablesGenericViewFactory<>));
        container.Bind<Voxmoor.View.Shared.SpinnerView.ISpinner>().To<Voxmoor.View.Shared.SpinnerView.Spinner>();
        container.Bind<ILocalizationService>().To<LocalizationService>().Single();
        // Comes before CreateAtOnce, so that what is created there finds the event service
        // initialized.
        container.Resolve<IEngineEventService>().Initialize(new SceneObject("Scripts"));
        container.BindSelfAndInterfaces<Tasks>().Single().AtOnce();
        container.Bind<IUIRootInheritor>().ToInstance(UiExtensions.UIRoot);
        container.CreateAtOnce();
        // The result is dropped: the call only makes sure that the single service exists before a
        // view is built.
        container.Resolve<ILocalizationService>();
        return container;
    }

    /// <summary>Builds a view, fills it and shows it.</summary>
    public static void Show<TView>(Stage stage, Action<TView> fill, string template = "") where TView : class, IView
    {
        var container = Prepare(stage);
        if (template.Length > 0)
            BindTemplate(container, template);
        var view = container.Instantiate<TView>();
        fill(view);
        container.Resolve<IViewStack>().Show(view);
    }

    /// <summary>Serves every component on the template's root to the view that asks for it.</summary>
    public static void BindTemplate(Container container, string path)
    {
        var root = (SceneObject)container.InstantiateTemplate(path, "");
        root.Transform.SetParent(UiExtensions.UIRoot.Transform);
        // Binds under the component's concrete type, so a view has to ask for that type and not
        // for BaseTemplate; components on child objects aren't bound.
        foreach (var component in root.Components.OfType<BaseTemplate>())
            container.Bind(component.GetType()).ToInstance(component);
    }
}
