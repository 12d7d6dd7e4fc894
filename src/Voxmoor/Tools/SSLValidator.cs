using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using GameEngine.Platform;
using Voxmoor.Service.Network;

namespace Voxmoor.Tools;

/// <summary>
/// Accepts what the system accepts and, when the settings name an additional root, what a chain to that root proves. The
/// certificate must fit the host name in either case.
/// </summary>
public sealed class SSLValidator(NetworkSettings settings)
{
    private const string ServerAuthentication = "1.3.6.1.5.5.7.3.1";

    /// <summary>Makes this the check of all web requests.</summary>
    public void OverrideValidation() => Web.CertificateCheck = ValidateServerCertificate;

    public bool ValidateServerCertificate(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None ||
        (errors == SslPolicyErrors.RemoteCertificateChainErrors && certificate != null &&
         !string.IsNullOrEmpty(settings.TrustedRootFile) && LeadsToAdditionalRoot(certificate, chain));

    private bool LeadsToAdditionalRoot(X509Certificate certificate, X509Chain? received)
    {
        // Read at each connection: a local server may have renewed its authority.
        var roots = new X509Certificate2Collection();
        roots.ImportFromPemFile(settings.TrustedRootFile!);
        using var chain = new X509Chain();
        chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        chain.ChainPolicy.CustomTrustStore.AddRange(roots);
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        chain.ChainPolicy.ApplicationPolicy.Add(new Oid(ServerAuthentication));
        if (received != null)
        {
            chain.ChainPolicy.ExtraStore.AddRange(
                received.ChainElements.Select(element => element.Certificate).ToArray());
        }

        using var server = new X509Certificate2(certificate);
        return chain.Build(server);
    }
}
