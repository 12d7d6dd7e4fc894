/*
 * Runs clans: founding, changing, joining, roles, leaving, the list and the logos. Membership is
 * kept on the account as ClanId and ClanRole, with 0 for no clan, while a clan's Applicants hold
 * both applications and invitations, told apart by IsInvited. Create, Ask and SetRole lead new
 * members through Join, which clears their open entries; SetRole hands one's own departure to
 * Leave. Changes are made first and then pushed with SendAccount, TellWhoHeIs and SendToMembers,
 * which calls SendMine for each member online.
 */
using Google.Protobuf;
using SkiaSharp;
using Voxmoor.Data;
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

internal static class ClanRequests
{
    private const int LargestImage = 256 * 1024, MaxLevel = 10, MostListed = 200;

    private static readonly byte[] PngStart = [0x89, 0x50, 0x4E, 0x47];

    public static ActionError? Get(Session session)
    {
        SendMine(session);
        return null;
    }

    public static ActionError? Create(Session session, pClan? request)
    {
        var realm = session.Realm;
        var account = session.Account!;
        if (request == null || account.ClanId != 0)
            return ActionError.AccountLimitReached;
        if (Check(realm, request, null) is { } error)
            return error;
        // Payment follows the checks, so a refused name costs nothing, and founding is paid as
        // level 1.
        if (!realm.Shops.Pay(session, pProductType.ClanLevel, 1))
            return ActionError.InsufficientFunds;
        var clan = new Clan { Id = realm.Accounts.Book.NewId(), CreatedAt = Clock.Now };
        realm.Accounts.Book.Clans[clan.Id] = clan;
        // Apply comes before Join, since Join sends the clan to its new leader.
        Apply(realm, clan, request);
        Join(session.Realm, account, clan, pClanRole.Leader);
        return null;
    }

    public static ActionError? Update(Session session, pClan? request)
    {
        var realm = session.Realm;
        var account = session.Account!;
        if (request == null || realm.People.ClanOf(account) is not { } clan || clan.Id != request.Id)
            return ActionError.PermissionDenied;
        // A request with a level only raises the level; its other fields are ignored.
        if (request.HasLevel)
        {
            // One step at a time: from level 4 only 5 is accepted, and at 10 no further one.
            // Officers may do this too, while the other branch is the leader's alone.
            if (account.ClanRole < pClanRole.Officer || request.Level != clan.Level + 1 || request.Level > MaxLevel)
                return ActionError.PermissionDenied;
            if (!realm.Shops.Pay(session, pProductType.ClanLevel, request.Level))
                return ActionError.InsufficientFunds;
            clan.Level = request.Level;
            realm.People.NotifyClan(clan, account, pNotification.ClanLevelChanged, new Line("Server/ClanLevelReached", clan.Level));
        }
        else
        {
            if (account.ClanRole != pClanRole.Leader)
                return ActionError.PermissionDenied;
            if (Check(realm, request, clan) is { } error)
                return error;
            // Clients send each logo that was composed, also the same again.
            if (request.HasImage && realm.Accounts.Book.Images.TryGetValue(clan.ImageId, out var logo) && request.Image.Span.SequenceEqual(logo))
                request.ClearImage();
            // Name, tag and logo are priced by their presence in the request and paid in one sum,
            // so a player who can't afford the sum changes nothing. The other fields are free.
            var price = (request.HasName ? realm.Shops.Service(pProductType.ClanNameChange)!.Price.Amount : 0)
                + (request.HasTag ? realm.Shops.Service(pProductType.ClanTagChange)!.Price.Amount : 0)
                + (request.HasImage ? realm.Shops.Service(pProductType.ClanCustomImage)!.Price.Amount : 0);
            if (price > 0 && !Shops.Pay(session, new pMoney { Amount = price }))
                return ActionError.InsufficientFunds;
            Apply(realm, clan, request);
            foreach (var member in realm.People.MembersOf(clan))
                realm.People.TellWhoHeIs(member);
        }
        SendToMembers(realm, clan);
        return null;
    }

