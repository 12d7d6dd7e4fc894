using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>Draws on behalf of a camera, in the order of the calls. Valid during the call that hands it over.</summary>
public sealed class RenderContext
{
    private static Mesh? _screenMesh;
    private DepthTexture? _depth;

    internal RenderContext()
    {
    }

    public Camera Camera { get; private set; } = null!;

    /// <summary>The camera's rectangle in pixels of its target.</summary>
    public Rect PixelRect { get; private set; }

    public void DrawMesh(Mesh mesh, int subMesh, Material material, in Matrix4x4 localToWorld, PropertyBlock? properties = null)
    {
        if (mesh.IsAlive)
            Gl.Device.Current?.Draw(mesh, subMesh, material, localToWorld, null, properties, default, mirrored: false);
    }

    /// <summary>Draws the parts of a renderer with another material.</summary>
    public void DrawRenderer(Renderer renderer, Material material)
    {
        _ = renderer.Bounds;
        for (var part = 0; part < (renderer.DrawnMesh?.SubMeshCount ?? 0); part++)
            DrawPart(renderer, part, material);
    }

    /// <summary>Limits what follows to a rectangle of pixels of the target; none lifts the limit.</summary>
    public void SetScissor(Rect? pixels) => Gl.Device.Current?.SetScissor(pixels);

    /// <summary>Wipes the target within the scissor rectangle, for things that need a fresh depth.</summary>
    public void Clear(Color color) => Gl.Device.Current?.Clear(color);

    /// <summary>Draws into a texture of the same size from now on; none: where the camera draws.</summary>
    public void SetTarget(RenderTexture? target)
    {
        if (Gl.Device.Current is not { } device)
            return;
        if (target == null)
            device.SetTarget(Camera.Target, (int)PixelRect.X, (int)PixelRect.Y, (int)PixelRect.Width, (int)PixelRect.Height);
        else
            device.SetTarget(target, 0, 0, target.Width, target.Height);
    }

    /// <summary>The distances of what the camera drew so far. Reused by the next call.</summary>
    internal Texture CopyDepth()
    {
        var (width, height) = ((int)PixelRect.Width, (int)PixelRect.Height);
        _depth ??= new DepthTexture(width, height) { Name = "Copy of the depth" };
        _depth.Resize(width, height);
        Gl.Device.Current?.CopyDepth(_depth, (int)PixelRect.X, (int)PixelRect.Y);
        return _depth;
    }

    /// <summary>Fills the target; the shader gets corners from -1 to 1 and texture coordinates from 0 to 1.</summary>
    internal static void DrawFullScreen(Material material)
    {
        if (_screenMesh is not { IsAlive: true })
        {
            _screenMesh = new Mesh { Name = "Full screen" };
            _screenMesh.SetVertices([new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)]);
            _screenMesh.SetUVs(0, [new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
            _screenMesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        }

        Gl.Device.Current?.Draw(_screenMesh, 0, material, Matrix4x4.Identity, null, null, default, mirrored: false);
    }

    internal void Begin(Camera camera)
    {
        Camera = camera;
        PixelRect = camera.PixelRect;
    }

    internal static void DrawPart(Renderer renderer, int part, Material? material)
    {
        if (renderer.DrawnMesh is not { } mesh || material is not { IsAlive: true })
            return;
        Gl.Device.Current?.Draw(mesh, part, material, renderer.Placement, renderer.FindSlot(part), renderer.FindProperties(),
            renderer.BoneRows, renderer.IsMirrored);
    }
}
