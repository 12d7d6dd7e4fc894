/*
 * Defines the command line of the server and turns what was given into LocalServerOptions. Parse
 * comes first; its result goes to Answer when there are mistakes or a question for help, or else
 * to ReadAll or ReadShared. ReadShared takes the options that a game's command line can have as
 * well, and ReadAll adds the ports and the data folder to its result.
 */
using System.CommandLine;
using System.CommandLine.Help;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer;

/// <summary>The options of a server that runs alone. The game has some of them, too, for the server that it starts.</summary>
public static class ServerCommandLine
{
    public static readonly ValueOption<long?> Seed = new("--seed", "N", "another land", static text => long.TryParse(text, out var seed) ? seed : null);

    /// <summary>
    /// Negative numbers give null, like text that is no number; there is no upper limit but that of
    /// int.
    /// </summary>
    public static readonly ValueOption<int?> Time = new("--time", "TICKS", "the time of day: 0 sunrise, 6000 noon, 12000 sunset, 18000 midnight",
        static text => int.TryParse(text, out var time) && time >= 0 ? time : null);

    /// <summary>
    /// The years 2 to 9998 pass, which leaves out the first and the last year that DateOnly can
    /// hold.
    /// </summary>
    public static readonly ValueOption<DateOnly?> Date = new("--date", "YYYY-MM-DD", "the day whose festival and season the server celebrates",
        static text => DateOnly.TryParseExact(text, "yyyy-MM-dd", out var date) && date.Year is > 1 and < 9999 ? date : null);

    public static readonly ValueOption<string?> Privileged = new("--privileged", "NAME",
        $"the account with this nickname may give commands in the chat; {LocalServerOptions.FirstToLogIn}: the first to log in", static name => name);

    private const int DefaultPort = 7443;

    /// <summary>
    /// 65533 is the highest port accepted, because the next two must fit below 65536 as well. 0 is
    /// accepted too and handled in ReadAll.
    /// </summary>
    private static readonly ValueOption<int?> Port = new("--port", "N", $"the game's port, {DefaultPort} without this option; the web side takes the next two",
        static text => ushort.TryParse(text, out var port) && port <= ushort.MaxValue - 2 ? port : null);

    private static readonly ValueOption<string?> Folder = new("--data", "FOLDER", "keep accounts, maps, reports and certificates there", Path.GetFullPath);

    /// <summary>
    /// Static fields are set in the order of the text, so this one must stay below the options it
    /// collects; above them it would collect nulls.
    /// </summary>
    private static readonly Command Options = new("Voxmoor.LocalServer", "A server for the games on this computer. Ctrl+C saves and ends it.")
    {
        Port, Folder, Seed, Time, Date, Privileged, Help,
    };

    public static HelpOption Help => new("--help", "-h") { Description = "this text" };

    public static ParseResult Parse(string[] args) => Options.Parse(args);

    /// <summary>Answers whoever asks for help or has made a mistake.</summary>
    /// <param name="complain">Gets the mistakes.</param>
    /// <returns>The program's exit code.</returns>
    public static int Answer(ParseResult given, Action<string> complain)
    {
        // Without mistakes the parsed command itself runs, and its exit code is passed on.
        // Mistakes give 2.
        if (given.Errors.Count == 0)
            return given.Invoke();
        complain($"{string.Join('\n', given.Errors.Select(static mistake => mistake.Message))}\n--help explains the options.");
        return 2;
    }

    public static LocalServerOptions ReadAll(ParseResult given)
    {
        var options = ReadShared(given);
        // Only a missing value becomes the default; a given 0 stays 0, and then the other two
        // ports keep the values they have in the options. 7443 leads to 7444 and 7445.
        var port = given.GetValue(Port) ?? DefaultPort;
        options = options with { Port = port, DataFolder = given.GetValue(Folder) ?? options.DataFolder };
        // Fixed ports keep the settings of running games true across a restart.
        return port == 0 ? options : options with { ServicesPort = port + 1, PagesPort = port + 2 };
    }

    /// <summary>What the game's command line says about its server.</summary>
    public static LocalServerOptions ReadShared(ParseResult given)
    {
        // A fresh set of options supplies the seed when none is given. Time, date and the
        // privileged name are simply null then.
        var usual = new LocalServerOptions();
        return usual with
        {
            Seed = given.GetValue(Seed) ?? usual.Seed,
            TimeOfDay = given.GetValue(Time),
            Date = given.GetValue(Date),
            Privileged = given.GetValue(Privileged),
        };
    }
}
