using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>
/// Looks along its forward axis and draws the layers of its mask into the window or a texture. Points on the screen are
/// pixels from the lower left corner; in the viewport they run from 0 to 1. Their z is the distance in front.
/// </summary>
public sealed class Camera : Behaviour
{
    /// <summary>The tag of the camera that <see cref="Main"/> finds.</summary>
    public const string MainTag = "MainCamera";

    private static readonly List<Camera> Cameras = [];
    private readonly List<(CameraEvent Where, Action<RenderContext> Draw)> _passes = [];
    private float _depth;

    /// <summary>The enabled camera with the tag <see cref="MainTag"/>, if there is one.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in Cameras)
            {
                if (camera.IsAlive && camera.SceneObject.Tag == MainTag)
                    return camera;
            }

            return null;
        }
    }

    /// <summary>Enabled cameras in the order in which they draw.</summary>
    public static IReadOnlyList<Camera> All => Cameras;

    /// <summary>From the lower to the upper edge, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public bool Orthographic { get; set; }

    /// <summary>Half the height of what an orthographic camera sees.</summary>
    public float OrthographicSize { get; set; } = 5;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 300;

    public CameraClear Clear { get; set; } = CameraClear.SkyBox;

    public Color BackgroundColor { get; set; } = Color.Black;

    /// <summary>Lower ones draw first.</summary>
    public float Depth
    {
        get => _depth;
        set
        {
            if (_depth == value)
                return;
            _depth = value;
            if (Cameras.Remove(this))
                Insert();
        }
    }

    /// <summary>A bit for each layer that it draws.</summary>
    public int CullingMask { get; set; } = Layers.All;

    /// <summary>Off for what stands in no weather, such as bodies in windows.</summary>
    public bool ShowsFog { get; set; } = true;

    /// <summary>The part of the target that it fills, in 0..1.</summary>
    public Rect Viewport { get; set; } = Rect.Unit;

    /// <summary>Where it draws; the window when none is set.</summary>
    public RenderTexture? Target { get; set; }

    public int TargetWidth => Target?.Width ?? Screen.Width;

    public int TargetHeight => Target?.Height ?? Screen.Height;

    /// <summary>The viewport in pixels of the target.</summary>
    public Rect PixelRect => new(Viewport.X * TargetWidth, Viewport.Y * TargetHeight, Viewport.Width * TargetWidth, Viewport.Height * TargetHeight);

    public float Aspect => PixelRect is { Height: > 0 } rect ? rect.Width / rect.Height : 1;

    public Matrix4x4 View => Projections.View(Transform.Position, Transform.Rotation);

    public Matrix4x4 Projection => Orthographic
        ? Projections.Orthographic(OrthographicSize, Aspect, Near, Far)
        : Projections.Perspective(FieldOfView, Aspect, Near, Far);

    public Frustum Frustum => new(View * Projection);

    /// <summary>Draws here in every frame in which the camera draws, in the order of the calls.</summary>
    public void AddPass(CameraEvent where, Action<RenderContext> draw) => _passes.Add((where, draw));

    public void RemovePass(Action<RenderContext> draw) => _passes.RemoveAll(pass => pass.Draw == draw);

    /// <summary>Draws at once, enabled or not; for pictures that are made on command.</summary>
    public void Render()
    {
        RendererList.Survey();
        CameraRenderer.Draw(this);
    }

    public Vector3 WorldToViewportPoint(Vector3 world)
    {
        var view = Vector3.Transform(world, View);
        var clip = Vector4.Transform(view, Projection);
        var w = clip.W == 0 ? 1e-6f : clip.W;
        return new Vector3(clip.X / w * 0.5f + 0.5f, clip.Y / w * 0.5f + 0.5f, view.Z);
    }

    public Vector3 ViewportToWorldPoint(Vector3 viewport)
    {
        var halfHeight = Orthographic ? OrthographicSize : MathF.Tan(FieldOfView * Rotations.ToRadians / 2) * viewport.Z;
        var local = new Vector3((viewport.X * 2 - 1) * halfHeight * Aspect, (viewport.Y * 2 - 1) * halfHeight, viewport.Z);
        return Transform.Position + Vector3.Transform(local, Transform.Rotation);
    }

    public Vector3 ViewportToScreenPoint(Vector3 viewport) =>
        PixelRect is var rect ? new Vector3(rect.X + viewport.X * rect.Width, rect.Y + viewport.Y * rect.Height, viewport.Z) : default;

    public Vector3 ScreenToViewportPoint(Vector3 screen) =>
        PixelRect is var rect ? new Vector3((screen.X - rect.X) / rect.Width, (screen.Y - rect.Y) / rect.Height, screen.Z) : default;

    public Vector3 WorldToScreenPoint(Vector3 world) => ViewportToScreenPoint(WorldToViewportPoint(world));

    public Vector3 ScreenToWorldPoint(Vector3 screen) => ViewportToWorldPoint(ScreenToViewportPoint(screen));

    /// <summary>From the near plane through a point of the screen.</summary>
    public Ray ScreenPointToRay(Vector2 screen)
    {
        var near = ScreenToWorldPoint(new Vector3(screen, Near));
        var far = ScreenToWorldPoint(new Vector3(screen, Near + 1));
        return new Ray(near, Vector3.Normalize(far - near));
    }

    /// <summary>Corners of the view at a distance, in the camera's own space: bottom left, top left, top right, bottom right.</summary>
    public void GetFrustumCorners(float distance, Span<Vector3> corners)
    {
        var y = Orthographic ? OrthographicSize : MathF.Tan(FieldOfView * Rotations.ToRadians / 2) * distance;
        var x = y * Aspect;
        corners[0] = new Vector3(-x, -y, distance);
        corners[1] = new Vector3(-x, y, distance);
        corners[2] = new Vector3(x, y, distance);
        corners[3] = new Vector3(x, -y, distance);
    }

    internal void RunPasses(CameraEvent where, RenderContext context)
    {
        for (var i = 0; i < _passes.Count; i++)
        {
            if (_passes[i].Where != where)
                continue;
            try
            {
                _passes[i].Draw(context);
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, ToString());
            }
        }
    }

    protected internal override void OnEnabled() => Insert();

    protected internal override void OnDisabled() => Cameras.Remove(this);

    private void Insert()
    {
        var index = Cameras.Count;
        while (index > 0 && Cameras[index - 1]._depth > _depth)
            index--;
        Cameras.Insert(index, this);
    }
}
