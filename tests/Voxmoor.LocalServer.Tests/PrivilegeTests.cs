/*
 * Checks over client connections what the server grants to the one privileged account and refuses
 * to others: chat commands, bans and the upload of chunks. Each test starts its own RoundServer
 * with FirstToLogIn, so the order of the two LogIn calls decides the roles: the first client is
 * the boss, the second an ordinary player. Send passes a message to the server and Expect waits
 * for the answer that proves the outcome; where an answer isn't enough, With reads the account on
 * the server itself.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class PrivilegeTests
{
    [Fact]
    public async Task OnlyThePrivilegedAccountCommandsAndNoCommandIsSaidAloud()
    {
        await using var game = await RoundServer.StartAsync(options => options with { Privileged = LocalServerOptions.FirstToLogIn });
        var (boss, guest) = (await game.LogIn(), await game.LogIn());
        foreach (var client in new[] { boss, guest })
        {
            await client.JoinAsync(RoundServer.Survival);
            // The command stands behind a bracketed prefix and must still be recognised as one:
            // the boss reads Done, the guest a refusal.
            await client.Send(new pChatAction { Message = "[FFFFFF]/update coins 7" });
            await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.Chat && e.Body[0].StartsWith(client == boss ? "Done" : "Commands are"));
        }
        // The amount is set, not added: the boss ends with exactly 7, while the refused command
        // leaves the guest his 250.
        Assert.Equal((7, 250), (await game.With(boss, player => player.Account.Coins), await game.With(guest, player => player.Account.Coins)));

        // Malformed input of several kinds: an open bracket, a negative number, a number beyond 32
        // bits, names that lead nowhere. Each has to come back as a chat line, and the boss must
        // be able to go on sending commands afterwards.
        foreach (var wrong in new[] { "/give me 99999", "/give [", "/giveme -1 1", "/update coins 99999999999", "/spawn nobody", "/achievement complete x" })
        {
            await boss.Send(new pChatAction { Message = wrong });
            await boss.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.Chat && e.Body[0].StartsWith("That didn't work"));
        }
        await boss.Send(new pChatAction { Message = "/teleport 69 -79" });
        var arrival = Place.Of((await boss.Expect<pTeleportSucceededEvent>()).PlayerPosition).Block;
        Assert.Equal((69, -79), (arrival.X, arrival.Z));

        // The boss was on the map before the guest tried his command. Had that been said aloud, it
        // would be the first map chat to arrive, and the comparison with "hello" would fail.
        await guest.Send(new pChatAction { Message = "hello" });
        Assert.Equal("hello", (await boss.Expect<pMapChatEvent>()).Message);
    }

    [Fact]
    public async Task ABannedAccountIsThrownOutAndStaysOutUntilTheBanIsLifted()
    {
        await using var game = await RoundServer.StartAsync(options => options with { Privileged = LocalServerOptions.FirstToLogIn });
        var (boss, rascal) = (await game.LogIn(), await game.LogIn());
        await boss.JoinAsync(RoundServer.Survival);
        await boss.Send(new pChatAction { Message = $"/ban player{rascal.Id}" });
        Assert.Equal(pRemoteLogoutReason.UserBanned, (await rascal.Expect<pRemoteLogoutEvent>()).Reason);

        await using var again = await RawClient.ConnectAsync(game.Server);
        await again.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        await again.Send(new pRestoreUserSessionAction { UserId = rascal.Id, SessionSecret = rascal.SessionSecret });
        await again.Expect<pRestoreUserSessionFailedEvent>();
        // Registering still succeeds but hands out credentials of the banned account, so the
        // refusal comes only at the login. The same login is sent again once the ban is lifted.
        await again.Send(new pRegisterAction { RegisterCredentials = new pRegisterCredentials { Type = pCredentialsType.Guest, DeviceId = "player 1" } });
        var login = new pLoginAction { LoginCredentials = (await again.Expect<pRegisterSucceededEvent>()).LoginCredentials };
        await again.Send(login);
        Assert.Equal(ActionError.BannedUser, await again.ExpectRefusal());

        // Spelled with a capital here and without one in the ban: case must not matter when the
        // account is looked up.
        await boss.Send(new pChatAction { Message = $"/unban Player{rascal.Id}" });
        await boss.Expect<pTextMessageEvent>(e => e.Body.Contains("Done: /unban"));
        await again.Send(login);
        await again.Expect<pLoginSucceededEvent>();
    }

    [Fact]
    public async Task OnlyThePrivilegedAccountUploadsAChunk()
    {
        await using var game = await RoundServer.StartAsync(options => options with { Privileged = LocalServerOptions.FirstToLogIn });
        var (boss, guest) = (await game.LogIn(), await game.LogIn());
        await boss.JoinAsync(RoundServer.Survival);
        var here = (await guest.JoinAsync(RoundServer.Survival)).Player.Position.ChunkPosition;
        var column = new Column(here.ToChunk());
        // This is the cell that tells at the end whether the upload has reached the guest.
        column.Ids[5] = Ids.BeehiveId;
        var cells = Google.Protobuf.ByteString.CopyFrom(ChunkPacker.Pack(column, new byte[Column.CellCount]));
        var upload = new pUploadChunkAction { RoomId = RoundServer.Survival, Position = here, PackedTdls = cells };

        await guest.Send(upload);
        Assert.Equal(ActionError.PermissionDenied, (await guest.Expect<pUploadChunkFailedEvent>()).ErrorCode);
        await boss.Send(upload);
        await boss.Expect<pUploadChunkSucceededEvent>();
        var seen = await guest.Expect<pChunkDataEvent>(e => e.ChunkPosition.Equals(here) && !e.PackedTdls.IsEmpty);
        Assert.Equal(Ids.BeehiveId, ChunkPacker.Unpack(seen.PackedTdls.ToByteArray())![5].Id);
    }
}
