/*
 * Provides eight kinds of sapling under one block id, chosen by the low three bits of the
 * metadata. The order of Variants is the metadata, and RegisterTexture and UpdateLocalization fill
 * arrays of the same length, which GetFace and GetName read through VariantMask. CanBePlaced adds
 * a check of the ground to the one in the base class.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A young tree. Bits 0 to 2 tell the kind of wood; bit 3 belongs to the server's growth.</summary>
public class SaplingBlock(short id, BlockMaterial material) : PlantBlock(id, material)
{
    /// <summary>
    /// Masking gives 0 to 7, which fits the eight entries of Variants exactly; with fewer entries
    /// some metadata would index past the arrays.
    /// </summary>
    private const int VariantMask = 7;

    private static readonly (string Key, string Tile)[] Variants =
    [
        ("SaplingOak", "sapling_oak"), ("SaplingSpruce", "sapling_spruce"), ("SaplingBirch", "sapling_birch"),
        ("SaplingJungle", "sapling_jungle"), ("AcaciaSapling", "sapling_acacia"),
        ("DarkOakSapling", "sapling_dark_oak"), ("CrimsonSapling", "sapling_crimson"),
        ("WarpedSapling", "sapling_warped"),
    ];

    private readonly string[] _names = new string[Variants.Length];
    private readonly Rect[] _textures = new Rect[Variants.Length];

    public override int SubBlocksCount => Variants.Length;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// Eight kinds, each with bit 3 clear or set.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata < 16;

    public override bool IsValidInventoryMetadata(short metadata) => true;

    /// <summary>
    /// Drops the growth bit, so 11 gives the same item as 3, the jungle sapling.
    /// </summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & VariantMask);

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // The sapling goes into hitPosition + side, so the ground is one cell below that, not
        // always the block that was hit.
        if (!IsTilled(Map.GetBlock(hitPosition + side + Vector3i.Down)))
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => _textures[metadata & VariantMask];

    public override string GetName(byte metadata) => _names[metadata & VariantMask];

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < Variants.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(Variants[i].Tile);
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < Variants.Length; i++)
            _names[i] = LangResources.Get(Variants[i].Key, "Blocks");
    }
}
