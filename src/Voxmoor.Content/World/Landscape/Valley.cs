/*
 * Builds a fixed landscape of 96 by 96 columns, 44 high, entirely in the constructor. Raise lays
 * ground and water, House levels a plot and builds on it, Wood tries to set trees, and Grow
 * scatters plants over the turf that is still open. The order matters, because the later steps ask
 * Top for the highest filled cell and go on only if it is turf. Wood and Grow draw from the one
 * Dice of the scene, so an added or removed draw changes everything placed after it.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>A valley with a lake, woods, flowers and a house: what the loading screen shows.</summary>
internal sealed class Valley : VoxelScene
{
    /// <summary>
    /// The highest water layer: ground up to this height becomes sand, and lower columns are filled
    /// with water up to and including it.
    /// </summary>
    public const int Sea = 9;

    private static readonly string[] Flowers = ["poppy", "flower", "oxeye_daisy", "allium", "red_tulip", "azure_bluet"];

    private readonly Voxel _soil, _turf, _water;

    /// <param name="tile">The tiles by name, tinted as in a mild climate.</param>
    public Valley(Func<string, Tile> tile) : base(tile, 96, 44)
    {
        (_soil, _turf, _water) = (Kind("dirt"), Kind("grass_side", "grass_top"), Kind("water", shape: VoxelShape.Water));
        for (int x = 0; x < Size; x++)
        {
            for (int z = 0; z < Size; z++)
                Raise(x, z);
        }

        House(52, 34);
        // Ninety tries, not ninety trees: Wood turns down spots without open turf and those near
        // the house.
        for (int i = 0; i < 90; i++)
            Wood(Dice.Int(4, Size - 5), Dice.Int(16, Size - 5));
        // Plants come last, since a plant on top of the turf would make Wood refuse the column.
        for (int x = 0; x < Size; x++)
        {
            for (int z = 0; z < Size; z++)
                Grow(x, z);
        }
    }

    private void Raise(int x, int z)
    {
        // A basin for the lake in front at the left, mountains at the far end.
        float basin = 9 * MathF.Exp(-((x - 30) * (x - 30) + (z - 26) * (z - 26)) / 260f);
        float far = MathF.Max(0, z - 52) * 0.42f * (0.5f + Hills(x / 13f, z / 13f, 3));
        // At the middle of the basin, hills left out, 9.5 - 9 = 0.5 is raised to 2, which leaves
        // seven layers of water. The upper limit of 36 keeps free cells above the peaks.
        int top = (int)Math.Clamp(9.5f + Hills(x / 17f, z / 17f, 1) * 6 + Hills(x / 7f, z / 7f, 2) * 2 - basin + far, 2, Height - 8);
        for (int y = 0; y <= top; y++)
        {
            // High columns are stone throughout, with snow only on the highest. Lower ones have
            // three cells of cover: a top of 12 gives stone up to 9, soil at 10 and 11 and turf at
            // 12.
            this[x, y, z] = top > 25
                ? Kind(top > 29 && y == top ? "snow" : "Stone")
                : y < top - 2 ? Kind("Stone") : top <= Sea ? Kind("sand") : y < top ? _soil : _turf;
        }

        for (int y = top + 1; y <= Sea; y++)
            this[x, y, z] = _water;
    }

    private void Grow(int x, int z)
    {
        int top = Top(x, z);
        // Leaves, roofs and water count as the top too, so nothing grows beneath them.
        if (this[x, top, z] != _turf || top >= Height - 1)
            return;
        float luck = Dice.Float();
        // Flowers need a draw from 0.155 up to 0.2 and a high noise value as well. A second, slow
        // noise picks the kind, so neighbours tend to match; the factor 5.99 turns a noise of 1
        // into index 5, the last name.
        string? plant = luck < 0.14f
            ? "grass"
            : luck < 0.155f ? "fern" : luck < 0.2f && Hills(x / 6f, z / 6f, 8) > 0.5f ? Flowers[(int)(Hills(x / 5f, z / 5f, 9) * 5.99f)] : null;
        if (plant is not null)
            this[x, top + 1, z] = Kind(plant, shape: VoxelShape.Cross);
    }

    private void Wood(int x, int z)
    {
        int top = Top(x, z);
        // The ranges keep trunks away from the house, its surroundings and the ground in front of
        // it.
        if (this[x, top, z] != _turf || top > Height - 10 || x is > 44 and < 68 && z is > 18 and < 46)
            return;
        bool spruce = top > 17;
        bool birch = !spruce && Hills(x / 15f, z / 15f, 5) > 0.6f;
        Tree(x, top, z, Dice.Int(5, 7), spruce ? "_spruce" : birch ? "_birch" : "", spruce);
    }

    private void House(int left, int front)
    {
        const int wide = 9, deep = 7;
        // The ground under the middle of the house sets the level for the whole plot.
        int floor = Top(left + 4, front + 3);
        for (int x = -2; x < wide + 2; x++)
        {
            for (int z = -3; z < deep + 2; z++)
            {
                // Fills hollows with soil and clears everything above the floor, so the house
                // neither floats nor sits in a slope.
                for (int y = 0; y < Height; y++)
                    this[left + x, y, front + z] = y < floor ? _soil : y == floor ? _turf : null;
            }
        }

        Voxel post = Kind("tree_side", "tree_top"), wall = Kind("wood"), footing = Kind("cobble"), roof = Kind("wood_darkoak");
        for (int y = 1; y <= 4; y++)
        {
            for (int x = 0; x < wide; x++)
            {
                for (int z = 0; z < deep; z++)
                {
                    if (x is > 0 and < wide - 1 && z is > 0 and < deep - 1)
                        continue;
                    // Each "or" belongs to its own pattern: x must be at an end and z must be at
                    // an end.
                    bool corner = x is 0 or wide - 1 && z is 0 or deep - 1;
                    bool window = y == 3 && !corner && (x is 2 or 6 || z == 3);
                    this[left + x, floor + y, front + z] = corner ? post : window ? Kind("glowstone", glows: true) : y == 1 ? footing : wall;
                }
            }
        }

        // Replaces two wall cells, so the door has to come after the walls.
        this[left + 4, floor + 1, front] = Kind("doorwood_lower", "wood");
        this[left + 4, floor + 2, front] = Kind("doorwood_upper", "wood");
        for (int step = 0; step < 5; step++)
        {
            for (int x = -1; x <= wide; x++)
            {
                // Each layer is one row shorter at both ends: z runs from -1 to 7 at the first
                // step and is only 3 at the last, the ridge.
                for (int z = step - 1; z <= deep - step; z++)
                {
                    // Only the slopes and the two gables are set, so the loft stays hollow; x = -1
                    // and x = wide are the overhang.
                    if (z == step - 1 || z == deep - step || step == 4 || x is 0 or wide - 1)
                        this[left + x, floor + 5 + step, front + z] = x is 0 or wide - 1 && z > step - 1 && z < deep - step ? wall : roof;
                }
            }
        }

        // Ends at floor + 10, one cell above the ridge.
        for (int y = 5; y < 11; y++)
            this[left + 7, floor + y, front + 4] = Kind("brick");
        for (int z = 1; z < 11; z++)
        {
            // The path winds down to the shore.
            int x = left + 4 - z * z / 24, y = Top(x, front - z);
            for (int side = 0; side < 2; side++)
            {
                // The height comes from the first of the two columns, so a second one that lies
                // higher or lower is left unpaved, as is sand.
                if (this[x + side, y, front - z] == _turf)
                    this[x + side, y, front - z] = Kind("grass_path", "grass_path_top");
            }
        }
        this[left + 2, floor + 1, front - 1] = Kind("pumpkin_face", "pumpkin_top");
        this[left + 7, floor + 1, front - 1] = Kind("hay_bale_side", "hay_bale_top");
        this[left + 8, floor + 1, front - 1] = Kind("hay_bale_side", "hay_bale_top");
    }
}
