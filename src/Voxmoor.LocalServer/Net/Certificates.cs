/*
 * Provides the certificate for the server's TLS and the root file by which clients trust it.
 * LoadOrCreate takes the pair from the folder if it is still good for clients, and otherwise has
 * Create make a new pair, stores it and loads it back. The two files belong together: a server
 * certificate is of use only with the very root that signed it, so they are checked and replaced
 * as a pair.
 */
using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Net;

/// <summary>
/// The server's certificate and the root that signed it, made at the first start. The root's key is thrown away after that
/// one signature, so that nobody can ever use the root that clients trust for anything else.
/// </summary>
internal sealed class Certificates
{
    private Certificates(X509Certificate2 server, string rootPath)
    {
        Server = server;
        RootPath = rootPath;
    }

    public X509Certificate2 Server { get; }

    /// <summary>The root in PEM form: what a client names as its additional trusted root.</summary>
    public string RootPath { get; }

    public static Certificates LoadOrCreate(string folder)
    {
        var rootPath = Path.Combine(folder, "root.pem");
        var serverPath = Path.Combine(folder, "server.pfx");
        if (File.Exists(rootPath) && File.Exists(serverPath))
        {
            try
            {
                var known = X509CertificateLoader.LoadPkcs12FromFile(serverPath, null);
                // NotAfter is in local time, hence Now and not UtcNow. A certificate in its last
                // 30 days is replaced at the start, so that it does not run out while the server
                // is up.
                if (known.HasPrivateKey && known.NotAfter > DateTime.Now.AddDays(30) && IsTrusted(known, rootPath))
                    return new Certificates(known, rootPath);
            }
            catch (CryptographicException)
            {
                // A damaged file: make new ones.
            }
        }

        Directory.CreateDirectory(folder);
        var (root, server) = Create();
        using (root)
        using (server)
        {
            // Holds the private key, so only the owner may read it; the root file has just the
            // public part. If the process ends between the two writes, the next start finds that
            // they do not match and makes a new pair.
            PrivateFile.Write(serverPath, server.Export(X509ContentType.Pkcs12));
            File.WriteAllText(rootPath, root.ExportCertificatePem());
        }
        // Loaded anew from the file, because the created one is disposed of at the end of the
        // block above.
        return new Certificates(X509CertificateLoader.LoadPkcs12FromFile(serverPath, null), rootPath);
    }

    /// <summary>What a client will find: valid now, and signed by the root in the file.</summary>
    private static bool IsTrusted(X509Certificate2 server, string rootPath)
    {
        using var chain = new X509Chain();
        // Only the root from the file counts, whatever the machine itself trusts.
        chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        // These certificates name no revocation list, so there is nothing to ask.
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        chain.ChainPolicy.CustomTrustStore.ImportFromPemFile(rootPath);
        return chain.Build(server);
    }

    private static (X509Certificate2 Root, X509Certificate2 Server) Create()
    {
        // Valid from a day ago, so that a clock set back by some hours does not make them invalid.
        var from = DateTimeOffset.UtcNow.AddDays(-1);
        using var rootKey = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var rootRequest = new CertificateRequest("CN=Voxmoor local server root", rootKey, HashAlgorithmName.SHA256);
        // An authority with path length 0: it can sign end certificates, but no further
        // authorities.
        rootRequest.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, true, 0, true));
        rootRequest.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.KeyCertSign | X509KeyUsageFlags.CrlSign, true));
        rootRequest.CertificateExtensions.Add(new X509SubjectKeyIdentifierExtension(rootRequest.PublicKey, false));
        // Must cover the server certificate's whole span: signing throws if that one begins
        // earlier or ends later than its issuer.
        var root = rootRequest.CreateSelfSigned(from, from.AddYears(10));

        using var serverKey = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=localhost", serverKey, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        // Clients compare the host they dialled with these names, so each way to write this
        // machine needs its entry.
        names.AddDnsName("localhost");
        names.AddIpAddress(IPAddress.Loopback);
        names.AddIpAddress(IPAddress.IPv6Loopback);
        request.CertificateExtensions.Add(names.Build());
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(false, false, 0, true));
        request.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.DigitalSignature, true));
        // The identifier stands for TLS server authentication.
        request.CertificateExtensions.Add(new X509EnhancedKeyUsageExtension([new Oid("1.3.6.1.5.5.7.3.1")], false));
        // Refers to the root by its subject key identifier, which is why the root needs that
        // extension.
        request.CertificateExtensions.Add(X509AuthorityKeyIdentifierExtension.CreateFromCertificate(root, true, false));
        var signed = request.Create(root, from, from.AddYears(5), RandomNumberGenerator.GetBytes(12));
        // Signing yields only the public certificate, so the key is joined to it here. The caller
        // disposes of both.
        return (root, signed.CopyWithPrivateKey(serverKey));
    }
}
