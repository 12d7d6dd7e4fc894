/*
 * Draws a shoot as two crossed sheets, or a stalk as a box with two more sheets if it has leaves.
 * The metadata's flags choose between them, and a shoot ends the build before any stalk is added.
 * Sheets are added without asking for visibility, unlike the faces of the stalk.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A thin or thick stalk with leaves around it, or a shoot.</summary>
public class BambooBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IBambooBuilder
{
    private const byte Leaves = BlocksDataValue.SmallBambooLeaves | BlocksDataValue.BigBambooLeaves;

    /// <summary>
    /// Near and Far make the diagonal sheets as wide as a cell: (0.8535 - 0.1464) * 1.414 is about
    /// 1.
    /// </summary>
    private const float Near = 0.1464f * 16;
    private const float Far = 0.8535f * 16;

    private static readonly Vector3[][] ShootSheets =
    [
        Quad(Near, 0, Near, Near, 16, Near, Far, 16, Far, Far, 0, Far),
        Quad(Far, 0, Near, Far, 16, Near, Near, 16, Far, Near, 0, Far),
    ];

    private static readonly Vector3[][] LeafSheets =
        [Quad(0, 0, 8, 0, 16, 8, 16, 16, 8, 16, 0, 8), Quad(8, 0, 0, 8, 16, 0, 8, 16, 16, 8, 0, 16)];

    private static readonly Vector3[][] ThickTrunk = Box(6.5f, 0, 6.5f, 9.5f, 16, 9.5f);
    private static readonly Vector3[][] ThinTrunk = Box(7, 0, 7, 9, 16, 9);

    public override Vector3[][] Vertices => ThickTrunk;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        // Comes before the first quad, so that stalk, leaves and shoot all move together.
        data.AddLocalOffset(CrossBuilder.GetRandomOffsetByPosition(data.Block.GetOffsetType, data.WorldPos));
        if (data.Metadata.IsFlagEnabled(BlocksDataValue.BambooShoot))
        {
            BuildSheets(data, ShootSheets);
            return true;
        }

        var trunk = data.Metadata.IsFlagEnabled(BlocksDataValue.ThickBamboo) ? ThickTrunk : ThinTrunk;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i, trunk[i]);
            BuildFaceLight(data, (CubeFace)i);
        }

        // Either leaf bit brings both sheets; the size can differ only through the picture, which
        // is chosen by metadata.
        if ((data.Metadata & Leaves) != 0)
            BuildSheets(data, LeafSheets);
        return true;
    }

    private void BuildSheets(in BuildingData data, Vector3[][] sheets)
    {
        for (var i = 0; i < sheets.Length; i++)
        {
            BuildFace(data, CubeFace.Bottom, sheets[i]);
            // The sheet's number serves as the face here, so the two sheets are lit as front and
            // back.
            BuildFaceLight(data, (CubeFace)i);
        }
    }
}
