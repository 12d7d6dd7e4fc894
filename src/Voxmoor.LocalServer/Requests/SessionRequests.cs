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
        session.IsSetUp = true;
        session.Send(new pSetupProtocolSucceededEvent { ProtocolSettings = Settings.All });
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
        session.KeyHash = Secrets.Hash(credentials.AuthKey);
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
