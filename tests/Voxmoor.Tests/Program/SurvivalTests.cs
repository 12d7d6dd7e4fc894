/*
 * Each test plays a whole game against a local server that has spawn zones. The robot works the
 * mouse and keys as a player would, while OnServer reads or changes the server's state to set a
 * scene, such as a hungry cow or a second player. The tests then wait with Until for what the
 * client shows or holds, since news from the server takes time to arrive. DigUntil and ExpectLook
 * carry the steps that several places share.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Maths;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Signals.Sound;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>Spawn zones, treasures, free land, feeding and the protection of things, as a player meets them.</summary>
public sealed class SurvivalTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance for each test, so no test sees the map or the
    /// inventory of another.
    /// </summary>
    private readonly WholeGame _game = new(server: options => options with { HasSpawnZones = true });

    private IPlayerController Player => _game.Get<IPlayerController>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ABuilderIsLedOutOfTheSpawnZoneAndOfferedTheLandHeDigs()
    {
        _game.Enter(MenuCard.Creative);
        DigUntil(LangResources.ChunkRent.SpawnZoneBuild);
        _game.ClickText(LangResources.Common.TeleportToFreeChunk);
        // Being enabled again isn't enough: the chunk where the player now stands must be rentable
        // and have time left.
        _game.Until(() => Player.Enabled && Mouse.Locked && _game.Get<IMap>().GetChunk(Player.ChunkPosition) is { IsRentable: true, TTL: > 0 }, "a free chunk");
        DigUntil(LangResources.ChunkRent.ChangesWillExpire);
    }

    [Fact]
    public void ASignPostTakesThePlayerToAGlowingChest()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            // Newcomers hear of no treasure.
            player.Account.CountStats(stats => stats.SecondsPlayed = 600);
            // Far enough for the offer of a teleport.
            var from = player.Place with { X = player.Place.X + 200 };
            // Hiding a chest may fail, so it is tried up to 500 times; the first success ends the
            // search, and the test fails if there is none.
            Assert.Contains(Enumerable.Range(0, 500), _ => player.Room.Treasure.TryToHide(from));
        });
        _game.Until(() => _game.Reads("Teleport (G)"), "the sign post");
        _game.Robot.Wait(0.6f);
        _game.Robot.Press(Key.G);
        // Height is left out, because only X and Z are taken from the chest. The limit is a
        // squared distance of 900: a chest 20 away on both axes gives 800 and passes, 25 and 20
        // give 1025 and don't.
        _game.Until(() => Player.Enabled && _game.OnServer(player =>
            player.Room.Treasure.At is { } chest && player.Place.SquareTo(player.Place with { X = chest.X, Z = chest.Z }) < 30 * 30), "the way to the chest");
    }

    [Fact]
    public void TheDeathWindowSellsBackWhatWasLost()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            player.Inventory[0] = Stacks.Make(Ids.DiamondId, 3);
            // The slot was written straight into the server's state, so the client learns of the
            // diamonds only through this message.
            player.SendInventory();
            player.Vitals.Hurt(100, pDamageType.Fall);
        });
        _game.Robot.Click("ProtectInventoryButton");
        _game.Robot.Click("BuyShopItemDialog/Card/BuyButton");
        // The diamonds must be back before the respawn, and the wait below checks that they
        // outlast it.
        _game.Until(() => Player.IsHolding(Ids.DiamondId), "the diamonds");
        _game.Robot.Click("RespawnOptionsButton");
        _game.Robot.Click("RespawnOnSpawnZoneButton");
        _game.Until(() => Player is { IsAlive: true, Enabled: true } && Player.IsHolding(Ids.DiamondId), "life with the diamonds");
        _game.Until(() => _game.Reads(LangResources.Messages.HaveNotInventoryProtectionPotion), "the first death's offer of the next potion");
    }

    [Fact]
    public void OnlyWhatIsPickedUpIsHeard()
    {
        _game.Enter(MenuCard.Survival);
        var pops = 0;
        // Other sounds add 0, so the count rises only for picked-up drops.
        _game.Get<MySignals>().Subscribe<PlayPlayerSoundSignal>(signal => pops += signal.AudioType == PlayerAudioType.PickupBlockDrop ? 1 : 0);
        var unlucky = _game.Join("unlucky");
        _game.Until(() => _game.OnServer(player => player.Room.Players[unlucky.Id].IsReady), "the other player");
        // His things are kept for him.
        _game.OnServer(player =>
        {
            var other = player.Room.Players[unlucky.Id];
            player.Room.Travel.Put(other, player.Place);
            other.Inventory[0] = Stacks.Make(Ids.DiamondId);
            other.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
        });
        // This wait proves that the player did try to take the diamond. Without it, the count of 0
        // below could simply mean that nothing had happened yet.
        _game.Until(() => _game.Lines.ToArray().Any(line => line.Text.Contains("ItemPickUpFailed")), "a refusal");
        Assert.Equal(0, pops);

        _game.OnServer(player => player.Room.Life.Drop(Stacks.Make(Ids.DirtId), player.Place));
        // The dirt shows that the counter works at all, which gives the 0 above its meaning.
        _game.Until(() => pops == 1, "some dirt");
    }

    [Fact]
    public void FeedingIsOfferedWheneverACowIsHungry()
    {
        _game.Enter(MenuCard.Survival);
        new Surroundings(_game.Robot).Aim(90, 20);
        var cow = _game.OnServer(player =>
        {
            player.Inventory[0] = Stacks.Make(Ids.WheatId, 2);
            player.SendInventory();
            // With a speed of 0 the cow can't walk out of the player's sight. It stands 2 further
            // along X, which is where the aim of 90 looks.
            var still = new Mob(player.Room, MobKind.All[pMapEntityType.Cow] with { Speed = 0 }, player.Place with { X = player.Place.X + 2 });
            player.Room.Life.Add(still);
            return still;
        });
        _game.Until(() => _game.Reads("Feed"), "the offer to feed");
        _game.Robot.Press(Key.F3);
        _game.Until(() => !_game.Reads("Feed"), "a full cow");
        _game.OnServer(_ =>
        {
            // The cow's ticks are run in one go until it is hungry again, which spares the test
            // the real time that this would take.
            for (var tick = 0; !cow.IsHungry; tick++)
                cow.Tick(tick);
        });
        _game.Until(() => _game.Reads("Feed"), "a hungry cow");
    }

    [Fact]
    public void ALookDownAtABoatOffersToBoardAndDeathEndsTheRide()
    {
        _game.Enter(MenuCard.Survival);
        var around = new Surroundings(_game.Robot);
        // The view starts above the boat, so the look down at it is a step of its own.
        around.Aim(90, -45);
        _game.OnServer(player => player.Room.Life.Add(new Boat(player.Room, player.Place with { X = player.Place.X + 1.5 }, wood: 0)));
        _game.Until(() => Player.EntitiesWithinAttackingRange.Count > 0, "the boat");

        around.Aim(90, 40);
        _game.Until(() => _game.Reads("Board"), "the offer");
        _game.Robot.Press(Key.F3);
        _game.Until(() => Player.RidingState == RidingState.ControlledBoat, "the seat");

        _game.Robot.Look(60, -60);
        // Both are noted while the player sits: the look to compare with later, and the boat's id
        // to find it again after he has got off.
        var (look, boatId) = (Player.CameraRotation, Player.TransportId);
        // The pitch must differ from level by more than 5, or a view that was wrongly reset to
        // level would pass the checks that follow.
        Assert.NotEqual(0, look.X, 5f);
        _game.Robot.Press(Key.F5);
        _game.Until(() => Player.PlayerCameraMode == CameraMode.ThirdPerson, "the other camera");
        ExpectLook(look);
        _game.Robot.Press(Key.LeftShift);
        _game.Until(() => Player.RidingState == RidingState.None, "getting off");
        ExpectLook(look);
        // The server seats him this time, so the second ride doesn't depend on where he stands or
        // looks after getting off.
        _game.OnServer(player => player.Room.Riding.Change(player, player.Room.Life.Find<Boat>(boatId)!));
        _game.Until(() => Player.RidingState == RidingState.ControlledBoat, "the seat again");

        _game.OnServer(player => player.Vitals.Hurt(100, pDamageType.Drown));
        _game.Robot.Click("RespawnOptionsButton");
        _game.Robot.Click("RespawnOnSpawnZoneButton");
        _game.Until(() => Player is { IsAlive: true, Enabled: true, RidingState: RidingState.None }, "life on foot");
    }

    /// <summary>Who throws an egg at his feet looks down; what hatches must not stand on its nose, and its rider with it.</summary>
    [Fact]
    public void WhoMountsAHorseAsSoonAsItHatchesSitsUpright()
    {
        _game.Enter(MenuCard.Survival);
        new Surroundings(_game.Robot).Aim(90, 85);
        _game.OnServer(player =>
        {
            player.Inventory[0] = Stacks.Make(Ids.SpawnEggId, 1, (int)pMapEntityType.Horse);
            player.SendInventory();
        });
        _game.Until(() => Player.IsHolding(Ids.SpawnEggId), "the egg");
        _game.Robot.Hold(0.1, MouseButton.Right);
        _game.Until(() => _game.Reads("Mount"), "the horse");
        _game.Robot.Press(Key.F3);
        _game.Until(() => Player.RidingState != RidingState.None, "the seat");
        // The Y of the up vector is the cosine of the tilt: 1 is upright, and the tolerance of
        // 0.01 allows about 8 degrees.
        Assert.Equal(1, _game.Get<IPlayer>().RidingEntityView!.MountedPointGO.Transform.Up.Y, 0.01f);

        _game.Robot.Look(300, 0);
        var look = Player.CameraRotation;
        _game.OnServer(player =>
        {
            var horse = player.Room.Life.Find<Mob>(player.TransportId)!;
            // The saddle is put into the horse's load directly, and the call to Saddled makes the
            // ride follow it. The rider's look must survive the change to a controlled ride.
            horse.Load[0] = Stacks.Make(Ids.SaddleId, 1);
            player.Room.Riding.Saddled(horse);
        });
        _game.Until(() => Player.RidingState == RidingState.ControlledRidingMob, "the reins");
        ExpectLook(look);
    }

    [Fact]
    public void AnotherPlayerIsAddressedAfterALostConnectionUntilHeDiesAndComesBackWithHisBody()
    {
        _game.Enter(MenuCard.Survival);
        var other = _game.Join("other");
        _game.OnServer(player => player.Room.Travel.Put(player.Room.Players[other.Id], player.Place with { X = player.Place.X + 1 }));
        new Surroundings(_game.Robot).Aim(90, 10);
        _game.Until(() => _game.Reads("Info"), "the other player");

        _game.OnServer(player => player.Session.Connection.Close());
        // The text has to vanish first, otherwise the next wait would be met at once by what was
        // on the screen before the connection closed.
        _game.Until(() => !_game.Reads("Info"), "the lost connection");
        _game.Until(() => _game.Reads("Info"), "the other player again");

        _game.OnServer(player => player.Room.Players[other.Id].Vitals.Effects.Add(pStatusEffectType.Invisibility, 0, 1000));
        // The body must be gone before he dies, so that seeing it after the respawn proves that it
        // came back.
        _game.Until(() => !HasBody(), "his invisibility");
        _game.OnServer(player => player.Room.Players[other.Id].Vitals.Hurt(100, pDamageType.Drown));
        _game.Until(() => !_game.Reads("Info"), "his death");
        _game.OnServer(player =>
        {
            var dead = player.Room.Players[other.Id];
            dead.Room.Travel.Respawn(dead, new pRespawnAction { Position = dead.Place.Block.ToMessage() });
        });
        _game.Until(HasBody, "his body");

        // A player who isn't among the enemies gives null, and so does a missing body; the pattern
        // takes either as no body.
        bool HasBody() => _game.Get<IEntityViewService>().Enemies.GetValueOrDefault(other.Id)
            is { CurrentPlayerBody.BodyRenderer.SceneObject.ActiveInHierarchy: true };
    }

    /// <summary>The next touch of the mouse goes on from where the player looked.</summary>
    private void ExpectLook(Vector2 look)
    {
        // A small movement makes the input code apply its own idea of the angles. Had it kept an
        // old one, the view would jump here. The differences are taken around the circle, so 359
        // and 1 are 2 apart, not 358.
        _game.Robot.Look(2, 0);
        _game.Robot.Wait(0.5);
        Assert.Equal(0, Rotations.DeltaAngle(look.X, Player.CameraRotation.X), 1f);
        Assert.Equal(0, Rotations.DeltaAngle(look.Y, Player.CameraRotation.Y), 2f);
    }

    /// <summary>
    /// The condition itself does the digging: each check holds the button for 0.3, waits 0.7 and
    /// then reads the screen. Digging thus goes on until the text appears and ends with the check
    /// that finds it.
    /// </summary>
    private void DigUntil(string text)
    {
        _game.Robot.Look(0, -2000);
        _game.Until(() =>
        {
            _game.Robot.Hold(0.3, MouseButton.Left);
            _game.Robot.Wait(0.7);
            return _game.Reads(text);
        }, text);
    }
}
