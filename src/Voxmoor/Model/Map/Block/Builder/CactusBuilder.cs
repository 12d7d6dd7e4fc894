using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The sides lie a little inside, so that spikes can stand out of them.</summary>
public class CactusBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ICactusBuilder
{
    private static readonly Vector3[][] Shape =
    [
        Box(0, 0, 0, 16, 16, 15)[0], Box(0, 0, 1, 16, 16, 16)[1], Box(0, 0, 0, 15, 16, 16)[2], Box(1, 0, 0, 16, 16, 16)[3],
        SimpleCubeVertices[4], SimpleCubeVertices[5],
    ];

    public override Vector3[][] Vertices => Shape;
}
