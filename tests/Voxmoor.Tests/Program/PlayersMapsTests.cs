using GameEngine.Input;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class PlayersMapsTests
{
    [Fact]
    public void AMapIsMadeEnteredRenamedAndDeleted()
    {
        using var game = new WholeGame();
        var robot = game.Robot;
        game.ToMenu();
        robot.Click("List/Container/2");
        robot.Click("Tabs/OwnMaps");
        robot.Click("OwnMaps/ActionButton");
        robot.Click("Container/Flat");
        robot.Click("Create/PositiveButton");
        game.UntilOnMap();
        robot.Press(Key.Escape);
        robot.Click("QuitButton");

        robot.Click("Tabs/OwnMaps");
        robot.Click("Flat/EditButton");
        game.Type("Name/Input", "Mole hill");
        robot.Click("Create/PositiveButton");
        robot.Click("Mole hill/DeleteButton");
        game.ClickText("Yes");

        game.Until(() => !robot.Sees("Mole hill") && game.Reads("My maps 0/"), "the list and the count without the map");
    }
}
