using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Play;

/// <summary>The one account that may give commands while this server runs, as its options say. Nothing of it is saved.</summary>
internal sealed class Privilege
{
    private readonly bool _goesToFirst;
    private long? _accountId;

    public Privilege(string? holder, AccountStore accounts, ILog log)
    {
        _goesToFirst = holder == LocalServerOptions.FirstToLogIn;
        if (holder == null || _goesToFirst)
            return;
        // Looked up once, so that taking the nickname later gains nothing.
        _accountId = accounts.FindByName(holder)?.Id;
        if (_accountId == null)
            log.Write($"There is no account named {holder}: nobody is privileged.");
    }

    public void LoggedIn(Account account)
    {
        if (_goesToFirst)
            _accountId ??= account.Id;
    }

    public bool IsHeldBy(Account account) => account.Id == _accountId;
}
