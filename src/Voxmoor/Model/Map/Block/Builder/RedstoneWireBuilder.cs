using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A strip on the floor, and one up each wall that the wire climbs. Power makes it glow red.</summary>
public class RedstoneWireBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IRedstoneWireBuilder
{
    /// <summary>Keeps the strips off the blocks on which they lie.</summary>
    private const float Gap = 0.001f;
    private const byte PowerMask = 15;
    private const byte North = 1, South = 4, East = 16, West = 64;

    /// <summary>The length of one arm of the cross.</summary>
    private const float CrossScale = 0.3125f;

    private static readonly Vector3 CrossSize = new(0.375f, 0.0625f, 0.375f);
    private static readonly Vector3 LineSize = new(0.625f, 0.0625f, 0.625f);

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

    /// <summary>The corner of the strip on the floor.</summary>
    private static Vector3 GetOffset(byte joined) =>
        RedstoneWireBlock.IsConnectedToNorthSouth(joined) ? new Vector3((1 - LineSize.X) / 2, 0, 0) :
        RedstoneWireBlock.IsConnectedToEastWest(joined) ? new Vector3(0, 0, (1 - LineSize.Z) / 2) :
        new Vector3(CrossScale - Arm(joined, West), 0, CrossScale - Arm(joined, South));

    /// <summary>The strip on the floor is as large as the part of the picture that it shows.</summary>
    private static Vector3 GetSize(byte joined) =>
        RedstoneWireBlock.IsConnectedToNorthSouth(joined) ? LineSize with { Z = 1 } :
        RedstoneWireBlock.IsConnectedToEastWest(joined) ? LineSize with { X = 1 } :
        CrossSize + new Vector3(Arm(joined, West) + Arm(joined, East), 0, Arm(joined, South) + Arm(joined, North));

    private static Bounds GetBoundingBox(byte joined) => new(GetOffset(joined) + GetSize(joined) / 2, GetSize(joined) / 2);

    private static float Arm(byte joined, byte side) => joined.IsFlagEnabled(side) ? CrossScale : 0;

    private void BuildStrip(in BuildingData data, CubeFace face)
    {
        if (data.OnlyLight || face != CubeFace.Top)
        {
            BuildFace(data, face, Strips[(int)face]);
            return;
        }

        var box = GetBoundingBox(data.Metadata);
        var (min, max) = (box.Min, box.Max);
        // The picture runs along the wire.
        ReadOnlySpan<Vector3> corners = RedstoneWireBlock.IsConnectedToEastWest(data.Metadata)
            ? [new(min.X, Gap, min.Z), new(max.X, Gap, min.Z), new(max.X, Gap, max.Z), new(min.X, Gap, max.Z)]
            : [new(max.X, Gap, min.Z), new(max.X, Gap, max.Z), new(min.X, Gap, max.Z), new(min.X, Gap, min.Z)];
        BuildFace(data, face, corners);
    }
}
