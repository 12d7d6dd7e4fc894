/*
 * Builds a hopper from three stacked boxes, sorted by where their faces lie. Faces inside the cell
 * are drawn whenever the cell is not covered, while faces on its border, and the inside of the
 * bowl, wait for the visibility of their side. The spout is moved by the offset that HopperBlock
 * gives for its direction. The quads go through the private BuildFace, which adds the light right
 * after the quad.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>An open bowl, a narrower box below it, and a spout down or to a side.</summary>
public class HopperBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IHopperBuilder
{
    // As the kind counts its parts.
    private const byte Bowl = 0;
    private const byte Middle = 1;
    private const byte Spout = 2;

    private static readonly Vector3[][] UpperPartVertices = Box(0, 10, 0, 16, 16, 16);
    private static readonly Vector3[][] MiddlePartVertices = Box(4, 4, 4, 12, 10, 12);
    private static readonly Vector3[][] BottomPartVertices = Box(6, 0, 6, 10, 4, 10);

    private static readonly (CubeFace Face, Vector3[] Corners)[] InnerSidesVertices =
    [
        (CubeFace.Front, Quad(16, 10, 14, 16, 16, 14, 0, 16, 14, 0, 10, 14)),
        (CubeFace.Back, Quad(0, 10, 2, 0, 16, 2, 16, 16, 2, 16, 10, 2)),
        (CubeFace.Right, Quad(14, 10, 0, 14, 16, 0, 14, 16, 16, 14, 10, 16)),
        (CubeFace.Left, Quad(2, 10, 16, 2, 16, 16, 2, 16, 0, 2, 10, 0)),
        (CubeFace.Bottom, Quad(0, 11, 0, 0, 11, 16, 16, 11, 16, 16, 11, 0)),
    ];

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        for (var i = 0; i < FacesCount; i++)
        {
            // The top of the middle box is left out because it lies against the underside of the
            // bowl at height 10.
            if ((CubeFace)i != CubeFace.Top)
                BuildFace(data, Middle, (CubeFace)i, MiddlePartVertices[i]);
        }

        var direction = data.Block.GetDirection(data.Metadata);
        var offset = HopperBlock.GetBottomPartOffset(direction);
        for (var i = 0; i < FacesCount; i++)
        {
            // The end that points along the direction is left to the visibility loop, and the
            // opposite end is not drawn. The comparison relies on directions and faces sharing
            // their numbers.
            if (i != (int)direction && i != (int)direction.Inverse())
                BuildFace(data, Spout, (CubeFace)i, BottomPartVertices[i], offset);
        }

        // This face lies at height 10, inside the cell, so no neighbour can hide it; the loop
        // below skips it.
        BuildFace(data, Bowl, CubeFace.Bottom, UpperPartVertices[(int)CubeFace.Bottom]);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if ((CubeFace)i != CubeFace.Bottom)
                BuildFace(data, Bowl, (CubeFace)i, UpperPartVertices[i]);
            if ((CubeFace)i == CubeFace.Top)
            {
                // The inner walls and the floor can be seen just through the open top, so they
                // depend on its visibility.
                foreach (var (face, corners) in InnerSidesVertices)
                    BuildFace(data, Bowl, face, corners);
            }
            else if (i == (int)direction)
            {
                BuildFace(data, Spout, (CubeFace)i, BottomPartVertices[i], offset);
            }
        }

        return true;
    }

    private void BuildFace(in BuildingData data, byte part, CubeFace face, Vector3[] corners, Vector3 offset = default)
    {
        // The part goes where other builders pass the metadata, so the picture depends on the part
        // and not on the cell's state.
        AddQuad(
            data, MaterialResources.GetChunkletMaterial(ChunkletMaterialType.Transparent2Side), corners,
            data.LocalPos + offset, data.Block.GetFace(face, CardinalDirections.North, part));
        BuildFaceLight(data, face);
    }
}
