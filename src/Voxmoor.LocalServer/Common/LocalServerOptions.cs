namespace Voxmoor.LocalServer.Common;

/// <summary>How to start a server. Everything has a sensible default.</summary>
public sealed record LocalServerOptions
{
    public const string FirstToLogIn = "first";

    private readonly bool? _hasSpawnZones;

    /// <summary>0 takes the port of the last server in this folder if it's free, and else any.</summary>
    public int Port { get; init; }

    /// <summary>Of configuration, problem reports and map pictures; 0 as above.</summary>
    public int ServicesPort { get; init; }

    /// <summary>Of the pages for browsers; 0 as above.</summary>
    public int PagesPort { get; init; }

    /// <summary>Decides the land; the same seed gives the same world.</summary>
    public long Seed { get; init; } = 4;

    /// <summary>
    /// The time of day at the start, in ticks: 0 sunrise, 6000 noon, 12000 sunset, 18000 midnight. Without one, each map goes on
    /// where it stood.
    /// </summary>
    public int? TimeOfDay { get; init; }

    /// <summary>The day whose festival and season are celebrated at the start; today without one.</summary>
    public DateOnly? Date { get; init; }

    /// <summary>Where accounts, maps and certificates are kept.</summary>
    public string DataFolder { get; init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "VoxmoorLocalServer");

    /// <summary>The settings with which other games on this machine join.</summary>
    public string ClientSettingsPath => Path.GetFullPath(Path.Combine(DataFolder, "settings.ini"));

    /// <summary>False leaves the land to players alone: a quiet place for tests and pictures.</summary>
    public bool HasMobs { get; init; } = true;

    /// <summary>Whether the land around the arrival place of the shared maps is protected. Unless it is set, only a land with mobs is.</summary>
    public bool HasSpawnZones
    {
        get => _hasSpawnZones ?? HasMobs;
        init => _hasSpawnZones = value;
    }

    /// <summary>The nickname of the account that may give commands in the chat, or <see cref="FirstToLogIn"/>.</summary>
    public string? Privileged { get; init; }

    /// <summary>A new player's coins: enough for bread, but not for tools, which the first hours are about.</summary>
    public int FirstCoins { get; init; } = 250;

    public RoundTimes RoundTimes { get; init; } = new();

    /// <summary>How long a session can be restored after its connection was lost.</summary>
    public int AbsenceSeconds { get; init; } = 30;

    /// <summary>False keeps plants and grass as they are, so that a land can be compared with itself.</summary>
    public bool HasGrowth { get; init; } = true;

    public Action<string>? Log { get; init; }
}
