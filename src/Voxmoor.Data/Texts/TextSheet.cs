namespace Voxmoor.Data.Texts;

/// <summary>One sheet of the text table: English texts by key.</summary>
public sealed record TextSheet(string Name, IReadOnlyDictionary<string, string> Texts)
{
    public string this[string key] => Texts[key];

    /// <summary>Reads lines of the form "key: text".</summary>
    internal static TextSheet Parse(string name, string lines) => new(name, lines.Split('\n')
        .Select(line => line.Trim().Split(": ", 2))
        .ToDictionary(parts => parts[0], parts => parts[1]));
}
