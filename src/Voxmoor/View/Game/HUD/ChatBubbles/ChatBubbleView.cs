/*
 * Shows a chat message above a player and takes it away after a while. Initialize attaches a
 * pooled bubble to its target, fits the text and starts one sequence: grow, wait, shrink, then
 * FadeOutCompleted. PlayMoveUp lifts the bubble for a newer one, and UpdateRotation turns it to
 * the camera. OnPutToPool stops the tweens and clears subscribers and target, so the next user
 * starts afresh.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Text;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Game.HUD.ChatBubbles;

public interface IChatBubbleView : IPoolable, ITestableComponent, IReleasable
{
    /// <summary>It has shrunk away.</summary>
    event Action<IChatBubbleView>? FadeOutCompleted;

    long TargetId { get; }

    void Initialize(ITransform target, long targetId, string message);

    /// <summary>Makes room for a newer one.</summary>
    void PlayMoveUp();

    void UpdateRotation(Transform camera);
}

/// <summary>Something that a player has said, over his head for some seconds.</summary>
public sealed class ChatBubbleView : RuntimeInstantiatedItem, IChatBubbleView
{
    private const float DelayBeforeFadeOutInSeconds = 10;
    private const float MoveUpDurationInSeconds = 0.5f;
    private const float ScaleDurationInSeconds = 1;
    private const float WidgetHeight = 0.46f;
    /// <summary>
    /// A bubble moves up by 0.46 but its background is 0.42 high, which leaves a gap of 0.04
    /// between two of them.
    /// </summary>
    private const float BackgroundHeight = WidgetHeight - 0.04f;
    private const float Margin = 0.14f;
    private const float MaxTextWidth = 4;

    private static readonly Vector3 DefaultPositionOffset = new(0, 2.35f, 0);

    /// <summary>Bubbles are equally high: long texts take two lines in smaller letters.</summary>
    private static readonly float[] TextSizes = [0.2f, 0.16f, 0.14f, 0.12f, 0.1f];

    [Specify("Background")] private readonly MeshRenderer _background = null!;
    [Specify("Arrow")] private readonly MeshRenderer _arrow = null!;
    [Specify("Text")] private readonly TextMesh _text = null!;
    /// <summary>
    /// Noted before Initialize hangs the bubble on a target, so that the pool can put it back
    /// there.
    /// </summary>
    private readonly ITransform? _defaultParent;
    private Sequence? _scaling;
    private Tween? _moving;

    public ChatBubbleView([Resource("Game/ChatBubble")] TestableSceneObject obj) : base(obj) => _defaultParent = obj.Transform.Parent;

    public event Action<IChatBubbleView>? FadeOutCompleted;

    /// <summary>
    /// The lowest long stands for a bubble without a target.
    /// </summary>
    public long TargetId { get; private set; } = long.MinValue;

    public void Initialize(ITransform target, long targetId, string message)
    {
        Initialize(target, message);
        TargetId = targetId;
        SetLocalPosition(DefaultPositionOffset);
        // Starts at nothing, from where the sequence lets it grow.
        SetLocalScale(0);
        _arrow.SceneObject.SetActive(true);
        _text.Text = message;
        _text.MaxWidth = MaxTextWidth;
        // Goes from large to small letters and stops at the first size whose text is lower than
        // 0.42. If none fits, the smallest, 0.1, stays.
        foreach (var size in TextSizes)
        {
            _text.Size = size;
            if (_text.TextSize.Y < BackgroundHeight)
                break;
        }

        // Follows the text measured at the chosen size, so it must come after the loop. A text 1.5
        // wide gives 1.5 + 2 * 0.14 = 1.78.
        _background.Transform.LocalScale = new Vector3(_text.TextSize.X + 2 * Margin, BackgroundHeight, 1);
        // 1 second to grow, 10 to wait and 1 to shrink: the event comes 12 seconds after the
        // start.
        _scaling = Tweens.Sequence().Append(ScaleTo(Vector3.One)).AppendInterval(DelayBeforeFadeOutInSeconds).Append(ScaleTo(Vector3.Zero));
        // The event is read on completion, so a handler added after Initialize is called too.
        _scaling.OnComplete(() => FadeOutCompleted?.Invoke(this));
    }

    public void PlayMoveUp()
    {
        _arrow.SceneObject.SetActive(false);
        // Two moves at once would both write the local position, so the running one ends first.
        _moving?.Kill(true);
        var transform = Obj.Transform;
        // The move is relative: from a height of 2.35 the bubble rises to 2.81.
        _moving = Tweens.By(() => transform.LocalPosition, place => transform.LocalPosition = place, Vector3.UnitY * WidgetHeight, MoveUpDurationInSeconds)
            .SetEase(Ease.InCubic);
    }

    public void UpdateRotation(Transform camera)
    {
        if (Enabled)
            Obj.Transform.Rotation = camera.Rotation;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Subscribers are dropped with each return, so whoever takes a bubble from the pool must
        // subscribe again.
        FadeOutCompleted = null;
        TargetId = long.MinValue;
        // A sequence left running would go on scaling the bubble under its next owner.
        _scaling?.Kill();
        _moving?.Kill();
        (_scaling, _moving) = (null, null);
    }

    protected override ITransform? GetPoolParent() => _defaultParent;

    private ValueTween<Vector3> ScaleTo(Vector3 scale)
    {
        var transform = Obj.Transform;
        return Tweens.To(() => transform.LocalScale, value => transform.LocalScale = value, scale, ScaleDurationInSeconds).SetEase(Ease.InCubic);
    }
}
