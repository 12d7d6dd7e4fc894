/*
 * Drives the dialog and view-controller layer through a small dialog of its own: a template with
 * one label, a view that counts its text updates and a controller that counts the signals reaching
 * it. The constructor registers the scene builder under "View/Sample" and binds template, view and
 * controller, so showing the controller pulls the view, and the view pulls a template built by
 * that function. The tests then publish signals, press keys and run frames, and read back
 * counters, depths, fonts and the captured error lines.
 */
using GameEngine.Input;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Text;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.View;
using Xunit;
using Zorv.Signal;
using Zorv.View;
using IView = Voxmoor.View.IView;

namespace Voxmoor.Tests.Core;

public sealed class ViewTests : InterfaceTest
{
    private sealed class SampleTemplate : BaseDialogTemplate
    {
        public Label Title { get; set; } = null!;
    }

    private interface ISample : IView
    {
        int Texts { get; }
    }

    private sealed class Sample(SampleTemplate template, ILocalizationService language) : Dialog<SampleTemplate>(template, language), ISample
    {
        /// <summary>
        /// Goes up by one per localization pass, so a test can tell a first build (1) from a repeat
        /// after a language change (2).
        /// </summary>
        public int Texts { get; private set; }
        protected override void UpdateLocalization() => Texts++;
    }

    private sealed class SampleController : ViewController<ISample>
    {
        public int Refused { get; private set; }
        public int Quits { get; private set; }
        /// <summary>
        /// Hides the inherited property to open it to the tests. Reading it can have an effect:
        /// after the controller is released, a read logs an error.
        /// </summary>
        public new ISample View => base.View;
        /// <summary>
        /// A read that gives true starts the interval again, so two reads in a row give true and
        /// then false.
        /// </summary>
        public bool Passes => IsSufficientInteractIntervalPassed;

        protected override void InitSignals()
        {
            SubscribeToActionFailed(pMessage.Types.Type.PingAction, _ => Refused++, true);
            // Unlike a plain subscription, this one must stay silent while the view is hidden; the
            // test publishes once before showing and once after, and expects a count of 1.
            SubscribeWhenShown<AppQuitSignal>(_ => Quits++);
        }
    }

    public ViewTests()
    {
        TemplateLibrary.Register("View/Sample", static () =>
        {
            var root = new SceneObject("Sample") { Layer = Layers.Ui };
            var template = root.AddComponent<SampleTemplate>();
            template.FullScreenWidget = new SceneObject("Background", root).AddComponent<Widget>();
            template.SafeAreaWidget = new SceneObject("Content", root).AddComponent<Widget>();
            template.Title = new SceneObject("Title", root).AddComponent<Label>();
            // Kept as an offset from the window's depth: with the window at 100 the label must
            // stand at 107.
            template.Title.Depth = 7;
            return root;
        });
        Container.Bind<SampleTemplate>().ToMethod(context =>
        {
            var obj = (EngineSceneObject)context.Container.Resolve<Testables.Interface.IResourceLoader>().instantiate("View/Sample", "Sample", "UIRoot");
            return obj.obj.GetComponent<SampleTemplate>()!;
        });
        Container.Bind<ISample>().To<Sample>().Single();
        Container.Bind<SampleController>().Single();
    }

    [Fact]
    public void AWindowLiesInItsBandAndFitsBetweenTheBanners()
    {
        var stack = Container.Resolve<IViewStack>();
        var first = Container.Resolve<SampleController>();
        first.ShowView();
        // The controller is bound as a single instance, so a second one has to be instantiated
        // past the binding. The view is single too, and unless the container forgets the first,
        // both controllers would share it.
        var second = Container.Instantiate<SampleController>();
        Container.Forget(first.View);
        second.ShowView();
        Frame();

        Assert.True(first.IsShown && second.IsShown && stack.IsOnTop(second.View));
        Assert.Equal((0, 100), (first.View.Depth, second.View.Depth));
        var template = ((Sample)second.View).Template;
        Assert.Equal(107, template.Title.Depth);
        // What lies over the eyes is behind all else, wherever the window goes.
        template.FullScreenWidget.Depth = -3;
        // Moving the window away and back shows that the offsets survive both directions: 100 - 3
        // = 97 for the background and 100 + 7 = 107 for the title.
        second.View.Depth = 200;
        second.View.Depth = 100;
        Assert.Equal((97, 107), (template.FullScreenWidget.Depth, template.Title.Depth));
        Assert.Equal(new System.Numerics.Vector3(0.3125f), template.Transform.LocalScale);

        var root = Root.LocalRect;
        var corners = template.FullScreenWidget.WorldCorners.Select(Root.Transform.InverseTransformPoint).ToArray();
        // The background keeps 50 units clear for the banner but reaches 2 of its own units beyond
        // the edge, which at a scale of 0.3125 is 0.625, so its lower edge lies at YMin + 49.375.
        Assert.Equal(root.YMin + 50 - 2 * 0.3125f, corners[0].Y, 0.1f);
        Assert.Equal(root.YMax - 50 + 2 * 0.3125f, corners[2].Y, 0.1f);
        Assert.Equal(root.XMin - 2 * 0.3125f, corners[0].X, 0.1f);
        Assert.Empty(Lines.Errors);
    }

