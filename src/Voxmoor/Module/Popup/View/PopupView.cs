/*
 * Shows one popup at a time on a slab that slides in from above the screen. ShowPopup fills in
 * buttons, texts and icon, places the slab out of sight and starts a tween sequence, while clicks
 * go straight to the controller. The field _tweenSequence tells whether a popup is up; it is
 * cleared before the controller hears of the end through TweenCompleted, because that call may
 * start the next popup. A popup with a display time ends by itself, and one without stays until
 * Dismiss.
 */
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Tweening;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Model.Map;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.ToolButton;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.Module.Popup.View;

using Popup = Voxmoor.Module.Popup.Model.Popup;

public interface IPopupView : IBaseWidget
{
    /// <summary>
    /// True from the start of the slide in until the popup has ended or is dismissed, so also while
    /// it is still moving.
    /// </summary>
    bool IsShowingPopup { get; }

    /// <summary>It has slid in and can be read.</summary>
    bool IsInPlace { get; }

    /// <summary>
    /// The popup before it has to be over or dismissed, because the slab, its texts and the tween
    /// sequence are shared by all popups.
    /// </summary>
    void ShowPopup(Popup model);

    /// <summary>
    /// Does nothing when no popup is up. Otherwise the popup ends at once, without the slide out.
    /// </summary>
    void Dismiss(bool withCallbacks);
}

/// <summary>A slab that slides down from the top of the screen, and up again when its time is over.</summary>
public sealed class PopupView : BaseWidget, IPopupView
{
    private const float SlideInTime = 0.5f;
    private const float SlideOutTime = 0.3f;

    private readonly IPopupController _controller;
    private readonly LazyInject<IToolIcon> _lazyToolIcon;
    private readonly PopupTemplate _template;
    private readonly (GameEngine.Scene.Transform? Target, float Relative, int Absolute) _leftAnchorPointWhenIconShown;
    /// <summary>
    /// Used when there is neither an icon nor an item, so that the text also takes the room of the
    /// picture.
    /// </summary>
    private readonly (GameEngine.Scene.Transform? Target, float Relative, int Absolute) _leftAnchorPointWhenIconHidden;
    private readonly Vector2 _fullSize;

    /// <summary>Room for the buttons.</summary>
    private readonly int _messageBottom;
    private IToolIcon? _toolIcon;

    /// <summary>From above the screen to where the popup stays.</summary>
    private float _way;
    private Sequence? _tweenSequence;
    /// <summary>
    /// Whether the current sequence also brings the slab back up. Dismiss needs it to know if it
    /// has to do that itself.
    /// </summary>
    private bool _autoHide = true;

    public PopupView(PopupTemplate template, LazyInject<IPopupController> controller, LazyInject<IToolIcon> toolIcon, IUIRootInheritor uiRoot,
        ILocalizationService localizationService) : base(EngineSceneObject.Of(template.SceneObject), localizationService)
    {
        (_template, _controller, _lazyToolIcon) = (template, controller.Value, toolIcon);
        template.Root.LeftAnchor.Set(uiRoot.Transform, 0, 0);
        template.Root.RightAnchor.Set(uiRoot.Transform, 1, 0);
        template.Root.BottomAnchor.Set(uiRoot.Transform, 0, 0);
        template.Root.TopAnchor.Set(uiRoot.Template.BannerTopWidget.Transform, 0, 0);

        template.Widget.SetLocalScale(Ipad2048Scale);
        // Read before the first call of Place, which sets the size of the same widget.
        _fullSize = template.Widget.LocalSize;
        template.Icon.Enabled = false;
        Place(_fullSize);

        var message = template.MessageLabel;
        // The anchors are remembered as the template has them, because ShowPopup overwrites them
        // for each popup.
        _messageBottom = message.BottomAnchor.Absolute;
        _leftAnchorPointWhenIconShown = (message.LeftAnchor.Target, message.LeftAnchor.Relative, message.LeftAnchor.Absolute);
        // Mirrors the right margin to the left edge of the same target: a right anchor of -20, for
        // example, gives a left one of 20.
        _leftAnchorPointWhenIconHidden = (message.RightAnchor.Target, 0, -message.RightAnchor.Absolute);

        template.LikeButton.Clicked += _controller.OnPositiveButtonClicked;
        template.PositiveButton.Clicked += _controller.OnPositiveButtonClicked;
        template.DislikeButton.Clicked += _controller.OnNegativeButtonClicked;
        template.NegativeButton.Clicked += _controller.OnNegativeButtonClicked;
        template.NeutralButton.Clicked += _controller.OnNeutralButtonClicked;
        EventListener.Of(template.Background).Clicked += _ => _controller.OnBackgroundClicked();
    }

