/*
 * Slides a text that is too long to and fro behind a mask that keeps the label's original place.
 * OnStart hands that place to the mask, a frame later frees the label to grow with its text, and
 * only then does _initialized let checks through. MarkAsChanged and OnEnabled ask for a check by
 * CheckLater, which gathers several requests into one, and UpdateScrollState then starts or stops
 * the sequence.
 */
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>One line of text that runs back and forth inside the label's place when it is longer than that.</summary>
public class UIScrollableLabel : UILabelAdvanced
{
    private const string MaskName = "StencilMask";
    private const float ScrollSpeed = 200;
    private const float PauseTime = 3;

    private UITextureMask? _textureMask;
    private Sequence? _scrollSequence;
    private float _defaultPosX;
    private float _endPosX;
    private bool _initialized;
    private bool _checks;

    public bool IsTextFit => !_textureMask.Exists() || _textureMask.Width >= Width;

    /// <summary>
    /// Brings the left edges of text and mask together, whatever the pivot. With a mask of 200, a
    /// text of 300, pivot 0.5 and a default of 0 it gives 50; the end is then 50 + 200 - 300 = -50,
    /// where the right edges meet.
    /// </summary>
    public float StartPosX => _defaultPosX + (Width - (_textureMask.OrNull()?.Width ?? Width)) * PivotOffset.X;

    public void UpdateScrollState()
    {
        if (IsTextFit)
            StopScrolling();
        else
            StartScrolling();
    }

    public override void MarkAsChanged()
    {
        base.MarkAsChanged();
        CheckLater();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The anchors must be settled before the position is read and the mask takes the label's
        // size.
        ResetAndUpdateAnchors();
        _defaultPosX = Transform.LocalPosition.X;
        _textureMask = Transform.Parent!.Find($"{Name}{MaskName}")?.GetComponent<UITextureMask>() ?? MakeMask();
        ClipTo = _textureMask;
        // From now on the label is as wide as its text; the mask keeps the place.
        this.StartRoutine(() =>
        {
            LeftAnchor.Set(null, 0, 0);
            RightAnchor.Set(null, 0, 0);
            Overflow = LabelOverflow.ResizeFreely;
            ResetAndUpdateAnchors();
            _initialized = true;
            this.StartRoutine(UpdateScrollState, 2);
        }, 1);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        CheckLater();
    }

    protected override void OnDisabled()
    {
        StopScrolling();
        // The waiting check may not run any more, and a flag left true would block later calls of
        // CheckLater.
        _checks = false;
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        _scrollSequence?.Kill();
        // The mask is a sibling, so it doesn't go with the label's own object.
        _textureMask.OrNull()?.SceneObject.DestroyNow();
        base.OnDestroyed();
    }

    // Beside the label, not below it: the label moves and the mask stands.
    private UITextureMask MakeMask()
    {
        var mask = new SceneObject($"{Name}{MaskName}", SceneObject.Parent) { Layer = SceneObject.Layer }.AddComponent<UITextureMask>();
        mask.Pivot = Pivot;
        mask.SetDimensions(Width, Height);
        mask.Transform.LocalPosition = Transform.LocalPosition;
        mask.SetAnchors(this);
        return mask;
    }

    // The text's width isn't known while the label is being changed.
    private void CheckLater()
    {
        if (!_initialized || _checks || !IsActiveAndEnabled)
            return;
        _checks = true;
        this.StartRoutine(() =>
        {
            _checks = false;
            UpdateScrollState();
        }, 1);
    }

    private void StartScrolling()
    {
        MoveTo(StartPosX);
        var end = StartPosX + _textureMask!.Width - Width;
        // While the end stays the same the running sequence is kept, and a paused one begins again
        // with its first pause.
        if (_scrollSequence is { IsActive: true } && MathF.Abs(end - _endPosX) < 0.000001f)
        {
            if (!_scrollSequence.IsPlaying)
                _scrollSequence.Restart();
            return;
        }

        _endPosX = end;
        _scrollSequence?.Kill();
        // The time grows with the excess, so the speed stays the same: 100 units too many take 0.5
        // s each way.
        var duration = (Width - _textureMask.Width) / ScrollSpeed;
        _scrollSequence = Tweens.Sequence()
            .AppendInterval(PauseTime)
            .Append(Tweens.To(() => Transform.LocalPosition.X, MoveTo, end, duration).SetEase(Ease.Linear))
            .AppendInterval(PauseTime)
            .Append(Tweens.To(() => Transform.LocalPosition.X, MoveTo, StartPosX, duration).SetEase(Ease.Linear))
            .SetLoops(-1);
    }

    private void StopScrolling()
    {
        _scrollSequence?.Pause();
        // Before that _defaultPosX may not have been read, and the label would jump to 0.
        if (_initialized)
            MoveTo(_defaultPosX);
    }

    private void MoveTo(float x) => Transform.LocalPosition = Transform.LocalPosition with { X = x };
}
