using Voxmoor.Data;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Small built places: the arenas of the game modes, and plain flat land.</summary>
internal sealed class Arena(pGameMode mode, long seed) : IChunkSource
{
    /// <summary>At this distance, and turned by so many degrees, each island lies whole in the second ring of chunks around the middle.</summary>
    public const double IslandDistance = 28, IslandTurn = 22.5;

    private const int Floor = 63, High = 80;
    private const int VillageRadius = 36, HiveRadius = 24;

    /// <summary>The blocks that stand about in the village of hide and seek, and that hiders turn into.</summary>
    public static readonly IReadOnlyList<int> Props = [Ids.HayBale, Ids.BookshelfId, Ids.WorkBenchId, Ids.MelonBlockId];

    /// <summary>The middle of a closed room under the village, where the seekers wait.</summary>
    public static readonly BlockPos Cellar = new(0, Floor - 8, 0);

    private bool IsOpenLand => mode is pGameMode.Creative or pGameMode.Survival;

    public Site Spawn => mode switch
    {
        pGameMode.Spleef or pGameMode.TntRun or pGameMode.SkyWars => new Site(0, High + 1, 0, 0),
        _ => new Site(0, Floor + 1, 0, 0),
    };

    public Column Make(ChunkPos position)
    {
        var column = new Column(position) { BiomeId = (int)Biome.Plains, Temperature = 0.8f, CanPrecipitate = IsOpenLand };
        var canvas = new Canvas(column);
        for (var x = position.MinX; x < position.MinX + 16; x++)
        {
            for (var z = position.MinZ; z < position.MinZ + 16; z++)
                Fill(canvas, x, z);
        }

        foreach (var building in Buildings())
        {
            if (Math.Abs(building.X - position.MinX - 8) < 18 && Math.Abs(building.Z - position.MinZ - 8) < 18)
                building.Draw(canvas);
        }
        if (mode == pGameMode.Survival)
            Furnish(column, canvas);
        return column;
    }

    /// <summary>What nobody can do without who has to live on flat land: ore, a tree here and there, and now and then a well.</summary>
    private void Furnish(Column column, ICanvas canvas)
    {
        var chunk = column.Position;
        Ores.Place(column, Floor, new SeededRandom(Hash.Of(seed, chunk.X, chunk.Z, 1)));
        var dice = new SeededRandom(Hash.Of(seed, chunk.X, chunk.Z, 2));
        // So far from the edges that nothing reaches into the next chunk.
        int x = chunk.MinX + dice.From(4, 11), z = chunk.MinZ + dice.From(4, 11);
        if ((chunk.X & 3) == 1 && (chunk.Z & 3) == 1)
            new Building(BuildingKind.Well, x, Floor, z, 0, 0).Draw(canvas);
        else if (dice.OneIn(3))
            Trees.Draw(canvas, TreeKind.Oak, x, Floor + 1, z, dice);
    }

    private void Fill(ICanvas canvas, int x, int z)
    {
        var distance = Math.Sqrt((x * x) + (z * z));
        switch (mode)
        {
            case pGameMode.Spleef:
                Floors(canvas, x, z, distance, Ids.SnowBlockId);
                break;
            case pGameMode.TntRun:
                Floors(canvas, x, z, distance, Ids.TNTId);
                break;
            case pGameMode.SkyWars:
                Islands(canvas, x, z);
                break;
            default:
                Land(canvas, x, z, distance);
                break;
        }
    }

    /// <summary>Three round floors, one over the other.</summary>
    private static void Floors(ICanvas canvas, int x, int z, double distance, int block)
    {
        const int radius = 18, storey = 10;
        for (var level = 0; level < 3 && distance < radius; level++)
            canvas.Set(x, High - (level * storey), z, block);
    }

