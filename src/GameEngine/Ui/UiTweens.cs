/*
 * Each tween here pairs a start and an end with a Value that reads and writes the live state of
 * its object. UiTween advances the factor, eases it and hands it to Apply, which blends From and
 * To and stores the result through Value. SetStartToCurrentValue goes the other way and takes the
 * live state as From. The static Begin methods rely on this order: the base resets the tween and
 * takes the start, then the end is set, and only then does it start.
 */
using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui;

/// <summary>Fades the rect of its object.</summary>
public sealed class TweenAlpha : UiTween
{
    private UiRect? _rect;

    public float From { get; set; } = 1;

    public float To { get; set; } = 1;

    public float Value
    {
        // An object without a rect reads as 1, and writing to it does nothing.
        get => Rect?.Alpha ?? 1;
        set
        {
            if (Rect is { } rect)
                rect.Alpha = value;
        }
    }

    /// <summary>
    /// Looked up at first use and then kept; a failed search is repeated at the next access.
    /// </summary>
    private UiRect? Rect => _rect ??= GetComponent<UiRect>();

    public static TweenAlpha Begin(SceneObject target, float duration, float alpha)
    {
        var tween = Begin<TweenAlpha>(target, duration);
        tween.To = alpha;
        // Must come last: with a duration of 0 it finishes at once and applies To.
        tween.Start();
        return tween;
    }

    public override void SetStartToCurrentValue() => From = Value;

    protected override void Apply(float part) => Value = float.Lerp(From, To, part);
}

/// <summary>Dyes the widget of its object.</summary>
public sealed class TweenColor : UiTween
{
    private Widget? _widget;

    public Color From { get; set; } = Color.White;

    public Color To { get; set; } = Color.White;

    public Color Value
    {
        get => Widget?.Color ?? Color.White;
        set
        {
            if (Widget is { } widget)
                widget.Color = value;
        }
    }

    private Widget? Widget => _widget ??= GetComponent<Widget>();

    public static TweenColor Begin(SceneObject target, float duration, Color color)
    {
        var tween = Begin<TweenColor>(target, duration);
        tween.To = color;
        tween.Start();
        return tween;
    }

    public override void SetStartToCurrentValue() => From = Value;

    protected override void Apply(float part) => Value = From + (To - From) * part;
}

/// <summary>Moves its object, in its parent's space. Works on any object, not only in the interface.</summary>
public sealed class TweenPosition : UiTween
{
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    /// <summary>What is added to the straight line, by the part of the way.</summary>
    public Func<float, Vector3>? Detour { get; set; }

    public Vector3 Value
    {
        get => Transform.LocalPosition;
        set => Transform.LocalPosition = value;
    }

    public override void SetStartToCurrentValue() => From = Value;

    /// <summary>
    /// The detour gets the eased part and is added at the ends too, so the object stops exactly at
    /// To only if the detour is zero at 1.
    /// </summary>
    protected override void Apply(float part) => Value = Vector3.Lerp(From, To, part) + (Detour?.Invoke(part) ?? Vector3.Zero);
}

/// <summary>Turns its object by Euler degrees. Works on any object, not only in the interface.</summary>
public sealed class TweenRotation : UiTween
{
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    public Quaternion Value
    {
        get => Transform.LocalRotation;
        set => Transform.LocalRotation = value;
    }

    public override void SetStartToCurrentValue() => From = Transform.LocalEulerAngles;

    /// <summary>
    /// Blends the angles, not the quaternions: from 350 to 10 it turns back through 180 at half
    /// way, and from 0 to 360 it makes a full turn.
    /// </summary>
    protected override void Apply(float part) => Value = Rotations.FromEuler(Vector3.Lerp(From, To, part));
}

/// <summary>Scales its object.</summary>
public sealed class TweenScale : UiTween
{
    public Vector3 From { get; set; } = Vector3.One;

    public Vector3 To { get; set; } = Vector3.One;

    public Vector3 Value
    {
        get => Transform.LocalScale;
        set => Transform.LocalScale = value;
    }

    public override void SetStartToCurrentValue() => From = Value;

    protected override void Apply(float part) => Value = Vector3.Lerp(From, To, part);
}
