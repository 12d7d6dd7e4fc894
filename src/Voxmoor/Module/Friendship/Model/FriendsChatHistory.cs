/*
 * Keeps chat messages per friend in memory and mirrors them to a JSON file. The constructor reads
 * the file and trims long chats; after that memory leads, and changes write the whole history
 * through Persist. Get hands out the live lists, which Friend objects keep, so messages must be
 * changed inside those lists and never by swapping in new ones. Disk errors are logged and not
 * thrown, so chat goes on in memory. After Remove nothing is written any more, not even by
 * Dispose.
 */
using System.Text.Json;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Friendship;

namespace Voxmoor.Module.Friendship.Model;

/// <summary>Keeps the messages in one file for each account, which is written anew after every change.</summary>
public sealed class FriendsChatHistory : IFriendsChatHistory
{
    private const int MaxChatHistoryMessages = 100;
    /// <summary>
    /// Lower than the limit, so that a full chat isn't trimmed at each new message: the 101st
    /// leaves 90, and the next trim comes 11 messages later.
    /// </summary>
    private const int MessagesAfterTrim = 90;
    private const int DiskFullCode = 112;
    private const int HandleDiskFullCode = 39;
    private const int NoSpaceLeftCode = 28;

    private static readonly Log Log = LogGroup.Friend.GetLogger();

    private readonly string _fileName;
    private readonly Dictionary<long, List<ChatMessage>> _history;
    private bool _isRemoved;

    public FriendsChatHistory(IAccount account)
    {
        _fileName = $"{DeviceInfo.PersistentDataPath}/chatHistory-{account.Id}.dat";
        _history = Read();
        // Sum visits every list, where Any would stop at the first one trimmed.
        if (_history.Values.Sum(RestrictMessagesSize) > 0)
            Persist();
    }

    public List<ChatMessage> Get(long friendId)
    {
        // A new list is stored at once, so that later calls return the same instance.
        if (!_history.TryGetValue(friendId, out var messages))
            _history[friendId] = messages = [];
        return messages;
    }

    public void Record(long friendId, string message, bool fromMe)
    {
        var messages = Get(friendId);
        messages.Add(new ChatMessage(message, fromMe, fromMe));
        RestrictMessagesSize(messages);
        Persist();
    }

    public void Sync(IReadOnlySet<long> approvedFriendIds)
    {
        foreach (var id in approvedFriendIds)
            Get(id);
        // Copied first, because the loop removes from the dictionary that the query reads.
        var others = _history.Keys.Where(id => !approvedFriendIds.Contains(id)).ToArray();
        foreach (var id in others)
        {
            _history.Remove(id);
            Log.Info(() => $"Removed from chat history friendId: {id}");
        }

        // Empty lists added above aren't worth a write by themselves.
        if (others.Length > 0)
            Persist();
    }

    public void Clear()
    {
        // Emptied in place, since Friend objects hold these same lists.
        foreach (var messages in _history.Values)
            messages.Clear();
        Persist();
    }

    public bool MarkRead(IFriend friend)
    {
        // Must be read before the loop, which changes the very messages it looks at.
        var wasUnread = friend.HasUnreadChat;
        foreach (var message in Get(friend.Id))
            message.IsRead = true;
        if (!wasUnread || friend.HasUnreadChat)
            return false;
        Persist();
        return true;
    }

    /// <summary>Nothing is written after this: a deleted account leaves no messages behind.</summary>
    public void Remove()
    {
        // Set before deleting, so that no later Persist brings the file back.
        _isRemoved = true;
        SafeDeleteFile();
    }

    public void Dispose() => Persist();

    /// <returns>How many old messages went.</returns>
    private static int RestrictMessagesSize(List<ChatMessage> messages)
    {
        if (messages.Count <= MaxChatHistoryMessages)
            return 0;
        // With 101 messages the surplus is 11, taken from the front, where the oldest are.
        var surplus = messages.Count - MessagesAfterTrim;
        messages.RemoveRange(0, surplus);
        return surplus;
    }

    private Dictionary<long, List<ChatMessage>> Read()
    {
        try
        {
            // A missing or empty file means no history yet, not a broken one.
            if (File.Exists(_fileName) && File.ReadAllBytes(_fileName) is { Length: > 0 } content)
            {
                var history = JsonSerializer.Deserialize<Dictionary<long, List<ChatMessage>>>(content);
                // JSON can put null where the types promise none. One such entry rejects the whole
                // file, so that later code needn't check.
                return history != null && history.Values.All(messages => messages != null && messages.All(message => message?.Message != null))
                    ? history
                    : throw new JsonException("The file holds no history");
            }
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException or NotSupportedException)
        {
            Log.Error("Failed to read chat history file", e);
            // Moved away because the next Persist would overwrite it with the new, empty history.
            SetAside();
        }

        return [];
    }

    /// <summary>Writes beside the old file first: a full disk must not cost the messages that are there.</summary>
    private void Persist()
    {
        if (_isRemoved)
            return;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_fileName)!);
            var newFile = _fileName + ".new";
            File.WriteAllBytes(newFile, JsonSerializer.SerializeToUtf8Bytes(_history));
            // Replaces the old file only when the new one is written completely. After a failure
            // the next Persist tries again with everything in memory.
            File.Move(newFile, _fileName, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("Failed to Persist FriendChatHistory", e);
            // The low 16 bits of HResult hold the system's error code: 0x80070070 gives 0x70,
            // which is 112.
            var isDiskFull = (e.HResult & 0xFFFF) is DiskFullCode or HandleDiskFullCode or NoSpaceLeftCode;
            AnalyticsWrapper.LogEventWithParameters(
                "FriendChatHistoryPersistFailed", "Reason", isDiskFull ? "diskFull" : e.ToString());
        }
    }

    /// <summary>What this program can't read may still be somebody's messages.</summary>
    private void SetAside() => Try(() => File.Move(_fileName, UnreadableFile, overwrite: true));

    private void SafeDeleteFile() => Try(() =>
    {
        File.Delete(_fileName);
        File.Delete(UnreadableFile);
    });

    private string UnreadableFile => _fileName + ".unreadable";

    /// <summary>
    /// Logs disk errors and carries on, so that a failed move or delete stops neither the
    /// constructor nor Remove.
    /// </summary>
    private void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"FriendChatHistory failed to SafeDeleteFile at {_fileName}", e);
        }
    }
}
