namespace Voxmoor.Service.Network;

public sealed record NetworkSettings
{
    public const int DefaultConnectTimeout = 10_000;
    public const int DefaultReceiveTimeout = 0;
    public const int DefaultSendTimeout = 5_000;
    public const int ReconnectIntervalInMilliseconds = 1_500;

    /// <summary>
    /// A certificate file (PEM) whose authority is trusted besides those of the system. Needed for a server that made its
    /// own authority, like the local one. There is no way to skip the check.
    /// </summary>
    public string? TrustedRootFile { get; init; }

    /// <summary>For the connection and its handshake together.</summary>
    public int ConnectTimeoutMs { get; init; } = DefaultConnectTimeout;

    /// <summary>0 waits for ever.</summary>
    public int ReceiveTimeoutMs { get; init; } = DefaultReceiveTimeout;

    public int SendTimeoutMs { get; init; } = DefaultSendTimeout;

    /// <summary>From the connection to the server's consent to talk. Nothing else notices a server that never answers.</summary>
    public int SetupTimeoutMs { get; init; } = 10_000;

    /// <summary>Before each new attempt after a connection failed or was lost.</summary>
    public int ReconnectIntervalMs { get; init; } = ReconnectIntervalInMilliseconds;
}
