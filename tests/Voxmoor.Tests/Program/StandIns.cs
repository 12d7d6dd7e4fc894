using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Text;
using Google.Protobuf;
using Voxmoor.Config;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.Protocol;

namespace Voxmoor.Tests.Program;

/// <summary>Answers every request for a configuration with one text.</summary>
internal sealed class ConfigurationStandIn : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    public ConfigurationStandIn(string text)
    {
        _listener.Start();
        // Port 0 lets the system pick a free port, which is known only once the listener has
        // started.
        DeploymentSettings.ConfigurationServer = $"http://localhost:{((IPEndPoint)_listener.LocalEndpoint).Port}";
        _ = Task.Run(async () =>
        {
            while (true)
            {
                using var client = await _listener.AcceptTcpClientAsync();
                var stream = client.GetStream();
                _ = await stream.ReadAsync(new byte[4096]);
                var body = Encoding.UTF8.GetBytes(text);
                try
                {
                    // The length counts bytes of UTF-8, not characters: "é" is one character but
                    // adds 2.
                    await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {body.Length}\r\nConnection: close\r\n\r\n"));
                    await stream.WriteAsync(body);
                }
                catch (IOException)
                {
                    // The client had enough.
                }
            }
        });
    }

    public void Dispose() => _listener.Dispose();
}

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
                // This isn't awaited, so the loop can accept the next client while this one is
                // served.
                _ = connection.RunAsync(message =>
                {
                    // An answer of null sends nothing, which leaves the client without a reply.
                    if (answer(message) is { } reply)
                        connection.Send(reply);
                });
            }
        });
    }

    public void Dispose() => _listener.Dispose();
}
