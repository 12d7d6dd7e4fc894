/*
 * Takes a log's axis from two metadata bits: 5 gives X, 9 gives Z, and 1 or 13 gives Upright.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

public class LogBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : PillarBuilder(materialResources, meshDataFactory), ILogBuilder
{
    protected override Axis GetAxis(byte metadata) => (metadata & 12) switch
    {
        4 => Axis.X,
        8 => Axis.Z,
        _ => Axis.Upright,
    };
}
