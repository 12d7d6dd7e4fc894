namespace Voxmoor.Service.Network.ConnectionStates;

/// <summary>The old connection closes; then comes the one to the new server.</summary>
public sealed class ReconnectingToOtherServerState(IConnectionManager connectionManager)
    : BaseConnectionState(connectionManager)
{
    public override void ProcessDisconnected()
    {
        ConnectionManager.SetState(ConnectionManager.DisconnectedState);
        ConnectionManager.GoOnline(ConnectionManager.CurrentAddress!);
    }
}
