namespace Voxmoor.Tools;

/// <summary>Holds the one current application state.</summary>
public interface IApplicationStateManager
{
    /// <summary>Raised after every accepted change, on the thread that asked for it.</summary>
    event Action<ApplicationState>? StateChanged;

    ApplicationState CurrentState { get; }

    /// <summary>Set when a map is entered; only callers clear it, so it survives a lost connection.</summary>
    bool PlayerOnMap { get; set; }

    /// <summary>Whether the current state is one of those in a mask.</summary>
    bool IsCurrentApplicationStateEqualTo(ApplicationState state);

    bool IsOffline { get; }
    bool IsSetupProtocolConfirmed { get; }

    /// <summary>False on a map.</summary>
    bool IsLoggedIn { get; }

    bool IsOnMap { get; }

    /// <summary>Asks for a change. One that doesn't fit the order of a session is logged and refused.</summary>
    void SetState(ApplicationState newState);
}
