using Voxmoor.Data;
using Voxmoor.LocalServer.Terrain;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>What somebody left in the chests of the old houses.</summary>
internal static class Loot
{
    private static readonly (int Item, int Min, int Max)[] Things =
    [
        (Ids.BreadId, 1, 4), (Ids.AppleId, 1, 4), (Ids.CoalId, 2, 8), (Ids.TorchId, 3, 10), (Ids.StickId, 2, 6), (Ids.IronIngotId, 1, 4),
        (Ids.SeedsId, 2, 8), (Ids.StringId, 1, 4), (Ids.ArrowId, 4, 12), (Ids.StonePickId, 1, 1), (Ids.WoodSwordId, 1, 1),
        (Ids.BucketEmptyId, 1, 1), (Ids.GoldIngotId, 1, 2), (Ids.BookId, 1, 3), (Ids.SaplingId, 1, 4), (Ids.LeatherHelmet, 1, 1),
        (Ids.CarrotId, 1, 4), (Ids.PotatoId, 1, 4), (Ids.SaddleId, 1, 1), (Ids.EmeraldId, 1, 2),
    ];

    public static void Fill(Inventory? slots, ulong chance)
    {
        if (slots == null)
            return;
        var dice = new Dice(chance);
        var count = dice.From(4, 8);
        for (var i = 0; i < count; i++)
        {
            var (item, min, max) = Things[dice.Below(Things.Length)];
            slots[dice.Below(slots.Size)] = Stacks.Make(item, dice.From(min, max));
        }
        slots.Changed.Clear();
    }
}
