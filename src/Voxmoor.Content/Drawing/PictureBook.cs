namespace Voxmoor.Content.Drawing;

/// <summary>
/// All drawings by name. A drawing may look up others (an ore is laid over stone); each is drawn once.
/// </summary>
public sealed class PictureBook
{
    private readonly Dictionary<string, Lazy<Tile>> _pictures = [];

    public IEnumerable<string> Names => _pictures.Keys;

    public bool Has(string name) => _pictures.ContainsKey(name);

    public void Add(string name, Func<Tile> draw) => _pictures.Add(name, new Lazy<Tile>(draw));

    /// <summary>Puts another drawing in the place of one that isn't drawn yet. Those that look it up get the new one.</summary>
    public void Replace(string name, Func<Tile> draw) =>
        _pictures[name] = Has(name) ? new Lazy<Tile>(draw) : throw new KeyNotFoundException($"There is no drawing {name}");

    /// <summary>A copy to go on drawing on.</summary>
    public Tile this[string name] => _pictures[name].Value.Copy();

    public void DrawAll() => Parallel.ForEach(_pictures.Values, p => _ = p.Value);
}
