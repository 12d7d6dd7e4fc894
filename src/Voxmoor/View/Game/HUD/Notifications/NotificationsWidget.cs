/*
 * Shows two texts: one in the centre, which hides by itself, and one at the top, which stays or
 * fades. Each label has a tween of its own, killed before the next message and on Close, so that
 * an old one can't act on a new text. The flag _isFading is shared: the centre alert and the top
 * line both set it, and Close reads it to decide whether the top label is disabled too.
 */
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Notifications;

public interface INotificationsWidget : IBaseWidget
{
    /// <summary>The last line at the top has faded away.</summary>
    bool IsFade { get; }

    void SetAnchor(AnchorAdvanced anchor);

    void ShowCenterAlertMessage(string message, float visibleTime);

    void ShowCenterLabelMessage(string message);

    void ShowTopLabelMessage(string message, bool fade);
}

/// <summary>Large texts of small games: an alert in the middle and a line above.</summary>
public sealed class NotificationsWidget : BaseWidget, INotificationsWidget
{
    [Specify("CenterLabel")] private readonly Label _centerLabel = null!;
    [Specify("TopLabel")] private readonly Label _topLabel = null!;
    [Specify] private readonly UIWidget _rootWidget = null!;
    /// <summary>
    /// The colours that the labels have in the scene. Fading lowers the top label's alpha, so each
    /// new message has to put its colour back.
    /// </summary>
    private readonly Color _topColor;
    private readonly Color _centerColor;
    private bool _isFading;
    private Tween? _centerTween;
    private Tween? _topTween;

    public NotificationsWidget([Resource("View/Game/HUD/Notifications", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        (_topColor, _centerColor) = (_topLabel.Color, _centerLabel.Color);
        Obj.SetActive(true);
        // The object itself stays active; the labels are shown and hidden through Enabled.
        _centerLabel.Enabled = _topLabel.Enabled = false;
        _topLabel.Text = "";
    }

    public bool IsFade { get; private set; }

    public void SetAnchor(AnchorAdvanced anchor) => _rootWidget.SetAnchorAdvanced(anchor);

    public void ShowCenterAlertMessage(string message, float visibleTime)
    {
        ShowCenter(message);
        _isFading = true;
        // ShowCenter has killed the tween of the message before, so an earlier alert's timer can't
        // hide this one too soon.
        _centerTween = Tweens.Call(visibleTime, HideCenter);
    }

    public void ShowCenterLabelMessage(string message)
    {
        ShowCenter(message);
        var transform = _centerLabel.Transform;
        // Must come after ShowCenter, which sets the scale to full. The text grows from nothing
        // for one second and is hidden when it has reached its size.
        transform.LocalScale = Vector3.Zero;
        _centerTween = Tweens.To(() => transform.LocalScale, scale => transform.LocalScale = scale, Vector3.One, 1).OnComplete(HideCenter);
    }

    public void ShowTopLabelMessage(string message, bool fade)
    {
        // Reset before anything else, so that true tells only of the end of this message. A
        // message without fading leaves it false.
        IsFade = false;
        _topTween?.Kill();
        _topLabel.Enabled = true;
        _topLabel.Text = message;
        _topLabel.Color = _topColor;
        _isFading = fade;
        // The line stands for 3 seconds and fades for 1, so IsFade turns true about 4 seconds
        // after the call.
        if (fade)
            _topTween = Tweens.To(() => _topLabel.Alpha, alpha => _topLabel.Alpha = alpha, 0, 1).SetDelay(3).OnComplete(() => IsFade = true);
    }

    public override void Close()
    {
        base.Close();
        _topTween?.Kill();
        _centerTween?.Kill();
        _centerLabel.Enabled = false;
        // A top line shown without fading keeps its label enabled as long as no alert has set the
        // flag since.
        if (_isFading)
            _topLabel.Enabled = false;
    }

    private void ShowCenter(string message)
    {
        _centerTween?.Kill();
        // A label message cut short leaves the label partly grown, so the scale is put back here.
        _centerLabel.Transform.LocalScale = Vector3.One;
        _centerLabel.Text = message;
        _centerLabel.Color = _centerColor;
        _centerLabel.Enabled = true;
    }

    private void HideCenter()
    {
        _centerLabel.Enabled = false;
        _centerTween = null;
    }
}
