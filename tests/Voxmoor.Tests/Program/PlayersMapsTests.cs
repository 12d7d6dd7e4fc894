using GameEngine.Input;
using Voxmoor.Protocol;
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

    [Fact]
    public void AMapThatIsGoneLeadsBackToTheOthers()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var owner = game.Meanwhile(() => RawClient.LogInAsync(game.Server, "hermit"));
        game.Meanwhile(() => owner.Send(new pCreateRoomAction { Room = new pRoom { Name = "Cave", JoinPrivilege = pMapPrivilege.All } }));
        var cave = game.Meanwhile(() => owner.Expect<pRoomCreatedEvent>()).Room;
        game.Robot.Click("List/Container/2");
        game.Robot.Click("Tabs/Creative");
        game.Until(() => game.Reads("Cave"), "the map");
        game.Meanwhile(() => owner.Send(new pDeleteRoomAction { RoomId = cave.Id }));
        game.Meanwhile(() => owner.Expect<pActionSucceededEvent>());

        game.Robot.Click("Cave");
        game.Until(() => game.Reads("You can't join this map"), "the refusal");
        game.ClickText("OK");
        game.Until(() => game.Reads("Most liked") && !game.Reads("Cave"), "the other maps");
    }
}
