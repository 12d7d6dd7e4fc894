using System.Numerics;
using GameEngine.Input;
using Voxmoor.Controller;
using Voxmoor.Controller.Entity;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class RestoreTests
{
    [Theory]
    [InlineData(MenuCard.Survival)]
    [InlineData(MenuCard.Creative)]
    public void AfterALostConnectionThePlayerGoesOnWhereHeStood(MenuCard card)
    {
        using var game = new WholeGame();
        game.Enter(card);
        var (player, place) = (game.Get<IPlayerController>(), game.Get<IPlayerController>().Position);
        var onServer = game.OnServer(known => known);
        var (lost, start) = (onServer.Session, onServer.Place);
        var (clock, time) = (game.Get<ITimeController>(), game.Get<ITimeController>().DayTicks);

        lost.Connection.Close();
        game.Until(() =>
        {
            Assert.False(game.Robot.Sees("ProgressBarView"));
            // The sun doesn't jump.
            Assert.InRange(clock.DayTicks, time - 20, time + 2000);
            return onServer.Session != lost && onServer.CanBeSeen && player.Enabled && game.Get<IProcessActionService>().IsOnline;
        }, "the restored session");
        Assert.Same(player, game.Get<IPlayerController>());
        Assert.InRange(Vector3.Distance(place, player.Position), 0, 0.1);

        InputQueue.Press(Key.W);
        game.Until(() => game.OnServer(known => known.Place.DistanceTo(start)) > 0.5, "a step that the server hears of");
    }
}
