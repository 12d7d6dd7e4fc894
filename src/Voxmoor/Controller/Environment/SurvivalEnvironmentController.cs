/*
 * Runs an environment in which the night is not disabled: switching on adds the sky bodies and the
 * sunlight to what the base class does, and switching off stops the weather first.
 */
using Testables;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Service.Environment;
using Voxmoor.Service.Tools;
using Zorv.Signal;

namespace Voxmoor.Controller.Environment;

/// <summary>Night always falls.</summary>
public class SurvivalEnvironmentController(
    [Resource("Environment/Sky", ScenePath = "ActiveSceneObject")] TestableSceneObject obj,
    IEnvironmentControllersFactory environmentControllersFactory, IMap map, IRender render, IToolsService toolsService,
    ITextureMapService textureMapService, ISunLightService sunLightService, IPlayer player, MySignals signals)
    : EnvironmentController(obj, environmentControllersFactory, map, render, toolsService, textureMapService, sunLightService, player, signals)
{
    public override void EnableAndSetCameraContainer(ITransform cameraContainer)
    {
        base.EnableAndSetCameraContainer(cameraContainer);
        // Follows the base call, so this value stands whatever the base has set.
        IsDisableNight = false;
        SetSkyBodiesActive(true);
        SunLightService.Enable();
    }

    public override void Disable()
    {
        // There may be no weather controller, and then only the base is disabled.
        WeatherController?.SetActive(false);
        base.Disable();
    }
}
