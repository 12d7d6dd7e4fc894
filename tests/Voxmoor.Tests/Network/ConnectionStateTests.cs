/*
 * Drives ProcessActionService and ConnectionManager through connecting, losing, closing and
 * changing servers, with fake connections and pings. xUnit builds a new instance for each test, so
 * the counters and fakes start fresh. A test calls the sender, then pumps _mainThread until a
 * state or condition holds, and at last looks at which connections were opened and which message
 * types were sent on them. _network.Up holds the server names that answer, and states past
 * Connected are set by hand through _state, which passes each change on to the sender.
 */
using Voxmoor.Controller;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Network;

public sealed class ConnectionStateTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();
    private readonly FakeNetwork _network = new();
    private readonly FakePings _pings = new();
    private readonly ApplicationStateManager _state = new();
    private readonly ConnectionManager _manager;
    /// <summary>
    /// Tests assign Server to point the client at another address; the substitute hands back the
    /// value last set.
    /// </summary>
    private readonly IGameConfigurationService _servers = Substitute.For<IGameConfigurationService>();
    private readonly ProcessActionService _sender;
    /// <summary>
    /// Counts how often the sender gave a session up. A loss that is followed by a reconnect
    /// doesn't count.
    /// </summary>
    private int _interruptions;

    public ConnectionStateTests()
    {
        _servers.Server = new GameConfigurationServer { Address = "one" };
        // The interval of 20 ms keeps a test that runs through all attempts short.
        _manager = new ConnectionManager(
            new ConnectionService(_network.Create), _pings, new NetworkSettings { ReconnectIntervalMs = 20 });
        _sender = new ProcessActionService(
            _state, new CoordinatesOffsetService(), new TimeController(_mainThread), _manager, _servers, new ClientFacts());
        _sender.Initialize();
        _sender.SessionInterrupted += () => _interruptions++;
        // Setting a state by hand has to reach the sender, which reacts to it, for example by
        // sending a login that waits.
        _state.StateChanged += _sender.ProcessChangeApplicationState;
        _network.Up.Add("one");
    }

    public void Dispose()
    {
        // The connection has to end first and the main thread run on, so that what the shutdown
        // still logs or queues is handled before the log capture goes.
        _manager.GoOffline(false);
        _mainThread.Run(20);
        _log.Dispose();
    }

    [Fact]
    public void AServerThatIsDownIsTriedFourTimes()
    {
        _network.Up.Clear();
        _sender.StartSession(out _);
        _mainThread.WaitFor(() => _interruptions == 1, "giving up");
        // Runs on after the giving up, so that a fifth attempt or a second notification would
        // show.
        _mainThread.Run(100);
        Assert.Equal(4, _network.Connections.Count);
        Assert.Equal(1, _interruptions);
        Assert.False(_manager.IsConnecting || _manager.IsOnline || _manager.IsDisconnecting);

        // And again from the start.
        _network.Up.Add("one");
        _sender.StartSession(out _);
        WaitFor(ApplicationState.Connected);
        // No port was configured, so 443 is taken.
        Assert.Equal("one:443", _network.Last.Address);
        Assert.Equal("SetupProtocolAction", _network.Last.SentTypes);
    }

    [Fact]
    public void ALostConnectionComesBackAndAWaitingLoginIsNotLost()
    {
        // Called while offline, the login opens the connection itself and waits until the protocol
        // is confirmed.
        _sender.LoginAction(pCredentialsType.Guest, 1, "key", "device", null);
        WaitFor(ApplicationState.Connected);
        Assert.Equal("SetupProtocolAction", _network.Last.SentTypes);

        // Spends every reconnect attempt without a login in between, so one loss more would end
        // the session.
        for (var i = 0; i < ConnectionManager.DefaultMaxReconnectAttemptsCount; i++)
        {
            _network.Last.Lose();
            WaitFor(ApplicationState.Offline);
            WaitFor(ApplicationState.Connected);
        }

        Assert.Single(_network.Open);
        _state.SetState(ApplicationState.SetupProtocolConfirmed);
        // The waiting login goes out once, on the newest connection, although earlier ones were
        // lost before they could carry it.
        Assert.Equal("SetupProtocolAction LoginAction", _network.Last.SentTypes);

        // After a login all attempts are there again.
        _state.SetState(ApplicationState.LoggedIn);
        _network.Last.Lose();
        WaitFor(ApplicationState.Offline);
        // Unlike the login, a chat line is refused while offline and not kept for later.
        Assert.False(_sender.FriendChat(2, "Nobody gets this."));
        WaitFor(ApplicationState.Connected);
        Assert.Equal(0, _interruptions);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyIsThereToReconnectFor(bool isIdle)
    {
        Connect(ApplicationState.Connected);
        _pings.IsIdle = isIdle;
        // Each case leaves just one reason to give up: with true the player is idle though
        // reconnecting is allowed, with false he is active but reconnecting is forbidden.
        _sender.SetIsAutomaticReconnectAllowed(isIdle);
        _network.Last.Lose();
        _mainThread.WaitFor(() => _interruptions == 1, "giving up");
        _mainThread.Run(50);
        Assert.Single(_network.Connections);
    }

    [Fact]
    public void ASilentServerIsGivenUpAndAnImmediateNewStartWorks()
    {
        Connect(ApplicationState.SetupProtocolConfirmed);
        // The server's answer to the set-up is what starts the pings.
        _sender.ProcessSetupProtocolSucceeded(new pProtocolSettings());
        Assert.True(_pings.IsRunning);
        // Starts the next session from inside the notification, so the old one must be finished
        // enough by then to allow it.
        _sender.SessionInterrupted += () => _sender.StartSession(out _);
        _pings.TimeOut();
        Assert.False(_pings.IsRunning);
        WaitFor(ApplicationState.Connected);
        Assert.Equal(1, _interruptions);
        Assert.Single(_network.Open);
        Assert.Equal(2, _network.Connections.Count);
    }

    [Fact]
    public void AnotherServerTakesOverEvenWhenItIsAskedForTwice()
    {
        _network.Up.UnionWith(["two", "three"]);
        Connect(ApplicationState.OnMap);
        var old = _network.Last;
        _servers.Server = new GameConfigurationServer { Address = "two", Port = 7443 };
        _sender.StartSession(out var willChangeServer);
        // True because a connection to "one" exists while the configuration now names "two".
        Assert.True(willChangeServer);
        // Two more requests follow before the first change is done. The last one wins, and "three"
        // must not be left open.
        _manager.GoOnline(new Couple<string, int>("three", 1));
        _manager.GoOnline(_servers.Server.FullAddress);
        _mainThread.WaitFor(() => _network.Open.Any(c => c.Address == "two:7443"), "the new server");
        WaitFor(ApplicationState.Connected);
        _mainThread.Run(50);
        Assert.Same(_network.Last, Assert.Single(_network.Open));
        Assert.Equal("SetupProtocolAction", _network.Last.SentTypes);
        // On a map there is no logout; the end of the connection says it all.
        Assert.Equal("SetupProtocolAction", old.SentTypes);
        Assert.Empty(_log.Errors);

        // Asked again with nothing changed, the sender reports no change of server.
        _sender.StartSession(out willChangeServer);
        Assert.False(willChangeServer);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheServerCanChangeWhileAConnectionIsMade(bool isAskedFor)
    {
        _network.Up.Add("two");
        // Unasked, the client learns of the change when the first server has answered.
        if (isAskedFor)
            _network.Up.Remove("one");
        _sender.StartSession(out _);
        _servers.Server = new GameConfigurationServer { Address = "two" };
        if (isAskedFor)
            _sender.StartSession(out _);

        // The list pattern also demands that no second connection is open.
        _mainThread.WaitFor(() => _manager.IsOnline && _network.Open is [{ Address: "two:443" }], "the new server");
        Assert.Equal("SetupProtocolAction", _network.Last.SentTypes);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void RequestsAreSentOnlyWhenTheyFit()
    {
        // Offline, an ordinary request neither waits nor connects.
        _sender.ChatAction("hello");
        // Gives a connection that was wrongly started the time to appear.
        _mainThread.Run(20);
        Assert.Empty(_network.Connections);

        Connect(ApplicationState.LoggedIn);
        _network.Last.Sent.Clear();
        _sender.JoinMapAction(1);
        // Doesn't fit before a map is entered, but is dropped without an error, unlike the
        // registration below.
        _sender.SuicideAction();
        Assert.Empty(_log.Errors);
        // One that is out of place is reported and dropped; the session goes on.
        _sender.GuestRegisterAction("device", "en");
        Assert.Single(_log.Errors);
        // A blank line is not sent, so the list of sent types holds a single ChatAction, the one
        // for " a ".
        _sender.ChatAction("  ");
        Assert.True(_sender.ChatAction(" a "));
        Assert.Equal("JoinMapAction ChatAction", _network.Last.SentTypes);
        Assert.True(_sender.IsOnline);

        _network.Last.Sent.Clear();
        _state.SetState(ApplicationState.OnMap);
        // One entry over the limit, so the request is split in two.
        _sender.CleanupRentedChunksAction(new Vector2i[Limits.MaxRequestEntries + 1]);
        Assert.Equal("CleanupRentedChunksAction CleanupRentedChunksAction", _network.Last.SentTypes);
    }

    [Fact]
    public void ClosingIsFinalAndDropsWhatWaits()
    {
        _sender.LoginAction(pCredentialsType.Guest, 1, "key", "device", null);
        WaitFor(ApplicationState.Connected);
        // Closes before the protocol is confirmed, while the login still waits.
        _sender.CloseSession(false);
        WaitFor(ApplicationState.Offline);
        _mainThread.Run(50);
        Assert.Empty(_network.Open);
        Assert.Single(_network.Connections);
        Connect(ApplicationState.SetupProtocolConfirmed);
        // Reaching the same state again would release the login if it had survived the closing.
        Assert.Equal("SetupProtocolAction", _network.Last.SentTypes);
    }

    [Fact]
    public void ClosingTwiceDoesNotDisturbTheNextStart()
    {
        // Repeated because a late second close would hit the new connection only at some timings.
        for (var i = 0; i < 20; i++)
        {
            Connect(ApplicationState.LoggedIn);
            _sender.CloseSession(false);
            _sender.CloseSession(false);
            _sender.StartSession(out _);
            _mainThread.WaitFor(() => _manager.IsOnline, "the new connection");
            // Leaves time for a leftover close to do its damage before the connection is checked.
            _mainThread.Run(5);
            Assert.True(_manager.IsOnline);
            Assert.Single(_network.Open);
            _sender.CloseSession(false);
            WaitFor(ApplicationState.Offline);
        }

        Assert.Empty(_log.Errors);
    }

    /// <summary>
    /// Starts a session and steps through every state after Connected up to the given one, in
    /// ascending order, so that the sender sees each step as in a real session. With Connected
    /// itself the loop does nothing.
    /// </summary>
    private void Connect(ApplicationState upTo)
    {
        _sender.StartSession(out _);
        WaitFor(ApplicationState.Connected);
        foreach (var state in Enum.GetValues<ApplicationState>().Where(s => s > ApplicationState.Connected && s <= upTo))
            _state.SetState(state);
    }

    private void WaitFor(ApplicationState state) => _mainThread.WaitFor(() => _state.CurrentState == state, state.ToString());
}
