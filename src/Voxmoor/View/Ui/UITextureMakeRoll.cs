/*
 * Counts taps on the texture of its own object and, when enough follow each other quickly, turns
 * the object two or three full rounds in a random direction. OnStart subscribes TextureOnClick,
 * which saves the pivot, the rotation and the running tweens before the turn; OnComplete puts them
 * back.
 */
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Tweening;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Ui;

/// <summary>Spins a picture that was tapped five times in quick succession.</summary>
public class UITextureMakeRoll : Behaviour
{
    private const int Taps = 5;
    private const float MaxPause = 0.5f;

    private int _clickCounter;
    private float _lastTime;
    private TextureWidget _texture = null!;

    protected override void OnStart()
    {
        _texture = GetComponent<TextureWidget>()!;
        _texture.GetUIEventListener().Clicked += TextureOnClick;
    }

    private void TextureOnClick(SceneObject obj)
    {
        var now = FrameTime.Time;
        // Only the gap to the previous tap matters, not the length of the series. A gap of
        // MaxPause or more starts again at 1.
        _clickCounter = now - _lastTime < MaxPause ? _clickCounter + 1 : 1;
        _lastTime = now;
        // A second turn would save a rotation from the middle of the first and restore that. Taps
        // during a turn still count, so one quick tap after it can start the next.
        if (_clickCounter < Taps || Tweens.IsTweening(Transform))
            return;
        _clickCounter = 0;
        var pivot = _texture.Pivot;
        var rotation = Transform.LocalRotation;
        // The array is needed: a lazy query would run again at the end, when these tweens are
        // disabled, and find none to enable. Tweens that were off stay off.
        var tweens = obj.Components.OfType<UiTween>().Where(tween => tween.Enabled).ToArray();
        _texture.Pivot = WidgetPivot.Center;
        SetEnabled(false);
        // The upper limit of Next is excluded, so this is 720 or 1080 degrees either way.
        var degrees = 360 * Random.Shared.Next(2, 4) * Tools.Tools.RandomSign();
        Tweens.TurnBy(() => Transform.LocalRotation, value => Transform.LocalRotation = value, Vector3.UnitZ, degrees, 1)
            .SetTarget(Transform)
            .OnComplete(() =>
            {
                _texture.Pivot = pivot;
                Transform.LocalRotation = rotation;
                SetEnabled(true);
            });

        void SetEnabled(bool enabled)
        {
            foreach (var tween in tweens)
                tween.Enabled = enabled;
        }
    }
}
