/*
 * Turns a seed into a shuffled table of the numbers 0 to 255, and reads smooth values for points
 * in two or three dimensions out of it. Each At finds the cell its point lies in, picks a slope
 * for each corner through chained table reads and blends what the slopes give; Layers adds up
 * several calls of the flat At. The table is written only in the constructor, so parallel loops
 * can share an instance.
 */
using System.Runtime.CompilerServices;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Seeded gradient noise: smooth, about −1 to 1, and the same on every machine.</summary>
internal sealed class Noise
{
    /// <summary>
    /// The second half repeats the first, so that chained reads need no wrapping: the largest index
    /// is 255 + 255 + 1 = 511.
    /// </summary>
    private readonly byte[] _table = new byte[512];

    public Noise(long seed)
    {
        var state = (ulong)seed;
        for (var i = 0; i < 256; i++)
            _table[i] = (byte)i;
        for (var i = 255; i > 0; i--)
        {
            var j = (int)(Hash.Next(ref state) % (ulong)(i + 1));
            (_table[i], _table[j]) = (_table[j], _table[i]);
        }
        Array.Copy(_table, 0, _table, 256, 256);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float At(float x, float y)
    {
        var fx = MathF.Floor(x);
        var fy = MathF.Floor(y);
        // The mask keeps negative cells in range: x = -0.25 has floor -1, cell 255 and offset
        // 0.75, and its right-hand corner, 256, reads the same as 0. So the pattern repeats
        // without a seam after 256 units.
        int ix = (int)fx & 255, iy = (int)fy & 255;
        x -= fx;
        y -= fy;
        float u = Fade(x), v = Fade(y);
        int a = _table[ix] + iy, b = _table[ix + 1] + iy;
        // Four slopes that point at the middle of a cell give 0.7071 there; the factor lifts that
        // to about 1.03.
        return 1.45f * Lerp(v,
            Lerp(u, Gradient(_table[a], x, y), Gradient(_table[b], x - 1, y)),
            Lerp(u, Gradient(_table[a + 1], x, y - 1), Gradient(_table[b + 1], x - 1, y - 1)));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float At(float x, float y, float z)
    {
        float fx = MathF.Floor(x), fy = MathF.Floor(y), fz = MathF.Floor(z);
        int ix = (int)fx & 255, iy = (int)fy & 255, iz = (int)fz & 255;
        x -= fx;
        y -= fy;
        z -= fz;
        float u = Fade(x), v = Fade(y), w = Fade(z);
        int a = _table[ix] + iy, b = _table[ix + 1] + iy;
        int aa = _table[a] + iz, ab = _table[a + 1] + iz, ba = _table[b] + iz, bb = _table[b + 1] + iz;
        return Lerp(w,
            Lerp(v,
                Lerp(u, Gradient(_table[aa], x, y, z), Gradient(_table[ba], x - 1, y, z)),
                Lerp(u, Gradient(_table[ab], x, y - 1, z), Gradient(_table[bb], x - 1, y - 1, z))),
            Lerp(v,
                Lerp(u, Gradient(_table[aa + 1], x, y, z - 1), Gradient(_table[ba + 1], x - 1, y, z - 1)),
                Lerp(u, Gradient(_table[ab + 1], x, y - 1, z - 1), Gradient(_table[bb + 1], x - 1, y - 1, z - 1))));
    }

    /// <summary>Several layers, each twice as fine and half as strong.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Layers(float x, float y, int count)
    {
        float sum = 0, strength = 1, total = 0;
        for (var i = 0; i < count; i++)
        {
            // At is 0 at whole coordinates, so without the shift every layer would vanish together
            // at the origin.
            sum += At(x + (i * 37.7f), y - (i * 19.3f)) * strength;
            total += strength;
            strength *= 0.5f;
            x *= 2;
            y *= 2;
        }
        // Three layers have a total of 1 + 0.5 + 0.25 = 1.75. The count must be at least 1, or
        // this is 0 / 0.
        return sum / total;
    }

    private static float Fade(float t) => t * t * t * ((t * ((t * 6) - 15)) + 10);

    private static float Lerp(float t, float a, float b) => a + (t * (b - a));

    private static float Gradient(int hash, float x, float y) => (hash & 7) switch
    {
        0 => x,
        1 => -x,
        2 => y,
        3 => -y,
        4 => 0.7071f * (x + y),
        5 => 0.7071f * (x - y),
        6 => 0.7071f * (y - x),
        _ => -0.7071f * (x + y),
    };

    private static float Gradient(int hash, float x, float y, float z) => (hash % 12) switch
    {
        0 => x + y,
        1 => x - y,
        2 => y - x,
        3 => -x - y,
        4 => x + z,
        5 => x - z,
        6 => z - x,
        7 => -x - z,
        8 => y + z,
        9 => y - z,
        10 => z - y,
        _ => -y - z,
    };
}
