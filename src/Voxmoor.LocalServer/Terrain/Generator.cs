using System.Collections.Concurrent;
using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>
/// Makes the chunks of one map. The same seed always gives the same cells, whatever the order in which chunks are asked for:
/// everything that crosses a chunk's edge is drawn by each of the chunks that it touches.
/// </summary>
internal sealed class Generator : IChunkSource
{
    /// <summary>In chunks; players travel from region to region.</summary>
    private const int RegionSize = 21;

    /// <summary>Structures are dealt out one to a square of this many chunks.</summary>
    private const int Parish = 5;

    /// <summary>From so many blocks a portal is seen whole.</summary>
    private const int PortalView = 6;

    private readonly long _seed;
    private readonly Shape _shape;
    private readonly Caves _caves;
    private readonly Plants _plants;
    private readonly Noise _woods;
    private readonly ConcurrentDictionary<ChunkPos, Relief> _reliefs = new();
    private readonly ConcurrentDictionary<ChunkPos, Building?> _parishes = new();

    // What stands at known places: around the arrival, and the portals.
    private readonly List<Building> _home;
    private readonly Dictionary<ChunkPos, Building> _portals = [];

    /// <param name="hasPortals">Whether players travel between the regions of the map, and keep things in a private chest.</param>
    /// <param name="startsLevel">Players arrive on the most level ground instead of at the best view.</param>
    /// <param name="isOwned">Players may dig around the arrival, too.</param>
    public Generator(long seed, bool hasPortals = false, bool startsLevel = false, bool isOwned = false)
    {
        _seed = seed;
        _shape = new Shape(seed);
        _plants = new Plants(seed);
        _woods = new Noise(seed ^ 0x3003);
        Spawn = startsLevel ? Lookout.FindLevel(_shape) : Lookout.Find(_shape);
        _caves = new Caves(seed, Spawn);
        _home = Home(isOwned);
        if (!hasPortals)
            return;
        BuildPortals();
        _home.Add(Vault());
    }

    public Site Spawn { get; }

    /// <summary>A few steps before the portal, and facing it, so that travellers know the way back.</summary>
    public Site? PortalIn(ChunkPos regionMiddle)
    {
        if (!_portals.TryGetValue(regionMiddle, out var portal))
            return null;
        var side = FrontOf(portal).Side;
        var z = portal.Z + (side * PortalView);
        return new Site(portal.X, HeightAt(portal.X, z) + 1, z, side < 0 ? 0 : 180);
    }

    public Column Make(ChunkPos position)
    {
        var column = new Column(position);
        var relief = ReliefOf(position);
        var biome = relief.Biomes[136];
        column.BiomeId = relief.Heights[136] < Shape.SeaLevel - 4 && biome is not (Biome.Swamp or Biome.Jungle) && !biome.IsCold()
            ? (int)Biome.Ocean
            : (int)biome;
        column.Temperature = biome.Temperature();
        column.CanPrecipitate = biome.CanPrecipitate();

        Fill(column, relief);
        Ores.Place(column, relief.Heights[136], new SeededRandom(Hash.Of(_seed, position.X, position.Z, 1)));
        _caves.Carve(column, relief);
        Flood(column, relief);

        var canvas = new Canvas(column);
        for (var dx = -1; dx <= 1; dx++)
        {
            for (var dz = -1; dz <= 1; dz++)
                Plant(canvas, new ChunkPos(position.X + dx, position.Z + dz));
        }

        foreach (var building in BuildingsNear(position))
            building.Draw(canvas);
        _plants.Grow(column, relief, Spawn);
        return column;
    }

    private Relief ReliefOf(ChunkPos position) => _reliefs.GetOrAdd(position, static (p, shape) => new Relief(shape, p.MinX, p.MinZ), _shape);

    private int HeightAt(int x, int z) => ReliefOf(ChunkPos.OfBlock(x, z)).Heights[((x & 15) << 4) | (z & 15)];

