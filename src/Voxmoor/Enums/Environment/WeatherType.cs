namespace Voxmoor.Enums.Environment;

/// <summary>What falls from the sky.</summary>
public enum WeatherType
{
    Rain = 0,
    Snow = 1,
    Thunder = 2,
    Clear = 3,
}
