/*
 * Serves one HTML page over plain HTTP on a loopback port. The constructor starts listening and
 * sets AcceptAsync going, which gives each browser its own AnswerAsync; the page is written anew
 * for each answer. Dispose closes the listener, which breaks off the waiting accept and so ends
 * the loop.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Voxmoor.LocalServer.Net;

/// <summary>A page for browsers on this machine. Whatever is asked for, there is only this one.</summary>
internal sealed class CommunityPage : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    /// <summary>
    /// With port 0 the system picks a free one, so the address can be put together only after
    /// Start.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly Func<Task<string>> _write;

    /// <param name="write">Gives the page as it is now.</param>
    public CommunityPage(Func<Task<string>> write)
    {
        _write = write;
        _listener.Start();
        Address = $"http://localhost:{((IPEndPoint)_listener.LocalEndpoint).Port}/";
        _ = Task.Run(AcceptAsync);
    }

    public string Address { get; }

    public void Dispose() => _listener.Dispose();

    private async Task AcceptAsync()
    {
        try
        {
            // Not awaited, so a slow browser does not hold up the next.
            while (true)
                _ = AnswerAsync(await _listener.AcceptTcpClientAsync());
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException or InvalidOperationException)
        {
            // The server stops.
        }
    }

    private async Task AnswerAsync(TcpClient client)
    {
        // Limits reading and sending. Writing the page gets no token, but its time counts towards
        // the five seconds.
        using var patience = new CancellationTokenSource(Patience);
        using (client)
        {
            try
            {
                var stream = client.GetStream();
                // One read of the request is enough, since its content does not change the answer.
                _ = await stream.ReadAsync(new byte[4096], patience.Token);
                var body = Encoding.UTF8.GetBytes(await _write());
                // The length is in bytes, not characters: an "é" counts as two in UTF-8. Counting
                // characters would cut the page short.
                var head = $"HTTP/1.1 200 OK\r\nContent-Type: text/html; charset=utf-8\r\nContent-Length: {body.Length}\r\nConnection: close\r\n\r\n";
                await stream.WriteAsync(Encoding.ASCII.GetBytes(head), patience.Token);
                await stream.WriteAsync(body, patience.Token);
            }
            catch (Exception e) when (e is IOException or SocketException or OperationCanceledException or ObjectDisposedException)
            {
                // The browser had enough.
            }
        }
    }
}
