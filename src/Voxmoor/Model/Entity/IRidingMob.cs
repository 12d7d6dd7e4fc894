/*
 * Joins the contract of a tamable mob with that of a seat, and adds the saddle, the chest and the
 * slots.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

public interface IRidingMob : ITamableMobEntity, IRidingEntity
{
    MobSpecificAudioType FootstepsSound { get; }
    bool HasChest { get; }
    ItemStack[] Inventory { get; }
    bool Saddled { get; }

    void ClearInventory();

    /// <returns>Whether the slot changed.</returns>
    bool UpdateInventory(int slot, ItemStack itemStack);
}
