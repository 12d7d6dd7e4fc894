/*
 * Draws a crop cell as four upright sheets, two across z and two across x, without asking whether
 * a neighbour hides them.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Crops: four sheets that cross like a hash.</summary>
public class GridBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IGridBuilder
{
    private const float A = 0.8f;
    private const float B = 15.2f;

    private static readonly float[] Brightness = [0.8f, 0.8f, 0.5f, 0.5f];

    /// <summary>
    /// The index of a sheet is cast to a CubeFace and also picks its entry in Brightness, so both
    /// arrays must keep the same order.
    /// </summary>
    private static readonly Vector3[][] Sheets =
    [
        Quad(A, 0, 12, A, B, 12, B, B, 12, B, 0, 12), Quad(B, 0, 4, B, B, 4, A, B, 4, A, 0, 4),
        Quad(12, 0, B, 12, B, B, 12, B, A, 12, 0, A), Quad(4, 0, A, 4, B, A, 4, B, B, 4, 0, B),
    ];

    protected override float[] BaseFaceLight => Brightness;

    public override bool Build(BuildingData data)
    {
        for (var i = 0; i < Sheets.Length; i++)
        {
            BuildFace(data, (CubeFace)i, Sheets[i]);
            BuildFaceLight(data, (CubeFace)i);
        }

        return true;
    }
}
