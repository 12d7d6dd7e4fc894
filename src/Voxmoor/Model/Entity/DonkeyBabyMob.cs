/*
 * A donkey cut down to feeding, as taming is refused for every item.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>Can only be fed.</summary>
public class DonkeyBabyMob(IMap map) : DonkeyMob(map), IDonkeyBabyMob
{
    public override MobType Type => MobType.DonkeyBaby;
    public override string Name => LangResources.Mobs.DonkeyBaby;
    public override BodySize BoxSize => BodySizes.DonkeyBaby;

    public override bool CanTameUsingItem(short itemId) => false;

    /// <summary>
    /// Answers without the base class, so nothing that it offers for a grown donkey comes through.
    /// Hunger isn't asked here, only the item's id.
    /// </summary>
    public override EntityInteractionType GetInteractionType(ItemStack itemStack) =>
        CanBreedUsingItem(itemStack.Item.Id) ? EntityInteractionType.Feed : EntityInteractionType.None;
}
