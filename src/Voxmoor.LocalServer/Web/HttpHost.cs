/*
 * Listens on the loopback address and answers one request for each connection, over TLS when a
 * certificate is given. The constructor starts the accept loop, which takes a place from a
 * semaphore before each accept and leaves the client to ServeAsync, which gives the place back at
 * its end. AnswerAsync reads the request, asks the handler that the constructor got, and turns
 * refusals and file errors into status answers. Disposing the listener ends the loop, while
 * connections already accepted run on to their own end.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Web;

/// <summary>Answers web requests from this machine, one for each connection.</summary>
internal sealed class HttpHost : IDisposable
{
    /// <summary>Room for a problem report with a full log.</summary>
    public const int MostBodyBytes = 4 << 20;

    private const int MostConnections = 32;
    /// <summary>
    /// One budget for a whole connection: handshake, reading, handler and writing share these 20
    /// seconds.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly TcpListener _listener;
    private readonly X509Certificate2? _certificate;
    private readonly Func<HttpRequest, Task<HttpAnswer>> _answer;
    private readonly ILog _log;
    private readonly SemaphoreSlim _places = new(MostConnections);

    /// <param name="port">0 takes any free port.</param>
    /// <param name="certificate">Without one, the host speaks plain HTTP.</param>
    public HttpHost(int port, X509Certificate2? certificate, Func<HttpRequest, Task<HttpAnswer>> answer, ILog log)
    {
        (_certificate, _answer, _log) = (certificate, answer, log);
        _listener = new TcpListener(IPAddress.Loopback, port);
        _listener.Start();
        // Port 0 becomes a real port only in Start, so the number is read back from the listener.
        Address = $"{(certificate is null ? "http" : "https")}://localhost:{((IPEndPoint)_listener.LocalEndpoint).Port}";
        _ = Task.Run(AcceptAsync);
    }

    /// <summary>Scheme, host and port.</summary>
    public string Address { get; }

    public void Dispose() => _listener.Dispose();

    private async Task AcceptAsync()
    {
        while (true)
        {
            // Taken before the accept: with 32 clients being served, the next one stays in the
            // listener's queue until a place is free.
            await _places.WaitAsync();
            try
            {
                // Not awaited, so that the loop can accept the next client meanwhile. ServeAsync
                // handles its own exceptions and releases the place.
                _ = ServeAsync(await _listener.AcceptTcpClientAsync());
            }
            catch (SocketException)
            {
                // A client that was gone before it was accepted.
                _places.Release();
            }
            catch (Exception e) when (e is ObjectDisposedException or InvalidOperationException)
            {
                return;
            }
        }
    }

    private async Task ServeAsync(TcpClient client)
    {
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            var sender = ((IPEndPoint)client.Client.RemoteEndPoint!).Address;
            await using Stream stream = _certificate is null ? client.GetStream() : new SslStream(client.GetStream());
            if (stream is SslStream secure)
                await secure.AuthenticateAsServerAsync(new SslServerAuthenticationOptions { ServerCertificate = _certificate }, patience.Token);
            var answer = await AnswerAsync(stream, sender, patience.Token);
            await answer.WriteAsync(stream, patience.Token);
        }
        catch (Exception e) when (e is IOException or SocketException or AuthenticationException or OperationCanceledException or InvalidOperationException)
        {
            // The client has left, or took too long.
        }
        catch (Exception e)
        {
            _log.Write($"A web request failed: {e}");
        }
        finally
        {
            client.Dispose();
            _places.Release();
        }
    }

    private async Task<HttpAnswer> AnswerAsync(Stream stream, IPAddress sender, CancellationToken cancellation)
    {
        HttpRequest request;
        try
        {
            request = await HttpRequest.ReadAsync(stream, sender, MostBodyBytes, cancellation);
        }
        catch (HttpRequestException e)
        {
            // ReadAsync's own refusals carry a status, so the value is there.
            return HttpAnswer.Refusal(e.StatusCode!.Value);
        }

        try
        {
            // The timeout ends only the waiting. The handler isn't told of it and may still be
            // running after the connection has closed.
            return await _answer(request).WaitAsync(cancellation);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _log.Write($"A web request failed: {e.Message}");
            return HttpAnswer.Refusal(HttpStatusCode.InternalServerError);
        }
    }
}
