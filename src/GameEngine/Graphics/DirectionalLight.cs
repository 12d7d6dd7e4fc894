using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>
/// The sun or the moon as a source of shadows, shining along its forward axis. Brightness comes from the light map, so
/// this light only takes some of it away where something stands in between. The one enabled last counts.
/// </summary>
public sealed class DirectionalLight : Behaviour
{
    /// <summary>How far from the camera shadows are drawn.</summary>
    public const float ShadowDistance = 48;

    /// <summary>Shadows begin that far from the light's own plane.</summary>
    public const float ShadowNearPlane = 0.2f;

    private const int Side = 2048;
    private static readonly List<DirectionalLight> Active = [];
    private static readonly int[] Rows = [ShaderProperty.ToId("_ShadowX"), ShaderProperty.ToId("_ShadowY"), ShaderProperty.ToId("_ShadowZ")];
    private static readonly Material Caster = new("Effects/Shadow");
    private static DepthTexture? _map;

    /// <summary>How much light a shadow takes away, from 0 to 1.</summary>
    public float ShadowStrength { get; set; } = 0.35f;

    protected internal override void OnEnabled() => Active.Add(this);

    protected internal override void OnDisabled() => Active.Remove(this);

    /// <summary>Draws what the light sees around a camera. Only the main camera's picture has shadows.</summary>
    internal static void Prepare(Camera camera, Gl.Device device)
    {
        var light = Active.Count > 0 ? Active[^1] : null;
        var on = light is not null && camera.SceneObject.Tag == Camera.MainTag && !camera.Orthographic;
        ShaderGlobals.SetKeyword("SHADOWS", on);
        if (on)
            light!.Draw(camera, device);
    }

    private void Draw(Camera camera, Gl.Device device)
    {
        _map ??= new DepthTexture(Side, Side) { Name = "Shadows" };
        // Moving by whole texels keeps the edges still while the camera moves.
        var rotation = Transform.Rotation;
        var texel = 2 * ShadowDistance / Side;
        var local = Vector3.Transform(camera.Transform.Position, Quaternion.Inverse(rotation)) / texel;
        var center = Vector3.Transform(new Vector3(MathF.Round(local.X), MathF.Round(local.Y), MathF.Round(local.Z)) * texel, rotation);
        const float depth = 160;
        var eye = center - Vector3.Transform(Vector3.UnitZ, rotation) * (depth / 2);
        var matrix = Projections.View(eye, rotation) * Projections.Orthographic(ShadowDistance, 1, ShadowNearPlane, depth);
        var seen = new Frustum(matrix);
        device.SetDepthTarget(_map);
        device.SetCamera(matrix, eye);
        device.Clear(null);
        foreach (ref readonly var candidate in RendererList.Candidates)
        {
            var renderer = candidate.Renderer;
            if ((camera.CullingMask & candidate.LayerBit) == 0 || !seen.Intersects(candidate.Bounds) || !renderer.CastsShadows ||
                renderer.DrawnMesh is not { IsEmpty: false })
            {
                continue;
            }

            for (var part = 0; part < renderer.SharedMaterials.Length; part++)
                DrawPart(renderer, part, device);
        }

        ShaderGlobals.SetTexture("_ShadowMap", _map);
        ShaderGlobals.SetFloat("_ShadowStrength", ShadowStrength);
        ShaderGlobals.SetFloat("_ShadowReach", ShadowDistance);
        ShaderGlobals.Values.SetVector(Rows[0], new Vector4(matrix.M11, matrix.M21, matrix.M31, matrix.M41));
        ShaderGlobals.Values.SetVector(Rows[1], new Vector4(matrix.M12, matrix.M22, matrix.M32, matrix.M42));
        ShaderGlobals.Values.SetVector(Rows[2], new Vector4(matrix.M13, matrix.M23, matrix.M33, matrix.M43));
    }

    private static void DrawPart(Renderer renderer, int part, Gl.Device device)
    {
        // Blended things are too thin to darken the ground.
        if (renderer.SharedMaterials[part] is not { IsAlive: true } material || material.RenderQueue >= RenderQueues.Sky || material.Shader.Passes.Length == 0)
            return;
        Caster.MainTexture = material.MainTexture;
        Caster.SetFloat(ShaderProperty.Cutoff, material.RenderQueue >= RenderQueues.CutOut ? 0.5f : 0);
        device.Draw(renderer.DrawnMesh!, part, Caster, renderer.Placement, renderer.FindSlot(part), renderer.FindProperties(), renderer.BoneRows,
            renderer.IsMirrored);
    }
}
