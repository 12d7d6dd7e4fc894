/*
 * While enabled, adds a pass to the camera on the same object that runs after everything else. For
 * each active group with a visible target, the pass draws the targets' silhouettes into a mask
 * texture, then lays a border in the group's colour over the camera's picture. The groups share
 * one mask, so each has to be finished before the next wipes it.
 */
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>Draws a border around the targets of all <see cref="OutlineGroup"/>s, in the picture of the camera on the same object.</summary>
public sealed class OutlineEffect : Behaviour
{
    private readonly Material _silhouette = new("Effects/Silhouette");
    private readonly Material _border = new("Effects/SilhouetteBorder");
    private RenderTexture? _mask;
    private Camera? _camera;

    /// <summary>Width of the border in pixels, on a screen 720 pixels high.</summary>
    public float DilateShift { get; set; } = 1;

    /// <summary>Pixels in which the border fades.</summary>
    public float BlurShift { get; set; } = 1;

    protected internal override void OnEnabled()
    {
        _camera = GetComponent<Camera>();
        _camera?.AddPass(CameraEvent.AfterEverything, Draw);
    }

    protected internal override void OnDisabled() => _camera?.RemovePass(Draw);

    protected override void CleanUp()
    {
        _mask?.Destroy();
        _silhouette.Destroy();
        _border.Destroy();
    }

    private void Draw(RenderContext context)
    {
        if (DilateShift <= 0 || !OutlineGroup.Active.Exists(static group => group.HasVisibleTarget))
            return;
        // The widths are meant for 720 pixels, so at a height of 1440 both shifts double.
        var scale = context.PixelRect.Height / 720;
        var (width, height) = ((int)context.PixelRect.Width, (int)context.PixelRect.Height);
        _mask ??= new RenderTexture(width, height) { Name = "Outlined" };
        _mask.Resize(width, height);
        // The silhouette pass has its depth test off, so the camera's depth reaches it as a
        // texture; one copy serves all groups.
        _silhouette.SetTexture("_SceneDepth", context.CopyDepth());
        _border.MainTexture = _mask;
        foreach (var group in OutlineGroup.Active)
        {
            if (!group.HasVisibleTarget)
                continue;
            context.SetTarget(_mask);
            // Otherwise the shapes of the group before would get this group's colour too.
            context.Clear(Maths.Color.Clear);
            foreach (var target in group.Targets)
            {
                if (target is { IsAlive: true, IsVisible: true })
                    context.DrawRenderer(target, _silhouette);
            }

            context.SetTarget(null);
            _border.SetColor("_OutlineColor", group.Color);
            _border.SetFloat("_Outline", DilateShift * scale);
            _border.SetFloat("_Blur", BlurShift * scale);
            RenderContext.DrawFullScreen(_border);
        }
    }
}
