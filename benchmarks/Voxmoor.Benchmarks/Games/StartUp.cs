/*
 * Starts the whole game once under a stopwatch and prints the time until it is set up, the time
 * until the menu shows, and the installer phases that took longest. The phases report themselves
 * through a static callback, which collects them in a list while the game starts.
 */
using System.Diagnostics;
using Voxmoor.DI;

namespace Voxmoor.Benchmarks.Games;

/// <summary>How long each phase of the start holds up the main thread, and how long it takes to the menu.</summary>
internal static class StartUp
{
    private const int Shown = 20;

    public static void Run()
    {
        var phases = new List<(string Name, double Milliseconds)>();
        // Must be set before the game is made, or the phases that run in its constructor would be
        // missed.
        InstallerInitializationPhase.Measured = (name, milliseconds) => phases.Add((name, milliseconds));
        var clock = Stopwatch.StartNew();
        using var game = new PlayedGame();
        Console.WriteLine($"{clock.Elapsed.TotalSeconds,9:0.00} s  to the first frame, with a local server");
        game.Robot.Until(() => game.Robot.Sees("MainMenuView"), "the main menu", 300);
        Console.WriteLine($"{clock.Elapsed.TotalSeconds,9:0.00} s  to the menu");
        Console.WriteLine($"{phases.Sum(phase => phase.Milliseconds),9:0.0} ms in {phases.Count} phases; the longest:");
        foreach (var (name, milliseconds) in phases.OrderByDescending(phase => phase.Milliseconds).Take(Shown))
            Console.WriteLine($"{milliseconds,9:0.0} ms {name}");
    }
}
