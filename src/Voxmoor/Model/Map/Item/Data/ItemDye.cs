/*
 * Builds a variant for each DyeMetadata value, fertilises plants with bone meal and puts dyes into
 * cauldrons. Enum.GetValues goes by rising number, so that is the order of the variants, and
 * CreateVariant takes names and textures from the member names. Metadata without a variant gets a
 * fixed name and picture. Use asks permission, then tries bone meal on plants, then the cauldron,
 * and refuses other blocks.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>The sixteen dyes. Bone meal lets plants grow too.</summary>
public class ItemDye(short id) : ItemWithVariants(id, [.. Enum.GetValues<DyeMetadata>().Select(CreateVariant)])
{
    /// <summary>
    /// The blocks that bone meal is applied to as a fertiliser. A new plant has to be added here
    /// before it reacts.
    /// </summary>
    private static readonly HashSet<short> FertilizableBlocks =
    [
        BlockFactory.CropsBlockId, BlockFactory.PotatoBlockId, BlockFactory.CarrotBlockId, BlockFactory.BeetrootStemId,
        BlockFactory.MelonStemId, BlockFactory.PumpkinStemId, BlockFactory.SaplingId, BlockFactory.DirtWithGrassId,
        BlockFactory.DoublePlantsId, BlockFactory.SugarCaneBlockId, BlockFactory.CocoaId, BlockFactory.GrassId,
        BlockFactory.BrownMushroomId, BlockFactory.RedMushroomId, BlockFactory.FlowersId, BlockFactory.DandelionId,
        BlockFactory.BambooId,
    ];

    private static readonly Log Log = LogGroup.Items.GetLogger();

    private Rect _unknownItem;

    public override int SubItemsCount => Variants.Count;

    public override bool IsValidInventoryMetadata(short metadata) => HasVariant(metadata);

    /// <summary>
    /// The base is asked only for metadata it has a variant for.
    /// </summary>
    public override Rect GetFace(short metadata, int? rgb) => HasVariant(metadata) ? base.GetFace(metadata, rgb) : _unknownItem;

    public override string GetName(short metadata) => HasVariant(metadata) ? base.GetName(metadata) : "Unknown Dye";

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The base loads the variants' own pictures; this class adds only the fallback.
        base.RegisterTexture(materialResources);
        _unknownItem = materialResources.GetBlockTextureRect("unknown_item");
    }

    /// <summary>
    /// Depends on the item's metadata alone: the block that was hit isn't looked at.
    /// </summary>
    public override UsageEffect GetUsageEffect(Vector3 position, BlockData hitBlockData, short itemMetadata) =>
        itemMetadata != (short)DyeMetadata.BoneMeal ? default : new UsageEffect
        {
            Type = UsageBlockEffectType.Particle,
            ParticleProperty = new ParticleProperty { Position = position, Type = ParticleType.Fertilizer },
        };

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        var cell = usage.HitCell;
        if (usage.Item.Metadata == (short)DyeMetadata.BoneMeal && FertilizableBlocks.Contains(cell.Id))
        {
            // Keeps the low four bits: metadata 18 gives state 2.
            var state = cell.Metadata & 15;
            // This state counts as used, but the cell stays as it is.
            if (cell.Id == BlockFactory.GrassId && state == 0)
                return Succeed(out result);
            Log.Info(() => $"Using Bone Meal on block {cell.Id} ({state})");
            usage.ApplyToHitCell();
            return Succeed(out result);
        }

        // Bone meal also gets here when the block isn't in the set, so it can go into a cauldron
        // like the other dyes.
        if (cell.Id != BlockFactory.CauldronId)
            return Refuse(InteractionResult.ApplyItemError, out result);
        // With metadata 0 or with the potion bit set the cauldron isn't changed, though the use
        // still succeeds.
        if (cell.Metadata != 0 && (cell.Metadata & BlocksDataValue.CauldronContainsPotion) == 0)
            usage.ApplyToHitCell();
        return Succeed(out result);
    }

    /// <summary>The ink sac's picture has a name that doesn't follow.</summary>
    private static ItemVariant CreateVariant(DyeMetadata dye) => new(
        dye.ToString(), dye == DyeMetadata.InkSac ? "inc_sac" : dye.ToString().FromCamelCaseToLowerSnakeCase());
}
