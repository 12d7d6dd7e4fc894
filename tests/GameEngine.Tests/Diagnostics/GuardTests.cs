using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using GameEngine.Diagnostics;
using Xunit;

namespace GameEngine.Tests.Diagnostics;

public sealed class GuardTests : IDisposable
{
    private readonly ConcurrentQueue<string> _lines = [];
    private readonly TextWriter? _output = EngineConsole.Output;

    public GuardTests()
    {
        EngineConsole.Output = null;
        EngineConsole.MessageReceived += Hear;
    }

    public void Dispose()
    {
        EngineConsole.MessageReceived -= Hear;
        EngineConsole.Output = _output;
    }

    [Fact]
    public void NoExceptionOfATimerOrATaskGoesUnheard()
    {
        Guard.WatchProcess();
        using var timer = Guard.Timer(() => throw new InvalidOperationException("in a timer"));
        timer.Change(0, Timeout.Infinite);
        Task.FromException(new InvalidOperationException("forgotten")).Forget();
        Task.FromCanceled(new CancellationToken(true)).Forget();
        Assert.DoesNotContain(_lines, line => line.Contains("Cancel"));
        Drop();

        string[] expected = ["in a timer", "forgotten", "dropped"];
        Assert.True(SpinWait.SpinUntil(() =>
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            return expected.All(text => _lines.Any(line => line.Contains(text)));
        }, TimeSpan.FromSeconds(30)), string.Join('\n', _lines));
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Drop() => _ = Task.FromException(new InvalidOperationException("dropped"));

    private void Hear(string text, string stackTrace, ConsoleMessageKind kind) => _lines.Enqueue(text);
}
