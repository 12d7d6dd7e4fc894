/*
 * Builds small voxel dioramas in memory, peoples them with posed figures and returns each with its
 * light and camera. All maps a mode's name to the method that builds its scene, while Land gives
 * plain ground directly. A builder starts from New or Meadow, then adds terrain, buildings, props,
 * figures and lamps, with Drawn turning block names into tiles. A later write to a cell replaces
 * an earlier one and null empties it, so the order of steps decides the picture. The eye stands at
 * low z and looks toward higher z, so the fronts of buildings face low z.
 */
using System.Numerics;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.World.Landscape;

namespace Voxmoor.Content.World.Scenes;

/// <summary>One inviting scene for each way to play.</summary>
internal sealed class ModeScenes(PictureBook book)
{
    private static readonly Ramp Pink = Ramp.Of(0xF0A0A0), Rosy = Ramp.Of(0xD87C84), Wool = Ramp.Of(0xECE6DC), Hide = Ramp.Of(0xC8A488);
    /// <summary>
    /// Static initializers run from top to bottom and the painter of Lava reads this field, so it
    /// has to stay declared above Lava.
    /// </summary>
    private static readonly Field Heat = Field.Noise(51, 4, 4).Plus(Field.Noise(52, 8, 8), 0.6f);
    private static readonly Tile Lava = new Tile().Each((x, y, _) =>
    {
        float heat = Heat[x, y];
        // The tests run from hottest to coolest and the first that holds wins: 0.5 gives 0xFFD84A,
        // 0.2 gives 0xFF9A24, and exactly 0 falls through to 0xEE6414. In another order a wide
        // band would swallow a narrower one.
        return heat > 0.45f ? Rgba.Hex(0xFFD84A) : heat > 0 ? Rgba.Hex(0xFF9A24) : heat > -0.5f ? Rgba.Hex(0xEE6414) : Rgba.Hex(0xC8400E);
    });
    /// <summary>
    /// Jeans also colours the legs of the walking pumpkin in HideAndSeek, so a change here shows in
    /// two scenes.
    /// </summary>
    private static readonly Ramp Rotten = Ramp.Of(0x6C9454), Rags = Ramp.Of(0x2E7C94), Jeans = Ramp.Of(0x4A4A80);

    /// <summary>
    /// Each read makes a new dictionary, but its values are only delegates: no scene is built until
    /// the caller invokes one, and each call builds a fresh one. Keys are matched with case.
    /// HungerGames and SurvivalGames share Arena and differ only by its flag.
    /// </summary>
    public IReadOnlyDictionary<string, Func<Scene>> All => new Dictionary<string, Func<Scene>>
    {
        ["Survival"] = Survival,
        ["SurvivalPro"] = SurvivalPro,
        ["CreativeRentable"] = CreativeRentable,
        ["CreativeRenewable"] = CreativeRenewable,
        ["CreativeEarth"] = CreativeEarth,
        ["OwnedRooms"] = OwnedRooms,
        ["HideAndSeek"] = HideAndSeek,
        ["Spleef"] = Spleef,
        ["HungerGames"] = () => Arena(false),
        ["SurvivalGames"] = () => Arena(true),
        ["TntRun"] = TntRun,
        ["SkyWars"] = SkyWars,
        ["BossBeeQueen"] = BossBeeQueen,
        ["MiniGames"] = MiniGames,
    };

    /// <summary>Bare land for a new map.</summary>
    public Scene Land(bool isFlat)
    {
        VoxelScene s = Meadow(hills: isFlat ? 0 : 14, trees: isFlat ? 0 : 26);
        Vector3 eye = new(32, isFlat ? 11 : 15, 2);
        // Zero hills do not level the whole map, because Meadow raises the ground behind z = 42 by
        // a term of its own. This empties y 7 to 26 from z = 40 to the far edge, which brings that
        // rise back down to layer 6.
        if (isFlat)
            s.Fill(0, 7, 40, 64, 20, 24, null);
        return new(s, Mood.Noon, eye, new Vector3(32, isFlat ? 6 : 10, 34));
    }

    /// <summary>
    /// Hands Drawn to the scene as its source of tiles, so the names given to Kind may carry a dye
    /// or be "lava".
    /// </summary>
    private VoxelScene New(int size, int height, int seed = 17) => new(Drawn, size, height, seed);

    /// <summary>A block tile as the world shows it; "wool_0#FF0000" is dyed.</summary>
    private Tile Drawn(string name)
    {
        if (name == "lava")
            return Lava;
        // Only a name with exactly one '#' matches: "wool_0#FF0000" takes the tile "wool_0" and
        // multiplies its colours by red. The part after '#' has to be hexadecimal, or Convert
        // throws. Other names go to Tints whole.
        return name.Split('#') is [var plain, var dye] ? book[plain].Map(c => c.Times(Rgba.Hex(Convert.ToInt32(dye, 16)))) : Tints.Apply(name, book[name]);
    }

    /// <summary>Rolling grassland with trees behind and flowers in front.</summary>
    private VoxelScene Meadow(int size = 64, int level = 6, float hills = 3, int trees = 22, int seed = 17, Func<int, int, bool>? keepsFree = null)
    {
        VoxelScene s = New(size, 44, seed);
        Voxel soil = s.Kind("dirt"), turf = s.Kind("grass_side", "grass_top");
        for (int x = 0; x < size; x++)
        {
            for (int z = 0; z < size; z++)
            {
                // Zero up to z = 18 and one from z = 38, with 0.5 at z = 28. The foreground
                // therefore stays exactly at level, which lets builders use fixed heights there,
                // and the hills fade in behind it.
                float near = Math.Clamp((z - 18) / 20f, 0, 1);
                // The second term starts behind z = 42 and ignores hills, so a ridge rises there
                // even when hills is 0: at z = 62 it adds 7 times the noise. The sum is cut to a
                // whole number of layers.
                int top = level
                    + (int)(VoxelScene.Hills(x / 12f, z / 12f, seed) * hills * near
                        + MathF.Max(0, z - 42) * 0.35f * VoxelScene.Hills(x / 9f, z / 9f, seed + 1));
                // Soil fills the layers 0 to top - 1 and turf takes top itself, so whatever stands
                // on the ground belongs at top + 1.
                s.Fill(x, 0, z, 1, top, 1, soil);
                s[x, top, z] = turf;
            }
        }

        for (int i = 0; i < trees; i++)
        {
            (int x, int z) = (s.Dice.Int(2, size - 3), s.Dice.Int(24, size - 4));
            // A spot is dropped when the caller wants it free or when its highest voxel is no
            // longer turf, as under an earlier tree. Dropped spots are not replaced, so trees is
            // an upper limit. Only the trunk's column is tested against keepsFree.
            if (keepsFree?.Invoke(x, z) == true || s[x, s.Top(x, z), z] != turf)
                continue;
            bool birch = s.Dice.Chance(0.3f);
            s.Tree(x, s.Top(x, z), z, s.Dice.Int(5, 7), birch ? "_birch" : "");
        }
        // "grass" is listed three times among nine entries to make it come up more often than a
        // single flower.
        string[] flowers = ["poppy", "flower", "oxeye_daisy", "red_tulip", "azure_bluet", "grass", "grass", "grass", "fern"];
        // These are tries, 448 for a size of 64, not plants. A column that already holds a plant
        // or a tree fails the turf test below, so nothing is stacked on another plant.
        for (int i = 0; i < size * 7; i++)
        {
            (int x, int z) = (s.Dice.Int(0, size - 1), s.Dice.Int(4, size - 1));
            int top = s.Top(x, z);
            if (s[x, top, z] == turf && keepsFree?.Invoke(x, z) != true)
                s.Plant(x, top + 1, z, s.Dice.Of(flowers));
        }
        return s;
    }

