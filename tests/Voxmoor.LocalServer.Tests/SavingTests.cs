/*
 * Checks that saved state survives a killed server, a save that breaks off and damaged files. The
 * diamond tests follow one path: Settle gives a player 64 diamonds and a chest, Change alters the
 * game and saves it, Kill copies the folder, Damage may spoil that copy, and Restart runs a server
 * on it and counts the diamonds. Settle has to come before Restart, because it sets the chest's
 * place that Restart looks up. The account and chunk stores are also driven directly, without a
 * server.
 */
using System.Text.Json.Nodes;
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>A copy of the folder is what a killed server leaves behind.</summary>
public sealed class SavingTests : IDisposable
{
    /// <summary>
    /// The inventory slot that holds the diamonds. Settle fills it and Restart counts it, so a test
    /// that moves diamonds must use the same slot.
    /// </summary>
    private const int Pocket = 20;

    private readonly string _root = Directory.CreateTempSubdirectory("voxmoor-saving").FullName;
    private BlockPos _chest;

    /// <summary>
    /// The running folder and its copy lie side by side under one root, so the recursive search in
    /// Kill does not run into its own copy.
    /// </summary>
    private string Folder => Path.Combine(_root, "running");
    private string Copy => Path.Combine(_root, "killed");

    public void Dispose() => Directory.Delete(_root, recursive: true);

    /// <summary>The second save moves diamonds from the pocket to the chest and the ground, and breaks off at one of its files.</summary>
    [Theory]
    [InlineData("accounts.json.next", "64 0 0")]
    [InlineData("unfinished-save.new", "64 0 0")]
    [InlineData("accounts.json", "0 57 7")]
    [InlineData("nothing", "0 57 7")]
    public async Task ASaveThatBreaksOffHoldsWhollyOrNotAtAll(string blocked, string diamonds)
    {
        // The block ends before Restart, so this server is gone by then. What it writes while
        // closing lands in the running folder and cannot touch the copy already taken.
        await using (var server = await ServerFixture.StartAsync(Folder))
        {
            await using var client = await Settle(server);
            // A directory under the file's name keeps a file from being written there. The name
            // "nothing" is the control case, in which the save is expected to go through.
            var obstacle = Path.Combine(Folder, blocked);
            File.Delete(obstacle);
            Directory.CreateDirectory(obstacle);
            await Change(server, client, player =>
            {
                // 57 in the chest and 7 on the ground make up the 64 taken from the pocket. A save
                // that held by halves would show as a mixture, such as 64 57 7 or 0 0 0.
                player.Inventory[Pocket] = Stacks.Empty();
                player.Room.Containers.At(_chest)!.Slots[0] = Stacks.Make(Ids.DiamondId, 57);
                player.Room.Life.Drop(Stacks.Make(Ids.DiamondId, 7), player.Place);
            });
            await Kill(server);
        }

        // Kill copies files and no directories, so the obstacle is missing from the copy. With
        // accounts.json blocked, the restart has to reach 0 57 7 without that file, and without
        // logging anything.
        Assert.Equal((diamonds, null), await Restart());
    }

    /// <summary>The save that broke off is finished by the next, which must also write what is again as it was before.</summary>
    [Fact]
    public async Task WhatIsPickedUpAfterASaveBrokeOffDoesNotLieThereAgain()
    {
        await using (var server = await ServerFixture.StartAsync(Folder))
        {
            await using var client = await Settle(server);
            var obstacle = Path.Combine(Folder, "accounts.json");
            File.Delete(obstacle);
            Directory.CreateDirectory(obstacle);
            await Change(server, client, player =>
            {
                player.Inventory[Pocket] = Stacks.Empty();
                player.Room.Life.Drop(Stacks.Make(Ids.DiamondId, 64), player.Place);
            });
            // The way must be free before the next Change, or its save would break off as well.
            Directory.Delete(obstacle);
            await Change(server, client, player =>
            {
                // The list is a snapshot, so that removing items does not disturb the enumeration.
                // Afterwards the pocket holds 64 and the ground nothing, just as Settle saved it.
                // If the drop from the broken save came through, Restart would count 64 0 64.
                player.Room.Life.All.Values.OfType<DroppedItem>().ToList().ForEach(item => player.Room.Life.Remove(item));
                player.Inventory[Pocket] = Stacks.Make(Ids.DiamondId, 64);
            });
            await Kill(server);
        }

        Assert.Equal(("64 0 0", null), await Restart());
    }

