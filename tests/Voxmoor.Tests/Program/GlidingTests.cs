/*
 * Plays one flight with an elytra through the whole game. The server dresses the player and lifts
 * him to Y 124, the robot opens the wings and fires a rocket, and the client's player model tells
 * when each step has come through. Each wait guards the next step: he must be falling before the
 * wings can open, and the rocket is fired once they are open.
 */
using GameEngine.Input;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Xunit;
using Player = Voxmoor.LocalServer.Play.Players.Player;

namespace Voxmoor.Tests.Program;

public sealed class GlidingTests : IDisposable
{
    private const int Torn = 431;

    private readonly WholeGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void WingsOpenInAFallTakeARocketAndCloseWhenTorn()
    {
        _game.Enter(MenuCard.Survival);
        var me = _game.Get<Model.Entity.Player>();
        _game.OnServer(player =>
        {
            player.Vitals.IsInvulnerable = true;
            // Three short of Torn, so the wings still count as unbroken at the start, and the
            // flight itself has to wear them from 428 to 431.
            player.Inventory[Player.ChestSlot] = Stacks.Make(Ids.ElytraId, 1, Torn - 3);
            player.Inventory[player.HandSlot] = Stacks.Make(Ids.FireworkRocketId, 2);
            player.SendInventory();
            player.Room.Travel.Put(player, player.Place with { Y = 124 });
            return true;
        });
        _game.Until(() => me is { Position.Y: > 110, Motion.Y: < 0, IsGrounded: false, Inventory.IsUnbrokenElytraEquipped: true }, "the fall");
        _game.Robot.Hold(0.1, Key.Space);
        _game.Until(() => me.IsElytraActivated, "open wings");

        _game.Robot.Hold(0.05, MouseButton.Right);
        _game.Until(() => me.Inventory.CurrentItem.StackSize == 1, "a spent rocket");

        _game.Until(() => !me.IsElytraActivated, "closed wings");
        var wings = _game.OnServer(player => player.Inventory[Player.ChestSlot].Item.Clone());
        Assert.Equal((Ids.ElytraId, Torn), (wings.Type, wings.Metadata));
    }
}
