/*
 * Plays the round games and the boss fight on a real server and checks ranks, rewards, rules of
 * the arena and what becomes of a player's belongings. Each test starts its own server, mostly
 * with shortened times, and brings clients into a round with Play, or with LogIn and JoinAsync or
 * Enter. Clients send requests and wait for events with Expect, while With runs code on the player
 * as the server knows him. Where a test needs time to pass quickly, it ticks the room itself
 * within such a call.
 */
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Rounds;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.LocalServer.Tests.RoundServer;

namespace Voxmoor.LocalServer.Tests;

/// <summary>
/// StartAsync, Enter, Quick, Survival and Boss come from RoundServer by the static using. A Player
/// fetched through With is a live object of the server, which is why the tests go on using it
/// inside later calls.
/// </summary>
public class GamesTests
{
    /// <summary>
    /// Three players go out one after another: Ann falls, Bob is killed by what counts as Ann's
    /// explosion, and Cleo is left. The rest follows the reward along three ways: claimed by Cleo,
    /// paid to Bob when he leaves, and paid to Ann when her connection ends.
    /// </summary>
    [Fact]
    public async Task WhoFallsIsOutAndTheLastOneWins()
    {
        await using var game = await StartAsync();
        var players = await game.Play(RoundServer.SkyWars, 3);
        var (ann, bob, cleo) = (players[0], players[1], players[2]);

        // Cleo was still loading when Ann became ready.
        Assert.True((await ann.Expect<pPlayerUpdatedEvent>(e => e.Player.User.Id == cleo.Id)).Player.User.HasNickname);

        await game.Fall(ann);
        var first = await ann.Expect<pGameOverEvent>();
        // Her rank is 3 because three were still in when she fell. There is no winner yet, so she
        // may watch; once the round is decided, the second result names Cleo and no longer allows
        // it.
        Assert.Equal((3, true, pDamageType.Fall, null), (first.Rank, first.CanSpectate, first.DamageType, first.Winner));
        await ann.Send(new pRespawnAction());
        Assert.Equal(ActionError.GameModeRestriction, (await ann.Expect<pActionFailedEvent>()).ErrorCode);

        // What Ann left behind kills when she is out herself.
        var annOnServer = await game.With(ann, player => player);
        await game.With(bob, player => player.Vitals.Hurt(Vitals.Deadly, pDamageType.Explosion, attacker: annOnServer));
        var (again, lost, won) = (await ann.Expect<pGameOverEvent>(), await bob.Expect<pGameOverEvent>(), await cleo.Expect<pGameOverEvent>());
        Assert.Equal((3, 2, 1), (again.Rank, lost.Rank, won.Rank));
        // Ann gets the kill although she was already out, so her second result differs from the
        // first in this too.
        Assert.Equal((1, 0, 0), (again.Kills, lost.Kills, won.Kills));
        Assert.All([again, lost], result => Assert.Equal((false, false, cleo.Id), (result.IsWinner, result.CanSpectate, result.Winner.Id)));
        Assert.True(won.IsWinner);

        Assert.Equal(1, (await ann.Expect<pPlayerUpdatedEvent>(e => e.Player.Stats is { Wins: 1 })).Player.Stats.Games);
        await ann.Send(new pGetLeaderBoardAction { RoomId = RoundServer.SkyWars });
        var board = await ann.Expect<pLeaderBoardEvent>();
        Assert.Equal([(cleo.Id, 1, 0), (ann.Id, 0, 1), (bob.Id, 0, 1)], board.Leaders.Select(line => (line.User.Id, line.Wins, line.Deaths)));
        // The board also gives the asking player's own line. Her rating of 2 agrees with her place
        // as second in the list above.
        Assert.Equal((ann.Id, 2L), (board.Player.User.Id, board.Player.Rating));

        await cleo.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        Assert.Equal(won.Reward.Amount, (await cleo.Expect<pTaskRewardedEvent>()).Amount);
        // The same claim a second time must be refused, or one victory could be paid out again and
        // again.
        await cleo.Send(new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        Assert.Equal(ActionError.DuplicateTaskRewarding, (await cleo.Expect<pActionFailedEvent>()).ErrorCode);

        // Bob leaves without a click on his reward.
        await bob.Send(new pLeaveMapAction());
        Assert.Equal(lost.Reward.Amount, (await bob.Expect<pTaskRewardedEvent>()).Amount);

        // Ann closes the whole game.
        var coins = await game.With(ann, player => player.Account.Coins);
        await ann.Send(new pDisconnectAction());
        await ann.ExpectClosed();
        // The account is looked up in the realm, since she has no connection any more. Her coins
        // must have grown by exactly the reward that was announced when she fell.
        Assert.Equal(coins + first.Reward.Amount, await game.Server.Realm.Loop.Ask(() => game.Server.Realm.Accounts.Find(ann.Id)!.Coins));
    }

    /// <summary>
    /// The block under a player who doesn't move must vanish by itself. The position is then looked
    /// up again in the arena of the next round: the coordinates are the same, the room is another,
    /// and the TNT must be there.
    /// </summary>
    [Fact]
    public async Task TheFloorFallsUnderAPlayerWhoStandsStillAndTheNextRoundHasItBack()
    {
        await using var game = await StartAsync();
        var players = await game.Play(RoundServer.TntRun, 2);
        var under = await game.With(players[0], player => player.Place.Block.Down);
        await players[0].Expect<pPutBlockEvent>(e => e.BlockIndex == under.Index && e.BlockTdl == 0);

        // The other one is still in the old arena.
        await players[0].JoinAsync(RoundServer.TntRun);
        // Ann's joining anew takes her out of the old round, which leaves the other player as its
        // winner.
        Assert.True((await players[1].Expect<pGameOverEvent>()).IsWinner);
        Assert.Equal(Ids.TNTId, await game.With(players[0], player => player.Room.Chunks[under].Id));
    }

    /// <summary>
    /// Follows one player through three states: waiting, where a fall only sets her back; practice,
    /// recognised by the other music and a message; and the end of practice as soon as somebody
    /// else joins, when she is sent to a new round of the same game.
    /// </summary>
    [Fact]
    public async Task ALonePlayerWaitsUnharmedThenPractisesUntilASecondOneComes()
    {
        // Lonely is set to 4 here so that there is a while of waiting to fall in before practice
        // begins. Other tests set it to 0 to practise at once.
        await using var game = await StartAsync(options => options with { RoundTimes = Quick with { Lonely = 4 } });
        var ann = await game.LogIn();
        Assert.Equal("PREPARATION", (await ann.JoinAsync(RoundServer.Spleef)).Player.Music);
        await game.Fall(ann);
        await ann.Expect<pPositionChangedEvent>();
        await ann.Expect<pTextMessageEvent>(e => e.Body.Contains("Waiting for a second player"));

        await ann.Expect<pMyPlayerUpdatedEvent>(e => e.Player.Music == "EPIC");
        await ann.Expect<pTextMessageEvent>(e => e.Body.Contains("Practice: no reward"));
        await (await game.LogIn()).JoinAsync(RoundServer.Spleef);
        // She is sent out with the same room id as her next one: joining it again brings her
        // together with the newcomer.
        Assert.Equal(RoundServer.Spleef, (await ann.Expect<pMapLeftEvent>()).NextRoom.Id);
    }

    [Theory]
    [InlineData(RoundServer.HungerGames)]
    [InlineData(RoundServer.SkyWars)]
    public async Task WhatABeatenPlayerLeavesIsForWhoComesFirst(long id)
    {
        await using var game = await StartAsync();
        var players = await game.Play(id, 3);
        await game.With(players[0], player => player.Vitals.Hurt(Vitals.Deadly, pDamageType.Hit));
        Assert.Null(await game.With(players[1], player =>
        {
            // First throws if no wooden sword lies about, so this also proves that the beaten
            // player dropped one. The finder is put on the spot to have it within reach; null from
            // Pick means that nothing was refused.
            var sword = player.Room.Life.All.Values.OfType<DroppedItem>().First(item => item.Stack.Holds(Ids.WoodSwordId));
            player.Place = sword.Place;
            return ItemRequests.Pick(player, new pPickItemAction { EntityId = sword.Id, ChunkPosition = sword.Place.Chunk.ToMessage() });
        }));
    }

    /// <summary>Else nobody could sprint any more after a while, and there is nothing to eat.</summary>
    [Theory]
    [InlineData(RoundServer.Spleef, "EPIC", false)]
    [InlineData(RoundServer.TntRun, "EPIC", false)]
    [InlineData(RoundServer.HungerGames, "PREPARATION", false)]
    [InlineData(RoundServer.HungerGames, "EPIC", true)]
    [InlineData(Survival, "CALM_SURVIVAL", true)]
    public async Task OnlyWhereHungerHurtsDoesRunningMakeHungry(long id, string music, bool isHungry)
    {
        // A long wait of 600 holds a lone player in the preparation, and 0 lets the practice begin
        // at once. So the same game can be tested in both states.
        await using var game = await StartAsync(options => options with { RoundTimes = Quick with { Lonely = music == "PREPARATION" ? 600 : 0 } });
        var ann = await game.LogIn();
        await ann.JoinAsync(id);
        // The round changes state in the server's own time, so the test asks again until the
        // player is ready and the music shows the wanted state.
        while (await game.With(ann, player => !player.IsReady || player.Room.Games.Music != music))
            await Task.Delay(20, TestContext.Current.CancellationToken);
        Assert.Equal(isHungry, await game.With(ann, player =>
        {
            // A hundred seconds of sprinting, ten steps of 0.6 blocks each: 6 blocks a second, 600
            // in all. Tick gets a tick number that grows by 20 a second, and everything happens
            // within one call, without real waiting.
            for (var second = 1; second <= 100; second++)
            {
                for (var step = 0; step < 10; step++)
                    player.Vitals.Moved(player.Place with { X = player.Place.X - 0.6 }, new pPlayerMoveAction { Type = pMovementType.Sprinting });
                player.Vitals.Tick(20 * second);
            }
            return player.Vitals.Food < Vitals.Most;
        }));
    }

    /// <summary>
    /// Two players keep a round going, so the third can't take part and must be told why nothing
    /// begins for him.
    /// </summary>
    [Fact]
    public async Task WhoComesLateReadsThatTheOthersPlay()
    {
        await using var game = await StartAsync();
        await game.Play(RoundServer.HungerGames, 2);
        var late = await game.LogIn();
        await late.JoinAsync(RoundServer.HungerGames);
        await late.Expect<pTextMessageEvent>(e => e.Body.Contains("The others are still in a round"));
    }

    /// <summary>
    /// A lone player in practice is left to the shrinking zone. It must warn first, then do damage,
    /// and finally end the practice with rank 1, no reward and no game added to her score.
    /// </summary>
    [Fact]
    public async Task TheDangerZoneEndsEvenAPracticeWhichPaysNothing()
    {
        await using var game = await StartAsync(options => options with { RoundTimes = Quick with { Lonely = 0, ZoneStep = 1 } });
        var ann = (await game.Play(RoundServer.HungerGames, 1))[0];
        // Takes most of her health beforehand, so that the zone needs little time to finish her.
        await game.With(ann, player => player.Vitals.Hurt(18, pDamageType.Potion));

        // The change of label arrives as chunk data without blocks: only the mark is new, and the
        // land need not be sent again.
        await ann.Expect<pChunkDataEvent>(e => e is { Label: "warning", PackedTdls.IsEmpty: true });
        await ann.Expect<pChunkDataEvent>(e => e.Label == "damage");
        var result = await ann.Expect<pGameOverEvent>();
        Assert.Equal((pDamageType.Zone, 1, null), (result.DamageType, result.Rank, result.Reward));
        Assert.Equal(0, await game.With(ann, player => player.Account.ScoreIn(RoundServer.HungerGames).Games));
    }

    /// <summary>
    /// Islands lie in different chunks, and a zone that went by distance could reach one before
    /// another. That would be unfair, so all of them must change their label in the same second.
    /// </summary>
    [Fact]
    public async Task TheDangerZoneReachesAllIslandsAtOnce()
    {
        await using var game = await StartAsync(options => options with { RoundTimes = Quick with { ZoneStep = 1 } });
        var ann = (await game.Play(RoundServer.SkyWars, 2))[0];
        var labels = await game.With(ann, player =>
        {
            var (room, found) = (player.Room, new List<string>());
            // Collects the chunks that hold grass within five blocks of any start place. Testing
            // for grass leaves out the empty air between the islands.
            var islands = (from number in Enumerable.Range(0, Round.MostPlayers)
                           from x in Enumerable.Range(-5, 11)
                           from z in Enumerable.Range(-5, 11)
                           let ground = room.Games.StartPlace(number).Block.Down + (x, 0, z)
                           where room.Chunks[ground].Id == Ids.DirtWithGrassId
                           select ground.Chunk).Distinct().ToList();
            for (var second = 0; second < 8; second++)
            {
                // If the islands agree, this is a single label. If they don't, it becomes
                // something like "safe or warning", which the expected list at the end doesn't
                // contain.
                found.Add(string.Join(" or ", islands.Select(room.Games.LabelOf).Distinct()));
                PassSecond(room);
            }
            return found;
        });
        // Distinct keeps the order of first appearance, so the labels must come up in exactly this
        // sequence within the eight seconds.
        Assert.Equal(["safe", "warning", "damage"], labels.Distinct());
    }

    /// <summary>
    /// Somebody who steps to and fro between two blocks must not escape the melting. After twenty
    /// seconds, with a change of place each second, the ground at both ends must be air.
    /// </summary>
    [Fact]
    public async Task SnowMeltsUnderAPlayerWhoPaces()
    {
        await using var game = await StartAsync();
        var ann = (await game.Play(RoundServer.Spleef, 2))[0];
        Assert.Equal((0, 0), await game.With(ann, player =>
        {
            // Both ends are fixed before the walk, because player.Place changes in the loop and
            // can't serve as the starting point later.
            var ends = (player.Place, player.Place with { X = player.Place.X + 1 });
            for (var second = 0; second < 20; second++)
            {
                player.Place = second % 2 == 0 ? ends.Item1 : ends.Item2;
                PassSecond(player.Room);
            }
            return (player.Room.Chunks[ends.Item1.Block.Down].Id, player.Room.Chunks[ends.Item2.Block.Down].Id);
        }));
    }

    /// <summary>
    /// Ticks nothing but the room's game, twenty times. It must be called inside With, so that the
    /// server's own ticks don't run in between.
    /// </summary>
    private static void PassSecond(Room room)
    {
        for (var tick = 0; tick < 20; tick++)
            room.Games.Tick();
    }

    /// <summary>
    /// Two rules meet in the same zone: putting a block is refused there, yet moving things out of
    /// a chest must be allowed. Protection of the ground may therefore not be extended to the
    /// containers on it.
    /// </summary>
    [Fact]
    public async Task WhereTheHuntBeginsNobodyBuildsButTheChestsAreForAll()
    {
        await using var game = await StartAsync();
        var ann = (await game.Play(RoundServer.HungerGames, 2))[0];
        var under = await game.With(ann, player => player.Place.Block.Down);
        await ann.Send(new pPutBlockAction { ChunkPosition = under.Chunk.ToMessage(), BlockIndex = under.Index });
        Assert.Equal(ActionError.PermissionDenied, (await ann.Expect<pPutBlockFailedEvent>()).ErrorCode);

        var refusal = await game.With(ann, player =>
        {
            var chest = player.Room.Containers.ToRecords().First(record => player.Room.IsSpawnZone(record.ChunkPosition.ToChunk()));
            // For a chest the request carries the block index in EntityId, together with the
            // chunk. That names the container from which to take.
            return MoveRequests.Move(player, new pMoveItemsAction
            {
                From = pInventoryType.ChunkInv,
                To = pInventoryType.PlayerInv,
                ChunkPosition = chest.ChunkPosition,
                EntityId = chest.BlockIndex,
            });
        });
        Assert.Null(refusal);
    }

    /// <summary>
    /// Plants leaves high above the land before the hunt starts, then looks at where the chests
    /// came to lie. One that was set on the topmost block without regard to leaves would be found
    /// at height 111.
    /// </summary>
    [Fact]
    public async Task NoChestOfAHuntIsOutOfReachInATreetop()
    {
        const int treetop = 110;
        await using var game = await StartAsync();
        var ann = await game.LogIn();
        await ann.JoinAsync(RoundServer.HungerGames);
        await game.With(ann, player =>
        {
            // Every fourth block in both directions gets a leaf: 24 by 24 leaves over an area of
            // 96 by 96 columns.
            foreach (var cell in Around(player.Room).Where(cell => cell.X % 4 == 0 && cell.Z % 4 == 0))
                player.Room.Edits.Set(cell with { Y = treetop }, Ids.LeavesId);
        });

        await game.Play(RoundServer.HungerGames, 1);
        var chests = await game.With(ann, player =>
        {
            var chunks = player.Room.Chunks;
            // Takes the highest closed block of each column from 1 to 111 and keeps it if it is a
            // chest. The range ends one above the leaves so that a chest lying on them would be
            // seen.
            return Around(player.Room)
                .Select(cell => cell with { Y = Enumerable.Range(1, treetop + 1).Last(y => !Cells.IsOpen(chunks[cell with { Y = y }].Id)) })
                .Where(top => chunks[top].Id == Ids.ChestId).ToList();
        });
        // Without this the check after it would succeed on an empty list.
        Assert.NotEmpty(chests);
        Assert.All(chests, chest => Assert.InRange(chest.Y, 1, treetop - 1));

        static IEnumerable<BlockPos> Around(Room room) =>
            from x in Enumerable.Range(-48, 96) from z in Enumerable.Range(-48, 96) select room.SpawnPlace.Block + (x, 0, z);
    }

    /// <summary>
    /// Goes through a whole round: a hider taunts, is caught, comes back as a seeker, and the last
    /// hider's capture ends it. The first seeker gets the winner's coins and the converted one the
    /// ordinary reward.
    /// </summary>
    [Fact]
    public async Task ACaughtHiderSeeksAndOnlySeekersHit()
    {
        // A long farewell keeps the room open after the decision, so that the last hider still has
        // time to respawn and read the result.
        await using var game = await StartAsync(options => options with { RoundTimes = Quick with { Farewell = 600 } });
        var players = await game.Play(RoundServer.HideAndSeek, 3);
        foreach (var player in players)
            await player.Expect<pTextMessageEvent>(e => e.Body.Any(line => line.StartsWith("Time left")));
        var disguises = await Task.WhenAll(players.Select(client => game.With(client, player => player.Inventory[Player.HelmetSlot].Item.Type)));
        // Roles are handed out by the server, so the test has to find them out. Hiders wear one of
        // the props as a helmet; exactly one player must not.
        var seeker = Assert.Single(players.Where((_, i) => !Arena.Props.Contains(disguises[i])));
        var hiders = players.Except([seeker]).ToArray();

        await hiders[0].Send(new pHandAction { ItemSlot = 3 });
        Assert.NotNull((await seeker.Expect<pTextMessageEvent>(e => e.Sound == "hs_taunt_2")).Position);
        await hiders[0].Expect<pTextMessageEvent>(e => e.Sound == "hider_hidden");
        var seekerOnServer = await game.With(seeker, player => player);
        // Asked from the hider's side: he may not hit the seeker.
        Assert.False(await game.With(hiders[0], hider => hider.Room.MayFight(hider, seekerOnServer)));

        await Catch(hiders[0]);
        await hiders[0].Send(new pRespawnAction());
        // The iron sword in his new inventory is the sign that he has changed sides.
        await hiders[0].Expect<pInventoryUpdatedEvent>(e => e.ItemStack.Any(stack => stack.Holds(Ids.IronSwordId)));
        await Catch(hiders[1]);
        Assert.Equal(Round.WinnerCoins, (await seeker.Expect<pTaskRewardedEvent>()).Amount);
        Assert.Equal(Round.RewardCoins, (await hiders[0].Expect<pTaskRewardedEvent>()).Amount);
        // He saw nothing but the window of his death when it was announced.
        await hiders[1].Send(new pRespawnAction());
        await hiders[1].Expect<pTextMessageEvent>(e => e.Body.Contains("The seekers have won") && !e.HasSound);

        async Task Catch(RawClient hider)
        {
            // Leaves him one point of health, lets ten ticks pass and then has the seeker strike,
            // so that a single blow is enough whatever the sword does.
            await game.With(hider, player => player.Vitals.Hurt(Vitals.Most - 1, pDamageType.Potion));
            await ServerFixture.Pass(await game.With(seeker, player => player.Room), ticks: 10);
            await seeker.Send(new pHitEntityAction { EntityId = hider.Id, ChunkPosition = new pChunkPosition() });
            await hider.Expect<pEntityDamagedEvent>(e => e.EntityId == hider.Id && e.IsFatal);
        }
    }

    /// <summary>
    /// Carries five steaks and a protecting potion into the boss fight, eats into the steaks, and
    /// dies. Back home there must be four steaks, no protection any more, and the goal pending
    /// again, so that it can be started anew.
    /// </summary>
    [Fact]
    public async Task ALostBossFightCanBeBegunAgainWithWhatThePlayerStillCarries()
    {
        await using var game = await StartAsync();
        var ann = await game.LogIn();
        await ann.JoinAsync(Survival);
        await game.With(ann, player =>
        {
            player.Belongings.Protect();
            return player.Give(Stacks.Make(Ids.SteakId, 5));
        });
        // The fight is entered by making its goal active. The server answers by sending the player
        // out with the arena as her next room.
        await ann.Send(new pUpdatePlayerTaskAction { Task = new pTask { Id = Goals.Boss.Id, State = pTaskState.Active } });
        var arena = await ann.JoinAsync((await ann.Expect<pMapLeftEvent>()).NextRoom.Id);
        Assert.Equal((pGameMode.BossBeeQueen, 5), (arena.Room.GameMode, arena.Player.Inventory.ItemStacks[0].Size));
        Assert.Equal(pStatusEffectType.InventoryProtection, Assert.Single(arena.Player.StatusEffects.StatusEffects).Type);

        // The potion saves his things from one death.
        await ann.Expect<pTextMessageEvent>(e => e.Sound == "game_started");
        await game.With(ann, player =>
        {
            // Uses up one of the five steaks. The four expected at home show that the state in the
            // arena counts, and not what she had when she came.
            player.Inventory.Reduce(0);
            player.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
        });
        var back = (await ann.JoinAsync(Survival)).Player;
        Assert.Equal((4, 0), (back.Inventory.ItemStacks[0].Size, back.StatusEffects.StatusEffects.Count));
        Assert.Equal(pTaskState.Pending, back.Achievements.Tasks.Single(task => task.Id == Goals.Boss.Id).State);
    }

    /// <summary>
    /// The bread fills each main slot with 64, so the sword that the arena hands out finds no room.
    /// It must then lie in the room as the only dropped item, not vanish.
    /// </summary>
    [Fact]
    public async Task WhoComesToTheQueenWithFullPocketsFindsHisSwordAtHisFeet()
    {
        await using var game = await StartAsync();
        var ann = await game.LogIn();
        await ann.JoinAsync(Survival);
        await game.With(ann, player => player.Give(Stacks.Make(Ids.BreadId, 64 * Player.MainSlots)));
        await ann.JoinAsync(Boss);
        var sword = Assert.Single(await game.With(ann, player => player.Room.Life.All.Values.OfType<DroppedItem>().ToList()));
        Assert.Equal(Ids.StoneSwordId, sword.Stack.Item.Type);
    }

    /// <summary>
    /// The player stands 40 blocks from the arrival place while the spawner ticks 300 times.
    /// Exactly one mob must be there afterwards: the queen has not disappeared, and no other has
    /// come.
    /// </summary>
    [Fact]
    public async Task TheQueenWaitsForWhoKeepsAwayFromHer()
    {
        await using var game = await StartAsync();
        var ann = (await game.Play(Boss, 1))[0];
        Assert.Single(await game.With(ann, player =>
        {
            player.Place = player.Room.SpawnPlace with { X = player.Room.SpawnPlace.X + 40 };
            var spawner = new Spawner(player.Room);
            for (var second = 0; second < 300; second++)
                spawner.Tick();
            return player.Room.Life.Mobs.ToList();
        }));
    }

    /// <summary>Nobody sells them, and nobody fights her twice.</summary>
    [Fact]
    public async Task EachWhoBeatTheQueenGetsHerSwordAndHelmet()
    {
        await using var game = await StartAsync();
        var players = await game.Play(Boss, 3);
        // Three awkward cases for the prizes: one fighter stands far off, one is dead, and one has
        // no free slot.
        var (far, dead, full) = (await OnServer(0), await OnServer(1), await OnServer(2));
        var left = await game.With(players[0], _ =>
        {
            far.Place = far.Place with { X = far.Place.X + 30 };
            dead.Vitals.Hurt(Vitals.Deadly, pDamageType.Hit);
            for (var slot = 0; slot < Player.MainSlots; slot++)
                full.Inventory[slot] = Stacks.Make(Ids.DirtId, 64);
            var room = far.Room;
            // Single also makes sure that the queen is the only mob. The damage far exceeds what
            // is needed, and the 40 ticks after it give the room time to hand out the prizes.
            room.Life.Mobs.Single().Hurt(1000, pDamageType.Hit, full);
            for (var tick = 0; tick < 40; tick++)
                room.Tick();
            // Two slots are freed only now, so that the prizes had to be dropped first and can be
            // picked up after that.
            full.Inventory[0] = full.Inventory[1] = Stacks.Empty();
            far.Place = full.Place;
            // For each prize the other player tries first, standing at the same spot. Asked the
            // other way round, the item would be gone and the refusal would prove nothing about
            // ownership.
            return room.Life.All.Values.OfType<DroppedItem>().Where(item => item.Stack.Item.Type is Ids.BeeQueenSwordId or Ids.BeeQueenHelmetId)
                .Select(item => new pPickItemAction { EntityId = item.Id, ChunkPosition = item.Place.Chunk.ToMessage() })
                .Select(pick => (Thief: ItemRequests.Pick(far, pick), Owner: ItemRequests.Pick(full, pick))).ToList();
        });
        Assert.Equal(Enumerable.Repeat(((ActionError?)ActionError.PermissionDenied, (ActionError?)null), 2), left);
        Assert.All([far, dead, full], player => Assert.Equal((1, 1), (Count(player, Ids.BeeQueenSwordId), Count(player, Ids.BeeQueenHelmetId))));

        Task<Player> OnServer(int number) => game.With(players[number], player => player);

        static int Count(Player player, int item) => player.Inventory.Count(item, null, 0, Player.MainSlots);
    }

    [Fact]
    public async Task WhatIsBoughtInTheFightIsPartOfTheNextSaveAndSoIsTheTimePlayed()
    {
        // Bread received in the arena must appear in the record saved for Survival, because that
        // is where the player's belongings live. The time played in the arena must be written with
        // the same save.
        await using var game = await StartAsync();
        var ann = (await game.Play(Boss, 1))[0];
        await game.With(ann, player => player.Give(Stacks.Make(Ids.BreadId)));
        // Waits for the first uncounted second, so that the save has some time to add. Otherwise
        // the lower bound of 1 below could fail.
        while (await game.With(ann, player => player.UncountedSeconds) == 0)
            await Task.Delay(20, TestContext.Current.CancellationToken);
        await game.With(ann, player =>
        {
            player.Session.Realm.Saver.Save();
            Assert.Contains(pPlayer.Parser.ParseFrom(player.Account.Players[Survival]).Inventory.ItemStacks, stack => stack.Holds(Ids.BreadId));
            Assert.InRange(player.Account.ReadStats().SecondsPlayed, 1, 600);
        });
    }

    /// <summary>At each moment the server may be killed: then everybody has what was written last.</summary>
    [Fact]
    public async Task HoweverAFighterGoesHomeNothingIsLostOrThereTwice()
    {
        // With 40 emeralds each and a gift of 30, the giver must end with 10 and the taker with
        // 70. The other four keep 40, and the six together have 240 at any time.
        const int each = 40, gift = 30;
        await using var game = await StartAsync();
        var realm = game.Server.Realm;
        var clients = new RawClient[6];
        for (var i = 0; i < clients.Length; i++)
            clients[i] = await game.LogIn();
        await realm.Loop.Ask(() =>
        {
            // Written into the accounts before anybody joins, so that the players start with it
            // when they enter.
            var brought = new pPlayer { Inventory = new pInventory { ItemStacks = { Stacks.Make(Ids.IronSwordId), Stacks.Make(Ids.EmeraldId, each) } } };
            foreach (var account in realm.Accounts.All)
                account.Players[Survival] = brought.ToByteArray();
            // The last one has room for one thing more.
            brought.Inventory.ItemStacks.Add(Enumerable.Repeat(Stacks.Make(Ids.DirtId, 64), Player.MainSlots - 3));
            realm.Accounts.Find(clients[^1].Id)!.Players[Survival] = brought.ToByteArray();
            return true;
        });
        await Enter(Boss, clients);
        await clients[^1].Expect<pTextMessageEvent>(e => e.Sound == "game_started");
        var kept = await realm.Loop.Ask(() =>
        {
            var players = clients.Select(client => realm.Online[client.Id].Player!).ToArray();
            // Each one goes home in another way: the giver after the victory, the taker alive
            // before it, the quitter dead, the risen one after a respawn, the lost one through a
            // broken connection, and the last one still dead at the end.
            var (giver, taker, quitter, risen, lost, dead) = (players[0], players[1], players[2], players[3], players[4], players[5]);
            giver.Inventory.Reduce(1, gift);
            taker.Give(Stacks.Make(Ids.EmeraldId, gift));
            foreach (var player in players[2..])
                player.Vitals.Hurt(Vitals.Deadly, pDamageType.Hit);
            risen.Room.Travel.Respawn(risen, new pRespawnAction());
            realm.Absences.Begin(lost.Session);
            Check("before anybody goes");
            taker.Session.LeaveMap();
            Check("with a gift");
            quitter.Session.LeaveMap();
            Check("dead");
            giver.Room.Life.Mobs.Single().Hurt(1000, pDamageType.Hit, giver);
            giver.Room.Tick();
            Check("after the victory");
            foreach (var player in new[] { giver, risen, dead })
                player.Session.LeaveMap();
            realm.Absences.EndAll();
            Check("all");
            // The taker and the quitter are missing here because they left before the queen fell.
            // The others have her sword, and nobody's own sword is lost or doubled.
            Assert.All([giver, risen, lost, dead], player => Assert.Equal((1, 1), (Saved(player, Ids.BeeQueenSwordId), Saved(player, Ids.IronSwordId))));
            Assert.Equal(64 * (Player.MainSlots - 3), Saved(dead, Ids.DirtId));
            return players.Select(player => Saved(player, Ids.EmeraldId)).ToArray();

            // Saves and then adds up the emeralds in the saved records. If one side of the gift
            // were written without the other, the sum would be 210 or 270 and not 240. The text in
            // front shows at which step it went wrong.
            void Check(string when)
            {
                realm.Saver.Save();
                Assert.Equal($"{when}: {players.Length * each}", $"{when}: {players.Sum(player => Saved(player, Ids.EmeraldId))}");
            }
        });
        Assert.Equal([each - gift, each + gift, each, each, each, each], kept);

        // Reads the bytes that were saved and not the living inventory, because after a sudden end
        // of the server nothing else would be left.
        static int Saved(Player player, int item) => pPlayer.Parser.ParseFrom(player.Account.Players[Survival]).Inventory.ItemStacks
            .Where(stack => stack.Holds(item, null)).Sum(stack => stack.Size);
    }

    /// <summary>With his armour in the bag there would be no room for all that he had.</summary>
    [Fact]
    public async Task WhatAFighterPicksUpAfterHisDeathReturnsToItsSlotAndTheRestStaysHis()
    {
        await using var game = await StartAsync();
        var ann = (await game.Play(Boss, 1))[0];
        await game.With(ann, player =>
        {
            // A different item in each slot, armour included, so that the comparison later shows
            // both a missing item and one in the wrong slot.
            for (var slot = 0; slot < Player.Slots; slot++)
                player.Inventory[slot] = Stacks.Make(Ids.DirtId + slot);
            var brought = player.Inventory.ToMessage();
            player.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
            player.Room.Travel.Respawn(player, new pRespawnAction());
            // Picked up in reverse, so that the items can't land in their old slots merely by the
            // order of picking. The copy is needed because each pick takes an item out of the
            // room.
            Items().Reverse().ToList().ForEach(Pick);
            Assert.Equal(brought, player.Inventory.ToMessage());

            player.Room.Life.Add(new DroppedItem(player.Room, player.Place, Stacks.Make(Ids.DirtId, 64)) { Owner = (player.Id, 0) });
            Pick(Items().Single());
            // Slot 0 holds one dirt and takes 63 more. Of the 64 on the ground one is left over,
            // and it must still belong to her.
            Assert.Equal((1, player.Id), (Items().Single().Stack.Size, Items().Single().Describe().OwnerId));

            IEnumerable<DroppedItem> Items() => player.Room.Life.All.Values.OfType<DroppedItem>();

            void Pick(DroppedItem item)
            {
                player.Place = item.Place;
                Assert.Null(ItemRequests.Pick(player, new pPickItemAction { EntityId = item.Id, ChunkPosition = item.Place.Chunk.ToMessage() }));
            }
        });
    }

    /// <summary>
    /// The winner is dead and each of his slots was full, so sword and helmet can't be put away.
    /// They must follow him from room to room as dropped items that are his alone, and stay until
    /// he has space.
    /// </summary>
    [Fact]
    public async Task PrizesWithoutRoomWaitAtTheWinnersFeetAtHome()
    {
        await using var game = await StartAsync();
        var players = await game.Play(Boss, 2);
        await game.With(players[0], player =>
        {
            for (var slot = 0; slot < Player.Slots; slot++)
                player.Inventory[slot] = Stacks.Make(Ids.DirtId, 64);
            player.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
            player.Room.Life.Mobs.Single().Hurt(1000, pDamageType.Hit, player);
            player.Room.Tick();
        });
        // He may also go to her again before he goes home.
        foreach (var room in (long[])[Boss, Boss, Survival, Survival])
        {
            await Enter(room, players);
            var friend = await game.With(players[1], player => player);
            await game.With(players[0], player =>
            {
                // The friend is refused for lack of permission, the owner for lack of room. Two
                // entries each time also show that neither prize was lost or doubled on the way.
                Assert.Equal([ActionError.PermissionDenied, ActionError.PermissionDenied], Pick(friend));
                Assert.Equal([ActionError.NotEnoughInventorySpace, ActionError.NotEnoughInventorySpace], Pick(player));
                // He goes 20 blocks away before the next change of room, so that the prizes are
                // left lying behind him and must be brought to his feet again.
                player.Place = player.Place with { X = player.Place.X + 20 };
            });
        }
        await game.With(players[0], player =>
        {
            foreach (var prize in Prizes(player))
            {
                // 144000 ticks, which is two hours at 20 a second: ordinary waiting must not make
                // a prize disappear.
                for (var hour = 0; hour < 2 * 60 * 60 * 20; hour++)
                    prize.Tick(1);
            }
            // Dying empties his full pockets, and after the respawn both prizes can be picked up
            // at last.
            player.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
            player.Room.Travel.Respawn(player, new pRespawnAction());
            Assert.Equal([null, null], Pick(player));
        });

        static List<DroppedItem> Prizes(Player player) =>
            [.. player.Room.Life.All.Values.OfType<DroppedItem>().Where(item => BossFight.Prizes.Contains(item.Stack.Item.Type))];

        // Tries to pick up each prize where the player stands; null stands for success. Prizes
        // returns a list of its own, so taking items out of the room doesn't disturb the walk.
        static List<ActionError?> Pick(Player player) => Prizes(player).ConvertAll(item =>
            ItemRequests.Pick(player, new pPickItemAction { EntityId = item.Id, ChunkPosition = item.Place.Chunk.ToMessage() }));
    }

    /// <summary>
    /// Stopping the server removes both players from the round, which must not be mistaken for a
    /// victory or a defeat: no coins are paid and no game is counted.
    /// </summary>
    [Fact]
    public async Task ARoundThatEndsWithTheServerCountsForNobody()
    {
        await using var game = await StartAsync();
        await game.Play(RoundServer.SkyWars, 2);
        var coins = game.Server.Realm.Accounts.All.Sum(account => account.Coins);
        await game.Server.DisposeAsync();
        Assert.Equal(coins, game.Server.Realm.Accounts.All.Sum(account => account.Coins));
        // A player who has no score for this game yet counts as 0.
        Assert.Equal(0, game.Server.Realm.Accounts.All.Sum(account => account.FindScore(RoundServer.SkyWars)?.Games ?? 0));
    }

    /// <summary>
    /// Plays five short rounds with the same two players and notes who seeks. Comparing each round
    /// with the next gives four pairs, and in none of them may the seeker be the same.
    /// </summary>
    [Fact]
    public async Task TwoPlayersTakeTurnsAsTheSeeker()
    {
        await using var game = await StartAsync();
        RawClient[] players = [await game.LogIn(), await game.LogIn()];
        var seekers = new List<RawClient>();
        while (seekers.Count < 5)
        {
            await Enter(RoundServer.HideAndSeek, players);
            // The first slot is empty until the roles are given. After that an iron sword in it
            // marks the seeker, and anything else means that the other player seeks.
            while (!await game.With(players[0], player => !player.Inventory[0].IsEmpty()))
                await Task.Delay(20, TestContext.Current.CancellationToken);
            seekers.Add(await game.With(players[0], player => player.Inventory[0].Holds(Ids.IronSwordId)) ? players[0] : players[1]);
            // Both leave and wait for the confirmation, so that the next Enter brings them into a
            // new round and not back into this one.
            foreach (var player in players)
            {
                await player.Send(new pLeaveMapAction());
                await player.Expect<pMapLeftEvent>();
            }
        }
        Assert.All(seekers.Zip(seekers.Skip(1)), turns => Assert.NotEqual(turns.First, turns.Second));
    }

    [Theory]
    [InlineData(RoundServer.HideAndSeek)]
    [InlineData(RoundServer.Spleef)]
    [InlineData(RoundServer.HungerGames)]
    [InlineData(RoundServer.HungerGames, 196)]
    [InlineData(RoundServer.TntRun)]
    [InlineData(RoundServer.SkyWars)]
    [InlineData(Boss)]
    public async Task EveryStartPlaceHasGroundToStandOnAndRoomAbove(long id, long seed = 15)
    {
        // On both lands trees hang over the place where the hunt begins; on the other one snow lies on them.
        await using var game = await StartAsync(options => options with { Seed = seed });
        await game.Server.Realm.Loop.Ask(() =>
        {
            var room = game.Server.Realm.Rooms.Find(id)!;
            // Takes as many start places as a round can have players, since each number may be
            // given out. Distinct places keep two players from starting inside each other.
            var cells = Enumerable.Range(0, Round.MostPlayers).Select(number => room.Games.StartPlace(number).Block).ToList();
            Assert.Distinct(cells);
            // The block below must be closed, to stand on, and the cell itself open.
            Assert.All(cells, cell => Assert.Equal((false, true), (IsOpen(cell.Down), IsOpen(cell))));
            // Leaves are closed too and would pass the check above, yet a player would then start
            // in a treetop.
            Assert.DoesNotContain(cells, cell => room.Chunks[cell.Down].Id == Ids.LeavesId);
            return true;

            // The data is needed besides the id, because whether a block is open can depend on it.
            bool IsOpen(BlockPos cell) => room.Chunks[cell] is var (id, data) && Cells.IsOpen(id, data);
        });
    }
}
