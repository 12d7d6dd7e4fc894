/*
 * Leads the first attempt to ConnectedState on success, or to ReconnectingState and a retry on
 * failure.
 */
namespace Voxmoor.Service.Network.ConnectionStates;

/// <summary>The first attempt runs.</summary>
public sealed class ConnectingState(IConnectionManager connectionManager) : BaseConnectionState(connectionManager)
{
    public override ProcessConnectionStateResult ProcessConnectionSuccessful()
    {
        ConnectionManager.SetState(ConnectionManager.ConnectedState);
        return ProcessConnectionStateResult.FireEvent;
    }

    public override void ProcessConnectionFailed()
    {
        // Set before Reconnect, which may give up: a later SetState would overwrite any state
        // chosen there.
        ConnectionManager.SetState(ConnectionManager.ReconnectingState);
        ConnectionManager.Reconnect();
    }

    public override void ProcessDisconnected()
    {
        // Unusual enough here for a warning, but the state still moves on, so that the manager
        // doesn't stay in connecting.
        Warn(nameof(ProcessDisconnected));
        ConnectionManager.SetState(ConnectionManager.DisconnectedState);
    }
}
