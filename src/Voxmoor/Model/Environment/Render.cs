/*
 * Passes the scene's fog and sky settings through to the engine's global RenderSettings, so no
 * copy is kept here and a change made elsewhere shows at once. Fog is switched by a global shader
 * keyword, apart from its colour and distances, which keep their values while it is off.
 */
using GameEngine.Graphics;
using GameEngine.Ui;

namespace Voxmoor.Model.Environment;

/// <summary>The fog and the sky box of the whole scene.</summary>
public interface IRender
{
    void EnableFog();

    void DisableFog();

    Color32 FogColor { get; set; }

    float FogEndDistance { get; set; }

    float FogStartDistance { get; set; }

    Material SkyboxMaterial { get; set; }
}

public class Render : IRender
{
    private const string UsingFogShaderDirective = RenderSettings.FogKeyword;

    public Color32 FogColor
    {
        get => (Color32)RenderSettings.FogColor;
        set => RenderSettings.FogColor = value;
    }

    public float FogEndDistance
    {
        get => RenderSettings.FogEndDistance;
        set => RenderSettings.FogEndDistance = value;
    }

    public float FogStartDistance
    {
        get => RenderSettings.FogStartDistance;
        set => RenderSettings.FogStartDistance = value;
    }

    public Material SkyboxMaterial
    {
        // A missing or destroyed material is replaced by a new one, which is also stored, so later
        // reads return that same material.
        get => RenderSettings.SkyBox is { IsAlive: true } material ? material : RenderSettings.SkyBox = new Material("Sky/Box");
        set => RenderSettings.SkyBox = value;
    }

    public void EnableFog() => ShaderGlobals.SetKeyword(UsingFogShaderDirective, true);

    public void DisableFog()
    {
        ShaderGlobals.SetKeyword(UsingFogShaderDirective, false);
        // Without an active UI root, or a UiCamera beneath it, only the keyword changes.
        if (UiRoot.Active?.SceneObject.GetComponentInChildren<UiCamera>() is { } ui)
            ui.Camera.Clear = CameraClear.DepthOnly;
    }
}
