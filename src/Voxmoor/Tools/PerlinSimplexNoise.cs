/*
 * Computes noise by skewing the point onto a grid of whole cells, finding the simplex of that cell
 * which holds it, and summing what the simplex's corners contribute. Both noise methods hash each
 * corner through perm to a gradient of grad3, and Corner weighs that gradient by distance. The
 * tables never change, so equal input gives equal output.
 */
namespace Voxmoor.Tools;

/// <summary>Coherent simplex noise in two and three dimensions.</summary>
public static class PerlinSimplexNoise
{
    /// <summary>
    /// F2 skews the plane so that its triangles become halves of square cells; G2 undoes that skew.
    /// F3 and G3 do the same in space.
    /// </summary>
    private const float F2 = 0.36602542f;
    private const float G2 = 0.21132487f;
    private const float G2x2 = 2 * G2;
    private const float F3 = 1f / 3;
    private const float G3 = 1f / 6;
    private const float G3x2 = 2 * G3;
    private const float G3x3 = 3 * G3;

    private static readonly int[][] grad3 =
    [
        [1, 1, 0], [-1, 1, 0], [1, -1, 0], [-1, -1, 0],
        [1, 0, 1], [-1, 0, 1], [1, 0, -1], [-1, 0, -1],
        [0, 1, 1], [0, -1, 1], [0, 1, -1], [0, -1, -1],
    ];

    private static readonly int[] p =
    [
        151, 160, 137, 91, 90, 15, 131, 13, 201, 95, 96, 53, 194, 233, 7, 225, 140, 36, 103, 30,
        69, 142, 8, 99, 37, 240, 21, 10, 23, 190, 6, 148, 247, 120, 234, 75, 0, 26, 197, 62,
        94, 252, 219, 203, 117, 35, 11, 32, 57, 177, 33, 88, 237, 149, 56, 87, 174, 20, 125, 136,
        171, 168, 68, 175, 74, 165, 71, 134, 139, 48, 27, 166, 77, 146, 158, 231, 83, 111, 229, 122,
        60, 211, 133, 230, 220, 105, 92, 41, 55, 46, 245, 40, 244, 102, 143, 54, 65, 25, 63, 161,
        1, 216, 80, 73, 209, 76, 132, 187, 208, 89, 18, 169, 200, 196, 135, 130, 116, 188, 159, 86,
        164, 100, 109, 198, 173, 186, 3, 64, 52, 217, 226, 250, 124, 123, 5, 202, 38, 147, 118, 126,
        255, 82, 85, 212, 207, 206, 59, 227, 47, 16, 58, 17, 182, 189, 28, 42, 223, 183, 170, 213,
        119, 248, 152, 2, 44, 154, 163, 70, 221, 153, 101, 155, 167, 43, 172, 9, 129, 22, 39, 253,
        19, 98, 108, 110, 79, 113, 224, 232, 178, 185, 112, 104, 218, 246, 97, 228, 251, 34, 242, 193,
        238, 210, 144, 12, 191, 179, 162, 241, 81, 51, 145, 235, 249, 14, 239, 107, 49, 192, 214, 31,
        181, 199, 106, 157, 184, 84, 204, 176, 115, 121, 50, 45, 127, 4, 150, 254, 138, 236, 205, 93,
        222, 114, 67, 29, 24, 72, 243, 141, 128, 195, 78, 66, 215, 61, 156, 180,
    ];

    /// <summary>
    /// The table stands twice in a row, so that sums need no wrapping: the largest index is 255 + 1
    /// + 255 = 511.
    /// </summary>
    private static readonly int[] perm = [.. p, .. p];

