/*
 * Offers feeding only when two things hold: the item belongs to the diet that a subclass names,
 * and SetHungry has last marked the mob as hungry.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public abstract class BreedableMobEntity(IMap map) : MobEntity(map), IBreedableMobEntity
{
    public bool IsHungry { get; private set; }

    public void SetHungry(bool isHungry) => IsHungry = isHungry;

    public abstract bool CanBreedUsingItem(short itemId);

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) =>
        CanBreedUsingItem(itemId) && IsHungry ? EntityInteractionType.Feed : EntityInteractionType.None;
}
