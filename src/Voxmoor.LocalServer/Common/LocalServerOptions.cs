namespace Voxmoor.LocalServer.Common;

/// <summary>How to start a server. Everything has a sensible default.</summary>
public sealed record LocalServerOptions
{
    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }

    /// <summary>Decides the land; the same seed gives the same world.</summary>
    public long Seed { get; init; } = 4;

    /// <summary>The time of day at the start, in ticks: 0 sunrise, 6000 noon, 12000 sunset, 18000 midnight.</summary>
    public int TimeOfDay { get; init; } = 6000;

    /// <summary>Where accounts, maps and certificates are kept.</summary>
    public string DataFolder { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "VoxmoorLocalServer");

    /// <summary>False leaves the land to players alone: a quiet place for tests and pictures.</summary>
    public bool HasMobs { get; init; } = true;

    public Action<string>? Log { get; init; }
}
