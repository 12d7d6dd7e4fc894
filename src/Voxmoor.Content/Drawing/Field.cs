namespace Voxmoor.Content.Drawing;

/// <summary>A number for every pixel of a tile, wrapping at the edges: heights, tones, or the pieces a surface is laid from.</summary>
public sealed class Field(int size = Tile.Size)
{
    private readonly float[] _values = new float[size * size];

    public int Size => size;

    public float this[int x, int y]
    {
        get => _values[Wrap(y) * size + Wrap(x)];
        set => _values[Wrap(y) * size + Wrap(x)] = value;
    }

    public static Field Of(Func<int, int, float> value, int size = Tile.Size)
    {
        var field = new Field(size);
        for (int y = 0; y < size; y++)
        {
            for (int x = 0; x < size; x++)
                field._values[y * size + x] = value(x, y);
        }

        return field;
    }

    /// <summary>Soft hills between −1 and 1; the counts say how many lie side by side in each direction.</summary>
    public static Field Noise(int seed, int columns, int rows, int size = Tile.Size) => Of((x, y) =>
    {
        float u = x * columns / (float)size, v = y * rows / (float)size;
        int i = (int)u, j = (int)v;
        float a = Smooth(u - i), b = Smooth(v - j);
        float Corner(int di, int dj) => Dice.At(seed, (i + di) % columns, (j + dj) % rows) * 2 - 1;
        float top = Corner(0, 0) + (Corner(1, 0) - Corner(0, 0)) * a;
        float bottom = Corner(0, 1) + (Corner(1, 1) - Corner(0, 1)) * a;
        return top + (bottom - top) * b;
    }, size);

    public Field Map(Func<float, float> change) => Of((x, y) => change(this[x, y]), size);

    public Field Plus(Field other, float share = 1) => Of((x, y) => this[x, y] + other[x, y] * share, size);

    /// <summary>Takes out what is broader than a few pixels: large patches turn into a visible grid once a tile is repeated.</summary>
    public Field Even(float share = 0.85f)
    {
        const int reach = 5;
        Field lying = Of((x, y) => Mean(i => this[x + i, y]), size);
        return Of((x, y) => this[x, y] - share * Mean(i => lying[x, y + i]), size);

        static float Mean(Func<int, float> value)
        {
            float sum = 0;
            for (int i = -reach; i <= reach; i++)
                sum += value(i);
            return sum / (2 * reach + 1);
        }
    }

    /// <summary>
    /// Rounds to whole steps and dissolves specks: a pixel that no neighbour shares takes the value that most
    /// neighbours have. What is left are clean clusters, as one would paint them.
    /// </summary>
    public Field Steps(int passes = 2)
    {
        Field now = Map(MathF.Round);
        for (int i = 0; i < passes; i++)
            now = now.WithoutSpecks();
        return now;
    }

    private Field WithoutSpecks() => Of((x, y) =>
    {
        float own = this[x, y];
        Span<float> near = [this[x - 1, y], this[x + 1, y], this[x, y - 1], this[x, y + 1]];
        int same = 0;
        foreach (float v in near)
        {
            if (v == own)
                same++;
        }

        if (same > 1)
            return own;
        float best = own;
        int most = same;
        foreach (float v in near)
        {
            int count = 0;
            foreach (float w in near)
            {
                if (v == w)
                    count++;
            }

            if (count > most)
                (best, most) = (v, count);
        }
        return best;
    }, size);

    private static float Smooth(float t) => t * t * (3 - 2 * t);

    private int Wrap(int v) => ((v % size) + size) % size;
}
