/*
 * Defines the bow as a weapon with its own durability and size in the hand.
 */
using Voxmoor.Data.Items;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemBow : ItemWeapon
{
    /// <summary>Seconds until it shoots with full strength.</summary>
    public const float FullChargeTime = 1;

    /// <summary>
    /// Runs after the base constructor, so this durability wins. The id needs an entry in
    /// ItemKinds.
    /// </summary>
    public ItemBow(short id, ToolMaterial toolMaterial) : base(id, toolMaterial) => MaxDurability = ItemKinds.Find(id)!.Durability;

    public override Vector3 HandViewItemCorrectionPosition => new(0, 0.3f, 0);

    public override Vector3 HandViewItemCorrectionScale => new(2.5f, 2.5f, 2.5f);
}