    private void Fill(Column column, Relief relief)
    {
        int minX = column.Position.MinX, minZ = column.Position.MinZ;
        for (var x = 0; x < 16; x++)
        {
            for (var z = 0; z < 16; z++)
            {
                var place = (x << 4) | z;
                int height = relief.Heights[place];
                var dice = new SeededRandom(Hash.Of(_seed, minX + x, minZ + z, 2));
                var ids = column.Ids.AsSpan(Column.IndexOf(x, 0, z), Column.Height);
                ids[..(height + 1)].Fill(Ids.StoneId);
                ids[0] = Ids.BedrockId;
                for (var y = 1; y < 4; y++)
                {
                    if (dice.Below(4) >= y)
                        ids[y] = Ids.BedrockId;
                }

                var depth = dice.From(3, 4);
                var (top, topData, under) = Soil(relief.Biomes[place], height, relief.Slopes[place], minX + x, minZ + z, ref dice);
                if (top == Ids.StoneId)
                    continue;
                for (var y = height - depth; y < height; y++)
                    ids[y] = (short)under;
                if (under == Ids.SandId)
                {
                    for (var y = height - depth - 3; y < height - depth; y++)
                        ids[y] = Ids.SandStoneId;
                }
                column.Set(x, height, z, top, topData);
            }
        }
    }

    private (int Top, int Data, int Under) Soil(Biome biome, int height, int slope, int x, int z, ref SeededRandom dice)
    {
        if (height < Shape.SeaLevel - 1)
        {
            var bed = _woods.At((x / 24f) + 800, z / 24f);
            var id = height > Shape.SeaLevel - 5 && biome != Biome.Swamp ? Ids.SandId : bed > 0.3f ? Ids.ClayBlockId : bed < -0.3f ? Ids.GravelId : Ids.SandId;
            return biome == Biome.Swamp ? (bed > 0.2f ? Ids.ClayBlockId : Ids.DirtId, 0, Ids.DirtId) : (id, 0, id);
        }
        if (biome == Biome.Desert)
            return (Ids.SandId, 0, Ids.SandId);
        // Sandy shores, but green banks where the noise says so.
        if (height <= Shape.SeaLevel && biome != Biome.Swamp && _woods.At((x / 40f) + 60, (z / 40f) + 60) > -0.25f)
            return (Ids.SandId, 0, Ids.SandId);
        if ((slope > 17 && height > 74) || height > 104 + dice.Below(5))
            return (Ids.StoneId, 0, Ids.StoneId);
        if (slope > 13 && height > 80 && dice.OneIn(3))
            return (Ids.GravelId, 0, Ids.StoneId);
        if (biome is Biome.Taiga or Biome.ColdTaiga && _woods.At(x / 17f, z / 17f) > 0.35f)
            return (Ids.DirtId, 2, Ids.DirtId);
        if (biome == Biome.Savanna && _woods.At(x / 15f, z / 15f) > 0.5f)
            return (Ids.DirtId, 1, Ids.DirtId);
        return (Ids.DirtWithGrassId, 0, Ids.DirtId);
    }

    private static void Flood(Column column, Relief relief)
    {
        for (var place = 0; place < 256; place++)
        {
            var start = place * Column.Height;
            for (var y = relief.Heights[place] + 1; y < Shape.SeaLevel; y++)
                column.Ids[start + y] = Ids.StillWaterId;
        }
    }