    [Fact]
    public void WhateverChangesInTheAccountsIsSavedAndOnlyOnce()
    {
        using var files = new SaveFolder(Folder, new Log(null));
        var store = new AccountStore(Folder, files);
        var account = store.Book.Accounts[1] = new Account();
        for (var coins = 1; coins <= 2; coins++)
        {
            // Nothing is called on the store here, so it has to find the change by itself when
            // asked for what is unsaved.
            account.Coins = coins;
            // What was never written, as after a failure, is still to be saved.
            Assert.Single(store.Unsaved());
            files.Write([.. store.Unsaved()]);
            Assert.Empty(store.Unsaved());
            // A second store on the same folder reads the coins back from disk, not from the
            // memory of the first.
            Assert.Equal(coins, new AccountStore(Folder, files).Find(1)!.Coins);
        }

        // This save breaks off, and may still be finished later.
        account.Coins = 3;
        Assert.Single(store.Unsaved());
        // Two coins are what the last round wrote, yet the account still counts as unsaved: the 3
        // was handed out in between and could reach the disk later.
        account.Coins = 2;
        Assert.Single(store.Unsaved());
    }

    /// <summary>Chunks are only copied when somebody changes them before they are written.</summary>
    [Fact]
    public void AChunkIsWrittenAsItWasWhenTheSaveBegan()
    {
        using var files = new SaveFolder(Folder, new Log(null));
        using var workers = new Workers(new Log(null));
        var land = new SavedLand(new Arena(pGameMode.Creative, 1), Path.Combine(Folder, "map"), files);
        var chunks = new ChunkStore(land, workers, new ChunkPos(0, 0), new ChunkPos(1, 0));
        // With chunks 16 blocks wide, x = 3 lies in chunk 0 and x = 19 in chunk 1, so each block
        // has a chunk of its own and one can change without the other.
        BlockPos changed = new(3, 90, 3), left = new(19, 90, 3);
        foreach (var at in (ReadOnlySpan<BlockPos>)[changed, left])
            chunks.Set(at, Ids.GlassId, 1);
        // ToList makes the save begin here. A lazy Select would run inside Write, after the edits
        // below, and the test would prove nothing.
        var save = chunks.Unsaved().Select(land.Save).ToList();
        // Asking once more what there is to save changes nothing.
        chunks.Unsaved().Select(land.Save).ToList();
        // Two edits follow the start of the save: the first meets a chunk that is still to be
        // written, the second must not spoil what was kept for that write. Sand, the later one, is
        // what the next save holds.
        foreach (var id in (ReadOnlySpan<int>)[Ids.StoneId, Ids.SandId])
            chunks.Set(changed, id, 0);
        files.Write(save);
        Assert.Equal([(Ids.GlassId, 1), (Ids.GlassId, 1)], Read());
        Assert.Equal(changed.Chunk, Assert.Single(chunks.Unsaved()).Position);
        files.Write([.. chunks.Unsaved().Select(land.Save)]);
        Assert.Equal([(Ids.SandId, 0), (Ids.GlassId, 1)], Read());

        // Each read opens a new store over just the one chunk, so the answer comes from what was
        // written and not from the blocks in memory.
        IEnumerable<(int, int)> Read() => new[] { changed, left }.Select(at => new ChunkStore(land, workers, at.Chunk, at.Chunk)[at]);
    }

