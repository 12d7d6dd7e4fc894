/*
 * Works out sky light and block light for one chunk by flooding a 48 × 48 area with that chunk in
 * the middle. Compute loads costs, sky heights and glowing cells from nine columns, then runs two
 * rounds over the same buffers: seed, spread, copy. Seeding files cells into one queue for each
 * light level, and Spread empties the queues from 15 down to 1, so the second round starts with
 * empty ones. An object can therefore serve only one Compute at a time.
 */
namespace Voxmoor.LocalServer.World;

/// <summary>
/// Lights one chunk. Light reaches 15 cells at most, so the chunk and its eight neighbours decide it completely.
/// Buffers belong to the object: keep one for each thread.
/// </summary>
internal sealed class Lighting
{
    private const int Wide = 48;
    private const int H = Column.Height;
    private const int Cells = Wide * Wide * H;

    private readonly byte[] _costs = new byte[Cells];
    private readonly byte[] _light = new byte[Cells];
    private readonly LightFacts[] _facts = new LightFacts[9];
    private readonly short[] _heights = new short[Wide * Wide];
    /// <summary>
    /// Cell indexes by light level. There are 16 entries, so a level must lie in 0 to 15. Grown
    /// queues are kept for the next chunk.
    /// </summary>
    private readonly int[][] _queues = new int[16][];
    private readonly int[] _counts = new int[16];

    public Lighting()
    {
        for (var i = 0; i < 16; i++)
            _queues[i] = new int[8192];
    }

    /// <summary>Sky light in the low half of each byte, block light in the high half, in the order of the column's cells.</summary>
    /// <param name="around">The chunk and its neighbours by (dx + 1) · 3 + dz + 1.</param>
    public void Compute(ReadOnlySpan<Column> around, Span<byte> light)
    {
        Load(around);
        Array.Clear(_light);
        SeedSky();
        Spread();
        // Must come before the copy with shift 4: this one overwrites each byte, the other only
        // adds the high half.
        Copy(light, 0);
        Array.Clear(_light);
        SeedGlow();
        Spread();
        Copy(light, 4);
    }

    private void Load(ReadOnlySpan<Column> around)
    {
        for (var chunkX = 0; chunkX < 3; chunkX++)
        {
            for (var chunkZ = 0; chunkZ < 3; chunkZ++)
            {
                var facts = _facts[(chunkX * 3) + chunkZ] = around[(chunkX * 3) + chunkZ].Light;
                for (var x = 0; x < 16; x++)
                {
                    // z follows y in both layouts, so 16 neighbouring places with their full
                    // height, 2048 cells, are copied in one piece.
                    var place = (((chunkX * 16) + x) * Wide) + (chunkZ * 16);
                    facts.Costs.AsSpan(x * 16 * H, 16 * H).CopyTo(_costs.AsSpan(place * H));
                    facts.Heights.AsSpan(x * 16, 16).CopyTo(_heights.AsSpan(place));
                }
            }
        }
    }

    private void SeedSky()
    {
        for (var x = 0; x < Wide; x++)
        {
            for (var z = 0; z < Wide; z++)
            {
                var place = (x * Wide) + z;
                int height = _heights[place];
                _light.AsSpan((place * H) + height, H - height).Fill(15);
                // Only cells beside a roof, and the one above the ground, can pass light on.
                var highest = height + 1;
                if (x > 0)
                    highest = Math.Max(highest, _heights[place - Wide]);
                if (x < Wide - 1)
                    highest = Math.Max(highest, _heights[place + Wide]);
                if (z > 0)
                    highest = Math.Max(highest, _heights[place - 1]);
                if (z < Wide - 1)
                    highest = Math.Max(highest, _heights[place + 1]);
                // With height 64 and a highest neighbour of 70, cells 64 to 69 are queued; on flat
                // ground only 64. Cells further up have full light all round, so queuing them
                // would change nothing.
                for (var y = height; y < Math.Min(highest, H); y++)
                    Push((place * H) + y, 15);
            }
        }
    }

    private void SeedGlow()
    {
        for (var chunk = 0; chunk < 9; chunk++)
        {
            foreach (var (index, level) in _facts[chunk].Sources)
            {
                var (x, y, z) = Column.Unpack(index);
                // Chunk 5 starts at x 16, z 32, so its cell x 2, y 64, z 3 lies at place 18 · 48 +
                // 35 = 899, cell 899 · 128 + 64 = 115136.
                var cell = (((((chunk / 3 * 16) + x) * Wide) + (chunk % 3 * 16) + z) * H) + y;
                _light[cell] = level;
                Push(cell, level);
            }
        }
    }

    private void Push(int cell, int level)
    {
        var count = _counts[level]++;
        if (count == _queues[level].Length)
            Array.Resize(ref _queues[level], count * 2);
        _queues[level][count] = cell;
    }

    private void Spread()
    {
        // Entering a cell costs at least 1, so Reach adds only to lower queues, and a level is
        // final when its turn comes.
        for (var level = 15; level > 0; level--)
        {
            for (var i = 0; i < _counts[level]; i++)
            {
                var cell = _queues[level][i];
                // A cell that was raised after it was queued has been handled at its higher level,
                // so the old entry is skipped. Greedy cells keep their light.
                if (_light[cell] != level || (_costs[cell] & LightFacts.Greedy) != 0)
                    continue;
                var place = cell / H;
                int y = cell % H, x = place / Wide, z = place % Wide;
                if (y > 0)
                    Reach(cell - 1, level);
                if (y < H - 1)
                    Reach(cell + 1, level);
                if (x > 0)
                    Reach(cell - (Wide * H), level);
                if (x < Wide - 1)
                    Reach(cell + (Wide * H), level);
                if (z > 0)
                    Reach(cell - H, level);
                if (z < Wide - 1)
                    Reach(cell + H, level);
            }
            _counts[level] = 0;
        }
    }

    private void Reach(int cell, int level)
    {
        var left = level - (_costs[cell] & 15);
        // Stops rests of zero or less too, since stored light is never below 0.
        if (left <= _light[cell])
            return;
        _light[cell] = (byte)left;
        Push(cell, left);
    }

    private void Copy(Span<byte> light, int shift)
    {
        for (var x = 0; x < 16; x++)
        {
            for (var z = 0; z < 16; z++)
            {
                var from = _light.AsSpan((((16 + x) * Wide) + 16 + z) * H, H);
                var to = light.Slice(((x << 4) | z) * H, H);
                // Sky 15 and block 7 give 15 | 112 = 127.
                for (var y = 0; y < H; y++)
                    to[y] = shift == 0 ? from[y] : (byte)(to[y] | (from[y] << 4));
            }
        }
    }
}
