/*
 * Checks that a slot keeps its selection, shading and progress while a furnace-like widget is
 * updated, and gives them up only when its stack changes. A substitute bag of one slot feeds the
 * widget, and the slot is looked up in the grid the widget filled. Each update gets its stack from
 * the bag at that moment, so the test changes the bag's answer and then calls Update.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class SlotTests : InterfaceTest
{
    /// <summary>In the window of a furnace the chosen part was forgotten with every blow to the player's armour.</summary>
    [Fact]
    public void APickedSlotStaysAsItIsUntilItsStackChanges()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.BindSubstitute<IMaterialResources>();
        Container.BindSubstitute<IBlockSet>();
        var bag = Substitute.For<IInventory>();
        bag.IsInited.Returns(true);
        bag.Size.Returns(1);
        bag[0].Returns(Things(20));
        var rows = Substitute.For<IGenericFactory<SlotListItemView>>();
        // The lambda runs for each Create, so a further row would get its own slot object rather
        // than share one.
        rows.Create().Returns(_ => new SlotListItemView(
            ((SceneObject)Container.InstantiateTemplate("View/Game/Widget/InventorySlot", "Slot")).GetComponent<InventorySlotTemplate>()!,
            Substitute.For<IButtonEvents<InventorySlot>>()));
        var grid = new SceneObject("Grid").AddComponent<Grid>();
        var widget = new DynamicInventoryWidget(grid, rows, bag);
        var slot = grid.SceneObject.GetComponentsInChildren<InventorySlotTemplate>().Single();
        (slot.Selected, slot.IsShaded, slot.Progress) = (true, true, 0.5f);

        const int armour = 40;
        foreach (var news in new int?[] { armour, 0, null })
            widget.Update(news);
        // Half of the 20 things are selected: 20 * 0.5 = 10.
        Assert.Equal((true, true, 10), (slot.Selected, slot.IsShaded, slot.SelectedStackSize));
        bag[0].Returns(Things(19));
        widget.Update(0);
        // All 19 are selected, so the changed stack has also put the progress of one half back to
        // full.
        Assert.Equal(19, slot.SelectedStackSize);
    }

    private static ItemStack Things(byte size) => new(new SampleItem(), size, 0, null, null, null);

    private sealed class SampleItem() : Item(-5);
}