    /// <summary>
    /// Takes away plants over a rectangle so that they do not stick up among props and figures. Top
    /// counts a plant as the highest voxel, so a ground height measured over one would come out a
    /// layer too high.
    /// </summary>
    private static void Bare(VoxelScene s, int x, int z, int wide, int deep)
    {
        for (int i = x; i < x + wide; i++)
        {
            for (int k = z; k < z + deep; k++)
            {
                // Only the topmost voxel of a column is examined. Solid ground fails the shape
                // test, and so does null, so the ground itself is never dug away.
                if (s[i, s.Top(i, k), k] is { Shape: VoxelShape.Cross })
                    s[i, s.Top(i, k), k] = null;
            }
        }
    }

    /// <summary>
    /// Builds a house whose front wall lies at z and whose floor replaces the ground at y - 1, so y
    /// is the first layer above ground. The space it clears and the eaves reach one cell beyond
    /// wide and deep on each side; props placed there earlier are lost.
    /// </summary>
    private void Cottage(VoxelScene s, int x, int y, int z, int wide = 8, int deep = 7, string wood = "wood", string roof = "wood_darkoak")
    {
        Voxel post = s.Kind("tree_side", "tree_top"), wall = s.Kind(wood), lid = s.Kind(roof), light = s.Kind("glowstone", glows: true);
        // Clearing comes first, since it would wipe out the floor's surroundings and the walls. It
        // also cuts off ground that rises above y within the footprint. Posts, lights and door
        // then overwrite cells of the finished walls.
        s.Fill(x - 1, y, z - 1, wide + 2, 14, deep + 2, null).Fill(x, y - 1, z, wide, 1, deep, s.Kind("cobble")).Walls(x, y, z, wide, 4, deep, wall);
        foreach ((int i, int k) in new[] { (0, 0), (wide - 1, 0), (0, deep - 1), (wide - 1, deep - 1) })
            s.Fill(x + i, y, z + k, 1, 4, 1, post);
        foreach (int i in new[] { 1, wide - 2 })
            s[x + i, y + 2, z] = light;
        s[x + wide / 2, y, z] = s.Kind("doorwood_lower", wood);
        s[x + wide / 2, y + 1, z] = s.Kind("doorwood_upper", wood);
        // Two slopes climb one layer per step and close in on each other. With deep = 7 the rows
        // are -1 and 7 at y + 4, then 0 and 6, 1 and 5, 2 and 4, until both meet at 3 on y + 8.
        // The first pair forms the eaves.
        for (int step = 0; step <= deep / 2 + 1; step++)
        {
            for (int i = -1; i <= wide; i++)
            {
                foreach (int k in new[] { step - 1, deep - step })
                    s[x + i, y + 4 + step, z + k] = lid;
            }
        }

        // Fills the triangles under the roof at both ends. Each layer spans only the rows between
        // the two slopes: with deep = 7 these are 0 to 6, 1 to 5, 2 to 4 and finally 3 alone.
        for (int step = 0; step < deep / 2 + 1; step++)
        {
            for (int k = step; k < deep - step; k++)
                s[x, y + 4 + step, z + k] = s[x + wide - 1, y + 4 + step, z + k] = wall;
        }

        s.Lamps.Add((new Vector3(x + 1.5f, y + 2.5f, z - 1), new Vector3(0.9f, 0.6f, 0.3f), 5));
    }

    private void Chest(VoxelScene s, int x, int y, int z) => s[x, y, z] = s.Kind("chest_front", "chest_top");

    private Scene Survival()
    {
        // The free strip contains the whole cottage, so the height read at (33, 24) is that of
        // turf and not of a flower or a treetop.
        VoxelScene s = Meadow(keepsFree: (x, z) => x is > 20 and < 42 && z < 34);
        int y = s.Top(33, 24) + 1;
        Cottage(s, 32, y, 24);
        Bare(s, 22, 8, 18, 15);
        // Measured again because the cottage stands where hills already begin, while z = 16 lies
        // in the level foreground. Here y becomes 7, and the props, figures and camera below hang
        // on it.
        y = s.Top(26, 16) + 1;
        s[29, y, 20] = s.Kind("workbench_front", "workbench_top");
        s[30, y, 21] = s.Kind("furnace_front_active", "furnace_top", glows: true);
        Chest(s, 28, y, 21);
        s.Torch(31, y, 19).Torch(24, y, 20);
        s.Figures.Add(Actors.Person(new Vector3(28.2f, y, 14.4f), 14, 0, 14, (62, -12), book["iron_pickaxe"]));
        s.Figures.Add(Actors.Beast(new Vector3(24, y, 17.5f), -38, Pink, Rosy, Rosy, 0.85f));
        s.Figures.Add(Actors.Sheep(new Vector3(33, y, 18.8f), 52, Wool, Hide));
        return new(s, Mood.Evening, new Vector3(27.4f, y + 2.6f, 9.2f), new Vector3(29, y + 2.2f, 20), 0.72f);
    }

