/*
 * Draws six-faced kinds whose direction and offset depend on the metadata and the world position.
 * Build asks the block for both, joins them into one placement and adds each visible face with its
 * light. The block has to be an AsymmetricBlock, or the cast throws.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Boxes smaller than their cell, which the kind turns and places: ladders, signs on walls, observers.</summary>
public class AsymmetricBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IAsymmetricBlockBuilder
{
    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (AsymmetricBlock)data.Block;
        var direction = block.GetDirection(data.Metadata, data.WorldPos);
        var rotation = direction == CardinalDirections.North
            ? Quaternion.Identity
            : block.DirectionToRotation(direction, 0);
        // Turns first and moves second; the other way round, the offset would be turned as well.
        var placement = Matrix4x4.CreateFromQuaternion(rotation)
            * Matrix4x4.CreateTranslation(block.GetOffset(data.Metadata, data.WorldPos));
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
            {
                AddQuad(
                    data, block.Vertices![i], placement,
                    block.GetFace((CubeFace)i, CardinalDirections.North, data.Metadata));
            }

            // Has to follow the quad, because smooth light may flip the last six indices.
            BuildFaceSoftLight(data, block.TransformFace((CubeFace)i, direction));
        }

        return true;
    }
}
