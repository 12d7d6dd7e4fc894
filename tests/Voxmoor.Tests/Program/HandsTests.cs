using GameEngine.Input;
using Voxmoor.Controller.Entity;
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
            var (map, ground) = (game.Get<IMap>(), game.Get<IPlayerController>().Position3I + Vector3i.Down);
            Assert.False(map.GetBlock(map.GetBlockData(ground).Id).IsEmpty);

            InputQueue.Press(MouseButton.Left);
            game.Until(() => map.GetBlock(map.GetBlockData(ground).Id).IsEmpty, "a hole");
            InputQueue.Release(MouseButton.Left);

            for (var press = 0; press < 5 && !game.Robot.Sees("QuitButton"); press++)
            {
                game.Robot.Press(Key.Escape);
                game.Robot.Wait(1.5);
            }

            game.Robot.Click("QuitButton");
            game.Until(() => game.Robot.Sees("MainMenuView") && SharedMapContext.Instance is null, "the menu");
        }
    }
}