    private Scene SurvivalPro()
    {
        VoxelScene s = New(64, 44, 5);
        Voxel stone = s.Kind("Stone"), snow = s.Kind("snow_grass_side", "snow"), lava = s.Kind("lava", glows: true);
        for (int x = 0; x < 64; x++)
        {
            for (int z = 0; z < 64; z++)
            {
                // The ground is level up to z = 16, grows small bumps that reach full strength at
                // z = 24, and climbs from z = 22 on as a slope scaled by noise, which gives the
                // keep its ridge.
                int top = 6
                    + (int)(MathF.Max(0, z - 22) * 0.5f * VoxelScene.Hills(x / 7f, z / 7f, 9)
                        + VoxelScene.Hills(x / 6f, z / 6f, 4) * 2 * Math.Clamp((z - 16) / 8f, 0, 1));
                s.Fill(x, 0, z, 1, top, 1, stone);
                s[x, top, z] = snow;
            }
        }

        for (int i = 0; i < 26; i++)
        {
            (int x, int z) = (s.Dice.Int(2, 61), s.Dice.Int(24, 60));
            // Leaves x 22 to 40 without trunks so that the view to the keep stays open.
            if (x is < 22 or > 40)
                s.Tree(x, s.Top(x, z), z, s.Dice.Int(6, 9), "_spruce", true);
        }
        // A keep on the ridge, and a river of fire before it.
        Voxel wall = s.Kind("stone_brick");
        // A solid base fills y 6 to 13, sunk into the slope so that no gap shows under it. The
        // hollow walls start at 12, overlap its two upper layers and end at 17.
        s.Fill(24, 6, 34, 16, 8, 10, wall).Walls(24, 12, 34, 16, 6, 10, wall);
        foreach (int x in new[] { 22, 38 })
        {
            s.Fill(x, 6, 32, 4, 18, 4, wall);
            // Stepping by two sets a block on x and x + 2 only, which leaves gaps between them as
            // battlements.
            for (int i = 0; i < 4; i += 2)
                s[x + i, 24, 32] = wall;
            s[x + 1, 20, 32] = s[x + 2, 20, 32] = s.Kind("glowstone", glows: true);
        }
        s.Fill(30, 13, 34, 4, 4, 1, s.Kind("nether_brick"));
        for (int x = 14; x < 50; x++)
        {
            for (int k = 0; k < 3; k++)
            {
                // The sine moves the bed by -1, 0 or 1 after the cut to int, so the three cells of
                // width wander between z = 24 and z = 28.
                int z = 25 + (int)(MathF.Sin(x * 0.4f) * 1.4f) + k;
                // The bed is cut after terrain and trees, so that y 7 to 18 above the lava is open
                // whatever stood there. Moved before them, the river would be buried.
                s.Fill(x, 7, z, 1, 12, 1, null);
                s[x, 6, z] = lava;
                // Lights only the middle row at every fourth x, from 16 to 48. That is nine lamps
                // instead of one for each of the 108 lava cells.
                if (x % 4 == 0 && k == 1)
                    s.Lamps.Add((new Vector3(x, 7, z), new Vector3(1.2f, 0.5f, 0.16f), 7));
            }
        }

        int y = s.Top(30, 14) + 1;
        s.Torch(26, y, 17).Torch(36, y, 17);
        s.Figures.Add(Actors.Person(new Vector3(29.6f, y, 13.6f), 168, 11, 16, (78, -20), book["DefaultDiamondSword"]));
        // The ground starts to rise behind z = 16, so each monster gets the height of its own
        // column instead of the shared y.
        foreach ((float x, float z, float turn) in new[] { (28f, 19.4f, 10f), (32.4f, 18f, -16f), (34.6f, 20.6f, -24f) })
            s.Figures.Add(Actors.Monster(new Vector3(x, s.Top((int)x, (int)z) + 1, z), turn, Rotten, Rags, Jeans, Rgba.Hex(0xFF4A3C)));
        s.Lamps.Add((new Vector3(31, 18, 28), new Vector3(1.3f, 0.62f, 0.24f), 22));
        // The with expression makes a changed copy, so Mood.Night itself stays as it is for the
        // other scenes that use it.
        return new(s,
            Mood.Night with
            {
                SkyLight = new(0.4f, 0.44f, 0.66f),
                SunLight = new(0.5f, 0.56f, 0.8f),
                Zenith = new(0.08f, 0.1f, 0.28f),
                Horizon = new(0.42f, 0.28f, 0.42f)
            },
            new Vector3(27.8f, y + 2.5f, 9.4f),
            new Vector3(31, y + 3.6f, 22),
            0.7f);
    }

    private Scene CreativeRentable()
    {
        VoxelScene s = Meadow(hills: 0, trees: 8, keepsFree: (x, z) => z < 46);
        int y = 7;
        Voxel path = s.Kind("grass_path", "grass_path_top"), rail = s.Kind("wood_birch");
        // Plots between paths, each with another dream on it.
        for (int x = 0; x < 64; x++)
        {
            for (int z = 6; z < 50; z++)
            {
                // Repeats a cell of 14 by 13: the first 12 columns and 11 rows are plot, the last
                // two of each are path. Path replaces turf at y - 1, so one walks on it at y.
                if (x % 14 is 12 or 13 || z % 13 is 11 or 12)
                    s[x, y - 1, z] = path;
            }
        }

        for (int px = 0; px < 4; px++)
        {
            // Starts at 1 so that the first fenced row lies at z = 13 and the space before the
            // camera stays free.
            for (int pz = 1; pz < 4; pz++)
            {
                for (int i = 0; i < 12; i++)
                {
                    (int x, int z) = (px * 14, pz * 13);
                    // Corner cells get a post above the ground, the cells between them a stone
                    // edge set into it. Column 11 and row 10 are the last of the plot, so the
                    // border does not spill onto the path.
                    if (i is 0 or 11)
                        s[x + i, y, z] = s[x + i, y, z + 10] = rail;
                    else
                        s[x + i, y - 1, z] = s[x + i, y - 1, z + 10] = s.Kind("sandstone_smooth");
                }
            }
        }

        Cottage(s, 16, y, 16, 7, 6, "wood_birch", "brick");
        string[] rainbow = ["wool_0#DC3430", "wool_0#F08A2C", "wool_0#F4D43C", "wool_0#4CB83C", "wool_0#3C9CEC", "wool_0#8C4CDC"];
        for (int i = 0; i < 60; i++)
        {
            for (int band = 0; band < 6; band++)
            {
                // The angle runs over half a circle and each band lies one cell further in, from
                // radius 15 to 10. The outer arc is about 47 cells long, so 60 samples leave no
                // holes after rounding.
                float a = i / 59f * MathF.PI, r = 15 - band;
                s[27 + (int)MathF.Round(MathF.Cos(a) * r), y + (int)MathF.Round(MathF.Sin(a) * r), 33] = s.Kind(rainbow[band]);
            }
        }

        for (int k = 0; k < 13; k++)
        {
            // The shaft keeps a half-width of 2, five cells across. From k = 8 the integer
            // division gives 3, 3, 2, 2, 1, so the roof first juts out to seven cells and then
            // narrows to three.
            int r = k < 8 ? 2 : 3 - (k - 8) / 2;
            s.Walls(33 - r, y + k, 22 - r, r * 2 + 1, 1, r * 2 + 1, s.Kind(k is 7 or 3 ? "gold_block" : k < 8 ? "quartz" : "wool_0#8C4CDC"));
        }
        s[33, y + 5, 20] = s.Kind("glowstone", glows: true);
        s.Figures.Add(Actors.Person(new Vector3(28.6f, y + 3.4f, 13), 24, 3, 20, (120, 60), book["brick_item"]));
        s.Figures.Add(Actors.Person(new Vector3(25.6f, y, 10.4f), -14, 2, 10, (150, 10)));
        return new(s, Mood.Noon, new Vector3(27.4f, y + 3.6f, 5), new Vector3(28.4f, y + 4.2f, 16), 0.74f);
    }

