/*
 * Copies the outcome of a task into a new one that can end as cancelled instead. The public
 * wrappers lead to Wrap, which picks a scheduler and a token, and SetCancelledOrFaultedIfNeed
 * settles the outcome once the source task has ended. Init must run before any wrapper that
 * returns to the main thread, because it captures the scheduler for that. Cancelling doesn't stop
 * the source task itself.
 */
namespace Voxmoor.Tools.Utils.Tasks;

/// <summary>
/// Wraps awaitables so that the code behind the await runs on the main thread, and finds the wait cancelled when
/// <see cref="CancelTasks"/> was called before the awaited work ended. Belongs to the main thread.
/// </summary>
public static class CancellableTaskProvider
{
    /// <summary>
    /// A cancelled source stays cancelled, so each CancelTasks puts a new one here for the waits
    /// that follow.
    /// </summary>
    private static CancellationTokenSource? _cancellationTokenSource;
    private static TaskScheduler? _mainThreadTaskScheduler;

    public static bool IsInitialized { get; set; }

    /// <summary>
    /// Without a source this is a token that never gets cancelled.
    /// </summary>
    public static CancellationToken Token => _cancellationTokenSource?.Token ?? CancellationToken.None;

    public static TaskScheduler MainThreadTaskScheduler => _mainThreadTaskScheduler ?? throw new OperationCanceledException(
        $"Unable to use {typeof(CancellableTaskProvider).FullName} as it's not initialized");

    /// <summary>Call it on the main thread.</summary>
    public static void Init()
    {
        // Throws InvalidOperationException on a thread that has no synchronization context.
        _mainThreadTaskScheduler = TaskScheduler.FromCurrentSynchronizationContext();
        _cancellationTokenSource = new CancellationTokenSource();
        IsInitialized = true;
    }

    public static void Dispose()
    {
        _mainThreadTaskScheduler = null;
        _cancellationTokenSource = null;
        IsInitialized = false;
    }

    public static void CancelTasks()
    {
        // The new source is in place before the old one is cancelled, so that a wait begun by code
        // that Cancel runs gets a live token.
        var source = Interlocked.Exchange(ref _cancellationTokenSource, new CancellationTokenSource());
        source?.Cancel();
    }

    public static Task ToCancelable(this Task task, CancellationToken token = default) => ConvertToCancelable(task, true, token);

    public static Task<T> ToCancelable<T>(this Task<T> task) => ConvertToCancelable(task, true);

    /// <summary>The code behind the await runs on the thread pool.</summary>
    public static Task ToCancelableWithoutConfigureAwait(this Task task) => ConvertToCancelable(task, false);

    public static Task<T> ToCancelableWithoutConfigureAwait<T>(this Task<T> task) => ConvertToCancelable(task, false);

    public static Task ConvertToCancelable(Task source, bool executeOnMainThread, CancellationToken token = default) =>
        Wrap<bool>(source, executeOnMainThread, token, static _ => true);

    /// <summary>
    /// Result neither blocks nor throws here, as Wrap asks for it only after the task has ended and
    /// cancellation and failure are ruled out.
    /// </summary>
    public static Task<T> ConvertToCancelable<T>(Task<T> source, bool executeOnMainThread) =>
        Wrap(source, executeOnMainThread, default, static ended => ((Task<T>)ended).Result);

    private static Task<T> Wrap<T>(Task source, bool executeOnMainThread, CancellationToken token, Func<Task, T> resultOf)
    {
        // Before Init the main thread's scheduler throws OperationCanceledException, straight from
        // this call and not through the returned task.
        var scheduler = executeOnMainThread ? MainThreadTaskScheduler : TaskScheduler.Default;
        var result = new TaskCompletionSource<T>();
        // A caller's own token replaces the shared one, so CancelTasks doesn't reach such a wait.
        // The shared token is read now, which ties the wait to the source of this moment.
        if (token == CancellationToken.None)
            token = Token;
        // The continuation itself gets no token: were it cancelled, nothing would complete the
        // result and the await would hang. A cancellation therefore shows only when the source
        // task ends.
        source.ContinueWith(ended =>
        {
            if (!SetCancelledOrFaultedIfNeed(result, token, ended))
                result.SetResult(resultOf(ended));
        }, CancellationToken.None, TaskContinuationOptions.None, scheduler);
        return result.Task;
    }

    private static bool SetCancelledOrFaultedIfNeed<T>(TaskCompletionSource<T> tcs, CancellationToken cancellationToken, Task targetTask)
    {
        // Cancellation is asked first, so a task that succeeded or failed after it still counts as
        // cancelled.
        if (cancellationToken.IsCancellationRequested || targetTask.IsCanceled)
            tcs.SetCanceled(cancellationToken);
        else if (targetTask.IsFaulted)
            tcs.SetException(targetTask.Exception.InnerExceptions);
        else
            return false;
        return true;
    }
}
