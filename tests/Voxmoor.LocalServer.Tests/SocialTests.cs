/*
 * Plays friends, rooms, clans and trades against a running server with raw protocol clients and
 * checks what each side is told. A test sends actions with Send and waits with Expect for the
 * events they cause, and such a wait also tells it that the server has got that far before the
 * next step. What no client is shown, such as coins, visits or slots, is read or set through
 * Realm.Loop.Ask. The fixture's server is shared by the tests of the class, so accounts, rooms and
 * clans outlive the test that made them, and players logged in here get names of their own. The
 * trade tests build their messages with Contract and go through a trade with Open and Agree.
 */
using System.Text;
using GameEngine.Graphics;
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Friends, clans and trades: both sides see the same thing.</summary>
public class SocialTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task FriendsFindEachOther()
    {
        await using var ann = await RawClient.LogInAsync(fixture.Server, "friend a");
        await using var bob = await RawClient.LogInAsync(fixture.Server, "friend b");
        // Both take the list that comes without any friend action first. Left waiting, it would be
        // what the Assert.Single calls below read, instead of the list with the request.
        await ann.Expect<pFriendListEvent>();
        await bob.Expect<pFriendListEvent>();
        // The search goes by nickname, not by login name: an account with the id 17 is looked for
        // as "player17".
        await ann.Send(new pFindUserAction { Nickname = $"player{bob.Id}" });
        Assert.Equal(bob.Id, Assert.Single((await ann.Expect<pFindUserSucceededEvent>()).Result).Id);
        await ann.Send(new pFriendshipRequestAction { TargetUserId = bob.Id, Permissions = 3, Message = "hi" });
        Assert.Equal(pFriendStatus.Received, Assert.Single((await bob.Expect<pFriendListEvent>()).List).Status);
        Assert.Equal("hi", (await bob.Expect<pFriendshipRequestEvent>()).Message);
        // Sending the request changes the asker's own list too. That news is taken here, so that
        // the next list she reads is the one after the reply.
        await ann.Expect<pFriendListEvent>();
        await bob.Send(new pFriendshipReplyAction { TargetUserId = ann.Id, IsAccepted = true, Permissions = 2 });
        var friend = Assert.Single((await ann.Expect<pFriendListEvent>()).List);
        // She asked for 3 and he granted 2, and it is the 2 from the reply that counts.
        Assert.Equal((pFriendStatus.Approved, 2, pUserStatus.Online), (friend.Status, friend.Permissions, friend.User.Status));
        // The condition skips account news sent before the friendship was counted.
        await ann.Expect<pUserAccountUpdatedEvent>(e => e.UserAccount.User.Stats.Friends == 1);

        // Friends are told when one of them enters a room. Updates that name no room are passed
        // over.
        await bob.JoinAsync(1);
        Assert.Equal(1, (await ann.Expect<pFriendUpdatedEvent>(e => e.Friend.User.Room != null)).Friend.User.Room.Id);
        await ann.Send(new pFriendChatAction { FriendId = bob.Id, Message = "wait for me" });
        Assert.Equal("wait for me", (await bob.Expect<pFriendChatEvent>()).Message);

        // One more permission: the wish names the old one too, or saying yes to it would end that.
        await ann.Send(new pChangeFriendshipAction { FriendId = bob.Id, Permissions = 3 });
        friend = (await bob.Expect<pFriendUpdatedEvent>(e => e.Friend.HasRequestedPermissions)).Friend;
        // The 2 stays in force while the 3 is only asked for.
        Assert.Equal((2, 3), (friend.Permissions, friend.RequestedPermissions));
        // A no reaches whoever waits, and he may ask once more.
        await bob.Send(new pChangeFriendshipAction { FriendId = ann.Id, Permissions = friend.Permissions });
        // He answered with the permissions already in force, 2, and that is what makes it a no.
        await ann.Expect<pFriendshipReplyEvent>(reply => !reply.IsAccepted);
        await ann.Send(new pChangeFriendshipAction { FriendId = bob.Id, Permissions = 3 });
        friend = (await bob.Expect<pFriendUpdatedEvent>(e => e.Friend.HasRequestedPermissions)).Friend;
        // The same action is a yes when it names the requested value: here 3, where the no above
        // named 2.
        await bob.Send(new pChangeFriendshipAction { FriendId = ann.Id, Permissions = friend.RequestedPermissions });
        // Both sides must hear of the new permissions, and the wish must be gone once it is
        // granted, or a client would go on asking.
        foreach (var client in new[] { ann, bob })
            Assert.False((await client.Expect<pFriendUpdatedEvent>(e => e.Friend.Permissions == 3)).Friend.HasRequestedPermissions);
    }

    /// <summary>
    /// The second of two crossing requests counts as a yes to the first: nobody sends a
    /// pFriendshipReplyAction here, yet both get the reply event.
    /// </summary>
    [Fact]
    public async Task WhoAskEachOtherAreFriends()
    {
        await using var ann = await RawClient.LogInAsync(fixture.Server, "mutual a");
        await using var bob = await RawClient.LogInAsync(fixture.Server, "mutual b");
        await ann.Send(new pFriendshipRequestAction { TargetUserId = bob.Id, Permissions = 3 });
        await bob.Expect<pFriendshipRequestEvent>();
        await bob.Send(new pFriendshipRequestAction { TargetUserId = ann.Id, Permissions = 1, Message = "me too" });
        foreach (var client in new[] { ann, bob })
        {
            Assert.True((await client.Expect<pFriendshipReplyEvent>()).IsAccepted);
            // Ann asked for 3 and bob for 1, and both lists show 1. Lists from before the approval
            // don't meet the condition and are skipped.
            await client.Expect<pFriendListEvent>(e => e.List.Any(friend => friend is { Status: pFriendStatus.Approved, Permissions: 1 }));
        }
        // There is no open request left that could show bob's text, so it reaches ann as a chat
        // message.
        Assert.Equal("me too", (await ann.Expect<pFriendChatEvent>()).Message);
    }

    [Fact]
    public async Task ARoomIsAsItsOwnersFormShowsIt()
    {
        await using var owner = await RawClient.LogInAsync(fixture.Server, "owner");
        // A form doesn't send the first choice of a list.
        await owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Arena", GameMode = pGameMode.Survival, FixedPartOfDay = pPartOfDay.Night } });
        var room = (await owner.Expect<pRoomCreatedEvent>()).Room;
        // PvpMode wasn't in the request and is read as PvpEnabled. Shopping from the inventory
        // comes with the survival mode and isn't asked for either.
        Assert.Equal((pPvpMode.PvpEnabled, pPartOfDay.Night, true), (room.PvpMode, room.FixedPartOfDay, room.PermitsInventoryShopping));

        await owner.Send(new pEditRoomAction { Room = new pRoom { Id = room.Id, PvpMode = pPvpMode.PvpDisabled } });
        await owner.Expect<pActionSucceededEvent>();
        // The edit is answered with a mere success, so the room has to be read back from the
        // owner's list.
        await owner.Send(new pListRoomsAction { Type = pRoomListType.UserRooms });
        room = Assert.Single((await owner.Expect<pRoomListEvent>()).Rooms);
        // The edit named neither the name nor the part of day, and they fare differently: a
        // missing name keeps "Arena", a missing part of day ends the fixed night.
        Assert.Equal(("Arena", pPvpMode.PvpDisabled, false), (room.Name, room.PvpMode, room.HasFixedPartOfDay));
        // Monsters hit less hard than on a map that isn't easy.
        Assert.Equal(0.75, await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Rooms.Find(room.Id)!.Difficulty), 3);

        // Only the way to survival costs something.
        foreach (var mode in new[] { pGameMode.Creative, pGameMode.Survival })
        {
            await owner.Send(new pEditRoomAction { Room = new pRoom { Id = room.Id, GameMode = mode } });
            await owner.Expect<pActionSucceededEvent>();
            await owner.Send(new pListRoomsAction { Type = pRoomListType.UserRooms });
            Assert.Equal(mode == pGameMode.Survival, Assert.Single((await owner.Expect<pRoomListEvent>()).Rooms).PermitsInventoryShopping);
        }
        // The balance is read after both changes have been answered. If the way to creative cost
        // something as well, less than 2400 would be left.
        Assert.Equal(2400, await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Online[owner.Id].Account!.Coins));
    }

    /// <summary>
    /// Land is compared for maps founded in either mode, as the mode at the founding could decide
    /// how the land is made.
    /// </summary>
    [Theory]
    [InlineData(pGameMode.Creative)]
    [InlineData(pGameMode.Survival)]
    public async Task AnotherModeLeavesAMapsLandAsItIs(pGameMode mode)
    {
        await using var owner = await RawClient.LogInAsync(fixture.Server, $"gardener {mode}");
        await owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Garden", GameMode = mode } });
        var id = (await owner.Expect<pRoomCreatedEvent>()).Room.Id;
        // The land before any edit is the measure for all three comparisons below.
        var land = await Look();
        // A creative map changes its mode three times here. A survival map first gets an edit to
        // the mode it already has, and then changes twice.
        foreach (var other in new[] { pGameMode.Survival, pGameMode.Creative, pGameMode.Survival })
        {
            await owner.Send(new pEditRoomAction { Room = new pRoom { Id = id, GameMode = other } });
            await owner.Expect<pActionSucceededEvent>();
            Assert.Equal(land, await Look());
        }

        // Gives the block ids of one column of the map, read on the server's loop. Assert.Equal
        // compares such arrays element by element, so it doesn't matter whether two calls return
        // the same array.
        Task<short[]> Look() => fixture.Server.Realm.Loop.Ask(() =>
        {
            // Nobody has joined this map. Closing empty rooms first keeps the comparison from
            // looking at an instance that was open before the edit.
            fixture.Server.Realm.Rooms.CloseEmpty();
            return fixture.Server.Realm.Rooms.Find(id)!.Chunks.ColumnAt(new ChunkPos(1, 1)).Ids;
        });
    }

    /// <summary>His client joins the map again by itself, also when the server has forgotten him. Whoever was in the menu only comes now.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task WhoComesBackAfterALostLineIsNoNewVisitor(bool wasThere)
    {
        // The case is part of the names, so the second run starts with a new host, a new guest and
        // a visit count of its own.
        await using var owner = await RawClient.LogInAsync(fixture.Server, $"popular host {wasThere}");
        await owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Fair", GameMode = pGameMode.Survival } });
        var id = (await owner.Expect<pRoomCreatedEvent>()).Room.Id;
        await using var guest = await RawClient.LogInAsync(fixture.Server, $"steady guest {wasThere}");
        if (wasThere)
            await guest.JoinAsync(id, radius: 0);
        // The line is cut without a pLeaveMapAction, which is what sets this apart from leaving on
        // purpose further down. The guest is disposed once more at the end of the test, so
        // DisposeAsync has to bear a second call.
        await guest.DisposeAsync();

        await using var back = await RawClient.ConnectAsync(fixture.Server);
        await back.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        // The changed secret makes the restoring fail, so he has to log in anew under the same
        // name, as if the server no longer knew his session.
        await back.Send(new pRestoreUserSessionAction { UserId = guest.Id, SessionSecret = guest.SessionSecret + 1 });
        await back.Expect<pRestoreUserSessionFailedEvent>();
        await back.LogInAsync($"steady guest {wasThere}");
        await back.JoinAsync(id, radius: 0);
        // One visit in both cases: if he was there before, that join was counted and the return
        // isn't; if he wasn't, this is his first join.
        Assert.Equal(1, await CountVisits());

        // Leaving by his own choice ends the visit, so the next join counts as the second.
        await back.Send(new pLeaveMapAction());
        await back.JoinAsync(id, radius: 0);
        Assert.Equal(2, await CountVisits());

        Task<long> CountVisits() => fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Rooms.FindOwned(id)!.Visits);
    }

    [Theory]
    [InlineData("closed", false)]
    [InlineData("closed", true)]
    [InlineData("no longer friends", false)]
    [InlineData("no longer friends", true)]
    [InlineData("of another kind", false)]
    [InlineData("of another kind", true)]
    [InlineData("closed and of another kind", false)]
    public async Task NobodyStaysOnAMapThatHeMayNoLongerEnterOrThatIsAnotherNow(string reason, bool isLineCut)
    {
        // Reason and line are part of the names, so that no case meets friendships or rooms of
        // another one.
        await using var owner = await RawClient.LogInAsync(fixture.Server, $"host {reason} {isLineCut}");
        await using var visitor = await RawClient.LogInAsync(fixture.Server, $"visitor {reason} {isLineCut}");
        // The room below lets in friends only, so without this friendship the visitor couldn't
        // join it in the first place.
        await owner.Send(new pFriendshipRequestAction { TargetUserId = visitor.Id });
        await visitor.Expect<pFriendshipRequestEvent>();
        await visitor.Send(new pFriendshipReplyAction { TargetUserId = owner.Id, IsAccepted = true });
        await owner.Expect<pFriendshipReplyEvent>();
        await owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Cave", JoinPrivilege = pMapPrivilege.Friends } });
        var room = (await owner.Expect<pRoomCreatedEvent>()).Room;
        await owner.JoinAsync(room.Id, radius: 0);
        await visitor.JoinAsync(room.Id, radius: 0);
        // What he got while joining is dropped. Otherwise a pRoomDataEvent from then could be
        // taken for news of the edit below.
        visitor.Forget();
        if (isLineCut)
        {
            await visitor.DisposeAsync();
            // The server must have noticed the lost line before the room changes, or the case
            // would be the same as the one with a visitor still connected.
            await owner.Expect<pPlayerRemovedEvent>();
        }

        // Each edit names just what its case is about. "Closed" keeps the mode, "of another kind"
        // keeps the privilege, so friends may still enter then, and the last case changes both at
        // once.
        if (reason == "closed")
            await owner.Send(new pEditRoomAction { Room = new pRoom { Id = room.Id, JoinPrivilege = pMapPrivilege.Owner } });
        else if (reason == "of another kind")
            await owner.Send(new pEditRoomAction { Room = new pRoom { Id = room.Id, GameMode = pGameMode.Survival } });
        else if (reason == "closed and of another kind")
            await owner.Send(new pEditRoomAction { Room = new pRoom { Id = room.Id, GameMode = pGameMode.Survival, JoinPrivilege = pMapPrivilege.Owner } });
        else
            await owner.Send(new pCancelFriendshipAction { FriendId = visitor.Id });

        if (isLineCut)
        {
            // An edit is answered with a success, the end of a friendship with an empty friend
            // list. Waiting for either makes sure that the change is done before the visitor comes
            // back.
            await owner.Expect<IMessage>(news => news is pActionSucceededEvent or pFriendListEvent { List.Count: 0 });
            await using var back = await RawClient.ConnectAsync(fixture.Server);
            await back.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
            await back.Send(new pRestoreUserSessionAction { UserId = visitor.Id, SessionSecret = visitor.SessionSecret });
            // The secret is the right one this time, so the refusal is due to the map and not to
            // the session's proof.
            await back.Expect<pRestoreUserSessionFailedEvent>();
        }
        else
        {
            // News of the map would no longer find it.
            var left = Assert.IsType<pMapLeftEvent>(await visitor.Expect<IMessage>(news => news is pMapLeftEvent or pRoomDataEvent));
            // Just a change of mode alone lets him back in and names the same room as the next
            // one. The case that also closes the room isn't equal to that text and so expects no
            // access and no next room.
            Assert.Equal(reason == "of another kind" ? (true, room.Id) : (false, null), (left.IsRoomAccessible, left.NextRoom?.Id));
        }
        // A new mode sends everybody off, the owner too, so both reasons with this ending leave an
        // empty map. After closing or unfriending the owner alone is still there.
        Assert.Equal(reason.EndsWith("of another kind") ? [] : [owner.Id],
            await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Rooms.Instances(room.Id).Single().Players.Keys.ToArray()));
    }

    /// <summary>
    /// A death in survival must not follow the player into the creative map, where he comes back
    /// with full health.
    /// </summary>
    [Fact]
    public async Task WhoDiedIsAliveAgainOnceTheMapIsCreative()
    {
        await using var owner = await RawClient.LogInAsync(fixture.Server, "merciful host");
        await owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Pit", GameMode = pGameMode.Survival } });
        var id = (await owner.Expect<pRoomCreatedEvent>()).Room.Id;
        await using var victim = await RawClient.LogInAsync(fixture.Server, "who fell into the pit");
        await victim.JoinAsync(id, radius: 0);
        // He is killed on the server's loop by damage of the deadly amount, so the test needs no
        // real fall.
        await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Online[victim.Id].Player!.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall));
        await owner.Send(new pEditRoomAction { Room = new pRoom { Id = id, GameMode = pGameMode.Creative } });
        // The change of mode sends him off while he is dead. Joining before this news would race
        // with being sent away.
        await victim.Expect<pMapLeftEvent>();

        // The victim joins first, so that he is already on the map when the owner arrives and is
        // told who is there.
        await victim.JoinAsync(id, radius: 0);
        await owner.JoinAsync(id, radius: 0);
        Assert.Equal(Vitals.Most, (await owner.Expect<pPlayerUpdatedEvent>(news => news.IsNew)).Player.Health);
    }

    [Fact]
    public async Task ADeletedAccountLeavesNoTraceAndItsClanALeader()
    {
        var realm = fixture.Server.Realm;
        await using var leader = await RawClient.LogInAsync(fixture.Server, "leader who goes");
        await using var next = await RawClient.LogInAsync(fixture.Server, "leader who comes");
        await using var invited = await RawClient.LogInAsync(fixture.Server, "somebody invited");
        // With IsAutoJoined a join needs no answer from the leader, so the next player becomes a
        // member by his own action alone.
        await leader.Send(new pCreateClanAction { Clan = new pClan { Name = "Rooks", Tag = "ROOK", IsAutoJoined = true } });
        var clan = (await leader.Expect<pMyClanEvent>()).Clan.Id;
        await next.Send(new pJoinClanAction { ClanId = clan });
        await leader.Expect<pNotificationEvent>(news => news.Type == pNotification.ClanMateJoined);
        // Giving a role to somebody who neither belongs to the clan nor has asked to join invites
        // him.
        await leader.Send(new pSetClanRoleAction { ClanId = clan, TargetUserId = invited.Id, Role = pClanRole.Soldier });
        await invited.Expect<pClanInvitationsEvent>(news => news.Clans.Count > 0);
        // The chunk under the leader's feet is the one she rents. The next player joins the same
        // room to see the rent begin and end.
        var place = Place.Of((await leader.JoinAsync(1)).Player.Position).Chunk;
        await next.JoinAsync(1);
        await leader.Send(new pRentChunksAction { Days = 2, ChunkPositions = { place.ToMessage() } });
        await next.Expect<pChunkDataEvent>(news => news.RenterId == leader.Id);

        // The invited one goes first, while the clan still has its invitation for him. Then the
        // leader goes, who has a membership, the clan's lead and a rented chunk to her name.
        foreach (var client in new[] { invited, leader })
        {
            await client.Send(new pDeleteAccountAction());
            await client.Expect<pRemoteLogoutEvent>();
            // The whole account book is written out and searched for the digits of the id, so a
            // reference left in a clan or a friend's record fails the test as well as the account
            // itself.
            Assert.DoesNotContain(client.Id.ToString(), await realm.Loop.Ask(() => Encoding.UTF8.GetString(BookFormat.Write(realm.Accounts.Book))));
        }
        // The one remaining member inherits the clan and learns it in three ways: from his own
        // account, from a notification and from the clan's list of members.
        await next.Expect<pUserAccountUpdatedEvent>(news => news.UserAccount.User.ClanRole == pClanRole.Leader);
        await next.Expect<pNotificationEvent>(news => news.Type == pNotification.ClanLeaderChanged);
        await next.Expect<pMyClanEvent>(news => news.Clan.Members is [{ ClanRole: pClanRole.Leader }]);
        // The position is compared too, since chunks that nobody rents also have the renter 0.
        await next.Expect<pChunkDataEvent>(news => news.ChunkPosition.Equals(place.ToMessage()) && news.RenterId == 0);

        // With its last member the clan goes, and its logo.
        var logo = await realm.Loop.Ask(() => realm.Accounts.Book.Clans[clan].ImageId = realm.Accounts.Book.NewId());
        // One byte is enough here, because the test only looks for the key afterwards and nobody
        // decodes the picture.
        realm.Accounts.Book.Images[logo] = [1];
        await next.Send(new pDeleteAccountAction());
        await next.Expect<pRemoteLogoutEvent>();
        Assert.DoesNotContain(logo, realm.Accounts.Book.Images.Keys);
    }

    [Fact]
    public async Task TheLeaderHearsThatTheClanIsFull()
    {
        await using var leader = await RawClient.LogInAsync(fixture.Server, "full leader");
        await leader.Send(new pCreateClanAction { Clan = new pClan { Name = "Sardines", Tag = "SARD", IsAutoJoined = true } });
        var clan = (await leader.Expect<pMyClanEvent>()).Clan;
        // The count starts at 1 because the leader is a member already: with a MaxSize of 5, four
        // others would join. Each of them disconnects at the end of his turn and still counts as a
        // member.
        for (var members = 1; members < clan.MaxSize; members++)
        {
            await using var member = await RawClient.LogInAsync(fixture.Server, $"sardine {members}");
            await member.Send(new pJoinClanAction { ClanId = clan.Id });
            Assert.Equal(pNotification.ClanMateJoined, (await leader.Expect<pNotificationEvent>()).Type);
        }
        // The last join brings two notifications, first that somebody joined, which the loop has
        // read, and then that the clan is full.
        Assert.Equal(pNotification.ClanFull, (await leader.Expect<pNotificationEvent>()).Type);
    }

    [Fact]
    public async Task AClanIsFoundedJoinedAndLeft()
    {
        await using var leader = await RawClient.LogInAsync(fixture.Server, "clan a");
        await using var soldier = await RawClient.LogInAsync(fixture.Server, "clan b");
        await leader.Send(new pCreateClanAction { Clan = new pClan { Name = "Moles", Tag = "MOLE" } });
        var clan = (await leader.Expect<pMyClanEvent>()).Clan;
        Assert.Equal(("Moles", 1, pClanRole.Leader), (clan.Name, clan.Size, clan.Members[0].ClanRole));
        // While nobody waits for an answer, the list of applicants still has one entry, which
        // names no user.
        Assert.Null(Assert.Single(clan.Applicants).User);

        // This clan was founded without IsAutoJoined, so joining is a request that waits for the
        // leader.
        await soldier.Send(new pJoinClanAction { ClanId = clan.Id });
        await leader.Expect<pMyClanEvent>();
        // A pSetClanRoleAction without a role puts the target out. For an applicant that is a no,
        // and for a member, as further down, it means leaving.
        await leader.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = soldier.Id });
        Assert.Equal("The clan Moles has declined your request", (await soldier.Expect<pNotificationEvent>()).Body);
        // The no changes the clan for both. These events are taken here, so that the leader's next
        // one is the one with the new request.
        await soldier.Expect<pMyClanEvent>();
        await leader.Expect<pMyClanEvent>();

        await soldier.Send(new pJoinClanAction { ClanId = clan.Id, Message = "please" });
        Assert.Equal("please", (await leader.Expect<pMyClanEvent>()).Clan.Applicants[0].Message);
        // Only who waits for an answer finds himself in the list of clans.
        foreach (var (reader, requests) in new[] { (soldier, 1), (leader, 0) })
        {
            await reader.Send(new pListClansAction { Filter = new pClan { Name = "Moles" } });
            Assert.Equal(requests, Assert.Single((await reader.Expect<pClansListEvent>()).Clans).Applicants.Count);
        }
        // He has only applied so far, and naming himself leader must fail without spoiling his
        // request, which the leader accepts right after.
        await soldier.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = soldier.Id, Role = pClanRole.Leader });
        Assert.Equal(ActionError.PermissionDenied, (await soldier.Expect<pActionFailedEvent>()).ErrorCode);
        await leader.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = soldier.Id, Role = pClanRole.Soldier });
        // For an applicant the same action that invites a stranger is a yes, so he is a member at
        // once, without another step.
        Assert.Equal(2, (await soldier.Expect<pMyClanEvent>()).Clan.Members.Count);
        await soldier.Send(new pChatAction { ClanId = clan.Id, Message = "thanks" });
        Assert.Equal("thanks", (await leader.Expect<pClanChatEvent>()).Message);
        await soldier.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = soldier.Id });
        // A clan without an id is how a client is told that it has none.
        Assert.False((await soldier.Expect<pMyClanEvent>()).Clan.HasId);

        // With its last member the clan goes, and its invitations with it.
        await leader.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = soldier.Id, Role = pClanRole.Soldier });
        await soldier.Expect<pClanInvitationsEvent>(news => news.Clans.Count == 1);
        // Older lists of invitations are dropped, so that the empty one below can only come from
        // the end of the clan.
        soldier.Forget();
        await leader.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = leader.Id });
        await soldier.Expect<pClanInvitationsEvent>(news => news.Clans.Count == 0);
    }

    [Fact]
    public async Task OnlyANewLogoCostsTheClanSomething()
    {
        await using var leader = await RawClient.LogInAsync(fixture.Server, "painter");
        await leader.Send(new pCreateClanAction { Clan = new pClan { Name = "Finches", Tag = "FNCH", Image = Logo(8) } });
        var clan = (await leader.Expect<pMyClanEvent>()).Clan.Id;
        // Counted after the founding, so its price doesn't enter into the comparison.
        var coins = await CountCoins();
        // Side 8 is the logo the clan was founded with and costs nothing, side 9 is a new one and
        // costs 200. As the first turn is free, both can be measured against the same balance.
        foreach (var (side, cost) in new[] { (8, 0), (9, 200) })
        {
            await leader.Send(new pUpdateClanAction { Clan = new pClan { Id = clan, Image = Logo(side) } });
            await leader.Expect<pMyClanEvent>();
            Assert.Equal(coins - cost, await CountCoins());
        }

        // The same side has to give the same bytes each time, as that is how the first turn sends
        // the logo the clan already has.
        static ByteString Logo(int side) => ByteString.CopyFrom(new Texture2D(side, side).EncodePng());
        Task<long> CountCoins() => fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Online[leader.Id].Account!.Coins);
    }

    [Fact]
    public async Task OthersOnTheMapSeeAClanComeAndGo()
    {
        var (ann, _) = await fixture.Enter("stork");
        var (bob, _) = await fixture.Enter("birdwatcher");
        // A deconstruction can't be declared with await using, so these second names see to it
        // that both clients are disposed.
        await using var one = ann;
        await using var two = bob;
        await ann.Send(new pCreateClanAction { Clan = new pClan { Name = "Storks", Tag = "STRK" } });
        var clan = (await bob.Expect<pPlayerUpdatedEvent>(e => e.Player.User is { Clan: not null } user && user.Id == ann.Id)).Player.User.Clan;
        Assert.Equal("STRK", clan.Tag);
        await ann.Send(new pSetClanRoleAction { ClanId = clan.Id, TargetUserId = ann.Id });
        // The nickname is asked for as well, because a player's news may leave out user data. With
        // it present, a missing clan really means that he has none.
        await bob.Expect<pPlayerUpdatedEvent>(e => e.Player.User is { HasNickname: true, Clan: null } user && user.Id == ann.Id);
    }

    [Fact]
    public async Task ATradeSwapsExactlyWhatBothSaw()
    {
        var (ann, annPlayer) = await fixture.Enter("trade a");
        var (bob, bobPlayer) = await fixture.Enter("trade b");
        await using var one = ann;
        await using var two = bob;
        var loop = fixture.Server.Realm.Loop;
        // Ann gets three diamonds and offers two below, so one must be left over. Bob offers all
        // nine of his breads.
        await loop.Ask(() => annPlayer.Inventory[0] = Stacks.Make(Ids.DiamondId, 3));
        await loop.Ask(() => bobPlayer.Inventory[0] = Stacks.Make(Ids.BreadId, 9));
        pInventory diamonds = new() { ItemStacks = { Stacks.Make(Ids.DiamondId, 2) } }, bread = new() { ItemStacks = { Stacks.Make(Ids.BreadId, 9) } };

        await Open(ann, bob);
        // Four diamonds are more than the three she has, so the offer is refused. The trade stays
        // open and takes the correct offer after it.
        await ann.Send(Contract(bob, new pInventory { ItemStacks = { Stacks.Make(Ids.DiamondId, 4) } }));
        Assert.Equal(ActionError.StaleClientData, (await ann.Expect<pActionFailedEvent>()).ErrorCode);
        await ann.Send(Contract(bob, diamonds));
        // Each must have seen the other's offer before they agree, since agreeing repeats both.
        await bob.Expect<pTradeEvent>(e => e.Contract.PartnerItems.ItemStacks[0].Size == 2);
        await bob.Send(Contract(ann, bread));
        await ann.Expect<pTradeEvent>(e => e.Contract.PartnerItems.ItemStacks[0].Size == 9);

        await Agree(ann, diamonds, bob, bread);
        var counts = await loop.Ask(() => (
            annPlayer.Inventory.Count(Ids.DiamondId, null, 0, 36), annPlayer.Inventory.Count(Ids.BreadId, null, 0, 36),
            bobPlayer.Inventory.Count(Ids.DiamondId, null, 0, 36), bobPlayer.Inventory.Count(Ids.BreadId, null, 0, 36)));
        // Ann keeps 3 - 2 = 1 diamond and has 9 breads, bob has 2 diamonds and no bread.
        Assert.Equal((1, 9, 2, 0), counts);
    }

    /// <summary>All other slots of both are full, and it doesn't matter who agrees last.</summary>
    /// <param name="after">The diamonds and swords of the one, and the diamonds of the other.</param>
    [Theory]
    [InlineData(64, 64, Ids.IronSwordId, 1, "0 1 64")]
    [InlineData(64, 10, Ids.IronSwordId, 1, "64 0 0")] // the rest stays where the sword would have to go
    [InlineData(54, 0, Ids.DiamondId, 10, "64 0 0")]
    [InlineData(54, 0, Ids.DiamondId, 11, "54 0 11")]
    public async Task FullPocketsTradeWhatFitsAndNothingElse(int diamonds, int given, int item, int count, string after)
    {
        var (ann, annPlayer) = await fixture.Enter("full a");
        var (bob, bobPlayer) = await fixture.Enter("full b");
        await using var one = ann;
        await using var two = bob;
        pInventory offer = new() { ItemStacks = { Stacks.Make(Ids.DiamondId, given) } }, answer = new() { ItemStacks = { Stacks.Make(item, count) } };
        // Both orders run within one call on the loop, and the requests are handed to
        // TradeRequests directly, so nothing else changes the pockets between the steps. What
        // comes back is the answer to the very last agreement, null if it went through.
        var refusal = await fixture.Server.Realm.Loop.Ask(() =>
        {
            ActionError? refusal = null;
            foreach (var isAnnLast in new[] { false, true })
            {
                // Full stacks of stone leave slot 0 as the only one that can give or take. It is
                // all filled anew for each order, as a trade that worked has changed it.
                for (var slot = 1; slot < Player.MainSlots; slot++)
                    annPlayer.Inventory[slot] = bobPlayer.Inventory[slot] = Stacks.Make(Ids.StoneId, 64);
                (annPlayer.Inventory[0], bobPlayer.Inventory[0]) = (Stacks.Make(Ids.DiamondId, diamonds), Stacks.Make(item, count));
                (Player Player, RawClient Partner, pInventory Mine, pInventory His)[] sides =
                    [(annPlayer, bob, offer, answer), (bobPlayer, ann, answer, offer)];
                // Each step goes through the sides in this order, so bob agrees last as it stands
                // and ann after the reversal.
                if (isAnnLast)
                    Array.Reverse(sides);
                // They meet, lay out their things, and agree.
                foreach (var (step, side) in Enumerable.Range(0, 3).SelectMany(step => sides.Select(side => (step, side))))
                    refusal = TradeRequests.Trade(side.Player.Session, Contract(side.Partner, step > 0 ? side.Mine : null, side.His, step == 2).Contract);
                // With 54 diamonds in slot 0, ten more make 64 and fit. Eleven would make 65, so
                // neither side changes.
                Assert.Equal(after, $"{Count(annPlayer, Ids.DiamondId)} {Count(annPlayer, Ids.IronSwordId)} {Count(bobPlayer, Ids.DiamondId)}");
            }
            // What doesn't fit must not end up on the ground either, in neither order.
            Assert.Empty(annPlayer.Room.Life.All.Values.OfType<DroppedItem>());
            return refusal;
        });
        if (refusal == null)
            return;
        // Who has agreed first learns why, too, and reads no refusal when the other one's window closes.
        Assert.Equal(refusal, (await ann.Expect<pActionFailedEvent>()).ErrorCode);
        Assert.Equal(refusal, (await bob.Expect<pActionFailedEvent>()).ErrorCode);
        // Once the old news is gone, the next trade event that bob reads must be the new
        // invitation. An event about ann's closed window would carry a decision and fail the last
        // check.
        bob.Forget();
        await ann.Send(new pTradeAction { Contract = new pTradeContract { PartnerId = bob.Id, MyDecision = false } });
        await ann.Send(Contract(bob));
        Assert.False((await bob.Expect<pTradeEvent>()).Contract.HasPartnerDecision);

        static int Count(Player player, int item) => player.Inventory.Count(item, null, 0, Player.MainSlots);
    }

    [Fact]
    public async Task OfManySwordsTheOfferedOnesGo()
    {
        var (ann, annPlayer) = await fixture.Enter("swords a");
        var (bob, bobPlayer) = await fixture.Enter("swords b");
        await using var one = ann;
        await using var two = bob;
        var loop = fixture.Server.Realm.Loop;
        // The three kinds differ in the third argument or in their enchantments, so the server has
        // to match the whole item and not only its id.
        pItemStack plain = Stacks.Make(Ids.IronSwordId), worn = Stacks.Make(Ids.IronSwordId, 1, 90), enchanted = plain.Clone();
        enchanted.Item.Enchantments = ByteString.CopyFrom(3);
        // Plain swords lie in slots 0 and 1 and worn ones in 2 and 20, so for both kinds the
        // server has to choose. There is just one enchanted sword.
        var swords = new Dictionary<int, pItemStack> { [0] = plain, [1] = plain, [2] = worn, [3] = enchanted, [20] = worn };
        await loop.Ask(() =>
        {
            annPlayer.HandSlot = 0;
            // Each slot gets a copy, because plain and worn lie in two slots each and a shared
            // message would change in both.
            foreach (var (slot, sword) in swords)
                annPlayer.Inventory[slot] = sword.Clone();
            return true;
        });
        // The gaps are meant: the partner must see the things in the same places, which the
        // comparison of the first five stacks checks.
        pInventory offer = new() { ItemStacks = { Stacks.Empty(), enchanted, worn, Stacks.Empty(), plain } };

        await Open(ann, bob);
        await ann.Send(Contract(bob, offer));
        await bob.Expect<pTradeEvent>(e => e.Contract.PartnerItems.ItemStacks.Take(5).SequenceEqual(offer.ItemStacks));
        await Agree(ann, offer, bob, new pInventory());
        // Among equal ones the held one stays, and the hotbar keeps what the backpack has too.
        var left = await loop.Ask(() => swords.Keys.Where(slot => !annPlayer.Inventory[slot].IsEmpty()).ToArray());
        // The plain sword goes from slot 1, as slot 0 is in the hand, the worn one from 20, as 2
        // is in the hotbar, and the enchanted one from 3. That leaves 0 and 2.
        Assert.Equal([0, 2], left);
        Assert.All([plain, worn, enchanted], sword => Assert.Contains(sword, bobPlayer.Inventory.ToMessage().ItemStacks));
    }

    [Fact]
    public async Task WhoGoesFromTheMapEndsHisTradeAndWhatHeWasInvitedTo()
    {
        var (ann, _) = await fixture.Enter("trade that stays");
        await using var one = ann;
        // Two ways out are tried: from an open trade by leaving the map, and from a mere
        // invitation by a lost line.
        foreach (var isOpen in new[] { true, false })
        {
            var (bob, _) = await fixture.Enter($"trade that ends {isOpen}");
            await using var two = bob;
            if (isOpen)
                await Open(ann, bob);
            else
                await ann.Send(Contract(bob));
            // After Open this is a further event for bob, after a mere invitation it is his first.
            // Either way he knows of the trade before he goes.
            await bob.Expect<pTradeEvent>();
            // DisposeAsync gives a ValueTask and Send a Task, so AsTask brings both branches to
            // one type.
            await (isOpen ? bob.Send(new pLeaveMapAction()) : bob.DisposeAsync().AsTask());
            // A decision that is present and false is a no, while a missing one only means that he
            // hasn't decided. The partner's id keeps the two turns apart.
            await ann.Expect<pTradeEvent>(e => e.Contract is { HasPartnerDecision: true, PartnerDecision: false } ended && ended.PartnerId == bob.Id);
        }
        // From then on others can trade with her.
        await using var carol = (await fixture.Enter("next trade")).Client;
        await carol.Send(Contract(ann));
        await ann.Expect<pTradeEvent>(e => e.SourcePlayer.User.Id == carol.Id);
    }

    /// <summary>
    /// A trade is open once each has named the other. The first contract is only an invitation, so
    /// its arrival is awaited before the other one answers.
    /// </summary>
    private static async Task Open(RawClient one, RawClient other)
    {
        await one.Send(Contract(other));
        Assert.Equal(one.Id, (await other.Expect<pTradeEvent>()).SourcePlayer.User.Id);
        await other.Send(Contract(one));
        await one.Expect<pTradeEvent>(e => e.SourcePlayer.User.Id == other.Id);
    }

    /// <summary>
    /// Each agreement repeats both offers, with mine and his swapped for the other side. The second
    /// waits until the first one's yes has arrived, so his own yes is what completes the trade.
    /// </summary>
    private static async Task Agree(RawClient one, pInventory offer, RawClient other, pInventory otherOffer)
    {
        await one.Send(Contract(other, offer, otherOffer, true));
        await other.Expect<pTradeEvent>(e => e.Contract.PartnerDecision);
        await other.Send(Contract(one, otherOffer, offer, true));
        await one.Expect<pTradeEvent>(e => e.Contract is { MyDecision: true, PartnerDecision: true });
    }

    /// <summary>
    /// Builds a contract as seen by the sender. Offers left out become empty inventories, so
    /// without any it serves as an invitation.
    /// </summary>
    private static pTradeAction Contract(RawClient partner, pInventory? mine = null, pInventory? his = null, bool isAccepted = false)
    {
        var contract = new pTradeContract { PartnerId = partner.Id, MyItems = mine ?? new pInventory(), PartnerItems = his ?? new pInventory() };
        // The decision is only set for a yes. Otherwise it stays absent, which the partner sees as
        // undecided and not as a no.
        if (isAccepted)
            contract.MyDecision = true;
        return new pTradeAction { Contract = contract };
    }
}
