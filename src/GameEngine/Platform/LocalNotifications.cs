/*
 * Holds waiting reminders in a list that is loaded from a JSON file once, in the constructor, and
 * written back whole after each change. Callers poll TakeDue, which removes the due reminders and
 * saves before it returns them. A failed read or write only warns, and the list in memory carries
 * on.
 */
using System.Text.Json;
using GameEngine.Diagnostics;

namespace GameEngine.Platform;

/// <summary>
/// Reminders that wait for their time in a file. A desktop can't wake a closed program, so the program asks for those that are due.
/// Ids are never used twice, across runs too. Main thread only.
/// </summary>
public sealed class LocalNotifications
{
    public const string FileName = "reminders.json";

    private readonly string _file;
    private readonly List<LocalNotification> _waiting = [];
    private int _lastId;

    public LocalNotifications(string folder)
    {
        Folder = folder;
        _file = Path.Combine(folder, FileName);
        if (!File.Exists(_file))
            return;
        Try(() =>
        {
            var stored = JsonSerializer.Deserialize<Stored>(File.ReadAllBytes(_file), Format) ?? throw new JsonException("It is empty.");
            _lastId = stored.LastId;
            // The serializer doesn't check array elements for null, so OfType drops null entries
            // here.
            _waiting.AddRange(stored.Waiting.OfType<LocalNotification>());
        });
    }

    public string Folder { get; }

    /// <summary>
    /// With these options a missing or null list raises a JsonException, which Try turns into a
    /// warning.
    /// </summary>
    private static JsonSerializerOptions Format { get; } =
        new() { WriteIndented = true, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    /// <returns>The id, above 0.</returns>
    public int Schedule(string title, string text, DateTimeOffset fireTime)
    {
        // The counter is stored beside the list: when reminders 1 to 3 are cancelled, the next one
        // still gets 4.
        _waiting.Add(new LocalNotification(++_lastId, title, text, fireTime));
        Save();
        return _lastId;
    }

    public void Cancel(int id) => Remove(waiting => waiting.Id == id);

    public void CancelAll() => Remove(static _ => true);

    /// <summary>Hands out each reminder once, the oldest first.</summary>
    public IReadOnlyList<LocalNotification> TakeDue(DateTimeOffset now)
    {
        // A poll that finds nothing due neither sorts nor writes. TakeUntil changes the list
        // inside this loop, which works only because the loop is left at once.
        foreach (var waiting in _waiting)
        {
            if (waiting.FireTime <= now)
                return TakeUntil(now);
        }

        return [];
    }

    private LocalNotification[] TakeUntil(DateTimeOffset time)
    {
        // ToArray fixes the result before Remove takes the same entries out of the list. Equal
        // times keep their order in the list.
        var due = _waiting.Where(waiting => waiting.FireTime <= time).OrderBy(waiting => waiting.FireTime).ToArray();
        Remove(due.Contains);
        return due;
    }

    private void Remove(Predicate<LocalNotification> which)
    {
        if (_waiting.RemoveAll(which) > 0)
            Save();
    }

    private void Save() => Try(() =>
    {
        Directory.CreateDirectory(Folder);
        var draft = _file + ".new";
        File.WriteAllBytes(draft, JsonSerializer.SerializeToUtf8Bytes(new Stored(_lastId, [.. _waiting]), Format));
        File.Move(draft, _file, overwrite: true);
    });

    private void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            EngineConsole.Warn($"The reminders in {_file} can't be read or written: {e.Message}");
        }
    }

    private sealed record Stored(int LastId, LocalNotification?[] Waiting);
}
