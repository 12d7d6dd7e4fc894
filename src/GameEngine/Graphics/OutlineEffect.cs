using GameEngine.Scene;

namespace GameEngine.Graphics;

public enum OutlineQuality
{
    Low = 8,
    High = 16,
}

/// <summary>Draws a border around the targets of all <see cref="OutlineGroup"/>s, in the picture of the camera on the same object.</summary>
public sealed class OutlineEffect : Behaviour
{
    private readonly Material _silhouette = new("Effects/Silhouette");
    private readonly Material _border = new("Effects/SilhouetteBorder");
    private RenderTexture? _mask;
    private Camera? _camera;

    /// <summary>Width of the border in pixels, on a screen 720 pixels high.</summary>
    public float DilateShift { get; set; } = 1;

    /// <summary>How often the width is applied.</summary>
    public int DilateIterations { get; set; } = 1;

    public OutlineQuality DilateQuality { get; set; } = OutlineQuality.High;

    /// <summary>Pixels in which the border fades.</summary>
    public float BlurShift { get; set; } = 1;

    /// <summary>Size of the mask for each pixel of the picture.</summary>
    public float PrimaryRendererScale { get; set; } = 1;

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
        var scale = context.PixelRect.Height / 720;
        var (width, height) = ((int)(context.PixelRect.Width * PrimaryRendererScale), (int)(context.PixelRect.Height * PrimaryRendererScale));
        _mask ??= new RenderTexture(width, height) { Name = "Outlined" };
        _mask.Resize(width, height);
        _silhouette.SetTexture("_SceneDepth", context.CopyDepth());
        _border.MainTexture = _mask;
        _border.SetInt("_Directions", (int)DilateQuality);
        foreach (var group in OutlineGroup.Active)
        {
            if (!group.HasVisibleTarget)
                continue;
            context.SetTarget(_mask);
            context.Clear(Maths.Color.Clear);
            foreach (var target in group.Targets)
            {
                if (target is { IsAlive: true, IsVisible: true })
                    context.DrawRenderer(target, _silhouette);
            }

            context.SetTarget(null);
            _border.SetColor("_OutlineColor", group.Color);
            _border.SetFloat("_Outline", DilateShift * DilateIterations * scale);
            _border.SetFloat("_Blur", BlurShift * scale);
            context.DrawFullScreen(_border);
        }
    }
}
