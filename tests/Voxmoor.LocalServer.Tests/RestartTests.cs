/*
 * Proves that the world survives the end of the server: blocks, containers, animals, pending
 * events, time, weather, rents and closed player maps. Most tests start a server on a temporary
 * folder, change the map on the server's loop, dispose the server and start another one on the
 * same folder. Disposal comes before the next start, since the second server reads what the first
 * has left. Two tests do without a server and let Book.Reopen correct dates after the computer's
 * clock has jumped. The last one makes saving impossible and expects a warning.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class RestartTests
{
    /// <summary>What a player has built, filled and tamed is still there after the server was stopped; a lost chunk costs only itself.</summary>
    [Fact]
    public async Task AMapOutlivesTheServer()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-restart").FullName;
        // Kept outside the servers' scopes, because the place must be found again after the
        // restart.
        World.BlockPos at;
        LocalGameServer second;
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            await using var client = await RawClient.LogInAsync(server, "settler");
            await client.JoinAsync(2, radius: 1);
            at = await server.Realm.Loop.Ask(() =>
            {
                var player = server.Realm.Online[client.Id].Player!;
                // Eight blocks above the player, clear of the ground, so that nothing of the
                // landscape can be taken for what was built.
                var (room, spot) = (player.Room, player.Place.Block + (0, 8, 0));
                for (var i = 0; i < 3; i++)
                    room.Edits.Set(spot + (i, -1, 0), Ids.DiamondBlockId);
                foreach (var (offset, id) in ((int, int)[])[(0, Ids.ChestId), (1, Ids.FurnaceId)])
                {
                    room.Edits.Set(spot + (offset, 0, 0), id, 2);
                    // Built follows the setting of the block, since the next lines count on a
                    // container at each of the two places.
                    room.Built(player, spot + (offset, 0, 0), id);
                }
                room.Containers.At(spot)!.Slots[4] = Stacks.Make(Ids.DiamondId, 9);
                var furnace = room.Containers.At(spot + (1, 0, 0))!.Slots;
                (furnace[0], furnace[1]) = (Stacks.Make(Ids.IronOreId, 2), Stacks.Make(Ids.CoalId));
                var dog = new Mob(room, MobKind.All[pMapEntityType.Wolf], player.Place);
                room.Life.Add(dog);
                // The zombie is there to be left out: after the restart the wolf must be the only
                // creature in the room.
                room.Life.Add(new Mob(room, MobKind.All[pMapEntityType.Zombie], player.Place));
                // Earlier servers kept names with all the blanks around them.
                dog.Apply(player, Ids.NameTagId, 0, "Rex" + new string(' ', 99));
                return spot;
            });
            // Started while the first server still runs on the same folder.
            second = await ServerFixture.StartAsync(folder);
            await ServerFixture.Pass(server.Realm.Online[client.Id].Player!.Room, 20);
        }

        // The second one came when the folder was taken: it may not overwrite what the first has left.
        await using (second)
            await (await RawClient.LogInAsync(second, "stranger")).DisposeAsync();
        // Only the settler may be in the file. An entry for the stranger would mean that the
        // second server had written into the folder.
        Assert.Single(JsonNode.Parse(File.ReadAllBytes(Path.Combine(folder, "accounts.json")))!["Accounts"]!.AsObject());
        // The intact files must be tried first, as the cutting can't be undone.
        foreach (var isWhole in new[] { true, false })
        {
            foreach (var chunk in isWhole ? [] : Directory.GetFiles(folder, "*.chunk*", SearchOption.AllDirectories))
                File.WriteAllBytes(chunk, File.ReadAllBytes(chunk)[..40]);
            await using var server = await ServerFixture.StartAsync(folder);
            var seen = await server.Realm.Loop.Ask(() =>
            {
                var room = server.Realm.Rooms.Find(RoomKind.Survival)!;
                var mob = Assert.Single(room.Life.Mobs);
                return (room.Chunks[at.Down].Id, room.Containers.At(at)?.Slots[4].Size, mob.Name, room.Chunks[at + (1, 0, 0)].Id);
            });
            // With the chunk lost, both blocks read as 0 and the chest is gone, hence null for its
            // stack. The wolf is still there, so the animals must not depend on the chunk's file.
            Assert.Equal(isWhole ? (Ids.DiamondBlockId, 9, "Rex", Ids.FurnaceActiveId) : (0, null, "Rex", 0), seen);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>What waits for its moment goes on waiting, although only the land and the animals themselves are saved.</summary>
    [Fact]
    public async Task WhatIsDueOutlivesTheServer()
    {
        // In ticks, twenty to a second: a calf grows up after ten minutes (12000), wool grows back
        // after 90 seconds (1800).
        const int grown = 20 * 60 * 10, shorn = 20 * 90, spruce = 1;
        var folder = Directory.CreateTempSubdirectory("voxmoor-due").FullName;
        // Fixed at the first start and reused at the second, where the player might stand
        // elsewhere.
        World.BlockPos floor = default;
        // The first pass builds and sets things going, the second only waits for their outcome.
        // Both server and client are disposed at the end of a pass, also when continue leaves it
        // early.
        for (var start = 0; start < 2; start++)
        {
            await using var server = await ServerFixture.StartAsync(folder);
            await using var client = await RawClient.LogInAsync(server, "settler");
            await client.JoinAsync(2, radius: 1);
            var player = await server.Realm.Loop.Ask(() => server.Realm.Online[client.Id].Player!);
            var room = player.Room;
            if (start == 0)
                floor = player.Place.Block + (-6, 12, -6);
            var (lever, door, button, lamp, torch) = (floor + (0, 1, 0), floor + (1, 1, 0), floor + (4, 1, 0), floor + (8, 1, 0), floor + (0, 2, 4));
            var (observer, water, leaf, sand) = (floor + (4, 1, 4), floor + (8, 1, 8), floor + (4, 2, 12), floor + (10, 1, 13));
            if (start == 0)
            {
                await Do(() =>
                {
                    // A stone floor one block wider than the devices on it, so that they have
                    // support and water and sand have something to land on.
                    for (var x = -1; x < 12; x++)
                    {
                        for (var z = -1; z < 14; z++)
                            room.Edits.Set(floor + (x, 0, z), Ids.StoneId);
                    }

                    // 8 is the bit of a lever that is on, so the iron door beside it has to open.
                    room.Edits.Set(lever, Ids.LeverId, 5 | 8);
                    room.Edits.Put(door, Ids.IronDoorId, 1, 0);
                    room.Edits.Set(button, Ids.StoneButtonId, 5);
                    // The detector next to the lamp lights it by day; the second pass turns the
                    // lamp off by skipping to the night.
                    room.Edits.Set(lamp + (1, 0, 0), Ids.DaylightDetectorId);
                    room.Edits.Set(lamp, Ids.RedstoneLampOffId);
                    room.Edits.Set(observer, Ids.ObserverId, 3);
                    // This torch feeds the block on which it stands, and so goes on and off.
                    foreach (var (stone, wire) in new[] { ((0, -1, 0), (0, -1, 1)), ((1, -1, 0), (1, 0, 0)), ((1, -2, 1), (1, -1, 1)) })
                    {
                        room.Edits.Set(torch + stone, Ids.StoneId);
                        room.Edits.Set(torch + wire, Ids.RedstoneDustBlockId);
                    }

                    room.Edits.Set(torch, Ids.RedTorchOnId, 5);
                    room.Edits.Set(leaf, Ids.LeavesId, spruce);
                    // The log keeps the leaf alive until it is dug below.
                    room.Edits.Set(leaf.Down, Ids.WoodId);
                });
                // The circuits must have settled first, or the second pass could not tell a saved
                // state from one that was never reached.
                await Until(() => IsOpen(door) && Id(lamp) == Ids.RedstoneLampOnId);
                await Do(() =>
                {
                    // From here on, things are begun that need time to finish. The server is
                    // stopped while they are due, and the second pass expects the button to be
                    // back at its resting data of 5.
                    room.Switches.Use(player, button, Ids.StoneButtonId, 5);
                    // A change beside the observer sets off its pulse; afterwards its data must
                    // return to 3.
                    room.Edits.Set(observer + (0, 0, 1), Ids.StoneId);
                    room.Edits.Set(observer + (0, 0, -1), Ids.StoneId);
                    room.Edits.Set(water, Ids.WaterId);
                    room.Dug(player, leaf.Down, Ids.WoodId);
                    // The leaf is still packed with its plain data: that it is about to decay must
                    // not show in the chunk's bytes.
                    Assert.Equal((Ids.LeavesId, spruce), World.ChunkPacker.Unpack(room.Chunks.PackNow(leaf.Chunk).Bytes)![leaf.Index]);
                    // Shot straight down onto the floor. The arrow comes back after the restart as
                    // a dropped item, not as a projectile.
                    room.Life.Add(new Projectile(room, pMapEntityType.Arrow, Place.On(floor + (2, 3, 9)), (0, -1, 0), player, null, 2));
                    // Starts nine blocks above its target and is saved in mid-air, so it has to
                    // finish the fall on the next server.
                    room.Life.Add(new FallingBlock(room, Place.On(sand + (0, 9, 0)), Ids.SandId, 0));
                    Add(pMapEntityType.Pig).Load[0] = Stacks.Make(Ids.SaddleId);
                    var horse = Add(pMapEntityType.Horse);
                    horse.Load[5] = Stacks.Make(Ids.DiamondId);
                    // Far more than the horse can bear: what it carries must drop, and the diamond
                    // must lie there after the restart.
                    horse.Hurt(1000, pDamageType.Fall, null);
                    foreach (var (type, name, ticks) in new[] { (pMapEntityType.Cow, "Calf", grown), (pMapEntityType.Sheep, "Sheep", shorn) })
                    {
                        var animal = Add(type, isBaby: ticks == grown);
                        animal.Apply(player, Ids.NameTagId, 0, name);
                        animal.Apply(player, Ids.ShearsId, 0, null);
                        // Stops one tick short, at 11999 for the calf and 1799 for the sheep, so
                        // the last step is left to the second server. It starts at 20 and ticks
                        // the animal directly, without the rest of the room.
                        for (var tick = 20; tick < ticks; tick++)
                        {
                            // Put back before each tick, so that the animal can't wander off
                            // during thousands of them.
                            animal.Place = player.Place;
                            animal.Tick(tick);
                        }
                    }
                });
                // An arrow can be picked up once it has landed; stopping earlier would save it in
                // flight.
                await Until(() => room.Life.All.Values.Any(being => being is Projectile { IsPickable: true }));
                continue;
            }

            await Until(() => Data(button) == 5);
            await Until(() => Data(observer) == 3);
            // Off and then on again: seeing both states shows that the torch still blinks, where
            // one alone could be a frozen remainder.
            await Until(() => Id(torch) == Ids.RedTorchOffId);
            await Until(() => Id(torch) == Ids.RedTorchOnId);
            await Until(() => Id(water + (2, 0, 0)) == Ids.WaterId);
            await Until(() =>
            {
                // The highest possible tick count makes the decay due at once, instead of after a
                // long wait.
                room.Foliage.Tick(int.MaxValue);
                return Id(leaf) == 0;
            });
            await Until(() => Id(sand) == Ids.SandId);
            // Used with its saved data, the lever goes off, and the door must follow it: the two
            // still work together after the restart.
            await Do(() => room.Switches.Use(player, lever, Ids.LeverId, Data(lever)));
            await Until(() => !IsOpen(door));
            await Do(() => room.Clock.SkipTo(15000));
            await Until(() => Id(lamp) == Ids.RedstoneLampOffId);
            await Until(() => room.Life.Mobs.Any(mob => mob.IsSaddled));
            await Until(() => room.Life.All.Values.OfType<DroppedItem>().Any(item => item.Stack.Item.Type == Ids.DiamondId));
            await Until(() => room.Life.All.Values.OfType<DroppedItem>().Any(item => item.Stack.Item.Type == Ids.ArrowId));
            await Until(() => room.Life.Mobs.Any(mob => mob is { Name: "Sheep", IsSheared: false }));
            await Until(() => room.Life.Mobs.Any(mob => mob is { Name: "Calf", IsBaby: false }));

            int Id(World.BlockPos at) => room.Chunks[at].Id;
            int Data(World.BlockPos at) => room.Chunks[at].Data;
            // 4 is the bit of an open door.
            bool IsOpen(World.BlockPos at) => (Data(at) & 4) != 0;

            Mob Add(pMapEntityType type, bool isBaby = false)
            {
                var mob = new Mob(room, MobKind.All[type], player.Place, isBaby);
                room.Life.Add(mob);
                return mob;
            }

            // Ask wants a result, so work that has none returns 0.
            Task Do(Action work) => server.Realm.Loop.Ask(() =>
            {
                work();
                return 0;
            });

            // Asks on the server's loop, then waits 20 ms before the next try, so the loop is free
            // to tick in between. After 1000 vain repeats, at least 20 seconds, the assertion
            // fails and shows the source text of the condition as its message.
            async Task Until(Func<bool> isDone, [CallerArgumentExpression(nameof(isDone))] string what = "")
            {
                for (var i = 0; !await server.Realm.Loop.Ask(isDone); i++)
                {
                    Assert.True(i < 1000, what);
                    await Task.Delay(20);
                }
            }
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Neither the menu nor a new start takes the day from a player, spares him the night, or makes his things vanish.</summary>
    [Fact]
    public async Task TheTimeOfAMapGoesOnWhereTheLastPlayerLeftIt()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-day").FullName;
        Sky left = default;
        for (var start = 0; start < 2; start++)
        {
            await using var server = await ServerFixture.StartAsync(folder);
            var room = await server.Realm.Loop.Ask(() => server.Realm.Rooms.Find(RoomKind.Survival)!);
            if (start == 0)
            {
                room.Clock.SkipTo(12000);
                room.SetWeather(pWeatherState.Thunder);
                left = room.Sky;
                room.Life.Drop(Stacks.Make(Ids.BreadId), room.SpawnPlace);
            }
            // Trivial at the first start. At the second it compares the loaded room with the sky
            // that was left behind by the last visit before the stop.
            Assert.Equal(left, room.Sky);
            for (var visit = 0; visit < 2; visit++)
            {
                var before = room.Clock.Ticks;
                await using var client = await RawClient.LogInAsync(server, "guest");
                await client.JoinAsync(room.Id, radius: 0);
                var time = await client.Expect<pPingEvent>();
                // A tick lasts 50 ms, so the server's time divided by 50 plus the offset gives the
                // tick of the map. It must lie within a second of the value read before the login.
                Assert.InRange(time.TicksOffset + (time.ServerTime / 50), before, before + 20);
                await ServerFixture.Pass(room, 4);
                // Exactly one loaf: it has neither vanished with the time nor been doubled by the
                // loading.
                Assert.Single(room.Life.All.Values.OfType<DroppedItem>());
                await client.Send(new pLeaveMapAction());
                await client.Expect<pMapLeftEvent>();
                left = room.Sky;
                // The clock runs while somebody is there, but a short visit may cost no more than
                // 600 ticks, half a minute.
                Assert.InRange(room.Clock.Ticks, before + 2, before + 600);
                await server.Realm.Loop.Ask(() =>
                {
                    // Longer than anything lies on the ground.
                    for (var until = room.Ticks + (20 * 60 * 6); room.Ticks < until;)
                        room.Tick();
                    return 0;
                });
                Assert.Equal(left, room.Sky);
            }
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The computer's date was wrong before or is now.</summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(100, 7)]
    [InlineData(-365, 0)]
    public void AJumpOfTheDateCostsNobodyHisLandOrHisNextBonus(int days, int counted)
    {
        // A gap of 3 days since the last writing counts in full. After 100 days only 7 count, so
        // the dates move forward by 93. A book from a year in the future counts as written just
        // now.
        var written = Clock.Now - (days * Clock.Day);
        var account = new Account { BonusTakenAt = written };
        var land = new RentedLand { Until = written };
        var book = new Book { WrittenAt = written, Accounts = { [1] = account }, Land = { land }, FreeLandChanges = { ["0 0"] = written } };
        book.Reopen();
        // Three decimals of a day are about a minute and a half, which leaves room for the time
        // the test itself takes.
        foreach (var date in (ReadOnlySpan<long>)[account.BonusTakenAt, land.Until, book.FreeLandChanges["0 0"]])
            Assert.Equal(counted, Math.Round((Clock.Now - date) / (double)Clock.Day, 3));
    }

    /// <summary>A computer whose clock has no battery.</summary>
    [Fact]
    public void ADateThatIsLostNowAndThenCostsNothingEither()
    {
        const int decades = 9000;
        var book = new Book { Land = { new RentedLand { Until = Clock.Now + (10 * Clock.Day) } } };
        // Each jump forward only makes up for those back before it: 9000 after -9000, then 9001
        // after -9000 and -1. So none may cost even the seven days that a lone jump forward does.
        foreach (var days in (ReadOnlySpan<int>)[-decades, decades, -decades, -1, decades + 1])
        {
            // The clock's jump is simulated by moving the book the other way. For 9000 days the
            // land seems to have ended 8990 days ago, and Reopen must bring back the ten days.
            book.WrittenAt = Clock.Now - (days * Clock.Day);
            book.Land[0].Until -= days * Clock.Day;
            book.Reopen();
            Assert.Equal(10, Math.Round((book.Land[0].Until - Clock.Now) / (double)Clock.Day, 3));
        }
    }

    [Fact]
    public async Task APlayersMapIsClosedOnceItIsEmptyAndSavedAndOpensAsItWas()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-closed").FullName;
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            var (loop, rooms) = (server.Realm.Loop, server.Realm.Rooms);
            await using var client = await RawClient.LogInAsync(server, "owner");
            await client.Send(new pCreateRoomAction { Room = new pRoom { Name = "Island", TemplateId = 2 } });
            var id = (await client.Expect<pRoomCreatedEvent>()).Room.Id;
            await client.JoinAsync(id);
            var at = await loop.Ask(() => server.Realm.Online[client.Id].Player!.Place.Block + (0, 8, 0));
            await loop.Ask(() =>
            {
                var room = rooms.Find(id)!;
                room.Edits.Set(at, Ids.DiamondBlockId);
                var arrow = new Projectile(room, pMapEntityType.Arrow, Place.On(at.Up), (0, -1, 0), room.Players[client.Id], null, 2);
                room.Life.Add(arrow);
                // Ticked by hand until it has landed, so an arrow lies on the map when it is saved
                // and closed.
                while (!arrow.IsPickable)
                    arrow.Tick(0);
                return 0;
            });
            Assert.Equal(1, await CountOpen());
            await client.Send(new pLeaveMapAction());
            await client.Expect<pMapLeftEvent>();
            // Empty, but its changes are not saved yet: closing it now would lose them.
            Assert.Equal(1, await CountOpen());
            // Ask hands back the task of the save as its result; Unwrap waits for that one too, so
            // the map is written before the next count.
            await loop.Ask(server.Realm.Saver.Save).Unwrap();
            Assert.Equal(0, await CountOpen());
            // No instance is open at this point, so Find has to load the map from what was saved.
            Assert.Equal(Ids.DiamondBlockId, await loop.Ask(() => rooms.Find(id)!.Chunks[at].Id));

            // Tries to close empty maps before it counts, so each call is both the attempt and the
            // check.
            Task<int> CountOpen() => loop.Ask(() =>
            {
                rooms.CloseEmpty();
                return rooms.Instances(id).Count();
            });
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task WhoBuildsIsToldWhenNothingCanBeSaved()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-full").FullName;
        // A file where the maps should be fails as a full disk does.
        File.WriteAllText(Path.Combine(folder, "maps"), "");
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            await using var client = await RawClient.LogInAsync(server, "builder");
            await client.JoinAsync(2, radius: 1);
            await server.Realm.Loop.Ask(() =>
            {
                var player = server.Realm.Online[client.Id].Player!;
                player.Room.Edits.Set(player.Place.Block + (0, 8, 0), Ids.DiamondBlockId);
                // The failed save must not throw, or the test would end here; it has to reach the
                // players as a warning.
                return server.Realm.Saver.Save();
            }).Unwrap();
            Assert.Equal(Saver.FailureWarning.In("en"), (await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.Chat)).Body.Single());
        }

        Directory.Delete(folder, recursive: true);
    }
}
