using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;

namespace Voxmoor.TestSupport;

/// <summary>What a person in front of the screen can see of the interface.</summary>
public static class Sight
{
    private const float FaintestAlpha = 0.05f;

    /// <summary>The labels that are drawn.</summary>
    public static IEnumerable<Label> Labels => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Label>()).Where(IsDrawn);

    /// <summary>The objects of that name with a drawn widget on or below them.</summary>
    /// <param name="path">The names of the object and of as many of its parents as it takes, like "MainMenu/Play".</param>
    public static IEnumerable<SceneObject> Find(string path)
    {
        var names = path.Split('/');
        return SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Transform>())
            .Where(transform => Matches(transform, names) && transform.SceneObject.GetComponentsInChildren<Widget>().Any(IsDrawn))
            .Select(transform => transform.SceneObject);
    }

    /// <summary>Active, not faded out, and with its middle on the screen and within all clipping panels above it.</summary>
    public static bool IsDrawn(Widget widget)
    {
        if (!widget.Enabled || !widget.SceneObject.ActiveInHierarchy || widget.FinalAlpha < FaintestAlpha || UiRoot.Active is not { } root)
            return false;
        var corners = widget.WorldCorners;
        if (corners[0] == corners[2])
            return false;
        var middle = (corners[0] + corners[2]) / 2;
        var pixel = root.WorldToScreen(middle);
        return pixel == Vector2.Clamp(pixel, Vector2.Zero, Screen.Size) && Panel.Of(widget.SceneObject)?.Shows(new Vector2(middle.X, middle.Y)) == true;
    }

    /// <summary>The middle of an object's widgets, in pixels of the screen.</summary>
    public static Vector2 PlaceOf(SceneObject obj) =>
        UiRoot.Active!.WorldToScreen(obj.Transform.TransformPoint(UiTools.CalculateRelativeWidgetBounds(obj.Transform).Center));

    private static bool Matches(Transform? transform, string[] names)
    {
        for (var i = names.Length - 1; i >= 0; i--, transform = transform.Parent)
        {
            if (transform == null || transform.SceneObject.Name != names[i])
                return false;
        }

        return true;
    }
}
