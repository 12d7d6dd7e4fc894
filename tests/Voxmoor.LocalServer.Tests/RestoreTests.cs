/*
 * Tests what becomes of a player whose connection breaks: who may take up the session again, what
 * he is told, and how his round goes on without him. Most tests let a RoundServer play a round,
 * break off one client, then call Restore with the user's id and session secret. Cut also waits
 * until another player has seen the loss. Pass runs the room's ticks by hand while the missing
 * player's client stays silent, so long absences take no real time; it is called inside game.With,
 * on the server's side.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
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

        // A wrong secret is refused and must do no harm: the real owner can still restore the
        // session right after it.
        await using var thief = await Restore(game, lost.Id, lost.SessionSecret + 1);
        await thief.Expect<pRestoreUserSessionFailedEvent>();

        // The server hasn't even noticed the loss.
        await using var back = await Restore(game, lost.Id, lost.SessionSecret);
        var restored = await back.Expect<pRestoreUserSessionSucceededEvent>();
        Assert.Equal((true, RoundServer.Survival), (restored.IsOnMap, restored.UserAccount.User.Room.Id));
        var map = await back.Expect<pRoomDataEvent>();
        // He stands where he was, with nine chunks around him, three by three, though he hasn't
        // asked to join again.
        Assert.Equal((place, 9, "CALM_SURVIVAL"), (map.Player.Position, map.SubscribedChunks.Count, map.Player.Music));
        // The new connection replaces the old one, which the server has to close itself.
        await lost.ExpectClosed();

        // A successful restore uses the secret up; the next one needs the new secret that comes
        // with the success.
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
        // With the other one fallen, the absent player is the last in the round and so its winner.
        await game.Fall(players[1]);
        await players[1].Expect<pGameOverEvent>();

        await using var back = await Restore(game, players[0].Id, players[0].SessionSecret);
        var result = await back.Expect<pGameOverEvent>();
        // The reward must still be open to him after his return, in the amount that the end of the
        // round has named.
        await back.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        Assert.Equal((true, result.Reward.Amount), (result.IsWinner, (await back.Expect<pTaskRewardedEvent>()).Amount));
    }

    /// <summary>His client then logs in anew and joins the next round by itself.</summary>
    [Fact]
    public async Task WhoseRoundBeganWithoutHimCannotGoOnThere()
    {
        // The countdown leaves time to break a line before the start. Three players enter, so two
        // remain to begin the round.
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
        // Four players, so that the round still goes on when Ann is out and Bob has lost his line.
        var players = await game.Play(RoundServer.SkyWars, 4);
        var (ann, bob, cleo) = (players[0], players[1], players[2]);
        await game.Fall(ann);
        await ann.Expect<pGameOverEvent>();

        await ann.DisposeAsync();
        await cleo.Expect<pPlayerRemovedEvent>(e => e.UserId == ann.Id);
        // Cleo already has news of Ann from before; only what arrives after the return may count.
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
            // HasHealth together with Health 0 means that the zero is really sent, not just left
            // out: Ann is shown by name and as out.
            var first = (await client.Expect<pPlayerUpdatedEvent>(e => e.Player.User.Id == ann.Id)).Player;
            Assert.Equal((true, true, 0), (first.User.HasNickname, first.HasHealth, first.Health));
        }
    }

    [Fact]
    public async Task APlayerWhoStaysAwayLosesHisRoundAndHisSession()
    {
        // One second of absence is allowed here, so the loss of the round and of the session can
        // be awaited in real time.
        await using var game = await RoundServer.StartAsync(options => options with { AbsenceSeconds = 1 });
        var players = await game.Play(RoundServer.SkyWars, 2);
        await players[0].DisposeAsync();
        Assert.True((await players[1].Expect<pGameOverEvent>()).IsWinner);

        await using var late = await Restore(game, players[0].Id, players[0].SessionSecret);
        await late.Expect<pRestoreUserSessionFailedEvent>();
    }

    /// <summary>The floor goes from under him, and the danger zone hurts him.</summary>
    [Theory]
    [InlineData(RoundServer.Spleef, true)]
    [InlineData(RoundServer.Spleef, false)]
    [InlineData(RoundServer.TntRun, true)]
    [InlineData(RoundServer.TntRun, false)]
    [InlineData(RoundServer.HungerGames, true)]
    [InlineData(RoundServer.SkyWars, true)]
    public async Task WhoIsThereWinsAgainstWhoseLineIsCutOrWhoseGameHangs(long id, bool isCut)
    {
        await using var game = await RoundServer.StartAsync(options => options with { RoundTimes = RoundServer.Quick with { ZoneStep = 1 } });
        var players = await game.Play(id, 2);
        // Fetched before the cut, since the player in the room is still needed when his client is
        // gone.
        var away = await game.With(players[0], player => player);
        // Without the cut the connection stays open and only the silence of the client counts
        // against him.
        if (isCut)
            await Cut(players[0], players[1]);
        await game.With(players[1], here =>
        {
            // Leaves a player in full health a single point, so that any harm from a fall or the
            // zone ends his round within the 40 seconds.
            away.Vitals.Hurt(Vitals.Most - 1, pDamageType.Potion);
            Pass(seconds: 40, here, away);
        });
        var result = await players[1].Expect<pGameOverEvent>();
        Assert.Equal((true, players[1].Id), (result.IsWinner, result.Winner.Id));
    }

    /// <summary>Nobody can find him while he is away.</summary>
    [Fact]
    public async Task TheLastHiderDoesNotWinByPullingThePlug()
    {
        await using var game = await RoundServer.StartAsync(options => options with { RoundTimes = RoundServer.Quick with { Seeking = 5 } });
        var players = await game.Play(RoundServer.HideAndSeek, 2);
        // The server deals out the roles, so the test has to ask which of the two is seeking.
        var (seeker, hider) = await game.With(players[0], player => player.Session.HasJustSought) ? (players[0], players[1]) : (players[1], players[0]);
        var away = await game.With(hider, player => player);
        await Cut(hider, seeker);
        // Ten seconds outlast the five of the search. A hider still present at its end would have
        // won; an absent one must not.
        await game.With(seeker, here => Pass(seconds: 10, here, away));
        await seeker.Expect<pTextMessageEvent>(e => e.Body.Contains("The seekers have won"));
    }

    [Fact]
    public async Task AShortCutCostsNoMoreThanItsSeconds()
    {
        await using var game = await RoundServer.StartAsync();
        var players = await game.Play(RoundServer.TntRun, 2);
        var (away, start) = await game.With(players[0], player => (player, player.Place));
        await Cut(players[0], players[1]);
        // Four seconds without his client: the floor gives way and he sinks by 10 to 20 blocks,
        // but is not out and can go on from there.
        await game.With(players[1], here => Pass(seconds: 4, here, away));

        await using var back = await Restore(game, players[0].Id, players[0].SessionSecret);
        var player = (await back.Expect<pRoomDataEvent>()).Player;
        Assert.InRange(Place.Of(player.Position).Y, start.Y - 20, start.Y - 10);
    }

    /// <summary>The wall beside him doesn't hold him; the lowest rung of a ladder does.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(Ids.LadderId, true)]
    public async Task WhoPullsThePlugAsHeFallsFallsOnUnlessHeClimbs(int id, bool isHeld)
    {
        await using var game = await RoundServer.StartAsync();
        var players = await game.Play(RoundServer.SkyWars, 2);
        var away = await game.With(players[0], player => player);
        await Cut(players[0], players[1]);
        await game.With(players[1], here =>
        {
            // 17 blocks to the side of the spawn, where only the blocks set here can hold him.
            var (chunks, at) = (away.Room.Chunks, away.Room.SpawnPlace.Block + (17, 0, 0));
            chunks.Set(at, id, 0);
            for (var depth = 0; depth < 20; depth++)
                chunks.Set(at + (-1, -depth, 0), Ids.StoneId, 0);
            // 0.3 from the edge of the cell he touches the wall on its left, which reaches 20
            // blocks down. He must slide past it, not stand on it.
            var start = away.Place = Place.On(at) with { X = at.X + 0.3, Y = at.Y + 0.1 };
            Pass(seconds: 5, here, away);
            // On the ladder he may not move at all; without it his fall decides the round for the
            // other player.
            Assert.Equal(isHeld, away.Place == start);
        });
        if (!isHeld)
            Assert.True((await players[1].Expect<pGameOverEvent>()).IsWinner);
    }

    /// <summary>His client tells a lower place: his head must fit into the map.</summary>
    [Fact]
    public async Task WhoStandsStillOnTheTopmostBlocksDoesNotFall()
    {
        await using var game = await RoundServer.StartAsync();
        var players = await game.Play(RoundServer.SkyWars, 2);
        await game.With(players[1], here =>
        {
            var (room, still) = (here.Room, here.Room.Players[players[0].Id]);
            var top = room.SpawnPlace.Block with { Y = Column.Height - 1 } + (17, 0, 0);
            room.Chunks.Set(top, Ids.StoneId, 0);
            // His feet are 1.801 below the upper end of the map, and so 0.801 below the underside
            // of the stone he stands on. He must still count as standing, exactly where he is.
            var start = still.Place = Place.On(top) with { Y = Column.Height - 1.801 };
            Pass(seconds: 1, here, still);
            Assert.Equal(start, still.Place);
        });
    }

    [Fact]
    public async Task WhoseRoundEndsBeforeHisMapIsBackIsKnownByNameToo()
    {
        await using var game = await RoundServer.StartAsync();
        var players = await game.Play(RoundServer.Spleef, 3);
        await Cut(players[0], players[1]);
        players[1].Forget();
        await using var back = await Restore(game, players[0].Id, players[0].SessionSecret);
        // He has received the map but not reported himself active, and the round ends in just this
        // gap.
        await back.Expect<pRoomDataEvent>();
        await game.With(players[1], here => Pass(seconds: 40, here, here.Room.Players[players[0].Id]));

        await back.Expect<pGameOverEvent>();
        // Both directions are checked: he learns the name of the one who stayed, and that one
        // learns his, with a health of 0.
        await back.Expect<pPlayerUpdatedEvent>(e => e.Player.User is { HasNickname: true } user && user.Id == players[1].Id);
        var first = (await players[1].Expect<pPlayerUpdatedEvent>(e => e.Player.User.Id == players[0].Id)).Player;
        Assert.Equal((true, 0), (first.User.HasNickname, first.Health));
    }

    /// <summary>The key of the taunt in his hand would do nothing.</summary>
    [Fact]
    public async Task AHiderComesBackWithAnEmptyHand()
    {
        // Lonely is set to 0 so that the round starts with a single player.
        await using var game = await RoundServer.StartAsync(options => options with { RoundTimes = RoundServer.Quick with { Lonely = 0, Hiding = 2 } });
        var hider = (await game.Play(RoundServer.HideAndSeek, 1))[0];
        await hider.Send(new pHandAction { ItemSlot = 2 });
        await hider.Expect<pTextMessageEvent>(e => e.Body.Any(line => line.StartsWith("Time left")));

        await using var back = await Restore(game, hider.Id, hider.SessionSecret);
        var secret = (await back.Expect<pRestoreUserSessionSucceededEvent>()).SessionSecret;
        Assert.Equal(0, (await back.Expect<pRoomDataEvent>()).Player.HandSlot);
        // Choosing a slot sets off the taunt. Had he come back with the slot still in his hand,
        // choosing it again would be no change.
        await back.Send(new pHandAction { ItemSlot = 3 });
        await back.Expect<pTextMessageEvent>(e => e.Sound == "hs_taunt_2");

        // The taunt was chosen after the first return, so the second one shows that the hand is
        // emptied each time. It needs the secret given out by the first.
        await using var again = await Restore(game, hider.Id, secret);
        Assert.Equal(0, (await again.Expect<pRoomDataEvent>()).Player.HandSlot);
    }

    /// <summary>
    /// Returns only when the witness has been told, so the server knows of the loss before the test
    /// goes on. The witness must be in the same room.
    /// </summary>
    private static async Task Cut(RawClient client, RawClient witness)
    {
        await client.DisposeAsync();
        await witness.Expect<pPlayerRemovedEvent>(e => e.UserId == client.Id);
    }

    /// <summary>One player stays where he is, as his client tells again and again. That of the other has long been silent.</summary>
    private static void Pass(int seconds, Player here, Player away)
    {
        // A last movement at time 0 makes the client look silent for ages, whether or not its line
        // is cut.
        away.MovedAt = 0;
        var place = here.Place;
        // Twenty ticks make a second of the game; they run one after another without waiting.
        for (var tick = 0; tick < 20 * seconds; tick++)
        {
            (here.Place, here.MovedAt) = (place, Clock.Now);
            here.Room.Tick();
        }
    }

    /// <summary>
    /// Opens a new connection and sends the request without reading the answer, so the caller
    /// decides whether success or failure is expected. The protocol version has to go first. The
    /// caller owns the client and disposes it.
    /// </summary>
    private static async Task<RawClient> Restore(RoundServer game, long id, long secret)
    {
        var client = await RawClient.ConnectAsync(game.Server);
        await client.Send(new pSetupProtocolAction { ProtocolVersion = 164 });
        await client.Send(new pRestoreUserSessionAction { UserId = id, SessionSecret = secret });
        return client;
    }
}
