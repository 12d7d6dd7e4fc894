/*
 * Decides between rain, snow and clear sky from a chunk's temperature and the height of a block.
 */
using Voxmoor.Enums.Environment;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Environment;

public class WeatherSettings : IWeatherSettings
{
    private const float MinRainingTemperature = 0.15f;

    public int SeaLevel { get; private set; } = 63;

    public void Initialize(int seaLevel) => SeaLevel = seaLevel;

    public WeatherType GetPrecipitationTypeForBlock(IChunk chunk, int height)
    {
        if (!chunk.CanPrecipitate)
            return WeatherType.Clear;
        // Only height above the sea cools: at sea level 63, height 70 takes off seven steps and
        // height 40 none. Exactly 0.15 still rains.
        var temperature = chunk.Temperature - MathU.Max(0, height - SeaLevel) * GameConstants.TemperatureStep;
        return temperature < MinRainingTemperature ? WeatherType.Snow : WeatherType.Rain;
    }
}
