/*
 * A breedable mob with the diet of the grazers that also gives milk.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class CowMob : BreedableMobEntity, ICowMob
{
    public CowMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Cow;
    public override string Name => LangResources.Mobs.Cow;
    public override BodySize BoxSize => BodySizes.Cow;

    public override bool CanBreedUsingItem(short itemId) => Diets.Grazer.Contains(itemId);

    /// <summary>
    /// The bucket is tested before diet and hunger, so milking works on a cow that isn't hungry.
    /// Other items get Feed or None from the base class.
    /// </summary>
    public override EntityInteractionType GetInteractionType(short itemId, short metadata) =>
        itemId == BlockFactory.BucketEmptyId ? EntityInteractionType.Milk : base.GetInteractionType(itemId, metadata);
}
