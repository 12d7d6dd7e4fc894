/*
 * Sends requests that are wrong in one respect and checks that the server names that mistake,
 * changes nothing and tells the client what still holds. The table Mistakes feeds one theory, in
 * which each entry is a name, the expected code and a function that builds the request for the
 * player who has entered. The other tests need more preparation, such as a tamed wolf, a running
 * round or a server with spawn zones. The helpers at the end build requests, which a caller may
 * then spoil.
 */
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.ActionError;

namespace Voxmoor.LocalServer.Tests;

/// <summary>A request with one wrong field is refused with the code that names the mistake.</summary>
public class StrictnessTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// A word that the tests expect to be refused as BadWord, be it in a chat line, a nickname, a
    /// search or the name of a point.
    /// </summary>
    private const string Rude = "Bastard";

    /// <summary>
    /// A picture of few bytes that is refused for its size all the same: its case expects
    /// ImageSizeExceeded, so the length of the data alone can't be the measure.
    /// </summary>
    private static readonly ByteString HugeLogo = ByteString.CopyFrom(Convert.FromHexString(
        "89504e470d0a1a0a0000000d49484452000100000001000008060000006c8430e30000000c49444154789c6360a03d00000064000186643c350000000049454e44ae426082"));

    /// <summary>
    /// The key is both the name of the case and the player's nickname, so it must be unique and fit
    /// to be a name. The request is built by a function because many need the player's place or
    /// account, which exist only once he has entered. The table is static since the theory lists
    /// its keys without an instance of the class. A new case needs just one more entry.
    /// </summary>
    private static readonly Dictionary<string, (ActionError Code, Func<Player, IMessage> Request)> Mistakes = new()
    {
        ["a value that its enumeration lacks"] = (InvalidRequest, _ => new pCreateRoomAction { Room = new pRoom { Name = "Mine", PvpMode = (pPvpMode)9 } }),
        ["a number that is none"] = (InvalidRequest, player => Move(player, move => move.FallHeight = float.NaN)),
        ["a position outside its chunk"] = (InvalidPlayerPosition, player => Move(player, move => move.PlayerPosition.X = 17)),
        ["an angle in degrees"] = (InvalidPlayerPosition, player => Move(player, move => move.PlayerPosition.Yaw = 300)),
        ["a move of tomorrow"] = (InvalidMoveTime, player => Move(player, move => move.MovedAt = Clock.Now + Clock.Day)),
        ["a gesture of the server"] = (InvalidRequest, _ => new pHandAction { Gesture = HandGesture.MapLeft }),
        ["a teleport to nowhere"] = (InvalidRequest, _ => new pTeleportAction()),
        ["a torch in the air"] = (BasementNotSpecified, player => PutOverhead(player, Ids.TorchId | (5 << 16))),
        ["the text of another cell's sign"] = (InvalidBlockData, player => PutOverhead(player, Ids.SignId, new pBlockEntity { Type = pBlockEntityType.Sign })),
        ["a rude chat line"] = (BadWord, _ => new pChatAction { Message = Rude }),
        ["a rude nickname"] = (BadWord, _ => new pUpdateUserAccountAction { Nickname = Rude }),
        ["a rude search"] = (BadWord, _ => new pFindRoomsAction { Filter = new pRoom { Name = Rude } }),
        ["another clan's chat"] = (PermissionDenied, _ => new pChatAction { Message = "hello", ClanId = 5 }),
        ["a long clan name"] = (InvalidClanName, _ => new pCreateClanAction { Clan = new pClan { Name = new('a', Limits.MaxClanNameLength + 1) } }),
        ["markup in a room's name"] = (InvalidRoomName, _ => new pCreateRoomAction { Room = new pRoom { Name = "[b]Mine" } }),
        ["a name in a sea of blanks"] = (InvalidRoomName, _ => new pCreateRoomAction { Room = new pRoom { Name = "Mine" + new string(' ', 99) } }),
        ["a text without end"] = (InvalidRequest, _ => new pFindUserAction { Nickname = new(' ', 1001) }),
        ["more land than anybody has"] = (InvalidRequest, player => Rent(player, Limits.MaxRequestEntries + 1)),
        ["as much land as a request may name"] = (ForbiddenRentZone, player => Rent(player, Limits.MaxRequestEntries)),
        ["long lists within a list"] = (InvalidRequest, _ =>
        {
            // Neither list is longer than 40, but together they hold 40 x 40 = 1600 languages. The
            // refusal has to come from what is nested, not from the length of one list.
            var zone = new pSpawnZone { Language = { Enumerable.Repeat("en", 40) } };
            return new pCreateRoomAction { Room = new pRoom { Name = "Mine", SpawnZones = { Enumerable.Repeat(zone, 40) } } };
        }
        ),
        ["a logo of 65536 x 65536"] = (ImageSizeExceeded, _ => new pCreateClanAction { Clan = new pClan { Name = "Moles", Tag = "MOLE", Image = HugeLogo } }),
        ["no such skin"] = (UnknownStandardSkinId, _ => new pUpdateUserAccountAction { Skin = 999 }),
        ["a map's slot as a skin"] = (UnknownStandardSkinId, player =>
        {
            // The account owns this product, so the refusal can't be for want of a purchase. It
            // must come from the product not being a skin.
            player.Account.Purchases[Shops.RoomSlotProduct] = 1;
            return new pUpdateUserAccountAction { Skin = Shops.RoomSlotProduct };
        }
        ),
        ["an old catalogue"] = (StaleClientData, player => Buy(player, pShopType.GlobalShop, purchase => purchase.ShopVersion--)),
        ["more than a stack"] = (InvalidRequest, player => Buy(player, pShopType.GlobalShop, purchase => purchase.Quantity = 65)),
        ["another room's shop"] = (GameModeRestriction, player => Buy(player, pShopType.ProShop)),
        ["a trader who isn't there"] = (GameModeRestriction, player => Buy(player, pShopType.TraderShop)),
    };

    /// <summary>
    /// Only the names go to the test runner. They are plain strings, so each case is listed and can
    /// be run by itself, and the test looks up the rest.
    /// </summary>
    public static TheoryData<string> Cases => [.. Mistakes.Keys];

    [Theory]
    [MemberData(nameof(Cases))]
    public async Task TheRefusalNamesTheMistake(string mistake)
    {
        // Each case enters under its own name and so has a player whom no other case has touched.
        var (client, player) = await fixture.Enter(mistake);
        await using (client)
        {
            var (code, request) = Mistakes[mistake];
            await client.Send(request(player));
            // ExpectRefusal is given no event type, so this one check serves all kinds of requests
            // in the table.
            Assert.Equal(code, await client.ExpectRefusal());
        }
    }

    [Fact]
    public async Task NeitherStrangersNorTheDeadChangeCreaturesAndThings()
    {
        var (ownerClient, owner) = await fixture.Enter("owner of a wolf");
        var (client, stranger) = await fixture.Enter("poltergeist");
        await using var _ = ownerClient;
        await using var __ = client;
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            // The stranger stands where the owner stands, so distance can't be the reason for his
            // refusal.
            stranger.Place = owner.Place;
            var wolf = ServerFixture.PlaceNow(owner, pMapEntityType.Wolf, 2);
            // An attempt to tame may fail, so it is repeated until one succeeds. The wolf has an
            // owner from here on.
            while (!wolf.TryToTame(owner))
            {
            }
            // The same item and name for both players: the stranger is refused, while null for the
            // owner means that it worked.
            Assert.Equal((VoidItemActionResult, null), (Apply(stranger, Ids.NameTagId, "Mine"), Apply(owner, Ids.NameTagId, "Mine")));
            // It has that name already, and the tag is not used up.
            Assert.Equal(VoidItemActionResult, Apply(owner, Ids.NameTagId, " Mine "));

            // The owner may do all this while he lives, so his death is the only thing left that
            // can forbid the shears and the mixing.
            owner.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
            Assert.Equal(InvalidVitalStatus, Apply(owner, Ids.ShearsId));
            Assert.Equal(InvalidVitalStatus, MixRequests.Mix(owner, new pMixItemsAction { SourceSlot = owner.HandSlot, IngredientSlot = 1 }));
            // The room is shared with the other tests, so the wolf must not stay behind.
            return owner.Room.Life.Remove(wolf);

            ActionError? Apply(Player player, int item, string? name = null)
            {
                // Puts a fresh item into the hand for each call. The owner's first tag may be used
                // up, and an empty hand would be refused for another reason.
                player.Inventory[player.HandSlot] = Stacks.Make(item);
                var request = new pApplyItemToEntityAction
                {
                    EntityId = wolf.Id,
                    ChunkPosition = wolf.Place.Chunk.ToMessage(),
                    Item = new pItem { Type = item },
                };
                // Generated message classes throw when a string field is set to null, so the field
                // is left alone when there is no name.
                if (name != null)
                    request.EntityName = name;
                return EntityRequests.Apply(player, request);
            }
        });
    }

    /// <summary>The client takes back what it showed at once by the kind of the refusal.</summary>
    [Fact]
    public async Task TheRefusalNamesTheRequest()
    {
        var (client, player) = await fixture.Enter("clumsy");
        await using var _ = client;
        // The ground under the player's feet: a real block within reach, but one that can be
        // neither used nor opened.
        var (chunk, index) = (player.Place.Block.Down.Chunk.ToMessage(), player.Place.Block.Down.Index);
        await Refuse<pUseBlockFailedEvent>(new pUseBlockAction { ChunkPosition = chunk, BlockIndex = index }, UnusableBlockUsed);
        await Refuse<pOpenBlockEntityFailedEvent>(new pOpenBlockEntityAction { ChunkPosition = chunk, BlockIndex = index }, UnusableBlockUsed);
        await Refuse<pPickItemFailedEvent>(new pPickItemAction { ChunkPosition = chunk, EntityId = 77 }, EntityNotFound);
        await Refuse<pHandActionFailedEvent>(new pHandAction { ItemSlot = 9 }, InvalidHandItemChange);
        await Refuse<pChatFailedEvent>(new pChatAction { Message = " " }, InvalidChatMessage);
        await Refuse<pSetChunkTitleFailedEvent>(new pSetChunkTitleAction { ChunkPosition = chunk, Title = "Mine" }, IsNotChunkRenter);
        await Refuse<pJoinMapFailedEvent>(new pJoinMapAction { RoomId = 77 }, RoomNotAccessible);

        // Expects the failure event that belongs to this very request, not just any refusal with
        // the right code.
        async Task Refuse<T>(IMessage request, ActionError code) where T : class, IMessage
        {
            await client.Send(request);
            var refusal = await client.Expect<T>();
            // The failure events have no common type that offers the code, so it is read by its
            // field name through the message's descriptor. The accessor returns a boxed
            // enumeration value, which can be unboxed to its underlying int.
            Assert.Equal((int)code, (int)refusal.Descriptor.FindFieldByName("error_code").Accessor.GetValue(refusal));
        }
    }

    /// <summary>The client has shown its wish already.</summary>
    [Fact]
    public async Task ARefusalCostsNothingAndTellsWhatHolds()
    {
        var (client, player) = await fixture.Enter("wishful", RoomKind.Creative);
        await using var _ = client;
        var above = player.Place.Block.Up.ToMessage();
        var home = new pHomePoint { Name = "Home", Position = player.Place.Block.ToMessage() };
        // This list is accepted and is the state that has to survive the next, refused one. Its
        // update is awaited, so that it can't be mistaken for the answer to the refusal.
        await client.Send(new pSetHomePointsAction { HomePoints = { home } });
        await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HomePoints != null);
        // The first two points are fine and only the third is rude. The list is taken or refused
        // as a whole, so Tower must not appear either.
        await client.Send(new pSetHomePointsAction
        {
            HomePoints = { home, new pHomePoint { Name = "Tower", Position = above }, new pHomePoint { Name = Rude, Position = above } },
        });
        Assert.Equal(BadWord, await client.ExpectRefusal());
        // After the refusal the server sends the list that holds, so that the client can drop what
        // it has already shown.
        Assert.Equal([home], (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HomePoints != null)).Player.HomePoints.HomePoints);

        await client.Send(new pSetWayPointsAction
        {
            WayPoints = { new pWayPoint { Name = "Mine", Position = above }, new pWayPoint { Name = Rude, Position = above } },
        });
        Assert.Equal(BadWord, await client.ExpectRefusal());
        // No way points were set before, so here the list that holds is empty, and the good point
        // Mine is missing too.
        Assert.Empty((await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.WayPoints != null)).Player.WayPoints.WayPoints);

        // One bad and one good wish in the same request. The good one must not be carried out, and
        // the coins must still be the 2500 of a player who has paid nothing.
        await client.Send(new pUpdateUserAccountAction { Nickname = Rude, RejectsNewClans = true });
        Assert.Equal(BadWord, await client.ExpectRefusal());
        var account = (await client.Expect<pUserAccountUpdatedEvent>()).UserAccount;
        Assert.Equal((2500, false), (account.Coins, account.User.RejectsNewClans));
    }

    [Fact]
    public async Task SkyWarsSellsSuppliesOnlyWhileTheRoundRuns()
    {
        await using var game = await RoundServer.StartAsync();
        var fighter = (await game.Play(RoundServer.SkyWars, 2))[0];
        // The purchase is correct in itself; only the shop is not the one of this room.
        await fighter.Send(await game.With(fighter, player => Buy(player, pShopType.GlobalShop)));
        Assert.Equal(GameModeRestriction, await fighter.ExpectRefusal());
        // The same article from the shop that the room's record names is sold. This request is
        // used again below.
        var purchase = await game.With(fighter, player => Buy(player, player.Room.Record.ShopType));
        await fighter.Send(purchase);
        await fighter.Expect<pPurchaseSucceededEvent>();

        // Another player joins Sky Wars and sends the very purchase that has just succeeded. Only
        // the state of his round differs, so that must be the reason for the refusal.
        var waiting = await game.LogIn();
        await waiting.JoinAsync(RoundServer.SkyWars);
        await waiting.Send(purchase);
        Assert.Equal(GameModeRestriction, await waiting.ExpectRefusal());
    }

    [Fact]
    public async Task ANewcomerBuysNoTntAndHatchesNoMonsterInTheSpawnZone()
    {
        // This test needs spawn zones, so it starts a server of its own with that option.
        await using var game = await RoundServer.StartAsync(options => options with { HasSpawnZones = true });
        var client = await game.LogIn();
        await client.JoinAsync(RoundServer.Survival);
        await client.Send(await game.With(client, player => Buy(player, pShopType.GlobalShop, item: Ids.TNTId)));
        Assert.Equal(NewbieRestriction, await client.ExpectRefusal());

        // The egg's metadata says which creature hatches. It is put straight into the hand, so
        // that no shop rule gets in the way of the one tested here.
        await game.With(client, player => player.Inventory[player.HandSlot] = Stacks.Make(Ids.SpawnEggId, 1, (int)pMapEntityType.Creeper));
        await client.Send(new pShootAction { Vector = new pVector { X = 1 } });
        Assert.Equal(GameModeRestriction, await client.ExpectRefusal());
    }

    /// <summary>
    /// Builds a move that stays where the player is and lets spoil change one field, so that a
    /// refusal can be traced to that field alone.
    /// </summary>
    private static pPlayerMoveAction Move(Player player, Action<pPlayerMoveAction> spoil)
    {
        var move = new pPlayerMoveAction { PlayerPosition = player.Place.ToMessage() };
        spoil(move);
        return move;
    }

    /// <summary>
    /// Names the player's own chunk count times; repeated entries count towards the limit as well.
    /// With MaxRequestEntries the request passes the check of its size and fails for the zone, with
    /// one more it fails for its size.
    /// </summary>
    private static pRentChunksAction Rent(Player player, int count) =>
        new() { Days = 1, ChunkPositions = { Enumerable.Repeat(player.Place.Chunk.ToMessage(), count) } };

    /// <summary>
    /// Aims nine blocks above the player's feet, where there is air and nothing to hold a torch.
    /// The block number carries the id in its lower 16 bits and the metadata above them, so TorchId
    /// | (5 &lt;&lt; 16) is a torch with metadata 5. Without an entity the field stays unset, as
    /// null does for a message field.
    /// </summary>
    private static pPutBlockAction PutOverhead(Player player, int block, pBlockEntity? entity = null)
    {
        var at = player.Place.Block + (0, 9, 0);
        return new pPutBlockAction { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index, BlockTdl = block, BlockEntity = entity };
    }

    /// <summary>
    /// Builds a purchase but doesn't send it. It reads the room's catalogue, so a caller on a
    /// running server asks for it through game.With.
    /// </summary>
    private static pPurchaseAction Buy(Player player, pShopType type, Action<pPurchaseAction>? spoil = null, int item = Ids.BreadId)
    {
        // Looks one level below the shelves. Single throws unless there is exactly one such shop
        // and one such offer, so an item that is sold twice in a shop can't be used here.
        var offer = player.Room.Realm.Shops.Catalogue.Shops.Single(shop => shop.Type == type).Items.SelectMany(shelf => shelf.Subitems)
            .Single(offer => offer.Item?.Type == item);
        var purchase = new pPurchaseAction { ShopId = (int)type, ShopItemId = offer.Id, ShopVersion = Shops.Version, Quantity = 1 };
        // Runs last, on a request that is otherwise valid: ShopVersion-- makes the catalogue one
        // version too old, and a quantity of 65 is one more than a stack of 64.
        spoil?.Invoke(purchase);
        return purchase;
    }
}
