/*
 * Checks the text layout of log lines, the matching and storing of level rules, and the bounded
 * history. Most tests write through a Log and read the result from the LogCapture made for that
 * test. The rules live in the static LogsConfig, so they outlast a test unless they are reset.
 */
using Xunit;
using Zorv.Logger;

namespace Zorv.Tests;

public sealed class LogTests : IDisposable
{
    private readonly LogCapture _log = new();

    public void Dispose()
    {
        // Clears the shared rules, which would otherwise set the levels of loggers in later tests.
        LogsConfig.Update(null);
        _log.Dispose();
    }

    [Fact]
    public void LinesHaveFixedColumns()
    {
        // The name column is 20 wide and the group column 4, both aligned right and cut on the
        // right. A null group prints as Default, cut to Defa.
        new Log("Default", null).Warn("text");
        new Log("ANameOfMoreThanTwentyLetters", "ab").Warn("text");

        Assert.Matches(@"^\d\d:\d\d:\d\d\.\d{3}\|\|W\|\|             Default\|\|Defa\|\|text\n$", _log.Lines[0].Line);
        Assert.EndsWith("||W||ANameOfMoreThanTwent||  ab||text\n", _log.Lines[1].Line);
        Assert.Equal("text", _log.Lines[1].Text);
    }

    [Fact]
    public void AnExceptionStaysOnTheFirstLineAndFollowsInFull()
    {
        // The line break inside the message is removed for the first line, giving onetwo, while
        // the full exception text below keeps it.
        var failure = new InvalidOperationException("one\r\ntwo");
        Log.Error("failed", failure);
        Assert.EndsWith($"||failed: onetwo||InvalidOperationException \n {failure}\n", _log.Lines[0].Line);
    }

    [Fact]
    public void SuppressedMessagesAreNeverBuiltAndFailingOnesAreReported()
    {
        // At the starting level Info is off, so the throwing delegate does not run. At Trace it
        // runs, and its exception becomes a warning instead of reaching the caller.
        var log = new Log("X", null);
        log.Info(() => throw new InvalidOperationException());
        Assert.Empty(_log.Lines);

        log.MinLevel = Log.Level.Trace;
        log.Info(() => throw new InvalidOperationException());
        var line = Assert.Single(_log.Lines);
        Assert.Equal((Log.Level.Warn, "!!!Failed to evaluate log message"), (line.Level, line.Text));
    }

    [Fact]
    public void LoggersAreNamedAfterTheirClass()
    {
        ZorvLogGroup.Signal.GetLogger().Warn("a");
        Log.Get(new List<int>(), ZorvLogGroup.GUI).Warn("b");
        Assert.Contains("            LogTests||Sign||a", _log.Lines[0].Line);
        Assert.Contains("                List|| GUI||b", _log.Lines[1].Line);
    }

    /// <summary>
    /// Matching ignores case, and a star stands for any run of letters. With both name and group
    /// set, both must match; with neither, nothing matches.
    /// </summary>
    [Theory]
    [InlineData("*Service", null, "networkservice", "Any", true)]
    [InlineData("*Service", null, "ServiceLocator", "Any", false)]
    [InlineData("Net*", null, "NetworkService", "Any", true)]
    [InlineData("*work*", null, "NetworkService", "Any", true)]
    [InlineData("*", null, "X", "Any", true)]
    [InlineData(null, "GUI", "X", "Gui", true)]
    [InlineData(null, "GUI", "X", "Default", false)]
    [InlineData("X", "GUI", "X", "Default", false)]
    [InlineData(null, null, "X", "Default", false)]
    public void RulesMatchByNameAndGroup(string? name, string? group, string logger, string loggerGroup, bool expected) =>
        Assert.Equal(expected, new LogConfiguration(name, 1, group).Matches(logger, loggerGroup));

    [Fact]
    public void ALoggerTakesTheFirstMatchingRuleAndKeepsItsLevelWithoutOne()
    {
        var log = new Log("Foo", null);
        // F* comes first and wins with level 0, although the second rule names Foo exactly.
        LogsConfig.Update([new LogConfiguration("F*", 0, null), new LogConfiguration("Foo", 4, null)]);
        log.RefreshConfig();
        Assert.Equal(Log.Level.Trace, log.MinLevel);

        LogsConfig.Update([new LogConfiguration("Bar", 9, null)]);
        log.RefreshConfig();
        Assert.Equal(Log.Level.Trace, log.MinLevel);
    }

    [Fact]
    public void RulesSurviveARestart()
    {
        // Rules are stored one per line as name|level|group, and the level 9 is limited to 4.
        LogsConfig.Update([new LogConfiguration("F*", 3, null), new LogConfiguration(null, 9, "Net"), new LogConfiguration("Bar", 0, "GUI")]);
        Assert.Equal("F*|3|\n|4|Net\nBar|0|GUI", LogsConfig.Config.Value);
        LogsConfig.Config.Value += "\na|b|c";
        // The false keeps this emptying out of the stored text, so the load below still finds the
        // rules. It drops the malformed line added above.
        LogsConfig.UpdateList([], false);
        LogsConfig.LoadFromPrefs();
        Assert.Equal("F*|3|\n|4|Net\nBar|0|GUI", LogsConfig.ToPersistenceString());

        // The new rule for Foo is appended, and F*, which also covers Foo, goes.
        LogsConfig.Update("Foo", "", 0, true);
        Assert.Equal("|4|Net\nBar|0|GUI\nFoo|0|", LogsConfig.Config.Value);
    }

    [Fact]
    public void TheHistoryKeepsTheNewestLines()
    {
        for (var i = 0; i <= LogContainer.MaxCapacity; i++)
            LogContainer.Enqueue($"line {i}\n");
        Assert.Equal(LogContainer.MaxCapacity, LogContainer.LogHistory.Count);
        Assert.StartsWith("line 4000\nline 3999\n", LogContainer.Dump());
    }
}
