namespace Voxmoor.Core.Tasks;

/// <summary>
/// Wakes one waiting loop. A signal that comes while nobody waits is kept for the next wait; a wait may also end without
/// a new signal, so the loop looks for work again.
/// </summary>
public class AsyncAutoResetEvent
{
    private readonly Lock _lock = new();
    private TaskCompletionSource _tcs = NewSource();

    public Task WaitAsync()
    {
        lock (_lock)
        {
            var current = _tcs.Task;
            if (current.IsCompleted)
                _tcs = NewSource();
            return current;
        }
    }

    public void Set()
    {
        lock (_lock)
            _tcs.TrySetResult();
    }

    private static TaskCompletionSource NewSource() => new(TaskCreationOptions.RunContinuationsAsynchronously);
}