    /// <summary>
    /// Builds the castle whole and then cuts one tower open. The Fill after the loops empties y 18
    /// to 31 around the tower at x = 43, which takes its roof, its gold tip, its upper light and
    /// three of its 14 wall layers. It has to follow the tower loop, or the tower would be
    /// completed again.
    /// </summary>
    private Scene CreativeRenewable()
    {
        VoxelScene s = Meadow(hills: 1, trees: 14, keepsFree: (x, z) => x is > 10 and < 54 && z < 48);
        int y = 7;
        Voxel wall = s.Kind("quartz"), trim = s.Kind("stone_brick"), roof = s.Kind("wool_0#2F54D4"), gold = s.Kind("gold_block"),
            light = s.Kind("glowstone", glows: true);
        // The site is emptied first because Meadow's low hills may reach above y here. Walls and
        // the trim on the front follow in the cleared space.
        s.Fill(16, y, 22, 32, 14, 24, null).Walls(18, y, 24, 28, 8, 20, wall).Fill(18, y + 8, 24, 28, 1, 1, trim);
        for (int x = 18; x < 46; x += 2)
            s[x, y + 9, 24] = trim;
        foreach ((int x, int z, int high) in new[] { (17, 23, 14), (43, 23, 14), (24, 36, 20), (36, 36, 20) })
        {
            s.Walls(x, y, z, 5, high, 5, wall).Fill(x, y + high, z, 5, 1, 5, trim);
            // Integer division makes pairs of equal layers: widths 7, 7, 5, 5, 3, 3 with the
            // corner moved in by 0, 0, 1, 1, 2, 2. The roof stays centred on x + 2, where the gold
            // tip goes on top.
            for (int i = 0; i < 6; i++)
                s.Fill(x - 1 + i / 2, y + high + 1 + i, z - 1 + i / 2, 7 - i / 2 * 2, 1, 7 - i / 2 * 2, roof);
            s.Fill(x + 2, y + high + 7, z + 2, 1, 2, 1, gold);
            s[x + 2, y + high - 3, z] = light;
            s[x + 2, y + 4, z] = light;
        }
        s.Fill(29, y, 24, 6, 6, 1, s.Kind("wood_darkoak")).Fill(30, y, 24, 4, 5, 1, s.Kind("doorwood_lower", "wood"));
        s.Fill(28, y + 6, 24, 8, 1, 1, gold);
        for (int z = 4; z < 24; z++)
            s.Fill(30, y - 1, z, 4, 1, 1, s.Kind(z % 2 == 0 ? "stone_brick" : "cobble"));
        Bare(s, 28, 4, 8, 20);
        // One tower is still being built.
        s.Fill(41, y + 11, 21, 9, 14, 9, null);
        s.Figures.Add(Actors.Person(new Vector3(41.6f, y + 10.6f, 20.5f), 30, 4, 16, (110, 30), book["lapis_lazuli"]));
        s.Figures.Add(Actors.Person(new Vector3(31.4f, y, 7.8f), 168, 1, 18, (20, 120)));
        s.Figures.Add(Actors.Person(new Vector3(28.6f, y, 8.4f), 190, 6, 8, (20, 20)));
        return new(s, Mood.Evening, new Vector3(28.4f, y + 1.8f, 2.6f), new Vector3(31.6f, y + 6.6f, 22), 0.86f);
    }

    private Scene CreativeEarth()
    {
        VoxelScene s = New(64, 64, 3);
        Voxel sea = s.Kind("wool_0#2F54D4"), land = s.Kind("grass_top"), sand = s.Kind("sand"), ice = s.Kind("snow"), rock = s.Kind("Stone");
        const float r = 18.5f;
        Vector3 c = new(32, 30, 36);
        for (int x = 8; x < 56; x++)
        {
            for (int y = 6; y < 56; y++)
            {
                for (int z = 12; z < 60; z++)
                {
                    // The half cells measure from the middle of the voxel. They also keep the
                    // distance above zero, since no voxel's middle falls on c, so the division
                    // below is always defined.
                    Vector3 d = new Vector3(x + 0.5f, y + 0.5f, z + 0.5f) - c;
                    float far = d.Length();
                    // A quick way out for cells beyond the highest relief. The 1.6 has to match
                    // the largest rise used below, or mountains would be cut off.
                    if (far > r + 1.6f)
                        continue;
                    Vector3 n = d / far;
                    // Noise is read by direction and not by position, so all voxels on one ray
                    // from the centre agree. Coasts therefore run straight down into the globe and
                    // do not change with height.
                    float place = VoxelScene.Hills(n.X * 2.2f + 8.4f, n.Y * 2.2f + 8, 27) * 0.75f
                        + VoxelScene.Hills(n.X * 5 + 18, n.Y * 5 + n.Z * 3 + 12, 22) * 0.35f;
                    bool pole = MathF.Abs(n.Y) > 0.86f, isLand = place > 0.56f;
                    // Sea ends at r, land stands 0.7 higher and highlands above 0.7 stand 1.6
                    // higher. A cell outside the limit for its own direction stays empty, which
                    // gives the surface its relief.
                    if (far > r + (isLand ? place > 0.7f ? 1.6f : 0.7f : 0))
                        continue;
                    // Ice wins at the poles over land and sea alike. Elsewhere a place of 0.5 is
                    // sea, 0.57 sand, 0.65 and 0.72 grass, and 0.8 rock, with 0.72 already raised
                    // as highland.
                    s[x, y, z] = pole ? ice : !isLand ? sea : place > 0.74f ? rock : place < 0.59f ? sand : land;
                }
            }
        }

        foreach ((int x, int y, int z) in new[] { (20, 42, 18), (42, 47, 24), (14, 26, 22), (46, 20, 18), (30, 52, 22) })
            s.Fill(x, y, z, 6, 1, 3, s.Kind("snow")).Fill(x + 1, y + 1, z, 3, 1, 2, s.Kind("snow"));
        Vector3 top = new(33.5f, 49.6f, 34);
        s.Figures.Add(Actors.Person(new Vector3(26.4f, 44.6f, 8), -14, 8, 12, (150, 40)));
        s.Figures.Add(Actors.Person(top, 14, 0, 0, (150, 0), book["BannerItem"].Map(k => k.Times(Rgba.Hex(0xFF5040)))));
        return new(s, Mood.Night with { SunLight = new(1.3f, 1.2f, 1.05f), SkyLight = new(0.42f, 0.46f, 0.6f), Haze = 400 },
            new Vector3(27, 46.6f, 2), new Vector3(31, 36, 30), 0.84f);
    }

