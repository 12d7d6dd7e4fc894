/*
 * Gives a plant a sideways offset and a selection box 0.3 wide and deep and 0.45 high, which
 * ShiftedBox places.
 */
namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Stands a little beside the middle of its cell.</summary>
public class FlowerBlock(short id, BlockMaterial material) : PlantBlock(id, material)
{
    public FlowerBlock(short id) : this(id, BlockMaterial.Plants)
    {
    }

    public override OffsetType GetOffsetType => OffsetType.XZ;

    protected override bool SendsLossOfSoil => true;

    /// <summary>
    /// The fractions are of a cell, before any shift.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [ShiftedBox(position, new Vector3(0.35f, 0.225f, 0.35f), new Vector3(0.65f, 0.675f, 0.65f))];
}
