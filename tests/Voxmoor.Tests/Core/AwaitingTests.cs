/*
 * Checks the helpers that let main-thread code await tasks, events and frames. The test's own
 * thread plays the main thread: continuations run only when the loop is stepped, which Play does
 * until a task is done. The constructor steps the loop once before it initialises
 * CancellableTaskProvider, and Dispose takes the provider, the engine state and the thread's
 * synchronization context down again so that nothing leaks into other tests.
 */
using GameEngine;
using GameEngine.Loop;
using GameEngine.Timing;
using Voxmoor.Tools.Utils.Tasks;
using Xunit;

namespace Voxmoor.Tests.Core;

/// <summary>Code that awaits on the main thread, with frames that run while the test waits.</summary>
public sealed class AwaitingTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly int _mainThread = Environment.CurrentManagedThreadId;

    public AwaitingTests()
    {
        EngineSystems.Reset();
        GameLoop.Step();
        CancellableTaskProvider.Init();
    }

    public void Dispose()
    {
        CancellableTaskProvider.Dispose();
        EngineSystems.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
        _log.Dispose();
    }

    [Fact]
    public void ACancelledWaitEndsWithItsWorkAndOnTheMainThread()
    {
        var work = new TaskCompletionSource<int>();
        var wait = Wait(work.Task.ToCancelable());
        CancellableTaskProvider.CancelTasks();
        GameLoop.Step();
        // Cancelling alone doesn't end the wait; the work itself has to finish first.
        Assert.False(wait.IsCompleted);
        // The result is set on a pool thread, so the thread check in Wait proves that the
        // continuation came back. The wait reports cancelled although the work gave 1.
        Task.Run(() => work.SetResult(1), TestContext.Current.CancellationToken);
        Assert.Equal("cancelled", Play(wait));

        Assert.Equal("5", Play(Wait(Task.FromResult(5).ToCancelable())));
        Assert.Equal("broken", Play(Wait(Task.FromException<int>(new InvalidOperationException("broken")).ToCancelable())));

        CancellableTaskProvider.Dispose();
        // Without Init the call itself throws, before there is a task to await.
        var error = Assert.Throws<OperationCanceledException>(() => { _ = Task.CompletedTask.ToCancelable(TestContext.Current.CancellationToken); });
        Assert.Equal("Unable to use Voxmoor.Tools.Utils.Tasks.CancellableTaskProvider as it's not initialized", error.Message);
        // Dispose of this class expects an initialised provider again.
        CancellableTaskProvider.Init();

        async Task<string> Wait(Task<int> task)
        {
            string result;
            try
            {
                result = (await task).ToString();
            }
            catch (OperationCanceledException)
            {
                result = "cancelled";
            }
            catch (Exception e)
            {
                result = e.Message;
            }

            Assert.Equal(_mainThread, Environment.CurrentManagedThreadId);
            return result;
        }
    }

    [Fact]
    public void AnEventIsAwaitedOnceOrGivenUp()
    {
        Action<int>? happened = null;
        var first = DelegateToTaskUtils.SubscribeForActionOnce<int>(h => happened += h, h => happened -= h);
        happened!(7);
        // A null delegate shows that the helper removed its handler while the event was raised.
        Assert.Null(happened);
        Assert.Equal(7, Play(first));

        var gaveUp = false;
        var late = DelegateToTaskUtils.SubscribeForActionOnceWithTimeout<int>(
            h => happened += h, h => happened -= h, TimeSpan.FromMilliseconds(30), () => gaveUp = true);
        // After 30 ms without an event the task gives the default, 0, runs the callback,
        // unsubscribes and logs one warning.
        Assert.Equal(0, Play(late));
        Assert.True(gaveUp && happened == null);
        Assert.Single(_log.Warnings);

        var inTime = DelegateToTaskUtils.SubscribeForActionOnceWithTimeout<int>(
            h => happened += h, h => happened -= h, TimeSpan.FromSeconds(5));
        happened!(8);
        Assert.Equal(8, Play(inTime));
    }

    [Fact]
    public void FramesAreSkippedAndWaitsCalledOff()
    {
        var start = FrameTime.FrameCount;
        Play(TaskUtils.SkipFrames(3, TestContext.Current.CancellationToken));
        Assert.True(FrameTime.FrameCount - start >= 3);
        // A cancelled token gives false instead of an exception.
        Assert.False(Play(TaskUtils.SkipCurrentFrame(new CancellationToken(true))));
        // The condition is tested before the time limit, so it can succeed even with no time at
        // all.
        Assert.True(Play(TaskUtils.WaitUntilWithTimeout(() => true, TimeSpan.Zero)));
        Assert.False(Play(TaskUtils.WaitUntilWithTimeout(() => false, TimeSpan.Zero)));
    }

    private static T Play<T>(Task<T> task)
    {
        // The bound makes a stuck task fail the test instead of hanging it; 2000 rounds take at
        // least two seconds.
        for (var i = 0; i < 2000 && !task.IsCompleted; i++)
        {
            GameLoop.Step();
            Thread.Sleep(1);
        }

        Assert.True(task.IsCompleted);
        // GetResult rethrows the task's own exception, not an AggregateException.
        return task.GetAwaiter().GetResult();
    }
}
