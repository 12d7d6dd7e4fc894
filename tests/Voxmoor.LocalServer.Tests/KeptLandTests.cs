/*
 * Guards the land generator against changes that would alter existing maps. For each map it makes
 * a fixed set of untouched chunks, hashes their blocks in a fixed order and compares the start of
 * the hash with a recorded one. Three cases are built-in rooms, and three are maps of players'
 * own, registered first with a template.
 */
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Google.Protobuf;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>A saved map holds only the chunks that have changed. All others are made anew, also by later versions of the game.</summary>
public class KeptLandTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private const long Own = 1009;
    private const int Flat = 1, Hills = 2;

    [Theory]
    [InlineData(RoomKind.Creative, null, pGameMode.Creative, "5CDCDE77A2E27350")]
    [InlineData(RoomKind.Survival, null, pGameMode.Survival, "FAA10F35CC5D46D9")]
    [InlineData(RoomKind.SurvivalPro, null, pGameMode.Survival, "350AD9A19EC47A4A")]
    [InlineData(Own, Flat, pGameMode.Creative, "F05EC8AE92E2AD96")]
    [InlineData(Own + 1, Flat, pGameMode.Survival, "0CE7E92B44D77753")]
    [InlineData(Own + 2, Hills, pGameMode.Survival, "71093DE864A64348")]
    public async Task TheLandOfSavedMapsStaysWhatItIs(long id, int? template, pGameMode mode, string checksum)
    {
        var realm = fixture.Server.Realm;
        var land = await realm.Loop.Ask(() =>
        {
            // The room must be in the book before Find looks for it. Built-in rooms have no
            // template and skip this.
            if (template is { } chosen)
                realm.Accounts.Book.Rooms[id] = new pRoom { Id = id, TemplateId = chosen, GameMode = mode }.ToByteArray();
            return (SavedLand)realm.Rooms.Find(id)!.Land;
        });
        // Close enough together to meet nearly every kind of tree and house.
        var places = from x in Enumerable.Range(-10, 21) from z in Enumerable.Range(-10, 21) select new ChunkPos(x * 3, z * 3);
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        // Chunks are made in parallel, but AsOrdered hands them on in sequence, without which the
        // hash would vary between runs. There are 21 × 21 = 441, from -30 to 30 on both axes.
        foreach (var column in places.AsParallel().AsOrdered().Select(land.MakeUntouched))
        {
            sum.AppendData(MemoryMarshal.AsBytes<short>(column.Ids));
            sum.AppendData(column.Data);
        }
        // The recorded checksums have 16 hex digits, so the first 8 bytes of the hash are
        // compared.
        var now = Convert.ToHexString(sum.GetHashAndReset())[..checksum.Length];
        Assert.True(now == checksum, $"The land of map {id} has changed ({now}). Existing maps need their old land: on them, what players have built would "
            + "stand in another one, cut off at the chunks' edges. Give the new land only to maps that are made from now on.");
    }
}
