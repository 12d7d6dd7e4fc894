/*
 * Draws pillars that can lie down: metadata 4 lays one along X, 8 along Z, and any other value, 0
 * or 12 included, leaves it upright.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Hay and bones.</summary>
public class AlongSideBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : PillarBuilder(materialResources, meshDataFactory), IAlongSideBlockBuilder
{
    protected override Matrix4x4 AboutY { get; } = Turns.Yaw(-90);

    protected override Axis GetAxis(byte metadata) => metadata switch
    {
        4 => Axis.X,
        8 => Axis.Z,
        _ => Axis.Upright,
    };
}
