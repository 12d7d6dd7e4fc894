/*
 * Adds owner, taming state and name to a breedable mob and chooses the interaction from them.
 * Subclasses say which items tame.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public abstract class TamableMobEntity(IMap map) : BreedableMobEntity(map), ITamableMobEntity
{
    public long OwnerId { get; set; }
    public TamingState TamingState { get; set; }
    public bool FollowOwner { get; set; }
    public string? NameTag { get; set; }

    /// <summary>Friendly mobs are outlined.</summary>
    public override bool CanBeHighlighted => TamingState is TamingState.TamedByFriendOrClanMate or TamingState.TamedByMe;

    public abstract bool CanTameUsingItem(short itemId);

    public override EntityInteractionType GetInteractionType(short itemId, short metadata)
    {
        // A mob that isn't the player's can only be tamed, so food for breeding gives None here.
        if (TamingState != TamingState.TamedByMe)
            return CanTameUsingItem(itemId) ? EntityInteractionType.Tame : EntityInteractionType.None;
        // Food goes before the name tag and the orders, but a mob that isn't hungry passes on to
        // them.
        if (CanBreedUsingItem(itemId) && IsHungry)
            return EntityInteractionType.Feed;
        if (itemId == BlockFactory.NameTagId)
            return EntityInteractionType.Name;
        // Offers the opposite of the present order: a follower may sit, another may stand up.
        return FollowOwner ? EntityInteractionType.Sit : EntityInteractionType.Stand;
    }

    public override string ToString() => WithLevel(string.IsNullOrEmpty(NameTag) ? Name : NameTag);
}
