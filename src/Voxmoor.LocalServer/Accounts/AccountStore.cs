using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>Keeps the <see cref="Book"/> in one small file. Used on the game's thread only.</summary>
internal sealed class AccountStore
{
    private readonly string _path;

    /// <summary>Nothing while it is being written, or when that broke off: the file may then hold either.</summary>
    private byte[] _written = [];

    public AccountStore(string dataFolder, SaveFolder folder)
    {
        _path = Path.Combine(dataFolder, "accounts.json");
        Book = folder.Read(_path, BookFormat.Read, BookFormat.Salvage) ?? new Book();
        Book.Reopen();
    }

    public Book Book { get; }

    public IEnumerable<Account> All => Book.Accounts.Values;

    public Account? Find(long id) => Book.Accounts.GetValueOrDefault(id);

    public Account? FindByEmail(string email) => All.FirstOrDefault(a => string.Equals(a.Email, email, StringComparison.OrdinalIgnoreCase));

    public Account? FindByDevice(string deviceHash) => All.FirstOrDefault(a => a.DeviceHash == deviceHash);

    public Account? FindByName(string nickname) => All.FirstOrDefault(a => string.Equals(a.Nickname, nickname, StringComparison.OrdinalIgnoreCase));

    public bool IsNameFree(string nickname, Account? except = null) => FindByName(nickname) is not { } owner || owner == except;

    /// <summary>The book, if it is no longer as it was written.</summary>
    public IEnumerable<SavedFile> Unsaved()
    {
        // To the hour: that time goes by is no reason to write each time.
        Book.WrittenAt = Clock.Now - (Clock.Now % (60 * 60 * 1000));
        var content = BookFormat.Write(Book);
        if (content.AsSpan().SequenceEqual(_written))
            return [];
        _written = [];
        return [new SavedFile(_path, () => content, () => _written = content)];
    }
}
