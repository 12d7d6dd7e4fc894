/*
 * Holds one target and, for each side, a relative position on it and an offset in whole units. The
 * constructors all end in the first one, which spreads the relative array over the properties;
 * Relative and Absolute gather them into arrays again. Taken from a rect, the left anchor's target
 * stands for all four sides.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Where the four sides of a widget hang on one target. Arrays are in the order left, right, bottom, top.</summary>
public class AnchorAbsolute
{
    /// <summary>
    /// Null until Absolute is first read. From then on the array and the four offset properties
    /// hold their values separately, and setting one leaves the other as it was.
    /// </summary>
    private int[]? _absolute;

    public AnchorAbsolute(Transform? target, int leftAbsolute, int rightAbsolute, int bottomAbsolute, int topAbsolute, float[] relative)
    {
        // The relative array needs at least four entries, or this throws.
        Target = target;
        (LeftAbsolute, RightAbsolute, BottomAbsolute, TopAbsolute) = (leftAbsolute, rightAbsolute, bottomAbsolute, topAbsolute);
        (LeftRelative, RightRelative, BottomRelative, TopRelative) = (relative[0], relative[1], relative[2], relative[3]);
    }

    public AnchorAbsolute(UiRect rect, int leftAbsolute, int rightAbsolute, int bottomAbsolute, int topAbsolute, float[] relative)
        : this(rect.Transform, leftAbsolute, rightAbsolute, bottomAbsolute, topAbsolute, relative)
    {
    }

    /// <summary>The anchors that a rect has now.</summary>
    public AnchorAbsolute(UiRect rect) : this(
        rect.LeftAnchor.Target, rect.LeftAnchor.Absolute, rect.RightAnchor.Absolute, rect.BottomAnchor.Absolute, rect.TopAnchor.Absolute,
        [rect.LeftAnchor.Relative, rect.RightAnchor.Relative, rect.BottomAnchor.Relative, rect.TopAnchor.Relative])
    {
    }

    /// <summary>
    /// Reads the offsets through the array, so changes made in it reach the copy. The target itself
    /// is shared.
    /// </summary>
    public AnchorAbsolute(AnchorAbsolute orig)
        : this(orig.Target, orig.Absolute[0], orig.Absolute[1], orig.Absolute[2], orig.Absolute[3], orig.Relative)
    {
    }

    public Transform? Target { get; set; }
    public float LeftRelative { get; set; }
    public float RightRelative { get; set; }
    public float TopRelative { get; set; }
    public float BottomRelative { get; set; }
    public int LeftAbsolute { get; set; }
    public int RightAbsolute { get; set; }
    public int BottomAbsolute { get; set; }
    public int TopAbsolute { get; set; }

    /// <summary>
    /// A new array at each read: writing into it changes nothing here.
    /// </summary>
    public float[] Relative => [LeftRelative, RightRelative, BottomRelative, TopRelative];

    /// <summary>Made at the first read and then kept: callers may change it to change the set.</summary>
    public int[] Absolute => _absolute ??= [LeftAbsolute, RightAbsolute, BottomAbsolute, TopAbsolute];

    public override string ToString() =>
        $"{NameOf(Target)} - {LeftAbsolute},{RightAbsolute},{BottomAbsolute},{TopAbsolute}:" +
        $"Left to {Horizontal(LeftRelative)}, Right to {Horizontal(RightRelative)}, " +
        $"Bottom to {Vertical(BottomRelative)}, Top to {Vertical(TopRelative)}";

    protected static string NameOf(Transform? target) => target?.SceneObject.Name ?? "null";

    /// <summary>
    /// Only exactly 0 and 1 count as edges; 0.25 is called center as well.
    /// </summary>
    private static string Horizontal(float relative) => relative == 0 ? "left" : relative == 1 ? "right" : "center";

    private static string Vertical(float relative) => relative == 0 ? "bottom" : relative == 1 ? "top" : "center";
}
