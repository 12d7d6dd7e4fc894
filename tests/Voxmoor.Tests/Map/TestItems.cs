using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Zorv.Signal;

namespace Voxmoor.Tests.World;

internal static class TestItems
{
    /// <summary>All kinds, as the game has them. Replaces those of earlier tests.</summary>
    public static ItemSet Create(TestWorld world) => new(
        new ItemFactory(), world.Blocks, Fake.Of<IItemMeshBuilder>(), new MySignals(new SignalBus()),
        Fake.Of<IItemBlockValidator>((method, _) => method.ReturnType == typeof(IReadOnlyList<int>) ? Array.Empty<int>() : null));
}
