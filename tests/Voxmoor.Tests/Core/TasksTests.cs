/*
 * Exercises the task queues by draining them by hand, so a test decides when main thread work
 * runs. Work goes in through a scope below Tasks.Root, Drain.EventServiceOnUpdate carries it out,
 * and _ran records the order. The queues, the frame clock and the frame budget are static, so the
 * constructor empties them and waits for other threads, and Dispose lifts the budget. Most tests
 * finish by checking that the scope's counters are back at zero, because a leaked count would make
 * a scope look busy for ever.
 */
using Testables.Impl;
using Voxmoor.Core.Tasks;
using Voxmoor.Tools.Performance;
using Xunit;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Core;

public sealed class TasksTests : IDisposable
{
    /// <summary>
    /// One drain serves all tests and remembers whose turn it is, which is why the constructor runs
    /// it once while empty.
    /// </summary>
    private static readonly Tasks Drain = new(new EngineEventService(), new MainThreadExecutor());

    private readonly LogCapture _log = new();
    private readonly ParentTask _scope = Tasks.Root.CreateDependentParent();
    private readonly List<string> _ran = [];

    public TasksTests()
    {
        Tasks.Clear();
        _ran.Clear();
        // Without a frame start the drain has no limit.
        CurrentFrame.OnEndFrame();
        // An empty drain gives the turn back to normal tasks.
        Drain.EventServiceOnUpdate();
        // What earlier tests called off ends on other threads.
        SpinWait.SpinUntil(() => NothingActive, 5000);
    }

    public void Dispose()
    {
        // The budget is static and would also limit the drains of later tests.
        FrameBudget.Lift();
        _log.Dispose();
    }

    [Fact]
    public void LanesTakeTurnsAndImmediateTasksGoFirst()
    {
        Queue("N1", "N2", "N3");
        Queue(enemyActivity: true, "E1", "E2");
        _scope.ExecInMain(() =>
        {
            _ran.Add("I1");
            _scope.ExecInMain(() => _ran.Add("I2"), immediate: true);
        }, immediate: true);
        Drain.EventServiceOnUpdate();
        // I2 is queued while I1 runs and still comes before N1. After that the lanes alternate
        // until one is empty, and N3 follows alone.
        Assert.Equal(["I1", "I2", "N1", "E1", "N2", "E2", "N3"], _ran);
    }

    [Fact]
    public void AnOverlongFrameStillGetsSomeTasksDoneAndRemembersTheTurn()
    {
        FrameBudget.Impose();
        CurrentFrame.OnStartFrame();
        // The frame is already too long before the drain starts, and N1 then sleeps long enough to
        // use up what a late frame is still granted.
        Thread.Sleep(35);
        _scope.ExecInMain(() =>
        {
            _ran.Add("N1");
            Thread.Sleep(6);
        });
        Queue("N2");
        Queue(enemyActivity: true, "E1");
        Drain.EventServiceOnUpdate();
        Assert.Equal(["N1"], _ran);
        CurrentFrame.OnEndFrame();
        Drain.EventServiceOnUpdate();
        // N1 was the last to run, so the enemy lane comes first although N2 was queued earlier.
        Assert.Equal(["N1", "E1", "N2"], _ran);
    }

    [Fact]
    public void CancellingAScopeCallsOffWhatWaitsBelowItAndTakesNewWorkAtOnce()
    {
        var below = _scope.CreateDependentParent();
        below.ExecInMain(() => _ran.Add("old"));
        below.ExecInMain(Steps("old step"));
        _scope.Cancel();
        // The cancelled scope is the parent, and the child takes new work without being created
        // again.
        below.ExecInMain(() => _ran.Add("new"));
        below.ExecInMain(Steps("step"));
        Drain.EventServiceOnUpdate();
        // Both halves of the coroutine run in a single drain, as no frame was started and the
        // drain has no limit.
        Assert.Equal(["new", "step", "step"], _ran);
        AssertNothingActive();
    }

    [Fact]
    public void AFailingTaskIsNamedAndTheOthersRun()
    {
        _scope.ExecInMain(() => throw new InvalidOperationException("x"), taskName: () => "my task");
        Queue("next");
        Drain.EventServiceOnUpdate();
        Assert.Equal(["next"], _ran);
        Assert.Matches(@"^InvalidOperationException: .* in @\d+: my task$", Assert.Single(_log.Errors));
        AssertNothingActive();
    }

    [Fact]
    public async Task ScheduledWorkRunsAfterItsDelayUnlessCalledOff()
    {
        _scope.Schedule(() => _ran.Add("soon"), 20);
        var queued = _scope.Schedule(() => _ran.Add("called off in the queue"), 0);
        _scope.Schedule(() => _ran.Add("called off"), 50).Cancel();
        // 2^33 milliseconds doesn't fit into an int; cut to 32 bits it would be 0 and the task
        // would run at once.
        var far = _scope.Schedule(() => _ran.Add("far"), 1L << 33);
        await Pause(100);
        // After the pause the task with delay 0 is due but no drain has run, so this cancels it
        // while it waits in the queue.
        queued.Cancel();
        // Timers may be late on a busy machine, so this waits up to ten seconds and stops at the
        // first result.
        for (var i = 0; i < 200 && _ran.Count == 0; i++)
        {
            await Pause(50);
            Drain.EventServiceOnUpdate();
        }

        Assert.Equal(["soon"], _ran);
        // It would otherwise still count as active.
        far.Cancel();
        AssertNothingActive();
    }

