/*
 * Sets the dye colour from the low four metadata bits on each call for light, so the sheets and
 * the end of a pane, which all pass through BuildFaceLight, get the same tint.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class ColoredCrossPaneBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : CrossPaneBuilder(materialResources, meshDataFactory), IColoredCrossPaneBuilder
{
    protected override void BuildFaceLight(in BuildingData data, CubeFace face, int vertexCount = 4)
    {
        var colored = data;
        colored.Color = (Color32)BlockColors.GetColor(data.Metadata & 15);
        base.BuildFaceLight(colored, face, vertexCount);
    }
}