    /// <summary>
    /// With clan null this is a founding, where name and tag must pass even if the request lacks
    /// them; in a change they are checked only when sent. The clan itself is left out of the
    /// comparison, so it may send its own name again or change its case.
    /// </summary>
    private static ActionError? Check(Realm realm, pClan request, Clan? clan)
    {
        var others = realm.Accounts.Book.Clans.Values.Where(other => other != clan).ToList();
        if ((clan == null || request.HasName)
            && Names.Check(request.Name, Limits.MinClanNameLength, Limits.MaxClanNameLength, ActionError.InvalidClanName) is { } wrongName)
        {
            return wrongName;
        }

        if ((clan == null || request.HasTag)
            && Names.Check(request.Tag, Limits.ClanTagLength, Limits.ClanTagLength, ActionError.InvalidClanTag) is { } wrongTag)
        {
            return wrongTag;
        }

        if (request.Description.Length > Limits.MaxClanDescriptionLength)
            return ActionError.InvalidClanDescription;
        if (PlayerTexts.HasBadWord(request.Description))
            return ActionError.BadWord;
        if (request.HasImage && !IsLogo(request.Image))
            return ActionError.ImageSizeExceeded;
        // Compared trimmed, as Apply stores it, and without regard to case: " Wolves " collides
        // with "wolves".
        if (request.HasName && others.Exists(other => string.Equals(other.Name, request.Name.Trim(), StringComparison.OrdinalIgnoreCase)))
            return ActionError.DuplicateClanName;
        return request.HasTag && others.Exists(other => string.Equals(other.Tag, request.Tag.Trim(), StringComparison.OrdinalIgnoreCase))
            ? ActionError.DuplicateClanTag
            : null;
    }

    /// <summary>
    /// Size and first bytes are checked before the codec gets the image, so other formats stop
    /// here. SKCodec.Create gives null for data it can't read, and the pattern then fails as well.
    /// Both sides are read from the codec's Info, without decoding the pixels.
    /// </summary>
    private static bool IsLogo(ByteString image)
    {
        if (image.Length > LargestImage || !image.Span.StartsWith(PngStart))
            return false;
        using var data = SKData.CreateCopy(image.Span);
        using var codec = SKCodec.Create(data);
        return codec is { Info: { Width: <= Limits.MaxClanLogoSide, Height: <= Limits.MaxClanLogoSide } };
    }

    /// <summary>
    /// Expects a request that has passed Check and been paid for, and touches only the fields it
    /// carries.
    /// </summary>
    private static void Apply(Realm realm, Clan clan, pClan request)
    {
        if (request.HasName)
            clan.Name = request.Name.Trim();
        if (request.HasTag)
            clan.Tag = request.Tag.Trim();
        if (request.HasDescription)
            clan.Description = request.Description;
        if (request.HasLanguage && request.Language.Length < 10)
            clan.Language = request.Language;
        if (request.HasIsClosed)
            clan.IsClosed = request.IsClosed;
        if (request.HasIsAutoJoined)
            clan.IsAutoJoined = request.IsAutoJoined;
        if (request.HasImage)
        {
            // A new logo gets a new id and the old entry goes, so LoadImage has no data for the
            // old id any more.
            realm.Accounts.Book.Images.Remove(clan.ImageId);
            clan.ImageId = realm.Accounts.Book.NewId();
            realm.Accounts.Book.Images[clan.ImageId] = request.Image.ToByteArray();
        }
    }

