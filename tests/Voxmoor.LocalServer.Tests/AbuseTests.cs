/*
 * Sends requests straight over raw connections and checks that the server refuses them or that
 * they change nothing: guessed passwords, outdated keys, repeated ratings, too many accounts and
 * forbidden teleports. SetUp opens a connection and SignIn gets a login key for an email account.
 * What no answer shows is read or changed on the realm's loop through Ask. The tests of the class
 * share one server, so each uses its own emails and player names.
 */
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Well-formed requests that no honest client sends.</summary>
public sealed class AbuseTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task AnAccountTakesOnlyAFewWrongPasswordsWhoeverSendsThem()
    {
        await using var owner = await SetUp();
        await SignIn(owner, "guessed@example.org", "right", "Guessed");
        // Each round comes from a new connection, so the tries can only add up if they are counted
        // for the account.
        for (var i = 0; i < Passwords.MostTries; i++)
        {
            await using var guesser = await SetUp();
            // Both frames go out in one write, so the second guess doesn't wait for the answer to
            // the first.
            await guesser.SendBytes([.. RawClient.Frame(Email("guessed@example.org", $"wrong{i}")), .. RawClient.Frame(Email("guessed@example.org", "also"))]);
            await guesser.Expect<pRegisterFailedEvent>();
            await guesser.Expect<pRegisterFailedEvent>();
        }

        await using var last = await SetUp();
        // Even the right password is refused now, on a connection that has never sent a wrong one.
        await last.Send(Email("guessed@example.org", "right"));
        Assert.Equal(ActionError.TooManyRequests, (await last.Expect<pRegisterFailedEvent>()).ErrorCode);
    }

    [Fact]
    public async Task ANewPasswordEndsTheKeysOfOtherDevices()
    {
        await using RawClient mine = await SetUp(), other = await SetUp();
        var myKey = await SignIn(mine, "keys@example.org", "first", "Keeper");
        // No nickname is given, since the account exists already; this signs in to it and gets a
        // second key.
        var otherKey = await SignIn(other, "keys@example.org", "first");
        // Logs in with its own key before the change, as this is the device whose key has to
        // outlive it.
        await mine.Send(new pLoginAction { LoginCredentials = myKey });
        await mine.Send(new pChangePasswordAction { OldPassword = "first", NewPassword = "second" });
        await mine.Expect<pActionSucceededEvent>();

        await other.Send(new pLoginAction { LoginCredentials = otherKey });
        Assert.Equal(ActionError.BadCredentials, (await other.Expect<pLoginFailedEvent>()).ErrorCode);
        // The same connection now gets in with the key of the device that changed the password, so
        // the refusal above was due to the key alone.
        await other.Send(new pLoginAction { LoginCredentials = myKey });
        await other.Expect<pLoginSucceededEvent>();
    }

    [Fact]
    public async Task RepeatedRequestsAddNothingToTheBook()
    {
        await using RawClient owner = await RawClient.LogInAsync(fixture.Server, "owner"), fan = await RawClient.LogInAsync(fixture.Server, "fan");
        await owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Liked" } });
        var room = (await owner.Expect<pRoomCreatedEvent>()).Room.Id;
        for (var i = 0; i < 3; i++)
        {
            await fan.Send(new pRateRoomAction { RoomId = room, Rating = 1 });
            // Asks for the boards of rooms 9000 to 9002, which must not leave empty scores behind
            // in the account.
            await fan.Send(new pGetLeaderBoardAction { RoomId = 9000 + i });
            await fan.Expect<pLeaderBoardEvent>();
        }
        var realm = fixture.Server.Realm;
        // Three ratings by one account count as one like, and three questions about boards as no
        // score.
        Assert.Equal((1, 0), await realm.Loop.Ask(() => (realm.Rooms.FindOwned(room)!.Likes, realm.Accounts.Find(fan.Id)!.Scores.Count)));

        // Each guest names a device of its own, so the requests ask for different accounts and
        // only their number can be at fault.
        for (var i = 0; i < RegisterRequests.MostAccountsPerConnection; i++)
            await fan.Send(new pRegisterAction { RegisterCredentials = new pRegisterCredentials { Type = pCredentialsType.Guest, DeviceId = $"fan {i}" } });
        Assert.Equal(ActionError.AccountLimitReached, (await fan.Expect<pRegisterFailedEvent>()).ErrorCode);
    }

    [Fact]
    public async Task ASurvivorTeleportsOnlyToFriendsAndThroughPortalsAndNeverInBattle()
    {
        var (client, player) = await fixture.Enter("traveller");
        var (otherClient, other) = await fixture.Enter("stranger");
        // A deconstruction can't declare its parts with "using", so these second names see to it
        // that both clients are disposed.
        await using RawClient first = client, second = otherClient;
        var toOther = new pTeleportAction { TargetUserId = other.Id };
        // Takes a region that is open to the player and has a spot to arrive at, so that only the
        // missing portal can be the reason for the refusal. The same request succeeds further
        // down, once there is a portal.
        var dryRegion = await fixture.Server.Realm.Loop.Ask(() => Generator.RegionMiddles()
            .First(chunk => Regions.IsOpen(player, chunk) && player.Room.Travel.InChunk(chunk) != null));
        var toRegion = new pTeleportAction { TargetChunkPosition = dryRegion.ToMessage() };
        await Refused(toOther, ActionError.TeleportIsForbidden);
        await Refused(toRegion, ActionError.InvalidTeleportPosition);
        await Refused(new pTeleportAction { TargetChunkPosition = new ChunkPos(9, 9).ToMessage(), TargetBlockIndex = 90 }, ActionError.InvalidTeleportPosition);

        // Only the player's own list gets the friend; that is enough for the request that was just
        // refused.
        await Change(() => player.Account.Friends[other.Id] = new Friendship { Permissions = 2 });
        await client.Send(toOther);
        await client.Expect<pTeleportSucceededEvent>();
        // The portal is set two blocks from where the player stands after the first teleport, so
        // this has to come after that has succeeded.
        await Change(() => player.Room.Chunks.Set(player.Place.Block + (2, 0, 0), Ids.NetherPortalId, 0));
        await client.Send(toRegion);
        await client.Expect<pTeleportSucceededEvent>();

        // The request to the friend has succeeded before, so the battle is all that can stop it
        // now.
        await Change(player.Vitals.EnterBattle);
        await Refused(toOther, ActionError.InBattleRestriction);

        async Task Refused(IMessage request, ActionError error)
        {
            await client.Send(request);
            Assert.Equal(error, (await client.Expect<pTeleportFailedEvent>()).ErrorCode);
        }

        // Runs the change on the realm's loop. Ask wants a result, hence the true that nobody
        // reads.
        Task Change(Action change) => fixture.Server.Realm.Loop.Ask(() =>
        {
            change();
            return true;
        });
    }

    /// <summary>
    /// The protocol version has to be the first message on a connection. The caller disposes the
    /// client.
    /// </summary>
    private async Task<RawClient> SetUp()
    {
        var client = await RawClient.ConnectAsync(fixture.Server);
        await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        return client;
    }

    /// <summary>
    /// Registers a new account if a nickname is given, and otherwise signs in to the one that has
    /// this email. The key it returns is what pLoginAction takes.
    /// </summary>
    private static async Task<pLoginCredentials> SignIn(RawClient client, string email, string password, string? nickname = null)
    {
        var request = Email(email, password);
        if (nickname != null)
            request.RegisterCredentials.Nickname = nickname;
        await client.Send(request);
        return (await client.Expect<pRegisterSucceededEvent>()).LoginCredentials;
    }

    /// <summary>
    /// The device id is the same for all, so these requests differ only in email, password and
    /// nickname.
    /// </summary>
    private static pRegisterAction Email(string email, string password) => new()
    {
        RegisterCredentials = new pRegisterCredentials { Type = pCredentialsType.Email, DeviceId = "device", Email = email, Password = password },
    };
}
