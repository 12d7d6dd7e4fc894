/*
 * Describes a sheep and puts shearing and dyeing before the interactions that the base offers.
 * Both need wool, so a shorn sheep leaves shears and dyes to the base.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class SheepMob : BreedableMobEntity, ISheepMob
{
    /// <summary>Dyes and wool count the colours from opposite ends.</summary>
    private const int LastColor = 15;

    public SheepMob(IMap map) : base(map) => HitBoxExpansion = StandardHitBoxExpansion;

    public override MobType Type => MobType.Sheep;
    public override string Name => LangResources.Mobs.Sheep;
    public override BodySize BoxSize => BodySizes.Sheep;
    /// <summary>
    /// Counted in the wool's order. For a tint of 1 the matching dye is 15 - 1 = 14, so
    /// TryToApplyDye refuses 14 and accepts 3. It only checks and leaves the tint alone.
    /// </summary>
    public int IndexTint { get; set; }
    public bool WoolEnabled { get; set; }

    /// <summary>Whether the dye would change the wool.</summary>
    public bool TryToApplyDye(short metadata) => WoolEnabled && LastColor - IndexTint != metadata;

    public override bool CanBreedUsingItem(short itemId) => Diets.Grazer.Contains(itemId);

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) => itemId switch
    {
        BlockFactory.ShearsId when WoolEnabled => EntityInteractionType.Shear,
        BlockFactory.Dye when TryToApplyDye(metadata) => EntityInteractionType.Dye,
        _ => base.GetInteractionType(itemId, metadata),
    };
}
