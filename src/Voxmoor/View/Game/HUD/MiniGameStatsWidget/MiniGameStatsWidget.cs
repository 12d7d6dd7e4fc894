/*
 * Shows a text in a panel that folds into a button and is as high as its text. The template holds
 * the scene's parts; the widget joins the two buttons to Unfold and Fold, and a change of the
 * label's size to FitPanel. Whether ShowButton is enabled is also the state: enabled means folded.
 * Showing the widget unfolds it, and Release takes the handlers off before it disposes of the
 * template.
 */
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.MiniGameStatsWidget;

public sealed class MiniGameStatsTemplate : BaseTemplate
{
    public UIWidget Widget { get; set; } = null!;
    public UIWidget Background { get; set; } = null!;
    public UIButtonAdv ShowButton { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;
    public Label Text { get; set; } = null!;
    public TweenScale BackgroundTweener { get; set; } = null!;
}

public interface IMiniGameStatsWidget : IWidget
{
    void SetAnchor(UIWidget parent);

    void Update(string text);
}

/// <summary>What a small game reports; can be folded into a button.</summary>
public sealed class MiniGameStatsWidget : Widget, IMiniGameStatsWidget
{
    private readonly MiniGameStatsTemplate _template;

    public MiniGameStatsWidget(MiniGameStatsTemplate template, ILocalizationService localizationService)
        : base(EngineSceneObject.Of(template.SceneObject), localizationService)
    {
        SetAnchorNull = false;
        _template = template;
        _template.Widget.SetUnifiedAnchor(SafeAreaTransform);
        // Disabled stands for unfolded, so the first Fold gets past its guard.
        _template.ShowButton.Enabled = false;
        _template.ShowButton.Clicked += Unfold;
        _template.CloseButton.Clicked += Fold;
        // Update only writes the text; the panel follows through this callback once the label's
        // size has changed.
        _template.Text.DimensionsChanged = FitPanel;
    }

    protected override bool HasLegacyAlignment => false;

    public override void SetAnchor(UIWidget parent)
    {
        // The in-game view's own call comes before the template is kept.
        if (_template == null)
            return;
        // Only the top edge is tied to the new parent, at its lower edge (relative 0) and with the
        // old offset kept. The other edges stay as the constructor anchored them.
        _template.Widget.TopAnchor.Set(parent.Transform, 0, _template.Widget.TopAnchor.Absolute);
        _template.Widget.ResetAndUpdateAnchors();
    }

    public void Update(string text) => _template.Text.Text = text;

    public override void Show()
    {
        base.Show();
        // A panel that was folded before it was hidden comes back unfolded.
        Unfold();
    }

    public override IList<IReleasable> Release()
    {
        _template.ShowButton.Clicked -= Unfold;
        _template.CloseButton.Clicked -= Fold;
        _template.ForceDispose();
        return base.Release();
    }

    /// <summary>The panel is as high as its lines. They can break anew when it has unfolded to its full size.</summary>
    private void FitPanel()
    {
        var (label, panel) = (_template.Text, _template.Background);
        // The label's offset from the top serves as the margin above and below. With an offset of
        // -10, a label 40 high and the panel's top at 0, the bottom goes to 0 - 40 - 20 = -60.
        var margin = -label.TopAnchor.Absolute;
        panel.BottomAnchor.Absolute = panel.TopAnchor.Absolute - label.Height - (2 * margin);
    }

    private void Unfold()
    {
        _template.ShowButton.Enabled = false;
        _template.BackgroundTweener.To = Vector3.One;
        _template.BackgroundTweener.PlayForward();
    }

    private void Fold()
    {
        // Already folded: a second call must not start the tween again.
        if (_template.ShowButton.Enabled)
            return;
        _template.ShowButton.Enabled = true;
        _template.BackgroundTweener.PlayReverse();
    }
}
