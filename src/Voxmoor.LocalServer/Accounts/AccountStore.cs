using System.Text.Json;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>Keeps the <see cref="Book"/> in one small file. Used on the game's thread only.</summary>
internal sealed class AccountStore
{
    private readonly string _path;
    private readonly ILog _log;
    private Task _writing = Task.CompletedTask;
    private volatile bool _isChanged;

    public AccountStore(string folder, ILog log)
    {
        Directory.CreateDirectory(folder);
        _path = Path.Combine(folder, "accounts.json");
        _log = log;
        Book = Read();
    }

    public Book Book { get; }

    public IEnumerable<Account> All => Book.Accounts.Values;

    public Account? Find(long id) => Book.Accounts.GetValueOrDefault(id);

    public Account? FindByEmail(string email) => All.FirstOrDefault(a => string.Equals(a.Email, email, StringComparison.OrdinalIgnoreCase));

    public Account? FindByDevice(string deviceHash) => All.FirstOrDefault(a => a.DeviceHash == deviceHash);

    public bool IsNameFree(string nickname, Account? except = null) =>
        !All.Any(a => a != except && string.Equals(a.Nickname, nickname, StringComparison.OrdinalIgnoreCase));

    public void Changed() => _isChanged = true;

    /// <summary>Writes what changed, away from the game's thread, one write at a time.</summary>
    public void SaveSoon()
    {
        if (!_isChanged || !_writing.IsCompleted)
            return;
        _isChanged = false;
        var content = JsonSerializer.SerializeToUtf8Bytes(Book);
        _writing = Task.Run(() => Write(content));
    }

    public void SaveNow()
    {
        _writing.Wait();
        if (!_isChanged)
            return;
        _isChanged = false;
        Write(JsonSerializer.SerializeToUtf8Bytes(Book));
    }

    private void Write(byte[] content)
    {
        try
        {
            PrivateFile.Write(_path, content);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The next save tries again.
            _isChanged = true;
            _log.Write($"The accounts could not be saved: {e.Message}");
        }
    }

    private Book Read()
    {
        if (!File.Exists(_path))
            return new Book();
        try
        {
            return JsonSerializer.Deserialize<Book>(File.ReadAllBytes(_path)) ?? new Book();
        }
        catch (JsonException)
        {
            // Never overwrite what could still be repaired by hand.
            var aside = $"{_path}.{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}.damaged";
            File.Move(_path, aside);
            _log.Write($"The accounts file could not be read; it was put aside as {Path.GetFileName(aside)}.");
            return new Book();
        }
    }
}
