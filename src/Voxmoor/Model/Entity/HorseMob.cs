/*
 * Adds armour to a mob that can be ridden: one inventory slot decides whether it counts as
 * armoured, which colour is shown and whether the held item can be put on.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;

namespace Voxmoor.Model.Entity;

/// <summary>Slot 0 is for the saddle, 1 for armour.</summary>
public class HorseMob(IMap map) : RidingMob(map), IHorseMob
{
    public const int ArmorSlotIndex = 1;

    public override MobType Type => MobType.Horse;
    public override string Name => LangResources.Mobs.Horse;
    public override BodySize BoxSize => BodySizes.Horse;
    public override ItemStack[] Inventory { get; } = CreateInventory(InventorySize);
    public bool Armored => !Armor.IsEmpty;

    /// <summary>
    /// White stands for an empty slot, an item that isn't horse armour and armour that yields no
    /// colour.
    /// </summary>
    public Color32 ArmorColor => Armor.Item is ItemHorseArmor armor && armor.GetColorOrDefaultValue(Armor.RGBValue, null) is { } rgb
        ? BlockColors.ExtractColor(rgb)
        : new Color32(255, 255, 255);

    private ItemStack Armor => Inventory[ArmorSlotIndex];

    public override EntityInteractionType GetInteractionType(ItemStack itemStack)
    {
        if (HasPassenger)
            return EntityInteractionType.None;
        // Armour equal to what is worn falls through to the base choice, so only a different piece
        // is offered, and only on a horse tamed by this player.
        return TamingState == TamingState.TamedByMe && itemStack.Item is ItemHorseArmor && !itemStack.IsItemEqual(Armor, true)
            ? EntityInteractionType.Armor
            : base.GetInteractionType(itemStack);
    }
}
