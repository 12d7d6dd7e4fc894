/*
 * A rideable view that also takes a skin, a walk animation speed and inventory contents.
 */
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.View.Entity;

public interface IRidingMobView : IRidingEntityView
{
    IRidingMob RidingMob { get; }

    void SetSkin(int skinIndex);

    void SetWalkAnimationSpeed(float speed);

    void UpdateInventory(IReadOnlyList<ItemStack> itemStacks);
}
