using GameEngine.Scene;

namespace Voxmoor.Tools.Extensions;

// Placing scene objects; the forms for components act on the component's object.
public static partial class Extensions
{
    public static Vector3 GetLocalPosition(this SceneObject obj) => obj.Transform.LocalPosition;

    public static void SetLocalPosition(this SceneObject obj, Vector3 position) => obj.Transform.LocalPosition = position;

    /// <summary>Resets z to 0.</summary>
    public static void SetLocalPositionX(this SceneObject obj, float x) =>
        obj.Transform.LocalPosition = new Vector3(x, obj.Transform.LocalPosition.Y, 0);

    /// <summary>Resets z to 0.</summary>
    public static void SetLocalPositionY(this SceneObject obj, float y) =>
        obj.Transform.LocalPosition = new Vector3(obj.Transform.LocalPosition.X, y, 0);

    public static void SetLocalScale(this SceneObject obj, Vector3 scale) => obj.Transform.LocalScale = scale;

    public static void SetLocalScale(this SceneObject obj, float scale) => obj.Transform.LocalScale = new Vector3(scale);

    public static void SetAfter(this SceneObject obj, SceneObject previous, Vector2 offset)
    {
        var last = previous.Transform.LocalPosition;
        obj.Transform.LocalPosition = new Vector3(last.X + offset.X, last.Y + offset.Y, 0);
    }

    /// <summary>Lays an object out next to the last one; the first one goes to the origin.</summary>
    public static void SetAfter(this SceneObject obj, SetAfterDirection direction, SceneObject? lastItem, float offset) =>
        obj.Transform.LocalPosition = lastItem == null
            ? Vector3.Zero
            : PositionAfter(direction, lastItem.Transform.LocalPosition, obj.Transform.LocalPosition.Z, offset);

    public static Vector3 GetLocalPosition(this Component component) => component.SceneObject.GetLocalPosition();

    public static void SetLocalPosition(this Component component, Vector3 position) => component.SceneObject.SetLocalPosition(position);

    public static void SetLocalPositionX(this Component component, float x) => component.SceneObject.SetLocalPositionX(x);

    public static void SetLocalPositionY(this Component component, float y) => component.SceneObject.SetLocalPositionY(y);

    public static void SetLocalScale(this Component component, Vector3 scale) => component.SceneObject.SetLocalScale(scale);

    public static void SetLocalScale(this Component component, float scale) => component.SceneObject.SetLocalScale(scale);

    public static void SetAfter(this Component component, Component previous, Vector2 offset) =>
        component.SceneObject.SetAfter(previous.SceneObject, offset);

    public static void SetAfter(this Component component, SetAfterDirection direction, Component? lastItem, float offset) =>
        component.SceneObject.SetAfter(direction, lastItem?.SceneObject, offset);

    internal static Vector3 PositionAfter(SetAfterDirection direction, Vector3 last, float ownZ, float offset) => direction switch
    {
        SetAfterDirection.Bottom => new Vector3(last.X, last.Y - offset, ownZ),
        SetAfterDirection.Top => new Vector3(last.X, last.Y + offset, ownZ),
        SetAfterDirection.Left => new Vector3(last.X - offset, last.Y, ownZ),
        SetAfterDirection.Right => new Vector3(last.X + offset, last.Y, ownZ),
        _ => throw new ArgumentOutOfRangeException(nameof(direction)),
    };
}
