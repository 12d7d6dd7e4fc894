using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.EnchantmentTable.Model;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Enchantment;

/// <summary>Puts enchantments into words.</summary>
public interface IEnchantmentService
{
    /// <summary>The enumeration's name of an enchantment.</summary>
    string this[int id] { get; }

    /// <summary>None for an item without enchantments.</summary>
    string? GetInfo(ItemStack itemStack);

    /// <summary>A line for each enchantment.</summary>
    string? DisplayName(byte[]? enchantments);

    string Name(int id);

    List<MixItemsResultData> UpdateEnchantmentData(pMixItemsHintEvent hints);
}
