using Voxmoor.Enums;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class SmallGameTests
{
    [Fact]
    public void ASmallGameTellsItsAimAndHowItEnded()
    {
        using var game = new WholeGame();
        game.ToMenu();
        game.Robot.Wait(1);
        game.Get<MySignals>().Publish(new StartGameSignal(GameType.TntRun));
        game.Until(() => SharedMapContext.Instance is not null && !game.Robot.Sees("ProgressBarView"), "the map", 60);
        game.Until(() => game.Reads("Keep running") && game.Reads("Players left: 1"), "the aim");

        game.Get<IProcessActionService>().SuicideAction();
        game.Until(() => game.Robot.Sees("GameOverView"), "the end");
    }

    [Fact]
    public void AWallOfLightSurroundsThePlaceWhereAHuntBegins()
    {
        using var game = new WholeGame();
        game.ToMenu();
        game.Robot.Wait(1);
        game.Get<MySignals>().Publish(new StartGameSignal(GameType.HungerGames));
        game.Until(() => SharedMapContext.Instance is not null && !game.Robot.Sees("ProgressBarView"), "the map", 60);
        game.Until(() => game.Robot.Sees("SpawnZoneHighlighter/Left"), "the wall");
    }
}
