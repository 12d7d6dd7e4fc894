/*
 * Runs the network service, and once a whole headless client, over TLS against a local peer whose
 * behavior each test passes in as a handler. The static Connect builds a NetworkService, lets the
 * test subscribe, connects and returns the single outcome. The tests cover certificates, timeouts,
 * broken frames and a server that hangs up after refusing. Losses are awaited by pumping
 * _mainThread.
 */
using System.Net.Security;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Network;

/// <summary>Real sockets, against a peer that misbehaves in every way.</summary>
public sealed class ConnectionTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();

    public void Dispose() => _log.Dispose();

    [Theory]
    [InlineData("localhost", true, true)]
    [InlineData("localhost", false, false)]
    [InlineData("example.org", true, false)]
    public void OnlyATrustedCertificateForTheRightHostIsAccepted(string certifiedHost, bool isRootTrusted, bool isAccepted)
    {
        // Waiting for a byte keeps the peer's side open while the client decides about the
        // certificate.
        using var peer = new TlsPeer(certifiedHost, stream => stream.ReadByte());
        // Without the root file the peer's certificate has no trusted root. In the third case the
        // root is trusted, but the client dials localhost and the certificate names example.org.
        var settings = new NetworkSettings { TrustedRootFile = isRootTrusted ? peer.RootFile : null };
        Assert.Equal(isAccepted, Connect(peer, settings, _ => { }));
    }

    [Fact]
    public void ASilentPeerIsGivenUp()
    {
        using var peer = new TlsPeer("localhost", null);
        // The attempt has to end as a failure by its own timeout, since the peer does nothing to
        // end it.
        Assert.False(Connect(peer, new NetworkSettings { ConnectTimeoutMs = 200 }, _ => { }));
    }

    /// <summary>
    /// A frame is a length of four bytes, highest first, and then the message. The cases cut the
    /// header short, announce 9 bytes but bring 1, carry an unreadable body, or announce a length
    /// that is huge or, as a signed number, negative. In the last, 3 bytes follow: 08 is the tag of
    /// field 1 and 8E 01 its value, 14 + 128 = 142.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("00 00")]
    [InlineData("00 00 00 09 08")]
    [InlineData("00 00 00 02 FF FF")]
    [InlineData("7F FF FF FF")]
    [InlineData("80 00 00 00")]
    // A ping's type without its payload.
    [InlineData("00 00 00 03 08 8E 01")]
    public void WhateverEndsAConnectionIsReportedOnce(string hex)
    {
        using var peer = new TlsPeer("localhost", stream => stream.Write(Convert.FromHexString(hex.Replace(" ", ""))));
        var losses = 0;
        // Subscribes before connecting, as the loss can follow at once.
        var isConnected = Connect(
            peer, new NetworkSettings { TrustedRootFile = peer.RootFile }, network => network.ConnectionLost += () => losses++);
        Assert.True(isConnected);
        _mainThread.WaitFor(() => losses > 0, "the loss");
        // A second report of the same loss would arrive here.
        _mainThread.Run(30);
        Assert.Equal(1, losses);
    }

    [Fact]
    public void AServerThatHangsUpBeforeTheLoginIsHeardAndTriedOnlyAFewTimes()
    {
        // Answers the set-up, refuses the registration, and hangs up at once.
        var setups = 0;
        using var peer = new TlsPeer("localhost", stream =>
        {
            var serializer = new ProtoMessageSerializer();
            // Skips whatever else the client sends before its set-up.
            while (serializer.Deserialize(stream).Type != MessageType.SetupProtocolAction)
            {
            }

            // The handler doesn't run on the test's thread, so the count is raised atomically.
            Interlocked.Increment(ref setups);
            Answer(stream, new pMessage
            {
                Type = MessageType.SetupProtocolSucceededEvent,
                SetupProtocolSucceededEvent = new() { ProtocolSettings = new pProtocolSettings { PingIntervalSec = 5 } },
            });
            while (serializer.Deserialize(stream).Type != MessageType.RegisterAction)
            {
            }

            Answer(stream, new pMessage { Type = MessageType.RegisterFailedEvent, RegisterFailedEvent = new() });
        });
        var client = new HeadlessClient(
            _mainThread, "localhost", peer.Port,
            new NetworkSettings { TrustedRootFile = peer.RootFile, ReconnectIntervalMs = 20 });
        var (refusals, isGivenUp) = (0, false);
        client.Events.RegisterFailed += _ => refusals++;
        client.Actions.SessionInterrupted += () => isGivenUp = true;
        client.Actions.StartSession(out _);
        // With slow frames the end of the stream is read before the refusal is processed.
        _mainThread.Update += () => Thread.Sleep(30);
        // Every frame now sleeps, so the wait gets a higher limit.
        _mainThread.WaitFor(() => isGivenUp, "giving up", 60);
        // Four connections and four refusals: a completed set-up doesn't renew the attempts, and
        // no refusal is lost to the hang-up that follows it.
        Assert.Equal((4, 4), (setups, refusals));
        Assert.Empty(_log.Errors);
        // Lets the client finish before the peer is disposed.
        _mainThread.WaitFor(() => client.State.IsOffline && !client.Connection.IsDisconnecting, "the end");
    }

    private static void Answer(SslStream stream, pMessage message) => new ProtoMessageSerializer().Serialize(stream, message);

    /// <summary>
    /// Returns whether the connection was made. Exactly one of the two outcomes must have been
    /// raised by the time NetworkService.Connect returns; none or two fail the test.
    /// </summary>
    private static bool Connect(TlsPeer peer, NetworkSettings settings, Action<INetworkService> prepare)
    {
        // No message gets as far as a dispatcher.
        var reader = new NetworkReader(new ProtoEventParser(new ProtoEventFactory()), null!, null!);
        var network = new NetworkService(settings, new SSLValidator(settings), reader, new NetworkWriter());
        var outcomes = new List<bool>();
        network.ConnectionSuccessful += () => outcomes.Add(true);
        network.ConnectionFailed += () => outcomes.Add(false);
        prepare(network);
        network.Connect("localhost", peer.Port);
        return Assert.Single(outcomes);
    }
}
