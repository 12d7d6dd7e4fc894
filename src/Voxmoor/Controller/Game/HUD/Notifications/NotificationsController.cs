/*
 * Passes centre alerts and top label messages to one widget. Initialize anchors and opens it; top
 * messages are also checked for repeats and may publish a sound.
 */
using Testables.Interface;
using Voxmoor.Enums.Audio;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.HUD.Notifications;

namespace Voxmoor.Controller.Game.HUD.Notifications;

public interface INotificationsController : IUIElementController, IReleasable
{
    void Initialize(AnchorAdvanced anchor);

    void ShowCenterAlertMessage(string message, float visibleTime);

    void ShowTopLabelMessage(string message, bool fade, bool sound);
}

public sealed class NotificationsController : BaseWidgetController<INotificationsWidget>, INotificationsController
{
    /// <summary>
    /// Last message that got past the repeat check; null before the first.
    /// </summary>
    private string? _lastTopMessage;

    public void Initialize(AnchorAdvanced anchor)
    {
        View.SetAnchor(anchor);
        ShowView();
    }

    public void ShowCenterAlertMessage(string message, float visibleTime) => View.ShowCenterAlertMessage(message, visibleTime);

    public void ShowTopLabelMessage(string message, bool fade, bool sound)
    {
        // A label that isn't fading still shows its text, so repeating it would only replay the
        // sound. While it fades, the same text may be shown afresh.
        if (!View.IsFade && message == _lastTopMessage)
            return;
        _lastTopMessage = message;
        // An empty message is set without fade or sound.
        View.ShowTopLabelMessage(message, fade && message.Length > 0);
        if (sound && message.Length > 0)
            Publish(new PlayGuiAudioSignal(GuiAudioType.Notification));
    }
}