    private Scene OwnedRooms()
    {
        VoxelScene s = New(64, 64, 8);
        Island(s, 32, 24, 34, 14, "grass_side", "grass_top");
        int y = 25;
        Cottage(s, 30, y, 33, 9, 7, "wood_acacia", "wood_spruce");
        // Tree is given the layer of the ground itself, y - 1, whereas torches, chests and plants
        // are given the free layer above it.
        s.Tree(24, y - 1, 36, 6, "_birch").Tree(41, y - 1, 29, 5);
        for (int x = 22; x < 43; x += 1)
        {
            // The height test keeps the hedge on the island, whose rim is ragged, so that no
            // leaves hang in the air beside it. The columns 29 to 32 stay open as the way in.
            if (x is < 29 or > 32 && s.Top(x, 25) == y - 1)
                s[x, y, 25] = s.Kind("leaves");
        }

        foreach ((int x, int z, string plant) in new[]
        {
            (24, 28, "poppy"), (26, 27, "flower"), (25, 30, "azure_bluet"), (36, 27, "red_tulip"), (38, 28, "oxeye_daisy"), (37, 30, "poppy"),
            (28, 31, "flower")
        })
        {
            s.Plant(x, y, z, plant);
        }

        Chest(s, 28, y, 33);
        s.Torch(29, y, 26).Torch(33, y, 26);
        for (int z = 25; z < 33; z++)
            s.Fill(30, y - 1, z, 3, 1, 1, s.Kind("grass_path", "grass_path_top"));
        s.Fill(10, 34, 46, 9, 1, 4, s.Kind("snow")).Fill(48, 30, 50, 10, 1, 4, s.Kind("snow")).Fill(44, 14, 30, 7, 1, 3, s.Kind("snow"));
        s.Figures.Add(Actors.Person(new Vector3(31, y, 24.2f), 16, 1, 10, (150, 0)));
        s.Figures.Add(Actors.Beast(new Vector3(34, y, 26.6f), 34, Ramp.Of(0xE8843C), Ramp.Of(0xF4ECE0), Ramp.Of(0xF4ECE0), 0.55f));
        return new(s, Mood.Noon, new Vector3(27.4f, 29.6f, 18), new Vector3(32.4f, 27.2f, 32), 0.82f);
    }

    /// <summary>Land that hangs in the air, pointed below.</summary>
    private static void Island(VoxelScene s, int x, int top, int z, int radius, string side, string lid)
    {
        for (int i = -radius; i <= radius; i++)
        {
            for (int k = -radius; k <= radius; k++)
            {
                // Noise shifts the distance before it is compared with the radius, so the outline
                // is ragged instead of a clean circle.
                float far = MathF.Sqrt(i * i + k * k) + (VoxelScene.Hills((x + i) / 3f, (z + k) / 3f, 4) - 0.5f) * 4;
                if (far > radius)
                    continue;
                // The hanging part is thickest in the middle and shrinks to one layer at the rim.
                // With radius 14, a distance of 7 and noise of 0.5 it is 1 + (int)7.7, so 8
                // layers.
                int deep = 1 + (int)((1 - far / radius) * radius * (0.7f + VoxelScene.Hills((x + i) / 2f, (z + k) / 2f, 6) * 0.8f));
                // The column ends at top - 1, under the lid. Its upper two layers are then
                // overwritten with dirt, so stone shows only lower down. Min keeps a one-layer rim
                // from growing a second layer of dirt.
                s.Fill(x + i, top - deep, z + k, 1, deep, 1, s.Kind(deep > 3 ? "Stone" : "dirt"))
                    .Fill(x + i, top - Math.Min(2, deep), z + k, 1, Math.Min(2, deep), 1, s.Kind("dirt"));
                s[x + i, top, z + k] = s.Kind(side, lid);
            }
        }
    }

