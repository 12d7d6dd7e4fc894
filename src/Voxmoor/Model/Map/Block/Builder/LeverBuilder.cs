/*
 * Draws a lever as two boxes that are modelled against the z = 16 side and put in place by
 * matrices. Build derives one turn from the side the lever hangs on and one tilt from the switch.
 * BuildPart then draws the handle with both and the plate with the turn alone.
 */
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A plate on any side of the cell, with a handle that leans one way or the other.</summary>
public class LeverBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), ILeverBuilder
{
    /// <summary>
    /// In degrees, to either side of upright on the plate.
    /// </summary>
    private const float Lean = 45;

    /// <summary>
    /// In blocks: the height is the middle of the handle, 8 / 16, and the depth is 14 / 16, inside
    /// the plate. The x part does not matter for a turn about the x axis.
    /// </summary>
    private static readonly Vector3 HandlePivot = new(0, 0.5f, 0.875f);

    private static readonly Vector3[][] Base = Box(5, 4, 13, 11, 12, 16);

    private static readonly Vector3[][] Handle =
    [
        Quad(7, 7, 16, 7, 9, 16, 9, 9, 16, 9, 7, 16),
        Quad(9, 7, 6, 9, 9, 6, 7, 9, 6, 7, 7, 6),
        Quad(9, 9, 16, 9, 9, 6, 9, 7, 6, 9, 7, 16),
        Quad(7, 7, 16, 7, 7, 6, 7, 9, 6, 7, 9, 16),
        Quad(7, 9, 16, 7, 9, 6, 9, 9, 6, 9, 9, 16),
        Quad(9, 7, 16, 9, 7, 6, 7, 7, 6, 7, 7, 16),
    ];

    public override Vector3[][] Vertices => Base;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (LeverBlock)data.Block;
        var direction = block.GetDirection(data.Metadata);
        var mount = Turns.About(block.DirectionToRotation(direction, data.Metadata), Turns.Middle);
        var lean = Turns.Pitch(data.Metadata.IsFlagEnabled(BlocksDataValue.SwitchedOn) ? -Lean : Lean, HandlePivot);
        // The tilt stands first in the product so that it happens in the model's own space, before
        // the mounting turn; swapped, it would depend on the side.
        BuildPart(data, Handle, lean * mount, direction, CardinalDirections.Top);
        BuildPart(data, Base, mount, direction, CardinalDirections.None);
        return true;
    }

    private void BuildPart(
        in BuildingData data, Vector3[][] part, in Matrix4x4 placement, CardinalDirections direction, CardinalDirections picture)
    {
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
                AddQuad(data, part[i], placement, data.Block.GetFace((CubeFace)i, picture, 0));
            // Light is looked up for the side that the face has after mounting, and is added even
            // in a light-only build.
            BuildFaceLight(data, data.Block.TransformFace((CubeFace)i, direction));
        }
    }
}
