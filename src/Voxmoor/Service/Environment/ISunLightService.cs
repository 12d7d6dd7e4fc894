using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Environment;

/// <summary>How much darker than full day it is.</summary>
public interface ISunLightService : IReleasable
{
    event Action? LightLevelChanged;

    /// <summary>In light levels: 0 by day, −11 at night, less in bad weather.</summary>
    float LightOffset { get; }

    /// <summary>The player sees at night as by day.</summary>
    bool NightVision { get; set; }

    /// <summary>Fixed by the server.</summary>
    pPartOfDay? PartOfDay { get; }

    void Disable();

    void Enable();

    void FixPartOfDay(pPartOfDay? partOfDay);

    void WeatherChanged(pWeatherState weatherState);
}
