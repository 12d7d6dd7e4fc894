/*
 * Fades the screen by playing an alpha tween, with fadeIn as its direction. The object is
 * activated in the constructor, so Show only has to set the duration and start the tween.
 */
using GameEngine.Ui;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View;

public interface IScreenFader
{
    /// <param name="callback">Called once when the fade has ended.</param>
    void Show(bool fadeIn, float duration, Action? callback);
}

/// <summary>Covers and uncovers the whole screen.</summary>
public class ScreenFader : UIElement, IScreenFader
{
    [Specify] private readonly TweenAlpha _tweenAlpha = null!;

    public ScreenFader([Resource("View/Shared/ScreenFader", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService? localizationService)
        : base(obj, localizationService) => Obj.SetActive(true);

    public void Show(bool fadeIn, float duration, Action? callback)
    {
        _tweenAlpha.Duration = duration;
        // Registered before Play, so that even a very short fade finds its callback in place.
        if (callback != null)
            _tweenAlpha.SetFinishedOnce(callback);
        _tweenAlpha.Play(fadeIn);
    }
}
