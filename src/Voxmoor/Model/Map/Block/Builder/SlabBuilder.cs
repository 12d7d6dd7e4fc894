/*
 * Builds half-height blocks from one box that is drawn as it stands or moved up by half a cell.
 * Build picks the half from the metadata, adds a quad per visible face and then that face's light.
 * With OnlyLight the quads are left out, but the same faces are lit in the same order. The face at
 * half height touches no neighbour, so its light comes from GetBlockLightForInnerPlane.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>The lower or the upper half of a cell. The face in the middle takes its light from the sides.</summary>
public class SlabBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ISlabBuilder
{
    private static readonly Vector3 TopHalfOffset = new(0, 0.5f, 0);
    /// <summary>
    /// Box counts in sixteenths of a cell, TopHalfOffset in whole cells: 8 here is 0.5 there.
    /// </summary>
    private static readonly Vector3[][] Slab = Box(0, 0, 0, 16, 8, 16);

    public override Vector3[][] Vertices => Slab;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var isUpper = data.Metadata.IsFlagEnabled(BlocksDataValue.UpperSlabBlock);
        var innerPlane = isUpper ? CubeFace.Bottom : CubeFace.Top;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            var face = (CubeFace)i;
            if (!data.OnlyLight)
            {
                AddQuad(
                    data, Slab[i], data.LocalPos + (isUpper ? TopHalfOffset : Vector3.Zero),
                    data.Block.GetFace(face, CardinalDirections.None, data.Metadata));
            }

            // X is gathered from the neighbours, while Y is read from the slab's own cell.
            if (face == innerPlane)
                AddLight(data, face, new Vector2(GetBlockLightForInnerPlane(data, innerPlane), GetLightData(data, data.WorldPos).Y));
            else
                BuildFaceLight(data, face);
        }

        return true;
    }

    /// <summary>
    /// Takes the brightest of the four sides and the cell that the inner plane faces, less one for
    /// the step inwards: neighbours of 12 and 9 give 11. Starting at 0 keeps dark surroundings from
    /// giving −1.
    /// </summary>
    private float GetBlockLightForInnerPlane(in BuildingData data, CubeFace innerPlane)
    {
        float light = 0;
        for (var face = CubeFace.Front; face <= CubeFace.Bottom; face++)
        {
            if (face <= CubeFace.Left || face == innerPlane)
                light = Math.Max(light, GetLightData(data, data.WorldPos + (Vector3i)face).X - 1);
        }

        return light;
    }
}
