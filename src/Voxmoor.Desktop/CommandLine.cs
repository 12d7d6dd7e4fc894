/*
 * Turns the program's arguments into a record and hands its values to the client. Parse comes
 * first and gives a ParseResult, which Read takes once it's free of mistakes. NamesServer then
 * tells whether a server is named or one has to be started in this process, and Apply gets that
 * server, or null. Apply writes to static settings, so it has to run before the client reads them.
 */
using System.CommandLine;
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
    private static readonly ValueOption<SettingsFile?> SettingsOption = new("--settings", "FILE",
        $"addresses and links; else {SettingsFile.DefaultName} beside the program, if there is one", static path => SettingsFile.Read(ExistingFile(path)));

    private static readonly ValueOption<Couple<string, int>?> ServerOption = new("--server", "HOST:PORT", "play on another server, and start none",
        SettingsFile.ParseEndpoint);

    private static readonly ValueOption<string?> RootOption = new("--root", "FILE",
        "the certificate of that server's authority, if the system doesn't know it", ExistingFile);

    /// <summary>
    /// Makes the path absolute from the current folder, but doesn't check that the folder exists.
    /// </summary>
    private static readonly ValueOption<string?> DataOption = new("--data", "FOLDER",
        "keep accounts, maps and preferences there; two games at a time need two folders", Path.GetFullPath);

    private static readonly ValueOption<(int, int)?> SizeOption = new("--size", "WIDTHxHEIGHT", "the window's size, at least 320x240", ParseSize);

    /// <summary>
    /// Has three outcomes: true for finger, false for mouse, and null for any other word. Read
    /// turns a missing option into false.
    /// </summary>
    private static readonly ValueOption<bool?> MouseOption = new("--mouse", "KIND", "mouse, or finger to try the controls of a touch screen without one",
        static kind => kind is "mouse" or "finger" ? kind == "finger" : null);

    private static readonly ValueOption<PushMessage?> MessageOption = new("--message", "TYPE[:USER]",
        "start as if from a push message, such as FestStarted, or GenericNotification:ID for a friend's", ParseMessage);

    /// <summary>
    /// Enum.TryParse would also take numbers and lists with commas, so only letters are let
    /// through. Case doesn't matter.
    /// </summary>
    private static readonly ValueOption<Log.Level?> LogOption = new("--log", "LEVEL",
        "write the game's log to the console from this level on: error, warn, info, debug or trace",
        static text => text.All(char.IsLetter) && Enum.TryParse<Log.Level>(text, true, out var level) ? level : null);

    /// <summary>
    /// Has to stay below the options above, which are initialised in this order; one moved under it
    /// would still be null here.
    /// </summary>
    private static readonly Command Options = new("./run", "Plays Voxmoor Forge, on a server of its own unless another is named.")
    {
        SettingsOption, ServerOption, RootOption, DataOption,
        ServerCommandLine.Seed, ServerCommandLine.Time, ServerCommandLine.Date, ServerCommandLine.Privileged,
        SizeOption, MouseOption, MessageOption, LogOption, ServerCommandLine.Help,
    };

    public SettingsFile Settings { get; init; } = SettingsFile.Empty;

    /// <summary>Wins over the settings.</summary>
    public Couple<string, int>? Server { get; init; }

    /// <summary>The certificate of the server's own authority, for servers that the system doesn't know. Wins over the settings.</summary>
    public string? Root { get; init; }

    /// <summary>Where the game keeps its files; two games at a time need two folders.</summary>
    public string? Data { get; init; }

    /// <summary>How the game starts a server of its own.</summary>
    public LocalServerOptions LocalServer { get; init; } = new();

    /// <summary>
    /// Read sets this property itself and so repeats the default; the two have to stay the same.
    /// </summary>
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    public bool MouseIsFinger { get; init; }

    /// <summary>The push message that the game is started by.</summary>
    public PushMessage? Message { get; init; }

    /// <summary>Writes the game's log to the console, from this level on.</summary>
    public Log.Level? Log { get; init; }

    /// <summary>Otherwise a server is started in this process.</summary>
    public bool NamesServer => Server is not null || Settings.NamesServer;

    public static ParseResult Parse(string[] args)
    {
        // Looks beside the program, not in the current folder. The file found goes in front of the
        // arguments, as if the player had typed it first.
        var beside = Path.Combine(AppContext.BaseDirectory, SettingsFile.DefaultName);
        // The last one counts.
        return Options.Parse(File.Exists(beside) ? [SettingsOption.Name, beside, .. args] : args);
    }

    /// <param name="given">Without mistakes.</param>
    public static CommandLine Read(ParseResult given) => new()
    {
        Settings = given.GetValue(SettingsOption) ?? SettingsFile.Empty,
        Server = given.GetValue(ServerOption),
        Root = given.GetValue(RootOption),
        Data = given.GetValue(DataOption),
        LocalServer = ServerCommandLine.ReadShared(given),
        Size = given.GetValue(SizeOption) ?? (1280, 720),
        MouseIsFinger = given.GetValue(MouseOption) ?? false,
        Message = given.GetValue(MessageOption),
        Log = given.GetValue(LogOption),
    };

    /// <summary>Tells the client where its services are, and what it was started by.</summary>
    /// <param name="server">The one in this process, if there is one.</param>
    public void Apply(LocalGameServer? server)
    {
        // Set before the branches, so that it holds with a server in this process as well as
        // without.
        DesktopPushClient.StartMessage = Message;
        if (server is not null)
        {
            // The server's own client settings are combined with the player's here. Server and
            // Root aren't looked at on this path.
            Settings.Over(SettingsFile.Parse(server.ClientSettings, server.ClientSettingsPath)).Apply();
            return;
        }

        // The settings go first, so that the two options below can replace what they set. An
        // option that wasn't given is null and leaves the settings' value alone.
        Settings.Apply();
        if (Server is not null)
            DeploymentSettings.GameServerOverride = Server;
        if (Root is not null)
            DeploymentSettings.TrustedRootFile = Root;
    }

    /// <summary>
    /// Throws rather than returning null, so that the message can name the path as it was typed. A
    /// folder doesn't count as a file.
    /// </summary>
    private static string ExistingFile(string path) => File.Exists(path) ? Path.GetFullPath(path) : throw new FileNotFoundException($"{path}: not found");

    /// <summary>
    /// "800x600" gives (800, 600). "800x", "800X600", "800x600x2" and "319x240" give null, as does
    /// a side above 16384.
    /// </summary>
    private static (int, int)? ParseSize(string value) =>
        value.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y) &&
        x is >= 320 and <= 16384 && y is >= 240 and <= 16384
            ? (x, y)
            : null;

    private static PushMessage? ParseMessage(string value)
    {
        // Cuts at the first colon only: "GenericNotification:42" gives the type and "42",
        // "FestStarted" the type alone.
        var parts = value.Split(':', 2);
        if (!PushMessagingService.MessageTypes.Contains(parts[0]))
            throw new FormatException($"Unknown message type {parts[0]}. There are: {string.Join(", ", PushMessagingService.MessageTypes)}");
        var data = new Dictionary<string, string> { [PushMessagingService.MessageTypeKey] = parts[0] };
        if (parts is [_, var user])
            data[PushMessagingService.SourceUserIdKey] = user;
        // The user's id is passed on as text and is only checked to be a number, so "FestStarted:"
        // and "FestStarted:1:2" give null.
        return parts.Length == 1 || long.TryParse(parts[1], out _) ? new PushMessage(data, WasOpened: true) : null;
    }
}
