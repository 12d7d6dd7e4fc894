using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Zorv.Signal;

namespace Voxmoor.Tests.World;

internal static class TestItems
{
    /// <summary>All kinds, as the game has them. Replaces those of earlier tests.</summary>
    public static ItemSet Create(TestWorld world) => new(
        new ItemFactory(), world.Blocks, Substitute.For<IItemMeshBuilder>(), new MySignals(new SignalBus()),
        Substitute.For<IItemBlockValidator>());
}
