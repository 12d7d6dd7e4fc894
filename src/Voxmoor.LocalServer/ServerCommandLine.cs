using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer;

/// <summary>The options of a server that runs alone.</summary>
internal static class ServerCommandLine
{
    public const string Usage = """
        Usage: dotnet run -c Release --project src/Voxmoor.LocalServer -- [OPTION]...
        A server for the games on this computer. Ctrl+C saves and ends it.

          --port N            the game's port, 7443 without this option; the web side takes the next two
          --data FOLDER       keep accounts, maps, reports and certificates there
          --seed N            another land
          --time TICKS        the time of day: 0 sunrise, 6000 noon, 12000 sunset, 18000 midnight
          --date YYYY-MM-DD   the day whose festival and season are celebrated
          --privileged NAME   the account with this nickname may give commands in the chat; "first": the first to log in
          --help, -h          this text
        """;

    private const int DefaultPort = 7443;

    /// <exception cref="FormatException">An unknown option or a bad value.</exception>
    public static LocalServerOptions Parse(string[] args)
    {
        var options = new LocalServerOptions { Port = DefaultPort };
        foreach (var pair in args.Chunk(2))
        {
            options = (pair is [var name, { Length: > 0 } value] && !value.StartsWith("--", StringComparison.Ordinal) ? Read(options, name, value) : null)
                      ?? throw new FormatException($"Can't understand {string.Join(' ', pair)}");
        }

        // Fixed ports keep the settings of running games true across a restart.
        return options.Port == 0 ? options : options with { ServicesPort = options.Port + 1, PagesPort = options.Port + 2 };
    }

    private static LocalServerOptions? Read(LocalServerOptions known, string name, string value) => name switch
    {
        "--port" when ushort.TryParse(value, out var port) && port <= ushort.MaxValue - 2 => known with { Port = port },
        "--data" => known with { DataFolder = Path.GetFullPath(value) },
        "--seed" when long.TryParse(value, out var seed) => known with { Seed = seed },
        "--time" when int.TryParse(value, out var time) && time >= 0 => known with { TimeOfDay = time },
        "--privileged" => known with { Privileged = value },
        "--date" when LocalServerOptions.ParseDate(value) is { } date => known with { Date = date },
        _ => null,
    };
}
