using GameEngine.Diagnostics;
using GameEngine.Loop;
using GameEngine.Timing;

namespace GameEngine.Graphics;

/// <summary>Draws a frame: every enabled camera in its order.</summary>
public static class Rendering
{
    /// <summary>Draw calls of the last frame.</summary>
    public static int DrawCalls { get; private set; }

    /// <summary>What the pictures and meshes on the graphics device take. May be read on any thread.</summary>
    public static long MemoryBytes => Gl.Device.Current?.Memory.Total ?? 0;

    /// <summary>Raised before each camera draws; its target may be changed here.</summary>
    public static event Action<Camera>? PreRender;

    /// <summary>Raised after each camera drew.</summary>
    public static event Action<Camera>? PostRender;

    /// <summary>Joins the frame loop. Once after each reset of the loop.</summary>
    public static void Install() => GameLoop.AddTo<Stages.Render>(DrawFrame);

    public static void DrawFrame()
    {
        ShaderGlobals.SetFloat("_EngineTime", FrameTime.Time);
        Gl.Device.Current?.BeginFrame();
        RendererList.Survey();
        var cameras = Camera.All;
        for (var i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            Raise(PreRender, camera);
            CameraRenderer.Draw(camera);
            Raise(PostRender, camera);
        }

        DrawCalls = Gl.Device.Current?.DrawCalls ?? 0;
        var renderers = RendererList.All;
        for (var i = renderers.Count - 1; i >= 0; i--)
        {
            if (i < renderers.Count)
                renderers[i].SetVisible(renderers[i].SeenInFrame == FrameTime.FrameCount);
        }
    }

    /// <summary>Copies a picture through a material, whose main texture it becomes, over a whole target or the window.</summary>
    public static void Copy(Texture source, RenderTexture? target, Material material)
    {
        if (Gl.Device.Current is not { } device)
            return;
        material.MainTexture = source;
        device.SetTarget(target, 0, 0, target?.Width ?? Screen.Width, target?.Height ?? Screen.Height);
        RenderContext.DrawFullScreen(material);
    }

    private static void Raise(Action<Camera>? handlers, Camera camera)
    {
        if (handlers == null)
            return;
        try
        {
            handlers(camera);
        }
        catch (Exception e)
        {
            EngineConsole.Exception(e, nameof(Rendering));
        }
    }
}
