using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Templates.View.Shared;

internal static class PlayerIcons
{
    /// <summary>In plain units; a body is two units high.</summary>
    private const float BodyScale = 80;

    [Template("View/Shared/PlayerIcon")]
    public static SceneObject PlayerIcon()
    {
        var root = Theme.Root("PlayerIcon").Sized(110, 180);
        Theme.MakeTappable(root);
        var swing = Theme.Group(root, "Model");
        swing.Transform.LocalPosition = new(0, -80, 0);
        var model = Theme.Group(swing.Transform, "Model");
        model.Transform.LocalScale = new(BodyScale);
        // Figures face away from the camera.
        model.Transform.LocalEulerAngles = new(0, 180, 0);
        return root.SceneObject;
    }
}
