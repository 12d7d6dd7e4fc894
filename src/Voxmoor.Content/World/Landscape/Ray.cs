/*
 * Finds the first thing a line of sight meets in a VoxelScene. Cast is the way in: Blocks steps
 * through the grid one cell at a time, and Meet and MeetSheets decide whether the block in a cell
 * stops the line. Cast then tries the scene's figures against that result. Block distances are
 * multiples of way, and Cast compares them directly with those from Figure.Meet. Nothing is kept
 * between calls.
 */
using System.Numerics;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>Follows a line from cell to cell until it meets something that isn't clear there.</summary>
internal static class Ray
{
    private const int MaxCells = 260;

    public readonly record struct Hit(VoxelShape Shape, bool Glows, Rgba Color, Vector3 Point, Vector3 Normal, float Distance);

    public static Hit? Cast(VoxelScene scene, Vector3 from, Vector3 way, bool throughWater)
    {
        Hit? best = Blocks(scene, from, way, throughWater);
        foreach (Figure figure in scene.Figures)
        {
            // With no hit so far the comparison is false and its negation accepts the figure; at
            // equal distance the figure wins over the block.
            if (figure.Meet(from, way) is { } hit && !(best?.Distance < hit.Distance))
                best = hit;
        }

        return best;
    }

    private static Hit? Blocks(VoxelScene scene, Vector3 from, Vector3 way, bool throughWater)
    {
        int x = (int)MathF.Floor(from.X), y = (int)MathF.Floor(from.Y), z = (int)MathF.Floor(from.Z);
        int stepX = way.X > 0 ? 1 : -1, stepY = way.Y > 0 ? 1 : -1, stepZ = way.Z > 0 ? 1 : -1;
        // Distance along the line between two borders on each axis: way.X = 0.5 gives 2. From X =
        // 2.25 the first border is then 0.75 * 2 = 1.5 away. The tiny minimum avoids dividing by
        // zero.
        Vector3 cell = Vector3.One / Vector3.Max(Vector3.Abs(way), new Vector3(1e-6f));
        float nextX = (stepX > 0 ? x + 1 - from.X : from.X - x) * cell.X, nextY = (stepY > 0 ? y + 1 - from.Y : from.Y - y) * cell.Y,
            nextZ = (stepZ > 0 ? z + 1 - from.Z : from.Z - z) * cell.Z, far = 0;
        Vector3 normal = Vector3.Zero;
        for (int i = 0; i < MaxCells; i++)
        {
            if (scene[x, y, z] is { } voxel && Meet(voxel, from, way, far, normal, new Vector3(x, y, z), throughWater) is { } hit)
                return hit;
            // Crosses the nearest border, one axis at a time; the normal points back at the side
            // the line came from.
            if (nextX < nextY && nextX < nextZ)
                (far, x, nextX, normal) = (nextX, x + stepX, nextX + cell.X, new Vector3(-stepX, 0, 0));
            else if (nextY < nextZ)
                (far, y, nextY, normal) = (nextY, y + stepY, nextY + cell.Y, new Vector3(0, -stepY, 0));
            else
                (far, z, nextZ, normal) = (nextZ, z + stepZ, nextZ + cell.Z, new Vector3(0, 0, -stepZ));
            // Outside and on the way out.
            if (y < 0 && stepY < 0 || y >= scene.Height && stepY > 0 || x < 0 && stepX < 0 || x >= scene.Size && stepX > 0
                || z < 0 && stepZ < 0 || z >= scene.Size && stepZ > 0)
            {
                // Position and direction must both point outward, so a line that starts outside
                // but heads in walks on through empty cells.
                return null;
            }
        }
        return null;
    }

    private static Hit? Meet(Voxel voxel, Vector3 from, Vector3 way, float far, Vector3 normal, Vector3 corner, bool throughWater)
    {
        if (voxel.Shape == VoxelShape.Cross)
            return MeetSheets(voxel, from, way, corner);
        Vector3 point = from + way * far, inside = point - corner;
        if (voxel.Shape == VoxelShape.Water)
            return throughWater || normal.Y <= 0 ? null : new Hit(voxel.Shape, false, default, point, normal, far);
        // No border has been crossed yet, so a cube around the starting point is looked through.
        if (normal == Vector3.Zero)
            return null;
        // Opposite sides run u in opposite directions: inside.Z = 0.2 gives 0.2 facing +X and 0.8
        // facing -X.
        float u = normal.X > 0 ? inside.Z : normal.X < 0 ? 1 - inside.Z : normal.Z > 0 ? 1 - inside.X : inside.X, v = normal.Y != 0 ? inside.Z : inside.Y;
        Rgba color = Texel(normal.Y > 0 ? voxel.Top : voxel.Side, u, v);
        // Pixels less than half opaque let the line go on to the next cell, as through gaps in
        // leaves.
        return color.A < 128 ? null : new Hit(voxel.Shape, voxel.Glows, color, point, normal, far);
    }

    private static Hit? MeetSheets(Voxel voxel, Vector3 from, Vector3 way, Vector3 corner)
    {
        Vector3 start = from - corner;
        Hit? nearest = null;
        foreach (int slope in new[] { 1, -1 })
        {
            // Solves for the planes X = Z and X + Z = 1, the two diagonals of the cell.
            float at = slope > 0 ? (start.Z - start.X) / (way.X - way.Z) : (1 - start.X - start.Z) / (way.X + way.Z);
            Vector3 p = start + way * at;
            // The negated test also throws out NaN, which a line lying in the sheet's own plane
            // gives.
            if (!(at > 0.001f) || p.X is < 0 or >= 1 || p.Y is < 0 or >= 1 || nearest?.Distance < at)
                continue;
            Rgba color = Texel(voxel.Side, p.X, p.Y);
            if (color.A >= 128)
                nearest = new Hit(voxel.Shape, voxel.Glows, color, corner + p, Vector3.UnitY, at);
        }
        return nearest;
    }

    /// <summary>
    /// Flips v because row 0 is the top of a tile; the clamp keeps u or v of exactly 1 on the last
    /// pixel.
    /// </summary>
    private static Rgba Texel(Tile tile, float u, float v) =>
        tile[Math.Clamp((int)(u * Tile.Size), 0, Tile.Size - 1), Tile.Size - 1 - Math.Clamp((int)(v * Tile.Size), 0, Tile.Size - 1)];
}
