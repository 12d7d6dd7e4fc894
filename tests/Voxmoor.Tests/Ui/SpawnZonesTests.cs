/*
 * Checks that the minimap's zone list shows the zones in the order given and marks the clicked
 * row. A click goes from the row's button to the substituted view, which updates the widget, and
 * the rows are then read again from the table.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Module.Minimap.View;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class SpawnZonesTests : InterfaceTest
{
    [Fact]
    public void EveryZoneIsListedInOrderAndTheClickedOneIsMarked()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        pSpawnZone[] zones = [.. new[] { (20, -20), (-20, 20), (9, 0), (10, 0) }.Select(static place => new pSpawnZone
        {
            Name = $"{place}",
            Center = new pChunkPosition { X = place.Item1, Z = place.Item2 },
        })];
        // The callback below captures this variable and reads it only on a click, by which time
        // the real widget has been assigned.
        SpawnZonesWidget widget = null!;
        Container.BindSubstitute<IMinimapView>().WhenForAnyArgs(it => it.OnSpawnZoneClicked(null!)).Do(_ => widget.Update());
        Container.Bind<MinimapListItemView>();
        Container.Bind<MinimapListItemTemplate>().ToTemplate("View/Game/Windows/Minimap/MinimapListItem", "MinimapListItem");
        var table = new SceneObject("Zones", Root.SceneObject).AddComponent<Table>();
        widget = new SpawnZonesWidget(table, Container.Resolve<IGenericFactory<MinimapListItemView>>(), () => zones, static () => { });
        widget.Update();
        Assert.Equal(zones.Select(static zone => zone.Name), Rows().Select(static row => row.Button.Label!.Text));

        // Clicking the same row three times shows that a repeated click leaves it marked instead
        // of toggling it.
        for (var i = 0; i < 3; i++)
        {
            Rows()[1].Button.SimulateClick();
            Assert.Equal([false, true, false, false], Rows().Select(static row => row.Button.IsSelected));
        }

        // Reads the table anew on each call, so rows replaced by an update are not used by
        // mistake.
        MinimapListItemTemplate[] Rows() => [.. table.GetChildren().Select(static row => row.GetComponent<MinimapListItemTemplate>()!)];
    }
}
