using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class RestoreTests
{
    [Fact]
    public async Task OnlyTheLatestSecretRestoresASession()
    {
        await using var game = await RoundServer.StartAsync();
        var lost = await game.LogIn();
        var place = (await lost.JoinAsync(RoundServer.Survival)).Player.Position;

        await using var thief = await Restore(game, lost.Id, lost.SessionSecret + 1);
        await thief.Expect<pRestoreUserSessionFailedEvent>();

        // The server hasn't even noticed the loss.
        await using var back = await Restore(game, lost.Id, lost.SessionSecret);
        var restored = await back.Expect<pRestoreUserSessionSucceededEvent>();
        Assert.Equal((true, RoundServer.Survival), (restored.IsOnMap, restored.UserAccount.User.Room.Id));
        var map = await back.Expect<pRoomDataEvent>();
        Assert.Equal((place, 9, "CALM_SURVIVAL"), (map.Player.Position, map.SubscribedChunks.Count, map.Player.Music));
        await lost.ExpectClosed();

        await using var late = await Restore(game, lost.Id, lost.SessionSecret);
        await late.Expect<pRestoreUserSessionFailedEvent>();
    }

    [Fact]
    public async Task APlayerWhoComesBackLearnsHowHisRoundEnded()
    {
        await using var game = await RoundServer.StartAsync();
        var players = await game.Play(RoundServer.SkyWars, 2);
        await players[0].DisposeAsync();
        await players[1].Expect<pPlayerRemovedEvent>();
        await game.Fall(players[1]);
        await players[1].Expect<pGameOverEvent>();

        await using var back = await Restore(game, players[0].Id, players[0].SessionSecret);
        var result = await back.Expect<pGameOverEvent>();
        await back.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        Assert.Equal((true, result.Reward.Amount), (result.IsWinner, (await back.Expect<pTaskRewardedEvent>()).Amount));
    }

    [Fact]
    public async Task APlayerWhoStaysAwayLosesHisRoundAndHisSession()
    {
        await using var game = await RoundServer.StartAsync(options => options with { AbsenceSeconds = 1 });
        var players = await game.Play(RoundServer.SkyWars, 2);
        await players[0].DisposeAsync();
        Assert.True((await players[1].Expect<pGameOverEvent>()).IsWinner);

        await using var late = await Restore(game, players[0].Id, players[0].SessionSecret);
        await late.Expect<pRestoreUserSessionFailedEvent>();
    }

    private static async Task<RawClient> Restore(RoundServer game, long id, long secret)
    {
        var client = await RawClient.ConnectAsync(game.Server);
        await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        await client.Send(new pRestoreUserSessionAction { UserId = id, SessionSecret = secret });
        return client;
    }
}