    /// <returns>A value in [0, 1].</returns>
    public static float noise(float xin, float yin)
    {
        var s = (xin + yin) * F2;
        // At (0, 0) both cells become −1. The last corner then lies on the point itself, the
        // others are out of reach, and the result is 0.5.
        var i = fastfloor(xin + s);
        var j = fastfloor(yin + s);
        var t = (i + j) * G2;
        // The cell's origin is skewed back, which leaves the distance from the first corner in
        // plain coordinates.
        var x0 = xin - (i - t);
        var y0 = yin - (j - t);
        // The larger coordinate picks the middle corner: (0.5, 0.2) lies in cell (0, 0) and takes
        // (1, 0). Equal coordinates take (0, 1).
        var i1 = x0 > y0 ? 1 : 0;
        var j1 = 1 - i1;
        // Wraps negative cells as well, −1 to 255, so the hashes repeat every 256 cells.
        var ii = i & 255;
        var jj = j & 255;

        var sum = Corner(perm[ii + perm[jj]], x0, y0)
                  + Corner(perm[ii + i1 + perm[jj + j1]], x0 - i1 + G2, y0 - j1 + G2)
                  + Corner(perm[ii + 1 + perm[jj + 1]], x0 - 1 + G2x2, y0 - 1 + G2x2);
        // Scales the sum to about −1 to 1, then shifts it to 0 to 1.
        return (70 * sum + 1) / 2;
    }

    /// <returns>A value in [−1, 1].</returns>
    public static float noise(float xin, float yin, float zin)
    {
        var s = (xin + yin + zin) * F3;
        var i = fastfloor(xin + s);
        var j = fastfloor(yin + s);
        var k = fastfloor(zin + s);
        var t = (i + j + k) * G3;
        var x0 = xin - (i - t);
        var y0 = yin - (j - t);
        var z0 = zin - (k - t);

        // The order of the coordinates tells which two corners lie between the first and the last.
        var (i1, j1, k1, i2, j2, k2) = x0 >= y0
            ? y0 >= z0 ? (1, 0, 0, 1, 1, 0) : x0 >= z0 ? (1, 0, 0, 1, 0, 1) : (0, 0, 1, 1, 0, 1)
            : y0 < z0 ? (0, 0, 1, 0, 1, 1) : x0 < z0 ? (0, 1, 0, 0, 1, 1) : (0, 1, 0, 1, 1, 0);
        var ii = i & 255;
        var jj = j & 255;
        var kk = k & 255;

        return 32 * (Corner(perm[ii + perm[jj + perm[kk]]], x0, y0, z0)
                     + Corner(perm[ii + i1 + perm[jj + j1 + perm[kk + k1]]], x0 - i1 + G3, y0 - j1 + G3, z0 - k1 + G3)
                     + Corner(perm[ii + i2 + perm[jj + j2 + perm[kk + k2]]], x0 - i2 + G3x2, y0 - j2 + G3x2, z0 - k2 + G3x2)
                     + Corner(perm[ii + 1 + perm[jj + 1 + perm[kk + 1]]], x0 - 1 + G3x3, y0 - 1 + G3x3, z0 - 1 + G3x3));
    }

    public static float dot(int[] g, float x, float y) => g[0] * x + g[1] * y;

    public static float dot(int[] g, float x, float y, float z) => g[0] * x + g[1] * y + g[2] * z;

    /// <summary>
    /// The gradient needs at least four components.
    /// </summary>
    public static float dot(int[] g, float x, float y, float z, float w) => g[0] * x + g[1] * y + g[2] * z + g[3] * w;

    /// <summary>One below the true floor at zero and at negative whole numbers; the noise depends on it.</summary>
    public static int fastfloor(float x) => x > 0 ? (int)x : (int)x - 1;

    private static float Corner(int hash, float x, float y)
    {
        // Falls to zero at a distance of about 0.71, so a corner fades out before its influence
        // would end abruptly.
        var t = 0.5f - x * x - y * y;
        // The hash comes from perm and is never negative, so the remainder is a valid row. The
        // row's third number isn't used here.
        return t < 0 ? 0 : t * t * t * t * dot(grad3[hash % 12], x, y);
    }

    private static float Corner(int hash, float x, float y, float z)
    {
        // The reach is about 0.77 here, the root of 0.6.
        var t = 0.6f - x * x - y * y - z * z;
        return t < 0 ? 0 : t * t * t * t * dot(grad3[hash % 12], x, y, z);
    }
}