    public bool IsShowingPopup => _tweenSequence != null;

    /// <summary>
    /// The slab waits at a Y of _way and rests at 0, so the last unit of the slide already counts
    /// as arrived.
    /// </summary>
    public bool IsInPlace => _template.Widget.Transform.LocalPosition.Y < 1;

    protected override bool SpecifyInitialization => false;

    public void ShowPopup(Popup model)
    {
        ShowButtons(model);
        // A timed popup starts with a full clock. Without a time limit both halves stay empty.
        ShowClock(model.DisplayTime > 0 ? 1 : 0);
        _template.MessageLabel.Text = model.Message;
        _template.Icon.Enabled = !string.IsNullOrEmpty(model.IconPath);
        _template.Icon.Atlas = model.Atlas as Atlas ?? AtlasResources.PlatformAtlas;
        _template.Icon.SpriteName = model.IconPath ?? "";

        var item = model.Metadata as MapItem;
        var hasIcon = _template.Icon.Enabled || item != null;
        var (target, relative, absolute) = hasIcon ? _leftAnchorPointWhenIconShown : _leftAnchorPointWhenIconHidden;
        _template.MessageLabel.LeftAnchor.Set(target, relative, absolute);
        // Without buttons the lower margin equals the upper one: a top anchor of -12, for example,
        // gives a bottom one of 12.
        _template.MessageLabel.BottomAnchor.Absolute = model.HasAnyButton ? _messageBottom : -_template.MessageLabel.TopAnchor.Absolute;
        // Has to come before MoveTween, which slides by the distance that is worked out here from
        // the size.
        Place(model.HasAnyButton ? _fullSize : _template.NoticeSize);
        ShowToolIcon(item);
        MoveTween(model.DisplayTime);
    }

    public void Dismiss(bool withCallbacks)
    {
        // The end of one popup may start the next, so it has to be forgotten first.
        var sequence = _tweenSequence;
        _tweenSequence = null;
        if (sequence == null)
            return;
        // The flag goes back to its default before the sequence is killed, since its completion
        // may show a popup that sets the flag anew.
        var wasAutoHide = _autoHide;
        _autoHide = true;
        sequence.Kill(true);
        // A timed sequence includes the way up and the call to the controller, so completing it is
        // enough. One that stays has only the slide in, and the two steps below make up for the
        // rest.
        if (wasAutoHide)
            return;
        MoveBy(_way);
        _controller.TweenCompleted();
    }

    /// <summary>Puts the slab above the screen.</summary>
    private void Place(Vector2 size)
    {
        var widget = _template.Widget;
        widget.SetVector2Scale(size);
        // The size is in the slab's own units and the position in those of its parent, hence the
        // scale: a height of 100 at a scale of 2 would make a way of 200.
        _way = Ipad2048Scale.Y * size.Y;
        widget.SetLocalPosition(new Vector3(0, _way, 0));
    }

