/*
 * Runs the chat module that `ChatInstaller` binds against substitutes for the account, the network
 * and the tools. A test publishes a signal to open a window, acts through `Controller` or the
 * controls of `Window`, and then reads what reached the substitutes, the subscribed signals or the
 * labels. The constructor prepares a clan member with a privileged account. Preferences and screen
 * size are global, so `Dispose` restores them for the tests that follow.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Resources;
using Module.Chat.ChatCommandHelper;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Chat;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Module.Chat.View;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Xunit;
using Zorv.Inject;

namespace Voxmoor.Tests.Ui;

public sealed class ChatWindowTests : InterfaceTest
{
    private readonly IProcessActionService _actions;
    private readonly IAccount _account;

    public ChatWindowTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        _account = Container.BindSubstitute<IAccount>();
        _account.ClanId.Returns(7);
        _account.IsPrivilegeStatus.Returns(true);
        // Each setting that is an int reads 100. The cap on repeated spawn commands in
        // `TextsGoWhereTheyBelong` rests on this number.
        Container.BindSubstitute<IToolsService>().SetupProtocolSettings.ReturnsForAll(100);
        _actions = Container.BindSubstitute<IProcessActionService>();
        Container.BindSubstitute<IItemStackFactory>();
        Container.Install<ChatInstaller>(Argument.Of<Action<ILazyDisposable>?>(null));
        Container.CreateAtOnce();
    }

    private IChatController Controller => Container.Resolve<IChatController>();

    private ChatTemplate Window => Container.Resolve<ChatTemplate>();

    public override void Dispose()
    {
        Prefs.ChatFilterSelection.Reset();
        Prefs.ClanChatNotificationsEnabled.Reset();
        Screen.Reset();
        base.Dispose();
    }

    [Fact]
    public void TextsGoWhereTheyBelong()
    {
        var commands = new List<string>();
        var sent = new List<string>();
        // Texts are sent with a colour tag in front. Its eight characters are cut off here, so the
        // expected list holds only the words.
        _actions.ChatAction(Arg.Do<string?>(text => sent.Add(text!["[FFFFFF]".Length..])), Arg.Any<long?>(), Arg.Any<long?>());
        Container.Resolve<Zorv.Signal.MySignals>().Subscribe<GpcChatCommandSignal>(signal => commands.Add(signal.Command));
        Publish(new ShowChatViewSignal());
        // Blank text is dropped, while the leading space of " hi" is kept. "/fps 30" goes out as a
        // signal and not to the server, "/g" unfolds into three commands, and the four spawn texts
        // yield three "/spawn cow" in all.
        foreach (var text in new[] { "   ", " hi", "/fps 30", "/g", "/spawn 2 cow", "/spawn x3 cow", "/spawn 3", "/spawn cow" })
            Controller.OnSubmitClicked(text);
        Controller.OnChatSelectorClicked(ChatType.Clan);
        Controller.OnSubmitClicked("owls");
        // A huge count must be cut to the limit of 100 instead of flooding the server.
        Controller.OnSubmitClicked("/spawn 2000000000 cow");
        Frame();
        Assert.Equal(["/fps 30"], commands);
        Assert.Equal([" hi", "/god", "/bless", "/status clear", "/spawn cow", "/spawn cow", "/spawn cow", "owls"], sent.Take(8));
        // The eight texts above and the 100 capped spawns.
        Assert.Equal(108, sent.Count);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "hi")]
    public void AMessageStaysInItsFieldUntilItIsSent(bool isConnected, string left)
    {
        // The result of `ChatAction` tells whether the text was sent. On false the field must keep
        // "hi", so that nothing typed is lost.
        _actions.ChatAction("").ReturnsForAnyArgs(isConnected);
        Publish(new ShowChatViewSignal());
        Window.Input.Value = "hi";
        Window.Input.Submit();
        Assert.Equal(left, Window.Input.Value);
    }

    [Fact]
    public void AnEmojiIsOneForbiddenCharacter()
    {
        var notices = 0;
        Container.Resolve<Zorv.Signal.MySignals>().Subscribe<ShowPopupSignal>(_ => notices++);
        Publish(new ShowChatViewSignal());
        // This emoji takes two UTF-16 chars. Handling them one at a time would leave two spaces
        // and raise two notices, where one of each is expected.
        Window.Input.Insert("a\U0001F600b");
        Frame();
        Assert.Equal(("a b", 1), (Window.Input.Value, notices));
    }

    /// <summary>What helps developers to type.</summary>
    [Fact]
    public void CommandsAreCompletedAndRemembered()
    {
        Container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        Container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        _ = new SharedMapContext(Container);
        Publish(new ShowChatViewSignal());
        var helper = Root.SceneObject.GetComponentsInChildren<ChatCommandsHelper>(true).Single();
        helper.Initialize();
        var input = Window.Input;
        input.Value = "/se";
        // Five calls walk round a ring of four: the three commands that start with "/se", then the
        // typed text itself, then the first command again. Each call must therefore remember what
        // was typed, although the field has changed since.
        Assert.Equal(["/set time day", "/set time night", "/seeker", "/se", "/set time day"], Enumerable.Range(0, 5).Select(_ =>
        {
            helper.CycleStartsWithCommands();
            return input.Value;
        }));
        // A picked suggestion carries a placeholder in braces, colour tags and a label after the
        // "#", none of which may stay in the command. The second pick then fills the next
        // argument, so 23 lands behind 383.
        helper.SetInputCommand("/give me 64 383 {spawn_egg} [FF0000]➥[-] [FF9EDF]#spawn egg");
        helper.SetInputCommand("23 [FF9EDF]#Iron Golem");
        Assert.Equal("/give me 64 383 23", input.Value);
        input.Submit();
        helper.SetPreviousCommand();
        Assert.Equal("/give me 64 383 23", input.Value);
        helper.SetPreviousCommand();
        // This text was never submitted. It stood in the field before the suggestions were picked,
        // and stepping back must still reach it.
        Assert.Equal("/set time day", input.Value);
        // The instance is static and would outlive this test's container.
        SharedMapContext.Instance = null;
    }

    [Fact]
    public void TabsTellOfNewsAndGoWithTheClan()
    {
        Publish(new ShowChatViewSignal());
        // With the clan tab open, the system message arrives in the global tab out of sight, so
        // only that tab gets a mark.
        Window.ClanChatToggle.SimulateClick();
        Publish(new AddChatMessageSignal(ChatMessageType.System, null, "one", null));
        Frame();
        Assert.True(Window.GlobalChatNotification.ActiveSelf);
        Assert.False(Window.ClanChatNotification.ActiveSelf);
        // Losing the clan while its tab is open must move the window to the global tab. That
        // counts as reading it, so the mark goes out and the waiting message is shown.
        _account.ClanId.Returns((long?)null);
        Publish(new AccountUpdatedSignal());
        Assert.True(Window.GlobalChatToggle.Active && Window.ClanChatDisabled.ActiveSelf);
        Assert.False(Window.GlobalChatNotification.ActiveSelf);
        Assert.Equal("one", Assert.Single(Window.ChatContentTable.GetChildren()).SceneObject.GetComponent<MessageTemplate>()!.Text.Text);
    }

    [Fact]
    public void InANarrowerWindowLongLinesPushTheOthersAside()
    {
        Screen.SetSize(1280, 720);
        Publish(new ShowChatViewSignal());
        // The long line has 8 * 11 = 88 characters, enough to wrap once the screen is narrower.
        foreach (var line in new[] { string.Concat(Enumerable.Repeat("many words ", 8)), "one" })
            Publish(new AddChatMessageSignal(ChatMessageType.System, null, line, null));
        Frame();
        Frame();
        // The messages are already laid out, so the rows have to be measured and placed again, not
        // just wrapped.
        Screen.SetSize(640, 480);
        Frame();
        var rows = Window.ChatContentTable.GetChildren().Select(row => row.SceneObject.GetComponent<MessageTemplate>()!.Text).ToList();
        Assert.Equal([2, 1], rows.Select(row => row.LineCount));
        // Y grows upwards: the lower edge of the first row may touch the upper edge of the second
        // but not reach below it.
        Assert.True(rows[0].WorldCorners[0].Y >= rows[1].WorldCorners[1].Y);
    }

    [Fact]
    public void SettingsKeepWhatAnotherWindowChanged()
    {
        // Changed after the container was built. Closing the settings untouched must not write
        // back a value read earlier.
        Prefs.ClanChatNotificationsEnabled.Value = false;
        Publish(new ShowChatSettingsSignal());
        Container.Resolve<IChatSettingsController>().OnCloseClicked();
        Frame();
        Assert.False(Prefs.ClanChatNotificationsEnabled.Value);
    }

    [Fact]
    public void LanguagesAreLeftOutUntilTheyAreReset()
    {
        Publish(new ShowFilterLanguageSignal());
        var dialog = Container.Resolve<FilterLanguageTemplate>();
        foreach (var code in new[] { "fr", "de" })
            Row(code).FilterButton.SimulateClick();
        // Another window covers the choice for a moment.
        Publish(new ShowChatViewSignal());
        Controller.OnBackClicked();
        dialog.CloseButton.SimulateClick();
        // A click on a selected language excludes it, and the codes are joined in the order of the
        // clicks. The detour through the chat window must not lose them.
        Assert.Equal("fr;de", Container.Resolve<IChatSettings>().ExcludedLanguages);

        Container.Resolve<IChatSettings>().Reset();
        Publish(new ShowFilterLanguageSignal());
        Assert.True(Row("de").FilterButton.IsSelected);
        // After the reset all languages are selected, so this button clears them; "en" is taken as
        // the sample.
        dialog.AllLanguagesButton.SimulateClick();
        Assert.False(Row("en").FilterButton.IsSelected);

        // Searches the grid again on each call, so it also finds rows that were rebuilt when the
        // dialog was reopened. `Single` throws if a code is missing or listed twice.
        FilterLanguageItemTemplate Row(string code) => dialog.ItemsGrid.GetChildren().Select(row => row.SceneObject.GetComponent<FilterLanguageItemTemplate>()!)
            .Single(row => row.CountryCode.Text == code);
    }
}
