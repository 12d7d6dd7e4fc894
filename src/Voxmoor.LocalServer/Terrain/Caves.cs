using System.Runtime.CompilerServices;
using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Tunnels where two noises are both near zero, and wide halls deep down. Below level 11 they hold lava.</summary>
internal sealed class Caves(long seed, Site arrival)
{
    private const int LavaLevel = 10;

    private readonly Noise _first = new(seed ^ 0x101);
    private readonly Noise _second = new(seed ^ 0x202);
    private readonly Noise _halls = new(seed ^ 0x303);

    /// <summary>Where tunnels may reach the open air, and nothing is built or grows.</summary>
    public bool IsEntrance(int x, int z) => _halls.At((x / 42f) + 500, z / 42f) > 0.42f;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Carve(Column column, Relief relief)
    {
        // The noises are taken at every fourth cell and mixed in between: caves are smooth anyway.
        const int levels = (Column.Height / 4) + 1;
        Span<float> values = stackalloc float[5 * 5 * levels * 3];
        int minX = column.Position.MinX, minZ = column.Position.MinZ;
        var top = 0;
        foreach (var height in relief.Heights)
            top = Math.Max(top, height);
        var used = Math.Min(levels, (top / 4) + 2);
        // Around the arrival nobody may dig himself out. No house moves for that: players keep things in its chest.
        var isClosed = arrival.IsAmid(column.Position);
        for (var i = 0; i < 5; i++)
        {
            for (var j = 0; j < 5; j++)
            {
                for (var k = 0; k < used; k++)
                {
                    float x = minX + (i * 4), y = k * 4, z = minZ + (j * 4);
                    var at = ((((i * 5) + j) * levels) + k) * 3;
                    values[at] = _first.At(x / 38, y / 24, z / 38);
                    values[at + 1] = _second.At(x / 38, y / 24, z / 38);
                    values[at + 2] = _halls.At(x / 52, y / 26, z / 52);
                }
            }
        }

        for (var x = 0; x < 16; x++)
        {
            for (var z = 0; z < 16; z++)
            {
                int surface = relief.Heights[(x << 4) | z];
                // Under water and beaches the roof stays thick: the sea must not stand over a hole.
                var roof = surface <= Shape.SeaLevel + 1 ? 9 : !isClosed && IsEntrance(minX + x, minZ + z) ? 0 : 6;
                for (var y = 4; y <= surface - roof; y++)
                {
                    var (a, b, hall) = Mixed(values, levels, x, y, z);
                    var tunnel = (a * a) + (b * b) < 0.0065f;
                    if (!tunnel && !(hall > 0.58f && y < 42))
                        continue;
                    var lava = y <= LavaLevel;
                    column.Set(x, y, z, lava ? Ids.StillLavaId : Ids.AirId);
                }
            }
        }
    }

    private static (float A, float B, float Hall) Mixed(ReadOnlySpan<float> values, int levels, int x, int y, int z)
    {
        int i = x >> 2, j = z >> 2, k = y >> 2;
        float u = (x & 3) / 4f, w = (z & 3) / 4f, v = (y & 3) / 4f;
        float a = 0, b = 0, hall = 0;
        for (var corner = 0; corner < 8; corner++)
        {
            int di = corner & 1, dj = (corner >> 1) & 1, dk = corner >> 2;
            var part = (di == 1 ? u : 1 - u) * (dj == 1 ? w : 1 - w) * (dk == 1 ? v : 1 - v);
            var at = (((((i + di) * 5) + j + dj) * levels) + k + dk) * 3;
            a += values[at] * part;
            b += values[at + 1] * part;
            hall += values[at + 2] * part;
        }
        return (a, b, hall);
    }
}
