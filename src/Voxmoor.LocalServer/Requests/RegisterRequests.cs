/*
 * Registration turns a device id or an email address into an account and sends back a login key,
 * but doesn't log the session in: the client must send that key in a login request next. Register
 * picks the guest or the email path, and both end in Welcome, which makes the key and sends the
 * success event. Password work goes through RequestTable.AfterHashing, so those paths return null
 * first and give their real answer in a later callback. Accounts may change in between, so each
 * callback compares the password hash again before it acts.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Makes accounts, and hands out the keys with which clients log in.</summary>
internal static class RegisterRequests
{
    /// <summary>
    /// Counted in session.AccountsMade, so a sixth new account on the same connection is refused.
    /// Getting an existing account back doesn't count.
    /// </summary>
    public const int MostAccountsPerConnection = 5;
    private const int MostAccounts = 5000, MostKeys = 8;

    /// <summary>
    /// The arms are tried in order. The first refuses missing credentials and device ids that are
    /// empty or longer than 200 characters, so the later paths can hash the device id without
    /// checking it again.
    /// </summary>
    public static ActionError? Register(Session session, pRegisterAction request) => request.RegisterCredentials switch
    {
        null or { DeviceId.Length: 0 or > 200 } => ActionError.InvalidDeviceId,
        { Type: pCredentialsType.Guest } => AsGuest(session, request),
        { Type: pCredentialsType.Email } => ByEmail(session, request),
        _ => ActionError.ActionUnsupported,
    };

    /// <summary>The same device gets its old account back.</summary>
    private static ActionError? AsGuest(Session session, pRegisterAction request)
    {
        // Only the hash of the device id is stored and searched for, so it must come out the same
        // for the same device each time.
        var device = Secrets.Hash(request.RegisterCredentials.DeviceId);
        if ((session.Realm.Accounts.FindByDevice(device) ?? Create(session)) is not { } account)
            return ActionError.AccountLimitReached;
        // For a new account this is what lets the device find it again; for one that was found,
        // the value stays the same.
        account.DeviceHash = device;
        return Welcome(session, account, request);
    }

    /// <summary>
    /// The form for a new account asks for no password. Other servers would mail one; here it's the first one that the player
    /// signs in with.
    /// </summary>
    private static ActionError? ByEmail(Session session, pRegisterAction request)
    {
        var credentials = request.RegisterCredentials;
        if (session.Realm.Accounts.FindByEmail(credentials.Email) is not { } account)
            return CreateByEmail(session, request);
        // An account without a password accepts its first one only from the device that created
        // it. Another device falls through to the checks below.
        if (account.PasswordHash == null && account.FirstPasswordFrom == Secrets.Hash(credentials.DeviceId))
            return SetFirstPassword(session, account, request);
        if (credentials.Password.Length == 0)
            return ActionError.EmailAlreadyRegistered;
        // While a hash is under way the try limit isn't consulted at all, because the first test
        // already refuses.
        if (session.IsHashing || !session.Realm.Passwords.MayTry(account))
            return ActionError.TooManyRequests;
        // The hash is remembered from before the work, so the callback can tell whether the
        // password was changed meanwhile. If it was, even a right old password is refused.
        var hash = account.PasswordHash;
        return RequestTable.AfterHashing(session, Type.RegisterAction, () => Secrets.IsPassword(credentials.Password, hash), isRight =>
        {
            if (!isRight || account.PasswordHash != hash)
                return ActionError.EmailAndPasswordMissmatch;
            session.Realm.Passwords.ForgetTries(account);
            return Welcome(session, account, request);
        });
    }

    private static ActionError? CreateByEmail(Session session, pRegisterAction request)
    {
        var credentials = request.RegisterCredentials;
        // A nickname marks the form for a new account. Without one this is a sign-in with an
        // address that nobody has registered.
        if (!credentials.HasNickname)
            return ActionError.UserNotFound;
        // The password may be left empty, but one that is given must have a usable length. This is
        // tested before an account is made or converted, so a refusal here changes nothing.
        if (!credentials.Email.Contains('@') || credentials.Email.Length > 200
            || (credentials.Password.Length > 0 && !Passwords.HasUsableLength(credentials.Password)))
        {
            return ActionError.BadCredentials;
        }

        var nickname = credentials.Nickname.Trim();
        // A duplicate name is let through, since a free variant is chosen below; other errors end
        // the request.
        if (Names.Check(session.Realm, nickname) is { } error and not ActionError.DuplicateNickname)
            return error;
        // The guest of this device goes on as the new account, with all that he has.
        var device = Secrets.Hash(credentials.DeviceId);
        if ((session.Realm.Accounts.FindByDevice(device) ?? Create(session)) is not { } account)
            return ActionError.AccountLimitReached;
        (account.Kind, account.Email, account.DeviceHash, account.FirstPasswordFrom) = (pCredentialsType.Email, credentials.Email, null, device);
        account.Nickname = Names.MakeFree(session.Realm, nickname, account);
        // Remembers the wish only if it wasn't granted: when "Anna" is taken and becomes "Anna2",
        // "Anna" is kept here, and the next login reports the correction.
        account.WantedNickname = account.Nickname == nickname ? null : nickname;
        return SetFirstPassword(session, account, request);
    }

    private static ActionError? SetFirstPassword(Session session, Account account, pRegisterAction request)
    {
        var password = request.RegisterCredentials.Password;
        if (password.Length == 0)
            return Welcome(session, account, request);
        if (!Passwords.HasUsableLength(password))
            return ActionError.BadCredentials;
        return RequestTable.AfterHashing(session, Type.RegisterAction, () => Secrets.HashPassword(password), hash =>
        {
            // Hashing is limited per session, so a second session could have set a password for
            // this account meanwhile. The first one to finish wins.
            if (account.PasswordHash != null)
                return ActionError.EmailAlreadyRegistered;
            (account.PasswordHash, account.FirstPasswordFrom) = (hash, null);
            return Welcome(session, account, request);
        });
    }

    /// <summary>A guest's account. Null when the connection or the server has enough of them.</summary>
    private static Account? Create(Session session)
    {
        var book = session.Realm.Accounts.Book;
        if (session.AccountsMade >= MostAccountsPerConnection || book.Accounts.Count >= MostAccounts)
            return null;
        // Counted only after both limits have passed, so refused attempts don't use up the
        // allowance.
        session.AccountsMade++;
        var id = book.NewId();
        return book.Accounts[id] = new Account
        {
            Id = id,
            Kind = pCredentialsType.Guest,
            Nickname = $"Player{id}",
            RegisteredAt = Clock.Now,
            Coins = session.Realm.Options.FirstCoins,
        };
    }

    private static ActionError? Welcome(Session session, Account account, pRegisterAction request)
    {
        // Without a key the client asks the player to choose a password and sign in.
        var key = "";
        if (account is not { Kind: pCredentialsType.Email, PasswordHash: null })
        {
            // The client gets the key itself, the account keeps only its hash, and LogIn compares
            // the two. New hashes go to the end, so the ninth key pushes out the oldest, and
            // whoever still holds that one must register or sign in again.
            key = Secrets.NewKey();
            account.KeyHashes.Add(Secrets.Hash(key));
            if (account.KeyHashes.Count > MostKeys)
                account.KeyHashes.RemoveAt(0);
        }

        // A language code of 1 to 9 characters is taken over; an empty or longer one leaves the
        // old setting.
        if (request.Language.Length is > 0 and < 10)
            account.Language = request.Language;
        session.Send(new pRegisterSucceededEvent
        {
            LoginCredentials = new pLoginCredentials { Type = account.Kind, Id = account.Id, AuthKey = key },
        });
        return null;
    }
}
