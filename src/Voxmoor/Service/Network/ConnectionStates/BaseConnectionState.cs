namespace Voxmoor.Service.Network.ConnectionStates;

/// <summary>
/// How the connection's manager reacts to news in one of its states. News that doesn't fit is logged and ignored.
/// </summary>
public abstract class BaseConnectionState(IConnectionManager connectionManager)
{
    private Log? _log;

    protected IConnectionManager ConnectionManager { get; } = connectionManager;

    private Log Log => _log ??= LogGroup.Network.GetLogger(this);

    public virtual ProcessConnectionStateResult ProcessConnectionSuccessful()
    {
        Warn(nameof(ProcessConnectionSuccessful));
        return ProcessConnectionStateResult.NoAction;
    }

    public virtual void ProcessConnectionFailed() => Warn(nameof(ProcessConnectionFailed));

    public virtual void ProcessDisconnected() => Warn(nameof(ProcessDisconnected));

    public virtual void ProcessConnectionLost() => Warn(nameof(ProcessConnectionLost));

    protected void Warn(string operation) => Log.Warn($"trying to call {operation} on {GetType().Name} state");
}