    /// <summary>
    /// Joins at once when the player is invited or the clan takes applicants automatically;
    /// otherwise leaves an application for the officers. A full clan refuses even the invited.
    /// </summary>
    public static ActionError? Ask(Session session, pJoinClanAction request)
    {
        var realm = session.Realm;
        var account = session.Account!;
        if (!realm.Accounts.Book.Clans.TryGetValue(request.ClanId, out var clan))
            return ActionError.StaleClientData;
        if (account.ClanId != 0)
            return ActionError.AccountLimitReached;
        if (realm.People.MembersOf(clan).Count() >= clan.MaxSize)
            return ActionError.ClanLimitReached;
        if (request.Message.Length > Settings.ChatLength)
            return ActionError.InvalidChatMessage;
        var isInvited = clan.Applicants.Exists(a => a.UserId == account.Id && a.IsInvited);
        // An invitation opens a closed clan; IsAutoJoined doesn't.
        if (clan.IsClosed && !isInvited)
            return ActionError.PermissionDenied;
        session.Send(new pActionSucceededEvent { ActionType = (int)Type.JoinClanAction });
        if (isInvited || clan.IsAutoJoined)
        {
            Join(realm, account, clan, pClanRole.Soldier);
            return null;
        }
        // Asking again replaces the earlier application, so the newest message counts and the
        // player keeps a single entry.
        clan.Applicants.RemoveAll(a => a.UserId == account.Id);
        clan.Applicants.Add(new Applicant(account.Id, PlayerTexts.CoverBadWords(request.Message), false, Clock.Now));
        SendToMembers(realm, clan);
        realm.People.NotifyClan(clan, account, pNotification.ClanApplicant,
            new Line("Server/ClanJoinRequest", account.Nickname), pClanRole.Officer);
        return null;
    }

    /// <summary>
    /// Serves several wishes, told apart by the role and by where the target stands. Without a role
    /// it removes: a member is dismissed, an application declined, an invitation withdrawn, and
    /// oneself leaves. With a role it changes a member's rank, accepts an applicant or invites an
    /// outsider.
    /// </summary>
    public static ActionError? SetRole(Session session, pSetClanRoleAction request)
    {
        var realm = session.Realm;
        var me = session.Account!;
        if (!realm.Accounts.Book.Clans.TryGetValue(request.ClanId, out var clan) || realm.Accounts.Find(request.TargetUserId) is not { } target)
            return ActionError.UserNotFound;
        // Kept from before the changes, because the branches below need to know whether he had
        // applied or been invited.
        var applicant = clan.Applicants.Find(a => a.UserId == target.Id);
        if (target == me && !request.HasRole)
            return Leave(session, clan, applicant);
        // Roles are compared as numbers, so the order of pClanRole is the order of rank.
        if (me.ClanId != clan.Id || me.ClanRole < pClanRole.Officer)
            return ActionError.PermissionDenied;

        if (target.ClanId == clan.Id)
        {
            // Only lower ranks can be touched: an officer can't act on another officer or on
            // himself, so he can't make himself leader either.
            if (target.ClanRole >= me.ClanRole)
                return ActionError.PermissionDenied;
            if (!request.HasRole)
            {
                (target.ClanId, target.ClanRole) = (0, pClanRole.Recruit);
                Letters.Discard(target, clan.Id);
                realm.People.Notify(target, pNotification.RemovedFromClan, new Line("Server/ClanLeft", clan.Name), clan.Id);
                realm.People.NotifyClan(clan, me, pNotification.ClanMateRemoved, new Line("Server/ClanMateRemoved", target.Nickname));
            }
            else if (request.Role == pClanRole.Leader
                && realm.People.MembersOf(clan).FirstOrDefault(member => member.ClanRole == pClanRole.Leader) is { } leader
                && (leader == me || Clock.Now / Clock.Day - leader.LastLoginAt / Clock.Day > Limits.DaysOfflineToLoseLeaderRole))
            {
                (target.ClanRole, leader.ClanRole) = (pClanRole.Leader, pClanRole.Officer);
                // The old leader has become an officer in the same step. Besides the leader
                // himself, an officer may bring this about once the leader's last login lies more
                // than DaysOfflineToLoseLeaderRole days back. Day numbers are compared, not hours:
                // a login late on day 100 is one day old early on day 101.
                realm.People.TellWhoHeIs(leader);
                realm.People.SendAccount(session);
                var news = new Line("Server/ClanLeaderChanged", target.Nickname);
                realm.People.Notify(target, pNotification.ClanLeaderChanged, news, clan.Id);
                realm.People.NotifyClan(clan, target, pNotification.ClanLeaderChanged, news);
            }
            else if (request.Role is pClanRole.Soldier or pClanRole.Officer)
            {
                // An officer can raise a soldier to his own rank, but can't undo it afterwards.
                target.ClanRole = request.Role;
                realm.People.Notify(target, pNotification.ClanRoleChanged,
                    request.Role == pClanRole.Officer ? new Line("Server/ClanOfficer") : new Line("Server/ClanSoldier"),
                    clan.Id);
            }
            else
            {
                // Reached for Recruit, for example, and for Leader while another leads who hasn't
                // been away long enough.
                return ActionError.PermissionDenied;
            }
        }
        else if (!request.HasRole)
        {
            clan.Applicants.RemoveAll(a => a.UserId == target.Id);
            Letters.Discard(target, clan.Id);
            // An applicant hears that he was declined; an invitation is withdrawn without this
            // note.
            if (applicant is { IsInvited: false })
                realm.People.Notify(target, pNotification.RemovedFromClan, new Line("Server/ClanDeclined", clan.Name), clan.Id);
        }
        else if (target.ClanId != 0)
        {
            return ActionError.AccountLimitReached;
        }
        else if (realm.People.MembersOf(clan).Count() >= clan.MaxSize)
        {
            return ActionError.ClanLimitReached;
        }
        else if (applicant is { IsInvited: false })
        {
            // The role asked for isn't read: applicants start as soldiers. Join has already sent
            // the new state around, hence the early return.
            Join(realm, target, clan, pClanRole.Soldier);
            realm.People.Notify(target, pNotification.AcceptedToClan, new Line("Server/ClanWelcome", clan.Name), clan.Id);
            return null;
        }
        else if (target.RejectsClans)
        {
            // Asked after the applicant's case, so one who refuses clans in general but applied
            // here can still be accepted.
            return ActionError.PermissionDenied;
        }
        else if (applicant == null)
        {
            // A target who is invited already gets no second entry or note; only the refresh below
            // runs.
            clan.Applicants.Add(new Applicant(target.Id, "", true, Clock.Now));
            realm.People.SendInvitations(target);
            realm.People.Notify(target, pNotification.InvitedToClan, new Line("Server/ClanInvitation", clan.Name), clan.Id);
        }
        if (realm.Online.TryGetValue(target.Id, out var his))
        {
            realm.People.SendAccount(his);
            SendMine(his);
        }
        realm.People.TellWhoHeIs(target);
        SendToMembers(realm, clan);
        return null;
    }

