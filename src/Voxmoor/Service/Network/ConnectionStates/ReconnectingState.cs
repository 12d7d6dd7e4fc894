namespace Voxmoor.Service.Network.ConnectionStates;

/// <summary>The connection failed or was lost, and is tried again after a while.</summary>
public sealed class ReconnectingState(IConnectionManager connectionManager) : BaseConnectionState(connectionManager)
{
    public override ProcessConnectionStateResult ProcessConnectionSuccessful()
    {
        ConnectionManager.SetState(ConnectionManager.ConnectedState);
        return ProcessConnectionStateResult.FireEvent;
    }

    public override void ProcessConnectionFailed() => ConnectionManager.Reconnect();

    public override void ProcessDisconnected() => ConnectionManager.Reconnect();
}
