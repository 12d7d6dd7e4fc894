/*
 * A tamable mob that no item feeds or tames; its owner alone gets an interaction, to name it or to
 * send it on patrol or have it follow.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

/// <summary>Belongs to whoever built it.</summary>
public class IronGolemMob(IMap map) : TamableMobEntity(map), IIronGolemMob
{
    public override MobType Type => MobType.IronGolem;
    public override string Name => LangResources.Mobs.IronGolem;
    public override BodySize BoxSize => BodySizes.IronGolem;

    public override bool CanBreedUsingItem(short itemId) => false;

    public override bool CanTameUsingItem(short itemId) => false;

    public override EntityInteractionType GetInteractionType(short itemId, short metadata)
    {
        if (TamingState != TamingState.TamedByMe)
            return EntityInteractionType.None;
        if (itemId == BlockFactory.NameTagId)
            return EntityInteractionType.Name;
        // Offers the opposite of what it does now: Patrol to one that follows, Follow to one that
        // waits.
        return FollowOwner ? EntityInteractionType.Patrol : EntityInteractionType.Follow;
    }
}
