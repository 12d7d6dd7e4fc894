/*
 * Runs a copy of the repository's "run" script in a temporary folder and checks what it prints. A
 * fake dotnet comes first on the PATH: on publish it prints "built" and copies src/code to the
 * place of the finished build, and for a .dll it prints the played copy. So "built whole" means
 * that the script built and then played, and "whole" alone that it played without a build. Tests
 * steer the fake with files: src/error makes it fail, and pause holds it up.
 */
using System.Diagnostics;
using System.Runtime.Versioning;
using Xunit;

namespace House.Tests;

/// <summary>What "./run" plays, with a build of a moment in place of the real one. No tool may stumble over the folder's name.</summary>
[UnsupportedOSPlatform("windows")]
public sealed class RunTests : IDisposable
{
    /// <summary>
    /// Relative to the temporary folder. The fake uses them without quotes, so they must stay free
    /// of spaces.
    /// </summary>
    private const string Built = "artifacts/build/publish/Voxmoor.Desktop/release/Picture", Played = "artifacts/play/Picture";

    private readonly string _folder = Directory.CreateTempSubdirectory("what's new, ").FullName;

    public RunTests()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "It needs bash.");
        File.Copy(Path.Combine(HouseTests.Root, "run"), Path.Combine(_folder, "run"));
        Write("Directory.Build.props", "<Project />");
        Write("global.json", "{}");
        Write("src/code", "whole");
        // Like the real one, it makes no file anew that is newer than its source.
        Write("dotnet", $"""
            #!/usr/bin/env bash
            case $1 in
              publish)
                echo built
                while [ -e pause ]; do sleep 0.1; done
                mkdir -p $(dirname {Built})
                [ {Built} -nt src/code ] || cp src/code {Built}
                [ ! -e src/error ] ;;
              *.dll) cat {Played} ;;
            esac
            """);
        // Without the right to execute, the shell would pass over the fake in its search through
        // the PATH.
        File.SetUnixFileMode(Path.Combine(_folder, "dotnet"), UnixFileMode.UserRead | UnixFileMode.UserExecute);
    }

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void NothingOfABuildThatDidNotEndIsPlayed()
    {
        Assert.Equal("built whole", Run());
        // Nothing has changed, so no second build may happen.
        Assert.Equal("whole", Run());

        foreach (var isGameDeleted in new[] { false, true })
        {
            Write("src/error", "");
            // The fake fails after "built", and nothing may be played after that, not even the
            // older picture.
            Assert.Equal("built", Run());
            // What a build that was broken off might leave. The fake leaves a picture alone that
            // is newer than src/code, so "whole" comes back below only if the script gets rid of
            // this one first.
            Write(Built, "half");
            Write(Played, "half");
            if (isGameDeleted)
                Directory.Delete(Path.Combine(_folder, "artifacts/play"), true);
            // Written after the folder may have been deleted, so it is there in both rounds. A new
            // build must replace the game but keep this file.
            Write("artifacts/play/root.pem", "the player's");
            File.Delete(Path.Combine(_folder, "src/error"));
            Assert.Equal("built whole", Run());
            Assert.True(File.Exists(Path.Combine(_folder, "artifacts/play/root.pem")));
        }
    }

    /// <summary>As on a network drive, where only a file that is open for writing can be locked. The second system has no flock.</summary>
    [Theory]
    [InlineData("flock() { return 65; }")]
    [InlineData("command() { [ $2 != flock ]; }; perl() { env perl \"$@\" 9<&-; }")]
    public void ItPlaysWhereNothingCanBeLocked(string system)
    {
        // Bash reads this file before the script, so its functions hide the tools of the same
        // name. The first makes each flock fail. The second denies that flock exists and closes
        // descriptor 9 for perl; "env" reaches the real perl instead of calling the function
        // again.
        Write("system", system);
        Assert.Equal("built whole", Run());
    }

    [Fact]
    public void ANewerVersionIsPlayedAlsoIfItsFilesAreOlder()
    {
        Assert.Equal("built whole", Run());
        Write("src/code", "newer");
        // The source is now older than the picture built from it. A comparison of times would see
        // nothing to do, so the script has to notice the change in another way and clear the old
        // picture.
        File.SetLastWriteTimeUtc(Path.Combine(_folder, "src/code"), DateTime.UnixEpoch);
        Assert.Equal("built newer", Run());
    }

    [Fact]
    public void ASecondStartWaitsForTheFirstAlsoIfTheScriptIsReplacedMeanwhile()
    {
        // Holds the fake in its loop after it has printed "built".
        Write("pause", "");
        using var first = Start();
        // Waits until the first start is really within its build, and takes the line out of the
        // output, so that End doesn't see it again.
        Assert.Equal("built", first.StandardOutput.ReadLine());
        Write("newer", File.ReadAllText(Path.Combine(_folder, "run")));
        // The move puts another file at the path, while the bash that is running keeps the old one
        // open.
        File.Move(Path.Combine(_folder, "newer"), Path.Combine(_folder, "run"), overwrite: true);
        using var second = Start();
        // Only when the second start has said that it waits may the first go on; otherwise the two
        // might never meet.
        Assert.StartsWith("Another ./run is building the game", second.StandardOutput.ReadLine());
        File.Delete(Path.Combine(_folder, "pause"));
        // The second start plays what the first has built and prints no "built" of its own.
        Assert.Equal(["whole", "whole"], [End(first), End(second)]);
    }

    [Fact]
    public void TheRealBuildTakesTheFoldersNameToo()
    {
        // With the fake gone, the PATH leads to the installed dotnet, which must be able to build
        // for the framework named below. The output has to be "played" alone, so the build may not
        // write to standard output.
        File.Delete(Path.Combine(_folder, "dotnet"));
        Write("src/Voxmoor.Desktop/Program.cs", "System.Console.WriteLine(\"played\");");
        Write("src/Voxmoor.Desktop/Voxmoor.Desktop.csproj", """
            <Project Sdk="Microsoft.NET.Sdk">
              <PropertyGroup><OutputType>Exe</OutputType><TargetFramework>net10.0</TargetFramework></PropertyGroup>
            </Project>
            """);
        Assert.Equal("played", Run());
    }

    /// <summary>
    /// Creates missing folders and replaces a file that exists.
    /// </summary>
    private void Write(string path, string text)
    {
        path = Path.Combine(_folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private string Run()
    {
        using var process = Start();
        return End(process);
    }

    /// <summary>
    /// The PATH begins with the temporary folder so that the fake is found first. BASH_ENV names a
    /// file that only some tests write; bash goes on without it if it is missing.
    /// </summary>
    private Process Start()
    {
        var start = new ProcessStartInfo("bash", "run") { WorkingDirectory = _folder, RedirectStandardOutput = true };
        start.Environment["PATH"] = $"{_folder}:{start.Environment["PATH"]}";
        start.Environment["BASH_ENV"] = Path.Combine(_folder, "system");
        return Process.Start(start)!;
    }

    /// <summary>
    /// Reads until the output is closed, which is when the script and what it started are done, and
    /// joins the lines: "built\nwhole" becomes "built whole".
    /// </summary>
    private static string End(Process process) =>
        string.Join(' ', process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries));
}
