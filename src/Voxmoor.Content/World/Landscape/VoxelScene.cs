/*
 * Holds a block world as a flat array of cells, together with the figures and lamps that belong to
 * the picture. Builders get shared Voxel instances from Kind and place them through the indexer,
 * directly or by way of Fill, Plant, Torch and Tree. Reads outside the grid give null and writes
 * there do nothing, so shapes may hang over the edge. Random choices come from Dice, whose results
 * depend on the order of the draws, while Hills depends only on its arguments.
 */
using System.Numerics;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>A small world of blocks, with figures and lamps in it, to take pictures of.</summary>
internal class VoxelScene(Func<string, Tile> tile, int size, int height, int seed = 17)
{
    private readonly Voxel?[] _cells = new Voxel?[size * size * height];
    /// <summary>
    /// Keyed with the top already filled in, so leaving out top and naming the side twice find the
    /// same entry.
    /// </summary>
    private readonly Dictionary<(string, string, VoxelShape), Voxel> _kinds = [];

    public int Size => size;

    public int Height => height;

    public List<Figure> Figures { get; } = [];

    /// <summary>Lights that shine all round and cast no shadow: torches, lava, magic.</summary>
    public List<(Vector3 Place, Vector3 Color, float Reach)> Lamps { get; } = [];

    public Dice Dice { get; } = new(seed);

    public Voxel? this[int x, int y, int z]
    {
        // A negative number cast to uint becomes huge, so one comparison checks both ends. In a
        // scene 96 wide, cell (1, 2, 3) is at (2 * 96 + 3) * 96 + 1 = 18721.
        get => (uint)x < size && (uint)y < height && (uint)z < size ? _cells[(y * size + z) * size + x] : null;
        set
        {
            if ((uint)x < size && (uint)y < height && (uint)z < size)
                _cells[(y * size + z) * size + x] = value;
        }
    }

    public bool IsSolid(int x, int y, int z) => this[x, y, z] is { Shape: VoxelShape.Cube };

    public Voxel Kind(string side, string? top = null, VoxelShape shape = VoxelShape.Cube, bool glows = false)
    {
        if (!_kinds.TryGetValue((side, top ?? side, shape), out Voxel? kind))
            _kinds[(side, top ?? side, shape)] = kind = new Voxel(tile(side), tile(top ?? side), shape, glows);
        return kind;
    }

    /// <summary>
    /// A null voxel clears the box, and a size of zero or less leaves the scene as it is.
    /// </summary>
    public VoxelScene Fill(int x, int y, int z, int wide, int high, int deep, Voxel? voxel)
    {
        for (int j = 0; j < high; j++)
        {
            for (int k = 0; k < deep; k++)
            {
                for (int i = 0; i < wide; i++)
                    this[x + i, y + j, z + k] = voxel;
            }
        }

        return this;
    }

    /// <summary>The walls of a room without floor and ceiling.</summary>
    public VoxelScene Walls(int x, int y, int z, int wide, int high, int deep, Voxel? voxel) =>
        Fill(x, y, z, wide, high, 1, voxel)
            .Fill(x, y, z + deep - 1, wide, high, 1, voxel)
            .Fill(x, y, z, 1, high, deep, voxel)
            .Fill(x + wide - 1, y, z, 1, high, deep, voxel);

    public VoxelScene Plant(int x, int y, int z, string name, bool glows = false)
    {
        this[x, y, z] = Kind(name, shape: VoxelShape.Cross, glows: glows);
        return this;
    }

    public VoxelScene Torch(int x, int y, int z)
    {
        // The lamp is a separate entry, so overwriting the torch's cell later doesn't put out its
        // light.
        Lamps.Add((new Vector3(x + 0.5f, y + 0.8f, z + 0.5f), new Vector3(1.3f, 0.78f, 0.36f), 7));
        return Plant(x, y, z, "torch", true);
    }

    /// <summary>
    /// Counts any voxel, water and plants included. An empty column gives 0, just like one filled
    /// only at the bottom.
    /// </summary>
    public int Top(int x, int z)
    {
        int y = height - 1;
        while (y > 0 && this[x, y, z] == null)
            y--;
        return y;
    }

    /// <param name="wood">The suffix of its leaves and trunk, empty for oak.</param>
    public VoxelScene Tree(int x, int top, int z, int tall, string wood = "", bool pointed = false)
    {
        Voxel trunk = Kind($"tree{wood}_side", "tree_top"), leaf = Kind("leaves" + wood);
        for (int y = 2; y <= tall + 1; y++)
        {
            // For tall = 5 a pointed tree reaches 2, 2, 1, 1, 0 from y = 2 to 6; a round one has
            // no leaves at 2, then 2, 2, 1, 1. A reach of -1 skips the loops.
            int reach = pointed ? Math.Max(0, (tall + 2 - y + y % 2) / 2) : y >= tall ? 1 : y >= tall - 2 ? 2 : -1;
            for (int dx = -reach; dx <= reach; dx++)
            {
                for (int dz = -reach; dz <= reach; dz++)
                {
                    // The four corners of a layer are left to chance, and only they use up a draw.
                    // Cells already filled keep what they hold.
                    if (reach == 0 || Math.Abs(dx) + Math.Abs(dz) < reach * 2 || Dice.Chance(0.3f))
                        this[x + dx, top + y, z + dz] ??= leaf;
                }
            }
        }
        // Set after the leaves and over them; it stops below tall, so leaves cover its end.
        for (int y = 1; y < tall; y++)
            this[x, top + y, z] = trunk;
        return this;
    }

    /// <summary>
    /// Blends the values at the four surrounding grid points, so the result stays between them.
    /// Coordinates must not be negative, since the cast finds the lower grid point only from zero
    /// up.
    /// </summary>
    public static float Hills(float x, float z, int seed)
    {
        int i = (int)x, j = (int)z;
        // The curve 3a² - 2a³ flattens the blend at grid points, so no creases show: 0.25 becomes
        // about 0.156.
        float a = x - i, b = z - j;
        (a, b) = (a * a * (3 - 2 * a), b * b * (3 - 2 * b));
        float near = Dice.At(seed, i, j) * (1 - a) + Dice.At(seed, i + 1, j) * a;
        float far = Dice.At(seed, i, j + 1) * (1 - a) + Dice.At(seed, i + 1, j + 1) * a;
        return near * (1 - b) + far * b;
    }
}
