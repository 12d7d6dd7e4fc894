/*
 * Holds the registered box colliders and picks the topmost object at a screen position. ObjectAt
 * converts the pixel to a world point, walks the whole list and keeps the visible hit whose depth
 * tuple is greatest. The list's order matters, since it decides between hits of equal depth.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace GameEngine.Ui;

/// <summary>Finds what lies below a pointer. The order is the drawing order: panel depth first, then widget depth.</summary>
public static class UiHits
{
    private static readonly List<BoxCollider> Colliders = [];

    internal static void Add(BoxCollider collider) => Colliders.Add(collider);

    /// <summary>
    /// Searches the list from the start and closes the gap by shifting, so the remaining colliders
    /// keep their relative order.
    /// </summary>
    internal static void Remove(BoxCollider collider) => Colliders.Remove(collider);

    /// <summary>The topmost object with a collider at these screen pixels.</summary>
    public static SceneObject? ObjectAt(Vector2 screen)
    {
        if (UiRoot.Active is not { } root) return null;
        var size = Screen.Size;
        if (screen.X < 0 || screen.Y < 0 || screen.X > size.X || screen.Y > size.Y) return null;
        var point = root.ScreenToWorld(screen);
        var world = new Vector2(point.X, point.Y);
        SceneObject? best = null;
        (int Panel, int Order, int Widget, int Index) bestDepth = default;
        for (var i = 0; i < Colliders.Count; i++)
        {
            var collider = Colliders[i];
            if (!collider.Holds(world)) continue;
            var obj = collider.SceneObject;
            var panel = Panel.Of(obj);
            if (panel is not null && !panel.Shows(world)) continue;
            if (IsInvisible(obj)) continue;
            // The list index comes last, so with equal panel and widget values the collider added
            // later wins: (0, 1, 5, 8) beats (0, 1, 5, 3).
            var depth = (panel?.Depth ?? 0, panel?.Order ?? 0, DepthOf(obj), i);
            if (best is not null && depth.CompareTo(bestDepth) < 0) continue;
            best = obj;
            bestDepth = depth;
        }

        return best;
    }

    /// <summary>
    /// An object for which no rect is found counts as visible.
    /// </summary>
    private static bool IsInvisible(SceneObject obj) =>
        obj.GetComponentInParent<UiRect>() is { } rect && rect.FinalAlpha < 0.001f;

    /// <summary>The depth of the object's own widget, else the lowest below it.</summary>
    private static int DepthOf(SceneObject obj)
    {
        if (obj.GetComponent<Widget>() is { } own) return own.Depth;
        // Marks that no widget was found, in which case the depth becomes 0.
        var lowest = int.MaxValue;
        FindLowest(obj, ref lowest);
        return lowest == int.MaxValue ? 0 : lowest;
    }

    private static void FindLowest(SceneObject obj, ref int lowest)
    {
        foreach (var child in obj.Transform.Children)
        {
            // A child with its own panel ends the descent, so widgets below it don't count here.
            if (!child.SceneObject.ActiveSelf || child.SceneObject.InterfacePanel is not null) continue;
            if (child.SceneObject.InterfaceRect is Widget widget) lowest = Math.Min(lowest, widget.Depth);
            FindLowest(child.SceneObject, ref lowest);
        }
    }
}
