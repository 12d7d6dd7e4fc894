using Voxmoor.Data;

namespace Voxmoor.LocalServer.World;

/// <summary>What lighting must know of one column's cells, worked out once and used for all nine chunks that it lights.</summary>
internal sealed class LightFacts
{
    /// <summary>Set in <see cref="Costs"/> for cells that take light but pass none on.</summary>
    public const byte Greedy = 0x80;

    /// <summary>Light lost on the way into each cell, 1 to 15.</summary>
    public readonly byte[] Costs = new byte[Column.CellCount];

    /// <summary>One above the highest cell of each place that dims the sky.</summary>
    public readonly short[] Heights = new short[256];

    public readonly List<(int Index, byte Level)> Sources = [];

    public int Version { get; }

    public LightFacts(Column column)
    {
        Version = column.Version;
        for (var place = 0; place < 256; place++)
        {
            var start = place * Column.Height;
            for (var y = 0; y < Column.Height; y++)
            {
                int id = column.Ids[start + y];
                if ((uint)id >= LightTable.Size)
                    id = Ids.StubBlockId;
                var opacity = LightTable.Opacity[id];
                Costs[start + y] = LightTable.IsGreedy[id] ? (byte)(1 | Greedy) : Math.Max((byte)1, opacity);
                if (opacity != 0 && y > 0)
                    Heights[place] = (short)(y + 1);
                if (LightTable.Glow[id] > 0)
                    Sources.Add((start + y, LightTable.Glow[id]));
            }
        }
    }
}