    [Fact]
    public void WhatWaitsInACancelledScopeIsGivenBack()
    {
        _scope.Schedule(() => _ran.Add("far"), 60_000);
        _scope.CreateDependentParent().Schedule(() => _ran.Add("far"), 60_000);
        _scope.Cancel();
        // The counts are given back on other threads, so they may lag behind Cancel.
        SpinWait.SpinUntil(() => NothingActive, 5000);
        AssertNothingActive();
    }

    [Fact]
    public void ClearGivesTheHandlesBack()
    {
        Queue("a", "b");
        Tasks.Clear();
        AssertNothingActive();
        Drain.EventServiceOnUpdate();
        Assert.Empty(_ran);
    }

    [Fact]
    public async Task ThreadsMayQueueAndCancelAtOnce()
    {
        // Cancelling happens at two levels above the leaf while four other threads feed it, so
        // queueing races with cancelling from the scope and from the middle.
        var middle = _scope.CreateDependentParent();
        var leaf = middle.CreateDependentParent();
        var workers = Enumerable.Range(0, 6).Select(n => Task.Run(() =>
        {
            for (var i = 0; i < 2000; i++)
            {
                if (n == 0)
                    _scope.Cancel();
                else if (n == 1)
                    middle.Cancel();
                else if (n == 2)
                    leaf.Schedule(() => { }, i % 2).Cancel();
                else if (n == 3)
                    leaf.ExecLater(() => { });
                else
                    leaf.ExecInMain(() => { });
            }
        })).ToArray();
        // The test thread plays the main thread and drains while the workers are still queueing.
        while (!Task.WhenAll(workers).IsCompleted)
            Drain.EventServiceOnUpdate();
        await Task.WhenAll(workers);

        // Queued after the last Cancel, this must run: the races may not leave the leaf cancelled.
        leaf.ExecInMain(() => _ran.Add("alive"));
        for (var i = 0; i < 200 && !NothingActive; i++)
        {
            Drain.EventServiceOnUpdate();
            await Pause(10);
        }

        Assert.Equal(["alive"], _ran);
        AssertNothingActive();
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void ScopesThatWereCancelledForGoodLeaveNothingBehind()
    {
        var before = GC.GetTotalMemory(true);
        for (var i = 0; i < 20_000; i++)
        {
            var scope = Tasks.Map.CreateDependentParent();
            scope.SubTask().Dispose();
            scope.Cancel();
        }

        // 500,000 bytes over 20,000 rounds is 25 bytes each, so one scope kept per round would
        // exceed it. The total may also shrink, hence the open lower end.
        Assert.InRange(GC.GetTotalMemory(true) - before, long.MinValue, 500_000);
    }

    [Fact]
    public async Task HeavyJobsStartInOrderWithinTheirLimit()
    {
        var executor = new HeavyTasksExecutor(2);
        // It has a counter of its own, so the wait below sees only these jobs.
        var scope = new ParentTask(_scope, new SubTasksCounter(), executor);
        var running = 0;
        var most = 0;
        var started = 0;
        for (var round = 0; round < 20; round++)
        {
            // Lets the loop fall asleep now and then: no job may be forgotten.
            if (round % 5 == 0)
                await Pause(5);
            scope.ExecLater(() =>
            {
                Interlocked.Increment(ref running);
                // The first waits for the second; a third at once would show.
                SpinWait.SpinUntil(() => most >= 2 || running >= 2, 5000);
                most = Math.Max(most, running);
                Thread.Sleep(1);
                Interlocked.Decrement(ref running);
                // The third job to get here fails after its work. One error is expected, and the
                // remaining jobs must still start.
                if (Interlocked.Increment(ref started) == 3)
                    throw new InvalidOperationException();
            });
        }

        for (var i = 0; i < 200 && scope.TasksCounter.ActiveTasks > 0; i++)
            await Pause(10);
        Assert.Equal(20, started);
        Assert.Equal(2, most);
        Assert.Single(_log.Errors);
        Assert.Equal([1, 1, 2, 2, 5], new[] { 1, 2, 4, 5, 8 }.Select(ThreadsConfig.HeavyThreadsFor));
    }

    private static Task Pause(int milliseconds) => Task.Delay(milliseconds, TestContext.Current.CancellationToken);

    private bool NothingActive => _scope.TasksCounter is { ActiveTasks: 0, ActiveMainThreadTasks: 0 };

    private void AssertNothingActive() => Assert.True(NothingActive, _scope.ToString());

    private void Queue(params string[] names) => Queue(false, names);

    private void Queue(bool enemyActivity, params string[] names)
    {
        foreach (var name in names)
            _scope.ExecInMain(() => _ran.Add(name), enemyActivity: enemyActivity);
    }

    private System.Collections.IEnumerator Steps(string name)
    {
        // The name is added once before and once after the yield, so a coroutine that was cut
        // short shows as a single entry.
        _ran.Add(name);
        yield return null;
        _ran.Add(name);
    }
}
