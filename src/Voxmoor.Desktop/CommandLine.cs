using System.Diagnostics.CodeAnalysis;
using Zorv;

namespace Voxmoor.Desktop;

/// <summary>What the player asks for when starting the program.</summary>
internal sealed record CommandLine
{
    public const string Usage =
        "Usage: ./run [--server HOST:PORT] [--root FILE] [--data FOLDER] [--seed N] [--time TICKS] " +
        "[--size WIDTHxHEIGHT] [--tour FOLDER] [--log warn|info|debug|trace]";

    /// <summary>None: a server is started in this process.</summary>
    public (string Host, int Port)? Server { get; init; }

    /// <summary>The certificate of the server's own authority, for servers that the system doesn't know.</summary>
    public string? Root { get; init; }

    /// <summary>Where the game keeps its files; two games at a time need two folders.</summary>
    public string? Data { get; init; }

    public long? Seed { get; init; }
    public int? Time { get; init; }
    public (int Width, int Height) Size { get; init; } = (1280, 720);

    /// <summary>Writes the game's log to the console, from this level on.</summary>
    public Log.Level? Log { get; init; }

    /// <summary>Plays by itself and leaves pictures there.</summary>
    public string? Tour { get; init; }

    public static bool TryParse(string[] args, out CommandLine commandLine, [NotNullWhen(false)] out string? problem)
    {
        commandLine = new CommandLine();
        for (var i = 0; i < args.Length; i += 2)
        {
            if (i + 1 == args.Length || Read(commandLine, args[i], args[i + 1]) is not { } next)
            {
                problem = $"Can't understand {string.Join(' ', args[i..Math.Min(i + 2, args.Length)])}";
                return false;
            }

            commandLine = next;
        }

        problem = null;
        return true;
    }

    private static CommandLine? Read(CommandLine known, string name, string value) => name switch
    {
        "--server" when Address(value) is { } server => known with { Server = server },
        "--root" when File.Exists(value) => known with { Root = Path.GetFullPath(value) },
        "--data" => known with { Data = Path.GetFullPath(value) },
        "--seed" when long.TryParse(value, out var seed) => known with { Seed = seed },
        "--time" when int.TryParse(value, out var time) && time >= 0 => known with { Time = time },
        "--size" when Numbers(value) is { } size => known with { Size = size },
        "--log" when Enum.TryParse<Log.Level>(value, true, out var level) => known with { Log = level },
        "--tour" => known with { Tour = Path.GetFullPath(value) },
        _ => null,
    };

    private static (string, int)? Address(string value) =>
        value.LastIndexOf(':') is > 0 and var colon && int.TryParse(value[(colon + 1)..], out var port) && port is > 0 and < 65536
            ? (value[..colon], port)
            : null;

    private static (int, int)? Numbers(string value) =>
        value.Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y) &&
        x is >= 320 and <= 16384 && y is >= 240 and <= 16384
            ? (x, y)
            : null;
}
