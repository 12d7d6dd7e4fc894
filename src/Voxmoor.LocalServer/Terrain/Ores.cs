/*
 * Scatters veins by random walks that turn stone into other blocks. Place goes down the table of
 * veins, draws a start for each vein and lets Grow walk from there. The dice go along by
 * reference, so that each walk carries on the row of numbers where the last one stopped instead of
 * repeating it.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Terrain;

/// <summary>Veins of ore, and pockets of other rock, in the stone of one chunk.</summary>
internal static class Ores
{
    /// <summary>
    /// Lowest and Highest bound the start only; the walk may drift past them.
    /// </summary>
    private readonly record struct Vein(int Id, int Data, int Count, int Size, int Lowest, int Highest);

    /// <summary>
    /// Order matters: the first three entries keep the id of stone, so later veins can still
    /// replace them, while dirt, gravel and ore stay as they are.
    /// </summary>
    private static readonly Vein[] Veins =
    [
        new(Ids.StoneId, 1, 3, 40, 5, 90), new(Ids.StoneId, 3, 3, 40, 5, 90), new(Ids.StoneId, 5, 3, 40, 5, 90),
        new(Ids.DirtId, 0, 4, 26, 8, 100), new(Ids.GravelId, 0, 3, 26, 5, 90),
        new(Ids.CoalOreId, 0, 16, 12, 6, 115), new(Ids.IronOreId, 0, 14, 7, 5, 64), new(Ids.GoldOreId, 0, 3, 7, 5, 32),
        new(Ids.RedstoneOreId, 0, 6, 6, 5, 16), new(Ids.LapisLazuliOreId, 0, 2, 6, 5, 32), new(Ids.DiamondOreId, 0, 2, 6, 5, 16),
    ];

    /// <param name="height">Of the land in the middle of the chunk: emeralds lie in mountains.</param>
    public static void Place(Column column, int height, SeededRandom dice)
    {
        foreach (var vein in Veins)
        {
            for (var i = 0; i < vein.Count; i++)
                Grow(column, vein, dice.Below(16), dice.From(vein.Lowest, vein.Highest), dice.Below(16), ref dice);
        }

        if (height <= 88)
            return;
        // Grow reads neither the count nor the bounds of a vein, so the 1 and the zeros have no
        // effect here; the loop and the dice decide instead.
        for (var i = 0; i < 5; i++)
            Grow(column, new Vein(Ids.EmeraldOreId, 0, 1, 2, 0, 0), dice.Below(16), dice.From(20, 90), dice.Below(16), ref dice);
    }

    private static void Grow(Column column, Vein vein, int x, int y, int z, ref SeededRandom dice)
    {
        // Size counts steps, not blocks: a step onto a changed cell or out of the chunk is spent
        // without effect.
        for (var i = 0; i < vein.Size; i++)
        {
            // A walk may stand one cell outside the chunk, at -1 or 16, where it writes nothing
            // and can come back. The cast makes -1 a huge number, so one comparison checks both
            // ends.
            if ((uint)x < 16 && (uint)z < 16 && y is > 1 and < Column.Height)
            {
                var index = Column.IndexOf(x, y, z);
                if (column.Ids[index] == Ids.StoneId)
                {
                    column.Ids[index] = (short)vein.Id;
                    column.Data[index] = (byte)vein.Data;
                }
            }
            switch (dice.Below(6))
            {
                case 0: x++; break;
                case 1: x--; break;
                case 2: z++; break;
                case 3: z--; break;
                case 4: y++; break;
                default: y--; break;
            }
            // Pull back towards the start now and then: veins are lumps, not threads.
            x = Math.Clamp(x, -1, 16);
            z = Math.Clamp(z, -1, 16);
        }
    }
}
