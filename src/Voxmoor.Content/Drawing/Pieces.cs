namespace Voxmoor.Content.Drawing;

/// <summary>
/// What a surface is laid from: stones, bricks, boards. Every pixel names its piece, 0 is the gap between them.
/// All laid surfaces are painted from this one description, so their light always falls from the top left.
/// </summary>
public sealed class Pieces(int[,] ids, int count)
{
    public int Count => count;

    public int this[int x, int y] => ids[((y % Tile.Size) + Tile.Size) % Tile.Size, ((x % Tile.Size) + Tile.Size) % Tile.Size];

    public static Pieces Of(int count, Func<int, int, int> id)
    {
        var ids = new int[Tile.Size, Tile.Size];
        for (int y = 0; y < Tile.Size; y++)
        {
            for (int x = 0; x < Tile.Size; x++)
                ids[y, x] = id(x, y);
        }

        return new Pieces(ids, count);
    }

    /// <summary>Stones that fill the surface; <paramref name="gap"/> is the width of the joints in pixels.</summary>
    public static Pieces Stones(int seed, int columns, int rows, float gap, float jitter = 0.5f, float stretch = 1)
    {
        var dice = new Dice(seed);
        var centres = new List<(float X, float Y)>();
        float w = Tile.Size / (float)columns, h = Tile.Size / (float)rows;
        for (int j = 0; j < rows; j++)
        {
            for (int i = 0; i < columns; i++)
            {
                centres.Add((
                    (i + 0.5f + (j % 2) * 0.5f + dice.Float(-jitter, jitter) * 0.7f) * w,
                    (j + 0.5f + dice.Float(-jitter, jitter) * 0.6f) * h));
            }
        }

        return Of(centres.Count, (x, y) =>
        {
            (float X, float Y) To(int i) => (Near(x + 0.5f - centres[i].X) / stretch, Near(y + 0.5f - centres[i].Y));
            float Far((float X, float Y) d) => d.X * d.X + d.Y * d.Y;
            int first = Enumerable.Range(0, centres.Count).MinBy(i => Far(To(i)));
            (float X, float Y) own = To(first);
            float edge = float.MaxValue;
            for (int i = 0; i < centres.Count; i++)
            {
                if (i == first)
                    continue;
                (float X, float Y) other = To(i);
                float apart = MathF.Sqrt((own.X - other.X) * (own.X - other.X) + (own.Y - other.Y) * (own.Y - other.Y));
                float d = (Far(other) - Far(own)) / (2 * apart);
                // Two joints that meet round the corner between them.
                edge = edge == float.MaxValue ? d : MathF.Min(edge, d) - 0.18f * MathF.Max(0, 1.5f - MathF.Abs(edge - d));
            }
            return edge < gap / 2 ? 0 : first + 1;
        });
    }

    /// <summary>Rows of equal height; every row starts where <paramref name="starts"/> says and is cut into equal lengths.</summary>
    public static Pieces Rows(int height, int length, int[] starts, int joint = 1) =>
        Of(Tile.Size / height * (Tile.Size / length), (x, y) =>
        {
            int row = y / height;
            int along = (x - starts[row % starts.Length] + Tile.Size * 2) % Tile.Size;
            return y % height >= height - joint || along % length >= length - joint
                ? 0
                : 1 + row * (Tile.Size / length) + along / length;
        });

    /// <summary>How the light catches a pixel: 1 on an upper or left rim, −1 on a lower or right one, 0 inside.</summary>
    public int Rim(int x, int y)
    {
        int own = this[x, y];
        bool lit = this[x, y - 1] != own || this[x - 1, y] != own;
        bool shaded = this[x, y + 1] != own || this[x + 1, y] != own;
        return lit == shaded ? 0 : lit ? 1 : -1;
    }

    /// <summary>A steady number in −1..1 for each piece, for its own tone.</summary>
    public float Tone(int piece, int seed) => Dice.At(seed, piece, 7) * 2 - 1;

    private static float Near(float d)
    {
        d %= Tile.Size;
        return d > Tile.Size / 2f ? d - Tile.Size : d < -Tile.Size / 2f ? d + Tile.Size : d;
    }
}
