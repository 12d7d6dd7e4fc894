using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui;

/// <summary>
/// Draws the interface with the camera on its object: first solid bodies that stand inside windows, with real depth, then all
/// panels in their order. A body hides what lies behind it, and lies behind what is nearer.
/// </summary>
public class UiCamera : Behaviour
{
    private static Material? _material;

    public Camera Camera { get; private set; } = null!;

    /// <summary>What widgets without a material of their own are drawn with.</summary>
    public static Material DefaultMaterial => _material is { IsAlive: true } material ? material : _material = new Material("UI/Widget");

    protected internal override void OnCreated()
    {
        Camera = SceneObject.GetOrAddComponent<Camera>();
        Camera.Orthographic = true;
        Camera.OrthographicSize = 1;
        Camera.Clear = CameraClear.DepthOnly;
        Camera.ShowsFog = false;
        Camera.CullingMask = Layers.Mask(Layers.Ui);
        Camera.Depth = 10;
        // Bodies and windows stand up to some thousand interface units before or behind the root's plane.
        Camera.Near = 0.1f;
        Camera.Far = 60;
        Camera.AddPass(CameraEvent.AfterOpaque, Draw);
        Place();
    }

    protected internal override void OnDestroyed() => Camera.RemovePass(Draw);

    protected internal override void OnLateUpdate() => Place();

    private void Place()
    {
        var center = SceneObject.GetComponentInParent<UiRoot>()?.Transform.Position ?? Vector3.Zero;
        Transform.Position = center - Vector3.UnitZ * 30;
        Transform.Rotation = Quaternion.Identity;
    }

    private void Draw(RenderContext context)
    {
        if (UiRoot.Active is not { } root)
            return;
        var panels = Panel.All;
        for (var i = 0; i < panels.Count; i++)
            Draw(context, root, panels[i]);
        context.SetScissor(null);
    }

    private void Draw(RenderContext context, UiRoot root, Panel panel)
    {
        var batches = panel.Batches;
        if (batches.Length == 0)
            return;
        var alpha = panel.FinalAlpha;
        if (alpha <= 0 || !panel.TryGetScissor(root, out var scissor))
            return;
        context.SetScissor(scissor);
        var matrix = panel.Transform.LocalToWorld;
        var correction = panel.SnapCorrection(root) * 2 / Screen.Height;
        matrix.M41 += correction.X;
        matrix.M42 += correction.Y;
        foreach (var batch in batches)
        {
            var properties = batch.Properties;
            if (batch.Texture is not null)
                properties.SetTexture(ShaderProperty.MainTex, batch.Texture);
            else
                properties.Remove(ShaderProperty.MainTex);
            properties.SetColor(ShaderProperty.Color, new Color(1, 1, 1, alpha));
            context.DrawMesh(batch.Mesh, 0, batch.Material ?? DefaultMaterial, matrix, properties);
        }
    }
}
