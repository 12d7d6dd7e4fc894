/*
 * Tests which moves between two inventory slots are accepted and how many items they carry. Most
 * cases go through Move, which fills slots 0 and 1 of a SmallInventory, offers a movement for each
 * whole stack and hands back what ValidateMovement makes of them. Constraints set on _inventory do
 * not reach other tests, because xUnit creates a new instance of the class for each case.
 */
using System.Numerics;
using Voxmoor.Enums;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>What may move from slot to slot, and how much of it.</summary>
public class InventoryTests
{
    private const short Apples = 5900;
    private const short Swords = 5901;

    private static readonly Item Apple = Item.GetById(Apples) ?? new Item(Apples);
    private static readonly Item Sword = Item.GetById(Swords) ?? new Item(Swords) { MaxStackSize = 1 };

    private readonly SmallInventory _inventory = new();

    /// <summary>
    /// A slot holds 64 apples, so 40 moved onto 60 are cut to 4. The target's movement keeps the
    /// count it had.
    /// </summary>
    [Theory]
    [InlineData(40, 0, 40, 0)]
    [InlineData(40, 10, 40, 10)]
    [InlineData(40, 60, 4, 60)]
    public void AsMuchMovesAsThereIsRoomFor(byte from, byte to, byte moved, byte there)
    {
        Assert.True(Move(Stack(Apple, from), Stack(Apple, to), out var source, out var target));
        Assert.Equal((0, moved, there), (source.Slot, source.Stack.StackSize, target.Stack.StackSize));
    }

    [Fact]
    public void FullStacksGiveToOthers()
    {
        // Slot 1 is full, so the roles are swapped: it becomes the source, and slot 0 with its 10
        // has room for 54.
        Assert.True(Move(Stack(Apple, 10), Stack(Apple, 64), out var source, out var target));
        Assert.Equal((1, 0, 54), (source.Slot, target.Slot, source.Stack.StackSize));
        Assert.False(Move(Stack(Apple, 64), Stack(Apple, 64), out _, out _));
        Assert.False(Move(ItemStack.Empty, ItemStack.Empty, out _, out _));
    }

    [Fact]
    public void SlotsMayRefuseWhatComesAndWhatComesBack()
    {
        _inventory.SetConstraints(new Dictionary<int, Predicate<ItemStack>> { [1] = stack => stack.Item == Apple });
        Assert.True(Move(Stack(Apple, 5), ItemStack.Empty, out _, out _));
        Assert.False(Move(Stack(Sword, 1), ItemStack.Empty, out _, out _));
        // An exchange would bring the sword into slot 1, which takes just apples.
        Assert.False(Move(Stack(Sword, 1), Stack(Apple, 3), out _, out _));
    }

    [Fact]
    public void SlotsThatAServerMakesUpAreIgnored()
    {
        // Slots 2 and -1 lie just outside the two that exist, and their null stacks must not cause
        // an exception.
        _inventory.UpdateInventorySlot(2, null!, notify: true);
        _inventory.UpdateInventorySlot(-1, null!, notify: true);
        Assert.Equal(2, _inventory.Size);
    }

    private static ItemStack Stack(Item item, byte size) => size == 0 ? ItemStack.Empty : new(item, size, 0, null, null, null);

    private bool Move(ItemStack first, ItemStack second, out InventoryMovement validSource, out InventoryMovement validTarget)
    {
        (_inventory[0], _inventory[1]) = (first, second);
        var source = new InventoryMovement(0, _inventory, first.StackSize, Vector3.Zero);
        var target = new InventoryMovement(1, _inventory, second.StackSize, Vector3.Zero);
        return _inventory.ValidateMovement(ref source, ref target, out validSource, out validTarget);
    }

    private sealed class SmallInventory : Inventory
    {
        /// <summary>
        /// The two blank stacks give the inventory its size of 2.
        /// </summary>
        public SmallInventory() : base(InventoryType.Player, Substitute.For<IProcessActionService>()) =>
            Initialize(new Protocol.pInventory { ItemStacks = { new Protocol.pItemStack(), new Protocol.pItemStack() } }, null);
    }
}
