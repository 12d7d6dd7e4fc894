/*
 * Base of the living entities, with defaults for a kind to override: a box of the player's size,
 * open to attack, neither highlighted nor interactive. The stack overload of GetInteractionType
 * forwards to the one with id and metadata, so a kind that overrides the latter changes both.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

public abstract class LivingMapEntity(IMap map) : MapEntity(map), ILivingMapEntity
{
    /// <summary>The entity that the player's action button stands for; 0 for none.</summary>
    public static long InteractiveEntityId { get; set; }

    public int EntityColor { get; set; }
    public bool Dead { get; set; }
    public override BodySize BoxSize => BodySizes.Player;
    public virtual float ParticlesHeight => Height;
    public float ParticlesWidth => Width;
    public long ProviderId => Id;
    public virtual bool CanBeAttacked => true;
    public virtual bool CanBeHighlighted => false;

    public virtual EntityInteractionType GetInteractionType(ItemStack itemStack) =>
        GetInteractionType(itemStack.Item.Id, itemStack.Metadata);

    public virtual EntityInteractionType GetInteractionType(short itemId, short metadata) => EntityInteractionType.None;
}
