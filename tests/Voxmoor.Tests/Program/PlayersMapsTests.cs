/*
 * Drives the maps that players make themselves through the real interface, against the game's own
 * server. In the first test the robot owns the map and takes it from creation to deletion. In the
 * other two a raw client logs in as a second player, owns the map, and changes it while the robot
 * looks at the list or stands on the map. The owner's calls go through Meanwhile, and their
 * effects on the interface are awaited with Until, because they arrive some time after the call.
 */
using GameEngine.Input;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Environment;
using Voxmoor.Signals.Achievements.Navigation;
using Xunit;
using Zorv.Signal;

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

        // Both signs are needed: the row has to go, and the count has to fall back to zero. The
        // slash ends the match at the number of maps, whatever limit follows it.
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
        // The list has to show the map before the owner deletes it, or there would be no stale row
        // to click.
        game.Until(() => game.Reads("Cave"), "the map");
        game.Meanwhile(() => owner.Send(new pDeleteRoomAction { RoomId = cave.Id }));
        // The server has confirmed the deletion by now, so the click below surely meets a map that
        // is gone.
        game.Meanwhile(() => owner.Expect<pActionSucceededEvent>());

        game.Robot.Click("Cave");
        game.Until(() => game.Reads("You can't join this map"), "the refusal");
        game.ClickText("OK");
        game.Until(() => game.Reads("Most liked") && !game.Reads("Cave"), "the other maps");
    }

    [Fact]
    public void AVisitorSeesWhatTheOwnerChangesUntilHeMayStayNoLonger()
    {
        // The server's clock starts at 6000, where the light offset is expected to be 0 once the
        // fixed night is lifted.
        using var game = new WholeGame(server: static options => options with { TimeOfDay = 6000 });
        game.ToMenu();
        var owner = game.Meanwhile(() => RawClient.LogInAsync(game.Server, "night owl"));
        var room = new pRoom { Name = "Cave", GameMode = pGameMode.Survival, JoinPrivilege = pMapPrivilege.All, FixedPartOfDay = pPartOfDay.Night };
        game.Meanwhile(() => owner.Send(new pCreateRoomAction { Room = room }));
        var cave = game.Meanwhile(() => owner.Expect<pRoomCreatedEvent>()).Room.Id;
        game.Robot.Click("List/Container/2");
        game.Robot.Click("Tabs/Survival");
        game.Robot.Click("Cave");
        game.UntilOnMap();
        var light = game.Get<ISunLightService>();
        // A record that isn't whole changes only what it names.
        game.OnServer(player => player.Send(new pRoomDataEvent { Room = new pRoom { Id = cave, Name = "Den" } }));
        game.Until(() => game.Get<IAccount>().Room?.Name == "Den", "the new name");
        // The event named only the id and the new name, so the night from the map's creation must
        // still hold.
        Assert.Equal(pPartOfDay.Night, light.PartOfDay);
        // Unlike the event above, an edit by the owner replaces the settings: leaving out
        // FixedPartOfDay takes the night away.
        game.Meanwhile(() => owner.Send(new pEditRoomAction { Room = new pRoom { Id = cave } }));
        game.Until(() => light is { PartOfDay: null, LightOffset: 0 }, "the day");

        // When he comes back to the creative map, it is one of survival again.
        foreach (var mode in (pGameMode[])[pGameMode.Creative, pGameMode.Survival])
        {
            // Both edits are confirmed before the game goes on. The last one is Survival, so the
            // visitor lands on a survival map although he was sent off because of Creative.
            WholeGame.WhileFrozen(async () =>
            {
                await owner.Send(new pEditRoomAction { Room = new pRoom { Id = cave, GameMode = mode } });
                return await owner.Expect<pActionSucceededEvent>();
            });
        }
        game.Until(() => game.Robot.Sees("ProgressBarView"), "the way back");
        game.UntilOnMap();
        // Lives are shown only if the way back led into survival, and the refusal must not appear,
        // since he may still play here.
        Assert.Equal((true, false), (game.Robot.Sees("LivesStats"), game.Reads("You can't play on this map any more")));

        game.Get<MySignals>().Publish(new ShowAchievementViewSignal());
        // The achievements are open when the owner shuts the map, so the way out has to work from
        // under another view.
        game.Until(() => game.Reads("First stone"), "the achievements");
        game.Meanwhile(() => owner.Send(new pEditRoomAction { Room = new pRoom { Id = cave, JoinPrivilege = pMapPrivilege.Owner } }));
        game.Until(() => game.Reads("You can't play on this map any more") && game.Reads("Most liked"), "the way out");
    }
}
