/*
 * Tries the mouse buttons on the client and waits for the result in the client's own map or hand,
 * each test in a game of its own. The look is first turned far down, so that a click meets the
 * ground or the plant at the player's feet. One test digs on two visits in the same game, and the
 * other has the server lay out dirt, grass and snowballs before the robot acts.
 */
using GameEngine.Input;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Model.Map;
using Voxmoor.Service;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class HandsTests
{
    /// <summary>Twice, since the second map must not be touched through the first one.</summary>
    [Fact]
    public void TheMouseDigsOnEveryMap()
    {
        using var game = new WholeGame();
        game.ToMenu();
        foreach (var card in new[] { MenuCard.Creative, MenuCard.Creative })
        {
            game.Enter(card);
            game.Robot.Wait(1);
            game.Robot.Look(0, -2000);
            // The cell is fixed before the digging. The player may sink into the hole, and his
            // position would then name another cell.
            var (map, ground) = (game.Get<IMap>(), game.Get<IPlayerController>().Position3I + Vector3i.Down);
            Assert.False(map.GetBlock(map.GetBlockData(ground).Id).IsEmpty);

            InputQueue.Press(MouseButton.Left);
            game.Until(() => map.GetBlock(map.GetBlockData(ground).Id).IsEmpty, "a hole");
            InputQueue.Release(MouseButton.Left);

            // At most five presses, each with 1.5 seconds to take effect. The button is looked for
            // before each press, so once it shows there is no further one.
            for (var press = 0; press < 5 && !game.Robot.Sees("QuitButton"); press++)
            {
                game.Robot.Press(Key.Escape);
                game.Robot.Wait(1.5);
            }

            game.Robot.Click("QuitButton");
            // The shared map context must be gone as well, so that the second visit does not begin
            // on the first one's map.
            game.Until(() => game.Robot.Sees("MainMenuView") && SharedMapContext.Instance == null, "the menu");
        }
    }

    [Fact]
    public void AShortClickBreaksAPlantAndTheRightButtonThrows()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var feet = game.OnServer(player => player.Place.Block);
        game.OnServer(player =>
        {
            // The dirt is checked again at the end: the short click must take the plant and leave
            // the block below it.
            player.Room.Edits.Set(feet + (0, -1, 0), Ids.DirtId);
            player.Room.Edits.Set(feet, Ids.GrassId, 1);
            // Slots count from zero, so slot 1 is the one that Digit2 selects below. Two balls
            // leave a stack of one to see after the throw.
            player.Inventory[1] = Stacks.Make(Ids.SnowBallId, 2);
            player.SendInventory();
        });
        var (map, hands) = (game.Get<IMap>(), game.Get<IPlayerController>());
        game.Robot.Look(0, -2000);
        game.Until(() => map.GetBlockData(hands.Position3I).Id == Ids.GrassId, "the grass");
        game.Robot.Wait(1);

        game.Robot.Hold(0, MouseButton.Left);
        game.Until(() => map.GetBlockData(hands.Position3I).IsEmpty, "the grass to go", 10);

        game.Robot.Press(Key.Digit2);
        game.Until(() => hands.IsThrowableItemInHand, "the snowballs");
        game.Robot.Hold(0, MouseButton.Right);
        game.Until(() => hands.CurrentItem.StackSize == 1, "a throw", 10);
        Assert.Equal(Ids.DirtId, map.GetBlockData(hands.Position3I + Vector3i.Down).Id);
    }
}
