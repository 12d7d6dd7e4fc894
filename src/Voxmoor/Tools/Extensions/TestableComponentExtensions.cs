/*
 * Gives components short ways to read and change the transform of their object. The getters,
 * SetPosition and SetRotation go straight to component.Obj.Transform, while the local setters and
 * the parenting go through the component's own methods. Local values are relative to the parent,
 * the others to the world.
 */
using GameEngine.Scene;
using Testables.Impl;
using Testables.Interface;

namespace Voxmoor.Tools.Extensions;

public static class TestableComponentExtensions
{
    public static Vector3 GetLocalPosition(this ITestableComponent component) => component.Obj.Transform.LocalPosition;

    public static Vector3 GetLocalScale(this ITestableComponent component) => component.Obj.Transform.LocalScale;

    public static Vector3 GetPosition(this ITestableComponent component) => component.Obj.Transform.Position;

    public static Quaternion GetRotation(this ITestableComponent component) => component.Obj.Transform.Rotation;

    public static void SetPosition(this ITestableComponent component, Vector3 position) => component.Obj.Transform.Position = position;

    public static void SetRotation(this ITestableComponent component, Quaternion rotation) => component.Obj.Transform.Rotation = rotation;

    /// <summary>Where the component's object stands in the scene.</summary>
    public static string GetPath(this ITestableComponent component) => component.Obj.Transform.Transform.GetPath();

    /// <summary>Sets z to 0.</summary>
    public static void SetLocalPosition(this ITestableComponent component, float x, float y) =>
        component.SetLocalPosition(new Vector3(x, y, 0));

    /// <summary>Sets z to 0.</summary>
    public static void SetLocalPosition(this ITestableComponent component, float x) =>
        component.SetLocalPosition(new Vector3(x, component.GetLocalPosition().Y, 0));

    /// <summary>
    /// Reads the whole vector, replaces y in the copy and writes it back, so x and z stay as they
    /// are. The overloads above set z to 0 instead.
    /// </summary>
    public static void SetLocalPositionY(this ITestableComponent component, float y) =>
        component.SetLocalPosition(component.GetLocalPosition() with { Y = y });

    public static void SetLocalPositionZ(this ITestableComponent component, float z) =>
        component.SetLocalPosition(component.GetLocalPosition() with { Z = z });

    /// <summary>Lays a component out next to the last one; the first one stays where it is.</summary>
    public static void SetAfter(this ITestableComponent component, SetAfterDirection direction, ITestableComponent? lastItem, float offset)
    {
        // Without a last item nothing is moved. Otherwise the place is worked out from the last
        // item's local position, so both components should have the same parent. The component's
        // own z is handed over, not the last item's.
        if (lastItem != null)
            component.SetLocalPosition(Extensions.PositionAfter(direction, lastItem.GetLocalPosition(), component.GetLocalPosition().Z, offset));
    }

    /// <summary>
    /// Wraps the scene object as a transform and uses a scale of 1.
    /// </summary>
    public static void SetParentTransform(this ITestableComponent component, SceneObject parent) =>
        component.SetParentTransform(new EngineTransform(parent), 1);

    /// <summary>Places the component at the parent's origin, unturned.</summary>
    public static void SetParentTransform(this ITestableComponent component, ITransform parent, float scale)
    {
        // The parent comes first, because the scale, position and rotation set after it are local
        // and count from the new parent.
        component.SetParent(parent);
        component.SetLocalScale(scale);
        component.SetLocalPosition(Vector3.Zero);
        component.SetLocalRotation(Quaternion.Identity);
    }
}
