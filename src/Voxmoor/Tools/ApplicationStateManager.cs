/*
 * Tracks how far the client has come from offline to being on a map, as one flag that changes only
 * along a table of permitted moves. SetState checks a request against the table, swaps the flag in
 * atomically, then logs the change and raises StateChanged. The other members read that flag,
 * apart from PlayerOnMap, which is kept separately.
 */
using System.Diagnostics;

namespace Voxmoor.Tools;

public sealed class ApplicationStateManager : IApplicationStateManager
{
    private const int StackTraceLength = 1000;

    // What each state may become: up step by step, down at any time.
    private static readonly Dictionary<ApplicationState, ApplicationState> Transitions = new()
    {
        [ApplicationState.Offline] = ApplicationState.Connected,
        [ApplicationState.Connected] = ApplicationState.Offline | ApplicationState.SetupProtocolConfirmed,
        [ApplicationState.SetupProtocolConfirmed] = ApplicationState.Offline | ApplicationState.LoggedIn,
        [ApplicationState.LoggedIn] =
            ApplicationState.Offline | ApplicationState.SetupProtocolConfirmed | ApplicationState.OnMap,
        [ApplicationState.OnMap] = ApplicationState.Offline | ApplicationState.Connected |
                                   ApplicationState.SetupProtocolConfirmed | ApplicationState.LoggedIn,
    };

    private long _currentState = (long)ApplicationState.Offline;

    public event Action<ApplicationState>? StateChanged;

    public ApplicationState CurrentState => (ApplicationState)Interlocked.Read(ref _currentState);

    /// <summary>
    /// SetState only turns this on; after the map is left it stays true until a caller clears it.
    /// </summary>
    public bool PlayerOnMap { get; set; }

    public bool IsOffline => CurrentState == ApplicationState.Offline;
    public bool IsSetupProtocolConfirmed => CurrentState == ApplicationState.SetupProtocolConfirmed;
    public bool IsLoggedIn => CurrentState == ApplicationState.LoggedIn;
    public bool IsOnMap => CurrentState == ApplicationState.OnMap;

    /// <summary>
    /// The argument may combine several flags: the answer is true when the current state is one of
    /// them.
    /// </summary>
    public bool IsCurrentApplicationStateEqualTo(ApplicationState state) => (state & CurrentState) != 0;

    public void SetState(ApplicationState newState)
    {
        ApplicationState before;
        do
        {
            // Read afresh on each pass: if another thread changes the state before the exchange,
            // the exchange fails and the request is judged again from the new state.
            before = CurrentState;
            if (!IsAllowed(before, newState))
            {
                // Asking for the current state ends here too, since no state lists itself; the
                // condition tells such a repeat from a forbidden move.
                Log.ErrOrWarn(before != newState, $"Try to change game state from {before} to {newState}");
                return;
            }
        } while (Interlocked.CompareExchange(ref _currentState, (long)newState, (long)before) != (long)before);

        // Set before the event is raised, so handlers already see it.
        if (newState == ApplicationState.OnMap)
            PlayerOnMap = true;
        Loggers.Important.Info(() => $"Set game state: {CurrentState};\n {new StackTrace().Dump(StackTraceLength)}");
        StateChanged?.Invoke(CurrentState);
    }

    /// <summary>
    /// The power-of-two test turns away zero and combined flags; without it, Offline | OnMap would
    /// pass from Connected because one of its bits matches.
    /// </summary>
    private static bool IsAllowed(ApplicationState from, ApplicationState to) =>
        BitOperations.IsPow2((long)to) && (Transitions[from] & to) != 0;
}
