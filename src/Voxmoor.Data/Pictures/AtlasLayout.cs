namespace Voxmoor.Data.Pictures;

/// <summary>
/// Where each block tile and item picture lies in the block atlas. All texture packs share this layout.
/// Positions count tiles from the top left.
/// </summary>
/// <remarks>
/// Three places are fixed: break particles of fire read the bottom right tile, names without a picture read the
/// bottom left one, and the top row holds item pictures only, since fire bends texture coordinates up there.
/// </remarks>
public static class AtlasLayout
{
    public const int Size = 1024;
    public const int TileSize = 32;
    public const int Columns = Size / TileSize;
    public const int Rows = Size / TileSize;

    /// <summary>The fully transparent tile.</summary>
    public const string Empty = "empty";

    /// <summary>The flame-coloured tile that burning particles take their colours from.</summary>
    public const string Flame = "FireBlock";

    /// <summary>The ten steps of the cracks over a block that is being dug.</summary>
    public static readonly string[] Cracks = [.. Enumerable.Range(0, 10).Select(step => $"break_{step}")];

    public static readonly IReadOnlyDictionary<string, (int Column, int Row)> Tiles = Arrange();

    private static Dictionary<string, (int Column, int Row)> Arrange()
    {
        var tiles = new Dictionary<string, (int, int)>
        {
            [Empty] = (0, Rows - 1),
            [Flame] = (Columns - 1, Rows - 1),
        };
        var place = 0;
        foreach (var name in ItemPictures.All.Concat(Cracks).Concat(BlockTiles.All))
        {
            if (tiles.TryAdd(name, (place % Columns, place / Columns)))
                place++;
        }

        if (place > Columns * (Rows - 1))
            throw new InvalidOperationException("The block atlas is full.");
        return tiles;
    }
}
