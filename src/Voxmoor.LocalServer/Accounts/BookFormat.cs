/*
 * Turns the Book into JSON bytes and back, and finds records that would fail later. Read is strict
 * and throws on a single damaged record, while Salvage drops such records and returns the rest as
 * new bytes; AccountStore hands both to the save folder. Both go through Parse and RemoveDamaged,
 * whose count decides whether Read accepts the book.
 */
using System.Text.Json;
using Google.Protobuf;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>The <see cref="Book"/> as JSON. Reading checks the records inside too, so that none throws later in the game.</summary>
internal static class BookFormat
{
    /// <summary>
    /// Makes null in a property declared non-null fail the parse. Elements of lists and
    /// dictionaries aren't covered, so RemoveDamaged looks for those itself.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new() { RespectNullableAnnotations = true };

    public static byte[] Write(Book book) => JsonSerializer.SerializeToUtf8Bytes(book);

    /// <summary>Throws when anything is damaged.</summary>
    public static Book Read(byte[] content)
    {
        var book = Parse(content);
        return RemoveDamaged(book) == 0 ? book : throw new InvalidDataException("The book holds damaged records");
    }

    /// <summary>The same book without its damaged records. Throws when the JSON itself is damaged.</summary>
    public static byte[] Salvage(byte[] content)
    {
        var book = Parse(content);
        RemoveDamaged(book);
        return Write(book);
    }

    private static Book Parse(byte[] content) => JsonSerializer.Deserialize<Book>(content, Options) ?? throw new InvalidDataException("No book");

    /// <returns>How many records were removed.</returns>
    private static int RemoveDamaged(Book book)
    {
        // Order matters: null clans and accounts must be gone before their contents are read here
        // and in the loop.
        var count = Remove(book.Accounts) + Remove(book.Clans) + Remove(book.Images) + Remove(book.Land)
            + Remove(book.Rooms, bytes => IsSound(pRoom.Parser, bytes)) + book.Clans.Values.Sum(clan => Remove(clan.Applicants));
        foreach (var account in book.Accounts.Values)
        {
            count += Remove(account.KeyHashes) + Remove(account.Friends) + Remove(account.Tasks) + Remove(account.Scores)
                + account.Letters.RemoveAll(letter => letter == null || !IsSound(pMessage.Parser, letter.Message))
                + Remove(account.Players, bytes => IsSound(pPlayer.Parser, bytes)) + Remove(account.Beds, bytes => IsSound(pBlockPosition.Parser, bytes));
            if (IsSound(pUserStats.Parser, account.Stats))
                continue;
            // Empty bytes parse as a record with default values, so the account stays usable; the
            // reset still counts as damage.
            account.Stats = [];
            count++;
        }
        return count;
    }

    private static int Remove<T>(List<T> records) => records.RemoveAll(record => record == null);

    /// <summary>
    /// Without isSound only null values go. The list is complete before the first removal, and
    /// Remove returns true for each key, so the count equals the removals.
    /// </summary>
    private static int Remove<TKey, T>(Dictionary<TKey, T> records, Func<T, bool>? isSound = null) where TKey : notnull =>
        records.Where(entry => entry.Value == null || isSound?.Invoke(entry.Value) == false).ToList().Count(entry => records.Remove(entry.Key));

    private static bool IsSound(MessageParser parser, byte[] bytes)
    {
        try
        {
            parser.ParseFrom(bytes);
            return true;
        }
        catch (InvalidProtocolBufferException)
        {
            return false;
        }
    }
}
