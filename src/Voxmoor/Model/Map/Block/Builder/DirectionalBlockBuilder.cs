/*
 * Builds cubes whose faces are turned by the direction in their metadata. Both paths walk the
 * faces of the model and ask the block which side of the world each one lands on.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Cubes with a front. The kind's mask counts faces of the model, not sides of the world.</summary>
public class DirectionalBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IDirectionalBlockBuilder
{
    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var direction = data.Block.GetDirection(data.Metadata);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            // The model's face goes on to BuildFace, while the turned side supplies the corners
            // and the light. Visibility is tested before turning, because the mask is indexed by
            // the model's faces.
            var side = data.Block.TransformFace((CubeFace)i, direction);
            BuildFace(data, (CubeFace)i, Vertices[(int)side]);
            BuildFaceLight(data, side);
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        var direction = block.GetDirection(metadata);
        for (var i = 0; i < FacesCount; i++)
            BuildFace(data, (CubeFace)i, Vertices[(int)block.TransformFace((CubeFace)i, direction)]);
        return data.Mesh;
    }
}
