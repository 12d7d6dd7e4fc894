/*
 * Tweens the scale and colour of a dot in an endless loop while the component is enabled.
 * OnCreated records the resting scale and colour, OnEnabled starts the loop from JumpFromScale and
 * FromColor, and OnDisabled ends it and puts the recorded values back. Scales, colours and
 * duration are read in OnEnabled, so a change to them shows only after the next enabling.
 */
using GameEngine.Scene;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;

namespace Voxmoor.View.Game.Shared.Button;

/// <summary>A pulsing dot that marks a button with news.</summary>
public sealed class NotificationBadge : Behaviour
{
    private Vector3 _initialScale;
    private Color _initialColor;
    private Sequence? _sequence;

    public float JumpFromScale { get; set; } = 1;

    /// <summary>A factor on the badge's own scale.</summary>
    public float JumpToScale { get; set; } = 1;

    public Color FromColor { get; set; } = Color.Black;

    public Color ToColor { get; set; } = Color.White;

    /// <summary>Seconds of one pulse.</summary>
    public float Speed { get; set; } = 1;

    public Sprite DotSprite { get; set; } = null!;

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    protected override void OnCreated()
    {
        DotSprite ??= GetComponent<Sprite>()!;
        (_initialScale, _initialColor) = (Transform.LocalScale, DotSprite.Color);
    }

    protected override void OnEnabled()
    {
        _sequence?.Kill();
        // JumpFromScale is an absolute scale, while the goal is a multiple of the recorded one:
        // with a recorded scale of 2 and a JumpToScale of 1.5 the dot goes from 1 to 3.
        Transform.LocalScale = new Vector3(JumpFromScale);
        DotSprite.Color = FromColor;
        _sequence = Tweens.Sequence()
            .Append(Tweens.To(() => Transform.LocalScale, scale => Transform.LocalScale = scale, _initialScale * JumpToScale, Speed).SetEase(Ease.InOutElastic))
            .Join(Tweens.To(() => ToVector(DotSprite.Color), color => DotSprite.Color = new Color(color.X, color.Y, color.Z, color.W),
                ToVector(ToColor), Speed))
            .SetLoops(-1);
    }

    protected override void OnDisabled()
    {
        _sequence?.Kill();
        _sequence = null;
        DotSprite.Color = _initialColor;
        Transform.LocalScale = _initialScale;
    }

    private static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);
}
