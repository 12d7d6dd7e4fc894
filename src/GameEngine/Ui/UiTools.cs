using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui;

/// <summary>Helpers for whole groups of widgets.</summary>
public static class UiTools
{
    /// <summary>The box around all widgets of an object and below it, in its own space.</summary>
    public static Bounds CalculateRelativeWidgetBounds(Transform of, bool includeInactive = false) =>
        CalculateRelativeWidgetBounds(of, of, includeInactive);

    /// <summary>The box around all widgets of the content and below it, in another object's space. Without widgets it is empty.</summary>
    public static Bounds CalculateRelativeWidgetBounds(Transform relativeTo, Transform content, bool includeInactive = false)
    {
        var min = new Vector3(float.MaxValue);
        var max = new Vector3(float.MinValue);
        var pass = UiLayout.NextPass();
        // Else the first widget that settles what it hangs on would move the space in which it is measured.
        relativeTo.SceneObject.GetComponentInParent<UiRect>()?.Settle(pass);
        var toLocal = relativeTo.WorldToLocal;
        Enclose(content, content, toLocal, includeInactive, pass, ref min, ref max);
        return min.X > max.X ? default : Bounds.FromMinMax(min, max);
    }

    /// <summary>Shifts the depth of everything under an object: of its panels when it has any, else of its widgets.</summary>
    /// <returns>How many were shifted.</returns>
    public static int AdjustDepth(SceneObject obj, int by)
    {
        var panels = obj.GetComponentsInChildren<Panel>(includeInactive: true);
        if (panels.Count > 0)
        {
            foreach (var panel in panels)
                panel.Depth += by;
            return panels.Count;
        }

        var widgets = obj.GetComponentsInChildren<Widget>(includeInactive: true);
        foreach (var widget in widgets)
            widget.Depth += by;
        return widgets.Count;
    }

    private static void Enclose(Transform at, Transform content, in Matrix4x4 toLocal, bool includeInactive, int pass, ref Vector3 min, ref Vector3 max)
    {
        if (!includeInactive && !at.SceneObject.ActiveSelf || !at.SceneObject.IsAlive)
            return;
        if (at != content && at.SceneObject.InterfacePanel is { HasClipping: true } panel)
        {
            Enclose(panel, toLocal, pass, ref min, ref max);
            return;
        }

        if (at.SceneObject.InterfaceRect is Widget { Enabled: true } widget)
            Enclose(widget, toLocal, pass, ref min, ref max);
        var children = at.Children;
        for (var i = 0; i < children.Count; i++)
            Enclose(children[i], content, toLocal, includeInactive, pass, ref min, ref max);
    }

    private static void Enclose(UiRect rect, in Matrix4x4 toLocal, int pass, ref Vector3 min, ref Vector3 max)
    {
        rect.Settle(pass); // What was built in this frame may not have its size yet.
        var to = rect.Transform.LocalToWorld * toLocal;
        foreach (var corner in rect.LocalCorners)
        {
            var local = Vector3.Transform(corner, to);
            min = Vector3.Min(min, local);
            max = Vector3.Max(max, local);
        }
    }
}
