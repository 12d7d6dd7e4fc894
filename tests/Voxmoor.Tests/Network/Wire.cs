/*
 * Passes bytes between a client that connects to Port and a server on the local target port, until
 * a test breaks the connection. Accept runs in the background and opens one server connection for
 * each client, with a Copy for either direction. Cut closes the ends collected so far, under the
 * lock that Accept takes to add them, while the listener goes on taking new clients.
 */
using System.Net;
using System.Net.Sockets;

namespace Voxmoor.Tests.Network;

/// <summary>A cable between client and server that can be cut.</summary>
public sealed class Wire : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly int _target;
    private readonly List<TcpClient> _ends = [];

    public Wire(int target)
    {
        _target = target;
        _listener.Start();
        _ = Task.Run(Accept);
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public void Cut()
    {
        lock (_ends)
        {
            _ends.ForEach(end => end.Dispose());
            _ends.Clear();
        }
    }

    public void Dispose()
    {
        // Stopping the listener makes the pending accept throw, which ends the loop in Accept.
        _listener.Stop();
        Cut();
    }

    private async Task Accept()
    {
        try
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync();
                var server = new TcpClient();
                await server.ConnectAsync(IPAddress.Loopback, _target);
                lock (_ends)
                    _ends.AddRange([client, server]);
                _ = Copy(client, server);
                _ = Copy(server, client);
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private static async Task Copy(TcpClient from, TcpClient to)
    {
        try
        {
            await from.GetStream().CopyToAsync(to.GetStream());
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException or InvalidOperationException)
        {
            // Cut.
        }

        // When one direction ends, both ends close, so the Copy of the other direction ends too.
        from.Dispose();
        to.Dispose();
    }
}