    private Scene HideAndSeek()
    {
        VoxelScene s = Meadow(hills: 0, trees: 10, keepsFree: (x, z) => x is > 8 and < 56 && z < 44);
        int y = 7;
        s.Fill(18, y - 1, 4, 28, 1, 40, s.Kind("cobble"));
        Bare(s, 8, 4, 48, 40);
        Cottage(s, 13, y, 20, 9, 7, "wood", "brick");
        Cottage(s, 40, y, 22, 9, 7, "wood_birch", "wood_darkoak");
        Cottage(s, 27, y, 34, 9, 7, "wood_spruce", "wood_jungle");
        (int X, int Y, int Z, string Side, string Top)[] props =
        [
            (24, 0, 18, "hay_bale_side", "hay_bale_top"), (25, 0, 18, "hay_bale_side", "hay_bale_top"), (24, 1, 18, "hay_bale_side", "hay_bale_top"),
            (36, 0, 17, "pumpkin_side", "pumpkin_top"), (37, 0, 18, "melon_side", "melon_top"),
            (35, 0, 20, "bookshelf", "wood"), (22, 0, 14, "workbench_front", "workbench_top"), (38, 0, 14, "chest_front", "chest_top"),
            (30, 0, 26, "furnace_front", "furnace_top"),
        ];
        // Up counts layers above the ground: the third hay bale uses 1 to lie on the first.
        foreach ((int x, int up, int z, string side, string top) in props)
            s[x, y + up, z] = s.Kind(side, top);
        // One of the blocks has legs.
        Tile disguise = book["pumpkin_face"];
        // The tile is read as 32 by 32 with its rows flipped: v = 0 reads row 31 and v just under
        // 1 reads row 0. Both values have to stay below 1. The body starts at 7 while the legs
        // reach 8, so the joint stays hidden although the legs are turned 14 degrees apart from
        // the middle.
        s.Figures.Add(new Figure(new Vector3(28, y, 12.4f), 12).Add(-8, 7, -8, 16, 16, 16, (_, u, v) => disguise[(int)(u * 32), 31 - (int)(v * 32)])
            .Add(-5, 0, -2, 4, 8, 4, Actors.Plain(Jeans), new Vector3(0, 8, 0), 14).Add(1, 0, -2, 4, 8, 4, Actors.Plain(Jeans), new Vector3(0, 8, 0), -14));
        s.Figures.Add(Actors.Person(new Vector3(31, y, 14.6f), 150, 5, 18, (80, 30), book["Compass"]));
        s.Figures.Add(Actors.Person(new Vector3(25.4f, y, 17.2f), -10, 12, 0, (0, 0)));
        return new(s, Mood.Evening, new Vector3(29, y + 2.2f, 8.4f), new Vector3(29.5f, y + 1.8f, 20), 0.7f);
    }

    private Scene Spleef()
    {
        VoxelScene s = New(64, 44, 12);
        Voxel snow = s.Kind("snow"), lava = s.Kind("lava", glows: true), ice = s.Kind("ice");
        s.Fill(0, 2, 0, 64, 1, 64, lava);
        for (int i = 0; i < 20; i++)
            s.Lamps.Add((new Vector3(s.Dice.Int(10, 54), 6, s.Dice.Int(10, 54)), new Vector3(1.1f, 0.5f, 0.16f), 14));
        for (int x = 10; x < 54; x++)
        {
            for (int z = 10; z < 54; z++)
            {
                float far = MathF.Sqrt((x - 32) * (x - 32) + (z - 32) * (z - 32));
                // Where the noise reaches 0.66 the floor is left out, as if already dug away.
                if (far < 21 && VoxelScene.Hills(x / 3f, z / 3f, 31) < 0.66f)
                    s[x, 16, z] = snow;
                // The ring just outside the floor rises from the lava at y = 3 to 18, two layers
                // above the snow, with ice on the inside and stone outside.
                if (far is > 21 and < 23)
                    s.Fill(x, 3, z, 1, 16, 1, s.Kind(far > 22 ? "stone_brick" : "ice"));
            }
        }

        (float X, float Z, float Turn, int Skin)[] players = [(28.4f, 18.4f, 200, 0), (32.5f, 21.6f, 30, 7), (38, 30, 80, 10), (25, 30, -40, 2)];
        foreach ((float x, float z, float turn, int skin) in players)
        {
            // The noise may have left a hole at this spot, so three by three cells are laid under
            // each player, who stands at y = 17 on layer 16.
            s.Fill((int)x - 1, 16, (int)z - 1, 3, 1, 3, snow);
            s.Figures.Add(Actors.Person(new Vector3(x, 17, z), turn, skin, 20, (70, 10), book["iron_shovel"]));
        }
        // This one is falling, below the floor at 16. The hole above is opened right after this,
        // once the patches of the other players are laid, since those would close part of it
        // again.
        s.Figures.Add(Actors.Person(new Vector3(31, 12.5f, 20.6f), 100, 4, 30, (170, 160)));
        s.Fill(29, 16, 19, 4, 1, 3, null);
        return new(s, Mood.Night with { SkyLight = new(0.42f, 0.46f, 0.62f), SunLight = new(0.5f, 0.56f, 0.76f) }, new Vector3(27.4f, 21, 13.4f),
            new Vector3(31, 16, 24), 0.82f);
    }

    /// <summary>
    /// Both games use the same centre, chests, ring of players and torches. The flag chooses
    /// ground, hills, trees, seed, stone and sky, and adds the cacti and the pyramid. The kept
    /// circle of radius 15.5 has the same centre as the ring.
    /// </summary>
    private Scene Arena(bool desert)
    {
        VoxelScene s = Meadow(hills: desert ? 0 : 2, trees: desert ? 0 : 34, seed: desert ? 23 : 29,
            keepsFree: (x, z) => (x - 32) * (x - 32) + (z - 28) * (z - 28) < 240);
        int y = 7;
        if (desert)
        {
            for (int x = 0; x < 64; x++)
            {
                for (int z = 0; z < 64; z++)
                {
                    int top = s.Top(x, z);
                    // The decrement happens after the cell is addressed, so the plant is removed
                    // first and top then drops to the ground below it. The sand and the cactus
                    // need that value.
                    while (s[x, top, z] is { Shape: VoxelShape.Cross })
                        s[x, top--, z] = null;
                    s.Fill(x, top - 2, z, 1, 3, 1, s.Kind("sand"));
                    if (z > 30 && s.Dice.Chance(0.012f))
                        s.Fill(x, top + 1, z, 1, s.Dice.Int(2, 4), 1, s.Kind("cactus_side", "cactus_top"));
                }
            }

            // Each layer is two cells narrower and one cell shallower than the last, from 24 by 18
            // down to 4 by 8. The front moves back only on every second layer, which makes it
            // steeper than the sides.
            for (int k = 0; k < 11; k++)
                s.Fill(20 + k, y + k, 44 + k / 2, 24 - k * 2, 1, 18 - k, s.Kind("sandstone_side", "sandstone_smooth"));
        }
        Bare(s, 14, 6, 38, 40);
        string rock = desert ? "sandstone_side" : "stone_brick", lid = desert ? "sandstone_smooth" : "stone_brick";
        s.Fill(28, y, 24, 8, 1, 8, s.Kind(rock, lid)).Fill(30, y + 1, 26, 4, 1, 4, s.Kind("gold_block"));
        foreach ((int x, int z) in new[] { (29, 25), (34, 25), (29, 30), (34, 30), (31, 25), (33, 26) })
            Chest(s, x, y + 1, z);
        Chest(s, 31, y + 2, 27);
        Chest(s, 32, y + 2, 27);
        for (int i = 0; i < 10; i++)
        {
            // Ten places, 36 degrees apart, on a circle of radius 11 around (32, 28). The added
            // 0.3 turns the ring so that nobody stands exactly on an axis.
            float a = i * MathF.Tau / 10 + 0.3f;
            (float x, float z) = (32 + MathF.Cos(a) * 11, 28 + MathF.Sin(a) * 11);
            s.Fill((int)x, y, (int)z, 1, 2, 1, s.Kind(rock, lid));
            // Turns each player to the centre. One at z = 17 gets 180 and one at z = 39 gets 360,
            // because a figure with turn 0 looks toward low z.
            float turn = MathF.Atan2(32 - x, 28 - z) * 180 / MathF.PI + 180;
            // The pedestal stands on whole cells, so the position is cut the same way and moved by
            // half a cell to centre the feet on it. Players 0, 3, 6 and 9 hold a sword.
            s.Figures.Add(Actors.Person(
                new Vector3((int)x + 0.5f, y + 2, (int)z + 0.5f),
                turn,
                i + 1,
                0,
                i % 3 == 0 ? (50, 0) : default,
                i % 3 == 0 ? book["DefaultStoneSword"] : null));
        }
        foreach ((int x, int z) in new[] { (24, 20), (40, 20), (24, 36), (40, 36) })
            s.Fill(x, y, z, 1, 3, 1, s.Kind(rock, lid)).Torch(x, y + 3, z);
        return new(s, desert ? Mood.Sunset : Mood.Evening, new Vector3(28.6f, y + 5.6f, 10.4f), new Vector3(32, y + 2, 25), 0.86f);
    }

