/*
 * Shows one line of text and hides it five seconds after the last Show. A single sequence, made in
 * the constructor, does the hiding: Show restarts it, Hide pauses it and Release kills it.
 * SetAnchor ties the line to a parent, and SetVerticalParent then moves only its height to
 * something else.
 */
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.OnScreenMessagesWidget.SystemMessagesWidget;

public interface ISystemMessagesWidget : IWidget
{
    void SetAnchor(UIWidget parent);

    void Show(string text, Color color, FontType font);

    void Hide();

    /// <summary>Lifts the line above something else.</summary>
    void SetVerticalParent(Transform parent);
}

/// <summary>One line above the hotbar and its bars, which goes after a few seconds.</summary>
public sealed class SystemMessagesWidget : Widget, ISystemMessagesWidget
{
    private const int ShowTimeInSecs = 5;

    [Specify("Message")] private readonly SceneObject _message = null!;
    [Specify("Message/Label")] private readonly Label _label = null!;
    private readonly Sequence _hiding;

    public SystemMessagesWidget([Resource("View/Game/HUD/SystemMessages", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        SetAnchorNull = false;
        _message.Transform.LocalScale = Ipad2048Scale;
        // Show restarts this same sequence for each message, so it has to outlast its first run.
        // It is paused so that nothing runs before there is a message.
        _hiding = Tweens.Call(ShowTimeInSecs, Hide).Keep().Paused();
        _message.SetActive(false);
    }

    /// <summary>
    /// The line spans the parent's width and lies from 4 to 24 above its top edge.
    /// </summary>
    public override void SetAnchor(UIWidget parent) => UiWidget.SetUnifiedAnchor(parent.Transform, [0, 0, 4, 24], UiExtensions.AnchorRelative.LeftRightTop);

    public void SetVerticalParent(Transform parent)
    {
        // Only the targets change: the offsets stay, and the sides remain tied to the old parent.
        // A later SetAnchor ties the height to its own parent again.
        UiWidget.BottomAnchor.Target = UiWidget.TopAnchor.Target = parent;
        UiWidget.ResetAndUpdateAnchors();
    }

    public void Show(string text, Color color, FontType font)
    {
        // The time begins anew: a message that comes 3 seconds after another still stays for its
        // full 5.
        _hiding.Restart();
        _hiding.Play();
        _message.SetActive(true);
        // The Ui type takes the label font of the current localization; any other type gets the
        // Engine font. Without a service the label keeps the font it has.
        if (LocalizationService != null)
            _label.Font = font == FontType.Ui ? LocalizationService.LabelFont : LocalizationService.GetFontByType(FontType.Engine);
        _label.Effect = LabelEffect.Shadow;
        _label.Color = color;
        _label.Text = text;
    }

    public void Hide()
    {
        _message.SetActive(false);
        // Hide is also called from outside, before the time is up; the pause keeps the sequence
        // from running on to its end after that.
        _hiding.Pause();
    }

    public override IList<IReleasable> Release()
    {
        Hide();
        _hiding.Kill();
        return base.Release();
    }
}