    private void Land(ICanvas canvas, int x, int z, double distance)
    {
        canvas.Set(x, 0, z, Ids.BedrockId);
        for (var y = 1; y < Floor - 3; y++)
            canvas.Set(x, y, z, Ids.StoneId);
        for (var y = Floor - 3; y < Floor; y++)
            canvas.Set(x, y, z, Ids.DirtId);
        canvas.Set(x, Floor, z, Ids.DirtWithGrassId);
        if (IsOpenLand)
            return;
        var isVillage = mode == pGameMode.HideAndSeek;
        var radius = isVillage ? VillageRadius : HiveRadius;
        var chance = Hash.Chance(seed, x, z, 3);
        if (distance >= radius && distance < radius + 2)
        {
            Wall(canvas, x, z, isVillage);
        }
        else if (isVillage && distance > 6 && distance < radius && PropAt(x, z) is { } prop)
        {
            canvas.Set(x, Floor + 1, z, prop);
        }
        else if (distance < radius && chance < 0.12f)
        {
            canvas.Set(x, Floor + 1, z, chance < 0.03f || !isVillage ? Ids.FlowersId : Ids.GrassId,
                chance < 0.03f || !isVillage ? (int)(chance * 2000) % 9 : 1);
        }

        if (isVillage && Math.Max(Math.Abs(x), Math.Abs(z)) <= 2)
        {
            for (var y = 0; y <= 3; y++)
                canvas.Set(x, Cellar.Y + y, z, y < 3 ? Ids.AirId : Ids.GlowStoneId);
        }
    }

    private static void Wall(ICanvas canvas, int x, int z, bool isVillage)
    {
        for (var y = Floor + 1; y < Floor + 6; y++)
        {
            var isOdd = (x + z + y) % 4 == 0;
            canvas.Set(x, y, z, isVillage ? Ids.StoneBrickId : isOdd ? Ids.BeeNestId : Ids.HoneycombBlockId, isVillage && isOdd ? 1 : 0);
        }
        // Nobody leaps out of the arena from a roof.
        for (var y = Floor + 6; y < High; y++)
            canvas.Set(x, y, z, Ids.BarrierId);
    }

    /// <summary>Props stand in loose heaps of one kind, where one more doesn't catch the eye.</summary>
    private int? PropAt(int x, int z)
    {
        var heap = Hash.Chance(seed, x >> 2, z >> 2, 5);
        return heap < 0.3f && Hash.Chance(seed, x, z, 7) < 0.25f ? Props[(int)(heap / 0.3f * Props.Count)] : null;
    }

    /// <summary>One island for each of eight players around a larger one.</summary>
    private static void Islands(ICanvas canvas, int x, int z)
    {
        for (var i = -1; i < 8; i++)
        {
            double angle = ((i * 45) + IslandTurn) * Math.PI / 180, radius = i < 0 ? 10 : 5.5;
            int cx = i < 0 ? 0 : (int)Math.Round(Math.Sin(angle) * IslandDistance), cz = i < 0 ? 0 : (int)Math.Round(Math.Cos(angle) * IslandDistance);
            var away = Math.Sqrt(((x - cx) * (x - cx)) + ((z - cz) * (z - cz)));
            if (away > radius)
                continue;
            var depth = (int)((radius - away) * 1.2) + 1;
            for (var y = High - depth; y < High; y++)
                canvas.Set(x, y, z, y > High - 3 ? Ids.DirtId : Ids.StoneId);
            canvas.Set(x, High, z, Ids.DirtWithGrassId);
            if (i < 0 && away < 2)
                canvas.Set(x, High - 1, z, away < 1 ? Ids.DiamondOreId : Ids.IronOreId);
        }
    }

    private IEnumerable<Building> Buildings()
    {
        if (mode != pGameMode.HideAndSeek)
            yield break;
        var kinds = new[]
        {
            BuildingKind.Hut, BuildingKind.Farm, BuildingKind.Hut, BuildingKind.Tower, BuildingKind.Hut, BuildingKind.Well, BuildingKind.Ruin, BuildingKind.Camp
        };
        for (var i = 0; i < kinds.Length; i++)
        {
            var angle = i * Math.Tau / kinds.Length;
            yield return new Building(kinds[i], (int)(Math.Sin(angle) * 26), Floor, (int)(Math.Cos(angle) * 26), i % 6, (ulong)i);
        }
    }
}