    /// <summary>
    /// For someone outside the clan, dropping the entry declines the invitation or takes back the
    /// application. A leader has to hand over first unless he is the last member, and the last one
    /// to go ends the clan.
    /// </summary>
    private static ActionError? Leave(Session session, Clan clan, Applicant? invitation)
    {
        var realm = session.Realm;
        var me = session.Account!;
        if (me.ClanId != clan.Id)
        {
            clan.Applicants.Remove(invitation!);
            realm.People.SendInvitations(me);
            return null;
        }
        // Counted while the leaver still belongs to the clan, so 1 means himself.
        var isLast = realm.People.MembersOf(clan).Count() == 1;
        if (me.ClanRole == pClanRole.Leader && !isLast)
            return ActionError.PermissionDenied;
        (me.ClanId, me.ClanRole) = (0, pClanRole.Recruit);
        realm.People.NotifyClan(clan, me, pNotification.ClanMateLeft, new Line("Server/ClanMateLeft", me.Nickname));
        realm.People.Notify(me, pNotification.ClanLeft, new Line("Server/ClanLeft", clan.Name));
        if (isLast)
            realm.People.Disband(clan);
        realm.People.SendAccount(session);
        SendMine(session);
        realm.People.TellWhoHeIs(me);
        SendToMembers(realm, clan);
        return null;
    }

