/*
 * Adds set-up calls and other members to partial interfaces declared in the same namespace; the
 * compiler merges the parts and their base lists. The Initialize overloads take an ItemStack and
 * stand beside the one inherited from IMapEntityView.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;

namespace Voxmoor.View.Entity;

// Views that need more than a record to begin.

public partial interface ISpawnEggEntityView
{
    /// <summary>
    /// Takes no entity record, interval or sound player, unlike the other overloads here.
    /// </summary>
    void Initialize(ItemStack itemStack);
}

public partial interface ISplashEntityView : IProjectileEntityView
{
    void Initialize(ItemStack itemStack, pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer);
}

public partial interface IArrowEntityView : IProjectileEntityView
{
    /// <summary>
    /// The record comes before the stack, the reverse of ISplashEntityView.
    /// </summary>
    void Initialize(pMapEntity mapEntity, ItemStack itemStack, int movesIntervalMs, ISoundPlayer soundPlayer);
}

public partial interface IDroppableItemView
{
    /// <summary>Whether it hovers.</summary>
    void EnableAnimation(bool enable);

    void Initialize(pMapEntity mapEntity, ItemStack itemStack, int movesIntervalMs, ISoundPlayer soundPlayer);
}

public partial interface IFallingBlockEntityView
{
    Model.Map.Block.Block Block { get; }
}

public partial interface ISkeletonMobView : IArmedMobEntityView;
