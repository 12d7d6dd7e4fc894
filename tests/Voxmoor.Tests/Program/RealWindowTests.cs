/*
 * Starts the built desktop program on a virtual X display and operates it with xdotool, then
 * judges it by its log and exit code. Start launches the helpers and the game and keeps them in a
 * list that Dispose works off. Output handlers put the game's lines into a queue, and AwaitLine
 * takes them out on the test's thread. Lines that were taken are gone, so the waits have to follow
 * the order in which the game logs.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>The program itself, as a process, with a window, a sound device, and input that comes from the system.</summary>
public sealed class RealWindowTests : IDisposable
{
    private const int Width = 640, Height = 360;

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
    /// <summary>
    /// Filled by the handlers of both output streams and emptied by the test, which run on
    /// different threads.
    /// </summary>
    private readonly BlockingCollection<string> _log = [];
    private readonly List<Process> _processes = [];
    private string? _display;

    public void Dispose()
    {
        // Last started, first ended: the display was started first and goes only after the
        // programs that draw on it.
        foreach (var process in Enumerable.Reverse(_processes))
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }

        Directory.Delete(_folder, true);
    }

    [Fact]
    public void ARealClickAndARealKeyArriveAndSoundIsPlayed()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Needs Xvfb and xdotool");
        // Measured in a game within the test process at the same window size, because the pixels
        // of the real window can't be asked for a button.
        var accept = PlaceOfAcceptButton();
        // With -displayfd 1, Xvfb picks a free display and writes its number to standard output
        // once it is ready. Reading that line thus also waits for the start; "99" would become
        // ":99".
        _display = ":" + Start("Xvfb", "-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24").StandardOutput.ReadLine();
        var game = Start("dotnet", Path.Combine(AppContext.BaseDirectory, "Voxmoor.Desktop.dll"), "--data", _folder, "--size", $"{Width}x{Height}",
            "--log", "info");
        game.OutputDataReceived += Note;
        game.ErrorDataReceived += Note;
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();

        AwaitLine("Pushed", "TermsOfService");
        Xdotool("search", "--sync", "--onlyvisible", "--name", "Voxmoor", "windowmove", "0", "0", "windowfocus", "--sync");
        // The game counts y from the bottom, X from the top: a button at y 100 in a window 360
        // high is clicked at 260.
        AwaitLine("Pushed", "MainMenuView", () => Xdotool("mousemove", $"{accept.X:0}", $"{Height - accept.Y:0}", "click", "1"));
        AwaitLine("Pushed", "ProgressBarView", () => Xdotool("key", "Return"));

        // Process.Kill would end the game at once; SIGTERM lets it shut down, log the time of
        // sound played and return 0.
        Start("bash", "-c", $"kill -TERM {game.Id}");
        // The pattern wants a first digit from 1 to 9, so "for 0 ms" doesn't pass as sound.
        Assert.Matches(@"for [1-9]\d* ms", AwaitLine("Sound was played", "ms"));
        Assert.True(game.WaitForExit(60_000));
        Assert.Equal(0, game.ExitCode);

        // A stream that ends reports null, which becomes an empty line that matches no word.
        void Note(object sender, DataReceivedEventArgs line) => _log.Add(line.Data ?? "");
    }

    private static Vector2 PlaceOfAcceptButton()
    {
        using var game = new WholeGame(acceptsTerms: false, arguments: ["--size", $"{Width}x{Height}"]);
        game.Robot.PlaceOf("TermsOfServiceWindow/PositiveButton");
        // The place is read again after a second, and only the second reading counts, as the
        // window may still be moving at the first.
        game.Robot.Wait(1);
        return game.Robot.PlaceOf("TermsOfServiceWindow/PositiveButton");
    }

    /// <param name="prompt">Done whenever the log falls silent: from outside, nobody can tell when a window has faded in.</param>
    private string AwaitLine(string word, string otherWord, Action? prompt = null)
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed < TimeSpan.FromMinutes(2);)
        {
            // A second without a line triggers the prompt, which may therefore be repeated until
            // the awaited line comes.
            if (!_log.TryTake(out var line, 1000))
            {
                prompt?.Invoke();
                continue;
            }

            TestContext.Current.TestOutputHelper?.WriteLine(line);
            Assert.DoesNotContain("||E||", line);
            if (line.Contains(word) && line.Contains(otherWord))
                return line;
        }

        throw new TimeoutException($"The log never said \"{word} … {otherWord}\"");
    }

    private void Xdotool(params string[] arguments) => Assert.True(Start("xdotool", arguments).WaitForExit(60_000));

    private Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = _display, ["SDL_VIDEO_DRIVER"] = "x11", ["SDL_AUDIO_DRIVER"] = "dummy" },
        };
        // Kept before the caller gets it, so Dispose ends the process even if the test fails right
        // afterwards.
        _processes.Add(Process.Start(start)!);
        return _processes[^1];
    }
}
