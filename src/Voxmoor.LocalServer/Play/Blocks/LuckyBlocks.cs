using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Rare blocks that hold a surprise from the robbers' hoard.</summary>
internal sealed class LuckyBlocks(Room room) : ScatteredBlocks(room, Ids.LuckyBlockId, most: 1)
{
    /// <summary>One of so many occasions brings a block: about one in five minutes.</summary>
    private const int Rarity = 20;

    protected override bool AreFor(Player player) => Room.Random.Next(Rarity) == 0;

    protected override void Broken(Player player, BlockPos at)
    {
        int[] useless = Room.IsPro ? [Ids.InventoryProtectionPotionId] : [];
        Room.Life.Drop(Loot.Prize((ulong)Room.Random.NextInt64(), useless), Place.On(at) with { Y = at.Y + 0.2 });
    }
}
