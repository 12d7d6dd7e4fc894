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

    /// <summary>His client then logs in anew and joins the next round by itself.</summary>
    [Fact]
    public async Task WhoseRoundBeganWithoutHimCannotGoOnThere()
    {
        await using var game = await RoundServer.StartAsync(options => options with { RoundTimes = RoundServer.Quick with { Countdown = 2 } });
        RawClient[] players = [await game.LogIn(), await game.LogIn(), await game.LogIn()];
        await RoundServer.Enter(RoundServer.SkyWars, players);
        await players[0].DisposeAsync();
        await players[1].Expect<pTextMessageEvent>(e => e.Sound == "game_started");

        await using var back = await Restore(game, players[0].Id, players[0].SessionSecret);
        await back.Expect<pRestoreUserSessionFailedEvent>();
    }

    [Fact]
    public async Task WhoIsOutIsKnownByNameAfterALostLine()
    {
        await using var game = await RoundServer.StartAsync();
        var players = await game.Play(RoundServer.SkyWars, 4);
        var (ann, bob, cleo) = (players[0], players[1], players[2]);
        await game.Fall(ann);
        await ann.Expect<pGameOverEvent>();

        await ann.DisposeAsync();
        await cleo.Expect<pPlayerRemovedEvent>(e => e.UserId == ann.Id);
        cleo.Forget();
        await using var annAgain = await Restore(game, ann.Id, ann.SessionSecret);
        await AssertKnowsAnn(cleo);

        await bob.DisposeAsync();
        await using var bobAgain = await Restore(game, bob.Id, bob.SessionSecret);
        await bobAgain.Expect<pRoomDataEvent>();
        await bobAgain.Send(new pActivatePlayerAction());
        await bobAgain.Send(new pHandAction { Gesture = HandGesture.NoGesture });
        await AssertKnowsAnn(bobAgain);

        async Task AssertKnowsAnn(RawClient client)
        {
            var first = (await client.Expect<pPlayerUpdatedEvent>(e => e.Player.User.Id == ann.Id)).Player;
            Assert.Equal((true, true, 0), (first.User.HasNickname, first.HasHealth, first.Health));
        }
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
