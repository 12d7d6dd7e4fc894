using System.Diagnostics;
using GameEngine.Injection;
using Voxmoor.Config;
using Voxmoor.Controller;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Action;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Map;

namespace Voxmoor.Service.Network;

/// <summary>
/// Sends each request now, keeps it until the session has come far enough, or drops it. Only requests that start a session
/// or change the account are kept; they also open the connection.
/// </summary>
public sealed partial class ProcessActionService(
    IApplicationStateManager appState,
    ICoordinatesOffsetService offset,
    ITimeController timeController,
    IConnectionManager connectionManager,
    IGameConfigurationService gameConfigurationService,
    ClientFacts clientFacts) : IProcessActionService
{
    private const int StackTraceLength = 1000;

    private static readonly Log Log = LogGroup.Network.GetLogger();

    // In the order in which they came, at most one of each type. Guarded by itself, and never while something is called.
    private readonly List<ProtoAction> _suspendedActions = [];

    public event Action? RequiredGameStateProblem;
    public event Action? SessionInterrupted;
    public event Action? Disconnected;

    public bool IsConnecting => connectionManager.IsConnecting;
    public bool IsOnline => connectionManager.IsOnline;

    /// <summary>After a lost connection. What the player does meanwhile is lost, which is no fault.</summary>
    private bool IsMapComingBack => appState is { PlayerOnMap: true, IsOnMap: false };

    private Couple<string, int> ConfiguredAddress => gameConfigurationService.Server.FullAddress;

    [Inject]
    public void Initialize()
    {
        connectionManager.ConnectionSuccessful += () => appState.SetState(ApplicationState.Connected);
        connectionManager.PingAction += PingAction;
        connectionManager.ConnectionLost += () =>
        {
            GoOffline();
            SessionInterrupted?.Invoke();
        };
        connectionManager.Disconnected += () =>
        {
            GoOffline();
            Tasks.Socket.ExecInMain(() => Disconnected?.Invoke(), immediate: true);
        };
    }

    public void StartSession(out bool willChangeServer)
    {
        if (!DeviceInfo.IsDebugBuild && !Constants.IsDevelopmentBuild && DeploymentSettings.DevelopmentServers.Contains(ConfiguredAddress.First))
            Log.Error("Connecting to dev server from Production build");
        willChangeServer = !IsOnline || connectionManager.CurrentAddress != ConfiguredAddress;
        if (!willChangeServer)
        {
            Log.Info(() => "ProcessActionService - Session already started");
            return;
        }

        Log.Info(() => "ProcessActionService - Start Session");
        if (!IsOnline)
            ClearSuspended();
        Send(NewSetupAction());
    }

    public void CloseSession(bool shouldReconnect) => connectionManager.GoOffline(shouldReconnect);

    public void ProcessChangeApplicationState(ApplicationState state)
    {
        switch (state)
        {
            case ApplicationState.Connected:
                // Always first: the server answers nothing else before it.
                TakeSuspended(action => action is SetupProtocolAction);
                Send(NewSetupAction());
                break;
            case ApplicationState.LoggedIn:
                connectionManager.ResetReconnectsCount();
                break;
            // Requests that wait are kept while the connection is tried again.
            case ApplicationState.Offline when !IsConnecting:
                ClearSuspended();
                break;
        }

        // The configured server may have changed while the connection was made: then the next one is on its way already.
        if (!IsOnline)
            return;
        foreach (var action in TakeSuspended(a => appState.IsCurrentApplicationStateEqualTo(a.RequiredApplicationState)))
            connectionManager.SendAction(action);
    }

    public void ProcessSetupProtocolSucceeded(pProtocolSettings protocolSettings) =>
        connectionManager.StartPingController();

    public void SetIsAutomaticReconnectAllowed(bool isAllowed) =>
        connectionManager.IsAutomaticReconnectAllowed = isAllowed;

    public void UserActivity() => connectionManager.UserActivity();

    /// <returns>False when the request is dropped.</returns>
    private bool Send(ProtoAction action)
    {
        var isConfiguredServer = connectionManager.CurrentAddress == ConfiguredAddress;
        if (isConfiguredServer && connectionManager.IsOnline)
            return CheckApplicationStateAndSendAction(action);
        if (isConfiguredServer && connectionManager.IsConnecting)
            return false;
        if (!isConfiguredServer)
            ClearSuspended();
        var canWait = action.CanBeSuspendForDelayedInvocation;
        if (canWait)
            Suspend(action);
        // On a map no logout is sent: the end of the connection tells the old server.
        if (!isConfiguredServer && IsOnline && appState.IsLoggedIn)
            CheckApplicationStateAndSendAction(new LogoutAction());
        if (!canWait)
            return false;
        connectionManager.GoOnline(ConfiguredAddress);
        timeController.EnableTimeSync();
        return true;
    }

    private bool CheckApplicationStateAndSendAction(ProtoAction action)
    {
        var required = action.RequiredApplicationState;
        if (appState.IsCurrentApplicationStateEqualTo(required))
        {
            connectionManager.SendAction(action);
            return true;
        }

        // The player has just left the map, or the connection: nothing to tell.
        if (required is ApplicationState.OnMap or ApplicationState.Connected || appState.IsOffline)
            return false;
        var problem = $"ProtoAction: {action} is required: {required} but actually game state is: " +
                      $"{appState.CurrentState}\n {new StackTrace().Dump(StackTraceLength)}";
        Log.ErrOrWarn(!IsMapComingBack, problem);
        if (!IsMapComingBack)
            RequiredGameStateProblem?.Invoke();
        return false;
    }

    private void GoOffline()
    {
        if (!appState.IsOffline)
            appState.SetState(ApplicationState.Offline);
    }

    private SetupProtocolAction NewSetupAction() => new(Constants.ClientBuildNumber, clientFacts);

    private void Suspend(ProtoAction action)
    {
        Log.Info(() => $"Suspend action sending: {action}");
        lock (_suspendedActions)
        {
            if (_suspendedActions.All(other => other.ProtoActionType != action.ProtoActionType))
            {
                _suspendedActions.Add(action);
                return;
            }
        }

        Log.Error($"Try to add duplicate action: {action}");
    }

    private List<ProtoAction> TakeSuspended(Predicate<ProtoAction> condition)
    {
        lock (_suspendedActions)
        {
            var taken = _suspendedActions.FindAll(condition);
            _suspendedActions.RemoveAll(condition);
            return taken;
        }
    }

    private void ClearSuspended()
    {
        lock (_suspendedActions)
            _suspendedActions.Clear();
    }
}
