/*
 * Extends the single-target anchor set by keeping the inherited target for the left side and
 * adding three more for the others. Constructors that are given targets or widgets lead to the one
 * with two arrays; those that read a rect or copy another set let the base take offsets and
 * relative positions, then fill in the three remaining targets.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Where the four sides of a widget hang, each on a target of its own.</summary>
public class AnchorAdvanced : AnchorAbsolute
{
    /// <summary>
    /// With zero offsets each side lies exactly on its relative position.
    /// </summary>
    public AnchorAdvanced(Transform? leftTarget, Transform? rightTarget, Transform? bottomTarget, Transform? topTarget, float[] relative)
        : this(leftTarget, rightTarget, bottomTarget, topTarget, [0, 0, 0, 0], relative)
    {
    }

    /// <summary>
    /// Both arrays run left, right, bottom, top and need at least four entries. The offsets are
    /// copied out, so the caller's array isn't kept.
    /// </summary>
    public AnchorAdvanced(
        Transform? leftTarget, Transform? rightTarget, Transform? bottomTarget, Transform? topTarget, int[] absolute, float[] relative)
        : base(leftTarget, absolute[0], absolute[1], absolute[2], absolute[3], relative) =>
        (Right, Bottom, Top) = (rightTarget, bottomTarget, topTarget);

    public AnchorAdvanced(Widget left, Widget right, Widget bottom, Widget top, int[] absolute, float[] relative)
        : this(left.Transform, right.Transform, bottom.Transform, top.Transform, absolute, relative)
    {
    }

    /// <summary>
    /// Hangs all four sides on the same target, as the base class does.
    /// </summary>
    public AnchorAdvanced(Transform? target, int[] absolute, float[] relative) : this(target, target, target, target, absolute, relative)
    {
    }

    public AnchorAdvanced(Transform? target, int leftAbsolute, int rightAbsolute, int bottomAbsolute, int topAbsolute, float[] relative)
        : this(target, [leftAbsolute, rightAbsolute, bottomAbsolute, topAbsolute], relative)
    {
    }

    public AnchorAdvanced(UiRect rect, int leftAbsolute, int rightAbsolute, int bottomAbsolute, int topAbsolute, float[] relative)
        : this(rect.Transform, leftAbsolute, rightAbsolute, bottomAbsolute, topAbsolute, relative)
    {
    }

    /// <summary>The anchors that a rect has now.</summary>
    public AnchorAdvanced(UiRect rect) : base(rect) =>
        (Right, Bottom, Top) = (rect.RightAnchor.Target, rect.BottomAnchor.Target, rect.TopAnchor.Target);

    public AnchorAdvanced(AnchorAdvanced orig) : base(orig) => (Right, Bottom, Top) = (orig.Right, orig.Bottom, orig.Top);

    /// <summary>
    /// The inherited Target under another name: setting either changes both.
    /// </summary>
    public Transform? Left
    {
        get => Target;
        set => Target = value;
    }

    public Transform? Right { get; set; }
    public Transform? Bottom { get; set; }
    public Transform? Top { get; set; }

    public bool IsFullyAnchored => Left != null && Right != null && Bottom != null && Top != null;

    /// <summary>
    /// Prints the offsets from the Absolute array, so changes made in it show here, while the base
    /// class prints the properties. The first call also creates that array.
    /// </summary>
    public override string ToString() =>
        $"{NameOf(Left)},{NameOf(Right)},{NameOf(Bottom)},{NameOf(Top)} - Abs:[{string.Join(',', Absolute)}] Rel:[{string.Join(',', Relative)}]";
}
