using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>From the first message to the login, and back.</summary>
internal static class SessionRequests
{
    private const int MostKeys = 8;

    public static ActionError? SetUp(Session session, pSetupProtocolAction request)
    {
        if (session.IsSetUp)
            return ActionError.DoubleProtocolSetup;
        if (request.ProtocolVersion != Settings.ProtocolVersion)
            return ActionError.UpdateRequired;
        session.IsSetUp = true;
        session.Send(new pSetupProtocolSucceededEvent { ProtocolSettings = Settings.All });
        return null;
    }

    public static ActionError? Register(Session session, pRegisterAction request)
    {
        var credentials = request.RegisterCredentials;
        if (credentials == null || credentials.DeviceId.Length is 0 or > 200)
            return ActionError.InvalidDeviceId;
        var error = credentials.Type switch
        {
            pCredentialsType.Guest => FindGuest(session.Realm, credentials, out var account) ?? Welcome(session, account!, request),
            pCredentialsType.Email => FindByEmail(session.Realm, credentials, out var account) ?? Welcome(session, account!, request),
            _ => ActionError.ActionUnsupported,
        };
        return error;
    }

    /// <summary>The same device gets its old account back.</summary>
    private static ActionError? FindGuest(Realm realm, pRegisterCredentials credentials, out Account? account)
    {
        var device = Secrets.Hash(credentials.DeviceId);
        account = realm.Accounts.FindByDevice(device) ?? Create(realm, pCredentialsType.Guest, null);
        account.DeviceHash = device;
        return null;
    }

    /// <summary>
    /// The form for a new account asks for no password. Other servers would mail one; here it's the first one that the player
    /// signs in with.
    /// </summary>
    private static ActionError? FindByEmail(Realm realm, pRegisterCredentials credentials, out Account? account)
    {
        account = realm.Accounts.FindByEmail(credentials.Email);
        var (password, device) = (credentials.Password, Secrets.Hash(credentials.DeviceId));
        if (account is { PasswordHash: null } && account.FirstPasswordFrom == device)
            return SetFirstPassword(account, password);
        if (account != null && password.Length == 0)
            return ActionError.EmailAlreadyRegistered;
        if (account != null)
            return Secrets.IsPassword(password, account.PasswordHash) ? null : ActionError.EmailAndPasswordMissmatch;
        if (!credentials.HasNickname)
            return ActionError.UserNotFound;
        if (!credentials.Email.Contains('@') || credentials.Email.Length > 200 || password.Length > 0 && !IsPasswordLength(password))
            return ActionError.BadCredentials;
        var nickname = credentials.Nickname.Trim();
        if (Names.Check(realm, nickname) is { } error and not ActionError.DuplicateNickname)
            return error;
        account = Create(realm, pCredentialsType.Email, Names.MakeFree(realm, nickname));
        account.Email = credentials.Email;
        account.WantedNickname = account.Nickname == nickname ? null : nickname;
        account.FirstPasswordFrom = device;
        return SetFirstPassword(account, password);
    }

    private static ActionError? SetFirstPassword(Account account, string password)
    {
        if (password.Length == 0)
            return null;
        if (!IsPasswordLength(password))
            return ActionError.BadCredentials;
        account.PasswordHash = Secrets.HashPassword(password);
        account.FirstPasswordFrom = null;
        return null;
    }

    private static bool IsPasswordLength(string password) => password.Length is >= 4 and <= 100;

    private static Account Create(Realm realm, pCredentialsType kind, string? nickname)
    {
        var id = realm.Accounts.Book.NewId();
        var account = new Account { Id = id, Kind = kind, Nickname = nickname ?? $"Player{id}", RegisteredAt = Clock.Now };
        realm.Accounts.Book.Accounts[id] = account;
        return account;
    }

    private static ActionError? Welcome(Session session, Account account, pRegisterAction request)
    {
        // Without a key the client asks the player to sign in.
        var key = "";
        if (account is not { Kind: pCredentialsType.Email, PasswordHash: null })
        {
            key = Secrets.NewKey();
            account.KeyHashes.Add(Secrets.Hash(key));
            if (account.KeyHashes.Count > MostKeys)
                account.KeyHashes.RemoveAt(0);
        }

        if (request.Language.Length is > 0 and < 10)
            account.Language = request.Language;
        session.Realm.Accounts.Changed();
        if (key.Length == 0)
            session.Send(new pNotificationEvent { Body = Line.Of($"This server sends no mail: just sign in with a new password").For(account) });
        session.Send(new pRegisterSucceededEvent
        {
            LoginCredentials = new pLoginCredentials { Type = account.Kind, Id = account.Id, AuthKey = key },
        });
        return null;
    }

    public static ActionError? LogIn(Session session, pLoginCredentials? credentials)
    {
        var realm = session.Realm;
        if (credentials == null || realm.Accounts.Find(credentials.Id) is not { } account
            || !account.KeyHashes.Exists(hash => Secrets.IsKey(credentials.AuthKey, hash)))
            return ActionError.BadCredentials;

        if (session.Account != null && session.Account != account)
            session.LogOut();
        if (realm.Online.TryGetValue(account.Id, out var older) && older != session)
        {
            older.LogOut();
            older.Send(new pRemoteLogoutEvent { Reason = pRemoteLogoutReason.LoginFromAnotherClient });
            older.Connection.CloseSoon();
        }
        session.Account = account;
        session.HasLoggedIn = true;
        session.Secret = Secrets.NewNumber();
        realm.Online[account.Id] = session;
        account.LastLoginAt = Clock.Now;
        realm.Accounts.Changed();

        session.Send(new pLoginSucceededEvent { UserAccount = realm.People.DescribeToSelf(account), SessionSecret = session.Secret });
        realm.People.Greet(session);
        if (account.WantedNickname is { } wanted)
            session.Send(new pNicknameCorrectedEvent { OldValue = wanted, NewValue = account.Nickname });
        account.WantedNickname = null;
        return null;
    }

    /// <summary>Who lost his connection has left; the client logs in anew and finds the same account and place.</summary>
    public static ActionError? Restore() => ActionError.UserNotLoggedIn;

    public static ActionError? LogOut(Session session)
    {
        session.LogOut();
        session.Send(new pLogoutSucceededEvent());
        return null;
    }

    public static ActionError? Disconnect(Session session)
    {
        session.LogOut();
        session.Connection.CloseSoon();
        return null;
    }
}
