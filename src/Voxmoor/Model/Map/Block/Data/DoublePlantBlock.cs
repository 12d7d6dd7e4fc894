/*
 * Models a plant as two map cells, each holding the variant and a bit for its half. DependentPut
 * on the lower half writes the upper one, and BreakBlock removes both. OnNeighborBlockChange keeps
 * the pair whole: a half goes when its partner is gone, and the lower one also when its soil is.
 * Textures and names are kept in arrays indexed by variant, filled by RegisterTexture and
 * UpdateLocalization, which must run before they are read.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// A plant of two cells. Bits 0 to 2 of both tell the variant, bit 3 marks the upper cell. Whichever half breaks, the
/// server hears of the lower one only.
/// </summary>
public class DoublePlantBlock(short id, BlockMaterial material, IBiomeColorService biomeColorService)
    : PlantBlock(id, material)
{
    private const byte VariantMask = 7;
    private const int Sunflower = 0;
    private const int TallGrass = 2;
    private const int LargeFern = 3;

    private static readonly Vector2 ParticleFaceOffset = new(0.0125f, 0.015f);

    /// <summary>
    /// The place in this list is the variant number in the metadata, so reordering it would turn
    /// existing plants into others and break the three constants above.
    /// </summary>
    private static readonly (string Key, string Tile)[] Variants =
    [
        ("Sunflower", "double_plant_sunflower"), ("Lilac", "double_plant_syringa"),
        ("DoubleTallgrass", "double_plant_grass"), ("LargeFern", "double_plant_fern"),
        ("RoseBush", "double_plant_rose"), ("Peony", "double_plant_paeonia"),
    ];

    /// <summary>
    /// Entries are null until UpdateLocalization has run.
    /// </summary>
    private readonly string[] _names = new string[Variants.Length];
    private readonly Rect[] _lowerTextures = new Rect[Variants.Length];
    private readonly Rect[] _upperTextures = new Rect[Variants.Length];
    private Rect _sunflowerBackTexture;
    private Rect _sunflowerFrontTexture;

    public override OffsetType GetOffsetType => OffsetType.XZ;

    public override int SubBlocksCount => Variants.Length;

    public override bool MetadataIsAvailable => true;

    public static bool IsBottomBlock(byte metadata) => !metadata.IsFlagEnabled(UpperHalf);

    /// <summary>
    /// The six variants, and the same six with the upper bit: 0 to 5 and 8 to 13.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata is < 6 or (>= 8 and < 14);

    /// <summary>
    /// Both halves of tall grass and large fern qualify, so 2, 3, 10 and 11 pass if the material
    /// agrees.
    /// </summary>
    public override bool IsReplaceable(byte metadata) =>
        (metadata & VariantMask) is TallGrass or LargeFern && metadata < 16 && Material.Replaceable;

    /// <summary>
    /// Drops the upper bit, so either half leads to the same item: 10 becomes 2.
    /// </summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & VariantMask);

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        interactionResult = InteractionResult.Failed;
        var target = hitPosition + side;
        // The cell above must be empty, not merely replaceable. If it isn't, the base is not asked
        // and the result stays Failed.
        if (!Map.GetBlock(target + Vector3i.Up).IsEmpty || !base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        // Replaces the base's success when the soil is unfit.
        if (!IsTilled(Map.GetBlock(target + Vector3i.Down)))
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    public override void DependentPut(byte metadata, Vector3i blockPos)
    {
        // Only a lower half writes a partner, otherwise the plant would go on growing upwards. A
        // lower 3 gives an upper 11.
        if (IsBottomBlock(metadata))
        {
            Map.PutBlockData(
                Id, (byte)(metadata | UpperHalf), blockPos + Vector3i.Up, sendEvent: false, notifyNeighbour: false);
        }
    }

    public override void BreakBlock(Vector3i position, bool sendEvent)
    {
        var cell = Map.GetBlockData(position);
        if (cell.Id != Id)
            return;
        var isLower = IsBottomBlock(cell.Metadata);
        // Removing the lower half with an event also notifies neighbours, and
        // OnNeighborBlockChange can then take the upper half away.
        Remove(position, sendEvent && isLower);
        var partner = position + (isLower ? Vector3i.Up : Vector3i.Down);
        // Looked up again for that reason, and so that another block in the partner's place is
        // left alone.
        if (Map.GetBlockData(partner).Id == Id)
            Remove(partner, sendEvent && !isLower);

        // Neighbours are told along with the server, so a plant removed with an event gives one
        // notice, from its lower half.
        void Remove(Vector3i half, bool send) => Map.RemoveBlockData(half, send, notifyNeighbour: send);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The changed cell and the direction to this block are given; changes at the sides don't
        // matter.
        if (direction.Y == 0)
            return;
        var changed = Map.GetBlockData(position);
        var isLower = IsBottomBlock(Map.GetBlockData(position + direction).Metadata);
        // True for a lower half with the change above it and for an upper half with the change
        // below it.
        var isPartner = isLower == (direction == Vector3i.Down);
        // What lies on the upper half is no matter to it.
        if (isPartner ? changed.Id != Id : isLower && (changed.IsEmpty || changed.IsFluid))
            BreakBlock(position + direction, sendEvent: false);
    }

    /// <summary>Only the lower half of the green ones takes the land's colour here; the builder colours the rest.</summary>
    public override Color GetColor(byte metadata) =>
        metadata is TallGrass or LargeFern ? biomeColorService.GetDefaultGrassColor() : Color.White;

    /// <summary>
    /// Starts at the lowest corner of the preview texture and moves slightly inwards.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) =>
        GetPreviewFace(CubeFace.Left, metaData).Min + ParticleFaceOffset;

    /// <summary>Top and bottom are the two sides of the sunflower's head.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var variant = VariantOf(metadata);
        return face switch
        {
            CubeFace.Top when variant == Sunflower => _sunflowerFrontTexture,
            CubeFace.Bottom when variant == Sunflower => _sunflowerBackTexture,
            _ => IsBottomBlock(metadata) ? _lowerTextures[variant] : _upperTextures[variant],
        };
    }

    /// <summary>
    /// The icon shows the upper half, whichever half the metadata names, or the head of the
    /// sunflower.
    /// </summary>
    public override Rect GetPreviewFace(CubeFace face, byte metaData)
    {
        var variant = VariantOf(metaData);
        return variant == Sunflower ? _sunflowerFrontTexture : _upperTextures[variant];
    }

    public override string GetName(byte metadata) => _names[VariantOf(metadata)];

    /// <summary>Both cells.</summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        // Heights are relative to the clicked cell: 0 to 2 from the lower half and -1 to 1 from
        // the upper, which is the same box in the world.
        var floor = IsBottomBlock(metadata) ? 0 : -1;
        return [BoxInCell(position, 0, floor, 0, 1, floor + 2, 1)];
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateDoublePlantsBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < Variants.Length; i++)
        {
            _lowerTextures[i] = materialResources.GetBlockTextureRect(Variants[i].Tile + "_bottom");
            _upperTextures[i] = materialResources.GetBlockTextureRect(Variants[i].Tile + "_top");
        }

        _sunflowerFrontTexture = materialResources.GetBlockTextureRect("double_plant_sunflower_front");
        _sunflowerBackTexture = materialResources.GetBlockTextureRect("double_plant_sunflower_back");
    }

    public override void UpdateLocalization()
    {
        for (var i = 0; i < Variants.Length; i++)
            _names[i] = LangResources.Get(Variants[i].Key, "Blocks");
    }

    /// <summary>Servers may send the two numbers that have no plant.</summary>
    private static int VariantOf(byte metadata)
    {
        // The numbers 6 and 7 fall back to the sunflower, which keeps the array lookups in range;
        // 14 loses its upper bit, becomes 6 and ends as 0.
        var variant = metadata & VariantMask;
        return variant < Variants.Length ? variant : Sunflower;
    }
}
