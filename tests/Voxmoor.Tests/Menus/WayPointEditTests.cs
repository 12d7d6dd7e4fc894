/*
 * Takes the way point dialog and its controller through one rename and one creation, with the
 * points Mill and Mine already there. A taken name must keep the dialog open, and each accepted
 * one lands in _results with the id of the point it replaces.
 */
using GameEngine.Loop;
using GameEngine.Resources;
using Voxmoor.Controller.Shared.Windows.WayPointsWindow;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.Tools.Map;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.WayPointWindow;
using Xunit;

namespace Voxmoor.Tests.Menus;

public sealed class WayPointEditTests : InterfaceTest
{
    private readonly List<(long Replaced, WayPoint Point)> _results = [];

    [Fact]
    public void NamesStayUnique()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var settings = Container.BindSubstitute<IToolsService>().SetupProtocolSettings;
        settings.MinNicknameLength.Returns(2);
        settings.MaxNicknameLength.Returns(20);
        Container.Bind<ICoordinatesOffsetService>().To<CoordinatesOffsetService>();
        var view = Container.Instantiate<WayPointEditDialog>();
        // The controller and the view model have to share this instance, since the test types into
        // it directly.
        Container.Bind<WayPointEditDialog>().ToInstance(view);
        Container.Bind<WayPointEditViewModel>().Single();
        var controller = Container.Instantiate<WayPointEditController>();
        controller.OnEditComplete += (replaced, point) => _results.Add((replaced, point));
        var (mill, mine) = (Point("Mill", 10), Point("Mine", 20));
        var points = new Dictionary<long, WayPoint> { [mill.Id] = mill, [mine.Id] = mine };

        controller.ShowAsEditMode(mill, points);
        Confirm("Mine");
        // Refused: the dialog stays, the text falls back to the old name and nothing is reported.
        Assert.Equal((true, "Mill", 0), (view.IsShown, view.InputText, _results.Count));
        // The field is selected again only after a delay, so a longer step is taken before
        // looking.
        GameLoop.Step(0.2f);
        Assert.True(view.Input.IsSelected);
        // A point may keep its own name, although "Mill" is among the points passed in.
        Confirm("Mill");
        controller.ShowAsCreateMode(new Vector3i(5, 6, 7), points);
        Confirm("Mine");
        Assert.True(view.IsShown);
        Confirm("Hut");
        // The refused tries leave no trace. A created point replaces nothing and is reported with
        // 0.
        Assert.Equal([(mill.Id, "Mill", mill.Position), (0, "Hut", ProtoFactory.ToPBlockPosition(new Vector3i(5, 6, 7)))],
            _results.Select(result => (result.Replaced, result.Point.Name, result.Point.Position)));

        void Confirm(string name)
        {
            Frame();
            (view.Input.Value, view.Input.IsSelected) = (name, false);
            view.RootSceneObject.GetComponentsInChildren<UIButtonAdv>().First(button => button.Name == "PositiveButton").OnClicked();
            Frame();
        }
    }

    /// <summary>
    /// Y and Z are the same for all, so points differ in place only by X.
    /// </summary>
    private static WayPoint Point(string name, int x) => new() { Name = name, Position = ProtoFactory.ToPBlockPosition(new Vector3i(x, 64, 3)) };
}
