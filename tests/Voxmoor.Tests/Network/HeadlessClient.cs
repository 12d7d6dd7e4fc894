/*
 * Wires the game's network classes together in a container and answers their events in place of
 * the game. Nothing happens until the caller starts a session through Actions and lets the
 * MainThread run frames. Each time the protocol is set up, OnSetUp either restores the session, if
 * a secret is held, or calls Login, which registers a guest first when there are no credentials
 * yet. Both ways end in OnLoggedIn, which stores the account and the secret for the next
 * reconnection.
 */
using GameEngine.Injection;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Core.Tasks;
using Voxmoor.Enums;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Zorv.Signal;
using Zorv.Tools;

namespace Voxmoor.Tests.Network;

/// <summary>
/// The game's own network classes without the game: it sets up the protocol, gets a guest account, logs in, and takes up
/// its session after a lost connection, as the game does.
/// </summary>
public sealed class HeadlessClient
{
    private readonly string _deviceId;
    private readonly IInitializableSetupProtocolSettings _settings;
    private pLoginCredentials? _credentials;
    /// <summary>
    /// Zero means that there is no session to restore.
    /// </summary>
    private long _sessionSecret;

    public HeadlessClient(MainThread mainThread, string host, int port, NetworkSettings settings, string deviceId = "device")
    {
        _deviceId = deviceId;
        var container = new Container();
        // These bindings supply what NetworkInstaller leaves to its user, so they come before
        // anything is resolved.
        container.Bind<IEngineEventService>().ToInstance(mainThread);
        container.Bind<IMainThreadExecutor>().To<MainThreadExecutor>().Single();
        container.Bind<SignalBus>().Single();
        container.BindSubstitute<IGameConfigurationService>().Server = new GameConfigurationServer { Address = host, Port = port };
        container.Install<NetworkInstaller>(settings, ClientFacts.OfThisDevice());
        State = container.Resolve<IApplicationStateManager>();
        Events = container.Resolve<IProcessEventService>();
        Actions = container.Resolve<IProcessActionService>();
        Connection = container.Resolve<IConnectionManager>();
        Offset = container.Resolve<ICoordinatesOffsetService>();
        Clock = container.Resolve<ITimeController>();
        _settings = container.Resolve<IInitializableSetupProtocolSettings>();

        // Passes state changes on to the action service, including those this class makes itself.
        State.StateChanged += Actions.ProcessChangeApplicationState;
        Events.SetupProtocolSucceeded += OnSetUp;
        // Registering doesn't log in: the new credentials are kept, and the second call of Login
        // uses them.
        Events.RegisterSucceeded += credentials =>
        {
            _credentials = credentials;
            Login();
        };
        Events.LoginSucceeded += OnLoggedIn;
        Events.RestoreSessionSucceeded += (account, _, secret) => OnLoggedIn(account, secret);
        // A refused session isn't tried again: Login forgets its secret and starts anew with the
        // same credentials.
        Events.RestoreSessionFailed += _ => Login();
    }

    public IApplicationStateManager State { get; }
    public IProcessEventService Events { get; }
    public IProcessActionService Actions { get; }
    public IConnectionManager Connection { get; }
    public ICoordinatesOffsetService Offset { get; }
    public ITimeController Clock { get; }
    public pUserAccount? Account { get; private set; }
    public ISetupProtocolSettings Settings => _settings;

    private void OnSetUp(pProtocolSettings settings)
    {
        // The settings are filled in before the state changes, so that handlers of the change find
        // them ready.
        _settings.Initialize(settings);
        State.SetState(ApplicationState.SetupProtocolConfirmed);
        Actions.ProcessSetupProtocolSucceeded(settings);
        // Account can't be null here, since OnLoggedIn sets it before the secret.
        if (_sessionSecret != 0)
            Actions.RestoreSessionAction(Account!.User.Id, _sessionSecret);
        else
            Login();
    }

    private void Login()
    {
        // Cleared before asking, so that if the connection drops during the login, the next set-up
        // logs in instead of restoring the old session.
        _sessionSecret = 0;
        if (_credentials == null)
            Actions.GuestRegisterAction(_deviceId, "en");
        else
            Actions.LoginAction(_credentials.Type, _credentials.Id, _credentials.AuthKey, _deviceId, null);
    }

    private void OnLoggedIn(pUserAccount account, long sessionSecret)
    {
        Account = account;
        _sessionSecret = sessionSecret;
        State.SetState(ApplicationState.LoggedIn);
    }
}
