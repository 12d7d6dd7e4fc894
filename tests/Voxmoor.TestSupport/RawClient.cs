/*
 * Connects to a local server over TLS and exchanges length-prefixed protobuf messages with it.
 * ReadAsync starts with the constructor and runs in the background, turning frames into messages
 * on the _incoming channel. Expect takes messages from there and sets aside those it wasn't asked
 * for in _seen, where later calls look first. LogInAsync and JoinAsync are built from Send and
 * Expect and must come in that order, after the protocol setup. _seen has no lock, so a test
 * should await one call before it makes the next.
 */
using System.Buffers.Binary;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Channels;
using Google.Protobuf;
using Voxmoor.LocalServer;
using Voxmoor.Protocol;

namespace Voxmoor.TestSupport;

/// <summary>Speaks the protocol with nothing but a socket: frames in, frames out, full validation of the certificate.</summary>
public sealed class RawClient : IAsyncDisposable
{
    /// <summary>
    /// Covers a whole wait, not each message: unrelated traffic doesn't extend it.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly TcpClient _tcp;
    private readonly SslStream _stream;
    private readonly Channel<pMessage> _incoming = Channel.CreateUnbounded<pMessage>();
    /// <summary>
    /// Messages that Expect read but didn't return, by payload type and in order of arrival.
    /// </summary>
    private readonly Dictionary<Type, List<IMessage>> _seen = [];

    private RawClient(TcpClient tcp, SslStream stream)
    {
        _tcp = tcp;
        _stream = stream;
        // Not awaited: it runs until the connection ends and reports that by completing the
        // channel.
        _ = ReadAsync();
    }

    public long Id { get; private set; }

    public long SessionSecret { get; private set; }

    public static async Task<RawClient> ConnectAsync(LocalGameServer server)
    {
        var tcp = new TcpClient { NoDelay = true };
        await tcp.ConnectAsync("127.0.0.1", server.Port);
        var stream = new SslStream(tcp.GetStream());
        // Only the server's own root is trusted, not the system's store, and revocation isn't
        // looked up. The host name is still checked against TargetHost.
        var policy = new X509ChainPolicy { TrustMode = X509ChainTrustMode.CustomRootTrust, RevocationMode = X509RevocationMode.NoCheck };
        policy.CustomTrustStore.ImportFromPemFile(server.RootCertificatePath);
        await stream.AuthenticateAsClientAsync(new SslClientAuthenticationOptions { TargetHost = server.Host, CertificateChainPolicy = policy });
        return new RawClient(tcp, stream);
    }

    /// <summary>Connected, set up and logged in as the guest of a device.</summary>
    public static async Task<RawClient> LogInAsync(LocalGameServer server, string device)
    {
        var client = await ConnectAsync(server);
        await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        await client.Expect<pSetupProtocolSucceededEvent>();
        await client.LogInAsync(device);
        return client;
    }

    public async Task LogInAsync(string device)
    {
        await Send(new pRegisterAction
        {
            RegisterCredentials = new pRegisterCredentials { Type = pCredentialsType.Guest, DeviceId = device },
            Language = "en"
        });
        // The guest credentials for the login come from the answer to the registration, so the two
        // can't be sent together.
        await Send(new pLoginAction { LoginCredentials = (await Expect<pRegisterSucceededEvent>()).LoginCredentials });
        var login = await Expect<pLoginSucceededEvent>();
        (Id, SessionSecret) = (login.UserAccount.User.Id, login.SessionSecret);
    }

    /// <summary>Joins a room and takes in the chunks around the player.</summary>
    public async Task<pRoomDataEvent> JoinAsync(long room, int radius = 1)
    {
        await Send(new pJoinMapAction { RoomId = room });
        var data = await Expect<pRoomDataEvent>();
        // What came before belongs to the map before.
        _seen.Remove(typeof(pChunkDataEvent));
        var here = data.Player.Position.ChunkPosition;
        var request = new pSubscribeChunksAction();
        // A square with the player's chunk in the middle: radius 1 gives 3 x 3 = 9 chunks, radius
        // 0 just one.
        for (var x = -radius; x <= radius; x++)
        {
            for (var z = -radius; z <= radius; z++)
                request.ChunkPositions.Add(new pChunkPosition { X = here.X + x, Z = here.Z + z });
        }

        await Send(request);
        // Chunks may arrive in any order: those that come early wait in _seen until their position
        // is asked for.
        foreach (var position in request.ChunkPositions)
            await Expect<pChunkDataEvent>(data => data.ChunkPosition.Equals(position));
        await Send(new pActivatePlayerAction());
        await Send(new pHandAction { Gesture = HandGesture.NoGesture });
        return data;
    }

    public Task Send(IMessage payload) => SendBytes(Frame(payload));