    [Fact]
    public void AControllerBuildsItsViewOnceAndListensWhileItIsShown()
    {
        var controller = Container.Resolve<SampleController>();
        Assert.False(controller.IsShown);
        // Closing what was not yet shown must neither fail nor build the view, which the search by
        // name confirms.
        controller.CloseView();
        Publish(new AppQuitSignal());
        Assert.Null(Root.SceneObject.Find(nameof(Sample)));

        controller.ShowView();
        var view = controller.View;
        Publish(new AppQuitSignal());
        Publish(new ActionFailedSignal(pMessage.Types.Type.PingAction, default));
        // A failure of another type must leave Refused at 1 and, by the check at the end, log no
        // error.
        Publish(new ActionFailedSignal((pMessage.Types.Type)999, default));
        Assert.Equal((1, 1), (controller.Quits, controller.Refused));

        InputQueue.Press(Key.Escape);
        InputQueue.Release(Key.Escape);
        for (var i = 0; i < 3; i++)
            Frame();
        Assert.False(controller.IsShown);

        controller.ShowView();
        // Closing keeps the view for the next showing, while DestroyView makes the next showing
        // build a new one.
        Assert.Same(view, controller.View);
        controller.DestroyView();
        controller.ShowView();
        Assert.NotSame(view, controller.View);
        Assert.Empty(Lines.Errors);

        Container.Resolve<Testables.Interface.IFactory>().Release(controller);
        Frame();
        Assert.Null(Root.SceneObject.Find(nameof(Sample)));
        // The container has already let go of the controller, so asking for its view is answered
        // with exactly one logged error.
        _ = controller.View;
        Assert.Contains("after it has already been created", Assert.Single(Lines.Errors));
    }

    [Fact]
    public void TextsAndFontsFollowTheLanguage()
    {
        var controller = Container.Resolve<SampleController>();
        controller.ShowView();
        var view = (Sample)controller.View;
        var title = view.Template.Title;
        title.SetDimensions(100, 40);
        title.FontSize = 36;
        title.Overflow = LabelOverflow.ClampContent;
        (title.Color, title.Effect) = (Color.Red, LabelEffect.None);
        Assert.Equal(1, view.Texts);

        Language.LabelFont = Font.Engine;
        Publish(new LanguageChangedSignal());
        Assert.Equal((2, Font.Engine, 32, "Title"), (view.Texts, title.Font, title.FontSize, title.SceneObject.Name));
        Assert.Equal((Color.Red, LabelEffect.None), (title.Color, title.Effect));
        // This label is added after the language signal went out, so it can get the font only
        // through Invalidate.
        var later = new SceneObject("Row", title.SceneObject).AddComponent<Label>();
        view.Invalidate();
        Assert.Equal(Font.Engine, later.Font);
        Language.LabelFont = Font.Ui;
        Publish(new LanguageChangedSignal());
        // The size of 36 must come back with the first font, so the 32 used for the other one may
        // not overwrite what was set.
        Assert.Equal((Font.Ui, 36), (title.Font, title.FontSize));
    }

    [Fact]
    public void AQuietFrameAllocatesNothing()
    {
        Container.Resolve<SampleController>().ShowView();
        // Warm-up frames let one-time work such as JIT compilation and lazy caches finish before
        // the counter is read. The counter covers the current thread alone.
        for (var i = 0; i < 100; i++)
            Frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void HastyClicksCountOnce()
    {
        var controller = Container.Resolve<SampleController>();
        Assert.True(controller.Passes);
        Assert.False(controller.Passes);
        Thread.Sleep(101);
        Assert.True(controller.Passes);
    }
}