    /// <summary>It stands in the house beside the arrival. Earlier servers saved only what was in it.</summary>
    [Fact]
    public async Task AChestThatCameWithTheLandIsSavedWithWhatIsInIt()
    {
        var chest = new BlockPos(-54, 65, -6);
        // The second start finds the contents of the chest saved but no chunk files, as they are
        // deleted at the end of the first. The chest must be written again although its contents
        // stay the same.
        for (var start = 0; start < 2; start++)
        {
            await using (var server = await ServerFixture.StartAsync(Folder))
                await server.Realm.Loop.Ask(() => server.Realm.Rooms.Find(RoomKind.Survival)!.Containers.At(chest)!.Slots[0] = Stacks.Make(Ids.DiamondId));
            using var files = new SaveFolder(Folder, new Log(null));
            var map = Path.Combine(Folder, "maps", "shared-2-seed-4");
            // The land underneath is an Arena and not the survival map, so that the chest has to
            // come from the saved chunk. The 4 in the folder's name is the seed that
            // ServerFixture.StartAsync sets.
            Assert.Equal(Ids.ChestId, new SavedLand(new Arena(pGameMode.Creative, 1), map, files).Make(chest.Chunk).Ids[chest.Index]);
            Directory.GetFiles(map, "*.chunk").ToList().ForEach(File.Delete);
        }
    }

    [Theory]
    [InlineData("accounts.json", "cut")]
    [InlineData("accounts.json", "no accounts")]
    [InlineData("accounts.json", "cut player")]
    [InlineData("containers", "empty")]
    [InlineData("containers", "zeros")]
    [InlineData("*.chunk", "cut")]
    [InlineData("*.chunk", "checksum")]
    public async Task ADamagedFileIsPutAsideAndItsSpareCopyIsTaken(string file, string damage)
    {
        // The pattern accounts.json leaves the spare copy alone, since its name goes on after
        // that. The first restart must give notice and put the bad file aside; the second gives
        // none, which shows that the repair itself was saved.
        await Leave();
        Damage(file, damage);
        Assert.Equal(("64 0 0", Saver.RestoredNotice.In("en")), await Restart());
        Assert.NotEmpty(Directory.GetFiles(Copy, "*.damaged", SearchOption.AllDirectories));
        Assert.Equal(("64 0 0", null), await Restart());
    }

    [Fact]
    public async Task ARecordThatIsDamagedInBothCopiesCostsOnlyItself()
    {
        var id = await Leave();
        // The star takes in the spare copy too. The diamonds are lost with the player's record,
        // but the account keeps its id and the chest still stands.
        Damage("accounts.json*", "cut player");
        Assert.Equal(("0 0 0", Saver.LossNotice.In("en")), await Restart());
        Assert.Equal($"{id}", Assert.Single(JsonNode.Parse(File.ReadAllBytes(Path.Combine(Copy, "accounts.json")))!["Accounts"]!.AsObject()).Key);
    }

    [Theory]
    [InlineData("root.pem", "empty")]
    [InlineData("root.pem", "cut")]
    [InlineData("root.pem", "foreign")]
    [InlineData("server.pfx", "zeros")]
    public async Task CertificatesThatNoClientWouldTrustAreMadeAnew(string file, string damage)
    {
        var (folder, other) = (Path.Combine(Copy, "certificates"), Certificates.LoadOrCreate(Folder));
        var first = Certificates.LoadOrCreate(folder).Server.Thumbprint;
        // Loading an intact folder twice must give the same certificate. Without this check, a
        // server that made new ones at each start would pass as well.
        Assert.Equal(first, Certificates.LoadOrCreate(folder).Server.Thumbprint);
        // The foreign root is a sound certificate from another folder, so it can be read but does
        // not belong to the server's own. The login at the end is the check for each case.
        if (damage == "foreign")
            File.Copy(other.RootPath, Path.Combine(folder, file), overwrite: true);
        else
            Damage(file, damage);
        await using var server = await ServerFixture.StartAsync(Copy);
        await using var client = await RawClient.LogInAsync(server, "guest");
    }

