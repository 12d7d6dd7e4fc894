/*
 * Describes a wolf with its diet and its way of being tamed.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class WolfMob(IMap map) : TamableMobEntity(map), IWolfMob
{
    public override MobType Type => MobType.Wolf;
    public override string Name => LangResources.Mobs.Wolf;
    public override BodySize BoxSize => BodySizes.Wolf;
    public TailState TailState { get; set; }

    public override bool CanBreedUsingItem(short itemId) => Diets.Wolf.Contains(itemId);

    /// <summary>
    /// The state is checked too, so a bone for a friend's wolf gives None in the base's
    /// GetInteractionType.
    /// </summary>
    public override bool CanTameUsingItem(short itemId) => itemId == BlockFactory.BoneId && TamingState == TamingState.Wild;
}
