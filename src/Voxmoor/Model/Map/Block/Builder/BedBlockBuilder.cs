/*
 * Draws one cell of a bed as six separate quads, turned by the low two bits of the metadata. The
 * full metadata still goes to the kind to choose the picture, so the higher bits can matter there.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The legs are part of the sides' pictures, which reach down to the floor.</summary>
public class BedBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IBedBlockBuilder
{
    /// <summary>
    /// Sides span the whole cell, the top lies at 9 sixteenths and the underside at 3, so this is
    /// no closed box.
    /// </summary>
    private static readonly Vector3[][] Bed =
        [.. SimpleCubeVertices[..4], Box(0, 0, 0, 16, 9, 16)[4], Box(0, 3, 0, 16, 16, 16)[5]];

    private static readonly Matrix4x4[] TurnsByDirection = [.. Enumerable.Range(0, 4).Select(i => Turns.Yaw(90 * i))];

    public override Vector3[][] Vertices => Bed;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
            {
                AddQuad(
                    data, Bed[i], TurnsByDirection[data.Metadata & 3],
                    data.Block.GetFace((CubeFace)i, CardinalDirections.North, data.Metadata));
            }

            // Every face, the underside included, takes the light and brightness of the top.
            BuildFaceLight(data, CubeFace.Top);
        }

        return true;
    }
}
