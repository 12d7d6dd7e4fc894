/*
 * Draws a shell through the base builder and a smaller opaque cube inside it. In Build the base
 * comes first and decides whether there is anything to add; after that each inner face gets its
 * quad and its light. BuildSimple appends the same inner faces, without light, to the mesh that
 * the base made. Subclasses can change the inner shape through InnerVertices.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

using Material = GameEngine.Graphics.Material;

/// <summary>A cube within a translucent shell.</summary>
public class SlimeBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ISlimeBlockBuilder
{
    private static readonly Vector3[][] InnerCube = Box(3, 3, 3, 13, 13, 13);

    private readonly Material _shellMaterial =
        materialResources.GetBlockItemsMaterial(EntityMaterialType.Translucent, MaterialFeature.None);

    /// <summary>
    /// Indexed by face number, so an override needs corners for all FacesCount faces.
    /// </summary>
    protected virtual Vector3[][] InnerVertices => InnerCube;

    public override Material[] GetMaterials(Block block) => [BlockItemsMaterial, _shellMaterial];

    public override bool Build(BuildingData data)
    {
        if (!base.Build(data))
            return false;
        // A covered block keeps what the base made and gets no inner cube.
        if (data.IsCovered)
            return true;
        for (var i = 0; i < FacesCount; i++)
        {
            // No visibility test here: the inner cube lies 3/16 inside the cell, so no neighbour
            // touches its faces.
            BuildInnerCubeFace(data, i);
            BuildFaceLight(data, (CubeFace)i);
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var mesh = base.BuildSimple(block, metadata);
        // Wraps the base's mesh, so that the inner quads are appended to it and not to a new one.
        var data = new BuildingData(block, mesh, new BlockData(block, metadata));
        for (var i = 0; i < FacesCount; i++)
            BuildInnerCubeFace(data, i);
        return mesh;
    }

    private void BuildInnerCubeFace(in BuildingData data, int face) => AddQuad(
        data, MaterialResources.GetChunkletMaterial(ChunkletMaterialType.Opaque), InnerVertices[face], data.LocalPos,
        data.Block.GetFace((CubeFace)face, CardinalDirections.North, data.Metadata));
}
