/*
 * Listens on a free local port, points the client there through DeploymentSettings and hands each
 * message to the given function, whose reply goes back over the same connection. It must be
 * created before the game connects, because only then does the override lead here.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using Google.Protobuf;
using Voxmoor.Config;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.Protocol;

namespace Voxmoor.Tests.Program;

/// <summary>A game server that answers as it is told.</summary>
internal sealed class ServerStandIn : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    public ServerStandIn(string dataFolder, Func<pMessage, IMessage?> answer)
    {
        var certificate = Certificates.LoadOrCreate(Path.Combine(dataFolder, "certificates")).Server;
        // Port 0 lets the system choose, so the real port can be read only once the listener has
        // started.
        _listener.Start();
        DeploymentSettings.GameServerOverride = new("localhost", ((IPEndPoint)_listener.LocalEndpoint).Port);
        _ = Task.Run(() => ServeAsync(certificate, answer));
    }

    public void Dispose() => _listener.Dispose();

    private async Task ServeAsync(X509Certificate2 certificate, Func<pMessage, IMessage?> answer)
    {
        try
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync();
                var stream = new SslStream(client.GetStream());
                await stream.AuthenticateAsServerAsync(certificate);
                var connection = new Connection(client, stream, new Log(null));
                // Not awaited, so that the loop can accept the next client while this one is
                // served.
                _ = connection.RunAsync(message =>
                {
                    // Null means that the message stays unanswered.
                    if (answer(message) is { } reply)
                        connection.Send(reply);
                });
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
