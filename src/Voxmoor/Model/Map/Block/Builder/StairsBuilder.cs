/*
 * Builds stairs from two or three boxes: the slab, the step and, at an inner corner, one more
 * quarter. Build asks StairsBlock how the neighbours bend the stairs, works out one light value
 * for the faces inside the cell, and then lets BuildPart draw and light each box with its own face
 * mask. Faces at half a cell use the shared value, others the light that StairsBlock points them
 * to. BuildSimple needs no world: it draws the slab and a straight step around the origin.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>
/// A slab with a step on it: half a cell, a quarter at an outer corner, and another quarter at an inner one. The boxes
/// are those that players bump into.
/// </summary>
public class StairsBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IStairsBuilder
{
    private const byte DirectionMask = 3;
    /// <summary>
    /// Bit 7 lies beyond the six face bits, so a mask of 128 names no face to draw.
    /// </summary>
    private const byte OnlyStubNeighbours = 128;
    private const int AllSides = 15;

    private static readonly Vector3[][] Slab = Box(0, 0, 0, 16, 8, 16);

    /// <summary>The sides on which the step is open, by direction and by the side of an inner corner: none, +1, −1.</summary>
    private static readonly int[][] OpenSides =
        [[0b1011, 0b1001, 0b1010], [0b0111, 0b0101, 0b0110], [0b1110, 0b0110, 0b1010], [0b1101, 0b0101, 0b1001]];

    public override Vector3[][] Vertices => Slab;

    public override bool Build(BuildingData data)
    {
        var stairs = (StairsBlock)data.Block;
        // Both values are 0 where there is no such corner; otherwise the sign of inner tells the
        // side.
        var inner = stairs.IsCornerStairs(data.WorldPos, data.Metadata);
        var outer = stairs.IsQuarterStairs(data.WorldPos, data.Metadata);
        // Computed once before the loop, as it depends on the neighbours and not on the part.
        var innerLight = GetBlockLightForInnerPlanes(data, GetTransparentFaces(data.Metadata, outer != 0, inner));
        for (var part = 0; part < (inner == 0 ? 2 : 3); part++)
        {
            // Replaces the mask for the whole block, so that the visibility tests in BuildPart go
            // by this part.
            data.FacesMask = stairs.GetVisibleFaces(data.BlockData, data.WorldPos, part);
            // Either value ends the build at once: 0 returns false, 128 returns true without
            // drawing this part.
            if (data.FacesMask is 0 or OnlyStubNeighbours)
                return data.FacesMask != 0;
            // Where both corners meet, the third part is the second one again.
            var shape = part == 2 && outer != 0 ? 1 : part;
            var min = StairsBlock.GetOffset(data.Metadata, shape, outer, inner);
            BuildPart(data, part, min, StairsBlock.GetSize(data.Metadata, shape, outer), outer, innerLight);
        }

        return true;
    }

    /// <summary>The step rises to the east, whatever the metadata.</summary>
    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        // The mesh is centred on the origin, and it has just two parts, since there are no
        // neighbours to form a corner.
        var data = StartSimple(block, metadata);
        Span<Vector3> corners = stackalloc Vector3[4];
        for (var part = 0; part < 2; part++)
        {
            for (var i = 0; i < FacesCount; i++)
            {
                // Faces for which the block gives no picture are left out.
                if (block.GetFace((CubeFace)i, CardinalDirections.North, metadata) == default)
                    continue;
                for (var v = 0; v < corners.Length; v++)
                {
                    var corner = Slab[i][v];
                    // Both parts come from the slab's corners. Part 0 spans −0.5 to 0.5 in X and
                    // −0.5 to 0 in Y; part 1 is halved in X and raised by 0.5, so it spans 0 to
                    // 0.5 in both. The slab corner (1, 0.5, 1) becomes (0.5, 0, 0.5) and then
                    // (0.5, 0.5, 0.5).
                    corners[v] = new Vector3(part == 0 ? corner.X - 0.5f : corner.X / 2, corner.Y - 0.5f + 0.5f * part, corner.Z - 0.5f);
                }

                BuildFace(data, (CubeFace)i, corners);
            }
        }

        return data.Mesh;
    }

    /// <summary>
    /// Draws one box, given by its lowest corner and its size in cells. The corner buffer is filled
    /// anew for each face and is needed with OnlyLight too, because the choice of light looks at
    /// it.
    /// </summary>
    private void BuildPart(in BuildingData data, int part, Vector3 min, Vector3 size, int outer, float innerLight)
    {
        var stairs = (StairsBlock)data.Block;
        var material = MaterialResources.GetChunkletMaterial(ChunkletMaterialType.Opaque);
        Span<Vector3> corners = stackalloc Vector3[4];
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            var face = (CubeFace)i;
            for (var v = 0; v < corners.Length; v++)
                corners[v] = min + SimpleCubeVertices[i][v] * size;
            if (!data.OnlyLight)
            {
                // The slab uses the block's usual pictures; the step parts ask for one that fits
                // their width.
                AddQuad(data, material, corners, data.LocalPos, part == 0
                    ? stairs.GetFace(face, CardinalDirections.North, data.Metadata)
                    : stairs.GetTopFace(face, data.BlockData, IsNarrow(face, data.Metadata, part, outer)));
            }

            // A face in the middle of the cell has no neighbour against it, so it takes the
            // gathered light for X and its own cell's for Y.
            AddLight(data, face, IsInnerPlane(corners)
                ? new Vector2(innerLight, GetLightData(data, data.WorldPos).Y)
                : GetLightData(data, data.WorldPos + stairs.GetAlphaCoords(face, 0)));
        }
    }

    /// <summary>Whether the step covers only half of the face's width.</summary>
    private static bool IsNarrow(CubeFace face, byte metadata, int part, int outer) =>
        part == 2 || outer != 0 || ((metadata & DirectionMask) < 2
            ? face is CubeFace.Front or CubeFace.Back
            : face is CubeFace.Right or CubeFace.Left);

    /// <summary>
    /// True if all corners share the coordinate 0.5 on one axis, as the slab's top does in Y. A
    /// side of the slab has Y values of 0 and 0.5 and fails. The exact comparison works because
    /// halves are stored exactly in a float.
    /// </summary>
    private static bool IsInnerPlane(ReadOnlySpan<Vector3> corners)
    {
        var isInnerPlane = (X: true, Y: true, Z: true);
        foreach (var corner in corners)
        {
            isInnerPlane = (
                isInnerPlane.X && corner.X == 0.5f, isInnerPlane.Y && corner.Y == 0.5f, isInnerPlane.Z && corner.Z == 0.5f);
        }

        return isInnerPlane.X || isInnerPlane.Y || isInnerPlane.Z;
    }

    /// <summary>The sides through which light reaches the faces within the cell, as bits.</summary>
    private static int GetTransparentFaces(byte metadata, bool isExternalStairs, int internalState)
    {
        // Bits follow the face numbers: 1, 2, 4 and 8 for the sides, 16 for the top, 32 for the
        // bottom. Upright stairs with metadata 0 and an inner corner of −1 give 16 | 0b1010, which
        // is the top, the back and the left.
        var slabSide = 1 << (int)(metadata.IsFlagEnabled(BlocksDataValue.StairsTop) ? CubeFace.Bottom : CubeFace.Top);
        var sides = OpenSides[metadata & DirectionMask][internalState < 0 ? 2 : internalState];
        // At an outer corner the step fills only a quarter, so all four sides let light in.
        return slabSide | (isExternalStairs ? AllSides : sides);
    }

    /// <summary>
    /// The brightest neighbour on the open sides, less one for the step inwards, and never below 0.
    /// Neighbours that are greedy for light are passed over, so if all of them are, the result is
    /// 0.
    /// </summary>
    private float GetBlockLightForInnerPlanes(in BuildingData data, int transparentFaces)
    {
        var light = 0f;
        for (var i = 0; i < FacesCount; i++)
        {
            if ((transparentFaces >> i & 1) == 0)
                continue;
            var neighbour = data.WorldPos + Vector3i.Directions[i];
            if (!Map.GetBlock(neighbour).IsGreedyForLight)
                light = Math.Max(light, GetLightData(data, neighbour).X - 1);
        }

        return light;
    }
}
