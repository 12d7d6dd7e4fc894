/*
 * Turns the light offset of SunLightService into a brightness, a light map and the colours of sky,
 * fog and clouds. UpdateLight does this when the light level changes, and stores SkyBrightness,
 * SkyLightOffset and the map type, which GetLight and the colour methods read later. OnTick moves
 * the sky parts on each tick of the time controller, then chooses between the dynamic sky, the
 * plain skybox and none.
 */
using GameEngine.Graphics;
using Voxmoor.Enums.Environment;

namespace Voxmoor.Controller.Environment;

// The colours of the day.
public abstract partial class EnvironmentController
{
    private const string DynamicSkyShaderDirective = "DYNAMIC_SKY";
    private const float LightLevels = 15;

    private static readonly Color SkyColor = Color.FromBytes(126, 171, 255);
    private static readonly Color FogColor = Color.FromBytes(191, 214, 255);
    private static readonly Color InLavaColor = Color.FromBytes(185, 50, 50);
    private static readonly Color InWaterColor = Color.FromBytes(5, 129, 243);
    private static readonly Color CloudsColor = Color.White;
    private static readonly Color CloudsInWaterColor = Color.FromBytes(98, 161, 161);

    // Air, water, lava; air again as long as nobody knows.
    private static readonly Color[] FogColors = [FogColor, InWaterColor, InLavaColor, FogColor];
    private static readonly Color[] CloudsColors = [CloudsColor, CloudsInWaterColor, InLavaColor, CloudsColor];

    private TextureMapType _currentTextureMapType = TextureMapType.DayLight;
    private float _prevSkyLightOffset;

    /// <summary>0.1 at night, 1 by day.</summary>
    public float SkyBrightness { get; private set; } = 1;

    /// <summary>In light levels, 0 and less.</summary>
    public float SkyLightOffset { get; private set; }

    public Color32 GetBlockLight(Vector3i position)
    {
        // Block light 15 wins over an offset of 0 or less, so night doesn't dim this. The case
        // below has block light 0 and does darken at night.
        if (_map.DisableLightRecalculate)
            return GetLight(LightLevels, LightLevels);
        // Nothing shades what flies above the world.
        if (position.Y >= Model.Map.Map.MaxBlockY)
            return GetLight(LightLevels, 0);
        var cell = _map.GetBlockData(position);
        return GetLight(cell.SkyLight, cell.BlockLight);
    }

    /// <summary>
    /// Night lowers only the sky's share. With an offset of -11, sky light 15 and block light 7,
    /// the larger of 4 and 7 gives x = 7/15, while y = 15/15 keeps the undimmed sky light.
    /// </summary>
    public Color32 GetLight(float skyLight, float blockLight) => _textureMapService.GetPixel(
        _currentTextureMapType, new Vector2(MathF.Max(SkyLightOffset + skyLight, blockLight) / LightLevels, skyLight / LightLevels));

    /// <returns>Whether bodies should be lit anew.</returns>
    protected bool UpdateLight()
    {
        var offset = SunLightService.LightOffset;
        // An offset of 0 gives 1; -11 gives 0, which is raised to 0.1. Night vision plays no part
        // here, so it lights the land but leaves the sky dark.
        SkyBrightness = MathU.Clamp((offset + 11) / 11, 0.1f, 1);
        _currentTextureMapType = offset < 0 && !SunLightService.NightVision ? TextureMapType.NightLight : TextureMapType.DayLight;
        ShaderGlobals.SetTexture("_LightMap", _textureMapService.GetTextureMap(_currentTextureMapType));
        SkyLightOffset = SunLightService.NightVision ? 0 : offset;
        ShaderGlobals.SetFloat("_SkyLightOffset", SkyLightOffset / LightLevels);
        SkyBackgroundColor = _render.FogColor = GetFogColor();
        if (_cloudsController != null)
            _cloudsController.Color = GetCloudsColor();
        // Small steps add up: going from 0 to -1 returns false and keeps 0 stored, then -2 differs
        // from it by 2 and returns true.
        if (MathF.Abs(SkyLightOffset - _prevSkyLightOffset) <= 1)
            return false;
        _prevSkyLightOffset = SkyLightOffset;
        return true;
    }

    private void OnLightLevelChanged()
    {
        if (UpdateLight())
            RaiseSkyLightLevelChanged();
    }

    private Color32 GetFogColor() => (Color32)(FogColors[(int)_currentEnvironment] * SkyBrightness).WithAlpha(1);

    private Color GetCloudsColor() => (CloudsColors[(int)_currentEnvironment] * (Color)GetLight(LightLevels, 0)).WithAlpha(1);

    private Color GetSkyColor() => SkyColor * SkyBrightness;

    private void OnTick()
    {
        // Read before the sun is updated below, so Ratio is the one left by the last tick. The
        // pattern also rules out null for the later use of SunController.
        var isDynamicSky = !IsDisableNight && !_isWeatherEnabled && SunController is { Ratio: >= 0 };
        SunController?.Update();
        MoonController?.Update();
        StarsController?.Update();
        _cloudsController?.Update();
        var isSkybox = _isVisibleSky && !_isWeatherEnabled;
        _skyCameraController?.SetActiveSkybox(isSkybox);
        // Far land takes the colour of the sky behind it, or of the fog where there is none.
        var sky = isSkybox && _currentEnvironment == EnvironmentType.Air ? GetSkyColor().WithAlpha(1) : Color.Clear;
        ShaderGlobals.SetColor("_SkyColor", sky);
        if (isSkybox)
        {
            _render.SkyboxMaterial.SetColor("_SkyColor", sky);
            if (isDynamicSky && _currentEnvironment == EnvironmentType.Air)
            {
                ShaderGlobals.SetKeyword(DynamicSkyShaderDirective, true);
                ShaderGlobals.SetColor("_ScatteringColor", SunController!.GlowColor);
                var sun = SunController.LocalPosition;
                // Normalizing a zero vector would divide by zero, so a sun at the centre gives a
                // zero direction.
                ShaderGlobals.SetVector("_SunDir", new Vector4(sun.Length() > 0.00001f ? Vector3.Normalize(sun) : Vector3.Zero, 0));
                return;
            }
        }

        // Reached on each path but the dynamic one, so the keyword can't stay on once weather
        // begins or the camera dives.
        ShaderGlobals.SetKeyword(DynamicSkyShaderDirective, false);
    }
}
