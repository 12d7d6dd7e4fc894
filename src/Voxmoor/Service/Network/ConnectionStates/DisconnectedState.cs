namespace Voxmoor.Service.Network.ConnectionStates;

public sealed class DisconnectedState(IConnectionManager connectionManager) : BaseConnectionState(connectionManager)
{
    public override void ProcessConnectionFailed()
    {
        // The last attempt before giving up.
    }
}
