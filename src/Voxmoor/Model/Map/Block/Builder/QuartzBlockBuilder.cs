/*
 * Takes the axis of quartz from the whole metadata value: 3 gives Z, 4 gives X, and others stand
 * upright.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class QuartzBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : PillarBuilder(materialResources, meshDataFactory), IQuartzBlockBuilder
{
    protected override Axis GetAxis(byte metadata) => metadata switch
    {
        3 => Axis.Z,
        4 => Axis.X,
        _ => Axis.Upright,
    };
}
