/*
 * Runs the whole server: a TLS listener for games, the realm that holds their sessions, and the
 * web side. StartAsync builds the parts, and the constructor starts AcceptAsync in the background,
 * which hands each client to its own ServeAsync. That one does the handshake, opens a session in
 * the realm and feeds it messages. The token of _stopping ends both the accepting and handshakes
 * under way; DisposeAsync cancels it first and disposes of the realm last.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Text;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.Web;

namespace Voxmoor.LocalServer;

/// <summary>
/// A small game server on this machine, reachable from this machine only. <see cref="ClientSettings"/> leads a client to it
/// and to its web side.
/// </summary>
public sealed class LocalGameServer : IAsyncDisposable
{
    private const int MostConnections = 500;
    /// <summary>
    /// Without a limit, clients that connect and say nothing would hold their places among the
    /// connections.
    /// </summary>
    private static readonly TimeSpan HandshakePatience = TimeSpan.FromSeconds(10);

    private readonly TcpListener _listener;
    private readonly Certificates _certificates;
    private readonly Realm _realm;
    private readonly WebSide _web;
    private readonly ILog _log;
    private readonly CancellationTokenSource _stopping = new();
    private readonly Task _accepting;
    /// <summary>
    /// Changed by many tasks at once, therefore only through Interlocked and Volatile.
    /// </summary>
    private int _connections;

    private LocalGameServer(TcpListener listener, Certificates certificates, Realm realm, ILog log)
    {
        _listener = listener;
        _certificates = certificates;
        _realm = realm;
        _log = log;
        // Needs a listener that is already started, because with port 0 the real number is known
        // only then. The next line in turn needs the web side for its address.
        _web = new WebSide(realm, certificates, Port);
        realm.Links = Pages.LinksAt(PagesAddress);
        // Comes last: a client may be served at once and needs the fields set above.
        _accepting = Task.Run(AcceptAsync);
    }

    public string Host => "localhost";

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public string RootCertificatePath => _certificates.RootPath;

    /// <summary>The text of a client's settings file.</summary>
    public string ClientSettings => _web.ClientSettings;

    /// <summary>Where <see cref="ClientSettings"/> lies, for other games on this machine.</summary>
    public string ClientSettingsPath => _realm.Options.ClientSettingsPath;

    public string ServicesAddress => _web.ServicesAddress;

    public string PagesAddress => _web.PagesAddress;

    internal Realm Realm => _realm;

    /// <summary>Moves the day on to a time, in ticks from sunrise, wherever somebody plays. Clients learn of it within seconds.</summary>
    public void SkipTo(int timeOfDay) => _realm.Loop.Post(() =>
    {
        foreach (var session in _realm.Online.Values)
            session.Player?.Room.Clock.SkipTo(timeOfDay);
    });

    public static async Task<LocalGameServer> StartAsync(LocalServerOptions? options = null)
    {
        options ??= new LocalServerOptions();
        var log = new Log(options.Log);
        // Beside the realm: a player waits for both.
        var certificates = Task.Run(() => Certificates.LoadOrCreate(Path.Combine(options.DataFolder, "certificates")));
        // Must happen before the settings are written below, as the last server's port is read
        // from that same file.
        var listener = LastPorts.Listen(options.Port, options.ClientSettingsPath, "GameServer");
        var realm = new Realm(options, log, RequestTable.Answer);
        try
        {
            var server = new LocalGameServer(listener, await certificates, realm, log);
            // Only the owner of the folder writes, so that a second server on the same folder does
            // not lead other games away from the first.
            if (realm.OwnsFolder)
                PrivateFile.Write(server.ClientSettingsPath, Encoding.UTF8.GetBytes(server.ClientSettings));
            return server;
        }
        catch
        {
            listener.Stop();
            realm.Dispose();
            throw;
        }
    }

    public async ValueTask DisposeAsync()
    {
        // A further call returns at once and does not wait for the first to finish.
        if (_stopping.IsCancellationRequested)
            return;
        // Cancelled before the listener stops, so that the accept loop finds the token set when
        // its wait breaks off, and leaves.
        await _stopping.CancelAsync();
        _listener.Stop();
        await _web.DisposeAsync();
        await _accepting;
        // Disposing of the realm is synchronous; on the thread pool it does not block the caller's
        // thread.
        await Task.Run(_realm.Dispose);
    }

    private async Task AcceptAsync()
    {
        while (!_stopping.IsCancellationRequested)
        {
            // Inside the loop, so that one client that leaves too early does not end the accepting
            // for the others.
            try
            {
                var client = await _listener.AcceptTcpClientAsync(_stopping.Token);
                // ServeAsync raises the count before its first await, so the count is up to date
                // when the next client is accepted. One too many is closed without a handshake.
                if (Volatile.Read(ref _connections) >= MostConnections)
                    client.Dispose();
                else
                    _ = ServeAsync(client);
            }
            catch (Exception e) when (e is OperationCanceledException or SocketException or ObjectDisposedException)
            {
                // The server stops, or a client left before it was accepted.
            }
        }
    }

    private async Task ServeAsync(TcpClient client)
    {
        Interlocked.Increment(ref _connections);
        try
        {
            // Sends small messages at once instead of letting TCP gather them.
            client.NoDelay = true;
            await using var stream = new SslStream(client.GetStream());
            // Ends the handshake after ten seconds or when the server stops. It is disposed of
            // before the session begins, so the limit does not touch the game itself.
            using (var patience = CancellationTokenSource.CreateLinkedTokenSource(_stopping.Token))
            {
                patience.CancelAfter(HandshakePatience);
                await stream.AuthenticateAsServerAsync(new SslServerAuthenticationOptions { ServerCertificate = _certificates.Server }, patience.Token);
            }
            var connection = new Connection(client, stream, _log);
            var session = _realm.Open(connection);
            await connection.RunAsync(message => _realm.Take(session, message));
            _realm.Close(session);
        }
        catch (Exception e) when (e is IOException or AuthenticationException or OperationCanceledException or SocketException or ObjectDisposedException)
        {
            // No handshake, no session: nothing to clean up.
        }
        catch (Exception e)
        {
            _log.Write($"A connection failed: {e}");
        }
        finally
        {
            // Reached however the connection ends, which keeps the count in step with the
            // increment above.
            client.Dispose();
            Interlocked.Decrement(ref _connections);
        }
    }
}
