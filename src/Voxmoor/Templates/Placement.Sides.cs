using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

// Single sides of a part. A share is 0 at the left or lower edge of the target and 1 at the other; offsets count right and up.
public static partial class Placement
{
    /// <summary>Narrows a part to the stretch between two shares of the width that it has, with a gap towards its neighbours.</summary>
    public static T Between<T>(this T part, float from, float to, float gap = Gaps.Medium) where T : Component
    {
        var rect = RectOf(part);
        var (left, right, half) = (rect.LeftAnchor.Absolute, rect.RightAnchor.Absolute, Offset(part, gap / 2));
        rect.LeftAnchor.Set(from, At(from) + (from == 0 ? 0 : half));
        rect.RightAnchor.Set(to, At(to) - (to == 1 ? 0 : half));
        return part;

        int At(float share) => (int)MathF.Round(float.Lerp(left, right, share));
    }

    /// <summary>Hangs a part on its parent; a root on whatever it will be anchored to, since its view only changes the target.</summary>
    public static T Hang<T>(this T part, float left, float leftOffset, float right, float rightOffset, float bottom, float bottomOffset,
        float top, float topOffset) where T : Component
    {
        var target = part.Transform.Parent;
        return part.LeftAt(target, left, leftOffset).RightAt(target, right, rightOffset).BottomAt(target, bottom, bottomOffset).TopAt(target, top, topOffset);
    }

    /// <summary>Gives one side of a placed part another distance from the same edge of its target.</summary>
    public static T FromLeft<T>(this T part, float distance) where T : Component => part.LeftAt(0, distance);

    public static T FromRight<T>(this T part, float distance) where T : Component => part.RightAt(1, -distance);

    public static T FromBottom<T>(this T part, float distance) where T : Component => part.BottomAt(0, distance);

    public static T FromTop<T>(this T part, float distance) where T : Component => part.TopAt(1, -distance);

    /// <summary>Moves one side of a placed part to a share of its target.</summary>
    public static T LeftAt<T>(this T part, float share, float offset = 0) where T : Component => Move(part, RectOf(part).LeftAnchor, share, offset);

    public static T RightAt<T>(this T part, float share, float offset = 0) where T : Component => Move(part, RectOf(part).RightAnchor, share, offset);

    public static T BottomAt<T>(this T part, float share, float offset = 0) where T : Component => Move(part, RectOf(part).BottomAnchor, share, offset);

    public static T TopAt<T>(this T part, float share, float offset = 0) where T : Component => Move(part, RectOf(part).TopAnchor, share, offset);

    /// <summary>Ties one side to any other widget.</summary>
    public static T LeftAt<T>(this T part, Component? target, float share, float offset = 0) where T : Component =>
        Tie(part, RectOf(part).LeftAnchor, target, share, offset);

    public static T RightAt<T>(this T part, Component? target, float share, float offset = 0) where T : Component =>
        Tie(part, RectOf(part).RightAnchor, target, share, offset);

    public static T BottomAt<T>(this T part, Component? target, float share, float offset = 0) where T : Component =>
        Tie(part, RectOf(part).BottomAnchor, target, share, offset);

    public static T TopAt<T>(this T part, Component? target, float share, float offset = 0) where T : Component =>
        Tie(part, RectOf(part).TopAnchor, target, share, offset);

    private static T Tie<T>(T part, AnchorPoint side, Component? target, float share, float offset) where T : Component
    {
        side.Target = target?.Transform;
        return Move(part, side, share, offset);
    }

    private static T Move<T>(T part, AnchorPoint side, float share, float offset) where T : Component
    {
        side.Set(share, Offset(part, offset));
        return part;
    }
}
