/*
 * Builds a tool's icon in two forms under one root, a flat texture and a cube put together from
 * flat faces. The cube's group is turned once, and Face places each side in the group's own
 * unturned axes. References to the flat texture and the six faces go into the template.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.View.Shared.ToolButton;

namespace Voxmoor.Templates.View.Shared;

internal static class ToolIcon
{
    public const int Side = 64;

    /// <summary>Side of a cube that, seen over a corner, is as high as the icon.</summary>
    private const int CubeSide = 39;

    [Template("View/Shared/ToolIcon")]
    public static SceneObject Icon()
    {
        var root = Theme.Root("ToolIcon").Sized(Side, Side);
        var template = root.SceneObject.AddComponent<ToolIconTemplate>();
        template.Widget = root;
        template.FlatIconSprite = Theme.Texture(root, "FlatIcon").Sized(Side - 6, Side - 6);

        // Tilted by 30 degrees, the cube is 39 * cos 30 + 39 * √2 * sin 30 high, about 61, so it
        // fits in the icon's 64.
        var cube = Theme.Group(root, "Cube");
        // Turned to show a corner, and then tilted towards the eye.
        cube.Transform.LocalRotation = Rotations.FromEuler(-30, 0, 0) * Rotations.FromEuler(0, 45, 0);
        // The step of stairs lies on the farther half.
        const float half = CubeSide / 2f;
        template.IconLeftSprite = Face(cube, "Left", new Vector3(0, 0, -half), Vector3.Zero, CubeSide, CubeSide);
        template.IconRightSprite = Face(cube, "Right", new Vector3(half, 0, 0), new Vector3(0, -90, 0), CubeSide, CubeSide);
        template.IconTopSprite = Face(cube, "Top", new Vector3(0, half, 0), new Vector3(90, 0, 0), CubeSide, CubeSide);
        // The upper step fills the space from the middle to half in both y and z, so its faces
        // centre on half / 2, which is 9.75. CubeSide / 2 divides whole numbers and gives 19.
        template.IconTopLeftSprite = Face(cube, "TopLeft", new Vector3(0, half / 2, 0), Vector3.Zero, CubeSide, CubeSide / 2);
        template.IconTopRightSprite = Face(cube, "TopRight", new Vector3(half, half / 2, half / 2), new Vector3(0, -90, 0), CubeSide / 2, CubeSide / 2);
        template.IconTopTopSprite = Face(cube, "TopTop", new Vector3(0, half, half / 2), new Vector3(90, 0, 0), CubeSide, CubeSide / 2);
        return root.SceneObject;
    }

    private static TextureWidget Face(SceneObject cube, string name, Vector3 at, Vector3 turned, int width, int height)
    {
        var face = Theme.Texture(cube.Transform, name).Sized(width, height);
        face.Transform.LocalPosition = at;
        face.Transform.LocalEulerAngles = turned;
        return face;
    }
}
