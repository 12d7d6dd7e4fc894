using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class GamesTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task WhoFallsIsOutAndTheLastOneWins()
    {
        await using var ann = await RawClient.LogInAsync(fixture.Server, "runner a");
        await using var bob = await RawClient.LogInAsync(fixture.Server, "runner b");
        var place = (await ann.JoinAsync(9)).Player.Position;
        await bob.JoinAsync(9);

        await ann.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.Alert);
        await ann.Expect<pTextMessageEvent>(e => e.Body[0].EndsWith(" 2"));

        // The floor goes behind whoever walks on it.
        await ann.Send(new pPlayerMoveAction { PlayerPosition = place, Duration = 100 });
        Assert.Equal(0, (await bob.Expect<pPutBlockEvent>()).BlockTdl);
        place.Y = 45;
        await ann.Send(new pPlayerMoveAction { PlayerPosition = place, Duration = 100 });
        place.Y = 30;
        await ann.Send(new pPlayerMoveAction { PlayerPosition = place, Duration = 100 });
        var lost = await ann.Expect<pGameOverEvent>();
        var won = await bob.Expect<pGameOverEvent>();
        Assert.Equal((false, 2, true, 1), (lost.IsWinner, lost.Rank, won.IsWinner, won.Rank));

        Assert.Equal(1, (await ann.Expect<pPlayerUpdatedEvent>(e => e.Player.Stats is { Wins: 1 })).Player.Stats.Games);
        await ann.Send(new pGetLeaderBoardAction { RoomId = 9 });
        var board = await ann.Expect<pLeaderBoardEvent>();
        Assert.Equal([(bob.Id, 1, 0), (ann.Id, 0, 1)], board.Leaders.Select(line => (line.User.Id, line.Wins, line.Deaths)));
        Assert.Equal((ann.Id, 2L), (board.Player.User.Id, board.Player.Rating));

        await bob.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        Assert.Equal(won.Reward.Amount, (await bob.Expect<pTaskRewardedEvent>()).Amount);
        await bob.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        Assert.Equal(ActionError.DuplicateTaskRewarding, (await bob.Expect<pActionFailedEvent>()).ErrorCode);
    }

    [Fact]
    public async Task NobodyBuildsWhereTheHuntBegins()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "hunter");
        var joined = await client.JoinAsync(7);
        var place = joined.Player.Position;
        Assert.True(joined.Room.ShowSpawnBorder);
        await client.Send(new pPutBlockAction
        {
            ChunkPosition = place.ChunkPosition,
            BlockIndex = Column.IndexOf((int)place.X, (int)place.Y - 1, (int)place.Z)
        });
        Assert.Equal(ActionError.PermissionDenied, (await client.Expect<pPutBlockFailedEvent>()).ErrorCode);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(10)]
    [InlineData(11)]
    public async Task EveryModeHasGroundToStandOn(long room)
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, $"visitor of {room}");
        var place = (await client.JoinAsync(room)).Player.Position;
        var below = await fixture.Server.Realm.Loop.Ask(
            () => fixture.Server.Realm.Online[client.Id].Player!.Room.Chunks[Play.Rooms.Place.Of(place).Block.Down]);
        Assert.NotEqual(0, below.Id);
    }
}
