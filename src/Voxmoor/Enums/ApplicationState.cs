namespace Voxmoor.Enums;

/// <summary>How far the session has come; each state includes the ones before it.</summary>
[Flags]
public enum ApplicationState
{
    Offline = 1,
    Connected = 2,
    SetupProtocolConfirmed = 4,
    LoggedIn = 8,
    OnMap = 16,
    All = Offline | Connected | SetupProtocolConfirmed | LoggedIn | OnMap,
}
