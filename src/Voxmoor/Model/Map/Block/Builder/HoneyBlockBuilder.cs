/*
 * Reuses the slime block builder and changes only the inner cube, which is inset by one on each
 * side.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class HoneyBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : SlimeBlockBuilder(materialResources, meshDataFactory)
{
    private static readonly Vector3[][] InnerCube = Box(1, 1, 1, 15, 15, 15);

    protected override Vector3[][] InnerVertices => InnerCube;
}
