namespace Voxmoor.Content.Drawing;

internal static class Enlarging
{
    /// <summary>Every pixel becomes a square of pixels, so that large pictures keep the game's grain.</summary>
    public static Tile Enlarged(this Tile tile, int by)
    {
        Tile large = Tile.Sprite(tile.Width * by, tile.Height * by);
        return large.Each((x, y, _) => tile[x / by, y / by]);
    }

    public static Tile Part(this Tile tile, int x, int y, int width, int height) => Tile.Sprite(width, height).Each((i, j, _) => tile[x + i, y + j]);

    /// <summary>A soft shadow below and to the right of everything drawn, on a picture that is full already.</summary>
    public static Tile Drop(this Tile picture, Tile thing, int x, int y, int fall = 6)
    {
        for (int j = 0; j < thing.Height; j++)
        {
            for (int i = 0; i < thing.Width; i++)
            {
                if (thing[i, j].A > 0)
                    picture[x + i + fall, y + j + fall] = picture[x + i + fall, y + j + fall].Times(0.72f);
            }
        }

        return picture.Over(thing, x, y);
    }
}
