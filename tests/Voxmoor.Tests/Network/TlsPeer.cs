using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Voxmoor.Tests.Network;

/// <summary>A server that does exactly what a test tells it, with a certificate from an authority of its own.</summary>
public sealed class TlsPeer : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    /// <param name="serve">Null never answers the handshake.</param>
    public TlsPeer(string certifiedHost, Action<SslStream>? serve)
    {
        using var rootKey = ECDsa.Create();
        var rootRequest = new CertificateRequest("CN=Test root", rootKey, HashAlgorithmName.SHA256);
        rootRequest.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, false, 0, true));
        var from = DateTimeOffset.UtcNow.AddDays(-1);
        using var root = rootRequest.CreateSelfSigned(from, from.AddDays(9));
        File.WriteAllText(RootFile, root.ExportCertificatePem());

        using var key = ECDsa.Create();
        var request = new CertificateRequest($"CN={certifiedHost}", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(certifiedHost);
        request.CertificateExtensions.Add(names.Build());
        using var signed = request.Create(root, from, from.AddDays(8), [1, 2, 3]);
        // Through the file format: some systems can't use a key that lives only in memory.
        var certificate = X509CertificateLoader.LoadPkcs12(
            signed.CopyWithPrivateKey(key).Export(X509ContentType.Pkcs12), null);

        _listener.Start();
        _ = Task.Run(() => Serve(certificate, serve));
    }

    public string RootFile { get; } = Path.GetTempFileName();

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public void Dispose()
    {
        _listener.Stop();
        File.Delete(RootFile);
    }

    private async Task Serve(X509Certificate2 certificate, Action<SslStream>? serve)
    {
        try
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync();
                if (serve == null)
                    continue;
                // A thread of its own: a small machine's pool has too few for all that wait here.
                _ = Task.Factory.StartNew(() =>
                {
                    using var stream = new SslStream(client.GetStream());
                    stream.AuthenticateAsServer(certificate);
                    serve(stream);
                }, TaskCreationOptions.LongRunning);
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
