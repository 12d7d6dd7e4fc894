/*
 * Finds, changes and destroys what lies below a transform. The searches by name and tag filter
 * Descendants, a lazy walk that leaves out the starting transform itself. Work on components goes
 * through GetComponentsInChildrenRecursively, which asks the scene object and copies the answer
 * into an array.
 */
using GameEngine.Scene;

namespace Voxmoor;

/// <summary>Works on a transform's whole subtree, inactive objects included.</summary>
public static partial class TransformExtensions
{
    public static void ChangeLayersRecursively(this Transform parent, string layerName) =>
        parent.ChangeLayersRecursively(Layers.NumberOf(layerName));

    public static void ChangeLayersRecursively(this Transform parent, int layer) => parent.SceneObject.SetLayerRecursively(layer);

    /// <summary>The first descendant of that name, depth first.</summary>
    public static Transform? FindChildRecursively(this Transform parent, string name) =>
        Descendants(parent).FirstOrDefault(child => child.SceneObject.Name == name);

    /// <summary>
    /// Null when nothing has the tag. The walk stops at the first hit, so with several of them the
    /// order of the children decides.
    /// </summary>
    public static Transform? FindChildTagRecursively(this Transform parent, string tag) =>
        Descendants(parent).FirstOrDefault(child => child.SceneObject.Tag == tag);

    /// <summary>
    /// Walks the whole subtree and gives an empty array when there is no match.
    /// </summary>
    public static Transform[] FindChildrenRecursively(this Transform parent, string name) =>
        [.. Descendants(parent).Where(child => child.SceneObject.Name == name)];

    /// <summary>The names from the root down, joined by "/".</summary>
    public static string GetPath(this Transform transform) => transform.SceneObject.Path;

    /// <summary>Puts the object at the parent's origin with scale 1; the rotation stays.</summary>
    public static void SetParentTransform(this Transform transform, Transform? parent)
    {
        // Local values are relative to the parent, so they are set once the new one is in place.
        transform.SetParent(parent);
        transform.LocalScale = Vector3.One;
        transform.LocalPosition = Vector3.Zero;
    }

    public static T[] GetComponentsInChildrenRecursively<T>(this Transform parent) where T : class
    {
        ArgumentNullException.ThrowIfNull(parent);
        return [.. parent.SceneObject.GetComponentsInChildren<T>(true)];
    }

    public static void DestroyComponentRecursively<T>(this Transform trans) where T : Component
    {
        // The array is complete before the first component is destroyed, so destroying can't
        // disturb the search.
        foreach (var component in trans.GetComponentsInChildrenRecursively<T>())
            component.Destroy();
    }

    private static IEnumerable<Transform> Descendants(Transform parent)
    {
        // Checked outside the iterator, whose body runs only when someone starts to enumerate; a
        // null parent is thus reported at the call itself.
        ArgumentNullException.ThrowIfNull(parent);
        return Walk(parent);

        static IEnumerable<Transform> Walk(Transform at)
        {
            foreach (var child in at.Children)
            {
                // A child comes before its own children and those before its next sibling: if A
                // holds B and C, and D follows A, the order is A, B, C, D.
                yield return child;
                foreach (var below in Walk(child))
                    yield return below;
            }
        }
    }
}
