/*
 * Varies the slime block: selection covers the whole cell, the name ignores the metadata, and a
 * builder of its own makes the mesh.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class HoneyBlock(short id, BlockMaterial material) : SlimeBlock(id, material)
{
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) => [UnitBox(position)];

    public override string GetName(byte metadata) => Name;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateHoneyBlockBuilder());
}
