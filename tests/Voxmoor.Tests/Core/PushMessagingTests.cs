/*
 * Runs PushMessagingService against a fake client that records calls, hands out tokens and
 * delivers messages on demand. Start binds the fakes, creates the service and lets one frame pass;
 * afterwards a test drives the client or publishes a signal and compares the recorded tokens,
 * topics and message types.
 */
using GameEngine.Platform;
using Service.PushMessaging;
using Voxmoor.Enums;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Network;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Core;

/// <summary>The push service over a platform that delivers messages.</summary>
public sealed class PushMessagingTests : InterfaceTest
{
    private readonly Client _client = new();
    private readonly List<string?> _sentTokens = [];
    private readonly List<string> _types = [];

    public override void Dispose()
    {
        // The token is kept in the preferences, outside the container, and would otherwise still
        // be there for the next test.
        Prefs.PushMessagingToken.Remove();
        base.Dispose();
    }

    [Fact]
    public void ATokenIsSentAfterTheLoginAndWhenItChanges()
    {
        var service = Start();
        Assert.Empty(_sentTokens);
        Container.Resolve<IAccount>().IsLoggedIn = true;
        service.SendPushToken();
        // The token "first" arrives from GetTokenAsync and again here, yet is sent once; the empty
        // one is passed over.
        foreach (var token in new[] { "first", "", "second" })
            _client.Renew(token);
        Assert.Equal(["first", "second"], _sentTokens);
    }

    [Theory]
    [InlineData(null, "ask", "+", "-", "+")]
    [InlineData("Missing")]
    public void TheTopicFollowsTheLanguageWhereThereIsAService(string? lack, params string[] calls)
    {
        _client.Lack = lack;
        Start();
        Publish(new LanguageChangedSignal());
        // The language itself stays the same, so the signal shows as leaving and joining the same
        // topic. With a lack reported, not even the permission is asked for.
        Assert.Equal(calls.Select(call => call == "ask" ? call : call + LangResources.CurrentLanguage), _client.Calls);
        Assert.Empty(Lines.Errors);
    }

    [Theory]
    [InlineData(true, "ClanFull", "42", "ClanFull", 42)]
    [InlineData(true, "ClanFull", "anna", "ClanFull", long.MinValue)]
    [InlineData(true, "clanfull", "42", null, 42)]
    [InlineData(false, "ClanFull", "42", null, long.MinValue)]
    public void OnlyTheFirstMessageCountsAndOnlyWhenItWasOpened(bool wasOpened, string type, string sender, string? raised, long senderId)
    {
        var service = Start();
        _client.Deliver(wasOpened, type, sender);
        // This second message must be ignored even when the first one wasn't opened.
        _client.Deliver(true, "FestStarted", "7");
        Assert.Equal(raised, _types.SingleOrDefault());
        // Reading the sender id uses it up, so the second read gives long.MinValue.
        Assert.Equal([senderId, long.MinValue], [service.GetSenderId(), service.GetSenderId()]);
    }

    private PushMessagingService Start()
    {
        // The bindings must exist before Instantiate, which resolves them.
        Container.Bind<IPushClient>().ToInstance(_client);
        Container.BindSubstitute<IAccount>();
        Container.BindSubstitute<IProcessActionService>()
            .UpdateUserAccountAction(Arg.Do<UpdateUserModel>(update => _sentTokens.Add(update.PushId)));
        var service = Container.Instantiate<PushMessagingService>();
        service.ServerPushNotificationReceived += _types.Add;
        Frame();
        return service;
    }

    private sealed class Client : IPushClient
    {
        public event Action<string>? TokenReceived;
        public event Action<PushMessage?>? MessageReceived;

        public string? Lack { get; set; }
        public List<string> Calls { get; } = [];

        public void Renew(string token) => TokenReceived?.Invoke(token);

        public void Deliver(bool wasOpened, string type, string sender) =>
            MessageReceived?.Invoke(new PushMessage(new Dictionary<string, string> { ["type"] = type, ["sourceUserId"] = sender }, wasOpened));

        /// <summary>
        /// Null means that nothing is missing.
        /// </summary>
        public Task<string?> CheckAndFixDependenciesAsync() => Task.FromResult(Lack);
        public Task<string> GetTokenAsync() => Task.FromResult("first");
        public Task RequestPermissionAsync() => Refuse("ask");
        public Task SubscribeAsync(string topic) => Refuse($"+{topic}");
        public Task UnsubscribeAsync(string topic) => Refuse($"-{topic}");

        /// <summary>No refusal may stop the service.</summary>
        private Task Refuse(string call)
        {
            // Recorded before the failure, so refused calls still appear in the list. The error
            // comes through the returned task and not as a direct throw.
            Calls.Add(call);
            return Task.FromException(new PushException(3, "Refused"));
        }
    }
}
