namespace Voxmoor.Model.Environment;

/// <summary>What the map says about its weather.</summary>
public partial interface IWeatherSettings
{
    /// <summary>In blocks.</summary>
    int SeaLevel { get; }
}
