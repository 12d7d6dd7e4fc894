/*
 * Plays blocks with windows, trading, riding and signs through the real client, and checks the
 * outcome on the server. A typical step fills the bag with Give, stands a block before the player
 * with Open, moves things with Click and ClickSlot, waits with Until for the server to agree, and
 * leaves with Close. The steps of one test share a game and build on each other: Give replaces
 * what the step before left in the bag, and Close has to bring the player back onto the map before
 * the next block can be clicked.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.World;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Xunit;
using Zorv.Signal;
using Player = Voxmoor.LocalServer.Play.Players.Player;

namespace Voxmoor.Tests.Program;

/// <summary>Blocks with windows, used as a player uses them: a click on the block, then on slots and buttons.</summary>
public sealed class WorkshopTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object of this class for each test and disposes of it afterwards, so no
    /// test sees another one's game.
    /// </summary>
    private readonly WholeGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ThingsAreStoredSmeltedMadeEnchantedRepairedAndTraded()
    {
        _game.Enter(MenuCard.Survival);
        FarLand.Visit(_game);
        // Give puts the pick into slot 0 and the bread into slot 1; the clicks below find the
        // bread by its id.
        Give(Stacks.Make(Ids.DiamondPickId), Stacks.Make(Ids.BreadId, 9));
        var chest = Open(Ids.ChestId, "PaletteBlockEntityView");
        Click("Palette", Ids.BreadId);
        // Item 0 matches any slot, so this is the fifth slot of the chest, index 4 on the server.
        Click("BlockEntityPalette", 0, 4);
        Until(player => player.Room.Containers.At(chest)!.Slots[4].Holds(Ids.BreadId, null) && !Has(player, Ids.BreadId), "bread in the chest");
        _game.Robot.Click("ArmorButton", 5);
        _game.Until(() => _game.Robot.Sees("ArmorView"), "the armour");
        // The chest changes while another window covers its own. Its window has to show the 57
        // when it comes back, not what it held when it was covered.
        _game.OnServer(player =>
        {
            var box = player.Room.Containers.At(chest)!;
            box.Slots[4] = Stacks.Make(Ids.BreadId, 57);
            box.Tell();
            return true;
        });
        _game.Robot.Wait(0.5);
        _game.Robot.Press(Key.Escape);
        _game.Until(() => _game.Reads("57"), "what was put in meanwhile");
        _game.Robot.Click("TakeAllButton", 5);
        Until(player => Has(player, Ids.BreadId), "bread in the bag");
        Close("PaletteBlockEntityView");

        Give(Stacks.Make(Ids.IronOreId), Stacks.Make(Ids.CoalId, 2));
        var furnace = Open(Ids.FurnaceId, "FurnaceView");
        // A window on top of the furnace's and back again: the slots have to work afterwards as if
        // nothing had covered them.
        _game.Get<MySignals>().Publish(new ShowStatusEffectsViewSignal());
        _game.Until(() => _game.Robot.Sees("StatusEffectsView"), "a window over the furnace's");
        _game.Robot.Press(Key.Escape);
        _game.Until(() => _game.Robot.Sees("Slots/0"), "the furnace's slots again");
        Click("Palette", Ids.IronOreId);
        ClickSlot("Slots/0");
        Click("Palette", Ids.CoalId);
        ClickSlot("Slots/1");
        // Two pieces of coal went in, so one left beside the ore means that the other is burning.
        Until(player => player.Room.Containers.At(furnace)!.Slots is { } slots && slots[0].Holds(Ids.IronOreId, null) && slots[1].Size == 1,
            "a burning furnace");
        // Moves the room's clock on, so that the test doesn't wait for the smelting in real time.
        _game.OnServer(player => player.Room.Clock.Skip(200));
        Until(player => player.Room.Containers.At(furnace)!.Slots[2].Size == 1, "iron");
        ClickSlot("Slots/2");
        // The iron taken from the result slot goes to slot 5, which Give left empty.
        Click("Palette", 0, 5);
        Until(player => player.Inventory[5].Holds(Ids.IronIngotId, null), "iron in the bag");
        Close("FurnaceView");

        Give(Stacks.Make(Ids.WoodenPlanksId, 4));
        Open(Ids.WorkBenchId, "CraftView");
        _game.ClickText("Workbench");
        _game.Robot.Click("CraftButton", 5);
        Until(player => Has(player, Ids.WorkBenchId), "something made");
        Close("CraftView");

        Give(Stacks.Make(Ids.DiamondSwordId), Stacks.Make(Ids.Dye, 12, 4));
        _game.OnServer(player => player.Account.Coins += 5000);
        Open(Ids.EnchantmentTableId, "EnchantmentTableView");
        Click("Palette", Ids.DiamondSwordId);
        _game.Robot.Click("1/ResultButton", 5);
        _game.Robot.Click("Workplace/ApplyButton", 5);
        // The sword is enchanted where it lies, in slot 0, and one of the twelve pieces of dye is
        // spent.
        Until(player => player.Inventory[0].Item.Enchantments.Length > 0 && player.Inventory[1].Size == 11, "an enchanted sword");
        Close("EnchantmentTableView");

        // The third argument is the metadata, 900 here. Mending has to lower it and to use up one
        // of the three diamonds.
        Give(Stacks.Make(Ids.DiamondSwordId, 1, 900), Stacks.Make(Ids.DiamondId, 3));
        Open(Ids.AnvilId, "RepairView");
        Click("Palette", Ids.DiamondSwordId);
        ClickSlot("Workplace/Source");
        Click("Palette", Ids.DiamondId);
        ClickSlot("Workplace/Ingredient");
        _game.Robot.Click("Workplace/ApplyButton", 5);
        Until(player => player.Inventory[0].Item.Metadata < 900 && player.Inventory[1].Size == 2, "a mended sword");
        Close("RepairView");

        Give(Stacks.Make(Ids.DiamondId, 3));
        var (bob, me) = TradeWithBob();
        // OnServer acts on the first player online, so the other one is looked up by his id.
        // Meanwhile keeps the frames running until the server has done it.
        _game.Meanwhile(() => _game.Server.Realm.Loop.Ask(() => _game.Server.Realm.Online[bob.Id].Player!.Inventory[0] = Stacks.Make(Ids.BreadId, 9)));
        var bread = new pInventory { ItemStacks = { Stacks.Make(Ids.BreadId, 9) } };
        Send(bob, new pTradeContract { PartnerId = me, MyItems = bread });
        Click("Palette", Ids.DiamondId);
        Click("MyOffer", 0);
        // Waits until the three diamonds have reached the other side; only then is there an offer
        // to agree to.
        var offer = _game.Meanwhile(() => bob.Expect<pTradeEvent>(news => news.Contract.PartnerItems?.ItemStacks.FirstOrDefault()?.Size == 3)).Contract;
        // Agreeing sends back both sides of the offer just as the event gave them, together with
        // the decision.
        Send(bob, new pTradeContract { PartnerId = me, MyItems = offer.MyItems, PartnerItems = offer.PartnerItems, MyDecision = true });
        _game.Robot.Wait(0.5);
        _game.Robot.Click("AcceptOfferButton", 5);
        Until(player => Has(player, Ids.BreadId) && !Has(player, Ids.DiamondId), "the deal");
        _game.Until(() => !_game.Robot.Sees("TradeView"), "the way back");

        // Who is asked in vain keeps nobody waiting.
        _game.Meanwhile(() => _game.Server.Realm.Loop.Ask(() => _game.Server.Realm.Online[bob.Id].Player!.Account.RejectsTrading = true));
        _game.Get<MySignals>().Publish(new InviteToTradeSignal(new User(new pUser { Id = bob.Id })));
        _game.Until(() => _game.Robot.Sees("SpinnerView"), "the wait");
        _game.Until(() => !_game.Robot.Sees("SpinnerView"), "the end of the wait");
    }

    [Fact]
    public void WhatASearchFindsIsAtHandHoweverFarTheCatalogueWasScrolled()
    {
        _game.Enter(MenuCard.Creative);
        _game.Robot.Press(Key.E);
        _game.Robot.Click("AllFilterButton");
        _game.Robot.Wait(0.5);
        // The catalogue is scrolled to its end before the search, so that the short list of
        // results has to appear although the long one was far down.
        Sight.Find("CatalogPalette").First().GetComponentsInChildren<ScrollView>().First().SetDragAmount(0, 1);
        _game.Type("SearchInput", "beehive");
        _game.Robot.Wait(0.5);
        Click("CatalogPalette", Ids.BeehiveId);
        Click("HotbarGrid", 0, 4);
        Until(player => player.Inventory[4].Holds(Ids.BeehiveId, null), "a beehive");
    }

    [Fact]
    public void TheKeyThatOpensTheInventoryClosesIt()
    {
        _game.Enter(MenuCard.Survival);
        _game.Robot.Press(Key.E);
        _game.Robot.Click("Buttons/RepairButton");
        _game.Until(() => _game.Robot.Sees("RepairView"), "the anvil's window");
        _game.Robot.Press(Key.Escape);
        _game.Until(() => _game.Robot.Sees("Buttons/RepairButton"), "the inventory again");

        _game.Robot.Press(Key.E);
        _game.Until(() => !_game.Robot.Sees("SurvivalInventoryView"), "the way back");
        // The window is gone already; half a second later it must still be gone, which catches a
        // key press that closes it and opens it again.
        _game.Robot.Wait(0.5);
        Assert.False(_game.Robot.Sees("SurvivalInventoryView"), "The key that opens the inventory closes it, and for good");
    }

    [Fact]
    public void PotionsAreBrewedTheOwnChestGrowsADonkeyCarriesThingsAndASignTellsSomething()
    {
        _game.Enter(MenuCard.Survival);
        FarLand.Visit(_game);

        Give(Stacks.Make(Ids.PotionId), Stacks.Make(Ids.NetherWartItemId, 2), Stacks.Make(Ids.BlazePowderId));
        var stand = Open(Ids.BrewingStandId, "BrewingStandView");
        Click("Palette", Ids.BlazePowderId);
        ClickSlot("Slots/4");
        Click("Palette", Ids.PotionId);
        ClickSlot("Slots/1");
        Click("Palette", Ids.NetherWartItemId);
        ClickSlot("Slots/0");
        // The timer in the server's message exists while the stand is brewing, so its presence
        // shows that all three things lie where they should.
        Until(player => player.Room.Containers.At(stand)!.ToMessage().BrewingStand.BrewingTimer != null, "a working stand");
        _game.OnServer(player => player.Room.Clock.Skip(BrewingRecipes.BrewingTicks));
        Until(player => player.Room.Containers.At(stand)!.Slots[1].Item.Metadata != 0, "a potion");
        ClickSlot("Slots/1");
        Click("Palette", 0, 5);
        Until(player => player.Inventory[5].Holds(Ids.PotionId, null), "a potion in the bag");
        Close("BrewingStandView");

        Give(Stacks.Make(Ids.BreadId, 9));
        _game.OnServer(player => player.Account.Coins = 5000);
        var ownChest = Open(Ids.EnderChestId, "PrivateChestView");
        Click("Palette", Ids.BreadId);
        Click("BlockEntityPalette", 0, 26);
        // Slot 26 is filled before slots are bought, to show below that the bread stays where it
        // is when the chest grows to 39.
        Until(player => player.PrivateChest[26].Size == 9, "bread in the own chest");
        _game.Robot.Click("BuySlotsButton", 5);
        _game.ClickText("Yes");
        Until(player => player.PrivateChest.Size == 39 && player.PrivateChest[26].Size == 9, "a larger chest");
        _game.Robot.Wait(0.5);
        _game.Robot.Click("BuyAllSlotsButton", 5);
        _game.ClickText("Yes");
        Until(player => player.PrivateChest.Size == 66, "all slots");
        _game.Robot.Wait(0.5);
        // Setting the block to 0 removes it. The window has to close by itself, since Escape isn't
        // pressed here.
        _game.OnServer(player => player.Room.Edits.Set(ownChest, 0));
        _game.Until(() => !_game.Robot.Sees("PrivateChestView") && Mouse.Locked, "the end of the window with its block");

        Give(Stacks.Make(Ids.BreadId, 9), Stacks.Make(Ids.ChestId));
        var animal = new pMapEntity
        {
            Type = pMapEntityType.Donkey,
            Health = 20,
            Maturity = 2,
            Inventory = new pInventory { ItemStacks = { Stacks.Make(Ids.SaddleId) } },
        };
        // The donkey is placed 1.5 blocks beside the player, with him as its owner, and a saddle
        // in its inventory.
        _game.OnServer(player =>
        {
            (animal.OwnerId, animal.Position) = (player.Id, (player.Place with { X = player.Place.X + 1.5 }).ToMessage());
            player.Room.Life.Add(Mob.Of(player.Room, animal)!);
            return true;
        });
        IRidingMobView? donkey = null;
        // The server has the donkey at once, but the client can aim at it only when it has a view.
        _game.Until(() => (donkey = _game.Get<IEntityViewService>().MapEntities.Values.OfType<IRidingMobView>().FirstOrDefault()) != null, "a donkey");
        _game.Robot.Wait(0.5);
        var me = _game.Get<Model.Entity.Player>();
        // Aims anew at every try, from where the donkey is by then. Twenty failures don't end the
        // test here; the wait for MobInventoryView does.
        for (var i = 0; i < 20 && me.RidingState == Enums.RidingState.None; i++)
        {
            LookAt(donkey!.MapEntity.Position + new Vector3(0, 0.8f, 0));
            _game.Robot.Press(Key.F3);
            _game.Robot.Wait(0.5);
        }

        _game.Robot.Press(Key.E);
        _game.Robot.Click("ArmorButton", 5);
        _game.Until(() => _game.Robot.Sees("MobInventoryView"), "what the donkey carries", 10);
        _game.Robot.Wait(0.5);
        AssertTheAnimalStandsBesideItsSlots();
        Click("HotbarGrid", Ids.ChestId);
        ClickSlot("Gear/001");
        Until(player => Load(player)[1].Holds(Ids.ChestId, null), "a chest on the donkey");
        _game.Robot.Wait(0.5);
        // The palette is awaited only after the chest is on the donkey, because its slots come
        // with the chest.
        _game.Until(() => _game.Robot.Sees("MobPalette"), "the chest's slots");
        AssertTheAnimalStandsBesideItsSlots();
        Click("HotbarGrid", Ids.BreadId);
        Click("MobPalette", 0, 3);
        // The first two places of the load are gear, so place 3 of the palette is index 5.
        Until(player => Load(player)[5].Size == 9 && !Has(player, Ids.BreadId), "bread on the donkey");
        _game.Robot.Wait(0.5);
        Click("MobPalette", Ids.BreadId);
        Click("HotbarGrid", 0, 4);
        Until(player => player.Inventory[4].Size == 9, "bread in the bag");
        _game.Robot.Press(Key.Escape);
        Close("MobInventoryView");
        _game.Robot.Hold(0.1, Key.LeftShift);
        _game.Until(() => me.RidingState == Enums.RidingState.None && me.IsGrounded, "the ground");
        AssertTheNextDonkeyStandsBeside(donkey!);

        Give(Stacks.Make(Ids.SignItemId));
        // The donkey goes first, so that it can't get between the player and the block for the
        // sign.
        _game.OnServer(player => player.Room.Life.Remove(player.Room.Life.All.Values.OfType<Mob>().First()));
        Open(Ids.WoodenPlanksId, "SignView");
        Write("Welcome to our old garden");
        // "old garden" has ten characters, so the eleventh press reaches what stands before it.
        // The server must still get a line break before "house".
        for (var i = 0; i < 11; i++)
            _game.Robot.Press(Key.Backspace);
        Write("house");
        _game.Robot.Press(Key.Enter);
        Until(player => player.Room.Containers.ToRecords().Any(record => record.Sign?.Title == "Welcome to our\nhouse"), "a written sign");
    }

    [Fact]
    public void ASignReachesTheServerBlankTooAndGoesWithADeath()
    {
        _game.Enter(MenuCard.Survival);
        Give(Stacks.Make(Ids.SignItemId));
        Open(Ids.WoodenPlanksId, "SignView");
        Close("SignView");
        // A sign closed without a word is still a finished one: the server has to take it from the
        // bag.
        Until(player => !Has(player, Ids.SignItemId), "the sign taken from the bag");

        Give(Stacks.Make(Ids.SignItemId));
        Open(Ids.WoodenPlanksId, "SignView");
        // Open puts the planks two cells ahead, so the sign hangs on their near side, one cell
        // ahead of the player.
        var (map, sign) = (_game.Get<IMap>(), _game.Get<Model.Entity.Player>().Position3I + new Vector3i(0, 0, 1));
        Assert.Equal(Ids.WallSignId, map.GetBlockData(sign).Id);
        // The client already shows the sign, but the server has no text for it. A death at this
        // moment has to clear it from the client's map.
        _game.OnServer(player => player.Vitals.Hurt(100, pDamageType.Fall));
        _game.Until(() => !_game.Robot.Sees("SignView") && map.GetBlockData(sign).IsEmpty, "the end of a sign that the server never got");
    }

    [Fact]
    public void ADeathEndsWhatWasOpen()
    {
        _game.Enter(MenuCard.Survival);
        Open(Ids.FurnaceId, "FurnaceView");
        Die();
        Until(player => player.OpenBlock == null, "a closed furnace");
        Respawn();

        Open(Ids.ChestId, "PaletteBlockEntityView");
        Die();
        Until(player => player.OpenBlock == null, "a closed chest");
        Respawn();

        var (bob, _) = TradeWithBob();
        Die();
        // The player's death must reach the other one as a refusal, not leave him with an open
        // trade.
        _game.Meanwhile(() => bob.Expect<pTradeEvent>(news => news.Contract is { HasPartnerDecision: true, PartnerDecision: false }));
        Respawn();

        // The invitation waits until the client knows the other player again after the respawn.
        _game.Until(() => _game.Get<IEntityViewService>().Enemies.ContainsKey(bob.Id), "another player");
        _game.Get<MySignals>().Publish(new InviteToTradeSignal(new User(new pUser { Id = bob.Id })));
        // The invitation itself carries no decision. It is taken first, so that the refusal below
        // can only come from the death.
        _game.Meanwhile(() => bob.Expect<pTradeEvent>(news => !news.Contract.HasPartnerDecision));
        Die();
        _game.Meanwhile(() => bob.Expect<pTradeEvent>(news => news.Contract is { HasPartnerDecision: true, PartnerDecision: false }));

        void Die()
        {
            _game.OnServer(player => player.Vitals.Hurt(100, pDamageType.Fall));
            _game.Until(() => _game.Robot.Sees("RespawnOptionsButton"), "death");
        }

        // Waits for a player who is alive and enabled and for a locked mouse, since the next step
        // aims and clicks on the map.
        void Respawn()
        {
            _game.Robot.Click("RespawnOptionsButton");
            _game.Robot.Click("RespawnOnSpawnZoneButton");
            _game.Until(() => _game.Get<Model.Entity.Player>() is { IsAlive: true, Enabled: true } && Mouse.Locked, "life");
            _game.Robot.Wait(0.5);
        }
    }

    /// <summary>He invites, and the player accepts.</summary>
    private (RawClient Bob, long Me) TradeWithBob()
    {
        // Asked before the second player joins, while the first one online can only be the player
        // himself.
        var me = _game.OnServer(player => player.Id);
        var bob = _game.Join("bob");
        Send(bob, new pTradeContract { PartnerId = me });
        _game.Until(() => _game.Reads($"Player{bob.Id}"), "the invitation");
        _game.Robot.Wait(0.6f);
        _game.Robot.Press(Key.Y);
        _game.Until(() => _game.Robot.Sees("TradeView"), "the trade");
        return (bob, me);
    }

    /// <summary>It gets the view that was the picture in the window, and a rider's eyes hang on it.</summary>
    private void AssertTheNextDonkeyStandsBeside(IRidingMobView first)
    {
        IMapEntityView? next = null;
        // The view is used right after this call, so the pool has to hand it over before AsyncGet
        // returns.
        _game.Get<IMapEntityViewPool>().AsyncGet(new pMapEntity { Type = pMapEntityType.Donkey }, view => next = view);
        // The view must hang where the first one did on the map, and no longer under the window
        // that showed it.
        Assert.Same(first.Obj.Transform.Transform.Parent, next!.Obj.Transform.Transform.Parent);
        next.PutToPool();
    }

    private static void AssertTheAnimalStandsBesideItsSlots()
    {
        // Single throws unless there is just one such widget, so a picture left over from before
        // fails the test as well.
        var animal = Sight.Find("MobIconWidget").Single().GetComponent<Widget>()!;
        Assert.True(Sight.IsDrawn(animal));
        // The slot may begin only where the animal's picture ends, or further right.
        Assert.True(Sight.Find("Gear/001").Single().GetComponentsInChildren<Widget>().First().WorldCorners[0].X >= animal.WorldCorners[2].X);
    }

    /// <summary>
    /// One character for each frame, so that the field handles every letter by itself, as with real
    /// typing.
    /// </summary>
    private void Write(string text)
    {
        foreach (var letter in text)
        {
            InputQueue.Enter($"{letter}");
            _game.Robot.Frames(1);
        }
    }

    private static bool Has(Player player, int item) => player.Inventory.Count(item, null, 0, Player.MainSlots) > 0;

    /// <summary>
    /// Stack i goes to slot i and the other main slots are emptied, which is why the tests can name
    /// slots by number. The client learns of it only through SendInventory.
    /// </summary>
    private void Give(params pItemStack[] stacks) => _game.OnServer(player =>
    {
        for (var i = 0; i < Player.MainSlots; i++)
            player.Inventory[i] = i < stacks.Length ? stacks[i] : Stacks.Empty();
        player.SendInventory();
        return true;
    });

    /// <summary>Stands a block before the player, who clicks on it.</summary>
    private BlockPos Open(int block, string window)
    {
        var at = _game.OnServer(player =>
        {
            var place = player.Place.Block + (0, 0, 2);
            // Clears two columns, the block's own and the one before it, three high, so that
            // nothing stands in the way of the click.
            for (var y = 0; y < 3; y++)
            {
                for (var z = -1; z <= 0; z++)
                    player.Room.Edits.Set(place + (0, y, z), 0);
            }

            // Gives the block something to stand on, whatever the ground is like there.
            player.Room.Edits.Set(place.Down, Ids.StoneId);
            player.Room.Edits.Set(place, block, 2);
            player.Room.Containers.Begin(place, block);
            return place;
        });
        var me = _game.Get<Model.Entity.Player>();
        // The same cell in the client's coordinates, counted from the client's own player; the
        // server's position is only returned for later checks.
        var cell = me.Position3I + new Vector3i(0, 0, 2);
        // The edit has to reach the client first, or the click would go through the empty cell.
        _game.Until(() => _game.Get<IMap>().GetBlockData(cell).Id == block, "the block");
        LookAt(new Vector3(cell.X + 0.5f, cell.Y + 0.4f, cell.Z + 0.5f));
        _game.Robot.Hold(0.05, MouseButton.Right);
        _game.Until(() => _game.Robot.Sees(window), window, 10);
        _game.Robot.Wait(0.5);
        return at;
    }

    /// <summary>The view follows the mouse with a delay.</summary>
    private void LookAt(Vector3 place)
    {
        var me = _game.Get<Model.Entity.Player>();
        // Each round measures what is still missing and turns by that, so an error left by the
        // delay shrinks.
        for (var i = 0; i < 3; i++)
        {
            // The direction is taken from the eyes, not from the player's position.
            var way = place - me.Position - new Vector3(0, me.HeadHeight, 0);
            // The remainder picks the shorter way round: from -170 to 170 degrees the difference
            // is 340, which becomes -20.
            var yaw = MathF.IEEERemainder(MathF.Atan2(way.X, way.Z) * 180 / MathF.PI - me.Rotation.Y, 360);
            // Upwards is negative: a point one up and one away gives -45.
            var pitch = -MathF.Atan2(way.Y, MathF.Sqrt(way.X * way.X + way.Z * way.Z)) * 180 / MathF.PI;
            _game.Robot.Look(yaw / FingerInputService.LookFactor, (me.Rotation.X - pitch) / FingerInputService.LookFactor);
            _game.Robot.Wait(0.3);
        }
    }

    /// <summary>
    /// Only for a player who rides; otherwise there is no mob to find and this throws.
    /// </summary>
    private static Inventory Load(Player player) => player.Room.Life.Find<Mob>(player.TransportId)!.Load;

    private void Close(string window)
    {
        _game.Robot.Press(Key.Escape);
        // A locked mouse means that no window holds it any more, so the player can look around and
        // click blocks again.
        _game.Until(() => !_game.Robot.Sees(window) && Mouse.Locked, "the way back", 10);
        _game.Robot.Wait(0.3);
    }

    /// <summary>Clicks the first slot with that thing in it, or the one at a place.</summary>
    private void Click(string palette, int item, int place = 0)
    {
        // Searches anew until the slot is there, for five seconds at most, because windows fill
        // their slots late. The place counts only slots that match, so with an item the default is
        // the first slot that holds it.
        InventorySlotTemplate? slot = null;
        _game.Until(() => (slot = SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Transform>()).Where(transform => transform.Name == palette)
            .SelectMany(transform => transform.SceneObject.GetComponentsInChildren<InventorySlotTemplate>())
            .Where(slot => slot.Stack.Item.Id == item || item == 0).ElementAtOrDefault(place)) != null, $"{item} in {palette}", 5);
        // The middle of all that the slot shows is clicked, as its own origin may lie elsewhere.
        var bounds = UiTools.CalculateRelativeWidgetBounds(slot!.Transform);
        Click(UiRoot.Active!.WorldToScreen(slot.Transform.TransformPoint(bounds.Center)));
    }

    private void ClickSlot(string path) => Click(_game.Robot.PlaceOf(path));

    private void Click(Vector2 place)
    {
        InputQueue.MoveMouse(place);
        // The mouse rests there for a frame before the press, and press and release get a frame
        // each, so that the interface sees them one after the other.
        _game.Robot.Frames(1);
        InputQueue.Press(MouseButton.Left);
        _game.Robot.Frames(1);
        InputQueue.Release(MouseButton.Left);
        _game.Robot.Wait(0.4);
    }

    private void Send(RawClient client, pTradeContract contract) => _game.Meanwhile(() => client.Send(new pTradeAction { Contract = contract }));

    /// <summary>
    /// Each check runs in the server's loop and holds up the frame until it is answered. Ten
    /// seconds are enough here, as the game is already running.
    /// </summary>
    private void Until(Func<Player, bool> condition, string what) => _game.Until(() => _game.OnServer(condition), what, 10);
}
