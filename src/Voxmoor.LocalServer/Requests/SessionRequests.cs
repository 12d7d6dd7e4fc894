/*
 * A session goes through these handlers in order: SetUp agrees on the protocol, then LogIn with a
 * key or Restore with a session secret attaches an account. Both go through Enter, which registers
 * the session as the one online for that account and gives it a new secret for a later Restore.
 * LogOut and Disconnect detach the account again, and Disconnect also ends the connection.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>From the first message to the login, and back.</summary>
internal static class SessionRequests
{
    public static ActionError? SetUp(Session session, pSetupProtocolAction request)
    {
        if (session.IsSetUp)
            return ActionError.DoubleProtocolSetup;
        if (request.ProtocolVersion != Settings.ProtocolVersion)
            return ActionError.UpdateRequired;
        // Set only once the version matches, so after a refusal the session still counts as not
        // set up.
        session.IsSetUp = true;
        // Settings.All is shared by all sessions, so the store link is written into a copy.
        var settings = Settings.All.Clone();
        settings.MarketUrl = session.Realm.Links.Store;
        session.Send(new pSetupProtocolSucceededEvent { ProtocolSettings = settings });
        return null;
    }

    public static ActionError? LogIn(Session session, pLoginCredentials? credentials)
    {
        var realm = session.Realm;
        // An unknown account and a wrong key get the same error. The key may match any of the
        // hashes that the account holds, so several clients can each keep their own.
        if (credentials == null || realm.Accounts.Find(credentials.Id) is not { } account
            || !account.KeyHashes.Exists(hash => Secrets.IsKey(credentials.AuthKey, hash)))
        {
            return ActionError.BadCredentials;
        }

        if (account.IsBanned)
            return ActionError.BannedUser;

        // A session that changes accounts must leave the first one before Enter overwrites
        // session.Account. Logging in to the same account again skips this.
        if (session.Account != null && session.Account != account)
            session.LogOut();
        // One session per account: the older one is thrown out before Enter puts this one in its
        // place in Online.
        if (realm.Online.TryGetValue(account.Id, out var older) && older != session)
            older.ThrowOut(pRemoteLogoutReason.LoginFromAnotherClient);
        realm.Absences.End(account.Id);
        session.KeyHash = Secrets.Hash(credentials.AuthKey);
        Enter(session, account);
        session.Send(new pLoginSucceededEvent { UserAccount = realm.People.DescribeToSelf(account), SessionSecret = session.Secret });
        realm.People.Greet(session);
        if (account.WantedNickname is { } wanted)
            session.Send(new pNicknameCorrectedEvent { OldValue = wanted, NewValue = account.Nickname });
        // Cleared once reported, so the correction is announced at one login only.
        account.WantedNickname = null;
        return null;
    }

    /// <summary>After a lost connection. A client that is refused logs in anew, and finds the same account and place.</summary>
    public static ActionError? Restore(Session session, pRestoreUserSessionAction request)
    {
        var realm = session.Realm;
        if (session.Account != null)
            return ActionError.DoubleLogin;
        if (realm.Accounts.Find(request.UserId) is not { } account || !realm.Absences.TryResume(session, account, request.SessionSecret, out var player))
        {
            // Join reads this flag later, so that returning to a known room isn't counted as a new
            // visit.
            session.ComesBack = true;
            return ActionError.UserNotLoggedIn;
        }

        Enter(session, account);
        var record = realm.People.DescribeToSelf(account);
        // The player is null if the session is resumed away from a map; the room then stays empty
        // and IsOnMap is false.
        record.User.Room = player?.Room.ToMessage();
        session.Send(new pRestoreUserSessionSucceededEvent { UserAccount = record, IsOnMap = player != null, SessionSecret = session.Secret });
        // Follows the success event, so the client hears that it is restored before it rejoins the
        // room.
        player?.Room.Rejoin(session, player);
        realm.People.Greet(session);
        return null;
    }

    private static void Enter(Session session, Account account)
    {
        session.Account = account;
        session.HasLoggedIn = true;
        // Drawn anew at each login or restore, and sent to the client by the caller in its success
        // event.
        session.Secret = Secrets.NewNumber();
        session.Realm.Online[account.Id] = session;
        session.Realm.Privilege.LoggedIn(account);
        account.LastLoginAt = Clock.Now;
    }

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
