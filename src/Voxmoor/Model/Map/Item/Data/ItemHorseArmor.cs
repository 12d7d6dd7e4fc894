/*
 * Holds a horse armour's material and colour, and lets it be washed in a cauldron.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemHorseArmor(short id, ArmorMaterial material) : Item(id)
{
    public ArmorMaterial Material { get; } = material;

    /// <summary>
    /// 0 counts as no colour, like null. The material's type is the index into the default colours.
    /// </summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) =>
        rgb is null or 0 ? BlockColors.PackColor(ItemArmor.DefaultArmorColors[(int)Material.Type]) : rgb;

    protected override bool Use(in ItemUsage usage, out InteractionResult result) =>
        Cauldrons.Wash(usage, canBeDyed: true, otherwise: InteractionResult.ApplyItemError, out result);
}
