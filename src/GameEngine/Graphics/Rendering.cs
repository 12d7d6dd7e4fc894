using GameEngine.Loop;

namespace GameEngine.Graphics;

/// <summary>Draws a frame: every enabled camera in its order.</summary>
public static class Rendering
{
    /// <summary>Draw calls of the last frame.</summary>
    public static int DrawCalls { get; private set; }

    /// <summary>Raised before the first camera draws.</summary>
    public static event Action? PreRender;

    /// <summary>Raised after the last camera drew.</summary>
    public static event Action? PostRender;

    /// <summary>Joins the frame loop. Once after each reset of the loop.</summary>
    public static void Install() => GameLoop.AddTo<Stages.Render>(DrawFrame);

    public static void DrawFrame()
    {
        ShaderGlobals.SetFloat("_EngineTime", FrameTime.Time);
        Gl.Device.Current?.BeginFrame();
        PreRender?.Invoke();
        var cameras = Camera.All;
        for (var i = 0; i < cameras.Count; i++) CameraRenderer.Draw(cameras[i]);
        PostRender?.Invoke();
        DrawCalls = Gl.Device.Current?.DrawCalls ?? 0;
        var renderers = RendererList.All;
        for (var i = renderers.Count - 1; i >= 0; i--)
            if (i < renderers.Count)
                renderers[i].SetVisible(renderers[i].SeenInFrame == FrameTime.FrameCount);
    }
}
