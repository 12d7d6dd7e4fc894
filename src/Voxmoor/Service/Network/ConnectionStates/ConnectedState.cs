/*
 * Takes a live connection to its next state: Disconnected news ends it, while a loss leads to
 * another try through ReconnectingState.
 */
namespace Voxmoor.Service.Network.ConnectionStates;

public sealed class ConnectedState(IConnectionManager connectionManager) : BaseConnectionState(connectionManager)
{
    public override void ProcessDisconnected() => ConnectionManager.SetState(ConnectionManager.DisconnectedState);

    public override void ProcessConnectionLost()
    {
        // The state changes before Disconnect, so that the Disconnected news finds
        // ReconnectingState, which tries again; ConnectedState would settle in DisconnectedState.
        ConnectionManager.SetState(ConnectionManager.ReconnectingState);
        ConnectionManager.Disconnect();
    }
}
