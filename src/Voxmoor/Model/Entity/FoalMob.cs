/*
 * A horse with a foal's size that can't be tamed with any item.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>Can only be fed.</summary>
public class FoalMob(IMap map) : HorseMob(map), IFoalMob
{
    public override MobType Type => MobType.Foal;
    public override string Name => LangResources.Mobs.Foal;
    public override BodySize BoxSize => BodySizes.Foal;

    public override bool CanTameUsingItem(short itemId) => false;

    /// <summary>
    /// Replaces the horse's choice without calling it, so passenger, taming and armour play no
    /// part: breeding food gives Feed, anything else None.
    /// </summary>
    public override EntityInteractionType GetInteractionType(ItemStack itemStack) =>
        CanBreedUsingItem(itemStack.Item.Id) ? EntityInteractionType.Feed : EntityInteractionType.None;
}
