using Voxmoor.Data;
using Voxmoor.Data.Items;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>The five worn slots: shield, helmet, chest plate, leggings, boots.</summary>
internal static class Armour
{
    /// <summary>The share of a blow that gets through armour with so many points.</summary>
    public static double Passing(int points) => 1 - (Math.Min(points, 20) * 0.04);

    public static bool Fits(int wornSlot, int itemId) => ItemKinds.Find(itemId) switch
    {
        { Use: ItemUse.Armor } piece => piece.ArmorSlot == wornSlot - 1,
        { Use: ItemUse.Shield } => wornSlot == 0,
        { Use: ItemUse.Elytra } => wornSlot == 2,
        _ => wornSlot == 1 && itemId is Ids.PumpkinId or Ids.HeadItemId,
    };
}
