/*
 * Drives the owned rooms window from the player's side and the server's side at once. The
 * constructor binds the real view, list items and controller to substituted services, shows the
 * window and steps one frame. A test then presses buttons by their scene name, plays the server by
 * raising events on _server, and checks what _requests recorded or what the labels show. xUnit
 * creates the class anew for each test, so recorded calls never leak between tests, while Prefs
 * and the language are static and have to be reset by hand.
 */
using GameEngine.Resources;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.OwnedRooms;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Network;
using Voxmoor.Service.Options;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.OwnedRooms;
using Voxmoor.View.OwnedRooms.List;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.SpinnerView;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Menus;

public sealed class OwnedRoomsTests : InterfaceTest
{
    private readonly IProcessEventService _server;
    private readonly IProcessActionService _requests;
    private readonly OwnedRoomsController _rooms;
    private readonly OwnedRoomsView _view;

    public OwnedRoomsTests()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        // The visits are stored statically, so a value such as "3-1", left by the test of recent
        // rooms, would otherwise reach the next test.
        Prefs.RecentRoomIds.Value = "";
        Container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        Container.Bind<ISpinner>().To<Spinner>();
        Container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        Container.Bind<IDropDownPriceItem>().To<DropDownPriceItem>();
        Container.Bind<ITemplateListItem>().To<TemplateListItem>();
        Container.Bind<IOwnedRoomsListItem>().To<OwnedRoomsListItem>();
        Container.Bind<IOwnedRoomsExtendedListItem>().To<OwnedRoomsExtendedListItem>();
        Container.Bind<ILabelListItemFactory<IOwnedRoomsListItem>>().To<OwnedRoomsListItemsFactory>();
        Container.Bind<ILabelListItemFactory<IOwnedRoomsExtendedListItem>>().To<OwnMapsListItemsFactory>();
        Container.Bind<IOwnedRoomsItemsListViewModel>().To<OwnedRoomListWindowViewModel>();
        var account = Container.BindSubstitute<IAccount>();
        account.Id.Returns(7);
        account.IsLoggedIn.Returns(true);
        account.MaxOwnedRoomsCount.Returns(2);
        // Two halves of one connection: events raised on _server are the answers, calls recorded
        // by _requests are the questions.
        _server = Container.BindSubstitute<IProcessEventService>();
        _requests = Container.BindSubstitute<IProcessActionService>();
        Container.BindSubstitute<ISpinnerController>();
        Container.BindSelfAndInterfaces<Options>().Single();
        Container.Bind<IOptionsService>().To<OptionsService>().Single();
        Container.BindSubstitute<IToolsService>().SetupProtocolSettings.MapTemplateIds
            .Returns([new pMapTemplate { Id = 1, Name = "Flat" }, new pMapTemplate { Id = 2, Name = "Hills" }]);
        Container.BindSubstitute<IGameConfigurationService>().Configuration.GlobalSettings.Returns(new GlobalSettings());
        _view = Container.Instantiate<OwnedRoomsView>();
        // Bound before the controller is instantiated, so that whoever resolves IOwnedRoomsView
        // gets the very instance that the tests read.
        Container.Bind<IOwnedRoomsView>().ToInstance(_view);
        _rooms = Container.Instantiate<OwnedRoomsController>();
        // This already sends the first list requests, so a test that counts calls has to clear
        // them first.
        _rooms.ShowView();
        Frame();
    }

    /// <summary>
    /// Read from the scene at each access. The slice cuts the three characters of "[b]" and the
    /// four of "[/b]", so "[b]Ann[/b]" gives "Ann".
    /// </summary>
    private string[] Rows => [.. _view.RootSceneObject.GetComponentsInChildren<Label>()
        .Where(label => label.Name == "Label" && label.Text.StartsWith("[b]", StringComparison.Ordinal))
        .Select(label => label.Text[3..^4])];

    [Fact]
    public void PublicListsShowReadyRoomsOfTheirMode()
    {
        // These calls were made by ShowView in the constructor; only their presence and order are
        // checked here.
        Received.InOrder(() =>
        {
            _requests.ListRoomsRequestAction(pRoomListType.RoomsByLikes);
            _requests.ListRoomsRequestAction(pRoomListType.RoomsByOnline);
            _requests.ListRoomsRequestAction(pRoomListType.HotRooms);
        });
        _requests.ClearReceivedCalls();
        // Bob drops out for his creative mode and Dee for not being ready, which leaves Ann and
        // Cy.
        List(pRoomListType.RoomsByLikes, Room(1, "Ann"), Room(2, "Bob", pGameMode.Creative), Room(3, "Cy"), Room(4, "Dee", ready: false));
        Assert.Equal(["Ann", "Cy"], Rows);
        // Rooms that are still being made are nobody's to delete.
        Assert.Empty(_requests.ReceivedCalls());
    }

    [Fact]
    public void RecentRoomsComeInTheOrderOfVisits()
    {
        Prefs.RecentRoomIds.Value = "3-9-1";
        Press("RecentRooms");
        // The answer comes in another order and lacks room 9. The rows follow the stored visits 3,
        // 9, 1, and the missing 9 is also struck from the stored value.
        List(pRoomListType.RoomsByIds, Room(1, "Ann"), Room(3, "Cy"));
        Assert.Equal(["Cy", "Ann"], Rows);
        Assert.Equal("3-1", Prefs.RecentRoomIds.Value);
    }

    [Fact]
    public void ANewRoomNeedsANameAndIsEnteredAtOnce()
    {
        var played = new List<long>();
        Container.Resolve<SignalBus>().Subscribe<StartOwnedRoomGameSignal>(signal => played.Add(signal.Room.Id));
        Press("OwnMaps");
        List(pRoomListType.UserRooms);
        Press("ActionButton");
        // Cleared after the form has opened, so that the empty check sees nothing but the press
        // without a name.
        _requests.ClearReceivedCalls();
        Press("PositiveButton");
        Assert.Empty(_requests.ReceivedCalls());
        Name = " My hut ";
        Press("PositiveButton");
        _requests.Received(1).CreateRoomAction(Arg.Is<pRoom>(room => room.Name == "My hut"));
        // The server's answer, not the button, starts the game: only now is there a room with the
        // id 5 to enter.
        _server.RoomCreated += Raise.Event<Action<pRoom>>(Room(5, "My hut"));
        Frame();
        Assert.Equal([5L], played);
        Assert.False(_view.IsShown);
    }

    [Fact]
    public void AnEditedRoomKeepsWhatWasNotChanged()
    {
        Press("OwnMaps");
        // The player has named this room like the landscape that was chosen last.
        var room = Room(1, "Hills");
        (room.TemplateId, room.EditPrivilege, room.OwnerId) = (1, pMapPrivilege.Friends, 7);
        // Template 2 is "Hills", so the form's last landscape bears the same name as the room,
        // which itself uses template 1, "Flat". The edit must still send the name "Hills" with
        // template 1.
        _view.ShowCreateRoomWindow(new pRoom { TemplateId = 2 }, OwnedRoomsEditType.Create);
        List(pRoomListType.UserRooms, room);
        Press("OwnMaps");
        List(pRoomListType.UserRooms, room);
        Press("EditButton");
        Press("PositiveButton");
        // The argument is matched by value against a new message, so a differing field fails the
        // test even if name and template are right.
        _requests.Received(1).EditRoomAction(new pRoom { Id = 1, Name = "Hills", TemplateId = 1, PvpMode = pPvpMode.PvpEnabled });
    }

    [Fact]
    public void EditingAFoundRoomLeadsBackToItsSearch()
    {
        _rooms.ShowView(OwnedRoomWindowState.Find);
        _view.FindRoomsPartialWidget.InputValue = "hut";
        Press("ActionButton");
        var room = Room(1, "My hut");
        (room.TemplateId, room.OwnerId) = (1, 7);
        // The array is wrapped in another one because Raise.Event takes its arguments as params; a
        // bare pRoom[] would pass as object[] and be spread out as separate arguments.
        _server.FoundRooms += Raise.Event<Action<IReadOnlyList<pRoom>>>([new[] { room }]);
        Frame();
        Press("EditButton");
        // A return from a map shows what was there.
        _requests.ClearReceivedCalls();
        _rooms.ShowLastStateAndRefreshLikes();
        Assert.Empty(_requests.ReceivedCalls());

        // Success of the edit repeats the search with the text typed before, and does so within
        // the event, without waiting for a frame.
        _server.ActionSucceeded += Raise.Event<Action<pMessage.Types.Type>>(pMessage.Types.Type.EditRoomAction);

        _requests.Received(1).FindRoomsAction("hut");
    }

    [Fact]
    public void AnEditLeadsBackToTheRoomInItsList()
    {
        var rooms = Enumerable.Range(1, 24).Select(id => Room(id, $"Room {id}")).ToArray();
        // The same id that the substituted account returns, which makes the rooms the player's
        // own.
        foreach (var room in rooms)
            room.OwnerId = 7;
        Press("OwnMaps");
        List(pRoomListType.UserRooms, rooms);
        // ElementAt counts from zero, so 14 is the button of "Room 15", the row looked for below.
        _view.RootSceneObject.GetComponentsInChildren<UIButtonAdv>().Where(button => button.Name == "EditButton").ElementAt(14).OnClicked();
        _server.ActionSucceeded += Raise.Event<Action<pMessage.Types.Type>>(pMessage.Types.Type.EditRoomAction);
        List(pRoomListType.UserRooms, rooms);
        for (var i = 0; i < 6; i++)
            Frame();
        var list = _view.RootSceneObject.GetComponentsInChildren<UIScrollViewAdv>().Single();
        var row = _view.RootSceneObject.GetComponentsInChildren<Label>().Single(label => label.Text == "[b]Room 15[/b]");
        // The row's position is brought into the panel's own space, where only its height has to
        // lie between the panel's edges. A list that jumped back to its top would leave Room 15
        // out of view.
        Assert.InRange(list.Panel.Transform.InverseTransformPoint(row.Transform.Position).Y, list.Panel.LocalRect.YMin, list.Panel.LocalRect.YMax);
    }

    [Fact]
    public void TheMostMapsAreRedOnlyWhileAnotherIsMade()
    {
        // Equals the maximum of 2 set in the constructor, so the player has no room left to make.
        Container.Resolve<IAccount>().OwnedRoomsCount.Returns(2);
        Press("OwnMaps");
        List(pRoomListType.UserRooms);
        Press("ActionButton");
        Assert.Contains("[FF0000]2", Tab());
        Press("Creative");
        Assert.Contains("[FFFFFF]2", Tab());

        string Tab() => _view.RootSceneObject.GetComponentsInChildren<UIButtonAdv>().Single(button => button.Name == "OwnMaps").Label!.Text;
    }

    /// <summary>The window outlives a change of the language.</summary>
    [Fact]
    public void LandscapesAreNamedInThePlayersLanguage()
    {
        // Opens the form once in English, so that the later call meets a window that already
        // exists.
        _view.ShowCreateRoomWindow(new pRoom { TemplateId = 2 }, OwnedRoomsEditType.Create);
        _view.SetState(OwnedRoomWindowState.OwnMaps);
        LangResources.SwitchLanguage("de");
        try
        {
            _view.ShowCreateRoomWindow(new pRoom { TemplateId = 2 }, OwnedRoomsEditType.Create);
            var input = _view.RootSceneObject.GetComponentsInChildren<UIInputAdvanced>().Single();
            Assert.Equal("Hügel", input.DefaultText);
        }
        finally
        {
            // The language is shared by the whole process, so it is put back even when the
            // assertion throws.
            LangResources.SwitchLanguage("en");
        }
    }

    private string Name
    {
        // Single throws unless exactly one input is in the scene, so this works only while the
        // form with the name is open.
        set => _view.RootSceneObject.GetComponentsInChildren<UIInputAdvanced>().Single().Value = value;
    }

    private void List(pRoomListType type, params pRoom[] rooms)
    {
        _server.RoomList += Raise.Event<Action<pRoomListType, IReadOnlyList<pRoom>>>(type, rooms);
        Frame();
    }

    private void Press(string name)
    {
        // Calls the handler directly, without pointer input, and throws if no button has that
        // name. The frame after it lets the window take up the change.
        _view.RootSceneObject.GetComponentsInChildren<UIButtonAdv>().First(button => button.Name == name).OnClicked();
        Frame();
    }

    /// <summary>
    /// The defaults give a room that passes the filter of the public lists, so a test names only
    /// what should differ.
    /// </summary>
    private static pRoom Room(long id, string name, pGameMode mode = pGameMode.Survival, bool ready = true) =>
        new() { Id = id, Name = name, GameMode = mode, IsReady = ready };
}
