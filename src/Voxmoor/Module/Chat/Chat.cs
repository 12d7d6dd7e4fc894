/*
 * Keeps the chat messages of the current game and sends the player's own. Add filters an incoming
 * message, Format puts names and clan tags in front, and Store places it in the global or clan
 * queue and publishes ChatUpdatedSignal. The queues live in a Visit shared through a static field,
 * so a new Chat in the same game finds the old messages.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Chat.Navigation;
using Zorv.Model;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Module.Chat;

public class Chat(
    IProcessActionService processActionService, IAccount account, IChatSettings settings, IItemStackFactory itemStackFactory)
    : BaseModel, IChat
{
    /// <summary>
    /// Holds for each of the two queues separately.
    /// </summary>
    private const int MaxMessagesCount = 64;

    private static Visit _lastVisit = new(default);

    /// <summary>
    /// The token of the running game tells whether the last visit still applies. If it matches, the
    /// messages are taken over; if not, a new visit is created and remembered in the static field.
    /// </summary>
    private readonly Visit _visit = _lastVisit.Game == Tasks.Game.Token ? _lastVisit : _lastVisit = new Visit(Tasks.Game.Token);
    private ChatMessageType _lastMessageType = ChatMessageType.Message;

    public void Add(ChatMessageType messageType, string? name, string message, object? metadata)
    {
        var isSpoken = messageType is ChatMessageType.Message or ChatMessageType.ClanMessage;
        if (isSpoken && !Prefs.EnableChat.Value)
        {
            Loggers.GUI.Error("This shouldn't happen [ChatMessageWindowController.Add]");
            return;
        }

        if (metadata is pPlayer player)
        {
            // The language filter applies to any message that carries a player, while muting below
            // concerns spoken ones.
            if (settings.IsLanguageExcluded(player.User.Language))
                return;
            if (isSpoken)
            {
                // From here on the metadata is an EnemyInfo and no longer a pPlayer; Format relies
                // on this for the clan tag.
                var author = new EnemyInfo(
                    player, itemStackFactory, SharedLoggedInContext.Instance.Friends.GetStatus(player.User.Id));
                if (Prefs.MutedEnemyIdsList.Contains(author.Id))
                    return;
                if (author.Id == account.Id)
                    name = $"[00FF00]{name}[FFFFFF]";
                metadata = author;
            }
        }

        Store(messageType, Format(messageType, name, message, metadata), metadata);
    }

    public bool Send(string message, ChatType type)
    {
        // Filtering comes before the colour code is put in front, so the filter sees just the
        // player's words. Sending stores nothing here; messages enter the queues through Add.
        message = BadWordFilter.ReplaceBadWords(message);
        if (type == ChatType.Clan && account.ClanId == null)
            return false;
        if (!Prefs.EnableChat.Value)
        {
            Loggers.Clans.Error("Can't send clan chat message if Parental Control is enabled");
            return false;
        }

        return processActionService.ChatAction(
            Prefs.ChatMessageColor.Value.ToHex() + message, type == ChatType.Clan ? account.ClanId : null);
    }

    /// <summary>
    /// The result is lazy: it reads the queue when it is enumerated, so go through it before
    /// further messages are stored.
    /// </summary>
    public IEnumerable<MessageListItem> GetMessagesQuantityOfType(ChatType type, int quantity) =>
        (type == ChatType.Global ? _visit.GlobalMessages : _visit.ClanMessages).TakeLast(quantity);

    public ChatMessageType GetLastMessageType() => _lastMessageType;

    public void Clear()
    {
        _visit.GlobalMessages.Clear();
        _visit.ClanMessages.Clear();
        // Numbering starts over, so the next message gets 1 again.
        _visit.LastMessageID = 0;
        Publish<ChatUpdatedSignal>();
    }

    private static string Format(ChatMessageType type, string? name, string message, object? metadata)
    {
        // A death reads as name, sword and text, or skull and text without a name. Other messages
        // get the parts they have: clan tag AB, name Tom and text hi give "<AB> <Tom> hi".
        var hasName = !string.IsNullOrEmpty(name);
        if (type == ChatMessageType.Death)
            return hasName ? $"{name} 🗡\uFE0F {message}" : $"☠ {message}";
        var clan = type == ChatMessageType.ClanMessage && metadata is EnemyInfo { ClanInfo: { IsEmpty: false } info }
            ? $"<{info.Tag}> "
            : "";
        return clan + (hasName ? $"<{name}> " : "") + message;
    }

    private void Store(ChatMessageType type, string message, object? metadata)
    {
        // Both queues draw from one counter, so numbers are unique across them but may have gaps
        // within one.
        _visit.LastMessageID++;
        _lastMessageType = type;
        var messages = type == ChatMessageType.ClanMessage ? _visit.ClanMessages : _visit.GlobalMessages;
        // Dropping the oldest first keeps a queue at 64: the 65th message pushes out the first.
        if (messages.Count >= MaxMessagesCount)
            messages.Dequeue();
        messages.Enqueue(new MessageListItem(_visit.LastMessageID, type, message, metadata));
        Publish<ChatUpdatedSignal>();
    }

    /// <summary>What was said on a map. It outlives a lost connection, but not the game there.</summary>
    private sealed class Visit(CancellationToken game)
    {
        public CancellationToken Game { get; } = game;
        public Queue<MessageListItem> GlobalMessages { get; } = [];
        public Queue<MessageListItem> ClanMessages { get; } = [];
        public long LastMessageID { get; set; }
    }
}
