/*
 * Stands between the chat model, its window and the rest of the game, which it reaches by signals.
 * Incoming lines get to the model through AddChatMessageSignal, and ChatUpdatedSignal makes the
 * window update and perhaps mark the channel that isn't selected. Typed text goes through
 * OnSubmitClicked, which sends it as chat, hands it on as a signal, or expands it into server
 * commands. _selectedChatType decides where plain text goes and which channel gets no mark.
 */
using GameEngine.Graphics;
using Voxmoor.Controller;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Chat.View;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tools.Utils.Tasks;

namespace Voxmoor.Module.Chat.Controller;

/// <summary>Owns the chat's window, feeds the chat with what is said on the map, and sends on what the player types.</summary>
public sealed class ChatController(IChat chat, IAccount account) : ViewController<IChatView>, IChatController
{
    /// <summary>The beginnings of what the running game carries out itself.</summary>
    private static readonly string[] DebugGpcCommands =
    [
        "/myevents", "/night", "/dump", "/teleport", "/chunklet", "/chunk", "/blockdata", "/resolution", "/add", "/logger", "/show barriers", "/hide barriers",
        "/mspf", "/fps",
    ];

    private ChatType _selectedChatType = ChatType.Global;

    private static bool IsChatEnabled => Prefs.EnableChat.Value;

    public override void ShowView()
    {
        if (!IsChatEnabled)
            return;
        View.Initialize();
        // Comes before the channel is shown, since it falls back to the global one when the player
        // has no clan.
        EnableClanChat();
        OnChatSelectorClicked(_selectedChatType);
        base.ShowView();
    }

    public void OnBackClicked() => OnEscapePressed();

    public void OnSettingsClicked() => Publish(new ShowChatSettingsSignal());

    public void OnChatSelectorClicked(ChatType type)
    {
        _selectedChatType = type;
        View.ShowChatType(type);
    }

    /// <summary>
    /// The answer tells whether the message is done with. Only plain text can give false, when Send
    /// does; a blank message, or a command that the player may not use, is dropped and still gives
    /// true.
    /// </summary>
    public bool OnSubmitClicked(string message)
    {
        if (string.IsNullOrWhiteSpace(message))
            return true;
        if (!message.StartsWith('/'))
            return chat.Send(message, _selectedChatType);
        // Compares beginnings only, so "/chunk 5" and "/chunks" both match. These are tested
        // first, and Expand never gets them.
        if (DebugGpcCommands.Any(command => message.StartsWith(command, StringComparison.Ordinal)))
        {
            Publish(new GpcChatCommandSignal(message));
        }
        else if (DeviceInfo.IsDebugBuild || account.IsPrivilegeStatus)
        {
            foreach (var line in CommandShortForms.Expand(message))
                chat.Send(line, ChatType.Global);
        }

        return true;
    }

    public void OnChatItemClicked(MessageListItem item)
    {
        // Author data opens the player's info, whatever the type of the line. A map event needs
        // metadata too, and a click on other lines does nothing.
        if (item.Metadata is EnemyInfo author)
            Publish(new ShowPlayerInfoSignal(author, UserInfoShowSource.Chat, null));
        else if (item is { Metadata: { } place, Type: ChatMessageType.MapEvent })
            Publish(new MapEventMessageClickedSignal(place, item.Message));
    }

    public void OnInvalidSymbolInMessage(char symbol) =>
        Publish(new ShowPopupSignal(string.Format(LangResources.Errors.IncorrectSymbolInMessage, symbol)));

    public async void EnableFullScreenNameplateCutoffShader(bool isEnabled)
    {
        // Opened, it comes after the game view, which uncovers all as it goes. Closed, it comes before the chat's box, which then tells what it covers.
        if (isEnabled)
            await TaskUtils.SkipCurrentFrame();
        // Y counts downwards as negative: a 1920 by 1080 screen gives (1920, -1080, 0), and zero
        // covers nothing.
        Publish(new SetChatSizeShaderPosition(isEnabled ? new Vector3(Screen.Width, -Screen.Height, 0) : Vector3.Zero));
    }

    protected override void InitSignals()
    {
        Subscribe<ShowChatViewSignal>(_ => ShowView());
        Subscribe<UpdateChatStateSignal>(_ =>
        {
            // With the chat switched off, the kept lines are thrown away, and new ones aren't
            // taken below.
            if (!IsChatEnabled)
                chat.Clear();
        });
        Subscribe<AddChatMessageSignal>(signal =>
        {
            if (IsChatEnabled)
                chat.Add(signal.Type, signal.Name, signal.Message, signal.Metadata);
        });
        Subscribe<ChatUpdatedSignal>(_ => OnChatUpdated());
        Subscribe<AccountUpdatedSignal>(_ =>
        {
            if (IsChatEnabled && IsViewInitialized())
                EnableClanChat();
        });
        base.InitSignals();
    }

    private void EnableClanChat()
    {
        var isInClan = account.ClanId.HasValue;
        View.EnableClanChat(isInClan);
        if (!isInClan)
            _selectedChatType = ChatType.Global;
    }

    private void OnChatUpdated()
    {
        // A window that was never opened starts without marks.
        if (!IsViewInitialized())
            return;
        View.Update();
        // Anything but a clan message counts as global. With the clan channel selected, a map
        // event marks the global one; with the global channel selected, a clan message leaves a
        // mark only if its notifications are on.
        var isClan = chat.GetLastMessageType() == ChatMessageType.ClanMessage;
        var channel = isClan ? ChatType.Clan : ChatType.Global;
        if (channel != _selectedChatType && (!isClan || Prefs.ClanChatNotificationsEnabled.Value))
            View.EnableNotificationForType(channel);
    }
}