    private void Plant(ICanvas canvas, ChunkPos chunk)
    {
        var relief = ReliefOf(chunk);
        Building[]? buildings = null;
        for (var cell = 0; cell < 16; cell++)
        {
            var dice = new SeededRandom(Hash.Of(_seed, chunk.X, chunk.Z, 100 + cell));
            int x = ((cell & 3) << 2) + dice.Below(3), z = ((cell >> 2) << 2) + dice.Below(3);
            var place = (x << 4) | z;
            int height = relief.Heights[place], mapX = chunk.MinX + x, mapZ = chunk.MinZ + z;
            var wet = relief.Biomes[place] == Biome.Swamp && height == Shape.SeaLevel - 2;
            if ((height < Shape.SeaLevel && !wet) || height > 100 || relief.Slopes[place] > 17)
                continue;
            if (PickTree(relief.Biomes[place], height, mapX, mapZ, ref dice) is not { } kind)
                continue;
            buildings ??= BuildingsNear(chunk).ToArray();
            if (Array.Exists(buildings, b => b.Covers(mapX, mapZ)) || _caves.IsEntrance(mapX, mapZ) || InView(mapX, mapZ))
                continue;
            Trees.Draw(canvas, kind, mapX, height + 1, mapZ, dice);
        }
    }

    private TreeKind? PickTree(Biome biome, int height, int x, int z, ref SeededRandom dice)
    {
        // Woods have clearings, and meadows have groves.
        var grove = _woods.At(x / 52f, z / 52f);
        var chance = biome switch
        {
            Biome.Plains => grove > 0.32f ? 0.3f : 0.012f,
            Biome.Forest => 0.42f + (grove * 0.55f),
            Biome.ForestHills => 0.5f + (grove * 0.4f),
            Biome.Taiga or Biome.ColdTaiga => 0.4f + (grove * 0.5f),
            Biome.Jungle => 0.75f,
            Biome.Savanna => 0.07f + (grove * 0.1f),
            Biome.Swamp => 0.22f,
            Biome.IcePlains => 0.015f,
            _ => 0f,
        };
        if (height <= Shape.SeaLevel && biome != Biome.Swamp)
            chance *= 0.15f;
        if (dice.Part() >= chance)
            return null;
        var stand = _woods.At((x / 70f) - 300, (z / 70f) + 300);
        return biome switch
        {
            Biome.Forest => stand > 0.25f ? TreeKind.Birch : dice.Below(10) switch { 0 => TreeKind.BigOak, < 3 => TreeKind.Birch, _ => TreeKind.Oak },
            Biome.ForestHills => stand > 0 ? TreeKind.DarkOak : dice.Below(4) switch { 0 => TreeKind.BigOak, 1 => TreeKind.Birch, _ => TreeKind.Oak },
            Biome.Taiga or Biome.ColdTaiga or Biome.IcePlains => dice.OneIn(4) ? TreeKind.TallSpruce : TreeKind.Spruce,
            Biome.Jungle => dice.Below(5) switch { 0 or 1 => TreeKind.Bush, 2 => TreeKind.Oak, _ => TreeKind.Jungle },
            Biome.Savanna => TreeKind.Acacia,
            Biome.Swamp => TreeKind.SwampOak,
            _ => dice.OneIn(5) ? TreeKind.BigOak : TreeKind.Oak,
        };
    }

    /// <summary>Nothing tall stands in the first steps of the view from the arrival place.</summary>
    private bool InView(int x, int z)
    {
        float dx = x - Spawn.X, dz = z - Spawn.Z;
        var distance = MathF.Sqrt((dx * dx) + (dz * dz));
        if (distance > 44)
            return false;
        var angle = Spawn.Yaw * MathF.PI / 180;
        return distance < 7 || ((dx * MathF.Sin(angle)) + (dz * MathF.Cos(angle))) / distance > 0.82f;
    }

    private IEnumerable<Building> BuildingsNear(ChunkPos chunk)
    {
        foreach (var building in ParishesAround(chunk).Concat(_home))
        {
            if (Touches(building, chunk))
                yield return building;
        }
    }

    private IEnumerable<Building> ParishesAround(ChunkPos chunk)
    {
        int px = Floor(chunk.X, Parish), pz = Floor(chunk.Z, Parish);
        for (var dx = -1; dx <= 1; dx++)
        {
            for (var dz = -1; dz <= 1; dz++)
            {
                if (_parishes.GetOrAdd(new ChunkPos(px + dx, pz + dz), BuildingOf) is { } building)
                    yield return building;
            }
        }
    }

