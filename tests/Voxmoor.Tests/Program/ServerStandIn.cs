using System.Net;
using System.Net.Security;
using System.Net.Sockets;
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
        _listener.Start();
        DeploymentSettings.GameServerOverride = new("localhost", ((IPEndPoint)_listener.LocalEndpoint).Port);
        _ = Task.Run(async () =>
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync();
                var stream = new SslStream(client.GetStream());
                await stream.AuthenticateAsServerAsync(certificate);
                var connection = new Connection(client, stream, new Log(null));
                _ = connection.RunAsync(message =>
                {
                    if (answer(message) is { } reply)
                        connection.Send(reply);
                });
            }
        });
    }

    public void Dispose() => _listener.Dispose();
}
