using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace Showcase;

/// <summary>What a page finds when it begins: an empty scene with a camera that looks north from a few steps away.</summary>
public sealed class Stage
{
    public Stage()
    {
        var holder = new SceneObject("Camera") { Tag = Camera.MainTag };
        Camera = holder.AddComponent<Camera>();
        Camera.Clear = CameraClear.SolidColor;
        Camera.BackgroundColor = new Color(0.36f, 0.52f, 0.72f);
        LookFrom(new Vector3(0, 2, -6), new Vector3(0, 1, 0));
    }

    public Camera Camera { get; }

    /// <summary>Frames to run before a picture is taken; set more for things that need time.</summary>
    public int Frames { get; set; } = 3;

    /// <summary>Does something when the scene has run for a few frames.</summary>
    public void Later(Action action, int frames = 3)
    {
        Camera.StartRoutine(Run());

        System.Collections.IEnumerator Run()
        {
            for (var i = 0; i < frames; i++)
                yield return null;
            action();
        }
    }

    public void LookFrom(Vector3 eye, Vector3 target)
    {
        Camera.Transform.Position = eye;
        Camera.Transform.LookAt(target);
    }

    public MeshRenderer Show(Mesh mesh, Vector3 at, params Material[] materials)
    {
        var obj = new SceneObject(mesh.Name);
        obj.Transform.Position = at;
        var renderer = obj.AddComponent<MeshRenderer>();
        renderer.Mesh = mesh;
        renderer.SharedMaterials = materials;
        return renderer;
    }
}