    private static bool Touches(Building building, ChunkPos chunk) =>
        Math.Abs(building.X - chunk.MinX - 8) <= 20 && Math.Abs(building.Z - chunk.MinZ - 8) <= 20;

    private static int Floor(int value, int size) => (int)MathF.Floor((float)value / size);

    private Building? BuildingOf(ChunkPos parish)
    {
        var dice = new SeededRandom(Hash.Of(_seed, parish.X, parish.Z, 77));
        for (var attempt = 0; attempt < 6; attempt++)
        {
            int x = (parish.X * Parish * 16) + dice.From(8, (Parish * 16) - 9), z = (parish.Z * Parish * 16) + dice.From(8, (Parish * 16) - 9);
            var chance = (ulong)dice.Below(int.MaxValue);
            var kind = dice.Below(9) switch
            {
                < 3 => BuildingKind.Hut,
                3 => BuildingKind.Well,
                4 or 5 => BuildingKind.Ruin,
                6 => BuildingKind.Tower,
                7 => BuildingKind.Camp,
                _ => BuildingKind.Farm
            };
            // Without a way to its door a house stays, too: players may dig there, and keep things in its chest.
            if (Math.Abs(x - Spawn.X) + Math.Abs(z - Spawn.Z) > 50 && Settle(kind, x, z, chance) is { } building)
                return building with { Path = PathFrom(building) ?? 0 };
        }
        return null;
    }

    private Building? Settle(BuildingKind kind, int x, int z, ulong chance, int tolerance = 3)
    {
        // Quicker than the relief of a whole chunk, and most places that are tried lie in the sea.
        if (_shape.HeightAt(x, z) < Shape.SeaLevel)
            return null;
        int low = int.MaxValue, high = 0;
        for (var dx = -4; dx <= 4; dx += 2)
        {
            for (var dz = -4; dz <= 4; dz += 2)
            {
                var height = HeightAt(x + dx, z + dz);
                low = Math.Min(low, height);
                high = Math.Max(high, height);
            }
        }

        if (low < Shape.SeaLevel || high - low > tolerance || high > 100 || _caves.IsEntrance(x, z))
            return null;
        var biome = _shape.BiomeAt(x, z, low);
        var wood = biome switch
        {
            Biome.Taiga or Biome.ColdTaiga or Biome.IcePlains => 1,
            Biome.Jungle => 3,
            Biome.Savanna or Biome.Desert => 4,
            Biome.ForestHills => 2,
            _ => 0
        };
        return new Building(kind, x, (low + high + 1) / 2, z, wood, chance);
    }

    /// <summary>The cells of a path from the door to where one can walk on, below 0 if it leads down; nothing if it would be too long.</summary>
    private int? PathFrom(Building building)
    {
        const int longest = 4;
        if (building.DoorDistance == 0)
            return 0;
        var slope = Math.Sign(GroundAt(0) - building.Y);
        for (var cells = 0; cells <= longest; cells++)
        {
            var step = GroundAt(cells) - building.Y - (slope * Math.Max(0, cells - 1));
            // No step up right before the door: there the eaves are too low for a leap.
            if (step is 0 or -1 || (step == 1 && cells > 0))
                return cells * slope;
        }
        return null;

        int GroundAt(int cell) => HeightAt(building.X, building.Z - building.DoorDistance - cell);
    }

    /// <summary>The chunks in the middle of each region; portals lead there.</summary>
    public static IEnumerable<ChunkPos> RegionMiddles()
    {
        for (var x = -RegionSize; x <= RegionSize; x += RegionSize)
        {
            for (var z = -RegionSize; z <= RegionSize; z += RegionSize)
                yield return new ChunkPos(x, z);
        }
    }

