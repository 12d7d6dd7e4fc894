/*
 * Checks that StandardWidget keeps the rows of a grid in the order of its models while it reuses
 * them. Update compares the rows with the models; GetView and AddOrUpdate reach a single row by
 * its key. Row writes the name it is given onto its scene object, so the grid's children show the
 * order.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Tests.Core;
using Voxmoor.View.Ui;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class ListWidgetTests : InterfaceTest
{
    [Fact]
    public void RowsStandAsTheirModelsHoweverOftenTheyAreUsed()
    {
        Container.Bind<Row>();
        var grid = new SceneObject("Grid").AddComponent<Grid>();
        int[] models = [3, 1, 4, 5];
        // The lambda reads the variable anew on each call, so assigning another array below
        // changes what the next Update sees.
        var widget = new StandardWidget<int, Row>(grid, Container.Resolve<IGenericFactory<Row>>(), () => models, static model => model,
            static model => $"{model}");
        for (var i = 0; i < 3; i++)
        {
            widget.Update();
            Assert.Equal(["3", "1", "4", "5"], grid.GetChildren().Select(static row => row.SceneObject.Name));
        }

        // Whoever clicked a row finds the same one under the pointer afterwards.
        var row = widget.GetView(4);
        widget.Update();
        Assert.Same(row, widget.GetView(4));

        // A row that is there stays where it is.
        widget.AddOrUpdate(1);
        models = [9, 3, 1];
        // Neither updating an existing model nor the new array may move anything before Update
        // runs.
        Assert.Equal(["3", "1", "4", "5"], grid.GetChildren().Select(static row => row.SceneObject.Name));
        widget.Update();
        Assert.Equal(["9", "3", "1"], grid.GetChildren().Select(static row => row.SceneObject.Name));
    }

    private sealed class Row : IUIListItemView<int>
    {
        private readonly SceneObject _object = new("Row");

        public Transform Transform => _object.Transform;

        public void Show(string name, int model)
        {
            _object.Name = name;
            _object.SetActive(true);
        }

        public void Hide() => _object.SetActive(false);
    }
}
