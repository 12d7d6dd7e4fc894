/*
 * A riding mob with a chest that eats from the camel diet. The constructor gives it the standard
 * hit box expansion, and its footsteps have a sound of their own.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

public class CamelMob : RidingMobWithChest, ICamelMob
{
    public CamelMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Camel;
    public override string Name => LangResources.Mobs.Camel;
    public override BodySize BoxSize => BodySizes.Camel;
    public override MobSpecificAudioType FootstepsSound => MobSpecificAudioType.CamelFootsteps;

    public override bool CanBreedUsingItem(short itemId) => Diets.Camel.Contains(itemId);
}
