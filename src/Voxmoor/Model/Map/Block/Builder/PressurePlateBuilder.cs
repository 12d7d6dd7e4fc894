/*
 * Draws a thin plate, inset by one on its four sides, instead of a full cube. Build picks the
 * normal or the flattened corners by the Trodden flag, then adds each visible face with soft
 * light. Vertices stays with the normal plate whatever the state.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Half as high while something stands on it.</summary>
public class PressurePlateBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IPressurePlateBuilder
{
    /// <summary>
    /// In the order of CubeFace, because Build uses one index for the corners, the picture and the
    /// light.
    /// </summary>
    private static readonly Vector3[][] Plate =
    [
        Quad(1, 0, 15, 1, 1, 15, 15, 1, 15, 15, 0, 15),
        Quad(1, 1, 1, 1, 0, 1, 15, 0, 1, 15, 1, 1),
        Quad(15, 0, 15, 15, 1, 15, 15, 1, 1, 15, 0, 1),
        Quad(1, 0, 1, 1, 1, 1, 1, 1, 15, 1, 0, 15),
        Quad(1, 1, 15, 1, 1, 1, 15, 1, 1, 15, 1, 15),
        Quad(1, 0, 1, 1, 0, 15, 15, 0, 15, 15, 0, 1),
    ];

    /// <summary>
    /// Computed once. Halving Y lowers the top and leaves corners at 0 where they are, so the plate
    /// stays on the ground.
    /// </summary>
    private static readonly Vector3[][] PressedPlate =
        [.. Plate.Select(face => face.Select(corner => corner with { Y = corner.Y / 2 }).ToArray())];

    public override Vector3[][] Vertices => Plate;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var plate = data.Metadata.IsFlagEnabled(BlocksDataValue.Trodden) ? PressedPlate : Plate;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, plate[i]);
            BuildFaceSoftLight(data, (CubeFace)i);
        }

        return true;
    }

    /// <summary>
    /// The top lies just above the floor of the cell, so its light neighbours come from
    /// NeighboursBeside instead of the base's choice.
    /// </summary>
    protected override Vector3i[][] GetNeighbourBlocksDirections(Vector3i faceNorm, Vector3[] vertices) =>
        faceNorm == Vector3i.Up ? NeighboursBeside(vertices) : base.GetNeighbourBlocksDirections(faceNorm, vertices);

    /// <summary>Shown at the height of a hand.</summary>
    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var mesh = base.BuildSimple(block, metadata);
        mesh.Translate(new Vector3(0, 0.5f, 0));
        return mesh;
    }
}
