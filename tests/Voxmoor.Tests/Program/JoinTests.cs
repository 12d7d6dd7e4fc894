using Voxmoor.Service;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class JoinTests
{
    [Fact]
    public void MapsAreEnteredFromTheMenu()
    {
        for (var card = 0; card < 2; card++)
        {
            using var game = new WholeGame();
            game.ToMenu();
            game.Robot.Wait(1);
            game.Robot.Click($"List/Container/{card}");
            game.Until(() => SharedMapContext.Instance is not null && !game.Robot.Sees("ProgressBarView"), "the map");
            Assert.Empty(game.Problems);
        }
    }
}