    /// <summary>A player on the map with 64 diamonds and an empty chest, saved.</summary>
    private async Task<RawClient> Settle(LocalGameServer server)
    {
        var client = await RawClient.LogInAsync(server, "settler");
        await client.JoinAsync(2, radius: 0);
        await Change(server, client, player =>
        {
            // Change saves after this, so 64 0 0 is the state that a broken save falls back to.
            // Other methods use the container at this place without a null check, so it must exist
            // from here on.
            _chest = player.Place.Block + (0, 8, 0);
            player.Room.Edits.Set(_chest, Ids.ChestId, 2);
            player.Room.Built(player, _chest, Ids.ChestId);
            player.Inventory[Pocket] = Stacks.Make(Ids.DiamondId, 64);
        });
        return client;
    }

    private async Task<long> Leave()
    {
        await using var server = await ServerFixture.StartAsync(Folder);
        await using var client = await Settle(server);
        await Kill(server);
        return client.Id;
    }

    /// <summary>
    /// The change and the start of the save run in one turn of the game's loop, so nothing comes
    /// between them. Unwrap makes the caller wait for the save as well, not just for that turn.
    /// </summary>
    private static Task Change(LocalGameServer server, RawClient client, Action<Player> change) => server.Realm.Loop.Ask(() =>
    {
        change(server.Realm.Online[client.Id].Player!);
        return server.Realm.Saver.Save();
    }).Unwrap();

    /// <summary>
    /// Holding the loop while it waits and copies keeps the game from changing anything meanwhile.
    /// File.Copy does not overwrite, so a test can call this once.
    /// </summary>
    private Task<bool> Kill(LocalGameServer server) => server.Realm.Loop.Ask(() =>
    {
        server.Realm.Saver.Writing.Wait();
        foreach (var file in Directory.GetFiles(Folder, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith("in-use")))
        {
            var target = Path.Combine(Copy, Path.GetRelativePath(Folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        return true;
    });

    /// <returns>The diamonds in the pocket, in the chest and on the ground, and what the player is told.</returns>
    private async Task<(string Diamonds, string? Notice)> Restart()
    {
        // An empty log means that no notice is due, so the client does not wait for one. Any line
        // logged makes the test expect a notification.
        var log = new List<string>();
        await using var server = await LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = Copy, HasMobs = false, Log = log.Add });
        await using var client = await RawClient.LogInAsync(server, "settler");
        await client.JoinAsync(2, radius: 0);
        var diamonds = await server.Realm.Loop.Ask(() =>
        {
            var player = server.Realm.Online[client.Id].Player!;
            var dropped = player.Room.Life.All.Values.OfType<DroppedItem>().Sum(item => item.Stack.Size);
            return $"{player.Inventory[Pocket].Size} {player.Room.Containers.At(_chest)!.Slots[0].Size} {dropped}";
        });
        return (diamonds, log.Count == 0 ? null : (await client.Expect<pNotificationEvent>()).Body);
    }

    /// <summary>
    /// Files that do not match are left alone, and no match at all goes unnoticed here. A damage
    /// without an arm of its own ends in CutPlayer, which needs JSON; "checksum" inverts the last
    /// byte, such as 0x0F to 0xF0.
    /// </summary>
    private void Damage(string pattern, string damage)
    {
        foreach (var file in Directory.GetFiles(Copy, pattern, SearchOption.AllDirectories))
        {
            var bytes = File.ReadAllBytes(file);
            File.WriteAllBytes(file, damage switch
            {
                "empty" => [],
                "cut" => bytes[..(bytes.Length / 2)],
                "zeros" => new byte[bytes.Length],
                "checksum" => [.. bytes[..^1], (byte)~bytes[^1]],
                "no accounts" => """{"Accounts":null}"""u8.ToArray(),
                _ => CutPlayer(JsonNode.Parse(bytes)!),
            });
        }

        static byte[] CutPlayer(JsonNode book)
        {
            // The file stays valid JSON and just one record in it is broken. Single fails unless
            // there is exactly one account, and the record must have at least 40 characters.
            var players = book["Accounts"]!.AsObject().Single().Value!["Players"]!;
            players["2"] = players["2"]!.GetValue<string>()[..40];
            return System.Text.Encoding.UTF8.GetBytes(book.ToJsonString());
        }
    }
}
