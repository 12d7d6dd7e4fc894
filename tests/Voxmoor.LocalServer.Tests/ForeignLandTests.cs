/*
 * Checks that water, lava, growing trees and explosions beside rented or protected land leave that
 * land unchanged, and that a guest can start neither fire nor a monster where only the owner may
 * build. The tests run inside the realm's loop on a Wilderness, whose ground they set to one
 * height. They change blocks through room.Edits, call land.Rest so that the consequences play out,
 * and compare the blocks afterwards. The last test puts an owner and a guest through the same
 * calls and expects opposite answers.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Where a player may not build, nothing that he lets loose builds or digs for him.</summary>
public class ForeignLandTests(SpawnZoneFixture fixture) : IClassFixture<SpawnZoneFixture>
{
    private const int Floor = 60;

    /// <summary>Rented land, and the protected land around the place of arrival, which begins in the fourth chunk.</summary>
    [Theory]
    [InlineData(RoomKind.Creative, 2)]
    [InlineData(RoomKind.Survival, 3)]
    public async Task WhatRunsGrowsOrExplodesBesideItChangesNothingThere(long id, int chunk)
    {
        var realm = fixture.Server.Realm;
        await realm.Loop.Ask(() =>
        {
            var land = new Wilderness(realm, id, (_, _) => Floor);
            var room = land.Room;
            var foreign = land.Columns.Single(column => column.Position == new ChunkPos(chunk, 3));
            // The last block before the foreign chunk, one above the ground. Chunk 2 begins at x =
            // 32, so this is x = 31; z = 56 lies midway in chunk row 3, which reaches from 48 to
            // 63.
            var beside = new BlockPos(foreign.Position.MinX - 1, Floor + 1, 56);
            if (room.Record.IsRentable)
                realm.Accounts.Book.Land.Add(new RentedLand { Room = id, X = chunk, Z = 3, Owner = 7, Until = Clock.Now + Clock.Day });

            room.Edits.Set(beside, Ids.WaterId);
            land.Rest();
            room.Edits.Set(beside, Ids.LavaId);
            land.Rest();
            room.Edits.Set(beside, 0);
            foreach (var sapling in Enumerable.Range(0, 8))
            {
                // z runs from 48 for sapling 0 to 62 for sapling 7, so the whole row of eight
                // kinds stands at the border of the foreign chunk.
                var soil = beside + (0, -1, (sapling - 4) * 2);
                room.Edits.Set(soil, Ids.DirtWithGrassId);
                room.Edits.Set(soil.Up, Ids.SaplingId, sapling);
                room.Nature.Fertilize(soil, Ids.DirtWithGrassId, 0);
                room.Nature.GrowTree(soil.Up, sapling);
            }
            room.Explosions.Explode(Place.On(beside), 5, null);
            land.Rest();

            // Version 0 shows that the foreign column was not edited. The check after it rules out
            // an empty success: the ground under the blast must be gone, so the explosion did dig
            // on the near side.
            Assert.Equal(0, foreign.Version);
            Assert.Equal(0, room.Chunks[beside.Down].Id);
            return 0;
        });
    }

    [Fact]
    public async Task AHoleBesideTheProtectedLandFillsFromItsLake() => await fixture.Server.Realm.Loop.Ask(() =>
    {
        var land = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => Floor);
        var (room, lake) = (land.Room, new BlockPos(48, Floor, 56));
        room.Edits.Set(lake, Ids.StillWaterId);
        room.Edits.Remove(lake + (-1, 0, 0));
        land.Rest();
        // The hole at x = 47 is outside the protected chunk, so water from the lake at x = 48 may
        // run into it and arrives there as flowing water with data 1.
        Assert.Equal((Ids.WaterId, 1), room.Chunks[lake + (-1, 0, 0)]);
        return 0;
    });

    [Fact]
    public async Task OnAMapWhereOnlyItsOwnerBuildsGuestsLetNoFireOrMonsterLoose()
    {
        await using var owner = await RawClient.LogInAsync(fixture.Server, "owner");
        await using var guest = await RawClient.LogInAsync(fixture.Server, "guest");
        var realm = fixture.Server.Realm;
        await realm.Loop.Ask(() =>
        {
            var room = new Wilderness(realm, RoomKind.Survival, (_, _) => Floor).Room;
            room.Record.MergeFrom(new pRoom { Id = 99, OwnerId = owner.Id, EditPrivilege = pMapPrivilege.Owner });
            foreach (var client in new[] { owner, guest })
            {
                var player = new Player(realm.Online[client.Id], room);
                foreach (var item in new[] { Stacks.Make(Ids.FireChargeId), Stacks.Make(Ids.SpawnEggId, 1, (int)pMapEntityType.Creeper) })
                {
                    player.Inventory[player.HandSlot] = item;
                    var refusal = EntityRequests.Shoot(player, new pShootAction { Vector = new pVector { Z = 1 } });
                    Assert.Equal(client == owner ? null : ActionError.GameModeRestriction, refusal);
                }
                var creeper = new Mob(room, MobKind.All[pMapEntityType.Creeper], player.Place);
                Assert.Equal(client == owner, creeper.Apply(player, Ids.FlintAndSteelId, 0, null));
            }
            return 0;
        });
    }
}
