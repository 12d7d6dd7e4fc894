namespace Voxmoor.Tools.Light;

/// <summary>Numbers the positions that light can reach from a changed block.</summary>
public static class LightQueueUtils
{
    public const int Radius = 15;
    public const int Diameter = 2 * Radius + 1;

    /// <summary>How many offsets lie within Manhattan distance <see cref="Radius"/>.</summary>
    public const int QueueSize = 4991;

    /// <summary>Indexed by offset + <see cref="Radius"/>; −1 outside the reachable diamond.</summary>
    public static readonly int[,,] PosToId = NumberPositions();

    public static int GetId(int dx, int dy, int dz)
    {
        var x = dx + Radius;
        var y = dy + Radius;
        var z = dz + Radius;
        return (uint)x < Diameter && (uint)y < Diameter && (uint)z < Diameter ? PosToId[x, y, z] : -1;
    }

    private static int[,,] NumberPositions()
    {
        var ids = new int[Diameter, Diameter, Diameter];
        var next = 0;
        for (var dx = -Radius; dx <= Radius; dx++)
        {
            for (var dy = -Radius; dy <= Radius; dy++)
            {
                for (var dz = -Radius; dz <= Radius; dz++)
                {
                    var reached = Vector3i.ManhattanDistance(Vector3i.Zero, new Vector3i(dx, dy, dz)) <= Radius;
                    ids[dx + Radius, dy + Radius, dz + Radius] = reached ? next++ : -1;
                }
            }
        }

        return ids;
    }
}
