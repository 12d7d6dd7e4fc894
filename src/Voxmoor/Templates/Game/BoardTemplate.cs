using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Text;
using Voxmoor.View.Map;

namespace Voxmoor.Templates.Game;

/// <summary>Advertising boards: a wooden frame with a poster on either side. They shine by themselves, so they can be read at night.</summary>
internal static class BoardTemplate
{
    // Measures of a board that is 1 wide, from the middle of its lower edge.
    private const float Height = 0.86f, Thickness = 0.05f, Rim = 0.045f, CaptionHeight = 0.13f;

    /// <summary>Keeps a layer off the one behind it.</summary>
    private const float Gap = 0.006f;

    private static readonly Color Wood = Color.FromHex("8A6238"), DarkWood = Color.FromHex("3A2817");

    [Template("Map/NativeAds")]
    public static SceneObject NativeAds()
    {
        var template = new SceneObject("NativeAds").AddComponent<NativeAdsTemplate>();
        template.AdsAboveTrader = Board(template, "AdsAboveTrader", lowerEdge: 3, width: 1.5f);
        template.AdsAbovePrivateChest = Board(template, "AdsAbovePrivateChest", lowerEdge: 1.5f, width: 1);
        // Nobody tells which way a chest faces.
        template.AdsAbovePrivateChest.AddComponent<LookAtCamera>().AroundYAxis = true;
        template.AdsAbovePortal = Board(template, "AdsAbovePortal", lowerEdge: 4, width: 3);
        return template.SceneObject;
    }

    private static SceneObject Board(NativeAdsTemplate template, string name, float lowerEdge, float width)
    {
        var board = new SceneObject(name, template.SceneObject);
        board.Transform.LocalPosition = new Vector3(0, lowerEdge, 0);
        board.Transform.LocalScale = new Vector3(width);
        WorldObjectTemplates.Part(board, new Vector3(0, Height / 2, 0), new Vector3(1 - Rim, Height - Rim, Thickness), DarkWood);
        foreach (var side in (int[])[-1, 1])
        {
            WorldObjectTemplates.Part(board, new Vector3(side * (1 - Rim) / 2, Height / 2, 0), new Vector3(Rim, Height, 2 * Thickness), Wood);
            WorldObjectTemplates.Part(board, new Vector3(0, (Height + side * (Height - Rim)) / 2, 0), new Vector3(1 - 2 * Rim, Rim, 2 * Thickness), Wood);
            template.Planes.Add(Plane(board, side < 0 ? 0 : 180));
        }

        return board;
    }

    /// <summary>Faces a viewer who looks along its forward axis.</summary>
    private static AdPlane Plane(SceneObject board, float yaw)
    {
        var plane = new SceneObject("Plane", board).AddComponent<AdPlane>();
        plane.Transform.LocalRotation = Rotations.FromEuler(0, yaw, 0);
        const float right = 0.5f - Rim, bottom = Rim + CaptionHeight, top = Height - Rim, z = -Thickness / 2 - Gap;
        // Posters are nearly square: the plane shows their middle.
        const float cut = 0.12f;
        var mesh = new Mesh { Name = "Poster" };
        mesh.SetVertices([new(right, bottom, z), new(-right, bottom, z), new(-right, top, z), new(right, top, z)]);
        mesh.SetUVs(0, [new Vector2(1, cut), new(0, cut), new(0, 1 - cut), new(1, 1 - cut)]);
        mesh.SetQuads(1);
        plane.Renderer = plane.SceneObject.AddComponent<MeshRenderer>();
        plane.Renderer.Mesh = mesh;
        plane.Renderer.SharedMaterial = ResourceLibrary.Load<Material>("Materials/Poster");

        plane.Caption = new SceneObject("Caption", plane.SceneObject).AddComponent<TextMesh>();
        plane.Caption.Transform.LocalPosition = new Vector3(0, Rim + CaptionHeight / 2, z);
        plane.Caption.Color = ThemeColors.TitleText;
        plane.CaptionSize = new Vector2(2 * (right - Rim), 0.8f * CaptionHeight);
        return plane;
    }
}
