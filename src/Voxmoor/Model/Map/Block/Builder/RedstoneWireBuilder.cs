using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A strip on the floor, and one up each wall that the wire climbs. Power makes it glow red.</summary>
public class RedstoneWireBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory)
{
    /// <summary>Keeps the strips off the blocks on which they lie.</summary>
    private const float Gap = 0.001f;
    private const byte PowerMask = 15;

    // The strips on walls look into the cell.
    private static readonly Vector3[][] Strips =
    [
        Quad(16, 0, 15.984f, 16, 16, 15.984f, 0, 16, 15.984f, 0, 0, 15.984f),
        Quad(0, 0, 0.016f, 0, 16, 0.016f, 16, 16, 0.016f, 16, 0, 0.016f),
        Quad(15.984f, 0, 0, 15.984f, 16, 0, 15.984f, 16, 16, 15.984f, 0, 16),
        Quad(0.016f, 0, 16, 0.016f, 16, 16, 0.016f, 16, 0, 0.016f, 0, 0),
        Quad(16, 0, 0, 16, 0, 16, 0, 0, 16, 0, 0, 0),
        Quad(0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0),
    ];

    public override Vector3[][] Vertices => Strips;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        data.Color = BlockColors.GetRedstoneWireColor(data.Metadata & PowerMask);
        if (!data.OnlyLight)
            data.SetMetadata(((RedstoneWireBlock)data.Block).CheckNeighborBlocks(data.WorldPos));
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildStrip(data, (CubeFace)i);
            BuildFaceLight(data, (CubeFace)i);
        }

        return true;
    }

    private void BuildStrip(in BuildingData data, CubeFace face)
    {
        if (data.OnlyLight || face != CubeFace.Top)
        {
            BuildFace(data, face, Strips[(int)face]);
            return;
        }

        var min = RedstoneWireBlock.GetOffset(data.Metadata);
        var max = min + RedstoneWireBlock.GetSize(data.Metadata);
        // The picture runs along the wire.
        ReadOnlySpan<Vector3> corners = RedstoneWireBlock.IsConnectedToEastWest(data.Metadata)
            ? [new(min.X, Gap, min.Z), new(max.X, Gap, min.Z), new(max.X, Gap, max.Z), new(min.X, Gap, max.Z)]
            : [new(max.X, Gap, min.Z), new(max.X, Gap, max.Z), new(min.X, Gap, max.Z), new(min.X, Gap, min.Z)];
        BuildFace(data, face, corners);
    }
}
