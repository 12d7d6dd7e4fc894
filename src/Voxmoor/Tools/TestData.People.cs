/*
 * Makes random users, friends and chat messages as sample data. The list methods draw a size
 * between their bounds and leave the building to Generate, which calls a function once per index.
 */
using Voxmoor.Model.View.Friendship;
using Voxmoor.Protocol;
using Zorv.Tools;

namespace Voxmoor.Tools;

public static partial class TestData
{
    private const string Symbols = "abcdefghijklmnopqrstuvwxyz0123456789";

    /// <summary>
    /// ToList runs the function at once, so the random values are drawn a single time and stay the
    /// same however often the list is read.
    /// </summary>
    public static IList<T> Generate<T>(Func<int, T> what, int size) => Enumerable.Range(0, size).Select(what).ToList();

    /// <summary>
    /// The second draw happens only if the first fails: about 33% are online, 0.67 × 0.33 or 22%
    /// away, and the other 45% offline.
    /// </summary>
    public static pUser User(int id) => new()
    {
        Id = id,
        Nickname = $"User {id}",
        ServerId = 1,
        Skin = RandomUtils.Random(1, 20),
        Status = RandomUtils.EventOccurred(0.33) ? pUserStatus.Online
            : RandomUtils.EventOccurred(0.33) ? pUserStatus.Away
            : pUserStatus.Offline,
    };

    /// <summary>
    /// Ids count from 0 in each list, so two lists contain users with equal ids.
    /// </summary>
    public static IList<pUser> Users(int min, int max) => Generate(User, RandomUtils.Random(min, max));

    public static IList<pFriend> Friends(int min, int max, double approvedProbability) => Generate(
        i => new pFriend
        {
            User = User(i),
            Status = RandomUtils.EventOccurred(approvedProbability) ? pFriendStatus.Approved : pFriendStatus.Received,
            IsFavorite = RandomUtils.EventOccurred(0.5),
        },
        RandomUtils.Random(min, max));

    /// <summary>Words of one length, which lies between the bounds.</summary>
    public static string GenerateString(int wordCount, int minWordSymbol, int maxWordSymbol)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(wordCount, 1);
        // Drawn once, before the words are made, which gives them all the same length.
        var length = RandomUtils.Random(minWordSymbol, maxWordSymbol);
        return string.Join(' ', Generate(_ => RandomUtils.Random().GetString(Symbols, length), wordCount));
    }

    public static IList<ChatMessage> ChatMessages(int min, int max) => Generate(
        _ => new ChatMessage(
            GenerateString(RandomUtils.Random(1, 10), 3, 15), RandomUtils.EventOccurred(0.5), RandomUtils.EventOccurred(0.5)),
        RandomUtils.Random(min, max));
}
