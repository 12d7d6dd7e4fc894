/*
 * The SubscribeForActionOnce forms differ only in how they pack the event's arguments into one
 * value; Once does the rest. It builds the handler, subscribes it and returns a task, and the
 * first call of the event removes the handler and completes that task. The form with a timeout has
 * a handler of its own, which it must also remove when time runs out, and polls through TaskUtils.
 * GetSubscribedTaskToAction leaves subscribing and unsubscribing to the caller.
 */
namespace Voxmoor.Tools.Utils.Tasks;

/// <summary>
/// Turns the first call of an event into an awaitable. The two functions add a handler to the event and remove it.
/// </summary>
public static class DelegateToTaskUtils
{
    /// <summary>
    /// The handler may be called again: TrySetResult ignores later calls, where SetResult would
    /// throw.
    /// </summary>
    public static (Task Task, Action Handler) GetSubscribedTaskToAction()
    {
        var result = new TaskCompletionSource();
        return (result.Task, () => result.TrySetResult());
    }

    public static (Task<T> Task, Action<T> Handler) GetSubscribedTaskToAction<T>()
    {
        var result = new TaskCompletionSource<T>();
        return (result.Task, value => result.TrySetResult(value));
    }

    /// <summary>
    /// The event carries no value, so true merely fills the result that Once needs.
    /// </summary>
    public static Task SubscribeForActionOnce(Action<Action> subscribeFunc, Action<Action> unsubscribeFunc) =>
        Once<Action, bool>(subscribeFunc, unsubscribeFunc, complete => () => complete(true));

    public static Task<T> SubscribeForActionOnce<T>(Action<Action<T>> subscribeFunc, Action<Action<T>> unsubscribeFunc) =>
        Once<Action<T>, T>(subscribeFunc, unsubscribeFunc, complete => value => complete(value));

    /// <summary>
    /// The arguments come back as one tuple, in the event's order.
    /// </summary>
    public static Task<(T1, T2)> SubscribeForActionOnce<T1, T2>(
        Action<Action<T1, T2>> subscribeFunc, Action<Action<T1, T2>> unsubscribeFunc) =>
        Once<Action<T1, T2>, (T1, T2)>(subscribeFunc, unsubscribeFunc, complete => (a, b) => complete((a, b)));

    public static Task<(T1, T2, T3)> SubscribeForActionOnce<T1, T2, T3>(
        Action<Action<T1, T2, T3>> subscribeFunc, Action<Action<T1, T2, T3>> unsubscribeFunc) =>
        Once<Action<T1, T2, T3>, (T1, T2, T3)>(subscribeFunc, unsubscribeFunc, complete => (a, b, c) => complete((a, b, c)));

    public static Task<(T1, T2, T3, T4)> SubscribeForActionOnce<T1, T2, T3, T4>(
        Action<Action<T1, T2, T3, T4>> subscribeFunc, Action<Action<T1, T2, T3, T4>> unsubscribeFunc) =>
        Once<Action<T1, T2, T3, T4>, (T1, T2, T3, T4)>(subscribeFunc, unsubscribeFunc,
            complete => (a, b, c, d) => complete((a, b, c, d)));

    /// <returns>The default value after a timeout; the callback tells one apart.</returns>
    public static async Task<T?> SubscribeForActionOnceWithTimeout<T>(
        Action<Action<T>> subscribeFunc, Action<Action<T>> unsubscribeFunc, TimeSpan timeout, Action? timeoutCallback = null)
    {
        var (result, handler) = GetSubscribedTaskToAction<T>();
        // Declared before it is assigned because the lambda names itself in order to unsubscribe.
        // It is set by the time the event can call it.
        Action<T> once = null!;
        once = value =>
        {
            unsubscribeFunc(once);
            handler(value);
        };
        subscribeFunc(once);
        // The condition is asked before the time, so an event raised while subscribing counts even
        // with a timeout of zero. As this polls, the caller goes on a little after the event, by
        // about 25 ms at most if the thread is free.
        if (await TaskUtils.WaitUntilWithTimeout(() => result.IsCompleted, timeout))
            return await result;

        Log.Warn($"Timeout at 'DelegateToTaskUtils' -> 'SubscribeForActionOnceWithTimeout' after {timeout}");
        // Without this the handler would stay on the event after the wait was given up.
        unsubscribeFunc(once);
        timeoutCallback?.Invoke();
        return default;
    }

    private static Task<TResult> Once<THandler, TResult>(
        Action<THandler> subscribe, Action<THandler> unsubscribe, Func<Action<TResult>, THandler> makeHandler)
    {
        var result = new TaskCompletionSource<TResult>();
        THandler handler = default!;
        handler = makeHandler(value =>
        {
            // Comes before completing the task, since TrySetResult may run the awaiting code at
            // once, and that code should find the handler gone.
            unsubscribe(handler);
            result.TrySetResult(value);
        });
        subscribe(handler);
        return result.Task;
    }
}
