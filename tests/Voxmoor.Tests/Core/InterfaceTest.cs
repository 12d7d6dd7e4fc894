/*
 * Sets up what a test of the interface needs and takes it down again. The constructor resets the
 * engine, fills the container, starts the event service and the task queue, and builds the root
 * last, because the root's components are injected from that container. Derived tests then act
 * through Publish and Frame and check Root, Lines or services from the container.
 */
using GameEngine;
using GameEngine.Injection;
using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Text;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Core.Tasks;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Localization.Data;
using Voxmoor.Tools.Performance;
using Voxmoor.View.UIRootInheritor;
using Zorv.Inject;
using Zorv.Signal;
using Zorv.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Core;

/// <summary>
/// A main container with signals, the view stack and the root of the interface, over a scene that is stepped by hand. Signals
/// and queued work arrive with the next <see cref="Frame"/>.
/// </summary>
public abstract class InterfaceTest : IDisposable
{
    protected InterfaceTest()
    {
        EngineSystems.Reset();
        Container.Install<ZorvInstaller>();
        Container.BindSelfAndInterfaces<MainThreadExecutor>().Single();
        Container.Bind<SignalBus>().Single();
        Container.Bind<MySignals>();
        Container.Bind<IViewVisibilityChangeAnimator>().To<EmptyViewVisibilityChangeAnimation>();
        Container.BindSelfAndInterfaces<ViewStack>().Single();
        Container.Bind(typeof(IViewFactory<>)).To(typeof(TestablesGenericViewFactory<>));
        Container.Bind<ILocalizationService>().ToInstance(Language);
        // Tasks works on the event service, so that is given its scene object first.
        Container.Resolve<IEngineEventService>().Initialize(new SceneObject("Scripts"));
        _ = Container.Instantiate<Tasks>();
        Tasks.Clear();
        // Building the root injects its components, so what they need must be bound above. The
        // root itself can only be bound once it exists.
        Root = MakeRoot();
        Container.Bind<IUIRootInheritor>().ToInstance(Root);
    }

    /// <summary>
    /// Property initialisers run before the constructor body, so the container and the language are
    /// ready for the bindings, and Lines also catches what is logged during set-up.
    /// </summary>
    protected Container Container { get; } = new();

    protected LogCapture Lines { get; } = new();

    protected FakeLanguage Language { get; } = new();

    protected UIRootInheritor Root { get; }

    /// <summary>
    /// An override should undo its own changes first and call this last, while the container and
    /// the log still work.
    /// </summary>
    public virtual void Dispose()
    {
        EngineSystems.Reset();
        CurrentFrame.OnEndFrame();
        // The context stays with the thread and would send later continuations to a loop that
        // nobody steps.
        SynchronizationContext.SetSynchronizationContext(null);
        Lines.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Frame() => GameLoop.Step();

    /// <summary>
    /// Steps a frame after publishing, so a test can check the effect right after the call.
    /// </summary>
    protected void Publish<T>(T signal) where T : notnull
    {
        Container.Resolve<SignalBus>().Publish(signal);
        Frame();
    }

    private UIRootInheritor MakeRoot()
    {
        // Filled by the first callback, which has to run before Build returns.
        UIRootInheritor root = null!;
        SceneBuilder.Build(() =>
        {
            var obj = new SceneObject("UIRoot") { Layer = Layers.Ui };
            root = obj.AddComponent<UIRootInheritor>();
            var template = obj.AddComponent<UIRootTemplate>();
            template.BannersContainerWidget = new SceneObject("Banners", obj);
            // The bottom edge lies 50 below the top of the root, which makes a strip 50 high.
            template.BannerTopWidget = Area("BannerTop", 0, 0, 1, -50);
            template.BannerBottomWidget = Area("BannerBottom", 0, 0, 0, 0);
            // Replaces the top edge set by Area, which would otherwise stretch the banner over the
            // full height.
            template.BannerBottomWidget.TopAnchor.Set(0, 50);
            template.ViewMainAnchor = Area("ViewMainAnchor", 0, 0, 0, 0);
            template.SafeArea = Area("SafeArea", 20, -20, 0, 0);
            return obj;

            // Anchors are relative to the root, with 0 for its left or bottom edge and 1 for its
            // right or top, plus an offset. The top always sits on the root's top edge.
            Widget Area(string name, int left, int right, float bottom, int bottomOffset)
            {
                var widget = new SceneObject(name, obj).AddComponent<Widget>();
                widget.LeftAnchor.Set(obj.Transform, 0, left);
                widget.RightAnchor.Set(obj.Transform, 1, right);
                widget.BottomAnchor.Set(obj.Transform, bottom, bottomOffset);
                widget.TopAnchor.Set(obj.Transform, 1, 0);
                return widget;
            }
        }, obj =>
        {
            // Passing true includes inactive objects, so hidden parts are injected too.
            foreach (var component in obj.GetComponentsInChildren<Component>(true))
                Container.Inject(component);
        });
        return root;
    }

    /// <summary>
    /// Offers English only and gives LabelFont for each font type, so a test can swap the font in
    /// one place. Changing or merging languages throws, which makes an unexpected call visible.
    /// </summary>
    protected sealed class FakeLanguage : ILocalizationService
    {
        public Font LabelFont { get; set; } = Font.Ui;
        public FontType LabelFontType => FontType.Ui;
        public bool CurrentLocalizationSupportsUiFont => true;
        public IReadOnlyList<SystemLanguage> SupportedLocalizations => [SystemLanguage.English];
        public string[] EngineFontLanguages => [];
        public Font GetFontByType(FontType type) => LabelFont;
        public void ChangeLocalization(string language) => throw new NotSupportedException();
        public void MergeDynamicLocalization(DynamicLocalization dynamicLocalization) => throw new NotSupportedException();
    }
}
