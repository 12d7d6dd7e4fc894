using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

// What is drawn over what.
public static partial class Placement
{
    /// <summary>Moves a part into another depth, within the window's 0 to 99.</summary>
    public static T Depth<T>(this T part, int depth) where T : Component
    {
        part.Widget().Depth = depth;
        return part;
    }

    /// <summary>Moves a part into another depth with all that is in it.</summary>
    public static T RaisedTo<T>(this T part, int depth) where T : Component
    {
        var by = depth - part.Widget().Depth;
        foreach (var panel in part.SceneObject.GetComponentsInChildren<Panel>(true))
            panel.Depth += by;
        foreach (var widget in part.SceneObject.GetComponentsInChildren<Widget>(true))
            widget.Depth += by;
        return part;
    }

    public static T Hidden<T>(this T part) where T : Component
    {
        part.SceneObject.SetActive(false);
        return part;
    }
}
