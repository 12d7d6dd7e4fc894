using System.Diagnostics.CodeAnalysis;
using GameEngine.Platform;
using Service.PushMessaging;
using Voxmoor.Config;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Tools;
using Zorv;

namespace Voxmoor.Desktop;

/// <summary>What the player asks for when starting the program.</summary>
public sealed record CommandLine
{
    private static readonly Option[] Options =
    [
        new("--settings", "FILE", $"addresses and links; else {SettingsFile.DefaultName} beside the program, if there is one",
            static (known, value) => known with { Settings = SettingsFile.Read(ExistingFile(value)) }),
        new("--server", "HOST:PORT", "play on another server, and start none",
            static (known, value) => SettingsFile.ParseEndpoint(value) is { } server ? known with { Server = (server.First, server.Second) } : null),
        new("--root", "FILE", "the certificate of that server's authority, if the system doesn't know it",
            static (known, value) => known with { Root = ExistingFile(value) }),
        new("--data", "FOLDER", "keep accounts, maps and preferences there; two games at a time need two folders",
            static (known, value) => known with { Data = Path.GetFullPath(value) }),
        new("--seed", "N", "another land",
            static (known, value) => long.TryParse(value, out var seed) ? known with { Seed = seed } : null),
        new("--time", "TICKS", "the time of day: 0 sunrise, 6000 noon, 12000 sunset, 18000 midnight",
            static (known, value) => int.TryParse(value, out var time) && time >= 0 ? known with { Time = time } : null),
        new("--date", "YYYY-MM-DD", "the day whose festival and season the local server celebrates",
            static (known, value) => LocalServerOptions.ParseDate(value) is { } date ? known with { Date = date } : null),
        new("--privileged", "NAME", $"the account with this nickname may give commands in the chat; {LocalServerOptions.FirstToLogIn}: the first to log in",
            static (known, value) => known with { Privileged = value }),
        new("--size", "WIDTHxHEIGHT", "the window's size, at least 320x240",
            static (known, value) => ParseSize(value) is { } size ? known with { Size = size } : null),
        new("--mouse", "KIND", "mouse, or finger to try the controls of a touch screen without one",
            static (known, value) => value is "mouse" or "finger" ? known with { MouseIsFinger = value == "finger" } : null),
        new("--message", "TYPE[:USER]", "start as if from a push message, such as FestStarted, or GenericNotification:ID for a friend's",
            static (known, value) => ParseMessage(value) is { } message ? known with { Message = message } : null),
        new("--log", "LEVEL", "write the game's log to the console from this level on: error, warn, info, debug or trace",
            static (known, value) => value.All(char.IsLetter) && Enum.TryParse<Log.Level>(value, true, out var level) ? known with { Log = level } : null),
    ];

    public static string Usage { get; } = string.Join('\n',
    [
        "Usage: ./run [OPTION]...",
        "Plays Voxmoor Forge, on a server of its own unless another is named.",
        "",
        .. Options.Select(static option => $"  {$"{option.Name} {option.Value}",-24}{option.Meaning}"),
        $"  {"--help, -h",-24}this text",
    ]);

    public bool AsksForHelp { get; init; }

    public SettingsFile Settings { get; init; } = SettingsFile.Empty;

    /// <summary>Wins over the settings.</summary>
    public (string Host, int Port)? Server { get; init; }

    /// <summary>The certificate of the server's own authority, for servers that the system doesn't know. Wins over the settings.</summary>
    public string? Root { get; init; }

    /// <summary>Where the game keeps its files; two games at a time need two folders.</summary>
    public string? Data { get; init; }

    public long? Seed { get; init; }
    public int? Time { get; init; }
    public DateOnly? Date { get; init; }
    public string? Privileged { get; init; }
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    public bool MouseIsFinger { get; init; }

    /// <summary>The push message that the game is started by.</summary>
    public PushMessage? Message { get; init; }

    /// <summary>Writes the game's log to the console, from this level on.</summary>
    public Log.Level? Log { get; init; }

    /// <summary>Otherwise a server is started in this process.</summary>
    public bool NamesServer => Server is not null || Settings.NamesServer;

    public static bool TryParse(string[] args, out CommandLine commandLine, [NotNullWhen(false)] out string? problem)
    {
        commandLine = new CommandLine { AsksForHelp = args.Contains("--help") || args.Contains("-h") };
        problem = null;
        try
        {
            if (!commandLine.AsksForHelp)
                commandLine = Parse(args);
        }
        catch (Exception e) when (e is FormatException or IOException or UnauthorizedAccessException)
        {
            problem = e.Message;
        }

        return problem is null;
    }

    /// <summary>Tells the client where its services are, and what it was started by.</summary>
    /// <param name="server">The one in this process, if there is one.</param>
    public void Apply(LocalGameServer? server)
    {
        DesktopPushClient.StartMessage = Message;
        if (server is not null)
        {
            Settings.Over(SettingsFile.Parse(server.ClientSettings, server.ClientSettingsPath)).Apply();
            return;
        }

        Settings.Apply();
        if (Server is var (host, port))
            DeploymentSettings.GameServerOverride = new Couple<string, int>(host, port);
        if (Root is not null)
            DeploymentSettings.TrustedRootFile = Root;
    }

    private static CommandLine Parse(string[] args)
    {
        var known = new CommandLine();
        for (var i = 0; i < args.Length; i += 2)
        {
            var option = Array.Find(Options, option => option.Name == args[i]) ?? throw new FormatException($"Unknown option {args[i]}");
            if (args.ElementAtOrDefault(i + 1) is not { Length: > 0 } value || value.StartsWith("--", StringComparison.Ordinal))
                throw new FormatException($"{option.Name} needs a value: {option.Name} {option.Value}");
            known = option.Read(known, value) ?? throw new FormatException($"Can't understand {option.Name} {value}. {option.Value}: {option.Meaning}");
        }

        var beside = Path.Combine(AppContext.BaseDirectory, SettingsFile.DefaultName);
        return known.Settings == SettingsFile.Empty && File.Exists(beside) ? known with { Settings = SettingsFile.Read(beside) } : known;
    }

    private static string ExistingFile(string path) => File.Exists(path) ? Path.GetFullPath(path) : throw new FileNotFoundException($"{path}: not found");

    private static (int, int)? ParseSize(string value) =>
        value.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y) &&
        x is >= 320 and <= 16384 && y is >= 240 and <= 16384
            ? (x, y)
            : null;

    private static PushMessage? ParseMessage(string value)
    {
        var parts = value.Split(':', 2);
        if (!PushMessagingService.MessageTypes.Contains(parts[0]))
            throw new FormatException($"Unknown message type {parts[0]}. There are: {string.Join(", ", PushMessagingService.MessageTypes)}");
        var data = new Dictionary<string, string> { [PushMessagingService.MessageTypeKey] = parts[0] };
        if (parts is [_, var user])
            data[PushMessagingService.SourceUserIdKey] = user;
        return parts.Length == 1 || long.TryParse(parts[1], out _) ? new PushMessage(data, WasOpened: true) : null;
    }

    /// <param name="Read">Adds the value to what is known; null for a bad value.</param>
    private sealed record Option(string Name, string Value, string Meaning, Func<CommandLine, string, CommandLine?> Read);
}