    public async Task SendBytes(byte[] bytes)
    {
        await _stream.WriteAsync(bytes);
        await _stream.FlushAsync();
    }

    public static byte[] Frame(IMessage payload)
    {
        // Finds the envelope's field by the payload's message type. Field 1 is passed over, and
        // the number found doubles as the value of Type, which Payload uses to get back to the
        // field.
        var field = pMessage.Descriptor.Fields.InFieldNumberOrder().First(f => f.FieldNumber > 1 && f.MessageType == payload.Descriptor);
        var message = new pMessage { Type = (pMessage.Types.Type)field.FieldNumber };
        field.Accessor.SetValue(message, payload);
        var body = message.ToByteArray();
        var frame = new byte[4 + body.Length];
        // Four bytes of length, most significant first, that don't count themselves: a body of 300
        // bytes starts with 00 00 01 2C.
        BinaryPrimitives.WriteInt32BigEndian(frame, body.Length);
        body.CopyTo(frame, 4);
        return frame;
    }

    /// <summary>The next message of a kind; others before it stay available.</summary>
    public async Task<T> Expect<T>(Func<T, bool>? isMeant = null) where T : class, IMessage
    {
        if (_seen.TryGetValue(typeof(T), out var known))
        {
            // The oldest match wins and is removed, so each message is returned once.
            var index = known.FindIndex(message => isMeant == null || isMeant((T)message));
            if (index >= 0)
            {
                var found = (T)known[index];
                known.RemoveAt(index);
                return found;
            }
        }
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            while (true)
            {
                var payload = Payload(await _incoming.Reader.ReadAsync(patience.Token));
                // A message of the right type that fails isMeant is set aside too, for a later
                // call with another condition.
                if (payload is T wanted && (isMeant == null || isMeant(wanted)))
                    return wanted;
                if (!_seen.TryGetValue(payload.GetType(), out var others))
                    _seen[payload.GetType()] = others = [];
                others.Add(payload);
            }
        }
        catch (OperationCanceledException)
        {
            // Lists what was set aside, with counts. If the connection ends during the wait,
            // ReadAsync on the channel throws ChannelClosedException instead.
            throw new TimeoutException($"No {typeof(T).Name} came; seen: {string.Join(", ", _seen.Select(entry => $"{entry.Value.Count} {entry.Key.Name}"))}");
        }
    }

    /// <summary>The code of the next refusal of any kind. What comes before it is passed over.</summary>
    public async Task<ActionError> ExpectRefusal()
    {
        using var patience = new CancellationTokenSource(Patience);
        while (true)
        {
            var payload = Payload(await _incoming.Reader.ReadAsync(patience.Token));
            // Recognises a refusal by its error_code field, whatever its type. Other messages are
            // dropped, not put in _seen, so a later Expect can't find them.
            if (payload.Descriptor.FindFieldByName("error_code") is { } code)
                return (ActionError)code.Accessor.GetValue(payload);
        }
    }

    /// <summary>Waits until the server has ended the connection.</summary>
    public async Task ExpectClosed()
    {
        using var patience = new CancellationTokenSource(Patience);
        // Turns false once ReadAsync has completed the channel and it is empty, hence the
        // discarding of messages. If the server keeps the connection open, the wait ends in an
        // OperationCanceledException.
        while (await _incoming.Reader.WaitToReadAsync(patience.Token))
            _incoming.Reader.TryRead(out _);
    }

    /// <summary>Forgets what has come so far.</summary>
    public void Forget()
    {
        // Clears both places where messages wait. One still on its way is not affected and can
        // arrive afterwards.
        _seen.Clear();
        while (_incoming.Reader.TryRead(out _))
        {
        }
    }

    /// <summary>
    /// The reverse of Frame: Type is the number of the field that holds the payload.
    /// </summary>
    private static IMessage Payload(pMessage message) => (IMessage)pMessage.Descriptor.FindFieldByNumber((int)message.Type).Accessor.GetValue(message);

    private async Task ReadAsync()
    {
        try
        {
            var header = new byte[4];
            while (true)
            {
                // Fills the whole buffer however the bytes are split up. At the end of the stream
                // it throws EndOfStreamException, an IOException, which leads to the catch below.
                await _stream.ReadExactlyAsync(header);
                var body = new byte[BinaryPrimitives.ReadInt32BigEndian(header)];
                await _stream.ReadExactlyAsync(body);
                _incoming.Writer.TryWrite(pMessage.Parser.ParseFrom(body));
            }
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException)
        {
            _incoming.Writer.Complete();
        }
    }

    public async ValueTask DisposeAsync()
    {
        // Closing the socket makes a pending read in ReadAsync fail, which ends its loop.
        _tcp.Dispose();
        await _stream.DisposeAsync();
    }
}
