/*
 * Keeps a static list of box colliders and answers which object is topmost at a screen position.
 * Add and Remove maintain the list, and each collider stores its own position there. ObjectAt
 * turns the pixel into a world point, drops colliders that can't be hit and keeps the one with the
 * greatest depth tuple, whose widget part comes from DepthOf.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Events;

/// <summary>Finds what lies below a pointer. The order is the drawing order: panel depth first, then widget depth.</summary>
public static class UiHits
{
    private static readonly List<BoxCollider> Colliders = [];
    private static int _search;
    private static int _order;

    internal static void Add(BoxCollider collider)
    {
        // Grows with every Add and stays with the collider, because Remove reshuffles the list and
        // a position there can't tell which came later.
        collider.Order = ++_order;
        collider.Index = Colliders.Count;
        Colliders.Add(collider);
    }

    /// <summary>
    /// Fills the hole with the last entry instead of shifting the rest: taking index 1 out of four
    /// moves the entry at 3 to 1. The collider must be in the list, as its Index is used unchecked.
    /// </summary>
    internal static void Remove(BoxCollider collider)
    {
        var last = Colliders[^1];
        Colliders[collider.Index] = last;
        last.Index = collider.Index;
        Colliders.RemoveAt(Colliders.Count - 1);
    }

    /// <summary>The topmost object with a collider at these screen pixels.</summary>
    public static SceneObject? ObjectAt(Vector2 screen)
    {
        if (UiRoot.Active is not { } root)
            return null;
        var size = Screen.Size;
        if (screen.X < 0 || screen.Y < 0 || screen.X > size.X || screen.Y > size.Y)
            return null;
        var point = root.ScreenToWorld(screen);
        var world = new Vector2(point.X, point.Y);
        SceneObject? best = null;
        (int Panel, int PanelOrder, int Widget, int Order) bestDepth = default;
        // Panels asked during one call get the same number, and the next call brings a new one.
        _search++;
        for (var i = 0; i < Colliders.Count; i++)
        {
            var collider = Colliders[i];
            var obj = collider.SceneObject;
            var widget = obj.InterfaceRect as Widget;
            var panel = widget?.Panel ?? Panel.Of(obj);
            if (panel is not null)
            {
                if (!panel.TakesHits(world, _search, out var local))
                    continue;
                // Most are out of the question by the box of their widget, which needs no look at the tree.
                if (widget is not null && widget.Panel == panel && panel.IsUpToDate && !widget.Encloses(local) && collider.LiesIn(widget))
                    continue;
            }

            if (!collider.Holds(world) || IsInvisible(obj))
                continue;
            // Compared from left to right, the larger wins: (0, 1, 7, 2) beats (0, 1, 5, 9) by
            // widget depth.
            var depth = (panel?.Depth ?? 0, panel?.Order ?? 0, DepthOf(obj), collider.Order);
            if (best is not null && depth.CompareTo(bestDepth) < 0)
                continue;
            best = obj;
            bestDepth = depth;
        }

        return best;
    }

    private static bool IsInvisible(SceneObject obj) =>
        obj.GetComponentInParent<UiRect>() is { } rect && rect.FinalAlpha < 0.001f;

    /// <summary>The depth of the object's own widget, else the lowest below it.</summary>
    private static int DepthOf(SceneObject obj)
    {
        if (obj.GetComponent<Widget>() is { } own)
            return own.Depth;
        var lowest = int.MaxValue;
        FindLowest(obj, ref lowest);
        return lowest == int.MaxValue ? 0 : lowest;
    }

    /// <summary>
    /// Skips an inactive child, or one with its own panel, together with everything below it.
    /// </summary>
    private static void FindLowest(SceneObject obj, ref int lowest)
    {
        foreach (var child in obj.Transform.Children)
        {
            if (!child.SceneObject.ActiveSelf || child.SceneObject.InterfacePanel is not null)
                continue;
            if (child.SceneObject.InterfaceRect is Widget widget)
                lowest = Math.Min(lowest, widget.Depth);
            FindLowest(child.SceneObject, ref lowest);
        }
    }
}
