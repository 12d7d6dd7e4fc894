/*
 * Shows loading progress over either a tip or a fixed background picture. SetTip and
 * ShowBackground switch between the two by toggling the tip object, and both draw the same
 * picture, which a static field shares between instances. The back button of the base class serves
 * to cancel here: its click and the escape key both end in CancelButtonClicked.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.ProgressBar;

/// <summary>The loading screen.</summary>
public sealed class ProgressBarView : TipsView, IProgressBarView
{
    private static Texture2D? _picture;

    [Specify("BackgroundPicture")] private readonly TextureWidget _backgroundTexture = null!;
    [Specify("SafeArea/ProgressBar")] private readonly GameEngine.Ui.Controls.ProgressBar _progressBar = null!;
    [Specify("SafeArea/Tip")] private readonly SceneObject _tipGO = null!;
    [Specify("BottomLeftDecoration/Picture")] private readonly TextureWidget _seasonalBottomLeftTexture = null!;
    [Specify("BottomRightDecoration/Picture")] private readonly TextureWidget _seasonalBottomRightTexture = null!;

    private readonly Dictionary<WidgetPivot, Couple<TextureWidget, AnchorAdvanced>> _seasonalImagesWithDefaultAnchors;

    public ProgressBarView(
        [Resource("View/Shared/ProgressBarView", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        // The anchors are read before a season is loaded, because Seasonal removes them from the
        // widgets and needs these values to pin the pictures again on the next load.
        _seasonalImagesWithDefaultAnchors = new Dictionary<WidgetPivot, Couple<TextureWidget, AnchorAdvanced>>
        {
            [WidgetPivot.BottomLeft] = new(_seasonalBottomLeftTexture, _seasonalBottomLeftTexture.GetAnchorsAdvanced()),
            [WidgetPivot.BottomRight] = new(_seasonalBottomRightTexture, _seasonalBottomRightTexture.GetAnchorsAdvanced()),
        };
        if (Constants.IsAlternativeDesign)
            ChangeInterfaceDesign();
    }

    public event Action? CancelButtonClicked;

    /// <summary>Loaded once and kept: it is shown again and again.</summary>
    private static Texture2D? Background => _picture ??= ResourceLibrary.Load<Texture2D>("Images/ProgressbarPicture");

    public void EnableBackButton(bool isEnabled) => BackButton.Enabled = isEnabled;

    public void LoadSeasonalResources(string name) => Seasonal.LoadResources(name, "ProgressBar", _seasonalImagesWithDefaultAnchors);

    public void SetProgress(int percent)
    {
        _progressBar.SceneObject.SetActive(true);
        // The bar takes a fraction, so 45 percent becomes 0.45. Nothing is clamped here.
        _progressBar.Value = percent * 0.01f;
    }

    public void ShowBackground()
    {
        _tipGO.SetActive(false);
        // If loading gives null, the widget stays as it is, and the next access tries to load
        // again.
        if (Background is { } picture)
            _backgroundTexture.ShowCovering(picture);
    }

    public override void SetTip(TipType type, int index)
    {
        // The fixed picture stays behind the tip.
        ShowBackground();
        // ShowBackground has just hidden the tip, so this has to come after it.
        _tipGO.SetActive(true);
        base.SetTip(type, index);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        BackButton.Text = LangResources.Windows.Cancel;
    }

    protected override void OnEscapePressed()
    {
        if (BackButton.Enabled)
            BackButtonOnClicked();
    }

    /// <summary>
    /// Must not call the base version: that one calls OnEscapePressed, which would come straight
    /// back here without end.
    /// </summary>
    protected override void BackButtonOnClicked() => CancelButtonClicked?.Invoke();

    private void ChangeInterfaceDesign()
    {
        var foreground = (Sprite)_progressBar.ForegroundWidget!;
        (foreground.SpriteName, foreground.Color) = ("White", Constants.ProgressBarForeground);
        var bar = _progressBar.BackgroundWidget!;
        bar.SetAnchor(bar.Transform.Parent!, 200, -200, 62, 0);
        bar.TopAnchor.Set(0, 82);
    }
}
