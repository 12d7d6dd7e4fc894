using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui;

namespace Showcase;

/// <summary>An interface root with its camera, before a dark background.</summary>
internal static class Interface
{
    public static UiRoot Create(Stage stage)
    {
        stage.Camera.BackgroundColor = Color.FromHex("2A3038");
        stage.Frames = 6;
        var root = new SceneObject("UIRoot") { Layer = Layers.Ui }.AddComponent<UiRoot>();
        new SceneObject("Camera", root.SceneObject).AddComponent<UiCamera>();
        return root;
    }
}
