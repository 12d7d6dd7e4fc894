using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Enums;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Templates;
using Voxmoor.Tests.Core;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Ui;

public sealed class SlotTests : InterfaceTest
{
    [Fact]
    public void AChosenPartStaysUntilItsStackChanges()
    {
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Container.BindSubstitute<IMaterialResources>();
        Container.BindSubstitute<IBlockSet>();
        var slot = ((SceneObject)Container.InstantiateTemplate("View/Game/Widget/InventorySlot", "Slot")).GetComponent<InventorySlotTemplate>()!;
        var furnace = Substitute.For<IInventory>();
        furnace.IsInited.Returns(true);
        furnace[0].Returns(Things(20), Things(20), Things(19));
        var view = new SlotView(furnace, 0, _ => { }, _ => { }) { Template = slot };
        slot.Show("Slot", 0, InventoryType.Chunk);
        view.Update();
        view.Selected = true;
        slot.Progress = 0.5f;

        view.Update();
        Assert.Equal(10, view.SelectedStackSize);
        view.Update();
        Assert.Equal(19, view.SelectedStackSize);
    }

    private static ItemStack Things(byte size) => new(new SampleItem(), size, 0, null, null, null);

    private sealed class SampleItem() : Item(-5);
}
