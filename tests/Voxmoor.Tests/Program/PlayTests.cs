/*
 * Plays the whole game through keys and mouse: digging, riding, shooting, trading, swimming and
 * travelling. A test enters a map, itself or through Ride, arranges the world on the server with
 * OnServer, gives its input and waits until the client shows the outcome. Robot.Press strikes a
 * key, while InputQueue.Press holds it down until a Release. Look takes mouse movement, so angles
 * in degrees are divided by FingerInputService.LookFactor. Each test case has its own game, which
 * is disposed after it.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Timing;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Xunit;
using Zorv.Signal;
using IArrowEntity = Voxmoor.Model.Entity.IArrowEntity;

namespace Voxmoor.Tests.Program;

/// <summary>The player's hands and feet in the whole game.</summary>
public sealed class PlayTests : IDisposable
{
    private readonly WholeGame _game = new();

    private IPlayerController Player => _game.Get<IPlayerController>();

    private IMap Map => _game.Get<IMap>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void HandsDigAfterMealsWindowsAndDeaths()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            player.Inventory[0] = Stacks.Make(Ids.BreadId, 5);
            player.Inventory[1] = Stacks.Make(Ids.DiamondPickId);
            player.SendInventory();
            player.Vitals.Tire(40);
        });
        // The player starts with the bread in his hand and must be able to eat it, so that the
        // digging below follows a state in which the hand had another use.
        _game.Until(() => Player is { IsHungry: true, ItemCanBeEaten: true }, "an appetite");
        _game.Robot.Wait(0.3);
        // The second digit selects slot 1, where the pickaxe lies.
        _game.Robot.Press(Key.Digit2);
        _game.Until(() => Player.IsHolding(Ids.DiamondPickId), "the pickaxe");
        // Dig breaks the block under the feet, so the view must point down; -2000 is meant to be
        // more than enough from any angle.
        _game.Robot.Look(0, -2000);
        Dig();

        _game.Robot.Press(Key.E);
        _game.Until(() => _game.Robot.Sees("SurvivalInventoryView"), "the inventory");
        _game.Robot.Wait(0.3);
        _game.Robot.Press(Key.Escape);
        // The closed window alone isn't enough: the mouse must be locked again before its button
        // can dig.
        _game.Until(() => !_game.Robot.Sees("SurvivalInventoryView") && Mouse.Locked, "the way back");
        Dig();

        _game.OnServer(player => player.Vitals.Hurt(100, pDamageType.Fall));
        // Death may show either of two windows, so both are awaited, and the branch below takes
        // the buttons of the one that came.
        _game.Until(() => !Player.IsAlive && (_game.Robot.Sees("RespawnOptionsButton") || _game.Robot.Sees("DeathView/RespawnButton")), "death");
        _game.Robot.Wait(0.5);
        if (_game.Robot.Sees("RespawnOptionsButton"))
        {
            _game.Robot.Click("RespawnOptionsButton");
            _game.Robot.Click("RespawnOnSpawnZoneButton");
        }
        else
        {
            _game.Robot.Click("DeathView/RespawnButton");
        }

        _game.Until(() => Player is { IsAlive: true, Enabled: true } && Mouse.Locked, "life");
        _game.Robot.Wait(0.5);
        // The view is turned down once more, since Dig needs it and it need not have outlasted the
        // death.
        _game.Robot.Look(0, -2000);
        Dig();
    }

    [Theory]
    [InlineData(pMapEntityType.Horse)]
    [InlineData(pMapEntityType.Donkey)]
    [InlineData(pMapEntityType.Mule)]
    [InlineData(pMapEntityType.Camel)]
    [InlineData(pMapEntityType.Pig)]
    public void AMountCarriesThePlayerUntilHeGetsOff(pMapEntityType mount)
    {
        var me = Ride(mount);
        var start = me.Position;
        InputQueue.Press(Key.W);
        _game.Until(() => Vector3.Distance(me.Position, start) > 3, "a ride");
        // W stays down while shift is held briefly, so the rider gets off in the middle of the
        // ride.
        _game.Robot.Hold(0.1, Key.LeftShift);
        _game.Until(() => me.RidingState == Enums.RidingState.None && me.IsGrounded, "the ground");
        // The key that is still held counts on foot too.
        start = me.Position;
        _game.Until(() => Vector3.Distance(me.Position, start) > 1, "a walk");
        InputQueue.Release(Key.W);
    }

    /// <summary>Neither flies back to where one of them was before the other led.</summary>
    [Fact]
    public void RiderAndMountStayWhereTheyAreWhenTheReinsAreTakenOffAndPutOnAgain()
    {
        var me = Ride(pMapEntityType.Camel);
        var mount = me.RidingEntityView!.RidingEntity;
        // This is the server's own record of the mount, found by the id of what the player rides;
        // the test moves it and changes its load directly.
        var camel = _game.OnServer(player => player.Room.Life.Find<Mob>(player.TransportId)!);
        var start = me.Position;
        InputQueue.Press(Key.W);
        _game.Until(() => Vector3.Distance(me.Position, start) > 4, "a ride");
        InputQueue.Release(Key.W);
        // The mount comes to rest first, so that what is left of the ride isn't mixed with what
        // the change does.
        _game.Robot.Wait(0.5);
        ExpectNoLeap(() => Saddle(0), Enums.RidingState.UncontrolledRiding);

        start = me.Position;
        // Without reins the server leads: twelve steps of 0.4 are 4.8 blocks along x, and the
        // rider has to be carried along.
        for (var i = 0; i < 12; i++)
        {
            // The place starts 3 blocks higher, so that the ground below it is also found where
            // the land rises.
            var next = camel.Place with { X = camel.Place.X + 0.4, Y = camel.Place.Y + 3 };
            _game.OnServer(player => camel.Place = next with { Y = Ground.Below(player.Room.Chunks, next) });
            _game.Robot.Wait(0.2);
        }

        // 4.8 blocks on flat land lie well within 3 to 9; the range leaves room for a lag and for
        // hills. A rider left behind would fall below 3.
        Assert.InRange(Vector3.Distance(me.Position, start), 3, 9);

        ExpectNoLeap(() => Saddle(Ids.SaddleId), Enums.RidingState.ControlledRidingMob);

        // He has got off, and hears of it later than of the free camel.
        ExpectNoLeap(() => _game.OnServer(_ => camel.Tell(record => record.DriverId = 0)), Enums.RidingState.UncontrolledRiding);

        ExpectNoLeap(() => InputQueue.Press(Key.LeftShift), Enums.RidingState.None);
        InputQueue.Release(Key.LeftShift);

        void Saddle(int item) => _game.OnServer(player =>
        {
            // The saddle lies in slot 0 of the load, and an empty stack takes it off. Saddled is
            // called after the change, so that it finds the new load.
            camel.Load[0] = item == 0 ? Stacks.Empty() : Stacks.Make(item);
            player.Room.Riding.Saddled(camel);
        });

        // Carries out the change, waits for the expected state and then watches for one more
        // second, since a late correction could still throw rider or mount back. Neither may move
        // more than 1 block between two looks.
        void ExpectNoLeap(Action change, Enums.RidingState expected)
        {
            var (rider, carrier, farthest) = (me.Position, mount.Position, 0f);
            change();
            // Measure stands before the condition, so it runs at each look, also while the state
            // is still the old one.
            _game.Until(() => Measure() && me.RidingState == expected, $"{expected}");
            var end = FrameTime.Time + 1;
            _game.Until(() => Measure() && FrameTime.Time > end, "a second");
            Assert.InRange(farthest, 0, 1);

            bool Measure()
            {
                // The distance is taken from the last look and not from the start: a steady move
                // of 0.3 a look passes however far it leads, while one leap of 2 blocks fails.
                farthest = MathF.Max(farthest, MathF.Max(Vector3.Distance(rider, me.Position), Vector3.Distance(carrier, mount.Position)));
                (rider, carrier) = (me.Position, mount.Position);
                return true;
            }
        }
    }

    [Fact]
    public void AMountThatVanishesLeavesItsRiderOnFoot()
    {
        var me = Ride(pMapEntityType.Horse);
        // Kept now, because the removal at the end needs the id.
        var id = Player.TransportId;
        // As when the connection is lost, or the client's origin moves.
        _game.Get<IEntityViewService>().ClearEntities();
        // Checked without a wait: the rider must be on foot as soon as the views are cleared, and
        // the camera must still be active.
        Assert.Equal(Enums.RidingState.None, me.RidingState);
        Assert.True(Player.Camera.SceneObject.ActiveInHierarchy);
        // On the server he still rides, so showing him the beings of his chunk again must put him
        // back in the seat.
        _game.OnServer(player => player.Room.Life.Show(player, player.Place.Chunk));
        _game.Until(() => me.RidingState == Enums.RidingState.ControlledRidingMob, "the seat again");

        // Now the mount goes by a message of the server, the second way in which a client can lose
        // it.
        _game.OnServer(player => player.Send(new pMapEntityRemovedEvent { Id = id }));
        _game.Until(() => me.RidingState == Enums.RidingState.None, "the end of the ride");
        Assert.True(Player.Camera.SceneObject.ActiveInHierarchy);
    }

    [Fact]
    public void TheCompassTurnsWithTheView()
    {
        _game.Enter(MenuCard.Survival);
        _game.Until(() => Player.Enabled && Mouse.Locked, "the controls");
        // The first movement of a newly locked mouse is dropped.
        _game.Robot.Look(0, 20);
        // Four turns of 90 degrees make a full circle, and each must change the direction and the
        // text of the compass.
        for (var i = 0; i < 4; i++)
        {
            var before = Player.GetPlayerDirection();
            InputQueue.MoveMouse(Mouse.Position, new Vector2(90 / FingerInputService.LookFactor, 0));
            _game.Until(() => Player.GetPlayerDirection() != before, "a turn");
            _game.Until(() => _game.Reads(Player.GetPlayerDirection().ToString()), "the compass");
        }
    }

    /// <summary>A name is drawn in the world, and would shine through.</summary>
    [Fact]
    public void OnlyLinesOfTheChatAndItsOpenWindowCoverNames()
    {
        _game.Enter(MenuCard.Creative);
        var signals = _game.Get<MySignals>();
        // Null stands for no signal so far, so that it can be told from a covered size of 0.
        float? covered = null;
        signals.Subscribe<SetChatSizeShaderPosition>(signal => covered = signal.Size.X);
        signals.Publish(new UpdateChatStateSignal());
        _game.Until(() => covered != null, "what the box covers");
        // A closed chat without lines covers nothing.
        Assert.Equal(0, covered);

        Say();
        // One line in the closed chat gives a size between 0.1 and 0.9, while the open window
        // below gives the full Screen.Width.
        Assert.InRange(covered!.Value, 0.1f, 0.9f);
        _game.Robot.Press(Key.T);
        _game.Until(() => covered > 1, "the chat's window");
        Say();
        Assert.Equal(Screen.Width, covered);

        // The three frames let the chat take in the line and publish its new size before the
        // caller checks it.
        void Say()
        {
            signals.Publish(new AddChatMessageSignal(ChatMessageType.System, null, "Hello", null));
            _game.Robot.Frames(3);
        }
    }

    [Fact]
    public void AnArrowShotOnTheRunSticksAndIsCollected()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            player.Inventory[1] = Stacks.Make(Ids.BowId);
            // There is a single arrow, so once it is shot, an arrow in the inventory can only be
            // the one picked up again.
            player.Inventory[2] = Stacks.Make(Ids.ArrowId);
            player.SendInventory();
        });
        _game.Robot.Press(Key.Digit2);
        _game.Until(() => Player is { IsArrowInInventory: true } && Player.IsHolding(Ids.BowId), "the bow");
        var strength = 0f;
        Player.RangeWeaponCharged += shot => strength = shot;
        // Aimed downwards, the arrow lands on the ground ahead, where the player can walk to it.
        _game.Robot.Look(0, -400);
        // The button draws the bow and W is held with it, so the shot falls while the player runs.
        InputQueue.Press(MouseButton.Left);
        InputQueue.Press(Key.W);
        var drawn = FrameTime.Time + 1.5f;
        _game.Until(() => FrameTime.Time > drawn, "a drawn bow");
        InputQueue.Release(Key.W);
        InputQueue.Release(MouseButton.Left);
        _game.Until(() => _game.Get<IEntityViewService>().MapEntities.Values.Any(view => view.MapEntity is IArrowEntity { IsStuck: true }),
            "an arrow in the ground");
        // The strength came with the event of the shot; a second and a half of drawing must have
        // brought it to the full 1.
        Assert.Equal(1, strength);
        _game.Robot.Wait(0.3);
        // Walking on in the same direction leads over the arrow, which is collected by touch and
        // not by a key.
        InputQueue.Press(Key.W);
        _game.Until(() => Player.IsArrowInInventory, "the arrow");
        InputQueue.Release(Key.W);
    }

    [Fact]
    public void ATraderStandsWherePlayersArriveAndOpensHisShop()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player => player.Room.Life.Add(Trader.Near(player.Room, player.Room.SpawnPlace)!));
        _game.Until(() => Shown<ITraderEntityView>().Any(), "the trader");
        var me = _game.Get<Model.Entity.Player>();
        // One turn of the mouse ends a few degrees short.
        LookAt<ITraderEntityView>();
        LookAt<ITraderEntityView>();
        InputQueue.Press(Key.W);
        // The trader must be near enough to be spoken to, so the walk ends at less than 2.5 blocks
        // from him.
        _game.Until(() => Vector3.Distance(me.Position, Shown<ITraderEntityView>().First().MapEntity.Position) < 2.5f, "a short way");
        InputQueue.Release(Key.W);
        // His direction has changed with the walk, so he is aimed at anew before F3, the key with
        // which Ride mounts as well.
        LookAt<ITraderEntityView>();
        _game.Robot.Press(Key.F3);
        _game.Until(() => _game.Robot.Sees("ShopView"), "his shop");
    }

    [Fact]
    public void StormsChargeCreepersAndFlowersHealTheQueen()
    {
        _game.Enter(MenuCard.Survival);
        // Kept outside the server's call, because a later call needs the same queen and flower.
        Mob? creeper = null, queen = null, flower = null;
        _game.OnServer(player =>
        {
            player.Vitals.Effects.Clear();
            var life = player.Room.Life;
            life.Add(creeper = Make(pMapEntityType.Creeper, 14));
            life.Add(queen = Make(pMapEntityType.BeeQueen, 12));
            life.Add(flower = Make(pMapEntityType.MagicFlower, 9));
            // The lightning strikes at the creeper's own place, with the queen and the flower 2
            // and 5 blocks away from it.
            life.Add(new Lightning(player.Room, creeper.Place));
            // The queen is hurt first, so that the flower has something to heal.
            queen.Hurt(50, pDamageType.Hit, null);
            queen.HealBy(flower, 2);

            Mob Make(pMapEntityType type, double x) => new(player.Room, MobKind.All[type], player.Place with { X = player.Place.X + x });
        });
        _game.Until(() => Shown<ILightningEntityView>().Any(), "lightning");
        _game.Until(() => Renderers("ChargedShell").Any(shell => shell.Enabled), "a charged creeper");
        // This query is run anew at each look, so it also finds a queen whose view appears later.
        var queens = Shown<BeeQueenMobView>().Select(view => (Model.Entity.IBeeQueenMob)view.MapEntity);
        _game.Until(() => queens.Any(shown => shown.HealerPosition != null), "the flower's help");
        _game.Until(() => !Shown<ILightningEntityView>().Any(), "the end of the lightning");
        _game.OnServer(_ =>
        {
            // The flower dies and the healing is ended on the server; the client must then forget
            // the healer's position.
            flower!.Hurt(100, pDamageType.Hit, null);
            queen!.HealBy(null, 0);
        });
        _game.Until(() => queens.All(shown => shown.HealerPosition == null), "the end of the help");

        static IEnumerable<Renderer> Renderers(string name) =>
            SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Renderer>()).Where(renderer => renderer.SceneObject.Name == name);
    }

    [Theory]
    [InlineData(12)]
    [InlineData(45)]
    public void ADiverComesUpAndClimbsOntoTheBank(float degreesUp)
    {
        _game.Enter(MenuCard.Survival);
        var me = _game.Get<Model.Entity.Player>();
        // The height of the ground is taken before the pool is dug; it is the measure for the
        // bottom and for the bank.
        var bank = me.Position.Y;
        _game.OnServer(player =>
        {
            var feet = player.Place.Block;
            for (var x = -6; x <= 6; x++)
            {
                for (var z = -6; z <= 6; z++)
                {
                    for (var y = -5; y <= 4; y++)
                    {
                        // Cells from y = 0 up are emptied. Below, the floor at -5 and the ring
                        // beyond 4 are stone, and the rest is water: 9 by 9 blocks and 4 deep,
                        // from -4 to -1. At x = 5 there is wall, at x = 4 water.
                        player.Room.Edits.Set(feet + (x, y, z),
                            y >= 0 ? 0 : Math.Max(Math.Abs(x), Math.Abs(z)) > 4 || y == -5 ? Ids.StoneId : Ids.StillWaterId);
                    }
                }
            }
        });
        // The player sinks about 4 blocks, so a height more than 3 below the bank means that he
        // stands on the floor.
        _game.Until(() => me is { IsHeadInWater: true, IsGrounded: true } && me.Position.Y < bank - 3, "the bottom of the pool");

        // In a long frame he would shoot out of the water and fall back: here every frame lasts 1/60 s, however busy the machine is.
        var steady = new Robot(static () =>
        {
            GameLoop.Step();
            Thread.Sleep(10);
        });
        steady.Look(0, degreesUp / FingerInputService.LookFactor);
        // W is struck once and then held, so the game sees two strokes in quick succession.
        steady.Press(Key.W);
        InputQueue.Press(Key.W);

        // The eyes move at once when he lies down, and when he stands up again; more often would flicker.
        var (jumps, turns, eyes, wasSwimming) = (0, 0, Player.CameraContainer.Position.Y, false);
        // Counts what changed since the last look and hands its argument back, so that it can wrap
        // a condition and run at each look. A shift of the eyes by more than 0.5 is a jump, while
        // a smooth rise between two looks stays below that.
        bool Watch(bool isDone)
        {
            var now = Player.CameraContainer.Position.Y;
            jumps += MathF.Abs(now - eyes) > 0.5f ? 1 : 0;
            eyes = now;
            turns += me.IsSwimming != wasSwimming ? 1 : 0;
            wasSwimming = me.IsSwimming;
            return isDone;
        }

        steady.Until(() => Watch(!me.IsHeadInWater), "the surface");
        // Who comes up at the wall hops out by himself, and must not run on into the river.
        bool IsOnBank() => me is { IsInWater: false, IsGrounded: true } && me.Position.Y > bank - 0.1f;
        var frames = 0;
        // He gets at most 200 frames at the surface, a little over 3 seconds at 1/60 s each, and
        // fewer if he is already on the bank.
        steady.Until(() => Watch(++frames > 200 || IsOnBank()), "a while at the surface");
        // If he has already hopped out, the next condition holds at once and the jump isn't
        // needed.
        InputQueue.Press(Key.Space);
        steady.Until(() => Watch(IsOnBank()), "the bank");
        InputQueue.Release(Key.Space);
        InputQueue.Release(Key.W);
        // He begins to swim once and stops once. Each change may move the eyes by one jump, which
        // makes two of both.
        Assert.Equal(2, turns);
        Assert.Equal(2, jumps);
    }

    [Fact]
    public void PortalsLeadToOtherRegionsAndLetGoWhoStays()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            // Walks outwards in square rings, from distance 3 to 62, and in each column from 25
            // below the player to 24 above. The condition keeps the ring itself and drops its
            // inside, so the first hit lies in the nearest ring.
            var near = from distance in Enumerable.Range(3, 60)
                       from x in Enumerable.Range(-distance, 2 * distance + 1)
                       from z in Enumerable.Range(-distance, 2 * distance + 1)
                       where Math.Max(Math.Abs(x), Math.Abs(z)) == distance
                       from y in Enumerable.Range(-25, 50)
                       select player.Place.Block + (x, y, z);
            // A portal cell with obsidian right beneath it is the foot of the frame, where one can
            // walk in. The search is lazy and stops at the first such cell.
            var portal = near.First(at => player.Room.Chunks[at].Id == Ids.NetherPortalId && player.Room.Chunks[at + (0, -1, 0)].Id == Ids.ObsidianId);
            // Two blocks before the portal along z, so that a walk towards greater z leads into
            // it.
            player.Room.Travel.Put(player, Place.On(portal + (0, 0, -2)));
        });
        _game.Robot.Wait(2);
        var me = _game.Get<Model.Entity.Player>();
        WalkIn();
        _game.Robot.Press(Key.Escape);
        // After escape the player must have his controls back and no longer count as in the
        // portal; the second walk shows that it still works for him.
        _game.Until(() => Player.Enabled && !me.IsInPortal && Mouse.Locked, "the way back");

        WalkIn();
        // The region in the east.
        InputQueue.MoveMouse(new Vector2(800, 360));
        _game.Robot.Hold(0.1, MouseButton.Left);
        // The client's chunk positions may be shifted, so the offset is taken off before X is
        // compared.
        _game.Until(() => Player.Enabled && _game.Get<ICoordinatesOffsetService>().RemoveOffset(Player.ChunkPosition).X > 16, "the other region", 60);

        void WalkIn()
        {
            // Turns the view to a yaw of 0, towards greater z, by the shorter way: from 350
            // degrees the remainder of -350 is 10, not a turn back through the whole circle.
            _game.Robot.Look(MathF.IEEERemainder(-me.Rotation.Y, 360) / FingerInputService.LookFactor, 0);
            InputQueue.Press(Key.W);
            _game.Until(() => _game.Robot.Sees("RegionsMap"), "the regions", 20);
            InputQueue.Release(Key.W);
            _game.Robot.Wait(0.5);
        }
    }

    [Fact]
    public void SwitchingTheCameraQuicklyLeavesOneHeldBlock()
    {
        _game.Enter(MenuCard.Creative);
        // The fixed seed gives the same mixture of waits, slots and clicks in each run, so a
        // failure can be repeated.
        var random = new Random(3);
        for (var i = 0; i < 120; i++)
        {
            InputQueue.Press(Key.F5);
            InputQueue.Release(Key.F5);
            // Between 0 and 4 frames pass, so the next switch often comes before the last one has
            // been worked off.
            _game.Robot.Frames(random.Next(5));
            if (random.Next(3) == 0)
                _game.Robot.Press(Key.Digit1 + random.Next(2));
            if (random.Next(3) == 0)
                _game.Robot.Hold(0.01, MouseButton.Left);
            // Checks after each tenth switch, twelve times in all, when a short wait has let the
            // view settle.
            if (i % 10 != 9)
                continue;
            _game.Robot.Wait(0.2);
            // Exactly one visible mesh may bear a block's name: none would mean an empty hand, and
            // two a block left over from the other camera.
            Assert.Single(SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<MeshRenderer>()),
                renderer => renderer is { Enabled: true, Mesh: { } mesh } && mesh.Name.StartsWith("Block id"));
        }
    }

    /// <summary>
    /// Enters the survival map, sets a saddled mount that belongs to the player beside him and gets
    /// on. It returns the client's player when he holds the reins, and otherwise fails the test.
    /// </summary>
    private Model.Entity.Player Ride(pMapEntityType mount)
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player => player.Room.Life.Add(Mob.Of(player.Room, new pMapEntity
        {
            Type = mount,
            Health = 20,
            Maturity = 2,
            OwnerId = player.Id,
            Position = (player.Place with { X = player.Place.X + 1.5 }).ToMessage(),
            Inventory = new pInventory { ItemStacks = { Stacks.Make(Ids.SaddleId) } },
        })!));
        var me = _game.Get<Model.Entity.Player>();
        _game.Until(() => _game.Get<IEntityViewService>().MapEntities.Values.Any(view => view is IRidingMobView), "a mount");
        // The animal may walk on between the look and the key, so up to 20 tries are made, each
        // with a new aim.
        for (var i = 0; i < 20 && me.RidingState == Enums.RidingState.None; i++)
        {
            LookAt<IRidingMobView>();
            _game.Robot.Press(Key.F3);
            _game.Robot.Wait(0.5);
        }

        Assert.Equal(Enums.RidingState.ControlledRidingMob, me.RidingState);
        return me;
    }

    private void LookAt<T>()
    {
        var me = _game.Get<Model.Entity.Player>();
        var way = Shown<T>().First().MapEntity.Position - me.Position;
        // The yaw is 0 towards greater z. The remainder brings the turn between -180 and 180: from
        // -170 to a target at 170 the difference is 340, which becomes a turn of -20.
        var yaw = MathF.IEEERemainder(MathF.Atan2(way.X, way.Z) * 180 / MathF.PI - me.Rotation.Y, 360);
        // The second value brings the view to 15 degrees below level: from level it is -15, and
        // from 15 it is 0.
        _game.Robot.Look(yaw / FingerInputService.LookFactor, (me.Rotation.X - 15) / FingerInputService.LookFactor);
    }

    /// <summary>
    /// Picks the views by their type T. The result is lazy and reads the present entities each time
    /// it is walked.
    /// </summary>
    private IEnumerable<IMapEntityView> Shown<T>() => _game.Get<IEntityViewService>().MapEntities.Values.Where(view => view is T);

    private void Dig()
    {
        var ground = Player.Position3I + Vector3i.Down;
        // If the cell were already empty, the wait below would end at once and prove nothing.
        Assert.False(Map.GetBlock(ground).IsEmpty);
        InputQueue.Press(MouseButton.Left);
        // The button stays down until the block is gone, so the dig has the time that tool and
        // ground need, up to the limit of 20.
        _game.Until(() => Map.GetBlock(ground).IsEmpty, "a hole", 20);
        InputQueue.Release(MouseButton.Left);
        // The player drops into the hole he has dug, and the pause lets him land before the next
        // step.
        _game.Robot.Wait(0.5);
    }
}
