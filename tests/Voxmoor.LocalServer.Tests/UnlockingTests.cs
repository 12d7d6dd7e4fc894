/*
 * Drives a client through three things that are closed at first: the next step of an achievement,
 * the portals to the corners of the map, and getting up again after death in lava. Each test first
 * shows the closed state, then changes the game directly on the realm's loop or by a message, and
 * waits for the event that reports the change. The fixture's server is shared by the tests, so
 * each logs in under a name of its own.
 */
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>What is closed to a player until he has done something, or because of what he did.</summary>
public class UnlockingTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task TheNextStepOfAnAchievementOpensWhenTheOneBeforeIsDone()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "archer");
        var tasks = (await client.JoinAsync(RoundServer.Survival)).Player.Achievements.Tasks;
        Assert.Equal(pTaskState.Locked, tasks.Single(task => task.Id == "shoot_hostile_mob_2").State);

        await fixture.Server.Realm.Loop.Ask(() =>
        {
            var player = fixture.Server.Realm.Online[client.Id].Player!;
            // Counts one monster as shot without a fight, which is enough to finish the first
            // step. The 0 returned below only gives Ask a result.
            player.Room.Progress.Count(player, pTaskType.Shoot, Deeds.Monster);
            return 0;
        });
        var next = (await client.Expect<pAchievementEvent>(e => e.Task.Id == "shoot_hostile_mob_2")).Task;
        // Progress 0 shows that the shot that finished the first step is not counted for the
        // second as well.
        Assert.Equal((pTaskState.Pending, 0), (next.State, next.Progress));
    }

    [Fact]
    public async Task PortalsLeadToACornerOfTheMapOnceThePlayerHasBeenThere()
    {
        var (client, player) = await fixture.Enter("wanderer");
        await using (client)
        {
            await client.Send(new pGetMapRegionsAction());
            // Template 0 marks the regions that are still closed, four of them before the player
            // has been anywhere.
            Assert.Equal(4, (await client.Expect<pMapRegionsEvent>()).Regions.Count(region => region.TemplateId == 0));
            await player.Room.Realm.Loop.Ask(() =>
            {
                // X below and Z above zero, so the region that opens must have a centre with the
                // same signs.
                player.Room.Travel.Put(player, Place.On(new BlockPos(-200, 100, 200)));
                return 0;
            });
            await client.Send(new pGetMapRegionsAction());
            // Asking for both coordinates to differ from zero leaves out regions on the axes.
            // Single also fails if a second corner has opened.
            var opened = (await client.Expect<pMapRegionsEvent>()).Regions.Single(region => region is { TemplateId: > 0, Center: { X: not 0, Z: not 0 } });
            Assert.True(opened is { Center: { X: < 0, Z: > 0 }, PlayersCount: 1 });
        }
    }

    [Fact]
    public async Task NobodyGetsUpInTheLavaThatKilledHim()
    {
        var (client, player) = await fixture.Enter("bather");
        await using (client)
        {
            // The contact with lava is what the client reports; the block at that place stays as
            // it is.
            await client.Send(new pPlayerMoveAction { PlayerPosition = player.Place.ToMessage(), BodyContacts = new pBodyContacts { InLava = true } });
            await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player is { HasCanRespawn: true, CanRespawn: false });
            await client.Send(new pRespawnAction { Position = player.Place.Block.ToMessage() });
            Assert.Equal(ActionError.InvalidPlayerPosition, await client.ExpectRefusal());
            await client.Send(new pLeaveMapAction());
            // Leaving and joining again must not be a way around the refusal.
            Assert.False((await client.JoinAsync(player.Room.Id)).Player.CanRespawn);
            await client.Send(new pActivatePlayerAction());
            // Without a position the choice is the server's, so the update has to name one.
            await client.Send(new pRespawnAction());
            await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player is { Health: > 0, CanRespawn: true, Position: not null });
        }
    }
}
