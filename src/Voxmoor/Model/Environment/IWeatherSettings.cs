using Voxmoor.Enums.Environment;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Environment;

/// <summary>Decides where it rains and where it snows.</summary>
public interface IWeatherSettings
{
    /// <summary>In blocks.</summary>
    int SeaLevel { get; }

    void Initialize(int seaLevel);

    /// <summary>What falls on a column when the weather is bad.</summary>
    WeatherType GetPrecipitationTypeForBlock(IChunk chunk, int height);
}
