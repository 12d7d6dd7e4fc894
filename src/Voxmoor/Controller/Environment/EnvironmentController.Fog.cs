/*
 * Finds the block at the camera, derives air, water or lava from it, and sets fog, clouds and sky
 * bodies to match. ChangeEnvironment leads to SetEnvironment on a change or when forced. In air
 * the fog end follows the look radius. ResetFogDistanceTo sets another distance and raises
 * _isNeedToUpdateFogDistance, which lets the next unforced SetFogDistancesAccordingToLookRadius
 * move the fog back over two seconds.
 */
using GameEngine.Graphics;
using GameEngine.Tweening;
using Voxmoor.Data;
using Voxmoor.Enums.Environment;
using Voxmoor.Model.Persistence;

namespace Voxmoor.Controller.Environment;

// Air, water and lava, and how far one sees in them.
public abstract partial class EnvironmentController
{
    private const float FogTweenSeconds = 2;
    private const float FogDepth = 12;
    private const float LavaFogEnd = 2;
    private const float WaterFogEnd = 19;
    private const float WaterBreathingFogEnd = 25;

    private Tween? _fogDistanceTweener;
    /// <summary>
    /// True from ResetFogDistanceTo until a tween to the look radius starts or Disable clears it; a
    /// forced call leaves it as it is.
    /// </summary>
    private bool _isNeedToUpdateFogDistance;

    public void ChangeEnvironment(bool force)
    {
        if (_cameraTransform == null)
            return;
        var environment = _map.GetBlockData(Vector3i.Engine2MapPosition(_cameraTransform.Position)).Id switch
        {
            Ids.WaterId or Ids.StillWaterId => EnvironmentType.Water,
            Ids.LavaId or Ids.StillLavaId => EnvironmentType.Lava,
            _ => EnvironmentType.Air,
        };
        if (force || environment != _currentEnvironment)
            SetEnvironment(environment, force);
    }

    public void SetFogDistancesAccordingToLookRadius(int lookRadius, bool forced)
    {
        if (_currentEnvironment != EnvironmentType.Air || !_isNeedToUpdateFogDistance && !forced)
            return;
        _render.SkyboxMaterial.SetFloat("_FogGradient", lookRadius);
        ShaderGlobals.SetFloat("_FogGradient", lookRadius);
        // 16 metres for each chunk: a radius of 8 puts the fog end at 128, and SetFog then starts
        // the fog at 116.
        var end = lookRadius * 16f;
        StopFogTween();
        if (forced)
        {
            SetFog(end);
            return;
        }

        _isNeedToUpdateFogDistance = false;
        _fogDistanceTweener = Tweens.To(() => _render.FogEndDistance, SetFog, end, FogTweenSeconds)
            .OnComplete(() => _fogDistanceTweener = null);
    }

    public void ResetFogDistanceTo(float meters)
    {
        if (meters < 0)
            return;
        // After a teleport the camera may have left the water in this very frame.
        ChangeEnvironment(false);
        if (_currentEnvironment is EnvironmentType.Water or EnvironmentType.Lava)
            return;
        StopFogTween();
        SetFog(meters);
        _isNeedToUpdateFogDistance = true;
    }

    private void SetEnvironment(EnvironmentType environmentType, bool forced)
    {
        var previous = _currentEnvironment;
        // Set before the calls below, as GetFogColor and both fog distance methods read it.
        _currentEnvironment = environmentType;
        StopFogTween();
        _render.FogStartDistance = 0;
        SkyBackgroundColor = _render.FogColor = GetFogColor();
        // Clouds and sky bodies are hidden first; only the air case shows them again.
        _cloudsController?.SetActive(false);
        SetSkyBodiesVisible(false);
        _isVisibleSky = Prefs.ChunkletLookRadius.Value >= MinSkyVisibleDistance;
        WeatherController?.SetActive(true);
        switch (environmentType)
        {
            case EnvironmentType.Lava:
                _render.FogEndDistance = LavaFogEnd;
                break;
            case EnvironmentType.Water:
                SetFogDistancesUnderWater(_waterBreathing);
                break;
            case EnvironmentType.Air:
                // Coming up from water or lava clears the view at once. Otherwise the fog moves slowly, and hides the edge of land
                // that still loads.
                var isBack = previous is EnvironmentType.Water or EnvironmentType.Lava;
                // With a reset pending at the first look, an unforced change lets the tween run.
                // Without one the distance must be forced, since the unforced call would return
                // and leave the fog end untouched.
                SetFogDistancesAccordingToLookRadius(
                    Prefs.ChunkletLookRadius.Value, forced || isBack || previous == EnvironmentType.Unknown && !_isNeedToUpdateFogDistance);
                _cloudsController?.SetActive(Prefs.EnableClouds.Value);
                SetSkyBodiesVisible(true);
                if (_cloudsController != null)
                    _cloudsController.Color = GetCloudsColor();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(environmentType), environmentType, null);
        }
    }

    private void SetFogDistancesUnderWater(bool waterBreathing)
    {
        // Kept even out of water, so that the next dive starts with the right distance.
        _waterBreathing = waterBreathing;
        if (_currentEnvironment == EnvironmentType.Water)
            _render.FogEndDistance = waterBreathing ? WaterBreathingFogEnd : WaterFogEnd;
    }

    private void SetSkyBodiesVisible(bool state)
    {
        StarsController?.SetVisible(state);
        if (MoonController != null)
            MoonController.IsVisible = state;
        if (SunController != null)
            SunController.IsVisible = state;
    }

    private void SetFog(float end)
    {
        _render.FogEndDistance = end;
        // The fog thickens over its last 12 metres. Its start stays at 1 or more, so an end of 5
        // gives 1 and not -7.
        _render.FogStartDistance = MathF.Max(end - FogDepth, 1);
    }

    private void StopFogTween()
    {
        _fogDistanceTweener?.Kill(complete: true);
        _fogDistanceTweener = null;
    }
}
