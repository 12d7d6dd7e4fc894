/*
 * Changes a signed-in player's own account: profile and settings, password, and removal. The
 * handlers return null on success or the error to report. Update passes a new nickname through
 * Rename, which may charge for it, and then sends the player his account and, for a name or skin,
 * has People tell who he is. ChangePassword leaves the hashing to RequestTable.AfterHashing and
 * finishes in a callback, so the account may have changed in between.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

internal static class AccountRequests
{
    public static ActionError? Update(Session session, pUpdateUserAccountAction request)
    {
        var account = session.Account!;
        // Skin 0 needs no purchase. This check stands before Rename because Rename may take
        // payment, and a later refusal would leave a paid name change behind an error.
        if (request is { HasSkin: true, Skin: not 0 } && !(Shops.IsSkin(request.Skin) && account.Purchases.ContainsKey(request.Skin)))
            return Shops.IsSkin(request.Skin) ? ActionError.SkinNotPurchased : ActionError.UnknownStandardSkinId;
        if (request.HasNickname && Rename(session, request.Nickname) is { } error)
            return error;
        if (request.HasSkin)
            account.Skin = request.Skin;
        // A language of 0 or of 10 and more characters is ignored without an error.
        if (request.HasLanguage && request.Language.Length is > 0 and < 10 && request.Language != account.Language)
        {
            account.Language = request.Language;
            session.Realm.AnnounceFestival(session);
        }
        if (request.HasRejectsNewFriends)
            account.RejectsFriends = request.RejectsNewFriends;
        if (request.HasRejectsNewClans)
            account.RejectsClans = request.RejectsNewClans;
        if (request.HasRejectsTrading)
            account.RejectsTrading = request.RejectsTrading;
        if (request.HasNotificationBits)
            account.NotificationBits = request.NotificationBits;
        if (request.HasIsAway)
        {
            session.IsAway = request.IsAway;
            session.Realm.People.PresenceChanged(account);
        }
        session.Realm.People.SendAccount(session);
        if (request.HasNickname || request.HasSkin)
            session.Realm.People.TellWhoHeIs(account);
        return null;
    }

    private static ActionError? Rename(Session session, string nickname)
    {
        var (realm, account) = (session.Realm, session.Account!);
        if (Names.Check(realm, nickname, account) is { } error)
            return error;
        var now = Clock.Now;
        // Pay runs only inside the waiting period: after a change at time t, the next is free from
        // t + FreeNicknameChangeDays * Clock.Day on, that moment included.
        if (account.NicknameChangedAt + (Settings.FreeNicknameChangeDays * Clock.Day) > now && !realm.Shops.Pay(session, pProductType.NicknameChange))
            return ActionError.InsufficientFunds;
        account.Nickname = nickname.Trim();
        account.NicknameChangedAt = now;
        return null;
    }

    public static ActionError? ChangePassword(Session session, pChangePasswordAction request)
    {
        var account = session.Account!;
        if (!Passwords.HasUsableLength(request.NewPassword))
            return ActionError.BadCredentials;
        if (!session.Realm.Passwords.MayTry(account))
            return ActionError.TooManyRequests;
        // Copies taken before the hashing: oldHash shows later whether the password changed
        // meanwhile, and key keeps this device signed in.
        var (oldHash, key) = (account.PasswordHash, session.KeyHash);
        return RequestTable.AfterHashing(session, Type.ChangePasswordAction,
            () => Secrets.IsPassword(request.OldPassword, oldHash) ? Secrets.HashPassword(request.NewPassword) : null,
            newHash =>
            {
                // Null means a wrong old password; a differing hash means that another change got
                // in first.
                if (newHash == null || account.PasswordHash != oldHash)
                    return ActionError.EmailAndPasswordMissmatch;
                account.PasswordHash = newHash;
                // Other devices have to sign in with the new password.
                account.KeyHashes.RemoveAll(hash => hash != key);
                session.Realm.Passwords.ForgetTries(account);
                session.Send(new pActionSucceededEvent { ActionType = (int)Type.ChangePasswordAction });
                return null;
            });
    }

    /// <summary>This server sends no mail, so nobody's password can be set anew without the old one.</summary>
    public static ActionError? ResetPassword() => ActionError.BadCredentials;

    public static ActionError? Delete(Session session)
    {
        var realm = session.Realm;
        var account = session.Account!;
        // Looked up while the account still exists, for the members who get the new list
        // afterwards.
        var clan = realm.People.ClanOf(account);
        session.LogOut();
        realm.People.Forget(account);
        realm.Accounts.Book.Accounts.Remove(account.Id);
        if (clan != null)
            ClanRequests.SendToMembers(realm, clan);
        session.Send(new pRemoteLogoutEvent { Reason = pRemoteLogoutReason.UserRemoved });
        return null;
    }
}
