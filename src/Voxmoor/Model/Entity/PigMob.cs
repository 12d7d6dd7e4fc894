/*
 * A riding mob with a single slot. What a click does depends on the passenger first, then on the
 * item in hand, and last on whether it has a saddle.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>Can be ridden by everybody, and steered with a carrot.</summary>
public class PigMob(IMap map) : RidingMob(map), IPigMob
{
    public new const int InventorySize = 1;

    public override MobType Type => MobType.Pig;
    public override string Name => LangResources.Mobs.Pig;
    public override BodySize BoxSize => BodySizes.Pig;
    public override ItemStack[] Inventory { get; } = CreateInventory(InventorySize);
    public override MobSpecificAudioType FootstepsSound => MobSpecificAudioType.PigFootsteps;

    /// <summary>
    /// A carrot feeds only a hungry pig, because it also steers: with one in hand a sated, saddled
    /// pig answers Mount, a hungry one Feed. Other food in the diet counts even when it is sated.
    /// </summary>
    public override bool CanBreedUsingItem(short itemId) => Diets.Pig.Contains(itemId) && (IsHungry || itemId != BlockFactory.CarrotId);

    public override EntityInteractionType GetInteractionType(ItemStack itemStack)
    {
        if (HasPassenger)
            return EntityInteractionType.None;
        if (itemStack.Item.Id == BlockFactory.SaddleId && !Saddled)
            return EntityInteractionType.Saddle;
        if (CanBreedUsingItem(itemStack.Item.Id))
            return EntityInteractionType.Feed;
        return Saddled ? EntityInteractionType.Mount : EntityInteractionType.None;
    }
}