    private Scene TntRun()
    {
        VoxelScene s = New(64, 50, 14);
        Voxel tnt = s.Kind("tnt_side", "tnt_top"), sand = s.Kind("sand");
        foreach (int level in new[] { 6, 16, 26 })
        {
            for (int x = 12; x < 52; x++)
            {
                for (int z = 10; z < 56; z++)
                {
                    // The runner leaves a gap behind.
                    float trail = MathF.Abs(x - 30 - MathF.Sin(z * 0.28f + level) * 7);
                    // The path swings up to 7 cells to either side of x = 30, and adding level
                    // shifts the curve so that the gaps of the three floors do not line up. The
                    // top floor gets the wider gap. Noise above 0.78 tears further holes.
                    if (trail < (level == 26 ? 1.6f : 1) || VoxelScene.Hills(x / 4f, z / 4f, level) > 0.78f)
                        continue;
                    s[x, level, z] = tnt;
                    // Sand lies only on the two lower floors, so the runners at y = 27 stand
                    // directly on the top layer of tnt.
                    if (level < 26 && VoxelScene.Hills(x / 3f, z / 3f, 8) > 0.5f)
                        s[x, level + 1, z] = sand;
                }
            }
        }

        // Opens the top floor in front of the runners. The loop below then lays a whole floor from
        // z = 18, which also restores the last row emptied here, where the first runner stands.
        s.Fill(26, 26, 15, 9, 2, 4, null);
        for (int x = 25; x < 36; x++)
        {
            for (int z = 18; z < 24; z++)
                s[x, 26, z] = tnt;
        }

        s.Figures.Add(Actors.Person(new Vector3(30, 27, 18.6f), 16, 0, 38, (50, -60)));
        s.Figures.Add(Actors.Person(new Vector3(33.6f, 27, 22), 40, 3, -34, (-50, 60)));
        s.Figures.Add(Actors.Person(new Vector3(26, 27, 24), -20, 12, 34, (60, -50)));
        Ramp red = Ramp.Of(0xD03C2C, 1.2f);
        foreach ((float x, float y, float z) in new[] { (28f, 22f, 16f), (33f, 23.5f, 17f), (31f, 20f, 14.6f) })
        {
            Tile side = book["tnt_side"];
            // The angles are derived from the position, so each falling block is tilted
            // differently without a draw from the dice. Top and bottom get a plain red, the sides
            // the tile with its rows flipped.
            s.Figures.Add(new Figure(new Vector3(x, y, z), x * 31)
                .Add(-8, 0, -8, 16, 16, 16, (f, u, v) => f is Side.Top or Side.Bottom ? red[4] : side[(int)(u * 32), 31 - (int)(v * 32)],
                    new Vector3(0, 8, 0), x * 7, z * 5));
            s.Lamps.Add((new Vector3(x, y + 1, z - 1), new Vector3(1, 0.6f, 0.2f), 5));
        }
        return new(s, Mood.Sunset, new Vector3(28, 30, 12.8f), new Vector3(30.6f, 26.6f, 20), 0.84f);
    }

    /// <summary>
    /// Sets five islands into empty air and joins the first two. The bridge runs over 17 cells from
    /// (41, 25, 30) to (57, 27, 38), rising one layer every six cells and moving back one every
    /// two, with cobble at each fifth cell.
    /// </summary>
    private Scene SkyWars()
    {
        VoxelScene s = New(96, 64, 19);
        (int X, int Y, int Z, int R, string Wood)[] islands =
        [
            (34, 24, 26, 8, ""), (58, 28, 40, 9, "_birch"), (26, 32, 56, 9, "_spruce"), (50, 26, 68, 12, ""), (78, 36, 66, 9, "_acacia")
        ];
        foreach ((int x, int y, int z, int r, string wood) in islands)
        {
            Island(s, x, y, z, r, "grass_side", "grass_top");
            // An island's y is its grass layer, so the tree takes y and the chest y + 1. Dividing
            // by 3 keeps the trunk well inside the rim: 2 cells off centre for radius 8, 4 for
            // radius 12.
            s.Tree(x + r / 3, y, z + r / 3, 6, wood);
            Chest(s, x - 2, y + 1, z);
        }
        // Bridges of whatever was at hand.
        for (int i = 0; i < 17; i++)
            s[41 + i, 25 + i / 6, 30 + i / 2] = s.Kind(i % 5 == 0 ? "cobble" : "wood");
        s.Fill(60, 29, 41, 1, 5, 1, s.Kind("cobble"));
        s.Figures.Add(Actors.Person(new Vector3(35.4f, 25, 21.2f), 215, 0, 16, (90, 76), book["bow"]));
        s.Figures.Add(Actors.Person(new Vector3(45.5f, 26, 32.5f), 56, 7, 20, (70, 0), book["DefaultGoldSword"]));
        s.Figures.Add(Actors.Person(new Vector3(56, 29, 36), 40, 12, 0, (80, 60), book["DefaultIronSword"]));
        foreach ((int x, int y, int z) in new[] { (10, 20, 50), (66, 18, 30), (40, 44, 80), (70, 50, 84), (16, 46, 78) })
            s.Fill(x, y, z, 10, 1, 5, s.Kind("snow")).Fill(x + 2, y + 1, z + 1, 5, 1, 3, s.Kind("snow"));
        return new(s, Mood.Noon, new Vector3(33, 28.4f, 16.6f), new Vector3(42.6f, 27.6f, 32), 0.84f);
    }

