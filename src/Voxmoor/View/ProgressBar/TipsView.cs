/*
 * Shows a tip as a localized text with a picture that is loaded asynchronously. SetTip writes the
 * text at once, drops the previous picture and starts the next load. _tipReference marks the load
 * that still counts, so a late result for an earlier tip, or one that comes after hiding, is
 * ignored. The back button runs through BackButtonOnClicked into the escape handling, and a
 * derived view can override either step.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Config;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.ProgressBar;

public class TipsView : View, ITipsView
{
    [Specify("SafeArea")] private readonly Widget _background = null!;
    [Specify("FullscreenBackground")] private readonly Sprite _fullscreenBackground = null!;
    [Specify("SafeArea/GameModePlank/GameMode")] private readonly Label _gameModeLabel = null!;
    [Specify("SafeArea/Tip/Message")] private readonly Label _tipMessageLabel = null!;
    [Specify("SafeArea/Tip/Picture")] private readonly TextureWidget _tipTexture = null!;
    [Specify("SafeArea/BackButton")] protected readonly UIButtonAdv BackButton = null!;

    private HandledAssetReference<Texture2D>? _tipReference;

    public TipsView(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService) =>
        BackButton.Clicked += BackButtonOnClicked;

    public virtual Label GameModeLabel => _gameModeLabel;

    public virtual void SetTip(TipType type, int index)
    {
        // The same type and index pick the text by its key and the picture from the configuration,
        // so both must be kept in the same order.
        LangResources.TryGet(out var text, $"{type}_{index}", "Tips", false);
        _tipMessageLabel.Text = text;
        ReleasePicture();
        var reference = _tipReference = GlobalConfig.Instance.GetTips(type)[index];
        reference.LoadAssetAsync(picture =>
        {
            if (reference == _tipReference)
                _tipTexture.ShowCovering(picture);
        });
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        BackButton.Text = LangResources.Windows.Back;
    }

    protected override Widget GetLegacyContentWidget() => _fullscreenBackground;

    protected override Widget GetLegacySafeArea() => _background;

    /// <summary>The next time there is another tip.</summary>
    protected override void OnHidden()
    {
        base.OnHidden();
        ReleasePicture();
    }

    protected virtual void BackButtonOnClicked() => OnEscapePressed();

    private void ReleasePicture()
    {
        // The widget lets go of the texture before the reference behind it is released.
        _tipTexture.MainTexture = null;
        _tipReference?.Release();
        _tipReference = null;
    }
}
