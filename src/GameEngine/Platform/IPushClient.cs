namespace GameEngine.Platform;

/// <summary>The platform's service for messages from a server to a device.</summary>
public interface IPushClient
{
    /// <summary>The device has a new address.</summary>
    event Action<string>? TokenReceived;

    /// <summary>The message that started the program is delivered to the first listener.</summary>
    event Action<PushMessage?>? MessageReceived;

    /// <returns>What the service lacks on this device; null when it is available.</returns>
    Task<string?> CheckAndFixDependenciesAsync();

    Task RequestPermissionAsync();

    Task SubscribeAsync(string topic);

    Task UnsubscribeAsync(string topic);

    /// <returns>The address at which a server reaches this device; empty when there is none.</returns>
    Task<string> GetTokenAsync();
}
