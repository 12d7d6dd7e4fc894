using Voxmoor.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;

namespace Voxmoor.View.Entity;

/// <summary>Bows and crossbows in the hand of a body, be it one's own or another's.</summary>
public static class RangeWeapon
{
    /// <param name="seconds">Since it began to be drawn.</param>
    public static void DrawRangeWeapon(this IPlayerBody body, ItemStack stack, float seconds)
    {
        if (stack.Item.Id == Ids.BowId)
            body.AnimateChargingBow(seconds / ItemBow.FullChargeTime);
        else if (stack is { Item.Id: Ids.CrossbowId, RGB: null })
            body.AnimateChargingCrossbow(seconds / ItemCrossbow.FullChargeTime);
    }
}
