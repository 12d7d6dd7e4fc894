using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>A valley with a lake, woods, flowers and a house: what the loading screen shows.</summary>
internal sealed class Valley
{
    public const int Size = 96;
    public const int Height = 44;
    public const int Sea = 9;

    private static readonly string[] Flowers = ["poppy", "flower", "oxeye_daisy", "allium", "red_tulip", "azure_bluet"];

    private readonly Voxel?[] _cells = new Voxel?[Size * Size * Height];
    private readonly Dice _dice = new(17);
    private readonly Func<string, Tile> _tile;
    private readonly Dictionary<(string, string), Voxel> _kinds = [];
    private readonly Voxel _soil, _turf, _water;

    /// <param name="tile">The tiles by name, tinted as in a mild climate.</param>
    public Valley(Func<string, Tile> tile)
    {
        _tile = tile;
        (_soil, _turf, _water) = (Kind("dirt"), Kind("grass_side", "grass_top"), Kind("water", shape: VoxelShape.Water));
        for (int x = 0; x < Size; x++) for (int z = 0; z < Size; z++) Raise(x, z);
        House(52, 34);
        for (int i = 0; i < 90; i++) Tree(_dice.Int(4, Size - 5), _dice.Int(16, Size - 5));
        for (int x = 0; x < Size; x++) for (int z = 0; z < Size; z++) Plant(x, z);
    }

    public Voxel? this[int x, int y, int z]
    {
        get => (uint)x < Size && (uint)y < Height && (uint)z < Size ? _cells[(y * Size + z) * Size + x] : null;
        private set
        {
            if ((uint)x < Size && (uint)y < Height && (uint)z < Size) _cells[(y * Size + z) * Size + x] = value;
        }
    }

    public bool IsSolid(int x, int y, int z) => this[x, y, z] is { Shape: VoxelShape.Cube };

    private Voxel Kind(string side, string? top = null, VoxelShape shape = VoxelShape.Cube, bool glows = false)
    {
        if (!_kinds.TryGetValue((side, top ?? side), out Voxel? kind))
            _kinds[(side, top ?? side)] = kind = new Voxel(_tile(side), _tile(top ?? side), shape, glows);
        return kind;
    }

    private int Top(int x, int z)
    {
        int y = Height - 1;
        while (y > 0 && this[x, y, z] is null) y--;
        return y;
    }

    private void Raise(int x, int z)
    {
        // A basin for the lake in front at the left, mountains at the far end.
        float basin = 9 * MathF.Exp(-((x - 30) * (x - 30) + (z - 26) * (z - 26)) / 260f);
        float far = MathF.Max(0, z - 52) * 0.42f * (0.5f + Hills(x / 13f, z / 13f, 3));
        int top = (int)Math.Clamp(9.5f + Hills(x / 17f, z / 17f, 1) * 6 + Hills(x / 7f, z / 7f, 2) * 2 - basin + far, 2, Height - 8);
        for (int y = 0; y <= top; y++)
            this[x, y, z] = top > 25 ? Kind(top > 29 && y == top ? "snow" : "Stone") : y < top - 2 ? Kind("Stone") : top <= Sea ? Kind("sand") : y < top ? _soil : _turf;
        for (int y = top + 1; y <= Sea; y++) this[x, y, z] = _water;
    }

    private void Plant(int x, int z)
    {
        int top = Top(x, z);
        if (this[x, top, z] != _turf || top >= Height - 1) return;
        float luck = _dice.Float();
        string? plant = luck < 0.14f ? "grass" : luck < 0.155f ? "fern" : luck < 0.2f && Hills(x / 6f, z / 6f, 8) > 0.5f ? Flowers[(int)(Hills(x / 5f, z / 5f, 9) * 5.99f)] : null;
        if (plant is not null) this[x, top + 1, z] = Kind(plant, shape: VoxelShape.Cross);
    }

