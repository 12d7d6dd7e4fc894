/*
 * Builds water and lava with a surface that sinks at the corners. Build tints water, asks the
 * block for its stream and picks one material for the whole cell. Each visible face then gets
 * indices, corners lowered by AddVertices, and texture coordinates that are either turned along
 * the stream or taken from the block. Light follows last. BuildSimple skips stream and heights and
 * draws preview pictures on the block's own corners.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

using Material = GameEngine.Graphics.Material;

/// <summary>Water and lava. What flows has pictures of its own, turned along the stream.</summary>
public class FlowingBuilder(
    IMaterialResources materialResources, IMeshDataFactory meshDataFactory, IBiomeColorService biomeColorService)
    : BlockBuilder(materialResources, meshDataFactory), IFlowingBuilder
{
    /// <summary>Keeps the faces off those of blocks at the same place.</summary>
    private const float ZFightingOffset = 0.001f;

    /// <summary>
    /// A stream of this length or less counts as still.
    /// </summary>
    private const float MinFlow = 0.1f;
    private const float Downward = -90;

    /// <summary>
    /// Each face moves inward along its own direction, so a coordinate of 1 becomes 0.999.
    /// Vector3i.Directions must be in the same order as the cube's faces.
    /// </summary>
    private static readonly Vector3[][] Faces =
        [.. SimpleCubeVertices.Select((face, i) => face
            .Select(corner => corner - (Vector3)Vector3i.Directions[i] * ZFightingOffset).ToArray())];

    private readonly Material _translucentBlockItemsMaterial =
        materialResources.GetBlockItemsMaterial(EntityMaterialType.Translucent, MaterialFeature.None);

    public override Vector3[][] Vertices => Faces;

    public override Material[] GetMaterials(Block block) =>
        [block.Id == BlockFactory.WaterId ? _translucentBlockItemsMaterial : BlockItemsMaterial];

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (FlowingBlock)data.Block;
        // Set before any face is built; lava keeps its colour.
        if (block.IsWater)
            data.MultiplyColor(biomeColorService.GetWaterColor(Map, data.WorldPos));
        var flow = block.GetFlowingDirection(data.WorldPos, data.Metadata);
        var isFlowing = flow.Length() > MinFlow;
        var indices = data.Mesh.GetIndices(MaterialResources.GetChunkletMaterial((block.IsWater, isFlowing) switch
        {
            (true, true) => ChunkletMaterialType.WaterFlow,
            (true, false) => ChunkletMaterialType.Water,
            (false, true) => ChunkletMaterialType.LavaFlow,
            _ => ChunkletMaterialType.Lava,
        }));
        // Null only for OnlyLight, and the loop reads it only when OnlyLight is false, so the
        // null-forgiving operator there holds as long as both conditions match.
        var heightCorrection = data.OnlyLight ? null : block.GetFluidHeightCorrection(data.WorldPos);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            var face = (CubeFace)i;
            if (!data.OnlyLight)
            {
                // Must run before AddVertices, as it needs the count of vertices from before this
                // face.
                BuildUtils.AddFaceIndices(data.Mesh.Vertices.Count, indices);
                AddVertices(data, Faces[i], heightCorrection!);
                // The top follows the stream, so equal positive X and Z give 45 degrees; the other
                // faces use a fixed angle.
                if (isFlowing)
                    CalculateFaceUV(data.Mesh.Uv, face == CubeFace.Top ? MathF.Atan2(flow.Z, flow.X) * Rotations.ToDegrees : Downward);
                else
                    BuildUtils.AddFaceUV(block.GetFace(face, CardinalDirections.North, 0), data.Mesh.Uv);
            }

            if (TryBuildSoftLight(data, face))
                FlipQuad(indices);
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        for (var i = 0; i < FacesCount; i++)
        {
            // A face whose picture is the default rectangle is left out.
            if (block.GetFace((CubeFace)i, CardinalDirections.None, metadata) != default)
                AddQuad(data, block.Vertices![i], Vector3.Zero, block.GetPreviewFace((CubeFace)i, 0));
        }

        return data.Mesh;
    }

    /// <summary>The whole picture, turned about its middle.</summary>
    public static void CalculateFaceUV(List<Vector2> uvList, float angle)
    {
        BuildUtils.AddFaceUV(Rect.Unit, uvList);
        var middle = new Vector2(0.5f, 0.5f);
        // Only the four coordinates just added are turned. At 180 degrees, (0, 0) becomes (1, 1).
        for (var i = uvList.Count - 4; i < uvList.Count; i++)
            uvList[i] = (uvList[i] - middle).Rotate(-angle) + middle;
    }

    private static void AddVertices(in BuildingData data, Vector3[] corners, Dictionary<Vector2i, float> heightCorrection)
    {
        var added = BuildUtils.Extend(data.Mesh.Vertices, corners.Length);
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            // Only upper corners sink. A corner near x = 1 and z = 0 looks up (1, -1); a
            // correction of 0.2 takes it from 0.999 to 0.799, and a missing key leaves it as it
            // is. The tests need coordinates within the cell, so LocalPos is added afterwards.
            if (corner.Y > 0.5f)
                corner.Y -= heightCorrection.GetValueOrDefault(new Vector2i(corner.X > 0.5f ? 1 : -1, corner.Z > 0.5f ? 1 : -1));
            added[i] = corner + data.LocalPos;
        }
    }
}
