/*
 * Instantiates the UI root, runs one loop step and checks that it is the active root and spans the
 * whole screen. Engine state is global, so it is reset both before and after the test.
 */
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Resources;
using GameEngine.Ui;
using Voxmoor.Templates;
using Voxmoor.View.UIRootInheritor;
using Xunit;

namespace Voxmoor.Tests.Templates;

public sealed class RootTemplateTests : IDisposable
{
    public RootTemplateTests() => EngineSystems.Reset();

    public void Dispose() => EngineSystems.Reset();

    [Fact]
    public void TheRootOffersTheWholeScreenToWindows()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var root = TemplateLibrary.Instantiate("UIRoot").GetComponent<UIRootInheritor>()!;
        GameLoop.Step();
        Assert.Same(root, UiRoot.Active);
        Assert.NotNull(root.UICamera);
        // The layout is 480 units high and takes its width from the screen's shape: 1280 by 720
        // gives 480 * 1280 / 720 = 853.3, so 853.
        var width = (int)MathF.Round(480f * Screen.Width / Screen.Height);
        Assert.Equal((width, 480), (root.Template.ViewMainAnchor.Width, root.Template.SafeArea.Height));
        Assert.Equal((width, 0), (root.Template.BannerTopWidget.Width, root.Template.BannerTopWidget.Height));
        // Half of 480, which puts the banner at the top edge when measured from the centre.
        Assert.Equal(240, root.Template.BannerTopWidget.Transform.LocalPosition.Y);
    }
}
