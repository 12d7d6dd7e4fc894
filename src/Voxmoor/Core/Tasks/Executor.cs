using Zorv.Tools;

namespace Voxmoor.Core.Tasks;

/// <summary>Runs background work straight on the thread pool.</summary>
public class Executor : IExecutor
{
    private static volatile bool _isTerminated;

    /// <summary>Once true, no executor starts anything and the main-thread queue takes nothing.</summary>
    public static bool IsTerminated
    {
        get => _isTerminated;
        set => _isTerminated = value;
    }

    public virtual void ExecLater(Action action, ChildTask subTask) => _ = RunWithDelay(action, 0, subTask);

    /// <summary>
    /// Runs an action after a delay. Cancelling calls it off until the delay has passed; what the action throws is logged.
    /// </summary>
    public virtual async Task RunWithDelay(Action action, int delayMilliseconds, ChildTask cancellable, bool autoDisposeCancellable = true)
    {
        if (IsTerminated)
            return;
        var token = cancellable.Token;
        try
        {
            if (App.IsTestMode)
                action();
            else
                await Task.Run(() => WaitAndRun(action, delayMilliseconds, token), token).ConfigureAwait(false);
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            // Called off.
        }
        catch (Exception e)
        {
            Log.Error($"Caught exception in RunWithDelay {cancellable.ParentName()}: {action.ToStringFunc()()} Thead:{Thread.CurrentThread.GetHashCode()}", e);
        }
        finally
        {
            if (autoDisposeCancellable)
                cancellable.Dispose();
        }
    }

    private static async Task WaitAndRun(Action action, int delayMilliseconds, CancellationToken token)
    {
        if (delayMilliseconds >= 1)
            await Task.Delay(delayMilliseconds, token).ConfigureAwait(false);
        action();
    }
}
