using System.Net;
using System.Net.Security;

namespace GameEngine.Platform;

/// <summary>The one client for all web requests, so that all of them trust the same authorities. Each caller sets his own time limit.</summary>
public static class Web
{
    /// <summary>Judges a server's certificate. Without a check of its own the program accepts what the system accepts.</summary>
    public static RemoteCertificateValidationCallback? CertificateCheck { get; set; }

    public static HttpClient Client { get; } = new(new SocketsHttpHandler
    {
        Proxy = new ProxyForOtherMachines(),
        SslOptions = new SslClientAuthenticationOptions
        {
            RemoteCertificateValidationCallback = static (sender, certificate, chain, errors) =>
                CertificateCheck?.Invoke(sender, certificate, chain, errors) ?? errors == SslPolicyErrors.None,
        },
    });

    /// <summary>Gets a whole document or picture, on the thread pool.</summary>
    /// <exception cref="HttpRequestException">No connection, a refusal, or more bytes than expected.</exception>
    /// <exception cref="OperationCanceledException">The time is over.</exception>
    public static Task<byte[]> GetAsync(string address, TimeSpan timeout, int mostBytes) => Task.Run(async () =>
    {
        using var patience = new CancellationTokenSource(timeout);
        using var response = await Client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, patience.Token);
        await response.EnsureSuccessStatusCode().Content.LoadIntoBufferAsync(mostBytes, patience.Token);
        return await response.Content.ReadAsByteArrayAsync(patience.Token);
    });

    /// <summary>The system's proxy, which can't reach a server on this machine.</summary>
    private sealed class ProxyForOtherMachines : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => HttpClient.DefaultProxy.Credentials;
            set => HttpClient.DefaultProxy.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
