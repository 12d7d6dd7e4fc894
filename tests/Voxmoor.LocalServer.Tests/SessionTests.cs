/*
 * Plays a client's visits over the wire: setting up the protocol, logging in, joining a map,
 * moving, chatting and registering. RawClient sends an action and then waits for the event that
 * should answer it, so the order of the lines is the order of the conversation. The tests share
 * the fixture's server and with it the accounts that earlier tests left there; the restart test
 * runs servers of its own. Register and Email build the registrations for the account tests.
 */
using System.IO.Compression;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>
/// xUnit makes a new instance for each test but one fixture for the class. A new test should
/// therefore use device names and addresses of its own, or it will meet the accounts of another.
/// </summary>
public class SessionTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private LocalGameServer Server => fixture.Server;

    [Fact]
    public async Task AWholeVisitToTheCreativeMap()
    {
        await using var client = await RawClient.ConnectAsync(Server);
        // Sent before the protocol is set up, to show that the server refuses it and keeps the
        // connection open for the setup that follows.
        await client.Send(new pListRoomsAction { Type = pRoomListType.SharedRooms });
        Assert.Equal(ActionError.ProtocolSetupRequired, (await client.Expect<pActionFailedEvent>()).ErrorCode);
        await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        var settings = (await client.Expect<pSetupProtocolSucceededEvent>()).ProtocolSettings;
        // The timeout must be longer than the ping interval, or a client that pings on time would
        // still be dropped.
        Assert.True(settings.GravityAcceleration < 0 && settings.EntityMovesIntervalMs > 0 && settings.KeepAliveTimeoutSec > settings.PingIntervalSec);
        await client.Send(new pPingAction { Time = 12345 });
        Assert.Equal(12345, (await client.Expect<pPingEvent>()).ClientTime);
        await client.Send(new pLoginAction { LoginCredentials = new pLoginCredentials { Type = pCredentialsType.Guest, Id = 1, AuthKey = "guess" } });
        Assert.Equal(ActionError.BadCredentials, (await client.Expect<pLoginFailedEvent>()).ErrorCode);

        await using var guest = await RawClient.LogInAsync(Server, "visitor");
        await guest.Expect<pFriendListEvent>();
        Assert.Contains((await guest.Expect<pShopsDataEvent>()).Shops, shop => shop.Type == pShopType.ServicesShop);
        await guest.Send(new pListRoomsAction { Type = pRoomListType.SharedRooms });
        Assert.Contains((await guest.Expect<pRoomListEvent>()).Rooms, room => room is { Id: 1, ServerId: 1, IsReady: true });

        var data = await guest.JoinAsync(1, radius: 2);
        var time = await guest.Expect<pPingEvent>();
        // Fifty units of server time make one tick, and a day has 24000 ticks. A sum of 26000, for
        // example, is 2000 ticks into the day and lies within the range.
        Assert.InRange((time.TicksOffset + (time.ServerTime / 50)) % 24000, 1500, 2500);
        Assert.Equal((1, pGameMode.Creative, 128, true), (data.Room.Id, data.Room.GameMode, data.Room.ChunkHeight, data.Room.HasGameMode));
        Assert.Equal(41, data.Player.Inventory.ItemStacks.Count);
        Assert.Empty(data.SubscribedChunks);

        await guest.Send(new pChatAction { Message = "[FFFFFF]hello" });
        var chat = await guest.Expect<pMapChatEvent>();
        // The sender gets his own message back, with the bracketed prefix unchanged.
        Assert.Equal(("[FFFFFF]hello", guest.Id), (chat.Message, chat.Source.User.Id));
        await guest.Send(new pLeaveMapAction());
        Assert.True((await guest.Expect<pMapLeftEvent>()).IsRoomAccessible);
        await guest.Send(new pLogoutAction());
        await guest.Expect<pLogoutSucceededEvent>();
    }

    [Fact]
    public async Task AChunkHoldsFourPlanesWithLight()
    {
        await using var client = await RawClient.LogInAsync(Server, "planes");
        // Joins by hand instead of with JoinAsync, so that the one chunk asked for is the one that
        // arrives.
        await client.Send(new pJoinMapAction { RoomId = 1 });
        await client.Expect<pRoomDataEvent>();
        await client.Send(new pSubscribeChunksAction { ChunkPositions = { new pChunkPosition { X = 1, Z = 1 } } });
        var chunk = await client.Expect<pChunkDataEvent>();
        Assert.True(chunk.IsMutableByPlayers);
        using var gzip = new GZipStream(new MemoryStream(chunk.PackedTdls.ToByteArray()), CompressionMode.Decompress);
        var planes = new MemoryStream();
        gzip.CopyTo(planes);
        var bytes = planes.ToArray();
        // One plane has a byte for each block of a chunk: 16 x 16 columns of 128 blocks, or 32768.
        // Four planes unpack to 131072 bytes.
        const int n = 256 * 128;
        Assert.Equal(4 * n, bytes.Length);
        Assert.Equal(7, bytes[0]);
        // The index 2n + 127 is 65663, in the third plane. The mask keeps the lower four bits, and
        // 15 is the most they can hold.
        Assert.Equal(15, bytes[(2 * n) + 127] & 15);
    }

    [Fact]
    public async Task PlayersSeeEachOther()
    {
        await using var first = await RawClient.LogInAsync(Server, "ann");
        var data = await first.JoinAsync(1);
        await using var second = await RawClient.LogInAsync(Server, "bob");
        await second.JoinAsync(1);
        // The filter passes over updates that carry no position. Both directions are checked, as
        // the one who was there first learns of the other in a different way than the newcomer
        // does.
        Assert.Equal(first.Id, (await second.Expect<pPlayerUpdatedEvent>(e => e.Player.Position != null)).Player.User.Id);
        Assert.Equal(second.Id, (await first.Expect<pPlayerUpdatedEvent>(e => e.Player.Position != null)).Player.User.Id);

        // A clone, because the target is changed twice below and the room data should keep the
        // position as it was received.
        var target = data.Player.Position.Clone();
        target.X += 0.5f;
        await second.Send(new pPlayerMoveAction { PlayerPosition = target, Type = pMovementType.Walking, Duration = 200, MovedAt = 5 });
        var move = await first.Expect<pPlayerMoveEvent>();
        // Messages of Protocol Buffers compare by value, so this checks each field of the
        // position. It must come before the target is moved again.
        Assert.Equal((second.Id, target, 200), (move.UserId, move.PlayerPosition, move.Duration));

        // Nobody walks a hundred blocks at once.
        target.ChunkPosition = new pChunkPosition { X = target.ChunkPosition.X + 20, Z = target.ChunkPosition.Z };
        // Twenty chunks of 16 blocks are 320 blocks. The refusal must bring a position to which
        // the client can go back.
        await second.Send(new pPlayerMoveAction { PlayerPosition = target });
        Assert.NotNull((await second.Expect<pPlayerMoveFailedEvent>()).RollbackPosition);

        // Leaves early so that the first player can see it. The end of the test disposes this
        // client again, so RawClient has to bear a second call.
        await second.DisposeAsync();
        Assert.Equal(second.Id, (await first.Expect<pPlayerRemovedEvent>()).UserId);
    }

    [Fact]
    public async Task ASecondLoginTakesOver()
    {
        await using var first = await RawClient.LogInAsync(Server, "twice");
        await using var second = await RawClient.LogInAsync(Server, "twice");
        Assert.Equal(first.Id, second.Id);
        // The first client must be told the reason before its connection closes; after that there
        // would be nothing left to read.
        Assert.Equal(pRemoteLogoutReason.LoginFromAnotherClient, (await first.Expect<pRemoteLogoutEvent>()).Reason);
        await first.ExpectClosed();
        // Any answer will do here: it shows that the takeover closed the old connection and not
        // the new one.
        await second.Send(new pGetLeaderBoardAction { RoomId = 2 });
        await second.Expect<pLeaderBoardEvent>();
    }

    [Fact]
    public async Task AccountsOutliveARestartAndKeepNoSecretInTheClear()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-accounts").FullName;
        long id;
        // The block closes the first server before its file is read and before the second one
        // opens the same folder.
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            await using var client = await RawClient.ConnectAsync(server);
            await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
            id = (await Register(client, "Somebody", "correct horse")).Id;
        }
        Assert.DoesNotContain("correct horse", await File.ReadAllTextAsync(Path.Combine(folder, "accounts.json"), TestContext.Current.CancellationToken));
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            await using var client = await RawClient.ConnectAsync(server);
            await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
            // Without a nickname, a registration with a known address and the right password leads
            // back to the existing account, hence the same id.
            var credentials = await Register(client, null, "correct horse");
            Assert.Equal(id, credentials.Id);
            await client.Send(new pLoginAction { LoginCredentials = credentials });
            Assert.Equal("Somebody", (await client.Expect<pLoginSucceededEvent>()).UserAccount.User.Nickname);
            await client.Send(Email(null, "wrong"));
            Assert.Equal(ActionError.EmailAndPasswordMissmatch, (await client.Expect<pRegisterFailedEvent>()).ErrorCode);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task WithoutAPasswordTheFirstOneOfTheSameDeviceCounts()
    {
        await using var client = await RawClient.ConnectAsync(fixture.Server);
        await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        // These steps build on each other: the account begins without a password and gets an empty
        // key, and what follows depends on that.
        Assert.Equal("", (await Register(client, "Somebody", "")).AuthKey);

        var stranger = Email(null, "stolen");
        // Nobody has set a password yet, but another device must not be able to set the first one.
        stranger.RegisterCredentials.DeviceId = "another";
        await client.Send(stranger);
        Assert.Equal(ActionError.EmailAndPasswordMissmatch, (await client.Expect<pRegisterFailedEvent>()).ErrorCode);

        // The same device may set it. From now on the key is not empty, and a different password
        // is refused even from this device.
        Assert.NotEqual("", (await Register(client, null, "mine")).AuthKey);
        await client.Send(Email(null, "other"));
        Assert.Equal(ActionError.EmailAndPasswordMissmatch, (await client.Expect<pRegisterFailedEvent>()).ErrorCode);
        // With a nickname and no password the same address is refused with another error than a
        // wrong password gives.
        await client.Send(Email("Somebody", ""));
        Assert.Equal(ActionError.EmailAlreadyRegistered, (await client.Expect<pRegisterFailedEvent>()).ErrorCode);

        var second = Email("Somebody", "secret");
        second.RegisterCredentials.Email = "b@example.org";
        await client.Send(second);
        await client.Send(new pLoginAction { LoginCredentials = (await client.Expect<pRegisterSucceededEvent>()).LoginCredentials });
        // The nickname is taken by the first account, so the second gets a number added. The
        // client learns of it after logging in, not from the registration.
        Assert.Equal("Somebody2", (await client.Expect<pNicknameCorrectedEvent>()).NewValue);
    }

    [Fact]
    public async Task AGuestWhoMakesAnAccountKeepsWhatHeHas()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "guest");
        // The account belongs to the running game, so the coins are set on the game's loop. 777 is
        // a mark by which the account is known again below.
        await fixture.Server.Realm.Loop.Ask(() => fixture.Server.Realm.Accounts.Find(client.Id)!.Coins = 777);
        var form = Email("Settled", "secret");
        (form.RegisterCredentials.DeviceId, form.RegisterCredentials.Email) = ("guest", "guest@example.org");
        await client.Send(form);
        await client.Send(new pLoginAction { LoginCredentials = (await client.Expect<pRegisterSucceededEvent>()).LoginCredentials });
        var account = (await client.Expect<pLoginSucceededEvent>()).UserAccount;
        // The same id and coins under the new nickname show that the guest's account was turned
        // into this one, not replaced by a fresh one.
        Assert.Equal((client.Id, "Settled", 777), (account.User.Id, account.User.Nickname, account.Coins));

        // The next guest on the same device gets in without the password, and so somewhere else.
        await using var next = await RawClient.LogInAsync(fixture.Server, "guest");
        Assert.NotEqual(client.Id, next.Id);
    }

    /// <summary>
    /// For registrations that should succeed. Tests that expect a refusal send the form themselves,
    /// as this would wait for a success that does not come.
    /// </summary>
    private static async Task<pLoginCredentials> Register(RawClient client, string? nickname, string password)
    {
        await client.Send(Email(nickname, password));
        return (await client.Expect<pRegisterSucceededEvent>()).LoginCredentials;
    }

    /// <summary>
    /// Each form has the same device and address unless the test changes them, so two calls speak
    /// of the same account. A missing nickname is left unset, because a string field of Protocol
    /// Buffers throws when it is given null.
    /// </summary>
    private static pRegisterAction Email(string? nickname, string password)
    {
        var credentials = new pRegisterCredentials { Type = pCredentialsType.Email, DeviceId = "d", Email = "a@example.org", Password = password };
        if (nickname != null)
            credentials.Nickname = nickname;
        return new pRegisterAction { RegisterCredentials = credentials, Language = "en" };
    }
}
