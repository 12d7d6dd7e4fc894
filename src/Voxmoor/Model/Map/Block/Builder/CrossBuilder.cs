/*
 * Builds plants from two crossed upright sheets. In the world, Build adds the sheets through
 * BuildCross and BuildSheets, shifted by an offset that follows from the position, and then lights
 * all eight corners in one call. BuildSimple makes a separate mesh without the shift and paints it
 * white. Subclasses reuse BuildSheets with corners and indices of their own.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Two sheets across the cell's diagonals, seen from both sides.</summary>
public partial class CrossBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ICrossBuilder
{
    /// <summary>Every sheet twice, once for each side.</summary>
    protected static readonly int[] Indices = [2, 1, 0, 3, 2, 0, 0, 2, 3, 0, 1, 2, 6, 5, 4, 7, 6, 4, 4, 6, 7, 4, 5, 6];

    /// <summary>
    /// Corners 0 to 3 run from (0, 0) to (1, 1) in x and z, corners 4 to 7 along the other
    /// diagonal; Indices relies on this grouping.
    /// </summary>
    protected static readonly Vector3[] Sheets =
        [new(0, 0, 0), new(0, 1, 0), new(1, 1, 1), new(1, 0, 1), new(0, 0, 1), new(0, 1, 1), new(1, 1, 0), new(1, 0, 0)];

    /// <summary>The face whose picture a single plant shows.</summary>
    protected virtual CubeFace DefaultToolFace => CubeFace.Front;

    /// <summary>A plant shows even between solid blocks.</summary>
    public override bool Build(BuildingData data)
    {
        BuildCross(data, Sheets);
        // Light is built even when BuildCross returns early for OnlyLight.
        BuildFaceLight(data, CubeFace.Top, Sheets.Length);
        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        AddSheets(data, Indices, Sheets);
        var picture = block.GetFace(DefaultToolFace, CardinalDirections.North, metadata);
        // Once for each sheet, so that there are eight coordinates for eight corners.
        BuildUtils.AddFaceUV(picture, data.Mesh.Uv);
        BuildUtils.AddFaceUV(picture, data.Mesh.Uv);
        BuildUtils.Extend(data.Mesh.Colors, Sheets.Length).Fill(Color32.White);
        return data.Mesh;
    }

    protected void BuildCross(in BuildingData data, Vector3[] sheets)
    {
        if (data.OnlyLight)
            return;
        BuildSheets(data, Indices, sheets, CubeFace.Front, CubeFace.Front);
    }

    /// <summary>Two sheets with the pictures that the kind has for two faces.</summary>
    protected void BuildSheets(in BuildingData data, int[] indices, Vector3[] sheets, CubeFace first, CubeFace second)
    {
        // The vertex count must be read before AddVertices raises it, or the indices would point
        // past the new corners.
        BuildUtils.AddIndices(IndicesOf(data), indices, data.Mesh.Vertices.Count);
        AddVertices(data, data.Mesh, sheets);
        BuildUtils.AddFaceUV(data.Block.GetFace(first, CardinalDirections.North, data.Metadata), data.Mesh.Uv);
        BuildUtils.AddFaceUV(data.Block.GetFace(second, CardinalDirections.North, data.Metadata), data.Mesh.Uv);
    }

    protected virtual void AddVertices(in BuildingData data, IMeshData mesh, Vector3[] vertices) => BuildUtils.AddVertices(
        mesh.Vertices, vertices, data.LocalPos + GetRandomOffsetByPosition(data.Block.GetOffsetType, data.WorldPos));

    private void AddSheets(in BuildingData data, int[] indices, Vector3[] sheets)
    {
        // Indices start from 0, so this fits only a mesh that has no vertices yet.
        BuildUtils.AddIndices(IndicesOf(data), indices, 0);
        BuildUtils.AddVertices(data.Mesh.Vertices, sheets);
    }

    private List<int> IndicesOf(in BuildingData data) =>
        data.Mesh.GetIndices(MaterialResources.GetChunkletMaterial(data.Block));
}
