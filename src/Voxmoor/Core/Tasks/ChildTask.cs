namespace Voxmoor.Core.Tasks;

/// <summary>
/// The handle of one piece of work of a scope. Any thread may cancel or dispose it, any number of times: its source is
/// freed once and the work is given back to the scope's count once.
/// </summary>
public class ChildTask(CancellationTokenSource source, Action onFinished, Func<string> parentName) : IDisposable
{
    private CancellationTokenSource? _source = source;
    private Action? _onFinished = onFinished;

    /// <summary>The name of the scope when the handle was made.</summary>
    public Func<string> ParentName { get; } = parentName;

    // Kept, since a disposed source can't give its token any more.
    public CancellationToken Token { get; } = source.Token;

    public bool IsCancelled => Volatile.Read(ref _source) == null || Token.IsCancellationRequested;

    public void Cancel()
    {
        var source = Interlocked.Exchange(ref _source, null);
        try
        {
            source?.Cancel();
        }
        finally
        {
            source?.Dispose();
            OnFinished();
        }
    }

    public void OnFinished() => Interlocked.Exchange(ref _onFinished, null)?.Invoke();

    public void Dispose()
    {
        Interlocked.Exchange(ref _source, null)?.Dispose();
        OnFinished();
        GC.SuppressFinalize(this);
    }
}
