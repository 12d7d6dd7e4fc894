/*
 * Set-up runs once, queued by the constructor outside the editor: Start checks the client, hooks
 * its events, joins the language topic and fetches the token. After that the client's events and
 * LanguageChangedSignal drive the rest. A new token goes into Prefs first and is read from there
 * for the server, so SendPushToken can repeat it later. An opened message stores its sender before
 * its type is announced, and GetSenderId takes that id out again.
 */
using System.Globalization;
using GameEngine.Platform;
using Voxmoor;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Zorv.Signal;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Service.PushMessaging;

/// <summary>
/// Tells the server where to send push messages, follows the topic of the player's language, and reads the message that started
/// the game. When the push client fails, the game goes on without it.
/// </summary>
public class PushMessagingService : BaseService, IPushMessagingService
{
    public const string MessageTypeKey = "type";
    public const string SourceUserIdKey = "sourceUserId";

    /// <summary>
    /// Stands for no sender: nothing has arrived, the id was already taken, or the message held
    /// none that can be parsed.
    /// </summary>
    private const long Nobody = long.MinValue;

    private readonly IPushClient _client;
    private readonly IProcessActionService _processActionService;
    private readonly IAccount _account;
    private long _lastUserId = Nobody;
    private string _currentLanguage = "";
    private bool _initialized;

    public PushMessagingService(IPushClient client, IProcessActionService processActionService, IAccount account)
    {
        _client = client;
        _processActionService = processActionService;
        _account = account;
        // Queued, so that whoever asked for this service can listen before the first message is read.
        if (!DeviceInfo.IsEditor)
            Tasks.NonCancellable.ExecInMain(Start);
    }

    public event Action<string>? ServerPushNotificationReceived;

    public override Enum LoggerGroup => LogGroup.Option;

    /// <summary>The names by which messages tell their type.</summary>
    public static IReadOnlyList<string> MessageTypes { get; } = Enum.GetNames<pNotification>();

    /// <summary>
    /// Reads and clears in one atomic step, so a second call in a row gives long.MinValue.
    /// </summary>
    public long GetSenderId() => Interlocked.Exchange(ref _lastUserId, Nobody);

    public void SendPushToken()
    {
        if (Prefs.PushMessagingToken.Value is { Length: > 0 } token)
            _processActionService.UpdateUserAccountAction(new UpdateUserModel { PushId = token });
    }

    protected override void InitSignals() => Subscribe<LanguageChangedSignal>(_ => OnLanguageChanged());

    private async void Start()
    {
        try
        {
            // Null lets the set-up go on; a status ends it before any event is hooked.
            if (await _client.CheckAndFixDependenciesAsync() is { } status)
            {
                Log.Warn($"Push messages are not available: {status}");
                return;
            }

            // Not awaited, so the steps below don't wait for the answer about permission.
            LogOutcome(_client.RequestPermissionAsync(), "RequestPermissionAsync");
            _client.TokenReceived += OnTokenReceived;
            _client.MessageReceived += OnMessageReceived;
            SubscribeToLanguage();
            OnTokenReceived(await _client.GetTokenAsync());
            _initialized = true;
        }
        catch (Exception e)
        {
            Log.Warn("Push messages can't be set up", e);
        }
    }

    private void OnLanguageChanged()
    {
        if (!_initialized)
            return;
        // The field still names the old topic here. SubscribeToLanguage overwrites it, so leaving
        // has to come first.
        LogOutcome(_client.UnsubscribeAsync(_currentLanguage), "UnsubscribeAsync");
        SubscribeToLanguage();
    }

    private void SubscribeToLanguage()
    {
        _currentLanguage = LangResources.CurrentLanguage.ToLowerInvariant();
        LogOutcome(_client.SubscribeAsync(_currentLanguage), "SubscribeAsync");
    }

    private void OnTokenReceived(string token)
    {
        // Tokens come both from Start and from the client's event. The comparison keeps a token
        // that is already stored from being sent again.
        if (token.Length == 0 || token == Prefs.PushMessagingToken.Value)
            return;
        // Stored even when nobody is logged in, and before the call below, which reads it back
        // from Prefs.
        Prefs.PushMessagingToken.Value = token;
        if (_account.IsLoggedIn)
            SendPushToken();
    }

    private void OnMessageReceived(PushMessage? message)
    {
        // Only the first message of a run can have started it.
        _client.MessageReceived -= OnMessageReceived;
        if (message == null)
        {
            Log.Error("A push message can't be read", new ArgumentNullException(nameof(message), "The message is empty"));
            return;
        }

        if (!message.WasOpened || !message.Data.TryGetValue(MessageTypeKey, out var type))
            return;
        // A missing id gives null, which fails to parse and becomes Nobody; "42" becomes 42. It is
        // set before the event so that a listener can call GetSenderId at once.
        _lastUserId = long.TryParse(message.Data.GetValueOrDefault(SourceUserIdKey), CultureInfo.InvariantCulture, out var sender) ? sender : Nobody;
        if (MessageTypes.Contains(type))
            ServerPushNotificationReceived?.Invoke(type);
    }

    private async void LogOutcome(Task operation, string name)
    {
        // A failed or canceled task doesn't throw here, which matters because nobody can catch
        // what an async void method throws. The outcome is read from the task itself; its
        // Exception is null unless it faulted.
        await operation.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        Log.Info(() => $"{name} {(operation.IsCanceled ? "canceled." : operation.IsFaulted ? "encountered an error." : "completed")}");
        foreach (var error in operation.Exception?.Flatten().InnerExceptions.AsEnumerable() ?? [])
            Log.Info(() => error is PushException push ? $"Error.{push.ErrorCode}: {error}" : $"{error}");
    }
}