    /// <summary>
    /// Last step of each way into a clan. Callers make sure that the account has no clan yet and
    /// that an existing clan has room. The account's applications and invitations are dropped in
    /// all clans, since it belongs to one clan at a time.
    /// </summary>
    private static void Join(Realm realm, Account account, Clan clan, pClanRole role)
    {
        (account.ClanId, account.ClanRole) = (clan.Id, role);
        foreach (var other in realm.Accounts.Book.Clans.Values)
            other.Applicants.RemoveAll(a => a.UserId == account.Id);
        if (realm.Online.TryGetValue(account.Id, out var session))
            realm.People.SendAccount(session);
        realm.People.SendInvitations(account);
        realm.People.TellWhoHeIs(account);
        SendToMembers(realm, clan);
        realm.People.NotifyClan(clan, account, pNotification.ClanMateJoined, new Line("Server/ClanMateJoined", account.Nickname));
        // Equality lets the note go out when the last place is taken.
        if (realm.People.MembersOf(clan).Count() == clan.MaxSize)
            realm.People.NotifyClan(clan, account, pNotification.ClanFull, new Line("Server/ClanFull"), pClanRole.Officer);
    }

    public static void SendToMembers(Realm realm, Clan clan)
    {
        foreach (var member in realm.People.MembersOf(clan))
        {
            if (realm.Online.TryGetValue(member.Id, out var session))
                SendMine(session);
        }
    }

    private static void SendMine(Session session)
    {
        var people = session.Realm.People;
        // Stays an empty pClan for a player without a clan, so he gets an answer too.
        var answer = new pMyClanEvent { Clan = new pClan() };
        if (people.ClanOf(session.Account!) is { } clan)
        {
            answer.Clan = people.Describe(clan);
            answer.Clan.Members.Add(people.MembersOf(clan).Select(member => people.Describe(member)));
            // Invited players decide for themselves, so the clan sees only those who applied.
            foreach (var applicant in clan.Applicants.Where(applicant => !applicant.IsInvited))
            {
                if (session.Realm.Accounts.Find(applicant.UserId) is { } account)
                {
                    answer.Clan.Applicants.Add(new pClanApplicant
                    {
                        User = people.Describe(account),
                        IsInvited = applicant.IsInvited,
                        CreatedAt = applicant.CreatedAt,
                        Message = applicant.Message
                    });
                }
            }
            // An entry without a user says that there are none; no entries would say that nothing has changed.
            if (answer.Clan.Applicants.Count == 0)
                answer.Clan.Applicants.Add(new pClanApplicant());
        }
        session.Send(answer);
    }

    public static ActionError? List(Session session, pListClansAction request)
    {
        var filter = request.Filter;
        var me = session.Account!;
        // Without a filter every clan matches; otherwise the name has to contain the filter's, in
        // upper or lower case, and the other two fields count only if set.
        var clans = session.Realm.Accounts.Book.Clans.Values.Where(clan => filter == null
            || (clan.Name.Contains(filter.Name, StringComparison.OrdinalIgnoreCase)
                && (!filter.HasIsClosed || clan.IsClosed == filter.IsClosed) && (!filter.HasLanguage || clan.Language == filter.Language)));
        var answer = new pClansListEvent();
        foreach (var clan in clans.Take(MostListed))
        {
            var entry = session.Realm.People.Describe(clan);
            // Marks the clans that the player has applied to.
            if (clan.Applicants.Exists(applicant => applicant.UserId == me.Id && !applicant.IsInvited))
                entry.Applicants.Add(new pClanApplicant { User = new pUser { Id = me.Id } });
            answer.Clans.Add(entry);
        }
        if (filter != null)
            answer.Filter = filter;
        session.Send(answer);
        return null;
    }

    public static ActionError? LoadImage(Session session, pLoadImageAction request)
    {
        var answer = new pImageLoadedEvent { ImageId = request.ImageId };
        if (session.Realm.Accounts.Book.Images.TryGetValue((long)request.ImageId, out var image))
            answer.Data = Google.Protobuf.ByteString.CopyFrom(image);
        session.Send(answer);
        return null;
    }
}