    private void ShowButtons(Popup model)
    {
        // A popup whose labels are exactly "Like" and "Dislike" gets the two special buttons
        // instead of these, with the same keys and the same controller methods. The neutral button
        // can appear beside either pair.
        Show(_template.PositiveButton, model.PositiveButtonText, Key.Y, !model.UseLikeDislikeButtons);
        Show(_template.NegativeButton, model.NegativeButtonText, Key.N, !model.UseLikeDislikeButtons);
        Show(_template.NeutralButton, model.NeutralButtonText, Key.G, true);
        _template.LikeButton.Enabled = _template.DislikeButton.Enabled = model.UseLikeDislikeButtons;
        if (!TouchMode.IsOn)
            (_template.LikeButton.Text, _template.DislikeButton.Text) = ($"({Keyboard.NameOf(Key.Y)})", $"({Keyboard.NameOf(Key.N)})");
        _template.ButtonsGrid.SceneObject.SetActive(model.HasAnyButton);
        if (model.HasAnyButton)
            _template.ButtonsGrid.Reposition();

        static void Show(UIButtonAdv button, string? text, Key key, bool allowed)
        {
            // Without touch the label holds the key name even if the text is missing, but the next
            // line then disables the button.
            button.Text = TouchMode.IsOn ? text ?? "" : $"{text} ({Keyboard.NameOf(key)})";
            button.Enabled = allowed && !string.IsNullOrEmpty(text);
        }
    }

    private void ShowToolIcon(MapItem? item)
    {
        if (item != null)
        {
            // The tool icon is only created for the first popup about an item, and then reused.
            _toolIcon ??= _lazyToolIcon.Value;
            _toolIcon.SetParentTransform(_template.Icon.SceneObject);
            _toolIcon.Scale = new Vector2(_template.Icon.Width, _template.Icon.Height);
            _toolIcon.UpdateDepth(_template.Icon.Depth + 1);
            _toolIcon.Enabled = true;
            _toolIcon.Initialize(item, 1);
        }
        else if (_toolIcon != null)
        {
            // Otherwise the item of an earlier popup would stay in the picture.
            _toolIcon.Clear();
            _toolIcon.Enabled = false;
        }
    }

    private void MoveTween(float displayTime)
    {
        if (_tweenSequence is { IsPlaying: true })
        {
            Log.Error("Tween is already playing - this shouldn't happen");
            return;
        }

        _autoHide = displayTime > 0;
        var sequence = _tweenSequence = Tweens.Sequence();
        sequence.Append(Slide(-_way, SlideInTime).SetEase(Ease.OutSine));
        if (!_autoHide)
        {
            // It stays until someone dismisses it.
            sequence.Keep();
            return;
        }

        // Emptying the clock is also the wait: a display time of 5 makes 0.5 + 5 + 0.3 = 5.8
        // seconds in all. With 0.75 left, the right half is at 0.5 and the left one still full.
        sequence.Append(Tweens.To(() => 1f, ShowClock, 0, displayTime).SetEase(Ease.Linear));
        sequence.Append(Slide(_way, SlideOutTime));
        sequence.OnComplete(() =>
        {
            // Only its own entry is cleared: Dismiss may have emptied the field already, and a
            // newer popup's sequence must not be lost.
            if (_tweenSequence == sequence)
                _tweenSequence = null;
            _controller.TweenCompleted();
        });
    }

    private ValueTween<Vector3> Slide(float by, float seconds) => Tweens.By(
        () => _template.Widget.Transform.LocalPosition, place => _template.Widget.Transform.LocalPosition = place, new Vector3(0, by, 0), seconds);

    /// <summary>First the right half runs out, then the left one.</summary>
    private void ShowClock(float left) =>
        (_template.RightHalfTimer.FillAmount, _template.LeftHalfTimer.FillAmount) = (Math.Clamp(2 * left - 1, 0, 1), Math.Clamp(2 * left, 0, 1));

    private void MoveBy(float y) => _template.Widget.Transform.LocalPosition += new Vector3(0, y, 0);
}