    /// <summary>One in each region, near its middle, or near the arrival place. None in the sea.</summary>
    private void BuildPortals()
    {
        foreach (var middle in RegionMiddles())
        {
            var isHome = middle == default;
            var (centerX, centerZ) = isHome ? (Spawn.X, Spawn.Z) : (middle.MinX + 8, middle.MinZ + 8);
            for (var attempt = 0; attempt < 450; attempt++)
            {
                var angle = (Spawn.Yaw + 60 + (attempt * 47)) * MathF.PI / 180;
                var distance = 12 + (attempt / 4 * 2);
                int x = centerX + (int)(MathF.Sin(angle) * distance), z = centerZ + (int)(MathF.Cos(angle) * distance);
                var tolerance = attempt < 75 ? 1 : 3;
                if ((isHome && InView(x, z)) || Settle(BuildingKind.Portal, x, z, 5, tolerance) is not { } portal
                    || !HasRoom(portal, _home) || FrontOf(portal).Step > tolerance)
                {
                    continue;
                }

                _home.Add(_portals[middle] = portal);
                break;
            }
        }
    }

    /// <summary>The side of a portal with the more level ground before it, and the highest or deepest step there.</summary>
    private (int Side, int Step) FrontOf(Building portal)
    {
        return new[] { -1, 1 }.Select(side => (Side: side, Step: Enumerable.Range(4, PortalView - 2).Max(away => StepAt(portal.Z + (side * away)))))
            .MinBy(front => front.Step);

        int StepAt(int z) => _caves.IsEntrance(portal.X, z) ? Column.Height : Math.Abs(HeightAt(portal.X, z) - portal.Y);
    }

    /// <summary>Whether a building stands free, and either within the spawn zone or outside: nobody sees where a zone ends that cuts through a field.</summary>
    private bool HasRoom(Building building, IEnumerable<Building> others)
    {
        var corners = from x in new[] { -1, 1 }
                      from z in new[] { -1, 1 }
                      select Spawn.IsAmid(ChunkPos.OfBlock(building.X + (x * building.Reach), building.Z + (z * building.Reach)));
        return corners.Distinct().Count() == 1
            && others.Concat(ParishesAround(ChunkPos.OfBlock(building.X, building.Z))).All(building.IsClearOf);
    }

    /// <summary>The private chest stands on the most level ground a few steps from the arrival place, to the left of its view, and faces it.</summary>
    private Building Vault()
    {
        var (x, z) = Enumerable.Range(0, 8)
            .Select(step => (Spawn.Yaw - 40 - (step * 20)) * MathF.PI / 180)
            .Select(angle => (X: (int)MathF.Round(MathF.Sin(angle) * 6), Z: (int)MathF.Round(MathF.Cos(angle) * 6)))
            .MinBy(way => Math.Abs(HeightAt(Spawn.X + way.X, Spawn.Z + way.Z) + 1 - Spawn.Y) / 2);
        return new Building(BuildingKind.Vault, Spawn.X + x, HeightAt(Spawn.X + x, Spawn.Z + z), Spawn.Z + z, 0, 0)
        {
            Facing = Math.Abs(x) > Math.Abs(z) ? x > 0 ? 4 : 5 : z > 0 ? 2 : 3,
        };
    }

    /// <summary>A hut, a well and a field close to the arrival place, but out of its view.</summary>
    private List<Building> Home(bool mayDig)
    {
        var found = new List<Building>();
        foreach (var kind in (ReadOnlySpan<BuildingKind>)[BuildingKind.Hut, BuildingKind.Well, BuildingKind.Farm])
        {
            for (var attempt = 0; attempt < 60; attempt++)
            {
                var turn = 75 + (attempt % 12 * 18);
                var angle = (Spawn.Yaw + turn) * MathF.PI / 180;
                var distance = 13 + (attempt / 12 * 5);
                int x = Spawn.X + (int)(MathF.Sin(angle) * distance), z = Spawn.Z + (int)(MathF.Cos(angle) * distance);
                if (Settle(kind, x, z, 5, 4) is not { } building || (PathFrom(building) ?? (mayDig ? 0 : null)) is not { } path || !HasRoom(building, found))
                    continue;
                found.Add(building with { Path = path });
                break;
            }
        }
        return found;
    }
}
