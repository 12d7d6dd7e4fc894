/*
 * Collects names with drawing functions, then draws and packs them into one picture with a text
 * table of their places. Add must be called for all sprites before the content of a file is first
 * asked for, as the packed result is kept.
 */
using System.Globalization;
using System.Text;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Interface;

/// <summary>
/// Named pictures of all sizes that become one atlas: the picture, and beside it the table that the interface reads.
/// </summary>
internal sealed class SpriteSheet(string path)
{
    private const int Width = 512;

    /// <summary>
    /// Names must differ on the shared sheet, since SeasonalPictures makes a dictionary of them.
    /// </summary>
    private readonly List<(string Name, Func<Tile> Draw, int Border)> _sprites = [];

    public IEnumerable<(string Name, Tile Tile)> Drawn => _sprites.Select(s => (s.Name, s.Draw()));

    /// <param name="border">The edges that keep their thickness when the picture is stretched.</param>
    public void Add(string name, Func<Tile> draw, int border = 0) => _sprites.Add((name, draw, border));

    public IEnumerable<ContentFile> Files()
    {
        // Both files come from one packing, so table and picture agree.
        var packed = new Lazy<(byte[] Picture, byte[] Table)>(Pack);
        return [new($"Atlases/{path}.png", () => packed.Value.Picture), new($"Atlases/{path}.atlas", () => packed.Value.Table)];
    }

    private (byte[] Picture, byte[] Table) Pack()
    {
        // Functions run in parallel, but the order is kept because tiles and sprites are matched
        // by index.
        Tile[] tiles = [.. _sprites.AsParallel().AsOrdered().Select(s => s.Draw())];
        var places = new (int X, int Y)[tiles.Length];
        int x = 1, y = 1, row = 0;
        foreach (int i in Enumerable.Range(0, tiles.Length).OrderByDescending(i => tiles[i].Height))
        {
            // Starts a new row when the tile and its margin no longer fit; a tile may be at most
            // 510 wide.
            if (x + tiles[i].Width + 1 > Width)
                (x, y, row) = (1, y + row, 0);
            places[i] = (x, y);
            x += tiles[i].Width + 2;
            row = Math.Max(row, tiles[i].Height + 2);
        }
        // Rounds up to a multiple of four: 35 becomes 36.
        int height = (y + row + 3) / 4 * 4;
        Tile atlas = Tile.Sprite(Width, height);
        var table = new StringBuilder();
        for (int i = 0; i < tiles.Length; i++)
        {
            atlas.Over(tiles[i], places[i].X, places[i].Y);
            int b = _sprites[i].Border;
            // The table counts y from the bottom: height 36, y 1 and a tile of 32 give 3.
            table.Append(CultureInfo.InvariantCulture,
                $"{_sprites[i].Name}\t{places[i].X}\t{height - places[i].Y - tiles[i].Height}\t{tiles[i].Width}\t{tiles[i].Height}\t{b}\t{b}\t{b}\t{b}\n");
        }
        return (atlas.ToPng(), Encoding.UTF8.GetBytes(table.ToString()));
    }
}
