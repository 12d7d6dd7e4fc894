/*
 * Adds three torches to the diode's plate: two at the sides, lit by power, and one in front, lit
 * and raised by subtraction mode. The base calls BuildTorches with the plate's turn, and BuildPart
 * calls back into GetPicture.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The front torch stands out while the comparator subtracts.</summary>
public class RedstoneComparatorBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : RedstoneDiodeBuilder(materialResources, meshDataFactory), IRedstoneComparatorBuilder
{
    private const float SideTorchDistance = 0.1875f;

    private static readonly Vector3[][] SideTorch = Torch(4, 7);
    private static readonly Vector3[][] FrontTorch = Torch(13, 4);
    /// <summary>
    /// Only the cap differs, at height 5 instead of 4; the sheets are the same.
    /// </summary>
    private static readonly Vector3[][] RaisedFrontTorch = Torch(13, 5);

    protected override void BuildTorches(in BuildingData data, Matrix4x4 turn)
    {
        var isPowered = RedstoneComparatorBlock.IsPowered(data.Metadata);
        // The shift comes before the turn, so it runs across the plate whichever way the block
        // faces.
        BuildPart(data, SideTorch, Turns.Shift(SideTorchDistance, 0, 0) * turn, isPowered);
        BuildPart(data, SideTorch, Turns.Shift(-SideTorchDistance, 0, 0) * turn, isPowered);
        var subtracts = RedstoneComparatorBlock.IsSubtractionModeOn(data.Metadata);
        BuildPart(data, subtracts ? RaisedFrontTorch : FrontTorch, turn, subtracts);
    }

    protected override Rect GetPicture(RedstoneDiodeBlock block, Vector3[][] part, CubeFace face, byte metadata)
    {
        var comparator = (RedstoneComparatorBlock)block;
        // Compares references, so BuildTorches must pass the static array itself and not a copy.
        return part == SideTorch
            ? comparator.GetSideTorchTexture(face, metadata)
            : comparator.GetFrontTorchTexture(face, metadata);
    }
}
