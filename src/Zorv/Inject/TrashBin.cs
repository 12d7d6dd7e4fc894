namespace Zorv.Inject;

/// <summary>Objects to dispose together later, in the order in which they came.</summary>
public class TrashBin
{
    private readonly List<ILazyDisposable> _disposables = [];
    private bool _destroying;

    public void DisposeLater(ILazyDisposable o)
    {
        if (_destroying)
        {
            Log.Error($"Initialization of {o.GetType()} when destroying loggedInContext. This object won't be disposed",
                new InvalidOperationException(Environment.StackTrace));
        }

        _disposables.Add(o);
    }

    /// <summary>One that fails doesn't keep the others from being disposed.</summary>
    public void DisposeAll()
    {
        _destroying = true;
        foreach (var disposable in _disposables.ToArray())
        {
            try
            {
                disposable.Dispose();
            }
            catch (Exception e)
            {
                Log.Error($"Failed to dispose {disposable.GetType()}", e);
            }
        }

        _disposables.Clear();
        _destroying = false;
    }
}
