/*
 * Adds to the base controller a preference that keeps night away, held in IsDisableNight. Both
 * overrides run the base method first; on enabling, that creates the sky bodies and reads the
 * preference used right after. While night is disabled, the sun, moon and stars are switched off
 * and SunLightService is not enabled.
 */
using Testables;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Environment;
using Voxmoor.Service.Tools;
using Zorv.Signal;

namespace Voxmoor.Controller.Environment;

/// <summary>Players can have day all the time.</summary>
public class CreativeEnvironmentController(
    [Resource("Environment/Sky", ScenePath = "ActiveSceneObject")] TestableSceneObject obj,
    IEnvironmentControllersFactory environmentControllersFactory, IMap map, IRender render, IToolsService toolsService,
    ITextureMapService textureMapService, ISunLightService sunLightService, IPlayer player, MySignals signals)
    : EnvironmentController(obj, environmentControllersFactory, map, render, toolsService, textureMapService, sunLightService, player, signals)
{
    public override void EnableAndSetCameraContainer(ITransform cameraContainer)
    {
        base.EnableAndSetCameraContainer(cameraContainer);
        SetSkyBodiesActive(true);
        if (!IsDisableNight)
            SunLightService.Enable();
    }

    public override void UpdateSettings()
    {
        base.UpdateSettings();
        if (IsDisableNight == Prefs.DisableNight.Value)
            return;
        // Stored before the next call, because SetSkyBodiesActive reads it and turns true into
        // false while night is disabled.
        IsDisableNight = Prefs.DisableNight.Value;
        SetSkyBodiesActive(true);
        if (IsDisableNight)
            SunLightService.Disable();
        else
            SunLightService.Enable();
        // The result is not used: listeners hear of the switch even if the offset moved by one
        // level or less.
        UpdateLight();
        RaiseSkyLightLevelChanged();
    }
}
