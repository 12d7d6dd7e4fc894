/*
 * Exercises the friends window and its dialogs with the real friendship module over substituted
 * network, account and clan services. Server events enter through `Listener`, windows are opened
 * by signals, and results are read from the rows, the chat, the calls on `_actions` and the
 * messages in `_popups`. The constructor loads six users in different states, and the tests refer
 * to them by their ids 1 to 6. Chat history and the chat preference outlast a test, so `Dispose`
 * clears them.
 */
using GameEngine.Injection;
using GameEngine.Resources;
using GameEngine.Ui.Controls;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Friendship;
using Voxmoor.Enums;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Protobuf.Event.Friendship;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Friendship;
using Voxmoor.Module.Friendship.Controller;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Module.Friendship.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Friendship;
using Voxmoor.View.UserViews;
using Xunit;
using Zorv.Inject;
using Zorv.Signal;

namespace Voxmoor.Tests.Ui;

public sealed class FriendsWindowTests : InterfaceTest
{
    private readonly IProcessActionService _actions;
    private readonly List<string> _popups = [];

    public FriendsWindowTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        // The instance itself is dropped; only what its constructor does is needed here.
        _ = new PlayerSkins(new SampleWorld().Container.Resolve<View.Materials.IMaterialResources>());
        Container.BindSubstitute<IAccount>();
        var settings = Container.BindSubstitute<ISetupProtocolSettings>();
        // Limits such as the greatest message length would read 0 on a bare substitute; here each
        // int setting is 100.
        settings.ReturnsForAll(100);
        _actions = Container.BindSubstitute<IProcessActionService>();
        Container.BindSubstitute<IProcessEventService>();
        Container.BindSubstitute<IClansService>();
        Container.BindSubstitute<IAccountController>();
        Container.BindSubstitute<IToolsService>().SetupProtocolSettings.Returns(settings);
        Container.BindSelfAndInterfaces<FriendshipFriendshipTwoCheckboxDialogController>().Single();
        Container.BindSelfAndInterfaces<TwoCheckboxInputDialogController>().Single();
        Container.Bind<ITwoCheckboxDialog>().To<TwoCheckboxDialog>().Single();
        Container.Bind<ITwoCheckboxInputDialog>().To<TwoCheckboxInputDialog>().Single();
        Container.Install<FriendshipInstaller>(Argument.Of<Action<ILazyDisposable>?>(null));
        Container.CreateAtOnce();
        // Subscribed before the first event is processed, so a popup raised by the friend list
        // itself would show up in the tests too.
        Container.Resolve<MySignals>().Subscribe<ShowPopupSignal>(signal => _popups.Add(signal.Model.Message));
        // Zoe comes before Ann on purpose of the sorting check: both are online, so only their
        // names can put Ann first. User 6 has merely asked for friendship and is not yet a friend.
        Listener.Process(new FriendListEvent(new pFriendListEvent
        {
            List =
            {
                Friend(1, "Offline", pUserStatus.Offline), Friend(2, "Zoe", pUserStatus.Online), Friend(3, "Ann", pUserStatus.Online),
                Friend(4, "Away", pUserStatus.Away), Friend(5, "Best", pUserStatus.Online, favorite: true),
                Friend(6, "Stranger", pUserStatus.Online, pFriendStatus.Received),
            },
        }));
    }

    private IFriendsEventListener Listener => Container.Resolve<FriendshipController>();

    private FriendshipTemplate Window => Container.Resolve<FriendshipTemplate>();

    public override void Dispose()
    {
        Prefs.EnableChat.Reset();
        // Resolved from the container, hence before `base.Dispose`.
        Container.Resolve<IFriendsChatHistory>().Clear();
        base.Dispose();
    }

    [Fact]
    public void EverybodyStandsInOneList()
    {
        Publish(new ShowFriendsViewSignal());
        // The search finds one new user and Ann, who is already a friend. She must not be listed a
        // second time.
        Listener.Process(new FindUserSucceededEvent(new pFindUserSucceededEvent
        {
            Result = { new pUser { Id = 9, Nickname = "Found" }, new pUser { Id = 3 } }
        }));
        Frame();
        // Search results come first, then requests, favourites, friends online by name, those away
        // and those offline.
        Assert.Equal(["Found", "Stranger", "Best", "Ann", "Zoe", "Away", "Offline"], Rows().Select(row => row.Nickname.Text));
        Window.FriendsToggleButton.SimulateClick();
        // Folding the friends takes away the last group only; favourites stay in view.
        Assert.Equal(["Found", "Stranger", "Best"], Rows().Select(row => row.Nickname.Text));
    }

    [Fact]
    public void ARequestWithAMessageHasItsDotAtOnce()
    {
        Publish(new ShowFriendsViewSignal());
        Frame();
        // User 6 is already in the list without a message, so the existing entry has to take up
        // the message and show its mark while the window is open.
        Listener.Process(new FriendshipRequestEvent(new pFriendshipRequestEvent { Source = new pUser { Id = 6, Nickname = "Stranger" }, Message = "Hi" }));
        Frame();
        Assert.True(Rows().Single(row => row.Nickname.Text == "Stranger").UnreadMessagesIcon.Enabled);
    }

    [Fact]
    public void FriendsAreWrittenToAndStrangersAreNot()
    {
        // True means that the message was sent. Without this line the substitute would answer
        // false.
        _actions.FriendChat(0, "").ReturnsForAnyArgs(true);
        Publish(new ShowFriendsViewSignal(3, StartChat: true));
        Window.MessageInput.Value = " hello\nthere ";
        Window.MessageInput.Submit();
        // The first submit has emptied the field, so this one sends nothing and raises the notice
        // about an empty message.
        Window.MessageInput.Submit();
        Frame();
        // Outer spaces are trimmed and the line break is removed with nothing put in its place.
        _actions.Received(1).FriendChat(3, "hellothere");
        Assert.Equal([LangResources.Friendship.EmptyMessage], _popups);
        var bubble = Assert.Single(Window.ChatMessagesContainer.GetChildren()).SceneObject.GetComponent<FriendChatItemTemplate>()!;
        Assert.True(bubble.MyMessageContainer.ActiveSelf && bubble.MyMessage.Text == "hellothere");

        // A request is still open with user 6, so his chat stays empty and the text below must not
        // be sent.
        Publish(new ShowFriendsViewSignal(6));
        Assert.Empty(Window.ChatMessagesContainer.GetChildren());
        Window.MessageInput.Value = "hello";
        Window.MessageInput.Submit();
        // Still the one call made to Ann.
        _actions.ReceivedWithAnyArgs(1).FriendChat(0, "");

        // Accepted, his chat opens by itself.
        Listener.Process(new FriendListEvent(new pFriendListEvent { List = { Friend(6, "Stranger", pUserStatus.Online) } }));
        Frame();
        Assert.True(Window.ChatHistoryEmptyLabel.Enabled);
    }

    [Fact]
    public void WithoutAConnectionNothingCountsAsSent()
    {
        // Answers each question at once with its first button, so the invitation to the clan goes
        // on without a dialog. `FriendChat` is not set up in this test and therefore returns
        // false.
        Container.Resolve<MySignals>().Subscribe<ShowDialogSignal>(question => question.ButtonConfigs[0]!.OnClick!());
        Publish(new ShowFriendsViewSignal(3, StartChat: true));
        Window.MessageInput.Value = "hello";
        Window.MessageInput.Submit();
        var friend = Container.Resolve<IFriends>().ById(3)!;
        Container.Resolve<FriendshipController>().OnInviteToClanClicked(friend);
        Frame();
        Container.Resolve<IClansService>().Received(1).AcceptClanApplicant(3);
        // Neither the message nor the invitation may be reported as a success.
        Assert.Empty(_popups);
        Assert.Empty(friend.ChatMessages);
        Assert.Equal("hello", Window.MessageInput.Value);

        // The window closes with the connection.
        Publish(new ShowFriendsViewSignal(2));
        // Unsent text is kept for each friend apart: it must not appear in Zoe's chat, yet be back
        // when Ann's is opened again.
        Assert.Empty(Window.MessageInput.Value);
        Publish(new ShowFriendsViewSignal(3));
        Assert.Equal("hello", Window.MessageInput.Value);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFieldWaitsForAMessageUnlessChatIsOff(bool isChatOn)
    {
        Prefs.EnableChat.Value = isChatOn;
        Publish(new ShowFriendsViewSignal(3, StartChat: true));
        // The field may be selected some frames after the window opens. Waiting the same time in
        // both cases keeps the one with chat off from passing merely because it was checked too
        // early.
        for (var i = 0; i < 20; i++)
            Frame();
        Assert.Equal(isChatOn, Window.MessageInput.IsSelected);
    }

    [Fact]
    public void WithChatOffOnlyInvitationsPopUpAndWithoutTheirWords()
    {
        Prefs.EnableChat.Value = false;
        // With chat off, an ordinary message must leave no popup at all.
        Listener.Process(new FriendChatEvent(new pFriendChatEvent { SourceUserId = 3, Message = "rude" }));
        // The invitation does pop up, but with the default words in place of those its sender
        // wrote.
        Listener.Process(new FriendChatEvent(new pFriendChatEvent { SourceUserId = 3, Message = "rude", InvitesToPlay = true }));
        Frame();
        Assert.Equal([$"Ann\n{LangResources.Friendship.DefaultInviteToPlay}"], _popups);
    }

    [Fact]
    public void QuestionsClosedWithoutAnAnswerDoNotGetTheNextAnswer()
    {
        Publish(new RequestFriendshipSignal(new User(new pUser { Id = 71, Nickname = "First" }), "Chat"));
        // Closes the dialog without an answer. If the first question's handler stayed attached,
        // the click below would also send a request to user 71.
        Container.Resolve<TwoCheckboxInputDialogController>().CloseView();
        Publish(new RequestFriendshipSignal(new User(new pUser { Id = 72, Nickname = "Second" }), "Chat"));
        ((TwoCheckboxInputDialog)Container.Resolve<ITwoCheckboxInputDialog>()).PositiveButton.SimulateClick();
        _actions.ReceivedWithAnyArgs(1).FriendshipRequest(0, "", default);
        _actions.Received().FriendshipRequest(72, Arg.Any<string?>(), Arg.Any<FriendPermissions>());

        // Forgets the calls of the first half, so that the count below covers only the second pair
        // of questions.
        _actions.ClearReceivedCalls();
        Publish(new ReplyFriendshipSignal(6));
        Container.Resolve<FriendshipFriendshipTwoCheckboxDialogController>().CloseView();
        var controller = Container.Resolve<FriendshipController>();
        controller.OnReviewRequestedPermissionsClicked(Container.Resolve<IFriends>().ById(2)!);
        ((TwoCheckboxDialog)Container.Resolve<ITwoCheckboxDialog>()).PositiveButton.SimulateClick();
        // Together with the next line this shows that the only call changed Zoe's permissions, and
        // that the abandoned question about user 6 was not answered.
        Assert.Single(_actions.ReceivedCalls());
        _actions.ReceivedWithAnyArgs().ChangeFriendPermissions(0, default);
    }

    [Fact]
    public void ARowSelectedAgainUnderThePointerShowsIt()
    {
        Publish(new ShowFriendsViewSignal());
        var template = Rows().First();
        // A second view over a row that exists already, so selecting it goes through the view's
        // own code without a click.
        var row = new UserListItemView<FriendListItemTemplate>(template);
        // Applied at once, so the button already shows the pointer's colour when the row is
        // selected.
        template.SelectButton.SetState(ButtonState.Hover, true);
        row.Select();
        // Leaves time for a gradual change of colour to finish.
        for (var i = 0; i < 20; i++)
            Frame();
        Assert.Equal(template.SelectButton.SelectedColor, template.SelectButton.Background!.Color);
    }

    [Fact]
    public void LongWordsAreBroken()
    {
        // A piece of 19 letters and its space make up the 20; the other 6 letters follow.
        Assert.Equal($"{new string('a', 19)} {new string('a', 6)}", new string('a', 25).AddSpace(20));
        // Behind an earlier word the first piece is 18 letters long, not 19. No letter is lost: 18
        // + 12 = 30.
        Assert.Equal($"abc {new string('a', 18)} {new string('a', 12)}", $"abc {new string('a', 30)}".AddSpace(20));
    }

    private static pFriend Friend(long id, string name, pUserStatus status, pFriendStatus friendship = pFriendStatus.Approved, bool favorite = false) =>
        new() { User = new pUser { Id = id, Nickname = name, Status = status }, Status = friendship, IsFavorite = favorite };

    /// <summary>
    /// Keeps the order of the list, which the sorting test relies on, and passes over children that
    /// are not friend rows.
    /// </summary>
    private IEnumerable<FriendListItemTemplate> Rows() =>
        Window.FriendList.GetChildren().Select(row => row.SceneObject.GetComponent<FriendListItemTemplate>()).OfType<FriendListItemTemplate>();
}
