using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

public interface ILivingMapEntity : IMapEntity, IEntityParticleProvider
{
    bool CanBeAttacked { get; }

    /// <summary>A friend's outline may be shown.</summary>
    bool CanBeHighlighted { get; }

    bool Dead { get; set; }

    /// <summary>A colour or the number of a skin; never negative.</summary>
    int EntityColor { get; set; }

    /// <summary>What the player can do with it while holding something.</summary>
    EntityInteractionType GetInteractionType(ItemStack itemStack);
}