    private void Tree(int x, int z)
    {
        int top = Top(x, z);
        if (this[x, top, z] != _turf || top > Height - 10 || x is > 44 and < 68 && z is > 18 and < 46) return;
        bool spruce = top > 17;
        bool birch = !spruce && Hills(x / 15f, z / 15f, 5) > 0.6f;
        Voxel trunk = Kind(spruce ? "tree_spruce_side" : birch ? "tree_birch_side" : "tree_side", "tree_top");
        Voxel leaf = Kind(spruce ? "leaves_spruce" : birch ? "leaves_birch" : "leaves");
        int tall = _dice.Int(5, 7);
        for (int y = 2; y <= tall + 1; y++)
        {
            int reach = spruce ? Math.Max(0, (tall + 2 - y + y % 2) / 2) : y >= tall ? 1 : y >= tall - 2 ? 2 : -1;
            for (int dx = -reach; dx <= reach; dx++)
                for (int dz = -reach; dz <= reach; dz++)
                    if (reach == 0 || Math.Abs(dx) + Math.Abs(dz) < reach * 2 || _dice.Chance(0.3f)) this[x + dx, top + y, z + dz] ??= leaf;
        }
        for (int y = 1; y < tall; y++) this[x, top + y, z] = trunk;
    }

    private void House(int left, int front)
    {
        const int wide = 9, deep = 7;
        int floor = Top(left + 4, front + 3);
        for (int x = -2; x < wide + 2; x++)
            for (int z = -3; z < deep + 2; z++)
                for (int y = 0; y < Height; y++)
                    this[left + x, y, front + z] = y < floor ? _soil : y == floor ? _turf : null;
        Voxel post = Kind("tree_side", "tree_top"), wall = Kind("wood"), footing = Kind("cobble"), roof = Kind("wood_darkoak");
        for (int y = 1; y <= 4; y++)
            for (int x = 0; x < wide; x++)
                for (int z = 0; z < deep; z++)
                {
                    if (x is > 0 and < wide - 1 && z is > 0 and < deep - 1) continue;
                    bool corner = x is 0 or wide - 1 && z is 0 or deep - 1;
                    bool window = y == 3 && !corner && (x is 2 or 6 || z == 3);
                    this[left + x, floor + y, front + z] = corner ? post : window ? Kind("glowstone", glows: true) : y == 1 ? footing : wall;
                }
        this[left + 4, floor + 1, front] = Kind("doorwood_lower", "wood");
        this[left + 4, floor + 2, front] = Kind("doorwood_upper", "wood");
        for (int step = 0; step < 5; step++)
            for (int x = -1; x <= wide; x++)
                for (int z = step - 1; z <= deep - step; z++)
                    if (z == step - 1 || z == deep - step || step == 4 || x is 0 or wide - 1) this[left + x, floor + 5 + step, front + z] = x is 0 or wide - 1 && z > step - 1 && z < deep - step ? wall : roof;
        for (int y = 5; y < 11; y++) this[left + 7, floor + y, front + 4] = Kind("brick");
        for (int z = 1; z < 11; z++)
        {
            // The path winds down to the shore.
            int x = left + 4 - z * z / 24, y = Top(x, front - z);
            for (int side = 0; side < 2; side++)
                if (this[x + side, y, front - z] == _turf) this[x + side, y, front - z] = Kind("grass_path", "grass_path_top");
        }
        this[left + 2, floor + 1, front - 1] = Kind("pumpkin_face", "pumpkin_top");
        this[left + 7, floor + 1, front - 1] = Kind("hay_bale_side", "hay_bale_top");
        this[left + 8, floor + 1, front - 1] = Kind("hay_bale_side", "hay_bale_top");
    }

    private static float Hills(float x, float z, int seed)
    {
        int i = (int)x, j = (int)z;
        float a = x - i, b = z - j;
        (a, b) = (a * a * (3 - 2 * a), b * b * (3 - 2 * b));
        float near = Dice.At(seed, i, j) * (1 - a) + Dice.At(seed, i + 1, j) * a;
        float far = Dice.At(seed, i, j + 1) * (1 - a) + Dice.At(seed, i + 1, j + 1) * a;
        return near * (1 - b) + far * b;
    }
}
