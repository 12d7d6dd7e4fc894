/*
 * Follows rented and free land on the creative map through its life: renting, building rights,
 * giving up, running out, and the price of home points. The tests share one server through the
 * class fixture, so each logs in under names of its own, and some clear the book of rented land
 * first. Clients act through messages; where a date must lie in the past, the test writes it
 * straight into the account book inside Loop.Ask, on the server's own loop. What the clients are
 * told afterwards, or the time left on the land, is the proof.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Land of one's own on the creative map.</summary>
public class RentTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task ChangesOnFreeLandBeginTheirMonthAnewAndEverybodyThereIsTold()
    {
        await using var builder = await RawClient.LogInAsync(fixture.Server, "builder");
        var place = Place.Of((await builder.JoinAsync(1)).Player.Position);
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            var realm = fixture.Server.Realm;
            // Rents left by other tests on the shared server would make this land something other
            // than free.
            realm.Accounts.Book.Land.Clear();
            // The last change is put 29 days back, so a month counted from it is all but over. A
            // time of at least 29 days in the news can only come from the edit that follows.
            realm.Accounts.Book.FreeLandChanges[$"{place.Chunk.X} {place.Chunk.Z}"] = Clock.Now - (29 * Clock.Day);
            realm.Online[builder.Id].Player!.Room.Edits.Set(place.Block + (0, 3, 0), Ids.GlassId, 0, builder.Id);
            return true;
        });
        // The news about the land carries no blocks, which sets it apart from the chunks sent on
        // joining.
        Assert.InRange((await builder.Expect<pChunkDataEvent>(e => e.PackedTdls.IsEmpty)).ChangesTtl, 29 * Clock.Day, FreeLand.TimeToLive);
    }

    /// <summary>The last change there is older than a month.</summary>
    [Theory]
    [InlineData("leave", 5)]
    [InlineData("leave", -5)]
    [InlineData("delete account", 5)]
    [InlineData("delete account", -5)]
    public async Task LandThatSomebodyGivesUpIsFreeForAMonth(string way, int daysOfRent)
    {
        // The name is built from both parameters, so each of the four cases has its own account.
        // That matters because two of them delete it.
        await using var tenant = await RawClient.LogInAsync(fixture.Server, $"{way} {daysOfRent}");
        var chunk = Place.Of((await tenant.JoinAsync(1)).Player.Position).Chunk;
        var timeLeft = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var (session, book) = (fixture.Server.Realm.Online[tenant.Id], fixture.Server.Realm.Accounts.Book);
            var room = session.Player!.Room;
            book.Land.Clear();
            // With -5 the rent ended five days ago but is still in the book, so giving up land
            // must also work before an expired rent has been cleared away.
            book.Land.Add(new RentedLand { Room = 1, X = chunk.X, Z = chunk.Z, Owner = tenant.Id, Until = Clock.Now + (daysOfRent * Clock.Day) });
            // If this old date still counted, 40 days would have used up the month and nothing
            // near 25 days could be left.
            book.FreeLandChanges[$"{chunk.X} {chunk.Z}"] = Clock.Now - (40 * Clock.Day);
            if (way == "leave")
                room.Rents.Leave(session.Player, new pCleanupRentedChunksAction { ChunkPositions = { chunk.ToMessage() } });
            else
                AccountRequests.Delete(session);
            // Read in the same turn of the loop as the giving up, so no tick of the server comes
            // between the two.
            return room.FreeLand!.TimeLeft(chunk);
        });
        Assert.InRange(timeLeft, 25 * Clock.Day, FreeLand.TimeToLive);
    }

    [Fact]
    public async Task NeighboursHearWhenARentHasRunOut()
    {
        await using var neighbour = await RawClient.LogInAsync(fixture.Server, "patient neighbour");
        var chunk = Place.Of((await neighbour.JoinAsync(1)).Player.Position).Chunk;
        // The rent lies on the chunk next to the player's and ends moments after it is added, so
        // the server must notice the end by itself; no client asks for it.
        var land = new RentedLand { Room = 1, X = chunk.X + 1, Z = chunk.Z, Owner = 7, Until = Clock.Now + 500 };
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            fixture.Server.Realm.Accounts.Book.Land.Add(land);
            return true;
        });
        // Joining has already brought news of the neighbouring chunks. Without forgetting it, an
        // old message could pass for the one about the end of the rent.
        neighbour.Forget();
        var news = await neighbour.Expect<pChunkDataEvent>(news => news.ChunkPosition.X == land.X && news.ChunkPosition.Z == land.Z);
        // RenterId 0 means nobody rents it any more; the second value shows that the news didn't
        // come too early.
        Assert.Equal((0, true), (news.RenterId, Clock.Now >= land.Until));
    }

    [Fact]
    public async Task OnlyTheRenterBuildsOnRentedLand()
    {
        await using var tenant = await RawClient.LogInAsync(fixture.Server, "tenant");
        await using var neighbour = await RawClient.LogInAsync(fixture.Server, "neighbour");
        var place = (await tenant.JoinAsync(1)).Player.Position;
        await neighbour.JoinAsync(1);
        var rent = new pRentChunksAction { Days = 2, ChunkPositions = { place.ChunkPosition } };

        await tenant.Send(rent);
        Assert.Equal(place.ChunkPosition, (await neighbour.Expect<pChunkDataEvent>(e => e.RenterId != 0)).ChunkPosition);
        // Two days are 48 hours; up to one hour less is accepted for the time the messages take.
        Assert.InRange((await tenant.Expect<pRentedChunksEvent>(e => e.RentedChunks.Count > 0)).RentedChunks[0].RentTimeLeft, 47 * 3_600_000, 48 * 3_600_000);
        await tenant.Expect<pRentChunksSucceededEvent>();

        // One message serves three times: refused for the stranger, accepted for the tenant, and
        // later, with its block set to 0, sent by the friend.
        var cell = new pPutBlockAction
        {
            ChunkPosition = place.ChunkPosition,
            BlockIndex = Column.IndexOf((int)place.X, (int)place.Y + 2, (int)place.Z),
            BlockTdl = Ids.StoneId
        };
        await neighbour.Send(cell);
        Assert.Equal(ActionError.PrivateChunkRestriction, (await neighbour.Expect<pPutBlockFailedEvent>()).ErrorCode);
        await neighbour.Send(rent);
        Assert.Equal(ActionError.PrivateChunkRestriction, (await neighbour.Expect<pRentChunksFailedEvent>()).ErrorCode);
        await tenant.Send(cell);
        await neighbour.Expect<pPutBlockEvent>(e => e.BlockTdl == Ids.StoneId);

        // Who looks for land of his own is led away from here.
        await neighbour.Send(new pTeleportAction { NeedsWritableChunk = true });
        Assert.NotEqual(place.ChunkPosition, (await neighbour.Expect<pTeleportSucceededEvent>()).PlayerPosition.ChunkPosition);

        // A friend may be allowed to build, but not to take the land over.
        await tenant.Send(new pFriendshipRequestAction { TargetUserId = neighbour.Id, Permissions = 1 });
        await neighbour.Expect<pFriendshipRequestEvent>();
        await neighbour.Send(new pFriendshipReplyAction { TargetUserId = tenant.Id, IsAccepted = true, Permissions = 1 });
        await tenant.Expect<pFriendshipReplyEvent>();
        // The search for writable land has led him away, so he first has to return to the tenant
        // before he can build there.
        await neighbour.Send(new pTeleportAction { TargetUserId = tenant.Id });
        await neighbour.Expect<pTeleportSucceededEvent>();
        cell.BlockTdl = 0;
        await neighbour.Send(cell);
        await tenant.Expect<pPutBlockEvent>(e => e.BlockTdl == 0);
        await neighbour.Send(rent);
        Assert.Equal(ActionError.PrivateChunkRestriction, (await neighbour.Expect<pRentChunksFailedEvent>()).ErrorCode);
    }

    [Fact]
    public async Task HomePointsCostWhatTheGameSays()
    {
        await using var builder = await RawClient.LogInAsync(fixture.Server, "homely");
        var place = (await builder.JoinAsync(1)).Player.Position;
        // Range(2, 2) yields the heights 2 and 3: two homes above each other in the same column.
        var homes = Enumerable.Range(2, 2).Select(height => new pHomePoint
        {
            Name = $"Home {height}",
            Position = new pBlockPosition
            {
                ChunkPosition = place.ChunkPosition,
                BlockIndex = Column.IndexOf((int)place.X, (int)place.Y + height, (int)place.Z)
            },
        }).ToList();

        // The first is free, and so is the way to it; the next one has its price.
        await builder.Send(new pSetHomePointsAction { HomePoints = { homes[0] } });
        await builder.Send(new pTeleportAction { TargetChunkPosition = place.ChunkPosition, TargetBlockIndex = homes[0].Position.BlockIndex });
        await builder.Expect<pTeleportSucceededEvent>();
        // The first home is sent again along with the second and must not be charged again. Had it
        // or the teleport cost anything, the balance would be below 2350.
        await builder.Send(new pSetHomePointsAction { HomePoints = { homes } });
        Assert.Equal(2500 - 150, (await builder.Expect<pUserAccountUpdatedEvent>()).UserAccount.Coins);
    }
}
