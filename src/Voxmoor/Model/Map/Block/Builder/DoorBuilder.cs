using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A thin panel against one side of the cell; it turns about its hinge when it opens.</summary>
public class DoorBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IDoorBuilder
{
    private const byte DirectionMask = 3;
    private const float Thickness = 0.125f;

    private static readonly Vector3[][] Panel = Box(0, 0, 0, 16, 16, 2);

    public override Vector3[][] Vertices => Panel;

    public override bool Build(BuildingData data)
    {
        var placement = GetPlacement(data.Metadata);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
                AddQuad(data, Panel[i], placement, data.Block.GetFace((CubeFace)i, CardinalDirections.None, data.Metadata));
            AddLight(data, (CubeFace)i, GetLightData(data, data.WorldPos + GetAlphaDirection((CubeFace)i, data.Metadata)));
        }

        return true;
    }

    /// <summary>
    /// Closed doors stand against the side that they close, open ones against the next. The hinge decides which side of
    /// the panel looks out, and to which side it opens.
    /// </summary>
    private static Matrix4x4 GetPlacement(byte metadata)
    {
        var (isOpen, isMirrored) = (metadata.IsFlagEnabled(Open), metadata.IsFlagEnabled(HingeMirrored));
        var quarters = (metadata & DirectionMask) + (isOpen ? 0 : isMirrored ? -1 : 1);
        return Turns.Shift(0, 0, isOpen == isMirrored ? 1 - Thickness : 0) * Turns.Yaw(90 * quarters);
    }

    /// <summary>From the door to the cell whose light falls on a face.</summary>
    private static Vector3i GetAlphaDirection(CubeFace face, byte metadata)
    {
        var (isOpen, isMirrored) = (metadata.IsFlagEnabled(Open), metadata.IsFlagEnabled(HingeMirrored));
        if (face is CubeFace.Front or CubeFace.Top or CubeFace.Bottom || (face == CubeFace.Back && (isOpen || isMirrored)))
            return Vector3i.Zero;
        var quarters = (((metadata & DirectionMask) + 3) & 3) + (isOpen ? 1 : 0);
        var turned = Vector3.Transform(
            (Vector3)(Vector3i)face, Rotations.FromEuler(0, isMirrored ? -90 * quarters : 90 * quarters, 0));
        var direction = Vector3i.Round(turned);
        return isMirrored && (metadata & 1) != 0 ? direction : -direction;
    }
}
