using Voxmoor.Model.Map.Block.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>A small box on any side of the cell; half of it sinks into the wall while it is pressed.</summary>
public class ButtonBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IButtonBuilder
{
    private static readonly Vector3[][] Button = Box(5, 6, 14, 11, 10, 16);

    public override Vector3[][] Vertices => Button;

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        var block = (ButtonBlock)data.Block;
        var direction = block.GetDirection(data.Metadata);
        var depth = data.Metadata.IsFlagEnabled(BlocksDataValue.SwitchedOn) ? 0.0625f : 0;
        var placement = Turns.Shift(0, 0, depth)
            * Turns.About(block.DirectionToRotation(direction, data.Metadata), Turns.Middle);
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            if (!data.OnlyLight)
                AddQuad(data, Button[i], placement, block.GetFace((CubeFace)i, CardinalDirections.North, data.Metadata));
            BuildFaceLight(data, block.TransformFace((CubeFace)i, direction));
        }

        return true;
    }
}
