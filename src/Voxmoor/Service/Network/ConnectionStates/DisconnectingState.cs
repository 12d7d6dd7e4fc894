/*
 * Waits for the Disconnected news and then settles in DisconnectedState; other news falls to the
 * base class, which only warns, so nothing here starts a retry.
 */
namespace Voxmoor.Service.Network.ConnectionStates;

/// <summary>The connection closes for good.</summary>
public sealed class DisconnectingState(IConnectionManager connectionManager) : BaseConnectionState(connectionManager)
{
    public override void ProcessDisconnected() => ConnectionManager.SetState(ConnectionManager.DisconnectedState);
}
