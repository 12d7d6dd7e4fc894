/*
 * Puts a third home point through the client's windows, has it take the place of First, and then
 * chooses Second as the point to go to. The server's list is read last and must hold Second and
 * Third, so the second choice has not been taken for another replacement.
 */
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Tools.Map;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class HomePointTests
{
    [Fact]
    public void ANewHomePointReplacesOneOldOneOnly()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        var here = game.OnServer(player =>
        {
            var at = player.Place.Block;
            player.HomePoints = new pHomePoints
            {
                HomePoints =
                {
                    new pHomePoint { Name = "First", Position = at.ToMessage() },
                    new pHomePoint { Name = "Second", Position = (at + (1, 0, 0)).ToMessage() },
                },
            };
            // The message gets a clone, so later changes to the player's own list do not reach
            // into it.
            player.Vitals.Tell(record => record.HomePoints = player.HomePoints.Clone());
            return at;
        });
        game.Until(() => game.Get<Model.Entity.Player>().HomePoints.Count == 2, "the home points");

        // Two blocks along from First, as Second already lies one block along: the new point
        // shares its place with neither.
        game.Get<MySignals>().Publish(new PutHomePointSignal(new Vector3i(here.X + 2, here.Y, here.Z)));
        game.Type("HomePointEditWindow/TextInput", "Third");
        game.ClickText(LangResources.Windows.Replace);
        game.ClickText("First");
        game.ClickText(LangResources.Common.Yes);
        game.Until(() => game.Reads("Third"), "the new point in the list");

        // The list is still open. Who now wants to go to another point must not lose that one.
        game.ClickText("Second");
        game.ClickText(LangResources.Common.Yes);
        game.Until(() => !game.Robot.Sees("HomePointsView"), "the map");
        Assert.Equal(["Second", "Third"], game.OnServer(player => player.HomePoints.HomePoints.Select(point => point.Name).ToArray()));
    }
}
