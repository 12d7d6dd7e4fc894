/*
 * Adds to the diode slab what a comparator shows: side torches that follow its power and a front
 * torch that follows its mode. RedstoneDiodeBlock does the placement, direction and slab faces,
 * and asks for the tile, the vertex count and the power state through the overrides.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bit 2 tells that it subtracts, bit 3 that it has power.</summary>
public class RedstoneComparatorBlock(short id) : RedstoneDiodeBlock(id)
{
    private Rect _frontPoweredTorchTexture;
    private Rect _frontUnpoweredTorchTexture;

    public override int MaxAllowedMetadataValue => 255;

    protected override string PoweredTile => "powered_comparator";

    /// <summary>
    /// Makes 15 faces of 4 corners, added to those of the slab in GetVisibleFaces.
    /// </summary>
    protected override int DetailVertices => 60;

    public static bool IsPowered(byte metadata) => metadata.IsFlagEnabled(BlocksDataValue.ComparatorPowered);

    public static bool IsSubtractionModeOn(byte metadata) => metadata.IsFlagEnabled(BlocksDataValue.ComparatorSubtracts);

    /// <summary>The small torch at the front stands for the mode.</summary>
    public Rect GetFrontTorchTexture(CubeFace face, byte metadata)
    {
        var isOn = IsSubtractionModeOn(metadata);
        // Only the top is shared with the other torches; the remaining faces use the two cuts made
        // for the front torch.
        if (face == CubeFace.Top)
            return GetTorchFace(face, isOn);
        return isOn ? _frontPoweredTorchTexture : _frontUnpoweredTorchTexture;
    }

    public Rect GetSideTorchTexture(CubeFace face, byte metadata) => GetTorchFace(face, IsPowered(metadata));

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateRedstoneComparatorBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The base call loads the slab and the shared torch faces that GetTorchFace needs.
        base.RegisterTexture(materialResources);
        _frontPoweredTorchTexture = Cut(materialResources.GetBlockTextureRect("comparator_torch_on"), 0.25f, 0.5f, 12, 4);
        _frontUnpoweredTorchTexture = Cut(materialResources.GetBlockTextureRect("comparator_torch_off"), 0.25f, 0.5f, 12, 6);
    }

    protected override bool ShowsPower(byte metadata) => IsPowered(metadata);
}
