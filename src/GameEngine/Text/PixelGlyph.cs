namespace GameEngine.Text;

/// <summary>How the rows of a glyph line up with those of its neighbours.</summary>
internal enum PixelZone
{
    /// <summary>Seven rows from the baseline to the top of the capitals.</summary>
    Tall,

    /// <summary>Five rows up to the top of the small letters, two more above them.</summary>
    Small,
}

/// <summary>A glyph as cells, top row first.</summary>
/// <param name="Below">Rows below the baseline.</param>
internal sealed record PixelGlyph(string[] Rows, int Below, PixelZone Zone)
{
    public int Width => Rows[0].Length;

    public int Height => Rows.Length;

    /// <param name="row">Counted from the baseline upwards.</param>
    public bool Has(int column, int row) => Rows[Height - 1 - Below - row][column] == '#';
}
