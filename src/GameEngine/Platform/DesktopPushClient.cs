namespace GameEngine.Platform;

/// <summary>
/// No service delivers messages to a desktop, so it has no token and every topic stays silent. Whoever starts the program can
/// hand it one message, though.
/// </summary>
public sealed class DesktopPushClient : IPushClient
{
    public event Action<string>? TokenReceived
    {
        add { }
        remove { }
    }

    public event Action<PushMessage?>? MessageReceived
    {
        add
        {
            if (StartMessage is not { } message)
                return;
            StartMessage = null;
            value?.Invoke(message);
        }
        remove { }
    }

    /// <summary>What the program was started by, until it is delivered.</summary>
    public static PushMessage? StartMessage { get; set; }

    public Task<string?> CheckAndFixDependenciesAsync() => Task.FromResult<string?>(null);

    public Task RequestPermissionAsync() => Task.CompletedTask;

    public Task SubscribeAsync(string topic) => Task.CompletedTask;

    public Task UnsubscribeAsync(string topic) => Task.CompletedTask;

    public Task<string> GetTokenAsync() => Task.FromResult("");
}
