namespace GameEngine.Text;

/// <summary>How the rows of a glyph line up with those of its neighbours.</summary>
internal enum PixelZone
{
    /// <summary>Seven rows from the baseline to the top of the capitals.</summary>
    Tall,

    /// <summary>Five rows up to the top of the small letters, two more above them.</summary>
    Small,

    /// <summary>A picture: all cells are squares.</summary>
    Square,
}

/// <summary>A glyph as cells, top row first. Cells are counted from the lower left one.</summary>
/// <param name="Below">Rows below the baseline.</param>
internal sealed record PixelGlyph(string[] Rows, int Below, PixelZone Zone)
{
    public int Width => Rows[0].Length;

    public int Height => Rows.Length;

    public bool Has(int column, int row) =>
        column >= 0 && row >= 0 && column < Width && row < Height && Rows[Height - 1 - row][column] == '#';

    /// <summary>Whether a place in a cell is inked: the cell itself, or a slope between two cells that touch at a corner.</summary>
    public bool Covers((int Cell, float At) x, (int Cell, float At) y)
    {
        if (x.Cell < 0 || y.Cell < 0)
            return false;
        return Has(x.Cell, y.Cell) || Slope(x, y);
    }

    private bool Slope((int Cell, float At) x, (int Cell, float At) y)
    {
        for (var side = -1; side <= 1; side += 2)
        {
            for (var top = -1; top <= 1; top += 2)
            {
                if (!Has(x.Cell + side, y.Cell) || !Has(x.Cell, y.Cell + top) || Has(x.Cell + side, y.Cell + top))
                    continue;
                var away = (side < 0 ? x.At : 1 - x.At) + (top < 0 ? y.At : 1 - y.At);
                if (away < 1)
                    return true;
            }
        }

        return false;
    }

    /// <summary>Whether the row holds a level stroke or dots: ink with nothing above and below it.</summary>
    public bool IsBar(int row)
    {
        if (LongestRow(row) >= 3)
            return true;
        var any = false;
        for (var column = 0; column < Width; column++)
        {
            if (!Has(column, row))
                continue;
            any = true;
            for (var side = -1; side <= 1; side++)
            {
                if (Has(column + side, row - 1) || Has(column + side, row + 1))
                    return false;
            }
        }

        return any;
    }

    public int LongestColumn(int column)
    {
        var (longest, run) = (0, 0);
        for (var row = 0; row < Height; row++)
        {
            run = Has(column, row) ? run + 1 : 0;
            longest = Math.Max(longest, run);
        }

        return longest;
    }

    public int LongestRow(int row)
    {
        var (longest, run) = (0, 0);
        for (var column = 0; column < Width; column++)
        {
            run = Has(column, row) ? run + 1 : 0;
            longest = Math.Max(longest, run);
        }

        return longest;
    }
}
