using Voxmoor.Data;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>
/// Rations the work on passwords: hashes are made one at a time away from the game's thread, and an account takes only a few
/// wrong guesses a minute, from however many connections they come. Used on the game's thread.
/// </summary>
internal sealed class Passwords
{
    public const int MostTries = 5;
    private const long PauseMs = 60_000;

    private readonly Dictionary<long, (int Count, long Since)> _tries = [];
    private Task _hashing = Task.CompletedTask;

    public static bool HasUsableLength(string password) => password.Length is >= Limits.MinPasswordLength and <= 100;

    /// <summary>Counts a guess before it is checked. False when there were too many.</summary>
    public bool MayTry(Account account)
    {
        if (!_tries.TryGetValue(account.Id, out var tries) || Clock.Now - tries.Since > PauseMs)
            tries = (0, Clock.Now);
        if (tries.Count >= MostTries)
            return false;
        _tries[account.Id] = (tries.Count + 1, tries.Since);
        return true;
    }

    public void ForgetTries(Account account) => _tries.Remove(account.Id);

    public Task<T> Hash<T>(Func<T> work)
    {
        var result = _hashing.ContinueWith(_ => work(), TaskScheduler.Default);
        _hashing = result;
        return result;
    }
}
