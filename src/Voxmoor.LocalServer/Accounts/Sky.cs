using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>The time of day and the weather of a map, and for how many ticks that weather lasts.</summary>
internal readonly record struct Sky(int TimeOfDay, pWeatherState Weather, long WeatherTicks);
