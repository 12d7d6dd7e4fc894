using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>Can only be fed.</summary>
public class DonkeyBabyMob(IMap map) : DonkeyMob(map), IDonkeyBabyMob
{
    public override MobType Type => MobType.DonkeyBaby;
    public override string Name => LangResources.Mobs.DonkeyBaby;
    public override float Height => 0.75f;
    public override float Width => 0.6982f;

    public override bool CanTameUsingItem(short itemId) => false;

    public override EntityInteractionType GetInteractionType(ItemStack itemStack) =>
        CanBreedUsingItem(itemStack.Item.Id) ? EntityInteractionType.Feed : EntityInteractionType.None;
}
