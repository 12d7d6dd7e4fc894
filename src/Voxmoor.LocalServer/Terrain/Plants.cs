/*
 * Dresses the surface of one chunk, place by place. Grow looks at the first cell above the ground:
 * if it is free, GrowAt chooses at most one plant for it from the block below, the biome and two
 * noises; if the ground lies under the sea's level, OnWater may lay a lily pad. Snow comes last at
 * each place, because it searches from the top for whatever stands there by then. Trees and houses
 * must already be in the column, or plants would take their cells and snow would miss their roofs
 * and crowns.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>What grows on the ground once trees and houses stand: grass, flowers in drifts of one kind, reeds, cactus, snow.</summary>
internal sealed class Plants(long seed)
{
    /// <summary>
    /// Makes grass denser or thinner from one stretch of land to the next.
    /// </summary>
    private readonly Noise _meadow = new(seed ^ 0x1001);
    /// <summary>
    /// Says where flowers may stand; which kind they are comes from a hash in GrowAt.
    /// </summary>
    private readonly Noise _drifts = new(seed ^ 0x2002);

    public void Grow(Column column, Relief relief, Site spawn)
    {
        int minX = column.Position.MinX, minZ = column.Position.MinZ;
        for (var x = 0; x < 16; x++)
        {
            for (var z = 0; z < 16; z++)
            {
                int y = relief.Heights[(x << 4) | z] + 1;
                var biome = relief.Biomes[(x << 4) | z];
                // Each place has its own row of numbers, taken from the seed and its map position,
                // so the result doesn't depend on the order of places or chunks. The helpers get
                // copies, so what they draw doesn't move this row on.
                var dice = new SeededRandom(Hash.Of(seed, minX + x, minZ + z, 5));
                // Where players arrive the ground is trodden, and nothing tall stands before their eyes.
                var toSpawn = Math.Max(Math.Abs(minX + x - spawn.X), Math.Abs(minZ + z - spawn.Z));
                if (column.Ids[Column.IndexOf(x, y, z)] == Ids.AirId && toSpawn >= 3)
                    GrowAt(column, biome, x, y, z, minX + x, minZ + z, toSpawn > 12, dice);
                else if (y <= Shape.SeaLevel - 1)
                    OnWater(column, biome, y, x, z, dice);
                // The snow line is blurred: at y = 97 one place in six is white, at 101 five in
                // six, and from 102 on each one.
                if (biome.IsCold() || (y > 96 && (y > 101 || dice.Below(6) < y - 96)))
                    Snow(column, x, z);
            }
        }
    }

    private void GrowAt(Column column, Biome biome, int x, int y, int z, int mapX, int mapZ, bool mayBeTall, SeededRandom dice)
    {
        var below = column.Ids[Column.IndexOf(x, y - 1, z)];
        // Reeds need ground level with the water's surface, at 62, and still water beside it.
        if (below is Ids.SandId or Ids.DirtWithGrassId or Ids.DirtId && y == Shape.SeaLevel && ByWater(column, x, y - 1, z) && dice.Below(5) < 2)
        {
            var height = dice.From(1, 3);
            for (var i = 0; i < height; i++)
                column.Set(x, y + i, z, Ids.SugarCaneBlockId);
            return;
        }
        if (below == Ids.SandId)
        {
            if (biome != Biome.Desert)
                return;
            // A cactus that is drawn but has no room falls through to the dead bush, which has a
            // roll of its own.
            if (dice.Below(110) == 0 && IsFree(column, x, y, z))
            {
                var height = dice.From(1, 3);
                for (var i = 0; i < height; i++)
                    column.Set(x, y + i, z, Ids.CactusId);
            }
            else if (dice.Below(90) == 0)
            {
                column.Set(x, y, z, Ids.DeadBushId);
            }
            return;
        }
        if (below is not (Ids.DirtWithGrassId or Ids.DirtId))
            return;

        var lush = _meadow.At(mapX / 21f, mapZ / 21f);
        var drift = _drifts.At(mapX / 13f, mapZ / 13f);
        var flowers = biome switch { Biome.Plains => 0.34f, Biome.Forest => 0.42f, Biome.ForestHills => 0.46f, Biome.Jungle => 0.5f, _ => 0.6f };
        if (drift > flowers && dice.OneIn(3))
        {
            // Places in the same square of 24 by 24 blocks share this hash, and with it their kind
            // of flower: mapX from -16 to 7 gives 16.
            Flower(column, biome, x, y, z, mayBeTall, Hash.Of(seed, (mapX + 400) / 24, (mapZ + 400) / 24, 9), dice);
            return;
        }
        var (grass, fern) = biome switch
        {
            Biome.Plains => (0.30f, 0f),
            Biome.Savanna => (0.5f, 0f),
            Biome.Jungle => (0.35f, 0.3f),
            Biome.Taiga => (0.08f, 0.8f),
            Biome.ColdTaiga => (0.05f, 0.8f),
            Biome.IcePlains => (0.02f, 0f),
            Biome.Swamp => (0.2f, 0.1f),
            _ => (0.14f, 0.15f),
        };
        // In plains a lush of 0.5 raises the share from 0.30 to 0.54, and -0.5 lowers it to 0.06;
        // below -0.625 nothing passes.
        if (dice.Part() < grass * (1 + (lush * 1.6f)))
        {
            var isFern = dice.Part() < fern;
            if (mayBeTall && lush > 0.25f && dice.OneIn(4))
                Tall(column, x, y, z, isFern ? 3 : 2);
            else
                column.Set(x, y, z, Ids.GrassId, isFern ? 2 : 1);
            return;
        }
        // When a condition fails, the later cases are still tried, so taiga can miss the mushrooms
        // and yet get a pumpkin. The pumpkins' hash takes the chunk's coordinates, so the whole
        // chunk shares one answer and they come in patches.
        switch (biome)
        {
            case Biome.Forest or Biome.ForestHills or Biome.Taiga or Biome.Swamp when dice.Below(260) == 0:
                column.Set(x, y, z, dice.OneIn(2) ? Ids.BrownMushroomId : Ids.RedMushroomId);
                break;
            case Biome.Jungle when dice.Below(240) == 0:
                column.Set(x, y, z, Ids.MelonBlockId);
                break;
            case Biome.Plains or Biome.Taiga when Hash.Chance(seed, mapX >> 4, mapZ >> 4, 12) < 0.05f && dice.OneIn(18):
                column.Set(x, y, z, Ids.PumpkinId, dice.Below(4));
                break;
        }
    }

    private static void Flower(Column column, Biome biome, int x, int y, int z, bool mayBeTall, ulong drift, SeededRandom dice)
    {
        // One kind for each drift, with a few strangers among them.
        var kind = (int)(drift % 11);
        // The new roll covers all 11 kinds, so it can hit the drift's own again.
        if (dice.OneIn(9))
            kind = dice.Below(11);
        if (biome == Biome.Swamp)
            kind = 1;
        // Dividing by 16 first takes the tall kind from other digits of the hash than the
        // remainder by 11 does. If Tall finds no room, the place stays empty.
        if (mayBeTall && biome is Biome.Forest or Biome.ForestHills && dice.OneIn(3))
            Tall(column, x, y, z, (int)(drift / 16 % 3) switch { 0 => 1, 1 => 4, _ => 5 });
        else if (mayBeTall && biome == Biome.Plains && drift % 7 == 0 && dice.OneIn(2))
            Tall(column, x, y, z, 0);
        else if (kind >= 9)
            column.Set(x, y, z, Ids.DandelionId);
        else
            column.Set(x, y, z, Ids.FlowersId, kind);
    }

    private static void Tall(Column column, int x, int y, int z, int kind)
    {
        // The height is tested first, since the index of a cell above the column must not be read.
        // Without room for both halves neither is set.
        if (y + 1 >= Column.Height || column.Ids[Column.IndexOf(x, y + 1, z)] != Ids.AirId)
            return;
        column.Set(x, y, z, Ids.DoublePlantsId, kind);
        column.Set(x, y + 1, z, Ids.DoublePlantsId, kind | UpperHalf);
    }

    private static void OnWater(Column column, Biome biome, int ground, int x, int z, SeededRandom dice)
    {
        // The pad lies at 63, on water at most four deep, as ground is the first cell above the
        // bed and must be 59 or more. The step to above - 1 relies on cells of one place being
        // numbered upwards one by one.
        var above = Column.IndexOf(x, Shape.SeaLevel, z);
        if (biome == Biome.Swamp && ground > Shape.SeaLevel - 5 && dice.Below(9) == 0 && column.Ids[above] == Ids.AirId
            && column.Ids[above - 1] == Ids.StillWaterId)
        {
            column.Ids[above] = Ids.LilyPadId;
        }
    }

    private static void Snow(Column column, int x, int z)
    {
        // Starts one below the top, so that y + 1 still fits, and ends at 62, the water's surface.
        // Air and grass are looked through, and snow takes the place of grass; the first other
        // block decides, and a flower or a reed keeps the place bare.
        for (var y = Column.Height - 2; y > Shape.SeaLevel - 2; y--)
        {
            var index = Column.IndexOf(x, y, z);
            int id = column.Ids[index];
            if (id is Ids.AirId or Ids.GrassId)
                continue;
            if (id == Ids.StillWaterId)
            {
                column.Ids[index] = Ids.IceId;
            }
            else if (id is Ids.DirtWithGrassId or Ids.DirtId or Ids.StoneId or Ids.SandId or Ids.GravelId or Ids.LeavesId or Ids.WoodenPlanksId
                or Ids.CobbleId or Ids.StoneBrickId)
            {
                column.Set(x, y + 1, z, Ids.SnowId);
                if (id == Ids.DirtWithGrassId)
                    column.Data[index] = SnowyGrass;
            }

            return;
        }
    }

    private static bool ByWater(Column column, int x, int y, int z) =>
        IsWater(column, x - 1, y, z) || IsWater(column, x + 1, y, z) || IsWater(column, x, y, z - 1) || IsWater(column, x, y, z + 1);

    /// <summary>
    /// Cells outside the chunk count as dry, so a reed at the border needs its water on this side.
    /// </summary>
    private static bool IsWater(Column column, int x, int y, int z) =>
        (uint)x < 16 && (uint)z < 16 && column.Ids[Column.IndexOf(x, y, z)] == Ids.StillWaterId;

    private static bool IsFree(Column column, int x, int y, int z)
    {
        // Neighbours beyond the border can't be read here, so border places are refused. The loop
        // checks three levels, the tallest a cactus gets.
        if (x is 0 or 15 || z is 0 or 15)
            return false;
        for (var i = 0; i < 3; i++)
        {
            if (column.Ids[Column.IndexOf(x - 1, y + i, z)] != 0 || column.Ids[Column.IndexOf(x + 1, y + i, z)] != 0
                || column.Ids[Column.IndexOf(x, y + i, z - 1)] != 0 || column.Ids[Column.IndexOf(x, y + i, z + 1)] != 0)
            {
                return false;
            }
        }
        return true;
    }
}