    private Scene BossBeeQueen()
    {
        VoxelScene s = New(64, 50, 33);
        Voxel comb = s.Kind("Honeycomb"), honey = s.Kind("Honey"), nest = s.Kind("BeeNestSide", "BeeNestTop"), light = s.Kind("glowstone", glows: true);
        for (int x = 0; x < 64; x++)
        {
            for (int z = 0; z < 64; z++)
            {
                float far = MathF.Sqrt((x - 32) * (x - 32) + (z - 26) * (z - 26));
                // A level floor inside radius 16 and a steep wall around it that forms a bowl. The
                // wall grows with the distance beyond 15 and stops at y = 36, which keeps it below
                // the scene's height of 50.
                int top = far < 16 ? 6 : 6 + (int)MathF.Min(30, (far - 15) * (1.6f + VoxelScene.Hills(x / 4f, z / 4f, 2) * 1.8f));
                s.Fill(x, 0, z, 1, top, 1, top > 6 ? (VoxelScene.Hills(x / 3f, z / 3f, 7) > 0.7f ? honey : nest) : comb);
                s[x, top, z] = top > 6 ? nest : VoxelScene.Hills(x / 3f, z / 3f, 5) > 0.64f ? honey : comb;
            }
        }

        // Breaks the near side of the bowl open, since the camera at z = 9.8 would otherwise sit
        // inside the wall. It has to come after the terrain loop.
        s.Fill(0, 6, 0, 64, 44, 12, null);
        foreach ((int x, int y, int z) in new[] { (18, 12, 36), (45, 14, 36), (26, 18, 43), (40, 20, 43), (17, 9, 26), (47, 9, 26) })
        {
            s.Fill(x, y, z, 2, 2, 1, light);
            s.Lamps.Add((new Vector3(x + 1, y + 1, z - 2), new Vector3(1.1f, 0.72f, 0.26f), 14));
        }
        s.Lamps.Add((new Vector3(30, 12, 14), new Vector3(0.7f, 0.6f, 0.42f), 18));
        s.Figures.Add(Actors.BeeQueen(new Vector3(34, 14.4f, 26), 42, 5.4f));
        s.Figures.Add(Actors.Person(new Vector3(27, 7, 16), 196, 0, 20, (94, 20), book["DefaultDiamondSword"]));
        s.Figures.Add(Actors.Person(new Vector3(33, 7, 15), 170, 11, 10, (96, 80), book["bow"]));
        s.Figures.Add(Actors.Person(new Vector3(38, 7, 17.4f), 150, 4, -18, (60, 10), book["DefaultIronAxe"]));
        return new(s, Mood.Ember, new Vector3(28.6f, 9.2f, 9.8f), new Vector3(32, 11.4f, 24), 0.82f);
    }

    private Scene MiniGames()
    {
        VoxelScene s = Meadow(hills: 0, trees: 12, seed: 41, keepsFree: (x, z) => x is > 14 and < 50 && z < 42);
        int y = 7;
        Bare(s, 14, 4, 36, 38);
        s.Fill(18, y - 1, 14, 28, 1, 24, s.Kind("stone_brick"));
        (int X, int High, string Block, int Skin)[] places = [(27, 2, "iron_block", 7), (31, 3, "gold_block", 0), (35, 1, "brick", 10)];
        // The heights 2, 3 and 1 make the podium, and each figure stands at y + high on its own
        // block. Skin 0 also marks the winner, who gets the raised arms and the apple, so changing
        // that number changes the pose too. The turns come out as 22, 6 and -10.
        foreach ((int x, int high, string block, int skin) in places)
        {
            s.Fill(x, y, 22, 3, high, 3, s.Kind(block));
            s.Figures.Add(Actors.Person(
                new Vector3(x + 1.5f, y + high, 22.9f),
                (x - 31) * -4 + 6,
                skin,
                0,
                skin == 0 ? (165, 165) : (150, 10),
                skin == 0 ? book["golden_apple"] : null));
        }
        s.Fill(22, y, 26, 3, 3, 3, s.Kind("tnt_side", "tnt_top")).Fill(41, y, 26, 4, 2, 3, s.Kind("snow")).Fill(42, y + 2, 27, 2, 1, 1, s.Kind("snow"));
        s[40, y, 20] = s.Kind("pumpkin_jack", "pumpkin_top", glows: true);
        s[24, y, 20] = s.Kind("slime");
        string[] cloth = ["wool_0#DC3430", "wool_0#F4D43C", "wool_0#4CB83C", "wool_0#3C9CEC", "wool_0#8C4CDC"];
        // The string of cloth hangs from y + 12 at both ends and sags by 3 in the middle, at i =
        // 12. It fills x 20 to 44, exactly between the poles at 19 and 45, whose top layer is also
        // y + 12.
        for (int i = 0; i < 25; i++)
            s[20 + i, y + 12 - (int)(MathF.Sin(i / 24f * MathF.PI) * 3), 29] = s.Kind(cloth[i % 5]);
        s.Fill(19, y, 29, 1, 13, 1, s.Kind("tree_side")).Fill(45, y, 29, 1, 13, 1, s.Kind("tree_side"));
        foreach ((float x, float z, float turn, int skin) in new[] { (26.5f, 15.4f, 190f, 2), (30.4f, 14.6f, 176f, 5), (36.6f, 15.4f, 164f, 9) })
            s.Figures.Add(Actors.Person(new Vector3(x, y, z), turn, skin, 0, (160, 150)));
        return new(s, Mood.Noon, new Vector3(29.6f, y + 3.4f, 11), new Vector3(32.2f, y + 3.7f, 23), 0.72f);
    }
}
