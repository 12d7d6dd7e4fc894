namespace Voxmoor.LocalServer.Common;

/// <summary>The clocks of the small games and the boss fight, in seconds.</summary>
public sealed record RoundTimes
{
    /// <summary>How long a lone player waits for a second one before he practises.</summary>
    public int Lonely { get; init; } = 20;

    /// <summary>From the moment when enough players are there to the start.</summary>
    public int Countdown { get; init; } = 10;

    public int Hiding { get; init; } = 25;
    public int Seeking { get; init; } = 150;

    /// <summary>Between two steps of a closing danger zone.</summary>
    public int ZoneStep { get; init; } = 30;

    /// <summary>From the end of a round to the next map, in the modes that show no result window.</summary>
    public int Farewell { get; init; } = 15;

    /// <summary>The same after the boss, whose things can be picked up this once.</summary>
    public int Looting { get; init; } = 60;
}
