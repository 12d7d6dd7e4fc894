/*
 * Works out the push of flowing blocks on a body, as a vector relative to the way the body faces.
 * The range overload scans a column upwards and asks the single-cell overload about each height
 * until one pushes. Both share _waterFlowing, so results depend on the order of calls.
 */
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Data;

namespace Voxmoor.View.Entity;

public class WaterPush : IWaterPush
{
    private const float SmallestSquare = 1e-10f;
    private const float Strength = 0.5f;

    /// <summary>Falling water pushes where the last stream went.</summary>
    private Vector3 _waterFlowing;

    public string Name => nameof(WaterPush);

    public Vector2 TryToPushByWater(int min, int max, IMap map, Vector3i position, float rotation)
    {
        // From min up to but not including max; an empty range gives zero.
        for (var y = min; y < max; y++)
        {
            if (TryToPushByWater(map, position + new Vector3i(0, y, 0), rotation) is var push && push.LengthSquared() >= SmallestSquare)
                return push;
        }

        return Vector2.Zero;
    }

    public Vector2 TryToPushByWater(IMap map, Vector3i position, float rotation)
    {
        var cell = map.GetBlockData(position);
        if (map.GetBlock(cell.Id) is not FlowingBlock fluid)
        {
            // Leaving the fluid forgets the stream, so a later fall does not push by an old
            // direction.
            _waterFlowing = Vector3.Zero;
            return Vector2.Zero;
        }

        var direction = fluid.GetFlowingDirection(position, cell.Metadata);
        if (direction.Y >= 0)
            _waterFlowing = direction;
        if (_waterFlowing.LengthSquared() < SmallestSquare)
            return Vector2.Zero;
        // Rotation is in degrees. The push has length 0.5 whatever the flow's strength: flow along
        // +X gives (-0.5, 0) at rotation 0, and (0, 0.5) at 90.
        var angle = MathF.Atan2(_waterFlowing.X, _waterFlowing.Z) - rotation * MathU.Deg2Rad;
        return new Vector2(-Strength * MathU.Sin(angle), Strength * MathU.Cos(angle));
    }

    public IList<IReleasable> Release() => [];
}
