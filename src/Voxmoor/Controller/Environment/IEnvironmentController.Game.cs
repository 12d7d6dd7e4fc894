using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Environment;

// What a running game says about the sky.
public partial interface IEnvironmentController : IReleasable
{
    event Action? SkyLightLevelChanged;

    void EnableAndSetCameraContainer(ITransform cameraContainer);

    void Disable();

    void UpdateChunkHeight(int chunkHeight);

    void ToggleWeatherState(pWeatherState weatherState);

    /// <summary>None: day and night follow each other again.</summary>
    void FixPartOfDay(pPartOfDay? partOfDay);

    /// <param name="lookRadius">In chunks.</param>
    void SetFogDistancesAccordingToLookRadius(int lookRadius, bool forced);

    /// <summary>Hides land that isn't there yet.</summary>
    void ResetFogDistanceTo(float meters);

    void SetShadows(bool isEnabled);

    void SetSkyCameraEnabled(bool isEnabled);

    void SetSkyCameraFieldOfView(int degrees);

    void UpdateSettings();
}
