/*
 * Changes text and scale of the unfolded mini game panel and checks that its height still covers
 * the printed lines.
 */
using GameEngine.Resources;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Game;
using Voxmoor.View.Game.HUD.MiniGameStatsWidget;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class MiniGameStatsTests : InterfaceTest
{
    /// <summary>At a small scale letters are whole pixels too, so lines break elsewhere while the panel unfolds.</summary>
    [Fact]
    public void ThePanelHoldsItsLinesAlsoWhenTheyBreakAnewAfterItHasUnfolded()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.Bind<MiniGameStatsTemplate>().ToTemplate("View/Game/HUD/MiniGame/MiniGameStatsWidget", "MiniGameStatsWidget").Single();
        var template = Container.Resolve<MiniGameStatsTemplate>();
        template.SceneObject.Transform.SetParent(Root.Transform);
        Container.BindSubstitute<IGameView>();
        var widget = Container.Instantiate<MiniGameStatsWidget>();
        widget.Show();
        // Ends the unfolding at once, so that the later checks meet the panel at its final size.
        template.BackgroundTweener.Finish();
        var (panel, label) = (template.Background, template.Text);

        // Ten word lengths move the point where the line breaks, so that some may wrap differently
        // at the two scales.
        for (var letters = 10; letters < 20; letters++)
        {
            panel.Transform.LocalScale = new(0.7f);
            widget.Update($"Players: 2 of 8\nWaiting {new string('a', letters)} ready");
            Frame();
            panel.Transform.LocalScale = new(1);
            for (var frame = 0; frame < 4; frame++)
                Frame();
            // Printed height minus the label's top offset is how far the text reaches below the
            // panel's upper edge; more than the panel's height would mean it sticks out.
            Assert.InRange(label.PrintedSize.Y - label.TopAnchor.Absolute, 0, panel.Height);
        }
    }
}
