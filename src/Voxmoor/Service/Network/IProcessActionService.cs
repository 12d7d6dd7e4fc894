using Voxmoor.Protocol;

namespace Voxmoor.Service.Network;

/// <summary>The game's way to the server: the session, and all requests.</summary>
public interface IProcessActionService : IServerRequests
{
    /// <summary>A request was refused because the session hasn't come so far, or too far. Raised on the thread that asked.</summary>
    event Action? RequiredGameStateProblem;

    /// <summary>The connection is lost for good.</summary>
    event Action? SessionInterrupted;

    /// <summary>A connection has ended, perhaps to be tried again. Raised on the main thread.</summary>
    event Action? Disconnected;

    bool IsConnecting { get; }
    bool IsOnline { get; }

    /// <summary>Connects to the configured server.</summary>
    /// <param name="willChangeServer">False when the client is there already.</param>
    void StartSession(out bool willChangeServer);

    void CloseSession(bool shouldReconnect);

    /// <summary>Sends what has waited for the new state. To be told of every change of the application state.</summary>
    void ProcessChangeApplicationState(ApplicationState state);

    /// <summary>Pings start when the server has accepted the client.</summary>
    void ProcessSetupProtocolSucceeded(pProtocolSettings protocolSettings);

    void SetIsAutomaticReconnectAllowed(bool isAllowed);

    void UserActivity();
}
